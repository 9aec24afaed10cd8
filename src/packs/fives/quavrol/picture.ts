// Quavrol's eidolon picture: a wayside shrine on the trail of flowers that he has never seen.
import { flower, shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { ell, halo, path, poly, rect } = Kit
const { sin, PI } = Math

const STONE = '#68786c'

function shrine(g: Kit.Context): void {
  // The pillars are 12 wide around x 112 and 208, and the 124 wide lintel reaches 8 past them on
  // either side.
  for (const x of [112, 208]) {
    rect(g, STONE, x - 6, 26, 12, 130)
    rect(g, '#8c9c88', x - 6, 26, 3, 130)
    // Seams fall every 15 from y 40 to 145, eight to a pillar.
    for (let y = 40; y < 156; y += 15) rect(g, '#3c4c44', x - 6, y, 12, 1)
    // Sixteen leaves climb from y 154 to 79. Adding x to the phase keeps the two vines from being
    // copies of each other.
    for (let i = 0; i < 16; i++) ell(g, '#3c7850', x + 6 * sin(0.9 * i + x), 154 - 5 * i, 2.6, 1.5, i)
  }
  rect(g, STONE, 98, 24, 124, 8)
  poly(g, '#2c4038', [86, 25, 160, 2, 234, 25])
  // The outline repeats the gable's points, so move both together.
  path(g, '#8c9c88', 2, [86, 25, 160, 2, 234, 25])
  flower(g, 160, 16, 5, -PI / 2, '#f4f8ec', 1)
}

/**
 * At t 0 the flower has size 16 and no turn, which is the still pose; in motion it swells between
 * 14 and 18.
 */
const goldFlower = (g: Kit.Context, t: number): void => flower(g, 250, 66, 16 + 2 * sin(1.5 * t), 0.2 * t, '#f8dc80', 1)

Kit.addScene('quavrol', {
  title: 'Гроб у святилища',
  aura: 'imag',
  frags: [
    ['Чёрный гроб', 'В днище гроба есть щель. Он всё собирается её заделать, да некогда.'],
    ['Белые цветы', 'На каждом ухабе из щели выпадает семечко. Он списывает это в убытки.'],
    ['Цветочный след', 'Ласточки летают на юг по его следу: сверху видна белая полоса цветов.'],
    ['Каменное святилище', 'По этой полосе вышли из степи три каравана. Они и сложили святилище.'],
    ['Цветок на фронтоне', 'Здесь благодарят Того, Кто Прошёл. Он прочёл и позавидовал человеку.'],
    ['Золотой цветок', 'Сам он уверен, что не оставил следа. Просто он ни разу не оглянулся.'],
  ],
  // Painted from back to front, with time fixed at 0 so that the picture holds still. The coffin
  // comes after the irises and covers those behind it.
  paint(g, _X, live) {
    Fives.greenNight(g, 0, 150)
    shrine(g)
    shadow(g, 250, 206, 50)
    Fives.irisField(g, 0, 150, 50)
    Fives.coffin(g, 250, 206, 66, 124)
    // In the live picture `life` draws this flower. Painting it here as well would leave a frozen
    // copy under the turning one.
    if (!live) goldFlower(g, 0)
  },
  // The halo shares the flower's centre, 250 by 66, and pulses between 0.2 and 0.5.
  decor(g, t) {
    halo(g, 250, 66, 36, '#f0d070', 0.35 + 0.15 * sin(2 * t))
  },
  life(g, t) {
    goldFlower(g, t)
    Fives.petals(g, 0.5 * t, 14, 3, '#f4f8ec', 0, 320, 0, 230)
  },
})
