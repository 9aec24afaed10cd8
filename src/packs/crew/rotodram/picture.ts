// Rotodram's picture: a room with a round window on the moon.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, hx } = K
const { sin, cos, floor, PI } = Math

const GOLD = '#dcb75c'
const JADE = '#3a5a5a'
const BARK = '#3a2a24'
const PINK = '#f7c9d4'
const BLOSSOM = '#f8f4f0'
const PETAL = '#f8f0f2'
const MOONLIGHT = '#fff8e0'
const LIQUIDS = ['#7af0c8', '#ff9ab0', '#9ad0ff', '#f0e070', '#c8a0ff']
const BLOSSOMS = [
  [132, 36],
  [140, 30],
  [150, 34],
  [147, 26],
  [144, 46],
  [154, 52],
  [124, 40],
  [136, 44],
]

const inWindow = (g: K.Context, paint: () => void): void => K.clipDisc(g, 160, 66, 55, paint)

function room(g: K.Context): void {
  K.wash(g, '#0c1a20', '#16303a', 0.6, '#0a1418')
  for (let x = 0; x < 320; x += 18) rect(g, K.black(0.15), x, 0, 1, 156)
  disc(g, '#1a2a30', 160, 66, 64)
  disc(g, JADE, 160, 66, 60)
  disc(g, GOLD, 160, 66, 57)
  inWindow(g, () => {
    K.fade(g, 10, 122, '#0a1430', '#2a4a6a', 100, 120)
    for (let i = 0; i < 40; i++) K.dot(g, '#e8f0ff', 0.3 + 0.6 * hx(i, 3, 5), 105 + 110 * hx(i, 1, 5), 12 + 100 * hx(i, 2, 5))
    K.halo(g, 176, 44, 30, MOONLIGHT, 0.5)
    disc(g, '#f8f4e0', 176, 44, 11)
    ell(g, '#e8e0c4', 179, 41, 3, 2)
    disc(g, '#e8e0c4', 172, 47, 2)
    for (let k = -4; k <= 4; k++) {
      K.line(g, K.rgba(JADE, 0.85), 1, 160 + 12 * k, 10, 160 + 12 * k, 122)
      K.line(g, K.rgba(JADE, 0.85), 1, 100, 66 + 12 * k, 220, 66 + 12 * k)
    }
  })
  K.ledge(g, '#2a3a3a', GOLD, 0, 128, 320, 4)
  K.plankFloor(g, 156, '#24343a', '#0e181c', K.black(0.25))
}

function plumBranch(g: K.Context): void {
  K.curve(g, BARK, 3, [96, 30, 124, 40, 150, 34])
  K.curve(g, BARK, 2, [130, 37, 140, 48, 156, 52])
  K.line(g, BARK, 2, 140, 35, 148, 26)
  for (const [x, y] of BLOSSOMS) {
    disc(g, BLOSSOM, x, y, 2.5)
    disc(g, PINK, x, y, 1)
  }
}

function foldingScreen(g: K.Context): void {
  for (const x of [10, 34, 58]) {
    K.ledge(g, '#1c3a3a', GOLD, x, 40, 22, 86)
    rect(g, GOLD, x, 125, 22, 1)
    K.stroke(g, K.rgba(GOLD, 0.45), 1, () => g.rect(x + 3.5, 44.5, 15, 77))
  }
  K.curve(g, BARK, 1, [14, 110, 30, 80, 46, 92])
  K.curve(g, BARK, 1, [46, 92, 58, 72, 70, 58])
  for (const [x, y, r, col] of [
    [22, 70, 5, PINK],
    [46, 92, 4, BLOSSOM],
    [64, 60, 4, PINK],
  ] as const)
    ell(g, col, x, y, r, r - 1)
}

function corner(g: K.Context): void {
  for (const [x, y] of [
    [262, 90],
    [292, 80],
  ]) {
    rect(g, '#2a1a10', x, 20, 1, y - 26)
    ell(g, '#c83a3a', x + 0.5, y, 6, 8)
    for (const cap of [y - 8, y + 7]) rect(g, GOLD, x - 4, cap, 9, 2)
    rect(g, '#f0c040', x, y + 9, 1, 6)
    K.halo(g, x + 0.5, y, 16, '#ff9a6a', 0.45)
  }
  // A table with a pot and a vase.
  K.ledge(g, '#2a1a14', '#6a4030', 250, 116, 50, 12)
  rect(g, '#4a2a20', 254, 104, 14, 12)
  ell(g, '#e8e0d0', 261, 104, 7, 2)
  disc(g, '#6a4a3a', 286, 108, 8)
  rect(g, '#3a5a2a', 284, 96, 4, 8)
  ell(g, BLOSSOM, 283, 94, 3, 2)
  ell(g, PINK, 290, 92, 3, 2)
}

