/*
 * Plays small auto-chess fights and checks their clock, near deaths, stars, ore, aura, power and
 * speeds. Most tests set up a fight through `yurmFight`, strike with `battle.hit` or take a turn
 * with `battle.act`, and then compare `info` and the health of the foes. Events are taken out of
 * the battle as they are read, so a later look shows only what is new; `told` keeps those of the
 * start. A blow with `raw` deals a fixed amount, which lets a test take off an exact share of
 * health.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Battle } from '../../../battle/battle.ts'
import { spawnFoe } from '../../../battle/foes/foes.ts'
import { sv } from '../../../battle/stats.ts'
import { heroSpec } from '../../../battle/test-fights.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { TUNING } from '../../../core/tuning.ts'
import { heard, lost, useFoes, yurmFight } from '../test-fight.ts'

// Stands outside the tests, so that it runs before the first of them sets up its foes.
useFoes()

test('a battle of another kind never hears of the auto-chess', () => {
  const battle = new Battle({ party: [heroSpec('hook', 20)], enemies: ['beetle:20'], seed: 4 })
  battle.start()
  while (!battle.over) autoStep(battle)
  // In other fights `yurmInfo` stays null and the list of kills stays empty, which code shared by
  // all modes can count on.
  expect([battle.yurmInfo, battle.yurmKills]).toEqual([null, []])
})

test('the countdown ends the fight, and a boss on the way is struck twice as hard', () => {
  const { battle, info, u, foe } = yurmFight({ spec: { kind: 'boss', countdown: 350 } })
  // Strikes without spending a turn, so the countdown stands still while the damage is measured.
  const strike = () => {
    const before = foe.hp
    battle.hit(u, foe, 1, {})
    return before - foe.hp
  }
  // The first turn came after 100.
  expect([info.left, info.finale]).toEqual([250, false])
  // Has to be measured before the finale begins, as the doubled blow is compared with it below.
  const before = strike()
  battle.act('basic', foe)
  expect([info.left, info.finale]).toEqual([150, false])
  battle.act('basic', foe)
  expect([info.left, info.finale, heard(battle, 'yurmPhase')]).toEqual([50, true, [{ t: 'yurmPhase', k: 'finale' }]])
  expect(strike() / before).toBeCloseTo(2, 2)
  battle.act('basic', foe)
  // Only 50 were left and a turn takes 100: the countdown stops at 0 and does not go below it.
  expect([info.left, battle.result?.win]).toEqual([0, false])
  expect(heard(battle, 'text')).toEqual([{ t: 'text', text: 'Отсчёт закончился. Узел не пройден.', warn: true }])
})

test('a harvest has a limit in place of a countdown', () => {
  const { battle, info, foe } = yurmFight({ spec: { kind: 'reward', countdown: null, limit: 600 } })
  // Four turns of 100 on top of the 100 before the first one make 500; the fifth reaches the
  // limit.
  for (let turn = 1; turn < 5; turn++) battle.act('basic', foe)
  expect([info.t, info.left, battle.over]).toEqual([500, null, false])
  battle.act('basic', foe)
  expect([info.t, battle.result?.win]).toEqual([600, false])
})

test('death costs time, and no more than there is', () => {
  // After the first 100 only 20 are left, less than the 35 that a near death costs.
  const { battle, info, u, foe, told } = yurmFight({ spec: { countdown: 120, near: 35 } })
  expect([heard(told, 'turn').length, info.left]).toEqual([1, 20])
  // The burn is there to show that coming back also clears such effects.
  battle.addDot(foe, u, 'burn', 10, 3)
  battle.hit(foe, u, 0, { raw: 1e6 })
  // Even with nothing left the fight goes on; it is lost on the next turn.
  expect([u.hp, u.dots, u.dead, info.near, info.left, battle.over]).toEqual([u.maxHp, [], false, 1, 0, false])
  const events = battle.drain()
  // The text names the full cost of 35, although only 20 could be taken.
  expect(heard(events, 'revive')).toMatchObject([{ text: 'О гибели! Отсчёт −35', hp: u.maxHp }])
  expect(heard(events, 'yurmNear')).toMatchObject([{ u, cost: 35 }])
  battle.act('basic', foe)
  expect(battle.result?.win).toBe(false)

  const harvest = yurmFight({ spec: { kind: 'reward', countdown: null, limit: 600 } })
  harvest.battle.hit(harvest.foe, harvest.u, 0, { raw: 1e6 })
  expect(heard(harvest.battle, 'revive')).toMatchObject([{ text: 'О гибели!' }])
})

test('foes have the strength of their stars; whoever joins later has that of the fight', () => {
  const waves = [
    ['y_post:60', 'y_post:60'],
    ['y_post:60', 'y_post:60'],
  ]
  // One row for each wave, one number for each foe in it.
  const stars = [
    [1, 3],
    [2, 1],
  ]
  const { battle, foes, u } = yurmFight({ waves, spec: { stars, foeHp: 0.5, spdMul: 1.2 }, options: { foeHp: 0.5 } })
  const [plain, third] = foes
  // Three stars mean 4 times the health and 1.6 times the attack. The speed of 12 comes from
  // `spdMul`: 10 × 1.2.
  expect([third.maxHp / plain.maxHp, (third.base.atk ?? 0) / (plain.base.atk ?? 1), third.base.spd]).toEqual([4, 1.6, 12])
  const late = spawnFoe(battle, 'y_post', 60, null)
  // A latecomer counts as one star and still gets the health and speed factors of the fight.
  expect([late.maxHp, late.yurmStar, late.base.spd]).toEqual([plain.maxHp, 1, 12])
  for (const foe of battle.living) battle.hit(u, foe, 0, { raw: 1e9 })
  battle.cleanup()
  expect(battle.enemies.map(({ yurmStar }) => yurmStar)).toEqual([2, 1])
  // Two stars double the health. The three kills are the first wave and the latecomer.
  expect([battle.enemies[0].maxHp / plain.maxHp, battle.yurmKills.length]).toEqual([2, 3])
})

test('the big piggy bank drops ore for its health, and never a tenth time', () => {
  // `big` is the place of the big one among the foes, counted from 0.
  const { battle, foes, info, u } = yurmFight({ foes: ['y_post', 'y_post'], spec: { kind: 'reward', big: 1 } })
  const [small, big] = foes
  expect([big.maxHp / small.maxHp, big.name]).toEqual([20, 'Большая свинка-копилка'])
  // 55 % lost makes five full tenths, hence five ores; the half tenth brings nothing yet.
  battle.hit(u, big, 0, { raw: big.maxHp * 0.55 })
  expect([info.bigOres, heard(battle, 'yurmOre').length, info.bigKill]).toEqual([5, 5, false])
  battle.hit(u, big, 0, { raw: big.maxHp })
  // Ten tenths are gone, but health alone brings at most nine ores: four more after the five. The
  // fall is noted apart, in `bigKill`.
  expect([info.bigOres, heard(battle, 'yurmOre').length, info.bigKill]).toEqual([9, 4, true])
})

test("a boss's aura holds everybody's toughness until its shield is gone", () => {
  const line = ['y_post', 'y_boss', 'y_post']
  const { battle, foes, info, u, told } = yurmFight({ waves: [line, line], spec: { kind: 'boss', phaseFx: ['aura', null] } })
  const [post, boss] = foes
  expect([boss.shield, info.aura === boss]).toEqual([Math.round(boss.maxHp * 0.8), true])
  expect(heard(told, 'yurmPhase')).toEqual([{ t: 'yurmPhase', k: 'aura' }])
  // A blow that would take 30 toughness leaves all 60, because the aura still holds.
  battle.hit(u, post, 0, { raw: 1, tough: 30, anyTough: true })
  expect(post.tough).toBe(60)
  battle.hit(u, boss, 0, { raw: boss.shield })
  // Losing the shield breaks nobody at once; the break follows with the next action.
  expect(boss.broken).toBe(false)
  battle.act('basic', boss)
  expect(foes.map(({ broken }) => broken)).toEqual([true, true, true])
  // The break costs health as well, and the boss loses a smaller share than the foes beside it.
  const shares = foes.map((foe) => lost(foe) / foe.maxHp)
  expect(shares[0]).toBeGreaterThan(0.5)
  expect(shares[0]).toBeLessThan(0.55)
  expect(shares[1]).toBeGreaterThan(0.3)
  expect(shares[1]).toBeLessThan(0.4)
  expect(sv(post, 'toughIn')).toBe(0)

  // A wave that falls together with its aura leaves the next one alone.
  const next = yurmFight({ waves: [line, line], spec: { kind: 'boss', phaseFx: ['aura', null] } })
  for (const foe of next.foes) next.battle.hit(next.u, foe, 0, { raw: 1e9 })
  next.battle.cleanup()
  next.battle.act('basic', next.battle.enemies[1])
  // Waves count from 0, so this is the second one. Its foes are unbroken although the first boss
  // fell with its aura.
  expect([next.battle.wave, next.battle.enemies.map(({ broken }) => broken)]).toEqual([1, [false, false, false]])
})

test('foes come on before anything is told of them', () => {
  const waves = [['y_frail'], ['y_post', 'y_boss']]
  const { battle, u, foe } = yurmFight({
    waves,
    spec: { kind: 'boss', phaseFx: [null, 'aura'], piggy: { chance: 1, coins: 2 } },
  })
  const told = () => battle.drain().map(({ t }) => t)
  battle.hit(u, foe, 0, { raw: foe.maxHp })
  // Empties the events of the blow, so that the next look shows only what `cleanup` adds.
  told()
  battle.cleanup()
  // The new order has to come first, since the events after it speak of foes that must already be
  // in it.
  expect(told()).toEqual(['order', 'wave', 'yurmPhase', 'status'])
  spawnFoe(battle, 'y_post', 60, null)
  expect(told()).toEqual(['order', 'summon', 'status'])
})

test('a lone boss has no aura that could not be broken', () => {
  const { foe } = yurmFight({ foes: ['y_boss'], spec: { kind: 'boss', phaseFx: ['aura'] } })
  // With no other foe beside it the boss gets neither the shield nor the hold on toughness.
  expect([foe.shield, sv(foe, 'toughIn')]).toEqual([0, 0])
})

test('power multiplies what the formula deals, and healing power what is healed', () => {
  // The second hero has no numbers of its own and serves as the measure: a power of 300 then deals
  // three times as much.
  const party = [{ id: 'hook', pow: 300, healPow: 50 }, 'peretrain']
  const { battle, u, ally, foes } = yurmFight({ on: party, foes: ['y_post', 'y_post'] })
  battle.hit(u, foes[0], 1, { e: 'ice' })
  battle.hit(ally, foes[1], 1, { e: 'ice' })
  expect(lost(foes[0]) / lost(foes[1])).toBeCloseTo(3, 2)
  // A fixed amount is final, and foes have no power.
  const before = foes[0].hp
  battle.hit(u, foes[0], 0, { raw: 1000 })
  expect(before - foes[0].hp).toBe(1000)
  // Leaves room for the whole amount, so that full health cannot cut the healing short.
  u.hp = 1
  expect(battle.heal(u, u, 1000)).toBe(500)
  // Without a healer no healing power applies and the full 1000 arrives.
  expect(battle.heal(null, u, 1000)).toBe(1000)
})

test('the fight starts at the speeds that it gives', () => {
  const { battle } = yurmFight({ spec: { spdMul: 2 } })
  // 100 of them passed until the first turn.
  expect(battle.enemies[0].av).toBe(TUNING.avBase / 20 - 100)
})
