// The train's film: its order, its sounds, what skipping leaves of it, and every entrance from end to end.
import { expect, onTestFinished, test, vi } from 'vitest'
import '../../load.ts'
import { context2d } from '../../art/canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { isPainted } from '../../art/people/memo.ts'
import { setWorkClock } from '../../art/work-time.ts'
import { EFFECTS } from '../../audio/effect-table.ts'
import { OUTFIT_CUTS } from '../../cine/cut-ins/tables.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { PATHS } from '../../core/elements.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { Game } from '../../world/game.ts'
import * as WarpIntro from '../intros/warp-intro.ts'
import { plateMesh } from './rack.ts'
import { coneResult, heroResult, tenResults } from './samples.ts'
import { hasHole, useFilms, wait } from './test-stage.ts'
import { WARP_CINE, WarpShow } from './warp-show.ts'

const it = useFilms()

/** A long name may be cut short. */
const named = ({ name }: WarpResult): boolean => [...it.read].some((text) => text.startsWith(name.slice(0, 12)))

test.each([
  ['in idle time', 'lablun', true],
  ['a step a frame where the browser is never idle', 'bigar', false],
])('the cine paints the hero ahead: %s', (_, id, idle) => {
  // A look that no other test has had painted.
  const { look } = CHARS[id]
  Object.assign(CHARS[id], { look: { ...look, skin: '#e0b090' } })
  onTestFinished(() => void Object.assign(CHARS[id], { look }))
  const asked: IdleRequestCallback[] = []
  vi.spyOn(window, 'requestIdleCallback').mockImplementation((callback) => asked.push(callback))
  const film = new WarpShow(it.ui, [heroResult(id)])
  const c = context2d(it.ui.canvas)
  let frames = 0
  for (; !isPainted(lookOf(id), 'f2') && frames < 60 * WARP_CINE; frames++) {
    film.draw(c)
    let left = 14
    if (idle) asked.pop()?.({ didTimeout: false, timeRemaining: () => left-- })
  }
  expect(frames).toBeGreaterThan(idle ? 2 : 40)
  expect(frames).toBeLessThan(idle ? 40 : 200)
})

test('a skipped film goes on where every glance at its pictures takes long', () => {
  let now = 0
  setWorkClock(() => (now += 5))
  onTestFinished(() => setWorkClock(() => 0))
  const film = new WarpShow(it.ui, [heroResult('lablun')])
  film.begin([0])
  for (let i = 0; i < 10; i++) {
    film.draw(it.ui.ctx)
    film.tick(0.02)
  }
  expect(film.rt).toBeGreaterThan(0.05)
})

test.each([
  [3, 'chest', ['glint']],
  [4, 'star4', ['star4']],
  [5, 'star5', ['glint', 'glint', 'glint', 'whoosh', 'star5']],
])('a cone of %i stars: the film plays through with its sounds, and Enter closes it', (rarity, atDoor, atCard) => {
  const film = new WarpShow(it.ui, [coneResult(rarity)])
  while (film.phase === 'cine') {
    film.draw(it.ui.ctx)
    wait(film, 0.3)
  }
  expect(film.t).toBeCloseTo(WARP_CINE, 0)
  wait(film, 3)
  const ride = ['warp', 'ticket', 'whoosh', 'rumble', 'brake', ...Array(6).fill('step'), 'steam', 'door']
  expect(it.heard).toEqual([...ride, atDoor, 'glint', ...atCard])
  film.enter()
  expect(film).toMatchObject({ done: true, phase: 'reveal' })
})

test('Enter names every result in turn, without the sounds that it jumps over', () => {
  const film = new WarpShow(it.ui, tenResults())
  film.enter()
  for (const result of film.res) {
    expect(film.item()).toBe(result)
    film.enter()
    wait(film, 0.5)
    it.read.clear()
    film.draw(it.ui.ctx)
    expect(named(result)).toBe(true)
    film.enter()
  }
  expect(it.heard).toEqual(['confirm'])
  film.enter()
  expect(film).toMatchObject({ phase: 'rack', done: false })
  film.enter()
  expect(film.done).toBe(true)
})

test.each([
  [0, [3, 6]],
  [1, [3, 6]],
  [7, [6]],
  [13, []],
  [19, []],
])('skipping after %i presses of Enter shows the five stars still unseen, then all ten on the rack', (presses, fives) => {
  const film = new WarpShow(it.ui, tenResults())
  for (let i = 0; i < presses; i++) film.enter()
  const shown: number[] = []
  for (film.skip(); film.phase === 'reveal'; film.skip()) shown.push(film.cur)
  expect(shown).toEqual(fives)
  expect(film.done).toBe(false)
  wait(film, 1.3)
  film.draw(it.ui.ctx)
  expect(film.res.filter((result) => !named(result))).toEqual([])
  expect(it.read).toContain('4★ и выше: 5 · новых персонажей: 1 · звёздный свет +76 · пепел +100')
})

test('skipping a single draw shows its result, and then ends the film', () => {
  const film = new WarpShow(it.ui, [heroResult('lablun')])
  film.skip()
  expect(film).toMatchObject({ phase: 'reveal', done: false })
  film.skip()
  expect(film.done).toBe(true)
})

const withActs = Object.keys(WarpIntro.SHOWS)
const oneOfEachPath = Object.keys(PATHS).flatMap((path) => Object.keys(CHARS).find((id) => CHARS[id].path === path) ?? [])

test.each([...new Set([...withActs, ...oneOfEachPath])])(
  '%s enters: every frame is painted whole, from pictures made ahead',
  (id) => {
    const result = heroResult(id)
    const cues = WarpIntro.cues(result)
    expect(cues.filter(([at, sound]) => !(sound in EFFECTS) || at > WarpIntro.length(id))).toEqual([])
    const made = vi.spyOn(document, 'createElement')
    for (const wide of [false, true]) {
      for (const chore of WarpIntro.rehearsal(undefined, result, wide)) chore()
      const g = context2d(WarpIntro.render(undefined, result, 0, wide, wide))
      made.mockClear()
      for (let t = 0; t < WarpIntro.length(id) + 1; t += wide ? 0.17 : 0.07) {
        expect(
          hasHole(g, () => WarpIntro.render(undefined, result, t, wide, wide)),
          `a hole at ${t}`,
        ).toBe(false)
      }
      expect(made).not.toHaveBeenCalled()
    }
  },
)

test('an outfit with an act of its own takes the place of the hero’s', () => {
  OUTFITS.gown = { ...OUTFITS.dashas_snowball, char: 'lablun' }
  OUTFIT_CUTS.gown = { warp: { d: 2, line: 'gown', sfx: [[1, 'meow']], act() {} } }
  onTestFinished(() => {
    delete OUTFITS.gown
    delete OUTFIT_CUTS.gown
  })
  const lastSound = (outfit: string): string => WarpIntro.cues({ id: 'lablun', rar: 5, outfit }).at(-1)![1]
  expect([lastSound('unknown'), lastSound('gown')]).toEqual(['tech', 'meow'])
  expect(WarpIntro.length('lablun', undefined, 'gown')).toBe(WarpIntro.SIGN + 2)
})

test('a plate of the rack is built once for each look', () => {
  const game = new Game({ seed: 1 })
  const plate = (gender: 'm' | 'f'): object => {
    game.state.gender = gender
    return plateMesh(heroResult('grobrax'), game)
  }
  expect(plate('m')).toBe(plate('m'))
  expect(plate('f')).not.toBe(plate('m'))
})
