// Shots of a ship that has arrived: lanterns over its harbour, a box to be given back, and those who wave.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import { bgLayer } from '../../kit/pictures.ts'
import {
  between,
  ell,
  eOut,
  glow,
  grip,
  handOf,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  line,
  path,
  poly,
  prop,
  rect,
  rgba,
  seg,
  sm,
  unarmed,
  vgrad,
} from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import type { CineStage } from '../../stage.ts'
import { footing, sized, standing } from './brush.ts'
import { skiff } from './props.ts'

const TOWNSFOLK = ['xz_woman', 'xz_tea', 'xz_granny', 'xz_flight', 'xz_man', 'xz_elder']

/** Those who have come to see something off stand with their backs to the light. */
function townsfolk(S: CineStage): void {
  TOWNSFOLK.forEach((who, i) => {
    // Some of them wave.
    const pose = i % 3 === 1 ? between('reach', 'cheer', 0.5 + 0.5 * Math.sin(3 * S.T + i)) : 'stand'
    const x = 34 + 50 * i + 8 * (i % 2)
    S.fig(who, x, 211 + 2 * (i % 3), { s: 0.7, behind: true, pose, tint: '#141a4a', ta: 0.35, flip: i % 2 > 0 })
  })
}

const parcels = prop((g) => {
  for (let i = 0; i < 4; i++) {
    rect(g, ['#e8b040', '#d85a4a', '#4ab098', '#e8d8b0'][i], 6 * i, -6 - (i % 2), 6, 6 + (i % 2))
    rect(g, '#fff4d0', 6 * i + 2, -6 - (i % 2), 1, 6)
  }
})

/** The presents leave for the shore, under a mast of their own. */
export const presents: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_skyharbor', T)
  const y = lerp(190, 110, sm(t / 3.8))
  lighter(g, () => glow(g, 160, y, 84, '#ffb060', 0.55))
  rect(g, '#f4f6f4', 160, y - 52, 2, 34)
  const wave = (k: number): number => 2 * Math.sin(5 * T - 6 * k)
  poly(g, '#2a5ac8', [162, y - 52, 176, y - 50 + wave(0.4), 194, y - 46 + wave(1), 176, y - 42 + wave(0.4), 162, y - 40])
  line(g, '#a8c8ff', 1, 162, y - 52, 176, y - 50 + wave(0.4))
  skiff(S, 160, y, { s: 0.6 })
  // Parcels under the eaves, each with its ribbon.
  parcels(S, 168, y - 6)
  townsfolk(S)
}

/** A sky lantern of paper. */
const lantern = prop((g) => {
  poly(g, '#ff9a3c', [-10, -14, 10, -14, 13, 4, 8, 14, -8, 14, -13, 4])
  poly(g, '#ffd070', [-7, -12, 6, -12, 8, 4, 5, 12, -6, 12, -9, 4])
  ell(g, '#fff4c8', 0, 6, 5, 6)
  rect(g, '#a85024', -8, 12, 16, 2)
})

/** It flickers, and comes nearer or goes. */
function skyLantern(S: CineStage, x: number, y: number, s: number, flicker: number): void {
  lantern(S, x, y, { s: s / 2, grows: true })
  lighter(S.g, () => glow(S.g, x, y, 22 * s, '#ff9a40', 0.55 * flicker))
}

/** The first of them are on their way already. */
export const aloft: ShotPainter = (S) => {
  const { T } = S
  for (let i = 0; i < 11; i++) {
    const [near, k] = [hx(i, 1, 105), (T / (9 + 6 * hx(i, 2, 105)) + hx(i, 3, 105)) % 1]
    skyLantern(
      S,
      10 + 28 * i + 6 * Math.sin(0.7 * T + i),
      226 - 210 * k,
      0.6 + 1.5 * near * near,
      0.85 + 0.15 * Math.sin(6 * T + i),
    )
  }
}

