// The rules of single effects and of the resonance, on foes that only stand there.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Battle } from '../../../battle/battle.ts'
import { buff, events, fight, strike, useDummies } from '../../../battle/test-fights.ts'
import { allyTurn } from '../../../battle/turns/turns.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { BLESSINGS, CURIOS } from '../tables.ts'
import type { QuovEffect } from '../types.ts'
import { type BlessContext, bless } from './bless.ts'
import { addCritBoost } from './boosts.ts'
import { blessFx } from './effects.ts'
import { resonate, resReady } from './resonance.ts'

useDummies()

const own = (path: string, count: number) =>
  BLESSINGS.filter((row) => row.path === path)
    .slice(0, count)
    .map(({ id }) => ({ id, lvl: 1 }))

/** A fight of a run without any blessing. Each hero has 1000 HP and 100 attack, each foe stands fast. */
const run = (enemies?: string[], path = 'gadrates', bless: { id: string; lvl: number }[] = [], curios: { id: string }[] = []) =>
  fight(['dashas', 'fogor'], enemies, { quov: { path, bless, curios } })

const act = (battle: Battle, f: Omit<QuovEffect, 'on'>, ctx: BlessContext = {}, lvl = 1) =>
  blessFx(battle, { f: { on: 'act', ...f }, lvl, name: 'Пример' }, ctx)

test('an enhanced effect takes the second number, and a plain one serves both', () => {
  const { battle, u, ally } = run()
  act(battle, { do: 'shield', m: [0.1, 0.2], turns: 2 }, { u }, 1)
  act(battle, { do: 'shield', m: [0.1, 0.2], turns: 2 }, { u: ally }, 2)
  expect([u.shield, ally.shield, ally.shieldT]).toEqual([100, 200, 2])
})

test.each([{}, { frozen: 1 }, { stun: 1 }])('the end of a turn gives a shield for the next one: %o', (held) => {
  const { battle, u } = run(undefined, 'glaiqua', [{ id: 'spare_brick', lvl: 1 }])
  Object.assign(u, held)
  battle.current = null
  allyTurn(battle, u)
  if (battle.current === u) battle.act('basic')
  expect([u.shield, u.shieldT]).toEqual([70, 1])
})

test.each<[string, (battle: Battle, u: BattleUnit, post: BattleUnit) => unknown, unknown]>([
  [
    'foeHpCut spares the last hit point and tells what it took',
    (battle, _u, post) => {
      Object.assign(post, { hp: 20, maxHp: 1000 })
      act(battle, { do: 'foeHpCut', m: 0.1 })
      return [post.hp, ...events(battle, 'dmg').map(({ v }) => v)]
    },
    [1, 19],
  ],
  [
    'hpToShield takes nothing from the last hit point',
    (battle, u) => {
      u.hp = 1
      act(battle, { do: 'hpToShield', cost: 0.2, m: 2, turns: 3 })
      return [u.hp, u.shield, battle.allies[1].hp, battle.allies[1].shield]
    },
    [1, 0, 800, 400],
  ],
  [
    'foeDebuff adds up to its limit',
    (battle, u, post) => {
      for (let n = 0; n < 5; n++) act(battle, { do: 'foeDebuff', s: 'vuln', v: 0.1, stack: 3, turns: 2 }, { u, hits: [post] })
      return buff(post, 'Пример')?.v
    },
    0.3,
  ],
  [
    'quakeBack never kills',
    (battle, u, post) => {
      post.hp = 5
      act(battle, { do: 'quakeBack', m: 1 }, { u, src: post, shieldBefore: 900 })
      act(battle, { do: 'quakeBack', m: 1 }, { u, src: post, shieldBefore: 900 })
      return [post.hp, post.dead]
    },
    [1, false],
  ],
  [
    'dew holds twice the health and is spilled at once',
    (battle, u, post) => {
      act(battle, { do: 'dewCharge', m: 1 }, { u, amt: 5000 })
      const held = u.flags.dew
      post.hp = post.maxHp = 1e6
      act(battle, { do: 'dew', bonus: 0 }, { u, hits: [post] })
      return [held, u.flags.dew, post.hp < 1e6]
    },
    [2000, 0, true],
  ],
  [
    'a lower limit takes no crit boost away, and a foe takes it all',
    (battle, u, post) => {
      addCritBoost(u, 11, 12)
      addCritBoost(u, 1)
      const kept = [u.flags.cb, buff(u, 'Крит. усиление')?.v]
      strike(battle, post, battle.allies[1])
      return [...kept, u.flags.cb, buff(u, 'Крит. усиление')]
    },
    [11, 0.66, 0, undefined],
  ],
  [
    'energy comes once a turn from one source, and again from another',
    (battle, u) => {
      u.energy = 0
      const f: QuovEffect = { on: 'kill', do: 'energy', who: 'src', v: 5, once: true }
      for (const name of ['Раз', 'Раз', 'Два']) blessFx(battle, { f, lvl: 1, name }, { src: u })
      return u.energy
    },
    10,
  ],
])('%s', (_name, play, expected) => {
  const { battle, u, post } = run()
  battle.drain()
  expect(play(battle, u, post)).toEqual(expected)
})

