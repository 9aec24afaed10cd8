import { expect, test } from 'vitest'
import '../load.ts'
import { kept } from './kept.ts'
import { useUi } from './test-ui.ts'

const stage = useUi()

test('a kept value outlasts frames, and is fresh during and after a key or a click', () => {
  const { ui } = stage
  let [coins, made] = [0, 0]
  const purse = kept(ui, () => {
    made++
    return coins
  })
  const seen: number[] = []
  const earn = (): void => {
    seen.push(purse())
    coins++
    seen.push(purse())
  }
  ui.push({ full: true, key: earn, draw: () => ui.hit(0, 0, 10 + purse(), 10, earn) })
  ui.render()
  ui.render()
  expect(made).toBe(1)
  stage.press('Enter')
  stage.click(5, 5)
  expect([...seen, purse()]).toEqual([0, 1, 1, 2, 2])
})
