import { expect, test } from 'vitest'
import '../../../rules.ts'
import { BRANCHES } from '../tables/rivals.ts'
import { UNITS } from '../tables/units.ts'
import { useFoes, yurmFight } from '../test-fight.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import type { NodeKind, OreId, YurmRun } from '../types.ts'
import { yurmAccept, yurmGo, yurmPickBranch } from './choices.ts'
import { yurmHarvest, yurmProgress } from './resolution.ts'
import { yurmOpenOres } from './rewards.ts'

useFoes()

/** A run that has one unit and is about to fight at a node. */
function before(kind: NodeKind, choices: { tier?: number } = {}, more: Partial<YurmRun> = {}, plane = 0) {
  const { game, run } = testRun({ sub: 1, ...choices }, more)
  stand(run, 'on', 'taiplo')
  goTo(game, run, kind, plane)
  run.frenzy = []
  return { game, run }
}

test.each<[NodeKind, number, number, number, number]>([
  ['fight', 0, 1, 0.25, 18],
  ['fight', 3, 1, 0.25, 18],
  ['boss', 3, 1, 0.3, 78],
  ['boss', 2, 1, 0.3, 26],
  ['boss', 3, 0, 0.5, 15],
])('a lost %s at rank %i on plane %i that came to %f costs %i health', (kind, tier, plane, progress, loss) => {
  const { game, run } = before(kind, { tier }, {}, plane)
  yurmGo(game)
  expect(endFight(game, false, {}, progress)).toBeNull()
  expect(run).toMatchObject({ phase: 'lost', hp: 100 })
  const { hp } = run
  expect(yurmAccept(game)).toMatchObject({ hpLoss: loss, hp: hp - loss, win: false })
})

test('a fight has come as far as the health that its foes have lost', () => {
  const waves = [['y_post', 'y_post'], ['y_post']]
  // The foes have twice the health that their rows say.
  const { battle, u } = yurmFight({ waves, spec: { stars: [[1, 1], [3]], foeHp: 0.5 } })
  const come = () => Math.round(yurmProgress(battle) * 6 * 100) / 100
  expect(come()).toBe(0)
  const [first, second] = battle.enemies
  battle.hit(u, first, 0, { raw: 1e9 })
  expect(come()).toBe(1)
  battle.hit(u, second, 0, { raw: 1e9 })
  battle.cleanup()
  expect(come()).toBe(2)
  battle.hit(u, battle.enemies[0], 0, { raw: battle.enemies[0].maxHp / 2 })
  expect(come()).toBe(4)
})

test('a victory pays base, streak and interest; frenzy adds a half', () => {
  const { game, run } = before('fight', {}, { gold: 47, streak: 4 })
  yurmGo(game)
  expect(endFight(game, true)).toMatchObject({ base: 5, streak: 2, interest: 4, total: 11, exp: 2 })
  expect(run).toMatchObject({ gold: 58, earned: 11, streak: 5, wins: 1, fights: 1 })
  const wild = before('fight', {}, { gold: 50 })
  wild.run.frenzy = [wild.run.node]
  yurmGo(wild.game)
  expect(endFight(wild.game, true)).toMatchObject({ frenzyGold: 5, total: 15 })
})

test('the damage belongs to the run, the counts to the unit, and the heroes outside stay as they were', () => {
  const { game, run } = before('fight')
  const [u] = stand(run, 'on', 'hook')
  const roster = structuredClone(game.state.roster)
  yurmGo(game)
  endFight(game, true, { dmg: { [u.uid]: 250 }, hammer: { [u.uid]: 2 } })
  expect([run.dmg, u.hammer, game.state.roster]).toEqual([{ hook: 250 }, 2, roster])
})

test('a lost reward fight pays for what fell and goes on; later ones can be taken without a fight', () => {
  const { game, run } = before('reward')
  expect(yurmHarvest(game)).toBeNull()
  yurmGo(game)
  game.battle!.yurmKills.push('soldier', 'dazazar_big')
  const out = endFight(game, false, { bigOres: 3, bigKill: true })!
  expect(out).toMatchObject({ win: false, hpLoss: 0, base: 0 })
  expect(out.coins).toBeGreaterThanOrEqual(2)
  expect(out.ores.map(({ ore }) => ore).slice(-4)).toEqual(['ore1', 'ore1', 'ore1', 'ore3'])
  expect(run).toMatchObject({ node: 1, harvest: 1, hp: 100 })
  expect(yurmHarvest(game)).toMatchObject({ harvest: true, coins: 6, ores: [{ ore: 'ore1' }] })
  expect(run).toMatchObject({ node: 2, harvest: 1 })
})

test.each([
  [3, 0.3, true],
  [4, 0.3, false],
  [4, 0.4, true],
])('at rank %i an encounter lost at %f pays its way: %s', (tier, progress, paid) => {
  const { game, run } = before('enc', { tier })
  yurmGo(game)
  run.branches = [1, 3]
  yurmPickBranch(game, 0)
  endFight(game, false, {}, progress)
  const out = yurmAccept(game)!
  expect([out.branch, out.coins, run.free]).toEqual(paid ? [1, BRANCHES[1].gold, 2] : [undefined, 0, 0])
})

test('every ore holds one thing, and what it gives is there', () => {
  const { game, run } = before('fight')
  const found = new Set<string>()
  for (let i = 0; i < 300; i++) {
    Object.assign(run, { board: testRun().run.board, inv: [] })
    const ore = (['ore1', 'ore2', 'ore3'] as const satisfies OreId[])[i % 3]
    const [{ gold, hero, item, star = 1 }] = yurmOpenOres(game, run, [ore])
    expect([gold > 0, !!hero, !!item].filter(Boolean)).toHaveLength(1)
    found.add(`${ore} ${gold ? 'gold' : hero ? 'hero' : 'item'}`)
    expect(run.inv.map(({ id }) => id)).toEqual(item ? [item.id] : [])
    if (hero) expect(run.board.bench[0]).toMatchObject({ id: hero, star })
    for (const id of Object.keys(UNITS)) run.pool[id] = 9
  }
  expect(found.size).toBe(9)
})

test('the rainbow ore pays coins when its hero has no room', () => {
  const { game, run } = before('fight')
  stand(run, 'bench', ...Object.keys(UNITS).slice(0, 10))
  const ores = yurmOpenOres(
    game,
    run,
    Array.from({ length: 40 }, (): OreId => 'ore3'),
  )
  expect(ores.some(({ gold }) => gold >= 20)).toBe(true)
  expect(ores.every(({ hero }) => !hero)).toBe(true)
})
