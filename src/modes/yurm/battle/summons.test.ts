/*
 * Checks the turns that nobody commands: units beside the field, the lord, the express and the
 * engine. Fights are set up with chosen units and bond tiers, then a turn or a bond's charge is
 * set off by hand and health, toughness, buffs and events are compared. Expected values mostly
 * come from the bond tables, so retuning those need not break the tests.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Battle } from '../../../battle/battle.ts'
import { sv } from '../../../battle/stats.ts'
import { summonTurn } from '../../../battle/turns/turns.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmMember } from '../bonds/charge.ts'
import { BONDS } from '../tables/bonds.ts'
import { heard, lost, useFoes, yurmFight } from '../test-fight.ts'
import { yurmPow } from './damage.ts'

useFoes()

const acts = (battle: Battle) => heard(battle, 'act').map(({ name }) => name)
/**
 * Old events are thrown away first, so what is heard afterwards belongs to this turn alone. The
 * turn runs directly, whatever `av` the unit has.
 */
const turn = (battle: Battle, h: BattleUnit) => {
  battle.drain()
  summonTurn(battle, h)
}

test('units beside the field take turns of their own, by their speed', () => {
  const { battle, info, off, u } = yurmFight({ off: ['brokefas', { id: 'kaiskyn', stats: { spd: 125 } }] })
  expect(info.units).toEqual([u, ...off])
  expect(off.map(({ kitId, elem, idx, av }) => [kitId, elem, idx, av])).toEqual([
    ['brokefas', off[0].elem, 0, 0],
    ['kaiskyn', off[1].elem, 1, 60],
  ])
  // The faster unit, uid 3, has struck before the first command, while the other stands at 0 and
  // still waits. The basic attack adds uid 1 and lets uid 2 follow. Number-like keys are listed in
  // ascending order, so this shows who struck, not in which order.
  expect(Object.keys(info.dmg)).toEqual(['3'])
  battle.act('basic', battle.enemies[0])
  expect(Object.keys(info.dmg)).toEqual(['1', '2', '3'])
})

// Whoever stands in a wrong place has no kit to follow and does what its role is.

test('the attacker beside the field takes the healthiest foe, of equals the one that is weak to it', () => {
  const { battle, off, foes } = yurmFight({ off: [{ id: 'brokefas', wrong: true }], foes: ['y_post', 'y_ice', 'y_post'] })
  const [h] = off
  const at = () => {
    const before = foes.map(({ hp }) => hp)
    turn(battle, h)
    return foes.findIndex(({ hp }, i) => hp < before[i])
  }
  // Full health makes the three equal, so weakness decides. The last foe keeps its own weaknesses,
  // but the first match in the list wins.
  for (const foe of foes) foe.hp = foe.maxHp
  foes[1].weak = [h.elem]
  foes[0].weak = []
  expect(at()).toBe(1)
  expect(acts(battle)).toEqual([`${h.name}: удар вне поля`])
  expect(foes[1].tough).toBe(50)
  // One missing point takes this foe out of the equals, and its weakness no longer counts. With no
  // weak foe among the rest, the first of them is struck.
  foes[1].hp = foes[1].maxHp - 1
  expect(at()).toBe(0)
})

test('the others strengthen, heal and shield whoever needs it', () => {
  const stats = { hp: 10000, def: 1000 }
  const beside = [
    { id: 'fogor', stats, wrong: true },
    { id: 'baifam', stats, wrong: true },
    { id: 'dashas', stats, wrong: true },
  ]
  const { battle, off, u, ally } = yurmFight({ on: ['hook', { id: 'peretrain', stats: { atk: 2000 } }], off: beside })
  const [support, healer, guard] = off
  // The buff goes to the highest attack, here the ally's 2000.
  turn(battle, support)
  expect([sv(u, 'dmgP'), sv(ally, 'dmgP')]).toEqual([0, 0.24])
  u.hp = 100
  // Shields count when the guard looks for whoever is worst off, and would also blur the exact
  // amounts below.
  u.shield = 0
  ally.shield = 0
  turn(battle, healer)
  // The heal adds a share of the target's maximum health to a share of the healer's own: 1400 on
  // top of the 100 left.
  expect(u.hp).toBe(100 + 1000 + 400)
  turn(battle, guard)
  expect([u.shield, ally.shield]).toEqual([450 + 500, 0])
  expect(acts(battle)).toEqual([`${guard.name}: щит`])
})

