// Units that stand in each other push apart. Everybody is compared with the neighbourhood alone.
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { N } from '../math/trig.ts'
import type { HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { TS } from './grid.ts'

/** Pixels of a bucket. */
const BUCKET = 64

// Each bucket is a chain through the crowd, in the order of the units. They are written anew in every step.
const crowd: HdUnit[] = []
const moved: HdUnit[] = []
let first = new Int32Array(0)
let last = new Int32Array(0)
let next = new Int32Array(64)

/** Units that are never moved here. */
const isFirm = (u: HdUnit): boolean => u.fixed || u.kind === 'boss'

function shift(u: HdUnit, dx: number, dy: number): void {
  u.x += dx
  u.y += dy
  if (!moved.includes(u)) moved.push(u)
}

/** Moves two units apart that touch. */
function part(a: HdUnit, b: HdUnit): void {
  const dx = a.x - b.x
  const dy = a.y - b.y
  const reach = a.r + b.r
  if (dx >= reach || dx <= -reach || dy >= reach || dy <= -reach) return
  const dist = N.hypot(dx, dy)
  if (dist >= reach) return
  const overlap = reach - dist
  const nx = dist < 0.01 ? 1 : dx / dist
  const ny = dist < 0.01 ? 0 : dy / dist
  const share = isFirm(a) ? 0 : isFirm(b) ? 1 : 0.5
  if (share > 0) shift(a, nx * overlap * share, ny * overlap * share)
  if (share < 1 && !isFirm(b)) shift(b, -nx * overlap * (1 - share), -ny * overlap * (1 - share))
}

const separation = extend(Arena, {
  separate(): void {
    const columns = Math.ceil((this.M.w * TS) / BUCKET)
    const rows = Math.ceil((this.M.h * TS) / BUCKET)
    const columnOf = (x: number): number => clamp(Math.floor(x / BUCKET), 0, columns - 1)
    const rowOf = (y: number): number => clamp(Math.floor(y / BUCKET), 0, rows - 1)

    if (first.length !== columns * rows) {
      first = new Int32Array(columns * rows)
      last = new Int32Array(columns * rows)
    }
    first.fill(-1)
    for (const u of this.units) if (!u.dead && u.r > 0) crowd.push(u)
    if (next.length < crowd.length) next = new Int32Array(crowd.length * 2)
    for (let i = 0; i < crowd.length; i++) {
      const bucket = rowOf(crowd[i].y) * columns + columnOf(crowd[i].x)
      if (first[bucket] < 0) first[bucket] = i
      else next[last[bucket]] = i
      last[bucket] = i
      next[i] = -1
    }

    for (const a of crowd) {
      if (a.fixed) continue
      const column = columnOf(a.x)
      const row = rowOf(a.y)
      for (let y = Math.max(0, row - 1); y <= Math.min(rows - 1, row + 1); y++)
        for (let x = Math.max(0, column - 1); x <= Math.min(columns - 1, column + 1); x++)
          for (let i = first[y * columns + x]; i >= 0; i = next[i]) {
            const b = crowd[i]
            // A pair is seen from its older unit, and one with a turret from the other.
            if (b.fixed || b.uid > a.uid) part(a, b)
          }
    }
    for (const u of moved) this.collide(u)
    crowd.length = 0
    moved.length = 0
  },
})

type Separation = typeof separation
declare module './arena.ts' {
  interface Arena extends Separation {}
}
