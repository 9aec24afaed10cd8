// Rare materials of traces: what weekly bosses leave, and the shadows of Paths.
import { fine, glint, halo, rays, slab, solid, star4, thick } from '../kit.ts'
import type { IconPainter, IconPen } from '../raster.ts'
import { tongue } from './parts.ts'

const ICE = { shade: 0.4, lit: 0.45, from: 0.6 }

/** A cracked orb in its dark, middle and light tone. */
function shadowOrb(p: IconPen, [dark, mid, light]: readonly [string, string, string]): void {
  rays(p, light, 16, 16, 10, 15.6, 10, { rot: 0.3 })
  p.ell(dark, 16.6, 16.6, 10.4, 10.4)
  p.ell(mid, 16, 16, 10, 10)
  p.ell(light, 13, 12.6, 5.6, 5.2)
  p.ell('#ffffff', 11.6, 10.4, 2, 1.4, -0.6)
  const crack = [
    26, 8, 20.6, 11, 21.4, 14.6, 15.4, 16.4, 16.6, 20, 10.4, 22, 9, 26.6, 13.4, 23.6, 18.8, 21.8, 17.8, 18, 23.6, 16, 22.8, 12.4,
  ]
  p.poly(
    '#120a10',
    crack.map((v) => v + 0.6),
  )
  p.poly('#4a2c20', crack)
  thick(p, '#4a2c20', [21.4, 14.6, 18, 11.4], 1.2)
  thick(p, '#4a2c20', [17, 20.6, 20, 24], 1.2)
  p.poly('#c89868', [26, 8, 20.6, 11, 21, 12.6])
  glint(p, 3)
}

/** A ring lying tilted around a globe, its far half or its near one. */
function girdle(p: IconPen, near: boolean): void {
  const points: number[] = []
  for (let i = 0; i <= 16; i++) {
    const a = ((near ? 0 : 180) + i * 11.25) * (Math.PI / 180)
    const [x, y] = [Math.cos(a) * 8.4, Math.sin(a) * 3.4]
    points.push(14.4 + x * Math.cos(-0.5) - y * Math.sin(-0.5), 17.6 + x * Math.sin(-0.5) + y * Math.cos(-0.5))
  }
  thick(
    p,
    '#5c3410',
    points.map((v) => v + 0.4),
    1.8,
  )
  thick(p, '#ffc840', points, 1.1)
}

