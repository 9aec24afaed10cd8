// What Kaiskyn's shop sells for bonds.

/** These are never drawn, only bought here. */
export const KAISKYN_CONES = ['drynakek', 'cruising', 'texture', 'solitary', 'calculus', 'curtain', 'bredame'] as const

export interface BondOffer {
  readonly id: string
  /** One of the two is sold. */
  readonly cone?: string
  readonly item?: string
  /** In bonds. */
  readonly price: number
  /** Pieces in stock; without it, any number. */
  readonly limit?: number
}

export const KAISKYN_SHOP: readonly BondOffer[] = [
  ...KAISKYN_CONES.map((cone) => ({ id: `k_${cone}`, cone, price: 8, limit: 1 })),
  { id: 'k_sup', item: 'kaiskyn_sup', price: 2, limit: 28 },
  { id: 'k_pass', item: 'pass', price: 2 },
]

/** So many points of a run make a bond. */
export const KAISKYN_SCORE_STEP = 2000
