// Garments of the figure that leave the shoulders bare, and vests and capes over them.
import { dark, light, mix } from '../../../colours.ts'
import { heartAt, line, lozenge, petals, star } from '../../shapes.ts'
import { trunkHalf } from '../anatomy.ts'
import { CX, cloth, type Fig, onSide, SIDES, whole } from '../fig.ts'
import { belt, bustier, buttons, front, GOLD, METAL, upper } from './coat-parts.ts'

/**
 * Paints the trunk of garments that show skin or a shirt, and the vests and capes laid over them.
 * The usual path is to fill the trunk with upper, cover it from a chosen edge downward with
 * bustier, then add panels, trims and a belt. Later shapes hide earlier ones, so the skin or shirt
 * must come first and the fastenings last. Positions come from the build, and the look supplies
 * optional colours with a fallback beside each. Sleeves are not painted here; figure draws the
 * arms after the coat.
 */
const LACE = '#f2eef0'

export function sleeveless(f: Fig): void {
  const { p, b, tones } = f
  const { top, trim, inner } = tones
  upper(f, tones.skin, b.waist + 0.8)
  // The edge starts low in the middle and climbs to the shoulder, which cuts a V. The inner
  // triangle then fills it, and the trim lines hide the join between the two.
  bustier(f, top, [0, b.chest - 1, 2.6, b.sh + 0.8, b.shW - b.armW - 0.6, b.sh + 1], b.waist + 0.8)
  p.poly(inner, [CX - 2.4, b.sh + 0.6, CX + 2.4, b.sh + 0.6, CX, b.chest - 1])
  for (const side of SIDES) line(p, trim, onSide(side, [2.6, b.sh + 0.8, 0, b.chest - 1]), 0.9)
  p.snap(trim, CX, b.chest, 1, b.waist - b.chest)
}

/** An open vest over a bodysuit or shirt. */
function openPanels(f: Fig, colour: string, edge: string, end: number, from = 3): void {
  const { p, b } = f
  // Only the last four points of the trunk's outline are used, eight numbers in pairs of distance
  // and height. An odd slice would swap the two and break the panel.
  const half = trunkHalf(f, b.hip, 0.4)
  for (const side of SIDES) {
    const panel = onSide(side, [
      from - 0.4,
      b.sh - 0.2,
      b.shW - 2.4,
      b.sh + 0.4,
      b.shW - b.armW + 0.4,
      b.chest - 1,
      ...half.slice(-8),
      b.hiW + 0.8,
      end,
      from + 0.4,
      end + 0.8,
    ])
    p.poly(side < 0 ? colour : dark(colour, 0.18), panel)
    // The clip keeps the wide edge line inside the panel, so the lining does not spill onto the
    // shirt.
    p.clipPoly(panel, () => line(p, edge, onSide(side, [from, b.sh - 0.2, from + 0.6, end + 1]), 1.8))
  }
}

/**
 * The inner garment goes down first, and the open panels leave its middle visible for the small
 * wedge of lining colour. The belt comes last to cover the lower end of the wedge's surroundings.
 * memovest builds on this function, so a change here alters that garment as well.
 */
export function vyrnvest(f: Fig): void {
  const { p, b, look, tones } = f
  const { inner, trim, top } = tones
  upper(f, inner, b.waist + 0.8)
  const lining = look.lining || trim
  openPanels(f, top, lining, b.hip + 3)
  p.poly(lining, [CX - 1, b.chest, CX + 2, b.chest, CX + 0.5, b.waist - 1])
  belt(f, dark(inner, 0.4), b.waist, 1.6)
}

export function openvest(f: Fig): void {
  const { b, look, tones } = f
  // Skin is needed only down to the chest, because the bustier starts above that line and covers
  // the rest of the trunk.
  upper(f, tones.skin, b.chest)
  bustier(f, tones.inner, [0, b.sh + 4, 3.6, b.sh + 0.8, b.shW - b.armW, b.sh + 1])
  openPanels(f, tones.top, look.lining || tones.trim, b.hip + 2, 3.4)
}

