// The English of encounters.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Подкрепление Калвосс': 'Kalvoss Reinforcements',
  'Тяжёлый шаг': 'Heavy Step',
  'Трирасом: Мы просили вас уехать вчера.': 'Trirasom: We asked you to leave yesterday.',
  'Трирасом: Мы просим ещё раз.': 'Trirasom: We ask you once more.',
  Истопник: 'The Stoker',
})
