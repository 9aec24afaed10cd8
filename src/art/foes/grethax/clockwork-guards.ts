// Clockwork officials: the gatekeeper under a wide hat, and the envoy with a fan.
import { ringBand, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { groups, InkedPen, middleOf } from './inked-pen.ts'

export const zaskam: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#0c0e12')
  const [slate, slateLight, slateLine, slateShade, slot] = ['#46525e', '#647482', '#8c9ca8', '#2c343e', '#181c22']
  const [brass, brassLight, brassShade, red, redLight, redLine] = [
    '#b0a48e',
    '#d6ccb4',
    '#7c7060',
    '#a84444',
    '#c86e66',
    '#6c2424',
  ]
  const [core, coreLight, gold] = ['#22262c', '#3e434c', '#d8b46c']
  const plates = (...all: number[][]): void => {
    for (const plate of all) d.mass(red, plate, [redLight, [...plate.slice(0, 4), ...middleOf(plate)]])
  }
  const fins = (list: number[]): void => d.thorns(red, redLight, list, 0.9, 0.7)
  const pins = (list: number[]): void => d.thorns(brass, brassLight, list, 0.8, 0.5)
  // The hat
  d.mass(core, [50, 17, 59, 17, 58, 32, 49, 30])
  d.mass(
    slate,
    [35, 8, 70, 8, 79, 9, 78, 13, 72, 15, 70, 19, 62, 21, 50, 20, 44, 18, 40, 15, 37, 13, 35, 11],
    [slateShade, [40, 15, 72, 15, 72, 21, 40, 21]],
    [slateLight, [36, 9, 78, 9, 78, 10, 36, 10]],
  )
  d.line(slateLine, [38, 12, 75, 12], 0.6)
  for (let x = 41; x <= 71; x += 6) d.line(slateLine, [x, 11.2, x, 13.6, x + 2.2, 13.6], 0.5)
  d.mass(slate, [38, 5, 66, 5, 68, 8, 36, 8], [slateLight, [36, 5, 68, 5, 68, 6, 36, 6]])
  pins([37, 7, 36, 3, 1, 67, 7, 69, 3, 1])
  d.bough(brass, [39, 12, 33, 11, 34, 7], 1.6, 1.1, 1)
  d.bough(brass, [75, 11, 81, 11, 80, 6], 1.6, 1.1, 1)
  // The staff
  d.limb(core, [32, 51, 3.8, 20, 85, 3.8], 1.4)
  d.line(coreLight, [31, 51, 19, 84], 1)
  for (let i = 0; i < 7; i++) {
    const [x, y] = [32 - 12 * (0.22 + 0.1 * i), 51 + 34 * (0.22 + 0.1 * i)]
    d.line('#a08850', [x - 0.8, y + 0.2, x + 0.6, y - 0.4], 0.6)
  }
  d.limb(brassLight, [30.4, 57, 3.4, 29, 60, 3.4], 1)
  d.disc(brass, 20, 85, 2.4, 1.8)
  p.ell(brassLight, 19, 84.4, 1, 0.8)
  // Legs
  d.mass(core, [53, 57, 60, 57, 59.4, 89, 54.6, 89])
  d.mass(core, [40, 57, 46, 57, 43, 67, 50, 73, 47, 77, 38, 69])
  plates([53, 57, 57, 57, 57, 66, 53.6, 64], [58, 57, 63, 58, 62, 64, 58, 67])
  fins([61, 59, 64, 61, 1, 60, 63, 64, 67, 0.9])
  for (const x of [55, 58]) p.ell(brassLight, x, 70, 0.8, 1.4)
  plates([53, 71, 57, 72, 56.6, 83, 54, 80], [57.4, 72, 62, 72, 60.6, 79, 57.4, 82])
  p.ell(brassLight, 57, 86, 0.9, 1.2)
  plates([54, 88, 57, 88, 57, 96, 52, 96], [57.4, 88, 60, 88, 62, 96, 57.4, 96])
  plates([39, 57, 46, 57, 44.6, 62, 41, 65, 37, 62], [37, 64, 42, 64, 43, 68, 41, 72, 37.6, 69])
  fins([38, 59, 34, 63, 0.9])
  plates([44, 66, 46, 67, 47, 72, 44, 70.6], [44, 72, 48, 72, 50, 77, 43, 76])
  // Hips and torso
  d.mass(slate, [39, 45, 46, 45, 46, 55, 41, 58, 37, 54], [slateLight, [37, 45, 46, 45, 46, 46.6, 37, 46.6]])
  d.mass(slate, [46, 45, 53, 45, 55, 53, 51, 56, 46, 55], [slateLight, [46, 45, 55, 45, 55, 46.6, 46, 46.6]])
  for (const x of [42, 50]) {
    ringBand(p, gold, x, 51, 2.6, 2.6, 0.7, 0, 6.3)
    d.lines(gold, 0.6, [x - 1, 50, x + 1, 52, x - 1, 52, x + 1, 50])
  }
  d.mass(
    slate,
    [38, 24, 48, 25, 57, 24, 59, 30, 57, 35, 53, 39, 52, 42, 51, 45, 44, 45, 42, 39, 38, 35, 36, 30],
    [slateShade, [41, 38, 53, 38, 53, 45, 41, 45]],
    [slateLight, [37, 24, 58, 24, 58, 29, 48, 27, 37, 29]],
    [slot, [44, 34, 52, 34, 51, 37, 45, 37]],
  )
  d.lines(slateLine, 0.6, [39, 31, 43, 35, 56, 31, 53, 35])
  // Arms
  fins([30, 31, 26, 27, 1.4, 31, 34, 26, 33, 1.3])
  plates([29, 33, 34, 34, 33.4, 42, 28, 43], [28, 43, 33.6, 42, 35, 49, 30, 51])
  fins([29, 38, 24, 41, 1.1, 29, 45, 25, 47, 1])
  d.mass(red, [30, 47.6, 35, 47, 36, 52, 33, 54, 29, 52])
  d.line(redLine, [30, 50, 35, 50], 0.7)
  fins([74, 42, 81, 39, 1.4, 74, 47, 81, 47, 1.3, 73, 51, 79, 53, 1.1])
  plates([63, 39, 71, 38, 73, 49, 68, 50], [69, 50, 74, 50, 75, 56, 70.6, 57])
  d.line(redLine, [65, 44, 73, 43], 0.8)
  d.mass(core, [70.4, 56, 76, 56, 77, 60, 70, 60])
  for (const [x0, y0, x1, y1] of groups([70, 59, 69, 64, 73, 59, 73, 65, 75, 59, 76, 64], 4))
    d.limb(coreLight, [x0, y0, 1.3, x1, y1, 0.9], 0.8)
  // Shoulder discs
  d.disc(brass, 37, 28, 5.4, 6.8, 0.8)
  p.ell(brassShade, 37, 29, 4.2, 5.6)
  p.ell(brass, 36, 28, 4, 5.2)
  p.ell(brassLight, 35, 25, 1.8, 2.2)
  d.arc(brassShade, [34, 31, 35, 28, 37, 29], 1, 0.7)
  d.arc(brassShade, [37, 29, 39, 30, 38, 32], 1, 0.7)
  d.disc(brass, 68, 34, 5.8, 6.2, 0.8)
  p.ell(brassLight, 67, 32, 2, 2.2)
  ringBand(p, brassShade, 68.4, 34.6, 4.4, 4.6, 0.8, 0, 6.3)
  ringBand(p, brassShade, 68.4, 34.6, 2.4, 2.6, 0.7, 0, 6.3)
  p.ell(brassShade, 68.4, 34.6, 0.8, 0.8)
  // The emblem and the head
  d.thin(gold, [44, 28, 50, 28, 50, 32.4, 44, 32.4], 0.6)
  p.rect(frame ? '#fff4b8' : '#ffe08c', 45, 28.4, 4, 3.6)
  d.lines(gold, 0.6, [46, 30, 48, 30, 47, 29, 47, 31])
  d.mass(
    slate,
    [42, 19, 50, 19, 51, 24, 49, 27.6, 46, 28.4, 43, 27.6, 41, 24],
    [slateLight, [42, 19, 50, 19, 50, 21, 42, 22]],
    [slot, [43, 23, 50, 23, 49, 26, 44, 26]],
  )
  pins([43, 20, 41, 15, 0.9, 46, 20, 45, 15, 0.9, 48, 20, 50, 16, 0.9])
}

