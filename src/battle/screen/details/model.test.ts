import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Game } from '../../../world/game.ts'
import { newState } from '../../../world/state.ts'
import { taunt } from '../../abilities/statuses.ts'
import type { Battle } from '../../battle.ts'
import { EFFECTS } from '../../kit.ts'
import { fight, hero } from '../../test-fights.ts'
import { endTurn, startTurn } from '../../turns/unit-turn.ts'
import type { BattleBuff, BattleUnit } from '../../unit.ts'
import { DETAILS, type FoeDetails } from './model.ts'
import '../../../packs/crew/index.ts'
import '../../../packs/saihy/bredipal/overlay.ts'
import { stitch } from '../../../packs/saihy/bredipal/rules.ts'
import { setField } from '../../../packs/vrofetha/gamagyn/field.ts'
import '../../../packs/vrofetha/gamagyn/overlay.ts'

const buff = (more: Partial<BattleBuff>): BattleBuff => ({ s: 'atkP', v: 0.2, turns: 2, name: 'Приказ', ...more })

test('statuses stand in their group with what they do and how long', () => {
  const { battle, u, post } = fight(['grorax'], ['reaver'])
  u.buffs = [
    buff({}),
    buff({ s: 'vuln', name: 'Трещина' }),
    buff({ s: 'spdP', v: -0.125, turns: 999, name: 'Слякоть', perm: true }),
    buff({ s: 'dr', v: 0.3, name: 'Щит веры', cond: 'hp50' }),
    buff({ s: 'defP', v: -0.5, turns: 999, name: 'Без сил' }),
  ]
  u.flags.collapse = 2
  u.dots = [{ type: 'burn', dmg: 400.4, turns: 3, stacks: 3, src: null }]
  u.frozen = 1
  const rows = ({ buff, debuff, other }: ReturnType<typeof DETAILS.statuses>) =>
    [buff, debuff, other].map((group) => group.map(({ name, right, text, on }) => [name, right, text, on].join('|')))
  expect(rows(DETAILS.statuses(u, battle))).toEqual([
    [
      'Приказ|Осталось ходов: 2|Сила атаки +20%.|true',
      'Щит веры|Осталось ходов: 2|Получаемый урон −30%. Нужно не больше половины HP.|false',
    ],
    [
      'Трещина|Осталось ходов: 2|Получаемый урон +20%.|true',
      'Слякоть|до конца боя|Скорость −12,5%.|true',
      'Без сил|Осталось ходов: 2|Защита −50%. Пропускает ходы.|true',
      'Горение|×3 · Осталось ходов: 3|В начале хода получает 1\u00a0201\u00a0огненного урона.|',
      'Заморозка|до своего хода|Пропустит ход.|',
    ],
    ['Напев|0 / 3|Каждый шаг усиливает абсолютную технику.|'],
  ])
  Object.assign(post, { broken: true, lockTarget: u, implant: { e: 'fire', turns: 1 } })
  expect(rows(DETAILS.statuses(post, battle))[2]).toEqual([
    'Пробитие уязвимости|до своего хода|Стойкость пробита. В начале своего хода враг восстановит её.|',
    'Цель: Гроракс||Следующий удар врага направлен на этого героя.|',
  ])
})

test('what comes in the running turn shows as many turns as it gives', () => {
  const { battle, u, ally } = fight(['dashas', 'grorax'], ['reaver'])
  const turns = (unit: BattleUnit) => DETAILS.statuses(unit, battle).buff.map((row) => row.turns)
  const give = (unit: BattleUnit) => {
    battle.giveShield(unit, 100, 2)
    taunt(battle, unit, 2)
    battle.addBuff(unit, { s: 'atkP', v: 0.1, turns: 2, name: 'Приказ' })
    return turns(unit)
  }
  expect(battle.current).toBe(u)
  expect([give(u), give(ally)]).toEqual([
    [2, 2, 2],
    [2, 2, 2],
  ])
  endTurn(battle, u)
  expect(turns(u)).toEqual([2, 2, 2])
})

