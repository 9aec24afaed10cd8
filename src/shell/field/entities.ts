// One thing or person on the field.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { drawPerson } from '../../map/draw.ts'
import { gbridgeOn, marvelDone, marvelLit, rbridgeOn } from '../../world/field/obstacles.ts'
import type { EntKind, EntOf, FieldEnt } from '../../world/field.ts'
import { C } from '../constants.ts'
import { UI } from '../ui.ts'
import { PLATES } from './plates.ts'
import { namePlate } from './view.ts'

/** Paints an entity whose tile's top left corner is at (x, y). */
type Painter<K extends EntKind> = (this: UI, c: Context, ent: EntOf<K>, x: number, y: number) => void

const rgba = (colour: string, alpha: number): string => `rgba(${colour}, ${alpha})`

function box(c: Context, colour: string, alpha: number, x: number, y: number, w: number, h: number): void {
  c.fillStyle = rgba(colour, alpha)
  c.fillRect(x, y, w, h)
}

const HEXAGON = [
  [9, 3],
  [23, 3],
  [29, 16],
  [23, 29],
  [9, 29],
  [3, 16],
] as const

const isElite = (id: string): boolean => Boolean(ENEMIES[id]?.elite || ENEMIES[id]?.boss)

const PAINTERS: { [K in EntKind]?: Painter<K> } = {
  npc(c, ent, x, y) {
    const game = this.game!
    const { player } = game
    const { def } = ent
    const look = def.ghost ? undefined : lookOf(def.who ?? '', game)
    const standing = (alpha: number, frame = 0): void => {
      if (!look || alpha <= 0) return
      c.save()
      c.globalAlpha *= alpha
      drawPerson(c, look, def, ent.dir ?? 'down', frame, x, y)
      c.restore()
    }
    if (def.near !== undefined) {
      const distance = Math.hypot(ent.x - player.fx, ent.y - player.fy)
      standing(clamp((def.near - distance) / 1.4, 0, 1) * (0.86 + 0.14 * Math.sin(5 * this.t + x)))
      return
    }
    const { prog = 1 } = ent
    if (def.echo) standing(0.5 + 0.12 * Math.sin(3 * this.t + x))
    else standing(1, prog < 1 ? (Math.floor(2 * prog) + 1) % 4 : 0)
    const bob = 2 * Math.sin(4 * this.t)
    const head = y - (def.abed ? 20 : (def.seat ?? 0))
    if (def.label) namePlate(this, c, def.label, x, y - 30 - (def.lift ?? 0), PLATES.person)
    else if (def.who && game.hasGift(def.who)) this.badge(x + 16, head - 24 + bob)
    else if (def.script && Math.hypot(ent.x - player.x, ent.y - player.y) <= 3) {
      this.diamond(x + 16, head - 22 + bob, 4, C.brassHi, '#1a1206')
    }
  },

  enemy(c, ent, x, y) {
    const { g } = ent.def
    Gfx.fieldEnemy(c, ENEMIES[g[0]], x, y, this.t, g.some(isElite))
    if (ent.chase) this.text('!', x + 16, y - 30, { size: 16, bold: true, align: 'center', col: '#ff4040' })
  },

  chest(c, ent, x, y) {
    Gfx.drawObject(c, 'chest', x, y, { open: Boolean(this.game!.state.opened[ent.key]), phase: objPhase(ent) }, this.t)
  },

  anchor(c, ent, x, y) {
    Gfx.drawObject(c, 'anchor', x, y, { on: this.game!.state.anchors.includes(ent.key), phase: objPhase(ent) }, this.t)
  },

  destr(c, ent, x, y) {
    Gfx.drawObject(c, 'destr', x, y, { phase: objPhase(ent) }, this.t)
  },

  lever(c, ent, x, y) {
    Gfx.drawObject(c, 'lever', x, y, { on: Boolean(this.game!.state.flags[ent.def.flag]) }, this.t)
  },

  gate(c, _ent, x, y) {
    Gfx.drawObject(c, 'gate', x, y, {}, this.t)
  },

  prop(c, ent, x, y) {
    const { def } = ent
    if (def.obj) {
      const on = Boolean(def.magflow && this.game!.state.flags[def.magflow])
      Gfx.drawObject(c, def.obj, x, y, { art: def.art, on, phase: objPhase(ent) }, this.t)
    }
    const lift = def.lift ?? 0
    const top = def.obj === 'quov_machine' ? 86 : 30
    if (def.label) namePlate(this, c, def.label, x, y - top - lift, PLATES.thing)
    else if (def.script && thingMarked(this, ent)) {
      const above = def.obj === 'portrait' ? 38 : 24
      this.diamond(x + 16, y - above - lift + 2 * Math.sin(4 * this.t), 4, C.brassHi, '#1a1206')
    }
  },

  marvel(c, ent, x, y) {
    const game = this.game!
    const lit = marvelLit(game, ent) || marvelDone(game, ent.def.group)
    const k = 0.5 + 0.5 * Math.sin(3 * this.t + ent.x + ent.y)
    if (lit) box(c, '120, 230, 255', 0.55 + 0.2 * k, x + 2, y + 2, 28, 28)
    else box(c, '120, 200, 255', 0.06 + 0.06 * k, x + 2, y + 2, 28, 28)
    c.strokeStyle = lit ? rgba('230, 250, 255', 0.95) : rgba('160, 220, 255', 0.18 + 0.12 * k)
    c.lineWidth = 2
    c.beginPath()
    for (const [px, py] of HEXAGON) c.lineTo(x + px, y + py)
    c.closePath()
    c.stroke()
  },

  rbridge(c, ent, x, y) {
    const colour = ent.def.color === 'blue' ? '80, 170, 255' : '255, 160, 60'
    if (!rbridgeOn(this.game!, ent.def.color)) {
      c.strokeStyle = rgba(colour, 0.22)
      c.lineWidth = 1
      c.strokeRect(x + 3.5, y + 3.5, 25, 25)
      return
    }
    box(c, colour, 0.6, x, y + 2, 32, 28)
    box(c, '255, 255, 255', 0.75, x, y + 2, 32, 2)
    box(c, '255, 255, 255', 0.75, x, y + 28, 32, 2)
    box(c, '255, 255, 255', 0.95, x + ((Math.floor(24 * this.t) + 9 * ent.y) % 32), y + 6, 3, 20)
  },

  gbridge(c, ent, x, y) {
    if (!gbridgeOn(this.game!, ent.def.arm)) {
      c.fillStyle = this.game!.map.def.gearPit ?? '#05060c'
      c.fillRect(x, y, 32, 32)
      box(c, '255, 255, 255', 0.07, x + 12, y + 18, 6, 2)
      return
    }
    c.save()
    c.translate(x, y)
    // Painted along x; turned over for a bridge from north to south.
    if (ent.def.arm !== 'ew') c.transform(0, 1, 1, 0, 0, 0)
    c.fillStyle = '#3a3e4c'
    c.fillRect(0, 0, 32, 32)
    c.fillStyle = '#2c303c'
    for (let slat = 3; slat < 32; slat += 8) c.fillRect(slat, 1, 2, 30)
    c.fillStyle = '#5a6074'
    c.fillRect(0, 1, 32, 3)
    c.fillRect(0, 28, 32, 3)
    c.fillStyle = '#8a92a8'
    c.fillRect(0, 1, 32, 1)
    c.restore()
  },

  trigger(c, ent, x, y) {
    if (!ent.def.sight) return
    const k = 0.5 + 0.5 * Math.sin(4 * this.t + ent.x + ent.y)
    box(c, '255, 90, 60', 0.14 + 0.1 * k, x + 1, y + 1, 30, 30)
    c.strokeStyle = rgba('255, 140, 100', 0.35)
    c.lineWidth = 1
    c.strokeRect(x + 1.5, y + 1.5, 29, 29)
  },

  span(c, ent, x, y) {
    if (!marvelDone(this.game!, ent.def.group)) {
      box(c, '120, 200, 255', 0.05 + 0.04 * Math.sin(2 * this.t + ent.x), x + 4, y + 4, 24, 24)
      return
    }
    box(c, '90, 200, 255', 0.55, x, y, 32, 32)
    box(c, '220, 250, 255', 0.9, x, y, 32, 2)
    box(c, '220, 250, 255', 0.9, x, y + 30, 32, 2)
    box(c, '255, 255, 255', 0.35, x + ((Math.floor(20 * this.t) + 7 * ent.x) % 32), y + 4, 2, 24)
  },

  exit(c, ent, x, y) {
    const { map } = this.game!
    const dir = ent.x === 0 ? 'left' : ent.x === map.w - 1 ? 'right' : ent.y === map.h - 1 ? 'down' : 'up'
    const locked = Boolean(ent.def.need && !this.game!.cond(ent.def.need))
    Gfx.drawObject(c, 'exit', x, y, { dir, locked }, this.t)
  },
}

/** A tall object has its marker over the top tile, also when the hero stands beside its foot. */
function thingMarked(ui: UI, ent: EntOf<'prop'>): boolean {
  const { map, player } = ui.game!
  const same = (y: number): boolean => map.ents.some((e) => e.kind === 'prop' && e.ch === ent.ch && e.x === ent.x && e.y === y)
  const close = (y: number): boolean => Math.hypot(ent.x - player.x, y - player.y) <= 2.5
  return (close(ent.y) || (close(ent.y + 1) && same(ent.y + 1))) && !same(ent.y - 1)
}

/** Like things side by side don't pulse in step. */
export function objPhase(ent: { x: number; y: number }): number {
  return 1.7 * ent.x + 2.9 * ent.y
}

const entities = extend(UI, {
  drawEnt(c: Context, ent: FieldEnt, x: number, y: number): void {
    const paint = PAINTERS[ent.kind] as Painter<EntKind> | undefined
    paint?.call(this, c, ent, x, y)
  },
})

type Entities = typeof entities
declare module '../ui.ts' {
  interface UI extends Entities {}
}
