// What the pack's overlays share.
import type { Spot } from '../../battle/screen/placement.ts'
import type { Point } from '../../shell/ui.ts'

export const GOLD = '#ffd040'

/** Seconds for which the dust of the all-out attack stands. */
export const CLOUD_TIME = 1.5

/** The middle of a foe's body. */
export const bodyOf = ({ x, y, s }: Spot): Point => ({ x, y: y - 0.45 * s })
