// The shop of the memory challenge, whose limits last for a period, and the bonus that echoes of war pay each week.
import { calyxOf } from '../../core/content/calyx.ts'
import { CONES } from '../../core/content/cones.ts'
import { ITEMS } from '../../core/content/items.ts'
import { wrap } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { clamp } from '../../core/math.ts'
import { dayNum, turned } from '../../world/days.ts'
import { Game } from '../../world/game.ts'
import { addItem } from '../../world/rewards/give.ts'
import { SHOP } from './goods.ts'
import { vuskRun } from './run.ts'
import { vusk, vuskOpen } from './teams.ts'
import { TUN } from './tuning.ts'
import type { VuskEchoWeek, VuskRecord, VuskShopLine, VuskShopRow, VuskTabId } from './types.ts'

const periodOf = (day: number): number => Math.floor(day / TUN.shopDays)
/** Weeks begin on Monday; day 0 was a Thursday. */
const weekOf = (day: number): number => Math.floor((day + 3) / 7)

const nameOf = ({ cone, item, credits = 0 }: VuskShopRow): string =>
  cone ? CONES[cone].name : item ? ITEMS[item].name : `Кредиты ×${fmt(credits)}`

/** What was bought in the current period. */
function vuskShopSync(game: Game): VuskRecord['shop'] {
  const record = vusk(game)
  record.shop = turned(record.shop, 'per', { per: periodOf(dayNum(game.now())), n: {} })
  return record.shop
}

/** Days until the limits start anew. */
export function vuskShopLeft(game: Game): number {
  const day = dayNum(game.now())
  return (periodOf(day) + 1) * TUN.shopDays - day
}

export function vuskShop(game: Game, tab: VuskTabId): VuskShopLine[] {
  const { n } = vuskShopSync(game)
  const { cur, rows } = SHOP[tab]
  const held = game.state.inv.items[cur] ?? 0
  const bought = (i: number): number => n[`${tab}${i}`] ?? 0
  return rows
    .map((row, i): VuskShopLine => {
      const { cone, item, price, lim = 0, after } = row
      const left = lim ? Math.max(0, lim - bought(i)) : Number.POSITIVE_INFINITY
      const hidden = after !== undefined && bought(after) < (rows[after].lim ?? 0)
      const own = cone ? vuskConeOwned(game, cone) : item ? (game.state.inv.items[item] ?? 0) : 0
      return { i, row, name: nameOf(row), price, cur, left, lim, hidden, afford: held >= price && left > 0, own }
    })
    .filter(({ hidden }) => !hidden)
}

/** The highest superimposition that the player has of a cone. */
export function vuskConeOwned(game: Game, id: string): number {
  return Math.max(0, ...game.state.inv.cones.filter((cone) => cone.id === id).map(({ sup }) => sup || 1))
}

/** Buys units of one row, as many as are left. Null when it can't be had or paid. */
export function vuskBuy(game: Game, tab: VuskTabId, index: number, count = 1): string[] | null {
  const line = vuskShop(game, tab).find(({ i }) => i === index)
  if (!line || !(line.left > 0) || !Number.isFinite(count)) return null
  const { row, price, cur, left } = line
  const units = clamp(Math.floor(count), 1, left)
  if ((game.state.inv.items[cur] ?? 0) < price * units) return null
  addItem(game, cur, -price * units)
  const { n } = vuskShopSync(game)
  const key = `${tab}${index}`
  n[key] = (n[key] ?? 0) + units
  const { cone, item, credits } = row
  return Array.from({ length: units }, () => game.give({ cone, credits, items: item ? { [item]: 1 } : null })).flat()
}

const echoOf = (game: Game): VuskEchoWeek => turned(vusk(game).echo, 'wk', { wk: weekOf(dayNum(game.now())), n: 0 })

/** Echo bonuses paid this week. */
export function vuskEchoUsed(game: Game): number {
  return echoOf(game).n
}

/** What an echo of war pays on top, a few times a week. */
export function vuskEchoLucent(game: Game): string[] {
  if (!vuskOpen(game) || vuskEchoUsed(game) >= TUN.echoWeek) return []
  const echo = echoOf(game)
  vusk(game).echo = { ...echo, n: echo.n + 1 }
  return game.give({ items: { lucent: TUN.echoLucent } })
}

// An echo also pays for this challenge, some times a week.
wrap(
  Game,
  'calyxReward',
  (previous) =>
    function (run) {
      const lines = previous.call(this, run)
      return lines.length && calyxOf(run.id)?.reward === 'echo' ? [...lines, ...vuskEchoLucent(this)] : lines
    },
)

wrap(
  Game,
  'quickWhy',
  (previous) =>
    function (id, tier) {
      return previous.call(this, id, tier) ?? (vuskRun(this) ? 'place' : null)
    },
)
