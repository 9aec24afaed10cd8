// The face of a small figure, where a pixel more or less decides how somebody looks: eyes and mouth are set pixel by pixel.
import { INK, light, MOUTH, mix } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import { accOf, type Mood, manFace, moodOf, type PaletteTones } from '../palette.ts'
import { chinMarks, eyeMarks, manMarks } from './face-marks.ts'
import { faceOf, hiddenEye } from './face-shape.ts'

export const isSmall = (p: Pen): boolean => p.fig && p.u < 0.53

/** The skin, before the hair falls over it. */
export function smallSkin(p: Pen, tones: PaletteTones, look: Look): void {
  const { skin, skinSh } = tones
  p.ell(skin, 18.2, 31.5, 2.4, 3.6)
  p.ell(skin, 45.8, 31.5, 2.4, 3.6)
  const face = faceOf(look)
  p.poly(skin, face)
  p.clipPoly(face, () => p.poly(skinSh, [43.6, 26, 48, 26, 48, 48, 34, 48, 39.6, 43, 42.4, 37]))
  chinMarks(p, tones, look)
}

/** The upper row of the eyes. */
const eyeRow = (p: Pen, man: boolean): number => Math.round(p.Y(man ? 30.6 : 29.4))

/** The lower rims and the bridge, which leave the eyes free. */
export function smallGlasses(p: Pen, colour: string, man: boolean): void {
  const middle = Math.round(p.X(32))
  const y = eyeRow(p, man) + (man ? 2 : 3)
  for (const x of [middle - 5, middle + 2]) p.px(colour, x, y, 3)
  for (const x of [middle - 6, middle + 5]) p.px(colour, x, y - 1)
  p.px(light(colour, 0.2), middle - 2, y - 1, 4)
}

/** Eyes and mouth, over the fringe. */
export function smallFeatures(p: Pen, tones: PaletteTones, look: Look): void {
  const middle = Math.round(p.X(32))
  const man = manFace(look)
  const mood = moodOf(look)
  const y = eyeRow(p, man)
  const hidden = hiddenEye(look)
  for (const side of [-1, 1] as const) {
    if (side === hidden) continue
    const aside = look.gaze === side
    /** Counted from the nose outward. Whoever looks to this side has the iris there, and the white at the nose. */
    const set = (colour: string, at: number, row: number, w = 1): void => {
      const from = aside && row > 0 ? 3 - w - at : at
      p.px(colour, side < 0 ? middle - 2 - from - w : middle + 2 + from, y + row, w)
    }
    if (man) manEye(set, side > 0 && look.eyeL ? { ...tones, eye: look.eyeL } : tones, look, mood)
    else eye(set, tones, look, mood)
  }
  if (man) manMarks(p, look)
  else eyeMarks(p, look)
  if (look.blush) {
    const blush = mix(tones.skin, '#ff6080', 0.38)
    p.px(blush, middle - 6, y + 4, 2)
    p.px(blush, middle + 4, y + 4, 2)
  }
  if (!(man && accOf(look, 'goatee')) && !accOf(look, 'vyrnmask'))
    mouth(p, tones, look, mood.mouth, middle, Math.round(p.Y(man ? 41.4 : 40.6)))
}

type Set = (colour: string, from: number, row: number, w?: number) => void

/** The white of an eye, soft enough not to make it squint. */
const white = (skin: string): string => mix('#ffffff', skin, 0.35)

/** Two rows: a figure that is shown smaller may lose either. */
function closedEye(set: Set, lash: string, skin: string): void {
  for (const corner of [0, 2]) set(mix(lash, skin, 0.3), corner, 1)
  set(lash, 0, 2, 3)
}

function eye(set: Set, { lash, eye: iris, eyeDk, eye2, skin }: PaletteTones, look: Look, { eye: lid }: Mood): void {
  if (look.closed) return closedEye(set, lash, skin)
  const low = lid === 'half' ? 1 : 0
  if (low) set(skin, 0, 0, 3)
  set(lash, 0, low, 3)
  const rows = look.bigEyes ? 3 : 2
  for (let row = 1 + low; row <= rows; row++) {
    set(row === 1 ? eyeDk : row === rows ? eye2 : iris, 0, row, 2)
    set(row === rows ? iris : eyeDk, 0, row)
    set(white(skin), 2, row)
  }
}

function manEye(set: Set, { lash, eye: iris, eyeDk, hairDk, skin }: PaletteTones, look: Look, { eye: lid, brow }: Mood): void {
  const dark = mix(hairDk, INK, 0.35)
  if (brow === 'stern') {
    set(dark, 0, -1, 2)
    set(dark, 2, -2)
  } else set(dark, 0, brow === 'low' ? -1 : -2, 3)
  if (look.closed) return closedEye(set, lash, skin)
  set(lash, 0, lid === 'half' ? 1 : 0, 3)
  if (lid !== 'half') {
    set(eyeDk, 0, 1)
    set(iris, 1, 1)
    set(white(skin), 2, 1)
  } else set(iris, 0, 2, 2)
}

function mouth(p: Pen, { skin, skinDk }: PaletteTones, look: Look, kind: Mood['mouth'], middle: number, y: number): void {
  if (look.mouth === 'open') {
    p.px('#8a2a3a', middle - 1, y, 2, 2)
    return
  }
  const lip = manFace(look) ? mix(skinDk, INK, 0.15) : mix(MOUTH, skin, kind === 'tiny' ? 0.4 : 0.15)
  p.px(lip, middle - 1, y, 2)
  if (kind !== 'smile' && kind !== 'frown') return
  const corner = kind === 'smile' ? y - 1 : y + 1
  p.px(mix(lip, skin, 0.5), middle - 2, corner)
  p.px(mix(lip, skin, 0.5), middle + 1, corner)
}
