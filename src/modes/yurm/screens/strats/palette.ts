// The colours of the environments and of the strategies' qualities.
import type { StratQ } from '../../strats/types.ts'

export const ENV_COL = '#9ae8d0'
/** The heads of their cards. */
export const ENV_DK = '#10382e'

interface QualityLook {
  readonly col: string
  readonly dark: string
}

const QUALITIES: Readonly<Record<StratQ, QualityLook>> = {
  s: { col: '#c8d4e8', dark: '#2c3650' },
  g: { col: '#ffd471', dark: '#4a3410' },
  p: { col: '#ff9ae0', dark: '#4a1a44' },
}

export const qualityLook = (q: StratQ): QualityLook => QUALITIES[q]
/** Of a quality that a save tells of. */
export const qualityCol = (q: string): string => (QUALITIES[q as StratQ] ?? QUALITIES.s).col
