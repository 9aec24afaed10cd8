// The rack on which all results of a draw come to rest.
import { RARITY } from '../../art/icons/rarity.ts'
import { bustCanvas } from '../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import * as R3 from '../../art/raster/r3.ts'
import { hasSplash, splashPortrait } from '../../art/splash.ts'
import { eOut, lerp, seg } from '../../cine/kit.ts'
import { nameOf } from '../../cine/stage.ts'
import { Cache } from '../../core/cache.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import { LIGHT, lightOf } from './light.ts'
import { diamond, frontQ } from './models.ts'
import { pathOf } from './overlays.ts'
import { CARD_EDGE, coneTex, outline, pathTex } from './reveal.ts'

/**
 * Lays the results out as plates in slanted rows and flies them in one after another. `drawRack`
 * sets light, camera and backdrop, then pairs each slot with the result at the same index and
 * draws a cached mesh there. The motion is put into the placing matrix and not into the mesh, so
 * one mesh serves for all frames and for repeated results.
 */
const { M } = R3
const WHITE = '#ffffff'
/** What lies on a plate's front. */
const FRONT = 0.06

type Slot = readonly [x: number, y: number]

/**
 * The row is centred on `x` with plates 1.85 apart: three round 0.55 stand at -1.3, 0.55 and 2.4.
 */
const row = (n: number, x: number, y: number): Slot[] => Array.from({ length: n }, (_, i) => [x + 1.85 * (i - (n - 1) / 2), y])
const SLOTS = [...row(3, 0.55, 1.34), ...row(4, 0, 0), ...row(3, -0.55, -1.34)]

/**
 * A single result gets the middle. Other counts fill the slots from the top row on, and there are
 * ten, so results past the tenth would get no plate.
 */
export const rackSlots = (n: number): readonly Slot[] => (n === 1 ? [[0, 0]] : SLOTS.slice(0, n))

export const rackCam = (R: R3.Raster): void => R.look([0.9, -0.6, 7.9], [0.15, 0.05, 0], 44, -0.13)

const plates = new Cache<R3.Mesh>(60)

export function plateMesh(result: WarpResult, game?: Game): R3.Mesh {
  const { kind, id, rar } = result
  const gender = game?.state?.gender ?? 'm'
  const look = kind === 'char' ? lookOf(id, game) : undefined
  // The key must name whatever changes the picture. It holds the look's name and whether a splash
  // exists, so a plate built with the bust is not reused once `hasSplash` answers differently.
  const key = `${kind}|${id}|${rar}|${look && nameOf(look)}|${hasSplash(id, gender) && gender}`
  return plates.get(key, () =>
    R3.built((m) => {
      R3.box(m, 0, 0, 0, 1.6, 0.9, 0.06, '#141c44', { cols: ['#1e2a5e'] })
      if (look) {
        const tex = R3.tex(splashPortrait(id, gender, 120, 128) ?? bustCanvas(look, 64))
        frontQ(m, FRONT, 0, 0.8, -0.405, 0.45, WHITE, { tex, emit: 0.9 })
      } else {
        frontQ(m, FRONT, 0.13, 0.71, -0.38, 0.42, CARD_EDGE)
        frontQ(m, FRONT + 0.03, 0.16, 0.68, -0.35, 0.39, WHITE, { tex: coneTex(id), emit: 0.6 })
      }
      frontQ(m, FRONT, -0.8, 0.8, -0.45, -0.405, RARITY[rar], { emit: 0.8 })
      const path = pathOf(result)
      if (path) frontQ(m, FRONT, -0.64, -0.3, -0.02, 0.32, '#f2dc9a', { tex: pathTex(path), emit: 1 })
      // The row of stars is centred on -0.47 for any rarity; five of them run from -0.67 to -0.27.
      for (let i = 0; i < rar; i++) diamond(m, -0.47 + 0.1 * (i - (rar - 1) / 2), -0.2, FRONT, 0.05, LIGHT[rar], { emit: 1 })
    }),
  )
}

export function drawRack(R: R3.Raster, results: readonly WarpResult[], t: number, game?: Game): void {
  R.light({ amb: [0.62, 0.62, 0.7], dir: [-0.2, 0.5, 1], sun: [0.55, 0.55, 0.6] })
  rackCam(R)
  R.clear('#04070f', '#0a1228', '#0e1a38')
  R.stars(90, 9, 0.6, 3 * t)
  R.haze(180, 240, [60, 90, 160], 0.25)
  for (const [i, [x, y]] of rackSlots(results.length).entries()) {
    const result = results[i]
    const age = t - 0.07 * i
    if (age <= 0) continue
    // One factor drives both the offset and the turn, so a plate straightens just as it lands.
    // Starts are 0.07 apart: the tenth sets off at 0.63 and rests at 1.08.
    const away = 1 - eOut(age / 0.45)
    const place = M.of(M.t(x + 4 * away, y - 1.5 * away, 2.5 * away), M.ry(-0.4 * away))
    R.draw(plateMesh(result, game), place)
    if (result.rar < 4) continue
    // The outline uses the plate's own matrix and so flies along with it. Its opacity swings
    // between 0.2 and 0.7, and adding `i` keeps neighbours from pulsing together.
    outline(R, M.of(place, M.t(0, 0, 0.04)), 0.82, 0.49, 2, lightOf(result.rar), 0.45 + 0.25 * Math.sin(4 * t + i))
    const sweep = seg(age, 0.35, 0.8)
    if (sweep > 0 && sweep < 1) {
      R.glow(M.pt(place, lerp(-0.8, 0.8, sweep), 0, 0.1), 0.35, WHITE, { shape: 'star', a: 1 - sweep, depth: false })
    }
  }
}
