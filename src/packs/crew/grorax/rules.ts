// Grorax: she chants, her blast teaches everybody something, and then she lies down.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { collapse, EXHAUSTED, wake } from '../../../battle/abilities/exhaustion.ts'
import { battleFields } from '../../../battle/fields.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { conditions, coneP } from '../../../battle/stats.ts'
import { gift, giftName, sp1 } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { WRITTEN_FOR } from '../../../core/trace-levels.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { levelOf } from '../../tools.ts'

/**
 * boomExp is a share of experience for each kill and boomExpMax its ceiling, which four kills
 * reach. The type of this object is merged into Tuning below, so a number added here is typed
 * without further work.
 */
const numbers = tuning({
  chantMax: 3,
  chantTough: 10,
  chantEnergy: 20,
  collapseTurns: 2,
  boomExp: 0.05,
  boomExpMax: 0.2,
  boomKillEnergy: 10,
})

/** What she says at each step of her chant. */
const VERSES = [
  'Гори, чему положено гореть',
  'Третья строфа, она же вторая',
  'Кто не спрятался, пусть дочитает до точки',
  'Точка. Теперь громко',
]

/**
 * A missing chant counts as 0 and a missing limit as the tuned one: 3 of 3 is full, but 3 is not
 * once the flag says 4.
 */
const fullChant = ({ flags }: BattleUnit): boolean => (flags.chant ?? 0) >= (flags.chantMax ?? TUNING.chantMax)

// null stands for no kill rewarded yet; kill counts on from 0, and ended then leaves the reward
// alone.
battleFields(() => ({ boomExp: null }))
// The buffs added in start name these conditions and so follow her state without being added and
// removed.
conditions({ chantFull: fullChant, collapse: ({ flags }) => !!flags.collapse })

kit('grorax', {
  // Two rewards with different terms. The skill point needs an ultimate and the bonus, and is
  // settled before fresh is looked at; energy and experience need a fresh kill but also count for
  // fusion and the technique.
  kill(battle, u, _foe, fresh) {
    const { actKind } = battle
    // boomSp shuts the door after the first kill, so a blast that fells five foes still gives one
    // point.
    if (actKind === 'ult' && !u.flags.boomSp && battle.hasBonus(u, 'a6')) {
      u.flags.boomSp = true
      sp1(battle, u, `${giftName(u, 'a6')}: +1 очко навыка`)
    }
    if (!fresh || (actKind !== 'ult' && actKind !== 'fusion' && actKind !== 'tech')) return
    battle.gainEnergy(u, TUNING.boomKillEnergy)
    // Three kills make 0.15; the fourth reaches 0.2, and any further one adds nothing.
    battle.boomExp = Math.min(TUNING.boomExpMax, (battle.boomExp ?? 0) + TUNING.boomExp)
  },

  // Only damage marked with chant grows. With a step of 0.35 and three chants, 2.6 becomes 2.6 ×
  // (1 + 1.05) = 5.33. The steps add up and do not compound.
  mult(battle, u, { chant }, _target, m) {
    const step = TUNING.chantDmg * battle.traceTalent(u) + coneP(u, 'manastaff', 2)
    return chant ? m * (1 + step * (u.flags.chant ?? 0)) : m
  },

  // Stops asking for the skill once the chant is full, so no point is spent on a step that the cap
  // would swallow.
  auto: (battle, u) => ({ skill: !fullChant(u) && battle.sp >= 1, target: u }),

  // Both buffs are in place from the start and wait on their condition. The higher limit is
  // written only for the sixth eid; everyone who reads it falls back on the tuned number.
  start(battle, u) {
    if (battle.hasBonus(u, 'a2')) u.buffs.push(makeBuff({ cond: 'chantFull', ...gift(u, 'a2', 'critR', 0.2, 999) }))
    if (battle.hasBonus(u, 'a4')) u.buffs.push(makeBuff({ cond: 'collapse', ...gift(u, 'a4', 'dr', 0.3, 999) }))
    if (battle.eidOn(u, 6)) u.flags.chantMax = TUNING.chantMax + 1
  },

  // Opens the next ultimate's claim to a skill point. Without this reset the bonus would pay once
  // in a whole battle.
  act(_battle, { flags }, kind) {
    if (kind === 'ult') flags.boomSp = false
  },

  // The chant effect below adds this to its energy through battle.sum.
  chantEnergy: (battle, u) => (battle.eidOn(u, 1) ? 10 : 0),
  // A share, so 0.2 is 20% of defence; fusion and the technique get none of it.
  ultDefIgnore: (battle, u, kind) => (kind === 'ult' && battle.eidOn(u, 2) ? 0.2 : 0),
  // Subtracted from the turns after a blast only; the technique sets its own length.
  collapseDown: (battle, u) => (battle.eidOn(u, 4) ? 1 : 0),

  breaksLegs: (_battle, _u, { kind }) => kind === 'ult' || kind === 'fusion',

  // Toughness grows by 10 for each chant: a base of 30 with three chants comes to 60. Targets hit
  // as beside get no such addition.
  aimed(_battle, { flags }, { chant }, o, beside) {
    if (chant && !beside) o.tough = (o.tough ?? 0) + TUNING.chantTough * (flags.chant ?? 0)
  },
})

