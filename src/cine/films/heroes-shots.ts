// Shots of the station's rescue: how the hero wakes, fights, falls and leaves on the train.
import {
  between,
  cl,
  drone,
  eIn,
  ell,
  eOut,
  flash,
  glow,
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
  rect,
  ring,
  seg,
  shadow,
  shards,
  sm,
  smoke,
  unarmed,
  vignette,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import { acting, alive } from './direction.ts'
import { LOW, streak } from './pieces.ts'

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

/** Three in the middle, back to back, and four around them. */
export const surrounded: ShotPainter = (S) => {
  const { g } = S
  S.bg('station', S.T, { kind: 'hall', alert: true })
  const [places, sizes] = [
    [36, 90, 232, 286],
    [96, 84, 84, 96],
  ]
  for (const [i, x] of places.entries()) {
    const creep = 5 * Math.sin(1.7 * S.T + 2 * i) + (x > 160 ? -4 : 4) * S.t
    shadow(g, x + creep, 196 + 6 * (i % 2), 0.6 * sizes[i])
    S.foe('reaver', x + creep, 196 + 6 * (i % 2), sizes[i], { flip: x > 160 })
  }
  shadow(g, 163, 208, 90)
  S.fig('veklaith', 134, 206, { pose: 'guard', flip: true })
  S.fig('grobrax', 194, 206, { pose: 'guard' })
  S.fig('dashas', 164, 210, { pose: between('stand', 'crouch', seg(S.t, 0.3, 0.6)) })
}

/** One thrust of the spear. */
export const thrust: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall', alert: true })
  const k = eOut(seg(t, 0.3, 0.45))
  const rest = seg(t, 1.2, 1.8)
  const him = {
    k: 2,
    s: 0.94,
    pose: rest ? between('thrust', 'stand', rest) : between('raise', 'thrust', k),
    v: { ...unarmed({ look: S.look('veklaith') }), mood: 'stern' },
  } as const
  const x = lerp(84, 132, k)
  const hand = handOf(S, 'veklaith', x, 224, him)
  shadow(g, x, 224, 56)
  S.fig('veklaith', x, 224, him)
  placed(g, hand.x, hand.y, lerp(lerp(-0.5, -0.06, k), 1.35, rest), 1, () => {
    rect(g, '#2a3a4c', -58, -1, 118, 3)
    rect(g, '#7a9ab8', -58, -1, 118, 1)
    poly(g, '#d8f8ff', [60, -4, 84, 0, 60, 5, 54, 0])
  })
  const fade = 1 - seg(t, 0.6, 1.2)
  if (k <= 0) return
  lighter(g, () => {
    g.globalAlpha *= fade
    line(g, '#9af0ff', 4, hand.x + 30, hand.y - 2, hand.x + 60 + 150 * k, hand.y - 10)
    line(g, '#ffffff', 1, hand.x + 30, hand.y - 2, hand.x + 60 + 150 * k, hand.y - 10)
    glow(g, hand.x + 84, hand.y - 4, 26, '#6ae0ff', k)
  })
}

const PREY = [50, 110, 220, 280]

/** Five drones sweep in and clear the hall. */
export const drones: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 1 && t < 2 ? 2 : 0)
  S.bg('station', T, { kind: 'hall' })
  for (const [i, x] of PREY.entries()) {
    const gone = t - 1.1 - 0.25 * i
    if (gone < 0) {
      const flash = t > 0.8 + 0.25 * i ? 0.7 : 0
      S.foe(i % 2 ? 'eliminator' : 'reaver', x, 196, 90, { flip: x > 160, flash })
    } else shards(g, 1.2 * gone, x, 150, 14, i + 2, '#7a4ac0', 60, '#ffd0a0')
  }
  for (let i = 0; i < 5; i++) {
    const x = lerp(360 + 20 * i, 60 + 50 * i, eOut(seg(t, 0, 0.9)))
    const y = 60 + 14 * (i % 2) + 3 * Math.sin(6 * T + i)
    drone(g, x, y, T, i)
    if (t < 0.8 + 0.12 * i || t > 1.2 + 0.25 * i) continue
    lighter(g, () => line(g, '#ff9a4a', 2, x, y + 2, PREY[i] ?? 160, 150))
  }
  g.restore()
}

/** Their owner walks out of the smoke. */
export const conductor: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall' })
  const k = sm(seg(t, 0, 3.2))
  const step = k > 0 && k < 1 ? Math.abs(Math.sin(4 * t)) : 0
  S.fig('quainyk', 160, lerp(210, 250, k) - 2 * step, { k: 2, s: lerp(0.75, 0.95, k) })
  const a = 0.6 * (1 - k)
  if (a <= 0) return
  smoke(g, T, 80, 200, 6, 60, '#6a6a7a', a)
  smoke(g, T + 3, 240, 200, 6, 60, '#6a6a7a', a)
}

/** Claws close round the station's ring; what they belong to rises behind it. */
export const arrival: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  const gripped = seg(t, 1.1, 1.3)
  S.shake(t, 2.5 * gripped * (1 - seg(t, 1.3, 2.2)))
  S.bg('space', T)
  const up = sm(t / 3)
  lighter(g, () => glow(g, 176, 96, 120, '#8a3ae0', 0.35 + 0.08 * Math.sin(4 * T)))
  S.foe('doomsday', 176, lerp(216, 168, up), 190, { tint: '#180a28', ta: 0.62 })
  kaiskynStation(g, 150, 134 + 3 * gripped, 1.3, T, true)
  for (const [i, [x, y]] of [
    [86, 158],
    [214, 148],
  ].entries()) {
    const k = eOut(seg(t, 0.5 + 0.35 * i, 0.95 + 0.35 * i))
    if (k > 0) claw(g, x, lerp(y + 60, y, k), i ? 1 : -1)
  }
  g.restore()
}