test('the lord throws a bolt for every turn of the bond, and stops with the last foe', () => {
  const tiers = { rupagar: 1 }
  const { battle, info, u, foe } = yurmFight({ on: ['quadyk'], tiers, spec: { base: 1 } })
  const { hits, per, push } = BONDS.rupagar
  const lord = info.lord as BattleUnit
  const { av } = lord
  yurmMember(battle, u)
  expect(lord.flags.hits).toBe(hits[1] + per[1])
  // A push is a share of a whole way, 10000 / speed, so a push of 0.5 at speed 100 would take off
  // 50.
  expect(lord.av).toBeCloseTo(av - (push[1] * 10000) / BONDS.rupagar.lordSpd)
  turn(battle, lord)
  const events = battle.drain()
  expect(heard(events, 'act')[0].name).toBe(`Мелдрувин × ${hits[1] + per[1]}`)
  // The single foe takes one sweeping strike and then every bolt. Afterwards the count falls back
  // to the tier's basic number.
  expect(heard(events, 'dmg')).toHaveLength(1 + hits[1] + per[1])
  expect([lord.flags.hits, foe.tough]).toEqual([hits[1], 60])
  // The opening strike already kills, so no bolt finds a target: one damage event instead of a
  // whole volley.
  foe.hp = 1
  turn(battle, lord)
  expect([heard(battle, 'dmg').length, battle.result?.win]).toEqual([1, true])
})

test('at its highest tier the lord begins, and strikes twice', () => {
  const { told } = yurmFight({ on: ['quadyk'], tiers: { rupagar: 2 } })
  // At this tier his `av` starts at 0, so the opening events already hold his turn, with one act
  // per round.
  expect(heard(told, 'act').filter(({ u }) => u.yurmBond === 'lord')).toHaveLength(2)
})

test('the express passes once at first, and later comes back and leaves its track', () => {
  const once = yurmFight({ on: ['veklaith'], tiers: { express: 0 } })
  // At the lowest tier the train passes during the start but never joins `summons`, so it has no
  // later turns.
  expect([lost(once.foe), once.info.trail, once.battle.summons]).toEqual([BONDS.express.hit[0] * 100, 1, []])
  const { battle, info, u, foe } = yurmFight({ on: ['veklaith', 'hook'], tiers: { express: 2 } })
  const { stacks, trail } = BONDS.express
  const train = info.express as BattleUnit
  // With the opening pass this makes ten, enough to reach the cap on the track. The defence loss
  // is 0.1 per counted pass and is renewed, not piled up.
  for (let n = 0; n < 9; n++) turn(battle, train)
  expect([info.trail, sv(foe, 'defDown')]).toEqual([stacks[2], 0.1 * stacks[2]])
  const more = trail[2] * stacks[2]
  expect([yurmPow(battle, u), yurmPow(battle, battle.allies[1])]).toEqual([1 + 2 * more, 1 + more])
})

test('the engine strikes for what its bond has dealt, and its best driver acts at once', () => {
  const { full, hit, share, amp } = BONDS.mabreska
  const { battle, info, foes, off } = yurmFight({
    on: ['hook'],
    off: ['brokefas', 'queblik'],
    tiers: { mabreska: 0 },
    foes: ['y_post', 'y_post'],
  })
  const [first, second] = off
  battle.hit(second, foes[0], 0, { raw: 1000 })
  expect(info.engDmg).toBeGreaterThanOrEqual(1000)
  // Set to a round figure because other blows may have counted too. The blast splits the bond's
  // share of it between the two foes, hence the half below.
  info.engDmg = 1000
  info.dmg = { 2: 5, 3: 1000 }
  info.eng = full - 1
  const before = foes[1].hp
  yurmMember(battle, first)
  expect(before - foes[1].hp).toBe(Math.round((100 * hit[0] + (1000 * share[0]) / 2) * (1 + amp[0])))
  // The first unit filled the charge, but the second is brought forward, for it leads in
  // `info.dmg`.
  expect([info.eng, second.av]).toEqual([0, 0])

  // Without a foe the charge waits.
  info.eng = full - 1
  const [one, two] = foes.map(({ hp }) => hp)
  for (const foe of foes) foe.hp = 0
  yurmMember(battle, first)
  expect(info.eng).toBe(full)
  foes[0].hp = one
  foes[1].hp = two
  yurmMember(battle, first)
  expect(info.eng).toBe(0)
})

test('whoever sets off the engine in its own turn is brought forward too', () => {
  const { battle, info, off } = yurmFight({ off: ['brokefas'], tiers: { mabreska: 0 } })
  info.eng = BONDS.mabreska.full - 1
  turn(battle, off[0])
  // The turn hook sets a full way before the unit acts and keeps what was gained meanwhile: from a
  // way of 100 brought to 0, it leaves 100 - (100 - 0) = 0.
  expect([info.eng, off[0].av]).toEqual([0, 0])
})
