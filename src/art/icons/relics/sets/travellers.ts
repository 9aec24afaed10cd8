// Relic pieces of those who are on their way: the passer-by, the musketeer, the raider of the roadside.
import { dark, light } from '../../../colours.ts'
import { Card, disc, fine, slab, solid, thick } from '../../kit.ts'
import type { IconPen } from '../../raster.ts'
import { type CavernPieces, faceted, GLOVE, left, pair, right } from './piece.ts'

const V = {
  red: '#8e3a32',
  cloth: '#1f2231',
  cloth2: '#33384e',
  slate: '#4a5274',
  slateHi: '#7880a4',
  orange: '#e85a24',
  cream: '#e4d8b8',
  gold: '#c8a656',
  navy: '#2a3266',
  pin: '#b4c2dc',
} as const

function passerbyBoot(p: IconPen, back: boolean): void {
  const col = back ? V.cloth2 : V.cloth
  const boot = [0, 2, 8, 2, 8.4, 16, 14, 18, 15, 22, 0, 22]
  faceted(p, col, boot, [[dark(col, 0.35), [5.5, 0, 16, 0, 16, 24, 5.5, 24]]], '#0a0a14')
  p.rect(V.cloth2, 0, 20.6, 15, 1.6)
  p.rect(V.orange, 0, 13, 8.4, 1.6)
  p.rect(dark(V.orange, 0.25), 0.4, 16.4, 9.6, 1.4)
  solid(p, V.gold, [-0.6, 0.6, 8.6, 0.6, 8.6, 3.4, 4, 6.6, -0.6, 3.4], '#3c2c14')
  p.rect(V.cream, -0.6, 0.6, 9.2, 1.6)
  p.ell(V.red, 4, 3.8, 1.3, 1.3)
}

