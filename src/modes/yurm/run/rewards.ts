// What a node pays: coins, ore and what is in it, and the reward of an encounter's way.
import type { Game } from '../../../world/game.ts'
import { yurmInvAdd, yurmRandItem } from '../items/inventory.ts'
import { pick, range, rnd } from '../random.ts'
import { BRANCHES, ORES } from '../tables/rivals.ts'
import { TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { OreId, YurmOreResult, YurmOutcome, YurmRun } from '../types.ts'
import { earn } from './purse.ts'
import { yurmGive, yurmRoomFor } from './roster.ts'
import { yurmAddExp, yurmDraw } from './shop.ts'
import { giveDouble } from './units.ts'

/** Puts an item into the inventory and tells which one it has become. */
function addItem(game: Game, run: YurmRun, { id, sp }: { id: string; sp: boolean }): { id: string; sp: boolean } {
  const added = yurmInvAdd(game, run, id, sp)
  return { id: added, sp: sp && added === id }
}

/** The unit in an ore, or nothing when nobody is left or has room. */
function heroOf(game: Game, run: YurmRun, { heroCost, star }: (typeof ORES)[OreId]): Partial<YurmOreResult> | null {
  const id = yurmDraw(run, pick(run, heroCost))
  if (!id) return null
  if (star && giveDouble(run, id)) return { hero: id, star }
  return yurmRoomFor(run, id) ? { hero: id, merged: yurmGive(game, run, id).merged } : null
}

/** Pays all that the result has gathered. */
export function yurmPay(game: Game, run: YurmRun, out: YurmOutcome): void {
  const { base, streak, interest, coins, ores, encExp } = out
  out.total = base + streak + interest + coins + ores.reduce((sum, { gold }) => sum + gold, 0)
  if (out.frenzy && out.win) {
    out.frenzyGold = Math.round(out.total * (TUN.frenzy.gold - 1))
    out.total += out.frenzyGold
  }
  earn(run, out.total)
  if (encExp) out.ups = (out.ups ?? 0) + yurmAddExp(game, run, encExp)
}

/** What the chosen way of an encounter promised. */
export function yurmBranchReward(game: Game, run: YurmRun, out: YurmOutcome, branch: number): void {
  const { gold, exp, free, hero } = BRANCHES[branch]
  out.branch = branch
  out.coins += gold + 2 * run.plane
  if (exp) out.encExp = exp
  if (free) {
    run.free += free
    out.free = free
  }
  if (!hero) return
  const found = branch === 2 ? yurmRandItem(run, 'basic') : { id: rnd(run) < 0.5 ? 'gem' : 'boxAdv', sp: false }
  out.item = addItem(game, run, found)
  const id = yurmDraw(run, pick(run, hero))
  if (!id) return
  if (yurmRoomFor(run, id)) {
    out.hero = id
    out.merged = yurmGive(game, run, id).merged
  } else out.coins += UNITS[id].cost
}

/** Opens ores. Their coins are paid with the result. */
export function yurmOpenOres(game: Game, run: YurmRun, list: readonly OreId[]): YurmOreResult[] {
  return list.map((ore) => {
    const row = ORES[ore]
    const result: YurmOreResult = { ore, gold: 0, hero: null, item: null }
    let r = rnd(run)
    const found = row.odds.findIndex((odd, i) => {
      if (i === row.odds.length - 1 || r < odd) return true
      r -= odd
      return false
    })
    if (found === 0) result.gold = range(run, row.gold)
    else if (found === 1) result.item = addItem(game, run, yurmRandItem(run, row.item))
    else if (found === 2) {
      const hero = heroOf(game, run, row)
      if (hero) Object.assign(result, hero)
      else result.gold = range(run, row.gold)
    } else result.item = addItem(game, run, { id: row.gem ? 'gem' : pick(run, ['red', 'blue']), sp: false })
    return result
  })
}
