// Who brings the rules of the Glaiklor Path into a battle.
import { joins } from '../moments.ts'
import { isGlaiklor } from './formulas.ts'

export const glaiklor = joins(({ allies }) => allies.some(isGlaiklor))
