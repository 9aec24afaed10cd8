// Shots of the battle on the summit.
import { type Context, clipped } from '../../art/canvas.ts'
import { poseOf } from '../../art/people/figure/pose.ts'
import { bgLayer } from '../kit/pictures.ts'
import {
  BAR,
  between,
  daylight,
  eIn,
  ell,
  embers,
  engine,
  engineArm,
  eOut,
  expressSide,
  flash,
  glow,
  grip,
  handOf,
  hexShield,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  line,
  placed,
  poly,
  prop,
  rect,
  rgba,
  ring,
  seg,
  shadow,
  shards,
  sm,
  smoke,
  stride,
  unarmed,
  vgrad,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { blaze, poker } from './camp.ts'
import { face } from './direction.ts'
import { butterflies, gun, lance } from './pieces.ts'

const SUMMIT = { summit: true }
const AIR = { ...SUMMIT, kind: 'air' }

/** On the knees, bent over an edge: one hand on it, and the other arm down to somebody. */
const OVER_EDGE = poseOf([108, -48, [-30, 26], [34, 16], [-2, -88], [20, -82]])
/** By one hand from hers, his face up to her. */
const HELD = poseOf([9, -2, [-34, -14], [146, 158], [-14, -30], [10, -14]])

/** The machine that built the city gets up. */
export const awakening: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 2.5 * (1 - seg(t, 2.8, 3.8)))
  S.bg('hill', T, SUMMIT)
  engine(S, 160, lerp(360, 250, eOut(seg(t, 0, 3.2))), { s: 0.9 })
  shards(g, seg(t, 0.2, 2.2), 160, 190, 30, 13, '#9ad8f0', 140, '#ffffff')
  // Snow that lay on it for centuries slides off over whoever woke it.
  const slid = seg(t, 1.2, 3.4)
  for (const x of [96, 224]) smoke(g, T, x, lerp(120, 206, slid), 10, 40, '#e8f2ff', 0.8 * Math.sin(Math.PI * slid))
  const awed = { k: 1, s: 0.5, behind: true, pose: t < 1.4 ? 'stand' : 'reel' } as const
  for (const [who, x, y] of [
    ['dashas', 62, 200],
    ['grobrax', 90, 207],
    ['gabesku', 262, 204],
  ] as const) {
    shadow(g, x, y, 20)
    S.fig(who, x - 8 * seg(t, 1.4, 2), y, awed)
  }
  g.restore()
}

/** The train takes aim from above the clouds, and is thrown back by its own shot. */
export const orbit: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { tint: 'queklim', planet: { x: 160, y: 300, r: 180, kind: 'queklim' } })
  const [tx, ty] = [262, 164]
  const fired = t >= 1.2
  const kick = fired ? 14 * (1 - seg(t, 1.2, 2.2)) : 0
  if (!fired) {
    // Where it aims, the rings close in.
    const close = seg(t, 0, 1.1)
    for (const r of [44 - 30 * close, 28 - 16 * close]) ring(g, rgba('#ff7a5a', 0.4 + 0.6 * close), 1.5, tx, ty, r)
    for (const [dx, dy] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ] as const)
      line(g, '#ff7a5a', 1.5, tx + 8 * dx, ty + 8 * dy, tx + 15 * dx, ty + 15 * dy)
  }
  expressSide(S, 150 - kick, 84 - 0.5 * kick, { s: 0.86, rot: 0.12, cars: 3 })
  const [x, y] = [194 - kick, 84 - 0.4 * kick]
  lighter(g, () => {
    glow(g, x, y, 10 + 40 * seg(t, 0, 1.2), '#9af0ff', 0.9)
    if (!fired) return
    const w = (5 + Math.sin(40 * T)) * (1 - seg(t, 2.2, 2.6))
    if (w > 0) {
      line(g, rgba('#7ad8ff', 0.5), 3 * w, x, y, tx, ty)
      line(g, '#f4ffff', w, x, y, tx, ty)
    }
    const k = seg(t, 1.2, 2.6)
    glow(g, tx, ty, 34 + 16 * k, '#ffe8c0', 0.9 - 0.5 * k)
    glow(g, tx, ty, 20, '#ffffff', 1)
    glow(g, tx, ty, 12, '#ffffff', 1)
    for (const lag of [0, 0.3]) {
      const wave = seg(k, lag, 0.7 + lag)
      if (wave <= 0 || wave >= 1) continue
      g.strokeStyle = rgba('#c8f4ff', 1 - wave)
      g.lineWidth = 3
      g.beginPath()
      g.ellipse(tx, ty, 110 * wave, 26 * wave, -0.2, 0, 2 * Math.PI)
      g.stroke()
    }
  })
}

