// Nefeth: every foe that he hits feeds his energy and his crit rate, and a full bar buys a greater ultimate than half of one.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind, HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { half, setBuff } from '../../../battle/trace-tools.ts'
import { indisposed } from '../../../battle/turns/commands.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { AbilityDef } from '../../../core/content/abilities.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { APOTHEOSIS } from '../titles.ts'
import { byLevel, fives, levelRatio, OWN } from '../tools.ts'
import { STACK_CRIT } from './row.ts'

/**
 * Gives Nefeth his battle behaviour through hooks registered on import. An action first goes
 * through ability, which swaps in the great ultimate if the bar can pay for it; once its hits are
 * known, after turns them into energy and steps of apotheosis. The steps live in u.flags.apo and
 * are written by addApo alone, which asks apoK for rate and limit, sets the crit rate, then tells
 * apoChanged so that eidolon 1 can add crit damage. The random hits and their preview both take
 * their numbers from thorn. The declarations at the end add these names to the shared types.
 */
const numbers = tuning({
  /** Crit rate of each step of his apotheosis, and their limit. */
  nfApo: 0.025,
  nfApoMax: 10,
  /** Energy for each foe that he hits, and for each that comes. */
  nfEnergy: 3,
  nfEnemyEnergy: 2,
  nfLow: 0.15,
  nfBounce: 0.95,
  nfBounces: 6,
})

const THORNS = 'Шип'

/**
 * Without an ability, or with one that has no cost, the price is the whole bar. With 120 energy
 * the small ultimate at 90 is affordable and the great one at 180 is not.
 */
const affords = ({ energy, maxEnergy }: BattleUnit, ab?: AbilityDef): boolean => energy >= (ab?.cost ?? maxEnergy)

/**
 * Adds n steps up to the limit and refreshes the crit rate; a fallen unit gets nothing. With 9
 * steps, a limit of 10 and n = 3, the result is 10 and the surplus is lost.
 */
export function addApo(battle: Battle, u: BattleUnit, n: number): void {
  if (!alive(u)) return
  // Either field may be missing from the answer, or the whole answer, and the tuning values then
  // stand in.
  const { per = TUNING.nfApo, max = TUNING.nfApoMax } = battle.ask('apoK', u) ?? {}
  const had = u.flags.apo ?? 0
  const v = Math.min(max, had + n)
  u.flags.apo = v
  // The buff is given the total for all steps, not the gain, and is set even when the count has
  // not moved. Rounding to four decimals clears floating-point dust: 0.0194 * 3 becomes 0.0582.
  setBuff(u, APOTHEOSIS, 'critR', Math.round(per * v * 1e4) / 1e4)
  // Has to follow the write to u.flags.apo, because apoChanged reads the new count from there.
  battle.tell('apoChanged', u)
  // At the limit the count stays the same, so no stack event is pushed.
  if (v !== had) battle.push({ t: 'stack', u, key: 'Apo', v })
}

/**
 * Shared by the battle's start and each wave. Three living foes bring 2 * 3 = 6 energy, provided
 * that he has the bonus a4.
 */
function greet(battle: Battle, u: BattleUnit): void {
  if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, TUNING.nfEnemyEnergy * battle.living.length)
}

/**
 * One source for the strength and options of a random hit, so the preview cannot drift from the
 * real blow. With a level ratio of 1 and eidolon 2 the multiplier is 0.95 * 1.3 = 1.235. The kind
 * is passed on because ultDefIgnore gives its 25% to ultimates alone.
 */
function thorn(battle: Battle, src: BattleUnit, kind: ActionKind): { m: number; o: HitOptions } {
  const defIgnore = battle.sum('ultDefIgnore', src, kind)
  return {
    m: TUNING.nfBounce * (battle.ask('bounceK', src) ?? 1),
    o: { e: 'phys', kind, tough: 5, label: THORNS, defIgnore },
  }
}