export const passerby: CavernPieces = {
  head: (p) => {
    solid(p, V.pin, [2, 30.4, 17.4, 10.6, 21, 13.6], '#2c3450')
    fine(p, () => thick(p, '#eef2fa', [5, 26.6, 18, 11.4], 0.7))
    for (const [i, a] of [-150, -90, -30].entries()) {
      const r = (a * Math.PI) / 180
      const [x, y] = [20.6 + Math.cos(r) * 5.8, 10.6 + Math.sin(r) * 5.4]
      disc(p, i === 2 ? dark(V.cream, 0.14) : V.cream, x, y, 5.2, 2.9, r)
      fine(p, () =>
        thick(p, V.gold, [20.6 + Math.cos(r) * 3, 10.6 + Math.sin(r) * 3, 20.6 + Math.cos(r) * 8, 10.6 + Math.sin(r) * 8], 0.6),
      )
    }
    solid(p, dark(V.navy, 0.3), [18.4, 15, 15.4, 23.4, 12.6, 22, 16, 14])
    solid(p, V.navy, [22, 14.6, 26.4, 14.4, 27.6, 25, 24.6, 25])
    solid(p, V.navy, [20.6, 13.6, 12, 11.4, 11.4, 17.4])
    solid(p, light(V.navy, 0.18), [20.6, 13.6, 29.4, 11.4, 29.6, 17.6])
    p.ell('#f2f2f6', 14.4, 20.4, 1.2, 1.2)
    p.ell('#f2f2f6', 26, 20.4, 1.2, 1.2)
    disc(p, V.gold, 20.6, 10.6, 2.9)
    disc(p, V.orange, 26.2, 27, 2.7)
    p.ell('#ffd0a0', 25.4, 26.2, 0.9, 0.9)
  },
  hands: (p) => {
    const bar = new Card(3.6, 26, 28.4, 6, 6.8)
    thick(p, dark(V.orange, 0.6), [9, 15, 5, 10, 9, 6.4, 13, 11], 3)
    thick(p, V.orange, [9, 15, 5, 10, 9, 6.4, 13, 11], 1.6)
    thick(p, dark(V.orange, 0.6), [19, 20, 23, 25, 27, 21.6, 23, 17], 3)
    thick(p, V.orange, [19, 20, 23, 25, 27, 21.6, 23, 17], 1.6)
    disc(p, dark(V.orange, 0.2), 9, 6.4, 1.8)
    disc(p, dark(V.orange, 0.2), 23.4, 25.6, 1.8)
    solid(p, V.slate, bar.part(), '#10121f')
    p.poly(V.slateHi, bar.part(0, 1, -1, -0.56))
    p.poly(dark(V.slate, 0.5), bar.part(0, 0.1))
    p.poly(dark(V.slate, 0.5), bar.part(0.9, 1))
    fine(p, () => p.poly(dark(V.slate, 0.4), bar.part(0.1, 0.9, 0.66, 0.78)))
    solid(p, V.gold, [16, 9.6, 22, 16, 16, 22.4, 10, 16], '#4a3414')
    p.poly(V.cream, [16, 9.6, 22, 16, 10, 16])
    disc(p, V.red, 16, 16, 2.2)
  },
  body: (p) => {
    const coat = [9, 5, 23, 5, 29, 9, 27, 16, 28.6, 27, 24, 30.4, 20, 27, 16, 30.4, 12, 27, 8, 30.4, 3.4, 27, 5, 16, 3, 9]
    faceted(
      p,
      V.cloth,
      coat,
      [
        [V.cloth2, left(11, 9)],
        [dark(V.cloth, 0.4), right(22)],
      ],
      '#08080f',
    )
    solid(p, V.slate, [3, 8, 10, 4.6, 11.4, 9.4, 4, 13])
    solid(p, dark(V.slate, 0.3), [29, 8, 22, 4.6, 20.6, 9.4, 28, 13])
    solid(p, V.cream, [9.6, 3, 16, 5.4, 22.4, 3, 21.6, 9, 16, 12.4, 10.4, 9])
    p.poly(dark(V.cream, 0.22), [16, 5.4, 22.4, 3, 21.6, 9, 16, 12.4])
    solid(p, V.red, [6.4, 10.6, 10, 9.4, 27, 21.6, 25, 25])
    const [x, y] = [16.4, 17.4]
    p.poly(V.cream, slab(x - 4, y - 2.8, x + 4, y + 2.8, 1.9))
    fine(p, () => {
      p.rect(V.gold, 13.6, 15, 1.6, 1.6)
      p.rect(V.orange, 15.8, 16.6, 1.6, 1.6)
      p.rect(V.gold, 18, 18.2, 1.6, 1.6)
    })
    for (const tx of [22.6, 26]) {
      thick(p, V.gold, [tx, 23, tx, 26], 1.5)
      p.rect(V.orange, tx - 1, 26, 2, 3)
    }
  },
  feet: (p) => {
    pair(p, passerbyBoot, [15, 1], [3.4, 6.4])
    fine(p, () => p.rect('#4a5070', 3.8, 13.6, 0.8, 5))
  },
}

const U = {
  lea: '#8e6450',
  dark: '#5a3a2e',
  hi: '#b48a70',
  deep: '#3a2420',
  teal: '#38c4c0',
  wheat: '#ecc454',
  silver: '#c8ccd6',
  cream: '#ece0c4',
} as const

function musketeerBoot(p: IconPen, back: boolean): void {
  const col = back ? U.dark : U.lea
  const boot = [1, 4, 8.6, 4, 8.8, 15.4, 13, 17.4, 15.4, 20, 15.4, 23.4, 1, 23.4]
  faceted(
    p,
    col,
    boot,
    [
      [dark(col, 0.28), [6.6, 0, 9.4, 0, 9.4, 16, 6.6, 16]],
      [back ? col : U.hi, [11, 16, 17, 16, 17, 24, 12, 24]],
    ],
    U.deep,
  )
  p.rect(U.deep, 1, 21.8, 14.4, 1.9)
  if (!back) {
    p.rect(U.teal, 1, 11, 7.8, 1.6)
    p.rect(U.teal, 1, 15, 8.4, 1.6)
    solid(p, U.wheat, [5, 10.6, 7.4, 13.8, 5, 17, 2.6, 13.8], U.deep)
  }
  solid(p, U.hi, [-1, 0, 10.6, 0, 9, 5, 0.6, 5], U.deep)
  for (let i = 0; i < 8; i++) p.poly(i % 2 ? U.lea : U.hi, [0.2 + i * 1.1, 4.6, 1.6 + i * 1.1, 4.6, 0.9 + i * 1.1, 7.4])
}

