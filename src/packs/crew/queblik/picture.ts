// Queblik's picture: a stall of rumours in a snowy street.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly } = K
const { sin, cos, abs, floor, PI } = Math

const WOOD = '#5a3a24'
const DARK_WOOD = '#3a2a1c'
const RED = '#b02b46'
const FUSE = '#ffd070'
const SPARKS = ['#ff6a8a', FUSE, '#7ae8ff']
const CANS = [
  [98, 110, '#c83a3a'],
  [106, 110, '#3a8ac8'],
  [114, 110, '#c8a040'],
  [102, 102, '#3a8ac8'],
  [110, 102, '#c83a3a'],
  [122, 112, '#6a9a4a'],
] as const

function stall(g: K.Context): void {
  for (const post of [92, 128]) rect(g, WOOD, post, 100, 4, 72)
  for (let i = 0; i < 6; i++) {
    const x = 88 + 8 * i
    poly(g, i % 2 ? RED : '#f0e8dc', [x, 96, x + 8, 96, x + 10, 106, x + 2, 106])
  }
  rect(g, WOOD, 88, 94, 48, 3)
  K.ledge(g, '#6a4a2e', '#8a6a44', 90, 120, 44, 10)
  for (const [x, y, label] of CANS) {
    rect(g, '#8a8a94', x, y, 7, 9)
    rect(g, label, x, y + 2, 7, 4)
    ell(g, '#c8c8d0', x + 3.5, y, 3.5, 1)
  }
}

function rumourSign(g: K.Context): void {
  rect(g, DARK_WOOD, 140, 22, 2, 14)
  rect(g, DARK_WOOD, 130, 34, 30, 2)
  rect(g, '#2a1a10', 132, 36, 26, 20)
  rect(g, '#f4ead0', 133, 37, 24, 18)
  poly(g, '#ffffff', [136, 40, 148, 40, 148, 47, 142, 47, 139, 50, 139, 47, 136, 47])
  K.stroke(g, '#2a2a34', 1, () => g.rect(136.5, 40.5, 11, 6))
  rect(g, RED, 150, 41, 5, 2)
  rect(g, RED, 150, 44, 5, 8)
  rect(g, RED, 151, 53, 3, 2)
}

function cityMap(g: K.Context): void {
  rect(g, '#5a5e6a', 162, 30, 30, 26)
  rect(g, '#e8dcc0', 164, 32, 26, 22)
  for (const road of [
    [164, 38, 190, 40],
    [164, 46, 190, 48],
    [172, 32, 174, 54],
    [182, 32, 180, 54],
  ])
    K.path(g, '#8a6a44', 1, road)
  rect(g, '#5a8ac8', 176, 40, 8, 5)
  poly(g, '#c83a3a', [168, 48, 171, 44, 174, 48, 171, 52])
  rect(g, '#d83030', 185, 34, 2, 2)
}

function snowdrift(g: K.Context): void {
  ell(g, '#c8d4e4', 112, 174, 18, 9)
  ell(g, '#e8eef6', 112, 170, 16, 8)
  ell(g, '#ffffff', 108, 166, 10, 5)
  // A boot sticks out of it.
  rect(g, '#1e1e24', 116, 156, 6, 10)
  rect(g, '#1e1e24', 116, 154, 10, 4)
  rect(g, '#2a2a34', 117, 164, 4, 2)
}

function smokeBomb(g: K.Context): void {
  K.ledge(g, '#5a4030', '#7a5a40', 196, 112, 22, 10)
  rect(g, '#4a3424', 198, 122, 18, 20)
  disc(g, '#3a3a44', 207, 106, 6)
  rect(g, '#5a5a64', 206, 98, 2, 4)
  disc(g, FUSE, 207, 97, 1.5)
  ell(g, K.rgba('#c8c8d0', 0.75), 214, 94, 8, 6)
  ell(g, K.rgba('#e8e8f0', 0.7), 220, 88, 6, 5)
  ell(g, K.rgba('#d8d8e0', 0.6), 210, 86, 5, 4)
}

function fireworks(g: K.Context): void {
  rect(g, '#8a2a1a', 196, 160, 28, 18)
  rect(g, '#c83a2a', 196, 160, 28, 3)
  rect(g, '#f0d070', 196, 168, 28, 2)
  for (const [i, paper] of ['#3a8ac8', '#d8c040', '#c83a6a', '#6ac84a'].entries()) {
    const x = 200 + 6 * i
    rect(g, paper, x, 146, 3, 14)
    poly(g, '#f0f0f0', [x - 1, 146, x + 4, 146, x + 1.5, 141])
  }
  K.line(g, DARK_WOOD, 1, 213, 146, 216, 140)
  K.halo(g, 216, 139, 5, FUSE, 0.9)
}

function rocket(g: K.Context, t: number, k: number): void {
  const [x, top] = [200 + 60 * k, 30 + 12 * k]
  const phase = ((t + 1.6 * k) % 3.2) / 3.2
  if (phase < 0.35) {
    const y = K.lerp(150, top, phase / 0.35)
    rect(g, K.rgba('#ffe0a0', 0.9), x, floor(y), 1, 4)
    K.glow(g, x, y, 3, FUSE, 0.8)
  } else if (phase < 0.75) {
    const burst = (phase - 0.35) / 0.4
    for (let i = 0; i < 12; i++) {
      const a = (PI * i) / 6
      const y = top + 20 * burst * sin(a) + 8 * burst ** 2
      rect(g, K.rgba(SPARKS[(i + k) % 3], 1 - burst), floor(x + 20 * burst * cos(a)), floor(y), 2, 2)
    }
    K.glow(g, x, top, 18 * (1 - burst), '#fff0c0', 0.6 * (1 - burst))
  }
}

K.addScene('queblik', {
  title: 'Лавка слухов',
  aura: 'coins',
  frags: [
    ['Сугроб', 'Сапог в сугробе — приманка. Кто кинется откапывать, попадает в список.'],
    ['Консервы', 'Людям из списка он вечно продаёт тушёнку по цене гороха. По ошибке.'],
    ['Вывеска со слухами', 'О них он распускает хорошие слухи. Двое так нашли работу, один — жену.'],
    ['Карта города', 'Их дома отмечены на карте. Говорит, это адреса простаков, товар на вырост.'],
    ['Дымовая шашка', 'Если кто-то из них догадывается и идёт благодарить, есть шашка.'],
    ['Большой бабах', 'Когда копать прибежала вся улица, у него «случайно» взорвался весь салют.'],
  ],

  paint(g) {
    K.fade(g, 0, 170, '#5a6a88', '#aab8cc')
    K.street(g, 'd', 168, 33)
    for (const x of [40, 290]) K.lamppost(g, x, 168, 32)
    K.snowFloor(g, 168)
    stall(g)
    rumourSign(g)
    cityMap(g)
    snowdrift(g)
    smokeBomb(g)
    fireworks(g)
  },

  decor(g, t) {
    K.snowfall(g, t, 60, 81, { speed: 18, wind: 8, a: 0.75 })
    K.smoke(g, t, 214, 92, 4, 12, '#d8d8e0', 0.4)
    K.halo(g, 216, 139, 4 + 2 * abs(sin(15 * t)), FUSE, 0.8)
  },

  life(g, t) {
    K.lighter(g, () => {
      for (const k of [0, 1]) rocket(g, t, k)
    })
  },
})
