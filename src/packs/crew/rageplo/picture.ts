// Rageplo's picture: the cabbage field before the town gate.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos } = Math

const WALL = '#b8a888'
const TOWER = '#9a8a6a'
const GOLD = '#e8c040'
const STEEL = '#c8ccd8'
const RED = '#d03030'

function cabbage(g: K.Context, x: number, y: number, s: number, turn = 0): void {
  K.turned(g, x, y, turn, () => {
    ell(g, '#3a7a2a', 0, 0, 7 * s, 6 * s)
    ell(g, '#6ab84a', -s, -s, 5.6 * s, 4.6 * s)
    ell(g, '#a8e07a', -2 * s, -2 * s, 2.6 * s, 2 * s)
    line(g, '#2a5a1e', 1, -5 * s, 0, 5 * s, 0)
    K.chip(g, '#ffffff', 1, 2 * s, -2 * s, 2)
    K.chip(g, '#141414', 1, 2.5 * s, -1.6 * s)
  })
}

function summer(g: K.Context): void {
  K.fade(g, 0, 140, '#6ab0e8', '#d8eef8')
  for (const [x, y, r] of [
    [50, 30, 20],
    [280, 46, 16],
  ])
    ell(g, '#ffffff', x, y, r, 0.4 * r)
}

function townGate(g: K.Context): void {
  rect(g, WALL, 96, 60, 128, 80)
  for (let x = 96; x < 224; x += 12) rect(g, '#a89878', x, 60, 1, 80)
  for (let x = 96; x < 224; x += 16) rect(g, WALL, x, 54, 8, 6)
  rect(g, '#8a7a5a', 128, 62, 32, 78)
  K.arch(g, 132, 92, 24, 48, '#3a2a1a')
  rect(g, TOWER, 128, 26, 32, 36)
  for (let x = 128; x < 160; x += 8) rect(g, TOWER, x, 20, 5, 6)
  rect(g, '#2a2018', 140, 36, 8, 12)
}

const cloth = (g: K.Context, wave: number): void => poly(g, GOLD, [178, 26, 192, 28 + wave, 192, 52 + wave, 185, 48, 178, 52])

function banner(g: K.Context): void {
  rect(g, '#5a4a3a', 176, 24, 2, 40)
  cloth(g, 0)
  poly(g, '#2a2a34', [178, 30, 192, 32, 192, 36, 178, 34])
  rect(g, STEEL, 182, 38, 6, 6)
  K.lozenge(g, RED, 185, 41, 1, 5)
}

function field(g: K.Context): void {
  rect(g, '#5a8a3a', 0, 140, 320, 100)
  for (let row = 0; row < 4; row++) {
    for (let m = 0; m < 9; m++) {
      const [x, y] = [12 + 36 * m + 18 * (row % 2), 150 + 22 * row]
      if (x <= 90 || x >= 230 || y >= 200) cabbage(g, x, y, 0.9)
    }
  }
}

function greatsword(g: K.Context): void {
  K.turned(g, 112, 168, 0.15, () => {
    rect(g, STEEL, -2, -26, 4, 30)
    rect(g, '#ffffff', -2, -26, 1, 30)
    rect(g, '#d8b050', -9, 4, 18, 3)
    rect(g, '#2a2228', -2, 7, 4, 10)
    disc(g, '#d8b050', 0, 18, 3)
  })
  ell(g, K.black(0.3), 112, 174, 10, 3)
}

function pendantAndClips(g: K.Context): void {
  K.path(g, '#c8a040', 1, [204, 94, 208, 102, 212, 94])
  ell(g, GOLD, 208, 107, 5, 6)
  ell(g, '#fff0b0', 207, 105, 2, 3)
  K.lozenge(g, '#d8dce8', 208, 107, 2, 4)
  for (const [x, y] of [
    [202, 166],
    [214, 168],
  ]) {
    rect(g, RED, x - 1, y - 5, 3, 10)
    rect(g, RED, x - 4, y - 2, 9, 3)
    rect(g, '#ff8080', x, y - 4, 1, 3)
  }
  ell(g, K.black(0.25), 208, 173, 12, 2)
}

K.addScene('rageplo', {
  title: 'Капустная страда',
  aura: 'phys',
  frags: [
    ['Первое попадание', 'Однажды она всё-таки попала мечом, в кочан. Он сам налетел.'],
    ['Подбитый кочан', 'Кочан посмотрел на неё. Она унесла его с поля на руках и перевязала.'],
    ['Досмотр у ворот', 'В город пронесла в шлеме. Страже сказала, что это запасная голова.'],
    ['Родовое знамя', 'Он зимовал в оружейной, под знаменем дома. Отец звал его «юноша».'],
    ['Кулон богини', 'Весной она помолилась и открыла окно. Он сделал над домом два круга.'],
    ['Красные заколки', 'Каждую осень один кочан тихо тычется ей в заколку. Этого она не записывает.'],
  ],

  paint(g, _X, live) {
    summer(g)
    townGate(g)
    banner(g)
    field(g)
    greatsword(g)
    pendantAndClips(g)
    if (live) return
    cabbage(g, 112, 104, 1.3, -0.3)
    K.halo(g, 208, 107, 12, '#ffe880', 0.5)
  },

  decor(g, t) {
    K.procession(t, 6, 0.35, (p, m) => cabbage(g, -20 + 360 * p, 40 + 14 * m + 6 * sin(3 * t + m), 0.6, 3 * t + m))
    K.halo(g, 208, 107, 10 + 2 * sin(4 * t), '#ffe880', 0.45)
    cloth(g, 2 * sin(4 * t))
  },

  life(g, t) {
    cabbage(g, 112 + 8 * sin(1.3 * t), 104 + 6 * cos(1.7 * t), 1.3, 2 * t)
    K.procession(t, 5, 0.6, (p, m) => disc(g, K.rgba('#ff7ab8', 1 - p), 160 + 40 * (hx(m, 2, 93) - 0.5), 110 - 50 * p, 1.6))
  },
})
