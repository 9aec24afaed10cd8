// The war machine that rises over the mountain's summit.
import type { Context } from '../../art/canvas.ts'
import { hx, rgba } from '../../art/numbers.ts'
import { ell, glow, lighter, poly, rect } from '../../art/shapes.ts'
import { sparks } from '../kit/effects.ts'
import { type Ground, prop } from '../kit/prop.ts'

/**
 * These tones shade every solid part the same way: a DARK polygon lays down the full outline, then
 * a narrower BODY polygon covers mostly its left side, so the strip left bare reads as shadow on
 * the right.
 */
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
  ell(g, DARK, 0, 74, 16, 12)
  poly(g, DARK, [-18, 80, 18, 80, 24, 116, -24, 116])
  poly(g, BODY, [-15, 80, 2, 80, 3, 116, -20, 116])
  rect(g, GOLD, -21, 96, 42, 3)
  // Four blocks, 8 wide at a step of 11, leave gaps of 3 and run from x -21 to 20, within the
  // lower edge of the hand.
  for (let i = 0; i < 4; i++) rect(g, LIGHT, -21 + 11 * i, 116, 8, 18)
})

function torso(g: Context, t: number): void {
  poly(g, DARK, [-64, -170, 64, -170, 52, -60, 40, 0, -40, 0, -52, -60])
  poly(g, BODY, [-64, -170, 0, -170, 0, 0, -40, 0, -52, -60])
  poly(g, LIGHT, [-54, -164, -10, -164, -14, -120, -50, -126])
  // Each band starts 3 further in and is 6 shorter, so it stays centred while the torso narrows:
  // 92 wide at y -150, 74 wide at y -60.
  for (let i = 0; i < 4; i++) rect(g, GOLD, -46 + 3 * i, -150 + 30 * i, 92 - 6 * i, 2)
  // Drawn after the bands, since this socket has to cover the middle of those at y -120 and -90.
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
}

const trunk = prop<{ noLeft: boolean }>((g, { noLeft }, t) => {
  if (noLeft) {
    // The stump burns at the point where engine() would hang the left arm. It is painted before
    // the torso and the shoulder cap, which cover its inner part.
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
  }
})

/** The machine with its feet at the point; its crest reaches 244 times `s` above it. */
export function engine(S: Ground, x: number, y: number, { s = 1, armL = 0, armR = 0, noLeft = false }: EngineOptions = {}): void {
  // The order sets the depth: left arm behind the trunk, right arm in front, ice last over the
  // feet. The shoulder offsets are multiplied by s here because they are added to the stage
  // position; with s 0.5 the arm hangs 35 to the side and 75 up.
  if (!noLeft) engineArm(S, x - 70 * s, y - 150 * s, { s, rot: -0.35 - armL })
  trunk(S, x, y, { s, noLeft })
  engineArm(S, x + 70 * s, y - 150 * s, { s, rot: 0.35 + armR })
  ice(S, x, y, { s })
}
