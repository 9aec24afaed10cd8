// Grorax's picture: her hill at sunset, below the old castle.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos, PI } = Math

/**
 * The same red as the chant pips on the battle screen.
 */
const MAGIC = '#ff6a5a'
const EMBER = '#ffb070'
const RUBY = '#e8243a'
const KEEP = '#2a1a1a'
const FUR = '#141018'
const PAPER = '#f2eadc'
const WOOD = '#6a4424'

/**
 * The order gives the depth: sky, then sun, then the ridge over the sun. The scene is 320 wide,
 * and the ridge rests on y 150, where the meadow takes over.
 */
function sunset(g: K.Context): void {
  K.vgrad(g, 0, 150, [
    [0, '#2a1438'],
    [0.5, '#a8443a'],
    [1, '#f0a050'],
  ])
  disc(g, '#ffd890', 250, 120, 16)
  K.hills(g, '#4a2a2a', 150, [0, 130, 60, 112, 120, 120, 170, 96, 230, 108, 290, 100, 320, 110])
}

/**
 * The keep and the side tower both stand on y 100, close to the ridge, whose points there are
 * (170, 96) and (230, 108). Moving one without the other leaves the castle hanging or sunk.
 */
function castle(g: K.Context): void {
  poly(g, KEEP, [150, 100, 158, 84, 166, 84, 166, 72, 172, 72, 172, 84, 180, 84, 186, 100])
  rect(g, '#3a2222', 166, 60, 6, 14)
  poly(g, '#3a2222', [164, 60, 169, 52, 174, 60])
  rect(g, KEEP, 186, 78, 8, 22)
  poly(g, KEEP, [185, 78, 190, 70, 195, 78])
}

/**
 * Blades are rooted from y 154 down and are 4 high, so the topmost tip just touches the meadow's
 * edge at 150 and none sticks out into the hills.
 */
function meadow(g: K.Context): void {
  rect(g, '#3a3a2a', 0, 150, 320, 90)
  for (let i = 0; i < 60; i++) {
    const [x, y] = [320 * hx(i, 2, 71), 154 + 80 * hx(i, 3, 71)]
    line(g, '#5a6a3a', 1, x, y, x + 1, y - 4)
  }
}

/**
 * Two flat ellipses share the centre (144, 44), and eight spokes, one every eighth of a turn,
 * bridge the gap between them. At q = 0 the spoke runs from x 154 to x 158. The moving sparks in
 * decor rely on this centre and on these radii.
 */
function magicCircle(g: K.Context): void {
  K.loop(g, MAGIC, 1, 144, 44, 14, 5)
  K.loop(g, MAGIC, 1, 144, 44, 10, 3.4)
  for (let q = 0; q < K.TAU; q += PI / 4)
    line(g, EMBER, 1, 144 + 10 * cos(q), 44 + 3.4 * sin(q), 144 + 14 * cos(q), 44 + 5 * sin(q))
}

/**
 * nod shifts the head down by that many units, and a positive flap lifts the wing tips. The collar
 * mark and the eyes come in a second group after the wings, so that no wing covers them; both
 * groups must get the same nod or the face slides off the head.
 */
function cat(g: K.Context, nod: number, flap: number): void {
  ell(g, FUR, 112, 172, 7, 6)
  K.turned(g, 0, nod, 0, () => {
    ell(g, FUR, 117, 166, 4.6, 4.2)
    poly(g, FUR, [114, 163, 115, 158, 117, 162])
    poly(g, FUR, [118, 162, 120, 158, 121, 163])
  })
  poly(g, '#2a2030', [106, 168, 98, 160 - flap, 104, 170])
  poly(g, '#2a2030', [118, 170, 128, 162 - flap, 122, 172])
  K.turned(g, 0, nod, 0, () => {
    rect(g, '#d8303a', 116, 164, 2, 1)
    rect(g, '#d8303a', 116.5, 163.5, 1, 2)
    for (const x of [115, 119]) rect(g, '#ffd040', x, 166, 1, 1)
  })
}

/**
 * The drawing is done around the staff's own origin at (112, 104), tilted by 0.2 radians. Without
 * the gem only the wood is drawn, which leaves room for the pulsing one that decor puts near (108,
 * 94).
 */
function staff(g: K.Context, withGem: boolean): void {
  K.turned(g, 112, 104, 0.2, () => {
    rect(g, WOOD, -1, -6, 3, 22)
    K.loop(g, WOOD, 2, -4, -8, 6, 6, 0, -0.2, 3.6)
    if (!withGem) return
    K.halo(g, -4, -9, 9, '#ff4a5a', 0.6)
    K.lozenge(g, RUBY, -4, -9, 3, 4)
  })
}

