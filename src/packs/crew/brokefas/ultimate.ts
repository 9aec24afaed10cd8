// Brokefas: three chords between two stacks of loudspeakers, and lightning on each.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, ell, flash, FLOOR, handOf, hx, line } = Kit
const { hero, lerp, lightCone, liveBolt, rect, stageEdges, WHOLE } = Kit
const { ring, seg, shine, shockRing, skyOf, sparks } = Kit

export const VIOLET = '#c07aff'
const BEATS = [0.45, 0.75, 1.05]
const STACKS = [44, 276]

/** Two loudspeakers, whose cones stand out while they are `loud`. */
const stack = Kit.prop((g, { loud }: { loud: boolean }) => {
  const out = loud ? 2 : 0
  const [box, cloth, steel, rubber, cone, dome] = ['#4a4260', '#1c1828', '#b8b8d0', '#5a5274', '#2c2640', '#9a88c0']
  for (const top of [-98, -49]) {
    rect(g, box, -27, top, 54, 48)
    rect(g, cloth, -24, top + 3, 48, 42)
    for (const corner of [-27, 22]) for (const y of [0, 43]) rect(g, steel, corner, top + y, 5, 5)
    ell(g, rubber, 0, top + 25, 18 + out, 18 + out)
    ell(g, cone, 0, top + 25, 15 + out, 15 + out)
    ring(g, rubber, 1.4, 0, top + 25, 10 + out)
    ell(g, dome, 0, top + 25, 5 + out, 5 + out)
    rect(g, steel, -19, top + 6, 9, 2.4)
    rect(g, '#ff6ac8', 14, top + 6, 3, 2.4)
  }
})

/** One hand on the neck, the other on the strings, over the head or down again. */
export const PLAYS = poseOf([-4, 4, [26, 84], [46, 128], [-20, -6], [22, 2]], 'guitar')
export const SWINGS = poseOf([-14, -4, [-150, -176], [40, 122], [-26, -10], [30, 4]], 'guitar up')
export const HITS = poseOf([14, 10, [16, 66], [58, 134], [-36, -38], [42, -2]], 'guitar down')
const COLOURS = [VIOLET, '#ff6ac8', '#6ab8ff']

/** Those who came to listen: heads and arms that go up on each beat. */
function crowd(g: Context, T: number, kick: number): void {
  const [left, right] = stageEdges(g)
  for (let x = left - 4, i = 0; x < right + 10; x += 15, i++) {
    const y = FLOOR - 7 - 4 * hx(i, 1, 61) - 5 * kick - 1.5 * Math.sin(9 * T + i)
    const ink = i % 2 ? '#0c0716' : '#140b22'
    if (i % 3 !== 1) line(g, ink, 4, x + 4, y + 8, x + 8 + 3 * Math.sin(6 * T + i), y - 14 - 9 * kick)
    ell(g, ink, x, y, 7, 7)
    rect(g, ink, x - 10, y + 6, 20, 20)
  }
}

function playTheChorus(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const beat = BEATS.findLastIndex((at) => t >= at)
  const since = beat < 0 ? 1 : t - BEATS[beat]
  const kick = 1 - seg(since, 0, 0.2)
  const ringing = 1 - seg(since, 0, 0.25)
  const from = STACKS[beat % 2] ?? STACKS[0]
  const next = BEATS.find((at) => at > t) ?? Infinity
  const pose = since < 0.14 || t > 1.05 ? HITS : next - t < 0.16 ? SWINGS : PLAYS
  const y = WHOLE.y - 8 - 6 * kick

  S.cam(160, 120, 1 + 0.05 * ringing, () => {
    skyOf(g, '#0a0618', '#3a1a5c', [0.7, '#1a0c2a'])
    for (const [i, col] of COLOURS.entries())
      lightCone(g, col, 0.24 + 0.2 * ringing, 60 + 100 * i, 90 + 70 * i + 70 * Math.sin(3 * T + 2 * i), 44)
    shine(g, 160, 120, 100, VIOLET, 0.35 + 0.5 * ringing)
    ell(g, '#2c1a46', 160, 208, 130, 14)
    ell(g, '#47306c', 160, 205, 118, 10)
    for (const x of STACKS) stack(S, x, 210, { loud: kick > 0.4 })
    for (const x of ringing > 0 ? STACKS : []) {
      for (const far of [60, 100]) shockRing(g, '#e0b0ff', 3, x, 160, 22 + far * (1 - ringing), ringing)
    }
    hero(S, P, 160, y, { s: WHOLE.s, pose, v: { ...Kit.unarmed(P), mouth: t > 0.4 ? 'open' : undefined } })
    const neck = handOf(S, P.look, 160, y, { k: 2, s: WHOLE.s, pose })
    const body = { x: pose === HITS ? 172 : 155, y: y - 82 }
    Kit.guitar(g, body.x, body.y, Math.atan2(neck.y - body.y, neck.x - body.x), false, 1.25)
    if (ringing > 0) {
      liveBolt(S, [from, 112, lerp(from, 160, 0.6), BAR - 10], beat, P.col, 4)
      shine(g, from, 112, 60, P.col, ringing)
      sparks(g, T, body.x, body.y, 16, beat, '#f0d0ff', 50)
      if (beat === 2) for (const x of STACKS) liveBolt(S, [x, 112, body.x, body.y], x, VIOLET, 2, ringing)
    }
    crowd(g, T, kick)
  })
  flash(g, VIOLET, 0.2 * ringing)
}

export const brokefasUlt = {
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
} satisfies Partial<Kit.HeroFilms>