const WITNESSES = [
  ['dashas', 256],
  ['grobrax', 280],
  ['gabesku', 304],
] as const

/** The shot arrives, and the arm that was raised against the town falls into the snow. The machine sways, and feels for it. */
export const severed: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 3 * (1 - seg(t, 0.8, 1.6)) + 4 * (seg(t, 1.24, 1.3) - seg(t, 1.3, 1.8)))
  S.bg('hill', T, SUMMIT)
  const cut = t > 0.35
  const sways = cut ? 0.05 + 0.13 * Math.sin(3.4 * (t - 0.35)) * Math.exp(-0.9 * (t - 0.35)) : 0
  const feels = sm(seg(t, 1, 1.9))
  placed(g, 176, 250, sways, 1, () => engine(S, 0, 0, { s: 0.9, armL: 2.1, noLeft: cut, armR: -1.35 * feels }))
  if (cut) {
    const fall = eIn(seg(t, 0.4, 1.3))
    engineArm(S, lerp(109, 92, fall), lerp(115, 196, fall), { s: 0.9, rot: lerp(1.75, 1.46, fall) })
    if (fall >= 1) smoke(g, T, 46, 206, 9, 54, '#d8e4f4', 0.8 * (1 - seg(t, 1.5, 2.9)))
  }
  const fade = 1 - seg(t, 0.6, 1.4)
  const [x, y] = [98, 112]
  lighter(g, () => {
    if (fade > 0) {
      line(g, rgba('#7ad8ff', 0.5 * fade), 26, x + 40, BAR - 20, x, y + 90)
      line(g, rgba('#f4ffff', fade), 9, x + 40, BAR - 20, x, y + 90)
    }
    glow(g, x + 8, y, 80, '#9af0ff', 1 - seg(t, 0.4, 1.6))
  })
  shards(g, seg(t, 0.3, 1.8), x + 8, y, 34, 17, '#57506a', 130, '#e0b050')
  for (const [i, [who, at]] of WITNESSES.entries()) {
    const pose = t < 0.9 + 0.1 * i ? 'crouch' : between('crouch', 'cheer', seg(t, 1.4 + 0.2 * i, 1.7 + 0.2 * i))
    shadow(g, at, 206, 22)
    S.fig(who, at, 206, { s: 0.5, behind: true, pose })
  }
  g.restore()
}

/** A plate of the machine's armour, so many units wide: a foothold in the air. */
const plate = prop<{ w: number }>(
  (g, { w }) => {
    poly(g, '#342e44', [0, 0, w, 0, w - 6, 12, 22, 18])
    poly(g, '#57506a', [0, 0, w, 0, w - 2, 5, 8, 6])
    for (let x = 14; x < w - 6; x += 22) {
      ell(g, '#8a82a0', x, 3, 1.4, 1.4)
      rect(g, '#1a1626', x + 11, 1, 1, 9)
    }
    rect(g, '#e0b050', 0, -1, w, 2)
    for (let x = 24; x < w - 20; x += 31) poly(g, '#a8e0f4', [x, 14, x + 7, 13, x + 3, 22])
  },
  { fine: 1 },
)
const ledge = (S: CineStage, left: number, right: number, y: number): void => plate(S, left, y, { w: right - left })

/** Where the ramp leads, and the gap that was shot into it. */
const slope = (u: number): readonly [x: number, y: number] => [lerp(28, 300, u), lerp(232, 106, u)]
const [GAP, EDGE] = [0.44, 0.62]

