// Drefledux's eidolon picture: the egg in which he dreamed of a train.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { arch, clipRect, curve, disc, dot, ell, halo, loop, path, poly, rect, rgba, ring } = Kit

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

function dreams(g: Kit.Context): void {
  for (const x of [144, 176]) {
    disc(g, rgba(FOAM, 0.14), x, 45, 14)
    ring(g, rgba(FOAM, 0.8), 1, x, 45, 14)
  }
  rect(g, '#b85848', 134, 41, 20, 8)
  rect(g, '#e8d8b0', 133, 40, 22, 1)
  for (const x of [136, 142, 148]) rect(g, '#ffe090', x, 43, 4, 3)
  for (const x of [138, 150]) disc(g, '#e8d8b0', x, 50, 2)
  halo(g, 176, 45, 14, '#ffb050', 0.6)
  rect(g, '#ffe090', 170, 38, 12, 14)
  rect(g, '#7c4428', 175.5, 38, 1, 14)
  rect(g, '#7c4428', 170, 43, 12, 1)
}

function courtiers(g: Kit.Context): void {
  poly(g, '#f08858', [106, 105, 97, 98, 99, 105, 97, 112])
  ell(g, '#f8a870', 112, 105, 9, 6)
  ell(g, '#fff4e8', 115, 99, 5, 2.4, 0.3)
  dot(g, '#201020', 1, 117, 104)
  for (let i = -2; i <= 2; i++) curve(g, '#e8b0f0', 1, [208 + 3 * i, 103, 214 + 3 * i, 110, 207 + 4 * i, 119])
  halo(g, 208, 102, 16, '#d880f0', 0.5)
  arch(g, 199, 93, 18, 11, '#e8b0f0')
}

function shore(g: Kit.Context): void {
  for (const x of [110, 210]) poly(g, '#0a2838', [x - 18, 188, x - 13, 174, x + 12, 173, x + 19, 188])
  poly(g, '#dcf4ec', [99, 158, 104, 163, 108, 156, 113, 164, 120, 159, 118, 170, 113, 175, 105, 175, 100, 169])
  poly(g, '#f0c0b0', [196, 170, 210, 158, 219, 162, 221, 170, 214, 175])
  ell(g, '#c86c78', 215, 168, 4, 5, 0.4)
  for (const x of [201, 205, 209]) path(g, '#c88c88', 1, [x, 368 - x, x + 1, 172])
}

const dragon = (g: Kit.Context, t: number): void => Fives.waterDragon(g, -10, 200, 330, 90, 1, 0.5, t)

Kit.addScene('drefledux', {
  title: 'Сон в яйце вресоле',
  aura: 'imag',
  frags: [
    ['Скорлупа', 'В яйце наследнику положено видеть сны всех прежних владык, по порядку.'],
    ['Рыба-нянька', 'Он посмотрел два и отвернулся к стенке. Няньки сочли это величием.'],
    ['Первый пузырь', 'Ему снился собственный сон: длинный дом, который качается и стучит.'],
    ['Второй пузырь', 'В доме горело окно, и кого-то звали ужинать. Имя было незнакомое.'],
    ['Медуза толкователя', 'Толкователи объявили: стук — к войне, а такого имени не существует.'],
    ['Раковина', 'В поезде спросили имя. Он прочёл его на корешках двух папок. И узнал.'],
  ],
  paint(g, _X, live) {
    Fives.deepWater(g, 170)
    Fives.bigMoon(g, 260, 44, 20)
    Fives.waterLines(g, 0, 170, 8, 0.2)
    cliffs(g)
    egg(g)
    if (!live) dragon(g, 0)
    dreams(g)
    courtiers(g)
    shore(g)
  },
  decor(g, t) {
    clipRect(g, 58, 188, 204, 52, () => Fives.waterLines(g, t, 188, 5))
  },
  life(g, t) {
    dragon(g, 0.4 * t)
  },
})
