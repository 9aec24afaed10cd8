// Who brings the agency's rules into a battle.
import { joins } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { heroesOf } from '../pack.ts'

export const inSquad = ({ charId }: BattleUnit): boolean => heroesOf('vrofetha').includes(charId)

export const vrofetha = joins(({ allies }) => allies.some((u) => inSquad(u) || u.cone?.fx === 'battery'))
