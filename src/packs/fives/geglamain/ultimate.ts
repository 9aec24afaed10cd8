// Geglamain's ultimate: the moon swells, one cut crosses it, and ice flowers where it passed.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, flare, hero, seg, waning } = Kit

const BLOOMS = [
  [-88, -20],
  [84, -14],
  [74, 44],
  [-50, 74],
]

function cutTheMoon(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0, 0.7)

  Fives.winterSky(g, T)
  Fives.bigMoon(g, 200, 90 - 20 * risen, 60 + 10 * risen)
  Fives.snowfield(g, 180)
  Fives.snow(g, T, 24)
  hero(S, P, 100, Fives.COMBO_FEET)
  Fives.moonCut(g, 170, 120, 110, -2.4, seg(t, 0.95, 1.35))
  for (const [dx, dy] of BLOOMS) Fives.iceBloom(g, 200 + dx, 70 + dy, 20 * eased(t, 1.1, 1.35), waning(t, 1.45, 1.6))
  flare(S, '#f0f8ff', 0.5, 0.95, 1.01)
}

Kit.addFilms('geglamain', {
  ult: {
    line: 'Всё станет явным... в лунном пламени!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'whoosh'],
      [0.95, 'swing'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: cutTheMoon,
  },
})
