// Bigroth's picture: the foundry of the robots' village.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, cos, floor, PI } = Math

const IRON = '#2a2224'
const FIRE = '#ff7a30'
const HEAT = '#ffd080'
const SCREEN = '#ff4030'
const MEMORY = '#40c8ff'
const DRILLS = [
  [100, 172],
  [108, 166],
  [116, 172],
  [112, 158],
  [104, 160],
  [120, 164],
]

function gearTrain(g: K.Context, t: number): void {
  K.gear(g, 104, 98, 8, '#6a5a50', 9, 0.2 + t)
  K.gear(g, 118, 108, 6, '#7a6a5a', 8, 0.5 - 1.33 * t)
  K.gear(g, 106, 114, 4, '#5a4a44', 7, 2 * t)
}

function foundry(g: K.Context): void {
  K.wash(g, '#0a0a0e', '#1c1618', 0.6, '#2a2020')
  K.gear(g, 20, 40, 14, '#2e2e38', 10)
  for (const x of [96, 248]) K.gear(g, x, 54, 22, '#2e2e38', 10)
  for (const y of [80, 92]) K.ledge(g, '#4a3a34', '#6a5a4a', 0, y, 320, 5)
  K.fade(g, 156, 240, '#3a3034', '#18141a')
  for (let x = 0; x < 320; x += 24) rect(g, '#2a2226', x, 156, 1, 84)
  // The furnace.
  rect(g, IRON, 0, 120, 92, 36)
  rect(g, FIRE, 18, 132, 50, 18)
  rect(g, HEAT, 24, 136, 38, 10)
  K.halo(g, 43, 140, 40, '#ff6a20', 0.45)
}

function furnaceCore(g: K.Context): void {
  rect(g, IRON, 126, 24, 36, 34)
  rect(g, '#3a3034', 128, 26, 32, 30)
  ell(g, FIRE, 144, 42, 11, 10)
  ell(g, HEAT, 144, 42, 7, 6)
  disc(g, '#fff8e0', 144, 42, 3)
  K.halo(g, 144, 42, 30, FIRE, 0.6)
  for (let k = 0; k < 6; k++) rect(g, '#5a4a44', 142.5 + 14 * cos((PI * k) / 3), 40.5 + 13 * sin((PI * k) / 3), 3, 3)
}

function archive(g: K.Context): void {
  rect(g, '#141418', 162, 26, 32, 30)
  rect(g, '#2a0a0a', 164, 28, 28, 26)
  for (let i = 0; i < 6; i++) rect(g, K.rgba(SCREEN, 0.85 - 0.1 * i), 166, 31 + 4 * i, 6 + floor(18 * hx(i, 1, 7)), 1)
  rect(g, '#ff6a50', 166, 52, 3, 1)
}

function drills(g: K.Context): void {
  for (const [x, y] of DRILLS) {
    poly(g, '#8a8e96', [x - 4, y + 6, x + 4, y + 6, x, y - 4])
    poly(g, '#c8ccd4', [x - 1, y + 4, x + 1, y + 4, x, y - 2])
    rect(g, '#d84030', x - 4, y + 5, 8, 2)
  }
}

function memoryModule(g: K.Context): void {
  disc(g, '#2a3a4a', 206, 104, 9)
  disc(g, MEMORY, 206, 104, 6)
  disc(g, '#d8f8ff', 205, 103, 2.5)
  for (const y of [96, 112]) rect(g, '#5a6a7a', 198, y, 16, 2)
  K.halo(g, 206, 104, 16, MEMORY, 0.5)
}

K.addScene('bigroth', {
  title: 'Деревня Дромкалит',
  aura: 'tresodrun',
  frags: [
    ['Магнитные буры', 'Кукол в деревне не было. Она укладывала спать буры, по росту.'],
    ['Шестерёнки', 'Заметила: если одна шестерёнка встанет, соседняя её подталкивает.'],
    ['Сердце печи', 'В ту зиму печь остыла и все роботы встали. Ей было шесть.'],
    ['Архив робота', 'Тресодрун ведёт журнал, и в нём нет четырёх дней. Он считает это сбоем часов.'],
    ['Модуль памяти', 'Она носила уголь в кружке, а его память грела за пазухой.'],
    ['Тресодрун', 'Он очнулся и спросил, не боялась ли она. «Ты боялся, но я была рядом».'],
  ],

  paint(g, X, live) {
    foundry(g)
    furnaceCore(g)
    archive(g)
    rect(g, IRON, 94, 86, 34, 36)
    if (!live) gearTrain(g, 0)
    drills(g)
    X.S.foe('tresodrun_b', 262, 214, 120)
    memoryModule(g)
  },

  decor(g, t) {
    K.halo(g, 144, 42, 22 + 4 * sin(5 * t), FIRE, 0.35)
    K.halo(g, 43, 140, 30 + 5 * sin(3 * t), '#ff6a20', 0.3)
    K.sparks(g, t, 43, 132, 8, 9, '#ffb060', 20)
    for (let i = 0; i < 6; i++) rect(g, K.rgba(SCREEN, 0.4 + 0.4 * sin(6 * t + i)), 166, 31 + 4 * i, 4, 1)
    K.halo(g, 206, 104, 12 + 3 * sin(2.5 * t), MEMORY, 0.35)
  },

  life(g, t) {
    gearTrain(g, t)
    const spot = 250 + 30 * sin(0.8 * t)
    K.lighter(g, () => poly(g, K.rgba('#ff2e8e', 0.14), [262, 107, spot - 30, 230, spot + 30, 230]))
  },
})
