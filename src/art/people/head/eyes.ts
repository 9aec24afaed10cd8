// Eyes, drawn pixel by pixel: a few pixels decide who looks at the player.
import { dark, INK, light, mix } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import type { Colour } from '../look.ts'
import type { Mood, PaletteTones } from '../palette.ts'

type Lid = Mood['eye']

/** Where an eye lies, in whole pixels of the picture; side −1 is at the viewer's left. */
interface EyeBox {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
  readonly side: -1 | 1
}

/** How far the upper lid comes down. */
const lidDrop = (lid: Lid, h: number): number =>
  (lid === 'soft' || lid === 'narrow') && h >= 6 ? Math.max(1, Math.round(h / 8)) : 0

/** Tilts a narrow eye down toward the nose. */
function lidSlant(p: Pen, { skin, lash }: PaletteTones, lid: Lid, { x, y, w, side }: EyeBox, drop: number): void {
  if (lid !== 'narrow') return
  const half = Math.ceil(w / 2)
  const left = side < 0 ? x + w - half : x
  p.px(skin, left, y + drop, half, 1)
  p.px(lash, left, y + drop + 1, half, 1)
}

/**
 * Small eyes, the one at the viewer's left: L lash, W white, w white in the lid's shadow, D dark iris, P pupil, E iris,
 * F its light lower part.
 */
const SMALL_EYES: Readonly<Record<string, readonly string[]>> = {
  '8x9': ['.LLLLLL.', 'LLLLLLLL', 'LwDDDDDw', 'LWDPPDDW', 'LWDPPPDW', '.WEPPEEW', '.WEEEEEW', '..FFFFF.', '........'],
  '7x8': ['.LLLLL.', 'LLLLLLL', 'LwDDDDw', 'LWDPPDW', '.WEPPEW', '.WEEEEW', '..FFFF.', '.......'],
  '6x7': ['.LLLLL', 'LLLLLL', 'LDDDDw', 'LDPPDW', '.EPPEW', '.FEEF.', '......'],
  '5x6': ['LLLLL', 'LDDDw', 'LDPDW', '.EPEW', '.FFF.', '.....'],
  '4x5': ['LLLL', 'LDDw', '.DPW', '.EE.', '....'],
  '3x4': ['LLL', 'LDw', '.E.', '...'],
  '2x3': ['LL', 'DD', 'EE'],
}

/** The column of the glint in the left and in the right eye: a pixel inside the iris, toward the light. */
const GLINTS: Readonly<Record<string, readonly [left: number, right: number]>> = {
  '8x9': [3, 2],
  '7x8': [3, 2],
  '6x7': [2, 2],
  '5x6': [1, 2],
  m7x6: [2, 3],
  m5x5: [1, 2],
  m5x4: [1, 2],
}

const SMALL_MEN: Readonly<Record<string, readonly string[]>> = {
  '7x6': ['LLLLLLL', 'LwDDDww', '.WDPDW.', '.WEPEW.', '..FFF..', '.......'],
  '5x5': ['LLLLL', 'LDDDw', '.DPEW', '.EEE.', '.....'],
  '5x4': ['LLLLL', 'LDDDw', '.EPE.', '.....'],
  '4x4': ['LLLL', 'wDDw', '.EE.', '....'],
  '3x3': ['wDw', 'WEW', '...'],
  '2x2': ['LL', 'DD'],
}

function tonesOf(tones: PaletteTones): Readonly<Record<string, Colour>> {
  const { eye, eyeDk, eye2, lash, skin } = tones
  return {
    L: lash,
    l: mix(skin, lash, 0.22),
    W: '#fbf8fa',
    w: '#d5cede',
    D: eyeDk,
    P: mix(eyeDk, INK, 0.62),
    E: eye,
    F: eye2,
  }
}

function small(p: Pen, colours: Readonly<Record<string, Colour>>, rows: readonly string[], box: EyeBox, drop: number): void {
  const { x, y, w, side } = box
  rows.forEach((_, row) => {
    // A lowered lid covers the upper rows of the iris.
    const open = row < drop ? undefined : row < drop + lashes(rows) ? rows[row - drop] : rows[row]
    if (!open) return
    for (let column = 0; column < w; column++) {
      const colour = colours[open[side < 0 ? column : w - 1 - column]!]
      if (colour) p.px(colour, x + column, y + row)
    }
  })
}

const lashes = (rows: readonly string[]): number => rows.filter((row) => /^[L.]+$/.test(row) && row.includes('L')).length

