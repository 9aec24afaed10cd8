// What stands in the streets and squares of the snow planet.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import { SCENES } from './scenes.ts'
import { count } from './variants.ts'

const { PI, cos, max, round, sin } = Math

const GOLD = '#c8a050'
const SNOW = '#eef4fb'

/** The hair of those whom the city hunts. */
const HAIR: Readonly<Record<string, string | undefined>> = {
  grobrax: '#c8c8d0',
  veklaith: '#1a1a2a',
  veklaith2: '#1a1a2a',
  dashas: '#f0b8d8',
  dashas2: '#f0b8d8',
  queblik: '#2a4aa8',
  queblik2: '#2a4aa8',
}

/** A scalloped awning in stripes. */
function awning(P: TilePen, x: number, y: number, w: number, h: number, colours: readonly string[]): void {
  for (let i = 0; i < w; i += 4) {
    // Steps of 4 keep i / 4 whole, so the index alternates 0, 1, 0 and `colours` needs two
    // entries. A width of 32 gives eight stripes; a width that is no multiple of 4 would let the
    // last one stick out on the right.
    const colour = colours[(i / 4) % 2]
    P(x + i, y, 4, h, colour)
    P(x + i + 1, y + h, 2, 1, colour)
  }
  P(x, y, w, 1, 'rgba(255,255,255,0.35)')
  P(x, y + h - 1, w, 1, 'rgba(0,0,0,0.2)')
}

/** As many tiles long as its placement says. */
const long = (usual: number, up: number, draw: (P: TilePen, w: number) => void): DecorDef => ({
  w: usual,
  h: 1,
  // Size and picture take their length from the same count with the same fallback. If the two
  // parted, the drawing would no longer fill its tiles: a count of 3 means 48 pixels.
  size: (v) => [count(v, usual), 1],
  up,
  draw: (P, v) => draw(P, 16 * count(v, usual)),
})

