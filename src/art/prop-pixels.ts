// The finish of things: what was painted in flat shapes gets a few hard tones, a side that is lit and one that is not, and a dark edge.
// People are painted that way by hand. Here a pixel's tone comes from its way to the edge of its face, toward the lamp and away from it.
import { rgb } from './colours.ts'
import { inked, OPAQUE } from './pixels.ts'

/** Where the lamp is as a picture sees it: high on its left, straight above or high on its right. */
export type LampSide = -1 | 0 | 1

/** Thin parts are all but opaque: nobody sees it, but a lamp can tell that they have no room for an edge of light. */
export const THIN = 0xfe000000

/** Pixels that are free on each side of a picture, so that its edge has room and each pixel has neighbours. */
export const SPARE = 2

/** Colours of a slope that are nearer than `APART` become one tone; those of flat faces only where nobody could tell them apart. */
const APART = 30
const ALIKE = 6
const MOST_TONES = 48

/** What a shadow leaves of red, green and blue, and how much warm light a lit side gets. */
const SHADED = [0.83, 0.77, 0.84] as const
const LIGHT = rgb('#fff6dc')
const LIT = 0.17
/** Faces that have fewer pixels, or are narrower, keep their one tone. */
const SMALL = 14
const NARROW = 4
/** A face that is so much smaller than the one that it lies on is a mark on it: a window, a rivet. */
const MARK = 0.16
/** A wall is as high at both sides as this share of its height. */
const UPRIGHT = 0.7
/** How much of the ink is in the edge around everything, and in the shaded side of what is thin. */
const EDGE = 0.74
const THIN_EDGE = 0.34

function distance(a: number, b: number): number {
  const [red, green, blue] = [(a & 255) - (b & 255), ((a >> 8) & 255) - ((b >> 8) & 255), ((a >> 16) & 255) - ((b >> 16) & 255)]
  return Math.sqrt(0.9 * red * red + 1.4 * green * green + 0.7 * blue * blue)
}

/** Leaves a few tones of each slope, and none of the colours in which two shapes mix. */
function stepped(pixels: Uint32Array, w: number): void {
  const counts = new Map<number, { all: number; inner: number }>()
  let last = 0
  let count = { all: 0, inner: 0 }
  for (let at = 0; at < pixels.length; at++) {
    const one = pixels[at]!
    if (!one) continue
    if (one !== last) {
      last = one
      count = counts.get(one) ?? { all: 0, inner: 0 }
      counts.set(one, count)
    }
    count.all++
    if (pixels[at - 1] === one && pixels[at + 1] === one && pixels[at - w] === one && pixels[at + w] === one) count.inner++
  }
  const tones: number[] = []
  for (const [one, { inner }] of [...counts].sort((a, b) => b[1].all - a[1].all)) {
    const apart = inner > 2 ? ALIKE : APART
    if (tones.length < MOST_TONES && tones.every((tone) => distance(tone, one) > apart)) tones.push(one)
  }
  if (tones.length === counts.size) return
  const nearest = new Map(tones.map((tone) => [tone, tone]))
  for (const one of counts.keys()) {
    if (nearest.has(one)) continue
    let [best, least] = [one, Infinity]
    for (const tone of tones) {
      const away = distance(tone, one)
      if (away < least) [best, least] = [tone, away]
    }
    nearest.set(one, best)
  }
  let same = 0
  let tone = 0
  for (let at = 0; at < pixels.length; at++) {
    const one = pixels[at]!
    if (!one) continue
    if (one !== same) [same, tone] = [one, nearest.get(one)!]
    pixels[at] = tone
  }
}

/** A colour so many steps into the shadow, or up into the light. */
function toned(pixel: number, steps: number): number {
  const part = (i: 0 | 1 | 2): number => {
    const value = (pixel >> (8 * i)) & 255
    return Math.round(steps < 0 ? value * SHADED[i] ** -steps : value + (LIGHT[i] - value) * LIT * steps) << (8 * i)
  }
  return (OPAQUE | part(0) | part(1) | part(2)) >>> 0
}

interface Face {
  /** Its pixels, with those of the marks on it. */
  size: number
  readonly left: number
  readonly wide: number
  readonly high: number
  /** Its sides are upright. */
  readonly wall: boolean
  /** The number of the face that it is a mark on, or its own. */
  readonly on: number
}