const [robe, robeLight, robeShade, trim, trimLight, trimShade] = [
  '#3a3040',
  '#56485c',
  '#241c2a',
  '#a8946c',
  '#d0bc90',
  '#76644a',
]

function openFan(d: InkedPen, frame: number): void {
  const { p } = d
  const [paper, paperShade, brush] = ['#d0cec4', '#a89e9e', '#3a2e2e']
  const [px, py] = [52.6, 62.4]
  const edge = [
    49.8,
    50.6,
    50.6,
    44 - 0.24 * frame,
    53.6,
    38.6 - 0.32 * frame,
    57.6,
    36.4 - 0.32 * frame,
    61.6,
    37.6 - 0.24 * frame,
    65,
    41.6,
    66.6,
    47.6,
    66,
    54,
    63.4,
    59.6,
  ]
  const tips = groups(edge, 2)
  const ribs = tips.flatMap((tip) => [px, py, ...tip])
  const band = [...edge, ...tips.toReversed().flatMap(([x, y]) => [px + 0.42 * (x - px), py + 0.42 * (y - py)])]
  d.lines(d.ink, 1.1, ribs)
  d.lines(robeLight, 0.5, ribs)
  d.mass(paper, band, [paperShade, [px, py, 58, 57, ...edge.slice(-6)]])
  p.clipPoly(band, () => d.lines(paperShade, 0.4, ribs))
  d.arc(brush, [57, 45, 61, 42, 63, 47], 1.4, 0.9)
  d.arc(brush, [63, 47, 63, 51, 59, 52], 1.2, 0.8)
  d.line(trim, edge, 0.9)
  d.lines(trim, 1, [...ribs.slice(0, 4), ...ribs.slice(-4)])
  d.disc(trim, 53, 63, 1.8)
  p.ell(trimLight, 52.4, 62.4, 0.8, 0.8)
  const fingers = [51, 46, 54, 52, 53, 45, 55, 50, 54, 46, 56, 48]
  d.lines(d.ink, 1.7, fingers)
  d.lines(robe, 1, fingers)
}

