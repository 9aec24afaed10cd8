import { expect, test } from 'vitest'
import '../../../../load.ts'
import type { DebugState } from '../../../../shell/debug/form.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurmBankState } from '../../perks/shop.ts'
import { POOL, UNITS } from '../../tables/units.ts'
import { startRun } from '../test-board.ts'
import { debugYurmForm } from './form.ts'

const page = useUi()

function openTab() {
  const { ui } = page
  ui.game = richGame()
  const state: DebugState = { row: 0 }
  const notes: (string | undefined)[][] = []
  const form = () =>
    debugYurmForm(
      ui,
      state,
      (...note) => notes.push(note),
      () => false,
    )
  const row = (label: string) => form().rows.find((one) => one.label === label)!
  const act = (label: string) =>
    form()
      .acts.find((one) => one.label === label)!
      .fn()
  return { game: ui.game, state, notes, form, row, act }
}

test('the debug tab changes the run within its bounds', () => {
  const { game, state, notes, row, act, form } = openTab()
  const bank = yurmBankState(game).pct
  expect(form().rows.map(({ label }) => label)).toEqual(['Ранг'])
  act('Весь банк')
  expect([bank, yurmBankState(game).pct]).toEqual([0, 100])

  const run = startRun(page.ui, 'empty', { gold: 5 })
  row('Монеты').step!(-1)
  expect(run.gold).toBe(0)
  state.yurm!.hero = POOL.findIndex((id) => UNITS[id].cost === 3)
  state.yurm!.star = 4
  expect(row('Звёзды').value).toBe('3★')
  const id = POOL[state.yurm!.hero]
  const { [id]: pool } = run.pool
  act('Герой')
  expect([run.board.bench[0], pool - run.pool[id], notes.length]).toEqual([{ uid: run.uid, id, star: 3 }, 9, 2])
  run.board.bench.fill({ uid: 0, id, star: 1 })
  act('Герой')
  expect(notes.at(-1)).toEqual(['зона подготовки заполнена', 'deny'])
  row('Узел').step!(-1)
  expect(run.node).toBe(run.nodes.length - 1)
  run.phase = 'enc'
  row('Узел').step!(-1)
  expect(run.node).toBe(run.nodes.length - 1)
})
