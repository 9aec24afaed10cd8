// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Брокефас Тиже': 'Brokefas Tizhe',
  'Первый аккорд': 'First Chord',
  'Короткое замыкание': 'Short Circuit',
  'Припев для задних рядов': 'Chorus for the Back Rows',
  Резонанс: 'Resonance',
  'Атаки Брокефас бьют врагов под действием Шока ещё раз: электрический урон в 72% атаки.':
    "Brokefas's attacks hit shocked enemies once more: Electric DMG of 72% of ATK.",
  'Проверка звука': 'Sound Check',
  'Все враги получают электрический урон в 80% атаки Брокефас.': "All enemies take Electric DMG of 80% of Brokefas's ATK.",
  'Соло на гитаре': 'Guitar Solo',
  'Раз, два, раз-два-три': 'One, Two, One-Two-Three',
  'Обратная связь': 'Feedback',
  'Погромче в мониторах': 'More in the Monitors',
  'Базовый шанс Шока от навыка +20%.': 'Base chance of Shock from the Skill +20%.',
  'На бис': 'Encore',
  'Сразив врага, получает атаку +20% на 2 хода.': 'After defeating an enemy ATK +20% for 2 turns.',
  Отдача: 'Kickback',
  'Обычная атака задевает одного соседа цели: 60% урона.': 'The Basic Attack catches one adjacent target: 60% of its DMG.',
  'Лишний усилитель': 'A Spare Amplifier',
  'Каждый удар таланта восстанавливает 4 энергии.': 'Each hit of the Talent restores 4 Energy.',
  'Подарок под верстаком': 'A Gift Under the Workbench',
  'Припев помнят все': 'Everybody Knows the Chorus',
  'Абсолютная техника с базовым шансом 100% накладывает Шок на врагов, на которых его нет.':
    'The Ultimate shocks enemies that are not shocked yet with a 100% base chance.',
  'Старая красная гитара': 'The Old Red Guitar',
  'Стена звука': 'Wall of Sound',
  'Урон врагам под действием Шока +30%.': 'DMG to shocked enemies +30%.',
  Брокефас: 'Brokefas',
})
