// What lies around a tile: which neighbours are walls, which are of the same kind.
import { hash } from '../../core/math.ts'
import { type Sides, tileKindAt } from '../kinds.ts'
import type { TileMap } from '../layer.ts'
import type { TileTheme } from '../themes.ts'

/** Solid kinds that are painted as walls and throw shadows. */
export const WALLISH = new Set(['wall', 'rock', 'house', 'window', 'housedoor', 'gate'])

export interface TileEnv {
  readonly x: number
  readonly y: number
  readonly T: TileTheme
  /** One of four variants, 0 to 3. */
  readonly v: number
  /** Neighbours that are walls; all around the map are walls. */
  readonly nb: Sides & { readonly ul: boolean; readonly dl: boolean }
  /** Neighbours of the kind that is asked for. */
  readonly same: Sides
  /** The kinds of the neighbours. */
  readonly nb2: { readonly u: string; readonly d: string; readonly l: string; readonly r: string }
  /** Another kind that is no wall begins above or below. */
  readonly edge: { readonly u: boolean; readonly d: boolean }
  /** Bridges and rails that run from north to south. */
  readonly bridgeV: boolean
  readonly railV: boolean
}

const NOWHERE: Sides = { u: false, d: false, l: false, r: false }

/** A tile without neighbours, for samples of a floor. */
export const loneTile = (x: number, y: number, v: number, T: TileTheme): TileEnv => ({
  x,
  y,
  T,
  v,
  nb: { ...NOWHERE, ul: false, dl: false },
  same: NOWHERE,
  nb2: { u: '', d: '', l: '', r: '' },
  edge: NOWHERE,
  bridgeV: false,
  railV: false,
})

/** The surroundings of a tile, compared with `kind`. */
export function tileEnv(map: TileMap, x: number, y: number, T: TileTheme, kind: string): TileEnv {
  const at = (dx: number, dy: number): string => tileKindAt(map, x + dx, y + dy)
  const [u, d, l, r] = [at(0, -1), at(0, 1), at(-1, 0), at(1, 0)]
  const wall = (k: string): boolean => WALLISH.has(k)
  return {
    x,
    y,
    T,
    v: Math.floor(4 * hash(x, y, 3)),
    nb: { u: wall(u), d: wall(d), l: wall(l), r: wall(r), ul: wall(at(-1, -1)), dl: wall(at(-1, 1)) },
    same: { u: u === kind, d: d === kind, l: l === kind, r: r === kind },
    nb2: { u, d, l, r },
    edge: { u: u !== kind && !wall(u), d: d !== kind && !wall(d) },
    bridgeV: u !== 'chasm' && d !== 'chasm',
    railV: (u === 'rail' || d === 'rail') && l !== 'rail' && r !== 'rail',
  }
}