export const musketeer: CavernPieces = {
  head: (p) => {
    thick(p, dark(U.wheat, 0.3), [20, 17, 28, 3], 1.6)
    for (let i = 0; i < 5; i++) {
      const [x, y] = [22.4 + i * 1.4, 12.4 - i * 2.5]
      disc(p, U.wheat, x - 1.8, y - 0.6, 1.9, 1.1, -1.9)
      disc(p, light(U.wheat, 0.25), x + 1.6, y + 0.7, 1.9, 1.1, -0.3)
    }
    const crown = [7.4, 20, 8.4, 10.4, 12, 6.4, 15.4, 8.4, 19, 6.4, 22, 10.4, 23, 20]
    faceted(
      p,
      U.lea,
      crown,
      [
        [U.hi, left(12, 12)],
        [dark(U.lea, 0.3), right(18.4)],
      ],
      U.deep,
    )
    thick(p, U.dark, [15.4, 8.4, 14.6, 13.6], 1.3)
    p.poly(U.teal, [7.6, 16, 22.6, 16, 23, 20.4, 7.4, 20.4])
    p.poly(dark(U.teal, 0.35), [7.5, 19, 22.8, 19, 23, 20.4, 7.4, 20.4])
    for (const x of [11, 18]) {
      p.rect(U.silver, x - 1.6, 16, 3.2, 3.6)
      fine(p, () => p.rect('#7a8090', x - 0.5, 17, 1, 1.6))
    }
    const brim = [1, 16.4, 7, 19.6, 15.6, 20.8, 24, 19.6, 31, 15, 28, 22.4, 21, 27, 12, 27, 4.6, 23]
    solid(
      p,
      U.deep,
      brim.map((v, i) => v + (i % 2 ? 1.4 : 0)),
    )
    faceted(
      p,
      U.lea,
      brim,
      [
        [U.hi, left(11, 13)],
        [dark(U.lea, 0.3), right(22, 19)],
      ],
      U.deep,
    )
    p.ell(U.deep, 6.4, 21.4, 0.9, 0.9)
  },
  hands: (p) => {
    solid(
      p,
      U.dark,
      GLOVE.map((v, i) => (i % 2 ? v * 0.94 - 0.6 : v * 0.94 + 7)),
      U.deep,
    )
    const glove = GLOVE.map((v, i) => (i % 2 ? v * 0.94 + 4 : v * 0.94 - 0.6))
    faceted(
      p,
      U.lea,
      glove,
      [
        [dark(U.lea, 0.3), right(18, 17)],
        [U.hi, [9, 12, 12, 12, 12, 24, 9.4, 24]],
      ],
      U.deep,
    )
    solid(p, U.dark, [6, 24, 20, 24, 21.4, 31, 4.6, 31], U.deep)
    p.rect(U.teal, 5.4, 25.2, 15.2, 1.4)
    p.rect(U.teal, 5, 28.4, 16, 1.4)
    solid(p, U.wheat, [13, 24.4, 15.6, 27.6, 13, 30.8, 10.4, 27.6], U.deep)
  },
  body: (p) => {
    faceted(p, U.lea, [9.6, 0.8, 16, 3, 22.4, 0.8, 24, 11, 8, 11], [[U.hi, left(13, 12)]], U.deep)
    p.ell(U.deep, 16, 7.6, 5, 3.4)
    fine(p, () => {
      thick(p, U.dark, [12, 2.6, 11.4, 6], 0.7)
      thick(p, U.dark, [20, 2.6, 20.6, 6], 0.7)
    })
    const cape = [10, 8, 22, 8, 27.4, 12.4, 29.4, 20, 30.4, 28.6, 24, 30.6, 16, 28.8, 8, 30.6, 1.6, 28.6, 2.6, 20, 4.6, 12.4]
    faceted(
      p,
      U.lea,
      cape,
      [
        [dark(U.lea, 0.3), right(20, 22)],
        [U.hi, [8, 8, 10.4, 8, 7.6, 32, 3.4, 32]],
        [U.cream, [16, 20, 18.6, 32, 13.4, 32]],
        [U.deep, [15.5, 8, 16.5, 8, 16.8, 32, 15.2, 32]],
      ],
      U.deep,
    )
    solid(p, U.cream, [8.6, 7.6, 12, 9.4, 16, 15.6, 14.4, 19, 6.4, 12.4], U.dark)
    solid(p, dark(U.cream, 0.22), [23.4, 7.6, 20, 9.4, 16, 15.6, 17.6, 19, 25.6, 12.4], U.dark)
    thick(p, dark(U.wheat, 0.5), [21.4, 13, 22, 21], 2)
    thick(p, U.wheat, [21.4, 13, 22, 21], 1.1)
    p.rect(U.teal, 20.4, 20.6, 3.4, 1.9)
    p.poly(U.wheat, [20.6, 22.4, 23.6, 22.4, 24.4, 27.6, 20, 27.6])
    fine(p, () => {
      for (const y of [14, 17, 20, 23]) p.rect(U.dark, 5.4, y, 1.4, 0.7)
    })
  },
  feet: (p) => {
    pair(p, musketeerBoot, [15, 0.8], [3, 6.6])
    disc(p, U.silver, 4, 26.6, 2.1)
    fine(p, () => p.ell('#7a8090', 4, 26.6, 0.8, 0.8))
  },
}