export const spectral: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#0c0a10')
  const [red, redLight, redShade, shoePanel, ribbon] = ['#a84848', '#c86a60', '#6c2a2a', '#786c84', '#dcd8d8']
  d.mass(robeShade, [46, 57, 50, 57, 60, 66, 70, 77, 83 + 0.8 * frame, 87, 68, 80, 57, 71, 46, 62])
  d.arc(robeLight, [49, 59, 62, 70, 82, 87], 0.6, 0.3)
  // Legs
  d.mass(robeShade, [40, 50, 44.6, 50, 44.4, 66, 43.4, 80, 41, 80, 40, 66])
  d.line(robeLight, [44, 53, 43, 76], 0.7)
  d.mass(robe, [41, 80, 43.6, 80, 45, 88, 43.6, 92, 41, 90], [shoePanel, [42, 84, 44, 84, 44, 88, 42, 88]])
  d.line(trim, [41, 80, 43, 80], 0.6)
  d.line(robeShade, [44, 88, 45, 92], 1)
  d.mass(robe, [33, 50, 39, 50, 39, 66, 37.6, 84, 34.6, 84, 33.4, 68], [robeLight, [34, 51, 36, 51, 35.6, 63, 34, 63]])
  d.line(robeLight, [36, 68, 36, 82], 0.6)
  d.mass(
    trim,
    [36.5, 58, 40, 62.6, 36.5, 67, 33, 62.6],
    [red, [36.5, 60, 39, 62.8, 36.5, 66, 34, 62.8]],
    [redLight, [36.5, 60, 36.5, 62.8, 34, 62.8]],
  )
  d.arc(trim, [34, 66, 36, 70, 35, 73], 0.7, 0.5)
  d.arc(trim, [38, 66, 37, 70, 38, 73], 0.7, 0.5)
  d.mass(robe, [34.4, 84, 38, 84, 38, 91, 36, 96, 33, 95], [shoePanel, [34.4, 87, 37, 87, 36.4, 92, 34, 92]])
  d.line(trim, [34, 85, 38, 85], 0.7)
  d.line(robeShade, [37, 92, 39, 96], 1.1)
  // The robe
  d.mass(robe, [31, 38, 43, 38, 46, 46, 45, 52, 41, 55, 32, 55, 29, 48], [robeLight, [31.4, 39, 33, 39, 32.4, 48, 30.6, 48]])
  d.line(trim, [31, 40, 29, 48, 32, 55], 0.7)
  d.line(trim, [43, 40, 46, 46, 45, 52, 41, 55], 0.7)
  d.mass(red, [32, 30, 39, 30, 38.6, 50, 35, 58, 32, 50], [redShade, [35.6, 30, 40, 30, 40, 58, 35, 58]])
  d.line(trim, [32, 31, 32, 50, 35, 58, 38.6, 50, 39, 31], 0.7)
  d.lines(trim, 0.5, [33, 40, 35, 44, 38, 40, 35, 44, 33, 48, 35, 44, 38, 48, 35, 44, 34, 49, 35, 53, 37, 49, 35, 53])
  d.mass(robe, [33, 30, 40, 30, 39, 36, 36, 38, 33.4, 36])
  d.mass(robe, [41, 25, 47, 24, 50, 30, 52, 38, 53, 44, 49, 45, 46, 37, 42, 31], [robeLight, [44, 25, 47, 25, 49, 30, 46, 29]])
  d.line(trim, [49, 38, 52, 38], 1.2)
  d.mass(robe, [49, 44, 53, 43, 55, 46, 53, 49, 50, 48])
  openFan(d, frame)
  // Medallion and shoulders
  d.mass(
    trim,
    [33, 23, 39, 23, 41, 27, 39, 31, 36, 32, 32.6, 31, 31, 27],
    [trimLight, [31, 27, 33, 23, 38, 23, 34, 26]],
    [trimShade, [41, 26, 41, 32, 35, 32, 38, 29]],
  )
  d.disc(robeShade, 35, 26, 2, 1.8)
  d.lines(trimLight, 0.5, [34, 26, 36, 26, 35, 25, 35, 27])
  d.mass(robe, [25, 23, 26, 18, 31, 17, 34, 19, 33, 24, 29, 26])
  d.line(trim, [25, 23, 26, 18, 31, 17, 34, 19], 0.8)
  d.spike(trim, trimLight, 26, 19, 3.2, 3.4, 0.7, 0.8, 0.5)
  d.mass(robe, [40, 18, 46, 16, 51, 19, 53, 24, 50, 29, 45, 26, 41, 23], [robeLight, [41, 18, 46, 16, 51, 19, 50, 21, 45, 19]])
  d.line(trim, [40, 18, 46, 16, 51, 19, 53, 24, 50, 29], 0.8)
  d.spike(trim, trimLight, 51, 18, 4.2, -0.4, 0.7, 0.8, 0.5)
  // The rod in the left hand
  d.limb(robeShade, [31, 25, 2.2, 17, 39, 2.2], 1)
  d.lines(trim, 2.4, [19, 37, 17, 39, 30, 26, 31, 25])
  d.line(trim, [23, 33, 21, 34], 2.2)
  d.mass(robe, [26, 24, 29, 23, 31, 25, 28, 28, 25, 27])
  d.mass(robe, [23, 27, 27, 28, 26, 31, 23.6, 32, 22, 30])
  d.line(trim, [23, 27, 26, 28], 0.7)
  // The head
  d.mass(robe, [35, 7, 41, 7, 43, 12, 42.6, 19, 38, 21, 33.6, 19, 33, 12])
  d.mass(
    trim,
    [35.4, 10, 40.6, 10, 41, 15, 39.6, 18, 38, 19, 36, 17.6, 35, 14],
    [trimLight, [36, 10, 38, 10, 37.6, 15, 36, 15]],
    [d.ink, [36, 12.4, 41, 12, 41, 14, 36, 14.6]],
    [trimShade, [38.4, 15, 40, 18, 37, 19]],
  )
  shard(p, trimLight, undefined, 38, 11, 2.6, -1.57, 0.7)
  d.mass(robeShade, [34, 8, 35.4, 4, 38, 3, 41, 4, 42, 7.4, 38, 9])
  d.line(robeLight, [36, 5, 41, 5], 0.6)
  for (const [x0, y0, x1, y1] of groups([35, 8, 29, 8, 42, 6, 48, 5], 4)) {
    d.limb(robeShade, [x0, y0, 0.9, x1, y1, 0.9], 0.7)
    p.ell(trim, x1, y1, 0.9, 0.9)
  }
  d.mass(ribbon, [41, 6, 43, 7, 44.4, 16, 45, 27, 42.6, 24, 42, 15], ['#a8a0a4', [42.4, 6, 46, 6, 46, 27, 44, 27, 43.2, 16]])
  d.line('#f4f2f2', [42, 9, 43, 20], 0.5)
  d.mass(ribbon, [33.6, 11, 34.6, 12, 35, 18, 34, 22, 33, 18])
}