/** A hand as large as a car, whose three claws reach over an edge. */
function claw(g: CanvasRenderingContext2D, x: number, y: number, side: number): void {
  placed(g, x, y, -0.1 * side, 1, () => {
    poly(g, '#120818', [-19, 44, -22, 10, -14, 0, 14, 0, 22, 10, 17, 44])
    poly(g, '#4a3a66', [-16, 40, -18, 11, -11, 3, 2, 3, -4, 40])
    for (const finger of [-13, 0, 13]) {
      poly(g, '#120818', [finger - 7, 6, finger - 6, -14, finger, -21, finger + 6, -14, finger + 7, 6])
      poly(g, '#6a5a8a', [finger - 5, 4, finger - 4, -13, finger, -18, finger + 1, 4])
      poly(g, '#e8e0f4', [finger - 4, -12, finger, -19, finger + 4, -12, finger + 2, 1, finger, 7, finger - 2, 1])
    }
    lighter(g, () => glow(g, 0, 12, 14, '#b050ff', 0.5))
  })
}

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
  if (landed > 0) crater(g, 178, 203, eOut(landed), T)
  S.foe('doomsday', 178, lerp(-20, 208, eIn(seg(t, 0.2, 0.9))), 176)
  if (landed > 0) {
    for (const side of [-1, 1])
      smoke(g, T + side, 178 + side * lerp(50, 120, eOut(seg(t, 0.9, 2))), 208, 8, 36, '#8a7a88', 0.6 * (1 - seg(t, 1.2, 2.6)))
    shards(g, seg(t, 0.9, 2), 178, 196, 30, 29, '#5a6078', 170, '#d8b868')
  }
  if (t > 0.2 && t < 1.8) shards(g, 0.8 * (t - 0.2), 170, 40, 30, 11, '#4a4a58', 120, '#d8b868')
  const jolt = eOut(seg(t, 0.85, 1.05))
  shadow(g, 74 - 14 * jolt, 214, 34)
  S.fig('dashas', 74 - 14 * jolt, 214, { k: 2, s: 0.54, pose: between('stand', 'reel', jolt), v: { mood: 'blank' } })
  shadow(g, 36, 216, 34)
  S.fig('veklaith', 36, 216, { k: 2, s: 0.54, pose: between('stand', 'guard', jolt) })
  g.restore()
}

/** It roars, and one of them steps between. */
export const roar: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.8 && t < 1.6 ? 3 : 0)
  S.bg('station', T, { kind: 'platform', alert: true })
  S.foe('doomsday', 250, 196, 150)
  const r = 200 * seg(t, 0.3, 1.2)
  const fade = 1 - seg(t, 0.8, 1.6)
  lighter(g, () => {
    g.globalAlpha *= fade
    ring(g, '#c07aff', 6, 250, 140, r)
    glow(g, 250, 140, 0.6 * r, '#8a3aff', 0.3)
  })
  const stepped = eOut(seg(t, 0.2, 0.7))
  shadow(g, 62, 212, 34)
  S.fig('dashas', 62, 212, { k: 2, s: 0.54, pose: between('stand', 'crouch', stepped) })
  const x = lerp(150, 112, stepped)
  shadow(g, x, 210, 36)
  S.fig('grobrax', x, 210, { k: 2, s: 0.56, pose: between('stand', 'guard', stepped), v: { mood: 'serious' } })
  g.restore()
}

/** The hero falls: first the knees give way, then everything. */
export const collapse: ShotPainter = (S) => {
  const { g, t, T } = S
  const [knees, floor] = [seg(t, 0.1, 0.65), eIn(seg(t, 1.15, 1.6))]
  g.save()
  S.shake(t, 3 * (seg(t, 0.5, 0.6) - seg(t, 0.6, 0.8)) + 4 * (seg(t, 1.5, 1.6) - seg(t, 1.6, 1.9)))
  S.soft('station', T, { kind: 'platform' }, 0.4)
  const x = lerp(150, 128, floor)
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
  const { g, t, T } = S
  S.soft('station', T, { kind: 'platform' }, 0.3)
  const c = seg(t, 1.4, 2.4)
  S.bust('grobrax', 120, LOW, 140, { v: { closed: true } })
  lighter(g, () => {
    glow(g, 120, LOW - 20, 60 * (1 - c) + 20, '#ff4a8a', 0.8 * (1 - c) + 0.1)
    glow(g, 120, LOW - 20, 30, '#b050ff', 0.6 * (1 - c))
  })
  alive(S, 'lablun', lerp(330, 250, eOut(seg(t, 0, 1))), { flip: true })
  if (t < 1.2) return
  lighter(g, () => {
    line(g, '#e8d8a0', 2, 210, 130, 140, 118)
    glow(g, 140, 118, 14, '#ffe8a0', cl(1 - 0.5 * c))
  })
}

/** The train leaves the station behind. */
export const departure: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { station: { x: lerp(90, 60, t / 2.6), y: 150, s: 0.7 }, drift: 20 })
  const k = t / 2.6
  streak(g, lerp(160, 330, eIn(k)), lerp(120, 60, k), -80, 30, 'rgba(255, 220, 140, 0.8)', 14, '#ffe8b0')
}
