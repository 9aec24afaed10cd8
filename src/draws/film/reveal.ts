// Two scenes of the reveal: the prelude to five stars, and a cone's card.
import { coneArt } from '../../art/cones/picture.ts'
import { Gfx } from '../../art/gfx.ts'
import * as R3 from '../../art/raster/r3.ts'
import { eOut, hx, lerp, seg } from '../../cine/kit.ts'
import { Cache } from '../../core/cache.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { blend, lightOf, paled, scaled } from './light.ts'
import { frontQ } from './models.ts'
import { pathOf } from './overlays.ts'
import { ray } from './warp-kit.ts'

/**
 * Paints two short scenes as pure functions of time and supplies textures and an outline that the
 * rack uses as well. Textures for path icons and cone pictures are wrapped in meshes, which are
 * cached by id; the scenes then place, tint and fade those meshes. Both scenes set light, camera
 * and background first and build up from back to front, since many of their glows and streaks are
 * drawn with the depth test off and would otherwise show through what should cover them.
 */
const { M } = R3
const { sin, cos, PI } = Math
const WHITE = '#ffffff'
const GOLD: R3.Rgb = [255, 214, 110]

/** The size at which a card's picture is painted: about a texel for each pixel of the resting card. */
export const CARD_ART = [72, 100] as const
export const CARD_EDGE = '#d4d6e0'

/**
 * Emblems and cards share this cache, so the prefix in the key keeps a path and a cone with the
 * same id apart.
 */
const meshes = new Cache<R3.Mesh>(60)

export const pathTex = (path: string): R3.Texture =>
  R3.paint(`path|${path}`, 64, 64, (g) => Gfx.pathIcon(g, path, 0, 0, 64, WHITE))

export const coneTex = (id: string): R3.Texture => R3.tex(coneArt(id, ...CARD_ART))

export const emblemMesh = (path: string): R3.Mesh =>
  meshes.get(`emblem|${path}`, () => R3.built((m) => frontQ(m, 0, -0.5, 0.5, -0.5, 0.5, WHITE, { tex: pathTex(path), emit: 1 })))

const cardMesh = (id: string): R3.Mesh =>
  meshes.get(`card|${id}`, () =>
    R3.built((m) => {
      R3.box(m, 0, 0, 0, 1.04, 1.44, 0.05, CARD_EDGE, { cols: [null, '#22263a'] })
      frontQ(m, 0.045, -0.47, 0.47, -0.67, 0.67, WHITE, { tex: coneTex(id), emit: 0.55 })
    }),
  )

/**
 * Plain white, so that the tint given when it is drawn sets its colour; one mesh is enough because
 * the pane is the same for each card.
 */
const GLASS = R3.built((m) => frontQ(m, 0, -0.55, 0.55, -0.76, 0.76, WHITE, { two: true }))

/** The four edges of a rectangle round the origin of `frame`, as streaks. */
export function outline(R: R3.Raster, frame: R3.Matrix, x: number, y: number, width: number, col: R3.Rgb, a = 1): void {
  const corners = [M.pt(frame, -x, -y, 0), M.pt(frame, x, -y, 0), M.pt(frame, x, y, 0), M.pt(frame, -x, y, 0)]
  // The remainder joins the last corner back to the first and closes the rectangle.
  for (const [i, corner] of corners.entries()) R.streak(corner, corners[(i + 1) % 4], width, col, col, { depth: false, a })
}

export function prelude(R: R3.Raster, t: number, result: WarpResult): void {
  R.light({ amb: [0.5, 0.5, 0.5] })
  R.look([0, 0, 4.2], [0, 0, 0], 40)
  R.clear('#020308', '#070b1c')
  for (let i = 0; i < 5; i++) {
    // Five shafts light up 0.05 apart, and all are out by 0.95, before the burst of rays begins at
    // 1.05.
    const a = 0.6 * seg(t, 0.15 + 0.05 * i, 0.3 + 0.05 * i) * (1 - seg(t, 0.55 + 0.04 * i, 0.95))
    if (a > 0) R.shaft(R.w * (0.36 + 0.07 * i + 0.04 * (hx(i, 43, 1) - 0.5)), 4 + 8 * hx(i, 43, 2), '#3a5ab0', a)
  }
  const path = pathOf(result)
  if (path && t > 0.1) {
    const place = M.of(M.t(0, 0, -0.4), M.s(1.7 + 0.08 * t))
    R.draw(emblemMesh(path), place, { mode: 'add', alpha: 0.28 * seg(t, 0.1, 0.5), tint: '#9098b8' })
  }
  const flare = seg(t, 0.28, 0.4) * (1 - seg(t, 0.45, 0.75))
  if (flare > 0) R.glow([0, 0, 0], 1.1 * flare, WHITE, { shape: 'star', depth: false })
  // Five stars, from the middle outward.
  for (const [i, x] of [-0.95, -0.52, 0, 0.52, 0.95].entries()) {
    // The delay grows with the distance from the middle: the centre star appears at 0.5, its
    // neighbours at 0.58 and the outer two at 0.66.
    const age = t - 0.5 - 0.08 * Math.abs(i - 2)
    if (age < 0) continue
    // `x` is 0 for the middle star alone, which makes it the large one. Each appears at one and a
    // half times its size and shrinks to rest within 0.16.
    const size = (x ? 0.2 : 0.5) * lerp(1.5, 1, eOut(age / 0.16))
    R.glow([x, 0, 0], 1.8 * size, GOLD, { a: 0.25, depth: false })
    R.glow([x, 0, 0], size, GOLD, { shape: 'star', depth: false })
  }
  const burst = seg(t, 1.05, 1.55)
  for (let i = 0; burst > 0 && i < 26; i++) {
    const angle = (2 * PI * i) / 26 + 0.2 * hx(i, 47, 1)
    const length = (60 + 140 * hx(i, 47, 2)) * burst
    // These rays are laid out in screen pixels round the picture's centre, not in the scene, so
    // the camera does not affect their length of 60 to 200.
    const end = [R.cx + length * cos(angle), R.cy + length * sin(angle)] as const
    R.band([R.cx, R.cy], end, 1, 4 + 8 * hx(i, 47, 3), GOLD, [90, 60, 10], 1e9, 1e9, 0.7 * burst)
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
    // The rays differ in reach, from 0.55 to 1.25 of `length`; with 4.2 that is 2.31 to 5.25.
    // `seed` picks the pattern, and the term with `t` above turns the whole fan slowly.
    const reach = length * (0.55 + 0.7 * hx(i, seed, 2))
    ray(
      R,
      centre,
      [x + reach * cos(angle), y + reach * sin(angle), z],
      8 + 22 * hx(i, seed, 3),
      paled(col, 0.45),
      scaled(col, 0.2),
      a,
    )
  }
}

