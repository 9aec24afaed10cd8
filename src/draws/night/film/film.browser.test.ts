// The night channel's film: its sounds, whose card is shown, and every scene from end to end.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../../load.ts'
import { context2d } from '../../../art/canvas.ts'
import { EFFECTS } from '../../../audio/effect-table.ts'
import { UI } from '../../../shell/ui.ts'
import { coneResult, heroResult, tenResults } from '../../film/samples.ts'
import { ARCANA, ROMAN } from '../arcana.ts'
import { MIDNIGHT_CINE, MIDNIGHT_CUTS } from './cuts.ts'
import { MidnightShow } from './show.ts'

let ui: UI
let heard: string[]
let read: Set<string>

beforeEach(() => {
  localStorage.clear()
  ui = new UI(document.body.appendChild(document.createElement('div')))
  heard = []
  read = new Set()
  vi.spyOn(ui.audio, 'sfx').mockImplementation((id) => void heard.push(id))
  vi.spyOn(ui, 'text').mockImplementation((text) => void read.add(text))
})
afterEach(() => {
  vi.restoreAllMocks()
  ui.destroy()
  ui.root.remove()
})

function wait(film: MidnightShow, seconds: number): void {
  for (let left = seconds; left > 0; left -= 0.05) film.tick(Math.min(0.05, left))
}

test.each([
  [3, ['glint', 'chest', 'glint']],
  [4, ['star4', 'star4', 'star4']],
  [5, ['star4', 'star5', 'star5']],
])('a cone of %i stars is heard in the static, on the table and on its card', (rarity, [static_, table, card]) => {
  const film = new MidnightShow(ui, [coneResult(rarity)])
  expect(film.shadow).toBe('grobrax')
  wait(film, MIDNIGHT_CINE + 0.1)
  wait(film, 3)
  const midnight = ['step', 'step', 'glint', 'shutter', 'rumble', static_, 'splash', 'whoosh', 'break', 'door', table]
  expect(heard).toEqual([...midnight, 'ticket', 'swing', card])
})

test.each([...Object.keys(MIDNIGHT_CUTS), 'vegyx'])('%s: every frame is painted whole, from pictures made ahead', (id) => {
  const made = vi.spyOn(document, 'createElement')
  const result = heroResult(id)
  for (const wide of [false, true]) {
    vi.spyOn(ui, 'wide').mockReturnValue(wide)
    const film = new MidnightShow(ui, [result])
    expect(film.revealCues(result).filter(([at, sound]) => !(sound in EFFECTS) || at > film.length(result))).toEqual([])
    // biome-ignore lint/complexity/useLiteralKeys: what is painted ahead is the film's own affair
    for (const chore of film['chores'](result)) chore()
    film.begin([0])
    const g = context2d(film.render())
    const { width, height } = g.canvas
    made.mockClear()
    for (film.rt = 0; film.rt < film.length(result) + 1; film.rt += wide ? 0.19 : 0.09) {
      g.fillStyle = '#00ff00'
      g.fillRect(0, 0, width, height)
      film.render()
      const pixels = new Uint32Array(g.getImageData(0, 0, width, height).data.buffer)
      expect(pixels.includes(0xff00f800), `a hole at ${film.rt}`).toBe(false)
    }
    expect(made).not.toHaveBeenCalled()
  }
})

test.each([
  ['bredipal', 'Император'],
  ['rise', 'Влюблённые'],
  ['pazhaglyn', 'Шут'],
])('%s has the card of his or her banner: %s', (id, arcana) => {
  const film = new MidnightShow(ui, [heroResult(id, 'eid')])
  film.begin([0])
  film.enter()
  film.draw(context2d(ui.canvas))
  expect(read).toContain(ROMAN[ARCANA.indexOf(arcana)])
  expect([...read].some((text) => text.includes(`★ · ${arcana} · `))).toBe(true)
})

test('a spread that nobody has seen coming still shows the face of every card, a little in each frame', async () => {
  const film = new MidnightShow(ui, tenResults())
  const faces = vi.spyOn(film, 'cardCanvas')
  film.toRack()
  wait(film, 1)
  const c = context2d(ui.canvas)
  let frames = 0
  for (; new Set(faces.mock.calls.flat()).size < 10 && frames < 600; frames++) {
    film.draw(c)
    await Promise.resolve()
  }
  expect(frames).toBeGreaterThan(2)
  expect(frames).toBeLessThan(600)
})
