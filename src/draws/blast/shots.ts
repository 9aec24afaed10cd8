// The opening of the blast's film: a pass, a chant, a beam, a blast, and its mark out of a hundred.
import { Gfx } from '../../art/gfx.ts'
import * as R3 from '../../art/raster/r3.ts'
import type { CineStage } from '../../cine/stage.ts'
import { BOOM, circles, drawStanders, height, onPerson, person, pointOf, spotOf, standers, world } from './hill.ts'
import * as Kit from './kit.ts'
import { HOT, TONE } from './tones.ts'

const { eIn, eOut, hx, LH, lerp, rgba, seg, sm } = Kit
const { sin, cos, PI } = Math
const WHITE = '#ffffff'
const RAINBOW = ['#ff5a5a', '#ffb04a', '#ffe85a', '#6aff8a', '#5ad8ff', '#7a7aff', '#d07aff']

/** What the opening knows of the draw. */
export interface Blast {
  readonly best: number
  /** The blast's mark. */
  readonly score: number
  /** The item that paid. */
  readonly pass: string
}

type Shot = (R: R3.Raster, S: CineStage, blast: Blast) => void

const between = (from: R3.Vec3, to: R3.Vec3, k: number): R3.Vec3 => [
  lerp(from[0], to[0], k),
  lerp(from[1], to[1], k),
  lerp(from[2], to[2], k),
]

/** The pass flies into the orb of her staff. */
const hill: Shot = (R, S, { pass }) => {
  const { g, t, T } = S
  const k = sm(t / 1.4)
  world(R, between([0.6, 1.7, 8.2], [0.2, 1.5, 7.4], k), between([2.6, 1.6, -20], [3.2, 1.6, -20], k), 52, false)
  const both = standers(R, true)
  R.bake()
  const orb = drawStanders(S, both, seg(t, 0.95, 1.1))
  if (orb && t < 0.95) {
    const fly = seg(t, 0.1, 0.9)
    const x = lerp(350, orb.x, eOut(fly))
    const y = lerp(260, orb.y, eOut(fly)) - 30 * sin(PI * fly)
    Kit.addGlow(g, x, y, 16, '#ff6a7a', 0.7)
    Kit.placed(g, x, y, 6 * T * (1 - fly), 1, () => Gfx.itemIcon(g, pass, -8, -8, 16))
  } else if (orb) {
    const p = seg(t, 0.95, 1.4)
    Kit.addGlow(g, orb.x, orb.y, 10 + 30 * (1 - p), '#ff4a5a', 0.9)
    Kit.ring(g, rgba('#ffd0d8', 1 - p), 1, orb.x, orb.y, 4 + 30 * p)
    Kit.star4(g, orb.x, orb.y, 4 + 4 * sin(12 * T), WHITE, 0.9)
  }
  Kit.corners(g, 0.45)
}

const chant: Shot = (R, S) => {
  const { g, t, T } = S
  const k = sm(t / 1.5)
  world(R, between([-0.6, 0.7, 6.6], [-1, 0.55, 6.2], k), between([4.4, 7, -24], [5.4, 9.5, -24], k), 60)
  circles(R, seg(t, 0.05, 1.3), T, 1)
  const { caster } = standers(R)
  R.bake()
  Kit.embers(g, T, 40, 9, 0, Kit.LW, LH, '#ff6a4a')
  drawStanders(S, { caster }, 1)
  if (caster) {
    const eye = onPerson(caster, Gfx.figEye(S.look('grorax'), -1))
    Kit.addGlow(g, eye.x, eye.y, 6 + 2 * sin(9 * T), '#ff2a3a', 0.9)
    Kit.star4(g, eye.x, eye.y, 4, '#ffd0d0', 0.8)
  }
  Kit.corners(g, 0.5)
}

const beam: Shot = (R, S, { best }) => {
  const { g, t, T } = S
  const [x, y, z] = BOOM
  const [col, hot] = [TONE[best], HOT[best]]
  world(R, [x + 9, y + 2.4, z + 13], [x, y + 2.2, z], 46)
  circles(R, 1, T, 0.9)
  const k = seg(t, 0, 0.35)
  const top: R3.Vec3 = [x, y + 13, z]
  const end: R3.Vec3 = [x, lerp(y + 13, y - 1, eIn(k)), z]
  R.streak(top, end, 1.6, col, col, { world: true, depth: false, a: 0.45 })
  R.streak(top, end, 0.5, hot, WHITE, { world: true, depth: false })
  if (k === 1) {
    R.glow(BOOM, 3 + 2 * sin(30 * T), hot, { depth: false, a: 0.9 })
    R.glow(BOOM, 6, col, { depth: false, a: 0.5 })
  }
  R.bake()
  Kit.speedLines(g, T, 160, 120, 20, hot, 0.3, 50)
  Kit.flash(g, WHITE, 0.5 * seg(t, 0.4, 0.6))
}

