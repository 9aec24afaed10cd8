// Gamagyn's eidolon picture: a window in the shelter, the first thing that she ever rented out.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { black, ell, fade, halo, loop, ledge, dustMotes, poly, rect, rgba, white } = Kit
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
  rect(g, FRAME, 159, 18, 3, 72)
  rect(g, FRAME, 130, 60, 60, 3)
  ledge(g, FRAME, '#ffffff', 122, 92, 76, 4)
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
    ['Казённое одеяло', 'Там всё давали даром и всё могли забрать. Даже одеяло.'],
    ['Закат в окне', 'В четыре в окно приходил солнечный зайчик. Его забрать не могли.'],
    ['Зайчик на стене', 'Она ловила его стаканом и сдавала соседкам. Минута — конфета.'],
    ['Подоконник в аренду', 'Теперь приют получает конверты: «За аренду окна, с процентами».'],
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
