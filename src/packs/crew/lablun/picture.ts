// Lablun's picture: the station's cargo bay under a torn ceiling.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, hx } = K
const { sin, cos, floor, PI } = Math

const VIOLET = '#8a4aff'
const FORCE = '#b07aff'
const CORE = '#9ad8ff'
const SHADOW = '#0a0812'
/**
 * Flat x, y pairs, used both as the clip of the rift and as its drawn outline. The two ceiling
 * pieces in bay repeat the end points 96, 18 and 228, 18 and their neighbours, so move them
 * together.
 */
const TORN_EDGE = [96, 18, 112, 80, 140, 72, 170, 84, 196, 70, 216, 76, 228, 18]
const CHIPS = [
  [60, 60, 5],
  [30, 90, 4],
  [262, 54, 6],
  [292, 96, 4],
  [80, 32, 3],
]
/**
 * Centre x, centre y, size and colour. The first three rocks also get a moving glint in decor,
 * which reads its places from here.
 */
const ROCKS = [
  [104, 100, 4, '#5a5068'],
  [118, 96, 3, '#6a6078'],
  [114, 110, 5, '#4a4258'],
  [102, 112, 2, '#7a7090'],
] as const

function inRift(g: K.Context, paint: () => void): void {
  // There is no moveTo: on an empty path canvas takes the first lineTo as the starting point, and
  // a clip closes the outline by itself.
  const trace = (): void => {
    for (let i = 0; i < TORN_EDGE.length; i += 2) g.lineTo(TORN_EDGE[i], TORN_EDGE[i + 1])
  }
  K.clipPath(g, trace, paint)
}

function bay(g: K.Context): void {
  K.wash(g, '#07060e', '#16122a', 0.55, '#08060e')
  inRift(g, () => {
    K.sky(g, 90, 14, 140, 72, 51, 60)
    K.halo(g, 160, 50, 60, '#5a2a8a', 0.4)
    K.eye(g, 144, 44, 0.9, 1)
    K.blackHole(g, 176, 46, 6)
  })
  K.path(g, '#3a2a5a', 2, TORN_EDGE)
  poly(g, '#14102a', [0, 0, 96, 18, 112, 80, 0, 120])
  poly(g, '#14102a', [320, 0, 228, 18, 216, 76, 320, 120])
  rect(g, '#1a1628', 0, 0, 320, 16)
  for (let i = 0; i < 5; i++) rect(g, '#4a3a8a', 14 + 64 * i, 14, 30, 2)
  // The panels cover 0 to 96 and 224 to 320 and leave the middle of the wall open.
  for (const x of [0, 224]) K.panelWall(g, x, 84, 96, 70, '#1c1830', 16)

  const seam = 'rgba(160,90,255,0.22)'
  K.fade(g, 150, 240, '#1c1630', '#08060e')
  K.floorLines(g, 150, seam, 8, 12, 60)
  for (let i = 1; i <= 5; i++) {
    // The power spreads the seams apart towards the viewer, as perspective would: the first lies
    // about 4 pixels below the horizon at 150, the fifth about 66.
    const y = 150 + (i / 6) ** 1.7 * 90
    K.line(g, seam, 1, 0, y, 320, y)
  }
  K.crate(g, 10, 120, 44, 32, '#3a3448', '#6a5a9a')
  K.crate(g, 40, 150, 34, 28, '#2e2a3e', '#6a5a9a')
  for (const [x, y, s] of CHIPS) poly(g, '#3a3450', [x - s, y, x, y - s, x + 1.2 * s, y - 1, x + 0.6 * s, y + s])
}

function prison(g: K.Context): void {
  K.lighter(g, () => {
    for (const r of [10, 15]) K.loop(g, K.rgba(FORCE, 0.7), 1, 112, 106, r + 2, 0.45 * r, 0.2)
    K.glow(g, 112, 104, 20, VIOLET, 0.4)
  })
  for (const [x, y, s, col] of ROCKS) {
    poly(g, col, [x - s, y, x - 1, y - s, x + s, y - 1, x + 1, y + s])
    rect(g, K.white(0.3), x - 1, y - s + 1, 1, 1)
  }
}

function cane(g: K.Context): void {
  ell(g, SHADOW, 112, 180, 10, 2.5)
  K.lighter(g, () => {
    K.glow(g, 112, 176, 14, VIOLET, 0.45)
    K.loop(g, K.rgba(FORCE, 0.7), 1, 112, 178, 9, 2.5)
  })
  K.cane(g, 112, 179, 32, '#2a2226', '#c8a050')
}

