// What the player does with the special units between the fights: the console, the investment, the wild card, the dog's emblems.
import { clamp } from '../../../core/math.ts'
import type { Game } from '../../../world/game.ts'
import { yurmInv, yurmInvAdd } from '../items/inventory.ts'
import { ITEMS } from '../items/table.ts'
import { joinRun } from '../run/moments.ts'
import { earn } from '../run/purse.ts'
import { yurmRun } from '../run/record.ts'
import { yurmMerge } from '../run/roster.ts'
import { yurmAddExp, yurmPrepOpen } from '../run/shop.ts'
import { benchFree, copiesOf } from '../run/units.ts'
import { GM_SETS } from '../tables/rivals.ts'
import { UNITS } from '../tables/units.ts'
import type { BondId, UnitId, YurmRun } from '../types.ts'
import { byStar, yurmBest, yurmDethainCap, yurmGm, yurmLaiduthSlots, yurmSpecial, yurmWildCost, yurmWildMax } from './state.ts'
import { DIR_BONDS, SPECIAL } from './table.ts'
import type { YurmPayout } from './types.ts'

/** Why nothing was done. */
export type YurmSpecialRefusal =
  'owner' | 'phase' | 'cap' | 'used' | 'target' | 'busy' | 'gold' | 'same' | 'emblem' | 'slots' | 'unique' | 'perm'

/** What the console can call up comes with three stars. */
const SET_STAR = 3

const bondOfItem = (id: string): BondId | undefined => ITEMS[id]?.bond

/** A hero out of the console, or its price when the bench is full. The console doesn't ask whether the pool has as many copies. */
function callUp(run: YurmRun, id: UnitId): void {
  const copies = copiesOf(SET_STAR)
  const free = benchFree(run)
  if (free < 0) return earn(run, copies * UNITS[id].cost)
  run.pool[id] = Math.max(0, run.pool[id] - copies)
  run.board.bench[free] = { uid: ++run.uid, id, star: SET_STAR }
}

/** The investment comes back, with a gain unless it is a refund. */
export function yurmDethainPay(run: YurmRun, refund = false): YurmPayout | null {
  const sp = yurmSpecial(run)
  if (!sp.dethain) return null
  const { owner, gain: shares } = SPECIAL.dethain
  const { amt } = sp.dethain
  const gain = refund ? 0 : Math.round(amt * byStar(shares, yurmBest(run, owner)))
  run.gold += amt
  earn(run, gain)
  sp.dethain = null
  run.dethainPaid = { amt, gain }
  return run.dethainPaid
}

/** Uses the console. */
export function yurmGmAct(game: Game, what: 'hp' | 'coins' | 'team' | 'ore', value = 0): YurmSpecialRefusal | undefined {
  const run = yurmRun(game)
  const gm = run && yurmGm(run)
  if (!run || !gm) return 'owner'
  if (!yurmPrepOpen(run)) return 'phase'
  const { hpMin, hpMax, coins, coinsMax, teamHp, ores } = SPECIAL.player1
  switch (what) {
    case 'hp':
      gm.hp = clamp(Math.round(value * 100) / 100, hpMin, hpMax)
      return
    case 'coins':
      if (gm.coins >= coinsMax) return 'cap'
      gm.coins += coins
      earn(run, coins)
      return
    case 'team':
      if (gm.teamAt === run.step) return 'used'
      gm.teamAt = run.step
      run.hp += teamHp
      run.hpMax = Math.max(run.hpMax, run.hp)
      return
    case 'ore': {
      const set = GM_SETS[value]
      if (!set) return 'target'
      if (gm.ores >= ores) return 'cap'
      gm.ores++
      for (const id of set.heroes ?? []) callUp(run, id)
      yurmMerge(run)
      for (const [id, count] of set.items ?? []) for (let n = 0; n < count; n++) yurmInvAdd(game, run, id)
      if (set.exp) yurmAddExp(game, run, set.exp)
      return
    }
    default:
      return 'target'
  }
}

/** Gives coins to the collector. */
export function yurmInvest(game: Game, amount: number): YurmSpecialRefusal | undefined {
  const run = yurmRun(game)
  if (!run || !yurmPrepOpen(run)) return 'phase'
  const cap = yurmDethainCap(run)
  const sp = yurmSpecial(run)
  if (!cap) return 'owner'
  if (sp.dethain) return 'busy'
  const amt = Math.min(Math.floor(amount), cap, run.gold)
  if (!(amt > 0)) return 'gold'
  run.gold -= amt
  sp.dethain = { amt, due: run.step + SPECIAL.dethain.nodes }
}

/** Lets the wild card join a direction in place of the one that it joined first. */
export function yurmSetWild(game: Game, key: BondId): YurmSpecialRefusal | undefined {
  const run = yurmRun(game)
  if (!run || !yurmPrepOpen(run)) return 'phase'
  if (!DIR_BONDS.includes(key)) return 'target'
  const most = yurmWildMax(run)
  const sp = yurmSpecial(run)
  if (!most) return 'owner'
  if (sp.wild.slice(-most).includes(key)) return 'same'
  const cost = yurmWildCost(run)
  if (run.gold < cost) return 'gold'
  run.gold -= cost
  sp.wildAt = run.step
  sp.wild = [...sp.wild.filter((other) => other !== key), key].slice(-most)
}

/** Puts an emblem of the inventory on the dog. */
export function yurmLaiduthGive(game: Game, i: number): YurmSpecialRefusal | undefined {
  const run = yurmRun(game)
  const item = run && yurmInv(game, run)[i]
  if (!run || !item) return 'target'
  if (!yurmPrepOpen(run)) return 'phase'
  const { laiduth } = yurmSpecial(run)
  const slots = yurmLaiduthSlots(run)
  const bond = bondOfItem(item.id)
  if (!slots) return 'owner'
  if (!bond) return 'emblem'
  if (laiduth.length >= slots) return 'slots'
  if (laiduth.some(({ id }) => bondOfItem(id) === bond)) return 'unique'
  run.inv.splice(i, 1)
  laiduth.push(item)
}

/** Takes an emblem back, or the last one that can be taken. */
export function yurmLaiduthTake(game: Game, slot?: number): YurmSpecialRefusal | undefined {
  const run = yurmRun(game)
  if (!run || !yurmPrepOpen(run)) return 'phase'
  const { laiduth } = yurmSpecial(run)
  const item = slot === undefined ? laiduth.findLast(({ perm }) => !perm) : laiduth[slot]
  if (!item) return 'target'
  if (item.perm) return 'perm'
  laiduth.splice(laiduth.indexOf(item), 1)
  yurmInv(game, run).push(item)
}

/** After a sale nobody may keep what only the sold one could hold. */
export function yurmSpecialSold(game: Game, run: YurmRun): void {
  const { laiduth } = yurmSpecial(run)
  const { owner } = SPECIAL.laiduth
  const slots = yurmBest(run, owner) ? yurmLaiduthSlots(run) : 0
  while (laiduth.length > slots && yurmLaiduthTake(game) === undefined);
  if (!yurmBest(run, SPECIAL.dethain.owner)) yurmDethainPay(run, true)
}

joinRun({
  sold(game, run, unit) {
    yurmGm(run, unit)
    yurmSpecialSold(game, run)
  },
})
