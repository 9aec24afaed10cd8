// A result's reveal, apart from the heroes' own scenes: the way to it, the wave that tells its rarity, the night shore on which
// a hero stands, and a cone's bubble.
import type { Context } from '../../art/canvas.ts'
import { coneArtSoon } from '../../art/cones/picture.ts'
import type { Look } from '../../art/people/look.ts'
import * as R3 from '../../art/raster/r3.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { scaled } from '../film/light.ts'
import { beam, onStage, star } from './brushes.ts'
import * as Kit from './kit.ts'
import { figureMesh, pictureMesh, shoreMesh } from './sets.ts'
import { CONE_ART, RCOL, RHOT } from './tones.ts'

const { eOut, hx, lerp, LH, LW, rgba, seg, sm } = Kit
const { M } = R3
const { cos, exp, floor, PI, sin } = Math
const WHITE = '#ffffff'
const [CX, CY] = [160, 120]
const RAINBOW = ['#ff5a5a', '#ffb04a', '#ffe85a', '#6aff8a', '#5ad8ff', '#7a7aff', '#d07aff']

/** The way to the next result, as `k` runs from 0 to 1. */
export function hopShot(g: Context, k: number): void {
  Kit.rect(g, '#000000', 0, 0, LW, LH)
  Kit.lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const q = seg(k, 0.15 * i, 0.7 + 0.15 * i)
      if (q > 0 && q < 1) Kit.arc(g, rgba('#9ad0ff', 0.7 * (1 - q)), 2, CX, CY, 190 * q, 70 * q)
    }
    Kit.hgrad(g, 0, LW, CY - 1, CY + 1, [
      [0, rgba('#9ad0ff', 0)],
      [0.5, rgba(WHITE, 0.9 * (1 - k))],
      [1, rgba('#9ad0ff', 0)],
    ])
  })
}

/** A tall beat in the middle, and small ones beside it. */
function waveform(half: number, T: number): number[] {
  const points: number[] = []
  for (let x = -floor(half); x <= half; x += 2) {
    const e = 1 - Math.abs(x) / (half + 1)
    const high = 16 * exp((-x * x) / 30) + 3 * e * exp(-((((x + 300) % 13) - 6.5) ** 2) / 3)
    points.push(CX + x, CY + sin(0.9 * x + 26 * T) * high * e * 0.5)
  }
  return points
}

/** The ring that only five stars throw, as `s` runs from 0 to 1. */
function rainbowRing(g: Context, s: number, T: number, hot: string): void {
  const r = 12 + 150 * eOut(s)
  const a = 1 - s
  for (const [i, col] of RAINBOW.entries()) Kit.ring(g, rgba(col, 0.22 * a), 2, CX, CY, r + 6 + 2 * i)
  Kit.ring(g, rgba(WHITE, a), 1.5, CX, CY, r)
  g.strokeStyle = rgba(hot, 0.5 * a)
  g.lineWidth = 1
  g.beginPath()
  for (let i = 0; i < 72; i++) {
    const angle = (2 * PI * i) / 72
    const end = 0.7 * r + 4 + 14 * hx(i, floor(12 * T), 31)
    g.moveTo(CX + 0.7 * r * cos(angle), CY + 0.7 * r * sin(angle))
    g.lineTo(CX + end * cos(angle), CY + end * sin(angle))
  }
  g.stroke()
  Kit.glow(g, CX, CY, 60 * a + 10, WHITE, 0.8 * a)
}

export const waveLength = ({ rar }: WarpResult): number => (rar === 5 ? 1.3 : 0.9)

export function waveShot(g: Context, { rar }: WarpResult, t: number, T: number): void {
  Kit.rect(g, '#000000', 0, 0, LW, LH)
  const [base, hot] = [RCOL[rar], RHOT[rar]]
  const grown = eOut(seg(t, 0.05, 0.42))
  Kit.lighter(g, () => {
    if (grown * 92 > 2) {
      const wave = waveform(92 * grown, T)
      Kit.path(g, rgba(base, 0.25), 3, wave)
      Kit.path(g, rgba(hot, 0.95), 1, wave)
    }
    star(g, CX, CY, 4 + 18 * grown, hot, 0.9, 0.08)
    for (let i = 0; i < rar; i++) {
      const p = eOut(seg(t, 0.45 + 0.07 * i, 0.6 + 0.07 * i))
      const x = CX + 13 * (i - (rar - 1) / 2)
      Kit.glow(g, x, CY, 10 * p, base, 0.6)
      star(g, x, CY, 6 * p, hot, 1, 0.22)
    }
    const s = seg(t, 0.85, 1.3)
    if (rar === 5 && s > 0 && s < 1) rainbowRing(g, s, T, hot)
  })
}

