/*
 * Checks the rules of three heroes, their shared chain of strikes and their cones by playing small
 * fights. A test builds a party against training dummies, sets flags, toughness or energy
 * directly, issues commands, and then reads either the battle's state or the events it queued.
 * Draining the queue discards what came before, so tests drain just ahead of the action whose
 * events they compare.
 */
import { describe, expect, test } from 'vitest'
import '../../rules.ts'
import { dmgCalc } from '../../battle/abilities/damage.ts'
import type { Battle } from '../../battle/battle.ts'
import { buff, events, fight, gifted, hero, useDummies } from '../../battle/test-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { chainHit, chainReady, strikeInChain } from './chain/rules.ts'
import { fieldOn, setField } from './gamagyn/field.ts'
import { setStar, setSteady } from './tiboth/rules.ts'

useDummies()

const THREE = ['t_post', 't_post', 't_post']
const wearing = (charId: string, id: string) => hero(charId, { cone: { id, sup: 1 } })
const struck = (battle: Battle): BattleUnit[] => events(battle, 'dmg').map(({ u }) => u)

describe('tiboth', () => {
  test('basic attacks raise his stance up to its cap, and the skill spends it', () => {
    const { battle, post } = fight(['tiboth'])
    // Five commands leave three events: the third basic finds the stance at its cap of 2, and the
    // second skill finds nothing to spend, so neither reports a change.
    for (const command of ['basic', 'basic', 'basic', 'skill', 'skill'] as const) battle.act(command, post)
    expect(events(battle, 'steady').map(({ text }) => text)).toEqual(['С колена 1', 'С колена 2', 'С колена: сброс'])
  })

  test('the stance counts for every hit, the stars for the ultimate that spends them', () => {
    const { battle, u, post } = fight(['tiboth'])
    const dealt = (kind: 'skill' | 'ult') => dmgCalc(battle, u, post, 100, { kind }, false)
    // The baseline is taken before the counters are set and serves both ratios, which also
    // requires that skill and ultimate deal the same when no counter is up.
    const plain = dealt('ult')
    setSteady(battle, u, 1)
    setStar(battle, u, 9)
    expect(dealt('skill') / plain).toBeCloseTo(1.25)
    expect(dealt('ult') / plain).toBeCloseTo(2.25)
    battle.drain()
    battle.ult(u)
    expect(events(battle, 'star')).toEqual([{ t: 'star', u, v: 0 }])
  })

  // 249 and 250 sit on either side of the threshold: the stance survives the first and is lost to
  // the second. At eidolon 2 the same blow of 250 leaves it whole.
  test.each([
    [249, 0, 2],
    [250, 0, 0],
    [250, 2, 2],
  ])('a blow of %i at eidolon %i leaves the stance at %i', (raw, eid, left) => {
    const { battle, u, post } = fight([gifted('tiboth', [], eid)])
    setSteady(battle, u, 2)
    battle.hit(post, u, 0, { raw, kind: 'enemy' })
    expect(u.flags.steady).toBe(left)
  })

  // Hero 0 is Tiboth himself and hero 1 the friend. His own follow-up earns nothing while his
  // chain strike does, and a friend from outside the agency earns him nothing.
  test.each([
    ['gamagyn', 1, 'follow', 1],
    ['gamagyn', 0, 'follow', 0],
    ['gamagyn', 0, 'chain', 1],
    ['dashas', 1, 'follow', 0],
  ] as const)('beside %s, hero %i striking a %s earns %i stars', (friend, striker, kind, stars) => {
    const { battle, u } = fight([gifted('tiboth', ['a2']), friend])
    battle.tell('follow', battle.allies[striker], kind)
    expect(u.flags.star ?? 0).toBe(stars)
  })
})

describe('gamagyn', () => {
  test.each([
    [0, 2],
    [1, 3],
  ])('at eidolon %i the field of her skill outlasts %i more of her turns', (eid, turns) => {
    const { battle, u, post } = fight([gifted('gamagyn', [], eid)])
    battle.act('skill', post)
    // Clearing caseShots makes n count the bare length of the field, without the shots that the
    // next test shows keeping it up.
    u.flags.caseShots = 0
    let n = 0
    // The bound of 9 ends the loop even if the field never goes out, so a broken rule shows up as
    // a wrong count and not as a hang.
    for (; fieldOn(battle) && n < 9; n++) battle.act('basic', post)
    expect([n, events(battle, 'field').at(-1)?.on]).toEqual([turns, false])
  })

  test('in the field the foes have less defence and a shot reaches them all, which keeps it up', () => {
    const { battle, u, post, foes } = fight(['gamagyn'], THREE)
    const plain = dmgCalc(battle, u, post, 100, {}, false)
    battle.act('skill', post)
    expect(dmgCalc(battle, u, post, 100, {}, false)).toBeGreaterThan(plain)
    battle.drain()
    battle.act('basic', post)
    expect(struck(battle)).toEqual(foes)
    expect([u.flags.caseShots, battle.field?.turns]).toEqual([1, 2])
  })

  test('a source keeps its longer field, another one replaces it, and it ends with its source', () => {
    const { battle, u, ally, post } = fight(['dashas', 'gamagyn'])
    setField(battle, ally, 3)
    // A shorter request from the same source must not cut the field: 3 stays 3. The request from
    // another source further down wins even though it is shorter.
    setField(battle, ally, 1)
    expect(battle.field?.turns).toBe(3)
    setField(battle, u, 1)
    expect(battle.field).toEqual({ src: u, turns: 2 })
    // The ally has to own the field again before the fatal blow, since it is the death of the
    // source that clears it.
    setField(battle, ally, 1)
    battle.hit(post, ally, 0, { raw: 9999 })
    expect(battle.field).toBeNull()
  })

  test('her ultimate pays the others, and the first of them to act once more', () => {
    // Both start at 0, so the final 30 and 10 are the whole of what they gained.
    const { battle, u, post } = fight(['gamagyn', hero('dashas', { energy: 0 }), hero('tiboth', { energy: 0 })])
    battle.ult(u)
    battle.act('basic', post)
    expect(battle.allies.slice(1).map(({ energy }) => energy)).toEqual([30, 10])
  })
})

