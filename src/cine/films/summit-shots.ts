// Shots of the battle on the summit.
import { type Context, clipped } from '../../art/canvas.ts'
import { poseOf } from '../../art/people/figure/pose.ts'
import { FIRE, blaze as fire, impact, lightning } from '../kit/elements.ts'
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
import { poker } from './camp.ts'
import { face } from './direction.ts'
import { butterflies, gun, lance } from './pieces.ts'

const SUMMIT = { summit: true }
const AIR = { ...SUMMIT, kind: 'air' }

/** On one knee, the other foot at an edge, bent over it with an arm down to somebody. */
const OVER_EDGE = poseOf([58, -24, [4, 30], [34, 8], [-8, -88], [92, -2]])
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
    for (const r of [20, 12]) glow(g, tx, ty, r, '#ffffff', 1 - seg(t, 1.8, 2.5))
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
    rect(own, rgba('#7088bc', 0.6), 0, -60, LW, 400)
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
  const hold = handOf(S, 'vegyx', 232, 130, her)
  const held = { k: 2, s: 0.6, pose: fallen < 1 ? 'reel' : HELD, v: { mood: fallen < 1 ? 'blank' : 'serious' } } as const
  const hand = handOf(S, 'grobrax', 0, 0, held)
  const sway = fallen < 1 ? 0 : 4 * Math.sin(9 * (t - 0.4)) * (1 - seg(t, 0.4, S.d))
  const below = [hold.x - hand.x + sway, hold.y - hand.y + 2] as const
  ledge(S, 196, 384, 128)
  if (fallen === 1) {
    shadow(g, 236, 131, 74)
    S.fig('vegyx', 232, 130, her)
  }
  S.fig('grobrax', lerp(150, below[0], fallen), lerp(170, below[1], eIn(fallen)), held)
  if (fallen < 1) return
  grip(S, 'vegyx', 232, 130, her)
  butterflies(g, T, 252, 78, 0.8 * seg(t, 0.4, 0.6))
}

/** Her rifle in both hands, as low as a step, and heaved up. */
const STEP = poseOf([12, 4, [34, 74], [40, 80], [-6, -84], [96, -4]])
const HEAVED = poseOf([-8, -6, [80, 122], [86, 130], [-20, -6], [22, 4]])

