// The English of a hero's level-up screen.
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'

addEnDict({
  Возвышение: 'Ascension',
  'Повышение уровня': 'Level Up',
  'Цель ±1': 'Target ±1',
  'Цель ±10': 'Target ±10',
  Тумблер: 'Switch',
  Материал: 'Material',
  Книга: 'Book',
  Позже: 'Later',
  Повысить: 'Level up',
  'Выберите книги опыта.': 'Choose some EXP books.',
  'Книг нет. Они в сундуках, магазинах и Плимвар.': 'No books. Look in chests, shops and Plimvar.',
  'Получен Звёздный пропуск': 'Star Pass received',
  'К Следам': 'To Traces',
  'Предел уровня': 'Level Cap',
  'Возвышение стоит кредитов и материалов врагов, а с третьей фазы и материалов Паговай. Оно поднимает предел, характеристики и уровни Следов.':
    "Ascension costs credits and enemy materials, and from the third phase Pagovai materials too. It raises the cap, the hero's stats and the levels of Traces.",
})

// The player's own name may hold a full stop, at which a phrase would end.
addEnPatterns([
  [
    /^(.+) достигает предела уровня\. Новый опыт за бои больше не идёт, пока героя не возвысить\.$/,
    (_, name) => `${tr(name)} has reached the level cap. Battles give no more EXP until the hero is ascended.`,
  ],
])