/** For once they are not sent after a shore that was refused. */
export const lanterns: ShotPainter = (S) => {
  const { T } = S
  S.bg('lf_skyharbor', T)
  for (let i = 0; i < 26; i++) {
    const k = (T / (12.5 + 7.5 * hx(i, 1, 99)) + hx(i, 2, 99)) % 1
    const x = 6 + 12.3 * i + 8 * Math.sin(0.6 * T + i) * k
    skyLantern(S, x, 212 - 190 * k, lerp(1.15, 0.35, k), 0.85 + 0.15 * Math.sin(6 * T + i))
  }
  townsfolk(S)
  // Two in front let go of a large one together.
  const up = sm(seg(S.t, 0.8, 4.6))
  const y = 156 - 130 * up
  S.lamp({ at: [160, y], colour: '#ffb860', reach: 120, shadow: '#1c1848', depth: 0.6 })
  const lets = { k: 2, s: 0.86, behind: true } as const
  S.fig('xz_woman', 128, 246, { ...lets, pose: 'lift' })
  S.fig('xz_man', 196, 248, { ...lets, flip: true, pose: 'lift' })
  skyLantern(S, 162, y, lerp(2.8, 1.6, up), 0.9 + 0.1 * Math.sin(7 * T))
}

/** Where the boards of the quay would meet. */
const [FAR_X, FAR_Y] = [160, 96]

/** A quay of boards that run to us from its edge, with its bollards and a rope between them. */
function quay(g: Context): void {
  const [back, front] = [170, LH]
  const at = (x: number, y: number): number => FAR_X + ((x - FAR_X) * (y - FAR_Y)) / (back - FAR_Y)
  rect(g, '#4a2e22', 0, back - 1, LW, 6)
  for (let i = -16; i < 16; i++) {
    const x = FAR_X + 17 * i
    const wood = ['#c89a68', '#bc8c5a', '#d0a472', '#b48252'][Math.floor(4 * hx(i + 20, 1, 101))]
    poly(g, wood, [x, back, x + 17, back, at(x + 17, front), front, at(x, front), front])
    line(g, '#6a4430', 1, x, back, at(x, front), front)
    line(g, rgba('#fff0d0', 0.35), 1, x + 1.5, back, at(x + 1.5, front), front)
    // Where one board ends and the next begins, with its nails; and the grain.
    const y = back + 10 + 54 * hx(i + 20, 2, 101)
    line(g, '#6a4430', 1, at(x, y), y, at(x + 17, y), y)
    for (const along of [3, 13]) for (const up of [-3, 3]) rect(g, '#54362a', at(x + along, y + up), y + up, 1, 1)
    for (const along of [6, 11])
      line(g, rgba('#7a5238', 0.4), 1, at(x + along, back + 6), back + 6, at(x + along + 1, y - 6), y - 6)
  }
  vgrad(g, back, back + 16, [
    [0, rgba('#4a2e3a', 0.45)],
    [1, rgba('#4a2e3a', 0)],
  ])
  rect(g, '#f0d0a0', 0, back - 2, LW, 2)
  for (let i = -2; i < 7; i++) {
    const x = -4 + 54 * i
    path(g, '#8a5a38', 2, [x + 3, 156, x + 16, 163, x + 30, 165, x + 44, 162, x + 57, 156])
    path(g, '#e8c890', 1, [x + 3, 155, x + 16, 162, x + 30, 164, x + 44, 161, x + 57, 155])
    ell(g, rgba('#3a2430', 0.4), x + 4, back + 2, 9, 2.4)
    rect(g, '#2a3448', x - 2, 152, 10, 19)
    rect(g, '#5a6a88', x - 2, 152, 3, 19)
    rect(g, '#d84a3a', x - 2, 158, 10, 3)
    ell(g, '#3a465e', x + 3, 152, 7, 3)
    ell(g, '#8496b4', x + 2, 151, 5, 1.6)
  }
}

/** Arms round somebody, and a cloth at the eye. */
const HOLDING = poseOf([8, 12, [50, 84], [76, 112], [-4, 0], [6, 0]])
const HELD = poseOf([5, 10, [40, 70], [34, 84], [-4, 0], [6, 0]])
const DABBING = poseOf([2, 12, [6, 14], [40, 190], [-4, 0], [6, 0]])

