// What the cards are put together from.
import type { Game } from '../../../world/game.ts'
import { yurmGift, yurmInvAdd, yurmRec } from '../items/inventory.ts'
import { ADV, ITEMS } from '../items/table.ts'
import { pick } from '../random.ts'
import { earn } from '../run/purse.ts'
import { yurmOpenOres } from '../run/rewards.ts'
import { yurmGive, yurmMerge, yurmRoomFor } from '../run/roster.ts'
import { yurmCostRoll, yurmDraw } from '../run/shop.ts'
import { benchFree, copiesOf } from '../run/units.ts'
import { UNITS } from '../tables/units.ts'
import type { BondId, Cost, OreId, UnitId, YurmFight, YurmGiveResult, YurmOutcome, YurmRun, YurmUnit } from '../types.ts'
import type { StratState, YurmStratDef } from './types.ts'

/** Pays with the result of a fight, and says for what. */
export function pay(out: YurmOutcome, gold: number, why: string): void {
  if (!gold) return
  out.bondGold = (out.bondGold ?? 0) + gold
  out.coins += gold
  out.bondLines = [...(out.bondLines ?? []), `${why}: +${gold}`]
}

/** A hero at a star, or the coins for one where the pool lacks the copies or the bench a place. */
export function giveHero(game: Game, run: YurmRun, id: UnitId | null | undefined, star = 1): YurmGiveResult | undefined {
  if (!id) return undefined
  const copies = copiesOf(star)
  const free = benchFree(run)
  if (star === 1 && run.pool[id] > 0 && yurmRoomFor(run, id)) return yurmGive(game, run, id)
  if (star === 1 || run.pool[id] < copies || free < 0) {
    earn(run, UNITS[id].cost * copies)
    return undefined
  }
  run.pool[id] -= copies
  const u: YurmUnit = { uid: ++run.uid, id, star }
  run.board.bench[free] = u
  return { u, merged: yurmMerge(run) }
}

/** Any hero of a cost, of whom there are copies enough. */
export const giveCost = (game: Game, run: YurmRun, cost: Cost, star = 1): YurmGiveResult | undefined =>
  giveHero(
    game,
    run,
    yurmDraw(run, cost, ({ id }) => run.pool[id] >= copiesOf(star)),
    star,
  )

/** A hero such as the shop of the run's level sells. */
export function giveUsual(game: Game, run: YurmRun): void {
  const cost = yurmCostRoll(game, run, run.lvl)
  if (cost) giveCost(game, run, cost)
}

/** Any hero of a bond of whom there are copies. */
export function giveMember(game: Game, run: YurmRun, bond: BondId): YurmGiveResult | undefined {
  const ids = Object.keys(UNITS).filter((id) => UNITS[id].bonds.includes(bond) && run.pool[id] > 0)
  return ids.length ? giveHero(game, run, pick(run, ids)) : undefined
}

/** So many gifts of a kind or an id. */
export function gifts(game: Game, run: YurmRun, id: string, count = 1): void {
  for (let n = 0; n < count; n++) yurmGift(game, run, id)
}

export const giveAdv = (game: Game, run: YurmRun): string => yurmInvAdd(game, run, pick(run, ADV))

/** The first advanced item that suits a hero. */
export const advRec = (id: UnitId): string | undefined => yurmRec(id).find((item) => ITEMS[item]?.kind === 'adv')

/** Whether something that happens every `n` times is due. */
export function every(state: { n?: number }, n: number): boolean {
  state.n = ((state.n ?? 0) + 1) % n
  return !state.n
}

interface Fought {
  game: Game
  run: YurmRun
  out: YurmOutcome
  state: StratState
  fight: YurmFight
}

/** A card that pays after fights, by what they were like. Its name tells for what. */
export const pays = (name: string, gold: (fought: Fought) => number): Pick<YurmStratDef, 'name' | 'after'> => ({
  name,
  after: (game, run, out, state, fight) => pay(out, gold({ game, run, out, state, fight }), name),
})

/** A fight against an opponent, won. */
export const isVictory = ({ win, kind }: YurmOutcome): boolean => win && kind !== 'reward'

/** Opens ores and pays what is in them. */
export function openOres(game: Game, run: YurmRun, ...ores: OreId[]): void {
  for (const { gold } of yurmOpenOres(game, run, ores)) earn(run, gold)
}

export const ANY: readonly number[] = [1, 2, 3]
export const EARLY: readonly number[] = [1, 2]
export const LATE: readonly number[] = [2, 3]
