// The pieces that stand on the third world's maps.
import { type Context, TS } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { grethaxBlink } from '../../battle/screen/grethax/assist.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { wrap } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { UI } from '../../shell/ui.ts'
import type { EntKind, EntOf } from '../../world/field.ts'
import { DIRS, type Dir } from '../../world/map-def.ts'
import { pyxisDir } from '../../world/other-worlds/grethax/beams.ts'
import { laneAt } from '../../world/other-worlds/grethax/lanes.ts'
import { sconceLit, screenOn } from '../../world/other-worlds/grethax/seals.ts'
import { grethaxDrawCargo } from './cargo.ts'
import { JADE, JADE_DK, LAMP, MARK } from './colours.ts'
import { COATS, grethaxDrawDog } from './dogs.ts'

type Painter<K extends EntKind> = (this: UI, c: Context, ent: EntOf<K>, x: number, y: number) => void

/** Fills rectangles from a moving origin. */
const from =
  (c: Context, x: number, y: number) =>
  (left: number, top: number, w: number, h: number, colour: string): void => {
    c.fillStyle = colour
    c.fillRect(x + left, y + top, w, h)
  }

/** The walking frame of somebody in the middle of a step. */
const frameOf = (prog: number): number => (prog < 1 ? (Math.floor(2 * prog) + 1) % 4 : 0)

function walker(this: UI, c: Context, ent: EntOf<'companion'> | EntOf<'leader'>, x: number, y: number): void {
  const { who } = ent.def
  const frame = frameOf(ent.prog)
  if (who in COATS) return grethaxDrawDog(c, x, y, ent.dir, frame % 2, who)
  Gfx.drawSprite(c, lookOf(who, this.game!), ent.dir, frame, x, y)
}

/** The knot of roots: two bars and one across. */
function drawNode(c: Context, x: number, y: number, colour: string): void {
  const box = from(c, x, y)
  box(2, 2, 28, 28, '#1a1420')
  box(9, 6, 4, 20, colour)
  box(19, 6, 4, 20, colour)
  box(6, 14, 20, 4, colour)
}

