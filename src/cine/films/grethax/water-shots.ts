// Shots of the water court: a sword at its altar, the horns under a hat, and the sea that knows who closed it.
import type { Context } from '../../../art/canvas.ts'
import { MARGIN } from '../../../art/numbers.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import { bgLayer } from '../../kit/pictures.ts'
import {
  between,
  ell,
  eOut,
  flash,
  glow,
  grip,
  handOf,
  hx,
  LH,
  LW,
  leaving,
  lerp,
  lighter,
  line,
  placed,
  poly,
  prop,
  rect,
  rgba,
  seg,
  sm,
  sparks,
  unarmed,
  vgrad,
  vignette,
} from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import { bloom, flatRing, footing, orbiting, ripples, standing } from './brush.ts'

const JADE = '#4affc0'
const PALE = '#d8fff0'

const HATTED: Look = { acc: ['naginata:#dfe8ee', 'beltstrap:#5a4a3a', 'ushanka:#2c3c68'] }
const PARRYING: Look = { acc: HATTED.acc?.slice(1) }

/** The shaft held out before him, one hand over the other. */
const PARRY = poseOf([-8, 6, [62, 66], [96, 124], [-18, -8], [24, 2]])

/** The other hand gives while the spear stands in its own. */
const GIVING = poseOf([-2, -3, [-52, -84], [17, 12], [-10, -3], [9, 2]])

/** He holds his sword himself: the film paints it. */
const SWORDLESS: Look = { acc: [] }

const naginata = prop((g) => {
  rect(g, '#4a4c64', -62, -2, 82, 4)
  rect(g, '#7a7c94', -62, -2, 82, 1)
  for (const x of [-50, -30, -10]) rect(g, '#c84a3a', x, -2, 5, 4)
  rect(g, '#d8b050', 18, -3, 4, 6)
  poly(g, '#8a9cb0', [22, -3, 46, -4, 58, -10, 50, 3, 22, 3])
  poly(g, '#f0f8ff', [22, -2, 46, -3, 55, -8, 48, 0, 22, 0])
})
const greatsword = prop((g) => {
  rect(g, '#6a4438', -14, -2, 20, 4)
  for (const x of [-12, -8, -4]) rect(g, '#c88a3c', x, -2, 1, 4)
  rect(g, '#c88a3c', 5, -7, 4, 14)
  poly(g, '#5c5c70', [9, -6, 64, -5, 76, 2, 64, 6, 9, 6])
  poly(g, '#a0a2b4', [9, -5, 64, -4, 70, 0, 9, 0])
})

/** He strikes at the spear, not at the one who holds it. */
export const lunge: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_altar', T)
  const k = eOut(seg(t, 1.1, 1.4))
  const parries = t >= 1.05
  const he = { k: 2, s: 0.66, v: parries ? PARRYING : HATTED, pose: parries ? PARRY : 'stand' } as const
  const heX = 92 - 8 * k - Math.round(3 * seg(t, 1.5, 2.9) + Math.sin(31 * t) * seg(t, 1.5, 1.6))
  standing(S, 'veklaith', heX, 206, he)
  if (parries) {
    const [low, high] = [handOf(S, 'veklaith', heX, 206, he, -1), handOf(S, 'veklaith', heX, 206, he)]
    naginata(S, high.x, high.y, { rot: Math.atan2(high.y - low.y, high.x - low.x) })
    for (const side of [-1, 1] as const) grip(S, 'veklaith', heX, 206, he, side)
  }
  const x = lerp(300, 232, k)
  const attack =
    t < 1.1 ? between('stand', 'raise', seg(t, 0.5, 0.9)) : k < 1 ? 'leap' : between('raise', 'strike', eOut(seg(t, 1.36, 1.48)))
  const y = 206 - 26 * Math.sin(Math.PI * seg(t, 1.1, 1.4))
  const him = { k: 2, s: 0.68, flip: true, v: SWORDLESS, pose: attack } as const
  standing(S, 'skazhegy', x, y, him)
  const hand = handOf(S, 'skazhegy', x, y, him)
  const swing = lerp(-0.5, -2.9, eOut(seg(t, 1.36, 1.48)))
  greatsword(S, hand.x, hand.y, { rot: swing })
  grip(S, 'skazhegy', x, y, him)
  // Steel on steel, and neither gives way.
  if (t > 1.5) sparks(g, T, 130, 110, 12, 11, '#ffe0a0', 26)
  const cut = seg(t, 1.2, 1.36)
  if (cut > 0) {
    const fade = 1 - seg(t, 1.5, 2.3)
    lighter(g, () => {
      glow(g, 120, 112, 20 + 40 * seg(t, 1.2, 2.2), '#ff3a2a', 0.6)
      for (const [w, a] of [
        [5, 0.25],
        [2, 0.95],
      ] as const) {
        g.strokeStyle = rgba('#f4fbff', a * fade)
        g.lineWidth = w
        g.beginPath()
        g.ellipse(162, 152, 44, 52, 0.2, -0.9, -0.9 - 2.5 * cut, true)
        g.stroke()
      }
    })
  }
  if (t >= 1.2) flash(g, '#ffffff', 0.9 * (1 - seg(t, 1.2, 1.45)))
}

