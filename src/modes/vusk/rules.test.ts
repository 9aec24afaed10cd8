/*
 * Plays the memory challenge through a real game: runs and their stars, teams, the order of
 * stages, tiers, the shop, the weekly echoes and saves. `playerAt` makes a player who has come as
 * far as a given stage, and `end` fights a battle whose outcome is set by hand, so no test depends
 * on how a fight goes. Tests about periods pass in a clock of their own and move it.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import { CONES } from '../../core/content/cones.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { giveUpBattle, retryBattle } from '../../world/battles/ending.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import { memoryReward, SHOP } from './goods.ts'
import { vuskBegin, vuskFight, vuskLeft, vuskRun } from './run.ts'
import { vuskBuy, vuskConeOwned, vuskEchoLucent, vuskEchoUsed, vuskShop, vuskShopLeft } from './shop.ts'
import { ALL, STAGES } from './stages.ts'
import { vuskAlert, vuskClaim, vuskClaimAll, vuskTotal } from './stars.ts'
import { vusk, vuskReady, vuskRec, vuskSetTeam, vuskTeam, vuskUnlocked, vuskWeak } from './teams.ts'

/**
 * The order matters: by default the first four form the team of the first node and the next four
 * that of the second. The ninth is left over.
 */
const HEROES = ['grobrax', 'dashas', 'veklaith', 'vaiho', 'hook', 'queblik', 'lablun', 'kaiskyn', 'bigroth']

/** A player with nine heroes who has cleared the stages before `n`. */
function playerAt(n: number, clock = Date.now): Game {
  const game = new Game({ seed: 1, clock })
  const { state } = game
  for (const key of HEROES) state.roster[key] = newRosterEntry(50)
  state.party = HEROES.slice(0, 5)
  state.flags.vusk_met = true
  // Cleared without any star, so the stages open but add nothing to the totals.
  for (let i = 1; i < n; i++) vusk(game).st[i] = { clear: true, stars: [false, false, false], best: 0 }
  return game
}

/** Fights the next battle, which ends like this. */
function end(game: Game, win: boolean, { cyc = 1, down = 0 } = {}, index?: number) {
  const battle = vuskFight(game, index)!
  battle.start()
  // Only after the start, which builds a fresh clock and would wipe these numbers.
  Object.assign(battle.vusk!, { cyc, down })
  decideBattle(battle, win)
  return game.endBattle()!.vusk!
}

test('the stages are those that the tables promise', () => {
  expect(STAGES.map(({ lvl }) => lvl)).toEqual([18, 22, 25, 27, 29, 30, 32, 35, 37, 39, 40, 41, 44, 47, 49])
  // Flattens nodes, battles and waves down to the ids. Comparing the unknown ones with an empty
  // list makes a failure name them.
  const foes = ALL.flatMap(({ nodes }) => nodes.flat().flatMap(({ waves }) => waves.flat()))
  expect(foes.filter((id) => !ENEMIES[id])).toEqual([])
  expect(SHOP.cones.rows.filter(({ cone }) => !CONES[cone!])).toEqual([])
  expect([16, 21].map((n) => memoryReward(n).credits)).toEqual([2500, 5000])
})

test('stars gather over several clears, and the first clear pays once', () => {
  const game = playerAt(1)
  // Every call is a whole new run of stage 1, whose budget is 20 cycles: 5 used leave 15. One
  // fallen hero still allows the third star, two don't.
  const clear = (cyc: number, down: number) => {
    expect(vuskBegin(game, 1)).toBe(true)
    return end(game, true, { cyc, down }).clear!
  }
  expect(clear(5, 2)).toMatchObject({ left: 15, stars: [true, true, false], fresh: [true, true, false], first: true })
  expect(vuskRun(game)).toBeNull()
  // Whoever closes the page now has it all.
  expect(game.events).toContainEqual({ t: 'autosave' })
  const { credits } = game.state
  // A worse clear takes nothing away: 5 left earns neither cycle star, yet the record keeps both
  // and adds the third, and `best` stays 15.
  expect(clear(15, 0)).toMatchObject({ left: 5, stars: [false, false, true], fresh: [false, false, true], first: false, got: [] })
  expect([vuskRec(game, 1), game.state.credits]).toEqual([{ clear: true, stars: [true, true, true], best: 15 }, credits])
  // Just the cycles that each of the two stars asks for.
  expect([clear(10, 1).stars, clear(6, 1).stars]).toEqual([
    [true, false, true],
    [true, true, true],
  ])
})

