/*
 * Plays small staged fights through the bond rules and compares meters, queues, buffs and lost
 * health with what the tables promise. A fight is built from heroes, bond tiers and foes, then
 * driven by direct calls, by events told by hand or by real hits, and read back through its info
 * record and the events it announced. Most expectations are computed from BONDS, so retuning a
 * value there usually moves both sides together, while plain literals such as toughness 30 or a
 * day of 4 turns have to be kept up by hand. The battle is drained before a step whose events are
 * counted, so that earlier ones don't mix in.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { mishap } from '../../../battle/abilities/statuses.ts'
import { chaosOn } from '../../../battle/foes/anomalies.ts'
import { enemyTurn } from '../../../battle/foes/foes.ts'
import { sv } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { yurmPow } from '../battle/damage.ts'
import { yurmQueue } from '../battle/fight.ts'
import { BONDS } from '../tables/bonds.ts'
import { heard, lost, useFoes, yurmFight } from '../test-fight.ts'
import { yurmOneMore } from './acts.ts'
import { yurmMember } from './charge.ts'
import { yurmLucky } from './luck.ts'
import { yurmMisfortune, yurmOverexcite } from './reactions.ts'

useFoes()

/**
 * Expected blows are this number times a value from the tables, which holds as long as yurmBase
 * comes to 100 in these fights and nothing else changes the damage on its way to the foe.
 */
const BASE = 100
const TWO = ['y_post', 'y_post']

test('extra actions and a broken line lead to the group attack', () => {
  const { full, quelm } = BONDS.saihy
  const { battle, info, u, foes } = yurmFight({ on: ['plugris'], tiers: { saihy: 1 }, foes: TWO })
  // Telling the event just puts the hero into oneMoreQ; the meter fills and the group attack lands
  // when yurmQueue works the queue off.
  for (let n = 0; n < full; n++) battle.tell('again', u)
  yurmQueue(battle)
  expect([info.quelm, foes.map(lost), foes[0].tough]).toEqual([0, [BASE * quelm[1], BASE * quelm[1]], 30])
  // With the whole line broken, a single extra action is enough for a second attack. lost() counts
  // from the start of the fight, hence twice the damage below.
  for (const foe of foes) foe.broken = true
  yurmOneMore(battle, u)
  expect([info.quelm, lost(foes[0])]).toEqual([0, 2 * BASE * quelm[1]])
  // At tier 0 a broken line sets nothing off, and the untouched toughness of 60 shows that no
  // group attack took place.
  const low = yurmFight({ on: ['plugris'], tiers: { saihy: 0 } })
  low.foe.broken = true
  yurmOneMore(low.battle, low.u)
  expect(low.foe.tough).toBe(60)
})

test('ultimates feed the cells, and from the second tier on they discharge', () => {
  const { cellEnergy, pool, hit } = BONDS.energy
  const on = ['klehogyth', { id: 'hook', cell: true }]
  for (const tier of [0, 1]) {
    const { battle, info, u, ally, foe } = yurmFight({ on, tiers: { energy: tier } })
    // One short of a discharge. At tier 1 the ultimate adds its maxEnergy and the discharge takes
    // one pool away: pool − 1 + maxEnergy − pool leaves maxEnergy − 1. At tier 0 the meter stays
    // where it was.
    info.ultE = pool - 1
    ally.energy = 0
    // Does what the beforeAct handler does for an ultimate, without having to play the ultimate
    // itself.
    info.ultQ.push(u)
    yurmQueue(battle)
    expect(ally.energy).toBe(ally.maxEnergy * cellEnergy)
    expect([lost(foe), info.ultE]).toEqual([BASE * hit[tier], tier ? u.maxEnergy - 1 : pool - 1])
  }
})

test('members strike once more, and five turns in a row end in a common blow', () => {
  const { cap, step, burst } = BONDS.follow
  const { battle, info, u, foes } = yurmFight({ on: ['kaiskyn'], tiers: { follow: 1 }, foes: TWO })
  battle.drain()
  yurmMember(battle, u)
  expect(heard(battle, 'dmg').map(({ label }) => label)).toEqual(['Бонус-атака'])
  expect([info.combo, info.followDmg]).toEqual([step[1], lost(foes[0]) + lost(foes[1])])
  // Together with the call above this makes four in a row, so the next one is the fifth and brings
  // the common blow.
  for (let n = 0; n < 3; n++) yurmMember(battle, u)
  // A round sum in place of the damage really dealt: 1000 shared by two foes is 500 for either,
  // times burst[1].
  info.followDmg = 1000
  battle.drain()
  yurmMember(battle, u)
  const blows = heard(battle, 'dmg').filter(({ label }) => label === 'Общий удар')
  expect([blows.map(({ v }) => v), info.chain]).toEqual([[500 * burst[1], 500 * burst[1]], 0])
  for (let n = 0; n < 20; n++) yurmMember(battle, u)
  expect(info.combo).toBe(cap[1])
  // The turn of a foe ends the row: the beforeFoe handler sets combo and chain back to 0. It also
  // calls yurmOverexcite, which returns at once because the dot bond isn't in force here.
  battle.tell('beforeFoe', foes[0])
  expect([info.combo, info.chain]).toEqual([0, 0])
})

