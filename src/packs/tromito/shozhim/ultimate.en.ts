// The English of Shozhim's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Любовь... ну... победит. Вроде.': 'Love will... um... win. I guess.',
})
