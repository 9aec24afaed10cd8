// The chief of the gang throws a fireball, and the doctor treats whoever is left.

import { COMBO_FEET, shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, fireball, FLOOR, hx, lerp, seg, addGlow } = Kit
const GREEN = '#7aff9a'
const BURST = 1.1

function fireAndMedicine(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [vaiho, hook] = P.m
  const tossed = eIn(seg(t, 0.8, BURST))
  const healed = eOut(seg(t, BURST, 1.6))
  // The right end of the stage, further out when it is wide. The throw, the shock and the row of
  // crosses are all measured from it.
  const edge = g._wide ? 374 : 320

  S.bg('under', T, { kind: 'town' })
  veil(g, '#3a1204', 0.35)
  Kit.embers(g, T, 40, 5, 0, 320, FLOOR)
  addGlow(g, 84, 130, lerp(70, 190, healed), GREEN, 0.4)
  Kit.crossMark(g, 84, 58, 18, GREEN, 0.65)
  fig(S, vaiho, 84, COMBO_FEET)
  fig(S, hook, 236, COMBO_FEET)
  // The fireball swells from 6 to 24 above Hook by 0.7, waits, then flies from 0.8 on to a point
  // 20 beyond the edge. At BURST it gives way to the shock at the edge.
  if (t < BURST) fireball(g, T, lerp(236, edge + 20, tossed), lerp(80, 40, tossed), lerp(6, 24, eOut(seg(t, 0.15, 0.7))))
  else {
    shock(g, edge, 60, 150, seg(t, BURST, 1.6), '#ff7a20', '#ffd0a0')
    for (let i = 0; i < 16; i++) {
      const y = FLOOR + 8 - healed * (40 + 120 * hx(i, 2, 7))
      // Using 330 - edge as the left end widens the row to both sides: 10 to 310 normally, -44 to
      // 364 on the wide stage. The crosses rise from just below the floor, each to its own height.
      Kit.crossMark(g, lerp(330 - edge, edge - 10, i / 15), y, 3 + 4 * hx(i, 1, 7), GREEN, 0.9)
    }
  }
  Kit.flare(S, '#ffd0a0', 0.5, BURST, 1.2)
}

Kit.addFusionFilm('f_underworld', {
  lines: [
    [1, 'Объявляю катаклизьму!'],
    [0, 'А теперь всем по укольчику.'],
  ],
  swap: 0.75,
  d: 1.6,
  team: 'heal',
  sfx: [
    [0.1, 'confirm'],
    [0.4, 'steam'],
    [0.8, 'whoosh'],
    [1.1, 'break'],
    [1.2, 'heal'],
  ],
  act: fireAndMedicine,
})
