// Shots of the station's rescue: how the hero wakes, fights, falls and leaves on the train.
import { poseOf } from '../../art/people/figure/pose.ts'
import {
  between,
  drone,
  eIn,
  ell,
  eOut,
  expressSide,
  flash,
  glow,
  grip,
  handOf,
  kaiskynStation,
  LH,
  LW,
  lerp,
  lighter,
  line,
  path,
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
  vignette,
  walking,
} from '../kit.ts'
import { foreground } from '../sets/foreground.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { acting } from './direction.ts'
import { LOW } from './pieces.ts'

/** A lid from one edge of the picture to the line `y`, which bends by `bow` around the eye. */
function eyelid(g: CanvasRenderingContext2D, from: number, y: number, bow: number): void {
  g.fillStyle = '#000000'
  g.beginPath()
  g.moveTo(-60, from)
  g.lineTo(LW + 60, from)
  g.lineTo(LW + 60, y + bow)
  g.quadraticCurveTo(LW / 2, y - bow, -60, y + bow)
  g.fill()
}

/** The first face that the hero sees, between heavy lids. */
export const firstFace: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'tumrabet' }, 0.1)
  S.bust('veklaith', 170, LOW + 40, 210, { a: 0.9 })
  const shut = 0.5 + 0.5 * Math.cos(2.6 * t)
  eyelid(g, 0, (LH / 2) * shut, 16 * (1 - shut))
  eyelid(g, LH, LH - (LH / 2) * shut, -16 * (1 - shut))
  vignette(g, 0.8)
}

const chatter = acting('dashas', { moods: [[0, { mood: 'smile' }]], speaks: [0, 2.8], still: true })

/** The second face pushes the first one aside. */
export const secondFace: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'tumrabet' }, 0.15)
  const k = eOut(seg(t, 0.1, 0.6))
  S.bust('veklaith', lerp(170, 340, k), LOW + 40, 210)
  S.bust('dashas', lerp(-60, 130, k), LOW + 10, 180, { flip: true, v: chatter(t) })
  vignette(g, 0.5)
}

const counts = acting('peretrain', { moods: [[0, { mood: 'stern' }]], speaks: [0.4, 1.3], still: true })

/** He stands in their way, and counts: four come at him, each from another side and the last one from very near. */
export const fourOfThem: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall', alert: true })
  const foe = (i: number, x: number, y: number, size: number, near: number): void => {
    const step = Math.abs(Math.sin(5 * t + 1.7 * i))
    shadow(g, x, y, 0.6 * size)
    S.foe('reaver', x, y - 0.05 * size * step, size, { flip: true, rot: 0.04 * Math.sin(5 * t + i), tint: '#140c20', ta: near })
  }
  const k = t / S.d
  foe(0, lerp(196, 178, k), 172, 66, 0.4)
  foe(1, lerp(262, 236, k), 178, 80, 0.3)
  foe(2, lerp(336, 274, k), 196, 112, 0.12)
  const him = { k: 2, s: 1.3, pose: between('stand', 'guard', 0.5 * eOut(seg(t, 1.2, 1.5))), v: counts(t) } as const
  S.fig('peretrain', 92, 304, him)
  foe(3, lerp(400, 318, k), 262, 190, 0.5)
}

/** Three in the middle, back to back, and four around them. */
export const surrounded: ShotPainter = (S) => {
  const { g } = S
  S.bg('station', S.T, { kind: 'hall', alert: true })
  const [places, sizes] = [
    [14, 66, 258, 310],
    [84, 72, 72, 84],
  ]
  for (const [i, x] of places.entries()) {
    const creep = 5 * Math.sin(1.7 * S.T + 2 * i) + (x > 160 ? -4 : 4) * S.t
    shadow(g, x + creep, 196 + 6 * (i % 2), 0.6 * sizes[i])
    S.foe('reaver', x + creep, 196 + 6 * (i % 2), sizes[i], { flip: x > 160 })
  }
  // The lamp over the three is the only one that still burns white.
  lighter(g, () => glow(g, 163, 150, 90, '#ffe0d0', 0.4))
  shadow(g, 163, 208, 90)
  S.fig('veklaith', 134, 206, { pose: 'guard', flip: true })
  S.fig('grobrax', 194, 206, { pose: 'guard' })
  S.fig('dashas', 164, 210, { pose: between('stand', 'crouch', seg(S.t, 0.3, 0.6)) })
  foreground(g, 'barricade', '#d85a70')
}