const K = {
  kh: '#bca98d',
  khD: '#857560',
  dark: '#2a2420',
  rust: '#6a4a3a',
  red: '#c83a32',
  gold: '#d8b050',
  teal: '#40d0c8',
  cream: '#ece2cc',
  pink: '#d86a78',
  brass: '#c89a50',
} as const

function wastelanderGreave(p: IconPen, back: boolean): void {
  const col = back ? K.khD : K.cream
  solid(p, K.red, [8, 6, 15.4, 0.6, 12, 9], K.dark)
  const greave = [1.4, 4, 9.4, 4, 9, 15.4, 13.4, 18, 15, 23.4, 0.6, 23.4, 0.8, 13]
  faceted(p, col, greave, [[dark(col, 0.28), [6.8, 0, 16, 0, 16, 24, 6.8, 24]]], K.dark)
  thick(p, K.gold, [2.4, 11, 7.6, 20], 1.4)
  p.rect(K.dark, 0.6, 21.6, 14.6, 2)
  solid(p, K.red, [12.4, 19, 18, 20.6, 14, 22.6], K.dark)
  disc(p, back ? K.khD : K.kh, 5.4, 5.4, 5, 4, 0, K.dark)
  p.ell(light(back ? K.khD : K.kh, 0.4), 4, 4.2, 2.2, 1.4, -0.4)
}

