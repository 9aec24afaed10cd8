// How a hero of the pack gets its backdrop on the event banner.
import type { Context } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { hgrad, LH, LW, rgba } from '../../../cine/kit.ts'
import { BACKDROPS, EV_STYLE } from '../../../draws/pages/event-looks.ts'
import { isWide, within } from '../../../draws/pages/kit.ts'
import type { BannerBox } from '../../../draws/screen/families.ts'
import { still } from '../../../shell/still.ts'

/** The banner as a stage of 240 rows. It is wider than a film's, and is not stretched: a moon stays round. */
export interface BannerStage {
  /** The hero's middle, and the row of the chest. */
  readonly ax: number
  readonly ay: number
  /** Where the texts end, and where the banner does. */
  readonly left: number
  readonly right: number
  /** A length across a film's stage, as the same share of the banner. */
  across(length: number): number
  /** A length on the screen. */
  px(length: number): number
}

interface Backdrop {
  /** The colour of the banner's texts and of the light under the hero. */
  readonly col: string
  readonly putDown?: string
  /** Painted once. */
  scenery(g: Context, stage: BannerStage): void
  motion(g: Context, stage: BannerStage, t: number): void
}

function scaled(g: Context, box: BannerBox, paint: () => void): void {
  within(g, box, () => {
    g.translate(box.bx, box.by)
    g.scale(box.bh / LH, box.bh / LH)
    paint()
  })
}

function shadeTexts(g: Context, { left }: BannerStage): void {
  const night = '#080614'
  hgrad(g, 0, left + 50, 0, LH, [
    [0, rgba(night, 0.75)],
    [0.7, rgba(night, 0.6)],
    [1, rgba(night, 0)],
  ])
}

export function addBackdrop(hero: string, { col, putDown, scenery, motion }: Backdrop): void {
  EV_STYLE[hero] = { glow: rgba(col, 0.3), title: light(col, 0.75), sub: light(col, 0.35), four: '#e4d4ff', putDown }
  BACKDROPS[hero] = (c, bx, by, bw, bh, mx, my, t, ui) => {
    const box = { bx, by, bw, bh }
    const unit = LH / bh
    const right = unit * bw
    const stage = {
      ax: unit * (mx - bx),
      ay: unit * (my - by),
      left: unit * (isWide(box) ? 284 : 240),
      right,
      across: (x: number) => (x * right) / LW,
      px: (x: number) => unit * x,
    }
    still(ui, c, `${hero} ${mx}`, box, (g) =>
      scaled(g, box, () => {
        scenery(g, stage)
        shadeTexts(g, stage)
      }),
    )
    scaled(c, box, () => motion(c, stage, t))
  }
}
