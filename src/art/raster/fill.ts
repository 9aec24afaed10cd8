// Fills triangles into a pixel buffer with a depth buffer: the inner loops of the 3-D scenes.
import { clamp } from '../../core/math.ts'
import type { Texture } from './texture.ts'

export interface Target {
  readonly w: number
  readonly h: number
  /** Red, green, blue and alpha; what is stored is rounded and bounded. */
  readonly px: Uint8ClampedArray
  /** The same bytes, a pixel a word. */
  readonly words: Uint32Array
  /** One over the depth of the nearest opaque surface; 0 where nothing is drawn. */
  readonly zb: Float32Array
}

export const OPAQUE = 0
export const ADD = 1
export const BLEND = 2
export type Mode = typeof OPAQUE | typeof ADD | typeof BLEND

/** The numbers of one projected corner: x, y, 1/depth, red, green, blue, u, v. */
export const CORNER = 8

const bytes = new Uint8ClampedArray(4)
const word = new Uint32Array(bytes.buffer)

/** A colour as a pixel word with full alpha. */
export function wordOf(r: number, g: number, b: number): number {
  bytes[0] = r
  bytes[1] = g
  bytes[2] = b
  bytes[3] = 255
  return word[0]
}

// The triangle at hand (read by index: taking a typed array apart allocates): its edges, where a row of it begins and ends,
// and its values with their change from pixel to pixel.
const edges = new Float64Array(9)
const row = new Int32Array(2)
const at0 = new Float64Array(6)
const across = new Float64Array(6)
const down = new Float64Array(6)

/**
 * Fills the triangle of the corners that begin at `i0`, `i1` and `i2` of `p`. A pixel belongs to it when its centre
 * lies inside or on a left or top edge, so triangles that share an edge meet without gap or overlap.
 */
export function fillTriangle(
  target: Target,
  p: Float64Array,
  i0: number,
  i1: number,
  i2: number,
  tex: Texture | null,
  mode: Mode,
  alpha: number,
  writesDepth: boolean,
): void {
  const { w, h } = target
  const x0 = p[i0]
  const y0 = p[i0 + 1]
  let area = (p[i1] - x0) * (p[i2 + 1] - y0) - (p[i2] - x0) * (p[i1 + 1] - y0)
  if (!(Math.abs(area) > 1e-9)) return
  if (area < 0) {
    const swapped = i1
    i1 = i2
    i2 = swapped
    area = -area
  }
  const x1 = p[i1]
  const y1 = p[i1 + 1]
  const x2 = p[i2]
  const y2 = p[i2 + 1]
  const first = Math.max(0, Math.ceil(Math.min(y0, y1, y2) - 0.5)) | 0
  const last = Math.min(h - 1, Math.floor(Math.max(y0, y1, y2) - 0.5)) | 0
  if (first > last || (x0 < 0 && x1 < 0 && x2 < 0) || (x0 > w && x1 > w && x2 > w)) return
  setEdge(0, x0, y0, x1, y1)
  setEdge(3, x1, y1, x2, y2)
  setEdge(6, x2, y2, x0, y0)

  const ax = (y2 - y0) / area
  const bx = (y1 - y0) / area
  const ay = (x1 - x0) / area
  const by = (x2 - x0) / area
  for (let k = 0; k < 6; k++) {
    // A texel scales the colour: it counts as a share of 255.
    const scale = tex && k > 0 && k < 4 ? 1 / 255 : 1
    const value = p[i0 + 2 + k] * scale
    const d1 = p[i1 + 2 + k] * scale - value
    const d2 = p[i2 + 2 + k] * scale - value
    across[k] = d1 * ax - d2 * bx
    down[k] = d2 * ay - d1 * by
    // The values where the picture begins: every pixel is counted from there.
    at0[k] = value + (0.5 - x0) * across[k] + (0.5 - y0) * down[k]
  }
  if (tex) {
    if (mode === OPAQUE) fillTextured(target, first, last, tex, writesDepth)
    else blendTextured(target, first, last, tex, mode === ADD, alpha)
  } else if (mode !== OPAQUE) blendPlain(target, first, last, mode === ADD, alpha)
  else if (across[1] || across[2] || across[3] || down[1] || down[2] || down[3]) fillSmooth(target, first, last, writesDepth)
  else fillFlat(target, first, last, wordOf(p[i0 + 3], p[i0 + 4], p[i0 + 5]), writesDepth)
}

function setEdge(e: number, xa: number, ya: number, xb: number, yb: number): void {
  edges[e] = ya - yb
  edges[e + 1] = xb - xa
  edges[e + 2] = -(edges[e] * xa + edges[e + 1] * ya)
}

/** Finds the first and the last pixel of a row that belong to the triangle. */
function findRow(y: number, w: number): boolean {
  let from = 0
  let to = w - 1
  for (let e = 0; e < 9; e += 3) {
    const a = edges[e]
    const b = edges[e + 1]
    const value = b * (y + 0.5) + edges[e + 2]
    if (a === 0) {
      if (b > 0 ? value < 0 : value <= 0) return false
    } else {
      const edge = clamp(Math.ceil(-value / a - 0.5), -1, w) | 0
      if (a > 0) {
        if (edge > from) from = edge
      } else if (edge - 1 < to) to = edge - 1
    }
  }
  row[0] = from
  row[1] = to
  return from <= to
}

const valueAt = (k: number, x: number, y: number): number => at0[k] + across[k] * x + down[k] * y

