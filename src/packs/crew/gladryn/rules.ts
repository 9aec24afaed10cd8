// Gladryn: two stances, strong attacks between them, and old anomalies that burst.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { anomalies, burstBonus, burstOf } from '../../../battle/foes/anomalies.ts'
import type { ActionKind, HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, atkOf, round3 } from '../../../battle/stats.ts'
import { gift, giftName, lands, setBuff } from '../../../battle/trace-tools.ts'
import { traceAb } from '../../../battle/traces.ts'
import type { BattleBuff, BattleUnit, NewBuff } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import type { Stat } from '../../../core/content/stats.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'

/**
 * The share of the burst that a polarity deals. With a burst of 1000 and m of 1.6 it comes to 1000
 * * 0.3 * 1.6 = 480, before burstBonus.
 */
const numbers = tuning({
  polarityMult: 0.3,
})

type Stance = 'jo' | 'ka'

/** What each stance strengthens. */
const STANCES: Record<Stance, { s: Stat; v: number; name: string }> = {
  jo: { s: 'elecP', v: 0.2, name: 'Растущая луна' },
  ka: { s: 'chaosP', v: 0.4, name: 'Тёмная луна' },
}

/**
 * The lingering buff needs a name of its own, since otherStance finds the buffs to remove by name
 * and must tell a full stance from its echo.
 */
const echoOf = (stance: Stance): string => `${STANCES[stance].name}: эхо`

function clarity(battle: Battle, u: BattleUnit, n: number): void {
  u.flags.clarity = n
  battle.push({ t: 'status', u, text: `Ясность ${n}` })
}

/** Shows the weak spots of a foe. */
function expose(battle: Battle, u: BattleUnit, foe: BattleUnit): void {
  battle.addBuff(foe, { debuff: true, ...gift(u, 4, 'defDown', 0.15, 2) }, true)
}

/**
 * Both the real effect and the preview take their numbers from here, so the two can't drift apart.
 * A dead foe or one without anomalies gives undefined, and the callers then skip the hit.
 */
function polarityOf(battle: Battle, src: BattleUnit, foe: BattleUnit, m: number): HitOptions | undefined {
  const old = alive(foe) ? anomalies(battle, foe) : []
  if (!old.length) return undefined
  const { dmg, e } = burstOf(old)
  return { fixed: dmg * TUNING.polarityMult * m * burstBonus(battle, src), e, isDot: true, label: 'Полярность' }
}

/** The buff of a stance. */
function stanceBuff(battle: Battle, u: BattleUnit, stance: Stance, turns = 999, name = STANCES[stance].name): NewBuff {
  const { s, v } = STANCES[stance]
  // The trace level scales the bonus, and rounding trims the tail of the product: at a factor of
  // 1.1 the 0.2 becomes 0.22.
  return { s, v: round3(v * battle.traceTalent(u)), turns, name }
}

/** Her other stance, and what she feels once she has turned to it: the old one for a turn more. */
function otherStance(battle: Battle, u: BattleUnit): { stance: Stance; gone: BattleBuff[]; felt: NewBuff[] } {
  const old = u.flags.stance ?? 'jo'
  const stance = old === 'jo' ? 'ka' : 'jo'
  // Turning from jo to ka removes the full 'Растущая луна' and a leftover echo of 'Тёмная луна',
  // then gives the full 'Тёмная луна' and a one-turn echo of 'Растущая луна'. Dropping the echo of
  // the stance she enters keeps its bonus from counting twice.
  return {
    stance,
    gone: u.buffs.filter(({ name }) => name === STANCES[old].name || name === echoOf(stance)),
    felt: [stanceBuff(battle, u, stance), stanceBuff(battle, u, old, 1, echoOf(old))],
  }
}

