// Nemok's eidolon picture: the observatory, and what she really counts there.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { rect, twinkle } = Kit
const { sin } = Math

function dais(g: Kit.Context): void {
  Fives.floor(g, 184, '#281850', '#0c0620')
  rect(g, '#7c58c0', 0, 184, 320, 1)
}

Kit.addScene('nemok', {
  title: 'Матрица предвидения',
  aura: 'quant',
  frags: [
    ['Лиловая ночь', 'Зонт она берёт не для себя. Кто сегодня промок, ей известно с детства.'],
    ['Знаки на кольцах', 'На кольцах не судьбы мира. Там отмечено, сколько встреч осталось с каждым.'],
    ['Малое кольцо', 'С кем осталось мало, с теми она особенно ворчлива. Чтобы не догадались.'],
    ['Розовое кольцо', 'Последнюю встречу она всякий раз переносит. Коллегия думает: капризы.'],
    ['Большое кольцо', 'Так один старый почтальон живёт девятый лишний год. Всё не застанет её.'],
    ['Девяносто звёзд', 'Ваши встречи она считать бросила. Звёзды кончились гораздо раньше.'],
  ],
  paint(g, _X, live) {
    Fives.violetNight(g, 0, 90)
    dais(g)
    if (!live) Fives.divRing(g, 160, 96, 84, 0, 0.6)
  },
  decor(g, t) {
    twinkle(g, t, 0, 0, 320, 180, 4, 20)
  },
  life(g, t) {
    Fives.divRing(g, 160, 96, 84, t, 0.6)
    Fives.thirdEye(g, 160, 40, 1.6, 0.6 + 0.4 * sin(0.8 * t), 1)
  },
})