test('a defeat costs the run nothing, and the battle can be fought again or left', () => {
  const game = playerAt(6)
  // A deep copy, since the game changes its state in place and the comparison at the end would
  // otherwise see the same objects twice.
  const before = structuredClone([game.state.roster, game.state.credits, game.state.party])
  vuskBegin(game, 6)
  // The second of the two battles first.
  expect(end(game, true, { cyc: 4, down: 1 }, 1)).toMatchObject({ next: 'battle', bi: 1 })
  // That battle is already won, so it can't be fought again in this run.
  expect(vuskFight(game, 1)).toBeNull()
  expect(end(game, false, { cyc: 9, down: 4 })).not.toHaveProperty('next')
  // The 9 cycles and 4 fallen of the defeat are dropped. Only the won battle counts, which leaves
  // 20 - 4 = 16.
  expect([vuskRun(game), vuskLeft(game)]).toEqual([{ n: 6, node: 0, used: 4, down: 1, done: [[1]] }, 16])
  // The new try starts from the same 4 used cycles and with the same team.
  expect(retryBattle(game)).toBe(true)
  expect([game.battle!.opts.vusk!.used, game.battle!.allies.map(({ key }) => key)]).toEqual([4, HEROES.slice(0, 4)])
  game.battle!.start()
  decideBattle(game.battle!, false)
  game.endBattle()
  // Giving up ends the whole run, the battle already won included, and leaves no record of the
  // stage.
  expect([giveUpBattle(game), game.battle, game.battleCtx, vuskRun(game)]).toEqual([true, null, null, null])
  expect([game.state.roster, game.state.credits, game.state.party]).toEqual(before)
  expect(vuskRec(game, 6)).toBeUndefined()
})

test('a stage of two nodes wants two teams without a common hero', () => {
  const game = playerAt(11)
  expect([0, 1].map((node) => vuskTeam(game, 11, node))).toEqual([HEROES.slice(0, 4), HEROES.slice(4, 8)])
  // A hero given twice and one who doesn't exist. Then the first node claims the hook too, which
  // leaves the second team empty, and a stage with an empty team can't begin.
  vuskSetTeam(game, 11, 1, ['hook', 'hook', 'nobody'])
  vuskSetTeam(game, 11, 0, ['hook', 'dashas'])
  expect([vuskTeam(game, 11, 0), vuskTeam(game, 11, 1), vuskReady(game, 11), vuskBegin(game, 11)]).toEqual([
    ['hook', 'dashas'],
    [],
    false,
    false,
  ])
  vuskSetTeam(game, 11, 1, ['bigroth'])
  expect(vuskBegin(game, 11)).toBe(true)
  expect(end(game, true).next).toBe('node')
  // The second node is fought by its own team, with no hero of the first.
  expect(vuskFight(game)!.allies.map(({ key }) => key)).toEqual(['bigroth'])
})

test('stages open one after another, the second series by its own story', () => {
  const game = playerAt(3)
  const open = () => ALL.filter(({ n }) => vuskUnlocked(game, n)).map(({ n }) => n)
  expect(open()).toEqual([1, 2, 3])
  // Opens only the first stage of the second series; progress in the first series doesn't matter
  // for it.
  game.state.flags.lf_thequenes_done = true
  expect(open()).toEqual([1, 2, 3, 16])
  expect(vuskBegin(game, 4)).toBe(false)
  // Without this flag even the first stage is refused.
  delete game.state.flags.vusk_met
  expect(vuskBegin(game, 1)).toBe(false)
  expect(vuskWeak(ALL[15], 0)).toHaveLength(3)
})

test('every star tier pays once', () => {
  const game = playerAt(1)
  const { st } = vusk(game)
  for (const n of [1, 2, 16]) st[n] = { clear: true, stars: [true, true, true], best: 9 }
  // Without an argument only the first series counts: stages 1 and 2 give 6, and stage 16 adds 3
  // to the sum of all.
  expect([vuskTotal(game), vuskTotal(game, 'all'), vuskAlert(game)]).toEqual([6, 9, true])
  // A tier not to be had, tier zero and a fraction are all refused.
  expect([vuskClaim(game, 3), vuskClaim(game, 0), vuskClaim(game, 1.5)]).toEqual([null, null, null])
  expect(vuskClaim(game, 2)).toHaveLength(3)
  vuskClaimAll(game)
  // Three tiers at 80 feathers make 240. Tiers of the first series are stored as plain numbers,
  // those of the second with the id of the series in front.
  expect([game.state.inv.items.feather, vusk(game).got, vuskAlert(game)]).toEqual([240, [2, 1, 'grethax:1'], false])
  expect([vuskClaim(game, 2), vuskClaimAll(game)]).toEqual([null, []])
})