/** A hero without a scene of their own, on wet sand that mirrors them. */
export function shore(R: R3.Raster, look: Look, { rar }: WarpResult, t: number, T: number): void {
  const [base, hot] = [RCOL[rar], RHOT[rar]]
  const k = sm(t / 2.4)
  R.light({ amb: [1, 1, 1], sun: null, fog: { near: 3, far: 13, col: R3.rgb('#0c1424'), max: 0.95 } })
  R.look([lerp(-1.4, -0.8, k), lerp(0.55, 0.95, k), lerp(3, 3.9, k)], [-0.45, lerp(1.1, 1, k), 0], 46)
  R.clear('#04060c', '#0c1424')
  R.stars(80, 11, 0.4)
  const figure = figureMesh(look, 2)
  R.draw(shoreMesh(), M.id(), { mode: 'alpha', alpha: 0.85, lit: false })
  R.draw(figure, M.s(1, -1, 1), { mode: 'alpha', alpha: 0.3, tint: '#6080b0', lit: false })
  const ribbon = (i: number): R3.Vec3 => {
    const x = -4 + 0.32 * i
    return [x, 0.08 + 0.22 * sin(1.3 * x + 2.2 * T) + 0.12 * sin(3.1 * x - 3 * T), -1 - 0.2 * cos(x)]
  }
  for (let i = 0; i < 26; i++) beam(R, ribbon(i), ribbon(i + 1), [0.12, 0.035], [base, hot], [0.22, 0.9])
  R.glow([0, 1.25, -0.5], 1.3, base, { a: 0.3 * seg(t, 0, 0.5) })
  R.draw(figure, M.id(), { lit: false })
  R.bake()
  const { g } = R
  Kit.lighter(g, () => {
    for (let i = 0; i < 18; i++) {
      const phase = (T / 4 + hx(i, 1, 37)) % 1
      const wide = hx(i, 3, 37) < 0.3 ? 2 : 1
      Kit.rect(g, rgba(base, 0.8 * sin(PI * phase)), floor(60 + 200 * hx(i, 2, 37)), floor(lerp(200, 40, phase)), wide, 1)
    }
  })
  Kit.corners(g, 0.6)
  Kit.flash(g, WHITE, 0.8 * (1 - seg(t, 0, 0.25)))
}

const puff = (R: R3.Raster, i: number, seed: number, [x0, x1]: readonly [number, number], col: R3.Colour, a: number): void =>
  R.flat(lerp(x0, x1, hx(i, 1, seed)), lerp(30, 210, hx(i, 2, seed)), lerp(40, 80, hx(i, 3, seed)), col, { a, mode: 'alpha' })

export function coneScene(R: R3.Raster, { id, rar }: WarpResult, t: number, T: number): void {
  const [base, hot] = [RCOL[rar], RHOT[rar]]
  R.light({ amb: [1, 1, 1], sun: null })
  R.look([0, 0, 4.4], [0, 0, 0], 46)
  R.clear('#050816', '#0c1226', '#1a2442')
  R.stars(120, 13, 0.55, 3 * T)
  for (let i = 0; i < 6; i++) puff(R, i, 47, [40, R.w - 40], i % 2 ? '#2a3a70' : scaled(R3.rgb(base), 0.35), 0.35)
  for (const [w, col] of [base, '#d8e8ff'].entries()) {
    const at = (i: number): R3.Vec3 => {
      const x = -4 + i / 3
      return [x, 0.35 * sin(x * (0.9 + 0.4 * w) + T * (1 + 0.6 * w) + 2 * w) + (w ? -0.2 : 0.15), -1.6]
    }
    for (let i = 0; i < 24; i++) R.streak(at(i), at(i + 1), 0.03, col, col, { world: true, a: 0.6 * sin((PI * i) / 24) })
  }
  if (t < 0.34) {
    const s = 0.5 + 0.55 * eOut(seg(t, 0, 0.3))
    R.glow([0.9, 0, 0.3], 0.95 * s, '#6aa0d8', { a: 0.25 })
    R.glow([0.9, 0, 0.3], s, '#cfe8ff', { shape: 'ring', a: 0.9 })
    R.glow([0.9 - 0.35 * s, 0.4 * s, 0.4], 0.2 * s, WHITE, { a: 0.6 })
  }
  const c = seg(t, 0.28, 0.6)
  const card = M.of(M.t(0.9, 0.04 * sin(1.6 * T), 0), M.ry(0.3 * sin(0.9 * T)), M.rz(-0.5), M.s(lerp(0.7, 1, eOut(c))))
  // Asked for from the first frame on, so that it is there when the bubble bursts.
  const art = coneArtSoon(id, ...CONE_ART)
  if (c > 0 && art) {
    R.glow([0.9, 0, -0.4], 1.5, base, { a: 0.45 * c })
    const mesh = pictureMesh(`cone|${id}`, 1.1, 1.53, () => art)
    R.draw(mesh, card, c < 1 ? { mode: 'alpha', alpha: c, lit: false } : { lit: false })
  }
  R.bake()
  const { g } = R
  const burst = onStage(R, [0.9, 0, 0.3])
  if (burst && t > 0.28 && t < 1) Kit.shards(g, seg(t, 0.28, 1), burst.x, burst.y, 24, 7, '#bfe4ff', 120)
  const corner = onStage(R, M.pt(card, 0.5, 0.72, 0))
  if (corner) star(g, corner.x, corner.y, 7 + 3 * sin(7 * T), hot, 0.8 * c, 0.12)
  if (t >= 0.28) Kit.flash(g, WHITE, 0.5 * (1 - seg(t, 0.28, 0.45)))
}

export function rackClouds(R: R3.Raster, best: number): void {
  for (let i = 0; i < 5; i++) {
    const [x, y, r] = [R.w * hx(i, 1, 59), lerp(40, 200, hx(i, 2, 59)), lerp(60, 100, hx(i, 3, 59))]
    R.flat(x, y, r, i % 2 ? '#1a2a5a' : scaled(R3.rgb(RCOL[best]), 0.25), { a: 0.5, mode: 'alpha' })
  }
}
