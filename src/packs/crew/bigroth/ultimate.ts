// Bigroth: her robot rises behind her and shelters her with its hand.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, lerp, seg, stageEdges } = Kit

function wakeTheGuardian(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const reached = eOut(seg(t, 0.8, 1.2))
  const shield = eOut(seg(t, 1, 1.3))

  Kit.backdrop(S, P, 0.62, '#0a0614')
  Kit.tresodrun(g, 190, lerp(450, 238, eOut(seg(t, 0, 0.8))), 1, T, seg(t, 0.6, 0.9))
  Kit.hero(S, P, 110, 262)
  if (reached > 0) Kit.tresodrunHand(g, lerp(stageEdges(g)[1] + 40, 150, reached), lerp(-30, 70, reached), 1)
  Kit.hexShield(g, 110, 168, 70 * shield, shield, T, '#ff8a70')
}

Kit.addFilms('bigroth', {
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
})
