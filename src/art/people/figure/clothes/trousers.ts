// The trousers of figures, with what is sewn on them and the boots that go over them.
import { dark, light, mix } from '../../../colours.ts'
import type { Points } from '../../../pen.ts'
import { CX, cloth, type Fig, SIDES, type Side } from '../fig.ts'
import { bootCuff, bootTop, legBand, shaft } from './legwear.ts'

export function trousers(f: Fig): void {
  const { p, b, tones } = f
  const { lower, lowerSh } = tones
  const w = b.legW
  // Trousers in boots end where the boots begin.
  const end = f.look.tuck ? (bootTop(f) ?? b.ankle) + 1.4 : b.ankle - 0.6
  const hips = Math.max(w + 0.6, b.hiW)
  const outer = (side: Side): Points => {
    const x = (offset: number): number => f.legX(side, offset)
    return [
      CX + side * (b.waW + 0.3),
      b.waist,
      CX + side * (hips + 0.2),
      b.hip,
      x(w + 0.4),
      b.hip + 8,
      x(w),
      b.knee,
      x(w - 0.4),
      end,
    ]
  }
  const inner = (side: Side): Points => {
    const x = (offset: number): number => f.legX(side, offset)
    return f.legGap ? [x(0.6), end, x(0.2), b.knee + 2, x(0), b.hip + 8] : [x(0.6), end]
  }
  const crotch = [CX + 0.5, b.hip + (f.legGap ? 2.4 : 3)]
  const right = outer(1)
  const left = outer(-1)
  const reversed = (points: Points): Points => {
    const back: number[] = []
    for (let i = points.length - 2; i >= 0; i -= 2) back.push(points[i]!, points[i + 1]!)
    return back
  }
  const shape = [...right, ...inner(1), ...crotch, ...reversed(inner(-1)), ...reversed(left)]
  const x = (offset: number): number => f.legX(1, offset)
  cloth(
    p,
    lower,
    shape,
    [CX + hips - 3, b.waist, CX + 20, b.waist, x(w + 3), end, x(w - 2.2), end, x(w - 1.9), b.knee, x(w - 1.8), b.hip + 3],
    lowerSh,
  )
  p.clipPoly(shape, () => {
    // The fly, the fold of each knee, and the inner side of the left leg.
    p.poly(lowerSh, [CX - 0.1, b.hip - 2, CX + 0.9, b.hip - 2, CX + 0.9, b.hip + 4, CX - 0.1, b.hip + 4])
    for (const side of SIDES) {
      f.leg(lowerSh, side, [0.4, b.knee - 1.6, w * 0.62, b.knee - 0.4, w * 0.62, b.knee + 0.5, 0.4, b.knee - 0.6])
      f.leg(lowerSh, side, [0.6, end - 2.4, w * 0.7, end - 1.6, w * 0.7, end - 0.8, 0.6, end - 1.6])
    }
    f.leg(lowerSh, -1, [-0.4, b.hip + 4, 0.8, b.hip + 5, 1.3, end, -0.4, end])
    f.leg(light(lower, 0.12), -1, [w - 1.4, b.hip + 6, w - 0.4, b.hip + 6, w - 0.8, b.knee - 3, w - 1.6, b.knee - 3])
  })
  trouserTokens(f)
}

