// Chance for painters: each has its own numbers for every tile, always the same ones.
import { hash } from '../../../core/math.ts'

export interface Spot {
  readonly x: number
  readonly y: number
}

/** The n-th number of a tile, from 0 up to 1. */
export type Scatter = (n: number) => number

export const scatter =
  (ax: number, ay: number, nx: number, ny: number, seed: number) =>
  ({ x, y }: Spot): Scatter =>
  (n) =>
    hash(ax * x + nx * n, ay * y + ny * n, seed)
