// The guards of stone: a turret, a spider, and the fortress that walks.
import type { Pen, Point } from '../../pen.ts'
import { curve, ringBand } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const EDGE = '#16161c'

/** Courses of hewn stone between two slanting sides; each block has its own light. */
function masonry(p: Pen, top: number, foot: number, half: (y: number) => number, tones: readonly string[]): void {
  const high = 8
  for (let y = top, row = 0; y < foot - 1; y += high, row++) {
    const reach = half(y)
    const w = reach / 2.5
    for (let x = -reach - (row % 2 ? w / 2 : 0), i = 0; x < reach; x += w, i++) {
      const [left, right] = [Math.max(x, -reach), Math.min(x + w, reach)]
      if (right - left < 1) continue
      const lit = left < -0.3 * reach ? 2 : left > 0.25 * reach ? 0 : 1
      p.rect(EDGE, 50 + left, y, right - left, high)
      p.rect(tones[lit]!, 50 + left + 0.5, y + 0.5, right - left - 1, high - 1)
      if ((i + row) % 3 === 0) p.rect(tones[lit + 1] ?? tones[2]!, 50 + left + 0.5, y + 0.5, right - left - 1, 1.4)
    }
  }
}

export const turret: FoePainter = (p) => {
  const tones = ['#524c44', '#7c746a', '#a49c8e', '#c8c0b0']
  // Rubble and moss around its foot.
  for (const [x, r] of [
    [22, 6],
    [78, 7],
    [30, 8],
    [68, 8],
  ]) {
    p.ell(EDGE, x!, 95, r! + 1.4, 5.4)
    p.ell(tones[1]!, x!, 94.6, r!, 4)
    p.ell(tones[2]!, x! - 1.6, 93.4, 0.6 * r!, 1.8)
  }
  p.poly(EDGE, [31, 46, 69, 46, 76, 97, 24, 97])
  masonry(p, 50, 95, (y) => 17.6 + (y - 50) * 0.14, tones)
  p.poly('#5a8a3c', [30, 78, 38, 82, 36, 88, 42, 95, 26, 95])
  p.poly('#86b850', [30, 80, 34, 83, 32, 90, 27, 92])
  // A rune that wakes with it.
  p.poly('#ff7a2a', [50, 58, 56, 66, 50, 75, 44, 66])
  p.poly('#2a1a14', [50, 62, 53, 66, 50, 71, 47, 66])
  p.ell('#ffe0a0', 50, 66.4, 1.4, 2)
  for (const y of [78, 84]) p.rect('#ff7a2a', 47, y, 6, 1.4)
  // The platform, and the head that turns on it.
  p.poly(EDGE, [22, 40, 78, 40, 72, 52, 28, 52])
  p.poly(tones[0]!, [24, 42, 76, 42, 71, 50, 29, 50])
  p.poly(tones[2]!, [24, 42, 56, 42, 55, 45, 26, 45])
  for (const x of [22, 36, 55, 69]) {
    p.rect(EDGE, x, 31, 10, 11)
    p.rect(tones[1]!, x + 1.4, 32.4, 7, 9)
    p.rect(tones[3]!, x + 1.4, 32.4, 7, 2)
  }
  p.ell(EDGE, 52, 27, 20, 17)
  p.ell('#3c4048', 52, 27, 18.4, 15.4)
  p.ell('#626a76', 49, 24, 14.6, 11)
  p.ell('#98a2b0', 45, 17.6, 7.6, 3.4, -0.4)
  for (const x of [38, 46, 54, 62]) p.ell('#c8a050', x, 37 - Math.abs(x - 51) * 0.16, 1.6, 1.6)
  // The barrel is aimed at us, over the left shoulder.
  p.poly(EDGE, [44, 20, 46, 38, 8, 49, 4, 33])
  p.poly('#2e323a', [44, 22, 45, 36, 9, 46.4, 6, 35])
  p.poly('#7a8492', [44, 22, 44.4, 27, 7, 38.4, 6, 35])
  for (const [x, top] of [
    [30, 25],
    [18, 28.6],
  ])
    p.poly('#c8a050', [x!, top!, x! + 4, top! - 1.2, x! + 5, top! + 14.6, x! + 1.4, top! + 15.6])
  p.ell(EDGE, 6, 41, 5.4, 9, 0.26)
  p.ell('#ff7a2a', 6, 41, 3.4, 6.4, 0.26)
  p.ell('#ffe0a0', 5.8, 41, 1.6, 3.6, 0.26)
  p.ell(EDGE, 58, 25, 6.6, 6)
  p.ell('#ff5a2a', 58, 25, 5, 4.4)
  p.ell('#ffd0a0', 56.6, 23.6, 2, 1.7)
}

