// How the auto-chess is read from a save. A damaged run costs the run, and neither the history nor anything else.
import { ENEMIES } from '../../../core/content/foes.ts'
import { isRecord } from '../../../core/outside-data.ts'
import {
  allIn,
  amount,
  between,
  type Check,
  id,
  listOf,
  MOST,
  mapOf,
  number,
  oneOf,
  orNull,
  recordLike,
  rowOf,
  strict,
  text,
  whole,
  yesNo,
} from '../../../world/saves/checks.ts'
import { BONDS, ORDERS } from '../tables/bonds.ts'
import { RANKS } from '../tables/ranks.ts'
import { BRANCHES, OPPONENTS, ORES } from '../tables/rivals.ts'
import { MODES, NODE, TUN } from '../tables/tuning.ts'
import { POOL, UNITS } from '../tables/units.ts'
import type { YurmBondRecord, YurmRecord, YurmRun, YurmUnit } from '../types.ts'
import { foeEntry, foeId } from './foe-entries.ts'
import { topStar, ZONE_SIZE } from './units.ts'

type Checks = Record<string, Check>
interface Fields {
  /** Without one of these the record is worth nothing; the others may be missing. */
  needed: Checks
  more: Checks
}

/** The records that layers add fields to: all that is kept of the mode, the run, its bonds, a unit, an item, a fight, what its foes are multiplied by, a result, a closed run. */
export type Kept = 'record' | 'run' | 'bond' | 'unit' | 'item' | 'fight' | 'mods' | 'outcome' | 'summary'

/** The kept runs. */
export const HISTORY = 20

/** A key of a table. Layers add rows later. */
const keysOf =
  (table: object): Check =>
  (value) =>
    typeof value === 'string' && Object.hasOwn(table, value) ? value : undefined

const count = between(0, MOST)
export const unitId: Check = keysOf(UNITS)
const bondId = keysOf(BONDS)
const star = between(1, 4)
const plane = between(0, 2)
const mode = keysOf(MODES)
const kind = keysOf(NODE)
const rank: Checks = { tier: between(0, RANKS.length - 1), sub: between(1, 20) }
/** The golem had a kind of its own here once. */
const foeKind: Check = (value) => keysOf(ENEMIES)(value === 'ks_proto_y' ? 'ks_proto' : value)
const opponent = keysOf(OPPONENTS)
const foe: Check = (value) => {
  const known = typeof value === 'string' && foeKind(foeId(value))
  return known ? foeEntry(known as string) : undefined
}

/** The record of a kind with the fields that all layers have given it. */
const kept =
  (of: Kept): Check =>
  (value) =>
    strict(FIELDS[of].needed, FIELDS[of].more)(value)

const unit: Check = (value) => {
  const read = kept('unit')(value) as YurmUnit | undefined
  return read && read.star <= topStar(read) ? read : undefined
}
const item = kept('item')
/** An item that was told of, whether or not it is in the inventory. */
const toldItem: Check = (value) => item(value) ?? strict({ id, sp: yesNo })(value)
const merges = rowOf(strict({ id: unitId, star }))
const echo = strict({ id: foeKind, elem: text, boss: yesNo })
const byUnit = (check: Check): Check => {
  const read = mapOf(check)
  return (value) => {
    const map = read(value) as object | undefined
    return map && Object.fromEntries(Object.entries(map).filter(([key]) => Object.hasOwn(UNITS, key)))
  }
}
const ore = strict({ ore: keysOf(ORES), gold: count, hero: orNull(unitId), item: orNull(toldItem) }, { star, merged: merges })

