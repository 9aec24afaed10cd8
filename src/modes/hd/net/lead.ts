// The own hero at a table, drawn ahead of the simulation: an order takes effect only when the server has handed it back, and the
// hero should answer at once. The simulation knows nothing of it. Times are seconds of the page's clock.
import type { Arena } from '../arena/arena.ts'
import { N } from '../math/trig.ts'
import { DT, TUN } from '../tables/constants.ts'
import type { HdCommand, HdDir, HdHero, HdMover, HdPoint } from '../types.ts'

/** The farthest that the hero runs ahead. */
const MAX_WINDOW = 1
/** How quickly the drawn place follows, and from what distance it jumps. */
const SMOOTH = 0.04
const SNAP = 96
/** An order that has not come back for so long is lost. */
const LOST_AFTER = 1.5
/** For the first guess at the delay: what is added to the way there and back, and that way when nobody has measured it. */
const EXTRA_DELAY = 0.04
const FIRST_RTT = 0.15
/** A measured delay replaces the known one when it is so far from it, and else moves it by a part. */
const JUMP = 0.3
const BLEND = 0.2
const MOVES: ReadonlySet<HdCommand['t']> = new Set(['move', 'goto', 'attack', 'stop', 'recall'])

interface Sent {
  seq: number
  c: HdCommand
  at: number
  /** The way of a "goto", searched for once. */
  plan?: HdPoint[]
}

/** The copy of the hero that runs ahead. */
interface Ghost extends HdMover {
  moveDir?: HdPoint
  path?: HdPoint[]
  /** Uid of the foe it walks to. */
  forced?: number
  /** It stands, whatever was ordered. */
  held: boolean
}

export class HeroLead {
  x: number
  y: number
  dir: HdDir
  moving = false
  seq = 0
  /** From the page's time at an order's sending to the simulation's time at its effect. */
  skew?: number
  private log: Sent[] = []
  private readonly s: Ghost
  private readonly A: Arena
  private readonly h: HdHero
  private readonly rttMs: () => number | undefined

  constructor(A: Arena, h: HdHero, rttMs: () => number | undefined) {
    const { x, y, dir, r, range, vx, vy } = h
    this.A = A
    this.h = h
    this.rttMs = rttMs
    this.x = x
    this.y = y
    this.dir = dir
    this.s = { x, y, dir, r, range, vx, vy, held: false }
  }

  nextSeq(): number {
    return ++this.seq
  }

  sent(seq: number, c: HdCommand, at: number): void {
    this.log.push({ seq, c, at })
  }

  /** The order takes effect with the next step. */
  landed(seq: number): void {
    const i = this.log.findIndex((entry) => entry.seq === seq)
    if (i < 0) return
    const sample = this.log[i].at - this.A.time
    const { skew } = this
    this.skew = skew === undefined || Math.abs(skew - sample) > JUMP ? sample : skew + (sample - skew) * BLEND
    this.log.splice(0, i + 1)
  }

  /** Seconds from the simulation to the hero's place. */
  window(now: number): number {
    const { time } = this.A
    const rtt = this.rttMs()
    this.skew ??= now - time - (rtt === undefined ? FIRST_RTT : rtt / 1000) - EXTRA_DELAY
    return Math.min(MAX_WINDOW, Math.max(0, now - time - this.skew))
  }

  private apply(entry: Sent): void {
    const { s, A } = this
    const { c } = entry
    if (c.t === 'attack') {
      const foe = A.foeById(c.id)
      if (!foe) return
      s.forced = foe.uid
      s.path = s.moveDir = undefined
      return
    }
    if (c.t === 'move') {
      const { dx = 0, dy = 0 } = c
      const length = N.hypot(dx, dy)
      s.moveDir = length ? { x: dx / length, y: dy / length } : undefined
      if (!length) return
    } else s.moveDir = undefined
    s.forced = undefined
    s.path = undefined
    if (c.t === 'goto') {
      entry.plan ??= A.pathTo(s, c.x, c.y, TUN.heroPathLimit) ?? []
      s.path = [...entry.plan]
    }
    if (c.t !== 'stop') s.held = c.t === 'recall'
  }

  /** Whether the copy walked. */
  private stepOnce(spd: number): boolean {
    const { s, A } = this
    if (s.held) return false
    if (s.moveDir) {
      A.stepTo(s, s.x + s.moveDir.x * 40, s.y + s.moveDir.y * 40, spd)
      return true
    }
    if (s.path) {
      if (!s.path.length || A.walk(s, s.path, spd)) s.path = undefined
      return true
    }
    const foe = A.foeById(s.forced)
    if (!foe || A.inRange(s, foe) || !A.clearLine(s.x, s.y, foe.x, foe.y, s.r - 2)) return false
    A.stepTo(s, foe.x, foe.y, spd)
    return true
  }

  /** Runs the copy ahead; false when it stands. */
  private forecast(now: number): boolean {
    const { h, A, s } = this
    if (h.dead || A.stunned(h) || A.has(h, 'root')) return false
    const ahead = this.window(now)
    const steps = ahead / DT
    const whole = Math.floor(steps)
    const spd = A.moveSpd(h)
    const moves = this.log.filter(({ c }) => MOVES.has(c.t))
    const { x, y, r, range, dir, vx, vy, moveDir, path, forced } = h
    Object.assign(s, { x, y, r, range, dir, vx, vy, moveDir, path: path && [...path], forced })
    s.approach = h.approach && { ...h.approach }
    s.held = h.recall > 0 || h.chan !== undefined
    let next = 0
    let walked = false
    let [fromX, fromY] = [x, y]
    for (let k = 0; k <= whole; k++) {
      for (; next < moves.length && moves[next].at <= now - ahead + (k + 1) * DT; next++) this.apply(moves[next])
      fromX = s.x
      fromY = s.y
      if (this.stepOnce(spd)) walked = true
    }
    s.x = fromX + (s.x - fromX) * (steps - whole)
    s.y = fromY + (s.y - fromY) * (steps - whole)
    return walked
  }

  /**
   * Once a frame of `dt` seconds. `active` while turns come as they should; `tickPart` is how far the frame lies between two steps.
   */
  frame(now: number, dt: number, active: boolean, tickPart: number): void {
    const { h, s } = this
    if (this.log.length && now - this.log[0].at > LOST_AFTER) this.log = this.log.filter(({ at }) => now - at <= LOST_AFTER)
    if (!active) this.skew = undefined
    const ahead = active && this.forecast(now)
    const part = Math.min(1, tickPart)
    const x = ahead ? s.x : h.px + (h.x - h.px) * part
    const y = ahead ? s.y : h.py + (h.y - h.py) * part
    this.dir = ahead ? s.dir : h.dir
    this.moving = ahead || h.moving
    const pull = N.hypot(x - this.x, y - this.y) > SNAP ? 1 : 1 - Math.exp(-dt / SMOOTH)
    this.x += (x - this.x) * pull
    this.y += (y - this.y) * pull
  }
}