/** Its pieces, and where they lie on it. */
const beam = prop<{ from: number; to: number }>(
  (g, { from, to }) => {
    const [[x0, y0], [x1, y1]] = [slope(from), slope(to)]
    poly(g, '#2c2740', [x0 - 6, y0 + 2, x1 - 4, y1 + 2, x1 + 8, y1 + 14, x0 + 10, y0 + 18])
    poly(g, '#57506a', [x0 - 6, y0 + 1, x1 - 4, y1 + 1, x1 + 2, y1 + 7, x0, y0 + 8])
    for (let u = from + 0.04; u < to; u += 0.09) {
      const [x, y] = slope(u)
      rect(g, '#e0b050', x - 5, y + 2, 13, 2)
      ell(g, '#8a82a0', x + 12, y - 1, 1.4, 1.4)
      rect(g, '#1a1626', x + 5, y + 4, 1, 10)
    }
  },
  { fine: 100 },
)
const piece = (S: CineStage, from: number, to: number): void => beam(S, 0, 0, { from, to })

/** What they are climbing on, as far as it is seen through the snow. */
function looming(g: Context, x: number, y: number, t: number): void {
  bgLayer(g, `looming|${x}|${y}`, (own) => {
    engine(daylight(own), x, y, { s: 1.25, noLeft: true })
    own.globalCompositeOperation = 'source-atop'
    rect(own, rgba('#34406c', 0.62), 0, -60, LW, 400)
  })
  lighter(g, () => glow(g, x, y - 251, 34, '#7ad8ff', 0.4 + 0.2 * Math.sin(5 * t)))
}

/** The fallen arm is a way up, for whoever runs and leaps. */
export const ramp: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, AIR)
  looming(g, 330, 330, T)
  piece(S, -0.1, GAP)
  piece(S, EDGE, 1.05)
  shards(g, seg(t, 0, 1.4), ...slope(0.53), 16, 51, '#57506a', 60, '#e0b050')
  const k = t / S.d
  const u = lerp(0.04, 0.86, k)
  const leap = seg(u, GAP - 0.03, EDGE + 0.03)
  const [x, y] = slope(u)
  const aloft = leap > 0 && leap < 1
  S.fig('grobrax', x, y - 34 * Math.sin(Math.PI * leap), {
    pose: aloft ? 'leap' : stride(t, 5),
    v: { mood: 'serious' },
  })
  for (let i = 0; i < 2; i++) {
    const [x, y, s] = [208 + 44 * i, 126 - 17 * i, 0.5 + 0.4 * i]
    if (t < s) S.foe('drazushan', x, y + 6, 44)
    else if (t < s + 0.3) lighter(g, () => line(g, '#ffe0a0', 2, 20, 40, x, y))
    else shards(g, 1.5 * (t - s - 0.3), x, y, 10, i + 30, '#9ad8f0', 30)
  }
}

/** Both hang on one hand: she leans over the edge, and holds the hero by his. */
export const caught: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, AIR)
  looming(g, 300, 300, T)
  const fallen = seg(t, 0, 0.4)
  const her = {
    k: 2,
    s: 0.74,
    pose: OVER_EDGE,
    flip: true,
    v: { ...unarmed({ look: S.look('vegyx') }), mood: 'serious' },
  } as const
  const hold = handOf(S, 'vegyx', 226, 108, her)
  const held = { k: 2, s: 0.6, pose: fallen < 1 ? 'reel' : HELD, v: { mood: fallen < 1 ? 'blank' : 'serious' } } as const
  const hand = handOf(S, 'grobrax', 0, 0, held)
  const sway = fallen < 1 ? 0 : 4 * Math.sin(9 * (t - 0.4)) * (1 - seg(t, 0.4, S.d))
  const below = [hold.x - hand.x + sway, hold.y - hand.y + 2] as const
  ledge(S, 204, 384, 106)
  if (fallen === 1) {
    shadow(g, 248, 109, 66)
    S.fig('vegyx', 226, 108, her)
  }
  S.fig('grobrax', lerp(150, below[0], fallen), lerp(156, below[1], eIn(fallen)), held)
  if (fallen < 1) return
  grip(S, 'vegyx', 226, 108, her)
  butterflies(g, T, 240, 60, 0.8 * seg(t, 0.4, 0.6))
}

