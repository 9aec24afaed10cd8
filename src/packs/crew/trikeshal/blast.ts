// Trikeshal can shield anybody from anything. Flowers are harder.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// In each beat the number before the colon is its length, and the pairs after it are times and
// sounds. The painters below repeat these times by hand: in garden the water runs from 0.15 to
// 0.6, between splash and cancel, and in bloom the petals fly off at 0.65 with the glint. Move a
// sound and its picture together.
Kit.CUTS.trikeshal = {
  rim: '#a8e0ff',
  brief: 'garden',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 shield',
    shield: '1.1: 0.08 shield, 0.35 hit, 0.55 hit, 0.6 text',
    garden: '1: 0.15 splash, 0.6 cancel',
    bloom: '1.1: 0.05 splash, 0.3 buff, 0.65 glint',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, lerp, poly, rect, rgba, seg } = Kit
const { cos, PI, round, sin } = Math
const FROST = '#a8e0ff'
const WATER = '#8ad0ff'

Kit.PAINTERS.trikeshal = {
  card: Kit.advCard({
    name: 'Трикешал Тиже',
    cls: 'крестоносец',
    stats: [
      ['Сила', 0.7],
      ['Ловкость', 0.36],
      ['Магия', 0.3],
      ['Интеллект', 0.5],
    ],
    big: ['Защита', '#3a90d8', '#e0f4ff'],
    stamp: 'ЧЕСТЬ',
    fx: (g, wow, _, { T }) => Kit.hexShield(g, 286, 196, 34, 0.8 * wow, T, FROST),
  }),

  shield(S, hero) {
    const { g, t, T } = S
    Kit.cabbageField(g, T)
    Kit.actor(S, 'rageplo', 56, 230, 0.72, { v: { blush: true, mouth: t > 0.5 ? 'open' : undefined } })
    Kit.actor(S, hero, 140, 230, 0.9)
    Kit.hexShield(g, 180, 160, 70, 0.9 * eOut(seg(t, 0.05, 0.25)), T, FROST)
    volley(g, T)
    Kit.bubble(g, 92, 60, 'Это были мои удары!', seg(t, 0.55, 0.67), true)
  },

  garden(S, hero) {
    const { g, t, T } = S
    const pour = seg(t, 0.15, 0.6)
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#3a4a5a'],
      [1, '#1a2230'],
    ])
    rect(g, '#2a3644', 220, 30, 70, 90)
    rect(g, '#8ab8d8', 224, 34, 62, 82)
    // A flake's column and its head start depend on its number alone, so it falls straight down,
    // and the remainder brings it back to the top of the pane.
    for (let i = 0; i < 10; i++) {
      const fall = (0.3 * T + hx(i, 1, 48)) % 1
      rect(g, '#ffffff', round(226 + 58 * hx(i, 2, 48)), round(36 + 78 * fall), 1, 1)
    }
    // The window bars come after the snow, so the flakes pass behind them.
    rect(g, '#2a3644', 254, 34, 3, 82)
    rect(g, '#2a3644', 224, 74, 62, 3)
    floor(g)
    S.bust(hero, 74, 246, 140, { v: t > 0.5 ? { mouth: 'open' } : undefined, flip: true })
    Kit.flower(g, 196, 192, 2.2, 0, seg(t, 0.2, 0.7))
    // The can is shown strictly between the ends of the pour, so it is absent before 0.15 and
    // after 0.6.
    const pouring = pour > 0 && pour < 1
    if (pouring) {
      wateringCan(g, 228, 120)
      for (let i = 0; i < 6; i++) {
        // The six drops are a sixth of a cycle apart. Each fades to nothing over its 40 pixels of
        // fall, which hides its return to the spout.
        const fall = (2 * T + i / 6) % 1
        ell(g, rgba(WATER, 1 - fall), 200 + 4 * sin(i), 128 + 40 * fall, 2, 3)
      }
    }
    if (t > 0.6) {
      const fall = (1.5 * T) % 1
      ell(g, rgba('#bfe8ff', 1 - fall), 116, 96 + 12 * fall, 2, 3)
    }
  },

  bloom(S, hero) {
    const { g, t, T } = S
    const grow = eOut(seg(t, 0.25, 0.65))
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#3a5a8a'],
      [1, '#1a2a44'],
    ])
    floor(g)
    S.bust(hero, 66, 246, 134, { v: grow > 0.5 ? { mouth: 'open' } : undefined, flip: true })
    S.bust('zibek', 262, 244, 128, { v: { mouth: 'open' } })
    for (const [x, side] of [
      [214, -1],
      [298, 1],
    ]) {
      // Canvas y grows downwards, so minus a quarter turn points up, and side leans the left fan
      // to the left and the right one to the right.
      const up = -PI / 2 + 0.5 * side
      Kit.fan(g, x, 140, 20, up - 0.9, up + 0.9, '#f2bcd8', '#c87aa8')
      for (let i = 0; i < 8; i++) {
        // Drops arc inwards from both fans. Halfway, a drop of the left one is at x 214 + 30 = 244
        // and y 126 - 30 + 20 = 116, and it ends at 274, 166, fully faded.
        const way = (1.4 * T + i / 8) % 1
        ell(g, rgba('#bfe8ff', 0.9 * (1 - way)), x - 60 * side * way, 126 - 30 * sin(PI * way) + 40 * way, 2, 2.6)
      }
    }
    // The garden beat ends with 0 and 1 in these last two places. This one starts from the same
    // pair and swaps it as grow rises, so the flower carries on from its former state.
    Kit.flower(g, 160, 192, 2.2, grow, 1 - grow)
    const burst = seg(t, 0.65, 1)
    for (let i = 0; i < 16 && burst > 0 && burst < 1; i++) {
      const angle = (2 * PI * i) / 16
      // The petals spread in an ellipse, and the squared term pulls them down more and more. At
      // burst 0.5 petal 0 is at x 160 + 45 = 205 and y 110 + 7.5 = 117.5.
      const [x, y] = [160 + 90 * burst * cos(angle), 110 + 50 * burst * sin(angle) + 30 * burst * burst]
      ell(g, rgba(i % 2 ? '#f8a8c8' : '#ffffff', 1 - burst), x, y, 3, 2, angle)
    }
  },
}

