// Zibek's picture: a sunny lake, her tricks and her audience.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos, floor } = Math

const PETAL = '#f8a8c8'
const WATER = '#bfe8ff'
const FOAM = '#e8f8ff'
const SCALES = '#3a5a2a'

function shore(g: K.Context): void {
  K.fade(g, 0, 140, '#4a8ad8', '#bfe4f8')
  for (const [x, y, r] of [
    [60, 40, 22],
    [250, 30, 18],
    [200, 60, 14],
  ]) {
    ell(g, '#f4faff', x, y, r, 0.45 * r)
    ell(g, '#ffffff', x - 0.3 * r, y - 3, 0.6 * r, 0.35 * r)
  }
  K.hills(g, '#3a7a4a', 140, [0, 120, 40, 104, 90, 112, 140, 100, 200, 110, 260, 98, 320, 108])
  K.hills(g, '#2a5a3a', 140, [0, 132, 70, 122, 150, 128, 230, 120, 320, 126])
  K.fade(g, 140, 240, '#4aa0d8', '#1a5a9a')
}

function ripple(g: K.Context, j: number, drift: number, a: number): void {
  K.chip(g, FOAM, a, (320 * hx(j, 2, 33) + drift) % 320, 150 + floor(80 * hx(j, 3, 33)), 6 + floor(10 * hx(j, 4, 33)), 1)
}

function bottle(g: K.Context): void {
  rect(g, '#8a6a40', 96, 172, 34, 6)
  rect(g, '#6a4a28', 96, 178, 34, 2)
  rect(g, '#2a6a3a', 106, 152, 8, 20)
  rect(g, '#3a8a4a', 107, 153, 2, 18)
  rect(g, '#2a6a3a', 108, 146, 4, 7)
  rect(g, '#d8b050', 107, 145, 6, 2)
  ell(g, '#e8f4ff', 110, 160, 2, 4)
}

function onEachFan(g: K.Context, paint: () => void): void {
  K.turned(g, 104, 106, -0.5, paint)
  K.turned(g, 120, 104, 0.5, paint)
}

function fan(g: K.Context): void {
  poly(g, '#f2bcd8', [0, 0, -9, -10, -3, -13, 3, -13, 9, -10])
  for (let m = -2; m <= 2; m++) line(g, '#c87aa8', 1, 0, 0, 3.6 * m, -11)
}

function dove(g: K.Context, x: number, y: number, lift: number): void {
  ell(g, '#eef0f4', x, y, 5, 3)
  for (const s of [-1, 1]) poly(g, '#d8dce4', [x + 2 * s, y, x + 9 * s, y - lift, x + 6 * s, y + 1])
}

function perchedDove(g: K.Context, x: number, y: number): void {
  dove(g, x, y, 4)
  disc(g, '#eef0f4', x + 5, y - 2, 2)
  rect(g, '#e8a040', x + 7, y - 2, 2, 1)
}

function mantle(g: K.Context): void {
  K.turned(g, 176, 46, -0.2, () => {
    for (let m = 0; m < 6; m++) {
      const [x, left, right] = [-16 + 6 * m, 3 * sin(m), 3 * sin(m + 1)]
      poly(g, K.rgba('#f6c8e0', 0.75 - 0.08 * m), [x, left - 6, x + 6, right - 8, x + 6, right + 6, x, left + 8])
    }
  })
}

function cage(g: K.Context): void {
  for (const y of [92, 124]) rect(g, '#4a4a54', 194, y, 28, 2)
  for (let m = 0; m < 6; m++) rect(g, '#5a5a64', 195 + 5 * m, 92, 2, 34)
  ell(g, K.rgba('#1a4a7a', 0.6), 208, 126, 18, 3)
}

function flower(g: K.Context, turn: number): void {
  for (let m = 0; m < 5; m++) {
    const q = (K.TAU * m) / 5 + turn
    ell(g, PETAL, 208 + 4 * cos(q), 153 + 4 * sin(q), 3, 2, q)
  }
  disc(g, '#f8e070', 208, 153, 2)
}

K.addScene('zibek', {
  title: 'Озеро и клетка',
  aura: 'ice',
  frags: [
    ['Бутылка шипучки', 'За бутылку шипучки она взялась очистить озеро. Думала, дел на час.'],
    ['Два веера', 'В воде жили ящеры, и её спустили в клетке. Со страху она показала фокус.'],
    ['Голуби из рукава', 'Ящеры смотрели не мигая. На голубях один захлопал хвостом.'],
    ['Накидка из перьев', 'Меньшой кашлял от грязной воды. Она укрыла его накидкой и осталась до утра.'],
    ['Клетка у берега', 'Озеро давно чистое, но по средам она лезет в клетку. Там у неё аншлаг.'],
    ['Цветок на макушку', 'Цветок ей вынесли со дна, в зубах. Только его она ни разу не заложила.'],
  ],

  paint(g, _X, live) {
    shore(g)
    for (let j = 0; j < 14; j++) ripple(g, j, 0, 0.4)
    bottle(g)
    onEachFan(g, () => fan(g))
    mantle(g)
    cage(g)
    rect(g, '#b8683a', 200, 168, 16, 12)
    rect(g, '#d88a4a', 200, 168, 16, 3)
    rect(g, '#5a3a20', 202, 166, 12, 3)
    line(g, '#3a8a3a', 1, 208, 166, 208, 156)
    if (live) return
    onEachFan(g, () => {
      for (let m = 0; m < 4; m++) K.chip(g, WATER, 0.9, -3 + 2 * m, -15 - 2 * m, 1, 3)
    })
    perchedDove(g, 136, 40)
    perchedDove(g, 150, 48)
    ell(g, SCALES, 230, 124, 8, 3)
    for (const x of [224, 227]) rect(g, '#f4f4e8', x, 122, 2, 1)
    flower(g, 0)
  },

  decor(g, t) {
    for (let j = 0; j < 14; j++) ripple(g, j, 6 * t * (0.5 + hx(j, 5, 33)), 0.3 + 0.3 * sin(2 * t + j))
    onEachFan(g, () => K.procession(t, 5, 1.6, (p, m) => K.chip(g, WATER, 1 - p, -4 + 2 * m, -14 - 12 * p, 1, 2)))
    const swum = 3 * sin(1.4 * t)
    ell(g, SCALES, 230 + swum, 124, 8, 3)
    K.chip(g, '#f4f4e8', 1, 224 + swum, 122, 2, 1)
  },

  life(g, t) {
    for (const i of [0, 1]) dove(g, 143 + 16 * cos(1.1 * t + 3 * i), 44 + 6 * sin(1.1 * t + 3 * i), 3 + 4 * sin(14 * t + i))
    flower(g, t)
    K.procession(t, 6, 0.4, (p, m) => ell(g, K.rgba(PETAL, 1 - p), 208 + 12 * sin(6 * p + m), 150 + 30 * p, 1.6, 1))
  },
})
