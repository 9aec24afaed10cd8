// What every hero keeps to, whatever its own rules are: one table for each habit.
import { expect, test } from 'vitest'
import '../rules.ts'
import { CHARS } from '../core/content/heroes.ts'
import { reviveAlly } from './abilities/defeat.ts'
import { debuffCount, freeze } from './abilities/statuses.ts'
import type { Battle } from './battle.ts'
import { fight, gifted, hero, useDummies } from './test-fights.ts'
import { use } from './test-gifts.ts'
import type { BattleUnit } from './unit.ts'

useDummies()

const HEROES = Object.getOwnPropertyNames(CHARS)
const ALL = ['a2', 'a4', 'a6']

/** Everything that lasts through the battle, on everybody. */
const lasting = ({ allies, summons }: Battle): string[] => [
  ...allies.flatMap(({ id, buffs }) =>
    buffs.filter(({ turns }) => turns >= 999).map(({ name, s, v }) => `${id} has ${name} ${s} ${v}`),
  ),
  ...summons.map(({ id }) => `${id} is there`),
]

function fells(battle: Battle, u: BattleUnit): void {
  for (let blow = 0; blow < 9 && !u.dead; blow++) battle.hit(battle.enemies[0], u, 0, { raw: 1e9, isDot: true })
}

test.each(HEROES)('%s has and gives the same after a revival, whenever the hero fell', (id) => {
  const [friend, other] = ['gladryn', 'loplas', 'hook'].filter((one) => one !== id)
  const begun = (hp?: number) => fight([other, { ...gifted(id, ALL, 6), hp }, { ...hero(friend), hp }]).battle
  const risen = (battle: Battle) => {
    const [healer, ...fallen] = battle.allies
    for (const one of fallen) {
      fells(battle, one)
      reviveAlly(battle, one, healer)
    }
    return lasting(battle).sort()
  }
  const standing = lasting(begun()).sort()
  expect([risen(begun()), risen(begun(0))]).toEqual([standing, standing])
})

/** What lies on everybody as the battle begins, with these techniques. */
function prepared(party: readonly string[], techs: readonly string[]): string[] {
  const used = techs.map((charId) => ({ charId, fx: CHARS[charId].tech.fx }))
  const { battle } = fight([...party], ['t_post'], { techs: used })
  return [...battle.allies, ...battle.enemies].flatMap(({ id, idx, buffs }) =>
    buffs.map(({ name, s, v }) => `${id} ${idx} ${name} ${s} ${v}`),
  )
}

test('of two techniques, neither takes away what the other gives', () => {
  const lost = HEROES.flatMap((id, at) =>
    HEROES.slice(at + 1).flatMap((other) => {
      const party = [id, other]
      const both = prepared(party, party)
      const each = party.map((one) => prepared(party, [one]))
      return each
        .flat()
        .filter((buff) => !both.includes(buff))
        .map((buff) => `${id} and ${other}: ${buff}`)
    }),
  )
  expect(lost).toEqual([])
})

const COMMANDS = ['basic', 'skill', 'ult'] as const

/** Debuffs of every kind, as foes give them. */
const HARMS: ((battle: Battle, u: BattleUnit) => void)[] = [
  (battle, u) => battle.addBuff(u, { s: 'atkP', v: -0.1, turns: 2, name: 'x', debuff: true }),
  (battle, u) => battle.addDot(battle.enemies[0], u, 'burn', 1, 2),
  (battle, u) => freeze(battle, null, u, 0),
]

test('whoever removes a debuff removes one of any kind', () => {
  const choosy = HEROES.flatMap((id) =>
    COMMANDS.filter((command) => {
      const removed = HARMS.map((harm) => {
        const { battle, ally } = fight([gifted(id, ALL, 6), id === 'hook' ? 'vegyx' : 'hook'])
        harm(battle, ally)
        use(battle, command)
        return debuffCount(ally) === 0
      })
      return new Set(removed).size > 1
    }).map((command) => `${id} ${command}`),
  )
  expect(choosy).toEqual([])
})
