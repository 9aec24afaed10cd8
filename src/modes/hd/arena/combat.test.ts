import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../../rules.ts'
import { DIFFS } from '../tables/constants.ts'
import type { HdArea, HdEffect, HdFoe, HdHit, HdMod } from '../types.ts'
import type { Arena } from './arena.ts'
import { customAmp } from './combat.ts'
import { abilCap, armorMul, expNext, foeStats, heroAttrs } from './stats.ts'
import { arenaOf, pass, seat } from './test-arena.ts'
import { useTestKits } from './test-kits.ts'

let restore: () => void
beforeAll(() => {
  restore = useTestKits('grobrax', 'vegyx', 'quainyk')
})
afterAll(() => restore())

/** A foe of round numbers beside the first hero. */
function foeIn(A: Arena, more: Partial<HdFoe> = {}): HdFoe {
  const foe = A.spawnFoe('plintar', 'n')
  const { x, y } = A.hero
  Object.assign(foe, {
    x: x + 40,
    y,
    hp: 1000,
    hpMax: 1000,
    armor: 0,
    armorType: 'none',
    weak: ['fire'],
    resist: ['ice'],
    ...more,
  })
  return foe
}

/** A hit whose damage no hero factor changes: it has no source. */
const plain = (amt: number, more: HdHit = {}): HdHit => ({ amt, ...more })

test('levels and armour follow their rules', () => {
  expect([heroAttrs('grobrax', 1).str, heroAttrs('grobrax', 11).str, heroAttrs('quainyk', 11).int]).toEqual([22, 50, 50])
  expect([0, 20, -20].map(armorMul)).toEqual([1, 0.5, 1.5])
  expect([5, 6, 12, 18].map((lvl) => abilCap('r', lvl))).toEqual([0, 1, 2, 3])
  expect([1, 2, 3, 9, 20].map((lvl) => abilCap('q', lvl))).toEqual([1, 1, 2, 5, 5])
  expect(expNext(7)).toBe(402)
  const boss = foeStats('gabesku_b', 10, DIFFS.normal)
  expect([boss.hpMax, boss.dmg.toFixed(2)]).toEqual([6517, '12.28'])
})

test.each<[string, HdHit, Partial<HdFoe>, HdEffect[], number]>([
  ['as it is', {}, {}, [], 100],
  ['at least 1', { amt: 0.01 }, {}, [], 1],
  ['armour', {}, { armor: 20 }, [], 50],
  ['armour lowered below 0', {}, { armor: 0 }, [{ n: 'a', k: 'armor', v: -20, t: 9 }], 150],
  ['half of the armour ignored', { pen: 0.5 }, { armor: 40 }, [], 50],
  ['magic on heavy armour', { type: 'magic' }, { armorType: 'heavy' }, [], 125],
  ['a divine armour', { type: 'magic' }, { armorType: 'divine' }, [], 50],
  ['a divine armour, broken', { type: 'magic' }, { armorType: 'divine', brokenT: 3 }, [], 150],
  ['a weakness', { elem: 'fire' }, {}, [], 120],
  ['a resistance', { elem: 'ice' }, {}, [], 80],
  ['a weakness laid on a resistance', { elem: 'ice' }, {}, [{ n: 'w', k: 'weakAdd', v: 0, t: 9, elems: ['ice'] }], 120],
  [
    'vulnerable in two ways',
    {},
    {},
    [
      { n: 'a', k: 'vuln', v: 0.1, t: 9, max: 3, stacks: 2 },
      { n: 'b', k: 'dr', v: 0.05, t: 9 },
    ],
    115,
  ],
  ['vulnerable to its element, without stacks', {}, {}, [{ n: 'a', k: 'elemVuln', v: 0.2, t: 9, stacks: 3, elem: 'phys' }], 120],
  ['never less than a tenth', {}, {}, [{ n: 'a', k: 'dr', v: 3, t: 9 }], 10],
  ['a shield that holds', {}, {}, [{ n: 's', k: 'shield', v: 300, t: 9 }], 100],
])('damage: %s', (_, o, more, fx, dealt) => {
  const A = arenaOf(['grobrax'])
  const foe = foeIn(A, { ...more, fx: fx.map((f) => ({ ...f })) })
  expect(A.hit(undefined, foe, { amt: 100, ...o })).toBe(dealt)
})

test('a shield takes what it can, the weaker of two is refused, and nothing reaches the dead or the untouchable', () => {
  const A = arenaOf(['grobrax'])
  const foe = foeIn(A)
  const first = A.addFx(foe, { n: 'щит', k: 'shield', v: 30, t: 5, by: 'dashas' })
  expect(A.addFx(foe, { n: 'слабее', k: 'shield', v: 29, t: 50 })).toBe(first)
  expect(first).toMatchObject({ n: 'щит', v: 30, t: 5 })
  A.addFx(foe, { n: 'крепче', k: 'shield', v: 30, t: 9 })
  expect(foe.fx).toEqual([{ n: 'крепче', k: 'shield', v: 30, t: 9 }])
  expect(A.hit(undefined, foe, plain(100))).toBe(100)
  expect([foe.hp, foe.fx.length]).toEqual([930, 0])
  foe.invuln = true
  expect(A.hit(undefined, foe, plain(100))).toBe(0)
})

