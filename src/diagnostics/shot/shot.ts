// Takes the picture of a report: of the game's canvas, of the desktop's whole screen, or of the page drawn anew.
import type { Context } from '../../art/canvas.ts'
import { blank, copyOf, encode, MAX_BYTES, type Shot, type ShotMethod } from './encode.ts'
import { composeDom } from './page.ts'

export interface BugShotResult extends Shot {
  /** How long it took. */
  ms: number
  error: string
}

/** The desktop that the game may run in can take a picture of the whole screen. */
interface NativeDesktop {
  /** PNG. */
  capture?(): Promise<Uint8Array | ArrayBuffer>
}

const MAX_WIDTH = 1600

const nextFrame = (): Promise<void> => new Promise((resolve) => requestAnimationFrame(() => resolve()))

const told = (error: unknown): string => (error instanceof Error ? error.message : String(error))

async function takeNative(capture: NonNullable<NativeDesktop['capture']>): Promise<HTMLCanvasElement> {
  const picture = await createImageBitmap(new Blob([(await capture()) as BlobPart], { type: 'image/png' }))
  const copy = blank(picture.width, picture.height)
  copy.drawImage(picture, 0, 0)
  picture.close()
  return copy.canvas
}

/** The same picture, no wider than a report needs. */
function reduced(full: HTMLCanvasElement): HTMLCanvasElement {
  if (full.width <= MAX_WIDTH) return full
  const size = [full.width, full.height].map((side) => Math.max(1, Math.round((side * MAX_WIDTH) / full.width)))
  const small: Context = blank(size[0], size[1])
  small.imageSmoothingEnabled = true
  small.drawImage(full, 0, 0, size[0], size[1])
  return small.canvas
}

async function take(canvas?: HTMLCanvasElement): Promise<Pick<BugShotResult, 'full' | 'method' | 'error'>> {
  const done = (method: ShotMethod, full: HTMLCanvasElement) => ({ method, full, error: '' })
  const failed = (method: ShotMethod, error: string) => ({ method, full: null, error })
  if (canvas) {
    try {
      await nextFrame()
      return done('canvas', copyOf(canvas).canvas)
    } catch (error) {
      return failed('canvas', told(error))
    }
  }
  let before = ''
  const { ploxaNative: native } = globalThis as { ploxaNative?: NativeDesktop }
  if (native?.capture) {
    try {
      return done('native', await takeNative(() => native.capture!()))
    } catch (error) {
      before = `native: ${told(error)}; `
    }
  }
  try {
    return done('dom', await composeDom())
  } catch (error) {
    return failed('dom', before + told(error))
  }
}

export const shot = {
  MAX_WIDTH,
  MAX_BYTES,
  encode,

  /** Never fails: what went wrong is told in `error`. */
  async capture({ canvas }: { canvas?: HTMLCanvasElement } = {}): Promise<BugShotResult> {
    const started = performance.now()
    try {
      globalThis.Lumox?.hideCode()
    } catch (error) {
      // The account's code may still be on show.
      return { canvas: null, full: null, scale: 1, method: canvas ? 'canvas' : 'dom', ms: 0, error: told(error) }
    }
    const { full, method, error } = await take(canvas)
    const across = canvas ? canvas.getBoundingClientRect().width || full?.width : innerWidth
    const scale = full && across ? full.width / across : 1
    return { canvas: full && reduced(full), full, scale, method, ms: Math.round(performance.now() - started), error }
  },
}