/** The spear drawn back at the hip. */
const COILED = poseOf([-10, 6, [50, 84], [-46, 62], [-26, -10], [30, 2]])

/** One thrust of the spear. Those who are left think again. */
export const thrust: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall', alert: true })
  const k = eOut(seg(t, 0.3, 0.45))
  const rest = seg(t, 1.2, 1.8)
  for (const [i, from] of [22, 214, 296].entries()) {
    const back = 22 * eOut(seg(t, 0.9 + 0.1 * i, 1.4 + 0.1 * i))
    const x = i ? from + back : from - back
    shadow(g, x, 178, 40)
    S.foe('reaver', x, 180, 76, { flip: i > 0, tint: '#1a1030', ta: 0.45 })
  }
  const him = {
    k: 2,
    s: 0.86,
    pose: t < 0.3 ? COILED : rest ? between('thrust', 'stand', rest) : 'thrust',
    v: { ...unarmed({ look: S.look('veklaith') }), mood: 'stern' },
  } as const
  const x = lerp(80, 124, k)
  // It creeps up, is run through, and falls apart.
  const foe = lerp(284, 256, seg(t, 0, 0.4)) + 12 * eOut(seg(t, 0.45, 0.6))
  if (t < 0.75) {
    shadow(g, foe, 204, 70)
    S.foe('reaver', foe, 206, 120, { flip: true, flash: t > 0.45 ? 0.8 : 0, rot: 0.12 * seg(t, 0.45, 0.6) })
  } else shards(g, 1.1 * (t - 0.75), foe, 146, 34, 7, '#7a4ac0', 110, '#e8d0ff')
  const hand = handOf(S, 'veklaith', x, 206, him)
  shadow(g, x, 206, 56)
  S.fig('veklaith', x, 206, him)
  // At rest it stands beside him.
  placed(g, hand.x, hand.y, lerp(lerp(0, -0.06, k), -1.42, rest), 1, () => {
    rect(g, '#2a3a4c', -52, -1, 112, 3)
    rect(g, '#7a9ab8', -52, -1, 112, 1)
    poly(g, '#d8f8ff', [60, -4, 84, 0, 60, 5, 54, 0])
  })
  grip(S, 'veklaith', x, 206, him)
  const fade = 1 - seg(t, 0.6, 1.2)
  if (k <= 0) return
  lighter(g, () => {
    g.globalAlpha *= fade
    line(g, '#9af0ff', 4, hand.x + 30, hand.y - 2, hand.x + 60 + 150 * k, hand.y - 10)
    line(g, '#ffffff', 1, hand.x + 30, hand.y - 2, hand.x + 60 + 150 * k, hand.y - 10)
    glow(g, hand.x + 84, hand.y - 4, 26, '#6ae0ff', k)
  })
}

const PREY = [18, 72, 250, 302]

/** Whoever is in the middle has run out of ideas when five drones sweep in. */
export const drones: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 1 && t < 2 ? 2 : 0)
  S.bg('station', T, { kind: 'tumrabet' })
  const clear = t > 2.05
  for (const [who, x, pose] of [
    ['veklaith', 134, clear ? 'stand' : 'guard'],
    ['grobrax', 190, clear ? 'stand' : 'guard'],
    ['dashas', 162, clear ? 'cheer' : 'crouch'],
  ] as const) {
    shadow(g, x, 198, 34)
    S.fig(who, x, 198, { k: 2, s: 0.54, pose, flip: who === 'veklaith' })
  }
  for (const [i, x] of PREY.entries()) {
    const gone = t - 1.1 - 0.25 * i
    const at = x + (x < 160 ? 1 : -1) * 10 * Math.min(t, 0.9)
    if (gone < 0) {
      const hit = t > 0.8 + 0.25 * i
      shadow(g, at, 201, 54)
      S.foe(i % 2 ? 'eliminator' : 'reaver', at, 203, 84, {
        flip: x > 160,
        flash: hit ? 0.7 : 0,
        rot: hit ? 0.12 * (x < 160 ? -1 : 1) : 0,
      })
    } else {
      shards(g, 0.9 * gone, at, 150, 26, i + 2, '#7a4ac0', 90, '#ffd0a0')
      lighter(g, () => glow(g, at, 156, 60, '#ffb060', 0.9 - 3 * gone))
    }
  }
  for (let i = 0; i < 5; i++) {
    const x = lerp(360 + 20 * i, 60 + 50 * i, eOut(seg(t, 0, 0.9)))
    const y = 56 + 14 * (i % 2) + 3 * Math.sin(6 * T + i)
    drone(S, x, y, { s: 2, rot: 0.14 * Math.sin(3 * T + i), t: T + 0.05 * i })
    if (i >= PREY.length || t < 0.8 + 0.12 * i || t > 1.2 + 0.25 * i) continue
    const at = PREY[i] + (PREY[i] < 160 ? 9 : -9)
    lighter(g, () => {
      line(g, 'rgba(255, 120, 60, 0.5)', 6, x, y + 4, at, 146)
      line(g, '#ffe0b0', 2, x, y + 4, at, 146)
      glow(g, at, 146, 26, '#ffb060', 0.9)
    })
  }
  g.restore()
}

