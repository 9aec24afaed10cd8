import { expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../../world/game.ts'
import type { BattleUnit } from '../unit.ts'

function fight(...enemies: string[]) {
  const battle = new Game({ seed: 1 }).startBattle({ enemies, lvl: 1 })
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
    battle.enemyTurn(lord)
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