function embroidery(g: K.Context): void {
  for (const leg of [100, 120]) rect(g, '#5a3a2a', leg, 88, 3, 34)
  rect(g, '#5a3a2a', 98, 120, 28, 3)
  disc(g, '#8a5a3a', 112, 100, 11)
  disc(g, '#f4f0e8', 112, 100, 9)
  disc(g, '#3f8f9b', 109, 98, 2)
  disc(g, PINK, 114, 102, 2)
  disc(g, GOLD, 112, 96, 2)
  K.curve(g, '#2e7f8b', 1, [106, 104, 110, 99, 117, 103])
}

function testTubes(g: K.Context): void {
  K.ledge(g, '#2a2420', GOLD, 194, 104, 30, 4)
  for (const [i, liquid] of LIQUIDS.entries()) {
    const x = 197 + 6 * i
    rect(g, K.rgba('#e8f8ff', 0.4), x, 88, 4, 16)
    rect(g, liquid, x, 96, 4, 8)
    rect(g, '#5a4a40', x - 1, 87, 6, 2)
  }
  K.halo(g, 208, 98, 16, '#9af0e0', 0.35)
}

function cakes(g: K.Context): void {
  K.ledge(g, '#4a2a20', '#6a4030', 94, 166, 34, 4)
  for (const leg of [98, 121]) rect(g, '#3a2018', leg, 170, 3, 10)
  ell(g, '#f4f0e8', 111, 164, 12, 3)
  for (const [i, icing] of [PINK, '#f8f0d8', '#c8e8d0'].entries()) {
    const x = 104 + 7 * i
    ell(g, icing, x, 160, 3.5, 3)
    disc(g, '#ffffff', x - 1, 159, 1)
  }
  rect(g, GOLD, 110, 154, 2, 3)
}

function basin(g: K.Context): void {
  ell(g, '#1a2a2a', 208, 168, 17, 6)
  ell(g, '#3a7a7a', 208, 167, 15, 5)
  ell(g, '#8ad8d0', 208, 166, 12, 3.5)
  for (const [x, y] of [
    [202, 166],
    [212, 165],
    [208, 168],
  ]) {
    ell(g, PETAL, x, y, 2, 1.2)
    ell(g, PINK, x, y, 0.8, 0.6)
  }
}

K.addScene('rotodram', {
  title: 'Лунное окно',
  aura: 'petal',
  frags: [
    ['Пирожные', 'Пирожных всегда три. Одно ей, одно гостю, третье она ставит к окну.'],
    ['Пяльцы', 'Каждый стежок — чьё-то имя. Этот, золотой, она никак не закрепит.'],
    ['Ветка сливы', 'Он был с напёрсток, жил на этой ветке и умел только светиться.'],
    ['Луна', 'Однажды принял луну за маму и улетел. Ротодрам не успела возразить.'],
    ['Пробирки', 'Рецепт цел, повторить — полчаса. Это единственное, чего она не повторяла.'],
    ['Лепестки на воде', 'По утрам в чаше лепестки, а пирожное надкушено. Опыта она не ставит.'],
  ],

  paint(g) {
    room(g)
    plumBranch(g)
    foldingScreen(g)
    corner(g)
    embroidery(g)
    testTubes(g)
    cakes(g)
    basin(g)
  },

  decor(g, t) {
    for (let i = 0; i < 10; i++) {
      const phase = (0.08 * t + hx(i, 1, 51)) % 1
      const x = floor(100 + 140 * hx(i, 2, 51) + 8 * sin(t + i))
      rect(g, K.rgba(i % 2 ? BLOSSOM : PINK, 0.9 * sin(PI * phase)), x, floor(30 + 140 * phase), 2, 1)
    }
    K.lighter(g, () => {
      K.glow(g, 176, 44, 26 + 2 * sin(0.7 * t), MOONLIGHT, 0.2)
      for (let i = 0; i < 3; i++) {
        const ripple = (0.4 * t + i / 3) % 1
        K.loop(g, K.rgba('#d8fff8', 0.5 * (1 - ripple)), 1, 208, 166, 4 + 10 * ripple, 1 + 3 * ripple)
      }
    })
  },

  life(g, t) {
    inWindow(g, () => K.cloud(g, ((6 * t) % 160) + 90, 52, 0.8, K.rgba('#8aa0c0', 0.5), K.rgba('#c8d8f0', 0.4)))
    for (const [i, liquid] of LIQUIDS.entries()) {
      const phase = (0.6 * t + i / 5) % 1
      K.dot(g, liquid, 1 - phase, 198 + 6 * i, 102 - 8 * phase)
    }
    for (let i = 0; i < 4; i++) {
      const a = 0.5 * t + 1.6 * i
      ell(g, PETAL, 208 + 9 * cos(a), 166 + 2.5 * sin(a), 2, 1.2)
    }
  },
})
