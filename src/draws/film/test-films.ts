// The films of draws as look scenes: as strips of frames in both layouts, and as they play on the screen.
import { LH, LW, WIDE_W } from '../../art/numbers.ts'
import type { Looks, Painting, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { rich } from '../../world/test-rich-save.ts'
import type { DrawFilm, DrawShowOptions } from './draw-show.ts'
import { coneResult, heroResult, tenResults } from './samples.ts'
import type { StageFilm } from './stage-film.ts'

type FilmClass<Film> = new (ui: UI, res: readonly WarpResult[], opts?: DrawShowOptions) => Film
export type Frame = (t: number, wide: boolean) => HTMLCanvasElement

/** `rows` of four frames between two times in 4:3 and three in 16:9, without `bars` at their top and foot. */
export const strip = (from: number, to: number, frame: Frame, bars = 0, rows = 3): Painting => ({
  size: [3 * WIDE_W, (rows + 1) * (LH - 2 * bars)],
  paint(g) {
    const h = LH - 2 * bars
    for (let i = 0; i < 4 * rows + 3; i++) {
      const wide = i >= 4 * rows
      const [w, column] = [wide ? WIDE_W : LW, i % 4]
      const t = from + (to - from) * (wide ? (column + 0.6) / 3 : (i + 0.8) / (4 * rows))
      const [x, y] = [column * w, Math.floor(i / 4) * h]
      g.drawImage(frame(t, wide), 0, bars, w, h, x, y, w, h)
      g.strokeRect(x, y, w, h)
      g.fillStyle = '#ffff80'
      g.fillText((t - from).toFixed(2), x + 4, y + 12)
    }
  },
})

/** The film over and over, from where `start` takes it, until Escape. */
export const playing = <Film extends DrawFilm>(
  Film: FilmClass<Film>,
  results: () => WarpResult[],
  start?: (film: Film) => void,
  play?: string,
): Scene =>
  rich((ui) => {
    const begun = (): Film => {
      const film = new Film(ui, results())
      start?.(film)
      return film
    }
    let film = begun()
    const screen = ui.push({
      full: true,
      film: true,
      draw: (c) => film.draw(c),
      key: (key): void => (key === 'ok' ? film.enter() : key === 'back' ? ui.drop(screen) : film.skip()),
      tick(dt) {
        film.tick(dt)
        if (film.done) film = begun()
      },
    })
  }, play)

export const revealed = (film: DrawFilm): void => film.begin([0])

/** A film that only renders asks nothing else of the interface. */
const layout = (wide: boolean): UI => ({ wide: () => wide }) as UI

/** A film's reveal of one result, or without one its cine, as a strip without what is written over it. */
export function filmStrip(Film: FilmClass<StageFilm>, result?: WarpResult, rows = 4): Painting {
  const films = [false, true].map((wide) => new Film(layout(wide), [result ?? heroResult('lablun')]))
  if (result) for (const film of films) film.begin([0])
  const end = result ? films[0].length(result) : films[0].cineLength
  const frame: Frame = (t, wide) => {
    const film = films[wide ? 1 : 0]
    if (result) film.rt = t
    else film.t = t
    return film.render()
  }
  return strip(0, end, frame, 0, rows)
}

/**
 * The usual scenes of a banner's film, their names beginning with its own. `NAME-film`, `NAME-cone` and `NAME-rack` play on the
 * screen, and so does `NAME-hero/ID` (`--frames 12 --every 0.8` makes a strip with all that is written over it); `NAME-strip` and
 * `NAME-cut/ID` are strips of the bare pictures.
 */
export const filmLooks = (name: string, Film: FilmClass<StageFilm>, heroes: readonly string[]): Looks => ({
  [`${name}-film`]: playing(Film, tenResults, undefined, '0.4'),
  [`${name}-strip`]: filmStrip(Film),
  [`${name}-cone`]: playing(Film, () => [coneResult(5), coneResult(3)], revealed, '1.6'),
  [`${name}-rack`]: playing(Film, tenResults, (film) => film.toRack(), '1.5'),
  ...Object.fromEntries(
    heroes.flatMap((id) => [
      [`${name}-hero/${id}`, playing(Film, () => [heroResult(id)], revealed, '0.4')],
      [`${name}-cut/${id}`, filmStrip(Film, heroResult(id))],
    ]),
  ),
})
