// The grinning mask of the Glaiklor Path.
import { extend } from '../../core/extend.ts'
import { type Context, crisp } from '../canvas.ts'
import { light, rgb } from '../colours.ts'
import { GfxKit } from '../gfx.ts'
import { type Pen, type Points, pen } from '../pen.ts'
import { pixelArt } from '../pixel-art.ts'

interface MaskColours {
  face: string
  hi: string
  dark: string
  mouth: string
  teeth: string
  horn: string
  glow?: string
}

/** Humour, the hit that a hero holds, and Plolok himself. */
export type MaskKind = 'punch' | 'stat' | 'plolok'

const MASKS: Readonly<Record<MaskKind, MaskColours>> = {
  punch: {
    face: '#ff7a3a',
    hi: '#ffc070',
    dark: '#5a1408',
    mouth: '#2a0604',
    teeth: '#fff4e0',
    horn: '#ffb050',
    glow: '#ff6a2a',
  },
  stat: { face: '#f4f0f8', hi: '#ffffff', dark: '#3a3448', mouth: '#1e1a2a', teeth: '#ffffff', horn: '#d8d2e4' },
  plolok: {
    face: '#fff4fa',
    hi: '#ffffff',
    dark: '#4a1a4a',
    mouth: '#2a0a2a',
    teeth: '#ffffff',
    horn: '#ffd0f0',
    glow: '#ff9ae0',
  },
}
const TONGUE = '#ff4a6a'

const GRID = 32
const HORN: Points = [9, 11, 3.5, 2.5, 6.5, 3, 12.5, 8.5]
const EYE: Points = [8.4, 13.4, 13.6, 11.4, 13.4, 15.2, 9.6, 15.8]
const both = (left: Points): Points[] => [left, left.map((v, i) => (i % 2 ? v : GRID - v))]

function maskArt(p: Pen, { face, hi, dark, mouth, teeth, horn }: MaskColours): void {
  for (const points of both(HORN)) {
    const shadow = points.map((v, i) => v + (i % 2 ? 0.8 : 0.6))
    p.poly(dark, shadow)
    p.poly(horn, points)
  }
  // The face.
  p.ell(dark, 16.6, 18, 11.4, 11.6)
  p.ell(face, 16, 17.2, 11, 11.2)
  p.ell(hi, 12.4, 11.6, 4.2, 2.4, -0.5)
  for (const eye of both(EYE)) p.poly(mouth, eye)
  // The grin.
  p.poly(mouth, [7.6, 18.6, 24.4, 18.6, 22.2, 23.8, 16, 26.6, 9.8, 23.8])
  p.poly(teeth, [9.4, 19.2, 22.6, 19.2, 21.8, 20.8, 10.2, 20.8])
  for (const gap of [12.2, 15.2, 18.2]) p.rect(mouth, gap, 19.2, 0.7, 1.6)
  p.poly(TONGUE, [13.2, 24, 18.8, 24, 16, 25.8])
}

function drawGlow(c: Context, glow: string, x: number, y: number, s: number): void {
  const halo = c.createRadialGradient(x + s / 2, y + s / 2, 1, x + s / 2, y + s / 2, 0.75 * s)
  halo.addColorStop(0, `rgba(${rgb(light(glow, 0.2))}, 0.6)`)
  halo.addColorStop(1, `rgba(${rgb(glow)}, 0)`)
  c.fillStyle = halo
  c.fillRect(x - 0.3 * s, y - 0.3 * s, 1.6 * s, 1.6 * s)
}

const mask = extend(GfxKit, {
  /** The mask with its top left corner at (x, y). */
  plolokMask(c: Context, kind: MaskKind, x: number, y: number, size: number): void {
    const colours = MASKS[kind]
    const s = Math.max(8, Math.round(size))
    const sprite = pixelArt(`mask|${kind}|${s}`, s, s, (_p, g) => maskArt(pen(g, s / GRID, 0, 0), colours))
    if (colours.glow) drawGlow(c, colours.glow, x, y, s)
    crisp(c, () => c.drawImage(sprite, Math.round(x), Math.round(y)))
  },
})

type Mask = typeof mask
declare module '../gfx.ts' {
  interface GfxKit extends Mask {}
}
