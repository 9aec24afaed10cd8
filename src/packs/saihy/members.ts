// Who belongs to the lost-property desk of Saihy, and so brings its rules into a battle.
import { joins } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'

const IDS = new Set(['pazhaglyn', 'beplar', 'plugris', 'tregegli', 'bredipal', 'rise'])

export const isSaihy = ({ charId }: BattleUnit): boolean => IDS.has(charId)

export const saihy = joins(({ allies }) => allies.some(isSaihy))
