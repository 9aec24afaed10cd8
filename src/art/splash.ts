// Stored splash pictures of characters. Until one is decoded, or where there is none, callers draw the painted figure.
import { Cache } from '../core/cache.ts'
import { type Context, context2d, mkCanvas } from './canvas.ts'
import { SPLASH_PIX } from './splash-pictures.ts'

const SIDE_FADE = 0.2
const END_FADE = 0.07

const pictures = new Map<string, HTMLImageElement>()
const faded = new Cache<HTMLCanvasElement>(24)

const keyOf = (kit: string, gender: string): string =>
  kit === 'grobrax' || kit === 'grobrax_p' ? `${kit}-${gender === 'f' ? 'f' : 'm'}` : kit

function load(key: string): HTMLImageElement | undefined {
  const known = pictures.get(key)
  if (known || !SPLASH_PIX[key] || typeof Image === 'undefined') return known
  const image = new Image()
  image.src = SPLASH_PIX[key]
  pictures.set(key, image)
  return image
}

// All are decoded from the start, so that they are ready when a screen needs them.
for (const key of Object.keys(SPLASH_PIX)) load(key)

function picture(kit: string, gender: string): HTMLImageElement | undefined {
  const image = load(keyOf(kit, gender))
  return image?.complete && image.width ? image : undefined
}

/** Keeps what a mask covers: it rises over `margin` from both ends. */
function mask(c: Context, w: number, h: number, margin: number, across: boolean): void {
  const fade = c.createLinearGradient(0, 0, across ? w : 0, across ? 0 : h)
  for (const [at, alpha] of [
    [0, 0],
    [margin, 1],
    [1 - margin, 1],
    [1, 0],
  ])
    fade.addColorStop(at, `rgba(0, 0, 0, ${alpha})`)
  c.globalCompositeOperation = 'destination-in'
  c.fillStyle = fade
  c.fillRect(0, 0, w, h)
}

function fadedCopy(image: HTMLImageElement): HTMLCanvasElement {
  const { width, height } = image
  const canvas = mkCanvas(width, height)
  const c = context2d(canvas)
  c.imageSmoothingEnabled = false
  c.drawImage(image, 0, 0)
  mask(c, width, height, SIDE_FADE, true)
  mask(c, width, height, END_FADE, false)
  return canvas
}

export const hasSplash = (kit: string, gender: string): boolean => picture(kit, gender) !== undefined

/** Draws the picture with soft edges, centred on `cx`; false when there is none. */
export function drawSplash(c: Context, kit: string, gender: string, cx: number, y: number, h: number, alpha: number): boolean {
  const image = picture(kit, gender)
  if (!image) return false
  const w = Math.round((h * image.width) / image.height)
  c.save()
  c.globalAlpha = alpha
  c.imageSmoothingEnabled = false
  c.drawImage(
    faded.get(keyOf(kit, gender), () => fadedCopy(image)),
    Math.round(cx - w / 2),
    y,
    w,
    h,
  )
  c.restore()
  return true
}

/** Fills a card with the middle of the picture; false when there is none. */
export function drawSplashCard(c: Context, kit: string, gender: string, x: number, y: number, w: number, h: number): boolean {
  const image = picture(kit, gender)
  if (!image) return false
  const slice = Math.min(image.width, Math.round((image.height * w) / h))
  c.imageSmoothingEnabled = false
  c.drawImage(image, Math.round((image.width - slice) / 2), 0, slice, image.height, x, y, w, h)
  return true
}

/** The upper part of the picture on a canvas of its own. */
export function splashPortrait(kit: string, gender: string, w: number, h: number): HTMLCanvasElement | undefined {
  const image = picture(kit, gender)
  if (!image) return undefined
  const canvas = mkCanvas(w, h)
  const c = context2d(canvas)
  const slice = Math.round(0.65 * image.width)
  const from = Math.round((image.width - slice) / 2)
  c.imageSmoothingEnabled = false
  c.drawImage(image, from, Math.round(END_FADE * image.height), slice, Math.round((slice * h) / w), 0, 0, w, h)
  return canvas
}
