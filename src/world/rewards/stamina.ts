// Stamina: it grows with the time that has passed, overflows into a reserve, and can be refilled.
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import type { GameState } from '../state.ts'
import { addItem } from './give.ts'

/** Purchases count by the hour. */
const POWER_HOUR = 3_600_000

export interface PowerInfo {
  cur: number
  max: number
  /** The reserve. */
  res: number
  resMax: number
  top: number
  /** What refills may still add. */
  room: number
  /** Milliseconds to the next point, to a full stock, to a full reserve. */
  next: number
  full: number
  resFull: number
  filling: 'cur' | 'res' | null
  fuel: number
  /** Purchases of this hour. */
  bought: number
  buyMax: number
  /** The price of the next purchase; null when none is left in this hour. */
  jadeNext: number | null
}

const isTime = (value: unknown, now: number): value is number => typeof value === 'number' && value <= now

/** Adds whole packs of stamina, unless they go past the ceiling. */
export function addPower(game: Game, n: number): boolean {
  if (!(n > 0) || game.state.power + n > TUNING.powerTop) return false
  game.state.power += n
  return true
}

/** Purchases with jade in the current hour. */
function powerBought(game: Game): number {
  const { powerBuy } = game.state
  const hour = Math.floor(game.now() / POWER_HOUR)
  if (powerBuy.hour !== hour) Object.assign(powerBuy, { hour, n: 0 })
  return powerBuy.n
}

/** Brings the stamina up to the present. */
export function powerSync(game: Game): GameState {
  const { state } = game
  const now = game.now()
  if (!isTime(state.powerAt, now)) {
    state.powerAt = now
    return state
  }
  const step = TUNING.powerRegenSec * 1000
  const points = Math.floor((now - state.powerAt) / step)
  if (!points) return state
  state.powerAt += points * step
  const fill = Math.max(0, Math.min(points, TUNING.powerMax - state.power))
  state.power += fill
  state.powerRes = Math.min(TUNING.powerReserveMax, state.powerRes + points - fill)
  return state
}

export function powerInfo(game: Game): PowerInfo {
  const { power, powerAt, powerRes, inv } = powerSync(game)
  const { powerMax, powerReserveMax, powerTop, powerRegenSec, powerJade } = TUNING
  const step = powerRegenSec * 1000
  const next = step - (game.now() - powerAt!)
  const wait = (points: number) => (points > 0 ? next + (points - 1) * step : 0)
  const missing = Math.max(0, powerMax - power)
  const resMissing = powerReserveMax - powerRes
  return {
    cur: power,
    max: powerMax,
    res: powerRes,
    resMax: powerReserveMax,
    top: powerTop,
    room: Math.max(0, powerTop - power),
    next,
    full: wait(missing),
    resFull: resMissing > 0 ? wait(missing + resMissing) : 0,
    filling: missing ? 'cur' : resMissing > 0 ? 'res' : null,
    fuel: inv.items.fuel ?? 0,
    bought: powerBought(game),
    buyMax: powerJade.length,
    jadeNext: powerJadeCost(game, 1),
  }
}

/** Burns fuel. Gives the stamina added, 0 when refused. */
export function powerFromFuel(game: Game, k: number): number {
  const { inv } = powerSync(game)
  const packs = Math.floor(k)
  const added = packs * TUNING.powerPack
  if ((inv.items.fuel ?? 0) < packs || !addPower(game, added)) return 0
  addItem(game, 'fuel', -packs)
  return added
}

export function powerFromJade(game: Game, k: number): number {
  const state = powerSync(game)
  const packs = Math.floor(k)
  const cost = powerJadeCost(game, packs)
  const added = packs * TUNING.powerPack
  if (cost === null || state.jade < cost || !addPower(game, added)) return 0
  state.jade -= cost
  state.powerBuy.n += packs
  return added
}

export function powerFromReserve(game: Game, n: number): number {
  const state = powerSync(game)
  const points = Math.floor(n)
  if (points > state.powerRes || !addPower(game, points)) return 0
  state.powerRes -= points
  return points
}

/** The price of the next `k` purchases, null when the hour doesn't allow them. */
export function powerJadeCost(game: Game, k: number): number | null {
  const bought = powerBought(game)
  if (!(k >= 1) || bought + k > TUNING.powerJade.length) return null
  return TUNING.powerJade.slice(bought, bought + k).reduce((sum, price) => sum + price, 0)
}

/** Keeps the stored amounts within their limits. */
export function fixPower(game: Game): void {
  const { state } = game
  state.power = clamp(Math.floor(state.power), 0, TUNING.powerTop)
  state.powerRes = clamp(Math.floor(state.powerRes), 0, TUNING.powerReserveMax)
}