export function bunnyvest(f: Fig): void {
  const { p, b, look, tones } = f
  const fur = look.lining || '#f4f2ee'
  upper(f, tones.skin, b.waist + 0.8)
  // The top stops at waist - 1 while the skin runs to waist + 0.8, which leaves a bare strip
  // between the open panels.
  bustier(f, tones.inner, [0, b.chest - 2, b.shW - b.armW, b.chest - 2.4], b.waist - 1)
  openPanels(f, tones.top, fur, b.waist + 0.6, 3.2)
  const print = look.print || '#f6eef2'
  p.ell(print, CX - 0.6, b.chest + 1.6, 1.7, 1.3)
  // The two upright bars stand on the ellipse like ears, so the three shapes must move together to
  // remain one print.
  for (const d of [-1.4, 0.2]) p.rect(print, CX + d, b.chest - 1, 0.8, 2)
  for (const side of SIDES)
    for (let i = 0; i < 3; i++) p.ell(fur, CX + side * (b.shW - 1 - 1.7 * i), b.sh + 0.6 - 0.2 * i, 1.2, 1)
}

export function offcoat(f: Fig): void {
  const { p, b, look, tones } = f
  const { inner, innerSh, top, trim, skin } = tones
  const end = b.knee + 8
  upper(f, skin)
  bustier(f, inner, [0, b.sh + 1, 2, b.sh - 0.2, b.shW - b.armW - 0.4, b.sh + 2.4])
  front(f, innerSh, b.chest, b.waist, 0.4)
  // The coat has slipped down to the elbows and hangs beside the skirt.
  const lining = look.lining || trim
  // The tails belong to what is slung, not to the cloth of the trunk. The label is saved and put
  // back below, so that whatever is painted next keeps the caller's label.
  const { part } = p
  p.part = 'slung'
  for (const side of SIDES) {
    const tail = onSide(side, [
      b.waW + 0.8,
      b.chest + 4,
      b.shW + 1,
      b.chest + 2,
      b.hiW + 5.6,
      b.knee - 4,
      b.hiW + 5,
      end,
      b.hiW + 0.6,
      end - 2,
      b.hiW - 0.2,
      b.hip + 2,
    ])
    p.poly(side < 0 ? top : dark(top, 0.18), tail)
    p.clipPoly(tail, () => line(p, lining, onSide(side, [b.waW + 1, b.chest + 4, b.hiW, b.hip + 2, b.hiW + 0.8, end]), 2.2))
  }
  p.part = part
}

export function crop(f: Fig): void {
  const { p, b, look, tones } = f
  const { skin, inner, top, trim } = tones
  upper(f, skin, b.waist + 0.8)
  // The short top leaves the midriff bare. On the build f it ends at 35.9, while the skin
  // continues to 41.3.
  bustier(f, inner, [0, b.sh + 3, 2.6, b.sh + 1, b.shW - b.armW, b.sh + 1], b.chest + 3.4)
  openPanels(f, top, look.lining || trim, b.chest + 4, 3)
  for (const side of SIDES)
    for (let i = 0; i < 4; i++)
      p.ell(side < 0 ? trim : dark(trim, 0.1), CX + side * (2.6 + 1.8 * i), b.sh + 0.2 + 0.3 * i, 1.3, 1.2)
  p.snap(METAL, CX + 4, b.chest + 1.6, 1, 1)
}

export function half(f: Fig): void {
  const { p, b, tones } = f
  upper(f, tones.skin)
  const shape = bustier(f, tones.inner, [0, b.chest - 2.4, 3, b.chest - 3.4, b.shW - b.armW, b.chest - 2], b.waist + 0.8)
  // The bustier is first painted whole in the inner colour; the clip then recolours its left part.
  // The dark seam runs from CX + 0.2 to CX + 1 and so covers the border at CX + 0.5.
  p.clipPoly(shape, () => {
    p.poly(tones.top, [0, b.sh, CX + 0.5, b.sh, CX + 0.5, b.hip, 0, b.hip])
    p.rect(tones.innerSh, CX + 0.2, b.sh, 0.8, 30)
  })
}

export function doll(f: Fig): void {
  const { p, b, tones } = f
  const { inner, top } = tones
  upper(f, tones.skin)
  bustier(f, inner, [0, b.chest - 1.6, 3.4, b.chest - 3, b.shW - b.armW, b.chest - 2])
  const diamonds = f.worn('diamonds', top)
  if (diamonds) for (const x of [-3.4, 0.5, 4]) p.poly(diamonds, lozenge(CX + x, b.chest + 2.4, 1, 1.5))
  // Null means no buckle. Leaving the argument out would bring in the default metal one.
  belt(f, top, b.waist - 1.4, 2, null)
}

