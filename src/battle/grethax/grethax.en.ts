// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Отражённый вой: звери рядом ходят раньше.': 'An echoing howl: the beasts nearby act sooner.',
  Контрудар: 'Counterstrike',
  Подчинение: 'Domination',
  Плоды: 'Fruit',
  'Строй мечей': 'Sword Formation',
  'Строй мечей разрушен': 'Formation broken',
  'Мечи пали: Бигар теряет здоровье и скорость, его прочность снова уязвима.':
    'The swords have fallen: Bigar loses health and speed, and his toughness can be worn down again.',
  'Пока мечи живы, Бигар быстрее и его прочность не падает. Сначала мечи.':
    'While the swords stand, Bigar is faster and his toughness holds. The swords first.',
  'Растительный покров': 'Plant Cover',
  'Покров держит прочность оленя один ход. Из-под копыт поднимаются новые ветви.':
    "The cover keeps the deer's toughness whole for a turn. New branches rise from under its hooves.",
})

addEnPhrases({
  '{a} платит за призыв своим здоровьем.': '{a} pays for the summons with his own health.',
  '{a}: пока рядом стоят солдаты, он тянет из них силы.': '{a}: while his soldiers stand, he draws strength from them.',
  '{a} теряет голову от ярости. Снимите ослабление или уничтожьте ветвь.':
    '{a} sees red. Remove the debuff or destroy the branch.',
  '{a} слышит только голос Флихуси. Снимите ослабление или дождитесь, пока оно пройдёт.':
    "{a} hears nothing but Flyhusi's voice. Remove the debuff, or wait until it wears off.",
  'Плодов на ветвях: {a}. Атака выше на {b}%.': 'Fruit on the branches: {a}. ATK is up by {b}%.',
})
