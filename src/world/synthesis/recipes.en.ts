// The English of recipes.ts.
import { addEnDict } from '../../core/english/record.ts'

// The keys must equal the phrases in RECIPE_CHEST letter for letter.
addEnDict({
  'лежит в сундуке в Ховерскае': 'lies in a chest in Hoverskai',
  'лежит в сундуке в Гламбруке': 'lies in a chest in Glambruk',
})