export function wrap(f: Fig): void {
  const { p, b, tones } = f
  upper(f, tones.skin)
  bustier(f, tones.top, [0, b.sh + 1.4, 2.2, b.sh + 0.4, b.shW - b.armW - 0.4, b.sh + 2.6])
  // One slanting line from the left of the neck to the right of the waist makes the plain top read
  // as two crossed layers. The belt is painted afterwards, below its end.
  line(p, tones.innerSh, [CX - 2.6, b.sh + 0.6, CX + b.waW, b.waist - 2], 1)
  belt(f, tones.trim, b.waist - 1.2, 2, GOLD)
}

export function leo(f: Fig): void {
  const { p, b, tones } = f
  upper(f, tones.skin)
  const { top } = tones
  bustier(f, top, [0, b.chest - 1.6, 3, b.chest - 3.2, b.shW - b.armW, b.chest - 1.6], b.hip)
  // Starts one unit above the hip, where the bustier ends, so the two overlap without a gap, then
  // narrows to a point 4.6 below it.
  p.poly(top, whole([b.hiW - 0.6, b.hip - 1, 2, b.hip + 4, 0, b.hip + 4.6]))
  for (const side of SIDES) line(p, '#1e1c28', onSide(side, [1.8, b.sh - 1.4, 3.4, b.chest - 2.8]), 0.9)
}

export function bodice(f: Fig): void {
  const { p, b, tones } = f
  const { top } = tones
  upper(f, tones.skin)
  bustier(f, top, [0, b.chest - 1.4, 3, b.chest - 2.6, b.shW - b.armW, b.chest - 1.4])
  // The lace strip narrows from a half-width of 1.4 to 1 at the waist, and the dark bars go over
  // it as lacing.
  front(f, LACE, b.chest - 1, b.waist, 1.4, 1)
  for (const y of [b.chest + 1.6, b.chest + 4.2]) p.rect(dark(top, 0.35), CX - 2, y, 5, 0.8)
  // The value none leaves the band off, while a look without a neck colour gets one in the colour
  // of the bodice.
  if (f.look.neck !== 'none') p.rect(f.look.neck || top, CX - b.neck / 2 - 0.3, f.neckTop + 1.2, b.neck + 0.6, 1.8)
}

export function frost(f: Fig): void {
  const { p, b, look, tones } = f
  const { top, trim } = tones
  upper(f, tones.skin)
  const shape = bustier(f, top, [0, b.chest - 1, 3, b.chest - 2.8, b.shW - b.armW, b.chest - 1.6])
  // Without a fade colour the top is mixed with itself, so the band needs no separate condition.
  // The clip trims it to the bodice.
  p.clipPoly(shape, () => p.rect(mix(top, look.fade || top, 0.55), 0, b.waist - 2.6, 48, 4))
  for (const side of SIDES) line(p, trim, onSide(side, [1.6, b.sh - 0.4, 3.4, b.chest - 2.2]), 0.8)
  // Unlike in bodice, none does not remove the collar here; it falls back to the colour of the
  // top.
  const neck = look.neck && look.neck !== 'none' ? look.neck : top
  p.poly(neck, whole([b.neck / 2 + 0.4, f.neckTop + 2, 4, b.sh + 1, 0, b.sh + 1.8]))
  const bow = look.bow || trim
  for (const side of SIDES) p.poly(bow, onSide(side, [0, b.sh - 1.2, 2.6, b.sh - 2.6, 2.4, b.sh + 0.2]))
  p.snap(light(bow, 0.35), CX, b.sh - 1.8, 1, 1)
  petals(p, look.flower || '#f4f0fc', CX + 0.3, b.chest + 1.4, 1.2, 0.9)
  p.ell(look.flowerCore || '#9ad4f4', CX + 0.3, b.chest + 1.4, 0.7, 0.7)
}

export function bikini(f: Fig): void {
  const { p, b, tones } = f
  const { top, topSh, skinSh } = tones
  upper(f, tones.skin, b.hip + 2)
  // The height is the distance from chest to waist less 5: 3 units on the build f, 1.6 on petite.
  // A build with those lines closer than 5 would make it negative.
  p.rect(skinSh, CX, b.chest + 4, 0.8, b.waist - b.chest - 5)
  for (const side of SIDES) {
    const colour = side < 0 ? top : topSh
    line(p, colour, onSide(side, [1.6, b.sh - 1, 3.2, b.chest - 2]), 0.8)
    // The cup begins 0.4 above the strap's lower end and is painted after it, so the join is
    // hidden.
    p.poly(colour, onSide(side, [3.2, b.chest - 2.4, b.waW + 0.8, b.chest + 1.6, 0.4, b.chest + 1.8]))
  }
  // The lower piece is painted only when no other garment covers the hips.
  if (!f.look.low) p.poly(top, whole([b.hiW, b.hip - 1.4, 1.6, b.hip + 3, 0, b.hip + 3.6]))
  p.ell(f.look.bead || '#e8c050', CX + 0.4, b.chest + 1.2, 0.8, 0.8)
}

