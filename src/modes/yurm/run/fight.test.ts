import { expect, test } from 'vitest'
import '../../../rules.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { BONDS } from '../tables/bonds.ts'
import { OPPONENTS } from '../tables/rivals.ts'
import { COMBAT, MODES } from '../tables/tuning.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import type { OpponentId, YurmMode } from '../types.ts'
import { yurmMove } from './board.ts'
import { yurmGo, yurmReplay } from './choices.ts'
import { yurmCompile } from './compile.ts'
import { yurmPreview } from './fight.ts'
import { foeId, yurmBigFoe } from './foe-entries.ts'
import { yurmBaseMul, yurmFoeMods, yurmFoeStars, yurmWaves } from './foes.ts'
import { yurmEnterPlane } from './lifecycle.ts'
import { yurmStats } from './stats.ts'

test.each<[YurmMode, number, number[]]>([
  ['standard', 0, [1, 1, 1, 1.1, 1.1, 1.2, 1.3, 1.3, 1.4]],
  ['quick', 0, [1, 1, 1, 1.1, 1.3, 1.4]],
  ['quick', 1, [2.25, 2.25, 2.925, 2.925, 3.6]],
])('the fights of a %s plane grow from the first to the last', (mode, plane, values) => {
  const { run } = testRun({ mode, tier: 2 }, { plane })
  yurmEnterPlane(run)
  expect(MODES[mode].planes[plane].map((_, node) => yurmBaseMul(run, node))).toEqual(values)
})

test('foes are as strong as their rank, their way and their node', () => {
  const { game, run } = testRun()
  goTo(game, run, 'fight')
  const { hp, atk, spd } = yurmFoeMods(game, run, 'fight')
  expect(hp).toBeCloseTo(0.8 * 1.04 * (1 + 0.04 * 0.06), 9)
  expect(atk).toBeCloseTo(10 * (1 + 0.01 * 0.2), 9)
  expect(spd).toBeCloseTo(1 + 0.01 * 0.15, 9)
  run.frenzy = [run.node]
  const harder = yurmFoeMods(game, run, 'fight', 3)
  expect([harder.hp / hp, harder.atk / atk]).toEqual([expect.closeTo(1.5 * 1.08), expect.closeTo(1.25 * 1.04)])
  expect(yurmFoeMods(game, run, 'reward').frenzy).toBe(false)
})

test('waves grow with the way; only ranks bring stars, and never to bosses', () => {
  const { game, run } = testRun({ tier: 8 })
  const sizes = (kind: 'fight' | 'boss' | 'reward', plane: number, node?: number) => {
    goTo(game, run, kind, plane)
    run.node = node ?? run.node
    return yurmWaves(run, kind).map(({ length }) => length)
  }
  expect([sizes('fight', 0)[0], sizes('fight', 0, 5), sizes('fight', 1), sizes('fight', 1, 1)]).toEqual([
    2,
    [3, 3],
    [3, 3],
    [3, 3],
  ])
  expect([sizes('boss', 0).length, sizes('boss', 2).length]).toEqual([2, 3])
  sizes('reward', 2)
  expect(yurmWaves(run, 'reward')[0][1]).toMatch(/^dazazar/)
  const stars = (waves: string[][]) => new Set(Array.from({ length: 60 }, () => yurmFoeStars(run, waves, 'boss')).flat(2))
  expect([stars([['soldier:60']]), stars([['trirasom1:60']])]).toEqual([new Set([1, 2, 3]), new Set([1])])
})

test.each(Object.keys(OPPONENTS) as OpponentId[])(
  'an elite or a boss of %s stands in each fight that has one, and in no other',
  (id) => {
    const { run } = testRun()
    for (const plane of [0, 1, 2]) {
      Object.assign(run, { plane, opps: [id, id, id] })
      yurmEnterPlane(run)
      const fights = run.nodes.flatMap((kind, at) => (COMBAT.has(kind) ? at : []))
      const met = (node: number): boolean[] => {
        run.node = node
        return Array.from({ length: 20 }, () => {
          const foes = yurmWaves(run, run.nodes[node]).flat()
          return foes.some((entry) => ENEMIES[foeId(entry)].elite || ENEMIES[foeId(entry)].boss)
        })
      }
      expect(fights.map(met)).toEqual(fights.map((node) => Array(20).fill(yurmBigFoe({ ...run, node }))))
    }
  },
)

test('whoever stands in the wrong place is weak on the field and idle beside it, and still counts for bonds', () => {
  const { game, run } = testRun()
  const [healer, miner] = [...stand(run, 'on', ['baifam', 2], 'hook'), ...stand(run, 'off', 'bigroth', 'fogor')]
  const { units, off, party, tiers } = yurmCompile(game, run, 'fight')
  expect(units[healer.uid]).toMatchObject({ wrong: true, pow: 130, healPow: 70 })
  expect(units[miner.uid]).toMatchObject({ wrong: false, pow: 100, bonds: ['brigevro'], powPlus: BONDS.brigevro.pow[0] })
  expect(party.map(({ yurm }) => yurm)).toEqual([healer.uid, miner.uid])
  expect([off.map(({ kit }) => kit), tiers.brigevro]).toEqual([['fogor'], 0])
})

test('a hero of the player lends only what is better than the gear of the board', () => {
  const { game, run } = testRun()
  const [u] = stand(run, 'on', 'hook')
  const lent = yurmStats(game, u, 'on').stats
  game.state.roster.hook = newRosterEntry(1)
  expect(yurmStats(game, u, 'on').stats).toEqual(lent)
  const strong = { ...game.charStats('hook'), atk: 9000 }
  game.charStats = () => strong
  expect(yurmStats(game, { ...u, star: 2 }, 'on').stats).toMatchObject({
    atk: 9000,
    def: lent.def,
    hp: Math.round(lent.hp * 1.3),
  })
})

test('a repeated fight has the same foes for the team as it stands now, and leaves the meal to the real party', () => {
  const { game, run } = testRun({ tier: 4 })
  stand(run, 'on', 'hook', 'taiplo')
  goTo(game, run, 'fight')
  game.state.nextAtk = 0.2
  expect(yurmPreview(game, run)).toMatchObject({ kind: 'fight', base: 5, countdown: 180 })
  yurmGo(game)
  const first = game.battle!
  const { stars } = first.yurm!
  expect(endFight(game, false)).toBeNull()
  expect([yurmGo(game), yurmReplay(game), yurmMove(game, 'on', 0, 'bench', 0), yurmGo(game)]).toEqual([
    'phase',
    true,
    undefined,
    undefined,
  ])
  const again = game.battle!
  expect(again.opts).toMatchObject({ seed: first.opts.seed, waves: first.opts.waves, foeHp: first.opts.foeHp, nextAtk: 0 })
  expect(again.yurm!.stars).toEqual(stars)
  expect(again.allies.map(({ charId }) => charId)).toEqual(['taiplo'])
  expect(game.state.nextAtk).toBe(0.2)
})