/** Gabesku's bolt carries the hero the rest of the way and over the edge, and the camera goes up with him. */
export const lifted: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, AIR)
  g.save()
  g.translate(0, Math.round(30 * sm(seg(t, 0.75, 1.7))))
  looming(g, 196, 320, T)
  g.restore()
  const [caughtIt, rise, over] = [seg(t, 0.55, 0.75), eOut(seg(t, 0.75, 1.5)), seg(t, 1.5, 1.85)]
  g.save()
  g.translate(0, Math.round(70 * sm(seg(t, 0.75, 1.7))))
  ledge(S, 190, 350, 200)
  ledge(S, -60, 96, 190)
  const her = {
    k: 2,
    s: 0.6,
    pose: between('stand', 'aim', seg(t, 0.05, 0.4) - seg(t, 1.7, 2.1)),
    v: { mood: 'serious' },
  } as const
  const muzzle = handOf(S, 'gabesku', 56, 190, her)
  shadow(g, 56, 191, 36)
  S.fig('gabesku', 56, 190, her)
  gun(S, muzzle.x - 12, muzzle.y, -0.14 + 0.9 * seg(t, 1.7, 2.1))
  grip(S, 'gabesku', 56, 190, her)
  // From the hand at the edge to the knees on it; then he looks back at her.
  const up = t > 2.05
  const pose = up ? 'kneel' : over ? between('hang', 'crawl', over) : between('pounce', 'hang', seg(t, 0.45, 0.7))
  const him = { k: 2, s: 0.6, pose, flip: up, v: { mood: up ? 'smile' : 'serious' } } as const
  const hang = handOf(S, 'grobrax', 0, 0, { ...him, flip: false, pose: 'hang' })
  const [x, y] = [lerp(lerp(222, 230 - hang.x, rise), 262, over), lerp(lerp(200, 64 - hang.y, rise), 62, over)]
  // Whoever has pulled him up so far stays to watch.
  shadow(g, 292, 201, 36)
  S.fig('vegyx', 292, 200, { k: 2, s: 0.6, flip: true, v: { ...unarmed({ look: S.look('vegyx') }), mood: 'cool' } })
  ledge(S, 226, 400, 62)
  if (over) shadow(g, x, 63, 50 * over)
  S.fig('grobrax', x, y, him)
  if (caughtIt && over < 1) {
    // It takes him along by the hand.
    const hand = handOf(S, 'grobrax', x, y, him)
    const [tipX, tipY] = [lerp(muzzle.x + 24, hand.x, caughtIt), lerp(muzzle.y - 4, hand.y - 4, caughtIt)]
    lighter(g, () => {
      g.globalAlpha *= 1 - over
      glow(g, muzzle.x + 24, muzzle.y - 4, 26, '#ffffff', 1 - seg(t, 0.55, 0.85))
      line(g, rgba('#9af0ff', 0.6 * (1 - rise)), 3, muzzle.x + 24, muzzle.y - 4, tipX, tipY)
      line(g, '#d8fbff', 3, tipX - 5, tipY + 3, tipX + 9, tipY - 22)
      glow(g, tipX + 6, tipY - 14, 22, '#9ae8ff', 0.9)
    })
  }
  g.restore()
}

/** The head of the Keeper's spear, and its shaft, which is cut from one icicle: below the point. */
const spearHead = prop((g) => {
  for (const side of [-1, 1]) {
    poly(g, '#3a86c0', [0, 18, 15 * side, 6, 9 * side, 22, 3 * side, 30])
    poly(g, '#b8ecff', [0, 18, 12 * side, 9, 7 * side, 20])
  }
  poly(g, '#4a9ad0', [0, -18, 10, 12, 0, 28])
  poly(g, '#a8e4fa', [0, -18, -10, 12, 0, 28])
  poly(g, '#f4feff', [0, -12, -6, 11, 0, 18])
  for (const y of [29, 34]) rect(g, '#e8f4fa', -5, y, 10, 3)
})
const spearShaft = prop((g) => {
  poly(g, '#4a9ad0', [-3, 0, 3, 0, 3, 150, 0, 162, -3, 150])
  rect(g, '#c0ecff', -3, 0, 3, 150)
  for (let y = 14; y < 150; y += 17) poly(g, '#f4feff', [-3, y, 3, y + 5, 3, y + 8, -3, y + 3])
})

