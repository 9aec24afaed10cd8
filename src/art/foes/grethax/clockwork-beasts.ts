// Brass beasts: the lion on its ball, and the fish with a pearl for a belly.
import { circle, curve } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { groups, InkedPen, spiral } from './inked-pen.ts'

const LION = { brass: '#a89068', light: '#c8b080', shade: '#7e6648', groove: '#4e3a2c' }
/**
 * Settings for spiral(), which takes the centre and size separately. A smaller turn comes with
 * fewer steps, about three or more for each unit of turn; raise them together to keep a curve
 * smooth.
 */
const SWIRL = { steps: 30, turn: 8.4, shrink: 38, start: 3.2, squash: 0.85 }
const CURL = { steps: 14, turn: 4.6, shrink: 18, start: 3.6, squash: 0.85 }
const FOLD = { steps: 20, turn: 6.6, shrink: 26, start: 3.4, squash: 0.8 }

function brassBall(d: InkedPen, glow: string): void {
  const { p } = d
  const { brass, light, shade, groove } = LION
  // The same outline serves for the painted ball and for the clip below, so the shading follows if
  // the ball is moved or resized. It spans x 25.2 to 75.2 and y 48.2 to 95.8.
  const ball = circle(50.2, 72, 25, 23.8, 40)
  d.mass(brass, ball)
  // The shapes inside run past the ball on purpose: the lowest ellipse reaches y 102 and the slot
  // y 97. Without the clip they would spill over the edge.
  p.clipPoly(ball, () => {
    p.ell(groove, 44, 88, 24, 14)
    p.ell(shade, 46, 82, 26, 16)
    p.ell(brass, 52, 70, 24, 17)
    p.ell(light, 51, 58, 18, 8)
    p.ell('#e2c886', 51, 66, 11, 8)
    p.ell('#f6dc90', 50, 67, 6.6, 5)
    p.ell('#fff4c8', 49, 67, 3.4, 2.6)
    curve(p, groove, spiral(36, 67, 5.6, SWIRL), 1.3, 0.9)
    // The negative turn winds this spiral the other way, as a counterpart to the one on the left.
    // The spread makes a new object, so SWIRL stays unchanged for the next call.
    curve(p, groove, spiral(61, 67, 5.4, { ...SWIRL, turn: -SWIRL.turn }), 1.3, 0.9)
    d.arc(groove, [29, 74, 50, 70, 72, 74], 1.1)
    d.arc(groove, [25, 77, 50, 82, 75, 77], 1.4)
    d.arc(groove, [27, 83, 38, 85, 48, 90], 1.2, 1)
    d.arc(groove, [74, 83, 62, 85, 53, 90], 1.2, 1)
    d.arc(groove, [31, 89, 40, 89, 47, 94], 0.6, 0.5)
    d.arc(groove, [69, 89, 60, 89, 53, 94], 0.6, 0.5)
    p.rect(groove, 48.4, 86, 3.8, 11)
    p.ell('#5a0a06', 50, 86.4, 4, 1.4)
    // The glow is flatter than the dark ellipse and 0.8 higher, so a dark lip stays visible
    // beneath it, from about y 86.5 to 87.8.
    p.ell(glow, 50, 85.6, 4, 0.9)
  })
}

/**
 * The ball is painted between the body and the paws, so it hides the body's lower edge while the
 * paws rest on it. The mane, the face and the curls on top follow, each over the last.
 */
