/*
 * Fights with made-up heroes and dummies check humour, Plolok's turn and the hits that he leaves.
 * The tests mostly run his turn directly instead of playing up to it, then read unit fields and
 * the queued events. Where a test compares events, it drains the queue first, or those from the
 * start of the fight would mix in. Expected numbers are written as sums, so that each part can be
 * traced to a constant of the Path.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CHARS, type GlaiklorStep } from '../../core/content/heroes.ts'
import { heroRow, useRows } from '../../world/test-rows.ts'
import { useAbility } from '../abilities/abilities.ts'
import type { Battle } from '../battle.ts'
import { swallow } from '../foes/captives.ts'
import { events, fight, gifted, hero, useDummies } from '../test-fights.ts'
import { summonTurn } from '../turns/turns.ts'
import { endTurn } from '../turns/unit-turn.ts'
import type { BattleUnit } from '../unit.ts'
import { glaiklorBase, punchMul } from './formulas.ts'
import { bangerOf, gainPunch, isFunny, plolokUnit, punchOf } from './humour.ts'
import { plolokNow } from './plolok.ts'

/** Every kind of step that a skill can consist of. */
const STEPS: GlaiklorStep[] = [
  { k: 'glaiklorAll', m: 1, tough: 30 },
  { k: 'punch', v: 5 },
  { k: 'glaiklorOne', m: 1 },
  { k: 'glaiklorBounce', n: 3, m: 1 },
]
useDummies()
// Without an `order` a skill counts as 0, so t_first acts before t_joker wherever they stand.
// t_shy has no skill: it brings humour and speed but never joins the crew.
useRows(CHARS, {
  t_joker: heroRow({ path: 'glaiklor', elem: 'ice', glaiklorSkill: { name: 'Шутка', text: '', order: 1, fx: STEPS } }),
  t_first: heroRow({ path: 'glaiklor', glaiklorSkill: { name: 'Запев', text: '', fx: [{ k: 'punch', v: 2 }] } }),
  t_shy: heroRow({ path: 'glaiklor' }),
})

const plolokOf = (battle: Battle): BattleUnit => {
  const found = plolokUnit(battle)
  if (!found) throw new Error('no Plolok')
  return found
}
/**
 * Runs his turn at once, whatever his place in the order.
 */
const turn = (battle: Battle) => summonTurn(battle, plolokOf(battle))

test('humour strengthens ever more slowly, and the level decides where it starts', () => {
  // Negative points count as 0. Ten give 1 + 50 / 250 = 1.2, and 240 give half of the way, 1 + 5 /
  // 2 = 3.5.
  expect([-5, 0, 10, 240].map(punchMul)).toEqual([1, 1, 1.2, 3.5])
  expect(punchMul(1e9)).toBeCloseTo(6)
  expect([1, 20, 80].map(glaiklorBase)).toEqual([33.6, 216, 792])
})

test('a party without heroes of the Path knows no humour, even when it fails', () => {
  const { battle, u } = fight(['zibek'])
  expect([isFunny(battle, u), battle.glaiklor, battle.summons, !!battle.ask('holdUlt', u)]).toEqual([false, undefined, [], false])
})

test('the battle begins with a hit for each hero and Plolok on his way, faster with fast heroes', () => {
  const slow = hero('t_shy', { stats: { hp: 1000, atk: 100, def: 300, spd: 100 } })
  const { battle, u } = fight(['t_joker', slow, 'dashas'])
  // One point for each of the two heroes of the Path; dashas brings none and holds no hit.
  expect([punchOf(battle), bangerOf(u), bangerOf(battle.allies[2])]).toEqual([2, 20, 0])
  expect(plolokOf(battle)).toMatchObject({ base: { spd: 80 + 200 / 5 + 100 / 10 }, lvl: 10, hp: 1, idx: -1 })
  endTurn(battle, u)
  expect(bangerOf(u)).toBe(20)
  // A hit lasts two turns of its holder: the first end leaves it one, the second removes it.
  endTurn(battle, u)
  expect(bangerOf(u)).toBe(0)
})

