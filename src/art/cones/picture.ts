// The picture of a cone at a size: painted once from its scene, and kept.
import { Cache, canvasCache } from '../../core/cache.ts'
import { context2d, memoryCanvas } from '../canvas.ts'
import { paintSoon } from '../first-sight.ts'
import { SS } from '../pen.ts'
import { downsample } from '../pixel-art.ts'
import { ConeBrush, type ConeScene } from './brush.ts'
import { CONE_SCENES } from './scene-table.ts'
import { pixArt, pixOf } from './stored.ts'

/** About so many pixels are painted across; a wider picture shows them as blocks. */
const GRID_W = 160
/** Milliseconds that a layer of even a small picture takes. */
const LEAST_COST = 2

/** What a card shows without a scene, and until its picture is painted. */
export const BLANK = '#20243a'

/** Pauses between the layers of a picture, and ends with it. */
type Painting = Generator<void, HTMLCanvasElement>

const pictures = canvasCache(6)
const begun = new Cache<Painting>(4)

/** A stored picture that has just been decoded takes over from the scene by having another key. */
const keyOf = (id: string, w: number, h: number): string => `${id}|${w}x${h}${pixOf(id) ? '|stored' : ''}`

const whole = (size: number): number => Math.max(1, Math.round(size))

/** The finished picture, painted now if it has to be. Nobody paints into it. */
export function coneArt(id: string, width: number, height: number): HTMLCanvasElement {
  const [w, h] = [whole(width), whole(height)]
  return pictures.get(keyOf(id, w, h), () => finished(pictureOf(id, w, h)))
}

/** The same, unless this frame has painted enough: ask again in the next one. A large picture takes a frame for each layer. */
export function coneArtSoon(id: string, width: number, height: number): HTMLCanvasElement | undefined {
  const [w, h] = [whole(width), whole(height)]
  const key = keyOf(id, w, h)
  for (;;) {
    const picture = pictures.peek(key)
    if (picture) return picture
    const step = paintSoon(() => begun.get(key, () => pictureOf(id, w, h)).next(), LEAST_COST)
    if (!step) return undefined
    if (step.done) {
      begun.delete(key)
      pictures.set(key, step.value)
    }
  }
}

export const paintScene = (scene: ConeScene, w: number, h: number): HTMLCanvasElement => finished(layersOf(scene, w, h))

function finished(painting: Painting): HTMLCanvasElement {
  for (;;) {
    const step = painting.next()
    if (step.done) return step.value
  }
}

function* pictureOf(id: string, w: number, h: number): Painting {
  const stored = pixOf(id)
  return stored ? pixArt(stored, w, h) : yield* layersOf(CONE_SCENES[id] ?? ((b) => b.sky([BLANK, BLANK])), w, h)
}

function* layersOf(scene: ConeScene, w: number, h: number): Painting {
  const block = Math.max(1, Math.round(w / GRID_W))
  const [columns, rows] = [Math.ceil(w / block), Math.ceil(h / block)]
  const back = memoryCanvas(columns * SS, rows * SS)
  const fore = memoryCanvas(columns * SS, rows * SS)
  const brush = new ConeBrush(context2d(back), back.width, back.height, context2d(fore))
  scene(brush)

  const canvas = memoryCanvas(w, h)
  const c = context2d(canvas)
  c.imageSmoothingEnabled = false
  for (const layer of brush.used ? [back, fore] : [back]) {
    if (layer === fore) yield
    c.drawImage(downsample(layer, columns, rows, layer === fore), 0, 0, columns * block, rows * block)
  }
  return canvas
}
