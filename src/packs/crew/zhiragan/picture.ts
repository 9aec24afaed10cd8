// Zhiragan's picture: a pharmacy terrace above the clouds.
import * as K from '../../../cine/pictures/kit.ts'
import { CEDAR, pagoda, skyBoat, terraceFloor } from '../scenes/terrace.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, floor, PI } = Math

const LACQUER = '#7a1a1a'
const RED = '#c83a2a'
const GOLD = '#d8b048'
const WALNUT = '#5a3a24'
const LANTERN_LIGHT = '#ff8a5a'
const LANTERNS = [168, 186]

function city(g: K.Context): void {
  K.vgrad(g, 0, 160, [
    [0, '#4a8ac8'],
    [0.6, '#a8d0e8'],
    [1, '#e8f0e0'],
  ])
  for (const [x, y, s] of [
    [40, 70, 1.4],
    [260, 50, 1.6],
    [300, 100, 1.2],
    [150, 100, 1.1],
  ])
    K.cloud(g, x, y, s, '#f4f8fc', '#ffffff')
  for (const [x, h] of [
    [20, 70],
    [60, 50],
    [250, 60],
    [290, 80],
  ])
    pagoda(g, x, 18, h, '#8aa0b0', '#5a7a8a', 6, 10)
  // A boat moored to a cloud.
  K.cloud(g, 144, 46, 1.1, '#ffffff', '#f4f8ff')
  poly(g, CEDAR, [130, 38, 158, 38, 154, 44, 134, 44])
  rect(g, RED, 140, 32, 8, 6)
  poly(g, GOLD, [138, 32, 150, 32, 144, 28])
}

function eaves(g: K.Context): void {
  rect(g, LACQUER, 0, 0, 320, 14)
  rect(g, '#5a1010', 0, 14, 320, 6)
  for (let x = 0; x < 320; x += 10) rect(g, GOLD, x, 18, 6, 2)
  poly(g, LACQUER, [-10, 0, 20, 0, -10, 30])
  poly(g, LACQUER, [330, 0, 300, 0, 330, 30])
  for (const x of LANTERNS) {
    rect(g, '#2a1a10', x, 20, 1, 10)
    K.lantern(g, x + 0.5, 38, 1.3, '#d82a2a', LANTERN_LIGHT)
  }
  for (const x of [2, 222]) {
    rect(g, '#8a2a20', x, 20, 10, 140)
    rect(g, '#b83a2a', x + 2, 20, 3, 140)
  }
}

function railing(g: K.Context): void {
  rect(g, CEDAR, 0, 140, 320, 20)
  rect(g, '#b07a4a', 0, 140, 320, 2)
  for (let x = 0; x < 320; x += 14) rect(g, '#6a4028', x, 124, 3, 16)
  rect(g, CEDAR, 0, 122, 320, 3)
  terraceFloor(g, '#c8b898', '#8a7a60', K.rgba('#6a5a40', 0.4))
}

function herbCabinet(g: K.Context): void {
  rect(g, WALNUT, 92, 84, 36, 40)
  rect(g, '#7a5030', 92, 84, 36, 2)
  for (let column = 0; column < 4; column++) {
    for (let row = 0; row < 4; row++) {
      rect(g, '#9a6a40', 94 + 8 * column, 87 + 9 * row, 7, 8)
      rect(g, GOLD, 97 + 8 * column, 90 + 9 * row, 2, 1)
    }
  }
}

function gourd(g: K.Context): void {
  ell(g, '#5a4a30', 112, 179, 12, 3)
  ell(g, '#d8a040', 112, 170, 10, 9)
  disc(g, '#e8b850', 112, 158, 6)
  rect(g, '#8a5a2a', 110, 150, 4, 4)
  ell(g, '#f8d880', 109, 167, 3, 4)
  rect(g, RED, 106, 163, 12, 2)
  rect(g, RED, 113, 165, 2, 6)
}

function umbrella(g: K.Context): void {
  K.turned(g, 208, 116, -0.3, () => {
    poly(g, '#e8d8c0', [0, -24, 14, -14, 0, -18, -14, -14])
    poly(g, '#c8a880', [0, -24, 14, -14, 0, -18])
    rect(g, WALNUT, -0.5, -22, 1.5, 26)
    ell(g, WALNUT, 1, 4, 2, 1)
  })
}

function thunderDragon(g: K.Context): void {
  const scales = '#7a90a8'
  ell(g, '#8a8070', 208, 178, 12, 3)
  rect(g, '#9a9488', 200, 162, 16, 14)
  poly(g, '#aaa498', [198, 162, 218, 162, 214, 156, 202, 156])
  ell(g, scales, 208, 150, 6, 5)
  poly(g, scales, [204, 146, 202, 140, 206, 145])
  poly(g, scales, [212, 146, 214, 140, 210, 145])
  for (const eye of [206, 210]) rect(g, '#2a3a4a', eye, 149, 1, 1)
  K.halo(g, 208, 152, 14, '#b8a8ff', 0.4)
}

K.addScene('zhiragan', {
  title: 'Терраса аптеки в Гретаксе',
  aura: 'heal',
  frags: [
    ['Тыква с эликсиром', 'В девять лет она несла учителю эликсир долголетия. Одну порцию, на город.'],
    ['Шкаф с травами', 'Он варил его пятьдесят лет, из всех этих ящичков, и уже не вставал.'],
    ['Облака Гретакса', 'Учитель сказал: «Горячо, наверное, попробуй-ка». И смотрел на облака.'],
    ['Фонарики', '«Ещё глоток, не распробовала». К вечеру зажгли фонарики, тыква опустела.'],
    ['Зонтик', 'У неё была чахотка, он один знал. На похоронах она держала его зонтик.'],
    ['Громовой скачок', 'Триста лет она сердится на него так, что гремит. И тратит его годы на всех.'],
  ],

  paint(g) {
    city(g)
    eaves(g)
    herbCabinet(g)
    railing(g)
    gourd(g)
    umbrella(g)
    thunderDragon(g)
  },

  decor(g, t) {
    for (const x of LANTERNS) K.halo(g, x + 0.5 + sin(1.5 * t + x), 41, 10 + 2 * sin(4 * t + x), LANTERN_LIGHT, 0.35)
    K.clipRect(g, 190, 60, 40, 60, () => {
      for (let i = 0; i < 14; i++) {
        const [x, y] = [194 + 30 * hx(i, 2, 61), 64 + 54 * ((1.6 * t + hx(i, 1, 61)) % 1)]
        K.line(g, K.rgba('#c8e0ff', 0.6), 1, x, y, x - 2, y + 4)
      }
    })
    K.cloud(g, 144 + 3 * sin(0.4 * t), 46, 1.1, K.white(0.4), K.white(0.3))
  },

  life(g, t) {
    const f = floor(7 * t)
    if (hx(f, 2, 71) > 0.45) {
      K.lighter(g, () => {
        K.forkedBolt(g, K.rgba('#c8b4ff', 0.95), 208, 146, -6, (s) => (hx(s, f, 73) - 0.5) * 12)
        K.glow(g, 208, 150, 18, '#c8b8ff', 0.5)
      })
    }
    skyBoat(g, ((10 * t) % 380) - 40, 70 + 3 * sin(t), 12, RED)
    K.lighter(g, () => {
      for (let i = 0; i < 6; i++) {
        const phase = (0.4 * t + i / 6) % 1
        K.dot(g, '#a8ffc8', 0.8 * sin(PI * phase), 104 + 16 * hx(i, 3, 75), 160 - 26 * phase)
      }
    })
  },
})
