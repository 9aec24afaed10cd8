// Whom the foes go for.
import { extend } from '../../../core/extend.ts'
import { N } from '../math/trig.ts'
import { FOE_AI } from '../registry.ts'
import { DT, TUN } from '../tables/constants.ts'
import type { HdAlly, HdFoe, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'

/** Seconds without a new target after a chase was given up. */
const SULK = 2

const thinking = extend(Arena, {
  thinkFoes(): void {
    for (let i = 0, count = this.units.length; i < count; i++) {
      const u = this.units[i]
      if (u.side !== 'foe' || u.dead) continue
      const brain = FOE_AI[u.key]
      brain?.think?.(this, u)
      if (u.pig || u.dead) continue
      if (!brain) this.foeTick(u)
      this.retarget(u)
    }
  },

  /** Keeps, drops or changes a foe's target. */
  retarget(f: HdFoe): void {
    let t = this.byId(f.tgt)
    if (t && t.kind === 'hero' && this.has(t, 'invis')) t = undefined
    const taunter = this.taunterOf(f)
    if (taunter) t = taunter
    f.rt -= DT
    if (!taunter && f.rt <= 0 && f.ignore <= 0) {
      f.rt = TUN.retarget
      const prey = this.pickTarget(f)
      if (prey && prey !== t) {
        if (!t) f.leashAt = { x: f.x, y: f.y }
        t = prey
      }
    }
    if (f.ignore > 0) f.ignore -= DT
    if (t && !taunter && t.kind !== 'base' && f.leashAt && N.hypot(f.x - f.leashAt.x, f.y - f.leashAt.y) > TUN.leash) {
      t = undefined
      f.ignore = SULK
      f.leashAt = undefined
    }
    if (!t && this.gap(f, this.base) <= f.range + 2) t = this.base
    if (!t) f.leashAt = undefined
    f.tgt = t?.uid
  },

  taunterOf({ fx }: HdFoe): HdUnit | undefined {
    for (let i = 0; i < fx.length; i++) {
      const { k, src } = fx[i]
      if (k === 'taunt' && src && !src.dead) return src
    }
    return undefined
  },

  /** The ally in reach that weighs most for its distance. */
  pickTarget(f: HdFoe): HdAlly | undefined {
    let prey: HdAlly | undefined
    let most = 0
    for (const u of this.units) {
      if (u.side !== 'ally' || u.dead) continue
      const gap = this.gap(f, u)
      if (gap > TUN.aggroR || (u.kind === 'hero' && this.has(u, 'invis'))) continue
      const weight = (u.aggro * (1 + this.sum(u, 'aggroP'))) / Math.max(8, gap)
      if (weight <= most) continue
      most = weight
      prey = u
    }
    return prey
  },
})

type Thinking = typeof thinking
declare module './arena.ts' {
  interface Arena extends Thinking {}
}
