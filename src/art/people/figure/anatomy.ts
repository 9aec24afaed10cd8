// The body under the clothes: trunk, legs, feet, arms and hands.
import { dark, light } from '../../colours.ts'
import type { Points } from '../../pen.ts'
import type { Colour } from '../look.ts'
import { FOOT } from './bodies.ts'
import { CX, type Fig, type Side } from './fig.ts'

/** The trunk's outline from the neck to a line at or below the waist, as distances from the middle. */
export function trunkHalf({ b }: Fig, to = b.hip, more = 0): Points {
  const arm = b.shW - b.armW
  const upper = b.male
    ? [
        b.neck / 2 + 0.4,
        b.sh - 0.6,
        b.shW - 2.4,
        b.sh + 0.2,
        b.shW - 1,
        b.sh + 2.4,
        arm + 1,
        b.chest - 0.6,
        arm + 0.6,
        b.chest + 2,
      ]
    : [
        2.2,
        b.sh - 0.5,
        b.shW - 1.6,
        b.sh + 0.3,
        b.shW - 0.8,
        b.sh + 2,
        arm + 0.6,
        b.chest - 1.6,
        b.waW + 1.5,
        b.chest + 1.2,
        b.waW + 0.9,
        b.chest + 3.4,
      ]
  const waist = [b.waW, b.waist]
  const below = to > b.waist ? [b.waW + ((b.hiW - b.waW) * (to - b.waist)) / (b.hip - b.waist), to] : []
  return [...upper, ...waist, ...below].map((value, i) => (i % 2 ? value : value + more))
}

type Edge = readonly (readonly [offset: number, y: number])[]

/** A leg's edges by distances from its inner side. A small leg is made of whole pixels. */
function legEdges({ b, small, look }: Fig): readonly [inner: Edge, outer: Edge] {
  const w = small ? Math.round(b.legW) : b.legW
  const foot = b.ankle + 1
  // Skirts and shorts are as narrow as the legs under them.
  const hip = look.low ? w : b.hiW - 0.8
  if (small) {
    const calf = b.ankle - 8
    return [
      [
        [0, b.hip],
        [0, foot],
      ],
      [
        [hip, b.hip],
        [w, b.hip + 7],
        [w, calf],
        [w - 1, calf + 0.1],
        [w - 1, foot],
      ],
    ]
  }
  return [
    [
      [0, b.hip],
      [0.2, b.knee - 6],
      [0.5, b.knee],
      [0.3, b.knee + 6],
      [0.9, foot],
    ],
    [
      [hip, b.hip],
      [w + 0.5, b.hip + 8],
      [w - 0.4, b.knee],
      [w - 0.1, b.knee + 6],
      [w - 1, foot],
    ],
  ]
}

function between(edge: Edge, from: number, to: number): Edge {
  const at = (y: number): number => {
    const i = Math.max(
      1,
      edge.findIndex(([, below]) => below >= y),
    )
    const [x0, y0] = edge[i - 1]!
    const [x1, y1] = edge[i]!
    return x0 + ((x1 - x0) * (y - y0)) / (y1 - y0)
  }
  return [[at(from), from], ...edge.filter(([, y]) => y > from && y < to), [at(to), to]]
}

/** A leg's outline between two lines, wider by `more` on both sides. */
export function legShape(f: Fig, from = f.b.hip + 1, to = f.b.ankle + 0.6, more = 0): Points {
  const [inner, outer] = legEdges(f)
  return [
    ...between(inner, from, to).map(([x, y]) => [x - more, y]),
    ...between(outer, from, to)
      .map(([x, y]) => [x + more, y])
      .reverse(),
  ].flat()
}

/** A leg with its shade, between two lines. */
export function paintLeg(f: Fig, colour: Colour, side: Side, from?: number, to?: number): void {
  const { p, b } = f
  const shape = f.onLeg(side, legShape(f, from, to))
  const base = side < 0 ? colour : dark(colour, 0.08)
  p.poly(base, shape)
  p.clipPoly(shape, () => {
    const w = b.legW
    f.leg(
      dark(colour, 0.26),
      side,
      side < 0
        ? [-1, b.hip, 0.9, b.hip, 1.2, b.knee, 1.3, b.ankle + 2, -1, b.ankle + 2]
        : [w - 1.5, b.hip + 3, w + 4, b.hip, w + 4, b.ankle + 2, w - 1.9, b.ankle + 2, w - 1.7, b.knee],
    )
  })
}

