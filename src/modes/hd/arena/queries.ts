// Where the units stand: distances, shapes and who is near.
import { extend } from '../../../core/extend.ts'
import { N, PI, TWO_PI } from '../math/trig.ts'
import { TUN } from '../tables/constants.ts'
import type { HdAlly, HdFoe, HdHero, HdPoint, HdRect, HdRift, HdShape, HdSide, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { cellOf, centreOf, TS } from './grid.ts'

/** What distances need of a unit. */
type Edge = HdPoint & { r: number; rect?: HdRect }

const within = (v: number, from: number, to: number): number => (v < from ? from : v > to ? to : v)

const queries = extend(Arena, {
  /** Distance to the unit's edge; the base counts by its rectangle. */
  gap(a: HdPoint, u: Edge): number {
    const { rect } = u
    if (rect) return N.hypot(a.x - within(a.x, rect.x0, rect.x1), a.y - within(a.y, rect.y0, rect.y1))
    return N.hypot(a.x - u.x, a.y - u.y) - u.r
  },

  inRange(u: HdPoint & { range: number }, t: Edge): boolean {
    return this.gap(u, t) <= u.range
  },

  inPlaza({ x, y }: HdPoint): boolean {
    const { x0, y0, x1, y1 } = this.M.plaza
    return x >= x0 * TS && x < x1 * TS && y >= y0 * TS && y < y1 * TS
  },

  nearShop(u: HdPoint): boolean {
    const { x, y } = this.M.shop
    return this.inPlaza(u) && N.hypot(u.x - x * TS, u.y - centreOf(y)) <= TUN.shopR
  },

  /** The living unit. Uids rise along the list. */
  byId(uid: number | undefined): HdUnit | undefined {
    if (uid === undefined) return undefined
    const { units } = this
    let from = 0
    let to = units.length
    while (from < to) {
      const mid = (from + to) >> 1
      if (units[mid].uid < uid) from = mid + 1
      else to = mid
    }
    const unit = units[from]
    return unit && unit.uid === uid && !unit.dead ? unit : undefined
  },

  /** The living foe of that uid. */
  foeById(uid: number | undefined): HdFoe | undefined {
    const unit = this.byId(uid)
    return unit?.side === 'foe' ? unit : undefined
  },

  /** The living foes. */
  foes(): HdFoe[] {
    return this.units.filter((u) => u.side === 'foe' && !u.dead) as HdFoe[]
  },

  /** The nearest living hero, or the first seat's when all are dead. */
  nearestHero(u: HdPoint): HdHero {
    let nearest = this.heroes[0]
    let least = Infinity
    for (const hero of this.heroes) {
      if (hero.dead) continue
      const gap = this.gap(u, hero)
      if (gap >= least) continue
      least = gap
      nearest = hero
    }
    return nearest
  },

  /**
   * The living foe whose edge is nearest and at most `radius` away; the later one of two. `fits` leaves others out.
   */
  nearestFoe(x: number, y: number, radius: number, fits?: (u: HdFoe) => boolean): HdFoe | undefined {
    let nearest: HdFoe | undefined
    let least = radius
    for (const u of this.units) {
      if (u.side !== 'foe' || u.dead) continue
      const gap = N.hypot(u.x - x, u.y - y) - u.r
      if (gap > least || (fits && !fits(u))) continue
      least = gap
      nearest = u
    }
    return nearest
  },

  /** The centre of the rift. */
  rift(key: HdRift): HdPoint {
    const { x, y } = this.M.rifts[key]
    return { x: centreOf(x), y: centreOf(y) }
  },

  solidAt(x: number, y: number): boolean {
    return !this.G.free(cellOf(x), cellOf(y))
  },

  /** Whether the unit's body touches the shape. */
  inShape(shape: HdShape, u: HdUnit): boolean {
    const rect = u.kind === 'base' ? u.rect : undefined
    const dx = (rect ? within(shape.x, rect.x0, rect.x1) : u.x) - shape.x
    const dy = (rect ? within(shape.y, rect.y0, rect.y1) : u.y) - shape.y
    const radius = rect ? 0 : u.r
    const { ang = 0, r = 0 } = shape
    if (shape.shape === 'line') {
      const cos = N.cos(ang)
      const sin = N.sin(ang)
      const along = dx * cos + dy * sin
      const side = Math.abs(-dx * sin + dy * cos)
      return along >= -radius && along <= (shape.len ?? 0) + radius && side <= (shape.w ?? 0) / 2 + radius
    }
    const dist = N.hypot(dx, dy)
    if (dist - radius > r) return false
    if (shape.shape !== 'cone' || dist < radius) return true
    let turn = N.atan2(dy, dx) - ang
    while (turn > PI) turn -= TWO_PI
    while (turn < -PI) turn += TWO_PI
    return Math.abs(turn) <= (shape.arc ?? 0) / 2 + N.asin(Math.min(1, radius / Math.max(1, dist)))
  },

  /** The living units of the side that the shape touches, in order of creation. */
  unitsIn<Side extends HdSide>(shape: HdShape, side: Side): (Side extends 'foe' ? HdFoe : HdAlly)[] {
    const inside: HdUnit[] = []
    for (const u of this.units) if (u.side === side && !u.dead && this.inShape(shape, u)) inside.push(u)
    return inside as (Side extends 'foe' ? HdFoe : HdAlly)[]
  },
})

type Queries = typeof queries
declare module './arena.ts' {
  interface Arena extends Queries {}
}
