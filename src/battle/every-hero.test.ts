// What every hero keeps to, whatever its own rules are: one table for each habit.
import { expect, test } from 'vitest'
import '../rules.ts'
import { CHARS } from '../core/content/heroes.ts'
import { reviveAlly } from './abilities/defeat.ts'
import { debuffCount } from './abilities/statuses.ts'
import type { Battle } from './battle.ts'
import { fight, gifted, hero, useDummies } from './test-fights.ts'
import { use } from './test-gifts.ts'
import type { BattleUnit } from './unit.ts'

useDummies()

const HEROES = Object.getOwnPropertyNames(CHARS)
const ALL = ['a2', 'a4', 'a6']

/** Everything that lasts through the battle, on everybody, and who is not on the field. */
const lasting = ({ allies, summons }: Battle): string[] => [
  ...allies.flatMap(({ id, buffs }) =>
    buffs.filter(({ turns }) => turns >= 999).map(({ name, s, v }) => `${id} has ${name} ${s} ${v}`),
  ),
  ...summons.map(({ id }) => `${id} is there`),
  ...allies.filter(({ flags }) => flags.away).map(({ id }) => `${id} is away`),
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
  // These two leave for good.
  const standing = lasting(begun())
    .filter((line) => line !== 'lord is there' && line !== 'dethain is there')
    .sort()
  expect(risen(begun())).toEqual(standing)
  // These two need to be on their feet as the battle begins.
  if (id !== 'kusaith' && id !== 'nefeth') expect(risen(begun(0))).toEqual(standing)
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

/** Debuffs, as foes give them. */
const HARMS: ((battle: Battle, u: BattleUnit) => void)[] = [
  (battle, u) => battle.addBuff(u, { s: 'atkP', v: -0.1, turns: 2, name: 'x', debuff: true }),
  (battle, u) => battle.addDot(battle.enemies[0], u, 'burn', 1, 2),
]

test('whoever removes a debuff removes damage over time, too', () => {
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

/** What belongs to a further hit, a seal or a note that a fallen foe can't get any more. Where a card promises more, it says so. */
const FOR_THE_LIVING = [
  'hook skill: hook hp',
  'bigar skill: bigar energy',
  'gladryn skill: gladryn clarity',
  'fytry skill: fytry Послезвучие critD,fytry after',
  'scar skill: scar Хозяин Элизиума dr',
  'quadyk skill: quadyk Наплечники на вырост dr,quadyk deeds',
  'bethoth skill: bethoth Санкция dmgP',
  'blipefor skill: blipefor Блестяшки critD,blipefor pendingAdvance,blipefor shiny',
  'drefledux basic: drefledux right',
  'ratio skill: ratio energy',
  'loplas basic: loplas lpAnswer',
  'loplas skill: loplas lpAnswer',
  'loplas ult: loplas lpAnswer',
]

/** What the party has gained by a command: health, energy, buffs, counters. */
function gains(id: string, command: (typeof COMMANDS)[number], kills: boolean): Map<string, number> {
  const { battle, foes } = fight([gifted(id, ALL, 6), id === 'hook' ? 'vegyx' : 'hook'], ['t_post', 't_post', 't_post'])
  for (const u of battle.allies) Object.assign(u, { hp: 500, energy: 0 })
  Object.assign(foes[1], { weak: [battle.allies[0].elem], hp: kills ? 1 : foes[1].maxHp })
  use(battle, command)
  return new Map([
    ['skill points', battle.sp],
    ...battle.allies.flatMap(({ id: who, hp, energy, shield, buffs, flags }): [string, number][] => [
      ...Object.entries({ hp, energy, shield }).map(([what, v]): [string, number] => [`${who} ${what}`, v]),
      ...buffs.map(({ name, s, v }): [string, number] => [`${who} ${name} ${s}`, v]),
      ...Object.entries(flags).flatMap(([key, v]): [string, number][] => (typeof v === 'number' ? [[`${who} ${key}`, v]] : [])),
    ]),
  ])
}

test('what a command gives the party it gives when its blow kills, too', () => {
  const lost = HEROES.flatMap((id) =>
    COMMANDS.flatMap((command) => {
      const [spared, killed] = [gains(id, command, false), gains(id, command, true)]
      const less = [...spared].filter(([what, v]) => v > (killed.get(what) ?? 0)).map(([what]) => what)
      return less.length ? `${id} ${command}: ${less}` : []
    }),
  )
  expect(lost).toEqual(FOR_THE_LIVING)
})
