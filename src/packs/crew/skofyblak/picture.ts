// Skofyblak's picture: her basement with its arcade machines.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, poly, line, hx } = K
const { sin, abs, floor, PI } = Math

const PINK = '#ff5ab8'
const CYAN = '#50dcff'
const VIOLET = '#7a6af0'
const YELLOW = '#ffd040'
const BEZEL = '#0a0a14'
const CABINETS = [
  [16, 92, '#0a1a3a', PINK],
  [56, 96, '#1a0a2a', CYAN],
  [236, 94, '#0a2a1a', YELLOW],
  [276, 90, '#2a0a1a', VIOLET],
] as const

function arcade(g: K.Context, x: number, y: number, screen: string, marquee: string): void {
  rect(g, '#141428', x, y, 34, 66)
  rect(g, '#22224a', x + 2, y + 2, 30, 62)
  poly(g, '#2a2a5a', [x, y, x + 34, y, x + 30, y - 8, x + 4, y - 8])
  rect(g, marquee, x + 4, y - 6, 26, 4)
  rect(g, BEZEL, x + 4, y + 8, 26, 20)
  rect(g, screen, x + 5, y + 9, 24, 18)
  rect(g, '#3a3a6a', x + 2, y + 32, 30, 6)
  ell(g, '#ff5a8a', x + 10, y + 34, 2, 1.4)
  ell(g, CYAN, x + 22, y + 34, 2, 1.4)
}

function basement(g: K.Context): void {
  K.wash(g, '#06061a', '#120c2e', 0.6, '#08061a')
  for (let y = 0; y <= 144; y += 12) rect(g, K.black(0.2), 0, y, 320, 1)
  rect(g, '#1a1430', 0, 0, 320, 18)
  for (let x = 0; x < 320; x += 40) rect(g, '#2a2248', x, 0, 2, 18)
  line(g, PINK, 2, 20, 30, 120, 30)
  line(g, CYAN, 2, 200, 26, 300, 26)
  rect(g, '#2a1a3a', 136, 38, 48, 30)
  rect(g, PINK, 138, 40, 44, 26)
  rect(g, '#2a1a3a', 140, 42, 40, 22)
  // No English: a neon sign keeps its letters.
  K.centred(g, 'ИГРЫ', 160, 54, 'bold 13px Tahoma, Arial, sans-serif', '#ffd8f0')
  K.fade(g, 158, 240, '#1a1430', '#0a0818')
  for (let m = -3.5; m < 4; m++) line(g, K.rgba(VIOLET, 0.25), 1, 160 + 10 * m, 158, 160 + 60 * m, 240)
}

function desk(g: K.Context): void {
  for (const x of [110, 204]) rect(g, '#1a1428', x, 176, 6, 30)
  rect(g, '#2a2440', 104, 168, 112, 8)
  rect(g, '#3a3460', 104, 168, 112, 2)
  rect(g, BEZEL, 118, 140, 40, 28)
  rect(g, '#1a2a5a', 120, 142, 36, 22)
  rect(g, '#2a2440', 134, 164, 8, 4)
  for (let m = 0; m < 4; m++) K.chip(g, CYAN, 0.7, 123, 146 + 4 * m, 8 + floor(20 * hx(m, 3, 61)), 1)
  rect(g, BEZEL, 162, 146, 30, 22)
  rect(g, '#2a1a4a', 164, 148, 26, 16)
  K.turned(g, 188, 166, -0.15, () => {
    K.ledge(g, '#2a2a40', VIOLET, -12, -3, 24, 6)
    rect(g, '#1a1a28', -10, 3, 5, 6)
    rect(g, CYAN, 6, -2, 3, 2)
  })
}

function beanbag(g: K.Context): void {
  ell(g, '#5a4a9a', 70, 196, 26, 10)
  ell(g, '#7a6ab8', 66, 192, 18, 6)
  ell(g, '#ffd8e8', 56, 186, 6, 4)
  ell(g, '#c8b8ff', 80, 188, 5, 3.4)
}

function paddleGame(g: K.Context, left: number, right: number, x: number, y: number): void {
  rect(g, '#e8ecff', 22, left, 1, 6)
  rect(g, '#e8ecff', 44, right, 1, 6)
  K.chip(g, '#ffffff', 1, x, y, 2)
}

K.addScene('skofyblak', {
  title: 'Подвал с автоматами',
  aura: 'quant',
  frags: [
    ['Бэкдор', 'Тот самый зал она выкупила и перенесла в подвал. Дверь не запирает.'],
    ['Ботнет', 'Её боты обходят игровые залы всех миров. Ищут детей, за которыми не пришли.'],
    ['Пинг', 'У такого на экране появляется вторая ракетка. Отбивает она сама, до утра.'],
    ['Брутфорс', 'В этих таблицах она всегда вторая. Проиграть на одно очко очень трудно.'],
    ['Эксплойт', 'Пока идёт партия, у родителей звонит всё: часы, лифт, чайник, утюг.'],
    ['Права админа', 'Свою запись она могла бы исправить. Не трогает: по ней настроен поиск.'],
  ],

  paint(g, _X, live) {
    basement(g)
    for (const [x, y, screen, marquee] of CABINETS) arcade(g, x, y, screen, marquee)
    if (!live) paddleGame(g, 108, 112, 32, 110)
    desk(g)
    beanbag(g)
    K.halo(g, 160, 54, 40, PINK, 0.3)
    K.halo(g, 40, 110, 24, CYAN, 0.25)
  },

  decor(g, t) {
    K.halo(g, 160, 54, 34 + 4 * sin(8 * t) * (sin(1.7 * t) > 0.8 ? 1 : 0.2), PINK, 0.2)
    for (const [x, y] of [
      [61, 105],
      [241, 103],
      [281, 99],
    ]) {
      for (const [n, col] of [PINK, YELLOW, VIOLET].entries())
        K.chip(g, col, 0.4 + 0.4 * sin(5 * t + n + x), x + 7 * n, y + 6 + 4 * n, 5, 2)
    }
    for (let n = 0; n < 4; n++) K.chip(g, '#9af0ff', 0.4 + 0.4 * sin(4 * t + n), 123, 146 + 4 * n, 4, 1)
  },

  life(g, t) {
    paddleGame(
      g,
      106 + 3 * sin(2 * t),
      106 + 3 * sin(2 * t + 1),
      22 + abs(((18 * t) % 40) - 20),
      106 + abs(((11 * t) % 32) - 16) / 2,
    )
    K.procession(t, 6, 0.3, (p, n) => K.chip(g, n % 2 ? VIOLET : CYAN, sin(PI * p), 120 + 80 * hx(n, 5, 61), 140 - 100 * p, 3))
  },
})
