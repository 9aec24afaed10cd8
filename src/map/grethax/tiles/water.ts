// The sea around the ship-city, seen from above: long swells that run on across all tiles.
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { paintExpanse, STRETCH, swell, type Wave } from '../../lands/expanse.ts'

const SWELLS: readonly Wave[] = [
  [0.045, 0, 0],
  [0.02, 0.11, 0],
  [0.03, 0.03, 0],
]

/** One tile of it. */
export function paintSea(P: TilePen, tones: Tones, x: number, y: number): void {
  const [water, crest, trough] = tones.map(pixelOf)
  const fill = (pixels: Uint32Array, left: number, top: number): void =>
    swell(left, top, SWELLS, (x, y, height) => {
      const odd = (x + y) % 2 === 1
      pixels[y * STRETCH + x] = height > 1.5 || (height > 1.15 && odd) ? crest : height < -1.7 && odd ? trough : water
    })
  paintExpanse(P, `sea${tones.join()}`, fill, 16 * x, 16 * y, 16, 16)
}

/** The same water in larger drops, from the pen's origin on. */
export function paintOpenSea(P: TilePen, tones: Tones, w: number, h: number): void {
  const [water, crest, trough] = tones.map(pixelOf)
  const paint = (pixels: Uint32Array) => (x: number, y: number, height: number) => {
    const at = y * STRETCH + x
    const tone = height > 1.5 ? crest : height < -1.7 ? trough : water
    pixels[at] = pixels[at + 1] = pixels[at + STRETCH] = pixels[at + STRETCH + 1] = tone
  }
  const fill = (pixels: Uint32Array, left: number, top: number): void => swell(left, top, SWELLS, paint(pixels), 2)
  paintExpanse(P, `open sea${tones.join()}`, fill, 0, 0, w, h)
}
