// Soft lights that fill most of the title's sky: nebulae, and the shine of the planet's air.
// They change so little from pixel to pixel that four pixels share one value.
import type { Raster, Rgb, Vec3 } from '../../art/raster/r3.ts'
import { hash } from '../../core/math.ts'

export interface SkyLight {
  readonly p: Vec3
  readonly r: number
  readonly col: Rgb
  readonly a: number
  /** Mottled like a cloud. */
  readonly puff?: boolean
}

const ACROSS = 214
const DOWN = 120
/** What a channel can take without running over: the sky itself is dark. */
const MOST = 180

const sums = new Float32Array(ACROSS * DOWN * 3)
let mottles: Float32Array | undefined

/** Adds the lights to a picture of at most 428 × 240 pixels that holds nothing but a dark gradient. */
export function lightSky(R: Raster, lights: readonly SkyLight[]): void {
  mottles ??= Float32Array.from({ length: ACROSS * DOWN }, (_, i) => 0.75 + 0.25 * hash(i % ACROSS, Math.floor(i / ACROSS), 7))
  sums.fill(0)
  for (let i = 0; i < lights.length; i++) {
    const { p, r, col, a, puff } = lights[i]
    const [x, y, depth] = R.view(p)
    const k = R.fl / depth
    if (depth > 0) gather((R.cx + x * k) / 2, (R.cy - y * k) / 2, (r * k) / 2, col, a, puff ? mottles : null)
  }
  spread(R)
}

function gather(cx: number, cy: number, radius: number, [r, g, b]: Rgb, a: number, mottle: Float32Array | null): void {
  const last = Math.min(DOWN - 1, Math.ceil(cy + radius)) | 0
  for (let y = Math.max(0, Math.floor(cy - radius)) | 0; y <= last; y++) {
    const dy = (y + 0.5 - cy) / radius
    const half = radius * Math.sqrt(Math.max(0, 1 - dy * dy))
    const to = Math.min(ACROSS - 1, Math.ceil(cx + half)) | 0
    for (let x = Math.max(0, Math.floor(cx - half)) | 0; x <= to; x++) {
      const dx = (x + 0.5 - cx) / radius
      let k = 1 - dx * dx - dy * dy
      if (k <= 0) continue
      const cell = y * ACROSS + x
      if (mottle) k *= mottle[cell]
      k = k * k * a
      sums[cell * 3] += r * k
      sums[cell * 3 + 1] += g * k
      sums[cell * 3 + 2] += b * k
    }
  }
}

/** Lays every value over its four pixels. A pixel word holds red in its lowest byte. */
function spread({ w, h, words }: Raster): void {
  for (let y = 0; y < h; y++) {
    let cell = (y >> 1) * ACROSS * 3
    for (let k = y * w, end = k + w; k < end; k += 2, cell += 3) {
      const r = Math.min(MOST, sums[cell] + 0.5) | 0
      const g = Math.min(MOST, sums[cell + 1] + 0.5) | 0
      const b = Math.min(MOST, sums[cell + 2] + 0.5) | 0
      const light = r | (g << 8) | (b << 16)
      words[k] += light
      if (k + 1 < end) words[k + 1] += light
    }
  }
}
