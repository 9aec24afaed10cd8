// Where every unit goes in a step: heroes by their orders, foes to their targets or down to the base, piggy banks to a rift.
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { N } from '../math/trig.ts'
import { DT, TUN } from '../tables/constants.ts'
import type { HdFoe, HdHero, HdPoint, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { cellOf, centreOf, D8 } from './grid.ts'

/** Seconds between two searches of a way to a moving target. */
const REPATH = 0.5
const PIG_LIMIT = 4000

const marching = extend(Arena, {
  moveUnits(): void {
    for (let i = 0, count = this.units.length; i < count; i++) {
      const u = this.units[i]
      if (u.dead || u.fixed) continue
      u.moving = false
      if (u.kind === 'hero') this.moveHero(u)
      else if (u.side === 'foe' && !u.act && !this.stunned(u)) this.moveFoe(u)
    }
  },

  moveFoe(f: HdFoe): void {
    if (f.pig) {
      this.movePig(f, this.moveSpd(f))
      return
    }
    const t = this.byId(f.tgt)
    if (t && this.inRange(f, t)) {
      this.face(f, t.x - f.x, t.y - f.y)
      return
    }
    f.moving = true
    const spd = this.moveSpd(f)
    if (t && t.kind !== 'base' && this.chases(f, t, spd)) return
    const { x, y } = this.flowTarget(f)
    this.stepTo(f, x, y, spd)
  },

  /** A step of a foe after its target; false when no way is known. */
  chases(f: HdFoe, t: HdUnit, spd: number): boolean {
    if (this.clearLine(f.x, f.y, t.x, t.y, f.r - 2)) {
      f.path = undefined
      this.stepTo(f, t.x, t.y, spd)
      return true
    }
    f.pathT -= DT
    if (!f.path || f.pathT <= 0) {
      f.path = this.pathTo(f, t.x, t.y, TUN.chaseLimit)
      f.pathT = REPATH
    }
    if (!f.path?.length) return false
    this.follow(f, f.path, spd)
    return true
  },

  /** The next point on the way to the base. */
  flowTarget(f: HdFoe): HdPoint {
    const { w, flow, free } = this.G
    const cx = cellOf(f.x)
    const cy = cellOf(f.y)
    const here = free(cx, cy) ? flow[cy * w + cx] : Infinity
    if (here === 0) {
      const { x0, y0, x1, y1 } = this.base.rect
      return { x: clamp(f.x, x0, x1), y: clamp(f.y, y0, y1) }
    }
    const next = this.downhill(cx, cy, here)
    if (next < 0) return f
    const nx = next % w
    const ny = (next - nx) / w
    if (here !== Infinity) {
      const second = this.downhill(nx, ny, flow[next])
      if (second >= 0) {
        const x = centreOf(second % w)
        const y = centreOf(Math.floor(second / w))
        if (this.clearLine(f.x, f.y, x, y, f.r)) return { x, y }
      }
    }
    return { x: centreOf(nx), y: centreOf(ny) }
  },

  /** The neighbour that lies nearest to the base, or −1. Out of a wall every free neighbour will do. */
  downhill(x: number, y: number, from: number): number {
    const { w, flow, free, step } = this.G
    let best = -1
    let least = from
    for (let d = 0; d < 8; d++) {
      const dx = D8[d][0]
      const dy = D8[d][1]
      if (from === Infinity ? !free(x + dx, y + dy) : !step(x, y, dx, dy)) continue
      const cell = (y + dy) * w + x + dx
      if (flow[cell] >= least) continue
      least = flow[cell]
      best = cell
    }
    return best
  },

  movePig(f: HdFoe, spd: number): void {
    if (f.pigHits >= TUN.pigFlee && !f.fled) {
      f.fled = true
      this.addFx(f, { n: 'Рывок', k: 'mspd', v: 1, t: 1.5 })
    }
    if (!f.path?.length) {
      const exit = this.rift(f.goal ?? f.rift)
      if (N.hypot(f.x - exit.x, f.y - exit.y) <= 24) {
        f.dead = true
        this.emit({ t: 'msg', text: 'Свинка-копилка убежала', x: f.x, y: f.y - 30 })
        return
      }
      f.path = this.pathTo(f, exit.x, exit.y, PIG_LIMIT) ?? [exit]
    }
    f.moving = true
    this.follow(f, f.path, spd)
  },

  moveHero(h: HdHero): void {
    if (h.recall > 0 || h.chan || this.stunned(h) || this.has(h, 'root')) {
      h.still += DT
      return
    }
    const { moveDir, path } = h
    if (moveDir) {
      this.strides(h)
      h.standAt = undefined
      this.stepTo(h, h.x + moveDir.x * 40, h.y + moveDir.y * 40, this.moveSpd(h))
    } else if (path) {
      this.strides(h)
      if (!path.length || this.walk(h, path, this.moveSpd(h))) {
        h.path = undefined
        h.standAt = { x: h.x, y: h.y }
      }
    } else if (!this.pursues(h) && !this.drifts(h)) h.still += DT
  },

  /** The hero moves in this step. */
  strides(h: HdHero): void {
    h.moving = true
    h.still = 0
  },

  /** Goes after the ordered target; false when there is none, or it is in range. */
  pursues(h: HdHero): boolean {
    const t = this.byId(h.forced)
    if (!t) {
      h.forced = undefined
      return false
    }
    if (this.inRange(h, t)) return false
    this.strides(h)
    const spd = this.moveSpd(h)
    if (this.clearLine(h.x, h.y, t.x, t.y, h.r - 2)) {
      h.chase = undefined
      this.stepTo(h, t.x, t.y, spd)
      return true
    }
    h.chaseT -= DT
    if (!h.chase || h.chaseT <= 0) {
      h.chase = this.pathTo(h, t.x, t.y, TUN.heroPathLimit)
      h.chaseT = REPATH
    }
    if (h.chase?.length) this.follow(h, h.chase, spd)
    return true
  },

  /** An idle hero goes a little way to meet the foes. */
  drifts(h: HdHero): boolean {
    if (h.forced !== undefined) return false
    h.standAt ??= { x: h.x, y: h.y }
    if (h.hold) return false
    const t = this.autoTarget(h, h.range + TUN.holdChase)
    if (!t || this.inRange(h, t)) return false
    const spd = this.moveSpd(h)
    const dx = t.x - h.x
    const dy = t.y - h.y
    const stride = (spd * DT) / Math.max(1, N.hypot(dx, dy))
    if (N.hypot(h.x + dx * stride - h.standAt.x, h.y + dy * stride - h.standAt.y) > TUN.holdChase) return false
    if (!this.clearLine(h.x, h.y, t.x, t.y, h.r - 2)) return false
    this.strides(h)
    this.stepTo(h, t.x, t.y, spd)
    return true
  },
})

type Marching = typeof marching
declare module './arena.ts' {
  interface Arena extends Marching {}
}
