// How long something is whose placement says it.
import type { Variant } from '../../decor.ts'

/** A variant as a whole number; `usual` for none and for 0. */
export const count = (v: Variant, usual: number): number => Math.trunc(Number(v)) || usual

/** "4x2" as two whole numbers. */
export function area(v: Variant, usual: readonly [number, number]): readonly [w: number, h: number] {
  const [w, h] = String(v ?? '')
    .split('x')
    .map((side) => Math.trunc(Number(side)))
  return w > 0 && h > 0 ? [w, h] : usual
}
