// Lithux's picture: a village by night, and lambs around a bonfire.
import * as K from '../../../cine/pictures/kit.ts'

/**
 * Paints a night scene on a canvas 320 units wide, split into a still part and two moving ones.
 * `paint` lays down the village and its objects from back to front, `decor` adds fire, sparks and
 * lantern light for a time `t`, and `life` adds hopping lambs and a veil of cells. The `live` flag
 * keeps the first two apart: when it is set, `paint` leaves out the flames that `decor` draws.
 * Positions are plain numbers repeated between the functions, so moving the bonfire or the lantern
 * means changing it in each of them.
 */
const { rect, ell, disc, poly, line, hx } = K
const { sin, cos, abs, PI } = Math

const WOOL = '#ece8e0'
const FLAME = '#ffb040'
const LAMPLIGHT = '#ff9a40'
const HORN = '#1c1a20'

/**
 * Flat list of x, y pairs. Corner 6 falls on corner 0 again, so a stroked outline closes. The
 * first corner lies straight to the right, at x + r, which makes the cell flat at top and bottom.
 */
const hexagon = (x: number, y: number, r: number): number[] =>
  [0, 1, 2, 3, 4, 5, 6].flatMap((k) => [x + r * cos((k * PI) / 3), y + r * sin((k * PI) / 3)])

function village(g: K.Context): void {
  K.wash(g, '#04040c', '#160a12', 0.5, '#2a1008')
  K.starDust(g, { n: 60, col: '#ffffff', h: 90, light: [0.3, 0.9], keys: [6, 7, 7, 73] })
  disc(g, '#f2ead0', 268, 30, 11)
  // Covers most of the pale disc with the second colour of the sky wash, shifted 5 right and 3 up,
  // so that a crescent is left at the lower left.
  disc(g, '#160a12', 273, 27, 10)
  for (let i = 0; i < 7; i++) {
    // The remainders vary place, width and height without any randomness: house 0 gets x 6, width
    // 36, eaves 120, and house 1 gets x 60, width 42, eaves 108. The last one ends at 282 + 36 =
    // 318, just inside the picture.
    const [x, w, eaves] = [6 + 46 * i + 8 * (i % 2), 36 + 6 * (i % 3), 120 - 12 * (i % 2)]
    poly(g, '#0c0608', [x, 150, x, eaves, x + w / 2, eaves - 16, x + w, eaves, x + w, 150])
    if (i % 2 === 0) rect(g, LAMPLIGHT, x + w / 2 - 3, eaves + 8, 6, 6)
  }
  rect(g, '#160a08', 0, 150, 320, 90)
  for (let x = 0; x < 320; x += 12) rect(g, '#22120a', x, 138, 3, 12)
  rect(g, '#22120a', 0, 141, 320, 2)
  // Comes last so that the glow falls on the ground and the fence too.
  K.halo(g, 160, 196, 80, '#ff8a2a', 0.45)
}

/** Without a time the flames stand still. */
function bonfire(g: K.Context, t?: number): void {
  for (let i = 0; i < 5; i++) {
    // Compared with undefined because 0 is a valid time. Adding `i` to the phase keeps the five
    // tongues from swaying together.
    const [lean, leap] = t === undefined ? [0, 0] : [1.5 * sin(9 * t + i), 4 * sin(8 * t + 1.7 * i)]
    poly(g, i % 2 ? FLAME : '#ff5a1a', [146 + 5 * i, 200, 152 + 5 * i + lean, 176 - 6 * (i % 3) - leap, 158 + 5 * i, 200])
  }
}

/** A lamb at its angle of the ring; one that hops has its legs tucked in. */
function lamb(g: K.Context, a: number, hop?: number): void {
  // The ring is a flat ellipse around (160, 214). The sine is subtracted, so angles between 0 and
  // PI lie on the far side: PI / 2 gives (160, 200), behind the fire.
  const [x, y] = [160 + 92 * cos(a), 214 - 14 * sin(a) - (hop ?? 0)]
  ell(g, WOOL, x, y, 6, 4)
  ell(g, WOOL, x + 5, y - 3, 2.6, 2.4)
  // A hop of 0 still counts as hopping; only a lamb without the argument gets legs.
  if (hop === undefined) for (const leg of [-4, 3]) rect(g, '#3a3436', x + leg, y + 3, 1, 4)
}