function switchStance(battle: Battle, u: BattleUnit): void {
  // This has to run before the flag changes, because otherStance works out the new stance from the
  // old flag. The hooks are told last, so they see the new flag and buffs.
  const { stance, gone, felt } = otherStance(battle, u)
  const { name } = STANCES[stance]
  u.flags.stance = stance
  u.buffs = u.buffs.filter((buff) => !gone.includes(buff))
  for (const buff of felt) battle.addBuff(u, buff, true)
  battle.push({ t: 'stance', u, stance, text: name })
  battle.tell('stanced', u, stance)
}

/** Anomalies deal part of what they have left, and stay. */
function polarity(battle: Battle, src: BattleUnit, foe: BattleUnit, m: number): void {
  const o = polarityOf(battle, src, foe, m)
  if (o) battle.hit(src, foe, 0, o)
}

kit('gladryn', {
  enter(battle, u) {
    u.flags.stance = 'jo'
    battle.addBuff(u, stanceBuff(battle, u, 'jo'), true)
  },

  ability(_battle, { kit, flags }, kind) {
    // A stored strong attack replaces the basic one and changes its kind to 'enhanced', which is
    // what paid looks for when it takes one off the count.
    return kind === 'basic' && flags.shinra && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  paid(_battle, { flags }, { kind }) {
    if (kind === 'enhanced' && flags.shinra) flags.shinra--
  },

  auto(battle) {
    // With an anomaly on the field one skill point is enough for the skill, as there is something
    // to burst. Otherwise she holds back until there are two.
    return { skill: battle.sp >= (battle.living.some((foe) => anomalies(battle, foe).length) ? 1 : 2) }
  },

  stanced(battle, u) {
    if (battle.hasBonus(u, 'a6')) battle.gainEnergy(u, 5)
    // She is herself of this path and element, so without ally !== u the condition would be met
    // even when she stands alone.
    const kindred = battle.allies.some((ally) => ally !== u && (ally.path === 'zebrath' || ally.elem === 'elec'))
    if (kindred && battle.hasBonus(u, 'a2')) u.flags.gessou = true
  },

  shinraUp: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),
  // The result is a share added to the burst: at eidolon 2 the skill goes from 1 to 1.5, and the
  // ultimate stays at its 1.6.
  polarityUp: (battle, u, kind) => (kind === 'skill' && battle.eidOn(u, 2) ? 0.5 : 0),

  allyAnomaly(battle, u) {
    if (battle.eidOn(u, 1)) clarity(battle, u, (u.flags.clarity ?? 0) + 1)
  },

  guard(battle, u) {
    // Returning true reports the hit as cancelled, and each cancelled hit costs one Clarity. An
    // unset or zero count lets the hit through.
    if (!u.flags.clarity) return false
    u.flags.clarity--
    battle.push({ t: 'status', u, text: 'Ясность: удар отменён' })
    return true
  },

  dotTick(battle, u, foe) {
    if (battle.eidOn(u, 4)) expose(battle, u, foe)
  },

  dmg(battle, u, foe, { kind }) {
    // The mark has to come from this very unit, so one left by another source gives her nothing.
    const moonlit = battle.hasBonus(u, 'a4') && foe.buffs.some(({ s, src }) => s === 'moonlit' && src === u) ? 0.2 : 0
    // The two bonuses add up: a skill against a marked foe at eidolon 6, with strong attacks in
    // store, gets 0.2 + 0.2 = 0.4.
    return moonlit + (kind === 'skill' && u.flags.shinra && battle.eidOn(u, 6) ? 0.2 : 0)
  },

  act(battle, u, kind, { main, adj }) {
    // The value is set anew at each action, so it drops to 0 once no strong attacks remain.
    if (battle.eidOn(u, 6)) setBuff(u, giftName(u, 6), 'atkP', u.flags.shinra ? 0.15 : 0)
    if (kind === 'skill' && battle.hasBonus(u, 'a4')) {
      const moonlit = { debuff: true, ...gift(u, 'a4', 'moonlit', 0, 2) }
      for (const foe of [main, ...adj]) if (alive(foe)) battle.addBuff(foe, moonlit, true)
    }
    if ((kind === 'skill' || kind === 'ult') && battle.eidOn(u, 4)) {
      // This goes through the living foes with anomalies, whether or not the action hit them.
      for (const foe of battle.living) if (anomalies(battle, foe).length) expose(battle, u, foe)
    }
    if ((kind !== 'basic' && kind !== 'enhanced') || !u.flags.gessou || !alive(main)) return
    // The flag is spent before the roll, so a Shock that fails to land still uses it up. If the
    // main target is already dead, the return above keeps the flag for a later attack.
    u.flags.gessou = false
    // The strength is read from the skill's own dot after its trace levels, so this Shock grows
    // along with the skill. The 0.6 serves when no dot is found.
    const m = traceAb(u, u.kit.skill, 'skill').fx.find(({ k }) => k === 'dot')?.m ?? 0.6
    if (lands(battle, u, main, 1)) battle.addDot(u, main, 'shock', atkOf(u) * m, 2)
  },

  chaosOn: () => true,
})

