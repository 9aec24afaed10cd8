// Blipefor in battle: stolen time, the shinies that it brings, the portal and the heist.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, coneP, healthiest, round3 } from '../../../battle/stats.ts'
import { setBuff } from '../../../battle/trace-tools.ts'
import { followUps } from '../../../battle/turns/after.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'
import { traceRatio } from '../../../core/trace-levels.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { applause } from '../applause.ts'
import { HEIST, SHINY } from '../titles.ts'
import { tromito } from '../tools.ts'

const numbers = tuning({
  /** Share of a turn that a theft takes, from a boss, and from one foe between two of its turns. */
  blipeforSteal: 0.15,
  blipeforStealBoss: 0.08,
  blipeforStealCap: 0.3,
  /** Damage bonus against the biggest foe. */
  blipeforBig: 0.2,
  /** Crit damage of one shiny. */
  blipeforShiny: 0.12,
  blipeforShinyMax: 3,
  blipeforHeist: 3.2,
  blipeforHeistPer: 0.4,
  /** Advance on entering the portal. */
  blipeforAway: 0.5,
  /** Share of the heist's excess damage that the next foe takes. */
  blipeforSpill: 1,
  blipeforTech: 0.25,
})

const NOTHING = 1e-6

export function setShiny(battle: Battle, u: BattleUnit, count: number): void {
  if (u.charId !== 'blipefor') return
  const { flags } = u
  const v = clamp(count, 0, flags.shinyMax ?? TUNING.blipeforShinyMax)
  const add = v - (flags.shiny ?? 0)
  flags.shiny = v
  setBuff(u, SHINY, 'critD', round3(TUNING.blipeforShiny * battle.traceTalent(u) * v))
  if (add) battle.push({ t: 'shiny', u, v, add })
}

/** Moves a share of a turn from a foe to the thief. Returns how much there was to take. */
export function stealTime(battle: Battle, u: BattleUnit, from: BattleUnit, amount = TUNING.blipeforSteal): number {
  if (!alive(from)) return 0
  const stolen = from.flags.stolen ?? 0
  const wanted = from.data.boss ? (amount * TUNING.blipeforStealBoss) / TUNING.blipeforSteal : amount
  const v = Math.min(wanted, TUNING.blipeforStealCap - stolen)
  if (v <= NOTHING) {
    battle.push({ t: 'status', u: from, text: 'Больше не украсть', debuff: true })
    return 0
  }
  from.flags.stolen = stolen + v
  battle.delay(from, v)
  if (alive(u)) battle.hasten(u, v)
  battle.push({ t: 'steal', u, from, v, text: `−${Math.round(v * 100)}% хода` })
  setShiny(battle, u, (u.flags.shiny ?? 0) + 1)
  return v
}

/** She steps out of the portal behind the biggest foe. */
export function blipeforReturn(battle: Battle, u: BattleUnit): void {
  u.flags.away = undefined
  battle.push({ t: 'back', u })
  const foe = healthiest(battle)
  if (!foe) return
  battle.beginAction(u, 'ult')
  battle.push({ t: 'act', u, name: HEIST, kind: 'follow', fid: 'heist', heist: true })
  heist(battle, u, foe)
  setShiny(battle, u, battle.sum('heistKeep', u))
  battle.endAction()
  if (!battle.over) applause(battle, u)
  battle.cleanup()
  if (!battle.over) followUps(battle)
}

function heist(battle: Battle, u: BattleUnit, foe: BattleUnit): void {
  const m = (TUNING.blipeforHeist + TUNING.blipeforHeistPer * (u.flags.shiny ?? 0)) * (battle.ask('heistM', u) || 1)
  const defIgnore = battle.sum('heistDef', u) + coneP(u, 'dusaithletter', 3)
  const worth = foe.hp + foe.shield
  const dealt = battle.hit(u, foe, m, { kind: 'ult', e: 'imag', tough: 30, alwaysCrit: true, defIgnore, label: HEIST })
  const next = foe.dead && dealt > worth && healthiest(battle)
  if (next) battle.hit(u, next, 0, { raw: (dealt - worth) * TUNING.blipeforSpill, kind: 'ult', e: 'imag', label: 'Сдача' })
}

kit('blipefor', {
  start(battle, u) {
    if (battle.eidOn(u, 4)) u.flags.shinyMax = TUNING.blipeforShinyMax + 1
  },

  dmg(battle, u, foe, { kind, label }) {
    let bonus = foe === healthiest(battle) ? TUNING.blipeforBig * battle.traceTalent(u) : 0
    if (kind === 'skill' && battle.eidOn(u, 1)) bonus += 0.3
    if (label === HEIST && battle.eidOn(u, 6)) bonus += 0.4
    return bonus
  },

  crit: (battle, u, foe) => (battle.hasBonus(u, 'a4') && foe === healthiest(battle) ? 0.15 : 0),
  heistM: (_battle, { tr }) => (tr ? traceRatio('ult', tr.ult) : 1),
  heistKeep: (battle, u) => (battle.hasBonus(u, 'a2') ? 1 : 0),
  heistDef: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.2 : 0),
  portalUp: (battle, u) => (battle.eidOn(u, 2) ? 0.2 : 0),
  cheer: () => 'Зал проверяет карманы и хлопает!',

  autoTarget(battle, _u, foes) {
    return foes.some(({ data }) => data.boss || data.elite) ? (healthiest(battle) ?? undefined) : undefined
  },
  auto: (battle, _u, _hurt, target) => ({ skill: battle.sp >= 1, target }),
})

effects({
  blipeforSteal(battle, { v }, src, { targets: { main } }) {
    if (main) stealTime(battle, src, main, v === undefined ? undefined : Number(v))
  },

  portal(battle, _f, _src, { actor: u }) {
    const { flags } = u
    flags.away = 'portal'
    flags.pendingAdvance = (flags.pendingAdvance ?? 0) + TUNING.blipeforAway + battle.sum('portalUp', u)
    battle.push({ t: 'away', u, text: 'В другом измерении' })
  },

  shiny(battle, { v }) {
    const u = battle.ally('blipefor')
    if (u) setShiny(battle, u, (u.flags.shiny ?? 0) + Number(v))
  },
})

techniques({
  blipeforTech(battle, src) {
    setShiny(battle, src, 2)
    battle.advance(src, TUNING.blipeforTech)
  },
})

tromito({
  held(battle, u) {
    if (u.flags.away !== 'portal') return undefined
    blipeforReturn(battle, u)
    return battle.over ? 'dead' : undefined
  },

  // A foe that has had its turn has time to lose again.
  foeTurn(_battle, foe) {
    if (foe.flags.stolen) foe.flags.stolen = 0
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Steals `v` of a turn from the main target; sends the actor into the portal; gives Blipefor `v` shinies. */
    blipeforSteal: true
    portal: true
    shiny: true
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** `v` is the new count, `add` the change. */
    shiny: { u: BattleUnit; v: number; add: number }
    steal: { u: BattleUnit; from: BattleUnit; v: number; text: string }
    away: { u: BattleUnit; text: string }
    back: { u: BattleUnit }
  }
  interface ActMarks {
    heist?: boolean
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the advance that the portal gives. */
    portalUp(): number
    /** The heist: what its multiplier is multiplied by, the defence that it ignores, the shinies that it leaves. */
    heistM(): number
    heistDef(): number
    heistKeep(): number
  }
}
declare module '../../../battle/unit.ts' {
  interface Retreats {
    portal: true
  }
  interface UnitFlags {
    shiny?: number
    shinyMax?: number
    /** Share of a turn that was stolen from this foe since its last one. */
    stolen?: number
  }
}
