// Bloravis's ultimate: five lines of proof, and the figure that follows from them.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, flare, hero, lerp, path, seg, addGlow } = Kit

function proveIt(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const drawn = eased(t, 0.95, 1.4)

  Fives.lectureHall(g, 186)
  Fives.chalkboard(g, 150, 24, 150, 90, seg(t, 0.1, 0.9))
  Fives.plasterBust(g, 270, 200, 1.4)
  hero(S, P, 90, Fives.COMBO_FEET)
  if (drawn > 0) {
    const corners = [160, 190, lerp(160, 290, drawn), lerp(190, 60, drawn), lerp(160, 300, drawn), 190, 160, 190]
    path(g, '#ffe890', 2, corners)
    addGlow(g, 230, 130, 90 * drawn, '#ffd860', 0.45)
  }
  flare(S, '#fff4c0', 0.5, 0.95, 1.004)
}

Kit.addFilms('ratio', {
  ult: {
    line: 'Знание обличает истину и... заблуждение.',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.1, 'select'],
      [0.35, 'text'],
      [0.7, 'text'],
      [1, 'crit'],
      [1.2, 'break'],
    ],
    act: proveIt,
  },
})
