// Skirts, shorts and gowns of figures.
import { dark, light, mix } from '../../../colours.ts'
import type { Pen, Points } from '../../../pen.ts'
import type { Colour } from '../../look.ts'
import { ribbon } from '../../shapes.ts'
import { CX, cloth, type Fig, SIDES, whole } from '../fig.ts'

/** The shadow that a hem throws on the legs. */
function hemShadow(f: Fig, y: number, half: number): void {
  const { b, tones } = f
  const shade = dark(tones.legs, 0.3)
  for (const side of SIDES)
    f.leg(shade, side, [0, y - 1, Math.min(half, b.legW + 0.4), y - 1, Math.min(half, b.legW + 0.4), y + 1.4, 0, y + 1.9])
}

export function skirt(f: Fig): void {
  const { p, b, look, tones } = f
  const { lower, lowerSh } = tones
  const from = b.waist
  const to = f.hem
  const hw = b.hiW + 4
  hemShadow(f, to + (look.petti ? 1.2 : 0), hw)
  if (look.petti) petticoat(f, look.petti, to, hw)
  const shape = whole([b.waW + 0.5, from, hw, to - 0.6, hw * 0.5, to, 0, to + 0.2])
  p.poly(lower, shape)
  p.clipPoly(shape, () => {
    p.poly(lowerSh, [CX + 2.5, from, CX + 20, from, CX + 20, to + 1, CX + 4.2, to + 1])
    const fade = f.worn('skirtfade', tones.trim)
    if (fade) skirtFade(f, fade, from, to)
    for (const t of [-0.64, -0.22, 0.2, 0.62]) pleat(p, dark(lower, 0.32), t * b.waW, t * hw, from, to + 1, 0.8)
    for (const t of [-0.43, 0]) pleat(p, light(lower, 0.16), t * b.waW, t * hw, from, to + 1, 0.9)
    skirtHem(f, from, to, hw)
  })
  p.rect(dark(lower, 0.35), CX - b.waW - 0.5, from, 2 * b.waW + 1, 1)
  skirtTokens(f, from, to, hw)
}

function petticoat(f: Fig, colour: Colour, y: number, hw: number): void {
  const { p } = f
  p.poly(colour, [CX - hw + 0.4, y - 1.2, CX + hw - 0.4, y - 1.2, CX + hw - 0.2, y + 0.6, CX - hw + 0.2, y + 0.6])
  for (let x = CX - hw + 1.2; x < CX + hw - 0.4; x += 2.4) p.ell(colour, x, y + 0.5, 1.4, 0.9)
  p.rect(dark(colour, 0.18), CX - hw + 0.6, y - 0.2, 2 * hw - 1.2, 0.6)
}

/** A fold that widens to the hem. */
function pleat(p: Pen, colour: Colour, from: number, to: number, y0: number, y1: number, w: number): void {
  const half = Math.max(w, 1.1 / p.u) / 2
  p.poly(colour, [CX + from - 0.4 * half, y0, CX + from + 0.6 * half, y0, CX + to + half, y1, CX + to - half, y1])
}

function skirtFade({ p, tones: { lower } }: Fig, colour: Colour, y0: number, y1: number): void {
  const at = (t: number): number => y0 + (y1 - y0) * t
  p.rect(colour, 0, y0, 48, at(0.28) - y0)
  p.rect(mix(colour, lower, 0.5), 0, at(0.28), 48, at(0.5) - at(0.28))
  p.poly(dark(colour, 0.12), [CX + 2.5, y0, 48, y0, 48, at(0.5), CX + 3.4, at(0.5)])
}

/** What lies on the cloth along the hem, and patterns of the whole skirt. */
function skirtHem(f: Fig, y0: number, y1: number, hw: number): void {
  const { p, look, tones } = f
  const cloud = f.worn('cloudhem', '#d8b050')
  if (cloud) {
    p.poly('#2a7a74', [CX - 3, y0, CX - 1.6, y0, CX - 3, y1 + 1, CX - 5, y1 + 1])
    for (const y of [y0 + 2.4, y0 + 5]) p.rect(cloud, CX - 4.4, y, 3.4, 0.8)
    for (const x of [CX - 1, CX + 4]) p.poly('#2a2226', [x, y1 - 4.6, x + 1, y1 - 3.4, x, y1 - 2.2, x - 1, y1 - 3.4])
    for (let x = CX - hw; x < CX + hw; x += 3) {
      p.ell('#b8b4c0', x, y1 - 1, 0.9, 0.7)
      p.rect('#b8b4c0', x, y1 - 0.8, 1.6, 0.5)
    }
  }
  if (look.hem) p.rect(look.hem, 0, y1 - 2, 48, 1)
  const flakes = f.worn('snowflakes', '#ffffff')
  if (flakes) {
    for (const [dx, t] of [
      [-5, 0.66],
      [4.4, 0.78],
      [8.4, 0.5],
    ] as const) {
      const y = y0 + (y1 - y0) * t
      p.snap(flakes, CX + dx - 1, y, 3, 0.8)
      p.snap(flakes, CX + dx, y - 1, 0.8, 3)
    }
  }
  const plaid = f.worn('plaid', tones.trim)
  if (plaid) {
    for (let d = -hw; d <= hw; d += 2.8)
      p.poly(plaid, [CX + 0.6 * d, y0, CX + 0.6 * d + 0.7, y0, CX + d + 0.8, y1 + 1, CX + d, y1 + 1])
    for (let y = y0 + 2; y < y1; y += 2.8) {
      p.rect(plaid, 0, y, 48, 0.8)
      if (look.plaidHi) p.rect(look.plaidHi, 0, y + 1.4, 48, 0.4)
    }
  }
  const zigzag = f.worn('zigzag', '#f2a42c')
  if (zigzag) {
    p.rect(zigzag, 0, y1 - 1.4, 48, 2)
    for (let x = CX - hw - 0.6; x < CX + hw; x += 2.4) p.poly(zigzag, [x, y1 - 1.2, x + 1.2, y1 - 3.4, x + 2.4, y1 - 1.2])
  }
}

