// Nefeth's eidolon picture: the rose arch, and the truth about his noble tears.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Registers the garden picture with its title, its six story fragments and three drawing
 * callbacks. The callback paint takes no time and lays down the still scene, while decor and life
 * take t and draw what moves. Inside paint the calls run from back to front, since later shapes
 * cover earlier ones: garden and light, then the arch, the things hung on it, and the bench and
 * tools in front. The helpers share fixed canvas coordinates, so moving the arch means moving what
 * hangs on it too.
 */
const { arch, ell, halo, loop, hx, path, poly, rect, ring } = Kit
const { sin, cos, PI } = Math

const IRON = '#e8d8d0'

/**
 * The arch is two concentric half circles around (160, 84), with radii 44 and 52, standing on
 * straight posts 114 high. The leaves and roses are laid over the iron afterwards, and onTheThorns
 * places its objects by the same centre and radii.
 */
function roseArch(g: Kit.Context): void {
  poly(g, '#8c6c68', [136, 196, 184, 196, 216, 240, 92, 240])
  for (const r of [44, 52]) {
    loop(g, IRON, 1.5, 160, 84, r, r, 0, PI, 2 * PI)
    for (const side of [-1, 1]) rect(g, IRON, 159 + r * side, 84, 1.5, 114)
  }
  // One run of 84 leaves climbs the left post, crosses the top and goes down the right. Leaves 26
  // to 57 make the curve, and the 26 on either side of them cover the posts.
  for (let i = 0; i < 84; i++) {
    const turn = Kit.cl((i - 26) / 31)
    // Zero along the curve, then 4.3 more for each leaf beyond it. Leaf 0 gets 4.3 * 26 = 111.8
    // and leaf 83 the same, so both sides hang down equally far, close to the foot of the 114-high
    // posts.
    const below = 4.3 * Math.max(0, 26 - i, i - 57)
    const r = 43 + 11 * hx(i, 1, 3)
    // The minus before the cosine starts the sweep on the left: a turn of 0 gives x = 160 - r, 0.5
    // gives the top of the arch, and 1 gives x = 160 + r.
    const [x, y] = [160 - r * cos(PI * turn), 84 - r * sin(PI * turn) + below]
    ell(g, i % 2 ? '#2c5c3c' : '#4c8850', x, y, 4.4, 2.2, i)
    // Every fourth leaf, from i = 1 to i = 81, carries a rose, 21 in all. Those at 1, 9, 17 and so
    // on are pink, and the others pass undefined to leave the colour to Fives.rose.
    if (i % 4 === 1) Fives.rose(g, x, y, 3.6, i % 8 === 1 ? '#f0708c' : undefined)
  }
}

/**
 * Has to run after roseArch, because these things hang in front of it. The kerchief spans x 101 to
 * 122, across the left posts at 107 and 115, and the bottle spans the right posts at 203 and 211.
 * The note and the large rose sit about 42 and 43 from the arch's centre, close to the inner ring
 * of 44.
 */
function onTheThorns(g: Kit.Context): void {
  poly(g, '#fff8f0', [112, 93, 122, 106, 113, 119, 101, 108])
  path(g, '#d8b0b8', 1, [112, 93, 110, 116])
  ring(g, '#d8303a', 1, 115, 108, 2.4)
  Fives.note(g, 142, 46, -0.2)
  // The glow comes before the rose at the same point, so that it shines from behind the petals and
  // does not wash them out.
  halo(g, 177, 44, 18, '#ffd0d8', 0.5)
  Fives.rose(g, 177, 44, 10)
  rect(g, IRON, 208, 90, 1, 8)
  rect(g, '#a87848', 206, 97, 5, 3)
  arch(g, 202, 100, 13, 17, '#78c8e0')
  rect(g, '#fff8f0', 204, 108, 9, 5)
}

/**
 * The shadow goes first and is centred at y = 200, where the legs (160 + 40) end. The slats and
 * the wider seat follow, so they cover the legs where they cross.
 */
function bench(g: Kit.Context): void {
  shadow(g, 226, 200, 62)
  for (const x of [200, 250]) rect(g, '#30242c', x, 160, 3, 40)
  for (const y of [161, 168, 175]) rect(g, '#c89068', 196, y, 61, 4)
  rect(g, '#e0b080', 193, 184, 67, 4)
}

Kit.addScene('nefeth', {
  title: 'Сад Красоты',
  aura: 'phys',
  frags: [
    ['Верная лейка', 'Все знают: при виде розы рыцарь не может сдержать благородных слёз.'],
    ['Платок с вензелем', 'Об этих слезах сложена баллада. Платков уходит по дюжине в день.'],
    ['Рецепт на шипе', 'Лекарь сказал: это не чувства, это пыльца. И велел сменить ремесло.'],
    ['Первая роза', 'Запаха роз он не слышал ни разу. Просил гостей описать и запоминал.'],
    ['Склянка капель', 'Капли помогли. Он день простоял с сухими глазами, а к вечеру вдохнул.'],
    ['Садовая скамья', 'И заплакал пуще прежнего. Лекарь забрал диагноз и принёс извинения.'],
  ],
  paint(g) {
    Fives.garden(g, 196)
    Fives.beam(g, 160, 80, '#ffd8b0', 0.22)
    roseArch(g)
    onTheThorns(g)
    bench(g)
    Fives.stool(g, 106, 178, '#c89068')
    Fives.wateringCan(g, 107, 178, '#b8c0d0')
    Fives.roseBed(g, 0, 228, 10)
  },
  decor(g, t) {
    // The sine swings the strength of the light between 0.15 and 0.35, so the glow at the top
    // breathes without going out.
    halo(g, 160, 0, 90, '#ffc890', 0.25 + 0.1 * sin(1.2 * t))
  },
  life(g, t) {
    Fives.petals(g, 0.6 * t, 26, 2, '#ff9ab0', 0, 320, 0, 236)
  },
})