/** A large eye, worked out for each pixel. `u` runs from the outer corner (−1) to the inner one (1), `v` down from 0 to 1. */
function large(p: Pen, tones: PaletteTones, box: EyeBox, drop: number, man: boolean): void {
  const { x, y, w, h, side } = box
  const c = tonesOf(tones)
  const { eye, eyeDk, eye2, skin, lash } = tones
  const deep = mix(eye, eyeDk, 0.55)
  const bright = light(eye2, 0.25)
  const top = drop / h
  const lashWidth = man ? 0.17 : 0.19
  const irisX = 0.06
  const irisY = man ? 0.47 : 0.52
  const rx = man ? 0.56 : 0.64
  const ry = man ? 0.5 : 0.46
  const glints: readonly (readonly [number, number, number, number])[] = [
    [-0.22, irisY - ry * 0.34, 0.24, 0.13],
    [0.3, irisY + ry * 0.5, 0.12, 0.065],
  ]
  for (let row = 0; row < h; row++) {
    for (let column = 0; column < w; column++) {
      const across = ((column + 0.5) / w) * 2 - 1
      const u = side < 0 ? across : -across
      const v = (row + 0.5) / h
      const lid = top + (u < 0 ? 0.1 * u * u : 0.2 * u * u)
      const floor = (man ? 0.9 : 0.95) - 0.16 * u * u - (u > 0.5 ? (u - 0.5) * 0.3 : 0)
      let colour: Colour | undefined
      const outer = u < -0.72 && v < 0.52 && v > lid
      if (v < lid) continue
      if (v < lid + lashWidth * (u < -0.2 ? 1 : 1 - (u + 0.2) * 0.42) || outer) colour = lash
      else if (v > floor) {
        if (v < floor + 0.07 && u > -0.75 && u < 0.55) colour = c.l
      } else {
        const dx = (u - irisX) / rx
        const dy = (v - irisY) / ry
        const r = dx * dx + dy * dy
        if (r > 1) colour = v < lid + lashWidth + 0.1 ? c.w : c.W
        else if (r > 0.74) colour = dy > 0.3 ? deep : eyeDk
        else if ((dx / 0.42) ** 2 + ((dy + 0.06) / 0.46) ** 2 < 1) colour = c.P
        else if (dy < -0.2) colour = deep
        else if (dy > 0.42) colour = dy > 0.62 ? bright : eye2
        else colour = eye
        const seen = across - (side < 0 ? irisX : -irisX)
        for (const [gx, gy, gw, gh] of glints) {
          if (((seen - gx) / gw) ** 2 + ((v - gy - top * 0.6) / gh) ** 2 < 1) colour = '#ffffff'
        }
      }
      if (colour) p.px(colour, x + column, y + row)
    }
  }
  if (!man)
    p.px(mix(skin, lash, 0.5), side < 0 ? x - 1 : x + w, y + Math.round((top + 0.2) * h), 1, Math.max(1, Math.round(h * 0.12)))
}

function paintEye(p: Pen, tones: PaletteTones, box: EyeBox, lid: Lid, man: boolean): void {
  const drop = lidDrop(lid, box.h)
  const rows = (man ? SMALL_MEN : SMALL_EYES)[`${box.w}x${box.h}`]
  if (rows) {
    small(p, tonesOf(tones), rows, box, drop)
    const glint = GLINTS[`${man ? 'm' : ''}${box.w}x${box.h}`]
    if (glint) p.px('#ffffff', box.x + glint[box.side < 0 ? 0 : 1], box.y + lashes(rows) + drop, 1, box.h >= 7 ? 2 : 1)
  } else {
    large(p, tones, box, drop, man)
  }
  lidSlant(p, tones, lid, box, drop)
}

/** An eye of a woman or a youth; (x, y) is the upper left corner of its box in design units. */
export function eye(p: Pen, tones: PaletteTones, x: number, y: number, side: -1 | 1, scale: number, lid: Lid): void {
  const w = Math.max(2, Math.round(6.8 * scale * p.u))
  // Where a figure's eye is small, it has one of the sizes that are drawn pixel by pixel.
  const h = p.fig && w < 6 ? w + 1 : Math.max(2, Math.round(7.8 * scale * p.u))
  paintEye(p, tones, { x: Math.round(p.X(x)), y: Math.round(p.Y(y)), w, h, side }, lid, false)
}

export function eyeMale(p: Pen, tones: PaletteTones, x: number, y: number, side: -1 | 1, lid: Lid): void {
  const w = Math.max(2, Math.round(7 * p.u))
  const h = p.fig && w < 5 ? w : Math.max(2, Math.round(6 * p.u))
  paintEye(p, tones, { x: Math.round(p.X(x)), y: Math.round(p.Y(y)), w, h, side }, lid, true)
}

/** A man's eyes may differ: the tones of the one at the viewer's right. */
export const otherEye = (tones: PaletteTones, colour: Colour): PaletteTones => ({
  ...tones,
  eye: colour,
  eyeDk: dark(colour, 0.5),
})