/** A loose fist: the thumb toward the body, the fingers curled under it. */
export function paintHand(f: Fig, side: Side): void {
  const { p, b, tones } = f
  const colour = tones.gloves ?? tones.skin
  const [inner, outer] = f.armAt(b.wrist)
  const at = (d: number): number => CX + side * d
  const end = b.wrist + b.hand
  const from = inner + 0.16 * b.armW
  const to = outer - 0.2 * b.armW
  const hand = [
    at(from + 0.2),
    b.wrist - 0.6,
    at(to - 0.2),
    b.wrist - 0.6,
    at(to + 0.3),
    b.wrist + 0.3 * b.hand,
    at(to + 0.1),
    end - 0.9,
    at(to - 0.8),
    end,
    at(from + 0.7),
    end,
    at(from - 0.1),
    end - 0.9,
    at(from - 0.2),
    b.wrist + 0.3 * b.hand,
  ]
  const base = side < 0 ? colour : dark(colour, 0.16)
  p.poly(base, hand)
  p.clipPoly(hand, () => {
    const shade = dark(colour, 0.3)
    p.poly(shade, [at(from - 1), end - 0.9, at(to + 1), end - 0.8, at(to + 1), end + 1, at(from - 1), end + 1])
    if (f.small) return
    for (let i = 1; i < 4; i++) p.rect(shade, at(from + (i * (to - from)) / 4) - 0.15, end - 1.9, 0.3, 1.9)
  })
  if (f.small) return
  const thumb = [at(from - 0.1), b.wrist + 0.6, at(from + 1), b.wrist + 0.8, at(from + 1.1), end - 1.4, at(from + 0.1), end - 1.3]
  p.poly(dark(colour, 0.24), [...thumb.slice(0, 2), at(from + 1.4), b.wrist + 0.8, at(from + 1.5), end - 1.1, ...thumb.slice(6)])
  p.poly(light(base, 0.08), thumb)
}

/** An arm in the colour of its sleeve, set off from the trunk by its shade. */
export function paintArm(f: Fig, side: Side, colour: Colour, to = f.b.wrist, from = f.b.sh): void {
  const { p, b } = f
  const at = (d: number): number => CX + side * d
  const [inner, outer] = f.armAt(to)
  const bare = colour === f.tones.skin
  const elbow = b.sh + 0.56 * (b.wrist - b.sh)
  // No single pixels between a small arm and the trunk.
  const overlap = f.small ? 0.8 : 0.3
  const shape = [
    at(b.shW - b.armW - overlap),
    b.sh + 2.2,
    at(b.shW - b.armW + 0.8),
    b.sh + 0.6,
    at(b.shW - 1.4),
    b.sh + 0.1,
    at(b.shW - 0.1),
    b.sh + 1.6,
    at(b.shW + 0.3),
    b.sh + 4,
    ...(bare && to > elbow ? [at(f.armAt(elbow)[1]), elbow, at(outer - 0.24 * b.armW), to] : [at(outer), to]),
    at(inner - overlap + (bare && to > elbow ? 0.14 * b.armW : 0)),
    to,
  ]
  const shade = bare ? f.tones.skinSh : dark(colour, 0.3)
  p.band(from, to, () => {
    p.poly(side < 0 ? colour : bare ? light(shade, 0.12) : dark(colour, 0.16), shape)
    p.clipPoly(shape, () => {
      const edge = side < 0 ? 0.9 : 1
      p.poly(shade, [
        at(b.shW - b.armW - 1),
        b.sh + 2,
        at(b.shW - b.armW + edge),
        b.sh + 3.4,
        at(inner + edge),
        to,
        at(inner - 1),
        to,
      ])
    })
  })
}

export function paintShoe(f: Fig, side: Side): void {
  const { p, b, tones } = f
  const w = b.legW
  const out = b.foot
  const shoe = f.onLeg(side, [
    0.6,
    b.ankle - 0.4,
    w - 0.8,
    b.ankle - 0.4,
    w - 0.4 + out * 0.5,
    b.ankle + 2.6,
    w - 0.4 + out,
    FOOT,
    -0.1,
    FOOT,
    0,
    b.ankle + 2.4,
  ])
  p.poly(side < 0 ? tones.shoes : dark(tones.shoes, 0.14), shoe)
  p.clipPoly(shoe, () => {
    f.leg(dark(tones.shoes, 0.45), side, [-1, FOOT - 0.9, w + 3, FOOT - 0.9, w + 3, FOOT + 1, -1, FOOT + 1])
    f.leg(light(tones.shoes, 0.22), side, [1, b.ankle + 1.6, w - 1.6, b.ankle + 1.6, w - 1.8, b.ankle + 2.8, 1, b.ankle + 2.8])
  })
}
