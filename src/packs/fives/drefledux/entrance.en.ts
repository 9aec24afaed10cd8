// The English of Drefledux's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Не волнуйся, я всё тот же Веклайт.': "Don't worry, I am still the same Veklaith.",
})
