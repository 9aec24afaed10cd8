// Hair in three layers: behind the body, the cap on the head, and the fringe with the locks beside the face.
import { dark, light, mix } from '../../colours.ts'
import { inset } from '../../outline.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Colour, Look } from '../look.ts'
import { accOf, type PaletteTones } from '../palette.ts'
import { both, line, mirror, moved } from '../shapes.ts'
import { faceOf } from './face-shape.ts'
import { BACKS, bangShapes, hug, SHORT_BACK, SIDE_TAIL, SIDE_TAIL_SHADE, STREAKS, sideShapes } from './hair-shapes.ts'

const fill = (p: Pen, colour: Colour, shapes: readonly Points[]): void => {
  for (const shape of shapes) p.poly(colour, shape)
}

/** The line below which the hair has the colour of its tips. */
const tipsLine = (look: Look): number => look.tipsAt ?? (look.tipsFade ? 44 : 40)

// ---- Behind the body

export function bustBackHair(p: Pen, tones: PaletteTones, look: Look): void {
  // The veil goes down first and so lies behind the back hair. accOf can give plain true instead
  // of a colour, and then a pale default is used.
  const veil = accOf(look, 'veil')
  if (veil) paintVeil(p, veil === true ? '#f4f0f4' : veil)

  const { hairSh, tips } = tones
  // A missing or unknown back style falls back to SHORT_BACK.
  const shapes = BACKS[look.back ?? ''] ?? SHORT_BACK
  fill(p, hairSh, shapes)
  if (look.back === 'braids') paintBraids(p, tones)
  if (tips) {
    const end = dark(tips, 0.18)
    // The same shapes are filled again in the tip colour, limited to the part below the line, so
    // the outline stays the same. With tipsFade and no tipsAt the line is 44, and a half-mixed
    // band from 38 to 44 softens the change.
    const from = tipsLine(look)
    if (look.tipsFade) p.band(from - 6, from, () => fill(p, mix(hairSh, end, 0.5), shapes))
    p.clip(from, () => fill(p, end, shapes))
    // The tip colour has just covered the lower braids, so they are painted once more below the
    // line.
    if (look.back === 'braids') p.clip(from, () => paintBraids(p, tones))
  }
  // The side tail is drawn after the tips and therefore keeps the plain hair tones along its whole
  // length.
  if (look.back === 'side') {
    const turned = (shape: Points): Points => (look.sideR ? mirror(shape) : shape)
    p.poly(tones.hair, turned(SIDE_TAIL))
    p.poly(hairSh, turned(SIDE_TAIL_SHADE))
  }
}

function paintBraids(p: Pen, { hairSh, tips }: PaletteTones): void {
  for (const side of [-1, 1]) {
    // Positions are given for the viewer's left and reflected about x 32: 10 stays 10 for side −1
    // and becomes 54 for side 1.
    const at = (x: number): number => 32 + side * (32 - x)
    for (let i = 0; i < 4; i++) {
      // The four links step down by 6.4 and outward by 1.6, from (10, 40) to (5.2, 59.2) on the
      // left. Only the lower two take a touch of the tip colour, and the ties alternate between
      // red and dark hair.
      const x = at(10 - 1.6 * i)
      const y = 40 + 6.4 * i
      p.ell(hairSh, x, y, 4.4, 3.6)
      if (tips && i > 1) p.ell(mix(hairSh, tips, 0.4), x, y, 2.6, 2)
      p.rect(i % 2 ? '#c42a38' : dark(hairSh, 0.25), x - 3, y + 2.8, 6, 1)
    }
  }
}

const VEIL: Points = [9, 64, 9, 40, 11, 24, 15, 13, 22, 6.4, 32, 4, 42, 6.4, 49, 13, 53, 24, 55, 40, 55, 64]

