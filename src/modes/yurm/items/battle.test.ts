// What worn items do in a fight, and what they make of a unit before it.

import { expect, test } from 'vitest'
import '../../../rules.ts'
import { sv } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { Game } from '../../../world/game.ts'
import { yurmNew } from '../run/lifecycle.ts'
import { heard, lost, type TestFight, type TestUnit, useFoes, yurmFight } from '../test-fight.ts'
import type { YurmItemFx, YurmRun, YurmUnitStats } from '../types.ts'
import { yurmApplyItems, yurmItemStats, yurmSquadItems } from './compile.ts'
import { yurmItem } from './inventory.ts'
import { yurmItemsAfter, yurmItemsAmp } from './worn.ts'

useFoes()

/** A unit that wears these; "*" marks the special form. */
const wearing = (id: string, ...items: string[]): Exclude<TestUnit, string> => ({
  id,
  it: {
    ...{ pow: 0, lucky: 0, luckyDmg: 0, dr: 0, en: 0, brkEff: 0, heal: 0, shield: 0 },
    items: items.map((item) => ({ id: item.replace('*', ''), sp: item.endsWith('*') })),
  } satisfies YurmItemFx,
})

/**
 * The spread comes last, so a test can replace the two foes with its own.
 */
const fight = (more: TestFight) => yurmFight({ foes: ['y_post', 'y_elite'], ...more })
const vuln = (u: BattleUnit) => sv(u, 'vuln')

test('an attack leaves its targets brittle, and only those', () => {
  const { battle, foe, foes } = fight({ on: [wearing('hook', 'starChase*')] })
  battle.act('basic', foe)
  // The second foe wasn't attacked and stays at 0.
  expect(foes.map(vuln)).toEqual([0.7, 0])
})

test('an item that grows stronger does so by its own deeds', () => {
  const { battle, u, ally, foe, foes } = fight({ on: [wearing('hook', 'firestorm', 'bloodlust'), 'vegyx'] })
  battle.act('basic', foe)
  expect(battle.sum('power', u)).toBeCloseTo(0.08)
  // The event is told by hand, so nobody has to be beaten for real. The ally's deed leaves the
  // wearer's bonus at 0, and the wearer's own raises it to 0.25.
  battle.tell('beaten', ally, foe)
  expect(yurmItemsAmp(u, foes[1], {})).toBe(0)
  battle.tell('beaten', u, foe)
  expect(yurmItemsAmp(u, foes[1], {})).toBe(0.25)
})

test('a tooth for a tooth never kills', () => {
  const { battle, u, foe } = fight({ on: [wearing('hook', 'tooth')] })
  expect(u.shield).toBe(1500)
  // Low enough for the answer to be deadly if it weren't held at 1. The second hit then starts
  // from 1 and shows that the limit holds there too.
  foe.hp = 800
  battle.hit(foe, u, 0, { raw: 1 })
  expect(foe.hp).toBe(1)
  battle.hit(foe, u, 0, { raw: 1 })
  expect(foe.hp).toBe(1)
})

test('a falling ally is shielded once a round, until the light is used up', () => {
  const { battle, u, ally, foe } = fight({ on: [wearing('shozhim', 'photon'), 'hook'] })
  ally.hp = ally.maxHp * 0.4
  battle.hit(foe, ally, 0, { raw: 1 })
  expect(ally.shield).toBe(1500)
  // The two 1s stay in the current round, where the shield has already been given. Each later
  // number moves on by one round, so rounds 2 to 5 bring the uses to five and the last two find
  // nothing left.
  for (const round of [1, 1, 2, 3, 4, 5, 6, 7]) {
    battle.round += round === 1 ? 0 : 1
    // Cleared before each hit, so that what is left at the end can come from the last hit alone.
    ally.shield = 0
    battle.hit(foe, ally, 0, { raw: 1 })
  }
  expect([u.flags.yurmPhoton, ally.shield]).toEqual([5, 0])
})

