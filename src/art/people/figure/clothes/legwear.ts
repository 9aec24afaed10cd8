// Boots, stockings and what else is worn on the legs of a figure, below skirts and trousers.
import { dark, light } from '../../../colours.ts'
import type { Colour } from '../../look.ts'
import { legShape, paintLeg, paintShoe } from '../anatomy.ts'
import { FOOT } from '../bodies.ts'
import { type Fig, SIDES, type Side } from '../fig.ts'

/** Where the boots end, or nothing when the person wears shoes. */
export function bootTop(f: Fig): number | undefined {
  const { b, look } = f
  const to = look.bootsTo ?? (f.has('thighboots') ? 'thigh' : look.tuck ? 'knee' : f.has('boots') ? 'calf' : undefined)
  if (!to) return undefined
  return { ankle: b.ankle - 3.4, calf: b.knee + 7, knee: b.knee + 2.4, thigh: b.knee - 9 }[to]
}

const bootColour = (f: Fig): Colour => f.worn('boots', f.tones.shoes) ?? f.worn('thighboots', f.tones.shoes) ?? f.tones.shoes

/** A boot's shaft from a line down to the ankle, with its rim. */
export function shaft(f: Fig, side: Side, top: number, colour = bootColour(f)): void {
  const { p, b } = f
  const from = f.snapY(top)
  const w = b.legW
  const shape = f.onLeg(side, [0, from, w - 0.3, from, w - 1.4, b.ankle, w - 1.4, b.ankle + 1, 0.6, b.ankle + 1, 0.6, b.ankle])
  p.poly(colour, shape)
  p.clipPoly(shape, () => {
    if (side > 0) f.leg(dark(colour, 0.25), side, [w - 1.6, from, w + 2, from, w + 2, b.ankle + 1, w - 2.2, b.ankle + 1])
    f.leg(light(colour, 0.3), side, [-1, from, w + 2, from, w + 2, from + 1, -1, from + 1])
  })
}

export function bootCuff(f: Fig, colour: Colour, top: number): void {
  const w = f.b.legW
  for (const side of SIDES) {
    f.leg(colour, side, [-0.8, top - 0.8, w + 0.6, top - 0.8, w + 0.3, top + 2.6, -0.5, top + 2.6])
    if (side > 0) f.leg(dark(colour, 0.2), side, [w - 1.2, top - 0.8, w + 0.6, top - 0.8, w + 0.3, top + 2.6, w - 1.4, top + 2.6])
    f.leg(light(colour, 0.28), side, [-0.8, top - 0.8, w + 0.6, top - 0.8, w + 0.6, top + 0.2, -0.8, top + 0.2])
    f.leg(dark(colour, 0.3), side, [-0.5, top + 1.8, w + 0.3, top + 1.8, w + 0.3, top + 2.6, -0.5, top + 2.6])
  }
}

/** A band across a leg, as wide as the leg is there. */
export function legBand(f: Fig, side: Side, colour: Colour, from: number, to: number, more = 0.2): void {
  const shape = f.onLeg(side, legShape(f, from, to, more))
  f.p.poly(side < 0 ? colour : dark(colour, 0.14), shape)
}

export function legwear(f: Fig): void {
  const { b, tones, look } = f
  // What shows between trousers and shoes are socks.
  const trousers = look.low === 'pants'
  const legs = trousers ? (look.legs ?? dark(tones.lower, 0.35)) : tones.legs
  const boots = bootTop(f)
  for (const side of SIDES) {
    if (trousers) paintLeg(f, legs, side, b.ankle - 6)
    else paintLeg(f, legs, side, undefined, boots && boots + 1)
    const socks = f.worn('stockings', '#2a2630')
    if (socks) {
      paintLeg(f, socks, side, b.knee - 10)
      legBand(f, side, light(socks, 0.25), b.knee - 10, b.knee - 8.6)
    }
    const short = f.worn('socks', '#f4f2f2')
    if (short) {
      paintLeg(f, short, side, b.knee + 4)
      legBand(f, side, light(short, 0.25), b.knee + 4, b.knee + 5.2)
    }
  }
  oneStocking(f)
  for (const side of SIDES) footwear(f, side)
  legJewellery(f, trousers)
}

/** One leg has a stocking, the other a wrap. */
function oneStocking(f: Fig): void {
  const { b } = f
  const stocked: Side = f.look.stockSide === 'r' ? 1 : -1
  const stocking = f.worn('stocking1', '#2a242c')
  if (stocking) {
    const top = Math.max(f.hem + 3, b.hip + 6)
    paintLeg(f, stocking, stocked, top)
    legBand(f, stocked, f.worn('gband', '#f4f4f8') ?? light(stocking, 0.25), top, top + 1.2)
  }
  const wrap = f.worn('legwrap', '#f4eee6')
  if (!wrap) return
  const other: Side = stocked < 0 ? 1 : -1
  const top = Math.max(f.hem + 4, b.hip + 8)
  paintLeg(f, wrap, other, top, top + 5)
  const w = b.legW
  for (const y of [top + 1.4, top + 3.2]) f.leg(dark(wrap, 0.2), other, [0, y, w, y + 0.9, w, y + 1.5, 0, y + 0.6])
}