function paintVeil(p: Pen, colour: Colour): void {
  // The darker full shape remains visible as a border where the inset copy, 2 units smaller, does
  // not reach.
  p.poly(dark(colour, 0.08), VEIL)
  p.poly(colour, inset(VEIL, 2))
  const dot = dark(colour, 0.14)
  for (let y = 30; y < 64; y += 4) {
    // From y 40 down the dots move one unit outward. The right column mirrors the left one with
    // the dot's own width taken off: 64 − 11 − 0.8 = 52.2.
    p.snap(dot, y < 40 ? 11 : 10, y, 0.8, 0.8)
    p.snap(dot, y < 40 ? 52.2 : 53.2, y, 0.8, 0.8)
  }
}

// ---- The cap

export function hairCap(p: Pen, tones: PaletteTones, look: Look): void {
  const { hair, hairSh, hairHi } = tones
  // The round cap is the base for everything below. Crown shapes in the same colour merge with it,
  // and the shadow and highlights come last so that they lie over both.
  p.ell(hair, 32, 24.5, 15.4, 14.8)
  crownExtras(p, tones, look)
  if (look.back === 'hightail') {
    for (let i = 0; i < 7; i++) {
      // Seven beads form a shallow arc: the ends lie at y 11.6 and the middle one, where the sine
      // is 1, at 10. Odd ones are darker, which makes the row read as a plait.
      p.ell(i % 2 ? hairSh : mix(hair, hairSh, 0.25), 25.4 + 2.2 * i, 11.6 - 1.6 * Math.sin((i / 6) * Math.PI), 1.5, 1.3)
    }
  }
  if (look.ahoge === 'curl') {
    p.poly(
      hair,
      [30.4, 10.6, 30, 6.6, 31.2, 3.2, 34, 1.6, 36.8, 2.4, 37.4, 4.6, 35.4, 4.6, 34.2, 3.9, 32.4, 4.2, 32, 6.4, 33.8, 10.4],
    )
  } else if (look.ahoge) {
    p.poly(hair, [31, 11, 31.2, 6, 35, 0.8, 34, 5.6, 34.2, 10.5])
  }
  p.poly(hairSh, [39, 10.5, 45.5, 15, 47.2, 23, 43, 18.5])
  // Spikes get three separate glints, because the smooth band used for the other crowns would run
  // across them.
  if (look.crown === 'spiky') {
    p.poly(hairHi, [22.4, 14.4, 25.6, 9.4, 25.8, 13.6])
    p.poly(hairHi, [28, 12.4, 31, 6.4, 31.6, 12])
    p.poly(hairHi, [34.6, 12, 38.4, 8.2, 37.4, 12.8])
  } else {
    p.poly(hairHi, [22, 15.3, 26.8, 12.3, 32, 11.5, 37.2, 12.3, 42, 15.3, 37.2, 13.9, 32, 13.1, 26.8, 13.9])
  }
}

