// Who stands about in the long winter: a snowman, a lamplighter and a mammoth.
import { bez, curve, glowing, plate, seg, shard, star } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'

const [rim, snow, snowL, snowS, snowD] = ['#16304e', '#dcecfa', '#ffffff', '#a4c4e4', '#5e8cbc'] as const
const [ice, iceL, iceD] = ['#6ac8f4', '#dcf8ff', '#2a7ab4'] as const
const { PI } = Math

/** Somebody gave it a post and never came back. */
export const lumbrod: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, 0, -1.4) : still
  const ball = (x: number, y: number, r: number): void => {
    p.ell(snowS, x, y, r, 0.92 * r)
    p.ell(snow, x - 0.08 * r, y - 0.08 * r, 0.88 * r, 0.8 * r)
    p.ell(snowL, x - 0.3 * r, y - 0.32 * r, 0.46 * r, 0.36 * r)
    p.ell(snowD, x + 0.34 * r, y + 0.66 * r, 0.34 * r, 0.12 * r)
  }
  // The broom.
  seg(p, '#2a1a10', 81, 20, 74, 78, 3.4)
  seg(p, '#8a6040', 81, 21, 74, 77, 2)
  glowing(p, '#2a1a10', 1, (p) => p.poly('#b88a3a', [70, 74, 79, 75, 86, 95, 62, 93]))
  for (const x of [66, 71, 76, 81]) seg(p, '#e8c878', 70 + (x - 66) / 2, 78, x, 93, 1.1)
  p.rect('#b82a30', 70, 75, 9, 2.6)

  glowing(p, rim, 1.5, (p) => {
    p.ell(snowS, 46, 79, 24, 18)
    p.ell(snowS, 46, 51, 18, 16)
    p.ell(snowS, 46, 29, 13, 12.4)
  })
  ball(46, 79, 24)
  ball(46, 51, 18)
  for (const y of [46, 54]) p.ell('#1c2030', 44, y, 1.9, 1.9)
  // Arms of old branches.
  for (const [x0, x1, x2, y1, y2] of [
    [62, 72, 79, 47, 43],
    [30, 19, 12, 49, 40],
  ] as const) {
    curve(p, '#2a1a10', bez(x0, 52, x1, y1 + 6, x2, y2, 6), 3.6, 2.4)
    seg(p, '#2a1a10', x1, y1, x1 + (x2 - x1) * 0.4, y1 - 9, 1.8, 1)
  }
  ball(46, 29, 13)
  // A scarf against itself.
  plate(p, '#5a1018', '#b82a30', [33, 37, 59, 37, 60, 43, 32, 43], 0.7)
  p.poly('#b82a30', [34, 42, 41, 42, 39, 58, 32, 57])
  p.rect('#f0c8c0', 32, 53, 7, 1.6)
  p.poly('#d8484e', [34, 37.6, 48, 37.6, 47, 40, 34, 40])
  for (const [x, w] of [
    [37, 4],
    [46, 4],
  ] as const) {
    p.poly('#1c2030', [x, 26, x + w, 27.4, x + w, 30, x, 30])
    p.snap(iceL, x + 1, 28, 1.4, 1.4)
  }
  shard(p, '#8a3a10', undefined, 43, 32, 15, PI - 0.12, 3)
  shard(p, '#ff8a3a', '#ffc890', 43, 32, 14, PI - 0.12, 2.2)
  // The cap of a sentry.
  glowing(p, '#0e1022', 1, (p) => p.poly('#1e4a9e', [34, 10, 58, 10, 60, 21, 33, 21]))
  p.poly('#2f6ad8', [35, 11, 48, 11, 47, 18, 34, 18])
  p.rect('#d8b050', 33, 18, 27, 3)
  p.ell('#f6e09a', 46, 14.6, 2.6, 2.4)
  p.ell(snowL, 46, 9.4, 11, 2.6)
}

