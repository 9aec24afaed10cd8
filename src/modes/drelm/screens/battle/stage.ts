// The foes of the score attack on the stage: each in its place of the line, with its tags, and what drifts before them.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { alive } from '../../../../battle/stats.ts'
import { extend } from '../../../../core/extend.ts'
import { t } from '../../../../core/language.ts'
import { UI } from '../../../../shell/ui.ts'
import { PIGGY } from '../../foe.ts'
import { TUN } from '../../tuning.ts'
import { type DrelmShown, shownOf } from './shown.ts'

function drawFeathers(c: Context, { feathers }: DrelmShown): void {
  c.save()
  for (const { x, y, t: left, ph } of feathers) {
    const lean = Math.sign(Math.sin(7 * left + ph))
    c.globalAlpha = Math.min(1, 2 * left)
    const [at, top] = [Math.round(x), Math.round(y)]
    rect(c, '#ffffff', at - lean, top, 5, 1)
    rect(c, '#ffffff', at, top + 1, 6, 1)
    rect(c, '#a8dcff', at + lean, top + 2, 4, 1)
  }
  c.restore()
}

const stage = extend(UI, {
  drelmForeground(c: Context): void {
    const { bt } = this
    if (!bt || bt.ult) return
    drawFeathers(c, shownOf(bt))
    for (const [u, { x, y }] of this.enemyLayout()) {
      if (u.id !== PIGGY || !alive(u) || bt.fade.has(u)) continue
      const left = TUN.dazazarFlee - u.turnsTaken
      const text = left > 0 ? t(`Побег через ${left}`, `Runs off in ${left}`) : 'Сейчас сбежит'
      const w = Math.ceil(this.measure(text, 10, true)) + 12
      rect(c, '#1a1206', x - w / 2, y + 12, w, 15)
      rect(c, '#5a4214', x - w / 2 + 1, y + 13, w - 2, 13)
      this.text(text, x, y + 14, { size: 10, bold: true, align: 'center', col: left > 1 ? '#ffe060' : '#ffb0b0' })
    }
  },
})

type Stage = typeof stage
declare module '../../../../shell/ui.ts' {
  interface UI extends Stage {}
}
