// A doctor in a mask, between a bandaged arm and a patient who breathes oxygen.
import type { Points } from '../../pen.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { each, moved, trace } from '../curves.ts'

const HAIR = { dark: '#24485e', body: '#33637e', light: '#4f8aa8', shine: '#7cb6ce' }
const COAT = { light: '#eef0f4', shade: '#cdd2dc', line: '#9aa2b4' }
const GLOVE = { body: '#6a8ac4', light: '#9ab8e2', dark: '#4a64a0' }

export const postop: ConeScene = (b) => {
  ward(b)
  b.front()
  hair(b)
  face(b)
  mask(b)
  coat(b)
  pendantAndBow(b)
  rightArm(b)
  bandagedArm(b)
  leftArm(b)
  patient(b)
  bedsideTable(b)
}

function ward(b: ConeBrush): void {
  b.sky(['#5e8890', '#9cc0c4', '#c4dcdc'])
  b.poly('#e8f2f2', [22, 0, 78, 0, 74, 40, 70, 70, 30, 70, 26, 40])
  b.poly('#f8fcfc', [34, 0, 64, 0, 60, 30, 38, 30])
  // The curtains.
  b.poly('#2c5a64', [0, 0, 18, 0, 22, 30, 16, 70, 0, 80])
  b.poly('#2c5a64', [82, 0, 100, 0, 100, 60, 86, 40])
  b.poly('#3e7682', [8, 0, 16, 0, 18, 30, 12, 60, 6, 66])
  b.poly('#4a8a96', [88, 0, 96, 0, 98, 30, 90, 24])
  b.line('#1e3a44', [4, 0, 10, 20, 6, 46], 1.6)
  b.line('#1e3a44', [96, 0, 90, 18, 94, 40], 1.8)
  b.line('#30484e', [78, 0, 84, 10, 88, 6], 1.2)
  b.poly('#b8c8cc', [0, 96, 50, 104, 100, 96, 100, 140, 0, 140])
}

function hair(b: ConeBrush): void {
  b.poly(
    HAIR.dark,
    [24, 14, 30, 4, 44, 0, 58, 2, 68, 10, 72, 24, 70, 40, 66, 50, 60, 46, 56, 36, 38, 36, 34, 48, 30, 58, 26, 52, 24, 36],
  )
  b.poly(HAIR.body, [26, 18, 32, 8, 44, 3, 56, 5, 64, 12, 66, 24, 62, 30, 56, 24, 36, 24, 30, 30, 28, 40])
  b.poly(HAIR.dark, [30, 40, 32, 56, 28, 62, 34, 58, 36, 46])
  b.poly(HAIR.light, [27, 36, 26, 50, 29, 60, 31, 52, 30, 40])
  b.poly(HAIR.shine, [27, 50, 28, 58, 30, 56])
  b.poly(HAIR.light, [64, 30, 68, 42, 66, 50, 63, 44])
}

function face(b: ConeBrush): void {
  b.poly('#f6e2d8', [34, 22, 56, 22, 57, 34, 54, 40, 47, 45, 40, 42, 35, 34])
  b.poly('#e4c2b6', [34, 22, 37, 22, 37, 34, 40, 41, 35, 34])
  // The fringe.
  const crown = [32, 22, 36, 14, 44, 10, 52, 11, 58, 16, 59, 24, 56, 29]
  b.poly(HAIR.body, [...crown, 54, 23, 52, 30, 49, 22, 46, 31, 43, 22, 40, 30, 38, 23, 35, 31, 32, 30])
  b.line(HAIR.dark, [44, 10, 46, 31], 0.6)
  b.line(HAIR.dark, [38, 13, 38, 23], 0.6)
  b.line(HAIR.dark, [52, 12, 53, 26], 0.6)
  b.line(HAIR.dark, [56, 16, 56, 29], 0.6)
  b.line(HAIR.shine, [36, 12, 44, 8, 52, 9], 0.8)
  b.line(HAIR.light, [40, 14, 44, 20], 0.6)
  b.line(HAIR.light, [50, 13, 53, 20], 0.6)
  eye(b, 39, 29.5, -1)
  eye(b, 52, 29, 1)
  b.line('#4a2a30', [37, 26.2, 42, 25.6], 0.5)
  b.line('#4a2a30', [49, 25.4, 54, 26], 0.5)
}