kit('nefeth', {
  start(battle, u) {
    if (!alive(u)) return
    greet(battle, u)
    // The opening steps go through a moment of their own, where eidolon 4 turns it into two.
    battle.tell('apoStart', u)
  },

  wave: greet,

  turn(battle, u) {
    if (battle.hasBonus(u, 'a2')) addApo(battle, u, 1)
  },

  // Ready from the price of the small ultimate, 90, and not from a full bar. Which of the two is
  // performed is settled in ability.
  ultReady: (battle, u) =>
    !battle.over && alive(u) && affords(u, u.kit.ult) && !u.frozen && !indisposed(battle, u) ? 'yes' : 'no',

  // Replaces the ultimate with the great one once the energy covers its 180. At 150 it returns
  // undefined and makes no replacement.
  ability(_battle, u, kind) {
    const ab = u.kit.grand
    return kind === 'ult' && ab && affords(u, ab) ? { ab, kind } : undefined
  },

  after(battle, u, kind, hits) {
    // Kinds outside OWN and actions without a hit feed nothing. Otherwise three entries in hits
    // give 9 energy and 3 steps.
    if (!OWN.has(kind) || !hits.length) return
    battle.gainEnergy(u, TUNING.nfEnergy * hits.length)
    addApo(battle, u, hits.length)
  },

  dmg: (battle, u, foe) => (half(foe) && battle.hasBonus(u, 'a6') ? TUNING.nfLow : 0),
  // The rate follows the talent's level, and eidolon 4 lifts the limit from 10 to 12. That eidolon
  // also grants two steps in apoStart, so its text covers both places.
  apoK: (battle, u) => ({ per: byLevel(u, 'talent', STACK_CRIT), max: TUNING.nfApoMax + (battle.eidOn(u, 4) ? 2 : 0) }),
  bounceK: (battle, u) => levelRatio(u, 'ult') * (battle.eidOn(u, 2) ? 1.3 : 1),
  ultDefIgnore: (battle, u, kind) => (kind === 'ult' && battle.eidOn(u, 6) ? 0.25 : 0),

  apoStart(battle, u) {
    if (battle.eidOn(u, 4)) addApo(battle, u, 2)
  },

  apoChanged(battle, u) {
    // Recomputed from the stored count at each change, 3% a step: 12 steps give 0.36. It bears the
    // same title as the crit rate buff but acts on a different stat.
    if (battle.eidOn(u, 1)) setBuff(u, APOTHEOSIS, 'critD', round3(0.03 * (u.flags.apo ?? 0)))
  },

  // True while the great ultimate is still out of reach and more than two foes live. With 120
  // energy it is true against three foes and false against two; at 180 it is false whatever their
  // number.
  holdUlt: (battle, u) => !affords(u, u.kit.grand) && battle.living.length > 2,
  auto: (battle, _u, _hurt, target) => ({ skill: battle.sp >= 1 && battle.living.length >= 2, target }),
})

// This hook is not bound to one hero, hence the check of charId; others get 0. For him the
// remainder survives: 150 energy less a cost of 90 leaves 60. An ability without a cost leaves 0,
// and the result cannot fall below zero.
fives({ energyLeft: (_battle, u, { cost }) => (u.charId === 'nefeth' && cost ? Math.max(0, u.energy - cost) : 0) })

effects({
  gardenBounce(battle, _f, src, { kind, hits }) {
    const { m, o } = thorn(battle, src, kind)
    // The living are looked up again before each hit, so a foe that has fallen is not picked and
    // the loop ends early when nobody is left. The same foe may be drawn several times.
    for (let i = 0; i < TUNING.nfBounces && battle.living.length; i++) {
      const foe = battle.rng.pick(battle.living)
      battle.hit(src, foe, m, o)
      // Records the foe among those the action has hit, beside the damage that the same ability
      // deals to all.
      hits.add(foe)
    }
  },
})

previews({
  gardenBounce(battle, _f, src, { action, add }) {
    const { m, o } = thorn(battle, src, action.kind)
    const foes = battle.living
    // Chance is shown as an even share: six hits over three foes count as two full hits on each,
    // 0.95 * 6 / 3 = 1.9 before other factors. With no foes the loop does not run, so nothing is
    // divided by zero.
    for (const foe of foes) add(src, foe, (m * TUNING.nfBounces) / foes.length, o)
  },
})

techniques({
  nefethTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'phys', tough: 10 })
    // Stands outside the loop, so the 15 energy comes once however many foes were struck.
    battle.gainEnergy(src, 15)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  // Takes the field names and types straight from the numbers above, so a new entry there is known
  // on TUNING without a second declaration.
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  // The count is optional because a unit has none before its first step, which is why readers fall
  // back to 0.
  interface UnitFlags {
    /** Steps of his apotheosis. */
    apo?: number
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Six more hits on random foes. */
    gardenBounce: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own: the crit rate of a step and their limit; the battle begins; the steps have changed; the factor of the random hits. */
    apoK(): { per?: number; max?: number }
    apoStart(): void
    apoChanged(): void
    bounceK(): number
  }
}
