// Soldiers whom a tree has grown through: the lunging one, the shield-bearer and the masked one with a great weapon.
import { ringBand } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'
import { type Bend, groups, InkedPen, scaled } from './inked-pen.ts'

/**
 * Three painters share one palette and one ink colour, and each wraps the pen it is given in an
 * InkedPen. Everything is painted from back to front, so the order of the calls decides what hides
 * what: far leg, body or shield, near leg, then branches and leaves. The frame is only multiplied
 * into small offsets and angles, so frame 0 gives the figure exactly as its numbers are written.
 * Cracked branches belong to the first figure and the great shield to the second, while the third
 * keeps its own helpers for cracks and medallions.
 */
const INK = '#140c0c'
const [armour, armourLight, shine, seam] = ['#8c8070', '#b8ac98', '#ddd4c2', '#5a5048']
const [wood, woodLight, amber, amberLight, dark] = ['#3a2020', '#5a3428', '#e0902a', '#ffd060', '#1c1a20']

/**
 * A spike of wood with two glowing curves laid along it. All positions are worked out from the
 * root, length and angle, so the cracks follow when a caller swings the branch.
 */
function crackedBranch(d: InkedPen, x: number, y: number, length: number, angle: number, w: number): void {
  d.spike(wood, woodLight, x, y, length, angle, w, 1.4, 0.9)
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  // Gives the point at a share of the length, pushed aside at right angles to the branch. With
  // root 60, 50, length 34.1, angle 2.586 and w 3.2, the middle point at(0.5, 0.96) comes to about
  // 45, 58.2, while the tip is near 31, 68. The const assertion keeps each result a pair, so that
  // three of them spread into the six numbers of a Bend.
  const at = (share: number, aside = 0) =>
    [x + length * share * cos - aside * sin, y + length * share * sin + aside * cos] as const
  d.arc(amber, [...at(0.1), ...at(0.5, 0.3 * w), ...at(0.86)], 0.5 * w, 0.4)
  // Shorter and thinner than the amber curve, so amber still shows around it: for w 3.2 it narrows
  // from 0.64 to 0.2, against 1.6 to 0.4.
  d.arc(amberLight, [...at(0.16), ...at(0.5, 0.3 * w), ...at(0.7)], 0.2 * w, 0.2)
}

