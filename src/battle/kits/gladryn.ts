// Gladryn: two stances, strong attacks between them, and old anomalies that burst.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { effects, kit, techniques } from '../kit.ts'
import { atkOf, round3 } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

type Stance = 'jo' | 'ka'

/** What each stance strengthens. */
const STANCES: Record<Stance, { s: string; v: number; name: string }> = {
  jo: { s: 'elecP', v: 0.2, name: 'Растущая луна' },
  ka: { s: 'chaosP', v: 0.4, name: 'Тёмная луна' },
}

/**
 * The echo has a name of its own, so that it can be told from the full buff of the same stance.
 */
const echoOf = (stance: Stance): string => `${STANCES[stance].name}: эхо`

const stances = extend(Battle, {
  /** The buff of a stance. */
  takeStance(u: BattleUnit, stance: Stance, turns: number, name = STANCES[stance].name): void {
    const { s, v } = STANCES[stance]
    // The stance's value grows with the talent: at a factor of 1.1, 'jo' gives 0.22 and 'ka' 0.44.
    this.addBuff(u, { s, v: round3(v * this.traceTalent(u)), turns, name }, true)
  },

  /** Turns to the other stance. The old one is felt for a turn more. */
  switchStance(u: BattleUnit): void {
    const old = u.flags.stance ?? 'jo'
    const stance = old === 'jo' ? 'ka' : 'jo'
    const { name } = STANCES[stance]
    u.flags.stance = stance
    // Takes off the full buff of the stance she leaves and any echo of the one she enters;
    // otherwise that echo would count beside the full buff added next.
    u.buffs = u.buffs.filter((buff) => buff.name !== STANCES[old].name && buff.name !== echoOf(stance))
    this.takeStance(u, stance, 999)
    // From 'jo' to 'ka' she now has 'ka' for 999 turns and the echo of 'jo', at its full value,
    // for one.
    this.takeStance(u, old, 1, echoOf(old))
    this.push({ t: 'stance', u, stance, text: name })
    this.kitFx(u, 'stanced', stance)
  },
})

kit('gladryn', {
  // Sets the flag and the buff together: switchStance takes the old stance from the flag and
  // removes the buff that belongs to it.
  maiskaizoStart(battle, u) {
    u.flags.stance = 'jo'
    battle.takeStance(u, 'jo', 999)
  },

  ability(_battle, { kit, flags }, kind) {
    // While strong attacks are left, the basic attack turns into the enhanced one; pay then takes
    // one off for each that is used.
    return kind === 'basic' && flags.shinra && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  pay(_battle, { flags }, { kind }) {
    if (kind === 'enhanced' && flags.shinra) flags.shinra--
  },

  auto(battle) {
    // One skill point is enough if some living foe carries an anomaly; otherwise two are needed.
    return { skill: battle.sp >= (battle.living.some((foe) => battle.anomalies(foe).length) ? 1 : 2) }
  },
})

effects({
  polarity(battle, { m = 1 }, src, { kind, targets: { main, all } }) {
    // The kit's answer is a share on top: m of 0.6 and an answer of 0.5 make 0.9.
    const strength = m * (1 + (battle.kitFx(src, 'polarityUp', kind) || 0))
    // With a main target only that foe is affected, without one every foe in the set.
    for (const foe of main ? [main] : all) battle.polarity(src, foe, strength)
  },

  stance: (battle, _f, src) => battle.switchStance(src),

  shinra(battle, { v }, src) {
    // The count is set and not added to, so strong attacks left from before are not carried over.
    src.flags.shinra = Number(v) + (battle.kitFx(src, 'shinraUp') || 0)
  },
})

techniques({
  gladrynTech(battle, src) {
    for (const foe of battle.living) battle.addDot(src, foe, 'shock', atkOf(src) * 0.6, 2)
  },
})

type Stances = typeof stances
declare module '../battle.ts' {
  interface Battle extends Stances {}
}
declare module '../events.ts' {
  interface BattleEvents {
    stance: { u: BattleUnit; stance: Stance; text: string }
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    stance?: Stance
    /** Strong attacks left. */
    shinra?: number
  }
}
