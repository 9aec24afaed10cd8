// The English of pack.ts.
import { addEnDict } from '../../core/english/record.ts'

// Titles and descriptions alternate, and the numbers in them are plain text that must be kept in
// step with the effects by hand. For the line about Mitolar, the karmaFull effect in rules.ts adds
// only what is missing, 3 at 5 of 8; at full Karma it adds 0 but still readies her chains. It does
// nothing if she is absent or has fallen.
addEnDict({
  'Все Тиже дома': 'All the Tizhes at Home',
  'Молния и Шок на 2 хода всем врагам. Союзникам щит и лечение, Трикешал получает Реакцию выживания.':
    'Lightning and Shock for 2 turns on all enemies. A shield and healing for allies, and Survival for Trikeshal.',
  'Гонг лопатой': 'A Shovel for a Bell',
  'Кулак и огонь по одному врагу: Кровотечение и Горение, которые сразу срабатывают.':
    'Fist and fire on one enemy: Bleed and Burn, both set off at once.',
  'Ведро опоздало': 'The Bucket Came Late',
  'Огонь, Горение и Газофе всем врагам, затем Квадик бьёт мечом каждого горящего.':
    'Fire, Burn and Gazofe on all enemies, then Quadyk strikes each burning one with her sword.',
  'Семейное дело': 'A Family Case',
  'Ноша, цепи и печать по одному врагу, при любых уязвимостях. Карма Митолар полна.':
    "Burden, chains and stamp on one enemy, whatever its weaknesses. Mitolar's Karma is filled.",
  'Штрафы оплачены': 'Fines Paid in Advance',
  'Стрела и молния по одному врагу. Ваглол получает 2 Тетивы и 20 энергии, сильнейший союзник Благословение.':
    'Arrow and lightning on one enemy. Vaglol gains 2 Bowstrings and 20 Energy, the strongest ally Benediction.',
  'Партия в прямом эфире': 'The Game Goes Live',
  'Фишки и огонь по всем врагам, Горение на 2 хода. У Греглайр сразу Закрытый конг.':
    'Tiles and fire on all enemies, Burn for 2 turns. Greglair has a Concealed Kong at once.',
})
