// Light and shade on floors: warm by lamps and windows, dim elsewhere, dark along the walls.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { mix, rgb } from '../../art/colours.ts'
import type { Area, TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import { eachTile, type LayerLight, TILE_U, type TileMap } from '../layer.ts'
import type { LandRules } from './kit.ts'

/** Pixels of the shade for each tile. */
const CELLS = 4

/** How far a lamp lights the ground, measured by its glow, and how far below it that ground lies. */
const POOL = 2.1
const BELOW = 14

/** What the shade has to know of the ground. */
interface Lie {
  isWall(x: number, y: number): boolean
  kind(x: number, y: number): string
}

type Lit = Pick<LandRules, 'gloom' | 'night' | 'lit'>

const gloomOf = ({ gloom, night }: Lit): string => gloom ?? (night > 0.5 ? '#a4a2c4' : '#dddff0')

/** A soft round spot; everything in tiles. */
function spot(g: Context, colour: string, x: number, y: number, r: number, a: number): void {
  const channels = rgb(colour).join(', ')
  const [cx, cy, radius] = [CELLS * x, CELLS * y, CELLS * r]
  const fill = g.createRadialGradient(cx, cy, 0, cx, cy, radius)
  for (const [at, part] of [
    [0, 1],
    [0.4, 0.6],
    [1, 0],
  ]) {
    fill.addColorStop(at, `rgba(${channels}, ${part * a})`)
  }
  g.fillStyle = fill
  g.fillRect(cx - radius, cy - radius, 2 * radius, 2 * radius)
}

/** Open tiles by how much wall stands around them; it is smoothed when it is drawn larger. */
function nooks(map: TileMap, ground: Lie): HTMLCanvasElement {
  const canvas = memoryCanvas(map.w, map.h)
  const g = context2d(canvas)
  eachTile(map, (x, y) => {
    if (ground.isWall(x, y)) return
    let walls = 0
    for (let dy = -1; dy <= 1; dy++) for (let dx = -1; dx <= 1; dx++) if (ground.isWall(x + dx, y + dy)) walls += dy < 0 ? 1.4 : 1
    g.fillStyle = `rgba(40, 36, 80, ${Math.min(0.22, 0.042 * walls)})`
    g.fillRect(x, y, 1, 1)
  })
  return canvas
}

/** `lights` and `panes`, the lit windows right above the ground, are read when the first of it is painted. */
export function groundShade(
  map: TileMap,
  Z: Lit,
  ground: Lie,
  lights: readonly LayerLight[],
  panes: readonly (readonly [x: number, y: number])[] = [],
): (P: TilePen, tiles: Area) => void {
  let shade: HTMLCanvasElement | undefined
  const paint = (): HTMLCanvasElement => {
    const canvas = memoryCanvas(CELLS * map.w, CELLS * map.h)
    const g = context2d(canvas)
    g.fillStyle = gloomOf(Z)
    g.fillRect(0, 0, canvas.width, canvas.height)
    // No ground is lit evenly.
    for (let i = 0; i < (map.w * map.h) / 40; i++) {
      const r = (n: number): number => hash(i, n, 205)
      spot(g, i % 2 ? '#ffffff' : '#3c3c78', map.w * r(1), map.h * r(2), 3 + 4 * r(3), 0.16)
    }
    for (const { x, y, r, a, col, if: cond } of lights) {
      if (cond) continue
      spot(g, mix('#ffffff', col, 0.22), x / TILE_U, (y + BELOW) / TILE_U, (POOL * r) / TILE_U, Math.min(1, 0.35 + 1.4 * a))
    }
    for (const [x, y] of panes) spot(g, mix('#ffffff', Z.lit, 0.5), x + 0.5, y + 1.3, 1.6, 0.8)
    g.drawImage(nooks(map, ground), 0, 0, canvas.width, canvas.height)
    return canvas
  }
  return ({ g }, tiles) => {
    shade ??= paint()
    g.save()
    g.beginPath()
    eachTile(
      map,
      (x, y) => {
        if (!ground.isWall(x, y) && ground.kind(x, y) !== 'chasm') g.rect(TILE_U * x, TILE_U * y, TILE_U, TILE_U)
      },
      tiles,
    )
    g.clip()
    g.globalCompositeOperation = 'multiply'
    g.imageSmoothingEnabled = true
    g.drawImage(shade, 0, 0, TILE_U * map.w, TILE_U * map.h)
    g.restore()
  }
}