function core(g: K.Context): void {
  K.lighter(g, () => {
    K.glow(g, 208, 162, 20, CORE, 0.5)
    K.loop(g, K.rgba(FORCE, 0.85), 1, 208, 162, 11, 4.4, 0.3)
    K.loop(g, K.rgba(FORCE, 0.85), 1, 208, 162, 14, 5.6, -0.4)
  })
  disc(g, '#101830', 208, 162, 4)
  disc(g, '#e8ffff', 208, 162, 2.4)
  ell(g, SHADOW, 208, 180, 12, 2.5)
}

K.addScene('lablun', {
  title: 'Грузовой отсек станции',
  aura: 'imag',
  frags: [
    ['Трость', 'Он уверяет, что трость ему для красоты. Опирается, только когда темно.'],
    ['Гравитационная темница', 'Врагов он держит бережно: сам когда-то трое суток так провисел.'],
    ['Красный глаз', 'Глаз в проломе он узнал сразу. Такой был у злодея в девятой серии.'],
    ['Чёрная дыра', 'С тех пор боится, что сбывается всё, что он нарисовал. Точка же сбылась.'],
    ['Зверь', 'Ночью перелистал все сорок семь серий и каждому чудищу пририсовал маму.'],
    ['Усмирённое ядро', 'А на полях — того, кто успел вовремя. Ты {вышел|вышла} очень похоже.'],
  ],

  // The order is depth: the bay fills the whole picture, the beast stands before it, and the small
  // things on the floor come last so that its shape cannot cover them.
  paint(g, X) {
    bay(g)
    // The beast, a dark shape behind the right side.
    X.S.foe('doomsday', 266, 196, 92, { tint: '#140c26', ta: 0.62 })
    prison(g)
    cane(g)
    core(g)
  },

  decor(g, t) {
    for (let i = 0; i < 3; i++) {
      const [x, y, s] = ROCKS[i]
      // Same spot as the still highlight in prison, moved up and down in whole pixels so that it
      // stays crisp.
      rect(g, K.rgba('#c8a8ff', 0.5), x - 1, y - s + 1 + Math.round(1.5 * sin(1.4 * t + i)), 2, 1)
    }
    const pulse = 0.5 + 0.5 * sin(2 * t)
    K.lighter(g, () => {
      K.glow(g, 112, 104, 18 + 4 * pulse, VIOLET, 0.25)
      K.glow(g, 208, 162, 14 + 4 * pulse, CORE, 0.3)
      for (let i = 0; i < 12; i++) {
        const phase = (0.3 * t + hx(i, 1, 23)) % 1
        // A mote climbs from 80 to 50 during its phase. The sine makes it invisible at both ends,
        // which hides the jump back to the bottom.
        K.dot(g, '#c8a8ff', 0.6 * sin(PI * phase), 96 + 132 * hx(i, 2, 23), 80 - 30 * phase)
      }
    })
  },

  life(g, t) {
    // Draws the hole and the eye again exactly over those of bay, in the same clip, now with time.
    // The eye's last argument, a steady 1 there, swings here between 0.35 and 1.
    inRift(g, () => {
      K.blackHole(g, 176, 46, 6, t)
      K.eye(g, 144, 44, 0.9, 0.35 + 0.65 * (0.5 + 0.5 * sin(0.7 * t)))
    })
    for (let i = 0; i < 6; i++) {
      // A step of 1.05 is close to a sixth of a full turn, so the six stones are evenly spaced.
      const a = 0.6 * t + 1.05 * i
      const [x, y] = [112 + 15 * cos(a), 106 + 6 * sin(a)]
      poly(g, i % 2 ? '#7a7090' : '#5a5068', [x - 2, y, x, y - 2, x + 2, y, x, y + 2])
    }
    // This number changes eight times a second and seeds all the chances below, so a bolt keeps
    // its place and shape for an eighth of a second instead of flickering on every frame.
    const f = floor(8 * t)
    // Leaves the whole method when there is no bolt, so anything that must show all the time
    // belongs above this line.
    if (hx(f, 2, 29) <= 0.6) return
    K.lighter(g, () =>
      K.forkedBolt(g, 'rgba(200,160,255,0.8)', 196 + 24 * hx(f, 3, 29), 150, 5, (s) => (hx(s, f, 31) - 0.5) * 10),
    )
  },
})