/** His hat without him: its crown, the fur round it, the badge and both flaps. */
const ushanka = prop((g) => {
  for (const side of [-1, 1]) {
    poly(g, '#6c7488', [11 * side, 0, 22 * side, 0, 23 * side, 14, 19 * side, 22, 13 * side, 20])
    poly(g, '#a8b0c4', [12 * side, 0, 20 * side, 0, 21 * side, 13, 18 * side, 19, 14 * side, 17])
  }
  poly(g, '#141c38', [-20, 0, -18, -15, -10, -21, 10, -21, 18, -15, 20, 0])
  poly(g, '#2c3c68', [-18, 0, -16, -14, -9, -19, 9, -19, 16, -14, 18, 0])
  poly(g, '#5068a4', [-14, -9, -12, -14, -6, -17, 2, -17, -6, -13])
  poly(g, '#6c7488', [-22, 4, -21, -8, -14, -11, 14, -11, 21, -8, 22, 4])
  poly(g, '#c0c8d8', [-20, 2, -19, -7, -13, -9, 13, -9, 19, -7, 20, 2])
  for (const tuft of [-14, -8, 8, 14]) rect(g, '#8c94a8', tuft, -6, 1, 5)
  ell(g, '#8a6a28', 0, -4, 4, 4)
  ell(g, '#e8c060', 0, -4, 3, 3)
})

/** Whoever took it off has it out of the picture at once. */
export const unhatted: ShotPainter = (S) => {
  const k = seg(S.t, 1.2, 1.55)
  if (k > 0 && k < 1) ushanka(S, 96 + 60 * k, 96 - 110 * k * k, { rot: 0.7 * k, s: 2.15 })
}

/** The hat comes off, and with it eleven years. */
export const horns: ShotPainter = (S) => {
  const { g, t, T } = S
  // Beside the tree, which would give him horns of its own.
  const x = 92
  S.bg('lf_altar', T)
  const k = sm(seg(t, 1, 2.3))
  ripples(g, t, 4, x, 203, 34, 136, JADE, 0.24)
  bloom(g, x, 150, 50 + 50 * k, JADE, PALE, 0.3 + 0.5 * k)
  // From the waist up, so that the horns are seen; the hat he has put down.
  const o = { k: 2, s: 1.1 } as const
  const off = eOut(seg(t, 0.2, 0.9))
  const his = { ...o, pose: between('lift', 'stand', off), v: { ...unarmed({ look: S.look('veklaith') }), closed: true } }
  if (k < 1) S.fig('veklaith', x, 276, { ...his, a: 1 - seg(k, 0.6, 1) })
  if (k > 0) S.fig('drefledux', x, 276, { ...o, a: seg(k, 0, 0.75), v: { mood: 'gentle', closed: k < 1 } })
  const hand = handOf(S, 'veklaith', x, 276, { ...his, pose: 'lift' })
  footing(g, x + 80, 206, 19, 0.4 * off)
  ushanka(S, lerp(hand.x, x + 76, off), lerp(hand.y, 193, off * off), { rot: 1.35 * off, s: 0.76 })
  orbiting(g, T, 40, x, 150, [78, 52], PALE, 0.4 + 0.6 * k)
}

/** A sabre that flies by itself, its point ahead. */
const sabre = prop((g) => {
  lighter(g, () => glow(g, 0, 0, 20, '#9ad8ff', 0.4))
  poly(g, '#7ab0d8', [-4, -2.4, 20, -3, 33, 0.6, 20, 3, -4, 2.4])
  poly(g, '#eaf6ff', [-4, -2, 20, -2.4, 31, 0.4, 20, 0.6, -4, 0.6])
  rect(g, '#e0a840', -7, -5, 3, 10)
  rect(g, '#8a4a28', -15, -1.5, 8, 3)
  ell(g, '#e0a840', -16, 0, 2, 2)
})

