// Materials of four Paths: swords, arrows, keys and music boxes. A line grows from its first tier to its third.
import { dark, light } from '../../../colours.ts'
import { disc, fine, halo, rays, solid, star4, thick } from '../../kit.ts'
import type { IconPen } from '../../raster.ts'

export type MaterialPainter = (p: IconPen, tier: 1 | 2 | 3) => void

/** The knot of a sword's guard: four lobes around a hub. */
function knot(p: IconPen, col: string, x: number, y: number, r: number): void {
  for (let i = 0; i < 4; i++) {
    const a = (45 + i * 90) * (Math.PI / 180)
    const [ux, uy] = [Math.cos(a) * r, Math.sin(a) * r]
    const [bx, by, tip] = [x + 0.3 * ux, y + 0.3 * uy, 1.1]
    solid(
      p,
      col,
      [bx - 0.45 * uy, by + 0.45 * ux, x + tip * ux, y + tip * uy, bx + 0.45 * uy, by - 0.45 * ux],
      dark(col, 0.4),
      0.5,
    )
    fine(p, () => p.ell(dark(col, 0.5), x + 0.62 * ux, y + 0.62 * uy, 0.13 * r, 0.13 * r))
  }
  p.ell(dark(col, 0.3), x, y, 0.32 * r, 0.32 * r)
}

const crack = (p: IconPen, points: readonly number[]): void => thick(p, '#ff9830', points, 0.7)

const shyhax: MaterialPainter = (p, tier) => {
  if (tier === 1) {
    const shards = [
      [3, 21, 8, 18.6, 8.4, 23, 4.4, 25],
      [9, 26, 14, 24, 14.4, 28, 10, 30],
      [2.4, 28, 5.6, 26.6, 6.4, 29.6, 3.6, 30.6],
    ]
    for (const shard of shards) {
      solid(p, '#544a6c', shard)
      p.poly('#8a7ca8', [...shard.slice(0, 4), shard[6]!, shard[7]!])
    }
    thick(p, '#38344c', [18, 14, 27, 5], 4.4)
    thick(p, '#a0a0b4', [18, 14, 26.6, 5.4], 2.2)
    solid(p, '#544a6c', [13.4, 13, 19, 18.6, 12.6, 22, 11.6, 19.4, 8.6, 19.4])
    p.poly('#8a7ca8', [13.4, 13, 16, 15.6, 8.6, 19.4])
    crack(p, [11, 19.4, 13.6, 17.6, 14, 19.4])
    crack(p, [5, 22.4, 7, 21])
    crack(p, [11, 27.6, 13, 26])
    crack(p, [3.6, 29.4, 5.4, 27.4])
    knot(p, '#9494a8', 18.4, 13.6, 6.4)
    return
  }
  if (tier === 2) {
    halo(p, '#f89038', 16, 16, 14.6, { ring: 0.18 })
    thick(p, '#38344c', [20, 12, 27.6, 4.4], 4.4)
    thick(p, '#a0a0b4', [20, 12, 27.4, 4.6], 2.2)
    disc(p, '#c8c8d8', 28, 4, 2)
    solid(p, '#5c5078', [16.6, 11.6, 20.4, 15.4, 8.4, 27.6, 1.8, 30.2, 4.4, 23.6])
    p.poly('#b0a0d8', [16.6, 11.6, 18.2, 13.2, 1.8, 30.2, 4.4, 23.6])
    crack(p, [5, 27, 8.4, 24.6, 8.6, 22.4, 11, 20.6])
    crack(p, [12, 21, 13.6, 18, 16, 16])
    knot(p, '#a4a4b8', 19.4, 12.6, 6.6)
    return
  }
  halo(p, '#ffcc50', 16, 16, 15, { ring: 0.2 })
  rays(p, '#fff0b8', 16, 16, 10, 15.6, 8)
  thick(p, '#7c4c10', [21, 11, 28, 4], 4.8)
  thick(p, '#f8c040', [21, 11, 27.8, 4.2], 2.6)
  solid(p, '#f0b030', [12, 8.6, 23.4, 20, 11.4, 27.4, 1.6, 30.4, 4.6, 20.6], '#5c3408')
  p.poly('#f8f8ff', [13, 11.6, 20.4, 19, 10.4, 25.6, 3.4, 28.6, 6.4, 21.6])
  p.poly('#d4d0ec', [20.4, 19, 10.4, 25.6, 3.4, 28.6, 16.7, 15.3])
  p.poly('#4a3878', [13, 11.6, 20.4, 19, 12.4, 19.6])
  knot(p, '#f4f0fc', 20, 12, 8.4)
}

