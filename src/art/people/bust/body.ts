// The bust below the head: neck, shoulders and the garment on them.
import { dark, light, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Coat, Look } from '../look.ts'
import { isMale, type PaletteTones } from '../palette.ts'
import { both, line, mirror, ribbon } from '../shapes.ts'
import { bustHoodBack, bustHoodcape } from './coat-hoodcape.ts'
import * as bare from './coats-bare.ts'
import * as covered from './coats-covered.ts'
import * as open from './coats-open.ts'

/** Dresses the shoulders whose outline it is given. */
export type CoatPainter = (p: Pen, tones: PaletteTones, look: Look, shoulders: Points) => void

const MALE_SHOULDERS: Points = [0, 64, 0.5, 55, 6.5, 50.2, 19.5, 48.4, 44.5, 48.4, 57.5, 50.2, 63.5, 55, 64, 64]
const FEMALE_SHOULDERS: Points = [2, 64, 5, 55, 15, 50.5, 25, 48.6, 39, 48.6, 49, 50.5, 59, 55, 62, 64]

const COATS: Readonly<Partial<Record<Coat, CoatPainter>>> = {
  tabard: covered.bustTabard,
  robe: covered.bustRobe,
  shrug: covered.bustShrug,
  split: covered.bustSplit,
  cape: open.bustCape,
  hoodcape: bustHoodcape,
  vyrnvest: open.bustVyrnvest,
  memovest: open.bustVyrnvest,
  sleeveless: bare.bustSleeveless,
  openvest: open.bustOpenvest,
  crusader: covered.bustCrusader,
  bolero: covered.bustBolero,
  half: bare.bustHalf,
  offcoat: open.bustOffcoat,
  crop: open.bustCrop,
  cut: covered.bustCut,
  doll: bare.bustDoll,
  wrap: bare.bustWrap,
  leo: bare.bustLeo,
  bodice: bare.bustBodice,
  frost: bare.bustFrost,
  bikini: bare.bustBikini,
  bunnyvest: open.bustBunnyvest,
  haori: open.bustHaori,
  maid: bare.bustMaid,
  overalls: covered.bustOveralls,
  hoodie: covered.bustHoodie,
  valk: bare.bustValk,
  trashcan: covered.bustTrashcan,
  raglan: covered.bustRaglan,
  volt: open.bustVolt,
  gyaru: open.bustGyaru,
  kid: covered.bustKid,
  heartcorset: bare.bustHeartCorset,
  suit: covered.bustSuit,
  avia: covered.bustAvia,
  ranger: covered.bustRanger,
}

export function bustBody(p: Pen, tones: PaletteTones, look: Look): void {
  const male = isMale(look)
  if (look.coat === 'hoodcape') bustHoodBack(p, tones, look)
  paintNeck(p, tones, male)
  const shoulders = male ? MALE_SHOULDERS : FEMALE_SHOULDERS
  const coat = look.coat && COATS[look.coat]
  if (coat) coat(p, tones, look, shoulders)
  else if (look.coat === 'bridal') bridal(p, tones, shoulders)
  else if (look.collar === 'bare') bareShoulders(p, tones, look, shoulders)
  else plainTop(p, tones, look, shoulders, male)
}

function paintNeck(p: Pen, { skin, skinSh, skinDk }: PaletteTones, male: boolean): void {
  if (male) {
    p.rect(skin, 26.4, 37, 11.2, 13)
    p.poly(skinSh, [26.4, 37, 37.6, 37, 37.6, 43.4, 32, 47.4, 26.4, 43.4])
    p.poly(skinSh, [34.6, 43, 37.6, 42, 37.6, 50, 34.6, 50])
    p.snap(mix(skinSh, skinDk, 0.4), 31.3, 45.8, 1.5, 1.6)
  } else {
    p.rect(skin, 27.8, 38, 8.4, 12)
    p.poly(skinSh, [27.8, 38, 36.2, 38, 36.2, 44, 32, 46.8, 27.8, 44])
  }
}

function bridal(p: Pen, { skin, skinSh, top }: PaletteTones, shoulders: Points): void {
  p.poly(skin, shoulders)
  p.poly(skinSh, [49, 50.5, 59, 55, 62, 64, 52, 64])
  const bodice = [16.6, 64, 18, 57.4, 24.4, 55.2, 32, 59.4, 39.6, 55.2, 46, 57.4, 47.4, 64]
  p.poly(top, bodice)
  p.clipPoly(bodice, () => {
    p.poly(dark(top, 0.08), [38, 54, 48, 54, 48, 64, 40, 64])
    for (let i = 0; i < 11; i++) {
      const x = 19 + 2.6 * i
      p.ell(light(top, 0.5), x, 56.4 + 0.03 * Math.abs(x - 32), 1, 0.7)
    }
    for (const x of [26, 38]) p.rect(dark(top, 0.1), x, 59, 0.6, 5)
  })
}

