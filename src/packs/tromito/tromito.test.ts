import { expect, test } from 'vitest'
import '../../rules.ts'
import type { Battle } from '../../battle/battle.ts'
import { buff, events, fight, gifted, hero, useDummies } from '../../battle/test-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { ultReady } from '../../battle/turns/commands.ts'
import { step, summonTurn } from '../../battle/turns/turns.ts'
import { startTurn } from '../../battle/turns/unit-turn.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { blipeforReturn, setShiny, stealTime } from './blipefor/rules.ts'
import { gynoids, setSig } from './klidryfax/gynoids.ts'
import { shackle } from './klidryfax/rules.ts'
import { BURST, HEIST, SHACKLE, SHINY, SIG } from './titles.ts'

useDummies()

const THREE = ['t_post', 't_post', 't_post']
const wearing = (charId: string, id: string) => hero(charId, { cone: { id, sup: 1 } })
/** A foe deals this ally exactly so much. */
const blow = (battle: Battle, u: BattleUnit, raw: number) => battle.hit(battle.enemies[0], u, 0, { raw })
function nextTurn(battle: Battle): void {
  while (battle.phase === 'run') step(battle)
}
const hits = (battle: Battle, name: string) => events(battle, 'dmg').filter(({ label }) => label === name)

test('blipefor: a boss loses less time, and nobody more than the cap between two turns', () => {
  const { battle, u, post } = fight(['blipefor'])
  post.data = { ...post.data, boss: true }
  const { av } = post
  const thefts = [1, 2, 3, 4, 5].map(() => Math.round(100 * stealTime(battle, u, post)))
  expect(thefts).toEqual([8, 8, 8, 6, 0])
  expect(post.av - av).toBeCloseTo(0.3 * 200)
  expect([u.flags.shiny, buff(u, SHINY)?.v]).toEqual([3, 0.36])
  battle.tell('foeTurn', post)
  expect(stealTime(battle, u, post)).toBeCloseTo(0.08)
})

/** She comes back at the second of three foes, who has `hp` left. */
function heist(shinies: number, hp?: number, spec = hero('blipefor')) {
  const { battle, u, foes } = fight([spec], THREE)
  for (const [i, foe] of foes.entries()) foe.hp = i === 1 ? (hp ?? foe.hp) : 9 + i
  setShiny(battle, u, shinies)
  battle.drain()
  blipeforReturn(battle, u)
  return { u, foes, strike: hits(battle, HEIST)[0] }
}

test('blipefor: the heist is critical, grows with the shinies and spends them', () => {
  const [bare, full] = [heist(0), heist(3)]
  expect([full.strike.u.idx, full.strike.crit, full.u.flags.shiny]).toEqual([full.foes[1].idx, true, 0])
  expect(full.strike.v / bare.strike.v).toBeCloseTo((4.4 * 1.86) / (3.2 * 1.5), 1)
  expect(heist(3, undefined, gifted('blipefor', ['a2'])).u.flags.shiny).toBe(1)
})

test.each([0, 1, 7])('blipefor: %i damage too much goes to the next biggest foe', (excess) => {
  const { foes } = heist(0, heist(0).strike.v - excess)
  expect(foes.map(({ hp }) => hp)).toEqual([9, 0, 11 - excess])
})

test('blipefor: the heist can call for attacks out of turn', () => {
  const { battle, u, post } = fight(['blipefor', 'kaiskyn'])
  post.hp = post.maxHp / 2 + 1
  blipeforReturn(battle, u)
  expect(events(battle, 'act').map(({ fid }) => fid)).toEqual(['heist', 'doll'])
})

test('blipefor: her ultimate ends her turn, and the next one begins with the heist', () => {
  const { battle, u } = fight(['blipefor', hero('dashas', { stats: { hp: 1000, atk: 100, def: 300, spd: 190 } })])
  battle.ult(u)
  nextTurn(battle)
  expect([u.flags.away, battle.current?.charId]).toEqual(['portal', 'dashas'])
  battle.act('basic', battle.enemies[0])
  nextTurn(battle)
  expect([u.flags.away, battle.current?.charId, hits(battle, HEIST).length]).toEqual([undefined, 'blipefor', 1])
})

test('shozhim: she answers one call a battle, and the hall gives energy for it', () => {
  const { battle, u, ally } = fight([hero('shozhim', { energy: 0 }), 'dashas'])
  blow(battle, ally, 700)
  expect(u.flags.pink).toBeUndefined()
  blow(battle, ally, 1)
  expect([u.flags.pink, ally.flags.cocoon === u, ally.shield > 0, u.energy]).toEqual([true, true, true, 6])
  blow(battle, u, 800)
  expect(u.shield).toBe(0)
})

test('shozhim: her first skill transforms her and keeps the turn, the next ones wrap an ally', () => {
  const { battle, u, ally } = fight(['shozhim', 'dashas'])
  battle.act('skill', u)
  expect([u.flags.pink, u.shield > 0, ally.shield, battle.current === u]).toEqual([true, true, 0, true])
  battle.act('skill', ally)
  expect(ally.shield).toBeGreaterThan(0)
})