test('half of the health is answered once, and not at all when an effect has taken the other half', () => {
  const push = [{ id: 'one_more_push', lvl: 1 }]
  const { battle, u, ally, post } = run(['t_post'], 'shyhax', [...push, { id: 'keys_handed_over', lvl: 1 }])
  u.hp = 600
  ally.hp = 1000
  bless(battle, 'start', {})
  for (const hero of [u, ally, ally]) {
    hero.hp = 400
    strike(battle, post, hero)
  }
  expect([u.flags.grit, ally.flags.grit]).toEqual([undefined, 8])

  const busy = run(['t_post'], 'shyhax', push)
  busy.battle.quovBusy = true
  busy.u.hp = 400
  strike(busy.battle, busy.post, busy.u)
  busy.battle.quovBusy = false
  strike(busy.battle, busy.post, busy.u)
  expect(busy.u.flags.grit).toBeUndefined()
})

test('a fall is held off once a battle', () => {
  const { battle, u, ally, post } = run(['t_post'], 'gadrates', [{ id: 'not_today', lvl: 2 }])
  for (const hero of [u, ally]) battle.hit(post, hero, 0, { raw: 5000 })
  expect([u.hp, ally.dead]).toEqual([650, true])
})

test('a broken curio does nothing, and neither does what nobody knows', () => {
  const bless = [{ id: 'nothing', lvl: 1 }]
  const curios = [{ id: 'c_parchment', broken: true }, { id: 'c_nothing' }]
  const { u, battle } = fight(['dashas'], ['t_post'], { quov: { path: 'nowhere', bless, curios } })
  expect([u.buffs.filter(({ perm }) => perm), battle.quov?.res.on]).toEqual([[], false])
})

test('three blessings of the Path unlock its resonance, which is ready after twenty turns', () => {
  expect(run(undefined, 'sasil', own('sasil', 2)).battle.quov?.res.on).toBe(false)
  const { battle } = run(undefined, 'sasil', own('sasil', 3))
  for (const u of [...battle.allies, ...battle.enemies]) u.hp = u.maxHp = 1e6
  while (battle.round < 19) battle.act('basic')
  expect([resReady(battle), resonate(battle)]).toEqual([false, false])
  while (battle.round < 20) battle.act('basic')
  const { current, sp } = battle
  expect(resonate(battle)).toBe(true)
  expect([battle.quov?.res.energy, battle.current, battle.phase, battle.sp]).toEqual([0, current, 'input', sp])
})

test('each resonance does what its Path promises', () => {
  const fire = (path: string, before?: (battle: Battle) => void) => {
    const { battle, post } = run(['t_post', 't_post'], path, own(path, 3))
    for (const foe of battle.enemies) foe.hp = foe.maxHp = 1e6
    Object.assign(battle.quov?.res ?? {}, { energy: 100 })
    before?.(battle)
    battle.drain()
    expect(resonate(battle), path).toBe(true)
    return { battle, post, blows: events(battle, 'dmg').map(({ v }) => v) }
  }
  expect(fire('glaiqua').battle.allies.map(({ shield }) => shield)).toEqual([150, 150])
  expect(fire('vagren').battle.enemies.map(({ frozen }) => frozen)).toEqual([1, 1])
  expect(fire('zebrath').post.dots.map(({ type, dmg, turns }) => [type, Math.round(dmg), turns])).toEqual(
    ['burn', 'shock', 'bleed', 'shear'].map((type) => [type, 45, 2]),
  )
  const wounded = (battle: Battle) => {
    for (const u of battle.allies) u.hp = 500
  }
  expect(fire('gadrates', wounded).battle.allies.every(({ hp }) => hp >= 800)).toBe(true)
  // The more the party has lost, the harder the foes are hit: 1080 in place of 80.
  const [whole, hurt] = [fire('shyhax').blows[0], fire('shyhax', wounded).blows[0]]
  expect(Math.round((hurt ?? 0) / (whole ?? 1))).toBe(14)
  expect(fire('glaiklor').blows).toHaveLength(6)
  expect(fire('sasil').blows).toHaveLength(2)
})

test('the energy of a full resonance and its strength come from blessings and curios together', () => {
  const both = [...own('glaiklor', 3), { id: 'top_of_the_bill', lvl: 1 }]
  const { battle } = run(undefined, 'glaiklor', both, [{ id: 'c_entropy' }])
  expect(resReady(battle)).toBe(true)
  expect(battle.quov?.res.dmg).toBeCloseTo(1.9)
})

test('a battle outside a run knows nothing of it', () => {
  const { battle, u, post } = fight(['dashas'])
  strike(battle, post, u)
  bless(battle, 'low', { u })
  expect([battle.quov, resReady(battle), resonate(battle), u.flags.lowSeen]).toEqual([null, false, false, undefined])
  expect(CURIOS.length).toBeGreaterThan(16)
})

test('a break spreads to the neighbours also when it kills', () => {
  const { battle, u, post, foes } = run(['t_weak', 't_post', 't_post'], 'zebrath', [{ id: 'next_house', lvl: 1 }])
  battle.hit(u, post, 0, { raw: 1e9, e: 'ice', tough: 60 })
  expect(foes.map(({ hp, maxHp }) => Math.sign(hp) + Math.sign(maxHp - hp))).toEqual([1, 2, 1])
})