test('applause calls for encores, but not for ever', () => {
  const { full, encore, encorePow } = BONDS.tromito
  const { battle, info, u, ally } = yurmFight({ on: ['blipefor', 'shozhim', 'hook'], tiers: { tromito: 0 } })
  // The hero whose turn it is can't simply be moved to the front, so the encore is noted in
  // pendingAdvance for them, while the ally gets an av of 0 straight away.
  battle.current = u
  for (let n = 0; n < full; n++) yurmMember(battle, u)
  // Whoever has the turn goes first again once it is over.
  expect([info.encores, ally.av, u.flags.pendingAdvance]).toEqual([1, 0, 1])
  // Ten full rounds of applause in all, yet the encores stop at encore[0]. The power gained goes
  // to members of the bond, so the third hero stays at 1.
  for (let n = 0; n < full * 9; n++) yurmMember(battle, u)
  expect([info.encores, info.applause]).toEqual([encore[0], 0])
  expect([yurmPow(battle, u), yurmPow(battle, battle.allies[2])]).toEqual([1 + encore[0] * encorePow, 1])
})

test('mishaps bring a lucky day, theft and one explosion', () => {
  const { cap, dayDmg, dayLucky, boom } = BONDS.pugrigre
  const { battle, info, u, ally, foe } = yurmFight({ on: ['zibek', 'hook'], tiers: { pugrigre: 2 } })
  const stolen = { s: 'atkP', v: 0.2, turns: 5, name: 'Приказ' } as const
  // The order matters: theft takes the oldest buff that isn't a debuff, so the permanent dmgP has
  // to go while the younger atkP stays.
  foe.buffs.push({ s: 'dmgP', v: 0.3, turns: 999, name: 'Гнев', perm: true }, { ...stolen })
  for (let n = 1; n < cap[2]; n++) mishap(battle, u)
  // The second hero isn't a member, so this mishap doesn't count and the meter stays one short of
  // a lucky day.
  mishap(battle, ally)
  expect([info.days, sv(foe, 'atkP')]).toEqual([0, 0.2])
  // A deadly blow from which the hero is rescued, and the rescue is the last misfortune needed.
  // The day then lasts 2 × 2 living allies = 4 turns.
  battle.hit(foe, u, 0, { raw: 1e6 })
  expect([info.near, info.days, info.dayT, u.hp]).toEqual([1, 1, 4, u.maxHp])
  expect([sv(foe, 'atkP'), sv(foe, 'dmgP'), lost(foe)]).toEqual([0.2, 0, BASE * boom])
  // The day strengthens the whole party, so it is measured on the hero who doesn't belong to the
  // bond.
  expect(battle.times('worth', ally, foe, {})).toBeCloseTo(1 + dayDmg[2])
  expect(yurmLucky(battle, ally).ch).toBe(dayLucky[2])
  // A second full meter brings a second day but no second explosion: info.boom stays set for the
  // rest of the fight, and the foe's lost health doesn't change.
  for (let n = 0; n < cap[2]; n++) yurmMisfortune(battle, u)
  expect([info.days, lost(foe)]).toEqual([2, BASE * boom])
})

test('the explosion of a lone hero on the brink wins the fight and does not lose it', () => {
  const { battle, u, foe } = yurmFight({ on: ['zibek'], tiers: { pugrigre: 2 }, foes: ['y_post'] })
  // Little enough for the explosion to kill. It goes off inside the foe's own deadly blow, while
  // the rescue is being handled, so the win has to be settled there and the hero has to survive
  // it.
  foe.hp = 10
  for (let n = 1; n < BONDS.pugrigre.cap[2]; n++) yurmMisfortune(battle, u)
  battle.hit(foe, u, 0, { raw: 1e6 })
  expect(battle.result?.win).toBe(true)
})