/** Gabesku holds her rifle out as a step: his foot on it, a heave, a leap, and he is over the edge. */
export const lifted: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, AIR)
  looming(g, 268, 330, T)
  ledge(S, -60, 176, 200)
  ledge(S, 214, 400, 140)
  const [runs, steps, heaves, flies] = [seg(t, 0, 0.5), seg(t, 0.45, 0.6), eOut(seg(t, 0.7, 0.92)), seg(t, 0.78, 1.4)]
  const rests = seg(t, 1.6, 2)
  const her = {
    k: 2,
    s: 0.62,
    flip: true,
    pose: rests ? between(HEAVED, 'stand', rests) : between(STEP, HEAVED, heaves),
    v: { mood: rests ? 'gentle' : 'serious' },
  } as const
  const hand = handOf(S, 'gabesku', 142, 200, her)
  shadow(g, 142, 201, 60)
  S.fig('gabesku', 142, 200, her)
  gun(S, hand.x + 12, hand.y + 2, lerp(Math.PI, Math.PI + 0.16, heaves) + 1.2 * rests)
  grip(S, 'gabesku', 142, 200, her)
  // Up from her rifle, over her, and to his feet on the ledge.
  const lands = seg(t, 1.4, 1.5)
  const [fromX, fromY] = [hand.x - 4, hand.y - 1]
  const [x, y] = flies
    ? [lerp(fromX, 250, flies), lerp(fromY, 140, flies) - 18 * Math.sin(Math.PI * flies)]
    : [lerp(-30, fromX, runs), lerp(200, fromY, steps)]
  const looksBack = t > 1.9
  const pose = lands
    ? between('pounce', 'kneel', seg(t, 1.5, 1.75))
    : flies > 0.1
      ? 'leap'
      : steps
        ? between('run', 'pounce', steps)
        : stride(t, 6)
  if (!steps) shadow(g, x, 201, 40)
  if (lands) shadow(g, x + 4, 141, 50)
  S.fig('grobrax', x, y, { k: 2, s: 0.6, pose, flip: looksBack, v: { mood: looksBack ? 'smile' : 'serious' } })
  shards(g, seg(t, 1.4, 2), 250, 140, 16, 61, '#e8f4ff', 44, '#ffffff')
  lighter(g, () => glow(g, fromX, fromY, 30, '#9ae8ff', seg(t, 0.7, 0.8) * (1 - seg(t, 0.8, 1.1))))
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
  S.shake(t, 5 * (seg(t, 0.44, 0.46) - seg(t, 0.46, 0.9)) + 3 * (seg(t, 1.9, 1.92) - seg(t, 1.92, 2.1)))
  S.bg('hill', T, SUMMIT)
  // It doubles him up and drives him back, and for a moment he stays so.
  const [blow, knees, floor] = [eOut(seg(t, 0.43, 0.56)), seg(t, 1.05, 1.35), eIn(seg(t, 1.6, 1.92))]
  const pose = floor ? between('sink', 'lie', floor) : knees ? between('buckle', 'sink', knees) : between('guard', 'buckle', blow)
  const x = lerp(150, 106, eOut(seg(t, 0.43, 0.85)))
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
  S.fig('grobrax', x, 206, {
    k: 2,
    s: 0.95,
    pose,
    v: blow ? { closed: true, mouth: knees ? undefined : 'open' } : { mood: 'serious' },
  })
  if (k && k < 1) flying()
  if (t > 0.45) {
    const since = seg(t, 0.45, 1.5)
    lighter(g, () => {
      glow(g, 158, 118, 90 * (1 - seg(t, 0.45, 1)), '#ffffff', 1)
      glow(g, x + 22, 130, 44, '#7ad8ff', 0.7 * (1 - floor))
    })
    shards(g, since, 156, 118, 30, 33, '#b8f4ff', 100, '#ffffff')
    // His heels plough up the snow.
    for (let i = 0; i < 3; i++) smoke(g, T + i, lerp(168, x - 6, 0.5 * i), 204, 7, 20 + 30 * since, '#f0f8ff', 0.8 * (1 - since))
  }
  g.restore()
  flash(g, '#000000', seg(t, 2.2, 3.1))
}

/** A crystal of amber that stands on the point: three faces, a cut tip, and what light leaves in it. */
const crystal = prop<{ i: number }>(
  (g, { i }) => {
    const [w, h] = [13 + 5 * hx(i, 1, 91), 62 + 24 * hx(i, 2, 91)]
    const [left, right, tip] = [-w, w, 0.3 * w * (i % 2 ? 1 : -1)]
    poly(g, '#6a3008', [left, 0, left, -0.72 * h, tip, -h, right, -0.66 * h, right, 0])
    poly(g, '#f0a83c', [left, 0, left, -0.72 * h, -0.35 * w, -0.62 * h, -0.35 * w, 0])
    poly(g, '#c87420', [-0.35 * w, 0, -0.35 * w, -0.62 * h, 0.45 * w, -0.58 * h, 0.45 * w, 0])
    poly(g, '#ffe08a', [left, -0.72 * h, tip, -h, -0.35 * w, -0.62 * h])
    poly(g, '#e89c38', [tip, -h, 0.45 * w, -0.58 * h, -0.35 * w, -0.62 * h])
    poly(g, '#94480e', [tip, -h, right, -0.66 * h, 0.45 * w, -0.58 * h])
    // Bubbles and a fleck that was caught in it.
    rect(g, '#fff0b8', left + 2, -0.66 * h, 1, 0.5 * h)
    for (let k = 0; k < 3; k++) ell(g, '#ffd070', -0.1 * w + 5 * hx(i, k, 93), -12 - 13 * k, 1.4, 1.8)
  },
  { fine: 1 },
)