/** The whole spear, held at the origin: its foot and its tip are so far below it. */
function iceSpear(S: CineStage, foot: number, tip: number): void {
  clipped(S.g, { x: -20, y: tip, w: 40, h: foot - tip }, () => spearShaft(S, 0, foot - 162))
  spearHead(S, 0, tip)
}

/** It grows out of her fist, while she asks to be forgiven for it. */
export const frostSpear: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = eOut(seg(t, 0.9, 2.3))
  const [foot, tip] = [lerp(0, 66, k), lerp(0, -96, k)]
  lighter(g, () => {
    glow(g, 0, 0, 26 + 10 * k, '#9ae8ff', 0.7 + 0.1 * Math.sin(6 * T))
    glow(g, 0, tip, 40, '#7ad8ff', 0.7 * k)
  })
  if (!k) return
  iceSpear(S, foot, tip)
  for (let i = 0; i < 10; i++) {
    const fall = (0.7 * T + hx(i, 1, 77)) % 1
    rect(g, rgba('#e8fbff', (1 - fall) * k), -16 + 32 * hx(i, 2, 77), lerp(tip, foot, hx(i, 3, 77)) + 26 * fall, 2, 2)
  }
}

/** The Keeper's spear strikes the hero down: a step back, the knees, the snow. */
export const struck: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 4 * (seg(t, 0.44, 0.46) - seg(t, 0.46, 0.8)) + 3 * (seg(t, 1.78, 1.8) - seg(t, 1.8, 2)))
  S.bg('hill', T, SUMMIT)
  const [blow, knees, floor] = [eOut(seg(t, 0.43, 0.6)), seg(t, 0.8, 1.15), eIn(seg(t, 1.45, 1.8))]
  const pose = floor ? between('sink', 'lie', floor) : knees ? between('reel', 'sink', knees) : between('guard', 'reel', blow)
  const x = lerp(150, 118, blow)
  shadow(g, 274, 186, 30)
  const her = {
    k: 2,
    s: 0.6,
    flip: true,
    pose: t < 0.16 ? 'raise' : between('strike', 'stand', seg(t, 0.9, 1.5)),
    v: { mood: 'gentle', closed: t > 1.2 },
  } as const
  // The spear leaves her hand over her shoulder, and goes to his chest.
  const thrower = handOf(S, 'trirasom', 274, 186, { ...her, pose: 'raise' })
  const k = seg(t, 0.16, 0.45)
  const flying = (): void => {
    const [spearX, spearY] = [lerp(thrower.x, 184, k), lerp(thrower.y, 92, k)]
    lighter(g, () => glow(g, spearX - 34, spearY, 34, '#7ad8ff', 0.9))
    placed(g, spearX, spearY, lerp(-1.3, -1.62, k), 0.62, () => iceSpear(S, 66, -60))
  }
  if (!k) flying()
  S.fig('trirasom', 274, 186, her)
  shadow(g, x + 26 * floor, 206, 56 + 70 * floor)
  S.fig('grobrax', x, 206, { k: 2, s: 0.95, pose, v: knees ? { closed: true } : { mood: 'serious' } })
  if (k && k < 1) flying()
  if (t > 0.45) {
    lighter(g, () => glow(g, 148, 88, 60 * (1 - seg(t, 0.5, 1.4)), '#ffffff', 1))
    shards(g, seg(t, 0.45, 1.5), 148, 88, 18, 33, '#b8f4ff', 60)
  }
  g.restore()
  flash(g, '#000000', seg(t, 2, 3))
}