/** Rings of dust and light that run over the land; five stars send a second one. */
function shockRings(R: R3.Raster, t: number, best: number): void {
  const hot = R3.rgb(HOT[best])
  for (const late of best === 5 ? [0, 0.22] : [0]) {
    const q = seg(t, 0.12 + late, 1.3 + late)
    if (q <= 0 || q >= 1) continue
    const r = lerp(1, 42, eOut(q))
    const at = (i: number): R3.Vec3 => {
      const [x, z] = [BOOM[0] + r * cos((PI * i) / 20), BOOM[2] + r * sin((PI * i) / 20)]
      return [x, height(x, z) + 0.15, z]
    }
    for (let i = 0; i < 40; i++) R.streak(at(i), at(i + 1), 0.5, hot, hot, { world: true, depth: false, a: 0.8 * (1 - q) })
  }
}

function fireball(R: R3.Raster, t: number, k: number, best: number): void {
  const r = lerp(0.8, 10, eOut(k))
  R.glow(BOOM, 1.25 * r, '#ff5a1a', { depth: false, a: 0.85 * (1 - 0.5 * k) })
  R.glow(BOOM, 0.85 * r, TONE[best], { depth: false, a: 0.8 * (1 - 0.6 * k) })
  R.glow(BOOM, 0.45 * r, HOT[best], { depth: false, a: 1 - 0.7 * k })
  R.glow(BOOM, 0.2 * r, WHITE, { depth: false, a: 1 - k })
  const [x, y, z] = BOOM
  for (let i = 0; i < 9; i++) {
    const rise = seg(t, 0.25 + 0.03 * i, 1.7)
    if (rise <= 0) continue
    const at: R3.Vec3 = [x + 0.9 * r * (hx(i, 1, 33) - 0.5), y + rise * (6 + 0.7 * i), z + 0.5 * r * (hx(i, 2, 33) - 0.5)]
    const smoke = i % 3 ? '#6a4030' : '#9a5a3a'
    const a = 0.75 * rise * (1 - 0.3 * k)
    R.glow(at, r * (0.25 + 0.08 * hx(i, 3, 33)), smoke, { shape: 'puff', mode: 'alpha', a })
  }
}

/** The cloud over the castle, from its foot at (x, y) up to the row `top`. */
function mushroom(g: Kit.CineStage['g'], x: number, y: number, top: number, rise: number, k: number): void {
  for (let i = 0; i < 14; i++) {
    const f = i / 13
    const w = (8 + 26 * rise) * (f > 0.75 ? 1.8 : 0.6 + 0.4 * f)
    const [cx, cy] = [x + 0.6 * w * (hx(i, 2, 57) - 0.5), lerp(y, top, f)]
    Kit.ell(g, rgba(i % 2 ? '#5a3a2e' : '#7a4a34', 0.75 * rise), cx, cy, w, 0.55 * w)
    if (f > 0.7) Kit.ell(g, rgba('#ff8a3a', 0.25 * rise * (1 - 0.4 * k)), cx, cy + 0.2 * w, 0.7 * w, 0.3 * w)
  }
}

/** Grass before the camera, which the blast bends as it passes. */
function blownGrass({ g, t, T }: CineStage): void {
  const pass = seg(t, 0.55, 0.95)
  const bend = 6 * sin(PI * pass)
  for (const [third, col] of [
    [true, '#4e7a2a'],
    [false, '#3a5a22'],
  ] as const) {
    g.strokeStyle = col
    g.lineWidth = 1
    g.beginPath()
    for (let i = 0; i < 80; i++) {
      if ((i % 3 === 0) !== third) continue
      const x = g._wide ? 428 * hx(i, 2, 55) - 54 : 320 * hx(i, 2, 55)
      const y = 196 + 44 * hx(i, 3, 55)
      g.moveTo(x, y)
      g.lineTo(x + 1 + bend + 0.8 * sin(3 * T + i), y - 6 - 4 * hx(i, 4, 55))
    }
    g.stroke()
  }
}

