// A whole blessing run, played in the real page from the terminal to its summary. Pictures lie in .look/blessing-run.
import { expect, test, vi } from 'vitest'
import { openMode } from '../src/modes/quov/screens/test-runs.ts'
import { richGame } from '../src/world/rich-save.ts'
import { Diver } from './diver.ts'
import { sitDown } from './sitting.ts'

const MOST_TURNS = 6000

test('from the terminal through seven domains to the summary and back to the office', { timeout: 300_000 }, async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, player, photo } = sitDown('blessing-run')
  const diver = new Diver(ui, player.habits)
  const game = richGame()
  ui.game = game
  ui.enterField()
  openMode(ui)
  game.runScript('quov_terminal')
  diver.turn()
  for (const key of ['Enter', 'ArrowRight', 'Enter']) diver.press(key)
  await photo('team')
  diver.press('Enter')
  expect(game.state.quov).toMatchObject({ world: 1, path: 'vagren', d: 0 })

  let shown = ''
  for (let turn = 0; turn < MOST_TURNS && ui.top()?.name !== 'run summary'; turn++) {
    diver.turn()
    const { d, dom } = game.state.quov!
    const scene = `${d}-${dom.type}-${ui.top()?.name ?? (ui.bt?.result ? 'result' : ui.mode)}`
    if (scene === shown) continue
    shown = scene
    await photo(scene.replaceAll(' ', '-'))
  }
  expect(game.state.quov).toMatchObject({ d: 6, result: { win: true, first: true } })
  const { jade } = game.state
  diver.press('Escape')
  expect(ui.top()?.name).toBe('run summary')
  diver.press('Enter')
  expect([game.map.id, game.state.quov, game.state.jade, ui.mode]).toEqual(['vo_office', null, jade, 'field'])
  expect(errors.mock.calls).toEqual([])
})