test('effects refresh, stack and are warded off', () => {
  const A = arenaOf(['grobrax'])
  const { hero } = A
  const burst: HdEffect = { n: 'x', k: 'atk', v: 0.1, t: 4, max: 2 }
  A.addFx(hero, burst)
  A.addFx(hero, { ...burst, v: 0.2, t: 3 })
  A.addFx(hero, { ...burst, v: 0.2, t: 3 })
  expect(hero.fx).toMatchObject([{ v: 0.2, t: 4, stacks: 2 }])
  expect(A.sum(hero, 'atk')).toBe(0.4)
  const stun: HdEffect = { n: 'стан', k: 'stun', v: 1, t: 2 }
  A.addFx(hero, { n: 'оберег', k: 'ccImmune', v: 1, t: 9, once: true })
  expect([A.addFx(hero, stun), A.stunned(hero)]).toEqual([undefined, false])
  A.addFx(hero, stun)
  expect(A.stunned(hero)).toBe(true)
  pass(A, 2.1)
  expect(A.stunned(hero)).toBe(false)
})

test('a hit of a hero draws for its crit, one over time does not', () => {
  const A = arenaOf(['grobrax'])
  const foe = foeIn(A, { hp: 1e6 })
  const state = () => A.rng.state()
  let before = state()
  A.hit(A.hero, foe, { amt: 1, noCrit: true })
  expect(state()).toBe(before)
  A.hit(A.hero, foe, { amt: 1, crit: 1 })
  expect([state() === before, A.lastCrit]).toEqual([false, true])
  before = state()
  A.hit(foe, A.hero, { m: 1 })
  expect(state()).not.toBe(before)
})

test('toughness falls by half without a weakness; the break stuns, hurts and ends the preparation', () => {
  const A = arenaOf(['grobrax'])
  const foe = foeIn(A, { tough: 30, toughMax: 30, lvl: 5, weak: [] })
  const area = A.addArea({ shape: 'circle', x: 0, y: 0, r: 50, side: 'ally', delay: 2, warn: true })
  foe.act = { t: 2, tt: 2, cancel: true, areas: [area] }
  A.hit(A.hero, foe, { amt: 1, tough: 40 })
  expect([foe.tough, foe.brokenT]).toEqual([10, 0])
  A.addFx(foe, { n: 'страж', k: 'shield', v: 1, t: 9, guard: true })
  A.hit(A.hero, foe, { amt: 0, tough: 99 })
  A.hit(A.hero, foe, { amt: 1, tough: 99, kind: 'q' })
  expect([foe.tough, foe.brokenT, foe.act, A.stunned(foe)]).toEqual([0, 6, undefined, true])
  expect(A.events).toContainEqual(expect.objectContaining({ t: 'msg', text: 'Подготовка сорвана' }))
  expect(A.dmgFrom).toHaveProperty(['hero.break'])
  expect(foe.fx).toContainEqual(expect.objectContaining({ n: 'Кровотечение', k: 'dot', t: 6 }))
  pass(A, 0.1)
  expect(A.areas).toEqual([])
  pass(A, 6)
  expect([foe.tough, foe.brokenT]).toEqual([30, 0])
})

test('a kill pays the killer more on a raid, the others their share, and experience to those near', () => {
  const A = arenaOf(['grobrax', 'vegyx', 'quainyk'])
  const [killer, near, far] = A.heroes
  const rift = A.rift('n')
  A.place(killer, rift)
  A.place(near, { x: rift.x + 50, y: rift.y })
  const foe = foeIn(A, { hp: 1, elite: false })
  for (const h of A.heroes) h.gold = 0
  A.waveN = 1
  A.hit(killer, foe, { amt: 5 })
  expect([killer.gold, near.gold, far.gold]).toEqual([Math.round(12.5 * 1.25), 13, 13])
  expect([killer.exp, near.exp, far.exp]).toEqual([10, 9, 0])
  expect([killer.st.kills, A.stats.kills, A.stats.raid, killer.en]).toEqual([1, 1, 16, 5])
  pass(A, 0.1)
  expect(A.units).not.toContain(foe)
})

test('levels give points, but a trace and an eidolon at 10 and 20', () => {
  const A = arenaOf([seat('grobrax', { lvl: 8, pts: 0 }), seat('grobrax', { lvl: 8, pts: 0, kit: { q: 'grobrax.q' } })])
  for (const h of A.heroes) A.giveExp(h, 80 + 46 * 8 + 80 + 46 * 9 + 5)
  expect(A.heroes.map(({ lvl, pts, exp }) => [lvl, pts, exp])).toEqual([
    [10, 1, 5],
    [10, 2, 5],
  ])
  A.giveExp(A.hero, 1e5)
  expect([A.hero.lvl, A.hero.exp]).toEqual([20, 0])
})