const FIELDS: Record<Kept, Fields> = {
  record: { needed: {}, more: {} },
  item: { needed: { uid: count, id, sp: yesNo }, more: {} },
  unit: { needed: { uid: count, id: unitId, star }, more: { items: rowOf(item), lv: yesNo, hammer: amount } },
  bond: {
    needed: {
      dna: count,
      dnaAt: count,
      geo: count,
      geoAt: count,
      echoes: rowOf(echo),
      orders: orNull(rowOf(oneOf(...ORDERS.map((order) => order.id)))),
      order: orNull(oneOf(...ORDERS.map((order) => order.id))),
      advPlane: between(-1, 2),
      debt: orNull(strict({ due: count, amount: count })),
      jury: allIn(amount),
    },
    more: {},
  },
  fight: {
    needed: {
      kind,
      waves: rowOf(rowOf(foe)),
      stars: rowOf(rowOf(between(1, 3))),
      mods: kept('mods'),
      seed: whole,
      branch: orNull(between(0, BRANCHES.length - 1)),
      replay: yesNo,
    },
    more: {
      win: yesNo,
      progress: amount,
      near: count,
      kills: rowOf(foeKind),
      bigOres: count,
      bigKill: yesNo,
      tiers: allIn(between(0, 3)),
      kitCoins: count,
      echoGot: rowOf(echo),
      breaks: count,
      left: amount,
      chainElite: yesNo,
      offDmg: amount,
      allDmg: amount,
      spCoins: count,
      jury: amount,
      members: strict({ scholars: rowOf(star) }),
    },
  },
  mods: { needed: { hp: amount, atk: amount, spd: amount, frenzy: yesNo }, more: {} },
  outcome: {
    needed: {
      kind,
      win: yesNo,
      progress: amount,
      node: count,
      plane,
      base: count,
      streak: count,
      interest: count,
      coins: count,
      total: count,
      exp: count,
      hpLoss: count,
      near: count,
      ores: rowOf(ore),
      frenzy: yesNo,
      strat: yesNo,
      opp: text,
    },
    more: {
      ups: count,
      minFail: yesNo,
      harvest: yesNo,
      frenzyGold: count,
      branch: between(0, BRANCHES.length - 1),
      encExp: count,
      free: count,
      item: toldItem,
      hero: unitId,
      merged: merges,
      bondLines: rowOf(text),
      bondHeroes: rowOf(text),
      bondGold: count,
      bondUps: count,
      bondItems: count,
      dna: count,
      geo: count,
      echoes: count,
      order: strict({ id, done: yesNo }),
      jury: amount,
      hp: count,
      streakNow: count,
      planeDone: between(1, 3),
    },
  },
  summary: {
    needed: {
      cleared: yesNo,
      mode,
      rank: text,
      hp: count,
      hpMax: count,
      plane,
      node: count,
      nodes: count,
      wins: count,
      losses: count,
      spent: count,
      earned: count,
      best: orNull(strict({ id: unitId, dmg: amount })),
      lvl: between(1, TUN.maxLevel),
      team: listOf(strict({ id: unitId, star })),
      dmg: listOf(strict({ id: unitId, v: amount })),
      bonds: listOf(strict({ k: bondId, tier: between(0, 3) })),
      strats: listOf(strict({ id, q: text })),
      envs: listOf(id),
      affixes: listOf(id),
      rankGain: between(0, 3),
    },
    more: { at: number },
  },
  run: {
    needed: {
      seed: whole,
      rng: between(0, 2 ** 32 - 1),
      mode,
      ...rank,
      diff: whole,
      opps: rowOf(opponent, 3),
      plane,
      node: count,
      nodes: rowOf(kind),
      nodeOpp: rowOf(orNull((value) => (value === 'venture' ? value : opponent(value)))),
      frenzy: rowOf(count),
      strat: whole,
      hp: count,
      hpMax: count,
      gold: count,
      exp: count,
      lvl: between(1, TUN.maxLevel),
      streak: count,
      free: count,
      lock: yesNo,
      harvest: count,
      shop: rowOf(orNull(unitId), TUN.shopSize),
      pool: byUnit(whole),
      board: strict({
        on: rowOf(orNull(unit), ZONE_SIZE.on),
        off: rowOf(orNull(unit), ZONE_SIZE.off),
        bench: rowOf(orNull(unit), ZONE_SIZE.bench),
      }),
      uid: count,
      phase: oneOf('prep', 'enc', 'supply', 'battle', 'lost', 'replay'),
      offer: orNull(rowOf(unitId)),
      branches: orNull(rowOf(between(0, BRANCHES.length - 1))),
      // Without its fight a run can still go on.
      fight: (value) => kept('fight')(value) ?? null,
      dmg: byUnit(amount),
      spent: count,
      earned: count,
      wins: count,
      losses: count,
      fights: count,
      last: (value) => kept('outcome')(value) ?? strict({ kind: oneOf('supply'), id: orNull(unitId) })(value) ?? null,
      bonus: orNull(strict({ gold: count, exp: count, ups: count })),
      step: count,
      items: rowOf(id),
      bond: kept('bond'),
      inv: rowOf(item),
      iuid: count,
    },
    more: {
      offerItems: orNull(rowOf(id)),
      debtPaid: strict({ gold: count, hp: count }),
      lvlCap: between(1, TUN.maxLevel),
      benchCap: between(0, TUN.bench),
      interestCap: count,
    },
  },
}
// A result can hold the run that it has closed.
FIELDS.outcome.more.end = kept('summary')

