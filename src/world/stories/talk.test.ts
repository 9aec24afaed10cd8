import { expect, test } from 'vitest'
import '../../rules.ts'
import { checkSteps } from '../scenes/check-scripts.ts'
import { useTestWorld, yardGame } from '../test-world.ts'
import { talk } from './talk.ts'

const smith = talk(
  't_smith',
  {
    '': ['|Добрый день.', '|Опять вы.', '|Молчит.'],
    t_fire: [['|Горим!', { flag: 't_told' }], '|Сгорели.'],
  },
  [{ flag: 't_paid' }],
)
const clerk = talk('t_clerk', { '': [['|Читайте.', { ui: 'doc', doc: 't_notice' }], '|Прочли?'] })
useTestWorld({ scripts: { smith, clerk } })

test('somebody has a new line each time, keeps the last one, and speaks of what has happened', () => {
  expect(checkSteps(smith, new Set())).toEqual([])
  const game = yardGame()
  const heard = () => {
    game.runScript('smith')
    const said = game.pending?.type === 'say' && game.pending.text
    game.resume()
    return said
  }
  expect([heard(), heard(), heard(), heard()]).toEqual(['Добрый день.', 'Опять вы.', 'Молчит.', 'Молчит.'])
  game.state.flags.t_fire = true
  expect([heard(), heard(), heard()]).toEqual(['Горим!', 'Сгорели.', 'Сгорели.'])
  expect(game.state.flags).toMatchObject({ t_told: true, t_paid: true })
})

test('whoever leaves before a document opens is given it the next time', () => {
  const game = yardGame()
  game.runScript('clerk')
  const back = yardGame({ state: game.serialize() })
  const heard = () => {
    back.runScript('clerk')
    const said = back.pending
    while (back.pending) back.resume()
    return said
  }
  expect([heard(), heard()]).toMatchObject([{ text: 'Читайте.' }, { text: 'Прочли?' }])
  expect(back.state.flags.doc_t_notice).toBe(true)
})
