// What plain foes do beside their basic attacks, by the habits of their row: shields and rallies in passing, a skill in place of
// an attack, and what their hits leave on a hero.
import { extend } from '../../../core/extend.ts'
import { Arena } from '../arena/arena.ts'
import { N, TWO_PI } from '../math/trig.ts'
import { FOES } from '../tables/foes.ts'
import type { HdFoe, HdFoeDef, HdFoeFx, HdUnit } from '../types.ts'
import { circle, fxName, resetCd, say, skillOf, strike, strikeIn, vanish, warn } from './tools.ts'

/** Radius of the mark over a locked target. */
const MARK = 22
const RALLY = 0.2

type Habit<K extends keyof HdFoeDef> = NonNullable<HdFoeDef[K]>

const skills = extend(Arena, {
  /** In every step: whatever a foe does without its attack. */
  foeTick(u: HdFoe): void {
    const def = FOES[u.key]
    if (!def || u.act || this.stunned(u)) return
    const { shield, rally } = def
    if (shield) {
      u.shT ??= this.firstTime(shield.cd)
      if (this.time >= u.shT && this.byId(u.tgt)) {
        u.shT = this.time + shield.cd
        this.addFx(u, { n: fxName(u, shield.i), k: 'shield', v: shield.v * u.hpMax, t: shield.cd })
        say(this, u, skillOf(u, shield.i))
      }
    }
    if (rally) {
      u.raT ??= this.firstTime(rally.cd)
      if (this.time >= u.raT && this.byId(u.tgt)) {
        u.raT = this.time + rally.cd
        this.rallyFoes(u, rally.r, rally.t, 'Приказ к атаке')
        say(this, u, skillOf(u, rally.i))
      }
    }
  },

  firstTime(period: number): number {
    return this.time + period * (0.3 + 0.7 * this.rng())
  },

  /** More damage and speed for the foes around; `joins` leaves others out. */
  rallyFoes(u: HdFoe, r: number, t: number, n: string, joins: (f: HdFoe) => boolean = () => true): void {
    for (const f of this.foes()) {
      if (!joins(f) || N.hypot(f.x - u.x, f.y - u.y) > r) continue
      this.addFx(f, { n, k: 'dmg', v: RALLY, t })
      this.addFx(f, { n: `${n}: шаг`, k: 'mspd', v: RALLY, t })
    }
    this.emit({ t: 'fx', kind: 'ring', x: u.x, y: u.y, r, elem: 'wind' })
  },

  /** At an attack opportunity: true when a skill took the basic attack's place. */
  foeSkill(u: HdFoe, t: HdUnit): boolean {
    u.hits++
    const def = FOES[u.key]
    if (!def) return false
    const { bomb, nth, nthSkill = 0, near, skill } = def
    if (bomb) {
      this.armBomb(u, bomb)
      return true
    }
    if (nth && u.hits % nth === 0) {
      strike(this, u, t, skillOf(u, nthSkill))
      say(this, u, skillOf(u, nthSkill))
      return true
    }
    if (u.skCd > 0) return false
    if (near && this.gap(u, t) <= near.r) {
      strike(this, u, t, skillOf(u, near.i))
      say(this, u, skillOf(u, near.i), t)
    } else if (!this.takeTurn(u, t, def)) {
      if (!skill) return false
      const move = skillOf(u, skill.i)
      strike(this, u, t, move, 1, skill.fx)
      if (skill.r) strikeIn(this, u, circle(t, skill.r), move, 1, skill.fx, t)
      say(this, u, move, t, skill.r ?? 0)
    }
    resetCd(this, u)
    return true
  },

  /** The announced moves take turns; one that can't reach is not among them. */
  takeTurn(u: HdFoe, t: HdUnit, { lock, stomp, zone }: HdFoeDef): boolean {
    const options = [
      lock && (() => this.lockOn(u, t, lock)),
      stomp && this.gap(u, t) <= stomp.r && (() => this.stomp(u, stomp)),
      zone && (() => this.layZone(u, t, zone)),
    ].filter((option) => typeof option === 'function')
    if (!options.length) return false
    u.skI++
    options[u.skI % options.length]!()
    return true
  },

  lockOn(u: HdFoe, t: HdUnit, { i, next, t: delay, at, r = 0, dash }: Habit<'lock'>): void {
    const move = skillOf(u, next)
    say(this, u, skillOf(u, i))
    if (at) {
      warn(this, u, { ...circle(t, r), onHit: (_, v) => void strike(this, u, v, move) }, delay)
      return
    }
    const fire = (): void => {
      if (t.dead) return
      if (dash && t.kind !== 'base') this.dash(u, t.x, t.y, dash, u.r + t.r)
      strike(this, u, t, move)
    }
    warn(this, u, { ...circle(t, MARK), follow: t.uid, mark: true, onFire: fire }, delay)
  },

  stomp(u: HdFoe, { i, r, warn: delay, stun, fx }: Habit<'stomp'>): void {
    const move = skillOf(u, i)
    const leaves = { ...fx, ...(stun && { stun }) }
    say(this, u, move)
    warn(this, u, { ...circle(u, r), onHit: (_, v) => void strike(this, u, v, move, 1, leaves) }, delay)
  },

  layZone(u: HdFoe, t: HdUnit, { i, r, warn: delay, fx }: Habit<'zone'>): void {
    const move = skillOf(u, i)
    say(this, u, move, t)
    warn(this, u, { ...circle(t, r), onHit: (_, v) => void strike(this, u, v, move, 1, fx) }, delay)
  },

  armBomb(u: HdFoe, { i, r, warn: delay }: Habit<'bomb'>): void {
    const move = skillOf(u, i)
    say(this, u, move)
    const fire = (): void => {
      if (u.dead) return
      u.blown = true
      vanish(u)
      this.emit({ t: 'fx', kind: 'ring', x: u.x, y: u.y, r, elem: 'fire' })
    }
    warn(this, u, { ...circle(u, r), onHit: (_, v) => void strike(this, u, v, move), onFire: fire }, delay)
  },

  /** Lays a foe's effects on a hero; turrets and the base take none. */
  foeFx(u: HdFoe, t: HdUnit, { freeze, burn, slow, slowN, root, stun, weak }: HdFoeFx): void {
    if (t.dead || t.side !== 'ally' || t.fixed) return
    const passes = (chance: number): boolean => this.rng() < this.chance(u, t, chance)
    const deb = true
    if (freeze && passes(freeze[0])) this.addFx(t, { n: 'Заморозка', k: 'stun', v: 1, t: freeze[1], deb })
    if (burn && passes(burn[0])) {
      const dps = burn[2] * this.atkOf(u)
      this.addFx(t, { n: 'Горение', k: 'dot', v: 1, t: burn[1], dps, elem: 'fire', src: u, deb })
    }
    if (slow) this.addFx(t, { n: slowN ?? 'Замедление', k: 'slow', v: slow[0], t: slow[1], deb })
    if (root && passes(root[0])) this.addFx(t, { n: 'Удержание', k: 'root', v: 1, t: root[1], deb })
    if (stun && passes(1)) this.addFx(t, { n: 'Оглушение', k: 'stun', v: 1, t: stun, deb })
    if (weak) this.addFx(t, { n: weak[2], k: 'atk', v: -weak[0], t: weak[1], deb })
  },

  /** Calls foes to a foe's side, until `cap` of those it called live. Returns how many came. */
  summon(u: HdFoe, ids: readonly string[], cap: number): number {
    const standing = this.foes().filter(({ by }) => by === u.uid).length
    let came = 0
    for (const id of ids) {
      if (standing + came >= cap) break
      const f = this.spawnFoe(id, u.rift, { by: u.uid })
      const a = this.rng() * TWO_PI
      f.x = u.x + N.cos(a) * (u.r + 30)
      f.y = u.y + N.sin(a) * (u.r + 20)
      // Not beyond a wall.
      if (!this.clearLine(u.x, u.y, f.x, f.y)) {
        f.x = u.x
        f.y = u.y
      }
      this.collide(f)
      f.px = f.x
      f.py = f.y
      came++
    }
    return came
  },
})

type Skills = typeof skills
declare module '../arena/arena.ts' {
  interface Arena extends Skills {}
}