/** Two of them have learned to stay a little longer than they must. */
export const farewell: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_sky', T)
  bgLayer(g, 'quay', quay)
  for (const [i, who] of ['xz_man', 'xz_woman', 'xz_woman'].entries()) {
    const pose = between('reach', 'cheer', 0.5 + 0.5 * Math.sin(4 * T + 2 * i))
    standing(S, who, 226 + 34 * i, 188 + 3 * (i % 2), { k: 1, s: 0.8, flip: true, pose })
  }
  // They hold each other; then she has something in her eye.
  const apart = sm(seg(t, 1.5, 2))
  const held = t < 1.5
  const x = lerp(126, 152, apart)
  const her = {
    k: 2,
    s: 0.64,
    flip: true,
    v: { ...unarmed({ look: S.look('quadyk') }), mood: 'gentle', closed: true, blush: true },
    pose: held ? HOLDING : apart < 1 ? between('reach', 'stand', apart) : DABBING,
  } as const
  standing(S, 'quadyk', x, 206, her)
  standing(S, 'veklaith', lerp(102, 80, apart), 206, {
    k: 2,
    s: 0.64,
    v: { ...unarmed({ look: S.look('veklaith') }), mood: 'gentle', closed: held },
    pose: held ? HELD : between('reach', 'stand', 2 * apart),
  })
  if (held) grip(S, 'quadyk', x, 206, her, 1, true)
  if (apart < 1) return
  const hand = handOf(S, 'quadyk', x, 206, her)
  poly(g, '#8aa8c8', [
    hand.x - 5,
    hand.y - 5,
    hand.x + 4,
    hand.y - 6,
    hand.x + 5,
    hand.y + 3,
    hand.x + 1,
    hand.y + 10,
    hand.x - 4,
    hand.y + 4,
  ])
  poly(g, '#ffffff', [
    hand.x - 4,
    hand.y - 4,
    hand.x + 3,
    hand.y - 5,
    hand.x + 4,
    hand.y + 2,
    hand.x + 1,
    hand.y + 8,
    hand.x - 3,
    hand.y + 3,
  ])
  grip(S, 'quadyk', x, 206, her)
}

/** The same quay from the air: boards on trestles over the clouds. */
const pier = prop((g) => {
  for (const x of [-112, 112]) {
    for (const [dx, lean] of [
      [-14, -10],
      [14, 10],
    ] as const)
      line(g, '#7a5034', 6, x + dx, 20, x + dx + lean, 190)
    for (let y = 34; y < 190; y += 30) line(g, '#8a5a38', 4, x - 16, y, x + 18, y + 26)
  }
  poly(g, '#5c3a2a', [-176, 20, 176, 20, 170, 34, -170, 34])
  for (let x = -160; x < 170; x += 32) rect(g, '#3c241a', x, 22, 2, 11)
  poly(g, '#c89a68', [-146, -4, 146, -4, 178, 20, -178, 20])
  for (let i = -9; i < 10; i++) line(g, '#8a5a38', 1, 16 * i, -4, 19.4 * i, 20)
  rect(g, '#f0d0a0', -178, 19, 356, 3)
  for (let i = -3; i < 4; i++) {
    if (i < 3) path(g, '#e8c890', 2, [48 * i + 4, -14, 48 * i + 24, -7, 48 * i + 44, -14])
    rect(g, '#3a4660', 48 * i - 4, -18, 8, 16)
    rect(g, '#d84a3a', 48 * i - 4, -12, 8, 3)
  }
})

const WAVING = [
  ['xz_man', -92],
  ['quadyk', -30],
  ['xz_woman', 34],
  ['xz_woman', 92],
] as const

