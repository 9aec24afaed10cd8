// A draw from the payment to the log.
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Game } from '../game.ts'
import { addItem } from '../rewards/give.ts'
import { avgLevel } from '../roster/heroes.ts'
import type { WarpLogEntry } from '../state.ts'
import { bannerFields } from './banner-state.ts'
import { charGlow, GLOW, type WarpResult } from './glow.ts'
import { warpTotals } from './log.ts'
import { type Roll, warpRoll } from './rolls.ts'

/** The longest log kept. */
const WARP_LOG = 1000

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

const warping = extend(Game, {
  /** Draws `n` times; passes pay first, jade the rest. Null when that is not enough. */
  warp(n: number, id = 'std'): WarpResult[] | null {
    const { state } = this
    if (!(n >= 1)) return []
    const banner = this.bannerOf(id)
    const jade = warpJade(this, n, banner.pass)
    if (jade > state.jade) return null
    addItem(this, banner.pass, -Math.min(state.inv.items[banner.pass] ?? 0, n))
    state.jade -= jade
    state.warpBan = id

    const pity = this.pityOf(id)
    const totals = warpTotals(this, id)
    const { count, off } = bannerFields(id)
    const entry = { at: this.now(), batch: ++state.warpBatch, ...(count && { ban: id, star: banner.star }) }
    const log: WarpLogEntry[] = []
    const results = Array.from({ length: n }, () => {
      const roll = warpRoll(this, banner, pity)
      const result = warpGain(this, roll)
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
    state.warpLog = [...log, ...state.warpLog].slice(0, WARP_LOG)
    return results
  },
})

type Warping = typeof warping
declare module '../game.ts' {
  interface Game extends Warping {}
}
