import { beforeEach, expect, test } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { cinemaHeroes, openCinema } from './cinema.ts'

const page = useUi()
const top = () => page.ui.top()?.name

beforeEach(() => {
  page.ui.game = richGame()
  page.ui.enterField()
})

test('reels end by themselves or by keys, and change nothing', () => {
  const { ui } = page
  const stored = () => JSON.stringify({ ...ui.game!.serialize(), time: 0 })
  const cinema = openCinema(ui)
  cinema.sel = cinemaHeroes(ui).indexOf('dashas')
  const before = stored()
  page.press('Enter')
  expect(top()).toBe('cinema-reel')
  for (let i = 0; i < 200 && top() !== 'cinema'; i++) ui.top()?.tick?.(0.05)
  const after = (keys: string) => {
    page.press(keys)
    ui.render()
    return top()
  }
  expect(['ArrowRight Enter Enter', 'Enter', 'Enter Escape', 'ArrowRight Enter', 'Enter'].map(after)).toEqual([
    'cinema-reel',
    'cinema',
    'cinema',
    'cinema-picture',
    'cinema',
  ])
  expect([stored() === before, page.toasts()]).toEqual([true, []])
})

test('the list follows the selection round its ends, and a click selects before it plays', () => {
  const cinema = openCinema(page.ui)
  const count = cinemaHeroes(page.ui).length
  page.press('ArrowRight ArrowUp')
  page.click(100, 60)
  expect([cinema.top, cinema.sel, cinema.kind, top()]).toEqual([count - 14, count - 14, 0, 'cinema'])
  page.click(100, 60)
  expect(top()).toBe('cinema-reel')
})
