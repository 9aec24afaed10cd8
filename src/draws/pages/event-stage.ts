// All that an event hero's backdrop on the banner is painted with, and how it joins.
import type { Context } from '../../art/canvas.ts'
import { hash } from '../../core/math.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import type { BannerBox } from '../screen/families.ts'
import { BACKDROPS, EV_STYLE, type EventStyle } from './event-looks.ts'
import { fillBox, isWide, wrapped } from './kit.ts'

export interface Setting extends BannerBox {
  mx: number
  my: number
  /** The band that scenery may fill without crossing the texts. */
  left: number
  right: number
  bottom: number
}

interface Backdrop {
  /** Painted once. */
  scenery(g: Context, s: Setting): void
  motion(c: Context, s: Setting, t: number, ui: UI): void
}

export const sky = (g: Context, s: Setting, top: string, middle: string, low: string): void =>
  fillBox(g, s, [
    [0, top],
    [0.58, middle],
    [1, low],
  ])

/** The place of particle `i` between two edges. */
export const scattered = (i: number, seed: number, from: number, to: number): number => from + hash(i, seed, 1) * (to - from)

/** The height of particle `i`, which falls at a speed between the two given. */
export const fallen = (s: Setting, i: number, t: number, slow: number, fast: number): number =>
  s.by + wrapped(hash(i, 12, 2) * s.bh + t * scattered(i, 13, slow, fast), s.bh)

/** Gives an event hero its colours and what stands behind it. */
export function addEventStage(hero: string, style: EventStyle, { scenery, motion }: Backdrop): void {
  EV_STYLE[hero] = style
  BACKDROPS[hero] = (c, bx, by, bw, bh, mx, my, t, ui) => {
    const box = { bx, by, bw, bh }
    const setting = { ...box, mx, my, left: bx + 244 + (isWide(box) ? 44 : 0), right: bx + bw, bottom: by + bh }
    still(ui, c, `${hero} ${mx}`, box, (g) => scenery(g, setting))
    motion(c, setting, t, ui)
  }
}
