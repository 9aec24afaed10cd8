// What an environment does to its run.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { yurmMove } from '../run/board.ts'
import { yurmCompile } from '../run/compile.ts'
import { yurmAdvance, yurmBeginNode, yurmQuit } from '../run/lifecycle.ts'
import { yurm, yurmRun } from '../run/record.ts'
import { yurmUnits } from '../run/roster.ts'
import { yurmCostRoll, yurmRefresh, yurmSell } from '../run/shop.ts'
import { goTo, stand, testRun } from '../test-run.ts'
import type { YurmRun } from '../types.ts'
import { yurmEnvDeal, yurmTakeEnv } from './envs.ts'
import { ENVS } from './table.ts'

/** A run that has taken this environment at its start. */
function living(key: string, more: Partial<YurmRun> = {}) {
  const { game, run } = testRun({}, more)
  // Putting this one key in place of the dealt offer makes slot 0 predictable. It also lets a key
  // be taken that `fits` would keep out of a deal, because taking does not ask `fits`.
  run.envPick = { opts: [key] }
  expect(yurmTakeEnv(game, 0)).toEqual({ id: key })
  return { game, run }
}

test('three different environments are offered, one is taken, and a new offer brings others', () => {
  const { game, run } = testRun()
  const { opts } = run.envPick!
  expect(new Set(opts).size).toBe(3)
  expect(Object.keys(yurm(game).seen.envs).sort()).toEqual([...opts].sort())
  // The first offer is still open here, and a deal leaves out its keys as well as those already
  // taken.
  const next = yurmEnvDeal(game, run, 3)
  expect(next.filter((key) => opts.includes(key))).toEqual([])
  yurmTakeEnv(game, 1)
  // Taking closes the offer, so a second take at the same slot finds nothing and reports 'empty'.
  expect([run.envs, run.envPick, yurmTakeEnv(game, 1)]).toEqual([[opts[1]], null, 'empty'])
  expect(yurmQuit(game)?.envs).toEqual([opts[1]])
})

test('every environment can be taken by whoever it fits, and stays in the save', () => {
  for (const key of Object.keys(ENVS)) {
    // `magma` gives `safety` and `lawyers` something to switch off, so `affixOff` gets written and
    // goes through the save too.
    const { game, run } = living(key, { affixes: ['magma', 'trap', 'inertia'] })
    for (let n = 0; n < 6; n++) {
      // Two coins are the usual price of a refresh. Six rounds are enough for the counters that
      // fire on every third, fourth or fifth time.
      run.gold += 2
      yurmRefresh(game)
      yurmAdvance(game, run)
    }
    // JSON drops undefined fields, so the live run goes through it as well before it is compared
    // with the restored one.
    const kept = JSON.parse(JSON.stringify(run))
    const again = yurmRun(new Game({ state: JSON.parse(JSON.stringify(game.serialize())) }))
    expect(again, key).toEqual(kept)
  }
})

test('only what can still be taken back is switched off', () => {
  const affixes = ['boostP1', 'hearty', 'badStart', 'magma']
  // The seeds vary the draw. Over twelve runs `safety` has to hit both affixes that can end, and
  // neither of the other two.
  const off = Array.from({ length: 12 }, (_, seed) => living('safety', { affixes, rng: seed * 9973 }).run.affixOff?.[0])
  expect([...new Set(off)].sort()).toEqual(['boostP1', 'magma'])
  expect(living('lawyers', { affixes }).run.affixOff?.toSorted()).toEqual(['boostP1', 'magma'])
  const { run } = testRun({}, { affixes: ['boostP1', 'hearty'] })
  // One affix can be switched off here, which is enough for `safety` but too few for `lawyers`,
  // who need two.
  expect(['safety', 'lawyers'].filter((key) => ENVS[key].fits?.(run))).toEqual(['safety'])
})

test('a cheap refresh costs the last coin, and none is refused', () => {
  const { game, run } = living('sale', { gold: 1 })
  expect([yurmRefresh(game), run.gold, run.free, yurmRefresh(game)]).toEqual([true, 0, 0, false])
})

test('only refreshes that were paid for earn something back', () => {
  const { game, run } = living('cashback', { gold: 6, free: 2 })
  const gold = Array.from({ length: 5 }, () => {
    yurmRefresh(game)
    return run.gold
  })
  // The two free refreshes leave 6. Three paid ones take 2 each, down to 0, and the third returns
  // 4.
  expect(gold).toEqual([6, 6, 4, 2, 4])
})

