// Who brings the agency's rules into a battle.
import { joins } from '../../battle/moments.ts'
import type { BattleUnit } from '../../battle/unit.ts'

export const inSquad = ({ charId }: BattleUnit): boolean => charId === 'tiboth' || charId === 'gamagyn' || charId === 'blainupan'

export const vrofetha = joins(({ allies }) => allies.some((u) => inSquad(u) || u.cone?.fx === 'battery'))