/** From the skiff's stern: the quay and those who stand on it get smaller, and the waving goes on. */
export const lookingBack: ShotPainter = (S) => {
  const { g, t, d, T } = S
  S.bg('lf_sky', T)
  const k = sm(t / d)
  const [x, y, s] = [190, lerp(134, 104, k), lerp(0.86, 0.26, k)]
  g.save()
  g.imageSmoothingEnabled = true
  sized(g, x, y, s, () => {
    pier(S, 0, 0)
    for (const [i, [who, at]] of WAVING.entries()) {
      const pose = between('reach', 'cheer', 0.5 + 0.5 * Math.sin(5 * T + 2 * i))
      S.fig(who, at, 14 + 2 * (i % 2), { k: 2, s: 0.5, grows: true, flip: i % 2 > 0, pose, v: unarmed({ look: S.look(who) }) })
    }
  })
  g.restore()
  // What they have flown through stays behind as well.
  for (let i = 0; i < 5; i++) {
    const way = (0.34 * T + 0.2 * i) % 1
    const [px, py, r] = [lerp(i % 2 ? 380 : -40, x, way), lerp(232, y + 40, way), lerp(46, 6, way)]
    for (const [dx, share] of [
      [-0.8, 0.6],
      [0, 1],
      [0.9, 0.7],
    ] as const)
      ell(g, rgba('#f4f9ff', 0.9 * Math.sin(Math.PI * way)), px + dx * r, py, share * r, 0.4 * share * r)
  }
  lighter(g, () => {
    for (let i = 0; i < 14; i++) {
      const way = i / 14
      glow(g, lerp(176, x, way), lerp(214, y + 30 * s, way), lerp(26, 4, way), '#5affc0', 0.4)
    }
  })
  const sways = Math.round(2 * Math.sin(2.2 * T))
  for (let i = -3; i < 14; i++) rect(g, '#8a5a38', 12 + 30 * i, 178 + sways, 4, 40)
  rect(g, '#7a4a30', -60, 172 + sways, 440, 8)
  rect(g, '#e0a868', -60, 172 + sways, 440, 2)
  for (const [i, [who, at]] of (
    [
      ['veklaith', 22],
      ['dashas', 76],
      ['grobrax', 298],
    ] as const
  ).entries()) {
    const pose = i ? between('reach', 'lift', 0.6 + 0.4 * Math.sin(5 * T + i)) : 'stand'
    S.fig(who, at, 318 + sways + 4 * i, { k: 2, s: 0.94, behind: true, flip: i === 2, pose, v: unarmed({ look: S.look(who) }) })
  }
}

/** A tall dark casket with gold bands; green has found its way out. */
const casket = prop(
  (g, _, t) => {
    for (let i = 0; i < 5; i++) {
      const sway = Math.sin(t + i)
      const [x, y] = [-15 + 7 * i + sway, -110 - 3 * (i % 3)]
      path(g, '#3a8a4a', 2, [-14 + 7 * i, -100, x, y])
      ell(g, '#4aa050', x - 3, y + 4, 3, 1.5, 0.6)
      ell(g, i % 2 ? '#ffffff' : '#8ad870', x, y - 2, 3, 2.4)
      if (i % 2) rect(g, '#f0c860', x - 0.5, y - 2.5, 1.5, 1.5)
    }
    poly(g, '#1a1426', [-15, 0, -21, -74, -13, -104, 13, -104, 21, -74, 15, 0])
    poly(g, '#2c2440', [-12, -3, -17, -74, -10, -100, 10, -100, 17, -74, 12, -3])
    for (const [up, half] of [
      [22, 17],
      [52, 19],
      [78, 21],
    ] as const) {
      rect(g, '#a87428', -half, -up, 2 * half, 5)
      rect(g, '#f0c860', -half, -up, 2 * half, 2)
    }
    // A flower of gold on the lid.
    ell(g, '#5a3c14', 0, -63, 10, 10)
    for (let i = 0; i < 6; i++) ell(g, '#f0c860', 5 * Math.cos(1.05 * i), -64 + 5 * Math.sin(1.05 * i), 3.4, 2.4, 1.05 * i)
    ell(g, '#fff4c0', 0, -64, 2.2, 2.2)
  },
  { loop: 2 * Math.PI, pictures: 8 },
)

