// Relics made to order from remains, and the resin that fixes their main stat.
import { CAVERN_SLOTS, PLANAR_SLOTS, RELIC_SETS } from '../../core/content/relics.ts'
import { STAT_ROLL, type StatKey } from '../../core/content/stats.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { dailyCount } from '../guide/daily.ts'
import { RELIC_CRAFT } from '../relics/craft-table.ts'
import { takeAway } from '../rewards/give.ts'
import { avgLevel } from '../roster/heroes.ts'
import { relicLevelAt, relicMain, relicSub } from '../roster/relic-rolls.ts'
import { makeRelic } from '../roster/relics.ts'
import { changesByItself } from '../saves/reading.ts'
import { ownRecord } from '../state.ts'

const HOUR = 3_600_000

const resinBuyOf = ownRecord('resinBuy', () => ({ hour: 0, n: 0 }))
changesByItself('resinBuy')

/** A sub-stat that would repeat the new main stat gives way to another. */
function fixMain(game: Game, relic: Relic, main: StatKey): void {
  relic.main = main
  relic.mv = relicMain(main, relic.lvl)
  const twin = relic.subs.findIndex(([stat]) => stat === main)
  if (twin < 0) return
  const free = (Object.keys(STAT_ROLL) as StatKey[]).filter((stat) => !relic.subs.some(([held]) => held === stat))
  const stat = game.rng.pick(free)
  relic.subs[twin] = [stat, relicSub(stat, relic.lvl, avgLevel(game), 0.8 + game.rng() * 0.4)]
}

export function relicCraftOpen(game: Game): boolean {
  return (game.state.tl?.lvl ?? 1) >= RELIC_CRAFT.tl || !!game.state.flags.vusk_met
}

/** Resins that can still be made in this clock hour. */
export function resinLeft(game: Game): number {
  const made = resinBuyOf(game.state)
  const hour = Math.floor(game.now() / HOUR)
  if (made.hour !== hour) Object.assign(made, { hour, n: 0 })
  return Math.max(0, RELIC_CRAFT.resinHour - Math.max(0, made.n))
}

export function resinFromRemains(game: Game): boolean {
  if (resinLeft(game) < 1 || (game.state.inv.items.remains ?? 0) < RELIC_CRAFT.resinCost) return false
  takeAway(game, { items: { remains: RELIC_CRAFT.resinCost } })
  resinBuyOf(game.state).n++
  game.give({ items: { resin: 1 } })
  dailyCount(game, 'synth')
  return true
}

const crafting = extend(Game, {
  /** A chosen main stat costs a resin. Null, and nothing paid, when it is refused. */
  craftRelic(set: string, slotKey: string, main?: StatKey): Relic | null {
    const { remains = 0, resin = 0 } = this.state.inv.items
    const def = RELIC_SETS[set]
    const slot = def && (def.planar ? PLANAR_SLOTS : CAVERN_SLOTS).find(({ key }) => key === slotKey)
    if (!slot || !relicCraftOpen(this) || remains < RELIC_CRAFT.cost) return null
    if (main && (!resin || !slot.mains.includes(main))) return null
    takeAway(this, { items: { remains: RELIC_CRAFT.cost, resin: main ? 1 : 0 } })
    const teamLevel = avgLevel(this)
    const relic = makeRelic(this, set, slot, relicLevelAt(teamLevel), teamLevel)
    if (main && relic.main !== main) fixMain(this, relic, main)
    return relic
  },
})

type Crafting = typeof crafting
declare module '../game.ts' {
  interface Game extends Crafting {}
}
declare module '../state.ts' {
  interface GameState {
    /** Resins made from remains in a clock hour, counted from the epoch. */
    resinBuy?: { hour: number; n: number }
  }
}
