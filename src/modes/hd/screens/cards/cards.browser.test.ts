import { expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { drawHdCard, hdHeroInfo } from './card.ts'
import { hdCardLines } from './lines.ts'

const page = useUi()

const text = (lvl: number, tab: number): string =>
  hdCardLines(page.ui, hdHeroInfo('vaiho', undefined, undefined, lvl), tab, 1000)
    .map(({ t }) => t)
    .join('\n')

test('the card of a beginner tells what the first level brings; that of the dossier ends with the eidolons', () => {
  expect(text(1, 1)).toMatch(/На 1-м уровне: .*\n\nE · .* 0\/5/)
  expect(text(1, 2)).toMatch(/^След, 10-й уровень[\s\S]*Эйдолон, 20-й уровень[\s\S]*Предметы\nПусто\n\nКонус\nПусто$/)
  expect(text(20, 1)).toMatch(/R · .* 3\/3[\s\S]*Сейчас: /)
  expect(text(20, 1)).not.toContain('Дальше: ')
  expect(text(20, 2)).not.toContain('Предметы')
})

test('the card never scrolls past its last page', () => {
  const { ui } = page
  const state = { tab: 1, top: 500 }
  drawHdCard(ui, ui.ctx, hdHeroInfo('vaiho', undefined, undefined, 1), state, 0, 20, 300, 372)
  const last = state.top
  expect(last).toBeGreaterThan(0)
  expect(last).toBeLessThan(40)
})