/** The box goes back to whoever delivered it. */
export const empties: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_sky', T)
  bgLayer(g, 'quay', quay)
  const k = eOut(t / 2)
  // He carries nothing on his back here: it goes before him, pushed.
  footing(g, lerp(268, 150, k), 203, 24)
  casket(S, lerp(268, 150, k), 203, { t: 1.6 * T })
  const x = lerp(322, 204, k)
  footing(g, x, 206)
  const pose =
    k < 0.94
      ? between('push', 'walk', 0.3 + 0.3 * Math.sin(7 * t))
      : t < 2.2
        ? between('push', 'stand', seg(k, 0.94, 0.99))
        : between('stand', 'reach', 0.8 * sm((t - 2.2) / 0.6))
  S.fig('quavrol', x, 206, {
    k: 2,
    s: 0.6,
    flip: true,
    pose,
    v: { acc: S.look('quavrol').acc?.filter((one) => !one.startsWith('coffin')) },
  })
}

const COUNTED = ['veklaith', 'dashas', 'grobrax', 'lablun', 'quainyk']

/** The conductor counts his passengers, and each answers in their own way. */
export const roll: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('parlor', T, { moving: true })
  const each = 0.5
  for (const [i, who] of COUNTED.entries()) {
    const x = 44 + 58 * i
    const since = t - 0.35 - each * i
    // They sway with the train, all the same way.
    const y = 186 + (i % 2 ? 4 : 0)
    const k = seg(since, 0, 0.15) - seg(since, 0.5, 0.75)
    standing(S, who, x + Math.round(1.5 * Math.sin(2.2 * T)), y, {
      k: 2,
      s: 0.56,
      flip: i > 2,
      pose: between('stand', (['lift', 'cheer', 'lift', 'open', 'reach'] as const)[i]!, k),
      v: { mood: since > 0 ? 'smile' : 'calm' },
    })
    if (since <= 0) continue
    const up = eOut(seg(since, 0, 0.25))
    const [tickX, tickY] = [x + 17, 92 - 8 * up]
    path(g, '#3a1c14', 5, [tickX - 6, tickY, tickX - 1, tickY + 5, tickX + 8, tickY - 6])
    path(g, '#ffd870', 2.5, [tickX - 6, tickY, tickX - 1, tickY + 5, tickX + 8, tickY - 6])
  }
  const x = lerp(20, 276, sm(seg(t, 0.1, 0.35 + each * 5)))
  standing(S, 'hidreskan', x, 208, {
    k: 2,
    s: 0.6,
    pose: between('walk', 'reach', 0.5 + 0.5 * Math.cos((2 * Math.PI * (t - 0.4)) / each)),
  })
}

const COTTAGES = [
  [42, 58, 46],
  [118, 66, 34],
  [276, 62, 52],
] as const

/** A white house under a roof of tiles with turned-up eaves, its upper floor over the point. */
const cottage = prop<{ w: number; h: number }>(
  (g, { w, h }) => {
    const wall = w / 2
    rect(g, '#f4f4f0', -wall, -h, w, h + 30)
    rect(g, '#b8a890', -wall, -h + 8, w, 2)
    for (const x of [-wall, wall - 3, -1]) rect(g, '#8a6a50', x, -h, 3, h + 30)
    poly(g, '#6c7684', [-wall - 12, -h - 4, -0.34 * w, -h - 22, 0.34 * w, -h - 22, wall + 12, -h - 4, wall + 2, -h + 3, -wall - 2, -h + 3]) // biome-ignore format: one outline
    // Rows of tiles, each half a tile aside.
    for (let row = 0; row < 5; row++) {
      const [y, half] = [-h - 19 + 5 * row, 0.34 * w + 2.2 * row * row ** 0.4]
      rect(g, '#4c5664', -half, y + 4, 2 * half, 1)
      for (let x = -half + 2 + 3 * (row % 2); x < half; x += 6) rect(g, '#4c5664', x, y, 1, 4)
    }
    path(g, '#d84a3a', 2, [-wall - 12, -h - 4, -wall - 2, -h + 3, wall + 2, -h + 3, wall + 12, -h - 4])
    rect(g, '#d84a3a', -0.36 * w, -h - 24, 0.72 * w, 3)
    for (const x of [-0.36 * w, 0.36 * w - 4]) ell(g, '#e8b84a', x + 2, -h - 24, 3, 3)
    for (const x of [-0.3 * w, 0.1 * w]) {
      rect(g, '#7a4a34', x - 1, -h + 12, 15, 16)
      rect(g, '#2c5468', x + 1, -h + 14, 11, 12)
      rect(g, '#a8e8f0', x + 2, -h + 15, 4, 5)
      rect(g, '#7a4a34', x + 6, -h + 14, 1, 12)
    }
  },
  { fine: 1 },
)

