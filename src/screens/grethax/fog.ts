// Fog that drifts over a map, and the columns of smoke and fire that feed it.
import { type Context, context2d, mkCanvas, TS } from '../../art/canvas.ts'
import { lasting } from '../../core/cache.ts'
import { HGT } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { grethaxFogLevel } from '../../world/other-worlds/grethax/field.ts'
import type { FogDef } from '../../world/other-worlds/grethax/types.ts'

const SHEET = { w: 160, h: 120 }
/** Stage pixels for one of the sheet. */
const GRAIN = 4

/** Thresholds of a 4×4 ordered dither. */
const BAYER = [
  [0, 8, 2, 10],
  [12, 4, 14, 6],
  [3, 11, 1, 9],
  [15, 7, 13, 5],
].map((row) => row.map((value) => value / 16))

/** Two layers: their drift in pixels a second, and their share of the fog. */
const LAYERS = [
  [9, 3, 0.62],
  [-6, 5, 0.38],
] as const

function paintSheet(): HTMLCanvasElement {
  const { w, h } = SHEET
  const sheet = mkCanvas(w, h)
  const c = context2d(sheet)
  const image = c.createImageData(w, h)
  for (let y = 0; y < h; y++) {
    const v = (y / h) * 2 * Math.PI
    for (let x = 0; x < w; x++) {
      const u = (x / w) * 2 * Math.PI
      const n = Math.sin(2 * u + 1.6 * Math.sin(v)) + Math.sin(3 * v + 1.2 * Math.sin(2 * u)) + 0.8 * Math.sin(u + 2 * v)
      const a = Math.floor(Math.max(0, (n + 1.4) / 3.6) * 4 + BAYER[y % 4][x % 4]) / 4
      if (a > 0) image.data.set([112, 214, 150, Math.round(255 * Math.min(0.9, a))], 4 * (y * w + x))
    }
  }
  c.putImageData(image, 0, 0)
  return sheet
}

const fogSheet = lasting(paintSheet)

const around = (value: number, size: number): number => ((value % size) + size) % size

export function grethaxDrawFog(ui: UI, c: Context, { smoke = [], fire }: FogDef, cx: number, cy: number): void {
  const game = ui.game!
  const level = grethaxFogLevel(game)
  if (level > 0) {
    const [w, h] = [SHEET.w * GRAIN, SHEET.h * GRAIN]
    const sheet = fogSheet()
    c.save()
    c.imageSmoothingEnabled = false
    for (const [vx, vy, weight] of LAYERS) {
      c.globalAlpha = Math.min(1, level * weight)
      const ox = Math.round(around(ui.t * vx + cx * 0.5, w))
      const oy = Math.round(around(ui.t * vy + cy * 0.5, h))
      for (let x = -ox - (ui.left < -ox ? w : 0); x < ui.right; x += w) {
        for (let y = -oy; y < HGT; y += h) c.drawImage(sheet, x, y, w, h)
      }
    }
    c.restore()
  }
  for (const [x, y, flag] of smoke) {
    if (!game.state.flags[flag]) grethaxColumn(ui, c, x * TS - cx + 16, y * TS - cy, drawPuff, 8)
  }
  if (fire) grethaxColumn(ui, c, fire[0] * TS - cx + 16, fire[1] * TS - cy, drawFlame, 12)
}

/** A column over a place, unless it is out of sight. */
function grethaxColumn(ui: UI, c: Context, x: number, y: number, draw: Puff, count: number): void {
  if (x < ui.left - 60 || x > ui.right + 60 || y < -40 || y > HGT + 160) return
  c.save()
  for (let i = 0; i < count; i++) draw(c, x, y, ui.t, i, count)
  c.restore()
}

type Puff = (c: Context, x: number, y: number, t: number, i: number, count: number) => void

const drawPuff: Puff = (c, x, y, t, i, count) => {
  const k = (t * 0.35 + i / count) % 1
  const size = Math.round(8 + 20 * k)
  c.globalAlpha = 0.5 * (1 - k)
  c.fillStyle = i % 2 ? '#c8ffd8' : '#70d696'
  const middle = x + Math.sin(t + 2 * i) * (4 + 14 * k)
  c.fillRect(Math.round(middle - size / 2), Math.round(y - 120 * k), size, Math.round(0.7 * size))
}

const drawFlame: Puff = (c, x, y, t, i, count) => {
  const k = (t * 0.9 + i / count) % 1
  const w = Math.round(22 * (1 - k) + 6)
  c.globalAlpha = 0.85 * (1 - 0.8 * k)
  c.fillStyle = k < 0.3 ? '#fff4b8' : k < 0.6 ? '#ffd060' : '#ff8a30'
  c.fillRect(Math.round(x + Math.sin(3 * t + 1.7 * i) * 16 * k - w / 2), Math.round(y - 150 * k), w, 10)
}
