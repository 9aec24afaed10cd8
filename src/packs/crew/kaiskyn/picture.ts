// Kaiskyn's picture: her vault of curios.
import * as K from '../../../cine/pictures/kit.ts'

/**
 * Registers the vault of curios as a scene with a title, six captioned fragments and three
 * painters. paint builds the room from back to front, decor adds pulsing halos and the hologram's
 * scan line, and life adds the spinning dolls and the circling motes. The last two take their
 * motion from t alone and keep no state. They repeat positions that paint uses, so an object that
 * is moved has to be moved in each of them.
 */
const { rect, ell, disc, poly, hx } = K
const { sin, cos, floor } = Math

const GOLD = '#c9a45c'
const PLINTH = '#2a1c3a'
const GLASS = '#c8e0ff'
const CURIO = '#ffd060'
const HOLOGRAM = '#9af0ff'
const GEMS = ['#7af0c8', '#ffb050', '#ff7ab0', '#9a8aff']
/**
 * The gem is chosen once, when the module loads, and kept with the case, so the stone in
 * displayCases and its halo in decor have the same colour. The index has to stay within 0 to 3,
 * the four entries of GEMS.
 */
const CASES = [
  [8, 60, 34, 52],
  [46, 70, 30, 44],
  [234, 60, 32, 52],
  [272, 70, 34, 44],
].map(([x, y, w, h]) => ({ x, y, w, h, gem: GEMS[floor(4 * hx(x, y, 3))] }))
/**
 * Neighbours in this list are a quarter turn apart, also from the last back to the first, so
 * stepping through it reads as one steady spin.
 */
const SPIN = ['down', 'right', 'up', 'left'] as const

function vault(g: K.Context): void {
  K.kaiskynWall(g)
  rect(g, '#1a1028', 0, 0, 320, 18)
  rect(g, GOLD, 0, 17, 320, 2)
  for (let x = 30; x < 320; x += 80) {
    ell(g, '#2a1a3a', x, 18, 14, 4)
    K.halo(g, x, 22, 30, '#c8a0ff', 0.25)
  }
  K.perspFloor(g, 154, '#2a1a40', '#0e0818', GOLD, 0.22)
  ell(g, '#3a2050', 153, 206, 92, 16)
  ell(g, K.rgba('#c8a0ff', 0.2), 153, 204, 84, 12)
}

function plinth(g: K.Context, x: number, y: number, w: number): void {
  rect(g, PLINTH, x, y, w, 30)
  rect(g, GOLD, x, y, w, 2)
}

function displayCases(g: K.Context): void {
  for (const { x, y, w, h, gem } of CASES) {
    // The gem reaches 10 up and down from a centre 12 above the floor of the case, which leaves 2
    // free below it. decor works out the same centre for its halo.
    const [cx, cy] = [x + w / 2, y + h - 12]
    plinth(g, x - 2, y + h, w + 4)
    rect(g, K.rgba(GLASS, 0.14), x, y, w, h)
    rect(g, K.white(0.3), x + 2, y + 2, 1, h - 4)
    poly(g, gem, [cx, cy - 10, cx + 7, cy, cx, cy + 10, cx - 7, cy])
    K.halo(g, cx, cy, 14, gem, 0.45)
  }
}

function plaque(g: K.Context): void {
  rect(g, '#3a2a14', 130, 30, 30, 26)
  rect(g, '#e0b860', 131, 31, 28, 24)
  rect(g, PLINTH, 134, 34, 22, 18)
  K.centred(g, '83', 145, 44, 'bold 13px Georgia, serif', '#f4dc98')
  // Two rows of leaves mirror each other about x = 145, the middle of the number. They start at
  // 132 and 158 at the bottom and close in to 140 and 150 at the top.
  for (let i = 0; i < 5; i++) for (const x of [132 + 2 * i, 158 - 2 * i]) ell(g, '#c8a050', x, 54 - 4 * i, 2, 1)
}

function stationModel(g: K.Context): void {
  K.ledge(g, PLINTH, GOLD, 160, 56, 34, 4)
  // Under a glass dome.
  ell(g, K.rgba('#c8e8ff', 0.22), 177, 42, 13, 15)
  rect(g, K.rgba('#c8e8ff', 0.22), 164, 42, 26, 14)
  K.kaiskynStation(g, 177, 46, 0.22, 0)
  rect(g, K.white(0.35), 168, 32, 1, 18)
  rect(g, '#5a4a6a', 166, 55, 22, 2)
}

