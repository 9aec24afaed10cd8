// Drefledux's eidolon picture: the egg in which he dreamed of a train.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { clipRect, ell, halo, loop, path, poly, rgba } = Kit

const FOAM = '#c8fff4'

function cliffs(g: Kit.Context): void {
  for (const [edge, side] of [
    [0, 1],
    [320, -1],
  ]) {
    const rock = [0, 70, 16, 78, 24, 112, 38, 128, 42, 168, 58, 196, 50, 240, 0, 240].map((v, i) => (i % 2 ? v : edge + side * v))
    poly(g, '#04141f', rock)
    path(g, '#1c6874', 1, rock.slice(0, 12))
  }
}

function egg(g: Kit.Context): void {
  halo(g, 154, 140, 96, '#30b8b8', 0.35)
  ell(g, rgba(FOAM, 0.1), 154, 142, 50, 74)
  loop(g, rgba(FOAM, 0.5), 1, 154, 142, 50, 74)
  loop(g, rgba(FOAM, 0.7), 2, 154, 142, 44, 67, 0, 3.7, 4.3)
  path(g, rgba(FOAM, 0.7), 1, [170, 72, 174, 82, 182, 84, 184, 96, 193, 99])
}

const dragon = (g: Kit.Context, t: number): void => Fives.waterDragon(g, -10, 200, 330, 90, 1, 0.5, t)

Kit.addScene('drefledux', {
  title: 'Сон в яйце вресоле',
  aura: 'imag',
  frags: [
    ['Скорлупа', 'В яйце наследнику положено видеть сны всех прежних владык, по порядку.'],
    ['Стенка яйца', 'Он посмотрел два и отвернулся к стенке. Няньки сочли это величием.'],
    ['Водяной дракон', 'Ему снился собственный сон: длинный дом, который качается и стучит.'],
    ['Луна над водой', 'В доме горело окно, и кого-то звали ужинать. Имя было незнакомое.'],
    ['Тёмные скалы', 'Толкователи объявили: стук — к войне, а такого имени не существует.'],
    ['Трещина в скорлупе', 'В поезде спросили имя. Он прочёл его на корешках двух папок. И узнал.'],
  ],
  paint(g, _X, live) {
    Fives.deepWater(g, 170)
    Fives.bigMoon(g, 260, 44, 20)
    Fives.waterLines(g, 0, 170, 8, 0.2)
    cliffs(g)
    egg(g)
    if (!live) dragon(g, 0)
  },
  decor(g, t) {
    clipRect(g, 58, 188, 204, 52, () => Fives.waterLines(g, t, 188, 5))
  },
  life(g, t) {
    dragon(g, 0.4 * t)
  },
})
