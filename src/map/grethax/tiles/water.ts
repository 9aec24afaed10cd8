// The sea around the ship-city, seen from above: long swells that run on across all tiles, and at night the same swells as
// pale drifts in the dark. They are computed once for every stretch of it.
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { paintExpanse, STRETCH, swell, type Wave, waveIn } from '../../lands/expanse.ts'

const { PI, floor, max, min, round, sin } = Math

/** After so many stretches everything begins anew. */
const PERIOD = 4

const SWELLS: readonly Wave[] = [waveIn(PERIOD, 4, 0), waveIn(PERIOD, 2, 9), waveIn(PERIOD, 2, 3)]

/** The bottom is uneven. */
const DEPTHS: readonly Wave[] = [waveIn(PERIOD, 3, 1), waveIn(PERIOD, -1, 3, 1), waveIn(PERIOD, 5, -4, 2)]

type Fill = (pixels: Uint32Array, left: number, top: number, tones: Tones) => void

/** By day the air is blue all the way down. */
const day: Fill = (pixels, left, top, [air, , deep]) => {
  const [near, far] = [air, mix(air, deep, 0.3)].map(pixelOf)
  swell(left, top, DEPTHS, (x, y, height) => {
    pixels[y * STRETCH + x] = height + ((x + y) % 2 ? 0.3 : -0.3) > 0 ? near : far
  })
}

/** The drifts of clouds, and their ragged edges. */
const CLOUDS: readonly Wave[] = [waveIn(PERIOD, 2, 3), waveIn(PERIOD, -1, 5, 2), waveIn(PERIOD, 4, 1, 4)]
const SHREDS: readonly Wave[] = [waveIn(PERIOD, 13, 8), waveIn(PERIOD, -9, 17, 1), waveIn(PERIOD, 21, -11, 3)]

/** How much each layer of a cloud hides of what is under it. */
const VEILS = [0, 0.16, 0.3, 0.44, 0.56]

/** Thin clouds over whatever is there: the city shows through them. */
function clouds(pixels: Uint32Array, left: number, top: number, white: string): void {
  const shreds = new Float32Array(STRETCH * STRETCH)
  swell(left, top, SHREDS, (x, y, height) => {
    shreds[y * STRETCH + x] = height
  })
  const cloud = pixelOf(white)
  swell(left, top, CLOUDS, (x, y, height) => {
    const at = y * STRETCH + x
    const thick = 2.6 * (height + 0.22 * shreds[at] - 0.45) + ((x + y) % 2 ? 0.25 : -0.25)
    if (thick < 1) return
    const share = VEILS[min(VEILS.length - 1, floor(thick))]
    let mixed = 0xff000000
    for (const shift of [0, 8, 16]) {
      const under = (pixels[at] >> shift) & 255
      mixed |= round(under + (((cloud >> shift) & 255) - under) * share) << shift
    }
    pixels[at] = mixed
  })
}

