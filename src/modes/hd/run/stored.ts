// How a save's record of the arena is read. A damaged game costs the game, a damaged result the result.
import { RELIC_SETS } from '../../../core/content/relics.ts'
import {
  allIn,
  amount,
  between,
  type Check,
  id,
  listOf,
  MOST,
  number,
  oneOf,
  orNull,
  recordLike,
  rowOf,
  strict,
  text,
  whole,
  withOthers,
  yesNo,
} from '../../../world/saves/checks.ts'
import { PARTS } from '../arena/holdings.ts'
import { KIND_OF } from '../heroes/pieces.ts'
import { GIFTS, PIECES } from '../registry.ts'
import { isArenaCone } from '../shop/cones/index.ts'
import { RELIC_TOP, relicName } from '../shop/items.ts'
import { deviceOf, supplyOf } from '../shop/trade.ts'
import { DIFFS, PATHS } from '../tables/constants.ts'
import { META } from '../tables/progress.ts'
import { WAVES } from '../tables/waves.ts'
import type { HdItem, HdPart, HdRun } from '../types.ts'
import { areThreats, isDiff, isHero } from './new-run.ts'
import { SPARE } from './spare.ts'
import type { HdRecord } from './types.ts'

/** Own rows of a difficulty that are kept. */
export const ROWS = 40

/**
 * Turns a yes-or-no test into a check: the value itself if it fits, otherwise undefined, which
 * stands for refusal. The `never` parameter lets tests with any argument type be passed in.
 */
const that =
  (fits: (value: never) => boolean): Check =>
  (value) =>
    fits(value as never) ? value : undefined

const count = between(0, MOST)
const hero = that(isHero)
const diff = that(isDiff)
const path = oneOf(...PATHS)
/**
 * `Object.hasOwn` keeps inherited names out: a stored key 'constructor' would otherwise be found
 * in any plain table.
 */
const own = (table: object, key: unknown): boolean => typeof key === 'string' && Object.hasOwn(table, key)

const isGift = (key: unknown): boolean => own(GIFTS, key) || own(SPARE, key)
const gift = that(isGift)
/**
 * The kind decides, not the letter in the id, so a piece may lie in another slot of the same kind.
 * The key is looked up first, since `PIECES[key].kind` would throw on an unknown one.
 */
const partOf = (slot: HdPart): Check => that((key: string) => own(PIECES, key) && PIECES[key].kind === KIND_OF[slot])
/**
 * Each slot is optional: a build is stored while it is still being filled.
 */
const kit = strict({}, Object.fromEntries(PARTS.map((slot) => [slot, partOf(slot)])))
const offerSlot = oneOf(...PARTS, 'g')

// ---- The game in progress

const relic = strict({ id: oneOf('relic'), set: id, slot: id, up: between(0, RELIC_TOP), paid: count })
const goods = strict({ id, n: between(1, 9), paid: count }, { ch: between(0, 9) })
/**
 * Tries the shape of a relic first, then that of other goods. A fitting shape is not enough: the
 * shop must also know the relic's set and slot, or the id as a device or supply, so an item that
 * no longer exists is refused.
 */
const item: Check = (value) => {
  const read = (relic(value) ?? goods(value)) as HdItem | undefined
  if (!read) return undefined
  const known = read.id === 'relic' ? relicName(read.set, read.slot) : (deviceOf(read.id) ?? supplyOf(read.id))
  return known ? read : undefined
}
const sup = between(1, 5)
const cone = strict({ id: that(isArenaCone), sup, paid: count })

const left = between(0, 2)
const draft = strict(
  {
    n: count,
    paths: rowOf(path, 3),
    cards: rowOf(strict({ path, hero, seen: rowOf(hero, 1, 99), left }), 3),
  },
  { pick: between(0, 2) },
)
const roll = strict({
  slot: offerSlot,
  cards: rowOf(strict({ path, id: that((key) => own(PIECES, key) || isGift(key)), seen: listOf(id), left }), 1, 3),
  sel: between(0, 2),
})

const tallies = { kills: count, dmg: amount, heal: amount, gold: amount }
const level = between(0, 5)
/**
 * The second table holds what may be absent: `hero` until one is drafted, `kit` outside the build
 * mode, `roll` while no offer is open.
 */
const player = strict(
  {
    lvl: between(1, 20),
    exp: count,
    pts: count,
    abil: strict({ q: level, e: level, t: level, r: between(0, 3) }),
    picks: strict({}, { 10: between(0, 1), 20: between(0, 1) }),
    gold: count,
    items: rowOf(orNull(item), 6),
    cone: orNull(cone),
    deaths: count,
    buyback: yesNo,
  },
  { hero, st: strict(tallies), kit, gifts: rowOf(gift, 0, 9), roll, rollQ: rowOf(offerSlot, 0, 9), rollN: count },
)

/**
 * Base health starts at 1, so a run whose base has fallen is not resumed. Its upper bound is the
 * largest base among the difficulties, not that of the run's own.
 */
const game = strict(
  {
    seed: whole,
    diff,
    threats: that(areThreats),
    wave: between(1, WAVES.length),
    phase: oneOf('draft', 'break', 'wave'),
    players: rowOf(player, 1),
    base: strict({ hp: between(1, Math.max(...Object.values(DIFFS).map(({ base }) => base))) }),
    towers: rowOf(orNull(count), 3),
    stats: strict({ ...tallies, spent: amount, raid: amount, time: amount }, { tfell: count, bossMin: amount }),
  },
  { draft, mode: oneOf('custom'), dmgFrom: allIn(amount) },
)

