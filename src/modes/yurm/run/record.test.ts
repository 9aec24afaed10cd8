import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { yurmSpecial } from '../special/state.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import type { YurmRecord, YurmRun } from '../types.ts'
import { yurmGo, yurmReplay } from './choices.ts'
import { grow } from './growth.ts'
import { yurmNew, yurmQuit } from './lifecycle.ts'
import { yurm, yurmRank, yurmRankRules, yurmRun } from './record.ts'

/** The game as the next page finds it, after `change` was made to what is stored. */
function reopened(game: Game, change: (stored: YurmRecord) => void = () => {}): Game {
  const state = JSON.parse(JSON.stringify(game.serialize()))
  change(state.yurm)
  return new Game({ seed: 5, state })
}

test.each<[string, (stored: YurmRecord) => void]>([
  ['an unknown card', ({ run }) => void Object.assign(run!.shop, ['nobody'])],
  ['a star that its unit never reaches', ({ run }) => void Object.assign(run!.board.on, [{ uid: 1, id: 'ratio', star: 4 }])],
  ['a row that is too short', ({ run }) => void run!.board.off.pop()],
  ['a node beyond the plane', ({ run }) => void Object.assign(run!, { node: 99 })],
  ['coins in words', ({ run }) => void Object.assign(run!, { gold: 'many' })],
  ['no run at all', (stored) => void Object.assign(stored, { run: [] })],
])('%s costs the run and nothing else', (_, change) => {
  const { game } = testRun()
  yurmQuit(game)
  yurmNew(game, { mode: 'quick', tier: 3, sub: 2 })
  const next = reopened(game, change)
  expect(yurmRun(next)).toBeNull()
  expect(yurm(next).hist).toEqual(yurm(game).hist)
  expect(yurm(next).pick).toEqual({ mode: 'quick', tier: 3, sub: 2 })
})

test('a damaged fight sends the run back before it; a run that is older than the bonds goes on', () => {
  const { game, run } = testRun()
  stand(run, 'on', 'hook')
  goTo(game, run, 'fight')
  yurmGo(game)
  endFight(game, false)
  const hurt = reopened(game, (stored) => void Object.assign(stored.run!.fight!.waves[0], ['nobody:60']))
  expect(yurmRun(hurt)).toMatchObject({ phase: 'prep', fight: null, gold: run.gold })
  const old = reopened(game, (stored) => {
    const { bond, items, step, ...rest } = stored.run!
    stored.run = rest as YurmRun
  })
  expect(yurmRun(old)).toMatchObject({ phase: 'lost', step: 0, items: [], bond: { dna: 0, advPlane: -1 } })
})

test('a run without an inventory gets one, and a new item never the number of another', () => {
  const { game, run } = testRun()
  const [hook] = stand(run, 'on', 'hook')
  hook.items = [{ uid: 7, id: 'gem', sp: false }]
  yurmSpecial(run).laiduth.push({ uid: 9, id: 'codex', sp: false })
  const old = reopened(game, (stored) => {
    const { inv, iuid, ...rest } = stored.run!
    stored.run = rest as YurmRun
  })
  expect(yurmRun(old)).toMatchObject({ inv: [], iuid: 9 })
  const low = reopened(game, (stored) => void Object.assign(stored.run!, { inv: [{ uid: 12, id: 'gem', sp: false }], iuid: 3 }))
  expect(yurmRun(low)!.iuid).toBe(12)
})

test('what a unit had grown by before its sources were told apart goes on with the first of them', () => {
  const { game, run } = testRun()
  stand(run, 'on', 'hook')
  const old = reopened(game, (stored) => void Object.assign(stored.run!.board.on[0]!, { grow: { pow: 0.44, spd: 0.1, hp: 0 } }))
  const [hero] = yurmRun(old)!.board.on
  for (let n = 0; n < 3; n++) grow(hero!, 'nameplate', { pow: 0.04 }, 0.48)
  grow(hero!, 'gym', { pow: 0.05 }, 0.5)
  const by = (pow: number, spd: number) => ({ pow: expect.closeTo(pow), spd, hp: 0 })
  expect(hero!.grow).toEqual({ nameplate: by(0.48, 0.1), gym: by(0.05, 0) })
})

test('a page that is closed in a fight opens before it, and in a repeated fight before the same one', () => {
  const { game, run } = testRun()
  stand(run, 'on', 'hook')
  goTo(game, run, 'fight')
  yurmGo(game)
  expect(yurmRun(reopened(game))!.phase).toBe('prep')
  endFight(game, false)
  expect(yurmRun(reopened(game))!.phase).toBe('lost')
  yurmReplay(game)
  yurmGo(game)
  const next = reopened(game)
  expect(yurmRun(next)!.phase).toBe('replay')
  yurmGo(next)
  expect(next.battle!.waves).toEqual(game.battle!.waves)
  expect(next.battle!.opts.seed).toBe(game.battle!.opts.seed)
})

test('a rank has all rules of the ranks below it', () => {
  const rules = yurmRankRules(8)
  expect(rules).toHaveLength(14)
  expect([rules[0], rules.at(-1)]).toEqual([
    { text: 'Старт с «Точным ключом для разборки».', code: 'A0', live: true },
    { text: '4 аффикса у врагов.', code: 'A8', live: false },
  ])
  expect([yurmRank(8, 10), yurmRank(8, 11)].map(({ diff }) => diff)).toEqual([70, 74])
})
