// Nothing is lost or made from nothing: thousands of random steps on random stocks, each held against what was shown before it.
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { ascCap } from '../../core/growth.ts'
import { Game } from '../game.ts'
import type { ConeItem } from '../goods.ts'
import { setGrobraxLevel } from '../rewards/experience.ts'
import { addItem } from '../rewards/give.ts'
import { newRosterEntry } from '../state.ts'
import { coneAfter, coneAscend, coneAscInfo, coneFeedExp, coneMerge, conePlan, coneReach, coneWorn } from './cone-levels.ts'
import { coneSalvage, coneSalvagePreview } from './cone-salvage.ts'
import { ascend, ascInfo, ascReady } from './hero-ascension.ts'
import { expAfter, planUp, upReach } from './hero-levels.ts'
import type { Items } from './material-lines.ts'
import { matGather, matPlan } from './materials.ts'
import type { AscCost, UpPlan } from './plan.ts'
import { giveCone, playerWith } from './test-growth.ts'
import { traceNodes } from './trace-tree.ts'
import { traceNode } from './traces.ts'

const GOODS = Object.keys(ITEMS).filter((id) => ['mat', 'exp'].includes(ITEMS[id].kind) || id === 'tears')
const TIERED = GOODS.filter((id) => ITEMS[id].tier)

function randomPlayer(seed: number): Game {
  const game = playerWith({}, {}, seed)
  const { rng, state } = game
  const grown = () => {
    const asc = rng.int(7)
    return { asc, lvl: ascCap(asc) - rng.pick([0, 0, 1, 7]) }
  }
  const wealth = rng.pick([4, 30, 300])
  for (const id of GOODS) if (rng.chance(0.8)) addItem(game, id, 1 + rng.int(wealth))
  state.credits = rng.int(wealth * 3000)
  setGrobraxLevel(game, 10 + rng.int(60))
  const kinds = [1, 2, 3, 4].map(() => rng.pick(Object.keys(CONES)))
  for (let i = 0; i < 24; i++) giveCone(game, rng.pick(kinds), { ...grown(), sup: 1 + rng.int(3), lock: rng.chance(0.3) })
  for (const cone of state.inv.cones.slice(0, 4)) {
    const key = rng.pick(Object.keys(CHARS)).replace('grobrax_p', 'grobrax')
    state.roster[key] = { ...newRosterEntry(), ...grown(), cone: cone.uid, ...(rng.chance(0.15) && { guest: true }) }
  }
  return game
}

/** What a step that was taken may have changed: counts by item, `credits` among them, and the cones that go. */
interface Bill {
  paid?: Items
  got?: Items
  gone?: number[]
}

const ascBill = (cost: AscCost | null): Items => ({ ...cost!.items, credits: cost!.credits })
const planBill = ({ books, items, credits }: UpPlan): Items => ({ ...books, ...items, credits })
const passes = (from: number, to: number): Items => ({ pass: [1, 3, 5].filter((odd) => from < odd && odd <= to).length })
const worth = (picks: Items, each: (id: string) => number): number =>
  Object.entries(picks).reduce((sum, [id, n]) => sum + n * each(id), 0)

/** Mostly sound, sometimes not. */
const someCount = ({ rng }: Game): number => rng.pick([0, 1, 1, 1, 2, 2, 3, 3, 9, 40, -1, 0.5, Number.NaN])
const someUids = ({ rng, state }: Game): number[] => Array.from({ length: rng.int(3) }, () => rng.int(state.uid + 1))