/** Finds the faces, neighbours of one colour, and the number of each pixel's. Nothing is face 0. */
function facesOf(pixels: Uint32Array, w: number): readonly [of: Uint32Array, faces: readonly Face[]] {
  const of = new Uint32Array(pixels.length)
  const stack = new Uint32Array(pixels.length)
  const faces: Face[] = [{ size: 0, left: 0, wide: 0, high: 0, wall: false, on: 0 }]
  const beside = [-1, 1, -w, w]
  for (let from = 0; from < pixels.length; from++) {
    const colour = pixels[from]!
    if (!colour || of[from]) continue
    const face = faces.length
    let [left, right, bottom, size, inside] = [w, 0, 0, 1, true]
    /** How many pixels are furthest to the left, and to the right. */
    let [first, last] = [0, 0]
    of[from] = face
    stack[0] = from
    for (let n = 0; n < size; n++) {
      const at = stack[n]!
      const x = at % w
      if (x < left) [left, first] = [x, 0]
      if (x > right) [right, last] = [x, 0]
      if (x === left) first++
      if (x === right) last++
      if (at > bottom) bottom = at
      for (const step of beside) {
        const next = at + step
        if (!pixels[next]) inside = false
        if (of[next] || pixels[next] !== colour) continue
        of[next] = face
        stack[size++] = next
      }
    }
    const host = faces[of[from - w] ?? 0]!.on
    const mark = inside && size < MARK * faces[host]!.size
    if (mark) faces[host]!.size += size
    const high = Math.floor(bottom / w) - Math.floor(from / w) + 1
    const wall = Math.min(first, last) > UPRIGHT * high
    faces.push({ size, left, wide: right - left + 1, high, wall, on: mark ? host : face })
  }
  return [of, faces]
}

/** How many pixels it is from each to the end of its face, if one goes on by `step`. */
function wayOut(of: Uint32Array, step: number): Uint16Array {
  const way = new Uint16Array(of.length)
  const [first, last, on] = step < 0 ? [0, of.length, 1] : [of.length - 1, -1, -1]
  for (let at = first; at !== last; at += on) if (of[at] && of[at + step] === of[at]) way[at] = way[at + step]! + 1
  return way
}

/** The tone of a round face, `near` pixels from its end toward the lamp and `far` from the other. */
function roundTone(near: number, far: number): number {
  const thick = near + far + 1
  if (near < Math.min(5, 0.12 * thick)) return 2
  if (near < Math.min(14, 0.3 * thick)) return 1
  if (far < Math.min(7, 0.12 * thick)) return -2
  return far < Math.min(22, 0.34 * thick) ? -1 : 0
}

/** Gives each face a lit side and a shaded one. */
function formed(pixels: Uint32Array, w: number, side: LampSide): void {
  const [of, faces] = facesOf(pixels, w)
  const whole = of.map((face) => faces[face]!.on)
  const ways = [of, whole].map((one) => [wayOut(one, side - w), wayOut(one, w - side)] as const)
  let last = 0
  let tones: readonly number[] = []
  for (let at = 0; at < pixels.length; at++) {
    const number = of[at]!
    const { size, left, wide, high, wall, on } = faces[number]!
    if (size < SMALL || wide < NARROW || high < NARROW) continue
    if (number !== last) {
      last = number
      tones = [-2, -1, 0, 1, 2].map((steps) => (steps ? toned(pixels[at]!, steps) : pixels[at]!))
    }
    const [toLamp, away] = ways[on === number ? 1 : 0]!
    const [near, far] = [toLamp[at]!, away[at]!]
    let tone = 0
    if (wall) {
      // A wall turns away from the lamp as a whole, and only its edges catch more or less.
      const along = side * ((2 * ((at % w) - left) + 1) / wide - 1)
      tone = near ? (far && along > -0.62 ? 0 : -1) : 1
    } else tone = roundTone(near, far)
    pixels[at] = tones[tone + 2]!
  }
}

/** Tells where something is at least three pixels thick. */
function thickParts(pixels: Uint32Array, w: number): Uint8Array {
  const { length } = pixels
  const rows = new Uint8Array(length)
  const blocks = new Uint8Array(length)
  const wide = new Uint8Array(length)
  const thick = new Uint8Array(length)
  for (let at = 1; at < length - 1; at++) if (pixels[at - 1] && pixels[at] && pixels[at + 1]) rows[at] = 1
  for (let at = w; at < length - w; at++) blocks[at] = rows[at - w]! & rows[at]! & rows[at + w]!
  for (let at = 1; at < length - 1; at++) wide[at] = blocks[at - 1]! | blocks[at]! | blocks[at + 1]!
  for (let at = w; at < length - w; at++) thick[at] = wide[at - w]! | wide[at]! | wide[at + w]!
  return thick
}

/** Draws a dark edge around all that has the room for one. A stem or a rope would grow fat: it is only darker on its shaded side. */
function edged(pixels: Uint32Array, w: number, side: LampSide): void {
  const before = pixels.slice()
  const thick = thickParts(before, w)
  for (let at = w; at < pixels.length - w; at++) {
    const own = before[at]!
    if (!own) {
      const beside = [at + w, at - w, at + 1, at - 1].find((one) => thick[one])
      if (beside !== undefined) pixels[at] = inked(before[beside]!, EDGE)
    } else if (!thick[at]) {
      const shaded = (!before[at + w] && before[at - w]) || (side && !before[at - side] && before[at + side])
      pixels[at] = ((shaded ? inked(own, THIN_EDGE) : own) & 0xffffff) | THIN
    }
  }
}

/** Finishes the pixels of a picture `w` wide, whose lamp is on a side. */
export function finishProp(pixels: Uint32Array, w: number, side: LampSide): void {
  stepped(pixels, w)
  formed(pixels, w, side)
  edged(pixels, w, side)
}
