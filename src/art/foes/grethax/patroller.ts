// A soldier of the patrol: pale steel over blue cloth, and a polearm longer than he is.
import { curve } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { type Bend, groups, InkedPen, spiral } from './inked-pen.ts'

/**
 * Paints a striding figure in four layers: legs, body, polearm and helmet. The painter makes one
 * InkedPen and passes it to a helper for each of the first three, then paints the helmet itself.
 * The order matters, since the polearm has to cross the body and the helmet has to cover the neck.
 * The frame only brightens the glow of the blade, so the shape is the same on each frame.
 */
const [steel, steelLight, shine, steelShade, dark] = ['#9c9c92', '#c6c6ba', '#e2e2d8', '#76766e', '#34343c']
const [cloth, clothLight, cloud, clothShade, navy] = ['#86aac4', '#bcd2e6', '#dce8f4', '#5a7ea8', '#2a3a66']
const [strap, strapLight, skin] = ['#5a2e2e', '#7c4040', '#f4d8cc']
/**
 * The radius at step k is r times 1 - k / 20, so after 14 steps the curl stops at 0.3 of its size:
 * 2.4 shrinks to 0.72. Keep shrink above steps, or the radius would reach zero and then turn
 * negative.
 */
const CLOUD = { steps: 14, turn: 4.4, shrink: 20, start: 3.4, squash: 0.85 }

function legs(d: InkedPen): void {
  // Spiral returns pairs of points, which curve takes as they are, whereas d.line wants a flat
  // list of numbers. Nothing clips the curl, so its centre has to lie well inside the cloth.
  const clouds = (x: number, y: number): void => curve(d.p, cloud, spiral(x, y, 2.4, CLOUD), 0.9, 0.5)
  d.mass(
    cloth,
    [54, 51, 58, 50, 62, 55, 63, 62, 61, 66, 56, 65, 54, 58],
    [clothShade, [53, 62, 64, 60, 64, 67, 53, 67]],
    [clothLight, [54, 51, 58, 50, 57, 55, 54.4, 57]],
  )
  clouds(60, 56)
  d.mass(navy, [56, 64, 62.6, 63, 64, 66, 62, 69, 57, 68])
  d.mass(steel, [57, 69, 63, 69, 65, 76, 66, 85, 59.6, 85, 57, 77], [steelLight, [56, 69, 59, 69, 60.4, 78, 57.6, 78]])
  d.line(navy, [62, 70, 63, 83], 1.1)
  // The spike at the knee is drawn over the shin plate, with a finer rim than thorns uses by
  // default.
  d.thorns(steel, shine, [58, 69, 54, 67, 1], 0.9, 0.7)
  d.mass(steel, [59, 85, 65, 85, 67, 92, 66.4, 96, 58, 96, 58.4, 91], [steelLight, [58, 85, 61, 85, 60.4, 96, 57, 96]])
  d.line(steelShade, [59, 90.4, 66, 90.4], 0.6)
  // The near leg is in the air
  d.mass(
    cloth,
    [45, 50, 51, 50, 53, 55, 52, 60, 47, 61, 43, 57],
    [clothLight, [43, 50, 49, 50, 47, 54, 43.6, 57]],
    [clothShade, [49, 57, 54, 55, 54, 62, 48, 62]],
  )
  clouds(48, 56)
  // A navy band over the join, painted before the steel so that the greave overlaps its lower
  // edge.
  d.mass(navy, [45, 60, 50.6, 60.4, 51, 63, 48, 64, 44, 63])
  d.mass(steel, [46, 62, 52, 63, 53, 67, 51, 70, 46, 69, 45, 65], [steelLight, [45, 62, 48, 62, 48, 69, 45, 69]])
  d.mass(steel, [46, 68, 52, 68, 53, 72, 51, 74, 42, 74, 41, 72.4], [steelLight, [46, 68, 52, 68, 50, 70, 43, 72, 42, 71.6]])
}

