// The films of all banners with every hero as the result, and as the draw screen plays them.
import { beforeEach, expect, test, vi } from 'vitest'
import '../load.ts'
import { context2d } from '../art/canvas.ts'
import { CHARS } from '../core/content/heroes.ts'
import { useUi } from '../shell/test-ui.ts'
import { Game } from '../world/game.ts'
import type { DrawFilm } from './film/draw-show.ts'
import { coneResult, heroResult, tenResults } from './film/samples.ts'
import { WarpShow } from './film/warp-show.ts'
import { FAMILIES } from './screen/families.ts'
import { BANNER_TABS, CHANNELS } from './screen/tabs.ts'
import type { WarpScreen } from './screen/warp.ts'

const it = useUi()
const BANNERS = BANNER_TABS.flatMap(([tab]) => CHANNELS[tab] ?? [tab])
const FILMS = BANNER_TABS.map(([tab]) => tab).filter((tab) => FAMILIES[tab].film)
const RESULTS = [...Object.keys(CHARS).map((id) => heroResult(id)), coneResult(3), coneResult(4), coneResult(5)]

beforeEach(() => {
  it.ui.newGame()
  it.ui.game = new Game({ seed: 1, state: { ...new Game({ seed: 1 }).state, map: 'express', x: null, y: null } })
})

/** Passes time as the screen does, so that nothing due is left out. */
function wait(film: DrawFilm, seconds: number): void {
  for (let left = seconds; left > 0; left -= 0.05) film.tick(0.05)
}

test('every banner but the two of the train has a film of its own', () => {
  expect(FILMS).toEqual(['sig', 'conv', 'guild', 'mid', 'con'])
})

test.each(FILMS)('%s reveals whoever is drawn, and names them before it can be left', (tab) => {
  const read = vi.spyOn(it.ui, 'text')
  const c = context2d(it.ui.canvas)
  for (const result of RESULTS) {
    const film = new FAMILIES[tab].film!(it.ui, [result], { ban: tab }) as DrawFilm
    film.enter()
    for (let i = 0; i < 4; i++) {
      film.rt = (film.intro() * i) / 4
      film.draw(c)
    }
    film.enter()
    wait(film, 0.5)
    read.mockClear()
    film.draw(c)
    const name = (CHARS[result.id]?.fullName ?? result.name).slice(0, 10)
    expect(
      read.mock.calls.some(([text]) => text.includes(name)),
      result.id,
    ).toBe(true)
    film.enter()
    expect(film.done, result.id).toBe(true)
  }
})

test.each(BANNERS)('%s shows ten results in their order, and then the screen sounds as before', (ban) => {
  Object.assign(it.ui.game!.state, { warpBan: ban })
  it.ui.openWarp()
  it.ui.render()
  it.ui.render()
  const screen = it.ui.top() as WarpScreen
  const song = it.ui.audio.wantedSong
  const results = tenResults()
  screen.start(results)
  const film = screen.show as DrawFilm
  expect(film instanceof WarpShow).toBe(!FILMS.includes(ban) && !FILMS.some((tab) => CHANNELS[tab]?.includes(ban)))
  it.press('Enter')
  const shown = []
  for (; film.phase === 'reveal'; it.press('Enter Enter')) shown.push(film.item())
  expect(shown).toEqual(results)
  wait(film, 1.4)
  it.press('Enter')
  it.ui.render()
  expect([screen.show, it.ui.audio.wantedSong, it.ui.audio.wantedTheme]).toEqual([null, song, null])
})

test.each(['ev', ...FILMS])(
  '%s: whoever presses twice skips the cine, a new hero or the rack, and sees what comes next',
  (ban) => {
    const { ui } = it
    Object.assign(ui.game!.state, { warpBan: ban })
    ui.openWarp()
    const screen = ui.top() as WarpScreen
    screen.start(tenResults())
    const film = screen.show as DrawFilm
    const shown: unknown[] = []
    while (screen.show && shown.length < 9) {
      shown.push(film.phase === 'reveal' ? film.cur : film.phase)
      ui.frame(ui.last + 1)
      ui.looked += 0.6
      for (let i = 0; i < 2; i++) ui.keydown(new KeyboardEvent('keydown', { code: 'Escape' }))
    }
    expect(shown).toEqual(['cine', 3, 6, 'rack'])
  },
)
