// Ponds, their shores, and the bridges over them.
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { CORNERS, corner, reach } from '../../lands/edges.ts'
import { type FillStretch, paintExpanse, STRETCH, swell, type Wave } from '../../lands/expanse.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { Four, TownPalette } from '../lands.ts'

const { floor } = Math

const RIPPLES: readonly Wave[] = [
  [0.07, 0.02, 0],
  [0.03, 0.19, 0],
  [0.05, -0.08, 1],
]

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
  paintExpanse(P, `pond${water.join()}`, pond(water), 16 * x, 16 * y, 16, 16)
}

/** A bank above, sand on all other sides. */
export function water(P: TilePen, Z: TownPalette, e: TileEnv): void {
  surface(P, Z, e)
  const { x, y, floorAt } = e
  const [, foam, dark, deep] = Z.water
  const [sand, , wet] = Z.sand
  const [earth, , earthDark] = Z.cliff
  const isShore = (dx: number, dy: number): boolean => !isWater(floorAt(dx, dy))
  const [u, d, l, r] = [isShore(0, -1), isShore(0, 1), isShore(-1, 0), isShore(1, 0)]
  const beach = floorAt(0, -1) === 'floor5'
  for (let i = 0; i < 16 && (u || d || l || r); i++) {
    const [across, down] = [16 * x + i, 16 * y + i]
    if (l) {
      const w = 1 + reach(down, x + 0.5)
      P(0, i, w, 1, sand)
      P(w, i, 1, 1, wet)
      P(w + 1, i, 1, 1, foam)
    }
    if (r) {
      const w = 1 + reach(down, x + 1.5)
      P(16 - w, i, w, 1, sand)
      P(15 - w, i, 1, 1, wet)
      P(14 - w, i, 1, 1, foam)
    }
    if (d) {
      const h = 1 + reach(across, y + 1)
      P(i, 16 - h, 1, h, sand)
      P(i, 15 - h, 1, 1, foam)
    }
    if (u && beach) {
      const h = 1 + reach(across, y)
      P(i, 0, 1, h, sand)
      P(i, h, 1, 1, wet)
      P(i, h + 1, 1, 1, foam)
    } else if (u) {
      const h = reach(across, y) >> 1
      P(i, 0, 1, 1 + h, Z.grass[0])
      P(i, 1 + h, 1, 1, Z.grass[2])
      P(i, 2 + h, 1, 3, i % 5 ? earth : earthDark)
      P(i, 5 + h, 1, 1, deep)
      P(i, 6 + h, 1, 1, dark)
    }
  }
  for (const [dx, dy] of CORNERS) {
    if (!(dx < 0 ? l : r) || !(dy < 0 ? u : d)) continue
    const isBank = dy < 0 && !beach
    corner(dx, dy, isBank ? 5 : 4, (cx, cy, w) => P(cx, cy, w, 1, isBank ? deep : foam))
    corner(dx, dy, 3, (cx, cy, w) => P(cx, cy, w, 1, isBank ? earth : sand))
    if (isBank) corner(dx, dy, 0, (cx, cy, w) => P(cx, cy, w, 1, Z.grass[0]))
  }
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
  const from = first === 'bridge' ? 0 : 1
  const to = last === 'bridge' ? 16 : 15
  along(0, from, 16, to - from, wood)
  for (let at = 0; at < 16; at += 4) {
    along(at, from, 1, to - from, lit)
    along(at + 3, from, 1, to - from, dark)
  }
  if (from) {
    along(0, 1, 16, 2, dark)
    along(0, 1, 16, 1, lit)
  }
  if (to < 16) {
    along(0, 13, 16, 2, dark)
    along(0, 13, 16, 1, lit)
  }
}
