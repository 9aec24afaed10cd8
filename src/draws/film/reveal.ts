// Two scenes of the reveal: the prelude to five stars, and a cone's card.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { coneArt } from '../../art/cones/picture.ts'
import { Gfx } from '../../art/gfx.ts'
import * as R3 from '../../art/raster/r3.ts'
import { eOut, hx, lerp, poly, rect, type Stop, seg, vgrad } from '../../cine/kit.ts'
import { Cache } from '../../core/cache.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { blend, lightOf, paled, scaled } from './light.ts'
import { frontQ } from './models.ts'
import { pathOf } from './overlays.ts'
import { beam, ray } from './warp-kit.ts'

const { M } = R3
const { sin, cos, PI } = Math
const WHITE = '#ffffff'
const GOLD: R3.Rgb = [255, 214, 110]

/** The size at which a card's picture is painted: about a texel for each pixel of the resting card. */
export const CARD_ART = [72, 100] as const
export const CARD_EDGE = '#d4d6e0'

const meshes = new Cache<R3.Mesh>(60)

export const coneTex = (id: string): R3.Texture => R3.tex(coneArt(id, ...CARD_ART))

/** The Path's emblem, cast in gold: dark below its edges, and bright above them. */
const castTex = (path: string): R3.Texture =>
  R3.paint(`cast|${path}`, 96, 96, (g) => {
    const cast = (dx: number, dy: number, stops: readonly Stop[]): void => {
      const own = context2d(memoryCanvas(96, 96))
      Gfx.pathIcon(own, path, 4 + dx, 4 + dy, 88, WHITE)
      own.globalCompositeOperation = 'source-in'
      vgrad(own, 0, 96, stops)
      g.drawImage(own.canvas, 0, 0)
    }
    cast(2, 3, [[0, '#4a2808']])
    cast(-1, -1, [[0, '#fff8d8']])
    cast(0, 0, [
      [0, '#fff0b0'],
      [0.42, '#e0a840'],
      [0.5, '#8c5c20'],
      [0.56, '#f8d880'],
      [1, '#a06c28'],
    ])
  })

export const emblemMesh = (path: string): R3.Mesh =>
  meshes.get(`emblem|${path}`, () => R3.built((m) => frontQ(m, 0, -0.5, 0.5, -0.5, 0.5, WHITE, { tex: castTex(path), emit: 1 })))

const cardMesh = (id: string): R3.Mesh =>
  meshes.get(`card|${id}`, () =>
    R3.built((m) => {
      R3.box(m, 0, 0, 0, 1.04, 1.44, 0.05, CARD_EDGE, { cols: [null, '#22263a'] })
      frontQ(m, 0.045, -0.47, 0.47, -0.67, 0.67, WHITE, { tex: coneTex(id), emit: 0.55 })
    }),
  )

const GLASS = R3.built((m) => frontQ(m, 0, -0.55, 0.55, -0.76, 0.76, WHITE, { two: true }))

/** The four edges of a rectangle round the origin of `frame`, as streaks. */
export function outline(R: R3.Raster, frame: R3.Matrix, x: number, y: number, width: number, col: R3.Rgb, a = 1): void {
  const corners = [M.pt(frame, -x, -y, 0), M.pt(frame, x, -y, 0), M.pt(frame, x, y, 0), M.pt(frame, -x, y, 0)]
  for (const [i, corner] of corners.entries()) R.streak(corner, corners[(i + 1) % 4], width, col, col, { depth: false, a })
}