/** Four of his swords have come along to the arrest, and the two whom it is about keep still. */
export const lieutenant: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_altar', T)
  const x = 96
  lighter(g, () => glow(g, x, 144, 104, '#9ad8ff', 0.5))
  const startled = seg(t, 0.2, 0.5)
  standing(S, 'drefledux', 214, 197, { k: 2, s: 0.54, flip: true, v: { mood: 'gentle' } })
  standing(S, 'skazhegy', 268, 200, {
    k: 2,
    s: 0.56,
    flip: true,
    pose: between('stand', 'reel', 0.5 * startled),
    v: { mood: 'blank' },
  })
  const swords = [0, 1, 2, 3].map((i) => 1.4 * T + (i * Math.PI) / 2)
  const fly = (front: boolean): void => {
    for (const angle of swords) {
      const depth = Math.sin(angle)
      if (depth > 0 !== front) continue
      // At his word they point where he points.
      const told = eOut(seg(t, 0.5, 0.9))
      const turn = Math.atan2(26 * Math.cos(angle), -70 * depth)
      sabre(S, x + 62 * Math.cos(angle), 146 + 26 * depth, { rot: turn * (1 - told), s: 0.95 + 0.2 * depth, grows: true })
    }
  }
  fly(false)
  standing(S, 'bigar', x, 208, {
    k: 2,
    s: 0.68,
    pose: between('stand', 'reach', eOut(seg(t, 0.1, 0.4))),
    v: { ...unarmed({ look: S.look('bigar') }), mood: 'stern', mouth: 'open' },
  })
  fly(true)
}

/** The water carries him, and listens. */
export const heir: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_ocean', T)
  const k = seg(t, 0, 3)
  ripples(g, t, 4, 160, 196, 36, 170, JADE, 0.22)
  for (let i = 0; i < 7; i++)
    rect(g, rgba('#06283c', 0.3 - 0.03 * i), 160 - 14 + i + Math.round(2 * Math.sin(3 * T + i)), 198 + 3 * i, 28 - 2 * i, 2)
  bloom(g, 160, 150, 34 + 70 * k, JADE, PALE, 0.35 + 0.4 * k)
  S.fig('drefledux', 160, 197, { pose: t < 1 ? 'stand' : GIVING })
  flatRing(g, rgba(PALE, 0.8), 1, 160, 197, 20 + Math.sin(3 * T), 0.2)
  orbiting(g, T, 30, 160, 140, [88, 56], PALE)
}

const FALL = { deep: '#0c5a68', mid: '#1c98a0', light: '#8af4e8' }

/** Water that falls between two columns, its bright edge on the side of the gap. */
function fall(g: Context, t: number, x0: number, x1: number, foot: number, inner: number): void {
  if (x1 - x0 <= 0) return
  vgrad(
    g,
    0,
    foot,
    [
      [0, FALL.deep],
      [0.6, FALL.mid],
      [1, '#5ad0cc'],
    ],
    x0,
    x1 - x0,
  )
  for (let i = 0; i < 70; i++) {
    const x = Math.round(160 + (hx(i, 1, 87) - 0.5) * 440)
    if (x < x0 + 1 || x > x1 - 2) continue
    const long = 24 + 50 * hx(i, 2, 87)
    const y = ((hx(i, 3, 87) * 300 + t * (120 + 110 * hx(i, 4, 87))) % (foot + long)) - long
    rect(
      g,
      rgba(i % 3 ? FALL.light : '#ffffff', 0.22 + 0.3 * hx(i, 5, 87)),
      x,
      Math.max(0, y),
      i % 4 ? 1 : 2,
      Math.min(long, foot - Math.max(0, y)),
    )
  }
  for (const [w, a] of [
    [5, 0.3],
    [2, 0.9],
  ] as const) {
    rect(g, rgba('#e8fffa', a), inner > x0 ? x1 - w : x0, 0, w, foot)
  }
  for (let i = 0; i < 40; i++) {
    const x = x0 + (x1 - x0) * hx(i, 6, 87)
    ell(g, rgba('#e8fffa', 0.4), x, foot - 1 + 3 * hx(i, 7, 87), 5 + 3 * Math.sin(5 * t + i), 2.4)
  }
}

const PUDDLES = [
  [52, 190, 30],
  [256, 184, 24],
  [104, 207, 22],
  [276, 205, 34],
  [214, 196, 14],
] as const

