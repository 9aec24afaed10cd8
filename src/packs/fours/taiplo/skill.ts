// Taiplo opens her fan, and a little fox of lightning hops to an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, crackle, during, eased, ell, FLOOR, helpedAlly, placed, poly, poseOf, seg, addGlow, sparks, standing } = Kit
const { thrown, vignette, waning, without } = Kit

const FANS = poseOf([0, 0, [0, 0], [0, 28], [0, 0], [0, 0]], 'holds a fan')

/** A spirit in the shape of a fox. */
function fox(g: Context, { x, y }: Kit.Point): void {
  const fur = '#ffb050'
  ell(g, fur, x - 10, y - 3, 6, 3, 0.6)
  ell(g, fur, x, y, 7, 4)
  poly(g, fur, [x + 3, y, x + 3, y - 11, x + 6, y - 7, x + 9, y - 11, x + 10, y - 5, x + 14, y - 2])
}

function lendASpirit(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const bow = seg(t, 0.68, 0.9)
  const open = eased(t, 0.02, 0.25)
  const fan = { x: 104, y: 138 + 20 * bow }
  const hop = eased(t, 0.25, 0.48)

  backdrop(S, P, 0.5, '#140c04')
  const mate = helpedAlly(S, P)
  standing(S, P, 84, 0.74, { rot: 0.12 * bow, v: without(P, 'fan'), pose: FANS })
  for (let i = 0; i < 7; i++) {
    placed(g, fan.x, fan.y, (open * Math.PI * (i - 3)) / 6, 1, () =>
      poly(g, i % 2 ? '#f0d080' : '#e0a040', [0, 0, -3.5, -14, 3.5, -14]),
    )
  }
  if (t < 0.4) sparks(g, T, fan.x, fan.y - 8, 8, 3, '#c07aff', 20)
  if (during(t, 0.25, 0.48)) {
    const at = thrown(fan, mate, hop, 40)
    crackle(S, '#c07aff', 1, thrown(fan, mate, Math.max(0, hop - 0.2), 40), at)
    fox(g, at)
  }
  if (t >= 0.48) {
    addGlow(g, mate.x, mate.y, 30 * eased(t, 0.48, 0.7), '#c07aff', waning(t, 0.75, 0.9))
    crackle(S, '#e0b0ff', 1, { x: mate.x, y: 122 }, { x: mate.x, y: FLOOR })
  }
  vignette(g, 0.35)
}

Kit.addFilms('taiplo', {
  skill: {
    line: 'В долг, компаньон.',
    d: 0.9,
    sfx: [
      [0.02, 'strum'],
      [0.42, 'buff'],
    ],
    act: lendASpirit,
  },
})
