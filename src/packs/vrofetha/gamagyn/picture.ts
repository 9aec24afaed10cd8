// Gamagyn's eidolon picture: a window in the shelter, the first thing that she ever rented out.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { black, disc, ell, fade, halo, loop, hx, ledge, dustMotes, path, poly, rect, rgba, turned, white } = Kit
const { sin, cos } = Math

const SUN = '#ffe8a0'
const FRAME = '#e8d8d0'

function dormitory(g: Kit.Context): void {
  Kit.wash(g, '#48344c', '#84647c', 0.6, '#48344c')
  for (let x = 8; x < 320; x += 24) rect(g, black(0.12), x, 0, 1, 170)
  ledge(g, '#58405c', '#a888a0', 0, 134, 320, 36)
  Kit.plankFloor(g, 170, '#8c6450', '#40282c', '#382024')
  rect(g, FRAME, 126, 14, 68, 80)
  fade(g, 18, 90, '#f07888', '#ffd890', 130, 60)
  disc(g, '#fff8d8', 144, 46, 8)
  for (let i = 0; i < 5; i++) rect(g, '#b06878', 130 + 12 * i, 72 + 10 * hx(i, 1, 51), 12, 18 - 10 * hx(i, 1, 51))
  rect(g, FRAME, 159, 18, 3, 72)
  rect(g, FRAME, 130, 60, 60, 3)
  ledge(g, FRAME, '#ffffff', 122, 92, 76, 4)
  // The sweets that she was paid in.
  for (let i = 0; i < 3; i++) {
    const [x, y, col] = [169 + 7 * i, 40 + 7 * ((2 * i) % 3), ['#e03878', '#4890d8', '#58a858'][i]] as const
    rect(g, '#7c4858', x, 18, 0.6, y - 18)
    poly(g, col, [x - 3, y - 6, x + 3, y + 6, x - 3, y + 6, x + 3, y - 6])
    ell(g, col, x, y, 2.6, 3.4)
  }
  Kit.lighter(g, () => poly(g, rgba('#ffb870', 0.13), [130, 96, 190, 96, 290, 226, 170, 226]))
}

function belongings(g: Kit.Context): void {
  Vrofetha.shadow(g, 68, 196, 130)
  for (const [x, top] of [
    [10, 138],
    [122, 148],
  ])
    ledge(g, '#9098a8', '#e0e4f0', x, top, 4, 196 - top)
  rect(g, '#f4f0ec', 14, 164, 108, 16)
  ell(g, '#ffffff', 32, 161, 16, 7, 0.15)
  ledge(g, '#4870b8', '#88a8e0', 52, 160, 70, 24)
  for (let x = 58; x < 120; x += 12) rect(g, white(0.15), x, 161, 3, 23)
  disc(g, '#f4f0ec', 112, 170, 6)
  Vrofetha.sign(g, '9', 112, 173, 9, '#48344c')
  // The hare.
  Vrofetha.shelf(g, 110, 118, '#a87858')
  for (const side of [-1, 1]) ell(g, '#f6f2f4', 110 + 3 * side, 96, 2, 6, 0.2 * side)
  ell(g, '#e0d8e0', 110, 113, 6, 5)
  disc(g, '#f6f2f4', 110, 105, 5)
  for (const side of [-1, 1]) Kit.dot(g, '#48344c', 1, 109.5 + 2 * side, 104)
  turned(g, 209, 107, 0.15, () => {
    rect(g, '#f8c8dc', -11, -7, 22, 14)
    path(g, '#b86890', 1, [-11, -7, 0, 2, 11, -7])
    Vrofetha.coin(g, 0, 2, 3, 0)
  })
  Vrofetha.shadow(g, 208, 178, 16)
  poly(g, rgba('#d8f0ff', 0.6), [202, 162, 214, 162, 212, 178, 204, 178])
  loop(g, '#ffffff', 1, 208, 162, 6, 1.5)
  rect(g, white(0.8), 205, 165, 1, 11)
}

function sunbeam(g: Kit.Context, x: number, y: number, glow: number): void {
  halo(g, x, y, 22, SUN, glow)
  ell(g, rgba(SUN, 0.85), x, y, 6, 4.5, -0.4)
}

Kit.addScene('gamagyn', {
  title: 'Окно в приюте',
  aura: 'coins',
  frags: [
    ['Койка номер девять', 'До тётки была одна зима в приюте. Койка у самого окна.'],
    ['Казённый заяц', 'Там всё давали даром и всё могли забрать. Даже зайца.'],
    ['Четыре часа', 'В четыре приходил другой зайчик, солнечный. Его забрать не могли.'],
    ['Первая выручка', 'Она ловила его стаканом и сдавала соседкам. Минута — конфета.'],
    ['Розовый конверт', 'Теперь приют получает конверты: «За аренду окна, с процентами».'],
    ['Рабочий стакан', 'Вот куда уходят гонорары. Условие одно: стакан не убирать.'],
  ],
  paint(g, _X, live) {
    dormitory(g)
    belongings(g)
    if (!live) sunbeam(g, 66, 92, 0.25)
  },
  decor(g, t) {
    dustMotes(g, t, { n: 12, speed: 0.08, seed: 51, col: SUN, peak: 1, x: 160, w: 80, y: 96, dy: 110 })
  },
  life(g, t) {
    const [x, y] = [66 + 16 * cos(0.7 * t), 92 + 9 * sin(0.7 * t)]
    poly(g, rgba(SUN, 0.12), [208, 168, x, y - 5, x - 2, y + 5])
    sunbeam(g, x, y, 0.55)
  },
})
