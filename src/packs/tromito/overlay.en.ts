// The English of what the pack shows on the battle screen and in its details.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  '+6 энергии': '+6 Energy',
  наготове: 'ready',

  'Блестяшка +1': 'Shiny +1',
  'вернётся с ударом': 'back with a strike',
  'Мяу.': 'Meow.',
  'Копятся от краж, усиливают налёт и тратятся на него.': 'They come from thefts, strengthen the Heist and are spent on it.',
  'Враги её не достанут. Вернётся с критическим ударом по самому крупному врагу.':
    'Enemies cannot reach her. She will return with a CRIT on the largest enemy.',
  'Украденное время': 'Stolen Time',
  'Столько хода уже украдено. Счёт обнулится в ход врага.':
    "So much of a turn is stolen. The count starts again at the enemy's turn.",

  'РОЗОВАЯ ЗАЩИТНИЦА': 'PINK DEFENDER',
  'ЗОВ ЗАЩИТНИЦЫ': "THE DEFENDER'S CALL",
  '«У меня вообще-то был перерыв...»': '"I was actually on my break..."',
  'Навык даёт кокон любому союзнику.': 'Her Skill gives a cocoon to any ally.',
  'Если HP союзника упадёт ниже 30%, Шожим превратится и даст ему кокон.':
    'If an ally falls below 30% HP, Shozhim will transform and give them a cocoon.',
  Кокон: 'Cocoon',
  'Если враг разобьёт щит, осколки ударят всех врагов.': 'If an enemy breaks the shield, its shards strike all enemies.',
  'Нужен розовый облик.': 'Needs the pink form.',

  ГИНОИДЫ: 'GYNOIDS',
  'Клидрифакс вызывает подмогу': 'Klidryfax calls for backup',
  КАПСУЛА: 'CAPSULE',
  'вернётся в свой ход': 'back on her turn',
  'Оковы!': 'Shackles!',
  'Оковы 2': 'Shackles 2',
  'Враги её не достанут. Вернётся подлеченной.': 'Enemies cannot reach her. She will return patched up.',
  'Один раз за бой спасёт от смертельного удара.': 'Saves her from a lethal blow once a battle.',
  'Перед каждым действием врага бьют его квантовым уроном и снижают стойкость при любой уязвимости.':
    "Before each of the enemy's actions they deal Quantum DMG and lower its Toughness whatever its Weakness.",
  'Гиноиды стреляют в этого врага, а когда он падёт, возьмутся за самого крупного.':
    'The gynoids fire at this enemy, and turn to the largest one when it falls.',
  'на поле': 'on the field',
  'Ходят сами и стреляют во врага с Сигнатурой. Уйдут, если Клидрифакс падёт.':
    'They take turns of their own and fire at the enemy with the Signature. They leave if Klidryfax falls.',
  'Гиноиды стреляют по всем врагам вполсилы.': 'The gynoids fire at all enemies at half strength.',
  'Осталось действий: 1': 'Actions left: 1',
})

addEnPhrases({
  '{a} выходит из портала': '{a} steps out of the portal',
  '{a} превращается': '{a} transforms',
  '{a} на корабле': '{a} is on the ship',
})
