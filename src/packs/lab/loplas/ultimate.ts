// Loplas's ultimate: the circle is complete, and the corrections come down.
import { COMBO_FEET } from '../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

/**
 * Plays the ultimate's film: the glow and two rings swell first, then eight ice spears rain down
 * in turn, with sounds timed to match.
 */
const { cl, during, eased, hx, lerp, seg } = Kit

function readOut(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const swell = eased(t, 0, 0.7)
  const fall = seg(t, 0.85, 1.45)
  Lab.towerNight(g, T, 180)
  Kit.addGlow(g, 210, 104, 40 + 70 * swell, '#9a7aff', 0.32 * swell)
  Lab.runeRing(g, 210, 104, 26 + 62 * swell, 0.8 * T, Lab.RUNE, 0.9 * swell)
  Lab.runeRing(g, 210, 104, 14 + 34 * swell, -1.2 * T, Lab.STARLIGHT, 0.75 * swell)
  Kit.hero(S, P, 96, COMBO_FEET)
  for (let i = 0; i < 8; i++) {
    // Each spear starts 0.07 of the fall after the one before. The last runs from 0.49 to 0.91, so
    // it lands before the fall ends.
    const k = seg(fall, 0.07 * i, 0.07 * i + 0.42)
    // Skips spears that have yet to start or have landed.
    if (during(k, 0, 1))
      Lab.iceSpear(g, 150 + 150 * hx(i, 1, 151), lerp(-34, 164 + 24 * hx(i, 2, 151), k), 1 + 0.5 * hx(i, 3, 151), cl(1.3 - k))
  }
  Kit.flare(S, '#e8f0ff', 0.55, 0.85, 0.934)
}

Kit.addFilms('loplas', {
  ult: {
    line: 'Ещё вопросы? Ответ: больше нет.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'ult'],
      [0.85, 'whoosh'],
      [1.05, 'crit'],
      [1.2, 'crit'],
      [1.35, 'break'],
    ],
    act: readOut,
  },
})
