// Zantruvel's figure on the stage, with the count of his strikes.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { TEXT_EDGE } from '../../../battle/screen/notices.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import { lasting } from '../../../core/cache.ts'
import type { UI } from '../../../shell/ui.ts'
import { type FivesView, glow } from '../stage.ts'
import { lordGiant } from './lord-giant.ts'

type Lord = NonNullable<FivesView['lord']>

const LORD_AT: Spot = { x: 96, y: 330, s: 170 }
const LORD_AT_WIDE: Spot = { x: -46, y: 254, s: 156 }
export const ART = { w: 80, h: 104 }
export const PALE = '#e8dcff'

export const lordArt = lasting(() => {
  const painted = mkCanvas(ART.w, ART.h)
  lordGiant(context2d(painted), 34, ART.h, 0.58, 1, 0)
  return painted
})

/** Three small bolts that jump about his figure, `h` high. */
function sparks(c: Context, x: number, y: number, h: number, { t, zap }: Lord): void {
  c.strokeStyle = `rgba(230, 210, 255, ${Math.min(1, 0.35 + zap).toFixed(2)})`
  c.lineWidth = 2
  c.beginPath()
  for (let i = 0; i < 3; i++) {
    const k = Math.floor(9 * t + 3.7 * i)
    const [left, top] = [x - 40 + ((37 * k) % 80), y - 0.9 * h + ((53 * k) % Math.round(0.7 * h))]
    c.moveTo(left, top)
    c.lineTo(left + 6, top + 8)
    c.lineTo(left + 1, top + 11)
    c.lineTo(left + 8, top + 20)
  }
  c.stroke()
}

export function lordAt(ui: UI): Spot {
  return ui.wide() ? LORD_AT_WIDE : LORD_AT
}

export function drawLord(ui: UI, c: Context, lord: Lord): void {
  const { x, y, s } = lordAt(ui)
  const { u, t, a, hits, zap } = lord
  const w = 0.76 * s
  const h = (w * ART.h) / ART.w
  const left = x + 26 * (ui.bt?.lunge.get(u) ?? 0) - w / 2
  const top = y + 5 * Math.sin(1.3 * t) - h
  c.save()
  c.globalAlpha = a * (0.8 + 0.1 * Math.sin(5 * t))
  glow(c, x, y - 0.55 * s, 8, 0.8 * s, '170, 120, 255', 0.3 + 0.4 * zap)
  crisp(c, () => c.drawImage(lordArt(), Math.round(left), Math.round(top), Math.round(w), Math.round(h)))
  sparks(c, x, y, h, lord)
  c.globalAlpha = a
  ui.text(`×${hits}`, x + 0.34 * w, y - 0.86 * h, {
    size: 18,
    bold: true,
    serif: true,
    align: 'center',
    edge: TEXT_EDGE,
    col: hits >= 6 ? '#ffe080' : PALE,
  })
  c.restore()
}
