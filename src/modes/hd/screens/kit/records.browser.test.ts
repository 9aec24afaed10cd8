import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { SOLO } from '../../tables/progress.ts'
import { hdRecRows } from './records.ts'

const run = useUi()

/** The lines of a table as they are drawn, each with its place first. */
function rows(place: number, count: number, age: number): { y: number; place: string }[] {
  const { ui } = run
  const text = vi.spyOn(ui, 'text')
  hdRecRows(ui, ui.ctx, SOLO, 0, 0, 300, count, { rh: 10, place, mark: SOLO[place - 1], age })
  const drawn = text.mock.calls.filter(([line, x]) => /^\d+$/.test(line) && x % 300 === 18)
  text.mockRestore()
  return drawn.map(([line, , y]) => ({ place: line, y }))
}

test('A fresh record pushes the rows below it down, or takes the last row when it lies below the table', () => {
  expect(rows(3, 5, 0).map(({ y }) => y)).toEqual([0, 10, 20, 20, 30])
  expect(rows(3, 5, 1).map(({ y }) => y)).toEqual([0, 10, 20, 30, 40])
  expect(rows(14, 5, 1).map(({ place }) => place)).toEqual(['1', '2', '3', '4', '14'])
})
