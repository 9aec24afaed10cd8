// Small numeric helpers.

export const clamp = (v: number, a: number, b: number): number => (v < a ? a : v > b ? b : v)

/** Mixes `a` and `b`; `t` is not bounded. */
export const lerp = (a: number, b: number, t: number): number => a + (b - a) * t

/**
 * A number in [0, 1) that depends only on three whole numbers: the scatter of everything painted
 * (stars, rocks, windows), the same in every run.
 */
export function hash(x: number, y: number, s = 0): number {
  let h = (x * 374761393 + y * 668265263 + s * 982451653) | 0
  h = Math.imul(h ^ (h >>> 13), 1274126177)
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296
}