/** Where the three houses are, under a skiff on its way to wherever. */
function roofs(S: CineStage): void {
  for (const [x, w, h] of COTTAGES) cottage(S, x, 214, { w, h })
}

/** Those who live there wave from their ridges, and the gulls make room. */
function seenOff(S: CineStage): void {
  const { g, t, d, T } = S
  for (const [i, [who, x, y]] of (
    [
      ['xz_granny', 36, 149],
      ['xz_man', 124, 162],
      ['xz_woman', 268, 143],
    ] as const
  ).entries())
    S.fig(who, x, y, { s: 0.36, behind: true, flip: i > 1, pose: between('reach', 'cheer', 0.5 + 0.5 * Math.sin(7 * T + 2 * i)) })
  const away = seg(t, 0.5 * d, d)
  for (let i = 0; i < 9; i++) {
    const [x, y] = [
      150 + 26 * (hx(i, 1, 103) - 0.5) + (i - 4) * 30 * away,
      136 - 10 * hx(i, 2, 103) - (46 + 40 * hx(i, 3, 103)) * away,
    ]
    const flap = 4 * Math.sin(15 * T + 2 * i)
    path(g, '#3a5a80', 2.4, [x - 7, y - flap, x - 2, y, x + 2, y, x + 7, y - flap])
    path(g, '#ffffff', 1.4, [x - 7, y - flap - 1, x - 2, y - 1, x + 2, y - 1, x + 7, y - flap - 1])
  }
}

/** Who rides when nobody plays. */
const RIDERS = ['grobrax', 'dashas', 'veklaith']
const RIDING = [
  ['stand', 'cheer'],
  ['stand', 'reach'],
  ['guard', 'stand'],
  ['stand', 'open'],
] as const