/** Each tries a step, and answers with its bill, or with nothing when it is refused. */
const STEPS: Record<string, (game: Game, key: string, cone: ConeItem) => Bill | null | false> = {
  books(game, key) {
    const picks = { exp1: someCount(game), exp3: someCount(game) }
    const gain = worth(picks, (id) => ITEMS[id].use!.exp!)
    const shown = expAfter(game, key, gain)
    if (!game.useExp(key, picks)) return null
    expect(game.state.roster[key]).toMatchObject(shown)
    return { paid: { ...picks, credits: Math.round(gain / 50) } }
  },
  ascension(game, key) {
    const { asc, cost, why } = ascInfo(game, key)
    expect([ascReady(game, key), !!ascend(game, key)]).toEqual([!why, !why])
    return !why && { paid: ascBill(cost), got: passes(asc, asc + 1) }
  },
  plan(game, key) {
    const target = game.rng.chance(0.5) ? upReach(game, key) : game.rng.int(90)
    const plan = planUp(game, key, target)
    if (!game.applyUp(key, target)) return null
    expect(game.state.roster[key]).toMatchObject({ lvl: plan.to, exp: plan.exp, asc: plan.ascTo })
    expect(plan.to).toBeGreaterThanOrEqual(plan.target)
    return { paid: planBill(plan), got: passes(plan.ascFrom, plan.ascTo) }
  },
  trace(game, key) {
    const { id } = game.rng.pick(traceNodes(key))
    const { ok, cost, tears, to } = traceNode(game, key, id)!
    const held = { ...game.state.inv.items }
    expect(game.trace(key, id)).toBe(ok)
    if (!ok) return null
    expect(traceNode(game, key, id)!.cur).toBe(to)
    const paid: Items = { ...cost!.items, tears, credits: cost!.credits }
    for (const item in cost!.items) if (tears && ITEMS[item].mat === 'path') paid[item] = held[item] ?? 0
    return { paid }
  },
  synthesis(game) {
    const [id, times] = [game.rng.pick(TIERED), someCount(game)]
    const { line, tier = 0 } = ITEMS[id]
    const made = Math.max(1, times)
    return game.synth(id, times) && { paid: { [id]: 3 * made }, got: { [`${line}${tier + 1}`]: made } }
  },
  swap(game) {
    const [from, to, times] = [game.rng.pick(TIERED), game.rng.pick(TIERED), someCount(game)]
    if (!game.exchange(from, to, times)) return null
    expect(ITEMS[from]).toMatchObject({ mat: ITEMS[to].mat, tier: ITEMS[to].tier })
    return { paid: { [from]: 2 * times }, got: { [to]: times } }
  },
  gathering(game) {
    const { rng, state } = game
    const { line } = ITEMS[rng.pick(TIERED)]
    const need = Object.fromEntries([1, 2].map(() => [`${line}${1 + rng.int(3)}`, 1 + rng.int(40)]))
    const steps = matPlan(game, need)
    expect(matGather(game, need)).toBe(!!steps)
    if (!steps) return null
    for (const id in need) expect(state.inv.items[id]).toBeGreaterThanOrEqual(need[id])
    const [paid, got]: Items[] = [{}, {}]
    for (const step of steps) {
      const to = step.op === 'swap' ? step.to : step.from.replace(/\d$/, (tier) => `${Number(tier) + 1}`)
      paid[step.from] = (paid[step.from] ?? 0) + step.times * (step.op === 'swap' ? 2 : 3)
      got[to] = (got[to] ?? 0) + step.times
    }
    return { paid, got }
  },
  aether(game, _key, cone) {
    const [picks, fodder] = [{ aether1: someCount(game), aether3: someCount(game) }, someUids(game)]
    const gain = worth(picks, (id) => ITEMS[id].coneExp!) + coneFeedExp(game, fodder)
    const shown = coneAfter(game, cone, gain)
    if (!game.coneUseExp(cone, picks, fodder)) return null
    expect(cone).toMatchObject(shown)
    return { paid: { ...picks, credits: gain / 10 }, gone: fodder }
  },
  coneAscension(game, _key, cone) {
    const { cost, why } = coneAscInfo(game, cone)
    expect(!!coneAscend(game, cone)).toBe(!why)
    return !why && { paid: ascBill(cost) }
  },
  conePlan(game, _key, cone) {
    const target = game.rng.chance(0.5) ? coneReach(game, cone) : game.rng.int(90)
    const plan = conePlan(game, cone, target)
    expect(!!game.coneApply(cone, target)).toBe(plan.ok)
    if (plan.ok) expect(cone).toMatchObject({ lvl: plan.to, exp: plan.exp, asc: plan.ascTo })
    return plan.ok && { paid: planBill(plan) }
  },
  merge(game, _key, cone) {
    const donor = game.rng.pick(game.state.inv.cones)
    const sum = cone.sup + donor.sup
    if (!coneMerge(game, cone, donor)) return null
    expect([cone.sup, cone.id, sum <= 5]).toEqual([sum, donor.id, true])
    return { gone: [donor.uid] }
  },
  salvage(game) {
    const uids = someUids(game)
    const shown = coneSalvagePreview(game, uids)
    return (
      coneSalvage(game, uids) && { got: Object.fromEntries(shown.items.map(({ id, count }) => [id, count])), gone: shown.uids }
    )
  },
}

const stockOf = ({ state }: Game): Items => ({ ...state.inv.items, credits: state.credits })
const grownOf = ({ state }: Game): string => JSON.stringify([state.roster, state.inv, state.credits])

test('every step of growth pays just what was shown, and a refused one changes nothing', () => {
  const taken: Items = {}
  for (let seed = 1; seed <= 80; seed++) {
    const game = randomPlayer(seed)
    const { rng, state } = game
    for (let n = 0; n < 100; n++) {
      const name = rng.pick(Object.keys(STEPS))
      const about = `${name}, step ${n} of player ${seed}`
      const [before, stock, cones] = [grownOf(game), stockOf(game), [...state.inv.cones]]
      const safe = cones.filter(({ uid, lock }) => lock || coneWorn(game, uid)).map(({ uid }) => uid)
      const bill = STEPS[name](game, rng.pick(Object.keys(state.roster)), rng.pick(cones))
      if (!bill) {
        expect(grownOf(game), about).toBe(before)
        continue
      }
      taken[name] = (taken[name] ?? 0) + 1
      const { paid = {}, got = {}, gone = [] } = bill
      for (const id in { ...paid, ...got }) stock[id] = (stock[id] ?? 0) - (paid[id] ?? 0) + (got[id] ?? 0)
      const left = Object.entries(stock).filter(([id, count]) => count || id === 'credits')
      expect(stockOf(game), about).toEqual(Object.fromEntries(left))
      expect(
        left.filter(([, count]) => !Number.isInteger(count) || count < 0),
        about,
      ).toEqual([])
      expect(state.inv.cones, about).toEqual(cones.filter(({ uid }) => !gone.includes(uid)))
      expect(
        gone.filter((uid) => safe.includes(uid)),
        about,
      ).toEqual([])
    }
    const loaded = new Game({ seed, clock: () => 0, state: JSON.parse(JSON.stringify(game.serialize())) })
    expect([stockOf(loaded), loaded.state.inv.cones]).toEqual([stockOf(game), state.inv.cones])
    for (const key in state.roster)
      if (loaded.state.roster[key]) expect(loaded.state.roster[key].tr).toEqual(state.roster[key].tr)
  }
  expect(Object.keys(STEPS).filter((name) => !(taken[name] >= 10))).toEqual([])
})
