// What the bonds of the team pay over a run: orders, an advance, and the rewards after each fight.
import { CHARS } from '../../../core/content/heroes.ts'
import type { Game } from '../../../world/game.ts'
import { yurmGift } from '../items/inventory.ts'
import { rint } from '../random.ts'
import { yurmBondEx } from '../special/state.ts'
import { BONDS, bondOf, ORDERS } from '../tables/bonds.ts'
import { COMBAT } from '../tables/tuning.ts'
import { POOL, UNITS } from '../tables/units.ts'
import type { BondId, UnitId, YurmBondState, YurmFight, YurmGrant, YurmOutcome, YurmRun } from '../types.ts'
import { bondState } from './bond-state.ts'
import { yurmBigFoe } from './foe-entries.ts'
import { earn } from './purse.ts'
import { yurmRun } from './record.ts'
import { yurmOpenOres } from './rewards.ts'
import { yurmDeployed, yurmGive, yurmRoomFor } from './roster.ts'
import { yurmAddExp, yurmDraw } from './shop.ts'
import { giveDouble } from './units.ts'

const ORDERS_OFFERED = 3
/** What the agency asks for. */
const BREAKS = 4
const TIME_LEFT = 60
const OFF_SHARE = 0.3

/** Whether a fight was fought as ordered. */
function orderDone(order: string, { win, breaks = 0, left, chainElite, near, offDmg = 0, allDmg = 0 }: YurmFight): boolean {
  switch (order) {
    case 'breaks':
      return breaks >= BREAKS
    case 'fast':
      return !!win && (left ?? 0) >= TIME_LEFT
    case 'chainElite':
      return !!chainElite
    case 'noNear':
      return !!win && !near
    default:
      return allDmg > 0 && offDmg >= OFF_SHARE * allDmg
  }
}

/** Grants the rewards that a bond's points have come to. Gives the index of the next one. */
function reach(
  game: Game,
  run: YurmRun,
  out: YurmOutcome,
  key: BondId,
  points: number,
  from: number,
  line: (need: number) => string,
): number {
  const { rewards = [] } = bondOf(key)!
  let at = from
  for (; at < rewards.length && points >= rewards[at][0]; at++) {
    const [need, grant] = rewards[at]
    yurmGrant(game, run, grant, out, line(need))
  }
  return at
}

/** What the bonds that fought pay for the fight. */
export function yurmBondRewards(game: Game, run: YurmRun, out: YurmOutcome): void {
  const fight = run.fight!
  const { tiers = {}, members, echoGot = [], jury } = fight
  const { bond } = run
  Object.assign(out, { bondLines: [], bondHeroes: [], bondGold: 0 })

  if ('scholars' in tiers) {
    const { dna, dnaMul } = BONDS.scholars
    const gathered = (members?.scholars ?? []).reduce((sum, star) => sum + dna[star - 1], 0)
    out.dna = Math.round(gathered * dnaMul[tiers.scholars])
    bond.dna += out.dna
    bond.dnaAt = reach(game, run, out, 'scholars', bond.dna, bond.dnaAt, (need) => `ДНК ${need}`)
  }
  if ('brigevro' in tiers && out.kind !== 'reward') {
    out.geo = BONDS.brigevro.geo[tiers.brigevro] * (fight.win && !fight.near ? 2 : 1)
    bond.geo += out.geo
    bond.geoAt = reach(game, run, out, 'brigevro', bond.geo, bond.geoAt, (need) => `Жила ${need}`)
  }
  if ('glusy' in tiers && echoGot.length) {
    bond.echoes = [...bond.echoes, ...echoGot].slice(-BONDS.glusy.keep[tiers.glusy])
    out.echoes = echoGot.length
  }
  if ('vrofetha' in tiers && bond.order) {
    const done = orderDone(bond.order, fight)
    out.order = { id: bond.order, done }
    if (done) {
      out.bondGold! += BONDS.vrofetha.pay[tiers.vrofetha]
      run.free += BONDS.vrofetha.free[tiers.vrofetha]
    }
  }
  if (tiers.tromito >= 1 && jury) bond.jury[run.plane] = Math.max(bond.jury[run.plane] ?? 0, jury)
  out.bondGold! += (fight.spCoins ?? 0) + (fight.kitCoins ?? 0)
  const judged = bond.jury[run.plane]
  if (out.kind === 'boss' && judged) {
    out.ores.push(...yurmOpenOres(game, run, ['ore2']))
    out.jury = judged
  }
  out.coins += out.bondGold!
}

/** Pays a reward and tells of it. */
function yurmGrant(game: Game, run: YurmRun, grant: YurmGrant, out: YurmOutcome, line: string): void {
  const { gold = 0, free = 0, exp = 0, heroes = [], hero, items = [], allFive } = grant
  const names: string[] = []
  let coins = gold
  const take = (id: UnitId): void => {
    if (yurmRoomFor(run, id)) {
      yurmGive(game, run, id)
      names.push(CHARS[id].name)
    } else coins += UNITS[id].cost
  }
  run.free += free
  const ups = exp ? yurmAddExp(game, run, exp) : 0
  for (const cost of heroes) {
    const id = yurmDraw(run, cost)
    if (id) take(id)
  }
  if (hero && run.pool[hero] > 0) take(hero)
  for (const id of items) yurmGift(game, run, id)
  for (const id of allFive ? POOL.filter((key) => UNITS[key].cost === 5) : []) {
    if (giveDouble(run, id)) names.push(`${CHARS[id].name} 2★`)
    else coins += UNITS[id].cost
  }
  out.bondGold = (out.bondGold ?? 0) + coins
  out.bondUps = (out.bondUps ?? 0) + ups
  out.bondItems = (out.bondItems ?? 0) + items.length
  out.bondHeroes = [...(out.bondHeroes ?? []), ...names]
  out.bondLines = [...(out.bondLines ?? []), line]
}

/** What the bonds of the team come to. */
export function yurmBonds(run: YurmRun): Record<BondId, YurmBondState> {
  return bondState(yurmDeployed(run), yurmBondEx(run))
}

/** Orders for the next fight, none that it can't fulfil. */
export function yurmRollOrders(run: YurmRun): string[] {
  const can = (id: string): boolean => (id === 'fast' ? COMBAT.has(run.nodes[run.node]) : id !== 'chainElite' || yurmBigFoe(run))
  const left = ORDERS.map(({ id }) => id).filter(can)
  return Array.from({ length: Math.min(ORDERS_OFFERED, left.length) }, () => left.splice(rint(run, left.length), 1)[0])
}

/** Takes an order in place of the one taken before. */
export function yurmPickOrder(game: Game, id: string): boolean {
  const run = yurmRun(game)
  if (run?.phase !== 'prep' || !run.bond.orders?.includes(id)) return false
  run.bond.order = id
  return true
}

export function yurmCanAdvance(run: YurmRun | null): boolean {
  return !!run && !run.bond.debt && run.bond.advPlane !== run.plane && yurmBonds(run).vrofetha.tier >= 1
}

/** Borrows coins of the agency. */
export function yurmTakeAdvance(game: Game): boolean {
  const run = yurmRun(game)
  if (run?.phase !== 'prep' || !yurmCanAdvance(run)) return false
  const { advance, debt, debtNodes } = BONDS.vrofetha
  earn(run, advance)
  run.bond.advPlane = run.plane
  run.bond.debt = { due: run.step + debtNodes, amount: debt }
  return true
}
