// The English of Trikeshal's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Капитан Трикешал. Шапку надели? Тогда вставайте за мной, там не дует.':
    "Captain Trikeshal. Hat on? Then stand behind me, there's no draught there.",
})
