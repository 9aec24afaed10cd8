/*
 * Runs single kits in small fights and checks the blows, flags and health that come of them. A
 * fight is driven in three ways: by the turn of a unit beside the field, by telling the battle of
 * an event such as 'acted' or 'beaten', or by calling a routine directly. Blows are then counted
 * by their Russian labels, so a renamed label breaks a test although the rule still holds. Events
 * left from earlier steps are drained first where they could be counted by mistake.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Battle } from '../../../battle/battle.ts'
import { sv } from '../../../battle/stats.ts'
import { summonTurn } from '../../../battle/turns/turns.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { heard, lost, type TestFight, useFoes, yurmFight } from '../test-fight.ts'
import {
  yurmApotheosis,
  yurmExecute,
  yurmFatalBug,
  yurmFlyhusi,
  yurmHack,
  yurmImplant,
  yurmImplantPass,
  yurmLuckyGift,
} from './routines.ts'

useFoes()

const three = ['y_post', 'y_post', 'y_post']
const blows = (battle: Battle, label: string) => heard(battle, 'dmg').filter((event) => event.label === label)
/** A fight of one unit, and the turn of another beside the field. */
const beside = (id: string, star = 1, more: TestFight = {}) => {
  // `more` is spread last, so an `off` in it would replace the unit under test.
  const fight = yurmFight({ off: [{ id, star }], ...more })
  const [h] = fight.off
  fight.battle.drain()
  return { ...fight, h, turn: () => summonTurn(fight.battle, h) }
}
/** The unit has just struck these foes. */
const after = (battle: Battle, u: BattleUnit, kind: 'basic' | 'skill' | 'ult' | 'enhanced', struck: readonly BattleUnit[]) => {
  // The struck foes must be in place before the event is told, because `yurmHitList` reads them
  // from here.
  battle.hitThisAction = new Set(struck)
  battle.drain()
  battle.tell('acted', u, kind, true)
}

test('whoever is close to death gets a shield without the eyes of the foes', () => {
  const { h, u, ally, turn } = beside('dashas', 1, { on: ['hook', 'quadyk'] })
  // The two healths, 29% and 31%, stand on either side of the limit. Below it the unit gets the
  // bigger shield and no `aggro`; above it `aggro` is 1.
  u.hp = u.maxHp * 0.29
  turn()
  expect(u.shield).toBeGreaterThan(ally.shield)
  expect([ally.shield > 0, sv(u, 'aggro')]).toEqual([true, 0])
  u.hp = u.maxHp * 0.31
  h.av = 0
  turn()
  expect(sv(u, 'aggro')).toBe(1)
})

test('a shock strikes again only where it stood before', () => {
  const { battle, turn } = beside('brokefas')
  turn()
  expect(blows(battle, 'Шок')).toEqual([])
  turn()
  expect(blows(battle, 'Шок')).toHaveLength(1)
})

test('the storm over a single foe breaks out with its fifth gust', () => {
  const { battle, foe, turn } = beside('queblik', 4)
  // So much health keeps the foe alive through the whole turn; `yurmGale` does nothing to a fallen
  // one.
  foe.hp = foe.maxHp = 1e9
  turn()
  const events = battle.drain()
  // `yurmGale` needs five stacks of shear. With nine gusts of one stack each, the first four are
  // too few and gusts five to nine each set off a burst, which makes five.
  expect(heard(events, 'dmg').filter(({ label }) => label === 'Глаз бури')).toHaveLength(5)
  expect(heard(events, 'dmg')).toHaveLength(1 + 9 + 5)
})

test('a thief of four stars takes a coin with every blow, six in all', () => {
  const { info, turn } = beside('pugrigre', 4)
  for (let n = 0; n < 8; n++) turn()
  expect(info.kitCoins).toBe(6)
})

test('karma strikes at once when enough foes were struck, and starts again', () => {
  const { battle, u, foes } = yurmFight({ on: [{ id: 'mitolar', star: 4 }], foes: [...three, ...three] })
  after(battle, u, 'basic', foes)
  expect([blows(battle, 'Большинством рук').length, u.flags.yurmKarma]).toEqual([3, 0])
})

