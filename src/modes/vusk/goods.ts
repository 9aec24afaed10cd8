// What the memory challenge pays and sells.
import type { GiveRecord } from '../../core/content/rewards.ts'
import { addEnTables } from '../../core/english/tables.ts'
import { ALL } from './stages.ts'
import type { VuskShopTab, VuskTabId } from './types.ts'

/** What the first clear of a stage pays. */
export function memoryReward(n: number): GiveRecord {
  // The place within its own series decides, not the running number: stage 16 is the first of the
  // second series and pays like stage 1, stage 21 like stage 6.
  const place = ALL[n - 1]?.i ?? n
  return place <= 5
    ? { credits: 2500, items: { lucent: 20, exp2: 5 } }
    : { credits: 5000, items: { lucent: 40, exp3: 2, exp2: 3 } }
}

/** What every star tier pays. */
export const INSIGNIA: GiveRecord = { jade: 200, credits: 5000, items: { feather: 80 } }

/**
 * Splits at any run of white space, because the text goes over a line break.
 */
const CONES = `fermata quid zerududi river gadrosar woof breakfast
  skanuvrir sydeth laiskak mavomex bradredor shozhyl showtime blink grory`.split(/\s+/)

/**
 * Purchases name a row by its index, and `after: 2` means row 2 of the same tab must be sold out
 * first. Moving rows therefore changes both.
 */
export const SHOP: Readonly<Record<VuskTabId, VuskShopTab>> = {
  cones: { name: 'Пассаж Световых конусов', cur: 'lucent', rows: CONES.map((cone) => ({ cone, price: 200 })) },
  jokes: {
    name: 'Шутки сбываются',
    cur: 'feather',
    rows: [
      { item: 'resin', price: 1200, lim: 1 },
      { item: 'exp3', price: 10, lim: 10 },
      { credits: 2500, price: 10, lim: 12 },
      { credits: 1250, price: 10, after: 2 },
    ],
  },
}

addEnTables({ VUSK_SHOP: SHOP })
