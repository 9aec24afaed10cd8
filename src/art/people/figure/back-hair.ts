// What of the hair hangs behind the body of a figure, and veils.
import { dark, mix } from '../../colours.ts'
import type { Points } from '../../pen.ts'
import type { Colour } from '../look.ts'
import { CX, type Fig, onSide, SIDES, whole } from './fig.ts'

/**
 * Paints what lies behind the body: the veil first, then the drills, then one hair mass in the
 * shade tone, with plaits on top for braids. The mass comes from massesOf as a list of outlines,
 * or as nothing, and then an ellipse round the head stands in. When the palette has tips, the same
 * shapes are painted again in the tip colour inside a clip, so both layers share their edges.
 * Heights follow the lines of the build, so the hair fits tall and small figures alike.
 */
export function figBackHair(f: Fig): void {
  const { p, b, look, tones } = f
  veil(f)
  if (f.has('drills')) drills(f)
  const masses = massesOf(f)
  const mass = (colour: Colour): void => {
    if (!masses) p.ell(colour, CX, headY(f), 7.3, 7.6)
    else for (const shape of masses) p.poly(colour, shape)
  }
  mass(tones.hairSh)
  if (look.back === 'braids') braids(f, tones.hairSh)
  if (!tones.tips) return
  // Only the presence of tipsAt counts here, and it wins over tipsFade. On the build f (sh 26,
  // chest 32.5) the tips start at 35.5 with tipsAt, at 24.5 with tipsFade alone, and at 27
  // otherwise.
  const from = look.tipsAt !== undefined ? b.chest + 3 : look.tipsFade ? b.sh - 1.5 : b.sh + 1
  const ends = dark(tones.tips, 0.18)
  if (look.tipsFade) p.band(from - 3, from, () => mass(mix(tones.hairSh, ends, 0.5)))
  p.clip(from, () => {
    mass(ends)
    // The plaits cover the mass, so they need the tip colour too; otherwise they would keep the
    // shade tone down to their ends.
    if (look.back === 'braids') braids(f, ends)
  })
}

const headY = ({ b }: Fig): number => b.head + 16.5 * b.hu

function veil(f: Fig): void {
  const { p, b } = f
  const colour = f.worn('veil', '#f0eaf4')
  if (!colour) return
  const end = b.knee + 6
  const shape = whole([7, b.head + 4, b.shW + 4, b.sh + 2, b.hiW + 7, end, 4, end + 2])
  p.poly(colour, shape)
  p.clipPoly(shape, () => {
    p.poly(dark(colour, 0.08), [CX + 3, b.head, CX + 24, b.head, CX + 24, end + 3, CX + 6, end + 3])
    // The scallops rise by 0.12 for each unit away from the middle, so the hem curves up at the
    // sides. With hiW 7.6 they run from -14.6 to 14, and the outermost sits about 1.75 higher than
    // the middle.
    for (let d = -b.hiW - 7; d <= b.hiW + 7; d += 2.2) p.ell(dark(colour, 0.16), CX + d, end + 1 - 0.12 * Math.abs(d), 1, 0.8)
  })
}

function drills({ p, b, tones }: Fig): void {
  for (const side of SIDES) {
    for (let i = 0; i < 5; i++) {
      const x = CX + side * (b.shW + 2.2 - 0.2 * i)
      const y = b.chest - 2 + 3.6 * i
      const r = 3.4 - 0.3 * i
      // Lumps 4.6 high at steps of 3.6 overlap into one curl, while their half-width shrinks from
      // 3.4 to 2.2.
      p.ell(tones.hairSh, x, y, r, 2.3)
      p.ell(tones.hair, x - side * 0.4, y - 0.5, r - 0.4, 1.7)
      p.ell(tones.hairHi, x - 1, y - 1, r * 0.35, 0.5)
    }
  }
}

