// Behind Bloravis on the banner: his board, his bust, and a triangle that will not hold still.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { hump, lerp, path, rgba } = Kit

Fives.addBackdrop('ratio', {
  col: '#ffd860',
  scenery(g, { ax, left, across }) {
    Fives.lectureHall(g, 200)
    Fives.chalkboard(g, left + 24, 20, 70, 80, 1, 0)
    Fives.plasterBust(g, ax + across(42), 236, 1.8)
  },
  motion(g, { ax }, t) {
    const slid = (t / 5) % 1
    const [from, to] = [ax + 40, ax + 88]
    path(g, rgba('#ffd860', 3 * hump(slid)), 1.5, [from, 124, lerp(from, to, slid), 76, to, 124, from, 124])
  },
})
