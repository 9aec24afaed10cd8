// The English of the choices that hold for a whole run.
import { addEnPhrases } from '../../../../core/english/phrases.ts'
import { addEnDict } from '../../../../core/english/record.ts'

// The keys must match the Russian of the screens to the letter: the strategy pick hands 'Без
// обновлений' to its button as it stands. Texts given to t with both languages need no entry.
addEnDict({
  'Инвестиционная среда': 'Investment environment',
  'Среда действует всю партию. Выберите одну из трёх.': 'The environment holds for the whole run. Choose one of the three.',
  'Перетасовка использована': 'Reshuffle used',

  'Серебряная стратегия не поднимает сложность врагов.': "A silver strategy doesn't raise the difficulty of the foes.",
  'Карт этого качества не осталось.': 'No card of this quality is left.',
  'Без обновлений': 'No refreshes',

  'узл.': 'nodes',

  'Условия партии': 'Run conditions',
  'Аффиксы врагов': 'Affixes of the foes',
  'Стратегий пока нет. Первую дают после первой битвы измерения.':
    'No strategies yet. The first one comes after the first battle of a plane.',
})

// These texts end in a name that varies, so a pattern with {a} serves where a fixed key couldn't.
addEnPhrases({ 'Среда: {a}': 'Environment: {a}', 'Стратегия: {a}': 'Strategy: {a}' })