/** The way is clear: the last one that comes along behind her has a drone above it. */
export const lastOne =
  (shot: number): ShotPainter =>
  (S) => {
    const { g, t, T } = S
    g.save()
    g.imageSmoothingEnabled = true
    g.scale(2, 2)
    const x = lerp(420, 256, seg(t, 0.8, shot - 0.2)) / 2
    if (t < shot + 0.15) S.foe('reaver', x, 98, 46, { flip: true, flash: t > shot ? 0.8 : 0 })
    else shards(g, t - shot - 0.15, x, 76, 16, 5, '#7a4ac0', 50, '#ffd0a0')
    const above = lerp(204, 128, eOut(seg(t, shot - 1, shot - 0.2)))
    drone(S, above, 26 + Math.sin(6 * T))
    if (t > shot && t < shot + 0.3)
      lighter(g, () => {
        line(g, '#ffc890', 2, above, 28, x, 76)
        glow(g, x, 76, 30, '#ffb060', 0.9)
      })
    g.restore()
  }

/** Their owner gets off her train, through its steam. */
export const conductor: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'platform' })
  expressSide(S, 226, 176, { s: 2.1, cars: 3 })
  rect(g, '#3a1c14', 140, 92, 40, 86)
  rect(g, '#ffe0a0', 143, 95, 34, 82)
  lighter(g, () => glow(g, 160, 140, 90, '#ffc870', 0.6))
  S.lamp({ at: [160, 120], colour: '#ffd890', reach: 130, shadow: '#1c1c40', depth: 0.6 })
  const k = sm(seg(t, 0, 3.2))
  const step = k > 0 && k < 1 ? Math.abs(Math.sin(4 * t)) : 0
  S.fig('quainyk', 160, lerp(180, 246, k) - 2 * step, { k: 2, s: lerp(0.44, 0.95, k), grows: true })
  const a = 0.6 * (1 - k)
  if (a <= 0) return
  smoke(g, T, 80, 200, 6, 60, '#6a6a7a', a)
  smoke(g, T + 3, 240, 200, 6, 60, '#6a6a7a', a)
}

/** A horned head rises outside the panes of the platform's window. */
export const atTheWindow: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  g.imageSmoothingEnabled = true
  g.beginPath()
  // The walls stand before its ends.
  for (let x = 22; x < 300; x += 40) g.rect(Math.max(x, 41), 41, Math.min(x + 36, 279) - Math.max(x, 41), 69)
  g.clip()
  const y = lerp(320, 236, eOut(seg(t, 0.2, 1.7)))
  lighter(g, () => glow(g, 108, y - 140, 90, '#8a3ae0', 0.5))
  placed(g, 108, y, 0, 2.2, () => S.foe('doomsday', 0, 0, 88, { tint: '#1c0c30', ta: 0.5 }))
  lighter(g, () => {
    for (const side of [-1, 1]) glow(g, 108 + 19 * side, y - 151, 20, '#d88aff', 0.8 + 0.2 * Math.sin(5 * T))
  })
  g.restore()
}

/** What somebody looks up at throws its shadow on the wall behind them. */
export const itsShadow: ShotPainter = (S) => {
  const { g, t } = S
  g.save()
  g.imageSmoothingEnabled = true
  placed(g, 164, 236 - 3 * t, 0, 2.3, () => S.foe('doomsday', 0, 0, 88, { tint: '#08040e', a: 0.7 }))
  g.restore()
}