function footwear(f: Fig, side: Side): void {
  const { b, tones } = f
  if (f.has('barefoot')) {
    barefoot(f, side)
    return
  }
  paintShoe(f, side)
  const top = bootTop(f)
  if (top !== undefined) shaft(f, side, top)
  const cover = f.worn('ankle', '#2c2a2e') ?? (side > 0 ? f.worn('rzboot', tones.shoes) : undefined)
  if (cover) shaft(f, side, b.ankle - 5, cover)
  const plate = f.worn('greaves', '#e6eaf8')
  if (plate) {
    const w = b.legW
    f.leg(dark(plate, 0.3), side, [-0.4, b.knee + 4, w + 0.3, b.knee + 4, w - 0.4, b.ankle + 1.6, 0.2, b.ankle + 1.6])
    f.leg(side < 0 ? plate : dark(plate, 0.1), side, [
      0.2,
      b.knee + 4.8,
      w - 0.4,
      b.knee + 4.8,
      w - 1,
      b.ankle + 0.8,
      0.8,
      b.ankle + 0.8,
    ])
    f.leg(light(plate, 0.4), side, [1.2, b.knee + 5.4, 2.2, b.knee + 5.4, 2, b.ankle - 1, 1.2, b.ankle - 1])
  }
  const toe = f.worn('toecap', '#c8ccd4')
  if (toe) f.leg(toe, side, [0.4, FOOT - 2.4, b.legW - 0.6, FOOT - 2.4, b.legW - 0.2, FOOT - 0.8, 0, FOOT - 0.8])
}

function barefoot(f: Fig, side: Side): void {
  const { b, tones } = f
  const w = b.legW
  f.leg(side < 0 ? tones.skin : tones.skinSh, side, [
    0.7,
    b.ankle - 0.4,
    w - 0.9,
    b.ankle - 0.4,
    w - 0.2,
    FOOT - 1,
    w - 0.8,
    FOOT,
    0.2,
    FOOT,
    0.2,
    FOOT - 1.4,
  ])
  f.leg(tones.skinDk, side, [0.2, FOOT - 0.6, w - 0.6, FOOT - 0.6, w - 0.8, FOOT, 0.2, FOOT])
}

/** Bands, buckles and bows on the legs. */
function legJewellery(f: Fig, trousers: boolean): void {
  const { b, tones } = f
  const { p } = f
  for (const side of SIDES) {
    const cuff = f.worn('anklecuff', '#d8b050')
    if (cuff) legBand(f, side, cuff, b.ankle - 2.4, b.ankle - 0.4, 0.4)
    const rim = f.worn('anklerim', '#d8b050')
    if (rim) legBand(f, side, rim, b.ankle - 5.6, b.ankle - 4.4, 0.4)
    const warmers = f.worn('warmers', '#f4f4f8')
    if (warmers) {
      const w = b.legW
      f.leg(side < 0 ? warmers : dark(warmers, 0.1), side, [
        -0.4,
        b.ankle - 7,
        w,
        b.ankle - 7,
        w + 0.8,
        b.ankle + 1.6,
        -0.6,
        b.ankle + 1.6,
      ])
      for (const y of [b.ankle - 5, b.ankle - 2.6])
        f.leg(dark(warmers, 0.2), side, [-0.4, y, w + 0.4, y, w + 0.4, y + 0.6, -0.4, y + 0.6])
    }
    const bow = f.worn('stockbow', '#e26396')
    if (bow) {
      const x = f.legX(side, b.legW / 2)
      const y = b.knee - 8
      p.poly(bow, [x, y, x - 2.2, y - 1.4, x - 2.2, y + 1.4])
      p.poly(bow, [x, y, x + 2.2, y - 1.4, x + 2.2, y + 1.4])
      p.snap(dark(bow, 0.35), x - 0.5, y - 0.5, 1, 1)
    }
    const shin = f.worn('shinleaf', '#d8b050')
    if (shin) {
      const x = f.legX(side, b.legW / 2)
      p.poly(shin, [x, b.knee + 4, x + 1.4, b.knee + 8, x, b.knee + 13, x - 1.4, b.knee + 8])
    }
    const knee = f.worn('kneeplate', '#c8ccd4')
    if (knee) {
      const x = f.legX(side, b.legW / 2)
      p.ell(dark(knee, 0.3), x, b.knee + 0.4, 2.6, 2.8)
      p.ell(knee, x - 0.2, b.knee, 2, 2.2)
    }
    const wheel = f.worn('wingheel', '#f4f4f8')
    if (wheel) {
      const x = f.legX(side, b.legW)
      p.poly(wheel, [
        x,
        b.ankle,
        x + side * 4.4,
        b.ankle - 3,
        x + side * 3,
        b.ankle + 0.6,
        x + side * 3.6,
        b.ankle + 1.8,
        x,
        b.ankle + 2.4,
      ])
    }
    const flap = f.has('thighboots') && f.worn('bootvflap', '#e6eaf8')
    if (flap) {
      const top = bootTop(f)! - 0.6
      const x = f.legX(side, b.legW / 2)
      p.poly(flap, [x - 2.4, top, x + 2.4, top, x, top + 4.4])
    }
  }
  const garter = f.worn('garter', '#1e1c24')
  if (garter && !trousers) {
    const y = b.hip + 10
    legBand(f, -1, garter, y, y + 1.3, 0.3)
    p.snap(light(garter, 0.4), f.legX(-1, b.legW / 2) - 0.5, y + 0.2, 1, 1)
    if (f.has('garterbow')) {
      const x = f.legX(-1, b.legW - 0.6)
      p.ell(garter, x - 1, y + 0.6, 1.5, 1.1)
      p.ell(light(garter, 0.2), x + 1, y + 0.6, 1.5, 1.1)
    }
  }
  const band = !trousers && bootTop(f) === undefined && f.worn('kneeband', tones.trim)
  if (band) for (const side of SIDES) legBand(f, side, band, b.knee - 1.6, b.knee + 1.6, 0.3)
}