export const geskomom: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#10141a')
  const { brass, light, shade, groove } = LION
  const [teal, tealLight, tealShade, body, orange, accent, white] = [
    '#48b0b0',
    '#76d4cc',
    '#2a7474',
    '#16484c',
    '#fca010',
    '#f0b030',
    '#ecdcdc',
  ]
  // The frame changes nothing but this colour, which lights the ball's opening, the jewel by the
  // cheek and the iris. The lion itself does not move.
  const glow = frame ? '#fff0a0' : '#fcd818'
  const claws = (list: number[]): void => d.thorns('#5c5070', '#7e7294', list, 0.8, 0.6)
  // Centre and radius of each curl. The brass is 0.7 smaller than the shade and shifted up and
  // left: with r 3.2 that leaves 0.4 of shade on the left but 1.0 on the right. Keep r above 1,
  // because the spiral gets r - 1 as its size.
  const curls = (list: number[]): void => {
    for (const [x, y, r] of groups(list, 3)) {
      p.ell(shade, x, y, r, 0.9 * r)
      p.ell(brass, x - 0.3, y - 0.3, r - 0.7, 0.9 * r - 0.7)
      curve(p, groove, spiral(x, y, r - 1, CURL), 0.9, 0.5)
      p.ell(light, x - 0.45 * r, y - 0.45 * r, 0.3 * r, 0.22 * r)
    }
  }
  d.mass(teal, [67, 42, 71, 40, 75, 44, 74.6, 50, 71, 53, 67, 49], [tealShade, [66, 48, 76, 48, 76, 54, 66, 54]])
  d.line(tealLight, [69, 42, 73, 44], 0.6)
  d.mass(body, [39, 38, 50, 36, 62, 38, 65, 44, 65, 51, 41, 51])
  d.mass(brass, [51, 38, 58, 37, 60, 42, 57, 47, 52, 45], [light, [51, 37, 59, 37, 59, 40, 51, 40.6]])
  brassBall(d, glow)
  // Paws
  d.mass(teal, [70, 55, 74, 55, 75, 59, 71, 63, 66, 64, 65, 61.4])
  d.line(tealLight, [73, 57, 69, 61], 0.6)
  claws([65, 63, 57, 61, 1, 65, 64, 58, 65, 1, 66, 65, 60, 67, 0.9])
  d.mass(
    teal,
    [36, 38, 41, 39, 41, 46, 40, 51, 35.6, 51, 35, 44],
    [tealLight, [35, 38, 39, 38, 38, 44, 35, 44]],
    [tealShade, [35, 47, 41, 45, 41, 51, 35, 51]],
  )
  claws([36, 51, 30, 55, 1.1, 37, 51, 31, 59, 1.1, 38, 52, 34, 60, 1.1, 40, 52, 38, 60, 1])
  d.mass(teal, [57, 49, 62, 50, 62, 55, 55, 62, 50, 62, 51, 58], [tealLight, [57, 49, 60, 49.6, 55, 56, 52, 56]])
  d.line(tealShade, [61, 54, 55, 61], 0.9)
  claws([49, 65, 40, 68, 1.1, 49, 66, 42, 72, 1.1, 50, 66, 45, 73, 1.1, 51, 66, 49, 73, 1])
  d.disc(brass, 50, 64, 2.6, 2.6, 0.7)
  p.ell(teal, 50, 64, 1.8, 1.8)
  p.ell(light, 50, 64, 1.1, 1.1)
  // Mane and head
  d.mass(
    brass,
    [57, 11, 63, 9, 67, 14, 69, 24, 68.6, 35, 66, 41, 61, 42, 57, 37, 56, 24],
    [shade, [56, 36, 69, 36, 69, 43, 56, 43]],
  )
  // The curls overlap in list order, and the last two lie nearest the face. They must come before
  // the face, which covers their left edges at about x 57 to 58.
  curls([63, 14, 3.2, 65, 20, 3.4, 65, 26, 3.6, 65, 33, 3.4, 63, 39, 3, 60, 24, 2.8, 60, 31, 2.8])
  d.mass(
    '#3aa0a0',
    [38, 14, 46, 13, 54, 14, 57.4, 18, 58, 24, 57, 32, 53, 37, 45, 38, 38, 37, 34, 32, 33, 24, 34.6, 18],
    [tealLight, [38, 16, 44, 14, 50, 15, 48, 19, 39, 19]],
    [tealShade, [33, 27, 40, 32, 50, 33, 56, 30, 56, 38, 33, 38]],
  )
  d.mass(brass, [33, 19, 36, 18, 37, 24, 37, 31, 34, 31, 32, 25])
  curls([35, 21, 1.8])
  p.poly(orange, [36, 25, 37.2, 27.4, 36, 30, 34.6, 27.4])
  p.poly(glow, [35.8, 26, 36.4, 27.4, 35.8, 29, 35.2, 27.4])
  p.poly(body, [35, 17, 39, 13, 47, 12, 55, 13.4, 57, 18, 52, 15.6, 46, 14.6, 40, 15.4])
  d.mass(
    brass,
    [39, 25, 42, 21, 48, 20, 54, 20.4, 57, 24, 55, 26.4, 49, 25, 43, 27],
    [light, [39, 25, 42, 21, 48, 20, 47, 22, 42, 23.6]],
  )
  d.arc(groove, [43, 25, 45, 22, 48, 24], 0.9, 0.6)
  d.arc(groove, [50, 24, 53, 21, 56, 24], 0.9, 0.6)
  // Eye and mouth
  d.disc(white, 48, 29, 4.6, 3.2, 0.7)
  // The shadow goes between two whites. The upper white ends at y 30.4 and the shadow at 31.8, so
  // a thin shaded band remains along the lower lid.
  p.ell('#b8a0a8', 49, 30, 3.4, 1.8)
  p.ell(white, 49, 28, 3.6, 2.4)
  d.disc(orange, 47, 29, 2.5, 2.5, 0.5)
  p.ell(glow, 46.4, 28.4, 1.3, 1.3)
  p.ell('#fffbe0', 46, 28, 0.5, 0.5)
  d.line(d.ink, [43, 26, 53, 26], 0.7)
  for (const mark of [
    [52, 25, 54, 24, 55, 26, 53.4, 27],
    [44, 16, 45, 14, 46, 16],
    [36, 30, 38, 30.6, 37, 32],
  ])
    p.poly(accent, mark)
  p.poly(d.ink, [38, 33, 46, 33.2, 54, 33, 52, 35.4, 46, 36.2, 40, 35.6])
  // The upper teeth hang from y 33 at x 41 and 48; the lower ones rise from near y 36 at x 45 and
  // 51. The offset lets the rows interlock inside the dark mouth.
  for (const x of [41, 48]) p.poly(light, [x - 0.9, 33, x + 0.9, 33, x, 34.8])
  for (const [x, y] of [
    [45, 36],
    [51, 35.4],
  ])
    p.poly(light, [x - 0.8, y, x + 0.8, y, x, y - 1.6])
  d.mass(
    '#8a7050',
    [33, 11, 38, 13, 42, 16, 40, 19, 36, 16.4],
    [light, [33, 11, 42, 15.4, 41, 16.4, 35, 13]],
    [groove, [35, 15.6, 41, 17.6, 40, 19, 36, 18]],
  )
  d.mass(
    brass,
    [34, 10, 38, 6, 44, 3, 53, 3, 59, 4.6, 62, 9, 59, 13, 50, 14, 40, 13.4],
    [shade, [34, 11.6, 62, 11, 62, 14, 34, 14]],
  )
  curls([39, 10, 3.2, 45, 6, 3.8, 52, 6, 3.8, 58, 8, 3.4, 48, 11, 2.8, 54, 11, 2.6])
}

