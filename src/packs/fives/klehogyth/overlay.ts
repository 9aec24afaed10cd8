// Zantruvel on the stage and in the turn order, with the count of his strikes.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { stepOf } from '../../../battle/screen/motion.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import { coneSkill } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { TUNING } from '../../../core/tuning.ts'
import { UI } from '../../../shell/ui.ts'
import { fivesUi } from '../overlay.ts'
import { type FivesView, glow, plate, VIOLET } from '../stage.ts'
import { lordGiant } from './lord-giant.ts'
import { lordOf } from './rules.ts'

type Lord = NonNullable<FivesView['lord']>

const LORD_AT: Spot = { x: 96, y: 330, s: 170 }
const LORD_AT_WIDE: Spot = { x: -46, y: 254, s: 156 }
const [ART_W, ART_H] = [80, 104]
const PALE = '#e8dcff'

let painted: HTMLCanvasElement | undefined

function art(): HTMLCanvasElement {
  if (!painted) {
    painted = mkCanvas(ART_W, ART_H)
    lordGiant(context2d(painted), 34, ART_H, 0.58, 1, 0)
  }
  return painted
}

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

function lordAt(ui: UI): Spot {
  return ui.wide() ? LORD_AT_WIDE : LORD_AT
}

const ops = extend(UI, {
  drawLord(c: Context, lord: Lord): void {
    const { x, y, s } = lordAt(this)
    const { u, t, a, hits, zap } = lord
    const w = 0.76 * s
    const h = (w * ART_H) / ART_W
    const left = x + 0.6 * stepOf(this.bt, u) - w / 2
    const top = y + 5 * Math.sin(1.3 * t) - h
    c.save()
    c.globalAlpha = a * (0.8 + 0.1 * Math.sin(5 * t))
    glow(c, x, y - 0.55 * s, 8, 0.8 * s, '170, 120, 255', 0.3 + 0.4 * zap)
    crisp(c, () => c.drawImage(art(), Math.round(left), Math.round(top), Math.round(w), Math.round(h)))
    sparks(c, x, y, h, lord)
    c.globalAlpha = a
    plate(this, c, `×${hits}`, x + 0.34 * w, y - 1.14 * h, {
      size: 18,
      bold: true,
      serif: true,
      col: hits >= 6 ? '#ffe080' : PALE,
    })
    c.restore()
  },
})

const strikes = (lord: BattleUnit) =>
  gauge(
    'Удары Зантрувел',
    lord.flags.hits,
    TUNING.klehogythMax,
    'Столько раз дух ударит в свой ход. Чем их больше, тем раньше он ходит.',
  )

onScreen('lord', {
  frame: VIOLET,
  spot(ui) {
    const { x, y, s } = lordAt(ui)
    return { x, y: y - 0.55 * s }
  },
  face(ui, c, u, x, y, size) {
    const sky = c.createLinearGradient(0, y, 0, y + size)
    sky.addColorStop(0, '#5a3aa8')
    sky.addColorStop(1, '#1a0e3a')
    c.fillStyle = sky
    c.fillRect(x, y, size, size)
    // The part of the picture that falls into the square.
    const k = (1.2 * size) / ART_H
    crisp(c, () => c.drawImage(art(), 0, (0.05 * size) / k, ART_W, size / k, x + (size - ART_W * k) / 2, y, ART_W * k, size))
    const lord = ui.bt?.five?.lord
    c.fillStyle = 'rgba(4, 6, 20, 0.8)'
    c.fillRect(x, y, 16, 10)
    ui.text(`×${lord?.u === u ? lord.hits : u.flags.hits}`, x + 1, y, { size: 9, bold: true, col: PALE })
  },
  summary: ({ flags }) => `Ударов в свой ход: ${flags.hits ?? 0}`,
  states: (u) => [strikes(u)],
})

onScreen('klehogyth', {
  tags(u, battle) {
    const lord = lordOf(battle, u)
    return [lord && `Удары ${lord.flags.hits}`]
  },
  states(u, battle) {
    const lord = lordOf(battle, u)
    return [lord && strikes(lord), u.flags.somnus && { name: coneSkill(u), text: 'Следующий ход Зантрувел сильнее.' }]
  },
  events: {
    lord(ui, { u, on, hits = 0 }, bt) {
      const five = fivesUi(ui)
      const { lord } = five
      if (on) {
        five.lord = { u, hits, t: 0, a: 0, zap: 0, leaving: false }
        shout(bt, 'ВАРДОСТ', 'Клехогит призывает духа', VIOLET, 0.9)
        ui.sfx('warp')
      } else if (lord?.u !== u) return
      else if (on === false) lord.leaving = true
      else {
        if (hits > lord.hits) lord.zap = 0.4
        lord.hits = hits
      }
    },
  },
})

type Ops = typeof ops
declare module '../../../shell/ui.ts' {
  interface UI extends Ops {}
}