test('failures are funny once an action for each, three times between two turns of Plolok', () => {
  const { battle, u, ally, post } = fight(['t_first', 'dashas'])
  const failed: boolean[] = []
  // Each failure brings 2. The repeated `u` has the same key within the action, and `null` comes
  // when the limit of 6 is reached.
  for (const who of [u, u, ally, post, null]) failed.push(isFunny(battle, who))
  // A new action gives `u` a new key, yet the limit still refuses it until Plolok's turn resets
  // the count.
  battle.actN++
  expect([failed, isFunny(battle, u), punchOf(battle)]).toEqual([[true, false, true, true, false], false, 1 + 6])
  turn(battle)
  expect([isFunny(battle, u, 'промах'), punchOf(battle)]).toEqual([true, 1 + 2])
  expect(events(battle, 'status').at(-1)).toMatchObject({ u, text: 'Юмор: промах' })
})

test("Plolok's turn: everybody in order, whoever is away too, free of ice, every hit counting the humour of its moment", () => {
  const { battle, u, ally, foes } = fight(['t_joker', 't_first', 't_shy'], ['t_weak', 't_post'])
  gainPunch(battle, 7)
  Object.assign(u, { frozen: 1, frozenDmg: 99, stun: 1 })
  ally.flags.away = 'portal'
  const held = battle.allies[2]
  swallow(battle, foes[0], held)
  const { actSerial } = battle
  battle.drain()
  turn(battle)
  const told = battle.drain()
  const of = (t: string) => told.filter((event) => event.t === t)
  // `of` compares with a plain string, which doesn't narrow the event type, so `t` is checked
  // again here.
  expect(of('act').map((event) => event.t === 'act' && [event.kind, event.name])).toEqual([
    ['plolok', 'Миг Плолок'],
    ['glaiklor', 'Запев'],
    ['glaiklor', 'Шутка'],
  ])
  // The serial grows by one: the skills run inside Plolok's action and begin none of their own.
  expect([u.frozen, u.frozenDmg, u.stun, held.swallowed, battle.actSerial]).toEqual([0, 0, 0, null, actSerial + 1])
  // Three at the start, 7 and the 2 for a swallowed friend; 2 from the first skill, 5 from the second.
  const dmg = told.flatMap((event) => (event.t === 'dmg' ? [event.v] : []))
  // Follows `glaiklorDmg` without its bonuses: 0.5 is what defence lets through, 300 / (300 + 300)
  // at level 10, and 0.9 is for toughness that isn't broken.
  const hit = (n: number, res: number) => Math.round(glaiklorBase(10) * punchMul(n) * 0.5 * res * 0.9)
  expect(dmg.slice(0, 3)).toEqual([hit(14, 1), hit(14, 0.8), hit(19, 0.8)])
  expect(of('plolokEnd')).toMatchObject([{ total: dmg.reduce((sum, v) => sum + v), punch: 19 }])
  // The 19 points at the end join the 20 from the start, but only for those with a skill.
  expect([u, ally, held].map((one) => bangerOf(one))).toEqual([39, 39, 20])
  expect([punchOf(battle), plolokOf(battle).av, foes[0].tough]).toEqual([3, 10000 / (80 + 40 + 20 + 10), 30])
})

test('a turn of Plolok that was called for leaves the humour of the party alone', () => {
  const { battle } = fight(['t_first'])
  gainPunch(battle, 2)
  plolokNow(battle, 50)
  expect(plolokOf(battle).av).toBe(0)
  battle.drain()
  turn(battle)
  expect(events(battle, 'plolokStart')[0].punch).toBe(50)
  // The 50 stand in for the 3 points during the turn. Afterwards only what was gained on top, 52 -
  // 50, is added to the 3.
  expect(punchOf(battle)).toBe(3 + 2)
  const alone = fight(['dashas']).battle
  // Nobody here has humour, so he is brought by force, and he leaves again because 0 points
  // remain.
  plolokNow(alone, 9)
  turn(alone)
  expect([alone.summons, punchOf(alone)]).toEqual([[], 0])
})