test('skill points come back to whoever spends them, so many a turn', () => {
  const { battle, u } = fight({ on: [wearing('hook', 'kinetic')] })
  yurmItemsAfter(battle, u, false)
  const left = [1, 2, 3].map(() => {
    // Reset on each pass: 3 afterwards means that one came back, 2 that the limit of the turn is
    // reached.
    battle.sp = 2
    if (battle.yurmInfo) battle.yurmInfo.spItem = 3
    yurmItemsAfter(battle, u, false)
    return battle.sp
  })
  // One came at the start of the turn, two more may follow.
  expect(left).toEqual([3, 3, 2])
})

test('a skill point that the turn has brought counts as spent: it comes back, and it draws a lot', () => {
  const sword = wearing('hook', 'kinetic')
  const { battle, foe } = fight({ on: [sword] })
  // The foe has to outlast two skills, or the fight could end between them.
  foe.hp = foe.maxHp = 1e9
  const left = [1, 2].map(() => {
    battle.act('skill', foe)
    return battle.sp
  })
  expect(left).toEqual([4, 5])

  const drawn = fight({ on: [{ ...sword, bonds: ['sp'] }], tiers: { sp: 0 } })
  // Empties the earlier events, so that the lots heard below come from this one skill.
  drawn.battle.drain()
  drawn.battle.act('skill', drawn.foe)
  const lots = heard(drawn.battle, 'status').filter(({ text }) => text.startsWith('Малый приз'))
  // The prize is drawn at random and may show as a status line or as a buff. Adding both up makes
  // the check hold for either result.
  expect(lots.length + drawn.u.buffs.filter(({ name }) => name === 'Спасибо за участие').length).toBe(1)
})

test('a skill point that comes back was spent all the same', () => {
  const { battle, u, foe } = fight({ on: [wearing('drefledux', 'kinetic')], options: { sp: 5 } })
  foe.hp = foe.maxHp = 1e9
  const tides = [1, 2].map(() => {
    // Repeats the skill until the tier is 3. The events are drained afterwards, so that the damage
    // heard belongs to the basic attack.
    while (u.flags.tier !== 3) battle.act('skill', u)
    battle.drain()
    battle.act('basic', foe)
    return heard(battle, 'dmg').some(({ label }) => label === 'Вракмор')
  })
  expect([...tides, battle.sp]).toEqual([true, true, 2])
})

test('every third ultimate fills the others who never stop', () => {
  const { battle, u, ally } = fight({ on: [wearing('hook', 'perpetual'), wearing('vegyx', 'perpetual')] })
  expect([u.energy, ally.energy]).toEqual([u.maxEnergy, ally.maxEnergy])
  const after = [1, 2, 3].map(() => {
    // Both start from 0 before each ultimate, so a full bar can come from that one alone. The
    // third fills the ally but not the one who acted.
    u.energy = 0
    ally.energy = 0
    yurmItemsAfter(battle, u, true)
    return [u.energy, ally.energy]
  })
  expect(after).toEqual([
    [0, 0],
    [0, 0],
    [0, ally.maxEnergy],
  ])
})

test('the sail gathers wind for every 10 that pass', () => {
  const { battle, u } = fight({ on: [wearing('hook', 'sail')] })
  u.energy = 0
  // The wind gathered so far is cleared along with the energy, so the numbers below start from
  // nothing.
  u.flags.yurmSail = 0
  battle.tell('tick', 25)
  // Of 25, two full tens bring 2 energy each and 5 is kept. The next 5 complete another ten, which
  // makes 6.
  expect(u.energy).toBe(4)
  battle.tell('tick', 5)
  expect(u.energy).toBe(6)
})

