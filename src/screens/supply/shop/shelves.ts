// The supply shop's rules: what is on its shelves in this hour, and buying it.
import { WARP_POOL } from '../../../core/content/banners.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { ELEMENTS, PATHS } from '../../../core/elements.ts'
import { inLang } from '../../../core/language.ts'
import { charGlow, type GlowCurrency, type JoinResult } from '../../../world/draws/glow.ts'
import type { Game } from '../../../world/game.ts'
import { avgLevel } from '../../../world/roster/heroes.ts'
import type { GameState } from '../../../world/state.ts'
import { HERO_PRICE, SUPPLY, type SupplyRow } from './goods.ts'

export interface SupplyGood extends SupplyRow {
  name: string
  text: string
  rar: number
  per: number
  cur: GlowCurrency
  /** Purchases left in this hour, for a good with a limit. */
  left?: number
  /** Why it can't be bought: the hero has all eidolons, or the hour's limit is used up. */
  block: '' | 'max' | 'limit'
}

export interface SupplyResult {
  x: SupplyGood
  /** The number of purchases. */
  n: number
  /** A cone's superimposition after them. */
  sup?: number
  /** How a hero came, and the starlight paid back for a duplicate. */
  res?: JoinResult
  glow?: number
}

const HOUR = 3_600_000
const hourOf = (game: Game): number => Math.floor(game.now() / HOUR)

/** The standard draw's four-star heroes take turns, two at a time. */
function heroesOfHour(hour: number): SupplyRow[] {
  const heroes = WARP_POOL.four.filter((id) => !id.startsWith('cone:'))
  return [0, 1].map((place) => {
    const ref = heroes.at((2 * hour + place) % heroes.length)!
    return { id: `s_char_${ref}`, kind: 'char', ref, price: HERO_PRICE, limit: 1 }
  })
}

function described({ kind, ref, text = '' }: SupplyRow): Pick<SupplyGood, 'name' | 'text' | 'rar'> {
  if (kind === 'credits') return { name: inLang('Кредиты'), text, rar: 3 }
  if (kind === 'item') return { name: ITEMS[ref].name, text, rar: ITEMS[ref].rar }
  if (kind === 'cone') {
    const cone = CONES[ref]
    return { name: cone.name, text: `${inLang('Световой конус')} · ${PATHS[cone.path].name}. ${cone.text}`, rar: cone.rarity }
  }
  const { name, path, elem, rarity } = CHARS[ref]
  const terms = inLang('Новый герой присоединяется к экипажу, знакомый получает эйдолон.')
  return { name, text: `${PATHS[path].name} · ${ELEMENTS[elem].name}. ${terms}`, rar: rarity }
}

function grant(game: Game, { kind, ref, per, rar }: SupplyGood, n: number): Omit<SupplyResult, 'x' | 'n'> {
  if (kind === 'char') {
    const res = game.addChar(ref, avgLevel(game) - 3)
    return { res, glow: charGlow(res, rar) }
  }
  if (kind === 'cone') return { sup: Array.from({ length: n * per }, () => game.addCone(ref).sup).at(-1) }
  game.give(kind === 'item' ? { items: { [ref]: n * per } } : { credits: n * per })
  return {}
}

/** How many purchases the player can make now. */
export function supplyMax(game: Game, good: SupplyGood): number {
  return good.block ? 0 : Math.min(good.left ?? Infinity, Math.floor(game.state[good.cur] / good.price))
}

/** What an old save was credited for its past draws. */
export function supplyBack(game: Game): GameState['shop']['back'] {
  return game.state.shop.back
}

export function supplyList(game: Game, cur: GlowCurrency): SupplyGood[] {
  const { shop, roster } = game.state
  const hour = hourOf(game)
  const bought = shop.hour === hour ? shop.bought : {}
  const rows = cur === 'starlight' ? [...heroesOfHour(hour), ...SUPPLY[cur]] : SUPPLY[cur]
  return rows.map((row) => {
    const left = row.limit ? Math.max(0, row.limit - (bought[row.id] ?? 0)) : undefined
    const complete = row.kind === 'char' && (roster[row.ref]?.eid ?? 0) >= 6
    return { ...row, ...described(row), per: row.per ?? 1, cur, left, block: complete ? 'max' : left === 0 ? 'limit' : '' }
  })
}

/** Nothing for a hero whose hour is over. */
export function supplyFind(game: Game, id: string): SupplyGood | undefined {
  return [...supplyList(game, 'starlight'), ...supplyList(game, 'embers')].find((good) => good.id === id)
}

/** Makes all `n` purchases, or none. */
export function supplyBuy(game: Game, id: string, n = 1): SupplyResult | undefined {
  const { shop } = game.state
  const hour = hourOf(game)
  const good = supplyFind(game, id)
  if (!good || !Number.isInteger(n) || n < 1 || n > supplyMax(game, good)) return undefined
  game.state[good.cur] -= n * good.price
  if (shop.hour !== hour) Object.assign(shop, { hour, bought: {} })
  shop.bought[id] = (shop.bought[id] ?? 0) + n
  return { x: good, n, ...grant(game, good, n) }
}

/** When the shelves are filled again. */
export function supplyRefresh(game: Game): number {
  return (hourOf(game) + 1) * HOUR
}