export const STREETS: Readonly<Record<string, DecorDef>> = {
  wanted: {
    w: 1,
    h: 1,
    up: 24,
    // The variant is a key into HAIR, and an ending "2" also turns the coat from blue to violet. A
    // key without an entry, or no variant, gets grey hair.
    draw(P, v) {
      const id = String(v ?? '')
      const later = id.endsWith('2')
      P.shadow(8, 37, 6, 2)
      P(7, 20, 2, 17, '#5a3a2a')
      P(7, 20, 1, 17, '#7c5640')
      P(1, 2, 14, 20, '#5a3a2a')
      P(2, 3, 12, 18, '#e8dcc0')
      P(2, 3, 12, 3, '#a8302a')
      for (const x of [4, 7, 10]) P(x, 4, 2, 1, '#f4d8b8')
      P(5, 12, 6, 4, later ? '#7a5aa8' : '#4a6a9a')
      P(6, 8, 4, 4, '#f0d0b8')
      P(5, 7, 6, 2, HAIR[id] ?? '#888')
      P(5, 8, 1, 3, HAIR[id] ?? '#888')
      P(4, 17, 8, 1, '#8a7a64')
      P(5, 19, 6, 1, '#a8302a')
      P(0, 1, 16, 1, SNOW)
    },
  },
  kiosk: {
    w: 2,
    h: 1,
    up: 25,
    draw(P, v) {
      P.shadow(16, 38, 15, 2)
      P(2, 10, 28, 28, '#5a4a3a')
      P(2, 10, 2, 28, '#7a6650')
      P(28, 10, 2, 28, '#3e3226')
      P(4, 14, 24, 11, '#2a1e1a')
      P(4, 14, 24, 2, '#ffcf80')
      // Odd papers start one row higher and are one row taller, so their tops are uneven while the
      // bottoms meet at row 25, where the counter begins.
      for (const [i, colour] of ['#f0e0c0', '#c84a3a', '#4a7ac8', '#ffd040', '#f0e0c0', '#c84a3a'].entries()) {
        P(5 + 4 * i, 20 - (i % 2), 3, 5 + (i % 2), colour)
      }
      P(1, 25, 30, 2, '#8a7258')
      P(6, 29, 20, 6, '#4a3c2e')
      awning(P, 0, 5, 32, 7, v === 'news' || v === 'drynews' ? ['#2a5aa8', '#4a7ac8'] : ['#7a3a2a', '#a85a3a'])
      // What follows is snow, so the dry kinds leave here. Awning colour and snow are chosen
      // apart, which is why 'drynews' appears in both tests.
      if (v === 'dry' || v === 'drynews') return
      P(1, 2, 30, 3, SNOW)
      P(3, 1, 24, 1, '#ffffff')
    },
    // Lights count y from the top of the ground tile, the drawing from the top of the whole
    // picture: -6 with `up` 25 is row 19, inside the lit opening.
    lights: () => [[16, -6, 26, '#ffcf80', 0.2]],
  },
  wishfountain: {
    w: 2,
    h: 2,
    up: 10,
    draw(P, v) {
      const ice = v === 'ice'
      P.shadow(16, 38, 15, 3)
      P.oval(16, 32, 15, 7, '#5e5866')
      P.oval(16, 29, 15, 7, '#8a8490')
      P.oval(16, 28, 14, 6, '#b4aebc')
      P.oval(16, 29, 12, 5, ice ? '#9cc4e0' : '#34628e')
      P.oval(16, 30, 12, 4, ice ? '#c8e4f4' : '#4a7aa8')
      for (const [x, y] of [
        [9, 30],
        [20, 32],
        [13, 32],
      ])
        P(x, y, 2, 1, GOLD)
      P(15, 16, 3, 12, '#8a8490')
      P(15, 16, 1, 12, '#b4aebc')
      P(12, 15, 9, 2, '#b4aebc')
      if (ice) {
        // Wishes lie on it, each with its coin.
        for (const [x, y] of [
          [7, 29],
          [20, 30],
          [12, 31],
        ])
          P(x, y, 3, 2, '#ffffff')
        // The term (3 * i) % 4 runs 0, 3, 2, 1, 0, so the five icicles are 3, 6, 5, 4 and 3 rows
        // long without a table.
        for (const [i, x] of [12, 14, 16, 18, 20].entries()) P(x, 17, 1, 3 + ((3 * i) % 4), '#e8f8ff')
        P(11, 13, 11, 2, '#f4faff')
        // The rest is the running jet, which a frozen fountain must not get.
        return
      }
      P(16, 4, 1, 12, '#e8f8ff')
      for (const side of [-1, 1]) {
        P.arc(16 + 4 * side, 12, 4, 8, side > 0 ? 1 * PI : 1.5 * PI, side > 0 ? 1.95 * PI : 2 * PI, '#a8d8ff')
        P.line(16 + side, 6, 16 + 6 * side, 14, '#a8d8ff')
        P.line(16 + 6 * side, 14, 16 + 8 * side, 26, '#7ab4dc')
      }
      P.oval(16, 28, 4, 1, '#a8d8ff')
    },
  },
  snowstall: {
    w: 2,
    h: 1,
    up: 22,
    draw(P, v) {
      P.shadow(16, 35, 15, 2)
      for (const x of [2, 28]) P(x, 8, 2, 27, '#4a3428')
      P(2, 22, 28, 13, '#5e4434')
      P(2, 22, 28, 2, '#8a6a50')
      for (const x of [9, 16, 23]) P(x, 25, 1, 9, '#43301f')
      P(5, 16, 8, 6, '#7a5a3a')
      P(5, 16, 8, 1, '#a8845a')
      P(17, 19, 10, 3, '#a8a090')
      for (const [i, colour] of ['#c84a3a', '#e8a040', '#c84a3a'].entries()) P(18 + 3 * i, 18, 2, 2, colour)
      awning(P, 0, 7, 32, 6, ['#7a3a34', '#4a6a6a'])
      if (v === 'dry') return
      // The snow hides the top row of the awning at row 7, so it has to come after it.
      P(0, 3, 32, 5, '#c4cede')
      P(2, 2, 27, 2, '#e6edf6')
      P(3, 8, 6, 1, '#c4cede')
      P(18, 8, 9, 1, '#c4cede')
    },
  },
  cog: {
    w: 2,
    h: 1,
    up: 27,
    draw(P) {
      P.shadow(16, 40, 14, 2)
      P(14, 26, 4, 14, '#4a3a24')
      P(14, 26, 1, 14, '#7a6038')
      for (let i = 0; i < 12; i++) {
        // Twelve teeth stand 30 degrees apart round (16, 15). The first starts at x 28 and the one
        // opposite at 0, so with 4 pixels each they fill the 32 pixels exactly; a larger radius
        // would leave the tile.
        P(round(16 + 14 * cos((PI * i) / 6)) - 2, round(15 + 14 * sin((PI * i) / 6)) - 1, 4, 4, '#5a4a2e')
      }
      // The discs come after the teeth and cover their roots, so that just the ends show round the
      // rim.
      P.oval(16, 16, 12, 12, '#463a22')
      P.oval(16, 15, 12, 12, '#6a5a3a')
      P.ring(16, 15, 11, 11, '#8a7448')
      P.oval(16, 15, 8, 8, '#4e4128')
      for (let i = 0; i < 6; i++)
        P.line(16, 15, round(16 + 9 * cos((PI * i) / 3)), round(15 + 9 * sin((PI * i) / 3)), '#8a7448', 2)
      P.oval(16, 15, 3, 3, '#8a7448')
      P(15, 14, 2, 2, '#2a2214')
    },
  },
  railing: long(2, 4, (P, w) => {
    for (let x = 4; x < w - 2; x += 4) P(x, 5, 1, 13, '#1a1e2c')
    P(0, 5, w, 2, '#1a1e2c')
    P(0, 15, w, 1, '#1a1e2c')
    // The end posts go over the bars, which lets the loop above ignore where its last bar falls.
    // The snow afterwards spans the gap between them, from 3 to w - 3.
    for (const x of [0, w - 3]) {
      P(x, 3, 3, 16, '#2a3044')
      P(x, 3, 1, 16, '#4a526c')
      P(x, 1, 3, 2, '#c8d2e2')
    }
    P(3, 4, w - 6, 1, '#c8d2e2')
  }),
  gantry: long(3, 32, (P, w) => {
    for (const x of [1, w - 4]) {
      P(x, 6, 3, 41, '#2a2c34')
      P(x, 6, 1, 41, '#5a5e6a')
      P(x - 1, 45, 5, 3, '#2a2c34')
    }
    P(0, 3, w, 5, '#5a4a40')
    P(0, 3, w, 1, '#8a7464')
    P(0, 2, w, 1, SNOW)
    // The cable is set pixel by pixel along half a sine wave: on row 10 at the left end, on row 14
    // in the middle. Icicles hang at x 4, 13, 22 and so on, starting one row under the cable, with
    // lengths that repeat 2, 3, 4.
    for (let x = 0; x < w; x++) {
      const y = 10 + round(4 * sin((PI * x) / w))
      P(x, y, 1, 1, '#1a1c22')
      if (x % 9 === 4) P(x, y + 1, 1, 2 + (((x / 9) | 0) % 3), '#dff2ff')
    }
  }),
  jamb: {
    w: 1,
    h: 1,
    up: 10,
    draw(P, v) {
      // The first letter picks the side: 'L' puts the post at the right edge of its tile, anything
      // else at the left. A 'p' in second place adds a poster.
      const variant = String(v ?? 'L')
      const x = variant[0] === 'L' ? 10 : 0
      P(x, 0, 6, 26, '#4a3020')
      P(x, 0, 1, 26, '#7a5434')
      P(x + 5, 0, 1, 26, '#2c1a10')
      P(x, 0, 6, 2, '#7a5434')
      if (variant[1] !== 'p') return
      // The length of the variant chooses the picture, so further letters change it: 'Lp' gives
      // (14 + 10) % 6 = 0, the snow scene, and 'Rp' gives 14 % 6 = 2, the club. The order of the
      // entries in SCENES therefore matters here.
      const [back, , ground] = Object.values(SCENES)[(7 * variant.length + x) % 6]
      P(x, 6, 6, 9, GOLD)
      P(x + 1, 7, 4, 7, back)
      P(x + 1, 11, 4, 3, ground)
    },
  },
  swing: {
    w: 2,
    h: 1,
    up: 26,
    draw(P, v) {
      P.shadow(16, 39, 14, 2)
      for (const x of [4, 27]) {
        P.line(x, 5, x - 3, 38, '#4a4e58', 2)
        P.line(x, 5, x + 3, 38, '#6a707c', 2)
      }
      P(3, 4, 26, 2, '#4a4e58')
      for (const x of [11, 20]) P(x, 6, 1, 23, '#a89a80')
      P(10, 29, 12, 3, '#8a5a3a')
      if (v === 'dry') return
      P(3, 3, 26, 1, SNOW)
      P(10, 28, 12, 1, SNOW)
    },
  },
  slide: {
    w: 2,
    h: 1,
    up: 22,
    draw(P, v) {
      P.shadow(16, 35, 15, 2)
      for (const x of [2, 8]) P(x, 4, 2, 31, '#5a5e6a')
      for (let y = 10; y < 34; y += 5) P(3, y, 6, 1, '#8a909c')
      P(1, 9, 11, 2, '#5a5e6a')
      // The same slope is drawn three times: blue lowest as the underside, red over it, and a thin
      // light edge last.
      P.line(10, 12, 27, 33, '#2a5aa8', 4)
      P.line(10, 9, 27, 30, '#b83a32', 3)
      P(26, 31, 6, 3, '#b83a32')
      P.line(11, 8, 27, 28, '#e87a62')
      if (v === 'dry') return
      P(2, 3, 8, 1, SNOW)
      P(12, 10, 3, 2, SNOW)
      P(27, 30, 5, 1, SNOW)
    },
  },
  hatch: {
    w: 2,
    h: 1,
    up: 12,
    draw(P) {
      P.oval(16, 15, 15, 12, '#2a2c34')
      P.oval(16, 14, 14, 11, '#5a5e6a')
      P.oval(16, 14, 11, 8, '#3e424e')
      P.ring(16, 14, 11, 8, '#8a909c')
      for (let i = 0; i < 8; i++) {
        // Eight bolts sit on an ellipse between the inner ring and the rim. The turn of 0.4
        // radians keeps them off the axes; the first lands at (27, 18).
        P(round(16 + 12 * cos((PI * i) / 4 + 0.4)), round(14 + 9 * sin((PI * i) / 4 + 0.4)), 2, 2, '#8a909c')
      }
      P.oval(16, 14, 4, 3, '#8a6a1a')
      P.oval(16, 13, 4, 3, '#e8c040')
      P(14, 12, 2, 1, '#fff0a0')
      P(8, 14, 5, 1, '#8a909c')
      P(20, 14, 5, 1, '#8a909c')
    },
  },
  torch: {
    w: 1,
    h: 1,
    up: 46,
    draw(P) {
      P.oval(8, 58, 7, 3, '#f4c060')
      // P.tri takes a flat list of corners and is given four here. The glow comes before the pole,
      // or it would tint the wood.
      P.tri([5, 10, 11, 10, 15, 58, 1, 58], 'rgba(255,200,90,0.55)')
      P(7, 12, 2, 46, '#3a2410')
      P(7, 12, 1, 46, '#6a4a28')
      P(5, 11, 6, 3, '#3a2410')
      P.tri([4, 11, 6, 4, 8, 0, 10, 5, 12, 11], '#ff9a3a')
      P.tri([5, 11, 8, 3, 11, 11], '#ffd070')
      P(7, 7, 2, 4, '#fff4c8')
    },
    lights: () => [[8, -34, 40, '#ffb050', 0.4, true]],
  },
  cagelamp: {
    w: 2,
    h: 1,
    up: 38,
    draw(P) {
      P.shadow(16, 50, 15, 3)
      for (const x of [3, 26]) {
        P(x, 26, 3, 24, '#2a2e3a')
        P(x, 26, 1, 24, '#5a6274')
      }
      P(10, 36, 13, 14, '#3a4050')
      P(10, 36, 13, 1, '#6a7286')
      P(7, 46, 19, 4, '#2a2e3a')
      P.oval(16, 20, 14, 15, '#2a2e3a')
      P.oval(16, 20, 12, 13, '#4a5266')
      P.oval(16, 20, 7, 8, '#c8821a')
      P.oval(16, 20, 5, 6, '#ffd040')
      P.oval(16, 19, 2, 3, '#fff4c0')
      // Each bar is a chord of a circle of radius 13: bars stand 5 apart, and 13 / 5 is the 2.6.
      // The middle bar runs from row 7 for 26 rows, its neighbours from row 8 for 24. The max
      // guards the root against a negative number, which a bar at i = 3 would give.
      for (let i = -2; i <= 2; i++)
        P(
          16 + 5 * i,
          20 - round(13 * Math.sqrt(max(0, 1 - (i / 2.6) ** 2))),
          1,
          round(26 * Math.sqrt(max(0, 1 - (i / 2.6) ** 2))),
          '#1e222c',
        )
      P(12, 3, 9, 3, '#3a4050')
    },
    lights: () => [[16, -18, 40, '#ffd040', 0.4, true]],
  },
  /** A sign of light tubes on a pole of its own, in the colour that its placement names. */
  neonpole: {
    w: 1,
    h: 1,
    up: 40,
    draw(P, v) {
      // Anything but 'blue' or 'green' is pink. The colour of the light below repeats this choice,
      // so a new colour has to be added in both places.
      const [main, lit] = v === 'blue' ? ['#4ac8ff', '#d0f4ff'] : v === 'green' ? ['#6af0a0', '#dcffe8'] : ['#ff5aa8', '#ffc8e4']
      P.shadow(8, 53, 5, 1)
      P(7, 30, 2, 24, '#2a2838')
      P(7, 30, 1, 24, '#545070')
      P(1, 2, 14, 32, '#14121e')
      P(1, 2, 14, 1, '#3a3650')
      for (const [x, y, w, h] of [
        [2, 4, 12, 1],
        [2, 31, 12, 1],
        [2, 4, 1, 28],
        [13, 4, 1, 28],
      ])
        P(x, y, w, h, main)
      // Three signs stand 8 rows apart; the middle one has its upright on the right, the others on
      // the left.
      for (let i = 0; i < 3; i++) {
        const y = 7 + 8 * i
        P(5, y, 6, 1, lit)
        P(i % 2 ? 10 : 5, y, 1, 5, main)
        P(5, y + 3, 6, 1, main)
        P(7, y + 5, 2, 1, lit)
      }
      P(1, 1, 14, 1, SNOW)
    },
    lights: (v) => [[8, -22, 44, v === 'blue' ? '#4ac8ff' : v === 'green' ? '#6af0a0' : '#ff5aa8', 0.42, true]],
  },
  /** On a flat roof. */
  chimney: {
    w: 1,
    h: 1,
    up: 16,
    draw(P, v) {
      P.shadow(8, 29, 7, 1)
      P(2, 6, 12, 24, '#6a4a48')
      P(2, 6, 2, 24, '#8a6660')
      P(11, 6, 3, 24, '#4a3234')
      for (let y = 10; y < 29; y += 4) P(2, y, 12, 1, '#523a3a')
      P(0, 3, 16, 4, '#3a2e34')
      // The cap of snow is wider than the shaft because it lies on the slab, not on the bricks.
      if (v === 'dry') return
      P(0, 1, 16, 3, '#c4cede')
      P(1, 0, 11, 1, '#f0f4fa')
    },
  },
}
