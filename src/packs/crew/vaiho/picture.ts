// Vaiho's picture: the clinic of the underground town.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, floor } = Math

const DARK = '#2a1a0e'
const WOOD = '#3a2414'
const BOARD = '#5a3a24'
const TRIM = '#6a4a2a'
const LAMPLIGHT = '#ffd890'
const WINDOW_LIGHT = '#ffb050'
const BOTTLES = ['#8ac8a0', '#e8e0c8', '#c86a4a', '#6aa0d8', '#d8c870']

const inWindow = (g: K.Context, paint: () => void): void => K.clipRect(g, 228, 42, 60, 52, paint)

function ward(g: K.Context): void {
  K.woodWall(g, '#1a0e08', WOOD, '#4a2e1a', '#3a2212')
  rect(g, DARK, 0, 0, 320, 24)
  rect(g, TRIM, 0, 22, 320, 3)
  for (const x of [40, 120, 200, 280]) rect(g, WOOD, x, 0, 8, 24)
  rect(g, DARK, 226, 40, 64, 56)
  for (const y of [38, 95]) rect(g, TRIM, 224, y, 68, 3)
  inWindow(g, () => {
    K.fade(g, 42, 94, '#0c0604', WOOD, 228, 60)
    for (let i = 0; i < 4; i++) {
      const [x, h] = [230 + 15 * i, 20 + 16 * hx(i, 1, 3)]
      rect(g, BOARD, x, 94 - h, 13, h)
      rect(g, WINDOW_LIGHT, x + 4, 100 - h, 4, 4)
    }
  })
  rect(g, TRIM, 257, 40, 2, 56)
  K.plankFloor(g, 156, '#4a2e1a', '#2a180c', K.black(0.25))
  // The door.
  rect(g, '#4a2e1a', 296, 104, 22, 56)
  rect(g, BOARD, 298, 106, 18, 52)
  disc(g, '#d8b060', 300, 134, 1.5)
}

function sign(g: K.Context): void {
  rect(g, DARK, 175, 26, 2, 10)
  rect(g, WOOD, 162, 34, 30, 24)
  rect(g, '#f0ece2', 164, 36, 26, 20)
  rect(g, '#2a8a4a', 175, 38, 4, 16)
  rect(g, '#2a8a4a', 169, 44, 16, 4)
}

function cabinet(g: K.Context): void {
  rect(g, DARK, 94, 86, 34, 38)
  rect(g, TRIM, 94, 86, 34, 2)
  for (let shelf = 0; shelf < 3; shelf++) {
    rect(g, BOARD, 96, 96 + 10 * shelf, 30, 1)
    for (let i = 0; i < 5; i++) {
      rect(g, BOTTLES[(i + shelf) % 5], 98 + 6 * i, 89 + 10 * shelf, 4, 7)
      rect(g, K.white(0.4), 98 + 6 * i, 89 + 10 * shelf, 1, 7)
    }
  }
  rect(g, K.rgba('#c8e0ff', 0.15), 95, 87, 32, 36)
  rect(g, TRIM, 110, 87, 2, 36)
}

function banner(g: K.Context): void {
  rect(g, '#6a1818', 196, 84, 26, 34)
  rect(g, '#9a2a24', 198, 84, 22, 32)
  poly(g, '#9a2a24', [198, 116, 209, 122, 220, 116])
  K.flame(g, 209, 100, 1.2, '#ffb040', '#fff0a0')
  rect(g, DARK, 194, 82, 30, 3)
}

function cotAndBench(g: K.Context): void {
  rect(g, BOARD, 96, 166, 32, 4)
  for (const leg of [98, 124]) rect(g, WOOD, leg, 170, 3, 10)
  rect(g, '#e8e4dc', 96, 158, 32, 8)
  rect(g, '#c8c0b0', 96, 164, 32, 2)
  rect(g, '#f8f4ec', 97, 154, 10, 6)
  rect(g, '#a8c8e0', 110, 158, 18, 6)
  rect(g, BOARD, 190, 168, 34, 4)
  for (const leg of [192, 220]) rect(g, WOOD, leg, 172, 3, 8)
}

function sideTable(g: K.Context): void {
  rect(g, WOOD, 20, 120, 60, 6)
  rect(g, BOARD, 20, 120, 60, 2)
  for (const leg of [24, 72]) rect(g, DARK, leg, 126, 4, 34)
  // Letters home, a box and a pot.
  rect(g, '#e8e0c8', 30, 114, 18, 6)
  rect(g, '#c8b898', 52, 112, 8, 8)
  rect(g, '#8a8a90', 62, 110, 10, 10)
  ell(g, '#5a5a60', 67, 110, 5, 2)
}

K.addScene('vaiho', {
  title: 'Подземная клиника',
  aura: 'heal',
  frags: [
    ['Койка', 'Ты {прилёг|прилегла} на минутку и {уснул|уснула}. Она не дышала от счастья.'],
    ['Шкафчик с лекарствами', 'Лекарства кончились на третий год. В склянках была подкрашенная вода.'],
    ['Висячая лампа', 'По ночам она варила настоящие, из плесени и мха. Пробовала на себе.'],
    ['Вывеска клиники', '«Закрыто на учётик» значило, что доктор лежит за дверью и считает пульс.'],
    ['Знамя', 'Двенадцатая проба помогла. Знамя ей отдали укрыться: очень знобило.'],
    ['Скамья для больных', 'В ту ночь на скамье сидели здоровые. Все, кто от неё бегал.'],
  ],

  paint(g, X, live) {
    ward(g)
    K.hangLamp(g, 144, 34, '#2a3a2a', LAMPLIGHT)
    sign(g)
    cabinet(g)
    banner(g)
    cotAndBench(g)
    sideTable(g)
    if (live) return
    K.sprite(X, 'miner', 'left', 0, 200, 168)
    K.sprite(X, 'kid', 'left', 0, 216, 170)
  },

  decor(g, t) {
    K.halo(g, 144.5, 42, 22 + 2 * sin(9 * t) + 1.2 * sin(23 * t), LAMPLIGHT, 0.3)
    K.smoke(g, t, 67, 106, 3, 8, '#e8e0d0', 0.3)
    K.dustMotes(g, t, { n: 10, speed: 0.05, seed: 7, col: '#ffe8c0', peak: 0.5, x: 120, w: 50, y: 50, dy: 100 })
    K.halo(g, 209, 100, 10 + 2 * sin(7 * t), '#ffb040', 0.35)
  },

  life(g, t, X) {
    inWindow(g, () => {
      for (let i = 0; i < 4; i++)
        if (sin(1.3 * t + 2 * i) > -0.2) K.halo(g, 236 + 15 * i, 80 - 10 * hx(i, 1, 3), 4, WINDOW_LIGHT, 0.8)
    })
    K.sprite(X, 'miner', sin(0.7 * t) > 0 ? 'left' : 'down', 0, 200, 168)
    K.sprite(X, 'kid', sin(1.1 * t + 1) > 0.3 ? 'up' : 'left', floor(2 * t) % 2, 216, 170)
    K.flame(g, 209, 100, 1.2 + 0.08 * sin(8 * t), '#ffc050', '#fff0a0')
  },
})