export const stoneSpider: FoePainter = (p) => {
  const [dark, plain, light, lightest, eye] = ['#2c2c38', '#50505e', '#7c7c8c', '#b0b0c0', '#ff3a2a']
  const leg = (hip: Point, knee: Point, foot: Point, far: boolean): void => {
    curve(p, EDGE, [hip, knee], 9, 11)
    curve(p, EDGE, [knee, foot], 11, 4)
    curve(p, far ? dark : plain, [hip, knee], 6, 8)
    curve(p, far ? dark : plain, [knee, foot], 8, 1.6)
    if (far) return
    curve(
      p,
      light,
      [
        [hip[0], hip[1] - 1.6],
        [knee[0], knee[1] - 2],
      ],
      2,
      2.4,
    )
    p.ell(EDGE, ...knee, 6.4, 6)
    p.ell(light, knee[0], knee[1], 4.8, 4.4)
    p.ell(lightest, knee[0] - 1.2, knee[1] - 1.4, 2.4, 1.6)
  }
  for (const side of [-1, 1]) {
    const at = (x: number, y: number): Point => [50 + side * x, y]
    leg(at(12, 56), at(30, 30), at(45, 80), true)
    leg(at(10, 58), at(22, 26), at(30, 74), true)
  }
  // The back, a boulder with runes.
  p.ell(EDGE, 50, 42, 26, 23)
  p.ell(dark, 50, 42, 24.4, 21.4)
  p.ell(plain, 47.6, 39.6, 21, 18)
  p.ell(light, 43, 32, 12, 7.6, -0.4)
  p.ell(lightest, 40, 28, 5.4, 2.4, -0.5)
  for (const points of [
    [50, 22, 47, 32, 52, 38, 48, 48],
    [62, 27, 60, 36, 66, 42],
    [34, 36, 38, 44, 35, 50],
  ]) {
    const line: Point[] = []
    for (let i = 0; i < points.length; i += 2) line.push([points[i]!, points[i + 1]!])
    curve(p, EDGE, line, 4, 3)
    curve(p, '#ff7a3a', line, 1.8, 1.2)
  }
  for (const [x, y, tip] of [
    [34, 24, 12],
    [50, 20, 5],
    [66, 24, 12],
  ]) {
    p.poly(EDGE, [x! - 5, y! + 2, x! + (x! - 50) * 0.2, tip! - 2, x! + 5, y! + 2])
    p.poly(light, [x! - 3, y! + 1, x! + (x! - 50) * 0.2, tip! + 1.6, x! + 3, y! + 1])
  }
  for (const side of [-1, 1]) {
    const at = (x: number, y: number): Point => [50 + side * x, y]
    leg(at(14, 64), at(36, 46), at(47, 97), false)
    leg(at(10, 68), at(24, 58), at(27, 98), false)
  }
  p.ell(EDGE, 50, 67, 18, 14.6)
  p.ell(dark, 50, 67, 16.4, 13)
  p.ell(plain, 48.6, 65, 14, 10.4)
  p.ell(light, 45, 59.6, 7, 3, -0.2)
  for (const [x, y, r] of [
    [43, 67, 4],
    [57, 67, 4],
    [36.6, 62, 2.2],
    [63.4, 62, 2.2],
    [46.6, 59, 2],
    [53.4, 59, 2],
  ]) {
    p.ell(EDGE, x!, y!, r! + 1.4, r! + 1.2)
    p.ell(eye!, x!, y!, r!, 0.9 * r!)
    p.ell('#ffc8b0', x! - 0.3 * r!, y! - 0.34 * r!, 0.36 * r!, 0.3 * r!)
  }
  for (const side of [-1, 1]) {
    p.poly(EDGE, [50 + side * 4, 74, 50 + side * 12, 75, 50 + side * 8, 90, 50 + side * 2, 83])
    p.poly(lightest, [50 + side * 5.6, 75.4, 50 + side * 10, 76, 50 + side * 7, 86.6, 50 + side * 4, 81])
  }
}