test('the limits of the shop last for a period', () => {
  // Months count from zero here, so 10 is November.
  let now = new Date(2026, 10, 30, 12).getTime()
  const game = playerAt(1, () => now)
  // Enough lucent for one cone at 200, but not for two.
  game.give({ items: { feather: 2000, lucent: 250 } })
  const rows = () => vuskShop(game, 'jokes').map(({ i, left }) => [i, left])
  expect(rows()).toEqual([
    [0, 1],
    [1, 10],
    [2, 12],
  ])
  // Row 3 waits for row 2 to sell out, two cones cost 400, and there is no row 9.
  expect([vuskBuy(game, 'jokes', 3), vuskBuy(game, 'cones', 0, 2), vuskBuy(game, 'jokes', 9)]).toEqual([null, null, null])
  const { credits } = game.state
  // An order beyond the limit is cut to what is left: 12 packs for 120 feathers, which bring 12 *
  // 2500 = 30000 credits.
  expect(vuskBuy(game, 'jokes', 2, 99)).toHaveLength(12)
  expect([game.state.credits - credits, game.state.inv.items.feather, vuskBuy(game, 'jokes', 2)]).toEqual([30_000, 1880, null])
  expect(vuskBuy(game, 'jokes', 3, 3)).toHaveLength(3)
  expect([vuskBuy(game, 'cones', 0), vuskConeOwned(game, 'fermata')]).toEqual([[`конус «${CONES.fermata.name}»`], 1])
  // Moves the clock by the days that remain, so the next period begins: row 2 has stock again, and
  // row 3 is hidden once more.
  now += vuskShopLeft(game) * 86_400_000
  expect([vuskShopLeft(game), rows().length]).toEqual([42, 3])
})

test('three echoes of war a week pay more, and the week begins on Monday at four', () => {
  // One minute before the week changes; the 60000 ms added below reach four o'clock exactly.
  let now = new Date(2026, 11, 28, 3, 59).getTime()
  const game = playerAt(1, () => now)
  const paid = () => vuskEchoLucent(game).length
  // The fourth pays nothing and isn't counted either.
  expect([paid(), paid(), paid(), paid(), vuskEchoUsed(game)]).toEqual([1, 1, 1, 0, 3])
  now += 60_000
  expect([vuskEchoUsed(game), paid(), game.state.inv.items.lucent]).toEqual([0, 1, 40])
})

test('a loaded game has no run, but its stars, teams and purchases', () => {
  const game = playerAt(12)
  vuskSetTeam(game, 11, 0, ['hook'])
  vuskClaimAll(game)
  vuskShop(game, 'jokes')
  vuskBegin(game, 11)
  // Wins only the first of two nodes, so a run is under way when the state is copied.
  end(game, true)
  const kept = structuredClone(vusk(game))
  // Goes through JSON as text, so nothing is shared with the first game.
  const loaded = new Game({ seed: 2, state: JSON.parse(JSON.stringify(game.state)) })
  expect(vusk(loaded)).toEqual({ ...kept, run: null })
  expect(vuskFight(loaded)).toBeNull()

  // Each part is damaged in its own way, to show that one bad value doesn't cost the rest of the
  // record. The unreadable second team becomes an empty one instead of vanishing, because its
  // position is the number of its node.
  const broken = { st: { 1: { stars: 'all', best: -4 }, 2: 7 }, team: { 11: [['hook', 5], null] }, got: [1, {}], shop: 3 }
  const mended = new Game({ seed: 2, state: { ...JSON.parse(JSON.stringify(game.state)), vusk: broken } })
  expect(vusk(mended)).toEqual({
    st: { 1: { clear: false, stars: [false, false, false], best: 0 } },
    team: { 11: [['hook'], []] },
    got: [1],
    run: null,
    shop: { per: null, n: {} },
    echo: { wk: null, n: 0 },
  })
})
