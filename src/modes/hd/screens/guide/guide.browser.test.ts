import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { inLang } from '../../../../core/language.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { GIFTS, PIECES } from '../../registry.ts'
import { openHdArchive } from './archive.ts'

const page = useUi()

test('the archive tells of every entry in English', () => {
  const { ui } = page
  ui.newGame()
  const archive = openHdArchive(ui)
  ui.setLang('en')
  const text = vi.spyOn(ui, 'text')
  for (const id of [...Object.keys(PIECES), ...Object.keys(GIFTS)]) archive.drawCard(id, true)
  const shown = text.mock.calls.map(([line]) => inLang(line))
  ui.setLang('ru')
  expect(shown.length).toBeGreaterThan(500)
  expect(shown.filter((line) => /[а-яё]/i.test(line))).toEqual([])
})
