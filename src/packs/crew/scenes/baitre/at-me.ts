// Grorax aims her one spell at Rageplo, who asked for it.

import { COMBO_FEET, sky } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, fig, FLOOR, hx, lighter, rect, rgba, seg } = Kit
/**
 * The blast, Rageplo's blush, the fading of the circles and the flare all start from this time, so
 * moving it shifts them together. The beam below has its own fixed times and would have to be
 * moved by hand.
 */
const BLAST = 1.05

function rightAtMe(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [grorax, rageplo] = P.m
  const blown = seg(t, BLAST, 1.8)

  sky(g, '#12020a', '#4a0c14', '#24060a')
  Kit.stars(g, T, 70, 4, 0.9)
  fig(S, grorax, 70, COMBO_FEET)
  // Drawn between the two figures, so the blast covers Grorax where they overlap but stays behind
  // Rageplo.
  if (blown > 0) Kit.blast(g, T, 222, 196, blown)
  fig(S, rageplo, 222, COMBO_FEET, { v: blown > 0 ? { blush: true } : undefined })
  Kit.circles(g, T, 222, 76, 3, seg(t, 0.1, 0.9), 1 - seg(t, BLAST, 1.35))
  if (t > 0.9 && t < 1.35) {
    // The beam opens to 44 by 0.9 to 1, holds until 1.15 and closes by 1.35. At full width the
    // three centred stripes are 44, 26.4 and 11 wide, and their overlap makes the core brightest.
    const w = 44 * eOut(seg(t, 0.9, 1)) * (1 - seg(t, 1.15, 1.35))
    lighter(g, () => {
      for (const share of [1, 0.6, 0.25]) rect(g, rgba('#ffffff', 0.28), 222 - (share * w) / 2, 0, share * w, FLOOR)
    })
  }
  for (let i = 0; blown > 0 && i < 6; i++) {
    // Even hearts go left and odd ones right, each further out: i = 0 sits 24 to the left and i =
    // 5 sits 54 to the right, before the sway.
    const x = 222 + (i % 2 ? 1 : -1) * (24 + 6 * i) + 4 * Math.sin(6 * T + i)
    Kit.heartFx(g, x, 150 - blown * (50 + 60 * hx(i, 1, 3)), 4 + 3 * hx(i, 2, 3), 1 - blown ** 4)
  }
  Kit.flare(S, '#fff0e0', 0.9, BLAST, 1.16)
}

Kit.addFusionFilm('f_onme', {
  lines: [
    [1, 'Будьте добры, прямо в меня!'],
    [0, 'Ожидается прямое попадание!'],
  ],
  swap: 0.8,
  d: 1.8,
  sfx: [
    [0.1, 'glint'],
    [0.4, 'tech'],
    [0.95, 'rumble'],
    [1.1, 'break'],
    [1.18, 'crit'],
  ],
  act: rightAtMe,
})