/** A fish out of one wall of water, on its way to the other, `k` of its leap. */
function leapingFish(g: Context, from: number, to: number, k: number): void {
  if (k <= 0 || k >= 1) return
  const at = (way: number): number => 88 - 44 * Math.sin(Math.PI * Math.max(0, way))
  const [x, y] = [lerp(from, to, k), at(k)]
  for (let i = 1; i < 7; i++) rect(g, rgba('#e8fffa', 0.8 - 0.1 * i), x - 7 * i, at(k - 0.045 * i) + i * i * 0.6, 2, 2)
  placed(g, x, y, Math.atan2(-138 * Math.cos(Math.PI * k), to - from), 1.5, () => {
    poly(g, '#0c3450', [-8, 0, -15, -6, -13, 0, -15, 6])
    ell(g, '#0c3450', 0, 0, 10, 5)
    poly(g, '#ff9a5a', [-8, 0, -14, -4, -12, 0, -14, 4])
    ell(g, '#ff9a5a', 0, 0, 9, 4)
    ell(g, '#ffe0b0', 1, 1.6, 7, 2)
    rect(g, '#14202c', 5, -2, 2, 2)
  })
}

/** The sea steps aside. */
export const parting: ShotPainter = (S) => {
  const { g, t, T } = S
  vgrad(g, 0, 170, [
    [0, '#041428'],
    [1, '#12506a'],
  ])
  lighter(g, () => glow(g, 160, 96, 130, '#8af4ff', 0.35))
  // Far off stand rocks that have never been dry.
  for (let i = -3; i < 15; i++) {
    const h = 8 + 26 * hx(i, 1, 105) * Math.min(1, Math.abs(i - 6) / 4)
    poly(g, i % 2 ? '#0c3450' : '#0a2c46', [27 * i - 20, 171, 27 * i - 8, 170 - 0.7 * h, 27 * i + 4, 170 - h, 27 * i + 16, 170 - 0.5 * h, 27 * i + 26, 171]) // biome-ignore format: one outline
  }
  vgrad(g, 170, LH, [
    [0, '#2c3c4c'],
    [1, '#4a6070'],
  ])
  for (let i = 0; i < 30; i++)
    ell(
      g,
      rgba(i % 2 ? '#8aa4ac' : '#1c2c3c', 0.25),
      -50 + 420 * hx(i, 1, 107),
      174 + 62 * hx(i, 2, 107),
      18 + 24 * hx(i, 3, 107),
      1.5,
    )
  // Puddles are left, with the sky in them.
  for (const [x, y, r] of PUDDLES) {
    ell(g, '#14466a', x, y, r, 0.2 * r)
    ell(g, '#0a1c44', x, y + 0.5, 0.86 * r, 0.15 * r)
    for (let i = 0; i < 4; i++) {
      rect(
        g,
        rgba('#ffffff', 0.6 + 0.4 * Math.sin(3 * T + i + x)),
        Math.round(x + r * (hx(i, x, 3) - 0.5)),
        Math.round(y + 0.16 * r * (hx(i, x, 4) - 0.5)),
        1,
        1,
      )
    }
  }
  // It goes as far as it must, and stands there.
  const gap = 110 * sm(t / 3.2)
  const edge = g._wide ? MARGIN : 0
  // In the wide layout the walls have further to go.
  const half = gap * (1 + edge / 160)
  fall(g, T, -edge, 160 - half, 178, 160)
  fall(g, T, 160 + half, LW + edge, 178, 0)
  bloom(g, 160, 150, 70, JADE, PALE, 0.55)
  for (const [who, x] of [
    ['quainyk', 62],
    ['grobrax', 94],
    ['dashas', 204],
  ] as const)
    standing(S, who, x, 184, { k: 1, s: 0.8, behind: true })
  standing(S, 'drefledux', 160, 206, { k: 2, s: 0.66, pose: t < 0.4 ? 'stand' : GIVING, v: { closed: t < 1.4 } })
  leapingFish(g, 160 - half, 160 + half, seg(t, 2.3, 3.6))
}

/** A post with a lantern of jade on the causeway's edge. */
const lantern = prop((g, _, t) => {
  poly(g, '#3a4c5c', [-6, 0, 7, 0, 4, -5, -3, -5])
  rect(g, '#4a6070', -2, -50, 5, 50)
  for (const y of [-16, -34]) rect(g, '#8aa4b4', -3, y, 7, 2)
  poly(g, '#3a4c5c', [-10, -64, 0, -73, 11, -64])
  rect(g, '#1c6a5c', -6, -64, 13, 14)
  rect(g, '#a8ffe0', -4, -62, 9, 10)
  rect(g, '#1c6a5c', 0, -62, 1, 10)
  lighter(g, () => glow(g, 0, -57, 26, JADE, 0.7 + 0.08 * Math.sin(4 * t)))
})

