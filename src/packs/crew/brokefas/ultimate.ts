// Brokefas: three chords between two stacks of loudspeakers, and lightning on each.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell, FLOOR, handOf, hx, lightCone, line, rect, ring, seg, skyOf, stageEdges, WHOLE } = Kit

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
    const y = FLOOR - 1 - 4 * hx(i, 1, 61) - 5 * kick - 1.5 * Math.sin(9 * T + i)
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
  const next = BEATS.find((at) => at > t) ?? Infinity
  const pose = since < 0.14 || t > 1.05 ? HITS : next - t < 0.16 ? SWINGS : PLAYS
  /** The hand at the neck closes over it, and the other lies on the strings. */
  const play = ([x, y, o]: Kit.Stance, s: number): Kit.Point => {
    S.fig(P.look, x, y, o)
    const neck = handOf(S, P.look, x, y, o)
    const u = (o.k ?? 1) * (o.s ?? 1)
    const body = { x: x + (pose === HITS ? 7 : -3) * u, y: y - 50 * u }
    Kit.guitar(g, body.x, body.y, Math.atan2(neck.y - body.y, neck.x - body.x), false, s)
    for (const side of [1, -1] as const) Kit.grip(S, P.look, x, y, o, side)
    return body
  }
  const v = { ...Kit.unarmed(P), mouth: t > 0.4 ? 'open' : undefined } as const
  const lights = (a: number): void => {
    for (const [i, col] of COLOURS.entries()) lightCone(g, col, a, 60 + 100 * i, 90 + 70 * i + 70 * Math.sin(3 * T + 2 * i), 44)
  }
  skyOf(g, '#0a0618', '#5a2c88', [0.7, '#2a1444'])
  if (t < 0.4) {
    lights(0.34)
    stack(S, 276, 214, { s: 1.5, loud: Math.floor(10 * t) % 2 === 0 })
    play([124, 262, { k: 2.3, pose, v }], 1.75)
    return
  }
  S.cam(160, 120, 1 + 0.06 * kick, () => {
    lights(0.24 + 0.2 * kick)
    // They stand in the light, right before the loudspeakers.
    Kit.vgrad(g, 184, FLOOR, [
      [0, '#8c64c8'],
      [1, '#4c2c78'],
    ])
    rect(g, '#d8b8ff', 0, 184, Kit.LW, 2)
    for (const x of STACKS) stack(S, x, 190, { s: 1.05, loud: kick > 0.4 })
    Kit.around(S, P, 160, ...BEATS)
    const body = play([160, WHOLE.y - 4 - 5 * kick, { k: 2, s: WHOLE.s, pose, v }], 1.25)
    // One chord, one wave of sound, one bolt: to the left, to the right, to both.
    for (const side of beat < 0 ? [] : beat === 2 ? [-1, 1] : [beat ? 1 : -1]) {
      const end = { x: 160 + 106 * side, y: 176 }
      for (let i = 0; i < 4; i++) {
        const k = seg(since, 0.02 * i, 0.22 + 0.03 * i)
        const middle = side > 0 ? 0 : Math.PI
        if (k > 0 && k < 1)
          Kit.swoosh(
            g,
            Kit.rgba(i % 2 ? '#ff8ad8' : '#e8c8ff', 1 - k),
            11 * (1 - k) + 2,
            body.x,
            140,
            30 + 110 * k,
            24 + 60 * k,
            middle - 0.8,
            middle + 0.8,
          )
      }
      if (since < 0.2) Kit.bolt(g, body.x + 14 * side, body.y, end.x, end.y, beat, P.col, 8)
      Kit.impact(g, end.x, end.y, 56, seg(since, 0, 0.28), '#e0a8ff', beat + 2)
    }
    crowd(g, T, kick)
  })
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
