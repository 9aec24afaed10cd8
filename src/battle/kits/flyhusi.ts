// Flyhusi: picks up a friend's blow once between her turns, and leaves a shock.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { kit, techniques } from '../kit.ts'
import { alive, atkOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const strings = extend(Battle, {
  /** Somebody has struck with a basic attack. */
  flyhusiTalent(actor: BattleUnit, hits: readonly BattleUnit[]): void {
    const u = this.ally('flyhusi')
    const foe = hits.find(alive)
    // Nothing happens without her in the party, when her answer is already spent, when the blow
    // was her own, or when nobody who was hit still stands.
    if (!u?.flags.trill || u === actor || !foe) return
    // Spent before the follow-up runs, so nothing that happens during it can call a second one.
    // Her next turn sets it again.
    u.flags.trill = false
    this.outOfTurn(u, { name: 'Тихий отклик', fid: 'gentle' }, () => {
      this.hit(u, foe, TUNING.flyhusiFollow * this.traceTalent(u), { e: 'elec', tough: 10, kind: 'follow' })
      if (alive(foe)) {
        // The base chance is 1 plus what her kit adds for a follow-up: an answer of 0.2 makes 1.2,
        // which effectChance then weighs for this foe.
        this.flyhusiShock(u, foe, 1 + (this.kitFx(u, 'dotChance', 'follow', 'shock') || 0))
        this.kitFx(u, 'follow', foe)
      }
      this.gainEnergy(u, 10)
      return [foe]
    })
  },

  /** Her shock, from its base chance. */
  flyhusiShock(src: BattleUnit, foe: BattleUnit, chance: number): void {
    // One roll decides: a failure is reported through resisted, a success leaves a shock for two
    // turns that is sized by her attack at this moment.
    if (!this.rng.chance(this.effectChance(src, foe, chance))) this.resisted(src)
    else this.addDot(src, foe, 'shock', atkOf(src) * TUNING.flyhusiShock * this.traceTalent(src), 2)
  },
})

kit('flyhusi', {
  turn(_battle, { flags }) {
    flags.trill = true
  },

  auto(battle, _u, _hurt, target) {
    // Looks for the foe with the most damage over time. The search starts from the given target
    // and asks for strictly more, so a tie keeps that target.
    const on = battle.living.reduce((best, foe) => (foe.dots.length > best.dots.length ? foe : best), target)
    // One skill point is enough when the foe already carries damage over time; otherwise she waits
    // for three.
    return { skill: battle.sp >= (on.dots.length ? 1 : 3), target: on }
  },
})

techniques({
  flyhusiTech(battle, src) {
    for (const foe of battle.living) {
      battle.hit(src, foe, 0.5, { e: 'elec', tough: 10, kind: 'tech' })
      if (alive(foe)) battle.flyhusiShock(src, foe, 1)
    }
  },
})

type Strings = typeof strings
declare module '../battle.ts' {
  interface Battle extends Strings {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** The next friend's blow will be picked up. */
    trill?: boolean
  }
}