test('ailments leave heat, two in an action at most, and a fallen foe passes it on', () => {
  const { extra, max, cut } = BONDS.debuff
  const { battle, info, u, foes } = yurmFight({ on: ['veklaith', 'hook'], tiers: { debuff: 0 }, foes: TWO })
  // Lays an ailment on the first foe with `src` as the acting unit. The heat it leaves goes to a
  // random living foe, which is why heats() adds up both.
  const ail = (src: BattleUnit) => {
    battle.acting = src
    battle.addBuff(foes[0], { s: 'defDown', v: 0.1, name: 'Слабость', debuff: true, src })
    battle.acting = null
  }
  const heats = () => foes.reduce((sum, { yurmHeat }) => sum + (yurmHeat?.n ?? 0), 0)
  ail(battle.allies[1])
  expect(heats()).toBe(0)
  // The action serial doesn't change between these three, so the third ailment finds heatN at 2
  // and leaves nothing.
  for (let n = 0; n < 3; n++) ail(u)
  expect([heats(), info.heatN]).toEqual([2, 2])
  // A new serial every time lifts the limit of two per action. Tries that land on a foe already
  // full are wasted, so there are far more of them than the heat needs.
  for (let n = 0; n < 40; n++) {
    battle.actSerial++
    battle.addDot(u, foes[1], 'burn', 1, 3)
  }
  expect(foes.map(({ yurmHeat }) => yurmHeat?.n)).toEqual([max[0], max[0]])
  expect(sv(foes[0], 'dmgDealtDown')).toBeCloseTo(cut[0] * max[0])
  expect(battle.times('worth', u, foes[0], {})).toBeCloseTo(1 + extra[0] * max[0])
  // Lowered to 1 to show that inherited heat isn't added up: the survivor gets the larger of the
  // two counts, here max[0].
  foes[1].yurmHeat = { n: 1, extra: extra[0] }
  battle.hit(u, foes[0], 0, { raw: 1e9 })
  expect(foes[1].yurmHeat?.n).toBe(max[0])
})

test('members bring back echoes of whom they fell, and big foes always', () => {
  const { battle, info, u, foes } = yurmFight({
    on: ['greglair', 'hook'],
    tiers: { glusy: 0 },
    foes: ['y_elite', 'y_boss', 'y_post'],
  })
  // The killer isn't a member of the bond, so even this foe leaves no echo.
  battle.hit(battle.allies[1], foes[0], 0, { raw: 1e9 })
  expect(info.echoGot).toEqual([])
  // A boss skips the chance roll, which keeps the result independent of the random numbers. The
  // element of the echo is the first weakness of the foe.
  battle.hit(u, foes[1], 0, { raw: 1e9 })
  expect(info.echoGot).toEqual([{ id: 'y_boss', elem: 'fire', boss: true }])
  // Told by hand for a foe that has already fallen, this time with a member as the killer, to
  // check the list against its limit take[0].
  battle.tell('beaten', u, foes[0])
  expect(info.echoGot).toHaveLength(BONDS.glusy.take[0])
})

test('overexcitement strikes before the turns of foes, and may take them', () => {
  const { times, hit } = BONDS.dot
  const { battle, info, u, foe } = yurmFight({ on: ['flyhusi'], tiers: { dot: 1 }, foes: ['y_post', 'y_frail'] })
  // One round is four shocks, one per element, each with a quarter of the damage, so the number of
  // blows divided by 4 gives the rounds.
  const rounds = () => {
    battle.drain()
    yurmOverexcite(battle)
    const blows = heard(battle, 'dmg')
    expect(blows[0].v).toBe((BASE * hit[1]) / 4)
    return blows.length / 4
  }
  battle.hit(u, battle.enemies[1], 0, { raw: 1e9 })
  // The array is evaluated from left to right, and the test relies on it: the fallen foe has left
  // one extra round in overQ, the first call uses it up, and the second is back to times[1].
  expect([info.overQ, rounds(), rounds(), info.overQ]).toEqual([1, times[1] + 1, times[1], 0])
  // The shocks come before the foe acts, so with 1 HP it dies at the start of its own turn. No act
  // is heard, and the fight is won.
  foe.hp = 1
  battle.drain()
  enemyTurn(battle, foe)
  expect([foe.dead, heard(battle, 'act'), battle.result?.win]).toEqual([true, [], true])
})

test('anomalies burst into ice, and the third burst between turns of foes into snow', () => {
  const { burst, snow } = BONDS.maiskaizo
  const { battle, info, u, foes } = yurmFight({ on: ['gamagyn'], tiers: { maiskaizo: 1 }, foes: TWO })
  const kinds = ['burn', 'shock', 'bleed', 'shear'] as const
  // The first ailment has nothing to react with; the second and the third each cause a burst,
  // which makes chaosTurn 2. Bursts strike their own target, so the other foe is still unhurt.
  for (const kind of kinds.slice(0, 3)) battle.addDot(u, foes[0], kind, 10, 3)
  expect([info.chaosTurn, lost(foes[1])]).toEqual([2, 0])
  battle.drain()
  battle.addDot(u, foes[0], 'shear', 10, 3)
  // Leaves out blows labelled exactly 'Хаос'. Those of the bond carry a longer label or the name
  // of the snow, so they stay: one burst on the target, then the snow on both foes.
  const ice = heard(battle, 'dmg').flatMap(({ label, v }) => (label === 'Хаос' ? [] : [v]))
  expect(ice).toEqual([BASE * burst[1], BASE * snow, BASE * snow])
  battle.tell('beforeFoe', foes[0])
  expect(info.chaosTurn).toBe(0)
  expect(chaosOn(yurmFight({ on: ['hook'] }).battle)).toBe(false)
})