/**
 * Four lines, 2.6 apart, start at y 102 and end near 110, inside the page that stops at 112. The
 * red marks vary through m % 3, giving widths 1, 2, 3, 1. On the sign the post is drawn first so
 * that the board hides its top.
 */
function notebookAndScore(g: K.Context): void {
  rect(g, '#3a2a4a', 196, 98, 22, 16)
  rect(g, PAPER, 198, 100, 18, 12)
  line(g, '#6a5a7a', 1, 207, 100, 207, 112)
  for (let m = 0; m < 4; m++) {
    const y = 102 + 2.6 * m
    rect(g, '#3a3040', 199, y, 6, 1)
    rect(g, '#c83030', 209, y, 1 + (m % 3), 1)
    rect(g, '#c83030', 211, y, 1, 1)
  }
  K.turned(g, 208, 166, 0.1, () => {
    rect(g, '#5a3a20', -1, 2, 2, 14)
    rect(g, PAPER, -11, -8, 22, 12)
    rect(g, '#c83030', -11, -8, 22, 2)
    K.lettering(g, '100', 0, 2, 'bold 8px serif', '#3a2410')
  })
}

// The Russian strings double as the keys of picture.en.ts, so rewording one here means changing
// its key there.
K.addScene('grorax', {
  title: 'Холм у старого замка',
  aura: 'fire',
  frags: [
    ['Крылатый кот', 'За час до взрыва Толим облетает холм и будит всех, кто там живёт.'],
    ['Посох с рубином', 'Посохом она стучит в каждую нору. Ежей выносит в шляпе.'],
    ['Лишний круг', 'Заклинанию круг не нужен. Он показывает жукам, докуда бежать.'],
    ['Жилец старого замка', 'В замке живёт глухой призрак. Её взрыв — всё, что он слышит за день.'],
    ['Тетрадь побед', 'С конца тетради идёт другой счёт: «Пострадавших нет». Тысяча сто раз.'],
    ['Табличка «100»', 'Её выставили у ворот замка, почерк просвечивает. Не засчитано, но хранится.'],
  ],

  // Works from back to front: the meadow is filled after the castle and before the cat and the
  // sign, which stand on it. When live is set, the halo and the ruby are left out, because decor
  // draws moving ones in the same places and still copies would show underneath.
  paint(g, _X, live) {
    sunset(g)
    castle(g)
    if (!live) K.halo(g, 176, 40, 40, MAGIC, 0.3)
    magicCircle(g)
    meadow(g)
    cat(g, 0, 0)
    staff(g, !live)
    notebookAndScore(g)
  },

  // The halo's radius swings between 30 and 42, around the fixed 40 of the still picture.
  decor(g, t) {
    K.halo(g, 176, 40, 36 + 6 * sin(2 * t), MAGIC, 0.3)
    K.lighter(g, () => {
      // Radii 12 and 4 keep the eight sparks between the two ellipses of the circle, whose radii
      // are 10 by 3.4 and 14 by 5.
      for (let q = 0; q < K.TAU; q += PI / 4) K.chip(g, '#ffd0a0', 0.8, 144 + 12 * cos(1.5 * t + q), 44 + 4 * sin(1.5 * t + q))
    })
    K.halo(g, 108, 95, 8 + 2 * sin(5 * t), '#ff4a5a', 0.6)
    // The two heights always add up to 8: as one shrinks the other grows, so the ruby glints
    // without changing size.
    K.lozenge(g, RUBY, 108, 94, 3, 4 - sin(3 * t), 4 + sin(3 * t))
    // As p goes from 0 to 1, an ember rises from y 100 to y 60 and fades from full to nothing. m
    // gives each its own column.
    K.procession(t, 8, 0.3, (p, m) => K.chip(g, EMBER, 1 - p, 150 + 50 * hx(m, 2, 72), 100 - 40 * p))
  },

  // The blast swells and sinks on a sine. At bloom 0, r is 10 and the ring is at its brightest,
  // 0.7, with radius 14; at bloom 1, r is 34 and the ring has spread to 47.6 and vanished, while
  // both glows are at their strongest.
  life(g, t) {
    const bloom = 0.5 + 0.5 * sin(0.9 * t)
    const r = 10 + 24 * bloom
    K.lighter(g, () => {
      K.glow(g, 176, 86, 1.6 * r, '#ff6a20', 0.5 * bloom)
      K.glow(g, 176, 86, 0.5 * r, '#fff0c0', 0.6 * bloom)
      K.ring(g, K.rgba('#ffd8a0', 0.7 * (1 - bloom)), 2, 176, 86, 1.4 * r)
    })
    // The wings beat at twice the pace of the head. Both offsets swing around 0, the pose that
    // paint draws.
    cat(g, 0.6 * sin(3 * t), 3 * sin(6 * t))
  },
})
