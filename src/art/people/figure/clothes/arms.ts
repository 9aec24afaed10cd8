// The arms of figures: sleeves of every garment, gloves, what is worn on the arms.
import { dark, light, mix } from '../../../colours.ts'
import type { Colour } from '../../look.ts'
import { line } from '../../shapes.ts'
import { sleevesOf } from '../../sleeves.ts'
import { paintArm, paintHand } from '../anatomy.ts'
import { CX, type Fig, onSide, SIDES, type Side } from '../fig.ts'
import { GOLD, METAL } from './coat-parts.ts'

/**
 * Paints both arms in two passes: first the base sleeve, hand and cuff, then whatever the coat
 * adds over them. The base colours come from sleevesOf in the order of SIDES, one for each arm.
 * Coat pieces are placed between the shoulder and wrist lines of the build, and they cover the
 * base sleeve, so the order of the passes matters. The puff and bell helpers are shared by several
 * coats, with the viewer's right arm mostly painted darker.
 */
export function arms(f: Fig): void {
  const { look, tones, b } = f
  const sleeves = sleevesOf(look, tones)
  for (const [i, side] of SIDES.entries()) {
    const sleeve = sleeves[i]!
    const rolled = f.has('rolled')
    // The bare arm goes down first, since the rolled sleeve covers only 60% of the way to the
    // wrist: on the build f, from 26 to 35.3 of 41.5.
    if (rolled) paintArm(f, side, tones.skin)
    paintArm(f, side, sleeve, rolled ? b.sh + 0.6 * (b.wrist - b.sh) : b.wrist)
    paintHand(f, side)
    // A cuff line is left out where the sleeve is bare skin, because it would look like a mark on
    // the wrist.
    if (!rolled && sleeve !== tones.skin && look.coat !== 'trashcan')
      f.armBand(dark(sleeve, 0.34), side, b.wrist - 1, b.wrist, 0.1)
  }
  coatSleeves(f)
}

/** A short, round sleeve at the shoulder. */
export function puff(f: Fig, side: Side, colour: Colour, h = 5, more = 1): void {
  const { p, b } = f
  // Centres the puff on the arm, whose outer edge is at shW. On the build f that is 8.8 - 1.5 +
  // 0.2 = 7.5 from the middle, with a half-width of 2.5 when more is 1.
  const x = CX + side * (b.shW - b.armW / 2 + 0.2)
  const rx = b.armW / 2 + more
  // The darker ellipse is slightly larger, so it stays visible as a rim round the lighter one.
  p.ell(dark(colour, 0.3), x + side * 0.2, b.sh + h / 2 + 0.3, rx, h / 2 + 0.3)
  p.ell(side < 0 ? colour : dark(colour, 0.12), x - side * 0.1, b.sh + h / 2 - 0.1, rx - 0.5, h / 2 - 0.1)
}

function shortSleeve(f: Fig, side: Side, colour: Colour, to: number): void {
  paintArm(f, side, colour, to)
  f.armBand(dark(colour, 0.3), side, to - 0.8, to, 0.2)
}

