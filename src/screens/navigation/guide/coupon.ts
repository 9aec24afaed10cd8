// The round button that spends fuel coupons.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'

const PAPER = { bright: '#fffaf0', light: '#eadfc4', grey: '#a9a498', rim: '#20140c' }

const coupon = extend(UI, {
  /** `on` when its row is selected, `ok` when there are coupons enough. */
  guideCoupon(c: Context, x: number, y: number, r: number, on: boolean, ok: boolean, fn: () => void): void {
    c.save()
    c.fillStyle = PAPER.rim
    oval(c, x, y, r + 1, r + 1)
    c.fill()
    c.fillStyle = on ? PAPER.bright : ok ? PAPER.light : PAPER.grey
    oval(c, x, y, r, r)
    c.fill()
    if (!ok) c.globalAlpha *= 0.45
    Gfx.itemIcon(c, 'fuelv', x - r + 3, y - r + 3, 2 * r - 6)
    c.restore()
    this.hit(x - r, y - r, 2 * r, 2 * r, fn)
  },
})

type Coupon = typeof coupon
declare module '../../../shell/ui.ts' {
  interface UI extends Coupon {}
}