/**
 * Goes from back to front: fins, body and tail, pearl, head. The frame shifts single points at the
 * fin and tail ends while the roots stay fixed, so the fins bend instead of sliding off the body.
 * It also brightens the core of the pearl.
 */
export const dragonfish: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#081416')
  const [fin, rib, yellow, yellowLight, ochre, mustard] = ['#0e3a40', '#22605e', '#f8d820', '#fff27a', '#9a7c08', '#c8a028']
  const [brass, light, shade, white] = ['#b0a07c', '#d4c6a0', '#6c6048', '#f4f0e4']
  const fold = (x: number, y: number, r: number): void => curve(p, '#3e3626', spiral(x, y, r, FOLD), 1.3, 0.8)
  // Fins
  const edge = [
    82 + 0.8 * frame,
    13 - 0.4 * frame,
    81,
    18,
    79,
    22,
    77,
    26,
    76,
    29,
    73,
    31,
    72,
    34,
    69,
    36,
    70,
    39,
    71,
    43,
    68,
    44.6,
    66,
    47,
    64,
    47.4,
  ]
  // The trailing edge is used twice, in the fin's outline and in its yellow border, so both follow
  // the moving tip together. With frame 1 that tip goes from 82, 13 to 82.8, 12.6.
  d.mass(
    fin,
    [
      55,
      53,
      55.6,
      49,
      56,
      46,
      56.6,
      39,
      58,
      33,
      60,
      27.6,
      63,
      23,
      67,
      20.6,
      71,
      19,
      76,
      17,
      79,
      15.4,
      ...edge,
      62,
      50,
      60,
      51,
      58,
      53,
    ],
    [yellow, [...edge, 64, 45, 68, 41.6, 66.4, 35, 71, 29, 75, 23, 79, 16]],
    [yellowLight, [81, 16, 79, 22, 75, 28, 76, 24]],
  )
  d.arc(rib, [57, 51, 60, 34, 71, 22], 1.6, 0.9)
  d.arc(yellow, [59, 50, 62, 36, 76, 20], 0.8, 0.6)
  d.mass(
    fin,
    [42 - 0.5 * frame, 6, 45, 13, 47.4, 24, 48, 36, 47.4, 48, 44, 48, 42.6, 38, 39, 31, 40, 20, 41.4, 13],
    [yellow, [41, 11, 42.6, 12, 41.6, 22, 41, 29, 43, 32, 39, 32, 39, 20]],
    [yellow, [43, 36, 45, 37, 45.4, 48, 43, 48]],
  )
  d.arc(rib, [43, 12, 45, 24, 46, 40], 1.2, 0.8)
  d.arc(mustard, [43, 35, 45, 36, 45, 41], 0.8, 0.5)
  d.mass(fin, [33, 36, 36.4, 41, 38, 48, 37, 54, 34, 53, 32, 45])
  d.arc(rib, [34, 38, 35, 44, 35, 50], 1, 0.6)
  d.mass(
    ochre,
    [12, 36 - 0.3 * frame, 14.4, 41, 15, 46, 17, 52, 13.6, 49, 11, 43],
    [mustard, [12.4, 39, 13.6, 43, 15, 50, 12.4, 44]],
  )
  d.mass(
    ochre,
    [60, 56, 67, 53, 76, 51, 83, 52, 89 + 0.8 * frame, 54, 82, 56, 74, 59, 66, 61, 61, 60],
    [mustard, [62, 57, 70, 54, 80, 53, 86, 54, 75, 57, 65, 59.4]],
  )
  d.arc(yellowLight, [66, 56, 74, 53, 84, 53], 0.7, 0.4)
  d.arc(yellow, [63, 59, 72, 58, 80, 56], 0.8, 0.5)
  fold(63, 58, 1.6)
  // Body and tail
  d.mass('#0a2426', [44, 52, 46, 47, 52, 45, 58, 48, 60, 55, 46, 55])
  d.mass(
    brass,
    [41, 60, 44, 54, 52, 52, 60, 54, 63, 59, 61, 65, 53, 69, 45, 68],
    [shade, [41, 64, 52, 66, 63, 61, 63, 70, 41, 70]],
    [light, [44, 54, 52, 52.6, 60, 54.6, 58, 57, 51, 55.4, 44, 58]],
  )
  // These scrolls lie on the brass body and have to follow it; the two yellow curves then run
  // along its lower and upper edges.
  fold(49, 60, 3.2)
  fold(57, 58, 3)
  d.arc(yellow, [44, 65, 52, 70, 61, 62], 1, 0.7)
  d.arc(yellow, [46, 55, 53, 53, 60, 56], 0.8, 0.5)
  d.mass('#1e5a5c', [44, 84, 50, 83, 56, 85, 62 + 0.4 * frame, 90, 55, 91, 48, 90])
  d.arc(yellow, [47, 87, 52, 84, 56, 88], 1.2, 0.8)
  d.arc(yellow, [52, 90, 56, 89, 60, 89], 0.9, 0.5)
  p.ell(yellowLight, 49, 87, 1, 0.8)
  d.thin(fin, [30, 88, 34, 88, 36, 93, 34, 97, 31, 93], 0.6)
  d.line(rib, [31, 88, 33, 95], 0.7)
  d.disc(mustard, 32, 86, 2, 1.5)
  p.ell(yellowLight, 31, 86, 0.8, 0.6)
  // The pearl
  d.disc(brass, 36, 74, 11.6, 12.4, 0.8)
  // The shade is set 1 to the right and 1.4 down from the rim, and the next brass ellipse moves
  // back up and left. What stays visible is a dark edge at the lower right.
  p.ell(shade, 37, 75.4, 10.4, 11)
  p.ell(brass, 36, 73, 10, 10.6)
  // From here each ellipse is smaller than the one before and lies on it, from dull yellow to
  // nearly white. Reordering them would bury the bright core.
  p.ell('#e8e070', 36, 75, 8.8, 9.8)
  p.ell('#f8f4a0', 36, 74, 7.6, 8.6)
  p.ell(frame ? '#fffff4' : '#fcfcd0', 36, 75, 5.4, 6.6)
  for (const bend of [
    [30, 78, 33, 75, 37, 79],
    [35, 81, 39, 78, 42, 81],
    [33, 70, 36, 68, 40, 71],
  ] as const)
    d.arc('#bfeec0', bend, 1.3, 0.9)
  // The fittings overlap the pearl's rim, at the top, the right and the bottom, so that it looks
  // held. They have to come after the ellipses above.
  p.poly(light, [26, 65, 30, 61.4, 36, 60, 41, 61.4, 45, 65, 40, 63.4, 36, 62.6, 31, 63.4])
  d.disc(brass, 45, 66, 2.6)
  p.ell(light, 44.4, 65.6, 1.2, 1.2)
  p.poly(shade, [36, 85, 41, 83, 45, 82, 44, 85.4, 39, 87])
  fold(41, 83, 1.6)
  // The head
  d.mass(
    brass,
    [18, 63, 24, 60, 29, 61.4, 32, 68, 31.4, 78, 28, 84, 22, 85, 16.6, 82, 14, 76, 14.4, 69],
    [shade, [14, 78, 20, 82.4, 27, 81, 32, 75, 32, 86, 14, 86]],
  )
  p.poly('#04302c', [16, 68, 19, 63.6, 25, 62, 29, 63.4, 29, 66, 17, 73])
  d.arc('#3a7af0', [17, 67, 19, 63, 27, 63], 0.9, 0.6)
  p.poly('#1e8a86', [21, 66, 25, 65, 22.6, 68])
  // The bar goes down before the eyes because the small eye at 16, 72 overlaps its lower end.
  d.limb(mustard, [15, 75, 1.8, 31.4, 66, 1.8], 0.8)
  d.line(yellowLight, [16, 74, 30, 66], 0.6)
  d.disc(white, 25, 75, 2.8)
  p.ell(d.ink, 25.6, 75.2, 1.4, 1.4)
  p.ell(white, 25, 74.6, 0.5, 0.5)
  d.disc(white, 16, 72, 1.2, 1.6, 0.5)
  p.ell(d.ink, 16, 72, 0.6, 0.8)
  fold(20, 80, 2.2)
  fold(24, 82, 1.6)
  p.ell(light, 18, 77, 1.2, 0.8)
  // Three spines root on the top edge of the head at y 60 to 61; the fourth, at 36, 61, stands on
  // the brass cap of the pearl. They come last so that both lie beneath them.
  d.thorns(brass, light, [23, 61, 21, 49, 1.3, 27, 60, 28, 51, 1.7, 31, 61, 34, 52, 1.7, 36, 61, 39, 55, 1.4], 0.9, 0.7)
}
