// The tabs of the catalog, and where the foes stand on their sheets, tier by tier.
import { rangeFoes } from '../rows.ts'
import { type RangeTier, SET_GROUPS, TIERS } from '../tables.ts'
import type { RangeSetGroup } from '../types.ts'

export const SHEET_TABS = Object.keys(TIERS) as ('all' | RangeTier)[]
export const GROUPS = Object.keys(SET_GROUPS) as RangeSetGroup[]
/** The tab behind the sheets. */
export const SETS = SHEET_TABS.length

export const CELL = 30
const COLS = 20
const LABEL = 12

export interface RangeSheet {
  cells: { id: string; x: number; y: number }[]
  labels: { text: string; y: number }[]
  h: number
}

const BLOCKS: readonly (readonly [RangeTier, string])[] = [
  ['boss', 'БОССЫ'],
  ['elite', 'ЭЛИТА'],
  ['normal', 'ОБЫЧНЫЕ'],
]

function layOut(of: 'all' | RangeTier): RangeSheet {
  const sheet: RangeSheet = { cells: [], labels: [], h: 0 }
  for (const [tier, text] of BLOCKS) {
    if (of !== 'all' && of !== tier) continue
    if (of === 'all') {
      sheet.labels.push({ text, y: sheet.h })
      sheet.h += LABEL
    }
    const ids = rangeFoes(tier)
    ids.forEach((id, n) => {
      sheet.cells.push({ id, x: CELL * (n % COLS), y: sheet.h + CELL * Math.floor(n / COLS) })
    })
    sheet.h += CELL * Math.ceil(ids.length / COLS)
  }
  return sheet
}

/** The foes of the game never change. */
const sheets = new Map<string, RangeSheet>()

export function sheetOf(of: 'all' | RangeTier): RangeSheet {
  const sheet = sheets.get(of) ?? layOut(of)
  sheets.set(of, sheet)
  return sheet
}
