// A draw from the payment to the log.
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import { addItem } from '../rewards/give.ts'
import { avgLevel } from '../roster/heroes.ts'
import type { WarpLogEntry } from '../state.ts'
import { bannerFields } from './banner-state.ts'
import { charGlow, GLOW, type WarpResult } from './glow.ts'
import { logDraws, warpTotals } from './log.ts'
import { type Roll, warpRoll } from './rolls.ts'

/** Adds what was drawn to the crew or the inventory. */
function warpGain(game: Game, { rar, pick, off, cameo }: Roll): WarpResult {
  const base = { rar, pick, ...(off && { off }), ...(cameo && { cameo }) }
  if (pick.startsWith('cone:')) {
    const id = pick.slice('cone:'.length)
    const glow = GLOW.cone[rar]
    if (glow) game.state[glow.cur] += glow.n
    return { ...base, kind: 'cone', id, name: CONES[id].name, sup: game.addCone(id).sup, glow }
  }
  const res = game.addChar(pick, Math.max(1, avgLevel(game) - 3))
  const n = charGlow(res, CHARS[pick].rarity)
  return { ...base, kind: 'char', id: pick, name: CHARS[pick].name, res, ...(n && { glow: { cur: 'starlight', n } }) }
}

/** The jade for as many of `n` draws as there are no passes for. */
export function warpJade(game: Game, n: number, pass: string): number {
  return Math.max(0, n - (game.state.inv.items[pass] ?? 0)) * TUNING.warpCost
}

/** Draws `n` times; passes pay first, jade the rest. Null when that is not enough. */
export function warp(game: Game, n: number, id = 'std'): WarpResult[] | null {
  const { state } = game
  if (!(n >= 1)) return []
  const banner = game.bannerOf(id)
  const jade = warpJade(game, n, banner.pass)
  if (jade > state.jade) return null
  addItem(game, banner.pass, -Math.min(state.inv.items[banner.pass] ?? 0, n))
  state.jade -= jade
  state.warpBan = id

  const pity = game.pityOf(id)
  const totals = warpTotals(game, id)
  const { count, off } = bannerFields(id)
  const entry = { at: game.now(), batch: ++state.warpBatch, ...(count && { ban: id, star: banner.star }) }
  const log: WarpLogEntry[] = []
  const results = Array.from({ length: n }, () => {
    const roll = warpRoll(game, banner, pity)
    const result = warpGain(game, roll)
    const { kind, id, rar, res, sup, glow, cameo } = result
    if (count) state[count]++
    if (rar === 5) totals.five++
    if (rar === 4) totals.four++
    log.unshift({
      n: ++state.warpN,
      kind,
      id,
      rar,
      pity: roll.pity,
      ...entry,
      ...(res && { res }),
      ...(sup && { sup }),
      ...(glow && { glow: glow.n }),
      ...(cameo && { cameo }),
      ...(off && roll.off && { off: true }),
    })
    return result
  })
  logDraws(game, log)
  return results
}