function fillFlat({ w, words, zb }: Target, first: number, last: number, colour: number, writesDepth: boolean): void {
  const dz = across[0]
  for (let y = first; y <= last; y++) {
    if (!findRow(y, w)) continue
    let z = valueAt(0, row[0], y)
    for (let k = y * w + row[0], end = y * w + row[1]; k <= end; k++) {
      const near = Math.fround(z)
      if (near > zb[k]) {
        words[k] = colour
        if (writesDepth) zb[k] = near
      }
      z += dz
    }
  }
}

function fillSmooth({ w, px, zb }: Target, first: number, last: number, writesDepth: boolean): void {
  const dz = across[0]
  const dr = across[1]
  const dg = across[2]
  const db = across[3]
  for (let y = first; y <= last; y++) {
    if (!findRow(y, w)) continue
    let z = valueAt(0, row[0], y)
    let r = valueAt(1, row[0], y)
    let g = valueAt(2, row[0], y)
    let b = valueAt(3, row[0], y)
    for (let k = y * w + row[0], end = y * w + row[1]; k <= end; k++) {
      const near = Math.fround(z)
      if (near > zb[k]) {
        const to = k << 2
        px[to] = r
        px[to + 1] = g
        px[to + 2] = b
        px[to + 3] = 255
        if (writesDepth) zb[k] = near
      }
      z += dz
      r += dr
      g += dg
      b += db
    }
  }
}

function blendPlain({ w, px, zb }: Target, first: number, last: number, add: boolean, alpha: number): void {
  const dz = across[0]
  const dr = across[1]
  const dg = across[2]
  const db = across[3]
  const kept = add ? 1 : 1 - alpha
  for (let y = first; y <= last; y++) {
    if (!findRow(y, w)) continue
    let z = valueAt(0, row[0], y)
    let r = valueAt(1, row[0], y)
    let g = valueAt(2, row[0], y)
    let b = valueAt(3, row[0], y)
    for (let k = y * w + row[0], end = y * w + row[1]; k <= end; k++) {
      if (Math.fround(z) > zb[k]) {
        const to = k << 2
        px[to] = px[to] * kept + r * alpha
        px[to + 1] = px[to + 1] * kept + g * alpha
        px[to + 2] = px[to + 2] * kept + b * alpha
      }
      z += dz
      r += dr
      g += dg
      b += db
    }
  }
}

/** Where the texel under a pair of coordinates begins. */
function texelAt({ w, h, wrap }: Texture, u: number, v: number): number {
  let x = u | 0
  let y = v | 0
  if (wrap) {
    x &= w - 1
    y &= h - 1
  } else {
    x = x < 0 ? 0 : x >= w ? w - 1 : x
    y = y < 0 ? 0 : y >= h ? h - 1 : y
  }
  return (y * w + x) << 2
}

function fillTextured({ w, px, zb }: Target, first: number, last: number, tex: Texture, writesDepth: boolean): void {
  const dz = across[0]
  const dr = across[1]
  const dg = across[2]
  const db = across[3]
  const du = across[4]
  const dv = across[5]
  const texels = tex.d
  for (let y = first; y <= last; y++) {
    if (!findRow(y, w)) continue
    let z = valueAt(0, row[0], y)
    let r = valueAt(1, row[0], y)
    let g = valueAt(2, row[0], y)
    let b = valueAt(3, row[0], y)
    let u = valueAt(4, row[0], y)
    let v = valueAt(5, row[0], y)
    for (let k = y * w + row[0], end = y * w + row[1]; k <= end; k++) {
      const near = Math.fround(z)
      if (near > zb[k]) {
        const from = texelAt(tex, u, v)
        if (texels[from + 3] >= 128) {
          const to = k << 2
          px[to] = r * texels[from]
          px[to + 1] = g * texels[from + 1]
          px[to + 2] = b * texels[from + 2]
          px[to + 3] = 255
          if (writesDepth) zb[k] = near
        }
      }
      z += dz
      r += dr
      g += dg
      b += db
      u += du
      v += dv
    }
  }
}

function blendTextured({ w, px, zb }: Target, first: number, last: number, tex: Texture, add: boolean, alpha: number): void {
  const dz = across[0]
  const dr = across[1]
  const dg = across[2]
  const db = across[3]
  const du = across[4]
  const dv = across[5]
  const texels = tex.d
  for (let y = first; y <= last; y++) {
    if (!findRow(y, w)) continue
    let z = valueAt(0, row[0], y)
    let r = valueAt(1, row[0], y)
    let g = valueAt(2, row[0], y)
    let b = valueAt(3, row[0], y)
    let u = valueAt(4, row[0], y)
    let v = valueAt(5, row[0], y)
    for (let k = y * w + row[0], end = y * w + row[1]; k <= end; k++) {
      if (Math.fround(z) > zb[k]) {
        const from = texelAt(tex, u, v)
        const share = (alpha * texels[from + 3]) / 255
        if (share > 0) {
          const to = k << 2
          const kept = add ? 1 : 1 - share
          px[to] = px[to] * kept + r * texels[from] * share
          px[to + 1] = px[to + 1] * kept + g * texels[from + 1] * share
          px[to + 2] = px[to + 2] * kept + b * texels[from + 2] * share
        }
      }
      z += dz
      r += dr
      g += dg
      b += db
      u += du
      v += dv
    }
  }
}
