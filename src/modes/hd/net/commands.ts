// The orders of other players, as they come out of the turns of a table. Each is read field by field before the arena sees it:
// what doesn't fit is no order, and whatever else was sent along is left out. Everybody reads them alike.
import { isRecord } from '../../../core/outside-data.ts'
import { isArenaCone } from '../shop/cones/index.ts'
import { relicName } from '../shop/items.ts'
import { deviceOf, supplyOf } from '../shop/trade.ts'
import type { HdCommand } from '../types.ts'

/** An order as it travels: `p` is its player's number, `seq` the place among that player's orders. */
export type RawCommand = Readonly<Record<string, unknown>>

/** What a table sends beside the arena's own orders: choices of the draft. */
export type DraftCommand = { t: 'refresh' | 'take'; p?: number; i: number; id?: string }
export type TableCommand = HdCommand | DraftCommand

/** A side of the field is never longer. */
export const FIELD_MAX = 20_000
const CELLS = 6
const SLOTS: readonly unknown[] = ['q', 'e', 't', 'r']

const upTo =
  (most: number) =>
  (value: unknown): boolean =>
    Number.isInteger(value) && (value as number) >= 0 && (value as number) <= most
const isUnit = upTo(Number.MAX_SAFE_INTEGER)
const isCell = upTo(CELLS - 1)
/** Of three cards or turrets. */
const isThird = upTo(2)
const inField = (value: unknown): boolean => Number.isFinite(value) && (value as number) >= 0 && (value as number) <= FIELD_MAX
/** What the player saw on the card. Others may have taken it meanwhile. */
const seen = (id: unknown): object => (typeof id === 'string' ? { id } : {})
const isPart = (value: unknown): boolean => Number.isFinite(value) && Math.abs(value as number) <= 1

/** At a unit, a point, both or nothing. */
const aim = ({ id, x, y }: RawCommand): object => ({ ...(isUnit(id) && { id }), ...(inField(x) && inField(y) && { x, y }) })

function purchase({ id, set, slot, cone }: RawCommand): object | undefined {
  if (typeof id !== 'string') return undefined
  if (id === 'cone') return typeof cone === 'string' && isArenaCone(cone) ? { id, cone } : undefined
  if (id !== 'relic') return deviceOf(id) || supplyOf(id) ? { id } : undefined
  return typeof set === 'string' && typeof slot === 'string' && relicName(set, slot) !== undefined ? { id, set, slot } : undefined
}

/** The fields that are kept of each kind; nothing when the order is refused. */
const CLEAN: Readonly<Record<TableCommand['t'], (c: RawCommand) => object | undefined | false>> = {
  move: ({ dx, dy }) => isPart(dx) && isPart(dy) && { dx, dy },
  goto: ({ x, y }) => inField(x) && inField(y) && { x, y },
  attack: ({ id }) => isUnit(id) && { id },
  target: ({ id }) => (id === undefined || id === null ? { id: undefined } : isUnit(id) && { id }),
  stop: () => ({}),
  hold: ({ on }) => (typeof on === 'boolean' ? { on } : {}),
  cast: (c) => SLOTS.includes(c.slot) && { slot: c.slot, ...aim(c) },
  up: ({ slot }) => SLOTS.includes(slot) && { slot },
  pick: ({ i, lvl }) => (i === 0 || i === 1) && { i, ...((lvl === 10 || lvl === 20) && { lvl }) },
  use: (c) => isCell(c.i) && { i: c.i, ...aim(c) },
  buy: purchase,
  upgrade: ({ i }) => (i === 'cone' || isCell(i)) && { i },
  sell: ({ i }) => isCell(i) && { i },
  recall: () => ({}),
  buyback: () => ({}),
  early: () => ({}),
  restore: ({ i }) => isThird(i) && { i },
  away: ({ on }) => ({ on: !!on }),
  refresh: ({ i }) => isThird(i) && { i },
  take: ({ i, id }) => isThird(i) && { i, ...seen(id) },
  roll: ({ a, i, id }) => (a === 'refresh' || a === 'take' || a === 'sel') && isThird(i) && { a, i, ...seen(id) },
}

/** The order of one of so many players. */
export function netClean(c: unknown, seats: number): (TableCommand & { p: number }) | undefined {
  if (!isRecord(c)) return undefined
  const { t, p } = c
  if (typeof t !== 'string' || !Object.hasOwn(CLEAN, t) || !upTo(seats - 1)(p)) return undefined
  const fields = CLEAN[t as TableCommand['t']](c)
  return fields ? ({ t, p, ...fields } as TableCommand & { p: number }) : undefined
}