const sasil: MaterialPainter = (p, tier) => {
  const [shaft, edge] = (
    [
      ['#b4bccc', '#505a70'],
      ['#54404c', '#1c1420'],
      ['#f8c040', '#6c4010'],
    ] as const
  )[tier - 1]!
  if (tier === 2) rays(p, '#ffb8c4', 21, 11, 5, 15, 8, { rot: 0.4 })
  if (tier === 3) rays(p, '#ffd050', 20, 12, 9, 16, 10, { rot: 0.2 })
  thick(p, edge, [3.6, 28.4, 20, 12], 3.4)
  thick(p, shaft, [3.6, 28.4, 20, 12], 1.6)
  if (tier === 1) {
    for (const barb of [
      [17, 10.4, 14.4, 12, 19, 13],
      [21.4, 15, 20, 17.6, 18.8, 13],
    ])
      solid(p, '#8c98ac', barb, '#283044')
    solid(p, '#8c98ac', [28.6, 3.4, 25, 15.4, 21.6, 13.4, 18.6, 10.4, 16.6, 7], '#283044')
    p.poly('#eef4fc', [28.6, 3.4, 16.6, 7, 18.6, 10.4])
    star4(p, '#ffffff', 8, 8, 2.8, 0.8)
    star4(p, '#ffffff', 24.6, 25, 2.8, 0.8)
    return
  }
  if (tier === 2) {
    for (const barb of [
      [14.6, 10, 11, 11.6, 17, 14],
      [22, 17.4, 20.4, 21, 18, 15],
    ])
      solid(p, '#a8b0c4', barb, '#283044')
    solid(p, '#d02038', [29.6, 2.4, 26.6, 17.6, 21, 16.6, 15.4, 11, 14.4, 5.4], '#3c0814')
    p.poly('#ff8c98', [29.6, 2.4, 14.4, 5.4, 15.4, 11])
    p.poly('#8a1028', [29.6, 2.4, 26.6, 17.6, 21, 16.6])
    fine(p, () => {
      thick(p, '#5c0818', [18, 9, 22, 9.4], 0.8)
      thick(p, '#5c0818', [22.4, 14, 22.6, 10], 0.8)
    })
    return
  }
  solid(p, '#f4b428', [30.4, 1.6, 8.6, 7, 8, 12.4, 16, 13, 19, 16, 19.6, 24, 25, 23.4], '#5c3408')
  p.poly('#fff0a8', [30.4, 1.6, 8.6, 7, 8, 12.4, 16, 13, 17.5, 14.5])
  p.poly('#c8881c', [30.4, 1.6, 25, 23.4, 22, 23.7, 20.6, 12.6])
  p.poly('#5c7c6c', [26.4, 5.6, 14, 8.8, 18.4, 13.6, 23.2, 18])
  p.ell('#fff8a0', 18.6, 9.8, 1.5, 1.2, 0.78)
  p.ell('#fff8a0', 22.2, 13.4, 1.5, 1.2, 0.78)
  fine(p, () => thick(p, '#283c34', [19, 13, 23, 9, 24.6, 7.4], 0.7))
}