/** A hollow in the amber: crystals close in from all sides, the nearest ones dark. */
function hollow(g: Context): void {
  const S = daylight(g)
  vgrad(g, 0, LH, [
    [0, '#4a2008'],
    [0.5, '#d88a2c'],
    [1, '#7a3c0c'],
  ])
  lighter(g, () => glow(g, 170, 110, 130, '#ffc050', 0.7))
  for (const [ring, [r, s, shade]] of (
    [
      [84, 0.8, 0.05],
      [112, 1.25, 0.3],
      [152, 1.9, 0.62],
    ] as const
  ).entries()) {
    const n = 26 - 4 * ring
    for (let i = 0; i < n; i++) {
      const angle = (2 * Math.PI * (i + 0.5 * hx(i, ring, 94))) / n
      // The floor stays free.
      if (Math.sin(angle) > 0.5) continue
      const [x, y] = [166 + 1.62 * r * Math.cos(angle), 108 + r * Math.sin(angle)]
      crystal(S, x, y, {
        i: i + 30 * ring,
        s,
        rot: angle - Math.PI / 2 + 0.4 * (hx(i, ring, 95) - 0.5),
        tint: '#2a0e04',
        ta: shade,
      })
    }
  }
  poly(g, '#5c2c0a', [-60, 186, 40, 178, 150, 182, 270, 176, 380, 186, 380, LH, -60, LH])
  for (let i = 0; i < 22; i++) {
    const [x, y] = [-50 + 430 * hx(i, 1, 96), 182 + 50 * hx(i, 2, 96)]
    const w = 0.5 * (y - 150)
    poly(g, ['#a8641c', '#8a4c14', '#c88430'][i % 3]!, [x - w, y, x - 0.3 * w, y - 4, x + w, y - 1, x + 0.4 * w, y + 4])
    poly(g, '#f0b450', [x - w, y, x - 0.3 * w, y - 4, x + 0.2 * w, y - 2.4])
  }
}

/** A fire held up before somebody. */
const UPHELD = poseOf([-3, -3, [-24, 34], [92, 138], [-16, -4], [18, 2]])

