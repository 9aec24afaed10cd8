// The train's film and the heroes' entrances: as strips of frames in both layouts, and as they play on the screen.
import { BAR, LH, LW, WIDE_W } from '../../art/numbers.ts'
import * as R3 from '../../art/raster/r3.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { PATHS } from '../../core/elements.ts'
import type { Looks, Painting } from '../../look.ts'
import * as WarpIntro from '../intros/warp-intro.ts'
import { lightOf } from './light.ts'
import { coneStage, prelude } from './reveal.ts'
import { coneResult, heroResult, tenResults } from './samples.ts'
import { SHOT_FN } from './shots.ts'
import { type Frame, playing, revealed, strip } from './test-films.ts'
import { WARP_PRE, WARP_SHOTS, WarpShow } from './warp-show.ts'

const rastered =
  (paint: (R: R3.Raster, t: number) => void): Frame =>
  (t, wide) => {
    const R = new R3.Raster(wide ? WIDE_W : LW, LH)
    paint(R, t)
    return R.bake()
  }

const shotStrip = ([name, seconds]: (typeof WARP_SHOTS)[number], best: number): Painting => {
  const cast = { standard: best === 3, five: best === 5, best, col: lightOf(best) }
  const frame = rastered((R, t) => SHOT_FN[name](R, t, cast))
  return strip(0, seconds, frame, 0, name === 'door' ? 2 : 1)
}

const entrance =
  (id: string): Frame =>
  (t, wide) =>
    WarpIntro.render(undefined, heroResult(id), t, wide, wide)

export default {
  ...Object.fromEntries([
    ...WARP_SHOTS.map((shot) => [`draw-shot/${shot[0]}`, shotStrip(shot, 5)]),
    ...[3, 4].map((best) => [`draw-shot/door-${best}`, shotStrip(WARP_SHOTS[5], best)]),
    ...Object.getOwnPropertyNames(CHARS).map((id) => [
      `entrance/${id}`,
      strip(WarpIntro.SIGN, WarpIntro.length(id), entrance(id), BAR),
    ]),
    ...Object.getOwnPropertyNames(WarpIntro.SHOWS).map((id) => [
      `draw-hero/${id}`,
      playing(WarpShow, () => [heroResult(id)], revealed, 'Enter 1'),
    ]),
  ]),
  'draw-shot/prelude': strip(
    0,
    WARP_PRE,
    rastered((R, t) => prelude(R, t, heroResult('lablun'))),
    0,
    1,
  ),
  'draw-shot/cone': strip(
    0,
    1.2,
    rastered((R, t) => coneStage(R, coneResult(5), t)),
    0,
    1,
  ),
  'path-signs': () =>
    Object.keys(PATHS).map((path) => ({
      label: path,
      size: [4 * LW, LH - 2 * BAR],
      paint(g) {
        const frame = entrance(Object.keys(CHARS).find((id) => CHARS[id].path === path) ?? '')
        for (const [i, t] of [0.25, 0.86, 1.12, 1.28].entries()) g.drawImage(frame(t, false), i * LW, -BAR)
      },
    })),
  'draw-film': playing(WarpShow, tenResults, undefined, '0.4'),
  'draw-film-single': playing(WarpShow, () => [coneResult(3)], undefined, '0.4'),
  'draw-film-door': playing(WarpShow, tenResults, (film) => film.tick(9.3), '1'),
  'draw-film-sign': playing(WarpShow, () => [heroResult('dashas')], revealed, '0.9'),
  'draw-film-act': playing(WarpShow, () => [heroResult('zhiragan')], revealed, '4'),
  'draw-film-cone': playing(WarpShow, () => [coneResult(4), coneResult(3)], revealed, '1.3'),
  'draw-film-rack': playing(WarpShow, tenResults, (film) => film.toRack(), '1.5'),
} satisfies Looks
