// The hexagonal board: pivots turn the modules around them until each lies on its base.
import type { Context } from '../../art/canvas.ts'
import { extend } from '../../core/extend.ts'
import { lerp } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import { isDirection } from '../../shell/keys.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import {
  ABACUS,
  type AbacusDef,
  abacusCells,
  abacusDone,
  abacusRing,
  abacusTurn,
  type Glyphs,
} from '../../world/other-worlds/grethax/rings.ts'
import type { PendingOf } from '../../world/script.ts'
import { JADE } from './colours.ts'
import { disc, drawVoid, leaving } from './rings.ts'

const R = 34
/** Turns a second, and the seconds that a solved board stays on view. */
const TURN_SPEED = 4
const JOY = 1.1

const HINTS: readonly Hint[] = [
  ['←→', 'ось'],
  ['Enter', 'повернуть'],
  ['R', 'сначала'],
  ['Esc', 'выйти'],
]

type Point = readonly [x: number, y: number]

function spotOf(cell: string): Point {
  const [q, r] = cell.split(',').map(Number)
  return [390 + (q - 0.6) * 1.5 * R, 230 + (r + q / 2 - 0.4) * Math.sqrt(3) * R]
}

function hexagon(c: Context, [x, y]: Point, r: number, fill: string, edge: string): void {
  c.beginPath()
  for (let i = 0; i < 6; i++) c.lineTo(x + r * Math.cos((i * Math.PI) / 3), y + r * Math.sin((i * Math.PI) / 3))
  c.closePath()
  c.fillStyle = fill
  c.fill()
  c.strokeStyle = edge
  c.lineWidth = 1.5
  c.stroke()
}

function drawGlyph(c: Context, [x, y]: Point, glyph: string, colour: string): void {
  const h = 9
  const line = (...points: readonly Point[]): void => {
    c.beginPath()
    for (const [dx, dy] of points) c.lineTo(x + dx * h, y + dy * h)
  }
  c.strokeStyle = colour
  c.lineWidth = 3
  if (glyph === 'a') line([-1, -1], [1, -1], [1, 0], [-1, 0], [-1, 1], [1, 1])
  else {
    line([0, -1], [1, 0], [0, 1], [-1, 0])
    c.closePath()
    c.stroke()
    line([0, -0.5], [0, 0.5])
  }
  c.stroke()
}

interface Turning {
  /** 0 to 1. */
  t: number
  before: Glyphs
  axis: number
}

/** Where the modules are seen: those around a turning pivot are on their way. */
function shownModules(def: AbacusDef, mods: Glyphs, turning: Turning | null): { at: Point; glyph: string }[] {
  const ring = turning ? abacusRing(def, def.axes[turning.axis]) : []
  return Object.entries(turning?.before ?? mods).map(([cell, glyph]) => {
    const [x, y] = spotOf(cell)
    const k = ring.indexOf(cell)
    if (!turning || k < 0) return { at: [x, y], glyph }
    const [toX, toY] = spotOf(ring[(k + 1) % ring.length])
    return { at: [lerp(x, toX, turning.t), lerp(y, toY, turning.t)], glyph }
  })
}

const abacus = extend(UI, {
  openUi_abacus({ id = '' }: PendingOf<'ui'>): void {
    const def = ABACUS[id]
    const { axes } = def
    const cells = abacusCells(def)
    let mods = def.modules
    let moves = 0
    let turning: Turning | null = null
    /** Seconds since it was solved. */
    let solved = 0

    const finish = leaving(this, () => screen)
    const turn = (i: number): void => {
      if (solved || turning) return
      turning = { t: 0, before: mods, axis: i }
      mods = abacusTurn(def, mods, i)
      screen.sel = i
      moves++
      this.sfx('select')
      if (!abacusDone(def, mods)) return
      solved = 0.001
      this.sfx('star4')
    }
    const reset = (): void => {
      if (solved) return
      mods = def.modules
      moves = 0
      turning = null
      this.sfx('select')
    }
    const choose = (by: 1 | -1): void => {
      screen.sel = (screen.sel + by + axes.length) % axes.length
      this.sfx('select')
    }
    const leave = (): void => finish(solved > 0)

    const screen = this.push({
      name: 'abacus',
      full: true,
      draw: (c) => {
        drawVoid(this, c)
        this.text(def.title, 24, 22, { size: 15, bold: true, serif: true, col: C.gold })
        let y = 58
        for (const tip of def.tips) {
          for (const line of this.wrap(tip, 200, 11)) {
            this.text(line, 24, y, { size: 11, col: '#c8d8e8' })
            y += 15
          }
          y += 12
        }
        this.text(`Ходов: ${moves}`, 24, 384)
        this.hints(HINTS, 24, 458)
        for (const cell of cells) {
          const at = spotOf(cell)
          hexagon(c, at, R - 2, '#1a2238', '#566478')
          disc(c, ...at, 0.42 * R, '#121828', '#2c3850')
        }
        for (const [cell, glyph] of Object.entries(def.bases)) {
          const home = !turning && mods[cell] === glyph
          hexagon(c, spotOf(cell), R - 6, home ? '#3a6a30' : '#28303e', home ? '#ffe080' : '#8a94a8')
          drawGlyph(c, spotOf(cell), glyph, '#8a94a8')
        }
        axes.forEach((axis, i) => {
          const at = spotOf(String(axis))
          const [fill, edge] = i === screen.sel ? ['#2ea898', '#c8fff0'] : ['#1e6a70', '#58d8c0']
          hexagon(c, at, R - 2, fill, edge)
          disc(c, ...at, 0.42 * R, '#0e3a40', edge, 1.5)
          this.hit(at[0] - R, at[1] - R, 2 * R, 2 * R, () => turn(i))
        })
        for (const { at, glyph } of shownModules(def, mods, turning)) {
          disc(c, ...at, 0.52 * R, '#0e3a34', JADE, 2)
          drawGlyph(c, at, glyph, JADE)
        }
        if (solved) this.text('Подложка работает', 390, 436, { size: 14, bold: true, align: 'center', col: '#ffe080' })
        this.closeBtn(606, 12, leave)
      },
      tick: (dt) => {
        if (turning) {
          turning.t += TURN_SPEED * dt
          if (turning.t >= 1) turning = null
        }
        if (solved) solved += dt
        if (solved > JOY) finish(true)
      },
      key: (key, code) => {
        if (key === 'back') leave()
        else if (solved) return
        else if (code === 'KeyR') reset()
        else if (isDirection(key)) choose(key === 'left' || key === 'up' ? -1 : 1)
        else if (key === 'ok') turn(screen.sel)
      },
    })
  },
})

type Abacus = typeof abacus
declare module '../../shell/ui.ts' {
  interface UI extends Abacus {}
}
