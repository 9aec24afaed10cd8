// Brokefas: three chords between two stacks of loudspeakers, and lightning on each.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, ell, hero, lightCone, rect, ring, seg, shockRing } = Kit
export const VIOLET = '#c07aff'
const BEATS = [0.45, 0.75, 1.05]
const STACKS = [44, 276]

/** One hand on the strings, the other at the neck. */
export const PLAYS = Kit.poseOf([0, 0, [18, 24], [10, 101, 0.84], [0, 0], [0, 0]], 'plays the guitar')

function stack(g: Context, x: number, swell: number): void {
  for (const top of [112, 161]) {
    rect(g, '#4a4260', x - 27, top, 54, 49)
    rect(g, '#15121e', x - 25, top + 2, 50, 45)
    ell(g, '#5a5274', x, top + 25, 19 + swell, 19 + swell)
    ell(g, '#262034', x, top + 25, 17 + swell, 17 + swell)
    ring(g, '#3c3452', 1, x, top + 25, 12 + swell)
    ell(g, '#8a78b0', x, top + 25, 5 + swell, 5 + swell)
  }
}

function playTheChorus(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const beat = BEATS.findLastIndex((at) => t >= at)
  const since = beat < 0 ? 1 : t - BEATS[beat]
  const ringing = 1 - seg(since, 0, 0.25)

  Kit.skyOf(g, '#06040e', '#1a0c2a')
  for (let i = 0; i < 3; i++) lightCone(g, VIOLET, 0.2, 60 + 100 * i, 90 + 70 * i + 70 * Math.sin(3 * T + 2 * i), 44)
  for (const x of STACKS) stack(g, x, 2 * (1 - seg(since, 0, 0.2)))
  hero(S, P, 160, 262, { pose: PLAYS })
  Kit.guitar(g, 150, 170, -0.5, false, 1.2)
  if (ringing <= 0) return
  const from = STACKS[beat % 2]
  Kit.liveBolt(S, [from, 112, from, BAR], beat, P.col, 3)
  for (const x of STACKS) shockRing(g, '#e0b0ff', 2, x, 160, 22 + 80 * (1 - ringing), ringing)
  Kit.flare(S, VIOLET, 0.2, BEATS[beat], BEATS[beat] + 0.25)
}

Kit.addFilms('brokefas', {
  ult: {
    line: 'Раз, два, раз-два — припев!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.4,
    sfx: [
      [0.2, 'confirm'],
      [0.45, 'crit'],
      [0.75, 'crit'],
      [1.05, 'break'],
    ],
    act: playTheChorus,
  },
})
