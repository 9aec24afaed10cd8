// Words that the side modes share.
import { addEnDict } from '../record.ts'

addEnDict({
  Рекорд: 'Best',
  Забег: 'Run',
})