/**
 * Has a fixed place instead of an angle, so this one stays put while the lambs of `life` go round.
 */
function blackLamb(g: K.Context): void {
  ell(g, '#141014', 236, 226, 7, 5)
  disc(g, '#141014', 242, 222, 3)
  rect(g, '#ffd040', 243, 221, 1, 1)
  for (const x of [232, 239]) rect(g, '#141014', x, 230, 1, 5)
}

function knivesAndLily(g: K.Context): void {
  for (const [x, y, tilt] of [
    [104, 176, 0.3],
    [112, 172, -0.2],
    [120, 178, 0.15],
  ]) {
    // Blade and red grip are drawn upright around a local origin, so one tilt turns both together.
    K.turned(g, x, y, tilt, () => {
      rect(g, '#1a181c', -1, -14, 2, 14)
      rect(g, '#c8242e', -1.4, -1, 2.8, 4)
    })
  }
  const gold = '#d8b040'
  ell(g, gold, 112, 100, 3, 4)
  // The petals taper downwards to (112, 112), since the flower hangs upside down.
  poly(g, gold, [108, 102, 116, 102, 112, 112])
  poly(g, gold, [104, 98, 109, 100, 108, 104])
  poly(g, gold, [120, 98, 115, 100, 116, 104])
  rect(g, '#b08a30', 111, 92, 2, 6)
}

function bookAndLantern(g: K.Context): void {
  poly(g, '#efe6d0', [128, 40, 144, 36, 160, 40, 160, 56, 144, 52, 128, 56])
  line(g, '#8a7a60', 1, 144, 36, 144, 52)
  for (const [x, y] of [
    [134, 46],
    [140, 44],
    [150, 46],
  ])
    ell(g, '#f8f4ec', x, y, 2.4, 1.6)
  ell(g, '#1a1418', 155, 48, 2.4, 1.6)
  line(g, '#3a2a1a', 1, 176, 24, 176, 34)
  for (const y of [34, 48]) rect(g, '#3a2a1a', 171, y, 10, 2)
  // Only the pane is drawn here. The flame that `paint` or `decor` adds is centred on x 176, the
  // middle of this pane: 172 + 8 / 2.
  K.chip(g, '#ffd890', 0.4, 172, 36, 8, 12)
}

function cellAndSkull(g: K.Context): void {
  K.halo(g, 208, 104, 14, '#ff8a3a', 0.5)
  // Radii 9, 6 and 3, largest first, because each smaller cell is painted over the one before.
  for (const [i, col] of ['#ff9a50', '#2a1008', '#ffd8a0'].entries()) poly(g, col, hexagon(208, 104, 9 - 3 * i))
  ell(g, '#d8d2cc', 208, 168, 6, 8)
  poly(g, '#8e8884', [204, 172, 212, 172, 210, 178, 206, 178])
  // `s` mirrors eye and horn about x 208. The eye rectangles start from 207 because they are 2
  // wide: they cover 205 to 207 and 209 to 211.
  for (const s of [-1, 1]) {
    rect(g, HORN, 207 + 2 * s, 165, 2, 2)
    line(g, HORN, 2.4, 208 + 4 * s, 162, 208 + 11 * s, 158)
    line(g, HORN, 2.2, 208 + 11 * s, 158, 208 + 13 * s, 166)
    line(g, HORN, 1.8, 208 + 13 * s, 166, 208 + 9 * s, 168)
  }
}

