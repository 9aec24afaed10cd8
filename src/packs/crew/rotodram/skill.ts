// Rotodram: from one plucked string a flower goes to each ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eased, ell, flower, hx, lighter, line, MATE_CHEST, onlookers, otherAllies, poseOf, rgba, seg, standing } = Kit
const { thread, vignette } = Kit

const HAND = { x: 90, y: 118 }
const DEW = '#bfefff'
const SILK = '#e8fbff'
const PLUCKS = poseOf([0, 0, [0, 0], [0, 120, 0.6], [0, 0], [0, 0]], 'plucks a string')
const placeOf = (i: number): number => 160 + 56 * i

function pluckTheString(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const left = 1 - seg(t, 0.85, 1.05)
  const after = seg(t, 0.8, 1.05)

  backdrop(S, P, 0.5, '#06141a')
  onlookers(S, P, [160, 216, 272], 0.56)
  standing(S, P, 72, 0.76, { pose: PLUCKS })
  lighter(g, () => {
    flower(g, HAND.x, HAND.y, 9 * eased(t, 0.02, 0.3), 0, DEW, 1)
    line(g, rgba(SILK, left), 1, HAND.x - 30, HAND.y + 2 * Math.sin(40 * T) * (1 - seg(t, 0, 0.4)), HAND.x + 30, HAND.y)
    for (const i of otherAllies(P).keys()) {
      const chest = { x: placeOf(i), y: MATE_CHEST }
      const k = eased(t - 0.06 * i, 0.32, 0.55)
      thread(g, rgba(DEW, 0.6 * left), HAND, chest, 40, k)
      if (k === 1) flower(g, chest.x, chest.y, 2 + 8 * left, 0, '#d8f6ff', 1)
    }
    for (let i = 0; i < 10 && after > 0; i++) {
      const y = 70 + 70 * hx(i, 1, 9) + 30 * after
      ell(g, rgba(SILK, 1 - after), 120 + 20 * i + 4 * Math.sin(6 * T + i), y, 3, 1.5, 3 * T + i)
    }
  })
  vignette(g, 0.35)
}

Kit.addFilms('rotodram', {
  skill: {
    line: 'По цветку каждому.',
    d: 1.05,
    sfx: [
      [0.02, 'strum'],
      [0.4, 'buff'],
      [0.8, 'sparkle'],
    ],
    act: pluckTheString,
  },
})