/** Claws close round the station's ring; what they belong to rises behind it, as large as the night. */
export const arrival: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  const gripped = seg(t, 1.1, 1.3)
  S.shake(t, 2.5 * gripped * (1 - seg(t, 1.3, 2.2)))
  S.bg('space', T)
  const up = sm(t / 2.6)
  lighter(g, () => glow(g, 166, lerp(190, 110, up), 170, '#8a3ae0', 0.6 + 0.1 * Math.sin(4 * T)))
  // Its hands are elsewhere: only what towers above them is seen.
  placed(g, 166, lerp(430, 322, up), 0, 1.7, () => {
    S.foe('doomsday', 0, 0, 176, { tint: '#1c0c30', ta: 0.5 })
    lighter(g, () => {
      for (const side of [-1, 1]) glow(g, 17 * side, -137, 16, '#d88aff', 0.8 + 0.2 * Math.sin(5 * T))
    })
  })
  kaiskynStation(S, 160, 132 + 4 * gripped, { s: 1.25, hit: true })
  for (const [i, [x, y]] of [
    [84, 150],
    [238, 138],
  ].entries()) {
    const k = eOut(seg(t, 0.5 + 0.35 * i, 0.95 + 0.35 * i))
    if (k > 0) claw(S, x, lerp(y + 90, y + 4 * gripped, k), { rot: i ? -0.1 : 0.1, s: 1.15 })
  }
  g.restore()
}

/** A hand as large as a car, whose three claws reach over an edge. */
const claw = prop((g) => {
  poly(g, '#3c2c5c', [-26, 96, -17, 44, -22, 10, -14, 0, 14, 0, 22, 10, 17, 44, 26, 96])
  poly(g, '#5a4a7c', [-22, 96, -14, 42, -18, 11, -11, 3, 2, 3, -4, 42, -2, 96])
  for (const y of [20, 30]) path(g, '#2a1c44', 1, [-16, y, 0, y + 4, 16, y])
  poly(g, '#8a7ab0', [-18, 42, 18, 42, 20, 50, -20, 50])
  for (const x of [-12, 0, 12]) ell(g, '#d8b0ff', x, 46, 1.6, 1.6)
  for (const finger of [-13, 0, 13]) {
    poly(g, '#4a3a6c', [finger - 6, 6, finger - 5, -14, finger, -20, finger + 5, -14, finger + 6, 6])
    poly(g, '#6a5a8a', [finger - 5, 4, finger - 4, -13, finger, -18, finger + 1, 4])
    poly(g, '#e8e0f4', [finger - 4, -12, finger, -19, finger + 4, -12, finger + 2, 1, finger, 7, finger - 2, 1])
  }
  lighter(g, () => glow(g, 0, 12, 14, '#b050ff', 0.5))
})

/** The floor where it came down: plates that stand up round a glowing hole, and cracks that run on. */
function crater(g: CanvasRenderingContext2D, x: number, y: number, k: number, t: number): void {
  for (let i = 0; i < 11; i++) {
    const angle = 0.57 * i + 0.2
    const at = (way: number): readonly [number, number] => [
      x + way * k * Math.cos(angle + 0.12 * Math.sin(way + i)),
      y + 0.3 * way * k * Math.sin(angle + 0.12 * Math.sin(way + i)),
    ]
    path(g, '#0a0812', 3, [...at(40), ...at(72), ...at(100), ...at(120 + 40 * (i % 3))])
  }
  ell(g, '#0a0812', x, y, 74 * k, 19 * k)
  lighter(g, () => glow(g, x, y, 70 * k, '#8a3ae0', 0.5 + 0.1 * Math.sin(9 * t)))
  for (let i = 0; i < 12; i++) {
    const angle = (i * Math.PI) / 6
    const [px, py] = [x + 72 * k * Math.cos(angle), y + 19 * k * Math.sin(angle)]
    const out = 12 * Math.cos(angle)
    poly(g, '#2a3048', [
      px - 11,
      py + 4,
      px - 7 + out,
      py - (10 + 5 * (i % 3)) * k,
      px + 9 + out,
      py - (7 + 4 * (i % 2)) * k,
      px + 12,
      py + 4,
    ])
    poly(g, '#6a7290', [
      px - 7 + out,
      py - (10 + 5 * (i % 3)) * k,
      px + 9 + out,
      py - (7 + 4 * (i % 2)) * k,
      px + 7 + out,
      py - 4 * k,
      px - 5 + out,
      py - 6 * k,
    ])
  }
}