export function prelude(R: R3.Raster, t: number, result: WarpResult): void {
  R.light({ amb: [0.5, 0.5, 0.5] })
  R.look([0, 0, 4.2], [0, 0, 0], 40)
  R.clear('#020308', '#070b1c')
  for (let i = 0; i < 5; i++) {
    const a = 0.6 * seg(t, 0.15 + 0.05 * i, 0.3 + 0.05 * i) * (1 - seg(t, 0.55 + 0.04 * i, 0.95))
    if (a > 0) R.shaft(R.w * (0.36 + 0.07 * i + 0.04 * (hx(i, 43, 1) - 0.5)), 4 + 8 * hx(i, 43, 2), '#3a5ab0', a)
  }
  const path = pathOf(result)
  if (path && t > 0.1) {
    const place = M.of(M.t(0, 0, -0.4), M.s(1.7 + 0.08 * t))
    R.glow([0, 0, -0.5], 1.5, GOLD, { a: 0.3 * seg(t, 0.3, 0.8) })
    const lit = seg(t, 0.1, 0.5)
    R.draw(emblemMesh(path), place, {
      mode: 'alpha',
      alpha: lit,
      tint: scaled([255, 255, 255], lerp(0.35, 0.9, seg(t, 0.3, 0.75))),
    })
  }
  const flare = seg(t, 0.28, 0.4) * (1 - seg(t, 0.45, 0.75))
  if (flare > 0) R.glow([0, 0, 0], 1.1 * flare, WHITE, { shape: 'star', depth: false })
  // Five stars, from the middle outward.
  for (const [i, x] of [-0.95, -0.52, 0, 0.52, 0.95].entries()) {
    const age = t - 0.5 - 0.08 * Math.abs(i - 2)
    if (age < 0) continue
    const size = (x ? 0.2 : 0.5) * lerp(1.5, 1, eOut(age / 0.16))
    R.glow([x, 0, 0], 1.8 * size, GOLD, { a: 0.25, depth: false })
    R.glow([x, 0, 0], size, GOLD, { shape: 'star', depth: false })
  }
  const burst = seg(t, 1.05, 1.55)
  for (let i = 0; burst > 0 && i < 26; i++) {
    const angle = (2 * PI * i) / 26 + 0.2 * hx(i, 47, 1)
    const length = (60 + 140 * hx(i, 47, 2)) * burst
    beam(R, [R.cx, R.cy], [R.cx + length * cos(angle), R.cy + length * sin(angle)], 8 + 18 * hx(i, 47, 3), GOLD, burst)
  }
}

function stageBg(R: R3.Raster, rarity: number, t: number, burst: number): void {
  const col = lightOf(rarity)
  R.clear('#050a1e', '#0a1838', blend([10, 22, 60], col, 0.12))
  R.stars(70, 7, 0.7, 4 * t)
  R.flat(0.57 * R.w, R.cy, 170, col, { a: 0.14 + 0.2 * burst })
  R.haze(158.4, 240, paled(col, 0.5), 0.12 + 0.25 * burst)
}

function drawRays(
  R: R3.Raster,
  centre: R3.Vec3,
  n: number,
  t: number,
  col: R3.Rgb,
  a: number,
  seed: number,
  length: number,
): void {
  const [x, y, z] = centre
  for (let i = 0; i < n; i++) {
    const angle = (2 * PI * i) / n + 0.35 * hx(i, seed, 1) + 0.12 * t
    const reach = length * (0.55 + 0.7 * hx(i, seed, 2))
    ray(R, centre, [x + reach * cos(angle), y + reach * sin(angle), z], 14 + 34 * hx(i, seed, 3), paled(col, 0.3), a)
  }
}

/** A chased band of metal round the origin, of radius 1, between two thin ones. */
const RING = R3.built((m) => {
  const chased = R3.paint('chased', 32, 32, (g) => {
    vgrad(g, 0, 32, [
      [0, '#fffbe8'],
      [0.2, '#c8a468'],
      [0.5, '#8a6438'],
      [0.85, '#e0bc78'],
      [1, '#6a4824'],
    ])
    poly(g, '#5c3c20', [16, 5, 27, 16, 16, 27, 5, 16])
    poly(g, '#fff4cc', [16, 9, 23, 16, 16, 23, 9, 16])
    rect(g, '#fff4cc', 0, 14, 3, 4)
  })
  const band = (inner: number, outer: number, tex?: R3.Texture): void => {
    for (let i = 0; i < 48; i++) {
      const at = (r: number, k: number): number[] => [r * cos((k * PI) / 24), r * sin((k * PI) / 24), 0]
      R3.quad(m, [...at(inner, i + 1), ...at(inner, i), ...at(outer, i), ...at(outer, i + 1)], tex ? WHITE : '#e8c888', {
        tex,
        two: true,
        emit: 0.6,
      })
    }
  }
  band(0.9, 1.02, chased)
  band(0.85, 0.865)
  band(1.05, 1.065)
})

