// Light effects painted straight into the pixels of a 3-D scene: soft spots, stars, shafts, haze, and the last dither.
import { clamp, hash } from '../../core/math.ts'
import type { Target } from './fill.ts'
import type { Rgb } from './texture.ts'

export type SpotShape = 'glow' | 'star' | 'ring' | 'disc' | 'puff'

/** The ordered 4 × 4 pattern of the dither, row by row. */
export const BAYER = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5]

/** What each byte becomes at each place of the pattern: `(place << 8) + byte`. `top` stands for everything above 255. */
export function ditherTable(top: number): Uint8Array {
  const table = new Uint8Array(16 * 256)
  for (let place = 0; place < 16; place++) {
    for (let byte = 0; byte < 256; byte++) {
      const value = byte + BAYER[place] * 0.5 - 4
      table[place * 256 + byte] = value < 0 ? 0 : value >= 256 ? top : Math.floor(value / 8) * 8
    }
  }
  return table
}

/** Reduces every channel to steps of 8 and makes every pixel opaque. */
export function ditherPixels(px: Uint8ClampedArray, w: number, h: number, table: Uint8Array): void {
  // A whole pixel at a time, red in its lowest byte.
  const pixels = new Int32Array(px.buffer, px.byteOffset, w * h)
  let at = 0
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++, at++) {
      const place = (((y & 3) << 2) + (x & 3)) << 8
      const pixel = pixels[at]
      const red = table[place + (pixel & 255)]
      const green = table[place + ((pixel >> 8) & 255)]
      const blue = table[place + ((pixel >> 16) & 255)]
      pixels[at] = red | (green << 8) | (blue << 16) | (255 << 24)
    }
  }
}

// The mottling of puffs depends on the place in the picture alone, in cells of 2 × 2 pixels.
const mottles = new WeakMap<Target, Float32Array>()

function mottleOf(target: Target): Float32Array {
  let table = mottles.get(target)
  if (!table) {
    const across = (target.w + 1) >> 1
    const down = (target.h + 1) >> 1
    table = new Float32Array(across * down)
    for (let y = 0, at = 0; y < down; y++) for (let x = 0; x < across; x++) table[at++] = 0.75 + 0.25 * hash(x, y, 7)
    mottles.set(target, table)
  }
  return table
}

/** An inverse depth that no surface reaches. */
const NOTHING_NEARER = 1e9

/** A spot of light, or with `blend` of colour. With an inverse depth `iz` it hides behind what is nearer. */
export function spot(
  target: Target,
  cx: number,
  cy: number,
  radius: number,
  col: Rgb,
  a: number,
  shape: SpotShape,
  iz: number,
  blend: boolean,
): void {
  if (!(a > 0)) return
  if (shape === 'glow' || shape === 'puff') {
    softSpot(target, cx, cy, radius, col, a, shape === 'puff' ? mottleOf(target) : null, iz || NOTHING_NEARER, blend)
    return
  }
  const { w, h, px, zb } = target
  const scale = 1 / Math.max(0.5, radius)
  const y1 = Math.min(h - 1, Math.ceil(cy + radius)) | 0
  for (let y = Math.max(0, Math.floor(cy - radius)) | 0; y <= y1; y++) {
    const dy2 = ((y + 0.5 - cy) * scale) ** 2
    const half = shape === 'star' ? radius : Math.min(radius, Math.sqrt(Math.max(0, 1 - dy2)) / scale)
    // A ring is dark within three quarters of its radius.
    const hollow = shape === 'ring' ? Math.sqrt(Math.max(0, 0.5625 - dy2)) / scale - 1 : 0
    const x1 = Math.min(w - 1, Math.ceil(cx + half)) | 0
    for (let x = Math.max(0, Math.floor(cx - half)) | 0; x <= x1; x++) {
      if (Math.abs(x - cx) < hollow) {
        x = Math.max(x, Math.floor(cx + hollow) - 1)
        continue
      }
      if (iz > 0 && zb[y * w + x] >= iz) continue
      const k = a * weight(shape, (x + 0.5 - cx) * scale, (y + 0.5 - cy) * scale)
      if (!(k > 0)) continue
      const kept = blend ? 1 - Math.min(1, k) : 1
      const share = blend ? 1 - kept : k
      const to = (y * w + x) << 2
      px[to] = px[to] * kept + col[0] * share
      px[to + 1] = px[to + 1] * kept + col[1] * share
      px[to + 2] = px[to + 2] * kept + col[2] * share
    }
  }
}

/** How strong a spot is at a place, counted from its middle in radii. */
function weight(shape: SpotShape, dx: number, dy: number): number {
  const d2 = dx * dx + dy * dy
  if (shape === 'star') {
    const ax = Math.abs(dx)
    const ay = Math.abs(dy)
    if (ax >= 1 || ay >= 1) return 0
    return Math.max(0, 1 - 9 * ax) * (1 - ay) + Math.max(0, 1 - 9 * ay) * (1 - ax) + Math.max(0, 1 - 12 * d2) * 0.9
  }
  if (d2 >= 1) return 0
  return shape === 'ring' ? 1 - 10 * Math.abs(Math.sqrt(d2) - 0.86) : 1
}