const PAINTERS: { readonly [K in EntKind]?: Painter<K> } = {
  cargo(c, ent) {
    grethaxDrawCargo(this, c, ent)
  },

  dispatch(c, { def: { lane } }, x, y) {
    const game = this.game!
    const box = from(c, x, y)
    const { min, max } = game.map.def.lanes![lane]
    box(4, 29, 24, 4, 'rgba(0, 0, 0, 0.35)')
    box(3, -2, 26, 32, '#232c3a')
    box(3, -2, 26, 2, '#6a7a90')
    box(3, 0, 2, 30, '#34405a')
    box(27, 0, 2, 30, '#161c28')
    box(6, 2, 20, 12, '#0c1018')
    box(7, 3, 18, 10, grethaxBlink(this) ? JADE : JADE_DK)
    box(9, 5, 5, 1, 'rgba(255, 255, 255, 0.85)')
    box(9, 7, 2, 1, 'rgba(255, 255, 255, 0.5)')
    box(5, 17, 22, 9, '#141a26')
    const at = laneAt(game, lane)
    // A long lane has its lamps closer together.
    const step = Math.min(5, Math.floor(20 / (max - min + 1)))
    for (let i = min; i <= max; i++) box(7 + step * (i - min), 19, Math.min(3, step), 5, i === at ? MARK : '#55606e')
  },

  screen(c, ent, x, y) {
    const box = from(c, x, y)
    const on = screenOn(this.game!, ent)
    box(2, 28, 28, 4, 'rgba(0, 0, 0, 0.35)')
    box(3, -14, 26, 44, '#4a3226')
    box(3, -14, 26, 2, '#a8784a')
    box(3, -12, 2, 42, '#6e4c36')
    box(27, -12, 2, 42, '#2e1e18')
    box(7, -10, 18, 36, on ? (grethaxBlink(this) ? JADE : JADE_DK) : '#44505c')
    // A lattice of fine wood in front of the light.
    for (const top of [1, 13]) box(7, top, 18, 1, 'rgba(40, 24, 18, 0.55)')
    box(15, -10, 1, 36, 'rgba(40, 24, 18, 0.55)')
    box(9, -8, 2, 30, on ? 'rgba(255, 255, 255, 0.7)' : 'rgba(255, 255, 255, 0.18)')
    box(1, 28, 6, 3, '#2e1e18')
    box(25, 28, 6, 3, '#2e1e18')
  },

  pyxis(c, ent, x, y) {
    const { role } = ent.def
    if (role === 'c') return drawNode(c, x, y, Math.floor(2 * this.t) % 2 ? '#7a9a3a' : '#c8d870')
    const box = from(c, x, y)
    const frame = role === 'f' ? '#667' : grethaxBlink(this) ? JADE : JADE_DK
    box(4, 29, 26, 2, 'rgba(0, 0, 0, 0.35)')
    box(3, 3, 26, 26, frame)
    box(5, 5, 22, 22, '#26303c')
    box(5, 5, 22, 1, '#42505e')
    if (role === 't') box(11, 11, 10, 10, MARK)
    grethaxArrow(c, x, y, pyxisDir(this.game!, ent), role === 'f' ? '#99a' : role === 't' ? MARK : JADE)
  },

  sconce(c, ent, x, y) {
    const box = from(c, x, y)
    const { n, plate } = ent.def
    const lit = sconceLit(this.game!, ent)
    box(3, 28, 28, 4, 'rgba(0, 0, 0, 0.35)')
    box(2, 18, 28, 11, '#4c5666')
    box(2, 18, 28, 2, '#8a96a8')
    box(2, 27, 28, 2, '#2c3442')
    if (plate) for (let i = 0; i < n; i++) box(6 + 5 * i, 22, 3, 5, JADE)
    box(10, 2, 12, 16, '#2a323e')
    box(12, 2, 8, 16, '#6c788c')
    box(12, 2, 2, 16, '#a8b4c4')
    box(6, -11, 20, 13, '#2a323e')
    box(6, 0, 20, 2, '#5c6678')
    box(9, -9, 14, 9, lit ? LAMP : grethaxBlink(this) ? JADE : JADE_DK)
    box(15, -9, 2, 9, 'rgba(42, 50, 62, 0.7)')
    box(3, -14, 26, 3, '#7a3a30')
    box(7, -17, 18, 3, '#a8523e')
    box(13, -20, 6, 3, '#7a3a30')
    if (!lit) return
    box(-4, -22, 40, 34, 'rgba(255, 230, 140, 0.12)')
    box(2, -16, 28, 22, 'rgba(255, 230, 140, 0.2)')
    const lick = Math.floor(6 * this.t + ent.x) % 2
    box(13, -7 - lick, 6, 7 + lick, '#ffb040')
    box(15, -5, 2, 5, LAMP)
  },

  pit() {},

  foeactor(c, { def: { foe } }, x, y) {
    const row = ENEMIES[foe]
    Gfx.fieldEnemy(c, row, x, y, this.t, Boolean(row?.elite || row?.boss))
  },

  lfdog(c, { def, dir }, x, y) {
    grethaxDrawDog(c, x, y, dir, Math.floor(2 * this.t) % 2, def.who)
  },

  companion: walker,
  leader: walker,
}

/** A triangle on a tile that points to one side. */
function grethaxArrow(c: Context, x: number, y: number, dir: Dir, col: string): void {
  const [dx, dy] = DIRS[dir]
  c.fillStyle = col
  c.beginPath()
  c.moveTo(x + 16 + 12 * dx, y + 16 + 12 * dy)
  c.lineTo(x + 16 - 6 * dx + 8 * dy, y + 16 - 6 * dy + 8 * dx)
  c.lineTo(x + 16 - 6 * dx - 8 * dy, y + 16 - 6 * dy - 8 * dx)
  c.fill()
}

wrap(
  UI,
  'drawEnt',
  (previous) =>
    function (c, ent, x, y) {
      const paint = PAINTERS[ent.kind] as Painter<EntKind> | undefined
      if (paint) return paint.call(this, c, ent, x, y)
      previous.call(this, c, ent, x, y)
      if (ent.kind === 'exit' && ent.def.label) exitLabel(this, c, ent.def.label, x, y)
    },
)

/** Where an exit leads, above it. */
function exitLabel(ui: UI, c: Context, label: string, x: number, y: number): void {
  if (x <= ui.left - TS || x >= ui.right) return
  const w = Math.round(ui.measure(label, 10, true) + 10)
  // It stays whole at the view's edge.
  const left = clamp(Math.round(x + 16 - w / 2), ui.left + 4, ui.right - w - 4)
  c.fillStyle = 'rgba(8, 12, 28, 0.72)'
  c.fillRect(left, y - 32, w, 15)
  ui.text(label, left + w / 2, y - 29, { size: 10, bold: true, align: 'center', col: '#80e0ff' })
}
