import { expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../../world/game.ts'
import { enemyAction, enemyTurn } from '../foes/foes.ts'
import { endTurn, startTurn } from '../turns/unit-turn.ts'
import type { BattleUnit } from '../unit.ts'

function fight(...enemies: string[]) {
  const battle = new Game({ seed: 1 }).startBattle({ kind: 'field', enemies, lvl: 1 })
  battle.start()
  const [hero] = battle.allies
  hero.hp = hero.maxHp = 1e6
  return { battle, hero, foes: battle.enemies, fell: (u: BattleUnit) => battle.hit(hero, u, 0, { raw: 1e6 }) }
}

test('a soldier rises once, feeds his lord until then, and falls with him for no reward', () => {
  const { battle, foes, fell } = fight('shifter', 'mara', 'geskomom')
  const [lord, soldier, lion] = foes
  const drains = (): boolean => {
    battle.drain()
    lord.frozen = 1
    enemyTurn(battle, lord)
    return battle.drain().some((event) => event.t === 'heal')
  }
  expect(drains()).toBe(true)
  for (const u of battle.living.filter(({ data }) => data.rebirth)) fell(u)
  expect([soldier.dead, soldier.hp, drains()]).toEqual([false, Math.round(soldier.maxHp / 2), false])
  fell(lord)
  expect([battle.living, battle.reward.foes.map(({ id }) => id)]).toEqual([[lion], ['shifter']])
})

test('a lantern fish bursts at a hero', () => {
  const { hero, foes, fell } = fight('dragonfish', 'lupus')
  fell(foes[0])
  expect(hero.hp).toBeLessThan(hero.maxHp)
})

test('a dominated hero spends its turn on a friend, and nobody is left to strike when it stands alone', () => {
  const { battle } = fight('flyhusi_b')
  const strong = battle.allies[0]
  const friend = { ...strong, id: 'friend', buffs: [], flags: {}, base: { ...strong.base, atk: 1 }, idx: 1 }
  battle.allies.push(friend)
  enemyAction(battle, battle.enemies[0], { n: '', t: 'self', fx: [{ k: 'dominated', self: true, turns: 2 }] })
  expect(startTurn(battle, strong)).toBe('skip')
  expect(friend.hp).toBeLessThan(friend.maxHp)
  friend.dead = true
  battle.drain()
  expect([startTurn(battle, strong), battle.drain().some(({ t }) => t === 'dmg')]).toEqual(['skip', false])
})

test('a prickly branch answers every blow but those of time', () => {
  const { battle, hero, foes } = fight('twig_leaf')
  const answered = (o: object): number => {
    const { hp } = hero
    battle.hit(hero, foes[0], 0, { raw: 1, ...o })
    return hp - hero.hp
  }
  expect([answered({}) > 0, answered({ isDot: true }), answered({ raw: 1e6 })]).toEqual([true, 0, 0])
})

test('swords hold their owner up; the last of them takes health and speed from him', () => {
  const { battle, hero, foes, fell } = fight('bigar_b')
  const [owner] = foes
  enemyAction(battle, owner, owner.data.skills[1])
  const swords = battle.living.filter(({ data }) => data.ownedSword)
  const worn = (): number => {
    battle.hit(hero, owner, 0, { raw: 1, tough: 10, anyTough: true })
    return owner.maxTough - owner.tough
  }
  for (const sword of swords.slice(1)) fell(sword)
  expect([swords.length, worn(), owner.buffs.some(({ s }) => s === 'spd')]).toEqual([3, 0, true])
  const { hp } = owner
  fell(swords[0])
  expect([hp - owner.hp, worn(), owner.buffs.some(({ s }) => s === 'spd')]).toEqual([Math.round(owner.maxHp / 10), 10, false])
})

test('fruit strengthens one blow of the deer', () => {
  const { battle, foes } = fight('ebon', 'twig_fruit', 'twig_fruit')
  const [deer] = foes
  const [harvest] = deer.data.skills.slice(-1)
  battle.tell('foeMove', deer, harvest, true)
  expect(deer.buffs).toMatchObject([{ s: 'atkP', v: 0.5 }])
  endTurn(battle, deer)
  expect(deer.buffs).toEqual([])
})
