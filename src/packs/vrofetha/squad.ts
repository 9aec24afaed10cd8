// Who brings the agency's rules into a battle.
import { pack } from '../../battle/packs.ts'
import type { BattleUnit } from '../../battle/unit.ts'

export const inSquad = ({ charId }: BattleUnit): boolean => charId === 'tiboth' || charId === 'gamagyn' || charId === 'blainupan'

export const vrofetha = pack((u) => inSquad(u) || u.cone?.fx === 'battery')