/** Each wall of water is a wedge, lowest where the way ends: its top and its foot so far from the middle. */
const wedge = (way: number): readonly [top: number, foot: number] => [72 - 0.6 * (way - 30), 112 + 1.07 * (way - 30)]

/** The causeway with its walls, as far as they stand still. */
function wayDown(g: Context): void {
  const rim = 160 + (g._wide ? MARGIN : 0)
  vgrad(g, 0, LH, [
    [0, '#061a3c'],
    [0.5, '#14567c'],
    [1, '#0a2c4c'],
  ])
  lighter(g, () => glow(g, 160, 62, 110, '#d8fff8', 0.6))
  for (const side of [-1, 1]) {
    const at = (x: number): number => 160 + side * x
    const shade = g.createLinearGradient(at(30), 0, at(rim), 0)
    shade.addColorStop(0, '#5ac8d0')
    shade.addColorStop(0.35, FALL.mid)
    shade.addColorStop(1, FALL.deep)
    g.fillStyle = shade
    g.beginPath()
    for (const [x, y] of [
      [30, 72],
      [rim, wedge(rim)[0]],
      [rim, LH],
      [150, LH],
      [30, 112],
    ]) {
      g.lineTo(at(x), y)
    }
    g.fill()
    for (let i = 0; i < 60; i++) {
      const way = 30 + (rim - 30) * hx(i, 1, 89) ** 0.8
      const [top, foot] = wedge(way)
      rect(g, rgba(i % 2 ? FALL.deep : '#48c8c8', 0.3), at(way), top, 1 + 7 * (way / 160), foot - top)
    }
    line(g, '#e8fffa', 1.5, at(30), 72, at(rim), wedge(rim)[0])
  }
  poly(g, '#3a4a58', [134, 108, 186, 108, 304, LH, 16, LH])
  poly(g, '#7a92a0', [138, 108, 182, 108, 292, LH, 28, LH])
  for (let i = 0; i < 9; i++) {
    const k = (i / 9) ** 1.9
    const y = Math.round(108 + 132 * k)
    rect(g, '#4c6070', 138 - 110 * k, y, 44 + 220 * k, 1 + k)
    const shift = i % 2 ? 0.3 : 0.62
    rect(g, '#4c6070', 138 - 110 * k + shift * (44 + 220 * k), y, 1 + k, 132 * (((i + 1) / 9) ** 1.9 - k))
  }
}

const FOLLOWING = [
  ['grobrax', 122, 196],
  ['dashas', 204, 200],
  ['quainyk', 86, 206],
] as const

/** The way down, between two walls of water. */
export const causeway: ShotPainter = (S) => {
  const { g, T } = S
  bgLayer(g, 'lf_causeway', wayDown)
  const far = 130 + (g._wide ? MARGIN : 0)
  for (const side of [-1, 1]) {
    for (let i = 0; i < 80; i++) {
      const way = 30 + far * hx(i, 1, 90) ** 0.8
      const near = way / 160
      const [top, foot] = wedge(way)
      const long = (20 + 60 * hx(i, 2, 90)) * near
      const y = top + ((hx(i, 3, 90) * 300 + T * (70 + 150 * near)) % (foot - top + long)) - long
      const from = Math.max(top, y)
      rect(
        g,
        rgba(i % 4 ? FALL.light : '#ffffff', 0.2 + 0.35 * hx(i, 4, 90)),
        160 + side * way,
        from,
        near > 0.6 ? 2 : 1,
        Math.min(foot, y + long) - from,
      )
    }
    for (let i = 0; i < 36; i++) {
      const way = 30 + far * (i / 36)
      const r = 2 + 7 * (way / 160)
      ell(g, rgba('#e8fffa', 0.35), 160 + side * way, wedge(way)[1] - 1, r, 0.5 * r + Math.sin(5 * T + 2 * i))
    }
  }
  for (const [way, y, s] of [
    [42, 136, 0.7],
    [92, 190, 1],
  ] as const)
    for (const side of [-1, 1]) {
      footing(g, 160 + way * side, y, 11 * s)
      lantern(S, 160 + way * side, y, { s, t: T + side })
    }
  // He goes first; who follows him knows where the step is by now.
  standing(S, 'drefledux', 160, 166, { k: 2, s: 0.36, ...leaving(T) })
  for (const [i, [who, x, y]] of FOLLOWING.entries()) standing(S, who, x, y, { k: 2, s: 0.5, ...leaving(T + 0.23 * i) })
  vignette(g, 0.4, '#02101c')
}