/** Real water: crests that run on from stretch to stretch, darker where it is deep, with the light of the sky on it. */
const basin: Fill = (pixels, left, top, [water, crest, deep]) => {
  const tones = [mix(water, deep, 0.55), mix(water, deep, 0.25), water, mix(water, crest, 0.14)].map(pixelOf)
  const [line, glint] = [mix(water, crest, 0.5), mix(crest, '#ffffff', 0.5)].map(pixelOf)
  swell(left, top, DEPTHS, (x, y, height) => {
    const at = height + ((x + y) % 2 ? 0.12 : -0.12)
    pixels[y * STRETCH + x] = tones[at < -0.9 ? 0 : at < -0.1 ? 1 : at < 1.1 ? 2 : 3]
  })
  // So many lengths of a crest lie in a period.
  const turn = (lengths: number, at: number): number => (2 * PI * lengths * at) / (PERIOD * STRETCH)
  for (let row = -1; row <= STRETCH / 8; row++) {
    const down = top + 8 * row
    for (let x = 0; x < STRETCH; x++) {
      const at = left + x
      const short = sin(turn(9, at) + turn(17, down))
      const height = sin(turn(2, at) + turn(23, down)) + 0.5 * short
      if (height < 0.62) continue
      const y = 8 * row + 4 + round(2.4 * sin(turn(6, at) + turn(10, down)) + short)
      if (y >= 0 && y < STRETCH) pixels[y * STRETCH + x] = height > 1.3 ? glint : line
    }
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

/** Rows of houses: so many on a stretch. */
const STREETS = 5
/** Whoever is awake below sits by a warm light, whatever shines above. */
const [AWAKE, LANE] = ['#ffc46a', '#c87a4a']
/** Their roofs by day. */
const SLATE = '#24406e'

/** The lower decks, far below in the haze: streets of curved roofs, and at night a lamp here and there. */
function town(pixels: Uint32Array, left: number, top: number, [depth, lit, dark]: Tones, isNight: boolean): void {
  const [ridge, roof, eaves, front, lane] = (
    isNight
      ? [0.62, 0.4, 0.52, 0.2, 0.1].map((share) => mix(depth, lit, share))
      : [mix(depth, lit, 0.3), mix(dark, SLATE, 0.12), mix(dark, SLATE, 0.28), mix(depth, lit, 0.34), mix(depth, dark, 0.5)]
  ).map(pixelOf)
  const [window, faint, lantern] = isNight
    ? [0.85, 0.45, 0.6].map((share, i) => pixelOf(mix(depth, i < 2 ? AWAKE : LANE, share)))
    : [roof, roof, lane]
  const fill = (x: number, y: number, w: number, h: number, tone: number): void => {
    for (let row = max(0, y); row < min(STRETCH, y + h); row++) {
      pixels.fill(tone, row * STRETCH + max(0, x), row * STRETCH + min(STRETCH, x + w))
    }
  }
  const room = floor(STRETCH / STREETS)
  for (let street = 0; street < STREETS; street++) {
    const y = street * room + 1
    // The decks have gaps, through which one sees the night again.
    const isOpen = (x: number): boolean => hash((left + x) >> 6, (top + y) >> 6, 319) < 0.26
    for (let x = 0; x < STRETCH; x += 4) if (!isOpen(x)) fill(x, y + 19, 4, 4, lane)
    let x = 1 + floor(8 * hash(left, top + street, 317))
    for (let i = 0; x < STRETCH - 18; i++) {
      const r = (n: number): number => hash(left + 9 * i + n, top + street, 318)
      const [w, h] = [min(STRETCH - 2 - x, 17 + floor(16 * r(1))), 7 + floor(4 * r(2))]
      const up = 11 - h
      if (!isOpen(x) && r(4) > 0.1) {
        fill(x + 2, y + up + h, w - 4, 8, front)
        fill(x + 1, y + up, w - 2, h, roof)
        for (let at = 4; at < w - 3; at += 4) fill(x + at, y + up + 2, 1, h - 3, front)
        fill(x + 3, y + up, w - 6, 1, ridge)
        fill(x - 1, y + up + h - 1, w + 2, 1, eaves)
        fill(x - 2, y + up + h - 2, 2, 1, eaves)
        fill(x + w, y + up + h - 2, 2, 1, eaves)
        for (let at = 4; at < w - 5; at += 4)
          if (r(at + 5) > 0.55) fill(x + at, y + up + h + 2, 2, 3, r(at + 6) > 0.5 ? window : faint)
      }
      x += w + 3 + floor(4 * r(6))
      if (!isOpen(x) && r(7) > 0.4) fill(x - 3, y + 18, 1, 2, lantern)
    }
  }
}

/**
 * Paints `w` × `h` pixels of the sea whose corner lies at the pixel (x, y) of the map. Where it is air, the lower decks are
 * seen in it.
 */
export function paintSea(
  P: TilePen,
  tones: Tones,
  isNight: boolean,
  isAir: boolean,
  x: number,
  y: number,
  w: number,
  h: number,
): void {
  const fill = isNight ? night : isAir ? day : basin
  const paint = (pixels: Uint32Array, left: number, top: number): void => {
    fill(pixels, left, top, tones)
    if (isAir) town(pixels, left, top, tones, isNight)
    if (isAir && !isNight) clouds(pixels, left, top, tones[1])
  }
  paintExpanse(P, `${tones.join()}${isNight}${isAir}`, paint, x, y, w, h, PERIOD)
}
