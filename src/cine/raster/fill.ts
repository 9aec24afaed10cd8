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

const edges = new Float64Array(9)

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
  const { w, h, px, words, zb } = target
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
  const firstRow = Math.max(0, Math.ceil(Math.min(y0, y1, y2) - 0.5)) | 0
  const lastRow = Math.min(h - 1, Math.floor(Math.max(y0, y1, y2) - 0.5)) | 0
  if (firstRow > lastRow || (x0 < 0 && x1 < 0 && x2 < 0) || (x0 > w && x1 > w && x2 > w)) return

  edges[0] = y0 - y1
  edges[1] = x1 - x0
  edges[2] = -(edges[0] * x0 + edges[1] * y0)
  edges[3] = y1 - y2
  edges[4] = x2 - x1
  edges[5] = -(edges[3] * x1 + edges[4] * y1)
  edges[6] = y2 - y0
  edges[7] = x0 - x2
  edges[8] = -(edges[6] * x2 + edges[7] * y2)

  // How each value changes from pixel to pixel across (d.x) and down (d.y).
  const ax = (y2 - y0) / area
  const bx = (y1 - y0) / area
  const ay = (x1 - x0) / area
  const by = (x2 - x0) / area
  const z = p[i0 + 2]
  // A texel scales the colour: it counts as a share of 255.
  const scale = tex ? 1 / 255 : 1
  const r = p[i0 + 3] * scale
  const g = p[i0 + 4] * scale
  const b = p[i0 + 5] * scale
  const u = p[i0 + 6]
  const v = p[i0 + 7]
  const dzx = (p[i1 + 2] - z) * ax - (p[i2 + 2] - z) * bx
  const dzy = (p[i2 + 2] - z) * ay - (p[i1 + 2] - z) * by
  const drx = (p[i1 + 3] * scale - r) * ax - (p[i2 + 3] * scale - r) * bx
  const dry = (p[i2 + 3] * scale - r) * ay - (p[i1 + 3] * scale - r) * by
  const dgx = (p[i1 + 4] * scale - g) * ax - (p[i2 + 4] * scale - g) * bx
  const dgy = (p[i2 + 4] * scale - g) * ay - (p[i1 + 4] * scale - g) * by
  const dbx = (p[i1 + 5] * scale - b) * ax - (p[i2 + 5] * scale - b) * bx
  const dby = (p[i2 + 5] * scale - b) * ay - (p[i1 + 5] * scale - b) * by
  const dux = tex ? (p[i1 + 6] - u) * ax - (p[i2 + 6] - u) * bx : 0
  const duy = tex ? (p[i2 + 6] - u) * ay - (p[i1 + 6] - u) * by : 0
  const dvx = tex ? (p[i1 + 7] - v) * ax - (p[i2 + 7] - v) * bx : 0
  const dvy = tex ? (p[i2 + 7] - v) * ay - (p[i1 + 7] - v) * by : 0
  const plain = !tex && mode === OPAQUE && drx === 0 && dgx === 0 && dbx === 0 && dry === 0 && dgy === 0 && dby === 0
  const colour = plain ? wordOf(r, g, b) : 0

  for (let y = firstRow; y <= lastRow; y++) {
    const yc = y + 0.5
    let from = 0
    let to = w - 1
    for (let e = 0; e < 9; e += 3) {
      const A = edges[e]
      const B = edges[e + 1]
      const value = B * yc + edges[e + 2]
      if (A === 0) {
        if (B > 0 ? value < 0 : value <= 0) to = -1
      } else {
        const at = clamp(Math.ceil(-value / A - 0.5), -1, w) | 0
        if (A > 0) {
          if (at > from) from = at
        } else if (at - 1 < to) to = at - 1
      }
    }
    if (from > to) continue

    const across = from + 0.5 - x0
    const down = yc - y0
    let iz = z + dzx * across + dzy * down
    const row = y * w
    const end = row + to
    if (plain) {
      for (let k = row + from; k <= end; k++) {
        const near = Math.fround(iz)
        if (near > zb[k]) {
          words[k] = colour
          if (writesDepth) zb[k] = near
        }
        iz += dzx
      }
      continue
    }
    let cr = r + drx * across + dry * down
    let cg = g + dgx * across + dgy * down
    let cb = b + dbx * across + dby * down
    if (!tex) {
      for (let k = row + from; k <= end; k++) {
        const near = Math.fround(iz)
        if (near > zb[k]) {
          const at = k << 2
          if (mode === ADD) {
            px[at] += cr * alpha
            px[at + 1] += cg * alpha
            px[at + 2] += cb * alpha
          } else if (mode === BLEND) {
            px[at] += (cr - px[at]) * alpha
            px[at + 1] += (cg - px[at + 1]) * alpha
            px[at + 2] += (cb - px[at + 2]) * alpha
          } else {
            px[at] = cr
            px[at + 1] = cg
            px[at + 2] = cb
            px[at + 3] = 255
            if (writesDepth) zb[k] = near
          }
        }
        iz += dzx
        cr += drx
        cg += dgx
        cb += dbx
      }
      continue
    }
    let cu = u + dux * across + duy * down
    let cv = v + dvx * across + dvy * down
    const tw = tex.w
    const th = tex.h
    const texels = tex.d
    const wrap = tex.wrap
    for (let k = row + from; k <= end; k++) {
      const near = Math.fround(iz)
      if (near > zb[k]) {
        let tx = cu | 0
        let ty = cv | 0
        if (wrap) {
          tx &= tw - 1
          ty &= th - 1
        } else {
          tx = tx < 0 ? 0 : tx >= tw ? tw - 1 : tx
          ty = ty < 0 ? 0 : ty >= th ? th - 1 : ty
        }
        const from4 = (ty * tw + tx) << 2
        const solid = texels[from4 + 3]
        const at = k << 2
        if (mode === OPAQUE) {
          if (solid >= 128) {
            px[at] = cr * texels[from4]
            px[at + 1] = cg * texels[from4 + 1]
            px[at + 2] = cb * texels[from4 + 2]
            px[at + 3] = 255
            if (writesDepth) zb[k] = near
          }
        } else if (solid > 0) {
          const share = alpha * solid * (1 / 255)
          const tr = cr * texels[from4]
          const tg = cg * texels[from4 + 1]
          const tb = cb * texels[from4 + 2]
          if (mode === ADD) {
            px[at] += tr * share
            px[at + 1] += tg * share
            px[at + 2] += tb * share
          } else {
            px[at] += (tr - px[at]) * share
            px[at + 1] += (tg - px[at + 1]) * share
            px[at + 2] += (tb - px[at + 2]) * share
          }
        }
      }
      iz += dzx
      cr += drx
      cg += dgx
      cb += dbx
      cu += dux
      cv += dvx
    }
  }
}
