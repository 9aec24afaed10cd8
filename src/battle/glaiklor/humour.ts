// Humour: the points that the party gathers and that bring Plolok, and the hits that he leaves with its heroes.
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import { battleFields } from '../fields.ts'
import { alive, spdOf } from '../stats.ts'
import { ultReady } from '../turns/commands.ts'
import { type BattleUnit, makeSummon } from '../unit.ts'
import { isGlaiklor, PINK } from './formulas.ts'
import { glaiklor } from './party.ts'

/** What the party has in common. It exists from the first point on. */
export interface GlaiklorState {
  punch: number
  /** Points that failures have brought since Plolok's last turn of his own, and the last failure that counted. */
  fails: number
  lastFail: string
  /** Damage that the heroes deal in Plolok's turn, while it runs. */
  tally: number | null
  /** What Plolok's next turn counts in place of the points. */
  forced: number | null
}

battleFields(() => ({ glaiklor: undefined, glaiklorActor: null }))

const stateWith = (punch: number): GlaiklorState => ({ punch, fails: 0, lastFail: '', tally: null, forced: null })

/** The record of the party, made when there is none. */
export function glaiklorState(battle: Battle): GlaiklorState {
  battle.glaiklor ??= stateWith(0)
  return battle.glaiklor
}

export function addBanger(battle: Battle, u: BattleUnit, add: number): void {
  if (!alive(u) || !(add > 0)) return
  u.flags.banger = [...(u.flags.banger ?? []), { v: add, t: TUNING.bangerTurns }]
  battle.push({ t: 'banger', u, v: bangerOf(u), add })
}

/** Something has gone wrong for `u`. True when that is funny: once an action for each, and not too often. */
export function isFunny(battle: Battle, u: BattleUnit | null, why?: string): boolean {
  const { glaiklor: el } = battle
  const [hero] = glaiklorHeroes(battle)
  const key = `${u?.key || u?.id || ''}|${battle.actN}`
  if (!el || !hero || el.lastFail === key || el.fails + TUNING.mishapHumour > TUNING.mishapHumourMax) return false
  el.lastFail = key
  el.fails += TUNING.mishapHumour
  gainPunch(battle, TUNING.mishapHumour, u)
  if (why) battle.push({ t: 'status', u: hero, text: `Юмор: ${why}`, col: PINK })
  return true
}

export function punchOf(battle: Battle): number {
  return battle.glaiklor?.punch ?? 0
}

/** The living heroes of the Path. */
export function glaiklorHeroes(battle: Battle): BattleUnit[] {
  return battle.livingAllies.filter(isGlaiklor)
}

/** The strength of the hits that a hero holds. */
export function bangerOf({ flags }: BattleUnit): number {
  return (flags.banger ?? []).reduce((sum, { v }) => sum + v, 0)
}

export function plolokUnit(battle: Battle): BattleUnit | null {
  return battle.summons.find((u) => u.id === 'plolok' && alive(u)) ?? null
}

/** The faster the heroes of the Path, the sooner he is back. */
export function plolokSpd(battle: Battle): number {
  const speeds = glaiklorHeroes(battle)
    .map(spdOf)
    .sort((a, b) => b - a)
  return TUNING.plolokSpdDiv.reduce((sum, part, i) => sum + (speeds[i] ?? 0) / part, TUNING.plolokSpdBase)
}

/** Brings Plolok when there is humour and he is not here yet. */
export function plolokEnsure(battle: Battle): void {
  if (punchOf(battle) <= 0 || plolokUnit(battle)) return
  const [lead = battle.livingAllies[0] ?? battle.allies[0]] = glaiklorHeroes(battle)
  const spd = plolokSpd(battle)
  const u = makeSummon('plolok', null, spd, {
    name: 'Плолок',
    lvl: lead?.lvl ?? 1,
    elem: 'quant',
    path: 'glaiklor',
    base: { spd, critR: 0, critD: 0.5 },
    av: TUNING.avBase / spd,
  })
  battle.summons.push(u)
  battle.push({ t: 'plolok', u, on: true })
  battle.push(battle.orderSnap(battle.current))
}

/** Adds humour and sees to it that Plolok is on his way. `quiet`: the screen only counts it. */
export function gainPunch(battle: Battle, n: number, src: BattleUnit | null = null, quiet = false): void {
  if (!(n > 0) || battle.over) return
  const el = glaiklorState(battle)
  el.punch += n
  battle.push({ t: 'punch', v: el.punch, add: n, src, quiet })
  plolokEnsure(battle)
}

glaiklor({
  /** Points that were given before stay. */
  ready(battle) {
    battle.glaiklor = stateWith(punchOf(battle))
    const v = TUNING.bangerStart
    for (const u of battle.allies.filter(isGlaiklor)) {
      u.flags.banger = [{ v, t: TUNING.bangerTurns }]
      battle.push({ t: 'banger', u, v })
    }
    gainPunch(battle, TUNING.punchPerHero * glaiklorHeroes(battle).length, null, true)
  },

  /** Whoever entered fallen brings its points when it gets up. */
  back(battle, u) {
    if (isGlaiklor(u) && !u.flags.stood) gainPunch(battle, TUNING.punchPerHero, null, true)
  },

  funny: isFunny,

  /** The hits that the hero holds age. */
  ends(battle, u) {
    if (!isGlaiklor(u)) return
    const { flags } = u
    if (ultReady(battle, u)) flags.ultHeld = (flags.ultHeld ?? 0) + 1
    if (!flags.banger?.length) return
    const before = bangerOf(u)
    flags.banger = flags.banger.map(({ v, t }) => ({ v, t: t - 1 })).filter(({ t }) => t > 0)
    const v = bangerOf(u)
    if (v !== before) battle.push({ t: 'banger', u, v, add: v - before })
  },
})

declare module '../fields.ts' {
  interface BattleFields {
    glaiklor: GlaiklorState | undefined
    /** Whose Glaiklor skill runs. */
    glaiklorActor: BattleUnit | null
  }
}
declare module '../events.ts' {
  interface BattleEvents {
    /** The humour of the party, and what it has changed by. */
    punch: { v: number; add: number; src?: BattleUnit | null; quiet?: boolean }
    /** The hits that `u` holds. */
    banger: { u: BattleUnit; v: number; add?: number }
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Hits: their strength and the own turns that they last. */
    banger?: readonly { v: number; t: number }[]
    /** Turns that have ended with the ultimate ready since it was last used. */
    ultHeld?: number
  }
}