/** What burned for three hundred years is in the largest of them; he drives the poker in, and has it in his hand. */
export const ignition: ShotPainter = (S) => {
  const { g, t, T } = S
  const [struck, bursts] = [seg(t, 1.7, 1.76), seg(t, 2.05, 2.1)]
  g.save()
  S.shake(t, 4 * struck * (1 - seg(t, 1.8, 2.05)) + 6 * bursts * (1 - seg(t, 2.1, 2.9)))
  bgLayer(g, 'hollow', hollow)
  S.lamp({ at: [236, 120], colour: '#ffe0a0', reach: 150, shadow: '#4a2408', depth: 0.6 })
  const [coreX, coreY] = [244, 104]
  lighter(g, () => glow(g, coreX, coreY, 90 + 30 * struck, '#ffb040', 0.6 + 0.1 * Math.sin(9 * T)))
  if (!bursts) {
    // The fire sleeps in the middle one.
    for (const [x, y, s, rot, i] of [
      [208, 206, 1.1, -0.34, 3],
      [284, 206, 1.2, 0.3, 6],
    ] as const)
      crystal(S, x, y, { i, s, rot })
    crystal(S, coreX, 210, { i: 9, s: 2 })
    fire(g, coreX - 2, coreY + 22, 17 + 5 * struck, 34 + 12 * struck, T)
    crystal(S, 266, 212, { i: 5, s: 0.8, rot: 0.2 })
  }
  const [taken, raised, thrust, up] = [
    eOut(seg(t, 0.5, 0.95)),
    seg(t, 1.15, 1.45),
    eOut(seg(t, 1.6, 1.72)),
    eOut(seg(t, 2.45, 2.85)),
  ]
  const him = {
    k: 2,
    s: 0.86,
    pose: up
      ? between('thrust', UPHELD, up)
      : thrust
        ? between('raise', 'thrust', thrust)
        : raised
          ? between('reach', 'raise', raised)
          : between('sink', 'reach', taken),
    v: { closed: t < 0.6, mood: 'serious', gaze: 1, mouth: thrust && !up ? 'open' : undefined },
  } as const
  const x = 106 + 12 * thrust
  shadow(g, x, 207, 60)
  const hand = handOf(S, 'grobrax', x, 206, him)
  S.fig('grobrax', x, 206, him)
  // The poker that he was offered lies before him. Lifted out of the fire, it is a spear.
  if (!up) {
    const turn = thrust ? lerp(-0.6, 1.57, thrust) : raised ? lerp(0.5, -0.6, raised) : lerp(1.5, 0.5, taken)
    poker(S, lerp(172, hand.x, taken), lerp(203, hand.y, taken), { rot: turn, s: 1.4 })
  } else {
    // What is left of the crystal burns on where it stood.
    fire(g, coreX, 208, 96, 44 * up, T + 2, FIRE, 5)
    lance(S, hand.x, hand.y + 34, 1, 0.06, 0.7)
    fire(g, hand.x + 3, hand.y - 8, 26 * up, 54 * up, T)
  }
  if (taken === 1) grip(S, 'grobrax', x, 206, him)
  if (struck && t < 2.3) {
    for (let i = 0; i < 5; i++) {
      const angle = 1.26 * i + 0.5
      const way = 74 * eOut(seg(t, 1.7 + 0.05 * i, 2))
      lightning(
        g,
        coreX - 22,
        coreY + 4,
        coreX - 22 + way * Math.cos(angle),
        coreY + 4 + 0.9 * way * Math.sin(angle),
        i + 3,
        '#ffb838',
        2,
      )
    }
  }
  impact(g, coreX - 22, coreY + 4, 40, seg(t, 1.7, 2.1), '#ffd070', 2)
  if (bursts) {
    const k = seg(t, 2.05, 3.3)
    impact(g, coreX, coreY, 120, seg(t, 2.05, 2.6), '#ffb838', 6)
    for (let i = 0; i < 12; i++) {
      const angle = 0.52 * i + 0.2
      const way = (60 + 110 * hx(i, 1, 97)) * eOut(k)
      const fall = 120 * k * k
      if (k < 1)
        crystal(S, coreX + way * Math.cos(angle), coreY + 0.7 * way * Math.sin(angle) + fall, {
          i,
          s: 0.36,
          rot: angle + 5 * k,
          a: 1 - k ** 3,
        })
    }
    if (!up) {
      // The fire runs down the iron to his fist.
      const way = seg(t, 2.1, 2.45)
      fire(g, lerp(coreX, hand.x + 40, way), hand.y + 8, 70 - 30 * way, 60 - 20 * way, T)
    }
    lighter(g, () => glow(g, up ? hand.x : coreX, up ? hand.y - 50 : coreY, 150, '#ffb040', 0.7 * (1 - 0.4 * k)))
  }
  g.restore()
  flash(g, '#fff0c0', 0.8 * seg(t, 2.03, 2.08) * (1 - seg(t, 2.08, 2.4)) + seg(t, 3.6, 4.2))
}

const AMAZED = face(
  'hill',
  'dashas',
  { bgo: SUMMIT, size: 150, fx: ({ g, T }) => lighter(g, () => glow(g, 300, 90, 130, '#ff9a3a', 0.4 + 0.08 * Math.sin(11 * T))) },
  { moods: [[0, { mouth: 'open', blush: true, gaze: 1 }]] },
)

/** The hero thrusts the burning poker up before the machine; somebody below forgets to film. */
export const comeback: ShotPainter = (S) => {
  const { g, t, T } = S
  if (t > 2.5) return AMAZED(S)
  const up = eOut(seg(t, 0.5, 1))
  S.bg('hill', T, SUMMIT)
  // What burns up there runs over the giant's plates, and it draws back.
  if (up > 0.2) S.lamp({ at: [226, 30], colour: '#ffb860', reach: 210, shadow: '#2c2c5c', depth: 0.7 })
  const back = eOut(seg(t, 0.8, 1.5))
  placed(g, 92 - 10 * back, 236, -0.07 * back, 1, () => engine(S, 0, 0, { s: 0.78, noLeft: true, armR: 1.5 * back }))
  flash(g, '#0a1030', 0.45 - 0.4 * up)
  lighter(g, () => {
    glow(g, 150, 90, 120, '#ff8a3a', 0.55 * up)
    glow(g, 112, 74, 60, '#ffd080', 0.35 * up)
  })
  S.lamp({ at: [226, 30], colour: '#ffb860', reach: 150, shadow: '#2c2c5c', depth: 0.7 })
  const him = {
    k: 2,
    pose: between('sink', 'lift', up),
    v: { mood: 'serious', gaze: -1, mouth: up < 1 ? undefined : 'open' },
  } as const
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
  hexShield(g, 222, 136, 84, 0.5 * light, T)
  // Against the wind, an arm before her face, then a hand held out.
  const came = eOut(seg(t, 0, 1.6))
  const pose = came < 0.9 ? between('walk', 'guard', 0.6 + 0.4 * Math.sin(5 * t)) : between('guard', 'reach', seg(t, 1.6, 2.2))
  const x = lerp(36, 112, came)
  shadow(g, x, 206, 44)
  S.fig('gabesku', x, 206, { k: 2, s: 0.72, pose, v: { mood: 'gentle' } })
  g.restore()
}