test('fallen foes count for those who wait for something, also while nobody is left', () => {
  for (const [id, label, falls] of [
    ['trikeshal', 'Холодный компресс', 4],
    ['rageplo', 'Почти попала', 6],
  ] as const) {
    const { battle, foe } = yurmFight({ on: [id] })
    battle.drain()
    const fall = () => {
      battle.tell('beaten', null, foe)
      return blows(battle, label).length > 0
    }
    const { hp } = foe
    // With its only foe at no health, the fight has nobody to strike. The falls still fill the
    // count, and the blow waits until a fall comes while a foe is there again. The fall after that
    // finds a count that has started over.
    foe.hp = 0
    expect(Array.from({ length: falls }, fall)).toEqual(Array(falls).fill(false))
    foe.hp = hp
    expect([fall(), fall()]).toEqual([true, false])
  }
})

test('what is set off on a foe reaches its neighbours also when the foe has fallen', () => {
  const { battle, u, foes } = yurmFight({ on: ['flyhusi'], foes: three })
  for (const foe of foes) battle.addDot(u, foe, 'burn', 100, 2)
  // The middle foe falls before the call, so its neighbours must be found around a target that is
  // no longer alive.
  foes[1].hp = 0
  yurmFlyhusi(battle, u, foes[1], 0)
  expect([lost(foes[0]) > 0, lost(foes[2]) > 0]).toEqual([true, true])
})

test('an ally who uses a skill hurts whoever pays for all, and the fifth pain is answered', () => {
  const { battle, u, off, foe } = yurmFight({ off: ['skazhegy'] })
  const [h] = off
  const pains = Array.from({ length: 5 }, () => {
    after(battle, u, 'skill', [foe])
    return [lost(h) > 0, blows(battle, 'Приговор самому себе').length]
  })
  // The fifth pain brings the answer and also gives the lost health back, hence `false` in the
  // last pair.
  expect(pains).toEqual([...Array(4).fill([true, 0]), [false, 1]])
})

test('whatever the foes do between two actions of the party is one pain', () => {
  const { battle, u, off, foe } = yurmFight({ off: ['skazhegy'] })
  const pain = () => {
    // A new round alone doesn't open a new pain: the second blow leaves the loss as it was. Only
    // an action of the party, begun and ended, does.
    battle.round++
    battle.hit(foe, u, 0.1, { kind: 'enemy' })
    return lost(off[0])
  }
  const first = pain()
  expect([first > 0, pain()]).toEqual([true, first])
  battle.beginAction(u, 'basic')
  battle.endAction()
  expect(pain()).toBeGreaterThan(first)
})

test('every ailment of the target makes a conclusion likelier', () => {
  const { battle, u, foe } = yurmFight({ on: ['ratio'] })
  foe.hp = foe.maxHp = 1e9
  // Their value is 0, so they count as ailments without changing any damage.
  foe.buffs.push(...['a', 'b', 'c'].map((name) => ({ s: 'vuln' as const, v: 0, turns: 9, name, debuff: true })))
  const counts = Array.from({ length: 40 }, () => {
    after(battle, u, 'skill', [foe])
    // An average of 1.8 means one blow for certain and a second with a chance of 80%. Forty tries
    // are enough to see both: forty second blows in a row would come about once in 7500 runs.
    return blows(battle, 'Вывод').length
  })
  // 1.8 on average, and never less than the whole part.
  expect(new Set(counts)).toEqual(new Set([1, 2]))
})

test('the cold compress draws on the shields of the party', () => {
  const { battle, u, ally, foe } = yurmFight({ on: ['trikeshal', 'hook'] })
  const compress = () => {
    battle.drain()
    // Four turns of the foe fill the count, whose most is 4 in the details.
    for (let n = 0; n < 4; n++) battle.tell('beforeFoe', foe)
    return blows(battle, 'Холодный компресс').map(({ v }) => v)
  }
  u.shield = 0
  ally.shield = 0
  expect(compress()).toHaveLength(1)
  ally.shield = 1000
  // The second blow is the one fed by shields: half of the ally's 1000.
  expect(compress()[1]).toBe(500)
})

