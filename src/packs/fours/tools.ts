// Who brings the pack's rules into a battle.
import { joins } from '../../battle/moments.ts'
import { FOURS } from './pack.ts'

export const fours = joins(({ allies }) => allies.some(({ charId }) => Object.hasOwn(FOURS.KITS, charId)))
