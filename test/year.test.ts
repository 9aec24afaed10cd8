// A year by the clock, of a player who comes every morning at four, in a land with summer time.
import { afterAll, beforeAll, expect, test } from 'vitest'
import '../src/rules.ts'
import { claimMidnight, midnightReady } from '../src/draws/night/keys.ts'
import { drelmDaysLeft, drelmSeason } from '../src/modes/drelm/season.ts'
import { vuskShopLeft } from '../src/modes/vusk/shop.ts'
import { passCanBuy, passClaim, passGrant, passReady } from '../src/screens/supply/pass/allowance.ts'
import { Game } from '../src/world/game.ts'
import { powerInfo } from '../src/world/rewards/stamina.ts'
import { resinLeft } from '../src/world/synthesis/crafting.ts'

const DAYS = 365

const { TZ } = process.env
beforeAll(() => {
  process.env.TZ = 'Europe/Berlin'
})
afterAll(() => {
  if (TZ) process.env.TZ = TZ
  else delete process.env.TZ
})

/** All that a morning brings. */
function morning(game: Game): object {
  const { jade } = game.state
  const key = midnightReady(game)
  if (key) claimMidnight(game)
  if (passCanBuy(game)) passGrant(game)
  else passClaim(game)
  return {
    key,
    pass: game.state.jade > jade,
    season: [drelmSeason(game).id, drelmDaysLeft(game)],
    power: powerInfo(game).cur,
    comet: game.eventReady('comet') && game.claimEvent('comet').length > 0,
    day: game.claimEvent('tromito').length,
    left: [vuskShopLeft(game), resinLeft(game)],
  }
}

/** `jumps` tells by day how many more the clock shows. */
function year(jumps: Readonly<Record<number, number>>): object[] {
  let { state } = new Game()
  Object.assign(state.flags, { doom: true, drelm_open: true, vusk_met: true, rumor_midnight: true })
  return Array.from({ length: DAYS }, (_, day) => {
    const date = 1 + day + (jumps[day] ?? 0)
    let now = new Date(2027, 0, date, 4).getTime()
    const game = new Game({ seed: 1, clock: () => now, state: JSON.parse(JSON.stringify(state)) })
    state = game.state
    const brought = morning(game)
    now = new Date(2027, 0, date + 1, 3, 59).getTime()
    expect([day, passReady(game), midnightReady(game)]).toEqual([day, false, false])
    return brought
  })
}

test('every morning of a year brings its own, also after days on which the clock was wrong', () => {
  const jumps = { 30: 4000, 100: -700, 170: 45, 171: 90, 240: 400 }
  const [right, jumped] = [year({}), year(jumps)]
  expect(right).toEqual(Array(DAYS).fill(expect.objectContaining({ pass: true })))
  // The first morning after a jump begins anew what takes hours.
  right.forEach((brought, day) => {
    if (!(day in jumps) && !(day - 1 in jumps)) expect([day, jumped[day]]).toEqual([day, brought])
  })
})
