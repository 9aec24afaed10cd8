// What the stars and the cleared stages of a season pay.
import type { GiveRecord } from '../../core/content/rewards.ts'
import type { DrelmStarTier } from './types.ts'

export const STAR_TIERS: readonly DrelmStarTier[] = Array.from({ length: 12 }, (_, i) => {
  const need = i + 1
  return { need, jade: need > 8 ? 80 : 60, credits: 5000, feather: need > 6 ? 100 : 0 }
})

/** For a stage that was passed: the credits, and whatever else. */
export const FICTION = { credits: 7500, lucent: 24, exp3: 3, exp2: 3, aether3: 3 } as const

export const tierPack = ({ jade, credits, feather }: DrelmStarTier): GiveRecord => ({
  jade,
  credits,
  items: feather ? { feather } : {},
})

export function fictionPack(): GiveRecord {
  const { credits, ...items } = FICTION
  return { credits, items }
}