/** Whether somebody can go on with it. */
function goesOn({ phase, draft, mode, players: [seat] }: HdRun): boolean {
  // The build mode and a kit must come together; one without the other is refused.
  if ((mode === 'custom') !== (seat.kit !== undefined)) return false
  if (phase !== 'draft') return seat.hero !== undefined
  // A draft must leave something to choose: a hero, or an open offer. With a hero and no offer
  // `hdTake` and `hdRollTake` would both refuse, and the phase could never leave 'draft'.
  return draft !== undefined && (seat.hero === undefined || seat.roll !== undefined)
}

/**
 * Shape first, then sense: `goesOn` reads fields that only a checked run is sure to have. The
 * phase 'wave' passes here, and `hdRun` later sets it back to 'break'.
 */
const run: Check = (value) => {
  const read = game(value) as HdRun | undefined
  return read && goesOn(read) ? read : undefined
}

// ---- What is left of games

const stars = between(0, 3)
const build = strict({ kit, gifts: rowOf(gift, 0, 9) })
const crew = rowOf(text, 1, 4)
/**
 * `wave` may be 0 here because rows store the waves cleared: a game lost in wave 1 has cleared
 * none. History entries store the wave reached and start at 1.
 */
const row = strict(
  { name: text, hero, diff, wave: between(0, WAVES.length), time: amount, stars, date: number },
  { mode: oneOf('custom'), build, crew },
)

/**
 * `up` and `n` are required although items may lack them, because `buildOf` writes 0 in their
 * place.
 */
const worn = strict({ id, up: between(0, RELIC_TOP), n: count }, { set: that((key) => own(RELIC_SETS, key)), slot: id })
const choice = between(0, 1)
const meta = strict({
  place: count,
  rec: row,
  asc: count,
  ascLvl: rowOf(between(0, META.ascMax), 2),
  week: count,
  trials: listOf(id),
})
/**
 * Kept as a plain table so that `summary` and `last` can both build on it with different optional
 * fields.
 */
const result = {
  win: yesNo,
  wave: between(1, WAVES.length),
  waves: count,
  cleared: between(0, WAVES.length),
  hero,
  lvl: between(1, 20),
  diff,
  threats: that(areThreats),
  base: count,
  baseMax: count,
  towers: between(0, 3),
  tfell: count,
  time: amount,
  kills: count,
  dmg: amount,
  heal: amount,
  gold: amount,
  spent: amount,
  raid: amount,
  deaths: count,
  date: number,
  build: strict(
    { items: rowOf(orNull(worn), 6), cone: orNull(strict({ id: that(isArenaCone), sup })) },
    { tr: choice, ei: choice, kit, gifts: rowOf(gift, 0, 9) },
  ),
  stars,
}
const seatRow = strict({
  seat: between(0, 3),
  me: yesNo,
  name: text,
  hero,
  lvl: between(1, 20),
  dmg: amount,
  heal: amount,
  kills: count,
  gold: amount,
  deaths: count,
})
const more = {
  bossMin: amount,
  mode: oneOf('custom'),
  byFrom: allIn(amount),
  crew,
  crewStay: yesNo,
  crewRows: rowOf(seatRow, 1, 4),
}
/**
 * No `meta` here: `hdKeepResult` copies the summary for the history before it sets `meta`, so only
 * `last` carries it.
 */
const summary = strict(result, more)
const last = strict(result, { ...more, meta })
const entry = strict(
  { hero, diff, wave: between(1, WAVES.length), win: yesNo, base: count, stars, date: number, sum: summary },
  { crew },
)

// ---- The record

export const freshRecord = (): HdRecord => ({
  hist: [],
  opts: { aim: 'auto' },
  recs: [],
  open: {},
  asc: { pts: 0, got: [] },
  trials: { done: [], got: [] },
})

/**
 * Shortens a list after it was checked; a refused list stays undefined instead of throwing.
 */
const cut =
  (check: Check, most: number): Check =>
  (value) =>
    (check(value) as unknown[] | undefined)?.slice(0, most)

/**
 * Only a literal true opens a mode; a stored false becomes undefined, the same as never opened.
 */
const opened: Check = (value) => value === true || undefined
const first = freshRecord()

/**
 * `first` supplies the defaults and holds neither `run` nor `last`. The cap on `recs` is a total,
 * `ROWS` times the number of difficulties; the share of each difficulty is kept by `hdKeepRow`
 * when a row is entered.
 */
export const storedRecord: Check = recordLike(first, {
  run,
  hist: cut(listOf(entry), META.hist),
  opts: recordLike(first.opts, { aim: oneOf('auto', 'cursor', 'target'), diff }),
  last,
  recs: cut(listOf(row), ROWS * Object.keys(DIFFS).length),
  open: recordLike(first.open, { hard: opened, customHard: opened }),
  asc: recordLike(first.asc, { pts: count, got: listOf(whole) }),
  trials: recordLike(first.trials, { done: listOf(id), got: listOf(id) }),
  week: withOthers(strict({ key: whole, pts: between(0, META.weekMax), got: listOf(whole) })),
  won: listOf(id),
  plate: text,
})