test('a capsule and a rescue keep a hero alive; then it dies and comes back', () => {
  const A = arenaOf([seat('grobrax', { items: [null, { id: 'revive' }, null, null, null, null], lvl: 4 })])
  const { hero } = A
  let rescues = 1
  const rescuer: HdMod = { hd: 'vegyx', saveAlly: () => rescues-- > 0 }
  hero.mods = [...hero.mods, rescuer]
  const fatal = plain(1e6)
  A.hit(undefined, hero, fatal)
  expect([hero.dead, hero.hp]).toEqual([false, 1])
  A.hit(undefined, hero, fatal)
  expect([hero.dead, hero.hp, hero.items[1]]).toEqual([false, Math.round(hero.hpMax * 0.3), null])
  A.hit(undefined, hero, fatal)
  expect([hero.dead, hero.deaths, hero.respawn, hero.fx]).toEqual([true, 1, 10, []])
  pass(A, 10.1)
  expect([hero.dead, hero.hp]).toEqual([false, hero.hpMax])
})

test('hooks run under the key of their bag, and what they lay keeps it', () => {
  const A = arenaOf(['quainyk', 'vegyx'])
  const [h, other] = A.heroes
  const foe = foeIn(A, { hp: 1e5 })
  const seen: string[] = []
  const bag: HdMod = {
    hd: 'vegyx',
    onHit(arena, u, t, o) {
      seen.push(arena.from)
      if (o.kind === 'q') arena.addFx(t, { n: 'тик', k: 'dot', v: 0, t: 1.5, dps: 10, src: u })
    },
    redirect: (_arena, _u, _ally, dealt) => dealt - 4,
  }
  h.mods = [bag, { ...bag, eq: true, onHit: undefined, dmgMul: () => 3, redirect: undefined }]
  A.hit(h, foe, { amt: 10, noCrit: true, kind: 'q' })
  expect(A.from).toBe('')
  const before = foe.hp
  for (let i = 0; i < 32; i++) A.updateEffects()
  expect([before - foe.hp > 0, Object.keys(A.dmgFrom), seen]).toEqual([true, ['hero.q', 'vegyx.dot'], ['vegyx', 'vegyx']])

  Object.assign(other, { fx: [], armor0: 0 })
  other.armorType = 'medium'
  const dealt = A.hit(foe, other, { amt: 20, noCrit: true, type: 'weapon' })
  expect(dealt).toBe(16)
})

test('an area strikes once after its delay, then ticks while it lasts, and goes with its unit', () => {
  const A = arenaOf(['grobrax'])
  const foe = foeIn(A)
  const told: string[] = []
  const area = (more: Partial<HdArea>): HdArea =>
    A.addArea({
      shape: 'circle',
      x: foe.x,
      y: foe.y,
      r: 10,
      side: 'foe',
      onHit: (arena, u) => void told.push(`hit ${u.uid} ${arena.from}`),
      onFire: () => void told.push('fire'),
      onTick: () => void told.push('tick'),
      ...more,
    })
  const run = (seconds: number): string => {
    for (let i = 0; i < seconds * 30; i++) A.updateAreas()
    return told.splice(0).join()
  }
  A.from = 'grobrax.q'
  area({ delay: 1 })
  A.from = ''
  expect([run(0.9), run(0.3), A.areas.length]).toEqual(['', `hit ${foe.uid} grobrax.q,fire`, 0])
  area({ t: 2.95, every: 1 })
  expect([run(4), A.areas.length]).toEqual(['tick,tick,tick', 0])
  const led = area({ t: 9, every: 99, follow: foe.uid, followOnly: true })
  foe.x += 300
  run(0.1)
  expect([led.x, A.areas.length]).toEqual([foe.x, 1])
  foe.dead = true
  run(0.1)
  expect(A.areas).toEqual([])
})

test('healing stops at the maximum and is worth less on turrets in build mode', () => {
  const A = arenaOf([seat('grobrax', { kit: { q: 'vegyx.q' } }), 'vegyx'])
  const [built, own] = A.heroes
  const [turret] = A.turrets
  turret.hp = 100
  expect([A.heal(built, turret, 100), A.heal(own, turret, 100)]).toEqual([35, 100])
  own.hp = own.hpMax - 3
  expect(A.heal(own, own, 100)).toBe(3)
  expect(A.healFrom).toEqual({ 'hero.misc': 138 })
})

test('build mode balances by piece, kit and body', () => {
  expect(customAmp('lablun.q', false, 'nemok')).toBeCloseTo(1.57 * 0.82, 12)
  expect(customAmp('lablun.q', true, 'nemok')).toBeCloseTo(1.57 * 0.82 * 1.02, 12)
  expect(customAmp('eq', true, 'nemok')).toBe(0.82)
})
