// The twenty waves.
import type { HdWaveDef } from '../types.ts'

/** In order of play: wave n is entry n - 1. */
export const WAVES: readonly HdWaveDef[] = [
  { a: 6, rifts: ['n'], dur: 16 },
  { a: 8, rifts: ['n', 'w'], dur: 19 },
  { a: 10, pig: true, rifts: ['w', 'e'], dur: 22 },
  { a: 12, ea: 1, rifts: ['n', 'w', 'e'], dur: 24 },
  { a: 8, ea: 3, rifts: ['n', 'w', 'e'], dur: 24 },
  { a: 14, ranged: 0.6, rifts: ['n', 'w', 'e'], dur: 27 },
  { a: 14, ea: 2, rifts: ['n', 'w', 'e'], dur: 27 },
  { a: 16, pig: true, rifts: ['n', 'w', 'e'], dur: 30 },
  { a: 16, ea: 3, rifts: ['n', 'w', 'e'], dur: 30 },
  { a: 8, boss: 'small', rifts: ['n'], dur: 14 },
  { b: 10, rifts: ['n', 'e'], dur: 22 },
  { b: 12, eb: 1, rifts: ['n', 'w', 'e'], dur: 24 },
  { b: 14, eb: 2, pig: true, rifts: ['n', 'w', 'e'], dur: 27 },
  { a: 10, b: 10, ea: 1, rifts: ['n', 'w', 'e'], dur: 30 },
  { b: 12, eb: 3, bigPig: true, rifts: ['n', 'w', 'e'], dur: 30 },
  { b: 18, eb: 3, rifts: ['n', 'w', 'e'], dur: 32 },
  { a: 12, b: 12, ea: 2, eb: 2, rifts: ['n', 'w', 'e'], dur: 32 },
  { b: 20, eb: 4, pig: true, rifts: ['n', 'w', 'e'], dur: 35 },
  { a: 16, b: 16, ea: 3, eb: 3, rifts: ['n', 'w', 'e'], dur: 38 },
  { b: 10, boss: 'big', reinf: { every: 20, a: 2, b: 2 }, rifts: ['n'], dur: 14 },
]
