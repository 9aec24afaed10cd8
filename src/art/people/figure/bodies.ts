// The builds of full figures: where each has its shoulders, waist and knees on the grid of 48 × 96 units.
import type { Look } from '../look.ts'

/** The feet stand on this line. */
export const FOOT = 93
export const FIG_W = 48
export const FIG_H = 96

/** Lines from the top, half-widths from the middle (x 24). */
export interface Build {
  /** Where line 8 of the head's grid lies, and the size of one unit of that grid. */
  readonly head: number
  readonly hu: number
  readonly sh: number
  readonly chest: number
  readonly waist: number
  readonly hip: number
  readonly knee: number
  readonly ankle: number
  readonly shW: number
  readonly waW: number
  readonly hiW: number
  /** Whole widths of one leg, one arm and the neck. */
  readonly legW: number
  readonly armW: number
  readonly neck: number
  /** Where the hands begin, and how long they are. */
  readonly wrist: number
  readonly hand: number
  /** How far a shoe reaches out. */
  readonly foot: number
  readonly male: boolean
}

type Numbers = readonly [
  head: number,
  sh: number,
  chest: number,
  waist: number,
  hip: number,
  knee: number,
  shW: number,
  waW: number,
  hiW: number,
  legW: number,
  armW: number,
  hu: number,
]

function woman([head, sh, chest, waist, hip, knee, shW, waW, hiW, legW, armW, hu]: Numbers): Build {
  const more = { neck: 4, wrist: waist + 1, hand: 3.6, foot: 0.6, male: false }
  return { head, sh, chest, waist, hip, knee, ankle: 88, shW, waW, hiW, legW, armW, hu, ...more }
}

const man = (numbers: Numbers, neck: number, wrist: number, hand: number, foot: number): Build => ({
  ...woman(numbers),
  neck,
  wrist,
  hand,
  foot,
  male: true,
})

const BODIES: Readonly<Record<NonNullable<Look['body']>, Build>> = {
  m: man([4.6, 24.8, 32, 42, 47, 68.5, 12.4, 8, 8, 6, 4.4, 0.45], 5.4, 47, 4.6, 1.2),
  tall: man([2.4, 22.8, 30.8, 41, 46, 68, 13, 8.4, 8.2, 6.2, 4.6, 0.44], 5.6, 46.5, 4.8, 1.4),
  lean: man([2.8, 23, 30.8, 41, 46, 68, 11.4, 7.2, 7.4, 5.6, 4, 0.45], 5, 46.5, 4.4, 1.3),
  petite: woman([10, 32.6, 38.4, 45, 50, 70, 7.8, 4.6, 6.8, 4.2, 2.8, 0.48]),
  slim: man([3.6, 23.8, 31.4, 41, 46, 68, 10.4, 6.6, 7, 5.4, 3.8, 0.46], 4.8, 46.5, 4.2, 1.2),
  f: woman([5, 26, 32.5, 40.5, 46, 68, 8.8, 5, 7.6, 4.6, 3, 0.48]),
  tallf: woman([3, 24, 31.5, 39.5, 45, 67, 8.8, 5, 7.6, 4.6, 3, 0.48]),
  small: woman([22, 45, 50.5, 57.5, 61.5, 76, 8, 6, 7, 4.4, 3, 0.5]),
}

export const buildOf = (look: Look): Build => BODIES[look.body ?? 'm'] ?? BODIES.m

/** The point of the figure at which a point of the head's grid of 64 units lies. */
export const onFigure = ({ head, hu }: Build, x: number, y: number): { x: number; y: number } => ({
  x: 24 + (x - 32) * hu,
  y: head + (y - 8) * hu,
})

/** Where a spear stands beside the hand at the viewer's right. */
export const spearX = ({ shW }: Build): number => 24 + shW + 2.4