export const tolvesh: FoePainter = (p, frame) => {
  const d = new InkedPen(p, INK)
  const [cloth, clothLight, thigh, thighLight] = ['#123a48', '#22606e', '#2c2a2e', '#46444c']
  // Behind the head
  d.thorns(wood, woodLight, [44, 15, 67, 7, 1.8])
  // Each fourth number is a leaf's angle, and only those change with the frame: -1.9 becomes -2.02
  // on frame 1. The stalks stay put, so these leaves turn in place. Adding or dropping a single
  // number would shift the count and move coordinates instead.
  d.ginkgo(
    [52, 12, 3.6, -1.9, 56, 10, 4.4, -1.2, 61, 8, 4, -0.6, 58, 13, 3.4, 0.6, 62, 10, 3.8, 0.2].map((v, i) =>
      i % 4 === 3 ? v - 0.12 * frame : v,
    ),
  )
  d.thorns(amber, amberLight, [31, 15, 8, 25, 3.6, 30, 14, 26, 5, 2])
  // The back leg
  d.limb(thigh, [52, 48, 7.6, 62, 68, 6.4])
  d.line(thighLight, [51, 49, 60, 67], 1.4, 1.2)
  d.mass(armour, [57, 52, 61, 51, 65, 59, 64, 65, 59, 62], [shine, [57, 51, 61, 51, 60, 55, 58, 56]])
  d.limb(cloth, [62, 68, 6.2, 72, 84, 5.4])
  d.line(clothLight, [61, 69, 71, 84], 1.4, 1)
  d.mass(armour, [65, 68, 68, 67, 73, 78, 70, 81], [armourLight, [65, 67, 69, 67, 69, 70, 66, 71]])
  d.mass(cloth, [70, 83, 75, 81, 78, 88, 80, 96, 71, 96, 71, 89], [clothLight, [71, 83, 75, 82, 77, 87, 72, 88]])
  d.line(amber, [71, 95, 80, 95], 1.2)
  d.line(amber, [76, 84, 77, 91], 0.8)
  // Torso and belt
  d.mass(
    armour,
    [40, 17, 47, 16, 52, 21, 54, 29, 52, 38, 53, 44, 50, 51, 40, 51, 37, 44, 38, 36, 33, 28, 35, 21],
    [cloth, [50, 21, 54, 21, 55, 38, 50, 38, 51, 29]],
    [clothLight, [50, 22, 52, 22, 53, 30, 51, 29]],
    [armourLight, [35, 22, 40, 17, 47, 17, 49, 26, 46, 33, 39, 35, 35, 28]],
    [shine, [35, 23, 40, 18, 44, 18, 41, 25, 36, 27]],
    [seam, [39, 36, 50, 35, 50, 38, 39, 38]],
  )
  d.lines(seam, 0.8, [36, 29, 48, 27, 38, 35, 49, 33, 42, 18, 45, 34])
  d.mass('#6e665c', [41, 37.4, 54, 37, 54, 41, 41, 41.4])
  // Eight numbers make two strokes that cross within a box 1.6 wide, so each x gives one cross on
  // the belt. The first spans 42.4 to 44 and the next starts at 45.4.
  for (const x of [42.4, 45.4, 48.4, 51.4]) d.lines('#a0968a', 0.6, [x, 38.2, x + 1.6, 40.8, x + 1.6, 38.2, x, 40.8])
  p.poly(cloth, [41, 42, 55, 41, 53, 48, 49, 52, 42, 49])
  // The raised leg
  d.limb(thigh, [43, 47, 9, 27, 52, 7.4])
  d.line(thighLight, [42, 45, 27, 50], 1.6, 1.2)
  d.line(cloth, [40, 51, 30, 53], 1.6, 1.2)
  d.mass(armour, [23, 50, 28, 49, 29.4, 53, 26, 56.4, 22.8, 54], [shine, [23, 49, 28, 49, 28, 51, 23, 51.6]])
  d.limb(cloth, [25, 55, 6, 24, 61, 5.6])
  d.mass(cloth, [21, 59, 28, 59, 30, 67, 16, 67, 17, 64], [clothLight, [21, 60, 28, 60, 27, 62, 20, 63]])
  d.line(amber, [16, 66, 29, 66], 1.2)
  d.line(amber, [21, 60, 23, 65], 0.8)
  d.thorns(amber, amberLight, [24, 52, 19, 47, 1.6, 26, 56, 21, 59, 1.4])
  // Arm and helmet
  d.limb(armour, [36, 21, 4, 33, 30, 3.4], 1.4)
  d.disc(armourLight, 36, 21, 3.8, 3.2, 0.8)
  p.ell(shine, 35, 20, 1.8, 1.4)
  d.mass(armour, [39, 13, 43, 11, 47, 13, 48, 19, 45, 23, 41, 23, 38, 19], [armourLight, [38, 12, 45, 11, 43, 19, 38, 19]])
  p.rect(INK, 39, 16, 8, 3)
  p.rect(cloth, 40, 16.4, 6, 1.6)
  d.thorns(wood, woodLight, [41, 12, 38, 4, 1.6, 45, 11, 48, 4, 1.4, 47, 13, 54, 9, 1.4])
  d.ginkgo([35, 18, 3.4, -2.2, 32, 21, 3.2, 3, 40, 24, 3, 2, 44, 22, 3.6, 0.7, 39, 33, 3.2, 2.6])
  // The tree
  crackedBranch(d, 60, 50, 34.1, 2.586, 3.2)
  // This branch swings about its root at 50, 46. Over a length of 40, the extra 0.012 radians on
  // frame 1 raise the tip by about 0.5, since y grows downward.
  crackedBranch(d, 50, 46, 40, -0.05 - 0.012 * frame, 3.4)
  // The offset as second argument lifts these leaves by 1.2 on frame 1, more than the branch below
  // them rises, so they seem to flutter.
  d.ginkgo(
    [
      66, 42, 4, -1.9, 70, 38, 4.2, -1.6, 73, 42, 4.6, -1.2, 76, 34, 3.6, -1.3, 78, 38, 4, -0.9, 81, 42, 4.2, -1, 86, 42, 3.4,
      -0.6, 70, 47, 3.8, 1.4, 77, 47, 4, 1.1, 83, 46, 3.2, 0.8,
    ],
    -1.2 * frame,
  )
  // No offset is passed here, so these leaves hold still on both the trunk and the leg.
  d.ginkgo([
    46, 46, 3.6, 2.8, 50, 44, 3.8, -1.4, 53, 47, 3.4, 0.4, 49, 50, 3.6, 1.7, 60, 56, 3.2, -0.5, 63, 60, 3.6, 0, 65, 64, 3.4, 0.3,
    62, 69, 3, 2.4, 64, 73, 3.2, 1.9,
  ])
}

