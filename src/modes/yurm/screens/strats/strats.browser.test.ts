/*
 * Plays the choices of a run through the real screens, with keys and clicks, and checks the run,
 * the open screens and the last sound. The one test is a chain: the environment is taken first,
 * the strategy pick follows it, and each step relies on what the earlier ones left behind.
 */
import { expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmEnvDeal } from '../../envs/envs.ts'
import type { YurmRun } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { startRun } from '../test-board.ts'

const page = useUi()
const names = () => page.ui.screens.map(({ name }) => name)

/**
 * The choices must be prepared before the board opens, and the update then lets the first of them
 * come up.
 */
function open(prepare: (run: YurmRun) => void, more: Partial<YurmRun> = {}): YurmRun {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  const run = startRun(ui, 'middling', more)
  prepare(run)
  openYurmBoard(ui)
  ui.update(0.05)
  return run
}

test('a run takes one environment and then its strategies, and both can be read afterwards', () => {
  const { ui } = page
  const run = open(
    (run) => {
      const game = ui.game!
      run.envPick = { opts: yurmEnvDeal(game, run, 3).slice(0, 2) }
      game.yurmStratQueue(run, 'p', 1)
    },
    { tier: 7 },
  )
  const envs = run.envPick!.opts
  expect(names()).toEqual(['auto-chess board', 'environment pick'])
  page.press('Escape KeyR ArrowLeft Enter')
  expect(run.envs).toEqual([envs[1]])
  ui.update(0.05)
  ui.update(0.05)
  expect(names()).toEqual(['auto-chess board', 'strategy pick'])

  const first = run.stratPick!.opts[0]
  page.press('Escape KeyR')
  // Escape leaves the offer standing, and R spends the only refresh of the first card.
  expect([run.stratPick?.opts[0] === first, run.stratPick?.rolls[0], page.sounds.at(-1)]).toEqual([false, 0, 'text'])
  page.press('KeyR')
  expect(page.sounds.at(-1)).toBe('deny')
  const second = run.stratPick!.opts[1]
  // The button of a card, then twice the card itself.
  page.click(320, 340)
  // A y of 340 lies on the button, between 328 and 352, while 240 lies on the card above it.
  expect(run.stratPick!.rolls[1]).toBe(0)
  const third = run.stratPick!.opts[1]
  page.click(320, 240)
  page.click(320, 240)
  expect([second === third, run.strats?.map(({ id }) => id), run.diffPlus]).toEqual([false, [third], 6])
  // With the offer gone, the tick of the screen has to close it.
  run.stratPick = null
  ui.update(0.05)
  expect(names()).toEqual(['auto-chess board'])
  page.press('KeyT')
  ui.render()
  page.press('ArrowDown KeyT')
  expect(names()).toEqual(['auto-chess board'])
})
