// Shots of the guest on the sofa, the machine of answers, the forge and the furnace.
import type { Context } from '../../../art/canvas.ts'
import {
  ell,
  eOut,
  expressSide,
  flash,
  glow,
  handOf,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  line,
  path,
  planet,
  poly,
  rect,
  rgba,
  ring,
  seg,
  sm,
  vignette,
} from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import { bloom, burst, flames, footing, sized, standing, TURN } from './brush.ts'

const VIOLET = '#a070ff'

/** The guest is a picture of light, between two who know her. */
export const guest: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('parlor', T, { moving: true })
  const k = sm(t / 0.8)
  lighter(g, () => glow(g, 160, 146, 74, VIOLET, 0.5 * k))
  S.fig('flyhusi', 160, 206, { a: 0.75 * k, tint: VIOLET, ta: 0.3 })
  for (let y = 114; y < 206; y += 3) rect(g, rgba('#e0c8ff', 0.14 * k), 142, y, 36, 1)
  standing(S, 'quainyk', 84, 206)
  standing(S, 'lablun', 236, 206, { flip: true })
}

/** A block of the ship's side, with a dark doorway that glows. */
function dock(g: Context, t: number): void {
  rect(g, '#3a4458', 204, 70, LW - 204 + 60, 124)
  rect(g, '#5a6880', 204, 70, LW - 204 + 60, 4)
  rect(g, '#5a6880', 204, 70, 3, 124)
  rect(g, '#06080e', 220, 108, 46, 70)
  lighter(g, () => {
    glow(g, 243, 143, 50, '#4affb8', 0.6)
    const pulse = 0.5 + 0.5 * Math.sin(3 * t)
    ring(g, rgba('#a8ffe0', 0.5 + 0.5 * pulse), 2, 243, 143, 26 + 4 * pulse)
  })
}

/** The train comes in at a quay that has been under way for three thousand years. */
export const arrival: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { drift: 6 })
  planet(g, 74, 78, 34, 'blue', T)
  dock(g, T)
  expressSide(S, lerp(-40, 150, eOut(t / 3)), 184, { s: 0.8, cars: 3 })
}

const PULLING = { pose: 'lift' } as const

/** She pulls at threads, and something large begins to hum. */
export const threads: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_hangar', T)
  standing(S, 'flyhusi', 160, 200, PULLING)
  const climb = 240 * (t - 1.1)
  if (climb <= 0) return
  const { x, y } = handOf(S, 'flyhusi', 160, 200, PULLING)
  lighter(g, () => {
    for (let i = 0; i < 9; i++) {
      const top = y - climb * (0.7 + 0.3 * hx(i, 2, 83))
      line(g, rgba('#ffd870', 0.4 + 0.5 * hx(i, 3, 83)), 1, x + 0.12 * (i - 4) * (y - top), top, x, y)
    }
    glow(g, x, y, 20 + 5 * Math.sin(23 * T), '#ffc840', 0.7 + 0.2 * Math.sin(31 * T))
  })
}

/** The diviner comes down to where she has already been. */
export const diviner: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_hangar', T)
  const foot = lerp(30, 118, eOut(t / 1.2))
  const y = foot - 46
  bloom(g, 160, y, 92, '#c88aff', '#f0c8ff', 0.7)
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const pulse = Math.sin(2.4 * T + 2 * i)
      ring(g, rgba('#e8c0ff', 0.5 + 0.25 * pulse), 1, 160, y, 44 + 13 * i + 3 * pulse)
    }
  })
  const motes = (front: boolean): void => {
    for (let i = 0; i < 8; i++) {
      const angle = (i * TURN) / 8 + 1.1 * T
      if (Math.sin(angle) > 0 !== front) continue
      const [px, py] = [160 + 58 * Math.cos(angle), y + 14 * Math.sin(angle)]
      ell(g, '#ffd060', px, py, 2.4, 2.4)
      lighter(g, () => glow(g, px, py, 9, '#ffd060', 0.8))
    }
  }
  motes(false)
  S.fig('nemok', 160, foot)
  motes(true)
}

const FOOT = 196
/** Tones of a crown from its dark foot to the light on its top: how far aside and up, and how large. */
const LEAVES = [
  ['#123c34', 0, 0.08, 1],
  ['#2a7a50', -0.06, -0.06, 0.88],
  ['#58b468', -0.16, -0.2, 0.62],
  ['#a8e888', -0.28, -0.34, 0.3],
] as const