/**
 * The four main colours come from the caller, so that the shield matches the armour of its bearer.
 * It must be painted after the far leg and before the near one, because it overlaps the first and
 * is overlapped by the second.
 */
function greatShield(d: InkedPen, grey: string, light: string, teal: string, tealLight: string): void {
  const { p } = d
  const [shade, groove, grooveLight] = ['#6a5a4a', '#3a2626', '#5a4038']
  const outline = [
    44, 45, 44, 31, 50, 26, 60, 24, 70, 24, 76, 28, 80, 39, 86, 53, 92, 66, 97, 82, 91, 84, 79, 84, 70, 80, 62, 72, 56, 64, 48,
    56,
  ]
  d.mass(grey, outline)
  // Many of the shapes inside run past the outline on purpose, such as the top rim, which starts
  // at y 24 in the corner where the outline is cut away. The clip trims them, so the silhouette is
  // set in one place only.
  p.clipPoly(outline, () => {
    // Its inner side
    p.poly(dark, [56, 58, 85, 58, 93, 78, 90, 82, 78, 82, 68, 77, 60, 68])
    p.poly(teal, [59, 61, 69, 61, 72, 78, 64, 72])
    p.poly(tealLight, [60, 62, 65, 62, 65, 69, 62, 67])
    // Each stroke starts 1.5 lower and ends 0.6 higher than the one before, so they shorten as
    // they go right: the first spans y 60 to 78.6, the last 64.5 to 76.8.
    for (let i = 0; i < 4; i++) d.line('#3a3640', [72.6 + 3 * i, 60 + 1.5 * i, 77.6 + 3 * i, 78.6 - 0.6 * i], 0.8)
    p.poly(teal, [85, 67, 88, 67, 92, 80, 88, 80])
    d.lines(amber, 0.8, [58, 70, 70, 80, 86, 66, 93, 80])
    // Rims
    p.poly(shade, [78, 39, 81, 39, 93, 66, 98, 82, 94, 82, 88, 66])
    d.line(teal, [79, 40, 95, 81], 1.2)
    d.line(amber, [80, 39, 96, 81], 0.6)
    p.poly(shade, [48, 56, 51, 56, 58, 63, 64, 71, 71, 78, 80, 82, 91, 82, 97, 80, 97, 86, 70, 86])
    p.poly(light, [44, 34, 44, 24, 76, 24, 76, 31, 69, 27, 60, 27, 51, 29])
    p.poly(groove, [44, 31, 47, 32, 47, 45, 50, 56, 44, 56])
    d.line(grooveLight, [45, 34, 46, 46], 0.6)
    // Plates
    p.poly(light, [50, 30, 56, 28, 59, 35, 54, 47, 49, 45])
    p.poly(light, [62, 27, 70, 27, 74, 31, 74, 36, 63, 34])
    p.poly(grey, [59, 37, 64, 35, 71, 37, 70, 52, 61, 54, 56, 47])
    p.poly(shade, [73, 37, 77, 37, 80, 55, 72, 53])
    p.poly(shade, [50, 52, 56, 49, 61, 55, 68, 54, 80, 57, 80, 60, 54, 58])
    // Seams between the plates, four numbers each. They go through line one by one because lines
    // draws with a single width, and these taper from 1.2 to 0.9.
    for (const span of groups(
      [57, 37, 53, 45, 63, 33, 59, 36, 74, 36, 74, 37, 56, 48, 60, 54, 62, 28, 63, 33, 67, 53, 73, 56, 50, 51, 56, 49],
      4,
    ))
      d.line(INK, span, 1.2, 0.9)
    // Gouges in the plates. Each is filled with ink first and then with a copy at 0.7 of its size
    // around the mean of its corners, which leaves a dark edge without a separate outline.
    for (const cut of [
      [59, 28, 61, 29, 60, 38, 57, 48, 56, 46, 58, 37],
      [71, 37, 73, 38, 72, 52, 70, 51],
    ]) {
      p.poly(INK, cut)
      p.poly(groove, scaled(cut, 0.7))
    }
    // Comes after the plates and seams, since it has to run across their lower ends.
    d.line(light, [48, 57, 80, 58], 1, 0.8)
  })
}