function showcase(g: K.Context): void {
  plinth(g, 96, 118, 30)
  rect(g, K.rgba(GLASS, 0.16), 98, 92, 26, 26)
  rect(g, GOLD, 97, 91, 28, 1)
  rect(g, K.white(0.35), 100, 94, 1, 22)
  poly(g, CURIO, [104, 108, 111, 98, 118, 108, 111, 114])
  poly(g, '#fff0b0', [106, 107, 111, 100, 111, 112])
  K.halo(g, 111, 106, 14, CURIO, 0.5)
}

function hologram(g: K.Context): void {
  rect(g, '#3a2a4a', 198, 172, 22, 8)
  ell(g, '#5a4a6a', 209, 172, 11, 3)
  ell(g, '#7af0ff', 209, 171, 6, 2)
  K.lighter(g, () => poly(g, 'rgba(122,240,255,0.16)', [203, 171, 196, 146, 222, 146, 215, 171]))
  disc(g, K.rgba(HOLOGRAM, 0.55), 209, 150, 4)
  rect(g, K.rgba(HOLOGRAM, 0.55), 205, 154, 8, 12)
  K.halo(g, 209, 158, 5, '#e8ffff', 0.9)
}

K.addScene('kaiskyn', {
  title: 'Хранилище диковин',
  aura: 'puppet',
  frags: [
    ['Кукла', 'Каждой кукле она оставляет один изъян. Эта, например, боится щекотки.'],
    ['Витрина', 'Список изъянов заперт под этим камнем. Считается, что они случайны.'],
    ['Табличка с номером', 'Номеру восемьдесят три не положено икать, краснеть и любить ириски.'],
    ['Макет станции', 'Поэтому она раздала всё это куклам и расселила их по станции.'],
    ['Запасные куклы', 'Та, что любит кружиться, вышла в двух экземплярах. Одной не хватило.'],
    ['Голограмма', 'Если собрать всех в одной комнате, получится девочка. Она не собирает.'],
  ],

  paint(g, X, live) {
    vault(g)
    plaque(g)
    stationModel(g)
    displayCases(g)
    showcase(g)
    ell(g, '#0a0612', 112, 180, 11, 2.5)
    K.sprite(X, 'kaiskyn', 'down', 0, 112, 180)
    K.ledge(g, PLINTH, GOLD, 192, 116, 32, 4)
    // The still dolls are for a picture without motion. life draws its spinning ones on the same
    // two spots, so with live set these would show from behind them.
    if (!live) {
      K.sprite(X, 'kaiskyn', 'down', 0, 202, 116)
      K.sprite(X, 'kaiskyn', 'left', 0, 216, 116)
    }
    hologram(g)
  },

  decor(g, t) {
    for (const { x, y, w, h, gem } of CASES) K.halo(g, x + w / 2, y + h - 12, 10 + 3 * sin(2 * t + x), gem, 0.35)
    K.halo(g, 111, 106, 10 + 3 * sin(3 * t), CURIO, 0.4)
    // The line runs down from 146 to 169, within the height of the light cone, and then starts
    // again at the top. Its opacity swings between 0.02 and 0.22, so it never drops below zero.
    rect(g, K.rgba(HOLOGRAM, 0.12 + 0.1 * sin(11 * t)), 196, 146 + floor((16 * t) % 24), 26, 1)
  },

  life(g, t, X) {
    K.sprite(X, 'kaiskyn', SPIN[floor(6 * t) % 4], 0, 202, 116)
    // The added 2 keeps this doll half a turn away from its twin: at t = 0 one faces down and the
    // other up, at t = 0.5 one faces left and the other right.
    K.sprite(X, 'kaiskyn', SPIN[floor(6 * t + 2) % 4], 0, 216, 116)
    K.lighter(g, () => {
      for (let i = 0; i < 6; i++) {
        // Steps of 1.05 come close to a sixth of a full circle, so the six motes are spread evenly
        // round the hologram.
        const a = 1.5 * t + 1.05 * i
        K.dot(g, HOLOGRAM, 0.8, 209 + 10 * cos(a), 158 + 3 * sin(a))
      }
      K.glow(g, 209, 158, 6 + 2 * sin(4 * t), '#e8ffff', 0.8)
    })
  },
})
