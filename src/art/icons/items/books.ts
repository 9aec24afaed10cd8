// Books that teach heroes.
import { dark } from '../../colours.ts'
import { Card, disc, fine, halo, rays, solid, star4, thick } from '../kit.ts'
import type { IconPainter } from '../raster.ts'
import { expMark } from './parts.ts'

export const BOOKS = {
  exp1: (p) => {
    for (const [col, dx, dy] of [
      ['#d8bc88', 4, -2.6],
      ['#ecd8b0', 2, -1.2],
      ['#fffaf0', 0, 0],
    ] as const) {
      const sheet = [3, 6, 24, 4.4, 26, 28, 5, 29.6].map((v, i) => v + (i % 2 ? dy : dx))
      solid(p, col, sheet, dark(col, 0.35), 0.7)
    }
    if (p.u < 0.99) p.rect('#8a8494', 7, 14, 10, 2.6)
    else for (const [i, w] of [9, 14, 12, 15].entries()) p.rect('#8a8494', 7, 8.6 + i * 3.2, i < 2 ? 9 : w, 1)
    const photo = new Card(17, 10.4, 26, 9.4, 4.6)
    p.poly('#30283c', photo.part(-0.12, 1.12, -1.24, 1.24))
    p.poly('#68c0f0', photo.part())
    p.poly('#4ca848', photo.shape([0, 0.1, 0.4, -0.2, 1, 0.3, 1, 1, 0, 1]))
    disc(p, '#e83040', 21.6, 5.6, 1.8)
    p.rect('#e83040', 4, 21, 15, 9)
    p.rect('#fffaf0', 5, 22, 13, 7)
    if (p.u < 0.99) p.rect('#e83040', 7, 24.2, 9, 2.6)
    expMark(p, 6, 23, '#e83040')
  },
  exp2: (p) => {
    for (const [i, col] of ['#e84040', '#3c7ce8', '#38b058'].entries())
      solid(p, col, [26, 5 + i * 6, 31, 5 + i * 6, 31, 8.4 + i * 6, 26, 8.4 + i * 6])
    solid(p, '#fff0cc', [5, 4, 28, 4, 28, 30, 5, 30], '#3a1c0c')
    solid(p, '#9c5428', [3, 2, 26, 2, 26, 27.4, 3, 27.4], '#3a1c0c')
    p.rect('#cc8448', 3, 2, 23, 2)
    p.rect('#6a3416', 3, 2, 4, 25.4)
    for (const [x, y] of [
      [22.6, 2],
      [22.6, 24],
      [7, 2],
      [7, 24],
    ] as const)
      p.rect('#f8c040', x, y, 3.4, 3.4)
    p.rect('#4a2410', 22.4, 12.4, 7, 4.4)
    p.rect('#f8c040', 23.4, 13.2, 3.6, 2.8)
    disc(p, '#5a2c14', 14.8, 14.6, 7.2, 7.2, 0, '#e8a830')
    if (p.u < 0.99) p.rect('#ffd860', 10, 13, 9.6, 3.2)
    expMark(p, 9, 12, '#ffd860')
  },
  exp3: (p) => {
    halo(p, '#a868f0', 16, 14, 14)
    rays(p, '#ffffff', 16, 13, 6, 14, 6, { rot: -1.57 })
    solid(p, '#e0a030', [1.4, 11, 16, 14.4, 30.6, 11, 30.6, 28, 16, 31, 1.4, 28], '#4a2810')
    const [left, right] = [
      [2.6, 9.4, 9, 8.6, 15.2, 12, 15.2, 28.4, 9, 25.4, 2.6, 26],
      [29.4, 9.4, 23, 8.6, 16.8, 12, 16.8, 28.4, 23, 25.4, 29.4, 26],
    ]
    for (const [page, x] of [
      [left!, 8],
      [right!, 25],
    ] as const) {
      solid(p, '#2c40a4', page, '#141c50')
      p.clipPoly(page, () => {
        p.ell('#7c4cd8', x, 18, 5, 4.4, 0.5)
        p.ell('#d0a0ff', x - 1, 16.8, 2.6, 2, 0.5)
      })
    }
    p.rect('#f0c050', 15.2, 11.4, 1.6, 17.6)
    fine(p, () => {
      for (const [x, y] of [
        [5, 12],
        [12, 14],
        [6, 23],
        [12, 24],
        [20, 13.6],
        [27, 13],
      ] as const)
        p.rect('#ffffff', x, y, 1, 1)
    })
    const orbit: number[] = []
    for (let i = 0; i <= 12; i++) orbit.push(16 - Math.cos((i * Math.PI) / 12) * 11, 9 - Math.sin((i * Math.PI) / 12) * 4.6)
    thick(p, '#d8ccff', orbit, 1.2)
    disc(p, '#f8c040', 5.4, 8, 2.4)
    star4(p, '#ffffff', 16, 3.8, 4, 1.1)
    star4(p, '#ffffff', 28.4, 5.6, 2.8, 0.8)
    star4(p, '#ffffff', 2.8, 3.4, 2.2, 0.7)
    expMark(p, 18, 19, '#ffd860')
  },
} satisfies Record<string, IconPainter>