export const shifter: FoePainter = (p, frame) => {
  const d = new InkedPen(p, INK)
  const [grey, light, shade, darkLight, teal, tealLight] = ['#9a8c7a', '#c4b6a0', '#6a5a4a', '#3a3640', '#0e3a4c', '#1e6474']
  // The two offsets work against each other: on frame 1 the club sinks by 1.2 while the branches
  // on the helmet rise by 1.4.
  const [drop, lift] = [1.2 * frame, -1.4 * frame]
  // The club
  d.limb(teal, [21, 37 + drop, 1.4, 47, 44, 1.2], 1)
  d.line(tealLight, [24, 38 + drop, 44, 43], 0.5)
  // The marks slide along the shaft between a far end that drops and a near end that doesn't. At k
  // 0.3 the height goes from 38.5 to 39.34 on frame 1, and at k 1 the formula would give 43.4 on
  // either frame.
  for (const k of [0.3, 0.62]) p.snap(light, 20.4 + 26 * k, 36.4 + drop + (7 - drop) * k, 1.2, 1.2)
  // The head of the club has a pen of its own that carries the drop, so its coordinates are
  // written as at rest. The shaft can't share it, because only one of its ends moves.
  const club = new InkedPen(movedPen(p, 0, drop), INK)
  // Every triple holds a tip and a half-width, and the shared root 16, 35 is put in front to make
  // the five numbers thorns expects: 16, 35, 1, 33, 1.8 for the first. The head is painted next
  // and hides the point where the spikes meet.
  club.thorns(
    dark,
    darkLight,
    groups([1, 33, 1.8, 13, 28, 1.6, 10, 30, 1.6, 11, 40, 1.6, 14, 41, 1.4, 18, 29, 1.6, 20, 40, 1.4], 3).flatMap((tip) => [
      16,
      35,
      ...tip,
    ]),
  )
  club.mass(
    dark,
    [9, 34, 12, 31, 17, 30, 21, 32, 25, 35, 23, 39, 18, 41, 12, 39],
    [darkLight, [10, 34, 13, 31, 18, 31, 20, 33, 15, 33]],
  )
  // The kit function needs a bare pen, and it has to be the club's: with p the ring would stay
  // behind when the head drops.
  ringBand(club.p, INK, 22, 36, 3.2, 2.8, 1.6, 0, 6.3)
  ringBand(club.p, light, 22, 36, 2.8, 2.4, 1, 0, 6.3)
  club.ginkgo([9, 36, 2.8, 2.9, 14, 31, 3, -1.9, 20, 30, 3.2, -1.1, 16, 40, 2.8, 1.7, 25, 41, 2.6, 1.2, 30, 38, 3, -1.2])
  // The far leg
  d.mass(dark, [46, 57, 57, 58, 56, 66, 50, 69, 45, 65], [darkLight, [45, 58, 50, 58, 49, 64, 45, 63]])
  d.mass(teal, [46, 66, 55, 66, 54, 78, 47, 78], [tealLight, [47, 67, 51, 67, 50, 77, 48, 77]])
  d.arc(amber, [52, 67, 54, 71, 53, 75], 0.7, 0.5)
  d.mass(teal, [47, 75, 54, 75, 55, 79, 42, 80, 43, 77], [grey, [42, 76, 46, 75, 46, 80, 42, 80]])
  d.line(amber, [43, 80, 55, 79], 0.9)
  d.mass(grey, [41, 61, 47, 59, 52, 62, 50, 67, 44, 68], [light, [41, 60, 50, 60, 49, 62, 42, 63]])
  greatShield(d, grey, light, teal, tealLight)
  // The near leg
  d.mass(grey, [50, 67, 55, 65, 59, 68, 58, 73, 52, 74], [light, [50, 65, 59, 65, 58, 68, 51, 69]])
  p.snap('#a83030', 52, 71, 1.4, 1)
  d.mass(teal, [53, 74, 60, 72, 62, 78, 61, 87, 54, 87], [tealLight, [53, 74, 56, 74, 56, 86, 54, 86]])
  d.arc(amber, [59, 73, 61, 78, 60, 84], 0.7, 0.5)
  d.mass(teal, [54, 85, 61, 85, 63, 91, 62, 97, 51, 97, 52, 92], [tealLight, [54, 86, 56, 86, 55, 92, 52, 92]])
  d.line(amber, [52, 96, 61, 96], 1)
  d.arc(amber, [60, 86, 62, 90, 61, 95], 0.7, 0.5)
  // Fist and helmet among the branches
  d.bough(wood, [57, 46, 59, 38, 64, 30], 1.4, 0.6)
  d.bough(wood, [57, 40, 53, 36, 49, 34], 1, 0.5)
  d.limb(grey, [47, 42, 3.4, 43, 44, 2.8], 1.2)
  d.disc(shade, 42, 44, 1.8, 1.6)
  d.mass(
    grey,
    [56, 10, 59, 15, 60, 23, 57, 27, 52, 26, 50, 21, 52, 14],
    [light, [55, 11, 55, 19, 51, 20, 52, 14]],
    [shade, [58, 15, 60, 15, 60, 26, 56, 26]],
  )
  d.thorns(grey, light, [55, 11, 54, 6, 1.4])
  d.thorns(grey, undefined, [57, 13, 60, 10, 1.1])
  d.line('#3a2626', [51, 22, 58, 21], 0.9)
  d.line('#3a2626', [56, 15, 56, 25], 0.6)
  // Both ends and the bend point take the lift, so this branch rises as a whole. The next one is
  // rooted at 62, 33 and moves only its tip.
  d.bough(wood, [53, 12 + lift, 59, lift, 69, 12 + lift], 0.9, 0.8, 0.7)
  d.bough(wood, [62, 33, 66, 24, 73, 14 + lift], 1.2, 0.6)
  // Given the same lift as the branch tips, so that the leaves stay attached to them. The groups
  // that follow pass no offset and stay still.
  d.ginkgo(
    [
      53, 10, 2.6, -2.8, 56, 6.4, 2.8, -2.2, 60, 5, 3, -1.5, 63, 6, 2.8, -1.1, 66, 8.4, 3, -0.6, 69, 13, 2.6, 0.2, 73, 15, 3.8,
      -1,
    ],
    lift,
  )
  d.ginkgo([
    71, 18, 3.8, 0.1, 67, 22, 3.6, -2.4, 69, 23, 4, 0.2, 75, 23, 4.2, -0.7, 73, 28, 3.8, -0.1, 78, 31, 4, -0.5, 79, 37, 3.6, 0.1,
    82, 42, 3.8, -0.2,
  ])
  d.ginkgo([
    49, 34, 3.8, -2.6, 54, 36, 3.6, -1.7, 63, 31, 4, -1.6, 65, 35, 3.8, 0, 59, 39, 4.2, 0.3, 52, 41, 3.6, 2.9, 57, 46, 4, 0.8, 46,
    47, 3.6, 2.2, 52, 50, 3.8, 1.7,
  ])
  d.ginkgo([60, 70, 3.2, -0.9, 63, 71, 3.6, -0.4, 66, 72, 3, 0, 62, 74, 3.2, 0.9, 65, 75, 3.4, 0.7])
}