/** Both hands on what somebody else holds too, the head bent over it; and then it is hers, against her heart. */
const GIVING = poseOf([7, 15, [26, 66], [38, 82], [-4, 0], [6, 0]])
const KEEPING = poseOf([14, 24, [22, 128], [30, 142], [24, -86], [34, -84]])

/** The last leaf of a calendar, held at its middle. */
const lastLeaf = prop((g) => {
  rect(g, '#fff8e8', -8, -11, 16, 22)
  rect(g, '#d8ccb0', 4, -6, 4, 17)
  rect(g, '#b02a28', -8, -11, 16, 6)
  for (const x of [-5, 2]) rect(g, '#ffd8c8', x, -9, 2, 2)
  for (const y of [-2, 2, 6]) rect(g, '#8a7a68', -5, y, 7, 1)
})

/** What was borrowed goes back: she turns into light while they both still hold the leaf, and the light into motes that rise. */
export const farewell: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  const k = seg(t, 0.8, 2.2)
  const [s, floor] = [0.98, 214]
  const mine = { k: 2, s, pose: GIVING, v: { mood: 'gentle' } } as const
  const hers = { ...mine, flip: true, v: { mood: 'gentle', closed: t > 0.9 } } as const
  const [left, right] = [160 - handOf(S, 'gabesku', 0, 0, mine).x, 164 - handOf(S, 'trirasom', 0, 0, hers).x]
  const leaf = handOf(S, 'gabesku', left, floor, mine)
  lighter(g, () => glow(g, right, 136, 120, '#9ae8ff', 0.8 * Math.sin(Math.PI * seg(t, 0.4, 2.6))))
  if (k < 1) {
    shadow(g, right, floor, 60 * (1 - k))
    S.fig('trirasom', right, floor - 5 * k, { ...hers, a: 1 - k ** 1.6, tint: '#e8faff', ta: 0.85 * k })
  }
  lighter(g, () => {
    for (let i = 0; i < 150; i++) {
      const age = t - 0.8 - 1.4 * hx(i, 4, 7)
      if (age <= 0 || age >= 1.3) continue
      const up = hx(i, 1, 7)
      const x = right + (32 - 16 * up) * (2 * hx(i, 2, 7) - 1) + 10 * Math.sin(2 * age + i) * age
      const size = i % 4 ? 2 : 3
      rect(
        g,
        rgba(i % 3 ? '#c8f4ff' : '#ffffff', 1 - age / 1.3),
        Math.round(x),
        Math.round(floor - 172 * up - 60 * age),
        size,
        size,
      )
    }
  })
  // The leaf stays with her.
  const kept = seg(t, 1.9, 2.3)
  const me = { ...mine, pose: between(GIVING, KEEPING, kept), v: { closed: t > 1.9, mood: 'gentle' } } as const
  shadow(g, left, floor, 60)
  S.fig('gabesku', left, floor, me)
  const hand = kept ? handOf(S, 'gabesku', left, floor, me) : leaf
  lastLeaf(S, hand.x + 3 * (1 - kept), hand.y - 6, { rot: 0.06 * Math.sin(3 * T), s: 1.2 })
  grip(S, 'gabesku', left, floor, me)
  if (k < 0.5) grip(S, 'trirasom', right, floor, hers)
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