test('a stitched foe takes a share of a blow, and all of an ultimate; nothing is passed on twice', () => {
  const { battle, u, foes } = yurmFight({ on: ['bredipal'], foes: three })
  for (const [kind, share] of [
    ['skill', 0.4],
    ['ult', 1],
  ] as const) {
    const before = foes.map(({ hp }) => hp)
    const dealt = battle.hit(u, foes[1], 1, { kind })
    // The first foe takes the share and the last one nothing. The middle foe loses exactly what
    // was dealt, so no part of the share comes back to it.
    expect(before.map((hp, i) => hp - foes[i].hp)).toEqual([Math.round(dealt * share), dealt, 0])
  }
})

test('a drawn finale buys time, up to a hundred', () => {
  const { battle, info, u, foe } = yurmFight({ on: ['lablun'] })
  const left = info.left ?? 0
  // Seven ultimates go past both limits: `yurmInevitable` stops at 5, and the time gained at 100.
  for (let n = 0; n < 7; n++) after(battle, u, 'ult', [foe])
  expect([info.left, foe.flags.yurmInev]).toEqual([left + 100, 5])
})

test('after an explosion a friend halves the rest', () => {
  for (const friends of [[], ['pugrigre']]) {
    const { battle, off, foe } = yurmFight({ off: [{ id: 'grorax', star: 2 }, ...friends] })
    const [h] = off
    battle.yurmGain(h, 999)
    // Too early: it stays ready.
    expect([h.en, lost(foe)]).toEqual([h.enMax - 1, 0])
    h.flags.yurmChant = 3
    // One point is just what is lacking after `enMax - 1`, so `yurmGain` tries the ultimate again,
    // this time with the chant at 3.
    battle.yurmGain(h, 1)
    expect([lost(foe) > 0, h.flags.yurmFaint, h.flags.yurmBooms]).toEqual([true, friends.length ? 1 : 2, 1])
  }
})

test('a collector keeps what she has felled, and grows by it', () => {
  const { battle, info, off, foe } = yurmFight({ off: [{ id: 'kaiskyn', hammer: 7 }], foes: ['y_frail', 'y_post'] })
  const before = battle.sum('power', off[0])
  battle.hit(off[0], foe, 1, {})
  expect(info.hammer).toEqual({ 2: 1 })
  expect([before, battle.sum('power', off[0])]).toEqual([0.07, 0.08])
})

test('the routines keep to their limits', () => {
  const { battle, info, u, off, foes } = yurmFight({ off: ['nefeth', 'zhiragan'], foes: ['y_post', 'y_elite', 'y_boss'] })
  const [common, elite, boss] = foes
  // The eleventh call adds nothing: 10 times 0.05 is 0.5. It is a single buff because `keep`
  // replaces the one of the same name.
  for (let n = 0; n < 11; n++) yurmApotheosis(battle)
  expect([info.apo, sv(u, 'atkP'), u.buffs.filter(({ s }) => s === 'atkP').length]).toEqual([10, 0.5, 1])

  // A gift adds 1 to 3, so from 4 any draw reaches the limit of 5, and 5 times 0.2 is 1.
  u.flags.yurmGift = 4
  yurmLuckyGift(battle, off[1], 0)
  expect([u.flags.yurmGift, sv(u, 'dmgP')]).toEqual([5, 1])

  // Exactly half is not yet below the threshold. This failed try doesn't use up the action, so one
  // point less is enough for the next.
  common.hp = common.maxHp / 2
  yurmExecute(battle, u, common, 0.5)
  expect(common.dead).toBe(false)
  common.hp--
  yurmExecute(battle, u, common, 0.5)
  expect(common.dead).toBe(true)
  // The elite survives with 1 health because the common foe was felled in the same action. This
  // check depends on that order.
  elite.hp = 1
  yurmExecute(battle, u, elite, 0.5)
  expect(elite.dead).toBe(false)

  yurmImplant(common, 'wind')
  yurmImplantPass(battle, common)
  // Both lack the weakness, and a boss ranks above an elite.
  expect([boss.weak.includes('wind'), elite.weak.includes('wind')]).toEqual([true, false])

  // Nothing on the boss has a name that begins with `BUG`, so there is nothing to make fatal.
  yurmFatalBug(battle, boss, 0)
  expect(sv(boss, 'vuln')).toBe(0)
  yurmHack(battle, off[1], 0, 0)
  expect(sv(boss, `${u.elem}ResDown`)).toBe(0.2)
})