function body(d: InkedPen): void {
  const { p } = d
  d.mass(
    cloth,
    [48, 45, 59, 44, 60, 50, 58, 54, 50, 53, 47, 50],
    [clothShade, [55.4, 44, 61, 44, 61, 55, 55, 55]],
    [clothLight, [47, 45, 52, 44.6, 50.6, 49, 47, 50]],
  )
  d.mass(cloth, [49, 29, 57, 28, 60, 34, 59, 42, 57, 48, 49, 48, 47, 38])
  d.mass('#2e6a7c', [50, 28, 55, 26, 59, 29, 59, 33, 55, 35, 51, 33])
  d.lines(shine, 0.7, [51, 28.4, 55, 26, 55, 26, 58.4, 28.4])
  p.poly(strap, [53, 31, 54.6, 31, 56.4, 40, 54.6, 40])
  d.mass(steel, [48, 32, 52.4, 31, 53, 36, 52, 40, 49, 39, 48, 36], [steelLight, [47, 31, 54, 31, 53, 34, 48, 35]])
  d.mass(strap, [50, 40, 58, 39, 59, 43, 51, 45], [strapLight, [49, 39, 60, 38, 60, 40.6, 49, 41.8]])
  d.thin(steel, [53, 40.6, 55.6, 40.2, 56, 42.6, 53.4, 43])
  // Wings of the shoulder
  const wings: [Bend, number][] = [
    [[55, 34, 57, 25, 65, 19], 5],
    [[60, 32, 62, 27, 67, 25], 3.8],
  ]
  // Three strokes on the same bend form a wing: ink, steel and a highlight. For the first they
  // narrow from 6.4 to 1.2, 5 to 0.5 and 1.5 to 0.2. A bough would not do, as it adds the same rim
  // at both ends, while here the ink stands out by 1.4 at the root and 0.7 at the tip.
  for (const [[x0, y0, cx, cy, x1, y1], w] of wings) {
    d.arc(d.ink, [x0, y0, cx, cy, x1, y1], w + 1.4, 1.2)
    d.arc(steel, [x0, y0, cx, cy, x1, y1], w, 0.5)
    // Root and bend are nudged up and to the right but the tip is not, so the highlight runs along
    // the upper edge and meets the steel at the point.
    d.arc(shine, [x0 + 0.4, y0 - 0.6, cx + 0.4, cy - 0.4, x1, y1], 0.3 * w, 0.2)
  }
  // The shoulder plate comes after the wings so that it overlaps their broad roots.
  d.mass(
    steel,
    [56, 34, 60, 30.4, 66, 30, 69.6, 34, 70, 39, 66, 42, 59, 42, 55, 38],
    [steelLight, [55, 35, 60, 30, 67, 30, 65, 33.4, 59, 35]],
    ['#b4a88c', [56, 38, 62, 35.4, 70, 36, 70, 39.6, 62, 39, 57, 41.4]],
  )
  d.arc('#d8ceb0', [58, 38, 62, 36, 68, 37], 0.8, 0.5)
  d.mass(steel, [59, 41, 68, 40, 70, 44, 67, 49, 61, 50, 58, 45], [steelShade, [58, 46.4, 70, 45, 70, 51, 58, 51]])
  d.line(steelLight, [59.4, 42, 67, 41], 0.7)
  d.mass(navy, [39, 29, 45, 28, 49, 30, 48, 33, 41, 33])
  d.mass(steel, [40, 29, 44, 28, 45, 31, 43, 32.4, 40.4, 32], [steelLight, [40, 28, 45, 28, 45, 29.8, 40, 30.2]])
}

function polearm(d: InkedPen, glow: string): void {
  d.limb('#0e1a5e', [34, 22, 1.9, 81, 85, 1.9], 0.9)
  d.line('#3a4ea0', [34, 22, 79, 83], 0.6)
  // The angle comes from a rise of 11.2 over a run of 8.6, about 0.92 radians, nearly the slope of
  // the shaft at 0.93. If the shaft is moved, this has to be turned with it.
  d.spike(steel, shine, 72, 74, 13, Math.atan2(11.2, 8.6), 1.5, 1, 0.7)
  d.line('#2a4ad0', [74, 77, 78, 82], 0.8, 0.4)
  // Patches are painted in the order given, so the glow must stay last or the dark inlay would
  // cover it.
  d.mass(
    steel,
    [19, 3, 22, 4, 25, 5.4, 28, 8, 30, 11, 32, 13, 33, 15, 35, 20, 33, 23, 30, 21, 27, 18, 23, 13, 20, 9, 18, 5.6],
    [steelLight, [18, 3, 20.4, 4, 22, 9, 25, 13, 28.4, 18, 27, 19, 19, 9]],
    ['#14182a', [23, 6, 25.6, 7.4, 30, 13, 33, 19, 31.4, 20.4, 27, 15, 24, 10]],
    [glow, [25.4, 9.4, 27, 10, 31, 17, 30.6, 19, 27.4, 14.6]],
  )
  d.line('#f0feff', [26.4, 11, 29, 16], 0.6)
  d.mass(dark, [30, 21, 33, 20, 37, 23, 36, 25, 32, 24])
  d.line(steelLight, [30.6, 21.4, 35.6, 23.4], 0.5)
  // The hand follows the shaft, which passes through it at about 37, 26, so the fingers appear to
  // close around the pole.
  d.mass(skin, [36, 26, 39, 25, 40.4, 28, 38, 30, 35.4, 29])
  d.line('#b88a7c', [36.4, 27.4, 39.2, 27], 0.4)
  d.mass(steel, [54, 45, 57, 44, 59, 47, 57.4, 50, 54.4, 49], [steelLight, [53, 44, 60, 43, 59, 46, 54, 47]])
}

export const patroller: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#0e1018')
  legs(d)
  body(d)
  polearm(d, frame ? '#a8f4ff' : '#38d8ff')
  // The helmet
  d.mass(
    steel,
    [47, 16, 49, 12.4, 52, 11, 55, 13, 56, 18, 55.6, 24, 54, 29, 51, 30, 48.6, 27, 47, 23, 46, 19],
    [steelLight, [46, 16, 50, 11, 52, 12, 50, 16, 48.4, 21, 46, 20]],
    [steelShade, [51, 27, 56, 21, 56, 31, 50, 31]],
  )
  d.p.poly(dark, [48, 20, 54.6, 19, 55, 24, 52.6, 27, 49.4, 25])
  // Three bars, 1.6 apart, laid over the dark opening, which therefore has to be filled first.
  for (const x of [50, 51.6, 53.2]) d.line(steel, [x, 19.4, x, 24.6], 0.6)
  for (const [x0, y0, x1, y1, w] of groups([49, 13, 48, 10, 1, 51, 12, 52, 9, 0.9, 47, 18, 44, 17, 0.8], 5))
    d.thorns(steel, shine, [x0, y0, x1, y1, w], 0.9, 0.7)
  d.bough(dark, [53, 19, 57, 16, 61, 17], 1.3, 0.5, 0.8)
}
