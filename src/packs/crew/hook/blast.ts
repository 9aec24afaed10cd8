// Todrem has a title and hats. Whoever stands near her is in the gang.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// Each string gives the length of a beat and then its sounds with their times inside that beat.
// The painters below time their drawing against the same seconds, so a cue and its movement have
// to be shifted together. The names card, titles and recruit come back as keys of the painters,
// and titles and recruit also as keys of the spoken lines.
Kit.CUTS.hook = {
  rim: '#ffb040',
  brief: 'recruit',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
    titles: '1.1: 0.05 tech, 0.38 swing, 0.68 crit',
    recruit: '1.1: 0.15 whoosh, 0.35 glint, 0.42 whoosh, 0.6 glint, 0.72 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, lerp, poly, rect, seg } = Kit
const { abs, PI, sin } = Math
const EMBER = '#ffb040'

/** A name that is slammed onto the picture as `k` runs from 0 to 1. */
function billing(g: Kit.Context, text: string, x: number, y: number, tilt: number, col: string, k: number): void {
  // At k = 0 the name has not arrived yet, so nothing is drawn.
  if (k <= 0) return
  // The name shrinks from 1.6 times its size to its true size while k also serves as its opacity.
  // Halfway, at k = 0.5, it stands at 1.3.
  Kit.placed(g, x, y, tilt, lerp(1.6, 1, k), () => Kit.shout(g, text, 0, 0, 12, col, k, '#140608'))
}

// The keys must be the beat names given in the cuts above. The pose beat has no painter in this
// table.
Kit.PAINTERS.hook = {
  card: Kit.advCard({
    name: 'Тодрем',
    cls: 'Великий Мрак',
    stats: [
      ['Сила', 0.5],
      ['Ловкость', 0.48],
      ['Магия', 0.2],
      ['Интеллект', 0.22],
    ],
    big: ['Пафос', '#e8602a', '#ffe0c0'],
    stamp: 'ТОЛЬКО СО ВЗРОСЛЫМИ',
    // The particles need the running clock T, which comes with the fourth argument. The two
    // skipped arguments must keep their places.
    fx: (g, _, __, { T }) => Kit.embers(g, T, 30, 35, 130, 320, 230, '#ff8a3a'),
  }),

  titles(S, hero) {
    const { g, t, T } = S
    // Grorax's half comes in first, from 0 to 0.3, and Todrem's follows from 0.35 to 0.6. The VS
    // waits until 0.65, when both names are in place.
    const [mage, gloom] = [eOut(seg(t, 0, 0.3)), eOut(seg(t, 0.35, 0.6))]
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#2a0c14'],
      [1, '#4a1a10'],
    ])
    // Both halves share the slanted edge from (172, 0) to (148, 240). The line drawn after them
    // covers that seam, so all three need the same two points.
    poly(g, '#3a0a14', [0, 0, 172, 0, 148, 240, 0, 240])
    poly(g, '#5a2a0a', [172, 0, 320, 0, 320, 240, 148, 240])
    Kit.line(g, '#ffe0a0', 2, 172, 0, 148, 240)
    Kit.rune2d(g, 80, 110, 70 * mage, 70 * mage, 0.8 * T, '#ff5a4a', 0.7)
    Kit.embers(g, T, 30, 36, 170, 320, 240, EMBER)
    Kit.addGlow(g, 236, 140, 80 * gloom, '#ff9a3a', 0.4)
    // The shadows lie at y = 232, where both figures are placed, and are painted first so that the
    // feet stand on top of them.
    for (const [x, half] of [
      [80, 22],
      [236, 18],
    ])
      Kit.ell(g, 'rgba(0, 0, 0, 0.3)', x, 232, half, 4)
    Kit.rimFigure(S, 'grorax', 80, 232, '#ff5a4a', { k: 2, s: 0.9 })
    Kit.rimFigure(S, hero, 236, 232, EMBER, { k: 2, s: 0.9, v: { mouth: 'open' } })
    billing(g, 'ГРОРАКС', 84, 34, -0.1, '#ff6a5a', mage)
    billing(g, 'ТОДРЕМ ВЕЛИКИЙ МРАК', 228, 34, 0.06, '#ffc060', gloom)
    const versus = seg(t, 0.65, 0.8)
    // The glow gets half the strength of the letters, and both grow on the same ramp.
    Kit.addGlow(g, 160, 114, 30, '#ffffff', versus / 2)
    Kit.lettering(g, 'VS', 160, 120, `bold 20px ${Kit.SERIF}`, Kit.rgba('#ffffff', versus))
  },

  recruit(S, hero) {
    const { g, t, T } = S
    // The two throws follow one another: 0.15 to 0.35 for the first hat and 0.4 to 0.6 for the
    // second. The recruit cues place a whoosh near each start and a glint on each landing.
    const [mage, thief] = [seg(t, 0.15, 0.35), seg(t, 0.4, 0.6)]
    Kit.guildBack(g, T)
    // The legs come before the top, whose board then covers their upper ends.
    for (const x of [116, 197]) rect(g, '#4a2c16', x, 193, 7, 40)
    rect(g, '#6a4226', 110, 186, 100, 7)
    rect(g, '#9a6a40', 110, 186, 100, 1)
    // The top of the bench is at y = 186. Taking abs of the sine keeps her hop between 0 and 3
    // above it, so she does not sink into the wood.
    S.fig(hero, 160, 186 - 3 * abs(sin(6 * T)), { k: 2, s: 0.7, v: { mouth: 'open' } })
    S.bust('grorax', 52, 244, 120, { v: { mouth: 'open', blush: true }, flip: true })
    S.bust('pugrigre', 268, 244, 128, { v: { mouth: 'open' } })
    thrownHat(g, mage, 62, 122, 0.9)
    thrownHat(g, thief, 268, 132, 1.1)
    // seg stops at exactly 1, so this comparison holds from the landing of the first hat onwards.
    // The stars stay over that head for the rest of the beat.
    if (mage === 1) {
      for (let i = 0; i < 3; i++) Kit.star4(g, 30 + 22 * i, 80 + 4 * sin(6 * T + i), 3, '#fff0b0', 0.9)
    }
    Kit.anger(g, 300, 120, 2, seg(t, 0.7, 0.8))
  },
}

/** It flies from her hands to the crown of a head. */
function thrownHat(g: Kit.Context, k: number, x: number, y: number, s: number): void {
  // The sine adds an arc that is 0 at both ends and 30 high at k = 0.5, so the hat still starts at
  // (160, 150) and lands on the given point. At k = 0 the hat is not drawn at all, which keeps it
  // hidden until its throw.
  if (k > 0) Kit.moleHat(g, lerp(160, x, eOut(k)), lerp(150, y, eOut(k)) - 30 * sin(PI * k), s)
}

// Each entry pairs the speaker's name with the line. The card and the pose have no words here.
Kit.LINES.hook = {
  titles: ['Тодрем', 'Архимаг? А я Мрак. И повеликее!'],
  recruit: ['Тодрем', 'Великий Мрак объявляет кротобилизацию! Не вырывайся.'],
}
Kit.QUOTES.hook = 'Великий Мрак захватит этот мир. До ужина, потом уроки.'
