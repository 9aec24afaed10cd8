// The guide's small parts that other screens borrow too.
import { type Context, crisp, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { bustCanvas } from '../../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { ell, rect, ring } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { type Box, type GuideLayout, guideLayout, PAPER } from './paper.ts'

const BUST_GROUND = '#4a3a26'

/** A hero's face in a medallion of diameter `d`, whose box begins at (x, y). */
export function guideBust(ui: UI, c: Context, key: string, x: number, y: number, d: number): void {
  const game = ui.game!
  const r = d / 2
  ell(c, PAPER.rim, x + r, y + r, r + 1, r + 1)
  ell(c, BUST_GROUND, x + r, y + r, r, r)
  c.save()
  oval(c, x + r, y + r, r, r)
  c.clip()
  crisp(c, () => c.drawImage(bustCanvas(lookOf(game.kitOf(key), game), 64), x - 0.15 * d, y - 0.05 * d, 1.3 * d, 1.3 * d))
  c.restore()
  ring(c, C.brass, 1, x + r, y + r, r)
}

export function guideBox(ui: UI): GuideLayout {
  return guideLayout(ui)
}

/** Cross hairs around (x, y). */
export function guideTargetMark(c: Context, x: number, y: number): void {
  ell(c, PAPER.rim, x, y, 6, 6)
  ring(c, C.brassHi, 1.5, x, y, 4.2)
  rect(c, C.brassHi, x - 1, y - 1, 2, 2)
  for (const out of [-8, 5]) {
    c.fillRect(x - 1, y + out, 2, 3)
    c.fillRect(x + out, y - 1, 3, 2)
  }
}

export function guidePadlock(c: Context, cx: number, cy: number, col: string): void {
  c.strokeStyle = col
  c.lineWidth = 3
  c.beginPath()
  c.arc(cx, cy - 4, 6, Math.PI, 0)
  c.stroke()
  rect(c, col, cx - 9, cy - 4, 18, 14)
  rect(c, PAPER.rim, cx - 1, cy, 2, 5)
}

/** The picture on the right-hand page: the middle of a backdrop that was made for the whole stage. */
export function guideStage(ui: UI, c: Context, backdrop: (c: Context) => void): Box {
  const { stage } = guideBox(ui)
  const { x, y, w, h } = stage
  rect(c, PAPER.rim, x - 2, y - 2, w + 4, h + 4)
  c.save()
  c.beginPath()
  c.rect(x, y, w, h)
  c.clip()
  c.translate(x - (w > 470 ? 90 : 170), y - 60)
  backdrop(c)
  c.restore()
  rect(c, 'rgba(0, 0, 0, 0.35)', x, y, w, h)
  return stage
}

/** The round button of a shop, at the foot of a stage. */
export function guideShopBtn(ui: UI, c: Context, { x, y, h }: Box, icon: string, open: () => void): void {
  const [cx, cy] = [x + 34, y + h - 27]
  ell(c, PAPER.rim, cx, cy, 15, 15)
  ell(c, PAPER.card, cx, cy, 13, 13)
  Gfx.menuIcon(c, icon, cx - 11, cy - 11, 22, PAPER.ink)
  ui.hit(cx - 15, cy - 15, 30, 30, open)
}

/** The button that spends fuel coupons: `on` when its row is selected, `ok` when there are coupons enough. */
export function guideCoupon(ui: UI, c: Context, x: number, y: number, r: number, on: boolean, ok: boolean, fn: () => void): void {
  c.save()
  ell(c, PAPER.rim, x, y, r + 1, r + 1)
  ell(c, on ? PAPER.bright : ok ? PAPER.light : PAPER.grey, x, y, r, r)
  if (!ok) c.globalAlpha *= 0.45
  Gfx.itemIcon(c, 'fuelv', x - r + 3, y - r + 3, 2 * r - 6)
  c.restore()
  ui.hit(x - r, y - r, 2 * r, 2 * r, fn)
}