export function haori(f: Fig): void {
  const { p, b, look, tones } = f
  const { top, trim, inner, innerSh } = tones
  const lining = look.lining || '#f2f2f4'
  const end = b.knee - 2
  upper(f, inner, b.waist + 0.8)
  front(f, innerSh, b.sh + 4, b.waist, 0.4)
  for (const side of SIDES) line(p, trim, onSide(side, [3, b.sh, 0.4, b.sh + 5.6]), 0.9)
  // The belt hides the end of the centre seam, and its buckle takes the lining colour to match the
  // drape.
  belt(f, trim, b.waist - 1.8, 2.6, lining)
  // The drape hangs from the upper arms.
  for (const side of SIDES) {
    const drape = onSide(side, [
      b.waW + 1.2,
      b.chest + 2,
      b.shW - b.armW,
      b.sh + 4,
      b.shW + 0.8,
      b.sh + 3,
      b.hiW + 5.6,
      end,
      b.hiW + 1,
      end - 2.4,
    ])
    p.poly(side < 0 ? top : dark(top, 0.2), drape)
    p.clipPoly(drape, () => {
      // The clip keeps the lining on the drape's inner edge and cuts the slanting trim band, which
      // is drawn from the middle out to 24, to the width of the cloth.
      line(p, lining, onSide(side, [b.waW + 1.2, b.chest + 2, b.hiW + 1, end]), 2)
      p.poly(trim, onSide(side, [0, end - 4, 24, end - 1.6, 24, end - 0.4, 0, end - 2.8]))
    })
  }
}

export function maid(f: Fig): void {
  const { p, b, tones } = f
  const { top, inner, innerSh, trim } = tones
  upper(f, top, b.waist + 0.8)
  // The apron ends 1.4 above the hem in the middle and 2.4 at the sides, so a border of the skirt
  // shows below it at any skirt length.
  const apron = whole([b.waW - 0.4, b.chest - 3, b.waW - 0.4, b.waist, b.waW + 1.6, b.hip, b.hiW, f.hem - 2.4, 0, f.hem - 1.4])
  cloth(p, inner, apron, [CX + 3, b.sh, CX + 20, b.sh, CX + 20, f.hem, CX + 4, f.hem], innerSh)
  for (const side of SIDES)
    p.poly(
      side < 0 ? inner : innerSh,
      onSide(side, [b.shW - 4.6, b.sh + 0.4, b.shW - 2.4, b.sh + 0.4, b.waW - 0.2, b.chest - 2, b.waW - 2, b.chest - 2]),
    )
  p.rect(dark(top, 0.1), CX - b.waW - 0.4, b.waist - 0.6, 2 * b.waW + 0.8, 1.2)
  for (const side of SIDES) p.poly(trim, onSide(side, [0, b.sh + 0.6, 2.6, b.sh - 0.8, 2.4, b.sh + 2]))
  // With a step of 2.6 the build f gets three buttons, at 31.5, 34.1 and 36.7; the next would pass
  // the limit of 38.5.
  buttons(f, trim, b.chest - 1, b.waist - 2, 2.6)
}

export function valk(f: Fig): void {
  const { p, b, look, tones } = f
  const { inner, top } = tones
  const glow = look.glow || '#ff9a2a'
  upper(f, inner, b.waist + 0.8)
  for (const side of SIDES) {
    // Both plates stop short of the middle line, so a narrow strip of the inner garment stays
    // visible between them.
    const plate = onSide(side, [
      0.4,
      b.chest,
      3,
      b.chest - 3,
      b.waW + 1.4,
      b.chest - 0.6,
      b.waW + 0.4,
      b.waist - 2,
      0.6,
      b.waist - 1,
    ])
    p.poly(side < 0 ? top : dark(top, 0.2), plate)
    line(p, glow, onSide(side, [1.6, b.chest + 1.8, b.waW, b.chest]), 0.8)
  }
  p.poly(glow, [CX - 1, b.sh - 0.4, CX + 2, b.sh - 0.4, CX + 0.5, b.sh + 1.6])
  const fur = look.fur || '#1e1c22'
  for (let i = 0; i < 6; i++)
    p.ell(i % 2 ? fur : light(fur, 0.14), CX + b.shW - 3 + 2.6 * Math.cos(i), b.sh + 1.6 + 1.8 * Math.sin(i), 2, 1.7)
  belt(f, dark(top, 0.5), b.waist - 0.6, 1.6, glow)
}

