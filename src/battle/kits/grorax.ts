// Grorax: she chants, her blast teaches everybody something, and then she lies down.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { effects, kit, techniques } from '../kit.ts'
import { alive, coneP } from '../stats.ts'
import { gift, giftName, sp1 } from '../trace-tools.ts'
import type { BattleUnit } from '../unit.ts'

const EXHAUSTED = 'Без сил'
const HELPLESS = 'Без сил: беззащитна'

/** What she says at each step of her chant. */
const VERSES = [
  'Гори, чему положено гореть',
  'Третья строфа, она же вторая',
  'Кто не спрятался, пусть дочитает до точки',
  'Точка. Теперь громко',
]

const strength = extend(Battle, {
  /** Lies exhausted for so many of its turns. */
  collapse(u: BattleUnit, turns: number): void {
    // A fallen unit or a count of zero changes nothing, so the chant is kept as well.
    if (!alive(u) || turns <= 0) return
    // Removes the buffs of an earlier collapse first. The two below are pushed straight into the
    // list, so a second collapse would otherwise double the loss of defence.
    this.stir(u)
    u.flags.chant = 0
    u.flags.collapse = turns
    u.buffs.push({ s: 'defP', v: -TUNING.collapseDef, turns: 999, name: EXHAUSTED, debuff: true })
    u.buffs.push({ s: 'aggro', v: 1, turns: 999, name: HELPLESS, debuff: true })
    this.push({ t: 'collapse', u, on: true, v: turns })
    this.elFailed(u)
  },

  // Takes off both buffs by name and tells nobody; wake adds the event that she is up.
  stir(u: BattleUnit): void {
    u.buffs = u.buffs.filter(({ name }) => name !== EXHAUSTED && name !== HELPLESS)
  },

  /** Strength is back. */
  wake(u: BattleUnit): void {
    this.stir(u)
    this.push({ t: 'collapse', u, on: false, v: 0 })
  },
})

kit('grorax', {
  kill(battle, u, _foe, fresh) {
    const { actKind } = battle
    // One skill point for each ult, however many foes it fells: the flag is raised here and
    // lowered when the next ult begins, in act.
    if (actKind === 'ult' && !u.flags.boomSp && battle.hasBonus(u, 'a6')) {
      u.flags.boomSp = true
      sp1(battle, u, `${giftName(u, 'a6')}: +1 очко навыка`)
    }
    // Energy and the blast's bonus need a fresh kill by an ult, a fusion or a technique; the skill
    // point above does not ask whether the kill is fresh.
    if (!fresh || (actKind !== 'ult' && actKind !== 'fusion' && actKind !== 'tech')) return
    battle.gainEnergy(u, TUNING.boomKillEnergy)
    battle.boomExp = Math.min(TUNING.boomExpMax, battle.boomExp + TUNING.boomExp)
  },

  mult(battle, u, { chant }, _target, m) {
    const step = TUNING.chantDmg * battle.traceTalent(u) + coneP(u, 'manastaff', 2)
    // Only hits marked with chant grow. With a step of 0.1 and three steps chanted, a multiplier
    // of 2 becomes 2 * 1.3 = 2.6.
    return chant ? m * (1 + step * (u.flags.chant ?? 0)) : m
  },

  auto(battle, u) {
    // The chant is full at her own limit if she has one, otherwise at the common one. A full chant
    // stops the skill even when points are left.
    const full = (u.flags.chant ?? 0) >= (u.flags.chantMax ?? TUNING.chantMax)
    return { skill: !full && battle.sp >= 1, target: u }
  },

  start(battle, u) {
    // The two gifts are put on once for the whole battle, and each is tied by cond to a state, so
    // they need no removal when the state ends.
    if (battle.hasBonus(u, 'a2')) u.buffs.push({ ...gift(u, 'a2', 'critR', 0.2, 999), cond: 'chantFull' })
    if (battle.hasBonus(u, 'a4')) u.buffs.push({ ...gift(u, 'a4', 'dr', 0.3, 999), cond: 'collapse' })
    // The raised limit is kept in a flag, where both the chant effect and auto look for it.
    if (battle.eidOn(u, 6)) u.flags.chantMax = TUNING.chantMax + 1
  },

  act(_battle, { flags }, kind) {
    if (kind === 'ult') flags.boomSp = false
  },

  chantEnergy: (battle, u) => (battle.eidOn(u, 1) ? 10 : 0),
  // Only the ult passes by defence; for other kinds the answer is 0.
  ultDefIgnore: (battle, u, kind) => (kind === 'ult' && battle.eidOn(u, 2) ? 0.2 : 0),
  collapseDown: (battle, u) => (battle.eidOn(u, 4) ? 1 : 0),
})

effects({
  chant(battle, { v }, src) {
    const { flags } = src
    // Steps beyond the limit are lost: at a limit of 4, a chant of 3 with 2 more stays at 4.
    const chant = Math.min(flags.chantMax ?? TUNING.chantMax, (flags.chant ?? 0) + Number(v))
    flags.chant = chant
    // Verses are counted from zero and steps from one, so step 1 speaks the first line. A step
    // past the last verse falls back to the first.
    battle.push({ t: 'chant', u: src, v: chant, line: VERSES[chant - 1] ?? VERSES[0] })
    battle.gainEnergy(src, TUNING.chantEnergy + (battle.kitFx(src, 'chantEnergy') || 0))
  },

  collapse(battle, _f, src) {
    // The kit may shorten the collapse; if no turns remain, collapse returns at once.
    battle.collapse(src, TUNING.collapseTurns - (battle.kitFx(src, 'collapseDown') || 0))
  },
})

techniques({
  groraxTech(battle, src) {
    // The hits run inside an action of kind 'tech', one of the kinds that kill rewards.
    battle.beginAction(src, 'tech')
    for (const foe of battle.living) battle.hit(src, foe, 1.8, { e: 'fire', tough: 15, anyTough: true, kind: 'tech' })
    battle.endAction()
    // She lies down only after the action has ended, and for one turn, whatever the usual length.
    battle.collapse(src, 1)
  },
})

type Strength = typeof strength
declare module '../battle.ts' {
  interface Battle extends Strength {}
}
declare module '../events.ts' {
  interface BattleEvents {
    chant: { u: BattleUnit; v: number; line: string }
    /** Exhausted for `v` turns, or up again. */
    collapse: { u: BattleUnit; on: boolean; v: number }
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** The running blast has given its skill point. */
    boomSp?: boolean
  }
}
