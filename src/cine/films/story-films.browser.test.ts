import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { EFFECTS } from '../../audio/effect-table.ts'
import { TRACKS } from '../../audio/tracks.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import { setLang } from '../../core/english/switch.ts'
import { UI } from '../../shell/ui.ts'
import { SCRIPTS } from '../../world/tables.ts'
import { unseen } from '../kit/test-frames.ts'
import { cinePlayer } from '../screen.ts'
import { CINES } from '../shots.ts'

const root = document.createElement('div')
document.body.append(root)
const ui = new UI(root)
ui.running = false
ui.newGame()

test.each(Object.keys(CINES))('%s paints nothing new while it plays', (id) => {
  const player = cinePlayer(ui, id)!
  while (!player.ready) player.tick(0.05)
  unseen(player.g, ui.ctx)
  const made = vi.spyOn(document, 'createElement')
  // Half-way between the moments that were rehearsed.
  for (player.tick(0.05); !player.fadeOut; player.tick(0.1)) player.draw(ui.ctx)
  expect([player.i, made.mock.calls.length]).toEqual([CINES[id].shots.length - 1, 0])
})

test('every film that a script plays is there', () => {
  const played = Object.values(SCRIPTS).flatMap((steps) =>
    steps.flatMap((step) => (typeof step === 'object' && 'cine' in step && typeof step.cine === 'string' ? step.cine : [])),
  )
  expect(played.length).toBeGreaterThan(20)
  expect(played.filter((id) => !CINES[id])).toEqual([])
})

test.each(['ru', 'en'] as const)('who speaks, what sounds and what plays exists, and every line fits (%s)', (language) => {
  setLang(language)
  for (const [id, { music, shots }] of Object.entries(CINES)) {
    if (music) expect(TRACKS).toHaveProperty(music)
    for (const { d, sub = [], sfx = [] } of shots) {
      for (const [time, sound] of sfx) expect([id, sound, sound in EFFECTS, time < d]).toEqual([id, sound, true, true])
      for (const [time, line] of sub) {
        const [who, text] = line.split('|')
        const speaker = who.split('=')[0]
        const known = !speaker || speaker === '@' || speaker in SPEAKERS
        const lines = ui.wrap(text, 520, 13).length
        expect([id, line, known, time < d, lines < 3]).toEqual([id, line, true, true, true])
        if (language === 'en') expect(line).not.toMatch(/[а-яё]/i)
      }
    }
  }
  setLang('ru')
})
