// What the tests of the draws' films share: an interface that tells what is heard and read, time that passes, and a look at
// every frame.
import { afterEach, beforeEach, expect, vi } from 'vitest'
import { type Context, context2d } from '../../art/canvas.ts'
import { EFFECTS } from '../../audio/effect-table.ts'
import { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { DrawShow } from './draw-show.ts'
import type { StageFilm } from './stage-film.ts'

export interface FilmTest {
  ui: UI
  heard: string[]
  /** All that was written on the screen or told in a toast. */
  read: Set<string>
}

/** A fresh interface for each test of a file. */
export function useFilms(): FilmTest {
  const test = {} as FilmTest
  beforeEach(() => {
    localStorage.clear()
    const ui = new UI(document.body.appendChild(document.createElement('div')))
    Object.assign(test, { ui, heard: [], read: new Set() })
    vi.spyOn(ui.audio, 'sfx').mockImplementation((id) => void test.heard.push(id))
    vi.spyOn(ui, 'text').mockImplementation((text) => void test.read.add(text))
    vi.spyOn(ui, 'toast').mockImplementation((text) => void test.read.add(text))
  })
  afterEach(() => {
    test.ui.destroy()
    test.ui.root.remove()
  })
  return test
}

/** Passes time as the screen does, so that nothing due is left out. */
export function wait(film: DrawShow, seconds: number): void {
  for (let left = seconds; left > 0.001; left -= 0.05) film.tick(Math.min(0.05, left))
}

const GREEN = '#00ff00'
/** The same after the dither. */
const HOLE = 0xff00f800

/** Whether a frame leaves some of its stage as it was before. */
export function hasHole(g: Context, render: () => void): boolean {
  const { width, height } = g.canvas
  // What the dither lays on the stage is looked at on the way: reading it back would take as long as the painting.
  const dithered = vi.spyOn(g, 'putImageData')
  dithered.mockClear()
  g.resetTransform()
  g.fillStyle = GREEN
  g.fillRect(0, 0, width, height)
  render()
  const [{ data }] = dithered.mock.lastCall!
  return new Uint32Array(data.buffer).includes(HOLE)
}

/**
 * Plays a result's reveal, or without one the cine, in both layouts: every frame is painted whole, from pictures that were made
 * ahead, and no sound is unknown or too late.
 */
export function expectWhole(ui: UI, make: () => StageFilm, result?: WarpResult): void {
  const made = vi.spyOn(document, 'createElement')
  for (const wide of [false, true]) {
    vi.spyOn(ui, 'wide').mockReturnValue(wide)
    const film = make()
    const end = result ? film.length(result) : film.cineLength
    const cues = result ? film.revealCues(result) : film.cues
    expect(cues.filter(([at, sound]) => !(sound in EFFECTS) || at > end)).toEqual([])
    // biome-ignore lint/complexity/useLiteralKeys: what is painted ahead is the film's own affair
    for (const chore of film['chores'](result)) while (typeof chore() === 'symbol');
    if (result) film.begin([0])
    const g = context2d(film.render())
    made.mockClear()
    for (let t = 0; t < end + 1; t += wide ? 0.23 : 0.11) {
      film[result ? 'rt' : 't'] = t
      expect(
        hasHole(g, () => film.render()),
        `a hole at ${t}`,
      ).toBe(false)
    }
    expect(made).not.toHaveBeenCalled()
  }
}
