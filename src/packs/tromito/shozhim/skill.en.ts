// The English of Shozhim's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Превращаюсь. Увы.': 'Transforming. Alas.',
  'Любовь, и так далее': 'Love, and so on.',
})