export function volt(f: Fig): void {
  const { p, b, tones } = f
  const { inner, top } = tones
  upper(f, tones.skin, b.waist + 0.8)
  bustier(f, inner, [0, b.sh + 1.2, b.shW - b.armW - 0.2, b.sh + 1.4])
  const shape = whole([1, b.sh + 1.4, 4, b.sh + 0.8, b.waW + 0.2, b.chest + 2, b.waW + 0.4, b.waist - 1.4, 1, b.waist - 0.8])
  cloth(p, top, shape, [CX + 3, b.sh, CX + 20, b.sh, CX + 20, b.waist, CX + 3, b.waist])
  // Painted after the outer piece, this strip brings the inner colour back down the middle, so the
  // piece looks open in front.
  front(f, inner, b.chest - 2, b.waist, 0.8)
  p.snap('#f2f2f4', CX - 3, b.chest, 1.4, 2)
  belt(f, '#26282e', b.waist - 0.4, 1.6, tones.trim)
}

export function gyaru(f: Fig): void {
  const { p, b, look, tones } = f
  const { inner, top } = tones
  upper(f, tones.skin, b.waist + 0.8)
  bustier(f, inner, [0, b.chest - 2.6, 3, b.chest - 3.4, b.shW - b.armW, b.chest - 2.8])
  p.rect('#1c1c22', CX - 3.6, b.chest, 8, 2.6)
  p.snap('#c83040', CX + 2.6, b.chest + 0.6, 1, 1)
  for (const side of SIDES)
    p.poly(
      look.collarCol || '#f4f4f6',
      onSide(side, [
        b.shW - b.armW - 0.2,
        b.sh + 3.6,
        b.shW + 0.8,
        b.sh + 3,
        b.shW + 1,
        b.sh + 5,
        b.shW - b.armW + 0.2,
        b.sh + 5.4,
      ]),
    )
  belt(f, top, b.waist, 1.6)
}

export function heartCorset(f: Fig): void {
  const { p, b, look, tones } = f
  const { top, trim } = tones
  const bow = look.bow || '#e26396'
  upper(f, tones.skin)
  bustier(f, top, [0, b.chest - 1.4, 3, b.chest - 3, b.shW - b.armW, b.chest - 1.8])
  // Retraces the upper edge given to the bustier just above, so the two lists of points have to
  // stay equal.
  for (const side of SIDES) line(p, trim, onSide(side, [0, b.chest - 1.4, 3, b.chest - 3, b.shW - b.armW, b.chest - 1.8]), 0.8)
  for (const side of SIDES) p.poly(bow, onSide(side, [0, b.chest + 0.4, 2.6, b.chest - 1, 2.4, b.chest + 1.8]))
  front(f, trim, b.chest + 2, b.waist, 0.4)
  // The heart prefers the cuff colour, then the bow's, and is painted last, over the centre line.
  heartAt(p, look.cuffCol || bow, CX + 0.4, b.waist - 1, 1.6)
}

export function bridal(f: Fig): void {
  const { p, b, tones } = f
  const { top } = tones
  upper(f, tones.skin)
  bustier(f, top, [0, b.chest - 1, 3, b.chest - 3, b.shW - b.armW, b.chest - 1.8])
  // Beads at steps of 1.8 start from the left edge of the waist's width; on the build f there are
  // six, from -5 to 4.
  for (let d = -b.waW; d <= b.waW; d += 1.8) p.ell(light(top, 0.5), CX + d, b.chest - 1, 0.7, 0.5)
  belt(f, dark(top, 0.1), b.waist - 0.8, 1.2, null)
}