export const ballista: FoePainter = (p, frame) => {
  const d = new InkedPen(p, INK)
  const [teal, tealLight, tealShade, engraving] = ['#1a5664', '#2c7e8c', '#0e3440', '#766b5d']
  const lift = -1.2 * frame
  // Moving all six numbers by -0.2 shifts the bright core up and to the left, so amber shows more
  // on the other side. For w 0.9 the amber narrows from 0.9 to 0.36 and the core from 0.36 to
  // 0.18. Since map returns a plain array, the cast is needed to pass it as a Bend.
  const crack = (bend: Bend, w: number): void => {
    d.arc(amber, bend, w, 0.4 * w)
    d.arc(amberLight, bend.map((at) => at - 0.2) as unknown as Bend, 0.4 * w, 0.2 * w)
  }
  // The face is inset by a fixed 0.8, so r has to stay above roughly 0.93 or its height would fall
  // below zero. For r 3.2 the rim measures 3.2 by 2.75 and the face 2.4 by 1.95.
  const medallion = (x: number, y: number, r: number): void => {
    p.ell(engraving, x, y, r, 0.86 * r)
    p.ell(armour, x, y, r - 0.8, 0.86 * r - 0.8)
    // The sign of side flips the slant, which gives the two diagonals of a cross. Their ends fall
    // inside the engraved rim, past the face, so they join it without sticking out.
    for (const side of [-0.6 * r, 0.6 * r]) d.line(engraving, [x - side, y - 0.5 * r, x + side, y + 0.5 * r], 0.5)
  }
  d.bough(wood, [49, 28, 54, 18, 59, 7], 1.2, 0.6)
  // Only the leaves at the tip of the bough take the lift; the bough and the leaves lower down
  // keep their places.
  d.ginkgo([58, 7, 3.4, -1.2, 57, 10, 3.2, -2.4, 53, 11, 3, -2], lift)
  d.ginkgo([
    59, 10, 3.6, -0.2, 57, 14, 3.8, 0.1, 54, 15, 3.2, -2.6, 60, 17, 3.2, -0.2, 55, 19, 3.6, 0.3, 51, 20, 3, -2.2, 58, 23, 3.2,
    -0.4,
  ])
  // The far leg
  d.limb(teal, [52, 50, 7.4, 57, 64, 6.4, 61, 77, 5.6])
  d.line(tealLight, [51, 51, 56, 63], 1.4, 1)
  crack([54, 54, 57, 58, 57, 63], 0.9)
  d.limb(teal, [61, 80, 5.6, 63, 88, 5])
  crack([61, 82, 63, 85, 63, 88], 0.8)
  // The thigh ends at y 77 and the shin starts at y 80, and this knee plate covers the gap. It
  // therefore has to follow both limbs.
  d.mass(armour, [58, 77, 63, 75, 65, 80, 63, 84, 59, 82], [armourLight, [58, 75, 65, 75, 64, 78, 58, 79]])
  d.mass(teal, [60, 86, 66, 85, 68, 92, 67, 96, 61, 97, 60, 92], [tealLight, [60, 87, 62, 87, 63, 95, 61, 95]])
  d.line(amber, [61, 97, 67, 96], 1.1)
  d.arc(amber, [66, 87, 67, 91, 66, 95], 0.7, 0.5)
  // A dark ground for the torso, between the far leg and the near one. It shows wherever the
  // plates painted later leave room between them.
  d.mass(dark, [38, 24, 52, 23, 55, 32, 54, 51, 37, 51, 35, 34])
  // The near leg
  d.limb(teal, [39, 48, 8, 34, 61, 6.8, 33, 72, 6])
  d.line(tealLight, [38, 49, 33, 60], 1.4, 1)
  crack([37, 51, 36, 55, 34, 60], 0.9)
  crack([35, 63, 34, 67, 33, 71], 0.8)
  d.mass(armour, [30, 59, 35, 58, 37, 61, 34, 65, 29, 63], [armourLight, [29, 58, 37, 58, 36, 60, 29, 61]])
  d.mass(teal, [30, 71, 37, 71, 38, 80, 26, 81, 26, 78, 30, 76], [tealLight, [31, 72, 34, 72, 33, 77, 31, 77]])
  d.line(amber, [26, 81, 38, 80], 1.1)
  d.arc(amber, [37, 73, 38, 76, 37, 80], 0.7, 0.5)
  // Armour of the body
  d.mass(
    armour,
    [40, 23, 52, 22, 53, 31, 46, 38, 39, 32],
    [armourLight, [39, 23, 46, 23, 45, 31, 40, 33]],
    [shine, [41, 23, 45, 23, 41, 27]],
  )
  medallion(46, 31, 3.2)
  d.mass(teal, [35, 25, 40, 26, 39, 38, 37, 46, 33, 44, 32, 32], [tealLight, [35, 27, 37, 27, 36, 36, 34, 35]])
  crack([34, 30, 36, 36, 35, 42], 0.8)
  d.mass(teal, [52, 30, 56, 32, 56, 45, 51, 46], [tealShade, [54, 30, 57, 30, 57, 46, 53.5, 46]])
  d.mass(armour, [37, 43, 55, 42, 55, 48, 37, 49], [armourLight, [37, 42, 55, 42, 55, 44, 37, 45]])
  d.mass(armourLight, [44, 41, 48, 43, 48, 47, 44, 49, 41, 47, 41, 43], [shine, [41, 43, 44, 41, 45, 43.6]])
  p.ell(engraving, 44, 45, 1.4, 1.2)
  d.mass(
    armour,
    [52, 23, 58, 21, 63, 26, 64, 33, 58, 35, 53, 31],
    [armourLight, [52, 21, 60, 21, 62, 26, 57, 24, 52, 26]],
    [seam, [62, 26, 65, 26, 65, 35, 60, 35]],
  )
  medallion(57, 29, 2.6)
  d.spike(teal, tealLight, 60, 34, 7, 0.5, 1.6, 1, 0.8)
  d.limb(teal, [57, 34, 5.6, 59, 42, 5, 56, 50, 4.6])
  crack([58, 36, 59, 40, 58, 44], 0.8)
  d.mass(dark, [41, 20, 50, 20, 51, 25, 46, 26, 40, 25], ['#34323a', [40, 20, 44, 20, 44, 26, 40, 26]])
  p.poly(armourLight, [40, 25, 42, 25, 46, 30, 49, 24, 51, 24, 46, 33])
  // The horned mask
  d.bough(dark, [41, 14, 37, 11, 37, 5.5 + lift], 1.1, 0.3)
  // Only the tip takes the lift, going from 5.5 to 4.3 on frame 1, so the horn stretches upward
  // from a fixed root. The mask is painted afterwards and overlaps the roots of both horns.
  d.bough(dark, [48, 14, 52, 11, 51, 5.5 + lift], 1.1, 0.3)
  d.spike(dark, undefined, 41, 18, 4, 2.7, 1, 1, 0.6)
  d.spike(dark, undefined, 49, 18, 4, 0.4, 1, 1, 0.6)
  d.mass('#d0c4b0', [42, 12, 45, 11, 49, 12, 49, 19, 46, 26, 42, 19], ['#9c9080', [45.4, 11, 50, 11, 50, 26, 46, 26]])
  d.line(seam, [45, 13, 46, 23], 0.5)
  d.mass(teal, [43, 6, 48, 6, 49, 11, 45.6, 14, 43, 11], [tealLight, [43, 6, 45, 6, 45, 13, 43, 11]])
  d.mass(shine, [42, 6, 45, 3, 48, 5, 48, 7, 43, 7], [armourLight, [45, 3, 49, 3, 49, 7, 45, 7]])
  d.ginkgo([41, 27, 3, 3, 44, 29, 3.2, 2.3, 49, 26, 3.4, -0.4, 50, 30, 3.2, 0.4, 43, 34, 3, 2.2, 48, 34, 3.2, 1])
  // The weapon
  d.bough(dark, [21, 45, 34, 50, 47, 57], 4.6, 4, 1.4)
  crack([23, 45, 33, 49, 44, 55], 0.9)
  // The forearm follows the wooden stock so that it passes in front of it.
  d.limb(teal, [35, 31, 5.4, 29, 39, 4.8, 28, 46, 4.4])
  crack([34, 32, 30, 36, 29, 42], 0.8)
  d.mass(tealShade, [26, 44, 31, 44, 31, 48, 28, 49, 26, 48], [teal, [26, 44, 31, 44, 31, 46, 26, 46]])
  // Three nested polygons, each inside the one before, make the ink edge, the teal rail and its
  // dark channel. The edge is drawn by hand here, so moving one shape means moving all three.
  p.poly(INK, [43, 50, 48, 49, 73, 70, 67, 73])
  p.poly(teal, [44.6, 50.4, 47.8, 49.8, 71.6, 69.8, 67.2, 72])
  p.poly(dark, [46.4, 51, 47.6, 50.6, 70.6, 69.8, 68.6, 70.8])
  d.line(tealLight, [45, 52, 68, 72], 0.6)
  d.ginkgo([
    17, 44, 3.4, 3.2, 20, 41, 3.6, -2.3, 24, 39, 3.2, -2, 26, 34, 3, -2.4, 19, 48, 3.8, 2.4, 23, 49, 3.4, 1.9, 22, 54, 3.2, 2.2,
    27, 51, 3.6, 1.7, 27, 57, 3, 2, 31, 53, 3.4, 1.7, 33, 46, 3, -0.9, 36, 55, 3.2, 1.6, 35, 61, 3, 1,
  ])
  d.mass(
    armour,
    [46, 64, 52, 63, 79, 67, 79, 72, 55, 70],
    [armourLight, [46, 63, 79, 66, 79, 68, 47, 65]],
    [seam, [54, 69, 79, 70, 79, 74, 54, 71]],
  )
  d.mass(armour, [56, 58, 60, 57, 77, 59, 77, 63, 59, 61], [armourLight, [56, 57, 77, 58, 77, 60, 56, 59]])
  d.mass(
    armour,
    [72, 56, 76, 54, 79, 59, 82, 66, 82, 74, 80, 82, 77, 88, 75, 82, 75, 76, 73, 72, 73, 65, 71, 60],
    [armourLight, [72, 55, 76, 54, 81, 65, 77, 63, 73, 60]],
    [seam, [80, 66, 83, 66, 83, 76, 77, 88, 79, 76]],
  )
  d.mass(seam, [75, 66, 79, 67, 80, 72, 77, 75, 74, 72])
  d.disc(dark, 77, 70, 0.8, 1)
}
