// Bigroth: her robot rises behind her and shelters her with its hand.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eOut, FLOOR, hero, lerp, seg, shine } = Kit
const { shockRing, stageEdges } = Kit

function wakeTheGuardian(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eOut(seg(t, 0, 0.8))
  const reached = eOut(seg(t, 0.8, 1.2))
  const shield = eOut(seg(t, 1, 1.3))

  backdrop(S, P, 0.62, '#0a0614')
  shine(g, 190, 110, 130, '#6a5ad0', 0.45 * risen)
  Kit.tresodrun(g, 190 + Math.sin(50 * t) * (1 - risen) * 3, lerp(450, 238, risen), 1, T, seg(t, 0.6, 0.9))
  for (const x of [150, 240]) Kit.smoke(g, 2 * T, x, FLOOR, 5, 40, '#c8c4dc', 0.45)
  // The robot steps back into the dark, so that its hand stands out.
  Kit.flash(g, '#0a0614', 0.35 * reached)
  shine(g, 140, 90, 80, '#ff8a70', 0.45 * shield)
  if (reached > 0) Kit.tresodrunHand(g, lerp(stageEdges(g)[1] + 40, 150, reached), lerp(-30, 70, reached), 1)
  Kit.hexShield(g, 110, 168, 70 * shield, shield, T, '#ff8a70')
  hero(S, P, 110, 262)
  shockRing(g, '#ff8a70', 2, 110, 168, 70 * shield, 0.7 * shield)
}

export const bigrothUlt = {
  ult: {
    line: 'Тресодрун просит отойти.',
    side: 'r',
    d: 1.5,
    team: 'guard',
    sfx: [
      [0.1, 'rumble'],
      [0.6, 'steam'],
      [1, 'shield'],
    ],
    act: wakeTheGuardian,
  },
} satisfies Partial<Kit.HeroFilms>