function crownExtras(p: Pen, { hair, hairSh }: PaletteTones, { crown }: Look): void {
  switch (crown) {
    case 'messy':
      p.poly(hair, [25.6, 12, 25.6, 7.4, 30.4, 10.4])
      p.poly(hair, [29.6, 11, 31.6, 5.6, 35.4, 10.4])
      p.poly(hair, [34.4, 11, 39.8, 7, 40.6, 12.4])
      break
    case 'spiky': {
      const spikes: readonly Points[] = [
        [18.6, 24, 11, 17.6, 21, 15],
        [24.6, 12.6, 25.4, 2.4, 33.4, 9.8],
        [30, 11, 35.6, 0.8, 40.4, 12],
        [37, 12, 48.4, 4.6, 45.8, 18.6],
        [44.6, 15.6, 54, 14.6, 46.6, 24.6],
      ]
      fill(p, hair, spikes)
      // Each spike must list root, tip and end in that order. The shadow is a sliver from tip to
      // end and 26 % back along the base: for the first spike, with root (18.6, 24) and end (21,
      // 15), the third corner is about (20.4, 17.3).
      for (const [rootX, rootY, tipX, tipY, endX, endY] of spikes) {
        p.poly(hairSh, [tipX!, tipY!, endX!, endY!, endX! - (endX! - rootX!) * 0.26, endY! - (endY! - rootY!) * 0.26])
      }
      break
    }
    case 'wavy':
      p.ell(hair, 18.5, 21, 4.2, 6.5, 0.3)
      p.ell(hair, 45.5, 21, 4.2, 6.5, -0.3)
      break
    case 'neat':
      // This ellipse lifts the top of the head only slightly, from 9.7 to 8.9, and adds no loose
      // strands.
      p.ell(hair, 32, 21.5, 15.6, 12.6)
      break
    case 'wind': {
      p.ell(hair, 33, 15.6, 14.4, 8, 0.12)
      const locks: readonly Points[] = [
        [40, 9, 50.4, 6.6, 45.6, 15],
        [44, 13, 55.6, 14.4, 47, 21],
        [45.6, 19, 53.4, 24.4, 46.8, 27],
        [23, 10, 15.6, 5.8, 19, 15.6],
        [19, 14, 10.6, 14.4, 17.2, 21.6],
        [17.4, 20, 12.2, 25.6, 17.4, 27],
      ]
      fill(p, hair, locks)
      // Each shadow shares the tip and one base corner with a lock above, so a lock that is moved
      // needs its shadow moved too.
      p.poly(hairSh, [50.4, 6.6, 45.6, 15, 43.6, 13.4])
      p.poly(hairSh, [55.6, 14.4, 47, 21, 46, 18.6])
      p.poly(hairSh, [10.6, 14.4, 17.2, 21.6, 18, 19.4])
      break
    }
    case 'swept':
      p.ell(hair, 33, 16, 13.6, 7.6, 0.1)
      p.poly(hair, [42, 11, 51.4, 13.4, 46.6, 19.6])
      p.poly(hair, [45, 17, 50.6, 22.6, 46.8, 26])
      p.poly(hair, [22, 11.6, 14.8, 14.8, 18.4, 19.4])
      break
    case 'wild':
      both([18.4, 17.4, 12.4, 18.4, 16.6, 24.4], (spike) => p.poly(hair, spike))
      both([17.6, 23, 12.8, 29.6, 17.6, 29.2], (spike) => p.poly(hair, spike))
      p.poly(hair, [25, 12, 27.2, 6.4, 29.4, 9.2, 33, 7.6, 33.4, 11])
      break
    case 'shag':
      for (const tuft of [
        [22.6, 13, 18, 9.6, 26.4, 10.4],
        [18.8, 17.6, 13.8, 15.2, 21.4, 13.2],
        [17.2, 23.4, 12.8, 23.4, 18.6, 17.6],
      ]) {
        both(tuft, (shape) => p.poly(hair, shape))
      }
  }
}

// ---- Over the face

