import { beforeEach, expect, test } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { openTeam } from './editor.ts'
import { openCharList } from './grid.ts'
import { placed } from './party.ts'

const page = useUi()
const state = () => page.ui.game!.state
const [a, b, c, x] = ['grobrax', 'dashas', 'veklaith', 'vegyx']

beforeEach(() => {
  page.ui.newGame()
  state().roster = Object.fromEntries([a, b, c, 'lablun', x].map((key) => [key, newRosterEntry(1)]))
  state().party = [a, b, c]
  delete state().guest
  openTeam(page.ui)
})

test.each([
  ['abc', 3, 'a', 'bca'],
  ['abcd', 1, 'd', 'adcb'],
  ['ab', 1, 'x', 'ax'],
  ['ab', 1, 'b', 'ab'],
  ['a', 2, 'b', 'ab'],
])('in %s place %i taken by %s gives %s', (party, slot, key, result) => {
  expect(placed([...party], slot, key).join('')).toBe(result)
})

test('a member leads or leaves, but the last one stays', () => {
  page.press('ArrowLeft KeyL ArrowLeft KeyL')
  expect(state().party).toEqual([c, a, b])
  page.press('Delete KeyX Delete')
  expect([state().party, page.sounds.at(-1)]).toEqual([[b], 'deny'])
})

test('an empty squad becomes the active one only with its first hero, and the former one is kept', () => {
  page.press('KeyQ Delete')
  expect([state().squad, state().party]).toEqual([0, [a, b, c]])
  page.press('Enter ArrowLeft Enter')
  expect([state().squad, state().party]).toEqual([11, [x]])
  page.press('Tab ArrowDown Enter')
  expect([state().squad, state().party, state().squads[11]]).toEqual([0, [a, b, c], [x]])
})

test('the overview covers the mark of the first place', () => {
  page.ui.render()
  page.press('Tab')
  expect(page.colour(112, 70)).toBe(page.colour(112, 100))
})

test('guests keep the squad from being changed', () => {
  state().squads[1] = [x]
  Object.assign(state(), { guest: { party: [a] } })
  page.press('KeyE')
  expect([state().squad, page.toasts().at(-1)]).toEqual([0, 'Пока в команде гости, отряд сменить нельзя.'])
})

test('in the list the selection follows a new favourite', () => {
  const host = { k: x }
  openCharList(page.ui, host)
  page.press('KeyF ArrowRight Enter')
  expect(host.k).toBe('lablun')
})
