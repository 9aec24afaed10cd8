// Draws what is written and said on the field: rising numbers and bubbles.
import { type Context, TS } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { extend } from '../../../../core/extend.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import type { HdPoint, HdUnit } from '../../types.ts'
import { ArenaScreen } from './screen.ts'

const words = extend(ArenaScreen, {
  drawNums(c: Context, cx: number, cy: number): void {
    const { ui, nums } = this
    const ofRaid = ` · ${inLang('Вылазка')}`
    for (const { x, y, v, col, crit, gold, raid, t } of nums) {
      const k = 1 - t / (gold ? 1.1 : 0.9)
      const text = gold ? `+${fmt(v)}${raid ? ofRaid : ''}` : fmt(v) + (crit ? '!' : '')
      c.globalAlpha = clamp(3 * t, 0, 1)
      ui.text(text, x - cx, y - cy - 18 * k, { size: crit ? 13 : 10, bold: crit || gold, align: 'center', col })
    }
    c.globalAlpha = 1
  },

  /** `place` tells where a unit is drawn. */
  drawSays(c: Context, place: (u: HdUnit) => HdPoint): void {
    for (const { uid, who, text } of this.says) {
      // The fallen have something to say too.
      const unit = this.arena.units.find((one) => one.uid === uid)
      if (!unit) continue
      const { x, y } = place(unit)
      const top = this.bubble(c, text, x, y - 78)
      if (!who) continue
      c.fillStyle = '#05060f'
      c.fillRect(Math.round(x) - 9, top - 18, 18, 18)
      Gfx.drawPortrait(c, lookOf(who, this.game), Math.round(x) - 8, top - 17, 16)
    }
  },

  /** A line of speech whose tail points down from `ax`; returns where its box begins. */
  bubble(c: Context, text: string, ax: number, by: number): number {
    const { ui } = this
    const w = Math.min(260, Math.ceil(ui.measure(text, 10)) + 12)
    const { middle, room } = this.openField()
    const x = Math.round(clamp(ax - w / 2, middle - room / 2 + 4, middle + room / 2 - 4 - w))
    const y = Math.max(2, Math.round(by))
    const tail = Math.round(clamp(ax, x + 6, x + w - 6))
    const point = (grow: number): void => {
      c.beginPath()
      c.moveTo(tail - 4 - grow, y + 15 - grow)
      c.lineTo(tail + 4 + grow, y + 15 - grow)
      c.lineTo(tail, y + 20 + grow)
      c.fill()
    }
    c.fillStyle = '#4a2c14'
    c.fillRect(x - 1, y - 1, w + 2, 17)
    point(1)
    c.fillStyle = '#fdf6e2'
    c.fillRect(x, y, w, 15)
    point(0)
    ui.text(ui.clip(text, w - 8, 10), x + w / 2, y + 2, { size: 10, align: 'center', col: '#3a2410', shadow: false })
    return y - 1
  },

  drawKeeperSay(c: Context, cx: number, cy: number): void {
    const { hidreskan, arena } = this
    const { x, y } = arena.M.shop
    if (hidreskan) this.bubble(c, hidreskan.text, x * TS - cx, y * TS - cy - 90)
  },
})

type Words = typeof words
declare module './screen.ts' {
  interface ArenaScreen extends Words {}
}