/** A cape over the shoulders; with sleeves it lies on a tunic. */
export function cape(f: Fig): void {
  const { p, b, look, tones } = f
  const { top, trim, inner, skin } = tones
  const lining = look.lining || trim
  const end = b.knee + 4
  // A sleeve colour means that a tunic covers the trunk. Without one, a male build wears the inner
  // garment whole, and the others get skin with a bustier over it.
  if (look.sleeve) {
    upper(f, look.sleeve, b.waist + 0.8)
    buttons(f, dark(look.sleeve, 0.4), b.sh + 4, b.waist - 2)
    const harness = f.worn('chestharness', '#5a3a24')
    if (harness) {
      p.rect(harness, CX - b.waW - 1, b.chest + 1, 2 * b.waW + 2, 1)
      for (const d of [-3, 3]) p.rect(harness, CX + d, b.sh + 0.6, 0.9, b.chest - b.sh)
    }
  } else {
    upper(f, b.male ? inner : skin)
    if (!b.male) bustier(f, inner, [0, b.chest - 1, 3, b.chest - 2.8, b.shW - b.armW, b.chest - 1.6])
  }
  // Front edges of the cape, which hangs behind the arms.
  for (const side of SIDES) {
    const panel = onSide(side, [
      2.6,
      b.sh - 0.6,
      b.shW,
      b.sh - 0.4,
      b.shW + 2.4,
      b.sh + 5,
      b.hiW + 6.4,
      end,
      b.shW - 2,
      end - 1,
      b.shW - 3,
      b.sh + 5,
    ])
    p.poly(side < 0 ? top : dark(top, 0.2), panel)
    // This line follows the inner front edge of the panel, slightly lower at the neck, so it must
    // change with the panel's points. The clasp comes after both sides and covers where they meet.
    line(p, lining, onSide(side, [2.6, b.sh - 0.2, b.shW - 3, b.sh + 5, b.shW - 2, end - 1]), 1.4)
  }
  p.ell(GOLD, CX + 0.5, b.sh + 1, 1.3, 1.1)
}

export function hoodcape(f: Fig): void {
  const { p, b, look, tones } = f
  const { top, topSh, trim, inner, skin } = tones
  upper(f, inner, b.waist + 1)
  p.poly(skin, [CX - 1, b.sh, CX + 2, b.sh, CX + 0.5, b.sh + 5.6])
  const lace = look.lace || '#5a3424'
  // Two crossed pairs, 2.2 apart, lie over the skin of the neck opening, so the skin has to be
  // painted before them.
  for (const y of [b.sh + 2, b.sh + 4.2]) {
    line(p, lace, [CX - 1.4, y, CX + 2.2, y + 1.4], 0.7)
    line(p, lace, [CX + 2.2, y, CX - 1.4, y + 1.4], 0.7)
  }
  for (const side of SIDES) {
    const end = b.waist + 4
    const panel = onSide(side, [
      2,
      b.sh - 2.2,
      b.shW - 1,
      b.sh - 0.4,
      b.shW + 2,
      b.sh + 4,
      b.shW + 3,
      end,
      b.shW - b.armW + 0.4,
      end - 2.4,
      b.waW - 1,
      b.chest + 1,
      1.6,
      b.sh + 3,
    ])
    p.poly(side < 0 ? top : topSh, panel)
    p.clipPoly(panel, () => {
      // The fold is painted on both sides, the highlight below only on the left, which keeps the
      // light coming from the left.
      p.poly(dark(top, 0.3), onSide(side, [b.shW - 3, b.sh + 2, b.shW - 2.2, b.sh + 2, b.shW - 0.4, end, b.shW - 1.6, end]))
      if (side < 0) p.poly(light(top, 0.18), onSide(side, [4, b.sh - 1, b.shW - 1, b.sh, b.shW - 1, b.sh + 1, 4, b.sh]))
    })
    line(
      p,
      trim,
      onSide(side, [2, b.sh - 2, 1.6, b.sh + 3, b.waW - 1, b.chest + 1, b.shW - b.armW + 0.4, end - 2.4, b.shW + 3, end]),
      1,
    )
  }
  // Each gem has its own fallback, so a look may give none, one or both.
  const [first, second] = [look.gems?.[0] || '#e8862a', look.gems?.[1] || '#34a45a']
  p.snap(first, CX - 1, b.sh + 1.6, 1, 1.4)
  p.snap(second, CX + 1, b.sh + 1.6, 1, 1.4)
}

export function memovest(f: Fig): void {
  const { p, b, look, tones } = f
  vyrnvest(f)
  // The star comes after the whole vest because it lies over the top of the lining wedge at the
  // chest.
  p.poly(look.lining || tones.trim, star(CX + 0.5, b.chest - 1, 1.8))
}