/** The mast dreams of being a forest. */
export const dream: ShotPainter = (S) => {
  const { g, t } = S
  const k = sm(t / 2.6)
  S.bg('lf_sky', 0)
  flash(g, '#4a2a8a', 0.45)
  const top = FOOT - 150 * k
  lighter(g, () => glow(g, 160, top, 30 + 70 * k, '#c8ffb0', 0.5 * k))
  const bough = (side: number, up: number, long: number): readonly [number, number] => {
    const [x0, y0] = [160, FOOT - up * k]
    const [x1, y1] = [x0 + side * long * k, y0 - 34 * k]
    path(g, '#2a1a30', 9 * k, [x0, y0, x0 + 0.5 * (x1 - x0), y0 - 10 * k, x1, y1])
    path(g, '#6a4a5a', 5 * k, [x0, y0, x0 + 0.5 * (x1 - x0), y0 - 10 * k, x1, y1])
    return [x1, y1]
  }
  const tips = [bough(-1, 66, 52), bough(1, 84, 56), [160, top] as const]
  const [foot, tip] = [4 + 11 * k, 3]
  poly(g, '#2a1a30', [160 - foot - 3, FOOT, 160 - tip, top, 160 + tip, top, 160 + foot + 3, FOOT])
  poly(g, '#6a4a5a', [160 - foot, FOOT, 160 - tip + 1, top, 160 + tip - 1, top, 160 + 0.3 * foot, FOOT])
  tips.forEach(([x, y], i) => {
    const r = (i === 2 ? 44 : 32) * sm((k - 0.25) / 0.75)
    for (const [col, dx, dy, s] of LEAVES) {
      for (const lobe of [-0.55, 0, 0.55])
        ell(g, col, x + (dx + lobe) * r, y + dy * r + Math.abs(lobe) * 0.3 * r, s * 0.66 * r, s * 0.56 * r)
    }
  })
  rect(g, '#141838', 0, FOOT - 2, LW, LH - FOOT + 2)
}

/** Two soldiers have come in without a sign from the conductor. */
export const thrown: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = eOut(t / 0.4)
  S.bg('lf_matrix', T)
  for (const side of [-1, 1]) S.fig('knight', 160 + side * lerp(20, 62, k), 200, { rot: 1.3 * side * k, flip: side > 0 })
  standing(S, 'flyhusi', 160, 202)
  flash(g, '#d8b0ff', 1 - t / 0.25)
}

const HEIGHTS = [84, 118, 138, 132, 108, 76]

/** The sap leaves the fire and goes home. */
export const sap: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_forge', T)
  const k = sm(t / 2.4)
  bloom(g, 160, 196, 50 + 60 * k, '#ffb030', '#fff0a0', k)
  lighter(g, () => {
    HEIGHTS.forEach((height, i) => {
      const from = 60 + 40 * i
      const pts: number[] = []
      for (let n = 0; n <= 16; n++) {
        const up = n / 16
        pts.push(lerp(from, lerp(from, 160, 0.75), (up * k) ** 2), 198 - height * k * up)
      }
      path(g, rgba('#ff9a20', 0.35), 6, pts)
      path(g, '#ffe080', 1.6, pts)
    })
  })
}

/** The deer comes apart into what it was carved from. */
export const deer: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_forge', T)
  const k = sm(t / 2.8)
  S.foe('ebon', 160, 206, 170, { rot: 0.2, a: 1 - k, tint: '#6a4424', ta: k })
  burst(g, k, 70, 168, 140, 110, ['#9a6438', '#ffd060', '#c88a48', '#fff0b0'], 56)
}

/** A soldier has asked for something, and was given it at once. */
export const soldier: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_furnace', T)
  const k = sm(seg(t, 1.5, 3.1))
  standing(S, 'taiplo', 84, 204)
  footing(g, 226, 204, 34)
  if (k < 1) S.foe('mara', 226, 206, 118, { a: 1 - k })
  if (k > 0) {
    sized(g, 226, 206, lerp(110, 136, k) / 136, () => S.foe('reaver', 0, 0, 136, { a: k, tint: VIOLET, ta: 1 - k }))
  }
  bloom(g, 160, 140, 26 + 60 * k, '#7a3aff', '#d8a8ff', 0.2 + 0.6 * k)
}

const FIRE = ['#ff7a20', '#ffb030', '#ffe080']

/** A head tips like the lid of a kettle. */
export const snap: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_furnace', T)
  standing(S, 'taiplo', 160, 204, { rot: 0.22 * seg(t, 0.85, 0.97) })
  const k = sm(seg(t, 1, 2.4))
  bloom(g, 160, 190, 40 + 110 * k, '#ff6a18', '#ffc040', k)
  flames(g, T, 34, -20, 340, 216, 40 + 60 * k, FIRE, k)
}

/** The face that everybody was glad to see goes first. */
export const blaze: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_furnace', T)
  const k = sm(t / 1.6)
  bloom(g, 160, 160, 220, '#ff6a18', '#ffb040', 0.85)
  if (k < 1) S.fig('taiplo', 160, 204 + 34 * k, { a: 1 - k, tint: '#ff8a20', ta: k })
  flames(g, T, 70, -60, 380, 216, 140, ['#ff7a18', '#ffb040', '#fff0c0'])
  flash(g, '#ffffff', 1 - t / 0.2)
}

/** Where the face was, two eyes are open. */
export const behindTheFace: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_void', T)
  const k = sm(t / 1.2)
  lighter(g, () => {
    glow(g, 70, 130, 130, '#ff7a20', 0.42 * k)
    glow(g, 250, 120, 130, '#8a3aff', 0.5 * k)
  })
  S.foe('thequenes', 160, 214, 190, { a: k, tint: '#000000', ta: 0.72 })
  for (const side of [-1, 1]) {
    const [x, y] = [148.6 + 5.7 * side, 124.7]
    ell(g, rgba('#ffe070', k), x, y, 2.4, 1.4)
    lighter(g, () => glow(g, x, y, 11, '#ffc030', 0.9 * k))
  }
  vignette(g, 0.7)
}
