// Flyhusi: picks up a friend's blow once between her turns, and leaves a shock.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { victims } from '../../../battle/abilities/abilities.ts'
import { detonate, detonation } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { gift, lands, suffers } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { type BattleDotType, type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { withFlyhusi } from '../tools.ts'

/**
 * Gives the hero her behaviour in battle. Her turn raises `trill`; the next basic attack by an
 * ally that leaves a target standing spends it on an attack out of turn, which may leave Shock and
 * then announces `trilled` so that the first rank can react. Separately, `detonate` makes the
 * damage over time on the struck foes pay out at once, and its preview uses the same share. The
 * bare imports matter: they run the modules that register her data and texts. The type
 * declarations at the end make the new flag, numbers, effect and moments known to the shared
 * interfaces.
 */
const numbers = tuning({
  flyhusiFollow: 1.4,
  flyhusiShock: 0.9,
  flyhusiDetSkill: 0.75,
  flyhusiDetUlt: 1,
})

/** Her shock, from its base chance. */
function flyhusiShock(battle: Battle, src: BattleUnit, foe: BattleUnit, chance: number): void {
  // The roll comes first, so a resisted Shock costs nothing further and leaves the foe unchanged.
  if (!lands(battle, src, foe, chance)) return
  const long = battle.eidOn(src, 6)
  // With a talent factor of 1 this is 0.9 of her attack for 2 turns, or 0.9 × 1.5 = 1.35 for 3
  // turns at rank 6. The Shock of her ultimate is a `dot` effect in her data and does not pass
  // through here, so rank 6 leaves it alone.
  const m = TUNING.flyhusiShock * battle.traceTalent(src) * (long ? 1.5 : 1)
  battle.addDot(src, foe, 'shock', atkOf(src) * m, long ? 3 : 2)
}

withFlyhusi({
  /** Somebody has struck with a basic attack. */
  encore(battle, actor, kind, hits) {
    if (kind !== 'basic' && kind !== 'enhanced') return
    const u = battle.ally('flyhusi')
    // Takes the first target still alive after the ally's blow, in the order of `hits`; a blow
    // that felled each of them gives none.
    const foe = hits.find(alive)
    // These checks come before the flag is cleared, so her own basic attack, or one that leaves
    // nobody standing, does not use up the reaction.
    if (!u?.flags.trill || u === actor || !foe) return
    // Cleared before the attack is handed over, so a second basic attack in the meantime finds
    // nothing to spend.
    u.flags.trill = false
    outOfTurn(battle, u, { name: 'Тихий отклик', fid: 'gentle' }, () => {
      battle.hit(u, foe, TUNING.flyhusiFollow * battle.traceTalent(u), { e: 'elec', tough: 10, kind: 'follow' })
      // Her own hit may have felled the foe, so Shock and the `trilled` moment are for a survivor.
      // The energy below sits outside this check and is paid either way.
      if (alive(foe)) {
        // A base of 1 plus whatever the `dotChance` handlers add: 1.3 once the third bonus is
        // held.
        flyhusiShock(battle, u, foe, 1 + battle.sum('dotChance', u, 'follow', 'shock'))
        battle.tell('trilled', u, foe)
      }
      battle.gainEnergy(u, 10)
      return [foe]
    })
  },
})

kit('flyhusi', {
  turn(_battle, { flags }) {
    // A flag and not a counter: two of her turns with no ally's basic attack between them still
    // leave a single reaction.
    flags.trill = true
  },

  auto(battle) {
    // Picks the foe with the most damage-over-time effects. The strict comparison keeps the
    // earlier one on a tie. There is no starting value, so `reduce` throws on an empty list and at
    // least one foe must be living.
    const on = battle.living.reduce((best, foe) => (foe.dots.length > best.dots.length ? foe : best))
    // Detonating needs something to set off: with any such effect on the target one skill point is
    // enough, otherwise she uses the skill only from 3 points up.
    return { skill: battle.sp >= (on.dots.length ? 1 : 3), target: on }
  },

  start(battle, u) {
    if (battle.hasBonus(u, 'a2')) u.buffs.push(makeBuff({ perm: true, ...gift(u, 'a2', 'ehr', 0.15, 999) }))
    // Returns early for lower ranks, so anything added below this line would also depend on rank
    // 2.
    if (!battle.eidOn(u, 2)) return
    for (const ally of battle.allies) ally.buffs.push(makeBuff({ perm: true, ...gift(u, 2, 'dotP', 0.25, 999) }))
  },

  // Answers the sum taken in `encore`. The technique passes a plain 1 and does not ask, so this
  // bonus does not reach it.
  dotChance: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.3 : 0),

  trilled(battle, u, foe) {
    // Sent only while the foe is alive, after the hit and the Shock roll, so the 30% does not
    // raise the very hit that brought it.
    if (battle.eidOn(u, 1)) battle.addBuff(foe, { debuff: true, ...gift(u, 1, 'dotVuln', 0.3, 2) })
  },

  dotTick(battle, u, _foe, type) {
    if (type === 'shock' && battle.eidOn(u, 4)) battle.gainEnergy(u, 2)
  },

  kill(battle, u, foe) {
    // The check names no source, so Shock from anybody counts. `allyKill` repeats the rule for
    // foes felled by others; a change to one belongs in both.
    if (suffers(foe, 'shock') && battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 5)
  },

  allyKill(battle, u, _killer, foe) {
    if (suffers(foe, 'shock') && battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 5)
  },
})

