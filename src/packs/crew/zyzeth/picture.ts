// Zyzeth's picture: a memorial in the snow, by night.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin } = Math

const SNOW = '#eef4fc'
const BARK = '#1a1418'
const CARVED = '#2a303c'
const LAMPLIGHT = '#ffb860'
const BLOSSOM = '#f6c8d4'
/**
 * Ends of each branch as x, y, x, y. The first three leave the trunk; the last goes on from the
 * tip of the second, at 44, 66.
 */
const BRANCHES = [
  [29, 96, 12, 78],
  [29, 86, 44, 66],
  [30, 76, 20, 58],
  [44, 66, 50, 58],
]

/**
 * Sky and hills reach down to 150, and the snow starts at 146, so the overlap leaves no gap
 * between them.
 */
function night(g: K.Context): void {
  K.vgrad(g, 0, 150, [
    [0, '#04081a'],
    [0.7, '#14244a'],
    [1, '#2a4068'],
  ])
  K.starDust(g, { n: 50, col: '#e8f0ff', h: 90, light: [0.3, 0.9], keys: [4, 5, 6, 61] })
  K.halo(g, 252, 36, 34, '#c8dcff', 0.45)
  disc(g, '#eef4ff', 252, 36, 13)
  ell(g, '#c8d4ec', 256, 32, 3, 2.4)
  disc(g, '#c8d4ec', 248, 41, 2)
  K.hills(g, '#1a2440', 150, [0, 118, 40, 96, 90, 110, 140, 90, 190, 104, 250, 86, 320, 102])
}

function gateAndTree(g: K.Context): void {
  for (const x of [52, 76]) rect(g, '#8a1a22', x, 84, 3, 26)
  rect(g, '#a8242c', 48, 82, 34, 3)
  rect(g, '#1a1a22', 46, 80, 38, 2)
  rect(g, '#a8242c', 50, 89, 30, 2)
  // The foot of the trunk at 150 lies below the snow's upper edge, so snow() must come later to
  // bury it.
  line(g, BARK, 2, 26, 150, 30, 70)
  for (const [x0, y0, x1, y1] of BRANCHES) line(g, BARK, 1, x0, y0, x1, y1)
}

function snow(g: K.Context): void {
  K.fade(g, 146, 240, '#d8e4f2', '#9cb0c8')
  // The drifts stand about 40 apart, which spreads eight of them over the width from 20 to 300.
  for (let i = 0; i < 8; i++) ell(g, K.white(0.5), 20 + 40 * i + 10 * hx(i, 2, 62), 160 + 50 * hx(i, 3, 62), 14, 2)
}

function memorial(g: K.Context): void {
  rect(g, '#3a4250', 170, 96, 44, 62)
  rect(g, '#4a5262', 172, 98, 40, 58)
  poly(g, '#3a4250', [166, 96, 192, 84, 218, 96])
  rect(g, '#5a6272', 172, 98, 40, 2)
  for (let j = 0; j < 4; j++) rect(g, CARVED, 186, 108 + 10 * j, 12, 2)
  rect(g, CARVED, 160, 156, 64, 8)
  // Snow covers the top of the base and the foot of the stone. The flowers come after it, because
  // their stems end at 156, inside this strip, and would otherwise be cut short.
  rect(g, SNOW, 160, 154, 64, 3)
  for (const [i, bloom] of ['#f2f0f4', BLOSSOM, '#f2f0f4', '#e8a8b8'].entries()) {
    rect(g, '#3a6a3a', 180 + 6 * i, 146, 1, 10)
    ell(g, bloom, 180 + 6 * i, 145, 3, 2.4)
  }
}

function lantern(g: K.Context): void {
  rect(g, '#2a2a30', 116, 140, 10, 18)
  rect(g, '#3a3a44', 114, 138, 14, 3)
  rect(g, '#ffd080', 118, 144, 6, 6)
  // The centre 121, 147 is the middle of the 6 by 6 pane above. decor() flickers around the same
  // point, so move both together.
  K.halo(g, 121, 147, 22, LAMPLIGHT, 0.5)
}

/**
 * The tip sets how far the crystal reaches on one side; life() varies it to make the crystals
 * pulse.
 */
function crystal(g: K.Context, x: number, y: number, light: number, tip = 7): void {
  K.halo(g, x, y, 10, '#5ab8ff', light)
  K.lozenge(g, '#a8e0ff', x, y, 3, tip, 3)
}

K.addScene('zyzeth', {
  title: 'Памятник в снегу',
  aura: 'ice',
  frags: [
    ['Полынья', 'В двенадцать лет она ушла под лёд. Вытащил старый сторож катка.'],
    ['Вдох, стоп, выдох', 'Он заново учил её дышать. В этом «стоп» она теперь и работает.'],
    ['Тысяча снежинок', 'Задавал рубить снежинки. А после у него всегда оказывался лишний ужин.'],
    ['Морозный излом', 'Первую каверну она закрыла одним ударом. Он держал её изнутри.'],
    ['Две чашки', 'Раз в год она ужинает у камня. В этот день «следующей» не бывает.'],
    ['Меч сторожа', 'Меч он отдал ей у самого входа, сказал: «Подержи». Она держит.'],
  ],

  // Painted from back to front, so the order of the calls decides what covers what.
  paint(g, _X, live) {
    night(g)
    gateAndTree(g)
    snow(g)
    memorial(g)
    lantern(g)
    // Only a still picture gets fixed crystals. A live one has the three drifting ones from
    // life(), and painting both would show six.
    if (!live)
      for (const [x, y] of [
        [88, 70],
        [236, 66],
        [140, 54],
      ])
        crystal(g, x, y, 0.6)
    ell(g, '#c8d4e4', 192, 200, 40, 4)
  },

  decor(g, t) {
    K.snowfall(g, t, 46, 3, { speed: 16, wind: -6 })
    // Two waves of unlike speed keep the flicker from looking regular. The radius stays between 11
    // and 21.
    K.halo(g, 121, 147, 16 + 3 * sin(6 * t) + 2 * sin(11.3 * t), LAMPLIGHT, 0.35)
  },

  life(g, t) {
    for (let i = 0; i < 3; i++) {
      // The crystals sway around x = 90, 164 and 238, up to 16 to each side. The shift by i keeps
      // them from moving in step.
      const [x, y] = [90 + 74 * i + 16 * sin(0.7 * t + 2 * i), 66 - 4 * i + 8 * sin(1.3 * t + i)]
      crystal(g, x, y, 0.5 + 0.2 * sin(4 * t + i), 7 + 1.5 * sin(6 * t + i))
    }
    // Petals leave from about the height of the flower heads. As p goes from 0 to 1 they rise from
    // 144 to 54, sway up to 40 to a side and fade out.
    K.procession(t, 5, 0.15, (p, i) =>
      ell(g, K.rgba(i % 2 ? BLOSSOM : '#ffffff', 1 - p), 186 + 40 * p * sin(t + 1.7 * i), 144 - 90 * p, 1.6, 1),
    )
  },
})
