// The sea around the ship-city, seen from above: long swells that run on across all tiles, and at night the same swells as
// pale drifts in the dark. They are computed once for every stretch of it.
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { paintExpanse, STRETCH, swell, type Wave } from '../../lands/expanse.ts'

const { floor } = Math

/** Short ripples between the swells of a stretch. */
const WAVELETS = 26

const SWELLS: readonly Wave[] = [
  [0.045, 0, 0],
  [0.02, 0.11, 0],
  [0.03, 0.03, 0],
]

type Fill = (pixels: Uint32Array, left: number, top: number, tones: Tones) => void

const day: Fill = (pixels, left, top, tones) => {
  const [water, crest, trough] = tones.map(pixelOf)
  swell(left, top, SWELLS, (x, y, height) => {
    const odd = (x + y) % 2 === 1
    pixels[y * STRETCH + x] = height > 1.5 || (height > 1.15 && odd) ? crest : height < -1.7 && odd ? trough : water
  })
  for (let i = 0; i < WAVELETS; i++) {
    const r = (n: number): number => hash(left + i, top + n, 315)
    const [x, y, w] = [floor((STRETCH - 12) * r(1)), floor((STRETCH - 2) * r(2)), 3 + floor(6 * r(3))]
    const start = y * STRETCH + x
    const tone = pixels[start] === water ? (r(4) > 0.5 ? crest : trough) : water
    pixels.fill(tone, start, start + w)
    pixels.fill(tone, start + STRETCH + w, start + STRETCH + w + 2)
  }
}

const night: Fill = (pixels, left, top, [depth, lit, dark]) => {
  const [clear, drift, thick] = [depth, mix(depth, lit, 0.16), mix(depth, lit, 0.3)].map(pixelOf)
  const grain = pixelOf(mix(depth, dark, 0.6))
  swell(left, top, SWELLS, (x, y, height) => {
    const odd = (x + y) % 2 === 1
    const tone = height > 1.9 ? thick : height > 0.9 ? drift : clear
    pixels[y * STRETCH + x] = odd ? tone : height > 1.4 ? drift : height > 0.4 ? clear : grain
  })
}

/** Paints `w` × `h` pixels of the sea whose corner lies at the pixel (x, y) of the map. */
export function paintSea(P: TilePen, tones: Tones, isNight: boolean, x: number, y: number, w: number, h: number): void {
  const fill = isNight ? night : day
  paintExpanse(P, `${tones.join()}${isNight}`, (pixels, left, top) => fill(pixels, left, top, tones), x, y, w, h)
}