/**
 * Anything other than `ult` falls back to the skill's share, so `v: 'skill'` gives 0.75 and `v:
 * 'ult'` gives 1.
 */
const setOff = ({ v }: AbilityEffect): number => (v === 'ult' ? TUNING.flyhusiDetUlt : TUNING.flyhusiDetSkill)

effects({
  detonate(battle, f, src, action) {
    for (const foe of victims(action)) detonate(battle, src, foe, setOff(f))
  },
})

previews({
  detonate(_, f, src, { action, add }) {
    // Adds one entry for each effect on each foe, credited to whoever applied it and to the acting
    // unit when no source is recorded. The share comes from `setOff`, as in the real effect, so
    // the two cannot drift apart on that number.
    for (const foe of victims(action)) for (const dot of foe.dots) add(dot.src ?? src, foe, 0, detonation(dot, setOff(f)))
  },
})

techniques({
  flyhusiTech(battle, src) {
    for (const foe of battle.living) {
      battle.hit(src, foe, 0.5, { e: 'elec', tough: 10, kind: 'tech' })
      // Rolls with a base chance of 1 and skips a foe the opening hit has already felled.
      if (alive(foe)) flyhusiShock(battle, src, foe, 1)
    }
  },
})

declare module '../../../battle/unit.ts' {
  // Optional because the flag does not exist until her first turn; until then it reads as
  // undefined and `encore` takes that as not ready.
  interface UnitFlags {
    /** The next friend's blow will be picked up. */
    trill?: boolean
  }
}
/**
 * Derived from the object given to `tuning`, so a number added there becomes a typed field of
 * `TUNING` with no second declaration.
 */
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  // This key is what lets her data write `k: 'detonate'` and still pass the type check.
  interface EffectKinds {
    /** Damage over time on the foes reached deals its damage at once, at the share that `v` names: `skill` or `ult`. */
    detonate: true
  }
}
declare module '../../../battle/moments.ts' {
  // Only the extra arguments are declared. The handlers in `kit` also receive the battle and the
  // unit in front of them, so `trilled(target)` is written there as `trilled(battle, u, foe)`.
  interface OwnMoments {
    /** Added to the base chance of her shock; her attack out of turn has left `target` standing. */
    dotChance(kind: ActionKind, type: BattleDotType): number
    trilled(target: BattleUnit): void
  }
}