function coatSleeves(f: Fig): void {
  const { p, b, look, tones } = f
  const { top, inner, trim } = tones
  // Just short of half-way down the arm; on the build f, 26 + 0.48 × 15.5 = 33.44.
  const elbow = b.sh + 0.48 * (b.wrist - b.sh)
  switch (look.coat) {
    case 'vest':
      for (const side of SIDES) f.armBand(side < 0 ? light(inner, 0.2) : inner, side, b.wrist - 1.6, b.wrist, 0.4)
      return
    case 'shrug':
      for (const side of SIDES) {
        puff(f, side, top, 6, 1.1)
        f.armBand(look.shoulder || light(top, 0.3), side, b.wrist - 4, b.wrist - 2.6, 0.5)
      }
      return
    case 'bolero':
      for (const side of SIDES) puff(f, side, top, 5.4, 1)
      return
    case 'maid':
      for (const side of SIDES) puff(f, side, top, 5.4, 1.1)
      return
    case 'doll': {
      const frill = f.worn('shoulderfrill', '#f2eef0')
      for (const side of SIDES) {
        puff(f, side, top, 6, 1.2)
        if (frill) f.armBand(frill, side, b.sh + 5, b.sh + 6.2, 0.7)
      }
      return
    }
    case 'crop':
      for (const side of SIDES) shortSleeve(f, side, top, elbow)
      return
    case 'gyaru':
      for (const side of SIDES) {
        // The last argument is where the sleeve begins, so the base sleeve or skin remains visible
        // above sh + 4.
        paintArm(f, side, top, b.wrist - 2, b.sh + 4)
        f.armBand(look.collarCol || '#f4f4f6', side, b.sh + 4, b.sh + 5, 0.7)
      }
      return
    case 'offcoat':
      for (const side of SIDES) {
        paintArm(f, side, top, b.wrist - 0.6, b.sh + 6)
        f.armBand(look.lining || trim, side, b.sh + 5.4, b.sh + 7, 0.7)
      }
      return
    case 'haori':
      for (const side of SIDES) {
        const wide = onSide(side, [
          b.shW - b.armW - 0.2,
          elbow,
          b.shW + 0.8,
          elbow,
          b.shW + 3,
          b.wrist - 0.4,
          b.shW - b.armW - 0.6,
          b.wrist - 0.4,
        ])
        p.poly(side < 0 ? top : dark(top, 0.2), wide)
        // The lining follows the sleeve's lower edge, so its points must move together with the
        // last two corners of the shape above.
        line(p, look.lining || '#f2f2f4', onSide(side, [b.shW + 3, b.wrist - 0.6, b.shW - b.armW - 0.6, b.wrist - 0.6]), 1)
      }
      return
    case 'robe':
      for (const side of SIDES) bell(f, side, top, look.cloud || '#d4ecf2')
      return
    case 'tabard':
      if (f.has('bellsleeves')) for (const side of SIDES) bell(f, side, f.worn('bellsleeves', top)!, trim)
      return
    case 'frost': {
      const sleeves = f.worn('detsleeves', '#f4f0fc')
      // Without detached sleeves the base arms stay as they are, and the bands go too.
      if (!sleeves) return
      for (const side of SIDES) {
        bell(f, side, sleeves, look.cuff || top, b.sh + 6)
        f.armBand(look.band || trim, side, b.sh + 5.4, b.sh + 6.8, 0.4)
      }
      return
    }
    case 'half': {
      paintArm(f, -1, top, b.wrist, b.sh + 4)
      // The two arms differ on purpose of the garment: the left takes the main colour, the right
      // the worn black sleeve or, if there is none, the inner colour.
      const black = f.worn('blacksleeve', '#1e1c24') ?? inner
      paintArm(f, 1, black, b.wrist - 1, b.sh + 4)
      f.armBand(METAL, 1, b.sh + 6, b.sh + 6.9, 0.3)
      return
    }
    case 'wrap':
      paintArm(f, -1, top, b.wrist, b.sh + 4)
      for (const y of [b.wrist - 4, b.wrist - 2]) f.armBand(GOLD, -1, y, y + 0.9, 0.2)
      return paintArm(f, 1, trim, b.wrist, b.sh + 5)
    case 'leo': {
      paintArm(f, -1, '#1e1c28', b.wrist, b.sh + 5)
      f.armBand(f.worn('furcuff', '#f4f4f8') ?? '#f4f4f8', -1, b.sh + 4.6, b.sh + 6.2, 0.6)
      return paintArm(f, 1, f.worn('onesleeve', top) ?? top, b.wrist, elbow)
    }
    case 'bodice': {
      const sleeve = f.worn('redsleeve', top)
      if (!sleeve) return
      for (const side of SIDES) {
        paintArm(f, side, sleeve, b.wrist - 1, b.sh + 5)
        f.armBand('#f2eef0', side, b.sh + 4.6, b.sh + 6, 0.5)
      }
      return
    }
    case 'volt':
      for (const side of SIDES) {
        paintArm(f, side, look.sleeve || '#1e2024', b.wrist - 0.6, b.sh + 5)
        puff(f, side, top, 4, 0.8)
        p.snap('#e8402a', CX + side * b.shW, b.sh + 6, 1, 1)
      }
      return
    case 'hoodcape':
      // The cape's rim hangs over the upper arms.
      for (const side of SIDES) paintArm(f, side, side < 0 ? top : dark(top, 0.14), b.waist - 1)
      return
    case 'cut':
      return puff(f, 1, inner, 4.4, 0.6)
    case 'heartcorset':
      for (const side of SIDES) f.armBand(look.cuffCol || look.bow || '#e26396', side, b.wrist - 3, b.wrist, 0.4)
      return
    case 'suit': {
      // The left arm takes neon and the right neon2, each with its own fallback; the wrist band
      // mixes that colour with the coat so that it glows less than the elbow.
      const neon = look.neon || trim
      for (const side of SIDES) {
        const colour = side < 0 ? neon : look.neon2 || '#5ae8f8'
        f.armBand(colour, side, elbow, elbow + 1, 0)
        f.armBand(mix(colour, top, 0.4), side, b.wrist - 2, b.wrist - 1, 0)
      }
    }
  }
}

/** A sleeve that widens to the wrist. */
function bell(f: Fig, side: Side, colour: Colour, rim: Colour, from = f.b.sh + 8): void {
  const { p, b } = f
  // Starting from the arm's own edges at this height makes the bell grow out of the sleeve without
  // a step. On the build f it ends 7.4 wide, against an arm of 3.
  const [inner, outer] = f.armAt(from)
  const end = b.wrist + 0.6
  const shape = onSide(side, [inner, from, outer, from, b.shW + 3.2, end, b.shW - b.armW - 1.2, end])
  p.poly(side < 0 ? colour : dark(colour, 0.16), shape)
  p.clipPoly(shape, () => {
    p.poly(
      dark(colour, 0.28),
      onSide(side, [inner - 2, from, inner + 1, from, b.shW - b.armW + 0.4, end, b.shW - b.armW - 2, end]),
    )
    // The rim spans the whole grid because the clip cuts it to the sleeve. It reaches 0.2 past the
    // end, so no strip of the sleeve colour is left below.
    p.rect(rim, 0, end - 1.2, 48, 1.4)
  })
}