export function paintHeadHair(p: Pen, tones: PaletteTones, look: Look): void {
  const { hair, hairSh, tips } = tones
  // Mirroring comes before hug, so the fitting is applied to the fringe on the side where it will
  // really lie.
  const fringe = bangShapes(look).map((shape) => hug(look.bangsR ? mirror(shape) : shape))
  if (fringe.length) {
    // The fringe's shadow is its own shape moved by 0.5 and 1.3. The clip keeps it on the face,
    // and the fringe painted next hides all but the lower rim.
    p.clipPoly(faceOf(look), () => {
      for (const shape of fringe) p.poly(tones.skinSh, moved(shape, 0.5, 1.3))
    })
  }
  fill(p, hair, fringe)
  fringeStrands(p, tones, look)

  const locks = sideShapes(look).map(hug)
  fill(p, hair, locks)
  if (tones.streak) {
    // A side parting takes the thin streak regardless of the other settings. Otherwise streakShape
    // goes before streakSide, then 'l', and a name without an entry in STREAKS also ends at 'l'.
    const place = look.bangs === 'sidepart' ? 'thin' : look.streakShape || look.streakSide || 'l'
    p.poly(tones.streak, hug(STREAKS[place] ?? STREAKS.l!))
  }
  // Only the side locks are tinted here; the fringe keeps the hair colour. The strand lines come
  // afterwards, since the tint would cover them.
  if (tips && locks.length) {
    const from = tipsLine(look)
    if (look.tipsFade) p.band(from - 6, from, () => fill(p, mix(hair, tips, 0.5), locks))
    p.clip(from, () => fill(p, tips, locks))
  }
  sideStrands(p, tones, look)
  if (look.gloss) {
    p.poly(light(hair, 0.42), [21.4, 17.6, 24, 14.6, 27.4, 13, 27, 15.2, 24.2, 17])
    p.poly(light(hair, 0.42), [29, 12.6, 33.6, 12.4, 33.2, 14.6, 29.4, 14.8])
    p.poly(light(hair, 0.3), [36, 13, 39.4, 14.2, 42, 17, 38.8, 15.8])
  }
  // The lines for layer and flick go on after the gloss, those for wave and feather before it.
  lateStrands(p, tones, look)

  if (accOf(look, 'sidebraid')) {
    // The links run from (45.6, 24) to (47.4, 44.4). Steps of 3.4 are smaller than a link's height
    // of 3.8, so there are no gaps between them.
    plait(p, tones, mix(hair, hairSh, 0.25), (i) => [45.6 + 0.3 * i, 24 + 3.4 * i], 2.1, 1.9)
  }
  if (accOf(look, 'braid')) {
    // Any braidSide other than 'r' puts the braid at the viewer's left, starting at x 17.6. It
    // drifts outward by a quarter unit per link.
    const side = look.braidSide === 'r' ? 1 : -1
    plait(p, tones, hair, (i) => [32 + side * (14.4 + 0.25 * i), 30 + 3.6 * i], 2.5, 2.2)
  }
}

/** Seven links, each laid over the one above it. */
export function plait(
  p: Pen,
  { hairSh }: PaletteTones,
  colour: Colour,
  at: (link: number) => [x: number, y: number],
  rx: number,
  ry: number,
): void {
  for (let i = 0; i < 7; i++) {
    const [x, y] = at(i)
    // Alternating tones keep the links apart. A caller should step down by less than twice ry, or
    // the plait falls into separate beads.
    p.ell(i % 2 ? hairSh : colour, x, y, rx, ry)
  }
}

/** Lines between the strands of a fringe: x and y of the upper and of the lower end. */
const STRANDS: Readonly<
  Record<string, { share: number; lines: readonly Points[]; light?: readonly [share: number, line: Points] }>
> = {
  swoop: {
    share: 0.42,
    lines: [
      [22.4, 18, 21.4, 27.4],
      [26.6, 17, 25.4, 26.4],
      [31, 17, 31.2, 30],
      [37, 17, 38.2, 25.6],
      [42, 18, 43, 26.6],
    ],
    light: [0.2, [33.6, 16.4, 33.4, 26]],
  },
  hide: {
    share: 0.4,
    lines: [
      [25, 17, 23.6, 32],
      [30.4, 17, 29.4, 32],
      [36.4, 17, 35, 24],
      [42, 18, 42.6, 25.4],
    ],
    light: [0.3, [21.4, 18, 20.6, 28]],
  },
  sidepart: {
    share: 0.5,
    lines: [
      [30, 15, 34.4, 23],
      [34.6, 15, 39.4, 25.4],
      [39.4, 15.4, 43.8, 27.6],
      [22.4, 17, 20.4, 24],
    ],
  },
  sweep: {
    share: 0.5,
    lines: [
      [20.6, 18.4, 19.4, 26],
      [24.6, 18.4, 23.4, 25.4],
      [29, 18.4, 28, 25],
      [33.6, 18.4, 34, 25],
      [38, 18.4, 38.4, 25.2],
      [42.6, 18.4, 43.2, 26.6],
    ],
  },
}