const boom: Shot = (R, S, { best }) => {
  const { g, t, T } = S
  const [x, y, z] = BOOM
  const k = seg(t, 0, 1.6)
  const shake = 0.35 * Math.max(0, 1 - 1.4 * t)
  world(R, [2 + sin(61 * T) * shake, 3 + cos(47 * T) * shake, 8.5], [5, y + 3, -24], 54)
  fireball(R, t, k, best)
  shockRings(R, t, best)
  const ground = R.project([x, y - 1, z])
  if (ground) R.haze(ground[1] - 50, ground[1] + 30, '#ff9a5a', 0.35 * (1 - 0.5 * k))
  const [foot, head] = [pointOf(R, BOOM), pointOf(R, [x, y + 9, z])]
  R.bake()
  if (foot && head) {
    const rise = seg(t, 0.3, 1.7)
    mushroom(g, foot.x, foot.y, lerp(foot.y, head.y, rise), rise, k)
    const q = seg(t, 0.3, 1.4)
    if (best === 5 && q > 0 && q < 1) {
      Kit.lighter(g, () => {
        for (const [j, col] of RAINBOW.entries()) Kit.ring(g, rgba(col, 0.25 * (1 - q)), 2, foot.x, foot.y, 20 + 160 * q + 3 * j)
      })
    }
  }
  blownGrass(S)
  Kit.sparks(g, T, foot?.x ?? 160, foot?.y ?? 90, 20, 3, '#ffb050', 120)
  Kit.flash(g, WHITE, 1 - t / 0.14)
}

const BAND: Readonly<Record<number, string>> = { 3: '#4a78c8', 4: '#8a5ad8', 5: '#d8a020' }

/** The mark on its stick. */
function board(g: Kit.CineStage['g'], x: number, y: number, { best, score }: Blast): void {
  Kit.placed(g, Math.round(x), Math.round(y), -0.08, 1, () => {
    Kit.rect(g, '#5a3a20', -1, 6, 3, 24)
    Kit.rect(g, '#2a1a10', -25, -17, 50, 26)
    Kit.rect(g, '#f2eadc', -24, -16, 48, 24)
    Kit.rect(g, BAND[best], -24, -16, 48, 4)
    Kit.lettering(g, `${score}`, 0, 5, `bold 14px ${Kit.SERIF}`, Kit.INK)
  })
}

/** She lies where she fell, and he holds up the mark. */
const score: Shot = (R, S, blast) => {
  const { g, t, T } = S
  const k = sm(t / 1.4)
  world(R, between([-0.8, 0.9, 7.4], [-1.2, 0.9, 7], k), [0.6, 0.9, 0], 48)
  const [x, y, z] = BOOM
  for (let i = 0; i < 7; i++) {
    const at: R3.Vec3 = [x + 4 * (hx(i, 1, 44) - 0.5), y + 2 + 1.6 * i + 0.4 * T, z]
    R.glow(at, 2.4 + 0.3 * i, i % 2 ? '#3a2a2a' : '#4a3430', { shape: 'puff', mode: 'alpha', a: 0.6 })
  }
  const ground = (left: number): R3.Vec3 => [left, height(left, 3.6), 3.6]
  const he = spotOf(R, ground(-0.9), 1.6)
  const she = spotOf(R, ground(-0.2), 1.5)
  R.bake()
  if (she) {
    const left = he ? he.x + 0.1 * he.h : she.x
    person(S, 'grorax', { ...she, x: left, y: she.y - 0.05 * she.h }, '', { rot: PI / 2 })
    if (Math.floor(3 * T) % 2) {
      for (let i = 0; i < 3; i++)
        Kit.rect(g, WHITE, Math.round(left + 0.95 * she.h) + 4 * i, Math.round(she.y - 0.3 * she.h), 2, 2)
    }
  }
  if (he) {
    person(S, 'pugrigre', he)
    const up = eOut(seg(t, 0.2, 0.5))
    const [cx, cy] = [he.x + 0.24 * he.h, he.y - 0.98 * he.h + 30 * (1 - up)]
    const five = blast.best === 5 && up === 1
    if (five) Kit.addGlow(g, cx, cy, (52 * he.h) / 178, '#ffd870', 0.4)
    board(g, cx, cy, blast)
    for (let i = 0; five && i < 6; i++) Kit.star4(g, cx + 32 * cos(3 * T + i), cy + 18 * sin(3 * T + i), 3, '#fff0b0', 0.8)
  }
  Kit.corners(g, 0.5)
}

export const SHOT = { hill, chant, beam, boom, score } satisfies Record<string, Shot>
