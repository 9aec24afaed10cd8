// Trikeshal's picture: the city gate in snow.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, hx } = K
const { sin } = Math

const STONE = '#5a6478'
const DARK_STONE = '#3a4458'
const SNOW = '#eef2f8'
const BLUE = '#2d5bd3'
const GOLD = '#d8b050'
const BEACON = '#ffb040'
const WINDOW_LIGHT = '#ffd880'
const WARMTH = '#ffd890'
/**
 * Each spike is its left x, the y of its tip and its height. The feet are therefore close to
 * level: 108 + 16 = 124 for the first and 100 + 22 = 122 for the second.
 */
const SPIKES = [
  [196, 108, 16],
  [204, 100, 22],
  [212, 106, 14],
  [218, 112, 10],
  [200, 116, 8],
]

/** `w` is how far the wind has moved its free edge. */
function trikeshalBanner(g: K.Context, w: number): void {
  // The emblem sits at x 186, halfway between the fixed edge at 178 and the free one at 194, so it
  // moves by half of w. With w at 1 the free edge drops by 1 and the emblem by 0.5.
  const y = 36 + 0.5 * w
  poly(g, BLUE, [178, 24, 194, 24 + w, 194, 52 + w, 186, 47 + 0.6 * w, 178, 52])
  poly(g, '#1a3a9a', [186, 24 + 0.5 * w, 194, 24 + w, 194, 52 + w, 186, 47 + 0.6 * w])
  rect(g, GOLD, 178, 24, 16, 2)
  poly(g, GOLD, [186, y - 6, 190, y, 186, y + 6, 182, y])
  poly(g, '#ffffff', [186, y - 4, 188, y, 186, y + 4, 184, y])
}

function hills(g: K.Context): void {
  K.vgrad(g, 0, 150, [
    [0, '#6a7c9c'],
    [0.6, '#b8c6da'],
    [1, '#e0e8f2'],
  ])
  for (const [range, col] of ['#9aaac4', '#b4c2d6'].entries()) {
    const crest = [0, 130]
    // The crest starts and ends at y 130, which closes the shape below. The second range lies 16
    // lower and is painted over the first, so it reads as the nearer one.
    for (let x = 0; x <= 320; x += 10) crest.push(x, 70 + 16 * range - 26 * hx(x, range, 5) - 8 * sin(0.03 * x + range))
    poly(g, col, [...crest, 320, 130])
  }
}

function snowyRoof(g: K.Context, col: string, x: number, y: number, half: number, h: number, snow: number): void {
  const gable = [x - half, y, x, y - h, x + half, y]
  poly(g, col, gable)
  // The second apex lies lower by snow, which turns the gable into a chevron: thickest at the
  // ridge and thinning to nothing at the eaves. On the wall's towers the ridge is at y 8 and the
  // snow reaches down to 13.
  poly(g, SNOW, [...gable, x, y - h + snow])
}

function wall(g: K.Context): void {
  rect(g, STONE, 0, 66, 320, 84)
  rect(g, '#6a7488', 0, 62, 320, 6)
  for (let x = 0; x < 320; x += 12) rect(g, STONE, x, 56, 7, 7)
  // Rows are 9 apart, so y / 9 grows by one for each, and the remainder shifts every second row by
  // half a brick. The row at 74 starts about 1.8 to the right, and the row at 83 about 9.8.
  for (let y = 74; y < 146; y += 9) for (let x = 0; x < 320; x += 16) rect(g, K.black(0.12), x + 8 * ((y / 9) % 2), y, 14, 1)
  for (const x of [20, 252]) {
    rect(g, '#4a5468', x, 30, 44, 120)
    snowyRoof(g, DARK_STONE, x + 22, 30, 26, 22, 5)
    for (let i = 0; i < 3; i++) rect(g, WINDOW_LIGHT, x + 8 + 12 * i, 46, 4, 6)
  }
}

function gate(g: K.Context): void {
  // The tower above it, with its beacon.
  rect(g, DARK_STONE, 126, 30, 34, 36)
  for (const x of [126, 134, 142, 150, 158]) rect(g, DARK_STONE, x, 24, 5, 7)
  rect(g, '#2a3040', 136, 38, 4, 16)
  ell(g, BEACON, 138, 36, 3, 4)
  ell(g, '#fff0a0', 138, 36, 1.5, 2)
  K.halo(g, 138, 36, 16, BEACON, 0.5)

  rect(g, '#2a2a34', 132, 88, 44, 62)
  ell(g, '#2a2a34', 154, 88, 22, 16)
  // The clip keeps the street inside the gateway. The third house would reach x 173, and the
  // opening ends at 172.
  K.clipRect(g, 136, 80, 36, 70, () => {
    K.fade(g, 70, 150, WARMTH, '#fff0d0')
    for (let i = 0; i < 3; i++) K.house(g, 136 + 13 * i, 150, 11, 26 + 8 * i, '#c8a080', 's', 6, i)
  })
  for (const post of [134, 171]) rect(g, STONE, post, 88, 3, 62)
  K.halo(g, 154, 118, 40, WARMTH, 0.4)
}

