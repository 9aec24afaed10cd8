// How much one visit to a domain may hold.
import type { DomainKind } from '../../../../core/content/calyx.ts'

export const RUNS: Readonly<Record<DomainKind, number>> = { golden: 24, crimson: 24, shadow: 8, cavern: 6, echo: 1 }

/** The kinds that fuel coupons can finish at once. */
export const QUICK: readonly DomainKind[] = ['golden', 'crimson', 'shadow']

/** Several runs of these are the waves of one battle; of the others, a series of battles. */
export const inWaves = (kind: DomainKind | null): boolean => kind === 'golden' || kind === 'crimson'

export const DOMAIN_QUICK_MAX = 10
/** Stamina for each coupon. */
export const COUPON_POWER = 10
export const WAVE_FOES = 3
export const FUELV_MAX = 1000
