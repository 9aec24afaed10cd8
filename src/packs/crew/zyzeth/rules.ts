// Zyzeth: frost for her, a flame of ice on whoever she strikes, and a blade that spends the frost.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { receivers } from '../../../battle/abilities/abilities.ts'
import type { Battle } from '../../../battle/battle.ts'
import { unitFields } from '../../../battle/fields.ts'
import { disorder } from '../../../battle/foes/anomalies.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { alive, atkOf, sv } from '../../../battle/stats.ts'
import { gift, giftName } from '../../../battle/trace-tools.ts'
import { traceAb } from '../../../battle/traces.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'

const numbers = tuning({
  frostMax: 6,
  icefireMax: 3,
  frostbiteDmg: 0.8,
  frostburnBurst: 1.2,
  frostburnTough: 0.3,
  zyzethVsBurn: 0.25,
})

/** Frost that one charge level takes. */
const COST = 2
/** What frostbite leaves on a foe. */
const FROSTBURN = 'Ледяной ожог'

unitFields({ frostbite: null })

function melt(foe: BattleUnit): void {
  foe.frostbite = null
  foe.buffs = foe.buffs.filter(({ name }) => name !== FROSTBURN)
}

/** Feeds the flame of ice on a foe. The last step turns it into frostbite. */
function icefire(battle: Battle, src: BattleUnit, foe: BattleUnit): void {
  if (!alive(foe) || foe.side !== 'enemy' || foe.frostbite) return
  const v = (foe.flags.icefire ?? 0) + (battle.ask('icefireN', src) || 1)
  const full = v >= TUNING.icefireMax
  foe.flags.icefire = full ? 0 : v
  battle.push({ t: 'icefire', u: foe, v: foe.flags.icefire })
  if (full) frostbite(battle, src, foe)
}

function frostbite(battle: Battle, src: BattleUnit, foe: BattleUnit): void {
  disorder(battle, src, foe, 'frostbite')
  if (!alive(foe)) return
  const talent = src.charId === 'zyzeth' ? battle.traceTalent(src) : 1
  foe.frostbite = { dmg: atkOf(src) * TUNING.frostbiteDmg * talent, turns: 2, src }
  battle.push({ t: 'status', u: foe, text: 'Обморожение', debuff: true })
  const m = TUNING.frostburnBurst * talent * (1 + battle.sum('burstUp', src))
  battle.hit(src, foe, m, { e: 'ice', isDot: true, label: 'Обморожение' })
  if (!alive(foe)) return
  battle.addBuff(foe, { s: 'toughIn', v: TUNING.frostburnTough, turns: 2, name: FROSTBURN, debuff: true, src })
  if (src.flags.fbAct === battle.actSerial) return
  src.flags.fbAct = battle.actSerial
  gainFrost(battle, src, 1)
}

/** How many charge levels of its basic attack a hero can pay for. */
export function chargeLevels({ kit, flags }: BattleUnit): number {
  return Math.min(kit.charged?.length ?? 0, Math.floor((flags.frost ?? 0) / COST))
}

/** Chooses the charge of the next basic attack; 0 for none. */
export function setCharge(u: BattleUnit, level: number): void {
  u.flags.chargeLv = clamp(Math.floor(level) || 0, 0, chargeLevels(u))
}

export function gainFrost(battle: Battle, u: BattleUnit, add: number): void {
  u.flags.frost = clamp((u.flags.frost ?? 0) + add, 0, TUNING.frostMax)
  battle.push({ t: 'frost', u, v: u.flags.frost, add })
}

