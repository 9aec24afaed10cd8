// The film's first half: midnight, the television that wakes, the hand, the fall, and the host with his cards.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type * as R3 from '../../../art/raster/r3.ts'
import { type CineStage, stage } from '../../../cine/stage.ts'
import type { WarpResult } from '../../../world/draws/glow.ts'
import type { Game } from '../../../world/game.ts'
import * as Kit from '../../intros/kit.ts'
import { FOG, RCOL, RHOT } from './cuts.ts'
import { type Camera, drawRoom, drawShaft, mefaiquaRoom, SCREEN } from './room.ts'

const { ell, eIn, eOut, flash, glow, hx, LH, LW, lerp, lighter, line, poly, rect, rgba, seg, sm, vgrad, vignette } = Kit
const { abs, round, sin, PI } = Math

/** What the shots know of the draw. */
export interface NightCast {
  readonly best: number
  readonly res: readonly WarpResult[]
  /** Whose silhouette is in the television. */
  readonly shadow: string
  readonly game: Game | undefined
}

/** `t` counts from the shot's start, `T` never stops. */
type Shot = (R: R3.Raster, t: number, T: number, cast: NightCast) => void

/** The segments of each digit: top, upper right, lower right, bottom, lower left, upper left, middle. */
const DIGITS = ['abcdef', 'bc', 'abdeg', 'abcdg', 'bcfg', 'acdfg', 'acdefg', 'abc', 'abcdefg', 'abcdfg']

/** A time on a digital clock, with the corner of its first digit at the point. */
export function seg7(g: Context, x: number, y: number, s: number, text: string, col: string): void {
  const w = 0.22 * s
  const segments = {
    a: [0, 0, s, w],
    b: [s - w, 0, w, s],
    c: [s - w, s, w, s],
    d: [0, 2 * s - w, s, w],
    e: [0, s, w, s],
    f: [0, 0, w, s],
    g: [0, s - w / 2, s, w],
  }
  for (const sign of text) {
    if (sign === ':') {
      for (const at of [0.6, 1.4]) rect(g, col, x + 0.2 * s, y + at * s, 0.3 * s, 0.3 * s)
      x += 0.8 * s
      continue
    }
    const lit = DIGITS[Number(sign)] ?? ''
    for (const [name, [dx, dy, sw, sh]] of Object.entries(segments))
      rect(g, lit.includes(name) ? col : rgba(col, 0.08), x + dx, y + dy, sw, sh)
    x += 1.4 * s
  }
}

const MIDNIGHT = 0.95

const clock: Shot = ({ g }, t, T) => {
  vgrad(g, 0, LH, [
    [0, '#0c0a16'],
    [1, '#1c1424'],
  ])
  rect(g, '#05060e', 150, 20, 150, 120)
  Kit.clip(g, 154, 24, 142, 112, () => {
    vgrad(g, 24, 136, [
      [0, '#04061a'],
      [1, '#141c48'],
    ])
    Kit.stars(g, T, 30, 41, 0.6, 140)
    for (let i = 0; i < 40; i++) {
      const x = 150 + ((160 * hx(i, 3, 7) + 40 * T) % 160)
      const y = 20 + ((120 * hx(7, i, 3) + 300 * T + 9 * i) % 120)
      line(g, rgba('#9ab4e0', 0.5), 1, x, y, x - 3, y + 9)
    }
  })
  for (const y of [18, 138]) rect(g, '#3a2418', 146, y, 158, 4)
  for (const x of [146, 223, 300]) rect(g, '#3a2418', x, 18, 4, 124)
  rect(g, '#2a1a14', 0, 170, LW, 70)
  rect(g, '#4a3020', 0, 168, LW, 4)

  const after = t >= MIDNIGHT
  rect(g, '#141418', 40, 120, 92, 50)
  rect(g, '#060608', 46, 126, 80, 34)
  seg7(g, 50, 132, 9, after ? '00:00' : '23:59', after || T % 1 < 0.5 ? '#ff3a3a' : '#5a1414')
  const woken = 0.4 + 0.6 * seg(t, MIDNIGHT, 1.4)
  lighter(g, () => {
    glow(g, 86, 143, 40, '#ff2a2a', 0.18)
    glow(g, 210, 186, 18 + 10 * woken, '#5a7aff', 0.6 * woken)
  })
  Gfx.itemIcon(g, 'vkey', 198, 174, 24)
  vignette(g, 0.55)
  flash(g, '#000000', 1 - seg(t, 0, 0.3))
}

/** The television's screen on the stage. */
function screenRect(R: R3.Raster): { x: number; y: number; w: number; h: number } | undefined {
  const [corner, end] = [R.project([-SCREEN.x, SCREEN.top, SCREEN.z]), R.project([SCREEN.x, SCREEN.bottom, SCREEN.z])]
  if (!corner || !end) return undefined
  const shift = R.g._wide ? Kit.WIDE_SHIFT : 0
  return { x: corner[0] - shift, y: corner[1], w: end[0] - corner[0], h: end[1] - corner[1] }
}

/** Somebody stands behind the static. It knows what the draw brings before anybody does. */
function silhouette(S: CineStage, R: R3.Raster, { best, shadow }: NightCast, tv: number, a: number): void {
  const box = screenRect(R)
  if (!box || a <= 0) return
  const { g, T } = S
  const { x, y, w, h } = box
  Kit.clip(g, x, y, w, h, () => {
    const middle = x + w / 2 + 0.02 * w * sin(3 * T)
    const flicker = a * (0.75 + 0.25 * sin(23 * T))
    S.fig(shadow, middle, y + 1.05 * h, { k: 2, s: (0.9 * h) / 100, tint: '#100c08', ta: 1, a: flicker })
    lighter(g, () => {
      if (best === 5 && tv > 1.3) for (const side of [-1, 1]) glow(g, middle + 0.04 * side * w, y + 0.3 * h, 3, '#ffd040', 1)
      if (tv > 1.2) rect(g, rgba(RCOL[best], 0.35 * seg(tv, 1.2, 1.5)), x, y, w, h)
    })
  })
}