/** A dashed ring with eight beads, tilted and turning. */
function drawRing(R: R3.Raster, centre: R3.Vec3, radius: number, col: R3.Rgb, a: number, t: number): void {
  if (a <= 0) return
  // The spin about z comes last in the product, so the ring turns within its own tilted plane and
  // the tilt itself stays put.
  const plane = M.of(M.t(...centre), M.rx(0.3), M.ry(-0.35), M.rz(0.15 * t))
  const at = (angle: number): R3.Vec3 => M.pt(plane, radius * cos(angle), radius * sin(angle), 0)
  const dash = scaled(col, a)
  // The circle has 72 steps of 5 degrees. Every third is left out and the others are drawn for 0.8
  // of a step, which gives pairs of 4-degree dashes.
  for (let i = 0; i < 72; i++)
    if (i % 3 < 2) R.streak(at((i * PI) / 36), at(((i + 0.8) * PI) / 36), 1, dash, dash, { depth: false })
  for (let i = 0; i < 8; i++) R.glow(at(0.2 + (i * PI) / 4), 0.09, col, { shape: 'ring', min: 2, a, depth: false })
}

/** The card drops in from the upper right and comes to rest, swaying. */
export function coneStage(R: R3.Raster, { id, rar }: WarpResult, t: number): void {
  const col = lightOf(rar)
  // The burst never falls below 0.25, so the backdrop keeps some light. It climbs to 1.25 at 0.55,
  // holds until 0.8 and is back at 0.25 by 1.6.
  const burst = 0.25 + seg(t, 0.3, 0.55) * (1 - seg(t, 0.8, 1.6))
  stageBg(R, rar, t, burst)
  R.light({ amb: [0.6, 0.6, 0.66], dir: [-0.4, 0.6, 1], sun: [0.65, 0.65, 0.7] })
  R.look([0, 0, 4.2], [0, 0, 0], 40)
  drawRays(R, [0.45, 0.05, -1.8], 16, t, col, 0.7 * burst, 3, 4.2)
  // The ring likewise settles at 0.35 after 1.8 instead of vanishing.
  const ring = seg(t, 0.3, 0.5) * (0.35 + 0.65 * (1 - seg(t, 1, 1.8)))
  drawRing(R, [0.45, 0.05, -0.9], lerp(1.2, 1.75, eOut(seg(t, 0.3, 0.9))), paled(col, 0.5), ring, t)

  // `k` takes the card from its entry pose to rest in 0.55. The swaying is multiplied by it too,
  // so it grows in with the landing and does not disturb the start.
  const k = eOut(seg(t, 0, 0.55))
  const card = M.of(
    M.t(lerp(1.5, 0.45, k), lerp(2.7, 0.05, k) + 0.03 * k * sin(1.6 * t), lerp(2.3, 0, k)),
    M.rz(lerp(0.6, 0.07, k)),
    M.ry(lerp(-1.2, -0.34, k) + 0.05 * k * sin(0.9 * t)),
    M.rx(lerp(0.8, 0.04, k)),
  )
  // The glass pane is placed relative to the card, a little behind and to the side, and so shares
  // its fall and sway.
  const pane = M.of(card, M.t(0.1, -0.08, -0.13))
  R.draw(GLASS, pane, { mode: 'alpha', alpha: 0.22, tint: '#b8d4ff', lit: false })
  outline(R, pane, 0.55, 0.76, 1, [150, 170, 200])
  R.draw(cardMesh(id), card)
  // A single glint near the card's upper right corner, just as it comes to rest: strongest at 0.6,
  // gone at 1.
  const flare = seg(t, 0.45, 0.6) * (1 - seg(t, 0.6, 1))
  if (flare > 0) R.glow(M.pt(card, 0.5, 0.7, 0.05), 0.5 * flare, WHITE, { shape: 'star', a: flare, depth: false })
}
