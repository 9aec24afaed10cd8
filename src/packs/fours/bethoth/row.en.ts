// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

// Every key must equal its Russian text to the letter. Most come from row.ts; «Ноша снята» and
// «Указ: атака» are put together or pushed in rules.ts. Two eidolons, «Ночное бдение» and «Запись
// о сестре», have only a name here, because their descriptions are the shared `SKILL_UP` and
// `ULT_UP`. The numbers are plain text in both languages and do not follow the tuning: with
// `burdenHits` raised to 3, these lines would still promise a Skill Point every 2 attacks, so such
// a change has to be made in row.ts and here as well.
addEnDict({
  Ноша: 'Burden',
  Санкция: 'Sanction',
  Указ: 'Edict',
  'Пометка на полях': 'A Note in the Margin',
  'Занесено в протокол': 'Entered into the Record',
  'Урон 200% и Ноша на цель. Каждые 2 атаки по ней, считая эту, дают очко навыка, после 2 таких очков Ноша снимается. Она лежит только на одном враге, бонус-атаки не в счёт.':
    '200% DMG and the Burden on the target. Every 2 attacks on it, this one included, give a Skill Point, and after 2 such points the Burden is lifted. Only one enemy bears it, and follow-ups do not count.',
  'Исполнить немедленно': 'Effective Immediately',
  'Указ на 2 хода получает другой союзник с самой высокой атакой: скорость выше на 20% скорости Бетот, атака +60%.':
    "An Edict for 2 turns goes to the other ally with the highest ATK: SPD rises by 20% of Bethoth's SPD, ATK +60%.",
  'Союзник, атакующий врага с Ношей, получает Санкцию: урон +30% на 2 хода.':
    'An ally who attacks the enemy with Burden gains Sanction: DMG +30% for 2 turns.',
  'Заочный приговор': 'Sentenced in Absentia',
  'Случайный враг получает Ношу.': 'A random enemy gets Burden.',
  'Зачитать обвинение': 'Read the Charges',
  'Молча записывать': 'Take Notes in Silence',
  'Благодарность суда': "The Court's Thanks",
  'Союзник, на чьей атаке сработала Ноша, получает +10% атаки на 1 ход.':
    'The ally whose attack sets off Burden gains +10% ATK for 1 turn.',
  'Дело закрылось само': 'The Case Closed Itself',
  'Если враг пал с Ношей, отряд получает очко навыка.': 'If an enemy falls with Burden on it, the party gains a Skill Point.',
  'Судебная пошлина': 'Court Fees',
  'Когда срабатывает Ноша, Бетот восстанавливает 2 энергии.': 'When Burden is set off, Bethoth regains 2 Energy.',
  'Введите следующего': 'Bring In the Next One',
  'Когда союзник с Указом сражает врага, ход Бетот продвигается на 15%, раз за действие.':
    "When the ally with the Edict defeats an enemy, Bethoth's turn advances by 15%, once per action.",
  'Три допроса в день': 'Three Hearings a Day',
  'После навыка скорость Бетот +20% на 1 ход.': "After the Skill, Bethoth's SPD +20% for 1 turn.",
  'Ночное бдение': 'The Night Vigil',
  'Срок продлён': 'Term Extended',
  'Указ действует на 1 ход дольше.': 'The Edict lasts 1 turn longer.',
  'Запись о сестре': 'An Entry About Her Sister',
  'Обжалованию не подлежит': 'No Right of Appeal',
  'Санкция повышает урон ещё на 10%.': 'Sanction raises DMG by another 10%.',
  'Ноша снята': 'Burden lifted',
  'Указ: атака': 'Edict: ATK',
})