test('whoever burns their own health keeps a spark, and off the field keeps it all', () => {
  const { battle, u, off, foe } = fight({ on: [wearing('hook', 'em_hpburn')], off: [wearing('dashas', 'em_hpburn')] })
  battle.act('basic', foe)
  expect(lost(u)).toBe(2000)
  // With 1 left the price can't be paid in full, and the wearer must stay at 1 instead of falling.
  u.hp = 1
  battle.hit(u, foe, 1, {})
  yurmItemsAfter(battle, u, false)
  expect(u.hp).toBe(1)
  battle.hit(off[0], foe, 1, {})
  yurmItemsAfter(battle, off[0], false)
  expect(lost(off[0])).toBe(0)
})

test('a healing attack is paid for after the healing', () => {
  const { battle, u, foe } = fight({ on: [wearing('hook', 'em_hpburn', 'em_heal')] })
  // Half of the maximum leaves room for the healing, which would be lost on a unit in full health.
  u.hp = 5000
  battle.hit(u, foe, 1, {})
  yurmItemsAfter(battle, u, false)
  expect([u.maxHp, u.hp]).toEqual([10000, 4800])
})

test('the first help gives confidence for the whole battle, and only once', () => {
  const { battle, u, ally } = fight({ on: [wearing('vaiho', 'injector', 'painChip'), 'hook'] })
  // Helping oneself doesn't count, so the power is still 0 before the ally is healed. Two heals
  // then give 0.3 and not 0.6.
  battle.heal(u, u, 10)
  expect(battle.sum('power', u)).toBe(0)
  battle.heal(u, ally, 10)
  battle.heal(u, ally, 10)
  expect(battle.sum('power', ally)).toBe(0.3)
  expect(sv(ally, 'dr')).toBeCloseTo(0.25)
})

test('a unit is compiled with its own items and those that serve the whole team', () => {
  const game = new Game({ seed: 1 })
  const run: YurmRun = yurmNew(game, { seed: 2 })
  const worn = (...ids: string[]) => ids.map((id) => yurmItem(run, id))
  const fury = { uid: 900, id: 'hook', star: 2, items: worn('furyFist', 'lifeRing', 'exo') }
  const propeller = { uid: 901, id: 'dashas', star: 3, items: worn('propeller', 'codexEvo', 'antiSat') }
  // The field has four places and the bench nine; empty ones are null.
  run.board.on = [fury, null, null, null]
  run.board.off = [propeller, ...Array(8).fill(null)]

  // Gathered from the whole board, and then handed to both units, wherever they stand.
  const squad = yurmSquadItems(run)
  expect(squad).toEqual({ hp: 0.15 })
  const apply = (u: typeof fury, place: 'on' | 'off') => {
    // Round base values make the factors readable in the results: 1400 is 1000 with forty percent
    // more.
    const of = { stats: { hp: 1000, atk: 1, def: 1, spd: 100 } } as YurmUnitStats
    // The items change `of.stats` in place and return the rest, so the two are merged after this
    // call and not before.
    const fx = yurmApplyItems(run, u, place, of, yurmItemStats(u, place, squad))
    return { ...of.stats, ...fx }
  }
  // Ten, fifteen and fifteen percent of health make four tenths.
  const first = apply(fury, 'on')
  expect(first).toMatchObject({ hp: 1400, spd: 100, items: [{ id: 'furyFist', sp: false }, {}, {}] })
  // Sums of fractions aren't exact in floating point, hence the comparison by closeness.
  expect([first.lucky, first.dr, first.pow]).toEqual([0.1 + 0.08, 0.35, 0.2].map((v) => expect.closeTo(v)))
  const second = apply(propeller, 'off')
  // This unit has no health from its own items: 1150 is 1000 with the team's fifteen percent.
  expect(second).toMatchObject({ spd: 140, hp: 1150, breakE: 0.25, luckyDmg: 0.1 })
  expect(second.pow).toBeCloseTo(0.2 + 0.3 + 14 * 0.01)
  expect(second.dmgP).toBeCloseTo(0.3)
})