/** It comes down through the roof, and the floor breaks. */
export const impact: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.8 && t < 1.8 ? 3 : 0)
  S.bg('station', T, { kind: 'platform', alert: true })
  const landed = seg(t, 0.9, 1.02)
  if (landed > 0) crater(g, 182, 184, eOut(landed), T)
  S.foe('doomsday', 182, lerp(-20, 190, eIn(seg(t, 0.2, 0.9))), 176)
  if (landed > 0) {
    for (const side of [-1, 1])
      smoke(g, T + side, 182 + side * lerp(50, 120, eOut(seg(t, 0.9, 2))), 192, 8, 36, '#8a7a88', 0.6 * (1 - seg(t, 1.2, 2.6)))
    shards(g, seg(t, 0.9, 2), 182, 182, 40, 29, '#5a6078', 170, '#d8b868')
  }
  if (t > 0.2 && t < 1.8) shards(g, 0.8 * (t - 0.2), 170, 40, 30, 11, '#4a4a58', 120, '#d8b868')
  const jolt = eOut(seg(t, 0.85, 1.05))
  const x = 38 - 8 * jolt
  shadow(g, x, 202, 36)
  S.fig('dashas', x, 202 - 8 * Math.sin(Math.PI * jolt), {
    k: 2,
    s: 0.58,
    pose: between('stand', 'reel', jolt),
    v: { mood: 'blank' },
  })
  shadow(g, 72, 205, 44)
  S.fig('veklaith', 72, 205, { k: 2, s: 0.58, pose: between('stand', 'kneel', jolt) })
  g.restore()
}

/** It roars, and one of them steps between. */
export const roar: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.8 && t < 1.6 ? 3 : 0)
  S.bg('station', T, { kind: 'platform', alert: true })
  crater(g, 226, 190, 1, T)
  shadow(g, 226, 192, 110)
  S.foe('doomsday', 226, 196, 176)
  const r = 200 * seg(t, 0.3, 1.2)
  const fade = 1 - seg(t, 0.8, 1.6)
  lighter(g, () => {
    g.globalAlpha *= fade
    ring(g, '#c07aff', 6, 230, 140, r)
    glow(g, 230, 140, 0.6 * r, '#8a3aff', 0.3)
  })
  const stepped = eOut(seg(t, 0.2, 0.7))
  shadow(g, 50, 202, 36)
  S.fig('dashas', 50, 202, { k: 2, s: 0.6, pose: between('stand', 'crouch', stepped) })
  const x = lerp(150, 112, stepped)
  shadow(g, x, 204, 38)
  S.fig('grobrax', x, 204, { k: 2, s: 0.64, pose: between('stand', 'guard', stepped), v: { mood: 'serious' } })
  g.restore()
}

/** The platform after the fight: the floor still smokes where the beast stood. */
function aftermath(S: CineStage, dim: number): void {
  const { g, T } = S
  S.soft('station', T, { kind: 'platform' }, dim)
  placed(g, 262, 166, 0, 0.5, () => crater(g, 0, 0, 1, T))
  smoke(g, T, 262, 162, 6, 34, '#6a5a80', 0.4)
}

/** The hero falls: first the knees give way, then everything. */
export const collapse: ShotPainter = (S) => {
  const { g, t, T } = S
  const [knees, floor] = [seg(t, 0.1, 0.65), eIn(seg(t, 1.15, 1.6))]
  g.save()
  S.shake(t, 3 * (seg(t, 0.5, 0.6) - seg(t, 0.6, 0.8)) + 4 * (seg(t, 1.5, 1.6) - seg(t, 1.6, 1.9)))
  aftermath(S, 0.4)
  // She is too late to catch him.
  const comes = seg(t, 0.2, 1.5)
  const her = lerp(-60, 48, comes)
  shadow(g, her, 200, 44)
  S.fig('dashas', her, 200, { k: 2, s: 0.8, pose: comes < 1 ? stride(t) : 'reach', v: { mood: 'blank', mouth: 'open' } })
  const x = lerp(170, 152, floor)
  lighter(g, () => glow(g, x + 4, 168 + 26 * floor, 70 - 30 * floor, '#ff4a8a', 0.5 + 0.14 * Math.sin(9 * T)))
  shadow(g, x + 30 * floor, 206, 60 + 70 * floor)
  S.fig('grobrax', x, 206, {
    k: 2,
    s: 0.95,
    pose: floor ? between('sink', 'lie', floor) : between('stand', 'sink', knees),
    v: t < 0.5 ? { mood: 'blank' } : { closed: true },
  })
  g.restore()
  vignette(g, 0.9)
  flash(g, '#000000', 0.7 * seg(t, 2.1, S.d))
}

