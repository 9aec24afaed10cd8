// Skofyblak: one click in a message box.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arrow, backdrop, burstOn, chestOf, dialog, during, eased, ell, flashing, glitch, lerp, mainFoe, placed, seg } = Kit
const { shards, sparks, standing, thrown, vignette, waning } = Kit

function clickTheBox(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  // The pointer ends its move at 0.3, when the dialog's last flag turns on, and the effects of the
  // click follow at 0.36. Its target lies 11 left of and 10 below the point y - 43 where the
  // dialog is placed, so a shift of the box needs the same shift here.
  const pointer = thrown({ x: 110, y: 114 }, { x: x - 11, y: y - 33 }, eased(t, 0.12, 0.3))

  backdrop(S, P, 0.6, '#0a0618')
  flashing(S, P, 0.5, during(t, 0.36, 0.55))
  standing(S, P, 80, 0.76)
  if (during(t, 0.02, 0.42))
    placed(g, x, y - 43, 0, eased(t, 0.02, 0.15), () => dialog(g, -32, -17, waning(t, 0.36, 0.42), during(t, 0.3, 0.36)))
  if (during(t, 0.12, 0.4)) arrow(g, pointer.x, pointer.y, 1)
  // The shards get a clock of their own: it is zero at the click and runs at double speed, so at
  // 0.75 it reads 0.78.
  if (during(t, 0.36, 0.75)) shards(g, 2 * (t - 0.36), x, y - 20, 16, 3, '#c0c0c0', 50, '#000080')
  burstOn(S, 'quant', main, 0.38)
  if (during(t, 0.36, 0.6)) glitch(g, T, x - 30, y - 25, 60, 50, 0.6 * waning(t, 0.4, 0.6))
  const bubble = lerp(2, 9, seg(t, 0.6, 0.8))
  if (during(t, 0.6, 0.8)) ell(g, '#ff9ad0', 88, 110, bubble, bubble)
  // The sparks start from the point where the bubble ended its growth at 0.8.
  if (t >= 0.8) sparks(g, t, 88, 110, 6, 2, '#ff9ad0', 12)
  vignette(g, 0.4)
}

Kit.addFilms('skofyblak', {
  skill: {
    line: 'Удалить? Удалить.',
    d: 0.9,
    sfx: [
      [0.02, 'select'],
      [0.36, 'crit'],
      [0.66, 'snap'],
    ],
    act: clickTheBox,
  },
})
