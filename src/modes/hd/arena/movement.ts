// How whatever moves, moves: steps, dashes, pushes, walls and ways. It needs no more of a mover than `HdMover` tells, so a host
// can move a copy of its hero ahead of the arena.
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { N } from '../math/trig.ts'
import { DT } from '../tables/constants.ts'
import type { HdBody, HdMover, HdPoint, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { astar, cellOf, centreOf, TS } from './grid.ts'

/** The longest part of a dash or push between two looks at the walls. */
const STRIDE = 6

/** A way ends after so many seconds of walking that have led no nearer to its next point: not by a thousandth of a step. */
const PATIENCE = 0.25
/** Whoever is so many pixels farther from it again was pushed away, and walks on from there. */
const PUSHED = 5

const movement = extend(Arena, {
  face(u: HdMover, dx: number, dy: number): void {
    if (Math.abs(dx) > Math.abs(dy)) u.dir = dx > 0 ? 'right' : 'left'
    else if (dy !== 0) u.dir = dy > 0 ? 'down' : 'up'
  },

  /** Puts the unit at a point at once. */
  place(u: HdBody, { x, y }: HdPoint): void {
    u.x = u.px = x
    u.y = u.py = y
  },

  /** One step towards the point at `spd` pixels a second; true when it arrives. */
  stepTo(u: HdMover, x: number, y: number, spd: number): boolean {
    const dx = x - u.x
    const dy = y - u.y
    const dist = N.hypot(dx, dy)
    if (dist < 0.5) return true
    const stride = spd * DT
    const move = Math.min(dist, stride)
    u.vx = dx / dist
    u.vy = dy / dist
    u.x += u.vx * move
    u.y += u.vy * move
    this.face(u, dx, dy)
    this.collide(u)
    return dist <= stride + 0.5
  },

  /** Jumps towards the point, at most `most` pixels, and stops `stop` short of it or at a wall. */
  dash(u: HdUnit, x: number, y: number, most: number, stop = 0): void {
    const dx = x - u.x
    const dy = y - u.y
    const dist = N.hypot(dx, dy)
    if (dist < 1) return
    const length = Math.min(most, Math.max(0, dist - stop))
    const parts = Math.ceil(length / STRIDE)
    for (let i = 0; i < parts; i++) {
      const fromX = u.x
      const fromY = u.y
      u.x += ((dx / dist) * length) / parts
      u.y += ((dy / dist) * length) / parts
      this.collide(u)
      if (N.hypot(u.x - fromX, u.y - fromY) < (0.3 * length) / parts) break
    }
    this.face(u, dx, dy)
    u.px = u.x
    u.py = u.y
  },

  /** Moves the unit away from the point. Bosses, turrets and the base stand firm. */
  push(u: HdUnit, x: number, y: number, dist: number): void {
    if (u.fixed || u.kind === 'boss' || u.dead) return
    const dx = u.x - x
    const dy = u.y - y
    const away = N.hypot(dx, dy)
    if (away === 0) return
    const parts = Math.ceil(dist / STRIDE)
    for (let i = 0; i < parts; i++) {
      u.x += ((dx / away) * dist) / parts
      u.y += ((dy / away) * dist) / parts
      this.collide(u)
    }
  },

  /** Pushes the mover out of walls and back into the map. */
  collide(u: HdMover): void {
    const { r } = u
    const { w, h, free } = this.G
    for (let pass = 0; pass < 2; pass++) {
      const toX = cellOf(u.x + r)
      const toY = cellOf(u.y + r)
      const fromX = cellOf(u.x - r)
      let clear = true
      for (let cy = cellOf(u.y - r); cy <= toY; cy++)
        for (let cx = fromX; cx <= toX; cx++)
          if (!free(cx, cy)) {
            clear = false
            pushOut(u, cx, cy)
          }
      if (clear) break
    }
    u.x = clamp(u.x, r, w * TS - r)
    u.y = clamp(u.y, r, h * TS - r)
  },

  /** Whether a corridor of that half width is free of walls. */
  clearLine(x0: number, y0: number, x1: number, y1: number, half = 0): boolean {
    const dx = x1 - x0
    const dy = y1 - y0
    const length = N.hypot(dx, dy)
    const n = Math.max(1, Math.ceil(length / 8))
    const sideX = length ? (-dy / length) * half : 0
    const sideY = length ? (dx / length) * half : 0
    for (let i = 0; i <= n; i++) {
      const x = x0 + (dx * i) / n
      const y = y0 + (dy * i) / n
      if (this.solidAt(x, y)) return false
      if (half && (this.solidAt(x + sideX, y + sideY) || this.solidAt(x - sideX, y - sideY))) return false
    }
    return true
  },

  /** The way to the point, which is its last waypoint; nothing when none is found within `limit` cells. */
  pathTo(u: HdPoint, x: number, y: number, limit: number): HdPoint[] | undefined {
    const way = astar(this.G, cellOf(u.x), cellOf(u.y), cellOf(x), cellOf(y), limit)
    if (!way) return undefined
    way[Math.max(0, way.length - 1)] = { x, y }
    return way
  },

  /** A step along the waypoints; true when none is left. */
  follow(u: HdMover, way: HdPoint[], spd: number): boolean {
    while (way.length > 1 && this.clearLine(u.x, u.y, way[1].x, way[1].y, u.r - 2)) way.shift()
    if (way.length && this.stepTo(u, way[0].x, way[0].y, spd)) way.shift()
    return way.length === 0
  },

  /** A hero's step along the waypoints; true when it ends there: none is left, or something stands in the way. */
  walk(u: HdMover, way: HdPoint[], spd: number): boolean {
    if (this.follow(u, way, spd)) return true
    const [to] = way
    const dist = N.hypot(to.x - u.x, to.y - u.y)
    const { approach: last } = u
    if (last?.to !== to || dist <= last.least - 0.001 * spd * DT || dist > last.least + PUSHED)
      u.approach = { to, least: dist, t: 0 }
    else last.t += DT
    return u.approach!.t >= PATIENCE
  },
})

/** Moves a circle out of a solid cell. */
function pushOut(u: HdMover, cx: number, cy: number): void {
  const { r } = u
  const left = cx * TS
  const top = cy * TS
  const dx = u.x - clamp(u.x, left, left + TS)
  const dy = u.y - clamp(u.y, top, top + TS)
  const dist = N.hypot(dx, dy)
  if (dist >= r) return
  if (dist >= 0.001) {
    u.x += (dx / dist) * (r - dist)
    u.y += (dy / dist) * (r - dist)
    return
  }
  const offX = u.x - centreOf(cx)
  const offY = u.y - centreOf(cy)
  if (Math.abs(offX) > Math.abs(offY)) u.x = offX < 0 ? left - r : left + TS + r
  else u.y = offY < 0 ? top - r : top + TS + r
}

type Movement = typeof movement
declare module './arena.ts' {
  interface Arena extends Movement {}
}
