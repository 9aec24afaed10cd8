// Fogor: she finds a figure among the stars, and it comes down to her friends.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { ell, hx, lerp, lighter, line, path, poly, rect, rgba, seg, shine, skyOf, sm, star5, stageEdges } = Kit

/** Points from its eye, which is at the point, to the right. */
const telescope = Kit.thing((g) => {
  for (const [from, half, long] of [
    [0, 3.4, 8],
    [6, 4.6, 26],
    [30, 6.4, 28],
    [56, 8.6, 24],
  ] as const) {
    rect(g, '#c8922e', from, -half, long, 2 * half)
    rect(g, '#ffe0a0', from, -half + 1, long, 1.6)
    rect(g, '#6a4418', from + long - 3, -half - 1, 3, 2 * half + 2)
  }
  ell(g, '#bfefff', 80, 0, 2, 8)
})

/** One hand under its tube, and the eye at its end. */
const GAZES = poseOf([-10, -4, [60, 124], [92, 128], [-16, -6], [14, 2]], 'gazes up')

/** A swan of stars that flies to the left, around its breast: its beak, neck, back and tail, and then each wing. */
const BODY = [-74, -22, -60, -28, -38, -16, -16, -12, 26, -8, 62, -14, 48, 4, 16, 14, -14, 10, -42, -8, -60, -18]
const WINGS = [
  [-12, -12, -30, -52, -16, -92, 6, -60, 14, -10],
  [-2, -12, 22, -50, 74, -84, 60, -44, 30, -8],
]

function hill(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#070a26', '#7a4a88', [0.5, '#1c2058'], [0.78, '#4c3478'])
  // The galaxy lies across it.
  for (let i = 0; i < 420; i++) {
    const along = hx(i, 1, 77)
    const [x, y] = [lerp(left, right, along), 150 - 110 * along + 44 * (hx(i, 2, 77) + hx(i, 3, 77) - 1)]
    rect(
      g,
      rgba(['#a8b8ff', '#ffd8f0', '#ffffff'][i % 3]!, 0.25 + 0.6 * hx(i, 4, 77)),
      Math.round(x),
      Math.round(y),
      i % 23 ? 1 : 2,
      i % 23 ? 1 : 2,
    )
  }
  for (const [ink, y, high] of [
    ['#2c2458', 196, 16],
    ['#181338', 214, 10],
  ] as const)
    for (let x = left - 40, i = 0; x < right + 40; x += 30, i++) ell(g, ink, x, y + 30, 44, 30 + high * hx(i, y, 5))
  for (let x = left; x < right; x += 5) path(g, '#3c3270', 1, [x, 200, x + 2, 192 + 5 * hx(x, 1, 6)])
}

/** When the swan wakes, and when it reaches them. */
const WAKES = 0.62
const COMES = 0.85

/** Its stars are joined one after the other; then it beats its wings and comes down to them. */
function swan(g: Context, t: number, T: number): void {
  const k = sm(seg(t, WAKES, COMES + 0.1))
  const [x, y, s] = [lerp(150, 104, k), lerp(116, 104, k), lerp(0.8, 1.15, k)]
  const beat = t < WAKES ? 1 : lerp(1, 0.35 + 0.75 * Math.abs(Math.cos(11 * (t - WAKES))), Math.min(1, 9 * (t - WAKES)))
  const placedAt = (points: readonly number[], flaps: number): number[] =>
    points.map((at, i) => (i % 2 ? y + s * (at < 0 && flaps < 1 ? at * flaps : at) : x + s * at))
  const alive = seg(t, WAKES - 0.08, WAKES + 0.1)
  for (const [n, points] of [WINGS[0]!, BODY, WINGS[1]!].entries()) {
    const shape = placedAt(points, n === 1 ? 1 : beat)
    poly(g, rgba(['#5468d8', '#8c9cff', '#b0bcff'][n]!, 0.62 * alive), shape)
    const corners = shape.length / 2
    for (let i = 0; i < corners; i++) {
      const lit = seg(t, 0.34 + 0.08 * n + 0.02 * i, 0.42 + 0.08 * n + 0.02 * i)
      if (lit <= 0) continue
      const [fromX, fromY] = [shape[2 * i]!, shape[2 * i + 1]!]
      const next = (2 * i + 2) % shape.length
      line(g, '#c8d0ff', 1 + alive, fromX, fromY, lerp(fromX, shape[next]!, lit), lerp(fromY, shape[next + 1]!, lit))
      if (n === 1 && i % 2) continue
      shine(g, fromX, fromY, 14, '#ffe0a0', 0.7 * lit)
      star5(g, fromX, fromY, 5 * lit, T + i, '#fffae0')
    }
  }
}

