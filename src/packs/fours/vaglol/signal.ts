// Vaglol on television: an ace who loses her licence as soon as she lands, and therefore doesn't.

import { bgLayer } from '../../../cine/kit/pictures.ts'
import { kite } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

/**
 * Registers three short television clips for her and paints them: a flypast, a run past red lights
 * and an evening with kites. Each clip is a function of its own time `t`, with positions worked
 * out afresh from it on every frame and nothing kept in between. Movements are fitted to the
 * clip's `len`, so the two have to change together.
 */
const { caption, eOut, ell, lerp, lighter, path, person, rect, rgba, seg, vgrad } = Kit
const { sin, abs, floor } = Math

// The painters are used here above their definitions, which works because function declarations
// are hoisted. Turned into `const` arrows they would throw when the module loads.
Kit.SHOWS.vaglol = [
  {
    key: 'airshow',
    ch: '26',
    len: 2.8,
    light: '#a0c8ff',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: airshow,
  },
  { key: 'ace', ch: 'AV', len: 3, light: '#ffc890', fx: { noise: 0.1, chroma: 1, wobble: 0.9, track: true }, paint: ace },
  { key: 'kites', ch: '', len: 3.6, light: '#ffd8a0', fx: { noise: 0.02, wobble: 0.15 }, paint: kites },
]

/** The commission watches. */
function airshow(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, Kit.LH, [
    [0, '#4a6aa8'],
    [0.7, '#a8c4e8'],
    [1, '#e8d8b0'],
  ])
  for (let i = 0; i < 5; i++) {
    // The five fly in a wedge with the middle one highest: y is 68, 54, 40, 54, 68. The remainder
    // brings a skiff back in from the left, but the leading one gets there only after 3.3 seconds,
    // later than the clip's 2.8.
    const [x, y] = [((90 * t + 30 * i) % 420) - 50, 40 + 14 * abs(i - 2)]
    Kit.skiff(g, x, y, 1.3)
    lighter(g, () => path(g, rgba('#ffffff', 0.6), 2, [x - 60, y + 2, x - 16, y + 2]))
  }
  person(S, hero, 80, 210, 1.2)
  rect(g, '#0c1e5a', 0, 212, Kit.LW, 28)
  rect(g, '#e8c040', 0, 212, 8, 28)
  caption(g, 'КОМИССИЯ ПО ПОЛЁТАМ', 14, 216, { size: 17 })
}

/** Six red lights, and she has seen none of them. */
function ace({ g, t }: Kit.CineStage): void {
  Kit.handheld(g, 3 * sin(2.4 * t), 2 * sin(1.5 * t), () => {
    bgLayer(g, 'channel vaglol course', (own) => Kit.wash(own, '#4a3a24', '#2a1e14'))
    for (let i = 0; i < 6; i++) {
      const x = 30 + 50 * i
      rect(g, '#1a1a1e', x, 60, 14, 34)
      // Each lamp flips four times a second, and adding `i` keeps neighbours opposite. At t = 0
      // the second, fourth and sixth are lit.
      ell(g, floor(4 * t + i) % 2 ? '#ff3a2a' : '#5a1a14', x + 7, 70, 4, 4)
      ell(g, '#26302a', x + 7, 84, 4, 4)
    }
    // Crosses from beyond the left edge to x = 360 in exactly the clip's 3 seconds; at 1.5 it is
    // at 160.
    const x = lerp(-40, 360, t / 3)
    lighter(g, () => path(g, rgba('#ffd890', 0.6), 3, [x - 80, 122, x - 24, 122]))
    Kit.skiff(g, x, 120, 1.8, '#c84a2a')
  })
  // Captions are drawn outside the `handheld` callback, so they stay still while the scene shakes.
  caption(g, 'АС ОГНЕННАЯ ЛИСИЦА', 12, 10, { size: 17, col: '#ffe0b0' })
  caption(g, '6 РАЗ НА КРАСНЫЙ', 12, 32, { size: 14, col: '#ffb090' })
  Kit.playing(g)
}

const KITES = ['#d84a3a', '#e8b040', '#f2ece0']

/** What she flies when she may not fly. */
function kites(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, Kit.LH, [
    [0, '#3a2a5a'],
    [0.6, '#c87a6a'],
    [1, '#e8b080'],
  ])
  rect(g, '#5a3a24', 0, 196, Kit.LW, 44)
  rect(g, '#7a5a3a', 0, 196, Kit.LW, 3)
  person(S, hero, 110, 214, 1.15)
  for (const [i, col] of KITES.entries()) {
    // The kites start at 0.2, 0.9 and 1.6 but all finish at 3.4, so the later ones climb faster.
    // Until its start a kite has k = 0 and is not drawn.
    const k = seg(t, 0.2 + 0.7 * i, 3.4)
    if (k > 0) kite(g, 140 + 50 * i + 6 * sin(t + i), lerp(170, 30 + 10 * i, eOut(k)), 1, col, t, i)
  }
}
