// The English of recipes.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'лежит в сундуке в Ховерскай': 'lies in a chest in Hoverskai',
  'лежит в сундуке в Гламбрук': 'lies in a chest in Glambruk',
})