/** Every evening he lights the lamps of a street that isn't there. */
export const koltrav: FoePainter = (p, frame) => {
  const [coat, coatL, coatS, coatD] = ['#34466e', '#5a74a4', '#22304e', '#0e1626'] as const
  const [flame, flameL] = ['#ff8a2a', '#fff0b0'] as const
  const flick = frame ? 2 : 0
  // The pole with its flame.
  seg(p, coatD, 20, 10, 29, 96, 3.2)
  seg(p, '#b8884a', 20, 11, 29, 95, 1.9)
  curve(p, coatD, bez(20, 12, 18, 3, 27, 3, 6), 2.6, 2.6)
  glowing(p, flame, 1.4, (p) => {
    p.poly(flame, [15, 20, 9, 12 - flick, 13, 8, 15, -1 - flick + 3, 21, 7, 24, 13, 21, 20])
  })
  p.poly('#ffc23a', [14, 19, 12, 12, 16, 6 - flick / 2, 20, 12, 20, 19])
  p.ell(flameL, 16.4, 15, 2.6, 3.6)
  star(p, flameL, 30, 24 - 2 * flick, 2.4, 0.7)

  glowing(p, coatD, 1.4, (p) => {
    p.poly(coatS, [40, 32, 66, 32, 74, 60, 80, 95, 30, 95, 34, 60])
    p.ell(coatS, 53, 23, 11, 11)
    p.poly(coatS, [34, 15, 72, 15, 68, 10, 65, -1 + 2, 43, 1, 40, 10])
  })
  p.poly(coat, [41, 33, 65, 33, 71, 60, 75, 94, 35, 94, 37, 60])
  p.poly(coatL, [42, 33, 50, 33, 47, 62, 46, 94, 36, 94, 38, 60])
  p.poly(coatS, [62, 36, 66, 36, 73, 62, 78, 94, 66, 94])
  seg(p, coatD, 54, 36, 55, 94, 1.2)
  for (const y of [46, 56, 66]) p.ell('#d8b050', 51, y, 1.7, 1.7)
  // The frost has climbed his hem.
  for (const [x, length, a] of [
    [34, 14, -1.5],
    [41, 20, -1.7],
    [49, 13, -1.5],
    [58, 17, -1.45],
    [66, 24, -1.7],
    [75, 15, -1.8],
  ] as const) {
    shard(p, iceD, undefined, x, 96, length + 1.4, a, 5)
    shard(p, ice, iceL, x, 96, length, a, 3.8)
  }
  // A satchel of wicks.
  seg(p, '#4a2c16', 42, 34, 70, 60, 2.4)
  plate(p, '#2a180c', '#8a5a30', [62, 58, 78, 58, 79, 72, 62, 72], 0.9)
  for (const x of [66, 70, 74]) p.rect('#f4ecd8', x, 53, 1.8, 6)

  p.poly(coatS, [40, 30, 66, 30, 64, 38, 53, 41, 42, 38])
  p.poly(snow, [41, 31, 65, 31, 62, 35, 53, 37, 44, 35])
  p.ell('#8ab0d4', 52, 23, 9, 9.4)
  p.ell('#c4dcf0', 50, 22, 7, 7.6)
  p.poly(snowL, [43, 26, 53, 28, 60, 26, 58, 34, 51, 39, 45, 34])
  p.snap(flame, 45.6, 21, 2.8, 2.4)
  p.snap(flame, 52, 21, 2.8, 2.4)
  p.poly(coatS, [35, 14, 71, 14, 70, 17, 36, 17])
  p.poly(coat, [41, 2, 64, 2, 66, 14, 40, 14])
  p.poly(coatL, [42, 3, 49, 3, 47, 13, 41, 13])
  p.rect('#b82a30', 40, 10, 26, 3)
  p.ell(snowL, 53, 2, 11, 2.2)

  // The near arm holds the pole.
  seg(p, coatD, 42, 37, 33, 50, 8.4, 7.6)
  seg(p, coatL, 42, 37, 33, 49, 5.6, 5)
  seg(p, coatD, 33, 50, 26, 46, 7, 6)
  seg(p, coatL, 33, 49, 27, 46, 4.4, 4)
  p.ell(coatD, 24.6, 46, 4, 4)
  p.ell(ice, 24.6, 45.6, 3, 3)
}

