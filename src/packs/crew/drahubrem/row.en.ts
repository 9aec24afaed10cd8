// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пункт первый': 'Item One',
  'Изъять и описать': 'Seize and List',
  'Урон 210% и снимает с врага 1 усиление.': '210% DMG and removes 1 buff from the enemy.',
  'Слабые места: список': 'Weak Points: a List',
  Рассекречено: 'Declassified',
  'Атакуя врага, на котором есть ослабление, Драхубрем восстанавливает 10 энергии.':
    'When Drahubrem attacks an enemy that carries a debuff, she regains 10 Energy.',
  'Разведка доложила': 'The Scouts Report',
  'Защита всех врагов снижается на 20% на 2 хода.': "All enemies' DEF falls by 20% for 2 turns.",
  'Зачитать устав': 'Recite the Regulations',
  'Глава первая': 'Chapter One',
  Отягчающие: 'Aggravating Circumstances',
  'Урон врагам с ослаблениями +20%.': 'DMG to enemies with debuffs +20%.',
  'Общая сводка': 'Joint Briefing',
  'Шанс эффекта всех союзников +10%.': 'Effect Hit of all allies +10%.',
  'Изъято по описи': 'Confiscated as Listed',
  'После навыка урон +20% на 1 ход.': 'After the Skill DMG +20% for 1 turn.',
  'Первый тираж': 'First Edition',
  'Сразив врага, восстанавливает 5 энергии.': 'Restores 5 Energy after defeating an enemy.',
  'Параграф о сапогах': 'The Paragraph on Boots',
  'Безымянный автор': 'The Nameless Author',
  'Поправка к уставу': 'Amendment',
  'Навык с базовым шансом 100% снижает сопротивление врага льду на 12% на 2 хода.':
    "The Skill lowers the enemy's Ice RES by 12% for 2 turns with a 100% base chance.",
  'Честный отзыв': 'An Honest Review',
  'Глава двенадцатая': 'Chapter Twelve',
  'Атака по ослабленному врагу бьёт его ещё раз: 40% атаки.':
    'An attack on an enemy with a debuff strikes it once more: 40% of ATK.',
  Драхубрем: 'Drahubrem',
})