/** The veil of cells, 140 × 192 and opaque. */
function honeycomb(g: K.Context): void {
  const cells = (): void => {
    for (let q = -6; q <= 6; q++) {
      // For cells of radius 10, columns are 1.5 radii apart and rows about 1.73, with odd columns
      // moved down by half a row. A negative odd `q` gives -1 as its remainder, which also counts
      // as true, so the pattern holds on the left side.
      for (let r = -8; r <= 8; r++) K.path(g, '#ff7a3a', 1, hexagon(70 + 15 * q, 96 + 17.3 * r + (q % 2 ? 8.7 : 0), 10))
    }
  }
  // The grid runs past the layer on all sides, and the ellipse that touches its four edges cuts it
  // to shape.
  K.clipPath(g, () => g.ellipse(70, 96, 70, 96, 0, 0, K.TAU), cells)
}

K.addScene('scar', {
  title: 'Сказка о чёрном ягнёнке',
  aura: 'fire',
  frags: [
    ['Три чёрных ножа', 'Выйдя из книжки, он нанялся в деревню сторожем. Ножи воткнул за околицей.'],
    ['Серьга-лилия', 'Дети повесили ему лилию вместо бирки. Вверх ногами: значит, не продаётся.'],
    ['Сказка перед сном', 'Он укладывал всю деревню. А однажды заслушался сам и уснул.'],
    ['Огонь на всю деревню', 'Ему приснилась зима, и она встала. Девять ночей он грел всех собой.'],
    ['Соты для снов', 'С тех пор он запирает сны в ячейки, по одному. А из деревни ушёл.'],
    ['Козлиная голова', 'Самый страшный сон он не запер. Тот остался вместо него и стережёт ягнят.'],
  ],

  paint(g, _X, live) {
    village(g)
    if (!live) bonfire(g)
    rect(g, '#3a2418', 146, 200, 28, 3)
    // Numbers 3 and 4 are skipped: they would stand near x 177 and 143 at y 200, right at the
    // fire.
    for (const i of [0, 1, 2, 5, 6, 7]) lamb(g, PI * (0.08 + 0.12 * i))
    blackLamb(g)
    knivesAndLily(g)
    bookAndLantern(g)
    cellAndSkull(g)
    // From here on comes the lantern flame, which `decor` draws flickering when the scene is live.
    if (live) return
    K.halo(g, 176, 42, 12, LAMPLIGHT, 0.6)
    K.lozenge(g, FLAME, 176, 44, 3, 7, 3)
  },

  decor(g, t) {
    bonfire(g, t)
    for (let i = 0; i < 16; i++) {
      // A climb takes 2 units of `t` and then starts over, with an offset for each spark to spread
      // them out. At 0.25 a spark has opacity 0.75 and has risen 30, to y 166.
      const risen = (0.5 * t + hx(i, 8, 74)) % 1
      K.chip(g, i % 2 ? '#ffb060' : '#ff6a20', 1 - risen, 146 + 28 * hx(i, 9, 74) + 6 * sin(2 * t + i), 196 - 120 * risen)
    }
    K.halo(g, 176, 42, 10 + 2 * sin(7 * t), LAMPLIGHT, 0.5)
    K.lozenge(g, FLAME, 176, 44, 3, 7 + sin(9 * t), 3)
  },

  life(g, t) {
    // `abs` keeps the hop from going below the ground. The angle grows by 0.2 per unit of `t`, so
    // a full round takes about 31 units.
    for (let i = 0; i < 6; i++) lamb(g, PI * (0.1 + 0.16 * i) + 0.2 * t, 2 * abs(sin(4 * t + i)))
    // Two cells share every edge, and each adds its light.
    const a = 0.12 + 0.08 * sin(2 * t)
    // Equals 1 - (1 - a)², the opacity of two coats of `a` on top of each other. With a = 0.12
    // that is about 0.23.
    g.globalAlpha = a * (2 - a)
    // The size has to agree with the ellipse in `honeycomb`, which is fitted to 140 × 192.
    g.drawImage(K.layer('honeycomb-veil', 140, 192, honeycomb), 82, 44)
  },
})
