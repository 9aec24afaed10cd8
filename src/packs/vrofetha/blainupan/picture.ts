// Blainupan's eidolon picture: her window over the city, and what is really on the tape.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { curve, disc, ell, fade, halo, loop, hx, ledge, path, rect, rgba } = Kit
const { sin, PI } = Math

const { GOLD, shadow, speaker, VOLT } = Vrofetha
const FRAME = '#14141c'
const TOWERS = Array.from({ length: 12 }, (_, i) => ({
  x: 27 * i,
  w: 19 + Math.round(8 * hx(i, 1, 52)),
  top: 62 + Math.round(56 * hx(i, 2, 52)),
}))

/** With `t` they twinkle. */
function litWindows(g: Kit.Context, t?: number): void {
  for (let i = 0; i < 20; i++) {
    const { x, top } = TOWERS[[0, 1, 2, 5, 6, 9, 10, 11][i % 8]]
    const lit = t === undefined ? 0.9 : 0.55 + 0.45 * sin(t * (1 + hx(i, 3, 52)) + i)
    rect(g, rgba('#ffd878', lit), x + 6 + 6 * (i % 2), top + 4 + 7 * Math.floor(i / 8), 3, 4)
  }
}

function room(g: Kit.Context): void {
  fade(g, 0, 150, '#0c1238', '#48508c')
  Kit.stars(g, 0, 30, 52, 0.7, 70)
  halo(g, 177, 45, 34, '#c8d8ff', 0.4)
  disc(g, '#f0f0dc', 177, 45, 10)
  disc(g, '#d0d0c0', 174, 43, 2.5)
  for (const { x, w, top } of TOWERS) {
    rect(g, '#161a34', x, top, w, 150 - top)
    rect(g, '#2c3460', x, top, 1, 150 - top)
  }
  for (const x of [0, 79, 238, 316]) rect(g, FRAME, x, 0, 4, 150)
  rect(g, FRAME, 0, 0, 320, 8)
  ledge(g, '#2c2c3c', '#686c88', 0, 146, 320, 32)
  Kit.plankFloor(g, 178, '#5c4434', '#241a18', '#1c1210')
  halo(g, 153, 150, 90, '#8898e0', 0.25)
}

function cassette(g: Kit.Context, x: number, y: number, label: string): void {
  rect(g, '#8a8e9c', x - 11, y - 7, 22, 14)
  rect(g, label, x - 9, y - 5, 18, 8)
  for (const side of [-1, 1]) disc(g, FRAME, x + 4.5 * side, y, 2)
}

function studio(g: Kit.Context): void {
  // The player.
  shadow(g, 64, 194, 130)
  ledge(g, '#5a5e70', '#a8acb8', 6, 152, 120, 42)
  rect(g, '#f0e8d0', 34, 157, 64, 30)
  rect(g, '#c8282e', 34, 157, 64, 5)
  Vrofetha.sign(g, 'МУЗЫКА ДЛЯ', 66, 173, 8, FRAME)
  Vrofetha.sign(g, 'ПРОГУЛОК', 66, 183, 8, FRAME)
  for (const x of [20, 112]) speaker(g, x, 170, 12)
  // Two tapes hang on threads, one with its pencil.
  for (const x of [112, 208]) rect(g, '#686c88', x, 8, 1, 90)
  cassette(g, 112, 105, '#f070b0')
  path(g, GOLD, 2, [116, 105, 125, 92])
  cassette(g, 208, 105, '#ffffff')
  // The microphone.
  rect(g, '#686c88', 144, 8, 1, 28)
  rect(g, '#5a5e70', 141, 35, 7, 11)
  ell(g, '#c8ccd8', 144.5, 50, 5.5, 7)
  for (const y of [48, 51, 54]) rect(g, '#5a5e70', 140, y, 9, 1)
  // Her grandfather's headphones, with the cut cord.
  Vrofetha.stool(g, 208, 175, '#8c6444')
  loop(g, '#a8acb8', 2.5, 208, 167, 10, 12, 0, PI, 2 * PI)
  for (const side of [-1, 1]) ell(g, GOLD, 208 + 9 * side, 169, 4, 6)
  curve(g, '#a8acb8', 1, [219, 173, 228, 174, 226, 183])
}

Kit.addScene('blainupan', {
  title: 'Музыка для прогулок',
  aura: 'notes',
  frags: [
    ['Сторона А', 'На кассете за шесть лет ни одной песни. Только шаги.'],
    ['Розовая наклейка', 'Тибот: вприпрыжку. Гамагын: быстро, и мелочь в кармане.'],
    ['Одиннадцать секунд', 'Дед: шаркает. Успела записать одиннадцать секунд.'],
    ['Ночной маршрут', 'Включает, когда идёт ночью одна. Получается компания.'],
    ['Чистая плёнка', 'Не готово, потому что люди прибавляются. Не ожидала.'],
    ['Идёт запись', 'Осталось двадцать секунд плёнки, пройдитесь. Нет, как обычно.'],
  ],
  paint(g, _X, live) {
    room(g)
    if (!live) litWindows(g)
    studio(g)
  },
  decor: (g, t) => litWindows(g, t),
  life(g, t) {
    Vrofetha.notes(g, 0.22 * t, 6, 214, 156, VOLT)
  },
})