effects({
  // With 2 of 3 and v of 1 the chant becomes 3 and the third verse is spoken; the fourth is heard
  // only when the limit is 4. At the cap the number stays, yet the verse and the energy still
  // come. An index outside the list falls back on the first verse.
  chant(battle, { v }, src) {
    const { flags } = src
    const chant = Math.min(flags.chantMax ?? TUNING.chantMax, (flags.chant ?? 0) + Number(v))
    flags.chant = chant
    battle.push({ t: 'chant', u: src, v: chant, line: VERSES[chant - 1] ?? VERSES[0] })
    // At the level the text is written for this is 20, one more or less for each level away from
    // it, and 10 more with the first eid.
    battle.gainEnergy(src, TUNING.chantEnergy + levelOf(src, 'skill') - WRITTEN_FOR.skill + battle.sum('chantEnergy', src))
  },

  // A method's name is not in scope inside its body, so this call reaches the imported collapse
  // and does not recurse. Two turns become one with the fourth eid.
  collapse(battle, _f, src) {
    collapse(battle, src, TUNING.collapseTurns - battle.sum('collapseDown', src))
  },
})

techniques({
  // The hits are wrapped in an action of kind 'tech', one of the kinds that kill rewards. She
  // collapses after the action has ended, for a fixed single turn that collapseDown does not
  // shorten.
  groraxTech(battle, src) {
    battle.beginAction(src, 'tech')
    for (const foe of battle.living) battle.hit(src, foe, 1.8, { e: 'fire', tough: 15, anyTough: true, kind: 'tech' })
    battle.endAction()
    collapse(battle, src, 1)
  },
})

// These answers look only at the collapse flag, not at whose it is, so they hold for any unit that
// carries it.
always({
  // Counts down and skips in the same turn. From 2, the first turn leaves 1 and is skipped; the
  // second leaves 0, wakes her and is skipped as well, so she acts on the third.
  hindered(battle, u) {
    if (!u.flags.collapse) return undefined
    u.flags.collapse--
    battle.push({ t: 'status', u, text: EXHAUSTED, debuff: true })
    if (!u.flags.collapse) wake(battle, u)
    return 'skip'
  },
  immobile: (_battle, { flags }) => !!flags.collapse,
  indisposed: (_battle, { flags }) => !!flags.collapse,

  // Clears the exhaustion directly, without going through wake.
  back(_battle, { flags }) {
    flags.collapse = 0
  },

  // Only a win pays. With three rewarded kills, 200 experience becomes 200 × 1.15 = 230; the
  // result is rounded to stay whole.
  ended({ boomExp, reward }, win) {
    if (win && boomExp) reward.exp = Math.round(reward.exp * (1 + boomExp))
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /**
     * v is the new total and line the verse to speak; the overlay uses both as they come.
     */
    chant: { u: BattleUnit; v: number; line: string }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The running blast has given its skill point. */
    boomSp?: boolean
    /** How many steps her chant has when that is not the usual number. */
    chantMax?: number
  }
}
/**
 * Taken from the value itself, so the names and types of the tuned numbers are written only once.
 */
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Chants `v` steps; falls exhausted after her blast. */
    chant: true
    collapse: true
  }
  // These names must match the keys given to conditions above and the cond of each buff.
  interface BuffConditions {
    chantFull: true
    collapse: true
  }
}
/**
 * Typed as plain numbers because battle.sum adds up the answers.
 */
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Energy of a chant more, turns of exhaustion less. */
    chantEnergy(): number
    collapseDown(): number
  }
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** Share of experience that blasts have added. */
    boomExp: number | null
  }
}