export const wastelander: CavernPieces = {
  head: (p) => {
    thick(p, K.dark, [7, 20, 9, 28.4, 16, 30, 23, 28.4, 25, 20], 3.4)
    thick(p, K.rust, [7, 20, 9, 28.4, 16, 30, 23, 28.4, 25, 20], 1.6)
    solid(p, K.gold, [24, 8, 31, 5.4, 28.4, 11, 25, 12], K.dark)
    solid(p, K.gold, [25, 13, 31, 12.4, 28, 17, 25, 17], K.dark)
    const dome = [4, 22, 4, 13, 8, 6, 13, 2.8, 19, 2.8, 24, 6, 28, 13, 28, 22, 22, 25, 10, 25]
    faceted(
      p,
      K.kh,
      dome,
      [
        [light(K.kh, 0.3), left(11, 10)],
        [K.khD, right(21)],
      ],
      K.dark,
    )
    thick(p, K.gold, [11, 5, 21, 13], 1.9)
    thick(p, K.gold, [21, 5, 11, 13], 1.9)
    disc(p, K.rust, 16.4, 20.4, 6.6, 6.2, 0, K.dark)
    p.ell(K.brass, 16.4, 20.4, 3.2, 3)
    fine(p, () => {
      for (const x of [14, 16, 18]) p.rect(K.dark, x, 18.6, 0.9, 3.6)
    })
    solid(p, K.red, [4.4, 14, 9.6, 14, 9.6, 18.6, 4.4, 18.6], K.dark)
    p.rect('#ff9a8a', 5, 14.6, 1.9, 1.4)
  },
  hands: (p) => {
    thick(p, K.dark, [5, 10, 1.8, 16, 4, 24], 2.8)
    thick(p, K.dark, [27, 8, 30.2, 15, 28, 23], 2.8)
    const box = new Card(4, 18.6, 28, 13.4, 10)
    solid(p, K.kh, box.part(), dark(K.brass, 0.6))
    p.poly(light(K.kh, 0.4), box.part(0, 1, -1, -0.82))
    p.poly(K.khD, box.part(0, 1, 0.8, 1))
    p.poly(K.dark, box.part(0.08, 0.92, -0.66, 0.3))
    p.poly('#14383a', box.part(0.12, 0.88, -0.56, 0.2))
    const wave = [0.14, 0, 0.26, 0, 0.34, -0.4, 0.46, 0.14, 0.56, -0.3, 0.64, -0.06, 0.86, -0.06]
    thick(p, K.teal, box.shape(wave), 1.4)
    p.poly(K.brass, box.part(0.7, 0.94, 0.4, 0.74))
    disc(p, K.red, ...box.at(0.82, 0.56), 1.9, 1.9, 0, K.dark)
    fine(p, () => {
      for (const t of [0.12, 0.2, 0.28]) p.poly(K.rust, box.part(t, t + 0.04, 0.42, 0.7))
    })
  },
  body: (p) => {
    const skirt = [9, 18, 23, 18, 28, 29.4, 4, 29.4]
    faceted(
      p,
      K.pink,
      skirt,
      Array.from({ length: 7 }, (_, i) => [dark(K.pink, 0.35), slab(11 + i * 1.7, 18, 6 + i * 3.4, 31, 0.5)] as const),
    )
    solid(p, K.dark, [24, 12, 31, 16, 26, 18])
    solid(p, K.dark, [8.4, 16.6, 23.6, 16.6, 24, 20, 8, 20])
    const poncho = [12, 3.4, 20, 3.4, 30, 13.4, 24, 17.4, 16, 19, 8, 17.4, 2, 13.4]
    faceted(
      p,
      K.cream,
      poncho,
      [
        [dark(K.cream, 0.22), right(19, 21)],
        [K.rust, slab(12, 4, 7, 19, 1.3)],
      ],
      K.dark,
    )
    solid(p, dark(K.cream, 0.4), [16, 1.6, 20.4, 4.4, 16, 8, 11.6, 4.4], K.dark)
    disc(p, K.gold, 16, 19, 2.9, 2.9, 0, K.dark)
    p.ell(K.dark, 16, 19, 1.2, 1.2)
    thick(p, K.dark, [17.4, 21.4, 18.4, 27.6], 0.9)
  },
  feet: (p) => {
    pair(p, wastelanderGreave, [14.4, 0.8], [3, 6])
    thick(p, K.dark, [3.4, 26, 1.6, 23.6, 3, 21], 2.6)
    thick(p, K.brass, [3.4, 26, 1.6, 23.6, 3, 21.2], 1.3)
  },
}