export const TRACES = {
  echo_doom: (p) => {
    halo(p, '#c8a8f8', 16, 16, 15, { ring: 0.14 })
    const frame = [7, 3, 25, 3, 29, 7, 29, 25, 25, 29, 7, 29, 3, 25, 3, 7, 7, 3]
    thick(p, '#6c34b8', frame, 2)
    thick(p, '#dcc4ff', frame, 1)
    fine(p, () => {
      for (const [x, y, s, t] of [
        [6, 6, 1, 1],
        [26, 6, -1, 1],
        [6, 26, 1, -1],
        [26, 26, -1, -1],
      ] as const)
        thick(p, '#8c50d8', [x + 3 * s, y, x, y, x, y + 3 * t], 0.7)
    })
    star4(p, '#4a2c1c', 16.5, 16.6, 13, 5)
    star4(p, '#f8ecd0', 16, 16, 12.4, 4.4)
    p.poly('#c8a078', [16, 16, 20.4, 11.6, 28.4, 16, 20.4, 20.4])
    p.poly('#ffffff', [16, 3.6, 16, 16, 11.6, 11.6])
    p.poly('#dcc09c', [16, 16, 11.6, 20.4, 16, 28.4])
    const crack = [9.4, 23, 13, 17.4, 15.4, 18, 18, 13.4, 20.4, 14, 23.4, 8.6]
    thick(p, '#4a148c', crack, 2.4)
    thick(p, '#c080ff', crack, 1)
    glint(p, 3)
  },
  echo_lament: (p) => {
    halo(p, '#ffd468', 16, 18, 14, { ring: 0.16 })
    for (const [col, x, tx, ty] of [
      ['#2c58c8', 8.6, 1.6, 11],
      ['#4ca4f0', 12, 8.6, 3.4],
      ['#a0dcff', 16, 16.6, 1],
      ['#4ca4f0', 20, 25, 4.4],
      ['#2c58c8', 23.4, 30.6, 14],
    ] as const)
      tongue(p, col, x, 26, tx, ty, 3.4, ICE)
    tongue(p, '#f4feff', 16, 27, 14.6, 13, 3, ICE)
    solid(p, '#1c3474', [4, 25, 28, 25, 25, 30.4, 8, 30.4])
    p.rect('#4c7ccc', 5, 25, 22, 1.6)
    star4(p, '#ffffff', 21.4, 9.4, 5, 1.3)
    glint(p, 3)
  },
  echo_vrotrikai: (p) => {
    halo(p, '#f8f0a0', 16, 16, 14, { ring: 0.14 })
    const bough = [3, 27, 5.4, 17, 10, 8.6, 18, 4.4, 27, 6]
    thick(p, '#34401c', bough, 4)
    thick(p, '#7c9440', bough, 1.8)
    for (const x of [9.4, 15.4, 21, 26]) thick(p, '#5c8c74', [x, 7, x + 0.8, 29], 1)
    thick(p, '#4c7c5c', [2.6, 20, 12, 25, 26, 29.4], 2)
    for (const [x, y] of [
      [28.4, 8],
      [5, 10.4],
      [24, 27.4],
    ] as const)
      star4(p, '#a8d848', x, y, 2.6, 1.2)
    for (let i = 0; i < 5; i++) {
      const a = (i * 72 - 90) * (Math.PI / 180)
      p.ell('#e0a010', 16.5 + Math.cos(a) * 3.6, 16.5 + Math.sin(a) * 3.6, 3.9, 2.6, a)
    }
    for (let i = 0; i < 5; i++) {
      const a = (i * 72 - 90) * (Math.PI / 180)
      p.ell('#ffdc38', 16 + Math.cos(a) * 3.6, 16 + Math.sin(a) * 3.6, 3.9, 2.6, a)
    }
    p.ell('#f07820', 16, 16, 2.3, 2.3)
    glint(p, 3)
  },
  echo_borehole: (p) => {
    halo(p, '#a8d8ff', 16, 16, 14, { ring: 0.14 })
    solid(p, '#28b4e0', [1.8, 26, 3.4, 15, 10.4, 6.4, 20, 2.6, 29.4, 6, 24, 8.4, 25.6, 14, 20.6, 12.6, 19, 18, 10, 28], '#0c2454')
    p.poly('#c4f8ff', [1.8, 26, 3.4, 15, 10.4, 6.4, 20, 2.6, 29.4, 6, 20, 6, 12, 9.6, 6, 17])
    solid(p, '#7440c8', [11.4, 18.6, 18, 15, 26, 17.6, 30, 23, 25.4, 25, 22, 30, 11.4, 29.6, 7.4, 24.6], '#180c48')
    p.poly('#a478f0', [11.4, 18.6, 18, 15, 26, 17.6, 16.4, 22, 7.4, 24.6])
    p.poly('#48208c', [25.4, 25, 22, 30, 11.4, 29.6, 17, 26])
    p.ell('#50f0ff', 20.8, 20.6, 1.9, 1.5)
    fine(p, () => {
      thick(p, '#2c1064', [11, 23, 14, 26], 0.8)
      thick(p, '#2c1064', [13.4, 21.6, 16.4, 24.6], 0.8)
    })
    glint(p, 3)
  },
  tracks: (p) => {
    halo(p, '#f8cc58', 15, 17, 15)
    girdle(p, false)
    p.ell('#10204c', 15, 18.2, 6.8, 6.8)
    p.ell('#4c7cb8', 14.4, 17.6, 6.6, 6.6)
    p.ell('#8cbce8', 13, 15.8, 4, 3.8)
    p.ell('#ffffff', 11.2, 13.8, 1.8, 1.1, -0.7)
    thick(p, '#5c3410', [23.4, 8.6, 27.4, 4.6], 3.2)
    thick(p, '#f8c040', [23.4, 8.6, 27.4, 4.6], 1.6)
    solid(p, '#3c90f4', [28, 1.6, 30.4, 4, 28, 6.4, 25.6, 4])
    p.poly('#ffe498', [31.6, 0.4, 30.8, 3, 29, 1.2])
    p.poly('#10204c', slab(7, 25, 18.6, 13.4, 2.3))
    p.poly('#10204c', [23.6, 8.4, 21.6, 18, 14, 10.4])
    thick(p, '#ffffff', [7.6, 24.4, 18.4, 13.6], 2)
    p.poly('#ffffff', [22.6, 9.4, 20.8, 16, 16, 11.2])
    girdle(p, true)
    p.ell('#ffd860', 14.4, 17.6, 1.4, 1.4)
    glint(p, 3)
  },
  shadow_shyhax: (p) => shadowOrb(p, ['#545468', '#a8a8bc', '#f0f0f8']),
  shadow_glaiqua: (p) => shadowOrb(p, ['#8a4c18', '#f0a028', '#ffe098']),
} satisfies Record<string, IconPainter>
