// Zyzeth's picture: a memorial in the snow, by night.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin } = Math

const SNOW = '#eef4fc'
const BARK = '#1a1418'
const CARVED = '#2a303c'
const LAMPLIGHT = '#ffb860'
const BLOSSOM = '#f6c8d4'
const BRANCHES = [
  [29, 96, 12, 78],
  [29, 86, 44, 66],
  [30, 76, 20, 58],
  [44, 66, 50, 58],
  [19, 85, 8, 86],
  [38, 74, 37, 60],
  [28, 112, 42, 102],
]

function aurora(g: K.Context): void {
  for (let x = 30; x < 230; x += 2) {
    const hem = Math.round(50 + 9 * sin(x / 26) + 3 * sin(x / 9))
    const light = sin((Math.PI * (x - 30)) / 200) * (0.24 + 0.12 * hx(x, 1, 63))
    K.vgrad(
      g,
      hem - 34,
      hem + 6,
      [
        [0, K.rgba('#7a6af0', 0)],
        [0.82, K.rgba('#5ae0d0', light)],
        [1, K.rgba('#5ae0d0', 0)],
      ],
      x,
      2,
    )
  }
}

function night(g: K.Context): void {
  K.vgrad(g, 0, 150, [
    [0, '#04081a'],
    [0.7, '#14244a'],
    [1, '#2a4068'],
  ])
  K.starDust(g, { n: 50, col: '#e8f0ff', h: 90, light: [0.3, 0.9], keys: [4, 5, 6, 61] })
  aurora(g)
  K.halo(g, 252, 36, 34, '#c8dcff', 0.45)
  disc(g, '#eef4ff', 252, 36, 13)
  ell(g, '#c8d4ec', 256, 32, 3, 2.4)
  disc(g, '#c8d4ec', 248, 41, 2)
  const crest = [0, 118, 40, 96, 90, 110, 140, 90, 190, 104, 250, 86, 320, 102]
  K.hills(g, '#1a2440', 150, crest)
  K.path(g, '#4a6088', 1, crest)
  for (const [x, y] of [
    [140, 90],
    [250, 86],
  ])
    poly(g, '#4a6088', [x, y, x + 24, y + 6, x + 10, y + 7, x + 3, y + 13, x - 5, y + 7, x - 20, y + 7])
  K.fade(g, 116, 150, K.rgba('#5a7aa8', 0), K.rgba('#5a7aa8', 0.6))
  for (const [x, h] of [
    [236, 26],
    [254, 38],
    [274, 30],
    [294, 48],
    [313, 36],
    [94, 22],
    [6, 28],
  ])
    fir(g, x, h)
}

function fir(g: K.Context, x: number, h: number): void {
  for (let tier = 3; tier > 0; tier--) {
    const [foot, half] = [148 - h + (h * tier) / 3, 0.1 * h * tier]
    poly(g, '#14203a', [x, foot - h / 2, x + half, foot, x - half, foot])
    line(g, '#8aa0c4', 1, x - half, foot - 1, x - half / 3, foot - h / 3)
  }
}

function gateAndTree(g: K.Context): void {
  for (let step = 0; step < 9; step++) K.ledge(g, '#34466a', '#8aa0c4', 55 - step, 110 + 4 * step, 21 + 2 * step, 4)
  for (const x of [52, 76]) rect(g, '#8a1a22', x, 84, 3, 26)
  rect(g, '#a8242c', 48, 82, 34, 3)
  rect(g, '#1a1a22', 46, 80, 38, 2)
  rect(g, SNOW, 47, 79, 36, 1)
  rect(g, '#a8242c', 50, 89, 30, 2)
  line(g, BARK, 2, 26, 150, 30, 70)
  for (const [x0, y0, x1, y1] of BRANCHES) {
    line(g, '#8aa0c4', 1, x0, y0 - 1, x1, y1 - 1)
    line(g, BARK, 1, x0, y0, x1, y1)
  }
}

function snow(g: K.Context): void {
  K.fade(g, 146, 240, '#d8e4f2', '#9cb0c8')
  for (let i = 0; i < 8; i++) {
    const [x, y] = [20 + 40 * i + 10 * hx(i, 2, 62), 160 + 50 * hx(i, 3, 62)]
    ell(g, K.rgba('#7a90b8', 0.3), x - 2, y + 2, 16, 2)
    ell(g, K.white(0.5), x, y, 14, 2)
  }
  for (let i = 0; i < 11; i++) ell(g, '#8498b8', 34 + 10 * i, 234 - 2.4 * i + 4 * (i % 2), 3, 1.2, -0.2)
  ell(g, '#c8d4e4', 192, 200, 40, 4)
}

