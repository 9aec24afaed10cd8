// The seal of Elysium, and the form of the Nightmare.
import { type Context, context2d, mkCanvas, oval } from '../../../art/canvas.ts'
import type { EventOf } from '../../../battle/events.ts'
import { floatAt, sparks } from '../../../battle/screen/apply-event.ts'
import { shakeAtLeast, shout } from '../../../battle/screen/cues.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { Spot } from '../../../battle/screen/placement.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { Cache } from '../../../core/cache.ts'
import type { UI } from '../../../shell/ui.ts'
import { elysSnap } from './rules.ts'

/** Cells of the net to each side of its middle. */
const REACH = 6

/** The path of all cells that can show within the oval. */
function honeycomb(c: Context, x: number, y: number, size: number, rx: number, ry: number): void {
  c.beginPath()
  for (let column = -REACH; column <= REACH; column++) {
    const cx = x + 1.5 * size * column
    if (Math.abs(cx - x) > rx + size) continue
    for (let row = -REACH; row <= REACH; row++) {
      const cy = y + 1.73 * size * row + (column % 2 ? 0.87 * size : 0)
      if (Math.abs(cy - y) > ry + size) continue
      for (let corner = 0; corner < 6; corner++) {
        const angle = (corner * Math.PI) / 3
        const [px, py] = [cx + 0.98 * size * Math.cos(angle), cy + 0.98 * size * Math.sin(angle)]
        if (corner) c.lineTo(px, py)
        else c.moveTo(px, py)
      }
      c.closePath()
    }
  }
}

function flame(c: Context, x: number, y: number, half: number, tip: number, foot: number, col: string): void {
  c.beginPath()
  c.moveTo(x - half, y + foot)
  c.lineTo(x, y - tip)
  c.lineTo(x + half, y + foot)
  c.closePath()
  c.fillStyle = col
  c.fill()
}

const nets = new Cache<HTMLCanvasElement>(20)

/** The meshes and the rim of the net over a foe of this size; its middle is the picture's. */
const netOf = (s: number): HTMLCanvasElement =>
  nets.get(String(s), () => {
    const [rx, ry] = [0.42 * s, 0.56 * s]
    const net = mkCanvas(2 * Math.ceil(rx + 1), 2 * Math.ceil(ry + 1))
    const [x, y] = [net.width / 2, net.height / 2]
    const g = context2d(net)
    g.save()
    oval(g, x, y, rx, ry)
    g.clip()
    honeycomb(g, x, y, Math.max(8, 0.11 * s), rx, ry)
    g.strokeStyle = 'rgba(255, 150, 80, 0.45)'
    g.stroke()
    g.restore()
    oval(g, x, y, rx, ry)
    g.strokeStyle = 'rgba(255, 170, 90, 0.85)'
    g.lineWidth = 2
    g.stroke()
    return net
  })

/** The burning net over a sealed foe, and under its feet the seals and embers. */
function drawElysium(ui: UI, c: Context, { x, y, s }: Spot, { need, broke, embers }: NonNullable<BattleUnit['dElys']>): void {
  const cy = y - 0.45 * s
  const net = netOf(s)
  oval(c, x, cy, 0.42 * s, 0.56 * s)
  c.fillStyle = `rgba(255, 110, 50, ${(0.07 + 0.03 * Math.sin(3 * ui.t)).toFixed(3)})`
  c.fill()
  c.drawImage(net, Math.round(x - net.width / 2), Math.round(cy - net.height / 2))

  const top = y + 16
  const width = 12 * need + 6 * embers
  const left = x - width / 2
  c.fillStyle = 'rgba(20, 8, 4, 0.7)'
  c.fillRect(left - 6, top - 7, width + 8, 14)
  for (let i = 0; i < need; i++) ui.diamond(left + 12 * i, top, 4, i < broke ? '#3a2620' : '#ffb060', '#1a0c08')
  for (let i = 0; i < embers; i++) {
    const at = left + 12 * need + 6 * i
    flame(c, at, top, 2.6, 4, 3, '#1a0c08')
    flame(c, at, top, 1.8, 3, 2.4, i % 2 ? '#ff8a3a' : '#ffc060')
  }
}

const NIGHTMARE = { id: 'lithux_nightmare', boss: true }

const sealOf = (u: BattleUnit) => (u.dElys === undefined ? u.elys && elysSnap(u) : u.dElys)

onScreen('scar', {
  passing: ['Хозяин Элизиума'],
  form: (u) => ((u.dForm ?? !!u.flags.nightmare) ? { foe: NIGHTMARE } : undefined),
  tags: ({ flags: { nightmare } }) => [nightmare && `Кошмар ${nightmare}`],
  foretell({ seal, burst }, words) {
    if (seal) words.push(burst ? [' ◈', '#ff9a40'] : [' ◇', '#ffd0a0'])
  },
  anyStates(u) {
    const seal = elysSnap(u)
    if (!seal) return []
    const { broke, need, embers, rounds } = seal
    const text = `Печатей сломано ${broke} из ${need}, углей ${embers}. Удары двух разных союзников ломают печать.`
    return [{ name: 'Элизиум', turns: rounds, text }]
  },
  overFoe(ui, c, u, at) {
    const seal = sealOf(u)
    if (seal && !u.dead && !u.gone) drawElysium(ui, c, at, seal)
  },
  events: {
    elys(_ui, { u, elys }) {
      u.dElys = elys
    },

    seal(ui, { u, left, elys }) {
      u.dElys = elys
      floatAt(ui, u, left > 0 ? 'Печать сломана' : 'Элизиум трещит!', '#ffb070', 11)
      ui.sfx('debuff')
    },

    elysBurst(ui, { u }, bt) {
      u.dElys = null
      shakeAtLeast(bt, 9)
      sparks(ui, u, 18, ['#ffd8a0', '#ff8a3a'], { vx: 380, vy: 300, up: 0.6, g: 380, t: 0.6 })
      floatAt(ui, u, 'Разрыв Элизиума!', '#ff9a40', 13)
      ui.sfx('break')
    },

    elysEnd(ui, { u }) {
      u.dElys = null
      floatAt(ui, u, 'Элизиум рассеялся', '#c8a890', 10)
    },

    form(ui, { u, on }, bt) {
      u.dForm = on
      if (!on) {
        floatAt(ui, u, 'Облик сброшен', '#c8b0ff', 11)
        return
      }
      shout(bt, 'АБЕРРАНТНЫЙ КОШМАР', `${u.name} меняет облик`, '#c890ff', 1)
      shakeAtLeast(bt, 8)
      ui.sfx('ult')
    },
  },
  holds: { elys: 0.15, seal: 0.25, elysBurst: 0.45, form: 0.7 },
  states: ({ flags: { nightmare } }) => [
    nightmare && { name: 'Облик Кошмара', turns: nightmare, text: 'Атака и навык усилены. Конец облика отнимет часть HP.' },
  ],
  conditions: {
    nightmare: 'Нужен облик Кошмара.',
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dElys?: EventOf<'elys'>['elys']
    dForm?: boolean
  }
}