/** A share of 1 in the whole numbers of `softSpot`. */
const FULL = 1 << 14

/** A byte that is not negative, held at 255 without a branch. */
const capped = (byte: number): number => (byte | ((255 - byte) >> 31)) & 255

/** The soft light or steam that lies over large parts of a picture: a pixel at a time, in whole numbers. */
function softSpot(
  { w, h, words, zb }: Target,
  cx: number,
  cy: number,
  radius: number,
  col: Rgb,
  a: number,
  mottle: Float32Array | null,
  iz: number,
  blend: boolean,
): void {
  const r = Math.round(col[0]) | 0
  const g = Math.round(col[1]) | 0
  const b = Math.round(col[2]) | 0
  const scale = 1 / Math.max(0.5, radius)
  const strength = a * FULL
  // Nearer to the rim than this, the light changes no byte.
  const faint = blend ? 0 : Math.sqrt(0.5 / (a * Math.max(r, g, b, 1)))
  const y1 = Math.min(h - 1, Math.ceil(cy + radius)) | 0
  for (let y = Math.max(0, Math.floor(cy - radius)) | 0; y <= y1; y++) {
    const dy = (y + 0.5 - cy) * scale
    const peak = 1 - dy * dy
    if (peak <= faint) continue
    const half = Math.sqrt(peak - faint) / scale
    const x0 = Math.max(0, Math.min(w, Math.ceil(cx - half - 0.5))) | 0
    const x1 = Math.min(w - 1, Math.max(-1, Math.floor(cx + half - 0.5))) | 0
    const cells = (y >> 1) * ((w + 1) >> 1)
    let dx = (x0 + 0.5 - cx) * scale
    for (let x = x0, at = y * w + x0; x <= x1; x++, at++, dx += scale) {
      if (zb[at] >= iz) continue
      let k = peak - dx * dx
      if (mottle !== null) k *= mottle[cells + (x >> 1)]
      let share = (k * k * strength) | 0
      if (blend && share > FULL) share = FULL
      const kept = blend ? FULL - share : FULL
      const pixel = words[at] | 0
      const red = (Math.imul(pixel & 255, kept) + Math.imul(r, share) + (FULL >> 1)) >> 14
      const green = (Math.imul((pixel >> 8) & 255, kept) + Math.imul(g, share) + (FULL >> 1)) >> 14
      const blue = (Math.imul((pixel >> 16) & 255, kept) + Math.imul(b, share) + (FULL >> 1)) >> 14
      words[at] = capped(red) | (capped(green) << 8) | (capped(blue) << 16) | (pixel & (255 << 24))
    }
  }
}

/** Single-pixel stars, drifting sideways each at its own rate. */
export function stars({ w, h, px }: Target, n: number, seed: number, a: number, drift: number): void {
  for (let i = 0; i < n; i++) {
    const along = (hash(i, seed, 2) * w + drift * (0.3 + hash(i, 5, seed))) % w
    const x = Math.floor(along < 0 ? along + w : along) % w
    const y = Math.floor(hash(seed, i, 3) * h)
    const k = a * (0.35 + 0.65 * hash(i, seed, 1)) * 255
    const at = (y * w + x) << 2
    px[at] += 0.8 * k
    px[at + 1] += 0.88 * k
    px[at + 2] += k
  }
}

/** A vertical shaft of light over the whole height, brightest in the middle. */
export function shaft({ w, h, px }: Target, x: number, halfWidth: number, [r, g, b]: Rgb, a: number): void {
  const x0 = Math.max(0, Math.floor(x - halfWidth))
  const x1 = Math.min(w - 1, Math.ceil(x + halfWidth))
  for (let y = 0; y < h; y++) {
    const here = a * (0.55 + 0.45 * Math.sin((Math.PI * y) / h))
    for (let column = x0; column <= x1; column++) {
      const k = (1 - Math.abs(column + 0.5 - x) / halfWidth) * here
      if (!(k > 0)) continue
      const at = (y * w + column) << 2
      px[at] += r * k
      px[at + 1] += g * k
      px[at + 2] += b * k
    }
  }
}

/** A haze that grows from nothing at row `y0` to its full strength at row `y1`. */
export function haze({ w, h, px }: Target, y0: number, y1: number, [r, g, b]: Rgb, a: number): void {
  const last = Math.min(h - 1, Math.ceil(Math.max(y0, y1)))
  for (let y = Math.max(0, Math.floor(Math.min(y0, y1))); y <= last; y++) {
    const k = a * clamp((y - y0) / (y1 - y0), 0, 1)
    if (!(k > 0)) continue
    for (let at = (y * w) << 2, end = at + w * 4; at < end; at += 4) {
      px[at] += r * k
      px[at + 1] += g * k
      px[at + 2] += b * k
    }
  }
}