export const walkingFortress: FoePainter = (p) => {
  const [stone, light, dark, darkest] = ['#6e6e7a', '#8e8e9a', '#4a4a56', '#2e2e38']
  for (const side of [-1, 1]) {
    // Where its feet are, and how far behind the front ones.
    for (const [hip, knee, foot, up] of [
      [30, 44, 34, 5],
      [16, 27, 18, 0],
    ]) {
      const leg = (col: string, ...outline: readonly number[]): void =>
        p.poly(
          col,
          outline.map((at, i) => (i % 2 ? at - up : 50 + side * at)),
        )
      leg(dark, hip, 68, hip + 6, 62, knee + 3, 76, knee - 4, 80)
      leg(darkest, knee - 5, 76, knee + 4, 76, foot + 4, 97, foot - 3, 97)
      leg(dark, knee - 3, 78, knee, 78, foot + 1, 96, foot - 1, 96)
      p.ell(stone, 50 + side * knee, 77 - up, 4, 3.5)
      leg(darkest, foot - 6, 100, foot - 4, 95, foot + 5, 95, foot + 8, 100)
    }
  }
  p.poly(dark, [28, 50, 31, 54, 0, 40, 3, 36])
  p.poly(dark, [72, 50, 75, 54, 100, 40, 97, 36])
  p.ell(darkest, 50, 52, 36, 26)
  p.ell(stone, 50, 50, 34, 24)
  p.ell(light, 44, 40, 20, 10)
  // Plates one over the other, with a bolt at every corner.
  for (const [ry, w] of [
    [22, 1.6],
    [13, 1.4],
  ] as const) {
    ringBand(p, darkest, 50, 50, 33, ry, w, 0, Math.PI)
    ringBand(p, '#b4b4c4', 50, 51.6, 33, ry, 0.8, 0.2, Math.PI - 0.2)
    ringBand(p, darkest, 50, 50, 33, ry, w, Math.PI, 2 * Math.PI)
  }
  for (const x of [-27, -15, 15, 27]) {
    const reach = 23 * Math.sqrt(1 - (x / 34) ** 2)
    p.rect(darkest, 50 + x - 0.7, 50 - reach, 1.4, 2 * reach)
    for (const y of [-0.74, -0.36, 0.36, 0.74]) {
      p.ell(darkest, 50 + x + 2.6, 50 + y * reach, 1.5, 1.5)
      p.ell('#c8c8d8', 50 + x + 2.2, 49.6 + y * reach, 0.9, 0.9)
    }
  }
  // Old shells have left their dents, and rust has found them.
  for (const [x, y, r] of [
    [30, 40, 3.4],
    [68, 62, 4],
    [62, 34, 2.6],
  ] as const) {
    p.ell('#6a4030', x, y, r, 0.8 * r)
    p.ell(darkest, x + 0.6, y + 0.4, 0.66 * r, 0.5 * r)
  }
  for (const x of [26, 38, 50, 62, 74]) p.rect(dark, x - 3, 58, 6, 2)
  p.rect(dark, 34, 18, 32, 12)
  p.rect(stone, 36, 16, 28, 4)
  for (const x of [38, 48, 58]) {
    p.rect(dark, x, 10, 5, 8)
    p.rect(light, x + 1, 8, 3, 2)
  }
  p.ell(darkest, 50, 50, 9, 8)
  p.ell('#c85aff', 50, 50, 6, 5)
  p.ell('#f4d8ff', 49, 48, 2, 2)
  p.ell(dark, 50, 68, 12, 6)
  p.ell('#ff3a2a', 50, 68, 8, 4)
  p.ell('#ffd0c0', 48, 67, 2.4, 1.4)
}