/** A hollow in the amber: planes of gold that close in over a floor. */
function hollow(g: Context): void {
  vgrad(g, 0, LH, [
    [0, '#3a1a06'],
    [0.6, '#c07a20'],
    [1, '#6a3408'],
  ])
  const [x, y] = [176, 104]
  for (let i = 0; i < 13; i++) {
    const [from, to] = [0.483 * i, 0.483 * (i + 1)]
    const near = 56 + 34 * hx(i, 1, 91)
    const far = near + 60 + 50 * hx(i, 2, 91)
    const point = (angle: number, r: number) => [x + 1.5 * r * Math.cos(angle), y + r * Math.sin(angle)]
    poly(g, rgba(i % 2 ? '#ffcf70' : '#8a4a10', 0.3), [
      ...point(from, near),
      ...point(to, near),
      ...point(to, far),
      ...point(from, far),
    ])
    poly(g, rgba(i % 3 ? '#4a2208' : '#e09a38', 0.45), [
      ...point(from, far),
      ...point(to, far),
      ...point(to, 400),
      ...point(from, 400),
    ])
    line(g, rgba('#ffe8b0', 0.3), 1, ...(point(from, near) as [number, number]), ...(point(from, 400) as [number, number]))
  }
  poly(g, '#7a4210', [-60, 196, 60, 184, 270, 182, 380, 194, 380, LH, -60, LH])
  poly(g, '#b87428', [-60, 196, 60, 184, 270, 182, 380, 194, 300, 200, 40, 202])
}

/** The amber bursts, and what burned in it burns in the hero's hand. */
export const ignition: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 3 * (seg(t, 1.68, 1.7) - seg(t, 1.7, 2.5)))
  bgLayer(g, 'hollow', hollow)
  const taken = eOut(seg(t, 0.8, 1.5))
  const up = eOut(seg(t, 1.6, 2))
  S.lamp({ at: [200, 70], colour: '#ffe0a0', reach: 150, shadow: '#4a2408', depth: 0.6 })
  shadow(g, 150, 205, 50)
  const him = {
    k: 2,
    s: 0.62,
    pose: up ? between('reach', 'lift', up) : between('sink', 'reach', taken),
    v: { closed: t < 1, mood: 'serious' },
  } as const
  const hand = handOf(S, 'grobrax', 150, 204, him)
  lighter(g, () => glow(g, hand.x, hand.y - 30, 70 + 60 * up, '#ffb040', 0.4 + 0.4 * taken))
  S.fig('grobrax', 150, 204, him)
  // The poker that he was offered lies before him. Raised, it is a spear.
  const forged = seg(t, 1.74, 1.9)
  if (forged < 1) {
    const turn = lerp(lerp(1.5, 0.5, taken), 0, up)
    poker(S, lerp(214, hand.x, taken), lerp(202, hand.y, taken), { rot: turn, s: 1.1 + 0.5 * forged, grows: true })
  } else lance(S, hand.x, hand.y + 36, 1, 0, 0.8)
  lighter(g, () => glow(g, hand.x, hand.y - 20, 70, '#fff4c8', Math.sin(Math.PI * seg(t, 1.66, 2.1))))
  if (taken === 1) grip(S, 'grobrax', 150, 204, him)
  const split = eOut(seg(t, 1.7, 2.6))
  if (split) {
    for (let i = 0; i < 9; i++) {
      let [x, y] = [hand.x, hand.y - 38]
      const way = 0.7 * i + 0.3
      for (let j = 0; j < 5 * split; j++) {
        const angle = way + 1.1 * (hx(i, j, 92) - 0.5)
        const [nextX, nextY] = [x + 44 * Math.cos(angle), y + 32 * Math.sin(angle)]
        line(g, rgba('#fff4d0', 0.9 - 0.14 * j), 3 - 0.5 * j, x, y, nextX, nextY)
        ;[x, y] = [nextX, nextY]
      }
    }
    shards(g, seg(t, 1.7, 3.6), hand.x, hand.y - 30, 46, 41, '#e0a040', 170, '#ffe8b0')
  }
  if (up) blaze(g, T, hand.x, hand.y - 16, up)
  g.restore()
  flash(g, '#fff0c0', 0.7 * seg(t, 1.66, 1.72) * (1 - seg(t, 1.72, 2.1)) + seg(t, 3.5, 4.2))
}