/** The ring with eight lights in it, tilted and turning. */
function drawRing(R: R3.Raster, centre: R3.Vec3, radius: number, col: R3.Rgb, a: number, t: number): void {
  if (a <= 0) return
  const plane = M.of(M.t(...centre), M.rx(0.3), M.ry(-0.35), M.rz(0.15 * t), M.s(radius))
  R.draw(RING, plane, { mode: 'alpha', alpha: Math.min(1, 2 * a), tint: paled(col, 0.4) })
  for (let i = 0; i < 8; i++) {
    const at = M.pt(plane, 0.96 * cos((i * PI) / 4), 0.96 * sin((i * PI) / 4), 0.02)
    R.glow(at, 0.3, col, { a: 0.6 * a })
    R.glow(at, 0.22 + 0.05 * sin(5 * t + i), WHITE, { shape: 'star', a })
  }
}

/** The card drops in from the upper right and comes to rest, swaying. */
export function coneStage(R: R3.Raster, { id, rar }: WarpResult, t: number): void {
  const col = lightOf(rar)
  const burst = 0.25 + seg(t, 0.3, 0.55) * (1 - seg(t, 0.8, 1.6))
  stageBg(R, rar, t, burst)
  R.light({ amb: [0.6, 0.6, 0.66], dir: [-0.4, 0.6, 1], sun: [0.65, 0.65, 0.7] })
  R.look([0, 0, 4.2], [0, 0, 0], 40)
  drawRays(R, [0.62, 0.1, -1.8], 16, t, col, 0.7 * burst, 3, 4.2)
  const ring = seg(t, 0.3, 0.5) * (0.7 + 0.3 * (1 - seg(t, 1, 1.8)))
  drawRing(R, [0.62, 0.14, -0.9], lerp(1.1, 1.6, eOut(seg(t, 0.3, 0.9))), paled(col, 0.5), ring, t)

  const k = eOut(seg(t, 0, 0.55))
  const card = M.of(
    M.t(lerp(1.5, 0.55, k), lerp(2.7, 0.14, k) + 0.03 * k * sin(1.6 * t), lerp(2.3, 0.75, k)),
    M.rz(lerp(0.6, 0.07, k)),
    M.ry(lerp(-1.2, -0.34, k) + 0.05 * k * sin(0.9 * t)),
    M.rx(lerp(0.8, 0.04, k)),
  )
  const pane = M.of(card, M.t(0.1, -0.08, -0.13))
  R.draw(GLASS, pane, { mode: 'alpha', alpha: 0.22, tint: '#b8d4ff', lit: false })
  outline(R, pane, 0.55, 0.76, 1, [150, 170, 200])
  R.draw(cardMesh(id), card)
  // Motes of its light rise about it as long as it is looked at.
  for (let i = 0; i < 26; i++) {
    const phase = (t * (0.25 + 0.3 * hx(i, 48, 1)) + hx(i, 48, 2)) % 1
    const at: R3.Vec3 = [0.45 + 2.6 * (hx(i, 48, 3) - 0.5), 1.5 * (2 * phase - 1), 1.4 * hx(i, 48, 4) - 0.6]
    R.glow(at, 0.07, paled(col, 0.5), { shape: 'star', a: seg(t, 0.3, 0.6) * sin(PI * phase) })
  }
  const flare = seg(t, 0.45, 0.6) * (1 - seg(t, 0.6, 1))
  if (flare > 0) R.glow(M.pt(card, 0.5, 0.7, 0.05), 0.5 * flare, WHITE, { shape: 'star', a: flare, depth: false })
}
