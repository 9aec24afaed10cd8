// Veklaith: the water serpent rises behind him, and both go for the same foe.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { ell, eOut, hx, lerp, path, placed, poly, rect, rgba, seg, shine, skyOf, stageEdges } = Kit

const PALE = '#c8fff0'
const [DEEP, SCALES, LIT, BELLY] = ['#0c5058', '#1f9488', '#58d8bc', '#d8fff0'] as const

const head = Kit.prop((g, { gape }: { gape: number }) => {
  // The mane and the horns lie behind the skull.
  for (const [x, y, long] of [
    [-30, -12, 30],
    [-34, -1, 36],
    [-30, 10, 28],
  ] as const)
    poly(g, DEEP, [x + 10, y - 6, x - long, y - 9, x - 0.6 * long, y, x - long - 6, y + 7, x + 10, y + 7])
  for (const back of [0, 13]) {
    poly(g, '#b8a878', [4 - back, -22, -8 - back, -38, -32 - back, -50, -18 - back, -34, -8 - back, -18])
    poly(g, '#fff0c8', [2 - back, -23, -8 - back, -36, -32 - back, -50, -12 - back, -37])
  }
  placed(g, -10, 8, 0.55 * gape, 1, () => {
    poly(g, '#a83048', [0, -4, 40, -2, 36, 5, 0, 6])
    poly(g, SCALES, [-8, -2, 2, 4, 34, 4, 46, -3, 48, 6, 34, 13, 6, 13, -8, 8])
    for (const x of [14, 24, 34, 42]) poly(g, '#ffffff', [x, 4, x + 2.4, -5, x + 5, 4])
  })
  poly(g, SCALES, [-34, -14, -14, -24, 4, -25, 14, -17, 34, -15, 42, -19, 50, -15, 53, -4, 48, 2, 18, 3, 2, 9, -14, 16, -34, 14])
  poly(g, LIT, [-30, -14, -12, -24, 4, -25, 14, -17, 34, -15, 42, -19, 50, -15, 52, -9, 12, -9, -10, -13])
  for (const x of [14, 25, 36, 45]) poly(g, '#ffffff', [x, 1, x + 3, 12 - (x % 3), x + 6, 1])
  poly(g, DEEP, [-2, -17, 14, -13, 4, -7, -6, -10])
  poly(g, '#ffe860', [0, -14.6, 11, -12, 3, -9])
  rect(g, '#1c1408', 4, -13.4, 2, 4)
  ell(g, DEEP, 46, -12, 2, 1.6)
  for (const x of [-22, -12, -2]) path(g, DEEP, 1.4, [x, -2, x + 5, 3, x, 8])
  path(g, BELLY, 1.6, [46, -4, 62, 4, 58, 20, 44, 28])
})

/** One body of many rings, in steps of its colour, through the places that `at` gives from the head on. */
function serpent(g: Context, at: (i: number) => Kit.Point, n: number, thick: number): void {
  const rings = Array.from({ length: n }, (_, i) => ({ i, r: thick * (1 - 0.75 * (i / n) ** 1.5), ...at(i) }))
  for (const { i, x, y, r } of rings)
    if (i % 3 === 1) {
      const next = at(i + 1)
      placed(g, x, y, Math.atan2(y - next.y, x - next.x), 1, () =>
        poly(g, '#1c7c80', [6, 2 - r, -12, -r - 0.8 * thick, -10, 2 - r]),
      )
    }
  for (const [ink, share, up] of [
    [DEEP, 1, 0],
    [SCALES, 0.82, 0.14],
    [LIT, 0.42, 0.44],
  ] as const) {
    g.fillStyle = ink
    g.beginPath()
    for (const { x, y, r } of rings) {
      g.moveTo(x + share * r, y - up * r)
      g.arc(x, y - up * r, share * r, 0, 2 * Math.PI)
    }
    g.fill()
  }
  for (const { i, x, y, r } of rings)
    if (i % 2) path(g, DEEP, 1, [x - 0.3 * r, y - 0.1 * r, x, y + 0.5 * r, x + 0.3 * r, y - 0.1 * r])
}

/** The lake in the mist. */
function lake(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#0a2c34', '#0a2428', [0.62, '#5aa8a0'], [0.64, '#2c7c7c'])
  for (const [ink, y, high] of [
    ['#3c8484', 152, 60],
    ['#225c60', 156, 34],
  ] as const)
    for (let x = left - 30, i = 0; x < right + 40; x += 34, i++)
      poly(g, ink, [
        x - 34,
        y,
        x - 6,
        y - high * (0.5 + 0.5 * hx(i, high, 3)),
        x + 4,
        y - high * (0.4 + 0.5 * hx(i, high, 3)),
        x + 40,
        y,
      ])
  for (let i = 0; i < 26; i++) {
    const y = 160 + 3 * i
    rect(g, rgba('#a8f0e0', 0.35), lerp(left, right, hx(i, 2, 9)), y, 16 + 40 * hx(i, 3, 9), 1)
  }
}