const cabinEnd = prop((g) => {
  rect(g, '#1e6a6c', -80, 96, 130, 70)
  for (let x = -76; x < 50; x += 14) rect(g, '#17565a', x, 100, 1, 66)
  rect(g, '#3a9c98', -80, 96, 130, 4)
  for (const x of [-62, -6]) {
    rect(g, '#0e3c40', x, 108, 42, 40)
    rect(g, '#8affd0', x + 3, 111, 36, 34)
    rect(g, '#e8fff4', x + 3, 111, 8, 34)
    rect(g, '#0e3c40', x + 20, 111, 2, 34)
    rect(g, '#0e3c40', x + 3, 127, 36, 2)
  }
  poly(g, '#17484c', [-90, 98, -90, 66, 34, 66, 62, 84, 74, 98])
  for (let row = 0; row < 3; row++) {
    rect(g, '#0e3438', -90, 74 + 8 * row, 128 + 13 * row, 1)
    for (let x = -86 + 6 * (row % 2); x < 34 + 13 * row; x += 12) rect(g, '#0e3438', x, 67 + 8 * row, 1, 8)
  }
  path(g, '#d84a3a', 4, [-90, 98, 74, 98])
  rect(g, '#e8b84a', 56, 100, 2, 8)
  ell(g, '#fff0b0', 57, 113, 5, 6)
  lighter(g, () => glow(g, 57, 113, 26, '#ffd070', 0.6))
})
const prow = prop((g) => {
  poly(g, '#f4f6f4', [250, 166, 322, 96, 336, 110, 304, 178])
  poly(g, '#c4d0da', [282, 172, 331, 105, 336, 110, 304, 178])
  for (const k of [0.3, 0.6]) path(g, '#9aacbc', 1, [lerp(256, 322, k), lerp(166, 98, k), lerp(304, 336, k), lerp(178, 110, k)])
  poly(g, '#e8b84a', [318, 100, 350, 70, 334, 114])
})
/** The rail, and the hull under it. */
const hull = prop((g) => {
  for (let i = 0; i < 9; i++) rect(g, '#8a5a38', 58 + 27 * i, 146, 4, 24)
  poly(g, '#b8804c', [50, 143, 286, 139, 290, 145, 50, 150])
  poly(g, '#f4f6f4', [-90, 168, 306, 162, 262, 250, -90, 250])
  // Planks and their nails.
  for (let row = 0; row < 5; row++) {
    const y = 178 + 14 * row
    path(g, '#b4c0cc', 1, [-90, y + 3, 300 - 6 * row, y - 3])
    for (let x = -70 + 34 * (row % 2); x < 280; x += 68) {
      for (const side of [-3, 3]) rect(g, '#8494a8', x + side, y + 6, 1, 1)
    }
  }
  poly(g, '#e8b84a', [-90, 166, 306, 160, 304, 165, -90, 171])
  poly(g, '#d84a3a', [-90, 186, 296, 180, 288, 196, -90, 203])
})

/** The skiff's foredeck from as near as its rail, with everybody on it. */
function foredeck(S: CineStage): void {
  const { g, t, T } = S
  // Clouds that it leaves behind, beyond the rail.
  for (let i = 0; i < 3; i++) {
    const x = 460 - ((340 * T + 190 * i) % 570)
    const y = 62 + 50 * i
    for (const [dx, r] of [
      [-22, 12],
      [0, 18],
      [24, 11],
    ] as const)
      ell(g, '#f4f9ff', x + dx, y, 1.9 * r, 0.6 * r)
  }
  g.save()
  g.translate(Math.round(lerp(-26, 10, eOut(t / 1.2))), Math.round(2 * Math.sin(4 * T)))
  cabinEnd(S, 0, 0)
  prow(S, 0, 0)
  const party = S.game?.state.party ?? RIDERS
  const crew = party.length ? party.slice(0, 4) : RIDERS
  const gap = 150 / crew.length
  for (const [i, who] of crew.entries()) {
    const [from, to] = RIDING[i]
    S.fig(who, Math.round(96 + gap * (i + 0.5)), 172, {
      k: 2,
      s: 0.56,
      pose: between(from, to, sm((t - 0.1 * i) / 0.5)),
      v: { mood: 'smile' },
    })
  }
  hull(S, 0, 0)
  g.restore()
}

/** Everybody is aboard; then it is a skiff over the roofs, on its way to wherever. */
export const departure: ShotPainter = (S) => {
  const { g, t, d, T } = S
  S.bg('lf_sky', T)
  const cast = 0.52 * d
  if (t < cast) return foredeck(S)
  roofs(S)
  seenOff(S)
  const at = (time: number): readonly [x: number, y: number, s: number] => {
    const k = sm((time - cast + 0.3) / (d - cast + 0.3))
    return [lerp(40, 250, k), lerp(76, 92, k), lerp(1.7, 0.5, k)]
  }
  // Its light hangs in the air where it has been.
  lighter(g, () => {
    for (let i = 12; i > 0; i--) {
      const [px, py, ps] = at(t - 0.04 * i)
      glow(g, px - 46 * ps, py, (15 - i) * ps, '#5affc0', 0.4)
    }
  })
  const [x, y, s] = at(t)
  skiff(S, x, y + 1.5 * Math.sin(3 * T), { s, grows: true })
}