function skirtTokens(f: Fig, y0: number, y1: number, hw: number): void {
  const { p, b, tones } = f
  const { lower, legs } = tones
  const widthAt = (t: number): number => b.waW + 0.5 + (hw - b.waW - 0.5) * t
  const ruffle = f.worn('ruffle3', '#f4f4f8')
  if (ruffle) {
    for (const t of [0.38, 0.7]) {
      const y = y0 + (y1 - y0) * t
      const w = widthAt(t) + 0.8
      p.poly(ruffle, [CX - w + 0.4, y - 0.8, CX + w - 0.4, y - 0.8, CX + w, y + 0.8, CX - w, y + 0.8])
      for (let x = CX - w + 0.8; x < CX + w; x += 2) p.ell(ruffle, x, y + 0.8, 1.1, 0.7)
      p.rect(dark(lower, 0.25), CX - w + 0.4, y + 1.4, 2 * w - 0.8, 0.6)
    }
  }
  if (f.has('skirtslit')) {
    const x = f.legX(1, 1)
    p.poly(dark(lower, 0.3), [x + 0.6, b.knee - 4.6, x + 3.4, y1 + 0.6, x - 1, y1 + 0.6])
    p.poly(legs, [x + 0.6, b.knee - 3.6, x + 2.6, y1 + 0.6, x - 0.2, y1 + 0.6])
  }
  const panel = f.worn('panell', tones.trim)
  if (panel) {
    p.poly(panel, [CX - b.waW, y0, CX, y0, CX, y1, CX - hw + 0.6, y1 - 0.4])
    p.poly(dark(panel, 0.25), [CX - 0.8, y0, CX, y0, CX, y1, CX - 1.2, y1])
  }
  const arc = f.worn('goldarc', '#dcb450')
  if (arc) goldArc(f, arc)
  const shorts = f.worn('shortsr', '#2c2a38')
  if (shorts) {
    p.poly(shorts, [CX, y0, CX + b.waW + 0.5, y0, CX + b.hiW + 1.4, b.hip + 5, CX + 0.6, b.hip + 5])
    p.poly(light(shorts, 0.25), [CX + 3, y0, CX + 3.6, y0, CX + 4.6, b.hip + 5, CX + 4, b.hip + 5])
    for (let i = 0; i < 4; i++) p.snap('#c8ccd4', CX + 5 + 0.3 * i, y0 + 2 + 2 * i, 0.8, 0.8)
  }
}

function goldArc({ p, b }: Fig, colour: Colour): void {
  for (let i = 0; i < 6; i++) {
    const angle = -0.9 + 0.36 * i
    p.ell(colour, CX + 3.6 + 3.4 * Math.cos(angle), b.hip + 1.4 + 3.4 * Math.sin(angle), 0.6, 0.6)
  }
  p.rect(colour, CX + 0.6, b.hip - 2, 0.8, 3)
}

export function shorts(f: Fig): void {
  const { p, b, tones } = f
  const { lower, lowerSh } = tones
  for (const side of SIDES)
    f.leg(dark(tones.legs, 0.3), side, [0.2, b.hip + 4, b.legW + 0.6, b.hip + 4, b.legW + 0.4, b.hip + 6.2, 0.2, b.hip + 6])
  const shape = whole([b.waW + 0.5, b.waist, b.hiW + 1.2, b.hip + 5, 0.7, b.hip + 5, 0, b.hip + 4.4])
  cloth(p, lower, shape, [CX + 3, b.waist, CX + 20, b.waist, CX + 20, b.hip + 6, CX + 4, b.hip + 6], lowerSh)
  p.rect(dark(lower, 0.35), CX - b.waW - 0.5, b.waist, 2 * b.waW + 1, 1)
}

