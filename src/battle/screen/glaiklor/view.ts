// What the battle screen keeps of the Glaiklor Path, and its colours.
import { isEn } from '../../../core/language.ts'
import { punchMul } from '../../glaiklor/formulas.ts'
import type { BattleUnit } from '../../unit.ts'
import type { BattleScreenState } from '../state.ts'

export const VIOLET = '#b48aff'

/** Seconds for which the start of Plolok's turn fades, and for which he laughs. */
export const FADE_TIME = 0.3
export const LAUGH_TIME = 1.3

/** The size of the mask on the card with his result. */
export const CARD_MASK = 34

/** One "ХА" of his laughter: its size and its delay. */
export interface Laugh {
  x: number
  y: number
  s: number
  d: number
}

export interface GlaiklorView {
  /** The humour as it was last told; the rules' own holds until it is `seen`. */
  punch: number
  seen?: boolean
  /** Seconds left of the counter's pulse. */
  bump: number
  /** The start of Plolok's turn, `t` seconds of `d` old. */
  fx: { t: number; d: number; punch: number } | null
  /** The result of his turn, and his laughter, with the seconds left. */
  card: { t: number; total: number; punch: number } | null
  laugh: { t: number; ha: Laugh[] } | null
  banger: Map<BattleUnit, number>
}

/** Made on first use: a battle without the Path has none. */
export function glaiklorView(bt: BattleScreenState): GlaiklorView {
  bt.glaiklor ??= { punch: 0, bump: 0, fx: null, card: null, laugh: null, banger: new Map() }
  return bt.glaiklor
}

export function withDecimals(n: number, digits: number): string {
  const text = n.toFixed(digits)
  return isEn() ? text : text.replace('.', ',')
}

/** What so much humour multiplies damage by. */
export const mulText = (punch: number): string => `×${withDecimals(punchMul(punch), 2)}`

declare module '../state.ts' {
  interface BattleScreenState {
    glaiklor?: GlaiklorView
  }
}
