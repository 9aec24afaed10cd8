// Timed effects on the units, and the phase of the step that lets them and everything else that counts in seconds run on.
import { extend } from '../../../core/extend.ts'
import { DT, TUN } from '../tables/constants.ts'
import type { HdEffect, HdHero, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { ACTIVE } from './hooks.ts'

/**
 * A shield also ends when it is used up, whatever time it has left.
 */
const isOver = (f: HdEffect): boolean => f.t <= 0 || (f.k === 'shield' && f.v <= 0)

/** Takes out what has run out, in place: others may be walking the list. */
function dropOver(fx: HdEffect[]): void {
  // Survivors move forward in order and the tail is cut: of a, b, c with b over, c takes the
  // second place and the length becomes 2.
  let kept = 0
  for (let i = 0; i < fx.length; i++) if (!isOver(fx[i])) fx[kept++] = fx[i]
  if (kept < fx.length) fx.length = kept
}

/**
 * `updateEffects` drives a step: due timers first, then the living units, then the base and the
 * heroes. `from` is borrowed along the way, so that late damage and healing are booked under the
 * piece that began them.
 */
const effects = extend(Arena, {
  /** Value × stacks of the unit's effects of that kind. */
  sum({ fx }: HdUnit, kind: string): number {
    let total = 0
    for (let i = 0; i < fx.length; i++) {
      const f = fx[i]
      if (f.k === kind) total += f.v * (f.stacks ?? 1)
    }
    return total
  },

  has({ fx }: HdUnit, kind: string): boolean {
    for (let i = 0; i < fx.length; i++) if (fx[i].k === kind) return true
    return false
  },

  stunned(u: HdUnit): boolean {
    return this.has(u, 'stun')
  },

  /** Adds or refreshes an effect. Returns the one that stands now, or nothing when it was refused. */
  addFx(u: HdUnit, given: HdEffect): HdEffect | undefined {
    if (u.dead) return undefined
    const { fx } = u
    if (given.k === 'stun') {
      // An immunity refuses the stun, and one marked `once` is used up by doing so.
      const ward = fx.findIndex((f) => f.k === 'ccImmune')
      if (ward >= 0) {
        if (fx[ward].once) fx.splice(ward, 1)
        return undefined
      }
    }
    if (given.k === 'slow' && this.has(u, 'slowImmune')) return undefined

    let { v } = given
    if (given.k === 'shield') {
      // The bonus comes from the current caster, not from the unit that receives the shield.
      if (this.caster) v *= 1 + this.sum(this.caster, 'shieldP')
      const standing = fx.findIndex((f) => f.k === 'shield')
      if (standing >= 0) {
        // Shields do not add up. Against a standing 100, a new 90 with a bonus of 0.2 counts as
        // 108 and replaces it; a weaker one is dropped and the standing one returned.
        if (v >= fx[standing].v) fx[standing] = { ...given, v }
        return fx[standing]
      }
    }

    for (let i = 0; i < fx.length; i++) {
      const f = fx[i]
      // Effects are matched by name, not by kind. A repeat keeps the longer time, takes the new
      // value and adds a stack up to `max`: 3 s left and 5 s given become 5 s, and 2 stacks of 3
      // become 3.
      if (f.n !== given.n) continue
      f.t = Math.max(f.t, given.t)
      f.v = v
      if (given.max !== undefined) f.stacks = Math.min(given.max, (f.stacks ?? 1) + 1)
      return f
    }
    // The first tick comes after a full second unless the effect brings its own `tickT`. `v` is
    // written last so that the computed value wins.
    const added: HdEffect = { tickT: 1, ...given, v }
    // Remembered because ticks happen long after the cast, when `from` names something else.
    if (added.from === undefined && (added.k === 'dot' || added.k === 'hot')) added.from = this.from
    if (added.max !== undefined) added.stacks = 1
    fx.push(added)
    return added
  },

  /** Runs `fn` after so many seconds, under the credit key of now. */
  later(seconds: number, fn: () => void): void {
    this.timers.push({ t: seconds, fn, from: this.from })
  },

  updateEffects(): void {
    this.runTimers()
    // Units that come in meanwhile wait for the next step.
    for (let i = 0, count = this.units.length; i < count; i++) if (!this.units[i].dead) this.updateUnit(this.units[i])
    const { base } = this
    // Outside a wave the base regains a fixed share of its maximum per second.
    if (this.phase !== 'wave' && base.hp < base.hpMax) base.hp = Math.min(base.hpMax, base.hp + base.hpMax * TUN.baseRegen * DT)
    for (const hero of this.heroes) this.updateHero(hero)
  },

  runTimers(): void {
    let isDue = false
    for (const timer of this.timers) {
      timer.t -= DT
      if (timer.t <= 0) isDue = true
    }
    if (!isDue) return
    const due = this.timers.filter(({ t }) => t <= 0)
    // The list is split before any callback runs, so a timer set by a callback joins the new list
    // and waits at least until the next step.
    this.timers = this.timers.filter(({ t }) => t > 0)
    const outer = this.from
    for (const { fn, from } of due) {
      this.from = from
      fn()
    }
    this.from = outer
  },

  /** Effects, toughness and attack cooldown of a living unit. */
  updateUnit(u: HdUnit): void {
    const { fx } = u
    let over = false
    // The length is read anew on every pass, since a tick can add effects or clear the list. An
    // effect whose time runs out now may still tick in this step before it is dropped.
    for (let i = 0; i < fx.length; i++) {
      const f = fx[i]
      f.t -= DT
      if (f.k === 'dot' || f.k === 'hot') this.tickEffect(u, f)
      over ||= isOver(f)
    }
    // A tick above may have killed the unit.
    if (u.dead) return
    if (over) dropOver(u.fx)
    if (u.atkCd > 0) u.atkCd -= DT
    if (u.side !== 'foe') return
    if (u.skCd > 0) u.skCd -= DT
    if (u.brokenT <= 0) return
    u.brokenT -= DT
    if (u.brokenT > 0) return
    // The break is over: toughness returns in full, and the foe can be broken again.
    u.brokenT = 0
    u.tough = u.toughMax
    this.emit({ t: 'recover', uid: u.uid })
    for (const hero of this.heroes) if (!hero.dead) this.each(hero, 'onFoeRecover', u)
  },

  tickEffect(u: HdUnit, f: HdEffect): void {
    f.tickT = (f.tickT ?? 1) - DT
    if (f.tickT > 0 || u.dead) return
    // Adding 1 instead of setting it keeps the overshoot, so -0.01 becomes 0.99 and the pace stays
    // at one tick per second.
    f.tickT += 1
    const outer = this.from
    // In build mode the key also sets the balance factors in `hit` and `heal`.
    this.from = f.from ?? ''
    if (f.k === 'hot') this.heal(f.src, u, f.hps ?? 0)
    else this.hit(f.src, u, { amt: f.dps ?? 0, type: 'magic', elem: f.elem, kind: 'dot', noCrit: true, noTough: true })
    this.from = outer
  },

  updateHero(h: HdHero): void {
    if (h.dead) {
      h.respawn -= DT
      if (h.respawn <= 0) this.respawnHero(h)
      return
    }
    // Cooldowns run faster by `cdr`: at 0.25 a cooldown of 10 s is over in 8. The recall's own
    // cooldown below is not sped up.
    const haste = DT * (1 + this.sum(h, 'cdr'))
    for (const slot of ACTIVE) if (h.cd[slot] > 0) h.cd[slot] -= haste
    if (h.recallCd > 0) h.recallCd -= DT

    let hp = h.regen + this.sum(h, 'regen')
    let en = h.enRegen * (1 + this.sum(h, 'enRegenP'))
    if (this.inPlaza(h)) {
      // Outside a wave the plaza fills an empty bar in `plazaFull` seconds, so with 5 a hero of
      // 1000 gains 200 per second on top of the regeneration.
      const share = this.phase === 'wave' ? TUN.plazaWave : 1 / TUN.plazaFull
      hp += h.hpMax * share
      en += h.enMax * share
    }
    h.hp = Math.min(h.hpMax, h.hp + hp * DT)
    h.en = Math.min(h.enMax, h.en + en * DT)

    if (h.recall > 0) {
      h.recall -= DT
      if (h.recall <= 0) this.endRecall(h)
    }
    if (h.chan) {
      h.chan.t -= DT
      if (h.chan.t <= 0) {
        const { fn } = h.chan
        // Cleared before the call, so that the callback can start a new channel without losing it.
        h.chan = undefined
        fn()
      }
    }
    this.each(h, 'tick')
  },

  endRecall(h: HdHero): void {
    h.recall = 0
    h.recallCd = TUN.recallCd
    this.place(h, this.spawnAt(h.pl))
    // Dropped because it belongs to the place the hero has just left.
    h.standAt = undefined
    this.emit({ t: 'msg', text: 'Герой на площади', p: h.pl })
  },
})

type Effects = typeof effects
declare module './arena.ts' {
  interface Arena extends Effects {}
}
