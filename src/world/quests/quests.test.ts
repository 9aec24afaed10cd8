import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../rules.ts'
import { CALYX, type CalyxDef } from '../../core/content/calyx.ts'
import { ENEMIES, foes } from '../../core/content/foes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { QUESTS } from '../../core/content/quests.ts'
import type { BattleStart } from '../battle-options.ts'
import type { Game } from '../game.ts'
import { itemRow, useRows } from '../test-rows.ts'
import { useTestWorld, yardGame } from '../test-world.ts'
import { questList, questStep } from './current.ts'
import { questTick } from './quests.ts'

useTestWorld()
useRows(QUESTS, {
  t_adv: {
    name: 'Поиски',
    giver: 'Анна',
    type: 'adv',
    desc: 'Найти всех.',
    steps: {
      seek: {
        text: 'Найти гостей',
        count: ['t_a', 't_b', 't_c'],
        ats: [
          ['t_a', 't_yard:n'],
          ['t_b', 't_cellar'],
        ],
      },
      tell: { text: 'Рассказать Анне', at: 't_yard:n' },
    },
  },
  t_comp: { name: 'Разговор', giver: '', steps: { talk: { text: 'Поговорить' } } },
})

test('a quest tells its step, how much of it is done and where it leads', () => {
  const game = yardGame()
  const { state } = game
  game.setQuest('t_none', 'seek')
  game.setQuest('t_adv', 'seek')
  game.setQuest('t_adv', 'seek')
  state.flags.t_a = true
  expect(game.events).toEqual([
    { t: 'quest', id: 't_adv', step: 'seek', type: 'adv', name: 'Поиски', text: 'Найти гостей (0/3)' },
  ])
  expect(questStep(game, 't_adv')).toEqual({ text: 'Найти гостей (1/3)', desc: 'Найти всех.', at: 't_cellar' })
  expect(game.questTarget()).toEqual({ map: 't_cellar', mark: null, x: null, y: null, quest: 't_adv' })
  state.flags.t_b = true
  expect(game.questTarget()).toBeNull()
  questTick(game, 't_adv')
  expect([state.quests.t_adv, game.events.length]).toEqual(['seek', 2])
  state.flags.t_c = true
  questTick(game, 't_adv')
  expect(game.questTarget()).toMatchObject({ map: 't_yard', mark: 'n', x: 5, y: 1 })
  game.setQuest('t_comp', 'talk')
  expect(questList(game).map(({ id, type }) => [id, type])).toEqual([
    ['t_adv', 'adv'],
    ['t_comp', 'comp'],
  ])
  state.tl = { lvl: 1, exp: 0 }
  questTick(game, 't_adv')
  expect([state.quests.t_adv, state.tl.lvl, questList(game).length]).toEqual(['done', 3, 1])
  expect(game.events.at(-1)).toMatchObject({ step: 'done', text: 'Миссия выполнена' })
})

const domain = (row: Partial<CalyxDef>): CalyxDef => ({ id: 't_exp', name: '', cost: 30, reward: 'exp', text: '', ...row })
const rows = [
  domain({ pool: ['t_foe'], elite: ['t_elite'] }),
  domain({ id: 't_credits', reward: 'credits', boss: 't_big', adds: ['t_foe'] }),
  domain({ id: 't_waves', waves: [['t_foe'], ['t_big', 't_foe']], need: 't_deep' }),
]
const foe = { name: '', fam: '', shape: '', col: ['', ''] as [string, string], skills: [] }
useRows(ENEMIES, foes({ t_foe: foe, t_elite: { ...foe, elite: true }, t_big: { ...foe, boss: true } }))
useRows(ITEMS, { exp1: itemRow({ name: 'Книга' }), exp2: itemRow({ name: 'Том' }) })
beforeAll(() => void CALYX.push(...rows))
afterAll(() => void CALYX.splice(CALYX.indexOf(rows[0]), rows.length))

function fights(game: Game): BattleStart[] {
  const starts: BattleStart[] = []
  game.startBattle = ((start: BattleStart) => starts.push(start)) as unknown as Game['startBattle']
  return starts
}

test('a domain is fought at the level of its tier', () => {
  const game = yardGame()
  const starts = fights(game)
  expect([game.startCalyx('t_none', 0), game.startCalyx('t_exp', 1), game.startCalyx('t_waves', 0)]).toEqual([
    false,
    false,
    false,
  ])
  game.state.power = 29
  expect(game.startCalyx('t_exp', 0)).toBe(false)
  game.state.power = 30
  Object.assign(game.state.flags, { fled: true, t_deep: true })
  for (const id of ['t_exp', 't_credits', 't_waves']) expect(game.startCalyx(id, 1)).toBe(true)
  expect(starts[0]).toMatchObject({ enemies: ['t_elite:20', 't_foe:20', 't_foe:20'], boss: false, noContact: true })
  expect(starts[1]).toMatchObject({ enemies: ['t_big:22', 't_foe:20'], music: 'boss', calyx: { tier: 1, cost: 30 } })
  expect(starts[2].waves).toEqual([['t_foe:20'], ['t_big:22', 't_foe:20']])
  expect(game.state.power).toBe(30)
})

test.each([
  ['t_exp', 1, ['Книга ×5']],
  ['t_exp', 2, ['Том ×4', 'Книга ×2']],
  ['t_credits', 3, ['6 000 кредитов']],
])('domain %s at tier %i pays %j', (id, tier, lines) => {
  const game = yardGame()
  game.state.power = 20
  expect([game.calyxReward({ id, tier, cost: 30 }), game.state.power]).toEqual([lines, 0])
})

test('a hero with a new eidolon calls for the player', () => {
  const game = yardGame()
  expect(game.alerts().chars).toBe(false)
  game.addChar('grobrax')
  expect(game.alerts()).toMatchObject({ chars: true, events: false, missions: false })
})
