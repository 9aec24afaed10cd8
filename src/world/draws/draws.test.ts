import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../rules.ts'
import { BANNERS, type BannerDef, type BannerStar, WARP_POOL } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { TUNING } from '../../core/tuning.ts'
import { Game } from '../game.ts'
import { newState } from '../state.ts'
import { coneRow, heroRow, useRows } from '../test-rows.ts'

const star = (row: Partial<BannerStar> = {}): BannerStar => ({ title: ['', ''], four: ['t_four', 'cone:t_card4'], ...row })
const banner = (row: Partial<BannerDef> = {}): BannerDef => ({ name: 'Прыжок', kind: '', pass: 't_pass', ...row })
const heroes = banner({ stars: { t_star: star({ name: 'Звезда' }), t_other: star(), t_third: star() } })
const cones = banner({ stars: { t_star: star({ cone: 't_sig' }), t_other: star({ cone: 't_sig2' }) } })

useRows(BANNERS, {
  std: banner(),
  ev: heroes,
  cone: cones,
  sig: { ...heroes, extra4: ['t_extra'] },
  amp: cones,
  conv: heroes,
  forge: cones,
  guild: { ...heroes, party: true, pass: 't_mana' },
  wiz: { ...cones, party: true },
  mid: heroes,
  comp: cones,
  con: heroes,
  alley: cones,
})
useRows(CHARS, {
  grobrax: heroRow(),
  pugrigre: heroRow({ rarity: 4 }),
  t_star: heroRow({ name: 'Звезда' }),
  t_other: heroRow(),
  t_third: heroRow(),
  t_five: heroRow(),
  t_four: heroRow({ rarity: 4 }),
  t_old4: heroRow({ rarity: 4 }),
  t_extra: heroRow({ rarity: 4 }),
})
useRows(CONES, {
  t_sig: coneRow(),
  t_sig2: coneRow(),
  t_card5: coneRow(),
  t_card4: coneRow({ rarity: 4 }),
  t_card3: coneRow({ rarity: 3, name: 'Тройка' }),
})
const pools = { ...WARP_POOL }
beforeAll(() =>
  Object.assign(WARP_POOL, {
    five: ['t_five', 'cone:t_card5'],
    four: ['t_old4', 't_four', 'cone:t_card4'],
    three: ['cone:t_card3'],
  }),
)
afterAll(() => Object.assign(WARP_POOL, pools))

const near = (hits: number, tries: number, rate: number, what: string) => {
  const noise = Math.sqrt((rate * (1 - rate)) / tries)
  expect(Math.abs(hits / tries - rate), `${what}: ${hits} of ${tries} for ${rate}`).toBeLessThanOrEqual(5 * noise)
}

/** What the rates table says: five-star limit and rate, featured five-stars and four-stars. */
test.each<[string, number, number, number, number | undefined]>([
  ['std', 60, 0.012, 1, undefined],
  ['ev', 60, 0.012, 1, undefined],
  ['cone', 50, 0.016, 0.75, 0.75],
  ['sig', 60, 0.012, 0.5, 0.5],
  ['amp', 50, 0.016, 0.75, 0.75],
  ['conv', 60, 0.012, 0.5, 0.5],
  ['forge', 50, 0.016, 1, 0.5],
  ['guild', 60, 0.012, 0.5, 0.5],
  ['wiz', 50, 0.016, 0.75, 0.5],
  ['mid', 60, 0.012, 0.5, 0.5],
  ['comp', 50, 0.016, 0.75, 0.75],
  ['con', 60, 0.012, 0.5, 0.5],
  ['alley', 50, 0.016, 0.75, 0.75],
])('a million draws on "%s" keep to its rates', (id, limit, rate5, featured5, featured4) => {
  const game = new Game({ seed: 2024 })
  const pity = game.pityOf(id)
  const resolved = game.bannerOf(id)
  const open = { five: 0, four: 0 }
  const hits = { five: 0, four: 0 }
  const free = { guar5: 0, guar4: 0 }
  const won = { guar5: 0, guar4: 0 }
  let fours = 0
  let cameos = 0
  let broken = 0
  for (let i = 0; i < 1_000_000; i++) {
    const { five, four } = pity
    const promised = { guar5: !!pity.guar5, guar4: !!pity.guar4 }
    const { rar, off, cameo, pick } = game.warpRoll(resolved, pity)
    if (five === limit - 1) broken += rar === 5 ? 0 : 1
    else {
      open.five++
      if (rar === 5) hits.five++
    }
    if (rar === 5) broken += pity.five || pity.four ? 1 : 0
    else if (four === 9) broken += rar === 4 ? 0 : 1
    else {
      open.four++
      if (rar === 4) hits.four++
    }
    if (rar === 4) {
      fours++
      if (cameo) cameos++
    }
    if (rar === 3 || cameo) continue
    const guarantee = rar === 5 ? 'guar5' : 'guar4'
    if (promised[guarantee]) broken += off ? 1 : 0
    else {
      free[guarantee]++
      if (!off) won[guarantee]++
    }
    if (off && (pick === resolved.five || resolved.four?.includes(pick))) broken++
  }
  expect(broken).toBe(0)
  near(hits.five, open.five, rate5, 'five-stars')
  near(hits.four, open.four, 0.08, 'four-stars')
  near(won.guar5, free.guar5, featured5, 'featured five-stars')
  near(won.guar4, free.guar4, featured4 ?? 1, 'featured four-stars')
  near(cameos, fours, resolved.party ? 0 : 0.01, 'cameos')
})

