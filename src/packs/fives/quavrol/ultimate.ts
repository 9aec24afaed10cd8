// Quavrol's ultimate: a golden flower opens over the coffin, and its rays sweep the field.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, eOut, flare, FLOOR, flower, hero, lerp, poly, rgba, seg, addGlow } = Kit

function openTheFlower(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const bloom = eased(t, 0.3, 0.9)
  const swept = seg(t, 0.9, 1.4)

  Fives.greenNight(g, T, 166)
  Fives.irisField(g, T, 170, 40)
  Fives.coffin(g, 250, FLOOR, 64, 120)
  hero(S, P, 110, Fives.COMBO_FEET, { v: Kit.without(P, 'coffin') })
  addGlow(g, 250, 90, 70 * bloom, '#f0d070', 0.7)
  flower(g, 250, 90, 26 * bloom, T, '#f0c858', 1)
  for (let i = 0; i < 6 && swept > 0; i++) {
    const x = lerp(250, Kit.stageEdges(g)[0], eOut(swept))
    const y = lerp(90, 30 + 36 * i, eOut(swept))
    poly(g, rgba(i % 2 ? '#f8dc80' : '#100c18', 1 - swept), [250, 90, x, y - 9, x, y + 9])
  }
  flare(S, '#fff4c8', 0.5, 0.9, 0.975)
}

Kit.addFilms('quavrol', {
  ult: {
    line: 'Мертвецы восстанут!',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'whoosh'],
      [0.9, 'ult'],
      [1.15, 'crit'],
    ],
    act: openTheFlower,
  },
})
