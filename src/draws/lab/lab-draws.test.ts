/*
 * Runs the hidden banner's draws on games with a fixed seed, so each result can be repeated. The
 * tests go through labWarp, labGrant and the methods of Game that lab-draws.ts wraps, and compare
 * the state before and after. They cover refusals, the turns of hero and cone, the guarantee, the
 * log and a save.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../../world/game.ts'
import { addItem } from '../../world/rewards/give.ts'
import { labGrant, labState, labWarp } from './lab-draws.ts'

function tester(passes: number): Game {
  const game = new Game({ seed: 3 })
  addItem(game, 'lpass', passes)
  game.state.jade = 50_000
  return game
}

test('short passes and odd grants change nothing, and jade is never taken', () => {
  const game = tester(9)
  const before = JSON.stringify(game.state)
  // Nine passes are too few for ten draws, 5 is not an offered grant, and dashas is not a star
  // here.
  expect([labWarp(game, 10), labGrant(game, 5), game.setStarOf('lab', 'dashas')]).toEqual([null, null, false])
  expect(JSON.stringify(game.state)).toBe(before)
  labWarp(game, 1)
  // 9 passes - 1 drawn + 10 granted = 18.
  expect([labGrant(game, 10), game.state.jade]).toEqual([18, 50_000])
})

test('each star gives its hero and her cone in turn', () => {
  const game = tester(1000)
  const nextFive = (star: string): string => {
    game.setStarOf('lab', star)
    for (;;) {
      const [{ rar, pick }] = labWarp(game, 1)!
      if (rar === 5) return pick
    }
  }
  // Each star counts its own five-stars: loplas goes hero, cone, hero, while rebozhyx goes hero,
  // cone.
  const picks = ['loplas', 'rebozhyx', 'loplas', 'loplas', 'rebozhyx'].map(nextFive)
  expect(picks).toEqual(['loplas', 'rebozhyx', 'cone:davezovade', 'loplas', 'cone:zader'])
  expect(game.state.roster.loplas.eid).toBe(1)
})

test('400 draws keep the guarantee, of which the 300 newest are looked through, survive a save and leave the other banners alone', () => {
  const game = tester(400)
  const others = ({ state: { starlight, embers, warpN, warpLog, warpBan, pity, inv } }: Game) =>
    JSON.stringify([starlight, embers, warpN, warpLog, warpBan, pity, inv.cones.filter(({ id }) => id !== 'davezovade')])
  const before = others(game)
  const rarities = Array.from({ length: 40 }, () => labWarp(game, 10)!.map(({ rar }) => rar)).flat()
  // The statistics count rarities in the log, which is cut to 300 entries, so the first 100 draws
  // must be left out here too.
  const count = (rar: number) => rarities.slice(-300).filter((drawn) => drawn === rar).length
  expect(
    Math.max(
      ...rarities
        .join('')
        .split('5')
        .map(({ length }) => length),
    ),
  ).toBe(9)
  expect(game.warpStats('lab')).toMatchObject({ total: 400, five: count(5), four: count(4) })
  expect([game.warpLogOf('lab').length, game.warpLogOf('lab')[0].n, others(game)]).toEqual([300, 400, before])
  expect(labState(new Game({ state: JSON.parse(JSON.stringify(game.state)) }))).toEqual(labState(game))
})
