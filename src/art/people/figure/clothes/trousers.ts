// The trousers of figures, with what is sewn on them and the boots that go over them.
import { dark, light, mix } from '../../../colours.ts'
import { CX, cloth, type Fig, SIDES, type Side } from '../fig.ts'
import { bootCuff, bootTop, legBand, shaft } from './legwear.ts'

export function trousers(f: Fig): void {
  const { p, b, tones } = f
  const { lower, lowerSh } = tones
  const w = b.legW
  const end = b.ankle - 1.2
  const x = (offset: number): number => f.legX(1, offset)
  const inner = f.legGap ? [0.6, end, 0.2, b.knee] : [0.6, end]
  const leg = (side: Side): number[] => [...f.onLeg(side, [w + 0.4, b.waist, w - 0.4, end, ...inner])]
  const left = leg(-1)
  const back: number[] = []
  for (let i = left.length - 2; i >= 0; i -= 2) back.push(left[i]!, left[i + 1]!)
  const shape = [...leg(1), CX + 0.5, b.hip + (f.legGap ? 2.4 : 3), ...back]
  cloth(p, lower, shape, [x(w - 1.6), b.hip, x(w + 2), b.hip, x(w + 2), end, x(w - 2.2), end], lowerSh)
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
  f.p.poly(dark(colour, 0.35), [x - 2.2, top + 0.6, x + 2.2, top + 0.6, x + 1.4, top + 3, x, top + 4.2, x - 1.4, top + 3])
  f.p.poly(colour, [x - 1.5, top + 1.1, x + 1.5, top + 1.1, x + 0.9, top + 2.7, x, top + 3.5, x - 0.9, top + 2.7])
}
