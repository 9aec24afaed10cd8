// The pass falls into Bethoth's record of a hearing, and is entered in it.
import type { Context } from '../../../art/canvas.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { brush, coffin, stamp } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { courtRoom, hangingSheet } from '../scenes/sets.ts'

const { eOut, lerp, seg } = Kit
const PAPER = '#f0e4c8'
const INK = '#241820'
const STROKE = [
  [88, 70],
  [150, 60],
  [228, 68],
  [172, 92],
  [96, 112],
  [124, 124],
  [168, 116],
  [132, 160],
  [226, 176],
] as const

/** The stroke with its corners rounded, as x, y, x, y, … */
const FLOURISH = STROKE.slice(1).flatMap(([x, y], i) => {
  // `slice(1)` shifts the index, so `i` points at the start of a segment and `[x, y]` is its end.
  // The neighbours on both sides shape the bend. The first segment has none before it and the last
  // none after it, so each repeats its own end point there.
  const [before, from, after] = [STROKE[Math.max(0, i - 1)], STROKE[i], STROKE[i + 2] ?? [x, y]]
  // Gives exactly `b` at u = 0 and `c` at u = 1, so the curve passes through the stroke's points.
  // For the first segment's x (88, 88, 150, 228) at u = 0.5: 119 + 0.125 * (-31 - 8) = 114.125.
  const bend = (a: number, b: number, c: number, d: number, u: number): number =>
    lerp(b, c, u) + 0.5 * u * (1 - u) * ((1 - u) * (2 * b - a - c) + u * (2 * c - b - d))
  // The steps stop at 7/8 because the next segment begins with the shared point; a step of 1 would
  // double it. Eight segments give 64 points.
  return [0, 1, 2, 3, 4, 5, 6, 7].flatMap((j) => [
    bend(before[0], from[0], x, after[0], j / 8),
    bend(before[1], from[1], y, after[1], j / 8),
  ])
})

/**
 * Signs run down a column, then on to the next: with 8 rows, sign 9 stands in the second column,
 * second from the top.
 */
function written(g: Context, x: number, y: number, columns: number, rows: number): void {
  for (let i = 0; i < columns * rows; i++) {
    const [left, top] = [x + 12 * Math.floor(i / rows), y + 9 * (i % rows)]
    brush(
      g,
      [0, 1, 2, 3].flatMap((j) => [left + 7 * Kit.hx(i, j, 37), top + 2 * j]),
      1,
      INK,
      1,
    )
  }
}

/**
 * The ink starts first, at 0.1, and the pass flies in from 0.4; both end at 0.9.
 */
const minutes: Kit.Shot = (S, P, k) => {
  const { g } = S
  const done = seg(k, 0.1, 0.9)
  courtRoom(g)
  hangingSheet(g, 70, 44, 180, 150)
  brush(g, FLOURISH, done, INK, 3)
  Kit.fly(S, P, k, 0.4, 0.9, [330, 0], [200, 150], { s: 1.2 })
}

/**
 * One value drives both the stamp's size, from 2.4 down to 1, and its last argument, from 0 to 1.
 * The stamp comes last so that nothing covers it.
 */
const verdict: Kit.Shot = (S, P, k) => {
  const { g } = S
  const down = eOut(seg(k, 0.4, 0.55))
  courtRoom(g)
  S.bust(P.look, 110, Kit.BASELINE, 160)
  Kit.pass(g, P, 230, 120, { s: 2.2, rot: 0.05 })
  // Clear of the red pass, on which red letters can't be read.
  stamp(g, 230, 141, lerp(2.4, 1, down), inLang('ЗАПИСАН'), down)
}

const judge: Kit.Shot = (S, P, k) => {
  const { g } = S
  Kit.settle(g, k, 1, () => {
    courtRoom(g)
    // The signs must fit this sheet: the last column starts at x = 99 and the last row at y = 125,
    // inside its edges at 114 and 140.
    hangingSheet(g, 44, 56, 70, 84)
    written(g, 51, 62, 5, 8)
    coffin(g, 268, 200, 60, 50)
    Kit.stand(g, PAPER)
    Kit.pose(S, P)
    Kit.held(S, P, -1, { s: 0.8, rot: -0.2, glow: 0.5 })
  })
}

// The sounds are timed against the cuts: 'confirm' falls on the second one, at 2.1, and 'hit' at
// 1.6 belongs to the stamp in `verdict`. Shift them together.
addEntrance('bethoth', {
  d: 3.2,
  line: 'Записано: билет явился с повинной. Владелец приговорён к моему обществу.',
  sfx: [
    [0.1, 'swing'],
    [0.5, 'swing'],
    [0.9, 'ticket'],
    [1.6, 'hit'],
    [2.1, 'confirm'],
  ],
  act: Kit.shots([1.1, 2.1], [minutes, verdict, judge]),
})
