// Ponds, their shores, and the bridges over them.
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { type FillStretch, paintExpanse, STRETCH, swell, waveIn } from '../../lands/expanse.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { Four, TownPalette } from '../lands.ts'
import { paintShore } from './shores.ts'

const { floor, max } = Math

/** The stretches after which a pond begins anew. */
const PERIOD = 2

const RIPPLES = [waveIn(PERIOD, 3, 1), waveIn(PERIOD, 1, 8), waveIn(PERIOD, 2, -3, 1)]

const pond =
  ([base, lit, dark]: Four): FillStretch =>
  (pixels, left, top) => {
    const [water, deeper, light] = [base, mix(base, dark, 0.55), lit].map(pixelOf)
    swell(left, top, RIPPLES, (x, y, height) => {
      const odd = (x + y) % 2 === 1
      pixels[y * STRETCH + x] = height < -1.2 || (height < -0.7 && odd) ? deeper : water
    })
    // Short lines of light, two to a tile.
    for (let i = 0; i < 110; i++) {
      const r = (n: number): number => hash(left + i, top + n, 211)
      const start = floor((STRETCH - 1) * r(1)) * STRETCH + floor((STRETCH - 9) * r(2))
      const w = 3 + floor(5 * r(3))
      pixels.fill(light, start, start + w)
      if (r(4) > 0.6) pixels.fill(light, start + STRETCH + w, start + STRETCH + w + 2)
    }
  }

const isWater = (kind: string | undefined): boolean => kind === 'chasm' || kind === 'bridge'

function surface(P: TilePen, { water }: TownPalette, { x, y }: TileEnv): void {
  paintExpanse(P, `pond${water.join()}`, pond(water), 16 * x, 16 * y, 16, 16, PERIOD)
}

/** A bank above, sand on all other sides. */
export function water(P: TilePen, Z: TownPalette, e: TileEnv): void {
  surface(P, Z, e)
  const { x, y, floorAt } = e
  const [water, foam, dark, deep] = Z.water
  const [sand, , wet] = Z.sand
  const [earth, , earthDark] = Z.cliff
  const [grass, , grassDark] = Z.grass
  const isBeach = [-1, 0, 1].some((dx) => [-1, 0, 1].some((dy) => floorAt(dx, dy) === 'floor5'))
  const shore = [isBeach ? sand : grass, sand, sand, wet, foam, water]
  const bank = [grass, grassDark, earth, earth, earth, deep, dark]
  paintShore(
    P,
    x,
    y,
    (dx, dy) => !isWater(floorAt(dx, dy)),
    (distance, isBelow, px) => {
      const band = floor(max(0, distance))
      if (!isBelow || isBeach) return shore[band]
      return band > 1 && band < 5 && (16 * x + px) % 6 === 0 ? earthDark : bank[band]
    },
  )
}

/** Bridges run from land to land, piers along their length. */
function runsDown({ floorAt, bridgeV }: TileEnv): boolean {
  /** How many ends of the run stand on land, and then how long it is. */
  const weigh = (dx: number, dy: number): number => {
    let weight = 0
    for (const way of [-1, 1]) {
      let n = way
      while (floorAt(n * dx, n * dy) === 'bridge') n += way
      weight += Math.abs(n) + (floorAt(n * dx, n * dy) === 'chasm' ? 0 : 100)
    }
    return weight
  }
  const [down, across] = [weigh(0, 1), weigh(1, 0)]
  return down === across ? bridgeV : down > across
}

/** A deck of planks. Rails run where the water begins. */
export function bridge(P: TilePen, Z: TownPalette, e: TileEnv): void {
  surface(P, Z, e)
  const [wood, lit, dark] = Z.wood
  const { floorAt } = e
  const isDown = runsDown(e)
  const along = (at: number, across: number, length: number, width: number, colour: string): void => {
    if (isDown) P(across, at, width, length, colour)
    else P(at, across, length, width, colour)
  }
  const [first, last] = isDown ? [floorAt(-1, 0), floorAt(1, 0)] : [floorAt(0, -1), floorAt(0, 1)]
  const from = first === 'chasm' ? 1 : 0
  const to = last === 'chasm' ? 15 : 16
  along(0, from, 16, to - from, wood)
  for (let at = 0; at < 16; at += 4) {
    along(at, from, 1, to - from, lit)
    along(at + 3, from, 1, to - from, dark)
  }
  if (first !== 'bridge') {
    along(0, from, 16, 2, dark)
    along(0, from, 16, 1, lit)
  }
  if (last !== 'bridge') {
    along(0, to - 2, 16, 2, dark)
    along(0, to - 2, 16, 1, lit)
  }
}