/** A hand holds it by the point, a quarter of its length from the end. */
const spear = Kit.thing((g) => {
  rect(g, '#2c4058', -44, -2, 140, 4)
  rect(g, '#7c9cb8', -44, -2, 140, 1.4)
  for (const band of [-38, -12, 84]) rect(g, '#d8b050', band, -2.6, 4, 5.2)
  poly(g, '#d84048', [86, 2, 78, 16, 84, 12, 90, 18, 92, 2])
  poly(g, '#8cb0c4', [94, -3, 104, -8, 134, 0, 104, 8, 94, 3])
  poly(g, '#f0fcff', [94, -3, 104, -8, 134, 0, 98, 0])
})

/** Both hands hold the spear level at the hip. */
export const LEVELLED = poseOf([-4, 4, [20, 74], [-34, 62], [-24, -14], [26, 0]], 'levelled')
const LUNGE = poseOf([24, -16, [-60, -30], [74, 84], [-46, -52], [66, -4]], 'lunges low')

const LEAVES = 0.42
const BITES = 0.95

function callTheSerpent(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const v = { ...Kit.unarmed(P), mood: 'stern' } as const
  const armed = (x: number, y: number, o: Kit.FigureOptions, rot: number, s: number): Kit.Point => {
    S.fig(P.look, x, y, o)
    const hand = Kit.handOf(S, P.look, x, y, o)
    spear(S, hand.x, hand.y, s, rot)
    Kit.grip(S, P.look, x, y, o)
    return hand
  }
  bgLayer(g, 'veklaith lake', lake)
  S.lamp({ at: [250, 40], colour: '#c8fff0', reach: 150, shadow: '#08282c', depth: 0.5 })
  if (t < LEAVES) {
    // It rises behind him, and they look the same way.
    const k = eOut(t / 0.32)
    const at = (i: number): Kit.Point => ({
      x: 196 - 5 * i + 26 * Math.sin(0.26 * i),
      y: lerp(220, 92, k) + 8 * i + 2 * Math.sin(5 * T),
    })
    serpent(g, at, 20, 26)
    head(S, at(0).x + 14, at(0).y - 4, { s: 1.5, gape: 0.5 * seg(t, 0.2, LEAVES) })
    Kit.billow(g, 170, 214, 70, ['#2c7c7c', '#6ab8b0', '#c8fff0'], { k: 0.3 + 0.7 * k, a: 0.8, flat: 0.3 })
    const shot = Kit.closeUp(74, { pose: LEVELLED, v })
    armed(...shot, -0.08, 1.3)
    return
  }
  const aim = Kit.victims(S, P, 262, 206, BITES, BITES + 0.14)
  const gone = t - LEAVES
  const flown = seg(gone, 0, BITES - LEAVES)
  // Over him and down on the foes; then it lies around them.
  const way = (k: number): Kit.Point =>
    k <= 1
      ? { x: lerp(-110, aim.x - 22, k), y: lerp(150, 158, k) - 96 * Math.sin(Math.PI * Math.min(1, 1.06 * k)) }
      : { x: aim.x + 64 * Math.sin(3.4 * (k - 1)) - 22, y: 158 + 34 * (k - 1) }
  const coiled = flown + 1.1 * eOut(seg(t, BITES, 1.3))
  const at = (i: number): Kit.Point => way(coiled - 0.034 * i)
  serpent(g, at, 26, 15)
  const [now, before] = [at(0), at(1)]
  placed(g, now.x, now.y, 0.8 * Math.atan2(now.y - before.y, now.x - before.x), 1, () =>
    head(g, 8, 0, { s: 0.95, gape: flown < 0.96 ? seg(flown, 0.3, 0.8) : 0 }),
  )
  const lunges = t > BITES - 0.12
  const x = lerp(40, 104, eOut(seg(t, LEAVES, BITES)))
  Kit.shadow(g, x, 212, 56)
  const hand = armed(
    x,
    214,
    { k: 2, s: 0.84, pose: lunges ? LUNGE : Kit.stride(t, 7), v: { ...v, mouth: 'open' } },
    lunges ? 0.06 : -0.1,
    0.9,
  )
  if (t < BITES) return
  const splash = seg(t, BITES, 1.3)
  Kit.impact(g, hand.x + 118, hand.y + 6, 50, splash, PALE, 3)
  for (let i = 0; i < 22; i++) {
    const [side, up] = [(hx(i, 1, 8) - 0.5) * 150 * eOut(splash), 90 * hx(i, 2, 8) * Math.sin(Math.PI * splash)]
    ell(g, i % 3 ? LIT : '#ffffff', aim.x + side, 204 - up, 2.4, 3.4)
  }
  shine(g, aim.x, 160, 70, PALE, 0.7 * (1 - splash))
}

export const veklaithUlt = {
  ult: {
    line: 'Один выпад — записано.',
    side: 'l',
    d: 1.4,
    sfx: [
      [0.1, 'whoosh'],
      [0.82, 'swing'],
      [0.95, 'crit'],
    ],
    act: callTheSerpent,
  },
} satisfies Partial<Kit.HeroFilms>