test.each([
  ['holds', -1, 0],
  ['breaks', 0, 3],
  ['breaks and its wearer falls', 5000, 3],
])('shozhim: a cocoon that %s', (_, more, struck) => {
  const { battle, u, ally } = fight(['shozhim', 'dashas'], THREE)
  battle.cocoon(u, ally, 0.45, 60, 3)
  blow(battle, ally, ally.shield + more)
  battle.cleanup()
  expect(hits(battle, BURST).length).toBe(struck)
})

test('shozhim: a plain shield after a broken cocoon does not burst', () => {
  const { battle, u, ally } = fight(['shozhim', 'dashas'])
  battle.cocoon(u, ally, 0.45, 60, 3)
  blow(battle, ally, ally.shield)
  battle.giveShield(ally, 50, 2)
  blow(battle, ally, 50)
  battle.cleanup()
  expect(hits(battle, BURST).length).toBe(1)
})

test('klidryfax: shackles never get fewer by an arrest, and strike once a turn until they are gone', () => {
  const { battle, u, post } = fight(['klidryfax'])
  shackle(battle, u, post, 3)
  battle.act('skill', post)
  battle.drain()
  for (let n = 0; n < 5; n++) battle.tell('foeTurn', post)
  expect([hits(battle, SHACKLE).length, buff(post, SHACKLE)]).toEqual([3, undefined])
})

test('klidryfax: the signature is on one foe, and passes to the biggest when it falls', () => {
  const { battle, u, foes } = fight(['klidryfax'], THREE)
  const [troop] = gynoids(battle)
  const { av } = troop
  foes[0].hp--
  setSig(battle, foes[0])
  setSig(battle, foes[1])
  battle.hit(u, foes[1], 0, { raw: 1e9 })
  expect(foes.map((foe) => buff(foe, SIG)?.v)).toEqual([undefined, undefined, 0.1])
  expect(av - troop.av).toBeCloseTo(0.5 * (10000 / 96))
})

test('klidryfax: after her ultimate the gynoids fire at everybody twice', () => {
  const { battle, u } = fight(['klidryfax'], THREE)
  battle.ult(u)
  const shots = [1, 2, 3].map(() => {
    summonTurn(battle, gynoids(battle)[0])
    return hits(battle, 'Гиноиды').length
  })
  expect(shots).toEqual([3, 3, 1])
})

test('klidryfax: the capsule saves her once, and the gynoids leave only when she falls', () => {
  const { battle, u } = fight(['klidryfax', 'dashas'])
  blow(battle, u, 5000)
  blow(battle, u, 5000)
  expect([u.hp, u.flags.away, ultReady(battle, u), gynoids(battle).length]).toEqual([1, 'capsule', false, 1])
  startTurn(battle, u)
  expect([u.hp, u.flags.away]).toEqual([500, undefined])
  blow(battle, u, 5000)
  expect([u.dead, gynoids(battle).length]).toEqual([true, 0])
})

test('klidryfax: auto-battle arrests the biggest foe, but not twice', () => {
  const { battle, u, foes } = fight([hero('klidryfax', { energy: 0 })], THREE)
  foes[0].hp = foes[2].hp = 100
  const { sp } = battle
  autoStep(battle)
  expect([battle.sp, battle.tromitoSig === foes[1]]).toEqual([sp - 1, true])
  nextTurn(battle)
  expect(battle.current).toBe(u)
  autoStep(battle)
  expect(battle.sp).toBe(sp)
})

test.each<[string, string, (battle: Battle, u: BattleUnit) => unknown]>([
  ['blipefor', 'dusaithletter', (battle, u) => blipeforReturn(battle, u)],
  ['klidryfax', 'dusaithperydem', (battle) => summonTurn(battle, gynoids(battle)[0])],
  ['blipefor', 'dusaithgorilla', (battle, u) => battle.hit(u, battle.enemies[0], 1, {})],
  ['klidryfax', 'dusaithstandee', (battle, u) => battle.hit(u, battle.enemies[0], 1, {})],
])('%s strikes harder with %s', (charId, cone, deed) => {
  const [bare, worn] = [hero(charId), wearing(charId, cone)].map((spec) => {
    const { battle, u, post } = fight([spec])
    deed(battle, u)
    return post.maxHp - post.hp
  })
  expect(worn).toBeGreaterThan(bare * 1.05)
})

test("klidryfax's cone pays for every marked foe, the last one too", () => {
  const { battle, u, foes } = fight([{ ...wearing('klidryfax', 'dusaithperydem'), energy: 0 }], ['t_post', 't_post'])
  const gains = foes.map((foe) => {
    const { energy } = u
    setSig(battle, foe)
    battle.hit(u, foe, 0, { raw: 1e9 })
    return u.energy - energy
  })
  expect(gains).toEqual([22, 22])
})

test("shozhim's cone thickens a cocoon and rewards whose cocoon burst", () => {
  const [bare, worn] = [hero('shozhim'), wearing('shozhim', 'dusaithmagic')].map((spec) => {
    const { battle, u, ally } = fight([spec, 'dashas'])
    battle.cocoon(u, ally, 0, 100, 3)
    const { shield } = ally
    blow(battle, ally, shield)
    battle.cleanup()
    return { shield, rewarded: ally.buffs.some(({ s }) => s === 'dmgP') }
  })
  expect([worn.shield > bare.shield, worn.rewarded, bare.rewarded]).toEqual([true, true, false])
})
