// The English of Kusaith's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'П-привет, я Кусайт, новая судья Комиссии Хужизу.': "H-hello, I'm Kusaith, the new judge of the Huzhyzu Commission.",
})
