// The ring terminal: handles turn the rings until the sign on them is whole.

import type { Context } from '../../art/canvas.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { C, HGT } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { MUTARE, mutareDone, mutareTurn } from '../../world/other-worlds/grethax/rings.ts'
import type { PendingOf } from '../../world/script.ts'
import { JADE } from './colours.ts'
import { disc, drawVoid, leaving } from './rings.ts'

const CENTRE = [400, 246] as const
const RADII = [52, 92, 132]
/** Positions a second, and the seconds that the whole sign stays on view. */
const SPEED = 6
const JOY = 1.4

const HINTS: readonly Hint[] = [
  ['↑↓', 'ручка'],
  ['←→', 'вращать'],
  ['Esc', 'выйти'],
]

const TAU = 2 * Math.PI

/** Three lines from one circle to another, the first at `angle`. */
function spokes(c: Context, [x, y]: readonly [number, number], r0: number, r1: number, angle: number): void {
  c.beginPath()
  for (let k = 0; k < 3; k++) {
    const [dx, dy] = [Math.cos(angle + (k * TAU) / 3), Math.sin(angle + (k * TAU) / 3)]
    c.moveTo(x + r0 * dx, y + r0 * dy)
    c.lineTo(x + r1 * dx, y + r1 * dy)
  }
  c.stroke()
}

/** The way from one position to another, the shorter way round. */
function shortWay(from: number, to: number, steps: number): number {
  const way = (((to - from) % steps) + steps) % steps
  return way > steps / 2 ? way - steps : way
}

/** The sign as it has to be. */
function drawSample(ui: UI, c: Context): void {
  c.fillStyle = '#10183a'
  c.fillRect(24, 118, 110, 110)
  ui.frameLine(24, 118, 110, 110, '#58d8c0')
  disc(c, 79, 173, 40, undefined, JADE, 3)
  c.lineWidth = 4
  spokes(c, [79, 173], 0, 40, -TAU / 4)
  ui.text('Образец на стеле', 79, 234, { size: 10, align: 'center', col: C.sub })
}

const mutare = extend(UI, {
  openUi_mutare({ id = '' }: PendingOf<'ui'>): void {
    const def = MUTARE[id]
    const { steps, names, start } = def
    const outer = RADII[start.length - 1]
    let pos: readonly number[] = start
    /** Where each ring is seen. */
    const view = [...start]
    /** Seconds since it was solved. */
    let solved = 0

    const finish = leaving(this, () => screen)
    const turn = (i: number, dir: 1 | -1): void => {
      if (solved) return
      screen.sel = i
      pos = mutareTurn(def, pos, i, dir)
      this.sfx('select')
      if (!mutareDone(pos)) return
      solved = 0.001
      this.sfx('star4')
    }
    const choose = (by: 1 | -1): void => {
      screen.sel = (screen.sel + by + names.length) % names.length
      this.sfx('select')
    }
    const leave = (): void => finish(solved > 0)

    const drawDial = (c: Context): void => {
      disc(c, ...CENTRE, outer + 34, '#c8d8e0')
      disc(c, ...CENTRE, outer + 28, '#1a2a50')
      for (let ring = start.length - 1; ring >= 0; ring--) {
        const rim = RADII[ring] + 24
        disc(c, ...CENTRE, rim, undefined, ring === screen.sel ? '#ffe080' : '#3e5a86', 2)
        c.strokeStyle = mutareDone(pos) ? '#c8fff0' : pos[ring] === 0 ? '#58f0c8' : '#7a8ac8'
        c.lineWidth = 5
        spokes(c, CENTRE, ring ? RADII[ring - 1] + 28 : 8, rim, (view[ring] / steps) * TAU - TAU / 4)
      }
      if (!solved) return
      const [x, y] = CENTRE
      const glow = c.createRadialGradient(x, y, 8, x, y, 170)
      glow.addColorStop(0, `rgba(180, 255, 230, ${Math.min(0.75, solved)})`)
      glow.addColorStop(1, 'rgba(180, 255, 230, 0)')
      c.fillStyle = glow
      c.fillRect(x - 170, 0, 340, HGT)
    }

    const screen = this.push({
      name: 'mutare',
      full: true,
      draw: (c) => {
        drawVoid(this, c)
        this.text(def.title, 24, 22, { size: 15, bold: true, serif: true, col: C.gold })
        paragraph(this, def.tip, 24, 50, 550, 99, { size: 11, col: '#c8d8e8', step: 15 })
        drawSample(this, c)
        drawDial(c)
        names.forEach((name, i) => {
          const y = 262 + 46 * i
          const active = i === screen.sel
          this.text(name, 24, y, { size: 11, col: active ? C.gold : C.cream })
          this.button(24, y + 16, 54, 22, '◄', () => turn(i, -1), { active })
          this.button(84, y + 16, 54, 22, '►', () => turn(i, 1), { active })
        })
        this.hints(HINTS, 24, 458)
        this.closeBtn(606, 12, leave)
      },
      tick: (dt) => {
        pos.forEach((to, ring) => {
          const way = shortWay(view[ring], to, steps)
          view[ring] = (view[ring] + clamp(way, -SPEED * dt, SPEED * dt) + steps) % steps
        })
        if (solved) solved += dt
        if (solved > JOY) finish(true)
      },
      key: (key) => {
        if (key === 'back') leave()
        else if (solved) return
        else if (key === 'up' || key === 'down') choose(key === 'up' ? -1 : 1)
        else if (key === 'left') turn(screen.sel, -1)
        else if (key === 'right' || key === 'ok') turn(screen.sel, 1)
      },
    })
  },
})

type Mutare = typeof mutare
declare module '../../shell/ui.ts' {
  interface UI extends Mutare {}
}
