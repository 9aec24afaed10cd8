/*
 * Plays the growth of heroes and cones through against the game's own content tables: ascensions,
 * level plans, made-up materials, merging and salvage of cones, and the loading of old saves.
 * playerWith builds a game from the items held and the fields set for dashas. Most tests then act
 * on one game step by step, so a later expectation rests on what earlier lines spent or raised,
 * and their order matters. Expected prices come from the tables, so a change of balance there
 * shows up here.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CALYX } from '../../core/content/calyx.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { Game } from '../game.ts'
import { addExp, expCredits, setGrobraxLevel } from '../rewards/experience.ts'
import { addItem } from '../rewards/give.ts'
import { ASC } from './asc-table.ts'
import { coneAscCost, coneMerge } from './cone-levels.ts'
import { coneManageLock, coneSalvage, coneSalvageList, sortCones } from './cone-salvage.ts'
import { ascCost, ascend, ascInfo, ascNoteDue } from './hero-ascension.ts'
import { planUp, upDefault, upLimit, upReach } from './hero-levels.ts'
import { matGather } from './materials.ts'
import { gateOk, levelCap } from './phases.ts'
import { pickExp } from './plan.ts'
import { BEST, giveCone, PLAIN, playerWith, RARE } from './test-growth.ts'
import { traceSpec } from './traces.ts'

test('every hero and every cone grows with items that exist', () => {
  const game = playerWith()
  const keys = Object.keys(CHARS).filter((key) => key !== 'grobrax_p')
  const costs = [0, 1, 2, 3, 4, 5].flatMap((phase) => [
    ...keys.map((key) => [key, ascCost(game, key, phase)] as const),
    ...Object.keys(CONES).map((id) => [id, coneAscCost(game, { uid: 0, id, sup: 1 }, phase)] as const),
  ])
  // A null cost would throw here, so this also holds that each phase from 0 to 5 has a price. What
  // is compared is the list of offenders, which a failure then names.
  expect(costs.filter(([, cost]) => !Object.keys(cost!.items).every((id) => ITEMS[id]))).toEqual([])
  // asc_ecto is the one shadow material that no domain in CALYX offers; a new one without a domain
  // would join this list.
  expect(Object.keys(ASC.shadows).filter((id) => !CALYX.some(({ mat }) => mat === id))).toEqual(['asc_ecto'])
  expect(Object.values(ASC.coneExp).map((curve) => curve.reduce((a, b) => a + b))).toEqual([597_440, 796_590, 995_700])
})

test('an ascension tells what stands in its way, one thing after another', () => {
  const game = playerWith({ legion1: 8 }, { lvl: 19 })
  const why = () => ascInfo(game, 'dashas').why
  setGrobraxLevel(game, 14)
  game.state.credits = 639
  expect(why()).toBe('lvl')
  addExp(game, 'dashas', 1e9)
  // The shortage is worked out before the account level is compared, so short and synth are filled
  // though the reason is 'tl'. The 8 legion1, swapped two for one, make exactly the 4 core1
  // needed.
  expect(ascInfo(game, 'dashas')).toMatchObject({ why: 'tl', short: ['core1'], synth: true })
  setGrobraxLevel(game, 15)
  expect(why()).toBe('mats')
  matGather(game, { core1: 4 })
  expect([why(), game.alerts().chars]).toEqual(['credits', false])
  // The price is 640, one more than the 639 set above.
  game.state.credits++
  expect(game.alerts().chars).toBe(true)
  expect(ascend(game, 'dashas')).toEqual({ from: 0, to: 1, cap: 30, pass: true })
  // Used-up items lose their key instead of staying at 0, so only the pass for the odd phase 1 is
  // left. The reason is 'lvl' again because the cap has moved from 20 to 30.
  expect([game.state.inv.items, game.state.credits, why()]).toEqual([{ pass: 1 }, 0, 'lvl'])
})

test('a guest has no cap and takes no books', () => {
  const game = playerWith({ exp1: 5, core1: 9 }, { guest: true })
  // A guest has no phase, so the cap falls back to MAX_LVL and the gate is compared with the
  // guest's level.
  expect([levelCap(game, 'dashas'), gateOk(game, 'dashas', 20)]).toEqual([80, true])
  expect([game.useExp('dashas', { exp1: 1 }), ascend(game, 'dashas'), game.applyUp('dashas', 21)]).toEqual([null, null, null])
})

test('the notice of the cap is due once, for the party only', () => {
  const game = playerWith()
  expect(ascNoteDue(game)).toBe(false)
  game.state.party.push('dashas')
  expect(ascNoteDue(game)).toBe(true)
  game.state.flags.asc_note = true
  expect(ascNoteDue(game)).toBe(false)
})

test('small books that turn out not to be needed are put back', () => {
  // pickExp doesn't read `have`; the stock is its third argument.
  const books = [500, 2000, 6000].map((exp) => ({ id: `b${exp}`, exp, have: 0 }))
  // The first pass takes 3, 1 and 1 books, 9500 in all. That is 2500 too much, so the second puts
  // the three of 500 back; the 1000 still over is less than a book of 2000.
  expect(pickExp(7000, books, { b500: 3, b2000: 1, b6000: 5 })).toEqual({ out: { b500: 0, b2000: 1, b6000: 1 }, sum: 8000 })
})

test('a plan names its whole price while books are missing', () => {
  const [poor, rich] = [{ exp3: 1 }, { exp3: 999 }].map((items) => planUp(playerWith(items, { lvl: 1 }), 'dashas', 20))
  // Credits are charged on the larger of need and sum: the need while books are short, the sum
  // once they overshoot. Level 20 is the cap of phase 0, so no ascension adds to the price.
  expect([poor.ok, poor.credits]).toEqual([false, expCredits(poor.need)])
  expect(rich.credits).toBe(expCredits(rich.sum))
})

test('the quick plan goes as far as the account level and the stock allow', () => {
  const game = playerWith({ exp3: 999, core1: 3 })
  // With 3 of the 4 core1 for phase 1 the reach stays at the present level, 20. The default then
  // proposes the next cap, 30, though it can't be paid yet.
  expect([upLimit(game, 'dashas'), upReach(game, 'dashas'), upDefault(game, 'dashas')]).toEqual([30, 20, 30])
  addItem(game, 'core1', 9)
  // The 31 asked for is cut to the limit of 30.
  expect(planUp(game, 'dashas', 31)).toMatchObject({ target: 30, items: { core1: 4 }, ok: true })
  setGrobraxLevel(game, 30)
  expect([upLimit(game, 'dashas'), upReach(game, 'dashas')]).toEqual([50, 40])
  // Phases 1 and 2 take 4 and 8 core1. Only the odd one brings a pass.
  expect(game.applyUp('dashas', 40)).toMatchObject({ items: { core1: 12 }, pass: 1 })
  // Experience is 0 because whatever the books overshoot at the cap is lost.
  expect(game.state.roster.dashas).toMatchObject({ lvl: 40, exp: 0, asc: 2 })
})

// The columns are the stock, the need, and the stock afterwards, null when the need can't be met.
// For two tiers up, 9 legion1 become 3 legion2 and these 1 legion3; with 8 the chain breaks.
test.each([
  ['a swap', { core2: 5 }, { legion2: 2 }, { core2: 1, legion2: 2 }],
  ['what is needed lends nothing', { core2: 3, legion1: 3 }, { legion2: 1, core2: 3 }, { core2: 3, legion2: 1 }],
  ['two tiers up', { legion1: 9 }, { legion3: 1 }, { legion3: 1 }],
  ['a tier made on the way', { legion1: 12 }, { legion3: 1, legion2: 1 }, { legion3: 1, legion2: 1 }],
  ['too little', { legion1: 8 }, { legion3: 1 }, null],
  ['another kind', { sasil1: 9 }, { legion1: 1 }, null],
  ['a shadow material', { asc_gust: 9, legion1: 3 }, { legion2: 1, asc_rime: 1 }, null],
])('a shortage is made up: %s', (_name, held, need, after) => {
  const game = playerWith(held)
  // A failed gather must leave the stock as it was: the plan is finished on a copy of the counts
  // before any step is carried out.
  expect([matGather(game, need), game.state.inv.items]).toEqual([!!after, after ?? held])
})

test('fodder gives experience by its rarity, once however often it is named', () => {
  const game = playerWith()
  const cone = giveCone(game, BEST)
  const uids = [1, 2, 3].map(() => giveCone(game, PLAIN).uid)
  // Three cones at 500 each make 1500; the repeated uid would make it 2000 if it counted twice.
  expect(game.coneUseExp(cone, {}, [...uids, uids[0]])).toEqual({ from: 1, to: 7, gain: 1500, cost: 150 })
  expect(game.state.inv.cones).toEqual([cone])
})

test('copies merge up to the fifth superimposition', () => {
  const game = playerWith()
  const [cone, three, two] = [3, 3, 2].map((sup) => giveCone(game, RARE, { sup }))
  // 3 + 3 would pass the limit of 5, so that merge is refused and its copy stays; 3 + 2 just fits.
  expect([coneMerge(game, cone, three), coneMerge(game, cone, two)]).toEqual([null, { sup: 5 }])
  expect(game.state.inv.cones).toEqual([cone, three])
})

test.each([
  [PLAIN, {}, { aether1: 1 }],
  [RARE, { sup: 2 }, { aether2: 6 }],
  [RARE, { lvl: 2 }, { aether1: 1, aether2: 3 }],
  [PLAIN, { exp: 300 }, { aether1: 1 }],
  [PLAIN, { lvl: 20 }, { aether1: 2, aether3: 2 }],
  [BEST, {}, {}],
])('salvage of %s with %o', (id, fields, left) => {
  const game = playerWith()
  coneSalvage(game, [giveCone(game, id, fields).uid])
  expect(game.state.inv.items).toEqual(left)
})

test('just enough copies stay locked for the last superimposition', () => {
  const game = playerWith()
  const cones = [{ lock: true }, { sup: 3 }, { lvl: 5 }, { lock: true }, { sup: 2, lock: true }].map((fields) =>
    giveCone(game, RARE, fields),
  )
  // The result counts the locks that changed: two opened and two closed, while the fifth stays
  // shut.
  expect(coneManageLock(game, 'unlock4_extra')).toBe(4)
  expect(cones.map(({ lock }) => lock)).toEqual([false, true, true, false, true])
})

test('a sort turns its key and the rarity round, and keeps the other ties', () => {
  const game = playerWith()
  const cones = [
    giveCone(game, PLAIN, { lock: true }),
    giveCone(game, PLAIN),
    giveCone(game, RARE),
    giveCone(game, PLAIN, { lvl: 9 }),
  ]
  const places = (list: typeof cones) => list.map((cone) => cones.indexOf(cone))
  // Level 9 comes first, then the rarer cone among equal levels; the two plain ones keep their
  // order, though one is locked.
  expect(places(sortCones(game, cones, 'lvl', -1))).toEqual([3, 2, 0, 1])
  expect(places(coneSalvageList(game))).toEqual([1, 0, 2])
})

test('a save from before growth loads with phases, cone levels, traces and what it missed, once', () => {
  const old = JSON.parse(JSON.stringify(playerWith({}, { lvl: 47, cone: 7, asc: undefined }).serialize()))
  old.roster.grobrax = { ...old.roster.grobrax, lvl: 20, asc: undefined }
  old.inv.cones = [7, 8].map((uid) => ({ uid, id: RARE }))
  Object.assign(old, { trv: undefined, asv: undefined, tlGot: [5, 19], flags: { first_doomsday: true } })
  // Stringifying drops the keys set to undefined, so the save really lacks trv, asv and the
  // phases, as the migrations expect.
  const game = new Game({ seed: 1, clock: () => 0, state: JSON.parse(JSON.stringify(old)) })
  const { inv, trBack, flags } = game.state
  // A level on the border counts as ascended: 20 gives phase 1 and cap 30, 47 gives phase 3 and
  // cap 50.
  expect([levelCap(game, 'grobrax'), levelCap(game, 'dashas')]).toEqual([30, 50])
  // Cone 7 takes the level of its wearer, dashas; cone 8 has none and takes the average level,
  // here 20.
  expect(inv.cones).toMatchObject([
    { lvl: 47, asc: 3, exp: 0, sup: 1 },
    { lvl: 20, asc: 1 },
  ])
  expect(traceSpec(game, 'dashas')).toEqual({ basic: 3, skill: 4, ult: 4, talent: 4, on: ['a2', 's1', 's2', 's3', 's4'] })
  expect(trBack).toEqual({ shadow_shyhax: 1, sasil1: 5, echo_doom: 2 })
  // Level 19 and the first win fill trBack, while the 6 aether1 of level 5 come on top. The flag
  // keeps that win from being paid again.
  expect([inv.items, flags.tr_first_doomsday]).toEqual([{ ...trBack, aether1: 6 }, true])
  // The second load finds the version marks set, so it must give nothing more.
  const again = new Game({ seed: 1, clock: () => 0, state: JSON.parse(JSON.stringify(game.serialize())) })
  expect([again.state.inv, again.state.roster]).toEqual([inv, game.state.roster])
})
