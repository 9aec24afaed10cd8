// Drefledux's ultimate: the water dragon wakes and arches over him.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, flare, hero, lerp, seg, addGlow } = Kit

function wakeTheDragon(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  // One progress value drives the whole blow: as it rises, the dragon's strength drops from 1 to
  // 0.4, the ring widens from 10 to 100 and the ring and glow fade out.
  const burst = seg(t, 1.05, 1.5)

  Fives.deepWater(g, 150)
  Fives.bigMoon(g, 250, 50, 22)
  Fives.waterLines(g, T, 150, 8)
  Fives.wideBeam(g, 100, 60, '#7ae8e0', 0.2)
  hero(S, P, 100, Fives.COMBO_FEET)
  // Painted after the hero, so that the dragon's body passes in front of him.
  Fives.waterDragon(g, -20, 200, 330, 110, eased(t, 0.25, 1.1), 1 - 0.6 * burst, T, 90)
  if (burst > 0) {
    Kit.shockRing(g, '#c8fff4', 3, 250, 160, lerp(10, 100, burst), 1 - burst)
    addGlow(g, 250, 160, 80, '#7ae8e0', 1 - burst)
    Kit.sparks(g, T, 250, 160, 20, 3, '#c8fff4', 70)
  }
  flare(S, '#c8fff4', 0.5, 1.05, 1.118)
}

Kit.addFilms('drefledux', {
  ult: {
    line: 'Пробудись, дремлющая чешуя.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'splash'],
      [0.45, 'whoosh'],
      [0.95, 'ult'],
      [1.15, 'splash'],
      [1.3, 'crit'],
    ],
    act: wakeTheDragon,
  },
})