/** `side` is where its outer corner lies. */
function eye(b: ConeBrush, x: number, y: number, side: number): void {
  b.at(x, y, {}, () => {
    const iris = 0.2 * side
    b.poly('#fbf6f4', [-3.6, 0.2, 3.6, -0.2, 3, 2.4, -3, 2.4])
    b.ell('#5a1020', iris, 1.2, 2.1, 1.9)
    b.ell('#c8283a', iris, 1.4, 1.7, 1.5)
    b.ell('#f07080', iris, 2.2, 1.1, 0.6)
    b.ell('#3a0a14', iris, 1, 0.7, 0.9)
    b.rect('#ffffff', iris - 1.2, 0.2, 0.8, 0.8)
    b.poly('#e0b8ae', [-3.8, -1.6, 3.8, -2, 3.6, 0.1, -3.6, 0.4])
    b.line('#2a1418', [-3.8 * side, 0.6, 0, -0.1, 3.8 * side, -0.3, 4.6 * side, -1.2], 0.9)
    b.line('#c89a92', [-2.6, 3.1, 2.6, 2.9], 0.4)
  })
}

function mask(b: ConeBrush): void {
  b.poly('#f4f6f8', [35, 32.5, 57, 32, 56, 39, 51, 43.5, 46, 45, 41, 43, 36, 39])
  b.poly('#d4d8e0', [48, 32.2, 57, 32, 56, 39, 51, 43.5, 47, 44.8])
  for (const y of [35, 38, 41]) b.line('#c0c6d0', [38, y, 54, y - 0.2], 0.35)
  b.line('#d8dce4', [35, 33, 33, 30], 0.5)
  b.line('#d8dce4', [57, 32.2, 59, 29], 0.5)
  // The high collar.
  b.poly('#1e1a1c', [40, 43, 54, 42, 55, 52, 40, 52])
  b.poly('#2e2a2c', [40, 43, 46, 44.6, 46, 52, 40, 52])
  for (const y of [46, 49]) b.line('#3e3a3c', [40, y, 55, y - 0.4], 0.35)
  b.ring('#9aa0a8', 46.6, 49, 1.2, 1.2, 0.6)
}

function coat(b: ConeBrush): void {
  b.poly(
    COAT.shade,
    [20, 56, 30, 50, 40, 50, 47, 56, 56, 50, 70, 48, 78, 52, 80, 62, 78, 80, 74, 96, 66, 104, 40, 108, 22, 106, 16, 90],
  )
  b.poly(COAT.light, [22, 58, 32, 52, 40, 52, 46, 60, 46, 88, 30, 98, 18, 90])
  b.poly(COAT.light, [48, 60, 56, 52, 68, 50, 76, 54, 76, 66, 74, 84, 68, 90, 52, 90])
  b.poly('#1a1618', [40, 52, 47, 56, 54, 52, 52, 66, 42, 66])
  b.poly(COAT.line, [46, 66, 48, 90, 46, 92, 44, 66])
  b.line(COAT.line, [26, 70, 30, 96], 0.6)
  b.line(COAT.line, [74, 60, 70, 88], 0.6)
  // The belt, a button and a badge.
  b.poly(COAT.light, [30, 86, 72, 84, 72, 89, 30, 92])
  b.line(COAT.line, [30, 92, 72, 89], 0.5)
  b.rect('#b8bec8', 58, 85, 5, 5)
  b.ring('#5a5e68', 28, 90, 1.6, 2.4, 0.7)
  b.poly('#f6f8fa', [37, 67, 44, 66.6, 44, 68.6, 37, 69])
}

