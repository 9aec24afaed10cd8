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

/** Several packs as one. */
export function joined(packs: readonly GiveRecord[]): GiveRecord {
  const sum = { jade: 0, credits: 0, items: {} as Record<string, number> }
  for (const { jade = 0, credits = 0, items } of packs) {
    sum.jade += jade
    sum.credits += credits
    for (const [id, n] of Object.entries(items ?? {})) sum.items[id] = (sum.items[id] ?? 0) + n
  }
  return sum
}
