import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { playerProfile } from '../../../world/profile/log.ts'
import { yurmMeta } from '../meta/record.ts'
import { rankIndex } from '../tables/ranks.ts'
import { UNITS } from '../tables/units.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import { yurmAccept, yurmGo, yurmSkipOffer, yurmTakeOffer } from './choices.ts'
import { yurmWaves } from './foes.ts'
import { yurmAdvance, yurmBeginNode, yurmNew, yurmQuit } from './lifecycle.ts'
import { yurm, yurmRun } from './record.ts'
import { yurmBuy, yurmToggleLock } from './shop.ts'

test.each([
  [{}, { gold: 5, hp: 100, lvl: 3 }, 'keyP'],
  [{ mode: 'quick' as const, tier: 5 }, { gold: 11, hp: 80, lvl: 4, exp: 2 }, 'keyP'],
  [{ tier: 6, sub: 99 }, { gold: 5, hp: 80, sub: 7 }, 'key'],
])('a run of %o begins with %o', (choices, values, key) => {
  const run = yurmNew(new Game({ seed: 1 }), { seed: 3, ...choices })
  expect(run).toMatchObject(values)
  expect(run.inv.map(({ id }) => id)).toEqual([key])
})

test('the seed decides the whole way, the fights and the shop; the game around it only who strikes how', () => {
  const play = (seed: number) => {
    const game = new Game({ seed })
    const run = yurmNew(game, { seed: 11, tier: 7 })
    for (let node = 0; node < 15; node++) yurmAdvance(game, run)
    yurmBuy(game, 0)
    const { shop, opps, nodeOpp, frenzy, board, rng } = run
    return { shop, opps, nodeOpp, frenzy, board, rng, waves: yurmWaves(run, 'fight') }
  }
  expect(play(1)).toEqual(play(2))
})

test('the first unit can fight, and frenzy waits only where there is a rival', () => {
  for (let seed = 1; seed < 40; seed++) {
    const run = yurmNew(new Game({ seed: 1 }), { seed, tier: 7 })
    const first = [...run.board.on, ...run.board.off].find((u) => u?.uid === 1)!
    expect(UNITS[first.id]).toMatchObject({ role: 'a', pos: expect.stringMatching(/on|both/) })
    for (const at of run.frenzy) expect(['fight', 'enc', 'boss']).toContain(run.nodes[at])
    expect(new Set(run.frenzy).size).toBe(run.frenzy.length)
  }
})

test('a supply gives one unit with its item, and waits while there is no room', () => {
  const { game, run } = testRun()
  goTo(game, run, 'supply')
  expect(yurmGo(game)).toBeUndefined()
  const [id] = run.offer!
  const others = Object.keys(UNITS).filter((other) => other !== id)
  const crowd = stand(run, 'bench', ...others.slice(0, 10))
  expect(yurmTakeOffer(game, 0)).toEqual({ full: true })
  yurmSkipOffer(game)
  expect(run).toMatchObject({ phase: 'prep', offer: null, last: { kind: 'supply', id: null }, step: 1 })

  goTo(game, run, 'supply')
  yurmGo(game)
  run.board.bench[run.board.bench.indexOf(crowd[0])] = null
  const [card] = run.offer!
  const item = run.offerItems![0]
  expect(yurmTakeOffer(game, 0)).toMatchObject({ u: { id: card }, item })
  expect(run.inv.map((own) => own.id)).toEqual([item])
})

test('a lock keeps the cards for one node', () => {
  const { game, run } = testRun()
  const cards = [...run.shop]
  yurmToggleLock(game)
  yurmAdvance(game, run)
  expect([run.shop, run.lock]).toEqual([cards, false])
  yurmAdvance(game, run)
  expect(run.shop).not.toEqual(cards)
})

test('debts are paid with coins, then with health, and nobody dies of them', () => {
  const { game, run } = testRun({}, { gold: 4, hp: 50 })
  run.bond.debt = { due: 1, amount: 10 }
  yurmBeginNode(game, run)
  expect(run.bond.debt).not.toBeNull()
  yurmAdvance(game, run)
  expect(run).toMatchObject({ gold: 0, hp: 44, debtPaid: { gold: 4, hp: 6 }, bond: { debt: null } })
  Object.assign(run, { hp: 3, bond: { ...run.bond, debt: { due: 0, amount: 10 } } })
  yurmBeginNode(game, run)
  expect(run).toMatchObject({ hp: 1, debtPaid: { gold: 0, hp: 2 } })
})

test('only the last boss ends the run, and only a victory clears it', () => {
  const { game, run } = testRun({ tier: 3, sub: 2 }, { hp: 90, atBest: true })
  yurmMeta(game).rank.best = rankIndex(3, 2)
  stand(run, 'on', ['hook', 2], 'taiplo')
  goTo(game, run, 'boss')
  yurmGo(game)
  expect(endFight(game, true)).toMatchObject({ planeDone: 1 })
  expect(run).toMatchObject({ plane: 1, node: 0 })

  for (const [win, cleared, rankGain] of [
    [false, false, 0],
    [true, true, 3],
  ] as const) {
    yurm(game).run = structuredClone(run)
    const copy = yurmRun(game)!
    goTo(game, copy, 'boss', 2)
    yurmGo(game)
    game.events = []
    const out = endFight(game, win, { dmg: { [copy.uid]: 70, [copy.uid - 1]: 900 } }, 0.9) ?? yurmAccept(game)!
    const told = { cleared, rankGain, rank: 'A3-2', node: 22, nodes: 23, best: { id: 'hook', dmg: 900 } }
    expect(out).toMatchObject({ win, planeDone: 3, end: told })
    expect([yurmRun(game), yurm(game).hist[0]]).toEqual([null, { ...out.end, at: expect.any(Number) }])
    expect(game.events).toContainEqual({ t: 'autosave' })
  }
  expect(playerProfile(game).log.filter(({ kind }) => kind === 'yurm')).toEqual([expect.objectContaining({ id: 'A3-2' })])
})

test('the history keeps the last twenty runs', () => {
  const game = new Game({ seed: 1 })
  for (let sub = 1; sub <= 21; sub++) {
    yurmNew(game, { tier: 8, sub: Math.min(sub, 20) })
    yurmQuit(game)
  }
  expect(yurm(game).hist.map(({ rank }) => rank)).toEqual(['A8-20', ...Array.from({ length: 19 }, (_, i) => `A8-${20 - i}`)])
})
