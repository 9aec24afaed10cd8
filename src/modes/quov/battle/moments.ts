// Where the run's blessings and curios take part in a battle.

import { onZero } from '../../../battle/abilities/defeat.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { joins } from '../../../battle/moments.ts'
import { alive, atkOf, round3 } from '../../../battle/stats.ts'
import { type BattleBuff, type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { TUN, val } from '../tables.ts'
import { CRIT, compile, DECAY, GRIT, type QuovTableEntry } from './table.ts'

type U = BattleUnit

/** What the blessings and curios hear of, and what each moment tells. */
export interface BlessMoments {
  start: object
  turn: { u: U }
  turnEnd: { u: U }
  act: { u: U; kind: ActionKind; hits: readonly U[] }
  follow: { u: U; hits: readonly U[] }
  heal: { u: U; amt: number; src: U | null }
  healGive: { src: U; u: U; amt: number }
  freeze: { src: U; tgt: U }
  break: { src: U; tgt: U; e: ElementId; dmg: number }
  kill: { src: U; tgt: U }
  hurt: { u: U; src: U; lost: number; shieldBefore: number }
  dot: { tgt: U; src: U }
  /** An ally has fallen below half of its health, for the first time in this battle. */
  low: { u: U }
}

/** A moment and what it tells. Testing the first narrows the second. */
type Told = { [M in keyof BlessMoments]: [moment: M, ctx: BlessMoments[M]] }[keyof BlessMoments]

/** What the moments tell. Each tells some of it. */
export type BlessContext = Partial<
  Pick<BlessMoments['hurt'], 'lost' | 'shieldBefore'> &
    Pick<BlessMoments['break'], 'e' | 'dmg'> &
    Pick<BlessMoments['act'], 'kind' | 'hits'> & { u: U; src: U | null; tgt: U; amt: number }
>

const lasting = ({ f, lvl, name }: QuovTableEntry): BattleBuff =>
  makeBuff({ s: f.s ?? 'atkP', v: val(f.v ?? 0, lvl), turns: 999, name, cond: f.cond, perm: true })

/** Puts buffs that last the whole battle in the place of those of the same name. */
function renew(u: U, name: string, stats: readonly (readonly [BattleBuff['s'], number])[]): void {
  u.buffs = u.buffs.filter((buff) => buff.name !== name)
  for (const [s, v] of stats) if (v) u.buffs.push(makeBuff({ s, v: round3(v), turns: 999, name, perm: true }))
}

battleFields(() => ({ quov: null, quovBusy: false }))

/** Whether an effect of this name may act on a unit: it does so once for each turn served. */
export function quovOnce(battle: Battle, { flags }: U, name: string): boolean {
  if (flags[`once_${name}`] === battle.round) return false
  flags[`once_${name}`] = battle.round
  return true
}

export function addGrit(u: U, n: number): void {
  if (!alive(u)) return
  const grit = Math.min(GRIT.most, (u.flags.grit ?? 0) + n)
  u.flags.grit = grit
  renew(u, GRIT.name, [
    ['atkP', GRIT.each * grit],
    ['defP', GRIT.each * grit],
  ])
}

/** Damage past shields, bonuses and everything that answers a blow. Returns what was lost. */
export function rawDmg(
  battle: Battle,
  src: U | null,
  tgt: U,
  amount: number,
  label: string,
  e: ElementId = 'phys',
  spare = false,
): number {
  if (!alive(tgt)) return 0
  const lost = Math.min(Math.max(1, Math.round(amount)), spare ? tgt.hp - 1 : tgt.hp)
  if (lost <= 0) return 0
  tgt.hp -= lost
  battle.push({ t: 'dmg', u: tgt, src, v: lost, crit: false, e, hp: tgt.hp, shield: tgt.shield, label, dot: false })
  if (tgt.hp <= 0) onZero(battle, tgt, src)
  return lost
}

function clearCritBoost(battle: Battle): void {
  for (const u of battle.allies) {
    if (!u.flags.cb) continue
    u.flags.cb = 0
    renew(u, CRIT.name, [])
  }
}

/** The living ally with the highest attack. */
export function strongestAlly(battle: Battle): U | null {
  return battle.livingAllies.reduce<U | null>((best, u) => (best && atkOf(best) >= atkOf(u) ? best : u), null)
}

/** Tells the blessings and curios of a moment. What their effects cause calls up no others. */
export function bless(battle: Battle, ...told: Told): void {
  const [moment, ctx] = told
  const entries = battle.quov?.on[moment]
  if (!entries || battle.quovBusy) return
  battle.quovBusy = true
  try {
    for (const entry of entries) battle.blessFx(entry, ctx)
  } finally {
    battle.quovBusy = false
  }
}

export function quovLow(battle: Battle, u: U): void {
  // While other effects act, nothing would come of it: the next blow tells.
  if (battle.quovBusy || !alive(u) || u.flags.lowSeen || u.hp >= 0.5 * u.maxHp) return
  u.flags.lowSeen = true
  bless(battle, 'low', { u })
}

export function addCritBoost(u: U, n: number, most?: number): void {
  if (!alive(u)) return
  const had = u.flags.cb ?? 0
  // A source with a lower limit takes nothing away.
  const cb = Math.max(had, Math.min(most || CRIT.most, had + n))
  u.flags.cb = cb
  renew(u, CRIT.name, [
    ['critR', CRIT.rate * cb],
    ['critD', CRIT.dmg * cb],
  ])
}

joins(({ opts }) => !!opts.quov)({
  made(battle) {
    battle.quov = compile(battle.opts.quov!)
  },

  foeIn({ quov }, foe) {
    for (const entry of quov!.foe) foe.buffs.push(lasting(entry))
  },

  placed(battle) {
    for (const u of battle.allies) for (const entry of battle.quov!.stats) u.buffs.push(lasting(entry))
    bless(battle, 'start', {})
  },

  served({ quov }) {
    const { res } = quov!
    if (res.on) res.energy = Math.min(res.max, res.energy + TUN.resPerAction)
  },

  command(battle, u) {
    const { flags } = u
    if (flags.cbPending) addCritBoost(u, flags.cbPending, 12)
    flags.cbPending = 0
    bless(battle, 'turn', { u })
  },

  ends(battle, u) {
    if (u.side === 'ally' && alive(u)) bless(battle, 'turnEnd', { u })
  },

  answered(battle, u, kind, hits) {
    if (kind !== 'contact') bless(battle, 'act', { u, kind, hits })
  },

  followed(battle, u, hits) {
    bless(battle, 'follow', { u, hits })
  },

  dotEcho({ quov }) {
    return (quov!.on.foeTurn ?? []).reduce((sum, { f, lvl }) => sum + val(f.m ?? 0, lvl), 0)
  },

  breakHit(battle, src, tgt, e, dmg) {
    bless(battle, 'break', { src, tgt, e, dmg })
  },

  frozen(battle, src, tgt) {
    bless(battle, 'freeze', { src, tgt })
  },

  thawed(battle, _src, u) {
    const { dissoc } = u.flags
    if (!dissoc) return
    u.flags.dissoc = undefined
    const { boss, elite } = u.data
    const share = boss ? DECAY.boss : elite ? DECAY.elite : DECAY.other
    battle.hit(dissoc.src, u, 0, { fixed: u.maxHp * share * (1 + dissoc.bonus), e: 'ice', isDot: true, label: 'Распад' })
  },

  healed(battle, src, u, _amount, amt) {
    if (amt <= 0) return
    bless(battle, 'heal', { u, amt, src })
    if (src !== u) bless(battle, 'healGive', { src, u, amt })
  },

  landed(battle, src, tgt, o, { first, lost, shieldBefore }) {
    if (first) {
      clearCritBoost(battle)
      bless(battle, 'hurt', { u: tgt, src, lost, shieldBefore })
    }
    if (tgt.side === 'ally') quovLow(battle, tgt)
    else if (o.dot) bless(battle, 'dot', { tgt, src })
  },

  survive(battle, u) {
    const { survive, survived } = battle.quov!
    if (!survive || survived) return false
    battle.quov!.survived = true
    u.hp = Math.max(1, Math.round(u.maxHp * val(survive.f.hp ?? 0, survive.lvl)))
    battle.push({ t: 'revive', u, hp: u.hp, text: 'Отражение!' })
    return true
  },

  kill(battle, src, tgt) {
    bless(battle, 'kill', { src, tgt })
  },

  plan(battle) {
    if (battle.resReady()) battle.resonate()
    return false
  },
})

declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** An effect of the run is at work. */
    quovBusy: boolean
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The ally has been below half of its health. */
    lowSeen?: boolean
    grit?: number
    /** Steps of crit boost, and those that come at the next turn. */
    cb?: number
    cbPending?: number
    /** The frozen foe loses health when it thaws. */
    dissoc?: { src: BattleUnit; bonus: number }
    /** Attacks since the last that could freeze the foe. */
    quovHits?: number
    /** Healing that waits to strike. */
    dew?: number
    vine?: number
    /** The turn in which an effect last acted for the unit. */
    [once: `once_${string}`]: number | undefined
  }
}
