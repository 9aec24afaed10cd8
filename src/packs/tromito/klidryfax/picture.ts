// Klidryfax's picture: the deck of her patrol ship.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, poly, hx } = K
const { sin } = Math

const RIB = '#3a4a6a'
const RIB_EDGE = '#5a6a8a'
const RIM = '#7a9ac8'
const FLUID = '#5aff9a'
/**
 * Shared by deck, which draws the lamps and their beams, and decor, which sets their glow, so the
 * two stay aligned.
 */
const LAMPS = [20, 100, 180, 260]

function deck(g: K.Context): void {
  K.wash(g, '#1a2440', '#2a3a5a', 0.6, '#141a2c')
  for (let x = 0; x < 320; x += 40) {
    rect(g, RIB, x, 0, 4, 150)
    rect(g, RIB_EDGE, x, 0, 1, 150)
  }
  for (const x of LAMPS) {
    K.ledge(g, '#c8e0ff', RIB_EDGE, x - 8, 3, 18, 4)
    // Each beam widens from 18 under the lamp to 70 at y = 148.
    poly(g, K.rgba('#9ac8ff', 0.05), [x - 8, 7, x + 10, 7, x + 36, 148, x - 34, 148])
  }
  // The dark strip of the window. It is filled here, so stars must be painted after deck.
  rect(g, '#05061a', 0, 150, 320, 26)
  for (const y of [149, 175]) rect(g, RIM, 0, y, 320, 2)
  rect(g, '#22304a', 0, 177, 320, 63)
}

function capsuleBay(g: K.Context): void {
  K.ledge(g, RIB_EDGE, RIM, 228, 40, 70, 110)
  rect(g, '#101828', 232, 44, 62, 104)
  for (const s of [-1, 1]) K.curve(g, RIB, 3, [263 + 14 * s, 130, 263 + 34 * s, 110, 263 + 24 * s, 44])
  K.arch(g, 245, 50, 36, 98, '#a8b8d0')
  rect(g, '#7a8aa8', 276, 68, 5, 80)
  K.arch(g, 251, 60, 24, 78, '#0a2a24')
  // The fluid is clipped to the same arch as the tube behind it, so the two sets of numbers must
  // change together.
  K.clipArch(g, 251, 60, 24, 78, () => rect(g, K.rgba(FLUID, 0.55), 251, 60, 24, 78))
  rect(g, K.white(0.35), 254, 74, 2, 40)
  K.halo(g, 263, 100, 46, FLUID, 0.18)
}

function windowStars(g: K.Context, n: number, seed: number, drift: number): void {
  // The remainder by 1 wraps a drifting star to the left edge: 0.9 + 0.15 gives 0.05, so x is 16
  // and not 336.
  for (let i = 0; i < n; i++) K.dot(g, '#ffffff', 0.9, 320 * ((hx(i, 1, seed) + drift) % 1), 152 + 22 * hx(i, 2, seed))
}

K.addScene('klidryfax', {
  title: 'Палуба звёздного патруля',
  aura: 'quant',
  frags: [
    ['Пустая палуба', 'На корабле в шестьдесят коек дышит она одна. Отбой всё равно объявляет.'],
    ['Пятеро в строю', 'По описи гиноидов два. Ещё троих она подобрала на свалках. Это «запчасти».'],
    ['Дежурный свет', 'Запчасти боятся темноты, поэтому лампы горят всю ночь, в нарушение устава.'],
    ['Окно у пола', 'Окно она прорезала сама, пониже: Пятая не может поднять голову.'],
    ['Командирская капсула', 'Капсула на борту одна. В ней по очереди чинятся они, а командир спит стоя.'],
    ['Звёзды за стеклом', 'Под этими звёздами она говорит строю «вольно». Шёпотом. Оказывается, умеет.'],
  ],

  paint(g, { S }, live) {
    deck(g)
    // Fixed stars are for the still picture only; when live, life draws its own drifting ones.
    if (!live) windowStars(g, 30, 17, 0)
    capsuleBay(g)
    // Places five figures, at x = 30, 66, 102, 138 and 174.
    for (let x = 30; x <= 174; x += 36) S.foe('gynoid', x, 148, 70)
  },

  decor(g, t) {
    // Adding x to the phase keeps the lamps from pulsing together.
    for (const x of LAMPS) K.halo(g, x, 6, 30, '#9ac8ff', 0.15 + 0.05 * sin(2 * t + x))
  },

  life(g, t) {
    // Bubbles rise from y = 134 to 78 inside the tube and fade out as p nears 1.
    K.procession(t, 8, 0.4, (p, i) => K.chip(g, '#c8ffe0', 1 - p, 254 + 18 * hx(i, 3, 19), 134 - 56 * p, 2))
    windowStars(g, 10, 19, 0.15 * t)
  },
})
