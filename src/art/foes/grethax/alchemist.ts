// The alchemist who took root in his own brew: a masked figure in a lunge, flames in its hand, golden leaves all over.
import type { FoePainter } from '../table.ts'
import { type Bend, groups, InkedPen } from './inked-pen.ts'

/**
 * Names and colours pair up by position, so a colour added or moved must shift in both lists
 * together. The tints are shared by the helpers below, so changing armourShade, for one, recolours
 * both the elbow and the skirt.
 */
const [armour, armourLight, shine, armourShade, cross] = ['#8c8070', '#b8ac98', '#ddd4c2', '#5a5048', '#766b5d']
const [teal, tealLight, tealShade] = ['#1a5664', '#2c7e8c', '#0e3440']
const [cloth, clothLight] = ['#2c2a30', '#46444e']
const [wood, woodLight] = ['#3a2020', '#5a3428']
const [gold, flameLight, flame] = ['#e0902a', '#ffd060', '#ff7a3a']
const [white, whiteShade] = ['#d6d4d8', '#9c9aa4']

/** Small crosses in rows, as far as they fit into the box. */
function lattice(d: InkedPen, x0: number, y0: number, x1: number, y1: number): void {
  // The test looks at the middle of a cross, 0.8 from its corner, so a cross may stick out past x1
  // or y1 by up to 0.8. A box too small for one middle gets nothing.
  for (let x = x0 + 1; x + 0.8 < x1; x += 2.6) {
    for (let y = y0 + 1.4; y + 0.8 < y1; y += 2.6) {
      d.lines(cross, 0.5, [x, y, x + 1.6, y + 1.6, x + 1.6, y, x, y + 1.6])
    }
  }
}

function legs(d: InkedPen): void {
  // Paints a plate twice: the full shape in ink, then a smaller copy in armour colour, which
  // leaves the ink as a rim. The light shapes come last and get no rim, so their points have to
  // lie inside the smaller copy.
  const cap = (points: number[], ...light: [string, number[]][]): void => {
    d.p.poly(d.ink, points)
    const middle = groups(points, 2)
    const [cx, cy] = [0, 1].map((axis) => middle.reduce((sum, corner) => sum + corner[axis], 0) / middle.length)
    // Each coordinate moves 0.8 towards the mean of its own axis; odd indexes are y. The first
    // plate has its middle at 37, 70.25, so corner 34, 68 becomes 34.8, 68.8 and corner 40, 72
    // becomes 39.2, 71.2.
    const inner = points.map((at, i) => at + Math.sign((i % 2 ? cy : cx) - at) * 0.8)
    d.p.poly(armour, inner)
    for (const [colour, shape] of light) d.p.poly(colour, shape)
  }
  d.limb(cloth, [38, 64, 6, 36, 71, 5.6, 39, 80, 5])
  d.limb(cloth, [42, 64, 5.6, 46, 72, 5])
  cap([34, 68, 39, 67, 40, 72, 35, 74], [shine, [35, 68.8, 38.6, 68, 38.8, 69.4, 35.2, 70.2]])
  // The far boot hangs back, the near one points down.
  d.mass(teal, [44, 73, 48.6, 72, 50, 78, 51, 86, 47, 86, 45.4, 79], [tealLight, [44, 73, 46.4, 72, 48, 86, 46, 86]])
  d.line(gold, [47, 86, 51, 86], 1)
  d.line(gold, [49.6, 74, 50.2, 83], 0.7)
  // Has to follow the far boot, because the plate covers the boot's top edge at y 72 to 73.
  cap([43, 71, 47.6, 70, 49, 73, 45, 75])
  d.mass(
    teal,
    [37, 79, 42.6, 78, 43.6, 85, 44, 92, 42.6, 96, 39.6, 95, 38.6, 88],
    [tealLight, [37, 79, 39.4, 79, 41, 92, 39, 92]],
  )
  d.line(gold, [38.6, 95.6, 43.6, 96], 1.1)
  d.arc(gold, [43, 80, 44, 86, 43, 92], 0.7, 0.5)
  d.ginkgo([40, 78, 3, -1.9, 42, 80, 2.8, -0.7])
}

function arms(d: InkedPen): void {
  const { p } = d
  d.mass(
    teal,
    [42, 29, 46, 26, 51, 27, 54, 31, 53, 34, 48, 33, 43, 35],
    [tealLight, [42, 28, 46, 26, 52, 27, 51, 29, 46, 28.6, 43, 30.4]],
  )
  d.arc(gold, [43, 30.6, 47, 28.4, 52, 31], 0.7, 0.5)
  // The left arm reaches out
  d.limb(teal, [35, 31, 4.6, 27, 33, 4, 22, 33, 3.3])
  d.line(gold, [34, 31, 28, 32.6], 0.6)
  // This rim is made by hand: the dark teal shape on the next line repeats these five corners a
  // little further in. Move both together, or the outline becomes uneven.
  p.poly(d.ink, [22, 30, 22, 35, 18, 35.4, 15.4, 32.4, 18, 29])
  p.poly(tealShade, [21.2, 30.8, 21.2, 34.2, 18.4, 34.6, 16.6, 32.4, 18.4, 29.8])
  d.ginkgo([17, 33, 2.4, 3.4, 17, 31, 2.2, -2.3])
  // The right one burns
  d.limb(teal, [51, 33, 4.6, 54, 39, 4.2, 49, 33, 3.4])
  d.line(tealLight, [51, 34, 54, 38], 1, 0.8)
  d.mass(armourLight, [54, 36, 57, 37, 58, 40, 56, 43, 53, 41])
  d.line(armourShade, [54.4, 37, 55.4, 42], 0.5)
  // The flames root around x 47 to 52, y 31 to 34, where the bent forearm ends at 49, 33. If the
  // arm moves, these points have to move with it.
  d.thorns(
    flame,
    flameLight,
    [48, 32, 46, 28, 1, 49, 31, 49, 26, 1, 51, 31, 52, 26, 1, 52, 32, 55, 29, 1, 47, 34, 44, 32, 1],
    1,
    0.5,
  )
}

