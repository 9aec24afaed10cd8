// Greglair on television: she is asleep, and leading.

import { bgLayer } from '../../../cine/kit/pictures.ts'
import { tile } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, person, rect, seg } = Kit
const { sin, floor, min } = Math

// The painters are function declarations, so they can be named above their bodies. The const lists
// they read are set further down and must exist before the first frame is painted.
Kit.SHOWS.greglair = [
  {
    key: 'tournament',
    ch: '60',
    len: 2.8,
    light: '#80ffb0',
    fx: { noise: 0.06, ghost: 0.16, chroma: 1, wobble: 0.4 },
    paint: tournament,
  },
  { key: 'rules', ch: 'AV', len: 3, light: '#ffe8a0', fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true }, paint: rules },
  { key: 'nap', ch: '', len: 3.6, light: '#ffd8a0', fx: { noise: 0.02, wobble: 0.15 }, paint: nap },
]

/** Sixty points, and nobody has seen her hurry. */
function tournament(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#06140c', '#14301e')
  rect(g, '#2a6a3a', 120, 140, 190, 60)
  rect(g, '#1a4a28', 120, 140, 190, 4)
  for (let i = 0; i < 6; i++) tile(g, 140 + 28 * i, 168, 1.6, i, 0)
  person(S, hero, 70, 210, 1.2)
  rect(g, '#0a1a10', 150, 20, 150, 60)
  caption(g, 'СЧЁТ', 225, 24, { size: 14, align: 'center', col: '#9affc0', shadow: false })
  // The score climbs between t 0.4 and 2. Rounding down means 60 appears only when the ramp is
  // complete: progress 0.5 shows 30, and 0.99 still shows 59.
  caption(g, String(min(60, floor(60 * seg(t, 0.4, 2)))), 225, 42, { size: 26, align: 'center', shadow: false })
  rect(g, '#0c1e5a', 0, 212, Kit.LW, 28)
  caption(g, 'КУВАРН: ТУРНИР', 10, 215)
}

/**
 * These strings are also the keys of the English dictionary, so a change here needs the same
 * change there.
 */
const RULES = ['НОЛЬ ИНИЦИАТИВЫ', 'НОЛЬ ОТКАЗОВ', 'НОЛЬ ОТВЕТСТВ.']

/** Three noughts make a career. */
function rules(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // The two sways run at different rates, so the picture drifts instead of sliding along one line.
  // What is drawn after this callback stays out of the sway.
  Kit.handheld(g, 2 * sin(2.2 * t), 2 * sin(1.8 * t), () => {
    // Only the fixed wash goes into the keyed layer, and it is drawn on the context handed in, not
    // on g. Anything that depends on t belongs outside it.
    bgLayer(g, 'channel greglair class', (own) => Kit.wash(own, '#1a2a1e', '#2a3a28'))
    rect(g, '#1a3a24', 10, 20, 200, 120)
    rect(g, '#3a5a3a', 10, 20, 200, 4)
    for (const [i, rule] of RULES.entries()) {
      // Each rule starts 0.6 after the one before and takes 0.2 to appear, so the third fades in
      // from 1.5 to 1.7.
      caption(g, rule, 18, 34 + 32 * i, { size: 17, col: '#f2f2e0', a: seg(t, 0.3 + 0.6 * i, 0.5 + 0.6 * i), shadow: false })
    }
    person(S, hero, 260, 206, 1.15, { flip: true })
  })
  caption(g, 'РАБОТА В УДОВОЛЬСТВИЕ', 12, 194, { size: 16, col: '#bfffd0' })
  Kit.playing(g)
}

/**
 * The shelves pick from this list with a fixed % 4, so a fifth colour would not show until that
 * number changes too.
 */
const SPINES = ['#7a3a2a', '#2a4a6a', '#5a5a3a', '#3a6a4a']
const PILE = ['#3a6a4a', '#8a3a2a', '#3a6a4a', '#c8a050']

/** The archive is open, and hard at work. */
function nap(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#1e1810', '#14100a')
  for (let row = 0; row < 3; row++) {
    // Adding the row shifts the colours by one book per shelf, so the same colour does not stand
    // in a straight column.
    for (let i = 0; i < 14; i++) rect(g, SPINES[(row + i) % 4], 4 + 14 * i, 20 + 36 * row, 12, 30)
  }
  rect(g, '#5a3a24', 0, 168, Kit.LW, 72)
  rect(g, '#6a4a30', 0, 166, Kit.LW, 4)
  person(S, hero, 150, 214, 1.15)
  // Books are 8 thick and 9 apart, piled upwards from y 160 to 133, and lean left and right by
  // turns.
  for (const [i, col] of PILE.entries()) Kit.book(g, 200, 160 - 9 * i, 44, 8, col, i % 2 ? 0.03 : -0.03)
  tile(g, 96, 172, 1.4, 2, 0.2)
  for (let j = 0; j < 2; j++) {
    // The two letters are half a cycle apart. Opacity is 1 - p, so each has faded out when p wraps
    // from 1 to 0 and the jump back down is not seen. At p 0.5 the letter is at 167, 88 with size
    // 14.
    const p = (0.5 * t + j / 2) % 1
    caption(g, 'z', 170 - 6 * p, 100 - 24 * p, { size: 10 + 8 * p, col: '#f2f2f6', a: 1 - p, shadow: false })
  }
}
