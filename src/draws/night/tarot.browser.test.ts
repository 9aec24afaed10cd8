/*
 * Guards the lettering of small tarot cards against the large-text option. Every arcana is drawn
 * in both modes, and the worst overhang of each is compared.
 */
import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { useUi } from '../../shell/test-ui.ts'
import { ARCANA } from './arcana.ts'
import { tarotCard } from './tarot.ts'

const page = useUi()

test('large letters stick out of a small card no more than the standard ones', () => {
  const { ui } = page
  const beyond = { on: 0, off: 0 }
  for (const bigText of ['on', 'off'] as const) {
    Object.assign(ui.options, { bigText })
    // The spy measures each text instead of painting it. Since the record starts at 0, texts
    // narrower than the card's 40 do not count.
    vi.spyOn(ui.ctx, 'fillText').mockImplementation((text) => {
      beyond[bigText] = Math.max(beyond[bigText], ui.ctx.measureText(text).width - 40)
    })
    for (const arcana of ARCANA.keys()) tarotCard(ui, ui.ctx, 0, 0, 40, 74, arcana)
  }
  expect(beyond.on).toBe(beyond.off)
})