function bareShoulders(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top, trim } = tones
  p.poly(skin, shoulders)
  p.poly(skinSh, [25, 48.6, 39, 48.6, 36, 50.4, 28, 50.4])
  const band = [11, 64, 13, 57.5, 20, 55.5, 27, 58, 32, 56.5, 37, 58, 44, 55.5, 51, 57.5, 53, 64]
  p.poly(inner, band)
  p.clipPoly(band, () => p.rect(innerSh, 44, 54, 10, 10))
  if (look.coat === 'jacket') {
    both([2, 64, 5, 55, 12.5, 52, 16, 64], (front) => p.poly(top, front))
    both([12.5, 52, 14, 52, 17.5, 64, 16, 64], (edge) => p.poly(trim, edge))
  }
}

function plainTop(p: Pen, tones: PaletteTones, look: Look, shoulders: Points, male: boolean): void {
  const { top, topSh, topHi } = tones
  p.poly(top, shoulders)
  if (male) {
    p.poly(topSh, [64, 64, 63.5, 55, 57.5, 50.2, 54, 51.6, 52.5, 64])
    p.poly(topHi, [2, 56, 7, 51, 13, 49.6, 8, 53.6])
    p.poly(topSh, [9, 64, 12, 57, 14, 64])
  } else {
    p.poly(topSh, [62, 64, 59, 55, 53, 52, 51.5, 64])
  }
  collar(p, tones, look)
}

function collar(p: Pen, tones: PaletteTones, look: Look): void {
  const { skin, skinSh, top, trim, inner, innerSh } = tones
  switch (look.collar) {
    case 'v':
      p.poly(inner, [25.5, 48.6, 38.5, 48.6, 32, 61.5])
      both([25.5, 48.6, 32, 61.5, 32, 63.5, 30.7, 63.5, 22.9, 48.6], (lapel) => p.poly(trim, lapel))
      break
    case 'high':
      p.poly(inner, [26.2, 39.5, 37.8, 39.5, 38.8, 50.5, 25.2, 50.5])
      p.poly(innerSh, [34, 39.5, 37.8, 39.5, 38.8, 50.5, 35, 50.5])
      p.rect(trim, 31, 50.5, 2, 13.5)
      break
    case 'hood': {
      const lining = [18.5, 51, 24.5, 46.3, 39.5, 46.3, 45.5, 51, 39, 64, 25, 64]
      p.poly(inner, lining)
      p.clipPoly(lining, () => {
        p.rect(innerSh, 18, 46, 28, 3.6)
        p.poly(innerSh, [42.6, 49, 46, 50, 39, 64, 36.4, 64])
      })
      both([18.5, 51, 25, 64, 23, 64, 16.5, 51], (strip) => p.poly(trim, strip))
      break
    }
    case 'fur':
      p.poly(inner, [26, 48.6, 38, 48.6, 32, 58])
      p.ell(trim, 32, 50.5, 16, 4.5)
      for (let i = 0; i < 8; i++) {
        p.ell(i % 2 ? trim : light(trim, 0.3), 16.5 + 4.4 * i, i % 2 ? 52.3 : 51.5, 2.8, 2.6)
      }
      break
    case 'frill': {
      const frill = [24, 45, 40, 45, 45.5, 51, 39.5, 53.5, 35.8, 51, 32, 53.8, 28.2, 51, 24.5, 53.5, 18.5, 51]
      p.poly(inner, frill)
      p.clipPoly(frill, () => p.rect(innerSh, 18, 45, 28, 2.5))
      break
    }
    case 'scoop': {
      const left = [20.4, 48.6, 23.4, 54, 27.4, 57.6, 32, 59.4]
      const right = mirror(left)
      p.poly(skin, [...left, 36.6, 57.6, 40.6, 54, 43.6, 48.6])
      p.poly(skinSh, [25, 48.6, 39, 48.6, 36, 50.6, 28, 50.6])
      ribbon(p, trim, left, 1.6)
      ribbon(p, trim, right, -1.6)
      p.rect(dark(top, 0.35), 31.2, 59.6, 1.6, 4.4)
      for (const y of [59.8, 62]) {
        line(p, look.lace || '#3a1a1c', [29.8, y, 34.2, y + 1.8], 0.8)
        line(p, look.lace || '#3a1a1c', [34.2, y, 29.8, y + 1.8], 0.8)
      }
      break
    }
    case 'bow':
      p.poly(inner, [24.5, 47.5, 39.5, 47.5, 44, 64, 20, 64])
      both([20, 64, 24.5, 64, 22.5, 52], (edge) => p.poly(trim, edge))
      break
    case 'shirt':
      p.poly(skin, [27.2, 48.4, 36.8, 48.4, 32, 53.2])
      p.poly(innerSh, [27.2, 48.4, 32, 53.2, 28.4, 56, 24.4, 49.4])
      p.poly(dark(inner, 0.3), [36.8, 48.4, 32, 53.2, 35.6, 56, 39.6, 49.4])
      break
    default:
      p.poly(inner, [27, 48.6, 37, 48.6, 32, 53])
  }
}
