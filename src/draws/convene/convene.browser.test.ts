// The film of the summons: every scene is painted whole from pictures made ahead, and its sounds and words come in their time.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../load.ts'
import { context2d } from '../../art/canvas.ts'
import { EFFECTS } from '../../audio/effect-table.ts'
import { setCurrentLang } from '../../core/language.ts'
import { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Chore } from '../film/draw-show.ts'
import { coneResult, heroResult, tenResults } from '../film/samples.ts'
import { ConveneShow } from './convene-show.ts'
import { CUTS, QUOTES } from './cuts.ts'
import { bookPage } from './paper.ts'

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

class Rehearsed extends ConveneShow {
  prepared(result?: WarpResult): Chore[] {
    return this.chores(result)
  }
}

const cast = [...Object.keys(CUTS), 'lablun', 'hook'].map((id) => heroResult(id))

test.each([undefined, coneResult(5), ...cast])('every frame is painted whole, from pictures made ahead: %o', (result) => {
  const made = vi.spyOn(document, 'createElement')
  for (const wide of [false, true]) {
    vi.spyOn(ui, 'wide').mockReturnValue(wide)
    const film = new Rehearsed(ui, [result ?? heroResult('lablun')])
    for (const chore of film.prepared(result)) while (typeof chore() === 'symbol');
    if (result) film.begin([0])
    const end = result ? film.length(result) + 1 : film.cineLength
    const { g } = film.R
    film.render()
    made.mockClear()
    for (let t = 0; t < end; t += wide ? 0.17 : 0.07) {
      film[result ? 'rt' : 't'] = t
      g.fillStyle = '#00ff00'
      g.fillRect(0, 0, g.canvas.width, g.canvas.height)
      film.render()
      const pixels = new Uint32Array(g.getImageData(0, 0, g.canvas.width, g.canvas.height).data.buffer)
      expect(pixels.includes(0xff00f800), `a hole at ${t}`).toBe(false)
    }
    expect(made).not.toHaveBeenCalled()
  }
})

const wait = (film: ConveneShow, seconds: number): void => {
  for (let left = seconds; left > 0; left -= 0.05) film.tick(Math.min(0.05, left))
}

test.each([
  [3, 'glint', 'chest', 'glint'],
  [4, 'star4', 'star4', 'star4'],
  [5, 'star4', 'star5', 'star5'],
])('a cone of %i stars is heard in the comet, in the flash and in its bubble', (rarity, comet, flash, bubble) => {
  const film = new ConveneShow(ui, [coneResult(rarity)])
  wait(film, 5.75)
  wait(film, film.length(film.res[0]))
  expect(heard).toEqual(['rumble', 'ticket', 'splash', 'whoosh', comet, 'break', flash, 'break_obj', bubble])
})

test('heroes sound in order within their scene, and say their own line at its end', () => {
  for (const result of cast) {
    const film = new ConveneShow(ui, [result])
    const cues = film.revealCues(result)
    const times = cues.map(([at]) => at)
    expect(times).toEqual([...times].sort((a, b) => a - b))
    expect(cues.filter(([at, sound]) => !(sound in EFFECTS) || at > film.length(result))).toEqual([])
    film.begin([0])
    film.enter()
    read.clear()
    film.draw(ui.ctx)
    const words = [...read].join(' ')
    expect(words).toContain(QUOTES[result.id]?.slice(0, 20) ?? '«')
  }
})

test('the rack counts what came', () => {
  const film = new ConveneShow(ui, tenResults())
  film.toRack()
  wait(film, 1)
  film.draw(ui.ctx)
  expect(read).toContain('5★: 2 · 4★: 3 · новых персонажей: 1')
})

test('the tale is printed in the language that is on', () => {
  const page = (lang: 'ru' | 'en'): string => {
    setCurrentLang(lang)
    const canvas = Object.assign(document.createElement('canvas'), { width: 320, height: 240 })
    bookPage(context2d(canvas))
    return canvas.toDataURL()
  }
  const first = page('ru')
  expect(page('en')).not.toBe(first)
  expect(page('ru')).toBe(first)
})