function pendantAndBow(b: ConeBrush): void {
  b.line('#2a2a30', [42, 52, 47.6, 58, 53, 52], 0.6)
  b.ell('#6a8a2a', 47.6, 61, 4.2, 4.4)
  b.ell('#a8d440', 47.4, 61.4, 3.6, 3.8)
  b.ell('#d8f480', 46.4, 59.8, 1.4, 1.6)
  b.poly('#a8d440', [45, 64, 50, 64, 47.6, 70])
  b.rect('#3a3a3a', 46.6, 56.2, 2, 1.4)
  b.line('#ffffff', [45, 60, 45.6, 58.6], 0.4)
  // The bow at her shoulder.
  b.poly('#a8203a', [10, 66, 26, 60, 32, 66, 28, 74, 14, 76])
  b.poly('#c8283c', [12, 66, 0, 60, -2, 72, 4, 74, 0, 84, 10, 78, 16, 76])
  b.poly('#e04c5c', [10, 67, 2, 63, 1, 70, 8, 72])
  b.poly('#8a1a2c', [4, 74, 0, 84, 8, 80])
  b.line('#701428', [14, 68, 26, 64], 0.5)
}

function glove(b: ConeBrush, outline: Points, highlight: Points, fingers: readonly Points[]): void {
  b.poly(GLOVE.dark, moved(outline, 0.3, 0.4))
  b.poly(GLOVE.body, outline)
  b.poly(GLOVE.light, highlight)
  for (const finger of fingers) {
    b.line(GLOVE.dark, finger, 2)
    b.line(GLOVE.body, finger, 1.3)
  }
}

function rightArm(b: ConeBrush): void {
  b.poly(COAT.shade, [68, 50, 78, 54, 80, 68, 74, 80, 62, 82, 58, 76, 68, 72, 70, 62])
  b.poly(COAT.light, [70, 52, 77, 56, 77, 68, 72, 76, 64, 78, 68, 70])
  b.line(COAT.line, [70, 54, 74, 66, 70, 74], 0.5)
  glove(
    b,
    [42, 72, 52, 70, 60, 74, 62, 80, 54, 82, 46, 80],
    [46, 72, 52, 71, 56, 74, 50, 75],
    [
      [44, 74, 38, 75],
      [44, 76, 37, 77.6],
      [45, 78, 39, 80],
      [47, 80, 42, 82.4],
    ],
  )
  // The stethoscope.
  b.line('#9aa0aa', [36, 75, 30, 73, 26, 72], 1)
  b.ell('#e4e8ee', 24, 71.6, 2.8, 2)
  b.ell('#a8b0bc', 24, 71.6, 1.4, 1)
  b.line('#7a8290', [36, 75, 40, 78, 44, 86, 46, 96], 0.8)
}

function bandagedArm(b: ConeBrush): void {
  b.poly('#f0d4c6', [0, 92, 22, 94, 40, 98, 40, 104, 22, 102, 0, 102])
  b.poly('#dab6a8', [0, 99, 22, 100, 40, 103, 40, 104, 22, 102, 0, 102])
  b.poly('#efe8dc', [16, 92.6, 30, 95, 30, 103, 16, 101.6])
  for (const x of [19, 23, 27]) b.line('#c8bcac', [x, 93.4, x - 0.6, 102], 0.5)
}

function leftArm(b: ConeBrush): void {
  b.poly(COAT.shade, [6, 76, 22, 80, 24, 96, 10, 98, 4, 88])
  b.poly(COAT.light, [8, 78, 20, 82, 20, 94, 10, 95])
  glove(
    b,
    [4, 94, 14, 92, 20, 96, 18, 104, 8, 106, 2, 102],
    [6, 95, 12, 93.6, 16, 96, 10, 98],
    [
      [16, 98, 24, 96],
      [17, 100, 26, 99],
      [16, 103, 24, 103],
      [12, 105, 18, 107],
    ],
  )
  // The hem of her coat.
  b.poly(COAT.light, [0, 106, 20, 104, 44, 110, 64, 114, 60, 140, 0, 140])
  b.poly(COAT.shade, [0, 120, 20, 116, 40, 122, 50, 140, 0, 140])
  b.line(COAT.line, [10, 110, 30, 116, 42, 128], 0.6)
}