test('the fashion brings more heroes of its cost, where the level has them at all', () => {
  const count = (key: string, lvl: number) => {
    const { game, run } = living(key, { rotCost: 3 })
    // Taking `rotation` sets the fashion to 1, so the cost has to be put back to 3 afterwards.
    run.rotCost = 3
    return Array.from({ length: 600 }, () => yurmCostRoll(game, run, lvl)).filter((cost) => cost === 3).length
  }
  expect(count('rotation', 6)).toBeGreaterThan(1.3 * count('sale', 6))
  // At level 3 the odds for cost 3 are zero, and the fashion cannot bring what the level does not
  // have.
  expect(count('rotation', 3)).toBe(0)
})

test('the reserve takes the place of the others, and its heroes fight better from 2 stars on', () => {
  const { game, run } = testRun()
  stand(run, 'on', 'hook')
  stand(run, 'bench', ['vegyx', 2])
  const before = { ...run.pool }
  run.envPick = { opts: ['reserve'] }
  yurmTakeEnv(game, 0)
  // A 1★ hero returns one copy and a 2★ hero three. The returned vegyx can be drawn again, and
  // each such draw takes one off the three.
  expect([run.pool.hook, run.pool.vegyx - before.vegyx]).toEqual([
    before.hook + 1,
    3 - run.reserveIds!.filter((id) => id === 'vegyx').length,
  ])
  // A set is compared because three equal heroes merge into one.
  expect(
    yurmUnits(run)
      .map(({ u }) => u.id)
      .sort(),
  ).toEqual([...new Set(run.reserveIds)].sort())

  // The board covers three cases: a reserve hero at 3★, a reserve hero at 1★, and a 3★ hero from
  // outside the reserve.
  Object.assign(run.board, { on: [null, null, null, null], off: Array(9).fill(null) })
  run.reserveIds = ['vegyx', 'ratio']
  const [vegyx, ratio, other] = stand(run, 'on', ['vegyx', 3], 'ratio', ['scar', 3])
  goTo(game, run, 'fight')
  const spec = yurmCompile(game, run, 'fight')
  // The same board compiled without a reserve is the base, so the ratios below show the reserve's
  // bonus alone.
  run.reserveIds = []
  const plain = yurmCompile(game, run, 'fight')
  const speeds = spec.party.map(({ stats }, i) => stats.spd / plain.party[i].stats.spd)
  expect(speeds).toEqual([expect.closeTo(1.33, 2), 1, 1])
  expect([vegyx, ratio, other].map(({ uid }) => spec.units[uid].hackAmp)).toEqual([0.66, undefined, undefined])
})

test('growth and evolution go into the fight', () => {
  const { game, run } = living('leader')
  const [first, second] = stand(run, 'on', ['hook', 2], 'vegyx')
  first.evo = 3
  // `evo` is set before both compiles, so it cancels out in `gain` and only the growth is left.
  const before = yurmCompile(game, run, 'fight')
  for (let n = 0; n < 12; n++) yurmBeginNode(game, run)
  const after = yurmCompile(game, run, 'fight')
  const gain = (uid: number) => after.units[uid].powPlus - before.units[uid].powPlus
  // Growth stops after ten of the twelve nodes: 10 × 0.04 = 0.4 power, and 10 × 2% makes the HP
  // 1.2 times as high.
  expect([gain(first.uid), gain(second.uid)]).toEqual([expect.closeTo(0.4), 0])
  expect(after.units[first.uid].it.dr).toBeCloseTo(0.06)
  expect(after.party[0].stats.hp / before.party[0].stats.hp).toBeCloseTo(1.2, 2)
  expect(after.party[0].hp).toBe(after.party[0].stats.hp)
})

test('a locked hero can neither fight nor be sold until the door opens', () => {
  const { game, run } = living('apprentice')
  const [{ u, i }] = yurmUnits(run)
  expect([u.star, u.lockN]).toEqual([2, 4])
  stand(run, 'on', 'hook')
  // The second attempt comes from the other side: moving the free hero onto the locked one's slot
  // would swap the locked one into the fight.
  const tries = () => [yurmMove(game, 'bench', i, 'on', 1), yurmMove(game, 'on', 0, 'bench', i), yurmSell(game, 'bench', i)]
  expect(tries()).toEqual(['locked', 'locked', 0])
  for (let n = 0; n < 4; n++) yurmBeginNode(game, run)
  expect(yurmMove(game, 'bench', i, 'on', 1)).toBeUndefined()
})
