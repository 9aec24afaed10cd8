// The ring terminal: handles turn the rings until the sign on them is whole.

import { type Context, crisp } from '../../art/canvas.ts'
import { inTurn } from '../../art/first-sight.ts'
import { pixelArt } from '../../art/pixel-art.ts'
import { ell } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { C, HGT } from '../../shell/constants.ts'
import { drawThing } from '../../shell/thing-picture.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { MUTARE, mutareDone, mutareTurn } from '../../world/regions/grethax/rings.ts'
import type { PendingOf } from '../../world/script.ts'
import { JADE, JADE_DK } from './colours.ts'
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

/** The terminal is as coarse as the world around it: a cell is two pixels, and all radii count cells. */
const CELL = 2
const rimOf = (ring: number): number => (RADII[ring] + 24) / CELL
/** One for each ring: its face, and the light on its edge. */
const TONES = [
  ['#3c62b0', '#7fa4e6'],
  ['#57489a', '#9a88dc'],
  ['#2c6c86', '#6fb4c8'],
] as const
/** A mark is painted at so many angles. */
const ANGLES = 48

const inCells = (c: Context, [x, y]: readonly [number, number], draw: () => void): void => {
  c.save()
  c.translate(x, y)
  c.scale(CELL, CELL)
  crisp(c, draw)
  c.restore()
}

/** The housing with its rings, around (0, 0). */
function drawRings(c: Context, count: number): void {
  const r = rimOf(count - 1) + 6
  drawThing(c, `terminal ${count}`, -r, -r, 2 * r, 2 * r, (g) => {
    g.translate(r, r)
    ell(g, '#8b96b2', 0, 0, r - 0.5, r - 0.5)
    ell(g, '#4a5474', 0, 0, r - 3, r - 3)
    for (let k = 0; k < 8; k++) {
      const angle = ((k + 0.5) / 8) * TAU
      ell(g, '#d8a850', (r - 2) * Math.cos(angle), (r - 2) * Math.sin(angle), 1.6, 1.6)
    }
    for (let ring = count - 1; ring >= 0; ring--) {
      const rim = rimOf(ring)
      const [face, light] = TONES[ring]
      ell(g, '#0c1230', 0, 0, rim + 1.2, rim + 1.2)
      ell(g, light, 0, 0, rim, rim)
      ell(g, face, 0, 0, rim - 1.6, rim - 1.6)
    }
  })
}

/** Three engraved marks from one circle to another, the first at `angle`. */
function marks(c: Context, r0: number, r1: number, angle: number, inlay: string): void {
  const half = (r1 - r0) / 2
  const side = 2 * Math.ceil(half) + 8
  for (let k = 0; k < 3; k++) {
    const at = ((Math.round((angle / TAU) * ANGLES) + (k * ANGLES) / 3) % ANGLES) + ANGLES
    const [dx, dy] = [Math.cos((at / ANGLES) * TAU), Math.sin((at / ANGLES) * TAU)]
    const [x, y] = [(r0 + half) * dx, (r0 + half) * dy]
    const [left, top] = [Math.floor(x - side / 2), Math.floor(y - side / 2)]
    const picture = pixelArt(
      `terminal mark|${r0}|${r1}|${at}|${inlay}`,
      side,
      side,
      (p) => {
        const bar = (col: string, long: number, wide: number): void => {
          const ends = [
            [1, 1],
            [1, -1],
            [-1, -1],
            [-1, 1],
          ]
          p.poly(
            col,
            ends.flatMap(([a, b]) => [x - left + a * long * dx - b * wide * dy, y - top + a * long * dy + b * wide * dx]),
          )
        }
        bar('#0c1230', half, 2.6)
        bar(inlay, half - 1, 1.5)
      },
      false,
    )
    c.drawImage(picture, left, top)
  }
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
  inCells(c, [79, 173], () => {
    drawThing(c, 'terminal sign', -23, -23, 46, 46, (g) => {
      ell(g, JADE, 23, 23, 22, 22)
      ell(g, '#1c3a5c', 23, 23, 19, 19)
    })
    marks(c, 0, 19, -TAU / 4, JADE)
  })
  ui.text('Образец на стеле', 79, 234, { size: 10, align: 'center', col: C.sub })
}

const mutare = extend(UI, {
  openUi_mutare({ id = '' }: PendingOf<'ui'>): void {
    const def = MUTARE[id]
    const { steps, names, start } = def
    let pos: readonly number[] = start
    /** Where each ring is seen. */
    const view = [...start]
    let moves = 0
    /** Seconds since it was solved. */
    let solved = 0

    const finish = leaving(this, () => screen)
    const turn = (i: number, dir: 1 | -1): void => {
      if (solved) return
      screen.sel = i
      pos = mutareTurn(def, pos, i, dir)
      moves++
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
      inCells(c, CENTRE, () => {
        inTurn(def, 'rings', () => drawRings(c, start.length), true)
        start.forEach((_, ring) => {
          const inlay = mutareDone(pos) ? '#c8fff0' : pos[ring] === 0 ? '#58f0c8' : '#c2ccf4'
          marks(c, ring ? rimOf(ring - 1) + 2 : 4, rimOf(ring) - 2, (view[ring] / steps) * TAU - TAU / 4, inlay)
        })
        drawThing(c, 'terminal hub', -6, -6, 12, 12, (g) => {
          ell(g, '#d8a850', 6, 6, 6, 6)
          ell(g, '#f6e0a0', 6, 6, 2.4, 2.4)
        })
      })
      disc(c, ...CENTRE, CELL * rimOf(screen.sel) - 1, undefined, '#ffe080', 2)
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
      still: true,
      toastFoot: 444,
      draw: (c) => {
        drawVoid(this, c)
        this.text(def.title, 24, 22, { size: 15, bold: true, serif: true, col: C.gold })
        paragraph(this, def.tip, 24, 50, 550, 99, { size: 11, col: '#c8d8e8', step: 15 })
        const foot = 266 + 46 * names.length
        this.barredBox(12, 106, 152, foot - 82, JADE_DK)
        drawSample(this, c)
        drawDial(c)
        names.forEach((name, i) => {
          const y = 262 + 46 * i
          const active = i === screen.sel
          this.text(name, 24, y, { size: 11, bold: active, col: active ? C.gold : C.cream })
          this.button(24, y + 16, 54, 22, '◄', () => turn(i, -1), { active })
          this.button(84, y + 16, 54, 22, '►', () => turn(i, 1), { active })
        })
        this.text(`Ходов: ${moves}`, 24, foot)
        if (solved) this.text('Знак собран', CENTRE[0], 416, { size: 14, bold: true, align: 'center', col: '#ffe080' })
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