test('what an ultimate gives its own hero between turns shows the turn that it outlives', () => {
  const { battle, ally } = fight(['dashas', 'grorax'], ['reaver'])
  const said = () => DETAILS.statuses(ally, battle).buff.find(({ name }) => name === 'Приказ')?.turns
  battle.acting = ally
  battle.addBuff(ally, buff({ turns: 2 }))
  battle.acting = null
  const turns = [said()]
  for (battle.current = ally; said(); endTurn(battle, ally)) turns.push(said())
  expect(turns).toEqual([3, 3, 2, 1])
})

/** What is counted in turns, by the name of its row. */
const COUNTED: Record<string, (battle: Battle, u: BattleUnit, turns: number) => void> = {
  Щит: (battle, u, turns) => battle.giveShield(u, 100, turns),
  Провокация: taunt,
  Прикрытие: (battle, u, turns) => EFFECTS.cover?.(battle, { k: 'cover', turns }, u, {} as never),
  'Энергетическое поле': setField,
  Стежок: (battle, u) => stitch(battle, u, battle.enemies[0]),
  Приказ: (battle, u, turns) => battle.addBuff(u, buff({ turns })),
}

test.each(Object.keys(COUNTED))('%s shows as many turns as then follow, whatever else comes with it', (name) => {
  for (const own of [true, false]) {
    const { battle, ...party } = fight(['bredipal', 'bredipal'], ['reaver', 'reaver'])
    const u = own ? party.u : party.ally
    const shown = () => {
      const groups = [u, battle.enemies[0]].flatMap((unit) => Object.values(DETAILS.statuses(unit, battle)))
      return groups.flat().find((row) => row.name.startsWith(name))?.turns
    }
    COUNTED[name](battle, u, 2)
    const said = shown() ?? 0
    for (const other in COUNTED) if (other !== name) COUNTED[other](battle, u, other === 'Щит' ? 1 : 3)
    const turns = [shown()]
    if (own) endTurn(battle, u)
    for (startTurn(battle, u); shown(); startTurn(battle, u)) {
      battle.current = u
      turns.push(shown())
      endTurn(battle, u)
      battle.current = null
    }
    // Then as many turns follow, each with its number.
    expect(turns).toEqual([said, ...Array.from({ length: said }, (_, i) => said - i)])
  }
})

test('stats show their change, and none that rounding hides', () => {
  const { u } = fight([hero('dashas', { stats: { hp: 1000, atk: 1000, def: 300, spd: 100 } })], ['reaver'])
  const plus = (more: Partial<BattleBuff>) => {
    u.buffs = [buff(more)]
    return DETAILS.allyStats(u).main.map((row) => row.plus)
  }
  expect(plus({ v: 1.5 })).toEqual(['+1\u00a0500', '', '', '', ''])
  expect(plus({ s: 'defP', v: -0.5 })).toEqual(['', '−150', '', '', ''])
  expect(plus({ s: 'spd', v: 0.04 })).toEqual(['', '', '', '', ''])
  expect(plus({ s: 'spd', v: 0.3 })).toEqual(['', '', '', '', '+0,3'])
  expect(plus({ s: 'critR', v: 0.125 })).toEqual(['', '', '+12,5%', '', ''])
})

test('what a foe likes to hear is told once an outcome is known', () => {
  const { battle, post } = fight(['dashas'], ['soldier'])
  post.mood.happy = 2
  post.resist = ['fire', 'phys']
  const state = newState()
  const contact = () => (DETAILS.model(battle, post, { state } as Game) as FoeDetails).contact
  expect(contact()).toMatchObject({ can: true, mood: ['Довольство 2\u00a0из\u00a03'], known: [], hint: [] })
  state.bank.enemies.soldier = { seen: 1, kills: 0, contacts: { happy: 2, angry: 0 } } as never
  expect(contact()).toMatchObject({ known: ['Довольство ×2'], hint: expect.arrayContaining([expect.any(String)]) })
  // A weakness is never listed as resisted.
  expect(DETAILS.model(battle, post)).toMatchObject({ resist: [], others: 4 })
})

test('a summoning move names each foe once', () => {
  const { post } = fight(['dashas'], ['soldier'])
  const { text } = DETAILS.foeSkill({ n: 'Зов', t: 'summon', summon: ['reaver', 'reaver', 'derizo'], max: 3 }, post.data)
  expect(text).toBe('Призывает: Жнец Вома, Огрызок Вома. Не больше 3 на поле.')
})
