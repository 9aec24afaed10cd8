// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пить, не спорить!': "Drink, don't argue!",
})