function trouserTokens(f: Fig): void {
  const { p, b, look, tones } = f
  const { lower, lowerSh } = tones
  const w = b.legW
  const flared = f.worn('flarehem', tones.trim)
  if (flared) {
    for (const side of SIDES) {
      const bell = [0.1, b.knee + 2, w, b.knee + 2, w + 2.6, b.ankle - 0.6, -0.1, b.ankle - 0.6]
      f.leg(side < 0 ? lower : lowerSh, side, bell)
      p.clipPoly(f.onLeg(side, bell), () => {
        f.leg(mix(lower, flared, 0.45), side, [-1, b.ankle - 6, w + 4, b.ankle - 6, w + 4, b.ankle, -1, b.ankle])
        f.leg(flared, side, [-1, b.ankle - 3, w + 4, b.ankle - 3, w + 4, b.ankle, -1, b.ankle])
        f.leg(dark(lower, 0.25), side, [w / 2, b.knee + 2, w / 2 + 0.7, b.knee + 2, w / 2 + 1.2, b.ankle, w / 2 + 0.5, b.ankle])
      })
      for (let y = b.knee + 4; y < b.ankle - 2; y += 2.6) p.snap('#3a3840', f.legX(side, w - 0.6) - 0.4, y, 0.8, 0.8)
    }
  }
  const neon = f.worn('neon', tones.trim)
  if (neon) rightAndLeft(f, neon, look.neon2 || '#5ae8f8', b.hip + 1, b.ankle - 6)
  if (f.has('flare')) {
    for (const side of SIDES) {
      f.leg(side < 0 ? lower : lowerSh, side, [0.1, b.knee + 1, w + 0.2, b.knee + 1, w + 2, b.ankle - 0.4, -0.2, b.ankle - 0.4])
      if (side < 0)
        f.leg(light(lower, 0.16), side, [w - 0.8, b.knee + 2, w, b.knee + 2, w + 1.4, b.ankle - 1.4, w + 0.4, b.ankle - 1.4])
      f.leg(dark(lower, 0.22), side, [-0.2, b.ankle - 1.4, w + 2, b.ankle - 1.4, w + 2, b.ankle - 0.4, -0.2, b.ankle - 0.4])
    }
  }
  const gold = f.worn('goldstripes', '#d8b050')
  if (gold) {
    for (const side of SIDES) {
      for (const d of [-0.8, 0.8]) {
        const x = w / 2 + d
        f.leg(gold, side, [x - 0.3, b.hip + 3, x + 0.3, b.hip + 3, x + 0.3, b.knee + 2, x - 0.3, b.knee + 2])
      }
    }
  }
  const stripe = f.worn('pantstripe', tones.trim)
  if (stripe) {
    if (look.stripeOut) rightAndLeft(f, stripe, stripe, b.waist + 1, b.ankle - 1.4)
    else
      for (const side of SIDES)
        f.leg(stripe, side, [
          w / 2 - 0.4,
          b.knee + 4,
          w / 2 + 0.4,
          b.knee + 4,
          w / 2 + 0.4,
          b.ankle - 2,
          w / 2 - 0.4,
          b.ankle - 2,
        ])
  }
  bootsOver(f)
}

/** A strip down the outer side of each leg. */
function rightAndLeft(f: Fig, left: string, right: string, from: number, to: number): void {
  const { b } = f
  const w = b.legW
  for (const side of SIDES) {
    f.leg(side < 0 ? left : right, side, [
      w - 0.9,
      from,
      w + 0.4,
      from,
      w + 0.3,
      b.hip + 8,
      w,
      b.knee,
      w - 0.4,
      to,
      w - 1.3,
      to,
      w - 1,
      b.knee,
    ])
  }
}

function bootsOver(f: Fig): void {
  const top = bootTop(f)
  if (top === undefined) return
  if (f.look.tuck) for (const side of SIDES) shaft(f, side, top)
  const cuff = f.worn('bootcuff', '#d8b050')
  if (cuff) bootCuff(f, cuff, top)
  const band = f.worn('kneeband', '#2c2a38')
  if (band) for (const side of SIDES) legBand(f, side, band, top - 1.6, top, 0.4)
  const plate = f.worn('bootplate', '#c8ccd8')
  if (!plate) return
  for (const side of SIDES) kneePlate(f, plate, side, top)
}

function kneePlate(f: Fig, colour: string, side: Side, top: number): void {
  const x = f.legX(side, f.b.legW / 2)
  f.p.poly(dark(colour, 0.35), [
    x - 2.6,
    top + 0.2,
    x,
    top - 0.8,
    x + 2.6,
    top + 0.2,
    x + 1.6,
    top + 3,
    x,
    top + 5,
    x - 1.6,
    top + 3,
  ])
  f.p.poly(colour, [x - 1.9, top + 0.8, x, top, x + 1.9, top + 0.8, x + 1.1, top + 2.8, x, top + 4.2, x - 1.1, top + 2.8])
}
