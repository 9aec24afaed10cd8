// Bigar's picture: the knights' training ground.
import * as K from '../../../cine/pictures/kit.ts'
import { pagoda, skyBoat, terraceFloor } from '../scenes/terrace.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, cos, PI } = Math

const BLUE = '#3c5478'
const GOLD = '#d8b050'
const STEEL = '#cfe6f6'
const STONE = '#8a8478'
const AURA = '#9ad8ff'
const CLOUDS = [
  [30, 40, 1.4],
  [280, 60, 1.5],
  [180, 46, 1.2],
  [70, 96, 1],
  [250, 110, 1.1],
]
const TOWERS = [
  [10, 80, 22],
  [46, 56, 16],
  [262, 70, 20],
  [296, 94, 18],
]

function city(g: K.Context): void {
  K.vgrad(g, 0, 150, [
    [0, '#3a7ac8'],
    [0.6, '#9ac8ec'],
    [1, '#e0eef8'],
  ])
  for (const [x, y, s] of CLOUDS) K.cloud(g, x, y, s, '#ffffff', '#f4f8ff')
  for (const [x, h, w] of TOWERS) {
    const [middle, ridge] = [x + w / 2, 128 - h]
    pagoda(g, x, w, h, '#8aa4c0', '#3a5a7a', 5, 12)
    poly(g, GOLD, [middle - 1, ridge, middle + 1, ridge, middle, ridge - 6])
  }
  skyBoat(g, 178, 50, 12, BLUE)
  rect(g, BLUE, 174, 44, 8, 6)
  poly(g, GOLD, [172, 44, 184, 44, 178, 40])
}

function banner(g: K.Context): void {
  rect(g, '#3a2a1c', 136, 22, 2, 40)
  poly(g, BLUE, [138, 26, 158, 26, 158, 54, 148, 50, 138, 54])
  rect(g, GOLD, 138, 26, 20, 2)
  K.loop(g, '#f2f2f4', 1.5, 148, 38, 5, 5, 0, 0.2 * PI, 1.8 * PI)
  K.line(g, GOLD, 1, 148, 30, 148, 47)
}

function yard(g: K.Context): void {
  rect(g, '#e8e4dc', 0, 136, 320, 24)
  rect(g, '#b8b0a0', 0, 136, 320, 2)
  for (let x = 4; x < 320; x += 12) {
    rect(g, '#d8d4cc', x, 118, 4, 18)
    rect(g, '#f4f0e8', x, 118, 4, 2)
  }
  rect(g, '#c8c0b0', 0, 120, 320, 2)
  terraceFloor(g, '#d8d4c8', '#a8a498', K.rgba(STONE, 0.5))
  K.loop(g, K.rgba(BLUE, 0.35), 2, 153, 200, 100, 22)
}

/** An upright blade whose left edge catches the light. */
function blade(g: K.Context, x: number, y: number, w: number, h: number): void {
  rect(g, STEEL, x, y, w, h)
  rect(g, '#ffffff', x, y, 1, h)
}

function swordRack(g: K.Context): void {
  for (const y of [92, 112]) rect(g, '#5a3a24', 96, y, 32, 4)
  for (const post of [98, 123]) rect(g, '#3a2414', post, 96, 3, 26)
  for (const [i, grip] of [BLUE, '#2a2a34', '#8a2a2a', BLUE].entries()) {
    const x = 103 + 6 * i
    blade(g, x, 80, 2, 22)
    rect(g, GOLD, x - 1, 101, 4, 2)
    rect(g, grip, x, 103, 2, 6)
  }
}

function dummy(g: K.Context): void {
  const wood = '#6a4a2a'
  rect(g, wood, 110, 150, 4, 30)
  rect(g, '#8a6a3a', 102, 156, 20, 3)
  disc(g, '#c8a878', 112, 148, 6)
  rect(g, '#a88a5a', 106, 154, 12, 14)
  K.line(g, wood, 1, 106, 160, 118, 160)
  K.line(g, wood, 1, 108, 154, 116, 168)
  ell(g, STONE, 112, 180, 10, 2.5)
}

function trueSword(g: K.Context): void {
  rect(g, STONE, 198, 108, 20, 12)
  rect(g, '#a8a498', 198, 108, 20, 2)
  rect(g, '#6a6458', 196, 118, 24, 3)
  blade(g, 207, 84, 3, 24)
  poly(g, STEEL, [207, 84, 210, 84, 208.5, 79])
  rect(g, GOLD, 204, 104, 9, 2)
  K.halo(g, 208, 94, 12, AURA, 0.3)
}

function flyingSword(g: K.Context, x: number, y: number, tilt: number, steel: string): void {
  K.turned(g, x, y, tilt, () => {
    rect(g, steel, -1, -12, 2, 14)
    rect(g, GOLD, -3, 2, 6, 1)
  })
}

K.addScene('bigar', {
  title: 'Рыцарский учебный плац',
  aura: 'swords',
  frags: [
    ['Чучело', 'На его чучеле ни царапины. Командиры думают, что он промахивается.'],
    ['Стойка с мечами', 'Он останавливает клинок за волос до цели. Каждый из ста десяти.'],
    ['Знамя ордена', 'В первом бою, под этим знаменем, он не остановил. Ему дали орден.'],
    ['Облака над плацем', 'Тот меч он ночью бросил с ялика в облака. Потом год его искал.'],
    ['Истинный меч', 'Нашёл и попросил прощения: меч был ни при чём. Рука была его.'],
    ['Союз души и стали', 'С того дня мечи летают за ним сами. Они знают, что он умеет не ударить.'],
  ],

  paint(g, _X, live) {
    city(g)
    banner(g)
    yard(g)
    swordRack(g)
    dummy(g)
    trueSword(g)
    if (!live) for (let a = 0.5; a < K.TAU; a += PI / 2) flyingSword(g, 208 + 11 * cos(a), 160 + 4 * sin(a), -0.4, STEEL)
    K.halo(g, 208, 158, 10, AURA, 0.16)
    ell(g, STONE, 208, 178, 14, 3)
  },

  decor(g, t) {
    const flutter = sin(2.6 * t)
    poly(g, K.rgba(BLUE, 0.5), [158, 26, 158 + 1.5 * flutter, 54, 148, 50 + flutter])
    K.lighter(g, () => {
      K.glow(g, 208, 94, 9 + 2 * sin(3 * t), AURA, 0.2)
      for (let i = 0; i < 6; i++) {
        const phase = (0.5 * t + i / 6) % 1
        K.dot(g, '#e8fbff', 1 - phase, 204 + 10 * hx(i, 1, 81), 104 - 20 * phase)
      }
    })
    K.cloud(g, 30 + 4 * sin(0.6 * t), 40, 1.4, K.white(0.35), K.white(0.25))
    K.cloud(g, 280 + 4 * sin(0.4 * t), 60, 1.5, K.white(0.35), K.white(0.25))
  },

  life(g, t) {
    for (let i = 0; i < 4; i++) {
      const a = 1.4 * t + (i * PI) / 2
      flyingSword(g, 208 + 14 * cos(a), 152 + 5 * sin(a), -0.4 + 0.3 * cos(a), '#e8fbff')
    }
    skyBoat(g, ((14 * t) % 400) - 40, 30 + 3 * sin(0.8 * t), 10, BLUE)
  },
})