export function longSkirt(f: Fig): void {
  const { p, b, tones } = f
  const { lower, lowerSh } = tones
  const hw = b.hiW + 6
  const end = b.ankle + 1
  const shape = whole([b.waW + 0.4, b.waist, hw, end])
  cloth(p, lower, shape, [CX + 3, b.waist, CX + 20, b.waist, CX + 20, end + 1, CX + 5, end + 1], lowerSh)
}

export function ballgown(f: Fig): void {
  const { p, b, look, tones } = f
  const { lower, lowerSh } = tones
  const hw = b.hiW + 7.5
  const floor = b.ankle + 1.6
  const shape = whole([b.waW + 0.6, b.waist, b.hiW + 1.6, b.hip, hw - 1.6, b.knee + 4, hw, floor])
  cloth(p, lower, shape, [CX + 4, b.waist, CX + 22, b.waist, CX + 22, floor, CX + 6.4, floor], lowerSh)
  p.clipPoly(shape, () => {
    for (const t of [0.3, 0.58, 0.84]) {
      const y = b.waist + (floor - b.waist) * t
      p.rect(dark(lower, 0.2), 0, y, 48, 0.7)
      for (let x = CX - hw; x <= CX + hw; x += 2.4) {
        p.ell(dark(lower, 0.2), x, y + 1.3, 1.3, 1)
        p.ell(light(lower, 0.5), x, y + 0.8, 1.2, 0.8)
      }
    }
    for (const t of [-0.62, -0.24, 0.2, 0.6]) pleat(p, dark(lower, 0.1), t * b.hiW, t * hw, b.hip, floor, 1)
  })
  if (!look.roseCol) return
  for (const [dx, y, r] of [
    [-b.hiW + 0.4, b.hip + 1, 1.4],
    [b.hiW - 0.4, b.hip + 1, 1.4],
    [-3, b.hip + 9, 1.6],
    [2.6, b.hip + 13, 1.8],
    [-1, b.hip + 18, 1.5],
    [-hw + 3.6, b.knee + 9, 1.7],
    [hw - 3.6, b.knee + 9, 1.7],
  ] as const) {
    p.ell(dark(look.roseCol, 0.2), CX + dx, y, r, r)
    p.ell(look.roseCol, CX + dx - 0.2, y - 0.2, r - 0.5, r - 0.5)
    p.snap(dark(look.roseCol, 0.25), CX + dx - 0.4, y - 0.4, 0.8, 0.8)
  }
}

export function gown(f: Fig): void {
  const { p, b, tones } = f
  const { lower, lowerSh } = tones
  const end = b.ankle + 1
  const cut: Points = [CX - b.hiW + 0.4, b.hip + 2, CX - 1.4, b.knee, CX, end]
  const shape = [
    CX - b.waW - 0.4,
    b.waist,
    CX + b.waW + 0.4,
    b.waist,
    CX + b.hiW + 1,
    b.hip,
    CX + b.hiW + 3,
    end,
    CX,
    end,
    CX - 1.4,
    b.knee,
    CX - b.hiW + 0.4,
    b.hip + 2,
    CX - b.hiW - 0.6,
    b.hip,
  ]
  cloth(p, lower, shape, [CX + 4, b.waist, CX + 20, b.waist, CX + 20, end, CX + 6, end], lowerSh)
  p.clipPoly(shape, () => {
    for (const t of [0.3, 0.7]) pleat(p, dark(lower, 0.14), t * b.waW, t * (b.hiW + 3), b.hip, end, 1)
  })
  ribbon(p, mix(lower, '#c02830', 0.75), cut, -1.1)
}

export function slitSkirt(f: Fig): void {
  const { p, b, look, tones } = f
  const { lower, lowerSh, trim } = tones
  const short = look.slitTo === 'knee'
  const out = b.hiW + (short ? 2.6 : 5.5)
  for (const side of SIDES) {
    const end = short ? b.knee + (side < 0 ? 9 : 4) : b.ankle + 1.5
    const at = (d: number): number => CX + side * d
    const colour = side < 0 ? lower : lowerSh
    const panel = [at(1.2), b.waist, at(b.waW + 0.4), b.waist, at(b.hiW + 1), b.hip, at(out), end, at(b.hiW - 1.2), end]
    p.poly(colour, panel)
    if (!short) p.clipPoly(panel, () => p.rect(trim, 0, b.ankle + 0.5, 48, 1))
  }
  const apron = look.apron || dark(lower, 0.5)
  p.poly(apron, whole([b.waW - 0.6, b.waist, b.hiW - 2.4, b.hip + 9]))
  if (!f.has('sigil')) p.rect(trim, CX, b.waist + 1, 1, b.hip + 7 - b.waist)
}