kit('zyzeth', {
  /** A colleague who also sees to anomalies makes her blade stronger. */
  enter(battle, u) {
    const joins = (ally: BattleUnit) =>
      ally !== u && (ally.charId === 'gladryn' || ally.path === 'bive' || ally.path === 'zebrath')
    if (!battle.hasBonus(u, 'a2') || !battle.allies.some(joins)) return
    battle.addBuff(u, { s: 'zyzethP', v: 0.3, turns: 999, name: giftName(u, 'a2'), perm: true }, true)
  },

  ability(_, u, kind) {
    const level = Math.min(u.flags.chargeLv ?? 0, chargeLevels(u))
    const ab = kind === 'basic' && level > 0 ? u.kit.charged?.[level - 1] : undefined
    return ab && { ab, kind: 'enhanced' }
  },

  paid(battle, u, { ab: { lv = 0 }, kind }) {
    u.flags.chargeLv = 0
    if (kind !== 'enhanced') return
    u.flags.zyzethLv = lv
    gainFrost(battle, u, -COST * lv)
  },

  /** Talking ends the turn without a blow. */
  turnOver(_battle, { flags }) {
    flags.chargeLv = 0
  },

  struckFoe(battle, u, foe, { e = u.elem }) {
    if (e === 'ice') icefire(battle, u, foe)
  },

  auto(battle, u, _hurt, target) {
    const levels = chargeLevels(u)
    if (levels >= 3 || (levels && target.buffs.some(({ name }) => name === FROSTBURN))) {
      setCharge(u, levels)
      return battle.act('basic', target) || undefined
    }
    return { skill: battle.sp >= 1 }
  },

  icefireN: (battle, u) => (battle.eidOn(u, 4) ? 2 : 0),
  burstUp: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.3 : 0),

  /** Anomalies have burst: the first of several Zyzeths gains from it. */
  chaos(battle, u) {
    if (battle.ally('zyzeth') !== u) return
    if (battle.hasBonus(u, 'a2')) gainFrost(battle, u, 2)
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 5)
  },

  act(battle, u, kind, { main }) {
    const { flags } = u
    if (kind === 'basic' && battle.eidOn(u, 2)) gainFrost(battle, u, 1)
    if (kind !== 'enhanced') return
    if (flags.zyzethLv === 3 && main?.frostbite && battle.eidOn(u, 1)) {
      melt(main)
      for (const ally of battle.livingAllies) battle.addBuff(ally, gift(u, 1, 'breakEff', 0.2, 2), true)
    }
    const foes = battle.living
    const first = u.kit.charged?.[0]
    if (!first || flags.polar || (flags.frost ?? 0) < COST || !foes.length || !battle.eidOn(u, 6)) return
    flags.polar = true
    gainFrost(battle, u, -COST)
    const { m = 0, tough } = traceAb(u, first, 'enhanced').fx[0]
    battle.push({ t: 'act', u, name: giftName(u, 6), kind: 'follow' })
    const foe = alive(main) ? main : battle.rng.pick(foes)
    battle.hit(u, foe, m, { e: 'ice', kind: 'enhanced', charged: true, tough })
    flags.polar = false
  },

  chaosOn: () => true,

  aimed(_battle, _u, { charged }, o) {
    if (charged) o.charged = true
  },

  dmg(_battle, u, foe, { charged }) {
    if (!charged) return 0
    return sv(u, 'zyzethP') + (foe.buffs.some(({ name }) => name === FROSTBURN) ? TUNING.zyzethVsBurn : 0)
  },
})

effects({
  frost(battle, f, _src, { actor, targets }) {
    for (const u of receivers(battle, f, actor, targets)) gainFrost(battle, u, Number(f.v))
  },
})

techniques({
  zyzethTech(battle, src) {
    gainFrost(battle, src, 3)
    for (const foe of battle.living) icefire(battle, src, foe)
  },
})

always({
  ticked(_battle, u) {
    if (u.frostbite && --u.frostbite.turns <= 0) u.frostbite = null
  },

  anomalies(_battle, foe, list) {
    if (foe.frostbite) list.push({ kind: 'frostbite', e: 'ice', dmg: foe.frostbite.dmg, end: () => melt(foe) })
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    frost: { u: BattleUnit; v: number; add: number }
    icefire: { u: BattleUnit; v: number }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    frost?: number
    /** The charge chosen for the next attack, and that of the last one. */
    chargeLv?: number
    zyzethLv?: number
    /** Action in which a frostbite last gave frost. */
    fbAct?: number
    /** The blow that a charged attack brings along is being struck. */
    polar?: boolean
    /** Steps of the flame on a foe. */
    icefire?: number
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    zyzethP: true
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Gains `v` frost. */
    frost: true
  }
  interface AbilityEffect {
    /** The hit counts as a charged one. */
    charged?: boolean
  }
}
declare module '../../../battle/hit-options.ts' {
  interface HitOptions {
    charged?: boolean
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Steps of the flame for a blow; share added to the frostbite's hit. */
    icefireN(): number
    burstUp(): number
  }
}
declare module '../../../battle/fields.ts' {
  interface UnitFields {
    frostbite: { dmg: number; turns: number; src: BattleUnit } | null
  }
}
declare module '../../../battle/foes/anomalies.ts' {
  interface AnomalyKinds {
    frostbite: true
  }
}