/** Cabbages that bounce off the shield. */
function volley(g: Kit.Context, T: number): void {
  for (let i = 0; i < 10; i++) {
    const phase = (1.1 * T + hx(i, 1, 47)) % 1
    const y = 90 + 120 * hx(i, 2, 47)
    // The first 0.6 of a cycle is the flight in from the right, and the rest is the rebound,
    // rescaled to run from 0 to 1. Both branches give x 236 and the same y at the switch, so the
    // cabbage doesn't jump. At phase 0.8, back is 0.5, which puts it at x 261 and 30 higher.
    const back = (phase - 0.6) / 0.4
    if (back < 0) Kit.cabbage(g, lerp(340, 236, phase / 0.6), y, 1.4, 5 * T + i)
    else Kit.cabbage(g, 236 + 50 * back, y - 30 * sin(PI * back), 1.4, 5 * T + i)
    if (back >= 0 && back < 0.3) Kit.addGlow(g, 236, y, 14, '#d8f4ff', 0.9 * (1 - back / 0.3))
  }
}

function floor(g: Kit.Context): void {
  rect(g, '#5a4a3a', 0, 190, Kit.LW, 50)
  rect(g, '#6a5a48', 0, 190, Kit.LW, 3)
}

/** Its spout is on the left, and it pours. */
function wateringCan(g: Kit.Context, x: number, y: number): void {
  // The negative turn dips the left side. With the can at 228, 120 it brings the tip of the spout
  // to about 200, 126, where garden starts its drops, so the angle, the place and the drops have
  // to change together.
  Kit.placed(g, x, y, -0.5, 1, () => {
    poly(g, '#5a6a78', [-10, 4, -26, -10, -28, -7, -12, 9])
    rect(g, '#7a8a98', -12, -8, 24, 16)
    rect(g, '#9aaab8', -12, -8, 24, 2)
  })
}

// Keys are names of beats, and each value holds the speaker and the words.
Kit.LINES.trikeshal = {
  shield: ['Трикешал', 'Овощи полезны. Но не в лоб.'],
  garden: ['Трикешал', 'Пей, маленький. Ну что же ты…'],
  bloom: ['Трикешал', 'Расцвёл! Несите ему шапку!'],
}
Kit.QUOTES.trikeshal = 'Запишите меня стеной. С цветком на подоконнике.'