function patient(b: ConeBrush): void {
  b.poly('#2a1e18', [74, 62, 84, 54, 96, 52, 100, 54, 100, 108, 92, 104, 86, 96, 80, 84])
  b.poly('#4a362a', [80, 62, 88, 56, 98, 56, 100, 62, 94, 64, 86, 68])
  for (const [x0, y0, x1, y1] of [
    [84, 58, 80, 80],
    [90, 57, 92, 100],
    [96, 58, 98, 104],
    [88, 60, 86, 92],
  ]) {
    b.line('#5a4434', [x0, y0, (x0 + x1) / 2 + 1.4, (y0 + y1) / 2, x1, y1], 0.7)
  }
  b.poly('#f4dccc', [84, 66, 96, 64, 99, 70, 99, 84, 92, 88, 86, 84, 83, 76])
  b.poly('#e4c4b4', [92, 64, 96, 64, 99, 70, 99, 84, 94, 86])
  b.poly('#3a2a22', [84, 66, 90, 62, 97, 63, 94, 68, 88, 70, 85, 72])
  b.line('#3a2420', [86, 74.6, 89, 75.6, 92, 75], 0.6)
  b.line('#3a2420', [87, 72.6, 91, 72.4], 0.4)
  // The oxygen mask, her clothes and the hose.
  b.poly('#eef2f6', [82, 78, 92, 76, 96, 82, 92, 90, 84, 90, 80, 84])
  b.poly('#c8d0da', [82, 84, 92, 82, 92, 90, 84, 90])
  b.ell('#ffffff', 85, 79.6, 2, 1.2)
  b.line('#e8ecf0', [92, 77, 99, 72], 0.6)
  b.line('#e8ecf0', [94, 86, 100, 88], 0.6)
  b.poly('#1a1416', [86, 92, 100, 88, 100, 104, 90, 104])
  const hose = trace(24, (u) => [81 - 14 * u + 2 * Math.sin(3 * u), 86 + 16 * u])
  b.line('#3a3c50', hose, 3)
  for (const [x, y] of each(hose, 2).filter((_, i) => i % 2 === 0)) b.line('#6a6e88', [x - 1.4, y, x + 1.4, y + 0.4], 0.6)
}

function bedsideTable(b: ConeBrush): void {
  b.poly('#141012', [58, 106, 72, 100, 100, 102, 100, 140, 64, 140])
  b.poly('#2a2226', [66, 110, 80, 104, 100, 106, 100, 112, 78, 112])
  b.poly('#221c1a', [60, 106, 72, 102, 84, 104, 70, 112])
  // A jar of flowers.
  b.poly('#8a959c', [72, 98, 86, 97, 88, 122, 72, 123])
  b.poly('#2a3426', [73, 108, 87, 107, 87, 122, 73, 122])
  b.rect('#c4d0d4', 73, 99, 3, 22)
  b.poly('#3a3a40', [71.6, 95, 86.6, 94.6, 86.8, 98, 71.8, 98.4])
  for (const [x, y, r] of each([77, 112, 1.8, 81, 109, 2.2, 84, 114, 1.4], 3)) {
    b.line('#e8e0a8', [x, y + 6, x, y + 1], 0.6)
    b.ell('#fce890', x, y, r, 0.6 * r)
    b.ell('#ffffff', x - 0.3 * r, y - 0.2, 0.4 * r, 0.25 * r)
  }
  // Two bottles, one of them fallen.
  const [glass, cap] = ['#4a2c16', '#2a1a10']
  b.rect(glass, 60, 118, 8, 14)
  b.rect('#d8c8a8', 60, 122, 8, 4)
  b.rect(cap, 59.6, 116, 8.8, 2.4)
  b.poly(glass, [74, 128, 84, 125, 86, 132, 76, 136])
  b.poly(cap, [84, 125, 86, 124.4, 88, 131, 86, 132])
}