/** The outlines of the hair's mass; nothing for short hair, which is round. */
function massesOf(f: Fig): readonly Points[] | undefined {
  const { b, look } = f
  const y = headY(f)
  // The crown that the loose styles share; each half outline is pairs of distance from the middle
  // and height, going downward.
  const from = [4, y - 7, 7.2, y - 3]
  const round = (half: Points): readonly Points[] => [whole([...from, ...half])]
  switch (look.back) {
    case 'long':
      return round([9, b.sh + 3, 9.6, b.waist + 5, 6, b.hip + 3])
    // The last point lies on the middle line above the two ends, which splits the hair into two
    // lobes: 57 against 65 on the build f.
    case 'flow':
      return round([10.2, b.hip + 4, 7.6, b.knee - 1, 4.6, b.knee - 3, 0, b.hip + 11])
    case 'hime':
      return round([10.6, b.knee - 2, 9, b.knee + 3])
    case 'shoulder':
      return round([8.6, b.sh + 2, 7.5, b.sh + 7])
    case 'wave':
      return round([9.4, b.sh + 1, 8.8, b.chest + 2, 10.6, b.waist, 9.4, b.hip, 6, b.hip + 3])
    case 'layer':
      return round([9, b.sh + 3, 11.2, b.waist + 1.6, 9, b.waist + 1, 8.4, b.waist + 3.6, 5.4, b.waist + 0.6])
    case 'flick':
      return round([7.8, b.sh - 2, 10.6, b.sh + 2.4, 7, b.sh + 1.4])
    case 'hightail': {
      const x = (d: number): number => CX - d
      return [
        [
          x(0),
          y - 8.4,
          x(5),
          y - 9.6,
          x(9),
          y - 6,
          x(11),
          b.sh,
          x(12),
          b.waist,
          x(12),
          b.hip + 8,
          x(10),
          b.hip + 13,
          x(8.6),
          b.hip + 6,
          x(7.4),
          b.waist - 2,
          x(6),
          b.sh,
          x(4),
          y - 3,
        ],
        whole([6.6, y - 4, 7, y + 5]),
      ]
    }
    case 'tail': {
      const block = whole([5, y - 6, 6.8, y - 3, 6.8, y + 6])
      return [
        block,
        onSide(1, [4.4, y + 3, 8, y + 6, 9.5, b.chest, 8.4, b.waist - 1, 6.6, b.waist + 4, 6, b.waist - 2, 5.6, b.chest]),
      ]
    }
    case 'braids':
      return [whole([5, y - 6, 6.8, y - 3, 6.8, y + 6])]
    case 'twin':
      return SIDES.map((side) =>
        onSide(side, [
          3.5,
          y - 4,
          7,
          y - 5.4,
          10,
          y,
          11.5,
          b.chest,
          10.8,
          b.waist,
          8.5,
          b.hip + 5,
          8,
          b.waist,
          7.4,
          b.chest,
          6,
          y + 3,
        ]),
      )
    case 'twinwave':
      return SIDES.map((side) =>
        onSide(side, [
          4,
          y - 7,
          8,
          y - 8,
          12,
          y - 2,
          11.4,
          b.sh + 2,
          13.6,
          b.chest + 4,
          12,
          b.hip,
          13,
          b.hip + 8,
          9.6,
          b.knee - 4,
          9.4,
          b.hip + 4,
          8.4,
          b.hip - 4,
          9.4,
          b.chest,
          7.6,
          b.sh,
          6,
          y + 1,
        ]),
      )
    case 'side': {
      const tail = [4, y - 8, 8, y - 10, 13, y - 4, 15.5, b.sh + 5, 13, b.chest, 10.6, b.chest + 3, 10.4, b.sh + 2, 7.6, y]
      const points = onSide(-1, tail)
      // Even entries are x and odd ones y, so 49 - value reflects the tail about 24.5 and leaves
      // its heights alone.
      return [
        look.sideR ? points.map((value, i) => (i % 2 ? value : 49 - value)) : points,
        whole([5, y - 6, 7, y - 2, 6.4, y + 6]),
      ]
    }
    case 'nape':
      return [whole([5, y - 5, 6.6, y - 2, 6.6, y + 8]), onSide(1, [2.6, y + 6, 6.4, y + 6, 5.4, y + 12, 3.6, y + 9])]
    case 'wolf':
      return [whole([5, y - 6, 7.2, y - 2, 6.8, y + 7, 7.4, b.sh + 0.6, 5.2, b.sh - 1.4, 4, b.sh + 0.6, 0, b.sh - 0.4])]
    default:
      return undefined
  }
}

function braids(f: Fig, colour: Colour): void {
  const { p, b } = f
  const length = b.knee - b.sh - 2
  // The centre line of a plait: t runs from 0 just below the shoulder to 1 at one unit above the
  // knee, drifting outward with a slight sway.
  const at = (t: number): readonly [number, number] => [8.4 + 6 * t + 1.6 * Math.sin(3 * t), b.sh + 1 + t * length]
  for (const side of SIDES) {
    const outer: number[] = [6, b.sh - 3]
    const inner: number[] = []
    for (let i = 0; i <= 12; i++) {
      const t = i / 12
      const [x, y] = at(t)
      const w = 1.9 - 0.6 * t
      outer.push(x + w, y)
      // Adding the inner edge in reverse lets the outline go down outside and return inside
      // without crossing itself.
      inner.unshift(x - w, y)
    }
    p.poly(colour, onSide(side, [...outer, ...inner]))
    for (let i = 0; i < 7; i++) {
      const t = i / 6
      const [d, y] = at(t)
      const x = CX + side * d
      p.ell(colour, x, y, 2.4 - 0.4 * t, 2.6)
      p.ell('#e8b0bc', x - 0.6, y - 0.9, 0.8, 0.6)
      p.rect(i % 2 ? '#c42a38' : dark(colour, 0.3), x - 1.6, y + 1.8, 3.2, i % 2 ? 0.8 : 0.5)
    }
  }
}