/** It came for the last feast and has frozen to it. */
export const yskarn: FoePainter = (p, frame) => {
  const [fur, furL, furS, furD] = ['#7aa2c8', '#c4def2', '#4c7098', '#1a3050'] as const
  const step = frame ? 2.4 : 0
  const leg = (x: number, y: number, w: number, colour: string, lit: string): void => {
    glowing(p, furD, 1.3, (p) => p.poly(furS, [x - w, 58, x + w, 58, x + w + 1, 96 - y, x - w - 1, 96 - y]))
    p.poly(colour, [x - w, 58, x + w, 58, x + w, 92 - y, x - w, 92 - y])
    p.poly(lit, [x - w, 60, x - w + 4, 60, x - w + 3, 90 - y, x - w, 90 - y])
    for (const d of [-0.66, 0, 0.66]) p.ell(snowL, x + d * w, 94.4 - y, 2.2, 2)
  }
  leg(82, step, 6.4, furS, furS)
  leg(50, step, 6.4, furS, furS)

  // The back is a hill.
  glowing(p, furD, 1.5, (p) => {
    p.poly(furS, [26, 34, 34, 14, 46, 8, 58, 17, 74, 19, 90, 30, 96, 48, 92, 70, 60, 74, 36, 70])
    p.ell(furS, 31, 37, 19, 20)
  })
  p.poly(fur, [30, 34, 36, 16, 46, 10, 57, 19, 73, 21, 88, 31, 93, 48, 88, 64, 60, 68, 38, 66])
  p.poly(snow, [31, 26, 36, 15, 46, 9, 58, 18, 74, 20, 89, 31, 92, 41, 80, 35, 70, 34, 58, 29, 46, 25])
  p.poly(snowL, [34, 21, 38, 14, 46, 10, 56, 18, 66, 20, 52, 21, 42, 20])
  // Its coat hangs in icicles.
  for (let i = 0; i < 9; i++) {
    const x = 43 + 5.8 * i
    shard(p, i % 2 ? fur : furS, i % 2 ? furL : undefined, x, 60, 17 - Math.abs(4 - i), PI / 2 + 0.06, 3.8)
  }
  for (const [x, y, length, a] of [
    [60, 19, 13, -1.35],
    [72, 21, 16, -1.1],
    [83, 27, 12, -0.8],
  ] as const) {
    shard(p, iceD, undefined, x, y + 2, length + 1.4, a, 4.8)
    shard(p, ice, iceL, x, y + 2, length, a, 3.6)
  }
  curve(p, furD, bez(94, 44, 99, 52, 95, 62, 5), 3.6, 2)
  leg(70, 0, 7.4, fur, furL)
  leg(38, 0, 7.4, fur, furL)

  // Head and trunk.
  p.ell(fur, 30, 36, 17, 18)
  p.ell(furL, 27, 28, 11, 8)
  p.ell(snowL, 30, 20, 11, 5)
  glowing(p, furD, 1.1, (p) => p.poly(furS, [41, 30, 50, 32, 51, 46, 45, 52, 39, 44]))
  p.poly(fur, [42, 32, 48, 34, 48, 44, 44, 48, 40, 42])
  const trunk = [...bez(19, 42, 11, 60, 14, 76, 8), ...bez(14, 76, 14, 88, 5 + step, 84, 6)]
  curve(p, furD, trunk, 14, 7.4)
  curve(p, fur, trunk, 11, 5)
  curve(
    p,
    furL,
    trunk.map(([x, y]) => [x - 2, y]),
    3,
    1.6,
  )
  for (const i of [3, 6, 9]) seg(p, furS, trunk[i]![0] - 4, trunk[i]![1], trunk[i]![0] + 4, trunk[i]![1] + 1, 1)
  p.ell(furD, 24, 38, 3.4, 3.2)
  p.ell(iceL, 23.6, 37.6, 1.9, 1.9)
  seg(p, furD, 19, 34, 28, 33, 1.7)
  // Tusks of clear ice.
  for (const [dx, dy] of [
    [7, -1],
    [0, 0],
  ] as const) {
    const tusk = [...bez(26 + dx, 50 + dy, 24 + dx, 74, 8 + dx, 72, 9), ...bez(8 + dx, 72, -2 + dx, 70, 2 + dx, 56, 6)]
    curve(p, iceD, tusk, 7.4, 2.6)
    curve(p, ice, tusk, 5, 1.2)
    curve(
      p,
      iceL,
      tusk.map(([x, y]) => [x - 0.6, y - 0.8]),
      1.8,
      0.5,
    )
  }
}