/**
 * Says how the fields are checked that a layer adds to one of the records. They may be missing. What is not sound is dropped
 * from the `record`, and costs whatever else it is found in: let a check answer with a first value where that is too much.
 *
 *     savedFields('run', { affixes: rowOf(id), trashAt: whole })
 */
export function savedFields(of: Kept, checks: Readonly<Record<string, Check>>): void {
  for (const [field, check] of Object.entries(checks)) {
    const { needed, more } = FIELDS[of]
    if (field in needed) needed[field] = check
    else more[field] = check
  }
}

export const freshBonds = (): YurmBondRecord => ({
  dna: 0,
  dnaAt: 0,
  geo: 0,
  geoAt: 0,
  echoes: [],
  orders: null,
  order: null,
  advPlane: -1,
  debt: null,
  jury: {},
})

export const freshPool = (): Record<string, number> => Object.fromEntries(POOL.map((key) => [key, TUN.pool[UNITS[key].cost]]))

/** What each of these phases waits for. */
const AWAITED = { supply: 'offer', enc: 'branches', lost: 'fight', replay: 'fight' } as const

/** The highest number of an item, wherever in the run it lies. */
const lastItem = (within: unknown): number =>
  isRecord(within) || Array.isArray(within)
    ? Math.max('sp' in within && number(within.uid) ? (within.uid as number) : 0, ...Object.values(within).map(lastItem))
    : 0

/** The oldest runs knew neither bonds of their own nor an inventory. */
const run: Check = (value) => {
  const first = { step: 0, items: [], bond: freshBonds(), inv: [], iuid: 0 }
  const read = kept('run')(isRecord(value) ? { ...first, ...value } : value) as YurmRun | undefined
  if (!read?.nodes[read.node] || read.nodeOpp.length !== read.nodes.length) return null
  // Only where nobody fights is nobody met.
  if (read.nodes.some((node, i) => (node === 'supply') !== (read.nodeOpp[i] === null))) return null
  read.pool = { ...freshPool(), ...read.pool }
  read.iuid = Math.max(read.iuid, lastItem(read))
  const { phase } = read
  if (phase in AWAITED && !read[AWAITED[phase as keyof typeof AWAITED]]) read.phase = 'prep'
  return read
}

const pick = { mode: 'standard', tier: 0, sub: 1 } as const
export const freshRecord = (): YurmRecord => ({ run: null, hist: [], seen: {}, pick: { ...pick } })

const closed = kept('summary')
const history = listOf((value) => (isRecord(value) && number(value.at) ? closed(value) : undefined))
/** 1 for what was met, 2 for what was taken, too. */
const seen = mapOf(mapOf(oneOf(1, 2)))

export const storedRecord: Check = (value) =>
  recordLike(freshRecord(), {
    run,
    hist: (list) => (history(list) as unknown[] | undefined)?.slice(0, HISTORY),
    seen,
    pick: recordLike(pick, { mode, ...rank }),
    ...FIELDS.record.more,
  })(value)
