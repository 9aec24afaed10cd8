// Basic attacks of everybody, and the shots that carry some of them.
import { extend } from '../../../core/extend.ts'
import { TUNING } from '../../../core/tuning.ts'
import { N } from '../math/trig.ts'
import { FOE_AI } from '../registry.ts'
import { DT, TUN } from '../tables/constants.ts'
import { FOES } from '../tables/foes.ts'
import type { HdFoe, HdHero, HdHit, HdShot, HdTurret, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { bagsWith } from './hooks.ts'

/** A selected foe farther than this is given up. */
const SELECTED = 600
/** A turret's preference for elites and bosses, in pixels. */
const BIG_PREY = 1000

const attacks = extend(Arena, {
  attacks(): void {
    for (let i = 0, count = this.units.length; i < count; i++) {
      const u = this.units[i]
      if (u.dead || u.kind === 'base' || (u.side === 'foe' && u.pig) || this.stunned(u)) continue
      if (u.kind === 'turret') this.turretAttacks(u)
      else if (u.kind === 'hero') this.heroAttacks(u)
      else this.foeAttacks(u)
    }
  },

  turretAttacks(u: HdTurret): void {
    if (u.atkCd > 0) return
    let prey: HdFoe | undefined
    let least = Infinity
    for (const f of this.units) {
      if (f.side !== 'foe' || f.dead) continue
      const gap = this.gap(u, f)
      if (gap > u.range) continue
      const score = gap - (f.elite || f.kind === 'boss' ? BIG_PREY : 0)
      if (score >= least) continue
      least = score
      prey = f
    }
    u.tgt = prey?.uid
    if (!prey) return
    this.basicAttack(u, prey)
    u.atkCd = this.interval(u)
  },

  heroAttacks(h: HdHero): void {
    if (h.moving || h.recall > 0 || h.still < TUN.resumeAtk || h.atkCd > 0) return
    const ordered = this.byId(h.forced)
    const t = ordered && this.inRange(h, ordered) ? ordered : this.autoTarget(h, h.range)
    if (!t || !this.inRange(h, t)) return
    this.face(h, t.x - h.x, t.y - h.y)
    this.basicAttack(h, t)
    h.atkCd = this.interval(h)
  },

  foeAttacks(f: HdFoe): void {
    const { act } = f
    if (act) {
      act.t -= DT
      if (act.t > 0) return
      f.act = undefined
      act.fn?.()
      return
    }
    if (FOE_AI[f.key]?.act?.(this, f)) return
    const t = this.byId(f.tgt)
    if (!t || f.atkCd > 0 || !this.inRange(f, t)) return
    f.atkCd = this.interval(f)
    if (!this.foeSkill(f, t)) this.basicAttack(f, t)
  },

  /** The selected foe when it is near enough, else the nearest one; the later one of two. */
  autoTarget(h: HdHero, radius: number): HdFoe | undefined {
    if (h.sel !== undefined) {
      const chosen = this.foeById(h.sel)
      if (!chosen || N.hypot(chosen.x - h.x, chosen.y - h.y) > SELECTED) h.sel = undefined
      else if (this.gap(h, chosen) <= radius) return chosen
    }
    return this.nearestFoe(h.x, h.y, radius)
  },

  basicAttack(u: HdUnit, t: HdUnit): void {
    const o: HdHit = { m: 1, kind: 'basic', tough: TUNING.toughBasic, basic: true }
    if (u.kind === 'hero') this.heroStrikes(u, t, o)
    else if (u.side === 'foe') this.foeStrikes(u, t, o)
    else {
      o.type = 'magic'
      o.elem = 'quant'
      this.shoot(u, t, o)
      this.emit({ t: 'tshot', uid: u.uid })
    }
  },

  foeStrikes(f: HdFoe, t: HdUnit, o: HdHit): void {
    o.elem = f.elem
    o.tough = 0
    const fx = FOES[f.key]?.atkFx
    if (fx) o.after = () => this.foeFx(f, t, fx)
    if (f.range >= TUN.shootFrom) this.shoot(f, t, o)
    else {
      const dealt = this.hit(f, t, o)
      o.after?.(this, t, dealt)
      this.emit({ t: 'swing', uid: f.uid, x: t.x, y: t.y })
    }
  },

  heroStrikes(h: HdHero, t: HdUnit, o: HdHit): void {
    if (this.isSwapped(h, t, o)) return
    this.each(h, 'basicPre', t, o)
    if (!h.melee) {
      this.shoot(h, t, o)
      return
    }
    const dealt = this.hit(h, t, o)
    h.en = Math.min(h.enMax, h.en + TUN.enHit)
    this.each(h, 'basicPost', t, o)
    o.after?.(this, t, dealt)
    this.emit({ t: 'swing', uid: h.uid, x: t.x, y: t.y, elem: h.elem })
  },

  /** Whether a bag replaces the hero's basic attack. */
  isSwapped(h: HdHero, t: HdUnit, o: HdHit): boolean {
    return bagsWith(h, 'basicSwap')?.some((bag) => this.via(bag, () => bag.basicSwap!(this, h, t, o))) ?? false
  },

  shoot(s: HdUnit, t: HdUnit, o: HdHit): void {
    this.shots.push({
      x: s.x,
      y: s.y - (s.kind === 'turret' ? 20 : 14),
      tgt: t.uid,
      src: s.uid,
      srcU: s,
      o,
      elem: o.elem ?? s.elem,
      spd: TUN.projSpd,
      kind: s.kind,
      from: this.from,
      ang: 0,
    })
  },

  updateShots(): void {
    const { shots } = this
    let flying = 0
    // Shots that a landing one launches fly at once.
    for (let i = 0; i < shots.length; i++) if (this.flies(shots[i])) shots[flying++] = shots[i]
    shots.length = flying
  },

  /** Moves a shot; false when it has landed or lost its target. */
  flies(shot: HdShot): boolean {
    const t = this.byId(shot.tgt)
    if (!t) return false
    const dx = t.x - shot.x
    const dy = t.y - (t.kind === 'base' ? 0 : 12) - shot.y
    const dist = N.hypot(dx, dy)
    const stride = shot.spd * DT
    if (dist > stride + 6) {
      shot.x += (dx / dist) * stride
      shot.y += (dy / dist) * stride
      shot.ang = N.atan2(dy, dx)
      return true
    }
    const { srcU: s, o } = shot
    const outer = this.from
    this.from = shot.from
    const dealt = this.hit(s, t, o)
    if (o.basic && s.kind === 'hero') s.en = Math.min(s.enMax, s.en + TUN.enHit)
    o.after?.(this, t, dealt)
    this.from = outer
    return false
  },
})

type Attacks = typeof attacks
declare module './arena.ts' {
  interface Arena extends Attacks {}
}