test('a missed featured hero of a party banner is half of the time another one of the party', () => {
  const game = new Game({ seed: 7 })
  game.state.guildStar = 't_star'
  const counts: Record<string, number> = {}
  for (let i = 0; i < 20_000; i++) {
    const { pick, off } = game.partyPick({ five: 0, four: 0 }, game.bannerOf('guild'))
    if (off) counts[pick] = (counts[pick] ?? 0) + 1
  }
  expect(Object.keys(counts).sort()).toEqual(['t_five', 't_other', 't_third'])
  near(counts.t_five, counts.t_five + counts.t_other + counts.t_third, 0.5, 'standard heroes')
})

test('passes pay first, and a draw that the jade does not cover changes nothing', () => {
  const game = new Game({ seed: 1, clock: () => 77 })
  const { state } = game
  Object.assign(state, { jade: 1119, starlight: 0 })
  state.inv.items.t_pass = 3
  const before = structuredClone(state)
  expect(game.warp(10, 'sig')).toBeNull()
  expect(state).toEqual(before)
  state.jade = 1125
  const results = game.warp(10, 'sig')!
  expect([results.length, state.jade, state.inv.items.t_pass, state.warpBan, state.warpNSig]).toEqual([
    10,
    5,
    undefined,
    'sig',
    10,
  ])
  expect(state.warpLog.map(({ n }) => n)).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1])
  expect(state.warpLog[9]).toMatchObject({ id: results[0].id, ban: 'sig', star: 't_star', at: 77, batch: 1 })
  const earned = results.reduce((sum, { glow }) => sum + (glow?.cur === 'embers' ? glow.n : 0), 0)
  expect(state.embers).toBe(earned)
  expect(game.warp(0, 'sig')).toEqual([])
})

test('totals count every draw, also those that the log has forgotten', () => {
  const game = new Game({ seed: 3 })
  game.state.jade = 1e9
  let fives = 0
  for (let i = 0; i < 150; i++) fives += game.warp(10, 'ev')!.filter(({ rar }) => rar === 5).length
  game.warp(10)
  const stats = game.warpStats('ev')
  expect([game.state.warpLog.length, stats.total, stats.five]).toEqual([1000, 1500, fives])
  expect(game.warpStats('std').total).toBe(10)
  expect(game.warpStats()).toMatchObject({ total: 1510, last5: game.state.warpLog.find(({ rar }) => rar === 5) })
})

test('the draw screen opens where the player has passes', () => {
  const game = new Game()
  const { state } = game
  expect(game.defaultBanner()).toBe('ev')
  state.inv.items.t_mana = 1
  expect(game.defaultBanner()).toBe('guild')
  state.warpBan = 'alley'
  expect(game.defaultBanner()).toBe('guild')
  state.inv.items.t_pass = 1
  expect(game.defaultBanner()).toBe('alley')
  state.inv.items = {}
  expect(game.defaultBanner()).toBe('alley')
})

test('only stars of the banner can be featured, and the first one is to begin with', () => {
  const game = new Game()
  expect([game.starOf('mid'), game.setStarOf('mid', 't_none'), game.setStarOf('mid', 't_other')]).toEqual(['t_star', false, true])
  expect(game.bannerOf('mid')).toMatchObject({ name: 'Прыжок', star: 't_other', five: 't_other', featRate: 0.5 })
  expect(game.bannerOf('comp')).toMatchObject({ five: 'cone:t_sig', pity5: 50, featRate: TUNING.coneFeatured })
  expect(game.bannerOf('std')).toBe(BANNERS.std)
})

test('logs of old saves become records and are paid for', () => {
  const { shop: _, ...old } = newState()
  const { state } = new Game({ state: { ...old, warpLog: ['Звезда ★★★★★', 'Никто ★★★★', null, 'Тройка ★★★'] } })
  expect(state.warpLog).toMatchObject([
    { n: 2, kind: 'char', id: 't_star', rar: 5 },
    { n: 1, kind: 'cone', id: 't_card3', rar: 3 },
  ])
  expect([state.warpN, state.embers, state.shop.back]).toEqual([2, 20, { starlight: 0, embers: 20 }])
  const draw = { n: 1, kind: 'char', id: 't_four', rar: 4, res: 'max', at: 0, batch: 1, pity: 3 }
  expect(new Game({ state: { ...old, warpLog: [draw] } }).state.starlight).toBe(20)
})