function fringeStrands(p: Pen, { hair, hairSh }: PaletteTones, look: Look): void {
  const turned = (points: Points): Points => (look.bangsR ? mirror(points) : points)
  if (look.bangs === 'wisp') {
    const shapes = bangShapes(look)
    // The darker strands are whole shapes from bangShapes, which must return at least seven for
    // this fringe. Odd positions in the list are y values; those beyond 18 rise by 0.6, so 25
    // becomes 24.4 and a rim of the base colour stays visible at the tips.
    for (const i of [2, 4, 6]) {
      const strand = turned(shapes[i]!).map((value, at) => (at % 2 && value > 18 ? value - 0.6 : value))
      p.poly(mix(hair, hairSh, 0.32), strand)
    }
    return
  }
  const strands = STRANDS[look.bangs ?? '']
  if (!strands) return
  // Strands are mirrored under the same condition as the fringe, which keeps them on its locks.
  for (const strand of strands.lines) taper(p, mix(hair, hairSh, strands.share), turned(strand))
  if (strands.light) taper(p, light(hair, strands.light[0]), turned(strands.light[1]))
  if (look.bangs === 'sidepart') p.poly(hairSh, turned([25, 11.6, 26.2, 11.6, 26.6, 19.4, 25.6, 19.4]))
}

/** A strand line, broad above and fine below. */
function taper(p: Pen, colour: Colour, [x0, y0, x1, y1]: Points): void {
  // These are half widths, and p.u is the number of pixels in a design unit. At p.u 1 the line is
  // 1.2 pixels wide above and 1.1 below, so it does not vanish; at p.u 4 the lower limits apply
  // and it narrows from 1 unit to 0.5.
  const from = Math.max(0.5, 0.6 / p.u)
  const to = Math.max(0.25, 0.55 / p.u)
  p.poly(colour, [x0! - from, y0!, x0! + from, y0!, x1! + to, y1!, x1! - to, y1!])
}

function onLocks(p: Pen, colour: Colour, points: Points, w: number): void {
  // The width never falls below 1.15 pixels: 0.9 grows to 1.15 at p.u 1 and stays 0.9 at p.u 2.
  both(points, (strand) => line(p, colour, strand, Math.max(w, 1.15 / p.u)))
}

function sideStrands(p: Pen, { hair, hairSh }: PaletteTones, { sides }: Look): void {
  if (sides === 'wave') {
    const shade = mix(hair, hairSh, 0.45)
    onLocks(p, shade, [18.6, 27, 17.4, 36, 18.4, 43, 16.6, 52], 0.9)
    onLocks(p, shade, [20.4, 34, 18.8, 41, 19.6, 48], 0.8)
    onLocks(p, light(hair, 0.22), [20.4, 22.6, 19.6, 31], 0.9)
  } else if (sides === 'feather') {
    const shade = mix(hair, hairSh, 0.42)
    onLocks(p, shade, [18.6, 27, 17.4, 36, 15.6, 42], 0.9)
    onLocks(p, shade, [20, 30, 19.2, 38, 17.8, 45], 0.8)
  }
}

function lateStrands(p: Pen, { hair, hairSh, tips }: PaletteTones, look: Look): void {
  if (look.sides === 'layer') {
    const shade = mix(hair, hairSh, 0.4)
    onLocks(p, shade, [18.4, 26, 17, 37, 15.4, 46], 0.9)
    onLocks(p, shade, [20, 31, 19, 43, 17.8, 53], 0.8)
    onLocks(p, light(hair, 0.18), [20.4, 22.6, 19.4, 32], 0.9)
  } else if (look.sides === 'flick') {
    const strands = (shade: Colour): void => {
      onLocks(p, shade, [18, 26, 16.6, 38, 14, 48], 0.9)
      onLocks(p, shade, [20, 31, 18.8, 43, 15.6, 50.4], 0.8)
    }
    // The same lines are drawn in two parts that meet at y 40, so the lower part can follow the
    // tip colour. Without tips both parts mix the same tones and the line runs on unchanged.
    p.band(0, 40, () => strands(mix(hair, hairSh, 0.4)))
    p.clip(40, () => strands(mix(tips ?? hair, hairSh, 0.4)))
  }
}
