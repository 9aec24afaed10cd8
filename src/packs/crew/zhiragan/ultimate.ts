// Zhiragan: she leaps from cloud to cloud, and stamps the rain out of each.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from '../../../cine/kit/elements.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { eOut, hx, lerp, path, poly, rect, rgba, seg, shine, stageEdges } = Kit

const TEAL = '#7af0e0'
const WHITE = ['#7c9cc4', '#b0cce4', '#e0f0fa', '#ffffff'] as const
const HEAVY = ['#2c4870', '#48709c', '#74a0c8', '#b4d8ec'] as const

/** When she lands on each cloud, and where they hang over her friends. */
const JUMPS = [0.6, 0.8, 1]
const CLOUDS = [
  [96, 116],
  [184, 108],
  [268, 118],
] as const
const BELOW = [
  [92, 210, 0.46],
  [186, 220, 0.54],
  [272, 208, 0.46],
] as const

function sky(g: Context): void {
  const [left, right] = stageEdges(g)
  Kit.skyOf(g, '#1c4478', '#d8ecc8', [0.5, '#4c90b8'])
  for (let i = 0; i < 8; i++)
    cloud(
      g,
      lerp(left - 20, right + 20, i / 7),
      66 + 40 * hx(i, 1, 3),
      60 + 40 * hx(i, 2, 3),
      ['#3c78a4', '#5c98bc', '#84b8d0', '#a8d4e0'],
      i + 1,
    )
  for (const [ink, y, high] of [
    ['#5c9c90', 198, 30],
    ['#3c7c6c', 206, 20],
  ] as const)
    for (let x = left - 30, i = 0; x < right + 60; x += 54, i++) Kit.ell(g, ink, x, y, 54, high * (0.6 + 0.6 * hx(i, high, 4)))
  Kit.vgrad(g, 194, Kit.LH, [
    [0, '#7cb878'],
    [1, '#2c5c50'],
  ])
  for (let i = 0; i < 90; i++) {
    const [x, near] = [lerp(left, right, hx(i, 1, 8)), hx(i, 2, 8)]
    path(g, i % 2 ? '#4c9060' : '#a8d890', 1, [x, 198 + 14 * near, x + 2, 193 + 13 * near])
  }
}

/** Drops that shine, from a cloud down to the floor. */
function rain(g: Context, t: number, x: number, top: number, floor: number, half: number, a: number, seed: number): void {
  for (let i = 0; i < 22; i++) {
    const k = (2.6 * t + hx(i, seed, 1)) % 1
    const at = x + half * (2 * hx(i, seed, 2) - 1)
    const y = lerp(top, floor, k)
    poly(g, rgba(i % 3 ? '#c8fff4' : '#ffffff', a), [at, y - 9, at + 1.6, y - 1, at, y + 1, at - 1.6, y - 1])
    if (k > 0.9) for (const side of [-1, 1]) rect(g, rgba('#ffffff', a), Math.round(at + 4 * side), floor - 3, 2, 1)
  }
}

function prescribeRain(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'zhiragan sky', sky)
  S.lamp({ at: [60, 40], colour: '#f0ffe8', reach: 140, shadow: '#143454', depth: 0.45 })
  if (t < 0.42) {
    // A stethoscope on a cloud: it needs to cry.
    cloud(g, 214, 170, 190, HEAVY, 4)
    const off = t > 0.24
    S.fig(P.look, off ? 120 : 104, off ? 236 : 266, {
      k: 2.4,
      pose: off ? 'leap' : 'reach',
      v: { mood: 'smile', mouth: off ? 'open' : undefined },
    })
    Kit.sparks(g, T, 160, 110, 10, 2, TEAL, 24)
    return
  }
  const next = JUMPS.findIndex((at) => t < at)
  const n = next < 0 ? 3 : next
  const since = t - (JUMPS[n - 1] ?? 0.42)
  const wet = (i: number): number => t - JUMPS[i]! - 0.04
  // A rainbow stands over them once all have had their share.
  const bow = eOut(seg(t, 1.06, 1.26))
  for (const [i, ink] of ['#ff7a70', '#ffc060', '#fff080', '#80e890', '#70b8ff', '#b090ff'].entries())
    if (bow > 0) Kit.arc(g, rgba(ink, 0.6), 4.4, 180, 214, 150 - 4 * i, 150 - 4 * i, Math.PI, Math.PI * (1 + bow))
  for (const [i, [x, y]] of CLOUDS.entries()) {
    const pressed = wet(i) > -0.04 ? 8 * Math.exp(-9 * (wet(i) + 0.04)) * Math.cos(22 * (wet(i) + 0.04)) : 0
    if (wet(i) > 0) shine(g, x, 170, 54, TEAL, 0.5 * Kit.waning(wet(i), 0.1, 0.5))
    cloud(g, x, y + pressed, 92 + 1.6 * pressed, wet(i) > -0.04 ? WHITE : HEAVY, i + 2)
    Kit.impact(g, x, y - 12, 44, seg(wet(i), -0.04, 0.26), TEAL, i + 3)
  }
  // They stand nearer to us than the clouds hang: no head is lost in one.
  Kit.friends(S, P, BELOW, (i) => {
    if (wet(i) < 0.06) return { pose: 'sink', flip: i > 1, v: { closed: true } }
    return { pose: (['cheer', 'open', 'leap'] as const)[i]!, flip: i > 1, v: { mood: 'smile', mouth: 'open', closed: i === 1 } }
  })
  for (const [i, [x, y]] of CLOUDS.entries())
    if (wet(i) > 0) rain(g, T, x, y + 4, BELOW[i]![1] - 2, 40, Math.min(1, 5 * wet(i)), i + 1)
  // From one to the next, and the last is hers.
  const from = n ? CLOUDS[n - 1]! : ([20, 190] as const)
  const to = CLOUDS[Math.min(2, n)]!
  const k = n === 3 ? 1 : seg(t, (JUMPS[n - 1] ?? 0.42) + 0.05, JUMPS[n]!)
  const at = Kit.thrown({ x: from[0], y: from[1] - 16 }, { x: to[0], y: to[1] - 16 }, k, n === 3 ? 0 : 22)
  const landed = since < 0.06 && n > 0
  S.fig(P.look, at.x, at.y + (landed ? 4 : 0), {
    k: 2,
    s: 0.4,
    pose: n === 3 && since > 0.1 ? 'cheer' : landed || k < 0.05 ? 'pounce' : 'leap',
    v: { mouth: 'open', mood: 'smile' },
  })
}

export const zhiraganUlt = {
  ult: {
    line: 'Прописываю всем ливень!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.4,
    team: 'heal',
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'crit'],
      [0.8, 'heal'],
    ],
    act: prescribeRain,
  },
} satisfies Partial<Kit.HeroFilms>
