// What draw results earn besides themselves: starlight and embers.

export type GlowCurrency = 'starlight' | 'embers'
export interface Glow {
  cur: GlowCurrency
  n: number
}

/** How a drawn hero joined: new, with an eidolon more, or with all of them open already. */
export type JoinResult = 'new' | 'eid' | 'max'

/** One draw. */
export interface WarpResult {
  rar: number
  /** A hero id, or "cone:" and a cone id. */
  pick: string
  kind: 'char' | 'cone'
  id: string
  name: string
  res?: JoinResult
  /** The cone's superimposition after the draw. */
  sup?: number
  glow?: Glow
  /** Another than the featured one came from a banner with a guarantee. */
  off?: boolean
  cameo?: boolean
  /** Drawn on the hidden test banner. */
  lab?: boolean
  /** Shown only: nothing goes into the save. */
  ghost?: boolean
  /** The player's hero as a man or a woman, where that is not the save's. */
  gender?: 'm' | 'f'
}

const DUPLICATE: Readonly<Record<number, number | undefined>> = { 4: 8, 5: 40 }
const BEYOND: Readonly<Record<number, number | undefined>> = { 4: 20, 5: 100 }
const CONE: Readonly<Record<number, Glow | undefined>> = {
  3: { cur: 'embers', n: 20 },
  4: { cur: 'starlight', n: 8 },
  5: { cur: 'starlight', n: 40 },
}

/** By rarity: a hero's duplicate, one beyond the sixth eidolon, any cone. */
export const GLOW = { dup: DUPLICATE, max: BEYOND, cone: CONE }

/** The starlight of a hero result. */
export function charGlow(res: JoinResult | undefined, rarity: number): number {
  if (!res || res === 'new') return 0
  return (res === 'eid' ? DUPLICATE : BEYOND)[rarity] ?? 0
}
