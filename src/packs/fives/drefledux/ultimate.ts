// Drefledux's ultimate: the water dragon wakes, arches over him and dives on the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, eOut, flare, jolted, lerp, seg, shine } = Kit

function wakeTheDragon(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const burst = seg(t, 1.05, 1.5)

  if (t < 0.42) {
    // Something answers under the water.
    Fives.deepWater(g, 150)
    Kit.moon(S, 232, 84, { s: 1.1, col: '#b8d8e8' })
    Fives.waterLines(g, T, 150, 8)
    const near = eased(t, 0.1, 0.42)
    Fives.waterDragon(g, 330, 214, lerp(330, 150, near), 120, near, 0.9, T, 60)
    S.fig(P.look, ...Kit.closeUp(100, { k: 2.1, pose: t < 0.14 ? 'stand' : 'open', v: { closed: true } }))
    return
  }
  jolted(S, 1.05, 4, () => {
    Fives.deepWater(g, 150)
    Kit.moon(S, 236, 66, { s: 0.7, col: '#b8d8e8' })
    Fives.waterLines(g, T, 150, 8)
    Fives.beam(g, 100, 60, '#7ae8e0', 0.2)
    Kit.victims(S, P, 250, 206, 1.06, 1.22, 1.36)
    Fives.waterDragon(g, -20, 200, g._wide ? 320 : 270, 136, eased(t, 0.25, 1.1), 1 - 0.6 * burst, T, 110)
    const pose = t < 0.16 ? 'stand' : t < 0.62 ? 'open' : t < 1.02 ? 'raise' : 'strike'
    Kit.whole(S, P, 92, { pose, v: t < 0.62 ? { closed: true } : { mouth: t >= 1.02 ? 'open' : undefined } })
    if (burst <= 0) return
    // It doesn't let go: its body lies around them all.
    const coil = eOut(seg(t, 1.1, 1.3))
    for (const [i, y] of [198, 178, 158].entries())
      for (const [ink, w] of [
        ['#14707c', 17],
        ['#34b8b4', 12],
        ['#b8fff0', 4],
      ] as const)
        Kit.swoosh(g, ink, w * coil, 250, y, 62 - 7 * i, 13, 0.1 + 0.25 * i, 0.1 + 0.25 * i + 2.9 * coil)
    Kit.impact(g, 250, 150, 60, burst, '#c8fff4', 3)
    shine(g, 250, 160, 80, '#7ae8e0', 0.9 * (1 - burst))
    Kit.sparks(g, T, 250, 160, 20, 3, '#c8fff4', 70)
  })
  flare(S, '#c8fff4', 0.5, 1.05, 1.118)
}

export const drefleduxUlt = {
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
} satisfies Partial<Kit.HeroFilms>