const AMAZED = face(
  'hill',
  'dashas',
  { bgo: SUMMIT, size: 150, fx: ({ g, T }) => lighter(g, () => glow(g, 300, 90, 130, '#ff9a3a', 0.4 + 0.08 * Math.sin(11 * T))) },
  { moods: [[0, { mouth: 'open', blush: true }]] },
)

/** The hero thrusts the burning poker up before the machine; somebody below forgets to film. */
export const comeback: ShotPainter = (S) => {
  const { g, t, T } = S
  if (t > 2.5) return AMAZED(S)
  const up = eOut(seg(t, 0.5, 1))
  S.bg('hill', T, SUMMIT)
  engine(S, 92, 236, { s: 0.72, noLeft: true })
  flash(g, '#0a1030', 0.45 - 0.3 * up)
  // What burns up there shines on its plates.
  lighter(g, () => glow(g, 148, 110, 90, '#ff8a3a', 0.4 * up))
  S.lamp({ at: [226, 30], colour: '#ffb860', reach: 150, shadow: '#2c2c5c', depth: 0.7 })
  const him = { k: 2, pose: between('sink', 'lift', up), v: { mood: 'serious', mouth: up < 1 ? undefined : 'open' } } as const
  const y = 288 - 6 * t
  const hand = handOf(S, 'grobrax', 204, y, him)
  lighter(g, () => glow(g, hand.x, hand.y - 40, 80 + 110 * up, '#ff8a2a', 0.5 + 0.08 * Math.sin(11 * T)))
  S.fig('grobrax', 204, y, him)
  placed(g, hand.x, hand.y, 0.5 - 0.5 * up, 0.9, () => lance(S, 0, 24, 0.5 + 0.5 * up))
  grip(S, 'grobrax', 204, y, him)
  embers(g, T, 40, 77, -20, 340, LH, '#ffb060')
}

/** A sister walks against the light. */
export const towardHer: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 2)
  S.bg('hill', T, SUMMIT)
  const light = 1 - 0.5 * seg(t, 1.6, 2.6)
  lighter(g, () => {
    glow(g, 222, 138, 90 + 20 * t, '#7ad0ff', 0.75)
    for (let i = 0; i < 14; i++) {
      const [angle, long] = [0.45 * i + 0.2 * T, 90 + 50 * Math.sin(3 * T + i)]
      poly(g, rgba('#c8f4ff', 0.16 * light), [222, 138, 222 + long * Math.cos(angle), 138 + long * Math.sin(angle), 222 + long * Math.cos(angle + 0.12), 138 + long * Math.sin(angle + 0.12)]) // biome-ignore format: one ray
    }
  })
  S.lamp({ at: [222, 120], colour: '#d8f8ff', reach: 130, shadow: '#2a3880', depth: 0.7 })
  shadow(g, 222, 204, 44)
  S.fig('trirasom', 222, 204, {
    k: 2,
    s: 0.68,
    flip: true,
    pose: between('open', 'stand', seg(t, 1.8, 2.6)),
    v: { mood: 'gentle' },
  })
  hexShield(g, 222, 136, 74, 0.9 * light, T)
  // Against the wind, an arm before her face, then a hand held out.
  const came = eOut(seg(t, 0, 1.6))
  const pose = came < 0.9 ? between('walk', 'guard', 0.6 + 0.4 * Math.sin(5 * t)) : between('guard', 'reach', seg(t, 1.6, 2.2))
  const x = lerp(36, 112, came)
  shadow(g, x, 206, 44)
  S.fig('gabesku', x, 206, { k: 2, s: 0.72, pose, v: { mood: 'gentle' } })
  g.restore()
}

