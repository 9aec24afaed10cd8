// Blainupan's eidolon picture: her window over the city, and her music for walking.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { ell, fade, halo, loop, hx, ledge, rect, rgba } = Kit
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

function studio(g: Kit.Context): void {
  // The player.
  shadow(g, 64, 194, 130)
  ledge(g, '#5a5e70', '#a8acb8', 6, 152, 120, 42)
  rect(g, '#f0e8d0', 34, 157, 64, 30)
  rect(g, '#c8282e', 34, 157, 64, 5)
  Vrofetha.sign(g, 'МУЗЫКА ДЛЯ', 66, 173, 8, FRAME)
  Vrofetha.sign(g, 'ПРОГУЛОК', 66, 183, 8, FRAME)
  for (const x of [20, 112]) speaker(g, x, 170, 12)
  // The headphones.
  loop(g, '#a8acb8', 2.5, 208, 138, 10, 12, 0, PI, 2 * PI)
  for (const side of [-1, 1]) ell(g, GOLD, 208 + 9 * side, 140, 4, 6)
}

Kit.addScene('blainupan', {
  title: 'Музыка для прогулок',
  aura: 'notes',
  frags: [
    ['Старый плеер', 'На кассете за шесть лет ни одной песни. Только шаги.'],
    ['Два динамика', 'Тибот: вприпрыжку. Гамагын: быстро, и мелочь в кармане.'],
    ['Дедовы наушники', 'Дед: шаркает. Успела записать одиннадцать секунд.'],
    ['Ночной город', 'Включает, когда идёт ночью одна. Получается компания.'],
    ['Горящие окна', 'Не готово, потому что люди прибавляются. Не ожидала.'],
    ['Дощатый пол', 'Осталось двадцать секунд плёнки, пройдитесь. Нет, как обычно.'],
  ],
  paint(g, _X, live) {
    room(g)
    if (!live) litWindows(g)
    studio(g)
  },
  decor: (g, t) => litWindows(g, t),
  life(g, t) {
    Vrofetha.notes(g, 0.22 * t, 6, 208, 126, VOLT)
  },
})
