// Fogor watches the sky, where the pass becomes the missing star of a new constellation: the train.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eOut, hx, rgba, seg } = Kit
const { sin } = Math
const GOLD = '#ffd890'

const FIRST_STARS = [
  [40, 60],
  [62, 46],
  [90, 54],
  [104, 40],
  [126, 58],
] as const

/** An engine that faces left: its headlamp, boiler, funnel, cab, and the frame with its plough. */
const OUTLINE = [
  [0, 18],
  [6, 8],
  [12, 8],
  [9, -8],
  [23, -8],
  [20, 8],
  [54, 8],
  [54, -6],
  [84, -6],
  [80, 30],
  [-4, 34],
  [6, 26],
] as const
const WHEELS = [22, 44, 66].flatMap(
  (x) =>
    [
      [x - 8, 33],
      [x - 4, 42],
      [x + 4, 42],
      [x + 8, 32],
    ] as const,
)
const EXPRESS_STARS = [...OUTLINE, ...WHEELS]
const EXPRESS_SEGS = [
  ...OUTLINE.map((_, i) => [i, (i + 1) % OUTLINE.length] as const),
  ...WHEELS.flatMap((_, i) => (i % 4 < 3 ? [[OUTLINE.length + i, OUTLINE.length + i + 1] as const] : [])),
]

function express(g: Context, k: number, x: number, y: number, s: number): void {
  Kit.constellation(g, EXPRESS_STARS, EXPRESS_SEGS, k, GOLD, x, y, s)
}

const nightWatch: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('station', T, { kind: 'control' })
  Kit.flash(g, '#040820', 0.35)
  for (const [i, [x, y]] of FIRST_STARS.entries()) {
    const lit = seg(k, 0.1 + 0.15 * i, 0.2 + 0.15 * i)
    const [fromX, fromY] = FIRST_STARS[Math.max(0, i - 1)]
    Kit.path(g, rgba(GOLD, 0.8), 1, [fromX, fromY, Kit.lerp(fromX, x, lit), Kit.lerp(fromY, y, lit)])
    Kit.twinkle(g, x, y, 6, lit)
  }
  Kit.walker(S, P, 'up', 0, 150, 198)
}

const discovery: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('space', T)
  express(g, seg(k, 0.25, 0.85), 166, 70, 1.6)
  S.bust(P.look, 86, Kit.BASELINE, 150, { v: k < 0.3 ? undefined : { mouth: 'open', blush: true } })
  if (k < 0.2) {
    Kit.fly(S, P, k, 0, 0.2, [40, 200], [166, 98.8], { lift: 30, ease: eOut, s: 0.9 })
    return
  }
  Kit.twinkle(g, 166, 98.8, 10 + 2 * sin(9 * T), 1)
  Kit.pass(g, P, 166, 98.8, { s: 0.9, a: 1 - seg(k, 0.2, 0.5) })
}

/** A brass telescope on its stand, 120 high, which looks up to the left. */
const telescope = Kit.thing((g) => {
  for (const foot of [-22, 2, 22]) Kit.path(g, '#5c3420', 4, [0, -62, foot, 0])
  Kit.path(g, '#8a5838', 1.5, [-1, -62, -23, 0])
  Kit.ell(g, '#c89848', 0, -64, 6, 6)
  Kit.placed(g, 0, -70, -2.45, 1, () => {
    Kit.rect(g, '#7c5020', -26, -7, 34, 14)
    Kit.rect(g, '#e0b050', -26, -5, 34, 5)
    Kit.rect(g, '#b07c34', 8, -9, 34, 18)
    Kit.rect(g, '#f4d080', 8, -7, 34, 6)
    Kit.rect(g, '#5c3c18', 40, -11, 5, 22)
    for (const ring of [-14, 6, 24]) Kit.rect(g, '#fff0b8', ring, -9, 2, 18)
    Kit.rect(g, '#2a2430', -34, -4, 9, 8)
  })
})

/** The open dome: its rails and boards under the whole sky. */
function dome(g: Context, T: number): void {
  Kit.vgrad(g, 0, 184, [
    [0, '#0a1038'],
    [0.6, '#283878'],
    [1, '#8a5c88'],
  ])
  Kit.stars(g, T, 90, 31, 0.9, 170)
  Kit.glow(g, 250, 60, 70, '#7058c0', 0.35)
  Kit.glow(g, 70, 90, 90, '#3c6cc8', 0.35)
  for (let x = -60; x < 380; x += 22) Kit.rect(g, '#1c1a38', x, 150, 3, 36)
  Kit.rect(g, '#c8984c', -60, 148, 440, 3)
  Kit.rect(g, '#5c4434', -60, 151, 440, 1)
  Kit.ground(g, 184, '#4c3c54', '#1c1428', 'rgba(10, 6, 20, 0.45)')
}

const astronomer: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    dome(g, T)
    express(g, 1, 22, 52, 1.25)
    Kit.twinkle(g, 22, 52 + 18 * 1.25, 9 + 2 * sin(5 * T), 1)
    for (let i = 0; i < 10; i++)
      Kit.star4(g, Kit.across(g, hx(i, 1, 97)), 24 + 86 * hx(i, 2, 97), 3, rgba(GOLD, 0.55 + 0.45 * sin(3 * T + 2 * i)))
    Kit.shadow(g, 276, 188, 50)
    telescope(g, 276, 188)
    Kit.glow(g, Kit.CX, 100, 90, '#ffc890', 0.35)
    Kit.stand(g, GOLD)
    Kit.presents(S, P, 1, { mood: 'smile', blush: true })
  })
}

addEntrance('fogor', {
  d: 3.2,
  line: 'Ой. Простите, билет, вы теперь звезда. Созвездие запишите на меня.',
  sfx: [
    [0.15, 'beep'],
    [0.6, 'beep'],
    [1.1, 'whoosh'],
    [1.3, 'glint'],
    [1.6, 'sparkle'],
    [2.1, 'buff'],
  ],
  act: Kit.shots([1.1, 2.1], [nightWatch, discovery, astronomer]),
})