/** What was borrowed goes back: she turns into light, and the light into motes that rise. */
export const farewell: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  const k = seg(t, 0.7, 2.4)
  lighter(g, () => glow(g, 190, 136, 100, '#9ae8ff', 0.8 * Math.sin(Math.PI * seg(t, 0.5, 2.6))))
  if (k < 1) {
    shadow(g, 190, 204, 44 * (1 - k))
    S.fig('trirasom', 190, 204 - 6 * k, {
      k: 2,
      s: 0.7,
      flip: true,
      pose: 'reach',
      v: { mood: 'gentle', closed: true },
      a: 1 - k ** 1.6,
      tint: '#e8faff',
      ta: 0.9 * k,
    })
  }
  lighter(g, () => {
    for (let i = 0; i < 130; i++) {
      const age = t - 0.75 - 1.5 * hx(i, 4, 7)
      if (age <= 0 || age >= 1.3) continue
      const up = hx(i, 1, 7)
      const x = 190 + (24 - 12 * up) * (2 * hx(i, 2, 7) - 1) + 10 * Math.sin(2 * age + i) * age
      rect(
        g,
        rgba(i % 3 ? '#c8f4ff' : '#ffffff', 1 - age / 1.3),
        Math.round(x),
        Math.round(202 - 128 * up - 70 * age),
        i % 4 ? 1 : 2,
        i % 4 ? 1 : 2,
      )
    }
  })
  shadow(g, 120, 206, 44)
  S.fig('gabesku', 120, 206, {
    k: 2,
    s: 0.72,
    pose: t < 1.7 ? 'reach' : between('reach', 'sink', seg(t, 1.7, 2.3)),
    v: { closed: t > 1.7, mood: 'gentle' },
  })
  // The last leaf of the calendar falls from her hand.
  const fall = seg(t, 0.4, 2.7)
  placed(g, lerp(176, 160, fall) + 6 * Math.sin(9 * fall), lerp(112, 200, fall), 0.6 * Math.cos(9 * fall), 1.3, () => {
    rect(g, '#fff8e8', -4, -5, 8, 10)
    rect(g, '#b02a28', -4, -5, 8, 2)
  })
}

/** One tear, which the wind turns into ice on its way. */
export const tear: ShotPainter = ({ g, t }) => {
  const k = seg(t, 1.1, 2.6)
  if (!k) return
  const [x, y] = [Math.round(lerp(176, 171, Math.min(1, 2 * k))), lerp(147, 186, k ** 1.8)]
  line(g, rgba('#f4fcff', 0.7 * (1 - seg(t, 2.6, 3.4))), 1, 176, 147, x, Math.min(y, 164))
  ell(g, '#7ab8e0', x + 0.5, y, 2.6, 3.4)
  ell(g, '#f4fdff', x, y - 0.5, 1.6, 2.2)
  lighter(g, () => glow(g, x, y, 16, '#c8f4ff', Math.sin(Math.PI * seg(t, 2.3, 3.1))))
}

/** A fire catches beside somebody after so many seconds, and its sparks go up past the face. */
export const kindled =
  (at: number): ShotPainter =>
  ({ g, t, T }) => {
    const k = eOut(seg(t, at, at + 0.5))
    lighter(g, () => {
      glow(g, 256, 176, 90 + 30 * k, '#ff9a3a', 0.2 + 0.5 * k + 0.06 * Math.sin(11 * T))
      glow(g, 64, 214, 70, '#ff7a2a', 0.5 * k)
    })
    if (!k) return
    g.save()
    g.globalAlpha *= k
    embers(g, T, 60, 79, 40, 300, 214, '#ffc060')
    g.restore()
  }

/** She has become lighter already: some of her goes up with the snow. */
export const lightening: ShotPainter = ({ g, t, d }) => {
  const k = seg(t, 1, d)
  lighter(g, () => {
    glow(g, 160, 190, 130, '#9ae8ff', 0.12 * k)
    for (let i = 0; i < 70; i++) {
      const rise = (0.45 * t + hx(i, 1, 83)) % 1
      const x = 160 + 130 * (hx(i, 2, 83) - 0.5) + 8 * Math.sin(3 * t + i)
      const size = i % 3 ? 1 : 2
      if (hx(i, 3, 83) < k)
        rect(g, rgba('#e8faff', Math.sin(Math.PI * rise)), Math.round(x), Math.round(212 - 150 * rise), size, size)
    }
  })
}