const strengthOf = (battle: Battle, { m = 1 }: AbilityEffect, src: BattleUnit, kind: ActionKind): number =>
  m * (1 + battle.sum('polarityUp', src, kind))

effects({
  polarity(battle, f, src, { kind, targets: { main, all } }) {
    // With a main target the burst leaves the neighbours alone; without one it goes through all
    // targets, one by one.
    for (const foe of main ? [main] : all) polarity(battle, src, foe, strengthOf(battle, f, src, kind))
  },

  stance: (battle, _f, src) => switchStance(battle, src),

  shinra(battle, { v }, src) {
    // The count is replaced, not added to: two skills in a row leave 2 strong attacks, not 4, or 3
    // at eidolon 6.
    src.flags.shinra = Number(v) + battle.sum('shinraUp', src)
  },
})

previews({
  // Buffs are lent and stripped through the preview's own helpers, and the stance flag stays as it
  // is, so looking at a forecast doesn't turn her stance.
  stance(battle, _f, src, { lend, strip }) {
    const { gone, felt } = otherStance(battle, src)
    strip(src, gone)
    for (const buff of felt) lend(src, buff)
  },

  polarity(battle, f, src, { action: { kind, targets }, add }) {
    for (const foe of targets.main ? [targets.main] : targets.all) {
      const o = polarityOf(battle, src, foe, strengthOf(battle, f, src, kind))
      if (o) add(src, foe, 0, o)
    }
  },
})

techniques({
  gladrynTech(battle, src) {
    // No chance is rolled here, unlike the Shock after a change of stance, which has to pass
    // lands.
    for (const foe of battle.living) battle.addDot(src, foe, 'shock', atkOf(src) * 0.6, 2)
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    stance: { u: BattleUnit; stance: Stance; text: string }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    stance?: Stance
    /** Blows that she will see coming. */
    clarity?: number
    /** Her next basic attack brings a shock. */
    gessou?: boolean
    /** Strong attacks left. */
    shinra?: number
  }
}
/**
 * The mark is a stat in name alone: its buff carries the value 0, and the dmg hook looks for its
 * presence and adds the 20% itself.
 */
declare module '../../../core/content/stats.ts' {
  interface Stats {
    moonlit: true
  }
}
/**
 * An interface can't extend a typeof expression directly, so the alias stands between. Through it
 * a number added to the tuning call above gets its type in TUNING too.
 */
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Bursts `m` of the anomalies on the foes hit, turns to her other stance, gains `v` strong attacks. */
    polarity: true
    stance: true
    shinra: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** She has turned to this stance. */
    stanced(stance: string): void
    /** Strong attacks more; added to the burst of anomalies, in shares of it. */
    shinraUp(): number
    polarityUp(kind: ActionKind): number
  }
}
