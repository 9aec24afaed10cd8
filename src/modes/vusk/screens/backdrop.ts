// The night sky of the hall, in which the looks that were left behind still glint.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { hasPicture, keptPicture } from '../../../art/pixel-art.ts'
import { poly, rect, vgrad } from '../../../art/shapes.ts'
import { hash } from '../../../core/math.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'

const HALL = 'vusk|hall'

function nebulae(c: Context): void {
  for (let k = 0; k < 5; k++) {
    const [x, y, r] = [hash(k, 31, 3) * W, hash(k, 32, 4) * HGT, 90 + 140 * hash(k, 33, 5)]
    const colour = k % 2 ? '122, 200, 255' : '170, 150, 255'
    const glow = c.createRadialGradient(x, y, 0, x, y, r)
    glow.addColorStop(0, `rgba(${colour}, ${k % 2 ? 0.14 : 0.1})`)
    glow.addColorStop(1, `rgba(${colour}, 0)`)
    c.fillStyle = glow
    c.fillRect(x - r, y - r, 2 * r, 2 * r)
  }
}

function starfield(c: Context): void {
  for (let k = 0; k < 200; k++) {
    const light = (0.15 + 0.6 * hash(k, 34, 6)).toFixed(2)
    rect(c, `rgba(220, 240, 255, ${light})`, Math.floor(hash(k, 35, 7) * W), Math.floor(hash(36, k, 8) * HGT), 1, 1)
  }
}

function shards(c: Context): void {
  for (let k = 0; k < 18; k++) {
    const [x, y, r] = [hash(k, 37, 9) * W, hash(k, 38, 10) * HGT, 3 + 9 * hash(k, 39, 11)]
    poly(c, 'rgba(200, 236, 255, 0.1)', [x, y - r, x + 0.5 * r, y, x, y + 1.4 * r, x - 0.5 * r, y])
  }
}

function paintHall(): HTMLCanvasElement {
  const canvas = mkCanvas(W, HGT)
  const c = context2d(canvas)
  vgrad(
    c,
    0,
    HGT,
    [
      [0, '#02030c'],
      [0.6, '#0c1236'],
      [1, '#18214e'],
    ],
    0,
    W,
  )
  nebulae(c)
  starfield(c)
  shards(c)
  for (let y = 0; y < HGT; y += 3) rect(c, 'rgba(0, 0, 0, 0.1)', 0, y, W, 1)
  return canvas
}

export const hallCanvas = (): HTMLCanvasElement => keptPicture(HALL, paintHall)

export function vuskBackdrop(ui: UI, c: Context): void {
  // What else is new on the screen comes with the next frames.
  const sky = hasPicture(HALL) ? hallCanvas() : paintSoon(hallCanvas)
  rect(c, '#02030c', ui.left, 0, ui.vw, HGT)
  if (sky) c.drawImage(sky, 0, 0)
}
