// The war machine that rises over the mountain's summit.
import type { Context } from '../../art/canvas.ts'
import { hx, rgba } from '../../art/numbers.ts'
import { ell, glow, lighter, line, path, poly, rect } from '../../art/shapes.ts'
import { sparks } from '../kit/effects.ts'
import { type Ground, prop } from '../kit/prop.ts'

const BODY = '#57506a'
const LIGHT = '#8a82a0'
const DARK = '#342e44'
const GOLD = '#e0b050'
const ICE = '#a8e0f4'

export interface EngineOptions {
  readonly s?: number
  /** How far each arm is lifted, in radians. */
  readonly armL?: number
  readonly armR?: number
  /** Its left arm is cut off. */
  readonly noLeft?: boolean
}

/** One of its arms, with the shoulder at the point. */
export const engineArm = prop((g) => {
  poly(g, DARK, [-16, 0, 16, 0, 14, 70, -14, 70])
  poly(g, BODY, [-13, 0, 2, 0, 1, 70, -11, 70])
  rect(g, GOLD, -15, 30, 30, 3)
  for (const y of [14, 50]) for (const x of [-9, 8]) ell(g, LIGHT, x, y, 1.6, 1.6)
  ell(g, DARK, 0, 74, 16, 12)
  ell(g, LIGHT, -4, 70, 6, 4)
  poly(g, DARK, [-18, 80, 18, 80, 24, 116, -24, 116])
  poly(g, BODY, [-15, 80, 2, 80, 3, 116, -20, 116])
  rect(g, GOLD, -21, 96, 42, 3)
  for (let i = 0; i < 4; i++) {
    const left = -21 + 11 * i
    poly(g, LIGHT, [left, 116, left + 8, 116, left + 7, 130, left + 4, 134, left + 1, 130])
  }
})

/** Seams, rivets, the frost of a long winter, and cracks through which the heat shows. */
function plates(g: Context, t: number): void {
  const seam = rgba('#1a1626', 0.7)
  for (const side of [-1, 1]) {
    line(g, seam, 1.4, 12 * side, -170, 30 * side, -60)
    line(g, seam, 1.4, 30 * side, -60, 24 * side, 0)
    line(g, seam, 1.2, 57 * side, -112, 30 * side, -96)
    for (let i = 0; i < 5; i++) ell(g, i % 2 ? LIGHT : GOLD, (52 - 3 * i) * side, -156 + 22 * i, 1.8, 1.8)
  }
  poly(g, rgba(LIGHT, 0.55), [-50, -84, -34, -90, -32, -62, -46, -58])
  poly(g, rgba('#1a1626', 0.45), [30, -164, 62, -164, 54, -90, 38, -60, 36, 0, 14, 0, 20, -70])
  for (let i = 0; i < 7; i++) {
    const x = -58 + 17 * i
    poly(g, rgba('#dff4ff', 0.85), [x, -170, x + 13, -170, x + 6, -160 + 9 * hx(i, 2, 112)])
  }
  lighter(g, () => {
    const heat = rgba('#ff9a3a', 0.5 + 0.2 * Math.sin(3 * t))
    path(g, heat, 1.6, [-20, -92, -30, -78, -26, -64, -36, -46])
    path(g, heat, 1.6, [20, -94, 27, -76, 22, -60, 30, -34])
    path(g, heat, 1.4, [4, -80, 0, -58, 8, -36, 2, -14])
  })
}

function torso(g: Context, t: number): void {
  poly(g, DARK, [-64, -170, 64, -170, 52, -60, 40, 0, -40, 0, -52, -60])
  poly(g, BODY, [-64, -170, 0, -170, 0, 0, -40, 0, -52, -60])
  poly(g, LIGHT, [-54, -164, -10, -164, -14, -120, -50, -126])
  for (let i = 0; i < 4; i++) rect(g, GOLD, -46 + 3 * i, -150 + 30 * i, 92 - 6 * i, 2)
  plates(g, t)
  ell(g, GOLD, 0, -104, 23, 25)
  ell(g, DARK, 0, -104, 20, 22)
  lighter(g, () => {
    glow(g, 0, -104, 30, '#ffc060', 0.7 + 0.2 * Math.sin(3 * t))
    glow(g, 0, -104, 10, '#fff0c0', 1)
  })
}

function head(g: Context, t: number): void {
  poly(g, DARK, [-22, -170, -30, -200, -18, -226, 18, -226, 30, -200, 22, -170])
  poly(g, BODY, [-22, -170, -30, -200, -18, -226, -2, -226, -2, -170])
  rect(g, '#10141e', -22, -206, 44, 10)
  lighter(g, () => {
    rect(g, rgba('#9af0ff', 0.9), -20, -203, 40, 3)
    glow(g, 0, -201, 26, '#7ad8ff', 0.6 + 0.3 * Math.sin(5 * t))
  })
  poly(g, GOLD, [-6, -226, 6, -226, 0, -244])
  poly(g, '#f8dc98', [-6, -226, -1, -226, 0, -244])
  poly(g, LIGHT, [-18, -226, -8, -226, -14, -208, -27, -204])
  for (const side of [-1, 1]) {
    poly(g, GOLD, [30 * side, -204, 44 * side, -222, 34 * side, -192])
    for (let i = 0; i < 3; i++) rect(g, '#1a1626', side * (10 - 4 * i) - 1, -190, 2, 12)
  }
}

const trunk = prop<{ noLeft: boolean }>((g, { noLeft }, t) => {
  if (noLeft) {
    sparks(g, t, -70, -150, 18, 9, '#ffb060', 34)
    lighter(g, () => glow(g, -70, -150, 20, '#ff9a40', 0.6))
  }
  torso(g, t)
  for (const side of [-1, 1]) {
    ell(g, DARK, 66 * side, -160, 26, 20)
    ell(g, LIGHT, 62 * side, -166, 18, 11)
    rect(g, GOLD, 66 * side - 20, -150, 40, 2)
  }
  head(g, t)
})

const ice = prop((g) => {
  for (let i = 0; i < 7; i++) {
    const left = -84 + 28 * i
    const tip = -22 - 24 * hx(i, 1, 111)
    poly(g, ICE, [left, 2, left + 9, tip, left + 18, 2])
    poly(g, '#d8f4ff', [left + 2, 2, left + 9, tip, left + 7, 2])
  }
})

/** The machine with its feet at the point; its crest reaches 244 times `s` above it. */
export function engine(S: Ground, x: number, y: number, { s = 1, armL = 0, armR = 0, noLeft = false }: EngineOptions = {}): void {
  if (!noLeft) engineArm(S, x - 70 * s, y - 150 * s, { s, rot: armL - 0.35 })
  trunk(S, x, y, { s, noLeft })
  engineArm(S, x + 70 * s, y - 150 * s, { s, rot: 0.35 - armR })
  ice(S, x, y, { s })
}