/**
 * The lift is added to the brim's right tip, the crest of the branch and the leaves on it, while
 * the mask stays put. With frame 1 it is -1.2, which takes the tip from y 14 to 12.8, upwards
 * because y grows downwards.
 */
function maskAndHat(d: InkedPen, lift: number): void {
  d.mass(cloth, [36, 25, 42, 25, 43, 28, 40, 30, 36, 29.4, 35, 27])
  d.mass(tealShade, [40, 18, 44, 18, 45, 23, 43, 27, 40.4, 26])
  d.mass(white, [35, 20, 40, 19, 41, 23, 40, 26, 37, 28, 34.4, 24.6], [whiteShade, [38.4, 19, 42, 19, 42, 28, 37, 28.4]])
  d.line(d.ink, [35, 23, 39, 22], 0.6)
  d.mass(
    teal,
    [32, 17, 35, 12, 40, 10, 45, 11, 49, 14 + lift, 45, 16, 43, 18, 37, 19, 33, 20],
    [tealLight, [32, 17, 35, 12, 40, 10.6, 38, 13, 35, 15]],
  )
  d.arc(gold, [34, 17, 38, 14, 45, 14.6], 0.7, 0.5)
  d.line(tealShade, [34, 19.6, 43, 18], 0.8)
  const arch: Bend = [32, 9, 39, -1 + lift, 48, 9 + lift]
  d.bough(wood, arch, 0.9, 0.8, 0.65)
  // Starts exactly where the arch ends, so both carry the lift; otherwise the joint would open.
  // The lower end stays at y 16, and the twig stretches instead of moving as a whole.
  d.bough(wood, [48, 9 + lift, 51, 12, 48, 16], 0.8, 0.6, 0.5)
  d.ginkgo([32, 9, 2.8, -2.2, 34, 6, 2.6, -1.9, 49, 12, 2.8, 0.2, 48, 15, 2.6, 0.6])
  // These four leaves sit on the moving crest and so receive the lift. The four before them sit
  // near the branch's fixed ends and do without it.
  d.ginkgo([38, 4, 2.8, -1.7, 41, 3.4, 3, -1.5, 45, 5, 2.8, -1.1, 48, 8, 2.8, -0.5], lift)
}

/**
 * Paints from back to front: branch, cloth, legs, armour, arms, mask and hat, loose leaves. Later
 * shapes hide the ends of earlier ones, so the order is part of the drawing. The frame reaches
 * nothing but the hat's lift.
 */
export const alchemist: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#140c0c')
  d.bough(wood, [47, 52, 65, 46, 83.4, 51], 3, 1.4, 1.1)
  d.arc(gold, [51, 50, 65, 46, 80, 51], 0.9, 0.5)
  d.thorns(wood, woodLight, [68, 49, 67, 43, 1.6, 51, 54, 54, 69, 2.2], 1, 0.7)
  d.line(gold, [51, 57, 53, 66], 0.7)
  d.mass(cloth, [28, 44, 34, 45, 34, 56, 31, 70, 27, 60, 25, 51])
  d.arc(tealLight, [27, 50, 29, 58, 28, 66], 0.8, 0.5)
  d.arc(clothLight, [30, 47, 32, 56, 31, 66], 0.8, 0.5)
  legs(d)
  // Armour
  d.mass(
    armour,
    [34, 49, 46, 49, 47, 57, 45.4, 65, 39, 64, 33.4, 64, 33, 56],
    [armourLight, [33, 49, 47, 49, 47, 52, 33, 52]],
    [armourShade, [44.4, 52, 48, 52, 48, 66, 43.6, 66]],
  )
  lattice(d, 34.6, 52.6, 44.4, 62.6)
  d.mass(armour, [34, 42, 47, 41, 48, 46, 46.6, 50, 34, 50, 33, 46], [armourLight, [33, 42, 48, 42, 48, 45, 33, 45]])
  d.mass(armourLight, [31, 42, 35, 42, 37, 45, 36, 49, 32, 50, 29, 47], [shine, [30, 42, 36, 42, 36, 45, 30, 46]])
  d.mass(armour, [35, 28, 40, 27, 45, 28, 46, 35, 45, 43, 36, 43, 34, 35])
  // Columns start at x 36, 38.6, 41.2 and 43.8, rows at y 31.4, 34, 36.6 and 39.2, which makes
  // sixteen crosses. The first row begins just under the collar, whose lower edge is at y 31.
  lattice(d, 35, 30, 45.4, 41)
  p.poly(armourLight, [35, 28.6, 40, 27.6, 42, 28.4, 41, 30.6, 35, 31])
  arms(d)
  maskAndHat(d, -1.2 * frame)
  d.ginkgo([
    38, 32, 3.4, -2.3, 42, 31, 3, -0.9, 40, 35, 3.6, 2.6, 44, 35, 3.2, 0.2, 38, 38, 3.2, 2.9, 43, 39, 3.4, 0.7, 41, 40, 3, 1.7,
  ])
  d.ginkgo([29, 47, 3, -2.5, 25, 49, 3.4, 3, 29, 51, 3.6, 2.5, 23, 53, 2.8, 2.8, 27, 55, 3.2, 1.9, 22.6, 56, 3, 2.4])
  d.ginkgo([48, 47, 3.2, -0.8, 52, 48, 3.6, -0.3, 49, 51, 3.2, 1.2, 53, 51, 3.4, 0.4, 47, 53, 3, 2])
}
