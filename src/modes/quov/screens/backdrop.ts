// The simulation that stands behind the mode's screens: a violet sky above a floor of light.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { rect } from '../../../art/shapes.ts'
import { lasting } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'

/** Two widths and two cameras: it never holds more than four. */
const simCache = lasting(() => new Map<string, HTMLCanvasElement>())
const keyOf = (width: number, high: boolean): string => `${width}${high ? '|hi' : ''}`

function nebulae(c: Context, width: number): void {
  for (let i = 0; i < 4; i++) {
    const [x, y] = [hash(i, 3, 11) * width, hash(i, 4, 12) * HGT * 0.6]
    const r = 80 + hash(i, 5, 13) * 140
    const colour = i % 2 ? '200, 144, 255' : '80, 224, 255'
    const glow = c.createRadialGradient(x, y, 0, x, y, r)
    glow.addColorStop(0, `rgba(${colour}, ${i % 2 ? 0.16 : 0.12})`)
    glow.addColorStop(1, `rgba(${colour}, 0)`)
    c.fillStyle = glow
    c.fillRect(x - r, y - r, 2 * r, 2 * r)
  }
}

function starfield(c: Context, width: number): void {
  for (let i = 0; i < 240; i++) {
    c.fillStyle = `rgba(230, 220, 255, ${(0.15 + 0.7 * hash(i, 7, 14)).toFixed(2)})`
    const [x, y] = [Math.floor(hash(i, 8, 15) * width), Math.floor(hash(9, i, 16) * HGT * 0.8)]
    c.fillRect(x, y, hash(i, 10, 17) > 0.97 ? 2 : 1, 1)
  }
}

function floor(c: Context, width: number, high: boolean): void {
  const [horizon, lines, bend, apart] = high ? [188, 12, 1.55, 18] : [330, 9, 1.8, 14]
  c.strokeStyle = 'rgba(80, 224, 255, 0.13)'
  c.lineWidth = 1
  const line = (x0: number, y0: number, x1: number, y1: number): void => {
    c.beginPath()
    c.moveTo(x0, y0)
    c.lineTo(x1, y1)
    c.stroke()
  }
  for (let k = 0; k < lines; k++) {
    const y = Math.round(horizon + (k / (lines - 1)) ** bend * (HGT - horizon)) + 0.5
    line(0, y, width, y)
  }
  for (let i = -14; i <= 14; i++) line(width / 2 + i * apart, horizon, width / 2 + i * 90, HGT)
}

/** The backdrop for a width of the stage, seen from the normal or from a high camera. */
export function simCanvas(width = W, high = false): HTMLCanvasElement {
  const key = keyOf(width, high)
  const kept = simCache().get(key)
  if (kept) return kept
  const canvas = mkCanvas(width, HGT)
  const c = context2d(canvas)
  const sky = c.createLinearGradient(0, 0, 0, HGT)
  sky.addColorStop(0, '#04020a')
  sky.addColorStop(0.55, '#130a2c')
  sky.addColorStop(1, '#251450')
  c.fillStyle = sky
  c.fillRect(0, 0, width, HGT)
  nebulae(c, width)
  starfield(c, width)
  floor(c, width, high)
  c.fillStyle = 'rgba(0, 0, 0, 0.12)'
  for (let y = 0; y < HGT; y += 3) c.fillRect(0, y, width, 1)
  simCache().set(key, canvas)
  return canvas
}

export function quovBackdrop(ui: UI, c: Context, hiCam = false): void {
  // What else is new on the screen comes with the next frames.
  const sky = simCache().get(keyOf(ui.vw, hiCam)) ?? paintSoon(() => simCanvas(ui.vw, hiCam))
  if (sky) c.drawImage(sky, ui.left, 0)
  else rect(c, '#130a2c', ui.left, 0, ui.vw, HGT)
}
