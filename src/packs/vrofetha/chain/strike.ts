// What a chain strike is, for the rules that deal it and the panel that foretells it.
import type { HitOptions } from '../../../battle/hit-options.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

export const CHAIN = 'Цепочка атак'

export const chainStrike = ({ elem }: BattleUnit): HitOptions => ({ e: elem, kind: 'follow', label: CHAIN })
