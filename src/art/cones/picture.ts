// The picture of a cone at a size: painted once from its scene, and kept.
import { Cache, canvasCache } from '../../core/cache.ts'
import { type Context, context2d, memoryCanvas } from '../canvas.ts'
import { paintSoon } from '../first-sight.ts'
import { SS } from '../pen.ts'
import { bandsOf, inSteps, Reduction, type Steps } from '../pixel-art.ts'
import { ConeBrush, type ConeScene } from './brush.ts'
import { pixArt, pixOf } from './pix.ts'
import { CONE_SCENES } from './scene-table.ts'

/** About so many pixels are painted across; a wider picture shows them as blocks. */
const GRID_W = 160
/** About so many pixels are painted in one step, which takes at least so many milliseconds. */
const BAND = 2500
const LEAST_COST = 2.5

/** What a card shows without a scene, and until its picture is painted. */
export const BLANK = '#20243a'

type Painting = Steps<HTMLCanvasElement>

const pictures = canvasCache(6)
const begun = new Cache<Painting>(4)
/** By cone: the key of the picture that was last painted in steps. */
const latest = new Map<string, string>()

/** A stored picture that has just been decoded takes over from the scene by having another key. */
const keyOf = (id: string, w: number, h: number): string => `${id}|${w}x${h}${pixOf(id) ? '|stored' : ''}`

const whole = (size: number): number => Math.max(1, Math.round(size))

/** The finished picture, painted now if it has to be. Nobody paints into it. */
export function coneArt(id: string, width: number, height: number): HTMLCanvasElement {
  const [w, h] = [whole(width), whole(height)]
  return pictures.get(keyOf(id, w, h), () => finished(pictureOf(id, w, h, Infinity)))
}

/** Paints a little more of the picture; true when it is there. */
export function coneArtStep(id: string, width: number, height: number): boolean {
  const [w, h] = [whole(width), whole(height)]
  const key = keyOf(id, w, h)
  if (pictures.peek(key)) return true
  const step = begun.get(key, () => pictureOf(id, w, h, BAND)).next()
  if (!step.done) return false
  begun.delete(key)
  pictures.set(key, step.value)
  latest.set(id, key)
  return true
}

/** The finished picture, unless this frame has painted enough: ask again in the next one. */
export function coneArtSoon(id: string, width: number, height: number): HTMLCanvasElement | undefined {
  for (;;) {
    const picture = pictures.peek(keyOf(id, whole(width), whole(height)))
    if (picture) return picture
    if (paintSoon(() => coneArtStep(id, width, height), LEAST_COST) === undefined) return undefined
  }
}

/** The cone's picture in another size, if there is one: it stands in until the wanted one is painted. */
export const standInArt = (id: string): HTMLCanvasElement | undefined => pictures.peek(latest.get(id) ?? '')

export const paintScene = (scene: ConeScene, w: number, h: number): HTMLCanvasElement => finished(layersOf(scene, w, h, Infinity))

function finished(painting: Painting): HTMLCanvasElement {
  for (;;) {
    const step = painting.next()
    if (step.done) return step.value
  }
}

function* pictureOf(id: string, w: number, h: number, band: number): Painting {
  const stored = pixOf(id)
  return stored ? pixArt(stored, w, h) : yield* layersOf(CONE_SCENES[id] ?? ((b) => b.sky([BLANK, BLANK])), w, h, band)
}

/** The back and the front sheet of the last painting. A new canvas costs as much as a small picture. */
let spare: Context[] | undefined

/** Paints the sheets afresh with the rows from `top` on of a picture of w × h; true when the front one was used. */
function paintSheets(scene: ConeScene, sheets: readonly Context[], w: number, h: number, top: number, rows: number): boolean {
  for (const sheet of sheets) {
    const { canvas } = sheet
    if (canvas.width !== w * SS) canvas.width = w * SS
    if (canvas.height !== rows * SS) canvas.height = rows * SS
    sheet.clearRect(0, 0, canvas.width, canvas.height)
    sheet.save()
    sheet.translate(0, -top * SS)
  }
  const brush = new ConeBrush(sheets[0], w * SS, h * SS, sheets[1])
  try {
    scene(brush)
  } catch (thrown) {
    // Only this drops the clips and turns of a scene that was broken off.
    for (const { canvas } of sheets) canvas.width = w * SS
    throw thrown
  }
  for (const sheet of sheets) sheet.restore()
  return brush.used
}

function* layersOf(scene: ConeScene, w: number, h: number, band: number): Painting {
  const block = Math.max(1, Math.round(w / GRID_W))
  const [columns, rows] = [Math.ceil(w / block), Math.ceil(h / block)]
  const bands = bandsOf(columns, rows, band)
  const [back, fore] = [new Reduction(columns, rows), new Reduction(columns, rows)]
  const sheets = spare ?? [0, 1].map(() => context2d(memoryCanvas(0, 0)))
  spare = undefined
  for (const [top, height] of bands) {
    if (top) yield
    const paint = (): boolean => paintSheets(scene, sheets, columns, rows, top, bands[0][1])
    const inFront = band === Infinity ? paint() : yield* inSteps(paint)
    back.read(sheets[0], top, height, 0)
    if (!inFront) continue
    yield
    fore.read(sheets[1], top, height, 0)
  }
  spare = sheets
  back.cover(fore)
  const picture = back.finish(false)
  if (block === 1) return picture

  const canvas = memoryCanvas(w, h)
  const c = context2d(canvas)
  c.imageSmoothingEnabled = false
  c.drawImage(picture, 0, 0, columns * block, rows * block)
  return canvas
}