function memorial(g: K.Context): void {
  poly(g, K.rgba('#5a7098', 0.3), [160, 164, 224, 164, 196, 188, 124, 188])
  rect(g, '#3a4250', 170, 96, 44, 62)
  rect(g, '#4a5262', 172, 98, 40, 58)
  poly(g, '#3a4250', [166, 96, 192, 84, 218, 96])
  K.path(g, SNOW, 2, [166, 95, 192, 83, 218, 95])
  rect(g, '#5a6272', 172, 98, 40, 2)
  for (let j = 0; j < 4; j++) rect(g, CARVED, 186, 108 + 10 * j, 12, 2)
  rect(g, CARVED, 160, 156, 64, 8)
  rect(g, SNOW, 160, 154, 64, 3)
  for (const [i, bloom] of ['#f2f0f4', BLOSSOM, '#f2f0f4', '#e8a8b8'].entries()) {
    rect(g, '#3a6a3a', 180 + 6 * i, 146, 1, 10)
    ell(g, bloom, 180 + 6 * i, 145, 3, 2.4)
  }
  rect(g, '#6a3a2a', 200, 173, 22, 2)
  for (const x of [203, 213]) K.ledge(g, '#2a7a80', '#a8e0e0', x, 168, 6, 5)
}

function lantern(g: K.Context): void {
  ell(g, K.rgba(LAMPLIGHT, 0.25), 119, 162, 22, 5)
  rect(g, '#2a2a30', 116, 140, 10, 18)
  rect(g, '#3a3a44', 114, 138, 14, 3)
  ell(g, SNOW, 121, 137, 7, 2)
  rect(g, '#ffd080', 118, 144, 6, 6)
  K.halo(g, 121, 147, 22, LAMPLIGHT, 0.5)
}

function crystal(g: K.Context, x: number, y: number, light: number, tip = 7): void {
  K.halo(g, x, y, 10, '#5ab8ff', light)
  K.lozenge(g, '#a8e0ff', x, y, 3, tip, 3)
}

K.addScene('zyzeth', {
  title: 'Памятник в снегу',
  aura: 'ice',
  frags: [
    ['Полынья', 'В двенадцать лет она ушла под лёд. Вытащил старый сторож катка.'],
    ['Вдох, стоп, выдох', 'Он заново учил её дышать. В этом «стоп» она теперь и работает.'],
    ['Тысяча снежинок', 'Задавал рубить снежинки. А после у него всегда оказывался лишний ужин.'],
    ['Морозный излом', 'Первую каверну она закрыла одним ударом. Он держал её изнутри.'],
    ['Две чашки', 'Раз в год она ужинает у камня. В этот день «следующей» не бывает.'],
    ['Меч сторожа', 'Меч он отдал ей у самого входа. Сказал: «Подержи». Она держит.'],
  ],

  paint(g, _X, live) {
    night(g)
    gateAndTree(g)
    snow(g)
    memorial(g)
    lantern(g)
    if (!live)
      for (const [x, y] of [
        [88, 70],
        [236, 66],
        [140, 54],
      ])
        crystal(g, x, y, 0.6)
  },

  decor(g, t) {
    K.snowfall(g, t, 46, 3, { speed: 16, wind: -6 })
    K.halo(g, 121, 147, 16 + 3 * sin(6 * t) + 2 * sin(11.3 * t), LAMPLIGHT, 0.35)
  },

  life(g, t) {
    for (let i = 0; i < 3; i++) {
      const [x, y] = [90 + 74 * i + 16 * sin(0.7 * t + 2 * i), 66 - 4 * i + 8 * sin(1.3 * t + i)]
      crystal(g, x, y, 0.5 + 0.2 * sin(4 * t + i), 7 + 1.5 * sin(6 * t + i))
    }
    K.procession(t, 5, 0.15, (p, i) =>
      ell(g, K.rgba(i % 2 ? BLOSSOM : '#ffffff', 1 - p), 186 + 40 * p * sin(t + 1.7 * i), 144 - 90 * p, 1.6, 1),
    )
  },
})
