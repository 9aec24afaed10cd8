// The picture files of a report: what is hidden is black, marks are drawn on a second copy, and one window may be cut out.
import { type Context, context2d } from '../../art/canvas.ts'

export type ShotMethod = 'canvas' | 'native' | 'dom'

export interface Box {
  x: number
  y: number
  w: number
  h: number
}

export interface Shot {
  /** The picture that is worked on, and the one as it was taken. */
  canvas: HTMLCanvasElement | null
  full: HTMLCanvasElement | null
  /** Pixels of the full picture for each of the page. */
  scale: number
  method: ShotMethod
}

export interface EncodeOptions {
  /** Both in pixels of the working picture. */
  hides?: readonly Box[]
  marks?: readonly Box[]
  /** What is cut out, in pixels of the page. */
  focus?: Box
}

export interface EncodedShot {
  files: Record<string, Blob>
  attach: {
    shot: string
    marked: string | null
    window: string | null
    marks: Box[]
    hidden: number
    size: [width: number, height: number]
    method: ShotMethod
  }
}

export const MAX_BYTES = 1.5 * 1024 * 1024
const JPEG_QUALITY = 0.88
/** A cut smaller than this shows nothing. */
const LEAST_CUT = 32
const MARK = { colour: '#ff0000', width: 3 }

/** A canvas of its own kind: what the game's canvases do to texts has no place here. */
export function blank(width: number, height: number): Context {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  return context2d(canvas)
}

export function copyOf(picture: HTMLCanvasElement): Context {
  const copy = blank(picture.width, picture.height)
  copy.drawImage(picture, 0, 0)
  return copy
}

export function cleanRects(list: readonly Box[], { width, height }: HTMLCanvasElement): Box[] {
  return list
    .map(({ x, y, w, h }) => ({
      x: Math.max(0, Math.round(x)),
      y: Math.max(0, Math.round(y)),
      w: Math.round(Math.min(w, width - Math.max(0, x))),
      h: Math.round(Math.min(h, height - Math.max(0, y))),
    }))
    .filter(({ w, h }) => w > 0 && h > 0)
}

const encoded = (canvas: HTMLCanvasElement, type: string, quality?: number): Promise<Blob> =>
  new Promise((resolve, reject) => {
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('encode failed'))), type, quality)
  })

/** PNG as long as that is small enough. */
async function smallest(canvas: HTMLCanvasElement, name: string): Promise<[name: string, file: Blob]> {
  const png = await encoded(canvas, 'image/png')
  if (png.size <= MAX_BYTES) return [`${name}.png`, png]
  return [`${name}.jpg`, await encoded(canvas, 'image/jpeg', JPEG_QUALITY)]
}

function drawMarks(c: Context, marks: readonly Box[]): void {
  c.strokeStyle = MARK.colour
  c.lineWidth = MARK.width
  const inset = MARK.width / 2
  for (const { x, y, w, h } of marks) {
    c.strokeRect(x + inset, y + inset, Math.max(1, w - MARK.width), Math.max(1, h - MARK.width))
  }
}

/** The window in full sharpness, when the working picture has lost some of it. */
function focusCrop({ canvas, full, scale }: Shot, hides: readonly Box[], focus?: Box): HTMLCanvasElement | null {
  if (!focus || !canvas || !full || full.width <= canvas.width) return null
  const [x, y] = [focus.x, focus.y].map((at) => Math.max(0, Math.round(at * scale)))
  const w = Math.min(full.width - x, Math.round(focus.w * scale))
  const h = Math.min(full.height - y, Math.round(focus.h * scale))
  if (w < LEAST_CUT || h < LEAST_CUT) return null
  const cut = blank(w, h)
  cut.drawImage(full, -x, -y)
  const grown = full.width / canvas.width
  cut.fillStyle = '#000000'
  for (const hide of hides) cut.fillRect(hide.x * grown - x, hide.y * grown - y, hide.w * grown, hide.h * grown)
  return cut.canvas
}

export async function encode(shot: Shot, options: EncodeOptions = {}): Promise<EncodedShot> {
  const { canvas, method } = shot
  if (!canvas) throw new Error('encode failed')
  const hides = cleanRects(options.hides ?? [], canvas)
  const marks = cleanRects(options.marks ?? [], canvas)
  const base = copyOf(canvas)
  base.fillStyle = '#000000'
  for (const { x, y, w, h } of hides) base.fillRect(x, y, w, h)

  const files: Record<string, Blob> = {}
  const add = async (picture: HTMLCanvasElement, name: string): Promise<string> => {
    const [full, file] = await smallest(picture, name)
    files[full] = file
    return full
  }
  const main = await add(base.canvas, 'shot')
  let marked: string | null = null
  if (marks.length) {
    const copy = copyOf(base.canvas)
    drawMarks(copy, marks)
    marked = await add(copy.canvas, 'shot-marked')
  }
  const cut = focusCrop(shot, hides, options.focus)
  const window = cut && (await add(cut, 'shot-window'))
  const size: [number, number] = [canvas.width, canvas.height]
  return { files, attach: { shot: main, marked, window, marks, hidden: hides.length, size, method } }
}