/** A cane lulls what burns in the hero's chest. */
export const lullaby: ShotPainter = (S) => {
  const { g, t } = S
  aftermath(S, 0.2)
  const c = seg(t, 1.4, 2.8)
  shadow(g, 46, 198, 60)
  S.fig('dashas', 40, 198, { k: 2, s: 0.8, pose: 'kneel', v: { mood: t < 2.6 ? 'serious' : 'gentle' } })
  const chest = [140, 182] as const
  shadow(g, 128, 202, 150)
  // It shines on the floor and the chest: the hair stays as it is.
  lighter(g, () => glow(g, ...chest, 60 * (1 - c) + 20, '#ff4a8a', 0.8 * (1 - c) + 0.1))
  S.fig('grobrax', 162, 200, { k: 2, s: 0.95, pose: 'faint', v: { closed: true } })
  lighter(g, () => {
    glow(g, ...chest, 26, '#ff4a8a', 0.9 * (1 - c))
    glow(g, ...chest, 16, '#b050ff', 0.7 * (1 - c))
  })
  const came = eOut(seg(t, 0, 0.8))
  const him = {
    k: 2,
    s: 0.95,
    flip: true,
    pose: came < 1 ? walking(t) : between('stand', 'kneel', eOut(seg(t, 0.8, 1.3))),
    v: { ...unarmed({ look: S.look('lablun') }), mood: 'gentle' },
  } as const
  const x = lerp(370, 254, came)
  const hand = handOf(S, 'lablun', x, 206, him)
  shadow(g, x, 206, 60)
  S.fig('lablun', x, 206, him)
  // Its silver knob comes to rest over the heart, as one stops a glass that rings.
  const down = eOut(seg(t, 1, 1.4))
  const [tipX, tipY] = [lerp(hand.x - 4, chest[0] + 6, down), lerp(hand.y + 66, chest[1] - 2, down)]
  for (const [w, col] of [
    [5, '#1a1020'],
    [3, '#6a4a34'],
    [1, '#c89a6a'],
  ] as const)
    line(g, col, w, hand.x + 0.12 * (hand.x - tipX), hand.y + 0.12 * (hand.y - tipY), tipX, tipY)
  grip(S, 'lablun', x, 206, him)
  ell(g, '#5a4a68', tipX, tipY, 5, 5)
  ell(g, '#f4ecff', tipX - 1, tipY - 1, 3.4, 3.4)
  if (t < 1.3) return
  lighter(g, () => {
    glow(g, tipX, tipY, 22, '#ffe8a0', 1 - 0.5 * c)
    for (let i = 0; i < 3; i++) {
      const k = seg(t, 1.35 + 0.5 * i, 2.55 + 0.5 * i)
      if (k > 0 && k < 1) ring(g, rgba('#ffe8a0', 0.8 * (1 - k)), 2, ...chest, 12 + 110 * k)
    }
  })
}

/** The train leaves the station behind, and comes towards us on a rail of its own light. */
export const departure: ShotPainter = (S) => {
  const { g, t, T, d } = S
  S.bg('space', T, { station: { x: lerp(96, 70, t / d), y: 118, s: lerp(0.8, 0.66, t / d) }, drift: 20 })
  const k = (t / d) ** 1.7
  const at = (way: number): readonly [x: number, y: number] => [lerp(84, 420, way), lerp(118, 182, way ** 1.4)]
  const [x, y] = at(k)
  lighter(g, () => {
    for (let i = 0; i < 24; i++) {
      const [[x0, y0], [x1, y1]] = [at((k * i) / 24), at((k * (i + 1)) / 24)]
      line(g, rgba('#9ad8ff', 0.2 + 0.5 * (i / 24)), 1 + (3 * i) / 24, x0, y0, x1, y1)
    }
  })
  expressSide(S, x, y - 10 * lerp(0.16, 1.15, k), { s: lerp(0.16, 1.15, k), rot: 0.16 + 0.06 * k, cars: 3, grows: true })
}