function tvScene(R: R3.Raster, camera: Camera, tv: number, T: number, best: number): void {
  drawRoom(R, camera, T, seg(tv, 0.15, 0.3), tv > 1.2 ? RCOL[best] : FOG)
  R.bake()
}

const mix = (from: R3.Vec3, to: R3.Vec3, k: number): R3.Vec3 => [
  lerp(from[0], to[0], k),
  lerp(from[1], to[1], k),
  lerp(from[2], to[2], k),
]

const tv: Shot = (R, t, T, cast) => {
  const k = sm(t / 1.7)
  tvScene(R, { eye: mix([0.9, 1.4, 3.6], [0.1, 1.1, 2.4], k), at: mix([0, 0.9, 0], [0, 1, 0], k), fov: 46 }, t, T, cast.best)
  silhouette(stage(R.g, cast.game, T), R, cast, t, seg(t, 0.5, 1.1))
  vignette(R.g, 0.5)
}

/** A hand that reaches up from its sleeve, with its palm at the point. */
function hand(g: Context, x: number, y: number, s: number, a: number): void {
  Kit.placed(g, x, y, 0, s, () => {
    g.globalAlpha *= a
    poly(g, '#1c1c24', [-14, 60, 14, 60, 10, 10, -10, 10])
    poly(g, '#e8c4a8', [-10, 12, 10, 12, 12, -6, -12, -6])
    for (let i = 0; i < 4; i++) {
      const [left, top] = [-11 + 6 * i, 3 * abs(i - 1.5) - 22]
      poly(g, '#f0d0b4', [left, -4, left + 4, -4, left + 5, top, left + 1, top])
    }
    poly(g, '#f0d0b4', [10, 6, 14, 4, 20, -8, 16, -10])
  })
}

const touch: Shot = (R, t, T, cast) => {
  const { g } = R
  const push = eIn(seg(t, 0.4, 1))
  tvScene(R, { eye: [0.02, 1, lerp(1.6, 0.6, push)], at: [0, 1, 0], fov: lerp(46, 30, push) }, 1.7 + t, T, cast.best)
  silhouette(stage(g, cast.game, T), R, cast, 1.7, 1 - seg(t, 0.2, 0.6))
  const box = screenRect(R)
  const rip = seg(t, 0.35, 1)
  if (box && rip > 0) {
    const { x, y, w, h } = box
    lighter(g, () => {
      for (let i = 0; i < 4; i++) {
        const q = (1.6 * rip + 0.25 * i) % 1
        Kit.arc(g, rgba(FOG, 0.9 * (1 - q)), 1.5, x + w / 2, y + h / 2, 0.7 * q * w, 0.5 * q * h)
      }
    })
  }
  const e = eOut(seg(t, 0, 0.4))
  hand(g, lerp(250, 166, e), lerp(300, 160, e), 1.2 + push, 1 - seg(t, 0.75, 0.95))
  if (push > 0.4) Kit.speedLines(g, T, LW / 2, LH / 2, 24, FOG, 0.4 * push, 30)
  flash(g, '#fff2b0', seg(t, 0.8, 1))
}

const fall: Shot = (R, t, T) => {
  const k = eIn(t / 1.6)
  drawShaft(R, T, lerp(13, 1.4, k))
  R.bake()
  vignette(R.g, 0.45, '#3a2a08')
  flash(R.g, '#fff6d0', seg(t, 1.42, 1.6))
}

/** The host, a long nose in the dark. */
function thraskel(g: Context, x: number, y: number, s: number): void {
  Kit.placed(g, x, y, 0, s, () => {
    poly(g, '#05060e', [-26, 40, 26, 40, 20, 4, -20, 4])
    ell(g, '#05060e', 0, -6, 13, 15)
    poly(g, '#05060e', [6, -8, 30, -2, 8, 2])
    for (const [eye, pupil] of [
      [-4, -3.4],
      [5, 5.6],
    ]) {
      ell(g, '#e8e8f0', eye, -9, 2.6, 2.6)
      ell(g, '#05060e', pupil, -9, 1, 1)
    }
  })
}

const mefaiqua: Shot = (R, t, T, { best, res }) => {
  const { g } = R
  const k = sm(t / 1.6)
  const camera = { eye: mix([0, 1.5, 2.6], [0, 1.35, -0.8], k), at: mix([0, 1.2, -3], [0, 0.95, -3], k), fov: 50 }
  mefaiquaRoom(R, camera, T, seg(t, 1.1, 1.5), res, best)
  R.bake()
  const host = R.project([0, 1.2, -4.6])
  if (host) thraskel(g, host[0] - (g._wide ? Kit.WIDE_SHIFT : 0), host[1], (0.011 * R.fl) / host[2])
  motes(g, T, 20, 71, '#9ab4ff', 0.6, 0.2)
  vignette(g, 0.5)
  flash(g, RHOT[best], seg(t, 1.35, 1.6))
}

/** Points of light that rise through the stage. */
export function motes(g: Context, T: number, n: number, seed: number, col: string, a: number, rate: number): void {
  for (let i = 0; i < n; i++) {
    const k = (rate * T + hx(i, 1, seed)) % 1
    rect(g, rgba(col, a * sin(PI * k)), round(LW * hx(i, 2, seed)), round(LH * (1 - k)), 1, 1)
  }
}

export const SHOT_FN: Readonly<Record<string, Shot>> = { clock, tv, touch, fall, mefaiqua }