function guardPost(g: K.Context): void {
  rect(g, DARK_STONE, 98, 96, 26, 30)
  snowyRoof(g, '#2a3448', 111, 96, 16, 10, 4)
  rect(g, '#1a2030', 104, 104, 14, 14)
  rect(g, WINDOW_LIGHT, 106, 106, 10, 6)
  rect(g, BLUE, 98, 120, 26, 3)
  rect(g, GOLD, 120, 100, 2, 8)
  disc(g, '#ffe8a0', 121, 109, 2)
}

function frost(g: K.Context): void {
  for (const [x, y, h] of SPIKES) {
    poly(g, '#a8e0f8', [x, y + h, x + 3, y, x + 6, y + h])
    rect(g, '#f0fcff', x + 2, y + 3, 1, h - 4)
  }
  K.halo(g, 207, 110, 18, '#bfefff', 0.45)
}

function shield(g: K.Context): void {
  ell(g, '#8a9ab8', 112, 180, 14, 3)
  poly(g, '#e8ecf4', [100, 150, 124, 150, 126, 166, 112, 182, 98, 166])
  poly(g, BLUE, [103, 153, 121, 153, 122, 165, 112, 177, 102, 165])
  poly(g, GOLD, [112, 156, 117, 164, 112, 172, 107, 164])
  rect(g, GOLD, 100, 150, 24, 2)
  // This strip of snow covers the shield just above its lowest point, so it looks planted in the
  // ground.
  rect(g, '#f4f8fc', 98, 178, 30, 3)
}

K.addScene('trikeshal', {
  title: 'Ворота Мабрески',
  aura: 'ice',
  frags: [
    ['Щит', 'С изнанки щит обит войлоком. К войлоку приколота детская варежка.'],
    ['Пост у ворот', 'Он нашёл её в первом карауле, снаружи ворот. Ещё тёплую.'],
    ['Городская стена', 'Трое суток ходил вдоль стены и звал, отморозил уши. Никого.'],
    ['Знамя Типлажу', 'Под знаменем он присягнул, что больше в этом городе никто не озябнет.'],
    ['Морозный удар', 'Мороз он с тех пор забирает себе. Копит в кулаке, выдаёт врагам.'],
    ['Стражники', 'Левый стражник в детстве кинул варежку со стены. Всё не решится сказать.'],
  ],

  // Painted from back to front. The snow floor follows the wall, gate and post, and the shield and
  // guards come after it, so they stand on top of the snow.
  paint(g, X, live) {
    hills(g)
    wall(g)
    gate(g)
    rect(g, '#2a3040', 176, 22, 2, 40)
    // In a live picture life draws the waving flag over this one's place. A still one painted here
    // would show behind it.
    if (!live) trikeshalBanner(g, 0)
    guardPost(g)
    frost(g)
    K.snowFloor(g, 150)
    shield(g)
    K.sprite(X, 'guard', 'down', 0, 200, 176)
    K.sprite(X, 'guard', 'left', 0, 216, 172)
    for (const [x, y] of [
      [60, 190],
      [270, 196],
      [300, 170],
    ])
      poly(g, '#c8d4e4', [x - 10, y, x, y - 5, x + 12, y])
  },

  decor(g, t) {
    K.snowfall(g, t, 90, 61, { speed: 22, wind: 12, a: 0.85 })
    // Two sines of different speed make the beacon flicker unevenly, with a radius between 8 and
    // 16.
    K.halo(g, 138, 36, 12 + 3 * sin(9 * t) + sin(21 * t), BEACON, 0.4)
    K.halo(g, 154, 118, 30 + 4 * sin(1.5 * t), WARMTH, 0.2)
  },

  life(g, t) {
    trikeshalBanner(g, sin(3 * t))
    K.snowfall(g, t, 70, 63, { speed: 60, wind: 120, streak: true, a: 0.5 })
    // The guards breathe by turns.
    const [x, y] = t % 2.6 < 1.3 ? [200, 152] : [216, 148]
    // Runs from 0 to 0.5 within each turn of 1.3, so the puff has faded out when the other guard
    // takes over. At t 2.0 it is the second guard's: phase is 0.7 / 2.6, about 0.27, and the alpha
    // about 0.23. Both mouths are 24 above the points where paint puts the sprites, so they move
    // together.
    const phase = (t % 1.3) / 2.6
    ell(g, K.white(0.5 * (1 - 2 * phase)), x + 4 + 8 * phase, y - 6 * phase, 2 + 6 * phase, 1.5 + 3 * phase)
  },
})
