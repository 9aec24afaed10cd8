import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { useUi } from '../test-ui.ts'
import { listRow } from './lists.ts'

const page = useUi()

/** The texts of a drawing, and the sizes of their letters. */
function written(bigText: 'on' | 'off', draw: () => void): [texts: string[], sizes: string[]] {
  const { ui } = page
  Object.assign(ui.options, { bigText })
  const [texts, sizes]: [string[], string[]] = [[], []]
  const spy = vi.spyOn(ui.ctx, 'fillText').mockImplementation((text) => {
    texts.push(text)
    sizes.push(ui.ctx.font.replace(/^\D*|px.*/g, ''))
  })
  draw()
  spy.mockRestore()
  return [texts, sizes]
}

const row =
  (size: number, selected = false) =>
  (w: number) =>
    listRow(page.ui, 0, 0, w, { label: 'Расписание без остановок', right: '1 234 567 кр.' }, selected, { size })

test.each<[what: string, draw: (w: number) => void]>([
  ['a row', row(12)],
  ['a selected row', row(12, true)],
  ['a row of small letters', row(10)],
  ['a button', (w) => page.ui.button(0, 0, w, 20, 'Быстрое получение', undefined, { size: 10, within: w - 8 })],
])('at any width %s says as much in large letters as in the standard ones', (_what, draw) => {
  const [large, standard] = (['on', 'off'] as const).map((bigText) => (w: number) => written(bigText, () => draw(w)))
  for (let w = 60; w < 320; w++) expect(large(w)[0]).toEqual(standard(w)[0])
  expect(large(320)[1]).not.toEqual(standard(320)[1])
})

test.each<[what: string, draw: (w: number, selected: boolean) => void]>([
  ['a row', (w, selected) => row(12, selected)(w)],
  ['a label', (w, bold) => page.ui.text('Путеводитель', 0, 0, { size: 10, bold, within: w })],
])('%s keeps the size of its letters when it is selected', (_what, draw) => {
  const sizes = (w: number, selected: boolean): string[] => written('on', () => draw(w, selected))[1]
  for (let w = 40; w < 320; w++) expect(sizes(w, true)).toEqual(sizes(w, false))
})
