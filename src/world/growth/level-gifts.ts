// What the rewards of account levels hold for growth, by level.
import type { Items } from './material-lines.ts'

/**
 * A level without an entry gives undefined, which traceRefund counts as nothing. Levels 20 and 30
 * stand in both tables, and an old save gets both.
 */
export const LEVEL_TRACE_ITEMS: Readonly<Record<number, Items | undefined>> = {
  18: { shyhax1: 5 },
  19: { shadow_shyhax: 1, sasil1: 5 },
  20: { nyden1: 5 },
  21: { glaiqua1: 5 },
  22: { zebrath1: 5 },
  23: { bive1: 5 },
  24: { gadrates1: 5 },
  30: { shadow_shyhax: 1 },
  41: { tracks: 1 },
  46: { tracks: 1 },
  51: { tracks: 1 },
  56: { tracks: 1 },
  61: { tracks: 1 },
  66: { tracks: 1 },
}

/**
 * fixAscension gives these for each level taken, apart from the trace refund, so trBack doesn't
 * list them.
 */
export const LEVEL_ASC_ITEMS: Readonly<Record<number, Items | undefined>> = {
  5: { aether1: 6 },
  10: { aether1: 10 },
  15: { aether2: 5 },
  20: { aether3: 4 },
  30: { aether3: 6, asc_ecto: 4 },
  40: { aether3: 10, asc_ecto: 6 },
  50: { aether3: 14, asc_ecto: 8 },
  60: { aether3: 18, asc_ecto: 10 },
  65: { aether3: 22 },
}
