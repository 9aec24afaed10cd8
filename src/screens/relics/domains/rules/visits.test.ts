/*
 * Plays visits on a real `Game` and checks what stamina, coupons and loot remain. `play` sets up a
 * game with a fixed seed and a clock that moves only when a test moves it, and its `end` writes an
 * outcome into the current battle instead of fighting it. A visit must therefore be started before
 * `end` is called. The payouts come from the domain rules themselves, since the reward written in
 * by hand is empty. The bare import of `rules.ts` is there for its side effects.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import { giveUpBattle, retryBattle } from '../../../../world/battles/ending.ts'
import { Game } from '../../../../world/game.ts'
import { echoLeft } from '../../../../world/growth/trace-loot.ts'
import { TRACE_ECHO_LIMIT } from '../../../../world/growth/trace-tables.ts'
import { setGuideTarget } from '../../../../world/guide/chosen.ts'
import { targetCost } from '../../../../world/guide/target.ts'
import { powerSync } from '../../../../world/rewards/stamina.ts'
import { domainRunMax, setPowerAuto } from './entry.ts'
import { quickFarm } from './quick-runs.ts'
import { calyxNext, calyxRepeat } from './visits.ts'

const HOUR = 3_600_000

function play(power: number, powerRes = 0) {
  const clock = { now: 1000 * HOUR }
  const game = new Game({ seed: 3 })
  game.now = () => clock.now
  Object.assign(game, { script: null, pending: null })
  const { state } = game
  // `powerAt` equals the clock, so no stamina has built up until a test moves the time.
  Object.assign(state, { power, powerRes, powerAt: clock.now })
  Object.assign(state.flags, { express_intro: true, queklim_arrive: true, rumor_echo: true })
  // `wave` stands for the waves already cleared, as the domain rules read it when a battle ends.
  const end = (how: 'win' | 'lose' | 'flee', wave = 0) => {
    const reward = { exp: 0, credits: 0, jade: 0, drops: [], gifts: [], contacts: [], foes: [] }
    const result = { win: how === 'win', fled: how === 'flee', reward, allies: [], fusions: [] }
    Object.assign(game.battle!, { over: true, wave, result })
    return game.endBattle()!
  }
  return { game, state, clock, end }
}

// A wave costs 10 and pays 1500 credits. Starting takes nothing from the 55; two cleared waves
// take 20 and leave 35, and the retry's three take 30 and leave 5.
test('cleared waves are paid once, and a retry fights only the others', () => {
  const { game, state, end } = play(55)
  game.startCalyx('cx_credits', 0, 5)
  expect(state.power).toBe(55)
  expect(end('lose', 2)).toMatchObject({ waves: { done: 2, n: 5 }, calyx: { delta: { credits: 3000 } } })
  expect([state.power, retryBattle(game), game.battleCtx?.opts.waves?.length]).toEqual([35, true, 3])
  expect([end('win').calyx?.delta.credits, state.power]).toEqual([4500, 5])
})

// The columns are domain, runs, ending, waves cleared and stamina taken. Only the first row pays,
// 2 waves for 20 stamina. The echo is cut to a single run, so its wave number counts for nothing.
test.each([
  ['cx_credits', 4, 'flee', 2, 20],
  ['cx_credits', 4, 'lose', 0, 0],
  ['cx_rime', 3, 'lose', 0, 0],
  ['cx_cabin', 1, 'flee', 0, 0],
  ['cx_echo_doom', 9, 'lose', 1, 0],
] as const)('%s of %i runs, ended by "%s" in wave %i, takes %i', (id, n, how, wave, taken) => {
  const { game, state, end } = play(100)
  game.startCalyx(id, 0, n)
  const { delta } = end(how, wave).calyx!
  expect([100 - state.power, delta.credits, delta.relics]).toEqual([taken, 150 * taken, []])
})

test('a series survives a defeat, draws on the reserve when allowed, and ends with its total', () => {
  const { game, state, end } = play(50, 100)
  setPowerAuto(game, false)
  // Three runs at 30 need 90. With the reserve barred, the 50 held pay for one run only.
  expect([game.startCalyx('cx_rime', 0, 3), domainRunMax(game, 'cx_rime', 0)]).toEqual([false, 1])
  setPowerAuto(game, true)
  game.startCalyx('cx_rime', 0, 3)
  // The elements are evaluated in order, so power and reserve are read after 40 has moved over but
  // before the victory takes its 30.
  expect([state.power, state.powerRes, end('win').series?.more, calyxNext(game)]).toEqual([
    90,
    60,
    true,
    { ok: true, k: 2, n: 3 },
  ])
  // A defeat takes nothing and keeps the battle's number, so the retry's victory is the second win
  // at k = 2.
  end('lose')
  retryBattle(game)
  expect(end('win').series).toMatchObject({ k: 2, wins: 2 })
  calyxNext(game)
  expect(end('win').series).toMatchObject({ more: false, total: { items: { asc_rime: 6 } } })
  expect([state.power, calyxNext(game)]).toEqual([0, { ok: false, why: 'done' }])
  // The repeat wants 3 runs again, but the 60 left in the reserve pay for 2.
  expect([calyxRepeat(game), game.calyxRun?.n]).toEqual([true, 2])
  // Held on to here because giving up clears `game.calyxRun`.
  const series = game.calyxRun
  end('lose')
  giveUpBattle(game)
  expect([series?.done, calyxNext(game).ok, state.power + state.powerRes]).toEqual([true, false, 60])
})

test('an echo begun without a reward stays free through a retry and into the next hour', () => {
  const { game, state, clock, end } = play(7, 500)
  // One millisecond before the hour turns, with the claims of that hour used up. The 2 ms added
  // later bring a fresh hour, yet the battle begun for free must neither pay nor take anything.
  clock.now += HOUR - 1
  Object.assign(state, { powerAt: clock.now, echoHour: 1000, echoClaims: TRACE_ECHO_LIMIT })
  game.startCalyx('cx_echo_doom', 0)
  end('lose')
  expect(retryBattle(game)).toBe(true)
  clock.now += 2
  expect([end('win').calyx?.delta.relics, state.power, state.powerRes, echoLeft(game)]).toEqual([[], 7, 500, TRACE_ECHO_LIMIT])
})

// The idle game goes through the same jump without a battle and shows what the clock alone does to
// stamina. The fighter must end exactly 40 below it, the price of four waves.
test.each([-500, 500])('a clock that jumps by %i hours in a battle costs nothing', (hours) => {
  const [fighter, idler] = [play(60), play(60)]
  fighter.game.startCalyx('cx_credits', 0, 4)
  for (const { clock } of [fighter, idler]) clock.now += hours * HOUR
  expect(fighter.end('win').calyx?.delta.credits).toBe(6000)
  expect(fighter.state.power).toBe(powerSync(idler.game).power - 40)
  expect(fighter.state.power).toBeGreaterThanOrEqual(20)
})

test('a quick farm takes all or nothing, never the reserve, and stops for the target', () => {
  const { game, state } = play(75, 2000)
  state.inv.items.fuelv = 6
  // Eight runs need 80 of the 75 power, seven need 7 of the 6 coupons, and eleven pass the limit
  // of 10. The reserve of 2000 would cover the first, but isn't used.
  const refusals = [8, 7, 11].map((n) => quickFarm(game, 'cx_credits', 0, n))
  expect([...refusals, quickFarm(game, 'cx_cabin', 0, 1), quickFarm(game, 'cx_exp', 3, 1)]).toMatchObject([
    { why: 'power', short: 5 },
    { why: 'fuelv' },
    { why: 'count' },
    { why: 'kind' },
    { why: 'tier' },
  ])
  setGuideTarget(game, 'grobrax')
  // Leaves 6000 credits missing, which four runs of 1500 fill.
  state.credits = targetCost(game, 'grobrax').credits - 6000
  expect(quickFarm(game, 'cx_credits', 0, 6)).toMatchObject({
    runs: 4,
    left: 2,
    stopped: 'target',
    spent: { power: 40, fuelv: 4 },
  })
  expect([state.power, state.powerRes, state.inv.items.fuelv]).toEqual([35, 2000, 2])
})

test('coupons over the limit are left out of a gift, and the rest is given', () => {
  const { game, state } = play(0)
  state.inv.items.fuelv = 980
  // The first gift fills the 20 places left and the second adds no coupon, but both pay their jade
  // and end with the notice.
  for (const _ of [1, 2]) expect(game.give({ jade: 5, items: { fuelv: 50 } }).at(-1)).toContain('предел 1000')
  expect([state.inv.items.fuelv, state.jade]).toEqual([1000, 10])
})