function drawTheStars(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'fogor hill', hill)
  S.lamp({ at: [130, 40], colour: '#c8d0ff', reach: 140, shadow: '#141038', depth: 0.55 })
  if (t < 0.32) {
    const shot = Kit.closeUp(196, { pose: GAZES, flip: true, v: { gaze: 1 } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    const rot = lerp(-2.62, -2.52, seg(t, 0, 0.32))
    telescope(S, hand.x - 40 * Math.cos(rot), hand.y - 6 - 40 * Math.sin(rot), 1.1, rot)
    Kit.grip(S, P.look, ...shot)
    const end = { x: hand.x + 48 * Math.cos(rot), y: hand.y - 6 + 48 * Math.sin(rot) }
    shine(g, end.x, end.y, 24, '#bfefff', 0.9)
    star5(g, 56, 66, 9 * Math.abs(Math.sin(9 * t)), T, '#fff6d0')
    shine(g, 56, 66, 40, '#ffe0a0', 0.8)
    return
  }
  swan(g, t, T)
  const came = t - COMES
  const mates = Kit.friends(
    S,
    P,
    [
      [34, 226, 0.72],
      [104, 210, 0.5],
      [176, 220, 0.62],
    ],
    (i) =>
      came < 0.07 * i
        ? { behind: true, pose: 'stand' }
        : { pose: i === 1 ? 'leap' : i ? 'lift' : 'cheer', v: { mood: 'smile', mouth: 'open' } },
  )
  for (const [i, { hand, x, y, s }] of mates.entries()) {
    const since = came - 0.07 * i
    if (since < 0) continue
    shine(g, x, y, 74 * s, '#a8b8ff', 0.6 * Kit.waning(since, 0.1, 0.4))
    star5(g, hand.x, hand.y - 6, 9, 3 * T, '#fff6d0')
    shine(g, hand.x, hand.y - 6, 26, '#ffd070', 0.9)
  }
  const hers = t < WAKES ? 'aim' : 'cheer'
  Kit.shadow(g, 258, 212, 54)
  const o: Kit.FigureOptions = { k: 2, s: 0.88, flip: true, pose: hers, v: t < WAKES ? {} : { mouth: 'open', mood: 'smile' } }
  S.fig(P.look, 258, 214, o)
  if (t < WAKES) {
    const hand = Kit.handOf(S, P.look, 258, 214, o)
    telescope(S, hand.x + 26, hand.y + 2, 0.8, -2.75)
    Kit.grip(S, P.look, 258, 214, o)
  }
  for (let i = 0; i < 14 && came > 0; i++) {
    const k = (1.6 * came + hx(i, 1, 7)) % 1
    lighter(g, () => rect(g, rgba('#ffe8b0', 1 - k), Math.round(20 + 170 * hx(i, 2, 7)), Math.round(60 + 140 * k), 2, 2))
  }
}

export const fogorUlt = {
  ult: {
    line: 'Звездопад — за мой счёт!',
    side: 'r',
    d: 1.35,
    team: 'speed',
    sfx: [
      [0.2, 'glint'],
      [0.5, 'glint'],
      [0.85, 'star4'],
    ],
    act: drawTheStars,
  },
} satisfies Partial<Kit.HeroFilms>
