// Light and shade on floors: warm by lamps and windows, dim elsewhere, dark along the walls.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { mix, rgb } from '../../art/colours.ts'
import type { Area, TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import { eachTile, type LayerLight, TILE_U, type TileMap } from '../layer.ts'
import type { LandRules } from './kit.ts'

/** The light is known at so many places along each side of a tile, and runs smoothly between them. */
const CELLS = 2
const CELL_U = TILE_U / CELLS

/** How far a lamp lights the ground, measured by its glow, and how far below it that ground lies. */
const POOL = 2.1
const BELOW = 14

/** What the shade has to know of the ground. */
interface Lie {
  isWall(x: number, y: number): boolean
  kind(x: number, y: number): string
}

type Lit = Pick<LandRules, 'gloom' | 'night' | 'lit' | 'inside'>

/** By what the faces of walls are multiplied in rooms: their lower half, and what is above it. */
const [LOW_WALL, HIGH_WALL] = [0xffd4bcb8, 0xffc0a49e]
const BARE = 0xffffffff

const { ceil, floor, max, min } = Math

const gloomOf = ({ gloom, night }: Lit): string => gloom ?? (night > 0.5 ? '#a4a2c4' : '#dddff0')

/** The colours by which the ground is multiplied: red, green and blue of every cell. */
class Light {
  readonly w: number
  readonly h: number
  readonly cells: Float32Array
  constructor(map: TileMap, colour: string) {
    this.w = CELLS * map.w
    this.h = CELLS * map.h
    this.cells = new Float32Array(3 * this.w * this.h)
    const channels = rgb(colour)
    for (let i = 0; i < this.cells.length; i++) this.cells[i] = channels[i % 3]
  }

  private blend(x: number, y: number, channels: readonly number[], a: number): void {
    const at = 3 * (y * this.w + x)
    for (let i = 0; i < 3; i++) this.cells[at + i] += (channels[i] - this.cells[at + i]) * a
  }

  /** A soft round spot; everything in tiles. */
  spot(colour: string, x: number, y: number, r: number, a: number): void {
    const channels = rgb(colour)
    const [cx, cy, radius] = [CELLS * x - 0.5, CELLS * y - 0.5, CELLS * r]
    for (let row = max(0, ceil(cy - radius)); row <= min(this.h - 1, cy + radius); row++) {
      for (let column = max(0, ceil(cx - radius)); column <= min(this.w - 1, cx + radius); column++) {
        const away = Math.hypot(column - cx, row - cy) / radius
        if (away < 1) this.blend(column, row, channels, a * (away < 0.4 ? 1 - away : 1 - away - 0.25 * (1 - away) * (away - 0.4)))
      }
    }
  }

  /** Open ground is the darker the more wall stands around it. */
  nooks(map: TileMap, ground: Lie): void {
    const shade = rgb('#282450')
    eachTile(map, (x, y) => {
      if (ground.isWall(x, y)) return
      for (let i = 0; i < CELLS ** 2; i++) {
        const [dx, dy] = [i % CELLS ? 1 : -1, i < CELLS ? -1 : 1]
        const beside = (ax: number, ay: number): number => +ground.isWall(x + ax, y + ay)
        const walls =
          beside(dx, 0) + beside(0, dy) * (dy < 0 ? 1.5 : 1) + 0.6 * beside(dx, dy) + 0.4 * (beside(-dx, 0) + beside(0, -dy))
        if (walls) this.blend(CELLS * x + (i % CELLS), CELLS * y + floor(i / CELLS), shade, min(0.24, 0.1 * walls))
      }
    })
  }

  /** The pixels of some tiles. `cover` tells the one colour of a tile that the light doesn't reach. */
  pixels([x0, y0, x1, y1]: Area, cover: (x: number, y: number) => number | undefined): ImageData {
    const { cells } = this
    const [w, h, stride] = [TILE_U * (x1 - x0), TILE_U * (y1 - y0), 3 * this.w]
    const pixels = new Uint32Array(w * h)
    const place = (at: number, size: number): number => min(size - 1, max(0, (at + 0.5) / CELL_U - 0.5))
    const [lefts, shares] = [new Int32Array(w), new Float32Array(w)]
    for (let x = 0; x < w; x++) {
      const at = place(TILE_U * x0 + x, this.w)
      // The last column has none on its right.
      lefts[x] = 3 * min(this.w - 2, floor(at))
      shares[x] = at - lefts[x] / 3
    }
    const line = new Float32Array(stride)
    let covers: (number | undefined)[] = []
    for (let y = 0; y < h; y++) {
      const at = place(TILE_U * y0 + y, this.h)
      const above = min(this.h - 2, floor(at))
      const [from, k] = [above * stride, at - above]
      for (let i = lefts[0]; i < lefts[w - 1] + 6; i++)
        line[i] = cells[from + i] + (cells[from + stride + i] - cells[from + i]) * k
      if (y % TILE_U === 0) covers = Array.from({ length: x1 - x0 }, (_, x) => cover(x0 + x, y0 + y / TILE_U))
      for (let tile = 0; tile < w; tile += TILE_U) {
        const colour = covers[tile / TILE_U]
        if (colour !== undefined) {
          pixels.fill(colour, y * w + tile, y * w + tile + TILE_U)
          continue
        }
        for (let x = tile; x < tile + TILE_U; x++) {
          const i = lefts[x]
          const t = shares[x]
          const red = line[i] + (line[i + 3] - line[i]) * t
          const green = line[i + 1] + (line[i + 4] - line[i + 1]) * t
          const blue = line[i + 2] + (line[i + 5] - line[i + 2]) * t
          pixels[y * w + x] = 0xff000000 | (blue << 16) | (green << 8) | red
        }
      }
    }
    return new ImageData(new Uint8ClampedArray(pixels.buffer), w, h)
  }
}

let sheet: HTMLCanvasElement | undefined

/** Multiplies the canvas by these pixels, from (x, y) on. */
function multiply(g: Context, pixels: ImageData, x: number, y: number): void {
  const { width: w, height: h } = pixels
  if (!sheet || sheet.width < w || sheet.height < h) sheet = memoryCanvas(max(w, sheet?.width ?? 0), max(h, sheet?.height ?? 0))
  context2d(sheet).putImageData(pixels, 0, 0)
  g.save()
  g.globalCompositeOperation = 'multiply'
  g.drawImage(sheet, 0, 0, w, h, x, y, w, h)
  g.restore()
}

/** `lights` and `panes`, the lit windows right above the ground, are read when the first of it is painted. */
export function groundShade(
  map: TileMap,
  Z: Lit,
  ground: Lie,
  lights: readonly LayerLight[],
  panes: readonly (readonly [x: number, y: number])[] = [],
): (P: TilePen, tiles: Area) => void {
  const lit = (): Light => {
    const light = new Light(map, gloomOf(Z))
    // No ground is lit evenly.
    for (let i = 0; i < (map.w * map.h) / 40; i++) {
      const r = (n: number): number => hash(i, n, 205)
      light.spot(i % 2 ? '#ffffff' : '#3c3c78', map.w * r(1), map.h * r(2), 3 + 4 * r(3), 0.14)
    }
    for (const { x, y, r, a, col, if: cond } of lights) {
      if (cond) continue
      light.spot(mix('#ffffff', col, 0.22), x / TILE_U, (y + BELOW) / TILE_U, (POOL * r) / TILE_U, min(1, 0.35 + 1.4 * a))
    }
    for (const [x, y] of panes) light.spot(mix('#ffffff', Z.lit, 0.5), x + 0.5, y + 1.3, 1.6, 0.8)
    light.nooks(map, ground)
    return light
  }
  let light: Light | undefined
  return ({ g }, [x0, y0, x1, y1]) => {
    light ??= lit()
    const tiles = [max(0, x0), max(0, y0), min(map.w, x1), min(map.h, y1)] as const
    const pixels = light.pixels(tiles, (x, y) => {
      if (!ground.isWall(x, y)) return ground.kind(x, y) === 'chasm' ? BARE : undefined
      if (!Z.inside) return BARE
      return ground.isWall(x, y + 1) ? HIGH_WALL : LOW_WALL
    })
    multiply(g, pixels, TILE_U * tiles[0], TILE_U * tiles[1])
  }
}
