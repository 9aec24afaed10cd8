// Nemok's eidolon picture: the observatory, and what she really counts there.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { curve, disc, path, poly, rect, rgba, turned, twinkle } = Kit
const { sin } = Math

const GOLD = '#e0b858'

function dais(g: Kit.Context): void {
  Fives.floor(g, 184, '#281850', '#0c0620')
  rect(g, '#7c58c0', 0, 184, 320, 1)
}

function umbrella(g: Kit.Context): void {
  shadow(g, 110, 189, 18)
  path(g, GOLD, 1.5, [110, 188, 110, 151, 107, 148, 104, 151])
  poly(g, '#e878b0', [110, 184, 103, 158, 110, 161, 117, 158])
  poly(g, '#f8c0dc', [110, 184, 108, 160, 112, 160])
}

function reckonings(g: Kit.Context): void {
  rect(g, GOLD, 99, 95, 26, 20)
  rect(g, '#20103c', 101, 97, 22, 16)
  for (let row = 0; row < 3; row++) {
    rect(g, GOLD, 101, 100 + 5 * row, 22, 1)
    for (let bead = 0; bead < 4; bead++) disc(g, '#ff9ad8', 103 + 3.4 * bead + (bead > row ? 7 : 0), 100.5 + 5 * row, 1.8)
  }
  for (const [x, knots] of [
    [137, 3],
    [143, 5],
    [149, 1],
  ]) {
    rect(g, '#f06078', x, 0, 1, 58)
    for (let i = 0; i < knots; i++) disc(g, '#ffa0b0', x + 0.5, 55 - 5 * i, 1.8)
  }
  Fives.note(g, 178, 45, 0.2)
  path(g, '#d03838', 1, [172, 40, 184, 52])
  turned(g, 208, 105, -0.2, () => {
    rect(g, '#e8d8b0', -11, -7, 22, 14)
    path(g, '#a08860', 1, [-11, -7, 0, 2, 11, -7])
    disc(g, '#d03838', 0, 2, 2.4)
  })
}

Kit.addScene('nemok', {
  title: 'Матрица предвидения',
  aura: 'quant',
  frags: [
    ['Зонтик', 'Зонт она берёт не для себя. Кто сегодня промок, ей известно с детства.'],
    ['Счёты', 'На счётах не судьбы мира. Там отложено, сколько встреч осталось с каждым.'],
    ['Нить с узелками', 'С кем осталось мало, с теми она особенно ворчлива. Чтобы не догадались.'],
    ['Листок календаря', 'Последнюю встречу она всякий раз переносит. Коллегия думает: капризы.'],
    ['Письмо до востребования', 'Так один старый почтальон живёт девятый лишний год. Всё не застанет её.'],
    ['Чашка для гостя', 'Ваши встречи она считать бросила. Костяшки кончились гораздо раньше.'],
  ],
  paint(g, _X, live) {
    Fives.violetNight(g, 0, 90)
    dais(g)
    if (!live) Fives.divRing(g, 160, 96, 84, 0, 0.6)
    umbrella(g)
    reckonings(g)
    Fives.stool(g, 208, 170, '#8c5cb0')
    Fives.teacup(g, 208, 170, '#fff0fa')
    curve(g, rgba('#ffffff', 0.5), 1, [208, 162, 203, 158, 213, 156, 208, 151])
  },
  decor(g, t) {
    twinkle(g, t, 0, 0, 320, 180, 4, 20)
  },
  life(g, t) {
    Fives.divRing(g, 160, 96, 84, t, 0.6)
    Fives.thirdEye(g, 160, 40, 1.6, 0.6 + 0.4 * sin(0.8 * t), 1)
  },
})
