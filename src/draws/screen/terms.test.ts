import { expect, test } from 'vitest'
import '../../rules.ts'
import { WARP_POOL } from '../../core/content/banners.ts'
import { warpPick } from '../../world/draws/rolls.ts'
import { warp } from '../../world/draws/warp.ts'
import { Game } from '../../world/game.ts'
import { guaranteeLine, oddsOf, rewardName, rulesOf } from './terms.ts'

const percents = (text: string): number[] => [...text.matchAll(/([\d.,]+)%/g)].map(([, n]) => Number(n.replace(',', '.')))

/** What the dice give while no guarantee waits, in per cent of the results of a rarity. */
function rolled(game: Game, ban: string) {
  const banner = game.bannerOf(ban)
  const share = (rar: 4 | 5, fits: (pick: string) => boolean): number => {
    let hits = 0
    for (let i = 0; i < 10_000; i++) if (fits(warpPick(game, rar, banner, { five: 0, four: 0 }).pick)) hits++
    return hits / 100
  }
  return {
    five: share(5, (pick) => pick === banner.five),
    party: share(5, (pick) => pick !== banner.five && !WARP_POOL.five.includes(pick)),
    standard: share(5, (pick) => WARP_POOL.five.includes(pick)),
    four: share(4, (pick) => banner.four!.includes(pick)),
  }
}

test.each([
  ['cone', ['four', 'five']],
  ['sig', ['five', 'four', 'five']],
  ['amp', ['five', 'four', 'five']],
  ['conv', ['five', 'five']],
  ['guild', ['five', 'party', 'standard', 'five', 'party', 'standard']],
  ['wiz', ['five', 'party', 'standard', 'five']],
] as const)('the chances printed for %s are those of the dice', (ban, meanings) => {
  const game = new Game({ seed: 5 })
  const printed = percents([...rulesOf(game, ban), guaranteeLine(game, ban)!.text].join(' '))
  const dice = rolled(game, ban)
  expect(printed).toHaveLength(meanings.length)
  for (const [i, meaning] of meanings.entries()) expect(Math.abs(printed[i] - dice[meaning])).toBeLessThan(2)
})

test.each(['ev', 'forge'])('%s gives no five-star but the one it names', (ban) => {
  const game = new Game({ seed: 5 })
  expect(rulesOf(game, ban)[0]).toContain(rewardName(game.bannerOf(ban).five!))
  expect(rolled(game, ban).five).toBe(100)
})

test.each(['std', 'sig', 'amp', 'conv', 'forge', 'guild', 'wiz'])('on %s the printed limit and a promised star hold', (ban) => {
  const game = new Game({ seed: 5 })
  game.state.jade = 1e9
  let longest = 0
  for (let i = 0; i < 1500; i++) {
    const promised = guaranteeLine(game, ban)
    const { left5, left4, pity5 } = oddsOf(game, ban)
    const [{ rar, name }] = warp(game, 1, ban)!
    expect(rar).toBeGreaterThanOrEqual(left5 === 1 ? 5 : left4 === 1 ? 4 : 3)
    if (rar === 5) longest = Math.max(longest, pity5 - left5 + 1)
    if (rar === 5 && promised?.sure) expect(promised.text).toContain(name)
  }
  expect(rulesOf(game, ban).join(' ')).toMatch(new RegExp(`(5★|S:) за ${longest}\\b`))
})