const nyden: MaterialPainter = (p, tier) => {
  const [col, hi, hollow] = (
    [
      ['#80889c', '#c4ccdc', '#20283c'],
      ['#68d0ec', '#dcfcff', '#103c7c'],
      ['#e4e4fc', '#ffffff', '#4c48b8'],
    ] as const
  )[tier - 1]!
  const rim = dark(col, 0.75)
  if (tier === 2) halo(p, '#58a4f8', 15, 15, 13.6)
  if (tier === 3) halo(p, '#d8ccff', 14, 14, 14.6)
  const reach = tier === 1 ? 0 : 1.4
  thick(p, rim, [20, 12, 5, 27], 4.4)
  const teeth = [
    [9.4, 22.6, 12.6 + reach, 25.8 + reach],
    [5.4, 26.6, 8.4 + reach, 29.6],
  ]
  for (const tooth of teeth) thick(p, rim, tooth, 4)
  for (const tooth of teeth) thick(p, col, tooth, 2)
  thick(p, col, [20, 12, 5, 27], 2.4)
  thick(p, hi, [18.4, 12.4, 5, 25.8], 0.9)
  const loop = (x: number, y: number, r: number): void => {
    p.ell(rim, x, y, r + 1, r + 1)
    p.ell(col, x, y, r, r)
    p.ell(hi, x - 0.16 * r, y - 0.2 * r, 0.72 * r, 0.68 * r)
    p.ell(hollow, x, y, 0.5 * r, 0.5 * r)
  }
  if (tier === 1) {
    loop(22, 10, 6.4)
    for (const [x, y] of [
      [3, 20],
      [15.4, 29],
      [2.6, 30],
      [13, 21],
    ] as const)
      p.ell('#585e70', x, y, 0.9, 0.9)
  } else if (tier === 2) {
    loop(18.6, 13.4, 5)
    loop(24, 8, 6)
    star4(p, '#e8fcff', 12, 7.6, 3, 0.9)
  } else {
    for (const a of [-100, 10, 130])
      loop(21.4 + Math.cos((a * Math.PI) / 180) * 4.2, 10.6 + Math.sin((a * Math.PI) / 180) * 4.2, 4.8)
    disc(p, '#6858e8', 21.4, 10.6, 2.3)
    star4(p, '#ffffff', 9.4, 9.4, 3, 0.8)
    star4(p, '#ffffff', 24, 23.6, 3, 0.8)
  }
}

const bive: MaterialPainter = (p, tier) => {
  const [box, trim] = (
    [
      ['#c8a070', '#fff0cc'],
      ['#94552c', '#f8c040'],
      ['#2c3c8c', '#ffd050'],
    ] as const
  )[tier - 1]!
  if (tier === 3) {
    halo(p, '#c8b0f8', 16, 12, 12)
    rays(p, '#e8dcff', 16, 12, 4, 14, 7, { rot: -1.57 })
  }
  const s = [0.78, 0.9, 1][tier - 1]!
  const q = p.inner(s, 16 - 16 * s, 30 - 30 * s)
  if (tier === 1) {
    thick(q, dark(trim, 0.6), [26, 23, 31, 23, 31, 18], 2.8)
    thick(q, trim, [26, 23, 31, 23, 31, 18.4], 1.4)
  }
  if (tier > 1) disc(q, trim, 16, 8, 8.6, 5.6)
  solid(q, box, [5.4, 6, 26.6, 6, 28, 17, 4, 17])
  q.poly(light(box, 0.28), [7.4, 7.8, 24.6, 7.8, 25.4, 14.6, 6.6, 14.6])
  q.rect(trim, 5.2, 5.4, 21.6, 1.6)
  fine(p, () => {
    if (tier === 1) thick(q, trim, [11, 12, 13.4, 10, 16, 12.6, 18.6, 10, 21, 12], 1)
  })
  solid(q, '#1c1028', [4, 16, 28, 16, 28, 20, 4, 20])
  if (tier > 1) {
    q.rect('#b4bccc', 7, 16.4, 18, 3)
    fine(p, () => {
      for (let i = 0; i < 7; i++) q.rect('#40486a', 8 + i * 2.5, 16.4, 0.9, 3)
    })
  }
  solid(q, box, [3.4, 19.6, 28.6, 19.6, 28.6, 30, 3.4, 30])
  q.rect(trim, 3.4, 19.6, 25.2, 1.6)
  q.rect(dark(box, 0.35), 3.4, 27.4, 25.2, 2.6)
  disc(q, trim, 16, 24.4, 2.7)
  q.rect('#1c1028', 15.2, 23.4, 1.6, 2.6)
  if (tier < 3) return
  star4(p, '#ffffff', 16, 5, 4.6, 1.2)
  star4(p, '#d8c0ff', 7, 4.4, 2.6, 0.8)
  star4(p, '#d8c0ff', 24, 9, 2.2, 0.7)
}

export const BLADES = { shyhax, sasil, nyden, bive }
