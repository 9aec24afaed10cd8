// Who belongs to the lost-property desk of Saihy, and so brings its rules into a battle.
import { joins } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { heroesOf } from '../pack.ts'

export const isSaihy = ({ charId }: BattleUnit): boolean => heroesOf('saihy').includes(charId)

export const saihy = joins(({ allies }) => allies.some(isSaihy))