test('without heroes of the Path Plolok laughs once, hurts nobody badly, and leaves', () => {
  const { battle, u, ally, post } = fight(['t_first', 'dashas'])
  battle.hit(post, u, 0, { raw: 9999 })
  Object.assign(ally, { hp: 2, energy: 0 })
  battle.drain()
  turn(battle)
  const picked = events(battle, 'laughHit').map((event) => event.u)
  // Laughter takes 1 health and stops at 1, so the ally survives however often it is picked.
  expect([picked.length, new Set(picked), ally.hp]).toEqual([10, new Set([post, ally]), 1])
  expect([ally.energy, battle.summons]).toEqual([2 * picked.filter((one) => one === ally).length, []])
})

test('pugrigre: wins raise the stakes, his abilities bring humour and strike with his hits', () => {
  const { battle, u, post } = fight([gifted('pugrigre', [], 6), 'dashas'])
  battle.drain()
  useAbility(battle, u, u.kit.skill, post, 'skill')
  expect(events(battle, 'dmg').map(({ label, el }) => [label, el])).toEqual([
    [undefined, false],
    ['Хит', true],
  ])
  expect(punchOf(battle)).toBe(1 + 2)
  turn(battle)
  const told = battle.drain()
  const rounds = told.flatMap((event) => (event.t === 'rps' ? [event] : []))
  const wins = rounds.filter(({ win }) => win).length
  expect([rounds.length, wins > 0 && wins < 9]).toEqual([9, true])
  // The turn starts with 3 points and each win adds 2; that total becomes a hit beside the first
  // 20.
  expect(bangerOf(u)).toBe(20 + 3 + 2 * wins)
  // His turn has just set a new distance, which the ultimate can shorten.
  const { av } = plolokOf(battle)
  battle.ult(u, post)
  expect(plolokOf(battle).av).toBeLessThan(av)
})

test('auto-battle keeps an ultimate that hurries Plolok for two turns, or until there is humour', () => {
  const made = () => fight(['pugrigre', 'dashas'])
  const { battle, u } = made()
  const held = [!!battle.ask('holdUlt', u)]
  for (let n = 0; n < 2; n++) {
    endTurn(battle, u)
    held.push(!!battle.ask('holdUlt', u))
  }
  expect(held).toEqual([true, true, false])
  const rich = made()
  // 1 + 9 reaches the 10 points at which waiting ends.
  gainPunch(rich.battle, 9)
  expect(!!rich.battle.ask('holdUlt', rich.u)).toBe(false)
  const next = made()
  // At 0 nobody is ahead of him, so hurrying him gains nothing to wait for.
  plolokOf(next.battle).av = 0
  expect(!!next.battle.ask('holdUlt', next.u)).toBe(false)
})

test('cones of the Path', () => {
  const skill = (id: string, p: number[]) => {
    const { battle, u, post } = fight(['t_joker'])
    u.cone = { id, fx: id, p }
    // The cone is put on after the fight was set up, so the battle has to gather its effects again
    // before the turn.
    battle.gather()
    battle.drain()
    turn(battle)
    return { battle, u, post, first: events(battle, 'dmg')[0].v }
  }
  const plain = skill('none', []).first
  const factor = (id: string, p: number[]) => skill(id, p).first / plain
  // Damage is rounded to whole numbers, so the ratio is compared to one decimal only.
  expect(factor('sneering', [0.5])).toBeCloseTo(1.5, 1)
  expect(factor('grory', [0, 0.5, 2])).toBeCloseTo(1.5, 1)
  // All of the defence, which lets half of the damage through.
  expect([factor('vaizo', [0, 0, 1]), factor('getaway', [0, 1])].map(Math.round)).toEqual([2, 2])
  const { battle, u } = skill('goodluck', [0.1])
  turn(battle)
  turn(battle)
  // Three turns in all, the first inside `skill`, leave a single buff of twice the 0.1.
  expect(u.buffs).toMatchObject([{ s: 'glaiklor', v: 0.2 }])
})
