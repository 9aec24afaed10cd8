// Behind Bloravis on the banner: his board, his bust, and a triangle that will not hold still.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { lerp, path } = Kit

Fives.addBackdrop('ratio', {
  col: '#ffd860',
  scenery(g, { across }) {
    Fives.lectureHall(g, 200)
    Fives.chalkboard(g, across(128), 20, across(70), 80, 1)
    Fives.plasterBust(g, across(300), 236, 1.8)
  },
  motion(g, { ax, ay, px }, t) {
    const [from, to, foot] = [ax + px(70), ax + px(150), ay + px(120)]
    path(g, '#ffd860', 1.5, [from, foot, lerp(from, to, (t / 5) % 1), ay + px(40), to, foot, from, foot])
  },
})