test.each([
  ['basic', 25],
  ['skill', 41],
] as const)('blainupan: after three strokes her %s takes %i toughness and ends the series', (command, tough) => {
  const { battle, u, post } = fight(['blainupan'])
  post.weak = ['elec']
  for (let n = 0; n < 3; n++) battle.act('basic', post)
  // Toughness is read after the three strokes, so the difference holds the tested command alone.
  const before = post.tough
  battle.act(command, post)
  expect(before - post.tough).toBeCloseTo(tough)
  expect(u.flags.series).toBe(0)
})

describe('the chain', () => {
  /** Gamagyn's skill has broken the first two foes. */
  function broken(...friends: Parameters<typeof fight>[0]) {
    const made = fight(['gamagyn', ...friends], THREE)
    // With 1 toughness and the right weakness, the first two foes break under the skill. The third
    // is left as it was, so the chain opens with exactly two offers.
    for (const foe of made.foes.slice(0, 2)) Object.assign(foe, { weak: ['quant'], tough: 1 })
    made.battle.drain()
    made.battle.act('skill', made.post)
    return made
  }
  const STEPS = new Set(['chainAsk', 'chainSkip', 'chainEnd', 'turn'])
  // Draining empties the queue, so a second call sees newer events alone. Kinds outside STEPS
  // become empty lists, which flatMap drops.
  const steps = (battle: Battle) => battle.drain().flatMap(({ t }) => (STEPS.has(t) ? t : []))

  test('each break is offered in turn, nobody strikes twice, and play goes on afterwards', () => {
    const { battle, ally, foes } = broken('tiboth', 'dashas')
    // While the chain waits for an answer, an ordinary command is refused.
    expect(battle.act('basic')).toBe(false)
    expect(battle.chainCur).toMatchObject({ tgt: foes[0], cands: battle.allies.slice(1) })
    strikeInChain(battle, ally)
    expect(battle.chainCur).toMatchObject({ tgt: foes[1], cands: battle.allies.slice(2) })
    // He has struck already and is no longer a candidate, so naming him again counts as passing:
    // the events show chainSkip, then the end of the chain and the next turn.
    strikeInChain(battle, ally)
    expect(steps(battle)).toEqual(['chainAsk', 'chainAsk', 'chainSkip', 'chainEnd', 'turn'])
    expect([battle.current, strikeInChain(battle, null)]).toEqual([ally, false])
  })

  test('a strike may break a neighbour, who is offered last; the energy goes to the striker', () => {
    const { battle, ally, foes } = broken(hero('dashas', { energy: 0 }), { ...gifted('blainupan', ['a2']), energy: 0 })
    // Weak to ice and nearly out of toughness, the third foe breaks under the first strike and
    // joins the queue behind the second.
    Object.assign(foes[2], { weak: ['ice'], tough: 5 })
    strikeInChain(battle, ally)
    expect(battle.chainQ.map(({ tgt }) => tgt)).toEqual(foes.slice(1))
    expect(battle.allies.slice(1).map(({ energy }) => energy)).toEqual([10, 0])
  })

  test('a strike that wins ends the sequence without a turn', () => {
    const { battle, foes } = broken('tiboth', 'dashas')
    for (const foe of foes) foe.hp = 1
    // This throws away the offer that is already queued, leaving just the events of the winning
    // strike for the comparison.
    battle.drain()
    autoStep(battle)
    expect([steps(battle), battle.phase]).toEqual([['chainEnd'], 'over'])
  })

  test('a party without the agency has none', () => {
    const { battle, post } = fight(['dashas', 'zyzeth'], ['t_weak'])
    post.tough = 1
    battle.act('basic', post)
    // The foe does break, so the missing chain is down to the party and not to a blow that was too
    // weak.
    expect([post.broken, chainReady(battle)]).toEqual([true, false])
  })
})

test('their cones', () => {
  const { battle, u, ally, post, foes } = fight(
    [wearing('gamagyn', 'vault'), wearing('tiboth', 'starlight'), wearing('blainupan', 'battery')],
    THREE,
  )
  u.energy = 0
  battle.act('skill', post)
  // The skill marks its target and one neighbour, and the third foe stays without the buff. Energy
  // was set to 0 above, so 34 is the full gain.
  expect([foes.map((foe) => buff(foe, 'Сегодня за счёт заведения')?.v), u.energy]).toEqual([[0.06, 0.06, undefined], 34])
  battle.ult(ally)
  expect(buff(ally, 'Финальная серия')).toMatchObject({ s: 'physP', v: 0.18 })
  // The strike is called directly, with no chain open, because the cone reacts to the hit itself.
  chainHit(battle, battle.allies[2], post)
  expect(buff(battle.allies[2], 'Своя тема')).toMatchObject({ s: 'err', v: 0.12 })
})
