// Shots of the station's rescue: how the hero wakes, fights, falls and leaves on the train.
import {
  drone,
  eIn,
  eOut,
  flash,
  glow,
  LH,
  LW,
  lerp,
  lighter,
  line,
  rect,
  rgba,
  ring,
  seg,
  shards,
  sm,
  smoke,
  vignette,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import { double, LOW, pointing, streak } from './pieces.ts'

/** The first face that the hero sees, between heavy lids. */
export const firstFace: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'tumrabet' }, 0.1)
  S.bust('veklaith', 170, LOW + 40, 210, { a: 0.9 })
  const lid = (LH / 2) * (0.5 + 0.5 * Math.cos(2.6 * t))
  rect(g, '#000000', 0, 0, LW, lid)
  rect(g, '#000000', 0, LH - lid, LW, lid)
  vignette(g, 0.8)
}

const CHATTING = { mouth: 'open' } as const

/** The second face pushes the first one aside. */
export const secondFace: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'tumrabet' }, 0.15)
  const k = eOut(seg(t, 0.1, 0.6))
  S.bust('veklaith', lerp(170, 340, k), LOW + 40, 210)
  S.bust('dashas', lerp(-60, 130, k), LOW + 10, 180, { flip: true, v: CHATTING })
  vignette(g, 0.5)
}

/** Each foe's place and size. */
const AROUND = [
  [36, 96],
  [90, 84],
  [232, 84],
  [286, 96],
] as const

/** Three in the middle, four around them. */
export const surrounded: ShotPainter = (S) => {
  S.bg('station', S.T, { kind: 'hall', alert: true })
  for (const [i, [x, size]] of AROUND.entries()) S.foe('reaver', x, 196 + 6 * (i % 2), size, { flip: x > 160 })
  S.fig('veklaith', 130, 206)
  S.fig('dashas', 164, 208)
  S.fig('grobrax', 196, 206, { flip: true })
}

/** One thrust of the spear. */
export const thrust: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall', alert: true })
  const k = eOut(seg(t, 0.3, 0.6))
  const fade = 1 - seg(t, 0.6, 1.2)
  lighter(g, () => {
    if (k > 0) line(g, rgba('#9af0ff', fade), 3, 150, 140, 150 + 170 * k, 128)
    glow(g, 150 + 170 * k, 128, 20, '#6ae0ff', k * fade)
  })
  double(S, 'veklaith', lerp(120, 170, k))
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
    drone(S, x, y, { t: T + i / 20 })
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
  S.fig('quainyk', 160, lerp(210, 250, k), { k: 2, s: lerp(0.75, 0.95, k), grows: true })
  smoke(g, T, 80, 200, 6, 60, '#6a6a7a', 0.6 * (1 - k))
  smoke(g, T + 3, 240, 200, 6, 60, '#6a6a7a', 0.6 * (1 - k))
}

/** Something rises beside the station that is no train. */
export const arrival: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { station: { x: 150, y: 130, s: 1.3, hit: true } })
  S.foe('doomsday', 200, lerp(170, 150, sm(t / 3)), 130, { tint: '#140820', ta: 0.7 })
  lighter(g, () => glow(g, 200, 100, 70, '#b050ff', 0.35 + 0.1 * Math.sin(4 * T)))
}

/** It comes down through the roof. */
export const impact: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.8 && t < 1.8 ? 3 : 0)
  S.bg('station', T, { kind: 'platform', alert: true })
  S.foe('doomsday', 170, lerp(-20, 206, eIn(seg(t, 0.2, 0.9))), 170)
  if (t > 0.2 && t < 1.8) shards(g, 0.8 * (t - 0.2), 170, 40, 30, 11, '#4a4a58', 120, '#d8b868')
  S.fig('dashas', 70, 214, { flip: true })
  S.fig('veklaith', 40, 214, { flip: true })
  g.restore()
}

/** It roars, and one of them steps back. */
export const roar: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.8 && t < 1.6 ? 3 : 0)
  S.bg('station', T, { kind: 'platform', alert: true })
  S.foe('doomsday', 250, 196, 150)
  const r = 200 * seg(t, 0.3, 1.2)
  const fade = 1 - seg(t, 0.8, 1.6)
  lighter(g, () => {
    ring(g, rgba('#c07aff', fade), 6, 250, 140, r)
    glow(g, 250, 140, 0.6 * r, '#8a3aff', 0.3 * fade)
  })
  S.fig('dashas', 70, 210, { flip: true })
  S.fig('grobrax', lerp(150, 110, eOut(seg(t, 0.2, 0.7))), 210, { flip: true })
  g.restore()
}

/** The hero falls. */
export const collapse: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'platform' }, 0.5)
  S.fig('grobrax', 160, 200, { k: 2, s: 0.8, rot: -1.2 * eOut(seg(t, 0, 2.4)), a: 1 - seg(t, 1.8, 2.4) })
  vignette(g, 0.9)
  flash(g, '#ffffff', 0.1 * (0.5 + 0.5 * Math.sin(30 * T)))
}

const ASLEEP = { closed: true }

/** A cane lulls what burns in the hero's chest. */
export const lullaby: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'platform' }, 0.3)
  const c = seg(t, 1.4, 2.4)
  S.bust('grobrax', 120, LOW, 140, { v: ASLEEP })
  lighter(g, () => {
    glow(g, 120, LOW - 20, 60 * (1 - c) + 20, '#ff4a8a', 0.8 * (1 - c) + 0.1)
    glow(g, 120, LOW - 20, 30, '#b050ff', 0.6 * (1 - c))
  })
  double(S, 'lablun', lerp(330, 250, eOut(seg(t, 0, 1))), { flip: true, ...(t >= 1.2 && { pose: pointing }) })
  if (t < 1.2) return
  lighter(g, () => {
    line(g, '#e8d8a0', 2, 210, 130, 140, 118)
    glow(g, 140, 118, 14, '#ffe8a0', 1 - 0.5 * c)
  })
}

/** The train leaves the station behind. */
export const departure: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = t / 2.6
  S.bg('space', T, { station: { x: lerp(90, 60, k), y: 150, s: 0.7 }, drift: 20 })
  streak(g, lerp(160, 330, eIn(k)), lerp(120, 60, k), [-80, 30], 'rgba(255, 220, 140, 0.8)', 14, '#ffe8b0')
}
