// Gabesku's picture: the monument square at sunset.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly } = K
const { sin, cos, floor, PI } = Math

const LIGHT = '#fff0b0'
const FORT = '#9a7a8a'
const ROOF = '#7a5a6a'
const BRONZE = '#6a5a4a'
const EDGE = '#8a7a6a'
const FROST = '#7ad8ff'
const RIBBON = '#3a72d8'
const SHADOW = '#b89a80'
const LAMPS = [40, 132, 250, 300]
const ICE = [
  [-4, 30, 6],
  [3, 24, 5],
  [-9, 18, 4],
  [8, 16, 4],
]

function sunset(g: K.Context): void {
  K.vgrad(g, 0, 170, [
    [0, '#e88a60'],
    [0.45, '#f8c890'],
    [1, '#fff0d0'],
  ])
  K.halo(g, 250, 60, 120, '#fff0c0', 0.5)
  poly(g, '#c89a8a', [96, 90, 110, 66, 128, 60, 166, 60, 180, 70, 190, 90])
}

function fort(g: K.Context): void {
  rect(g, FORT, 132, 36, 22, 30)
  poly(g, ROOF, [128, 36, 143, 18, 158, 36])
  for (const x of [124, 154]) {
    rect(g, FORT, x, 46, 8, 20)
    poly(g, ROOF, [x - 2, 46, x + 4, 36, x + 10, 46])
  }
  for (let i = 0; i < 3; i++) rect(g, LIGHT, 138 + 5 * i, 42, 2, 4)
  disc(g, LIGHT, 143, 30, 2)
  K.halo(g, 143, 40, 20, '#fff0c0', 0.35)
}

function monument(g: K.Context): void {
  poly(g, BRONZE, [168, 170, 186, 170, 182, 60, 172, 60])
  rect(g, EDGE, 172, 60, 3, 110)
  rect(g, '#5a4a3a', 162, 150, 30, 20)
  rect(g, EDGE, 160, 148, 34, 3)
  rect(g, '#7a6a5a', 166, 120, 22, 4)
  K.ring(g, BRONZE, 4, 177, 44, 13)
  for (let k = 0; k < 10; k++) rect(g, BRONZE, 175 + 16 * cos((PI * k) / 5), 42 + 16 * sin((PI * k) / 5), 4, 4)
  for (const [dx, h, w] of ICE) poly(g, '#7ad0f0', [177 + dx, 60 - h, 177 + dx + w, 67 - h, 176 + dx + w, 60, 176 + dx, 60])
  rect(g, '#d8f8ff', 175, 34, 1, 22)
  K.halo(g, 177, 46, 18, FROST, 0.35)
}

function toy(g: K.Context): void {
  const plush = '#b8865a'
  K.ledge(g, '#6a4a3a', '#8a6a4a', 96, 118, 32, 3)
  rect(g, '#5a3a2c', 96, 110, 32, 3)
  for (const bracket of [98, 123]) rect(g, '#4a3428', bracket, 121, 3, 12)
  disc(g, plush, 110, 112, 5)
  disc(g, plush, 110, 104, 4)
  for (const ear of [106, 114]) disc(g, plush, ear, 100, 1.6)
  for (const eye of [108, 111]) rect(g, '#1a1010', eye, 103, 1, 1)
  disc(g, '#e8c8a0', 110, 113, 2.5)
  rect(g, RIBBON, 107, 107, 6, 1)
}

function medal(g: K.Context): void {
  ell(g, SHADOW, 112, 176, 10, 2)
  rect(g, '#d83040', 108, 160, 4, 8)
  rect(g, RIBBON, 112, 160, 3, 8)
  disc(g, '#e0b848', 111, 172, 5)
  disc(g, '#fff0a0', 110, 171, 2.5)
  rect(g, '#a88a30', 109, 174, 4, 1)
  K.halo(g, 111, 172, 9, '#ffe080', 0.45)
}

function letter(g: K.Context): void {
  rect(g, '#2a2a34', 206, 96, 3, 74)
  rect(g, '#3a3a48', 200, 104, 15, 18)
  rect(g, '#f4ecdc', 202, 106, 11, 8)
  poly(g, '#d8c8a8', [202, 106, 207.5, 110, 213, 106])
  disc(g, '#c83a3a', 207.5, 111, 1.6)
}

function crowd(X: K.SceneKit, t: number, stepping: boolean): void {
  K.sprite(X, 'townsman', 'up', floor(2 * t) % 2, 198, 174)
  K.sprite(X, 'miner', sin(t) > 0.6 ? 'left' : 'up', 0, 212, 176)
  K.sprite(X, 'townswoman', 'up', stepping ? floor(2 * t + 1) % 2 : 0, 224, 172)
}

K.addScene('gabesku', {
  title: 'Вечный монумент',
  aura: 'wind',
  frags: [
    ['Медаль', 'Первую медаль, за чистописание, она вручила медведю. Он больше старался.'],
    ['Старая игрушка', 'Медведь — единственный, с кем она была на «ты». Звали его Эй.'],
    ['Форт хранительницы', 'В семь лет ей сказали, что в форте не играют. Эй был уволен с почестями.'],
    ['Монумент', 'Она отнесла его к монументу, на пост. Смену прислать обещала завтра.'],
    ['Письмо', 'Завтра всё не наступало. Она писала ему: «Держись», без обращения.'],
    ['Присяга', 'Горожане присягают, глядя чуть левее монумента. Они его и штопали.'],
  ],

  paint(g, X, live) {
    sunset(g)
    fort(g)
    K.street(g, 's', 170, 21)
    rect(g, K.rgba('#fff0d0', 0.18), 0, 60, 320, 110)
    for (const x of LAMPS) K.lamppost(g, x, 170, 32, LIGHT)
    monument(g)
    K.snowFloor(g, 170, true)
    toy(g)
    medal(g)
    letter(g)
    if (!live) crowd(X, 0, false)
  },

  decor(g, t) {
    K.snowfall(g, t, 50, 71, { speed: 14, wind: 6, a: 0.7 })
    K.halo(g, 177, 46, 14 + 3 * sin(2 * t), FROST, 0.3)
    for (const x of LAMPS) K.halo(g, x, 140, 10 + 2 * sin(3 * t + x), LIGHT, 0.25)
  },

  life(g, t, X) {
    const ray = (): void => rect(g, K.rgba('#fff4d0', 0.07), 0, -3, 320, 6)
    K.lighter(g, () => {
      for (let i = 0; i < 6; i++) K.turned(g, 250, 60, 0.9 + 0.22 * i + 0.04 * sin(0.5 * t), ray)
    })
    crowd(X, t, true)
  },
})
