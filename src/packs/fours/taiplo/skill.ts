// Taiplo opens her fan, and a little fox of lightning hops to an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, crackle, during, eased, ell, FLOOR, helpedAlly, placed, poly } = Kit
const { rect, seg, shine, sparks, standing, thrown, vignette, waning, without } = Kit

function fox(g: Context, { x, y }: Kit.Point): void {
  const fur = '#ffb050'
  shine(g, x, y, 18, fur, 0.5)
  placed(g, x, y, 0, 1, () => {
    ell(g, fur, -10, -3, 6, 3, 0.6)
    ell(g, fur, 0, 0, 7, 4)
    poly(g, fur, [3, 0, 3, -11, 6, -7, 9, -11, 10, -5, 14, -2])
    rect(g, '#3a1a08', 8, -5, 1, 2)
  })
}

function lendASpirit(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const bow = seg(t, 0.68, 0.9)
  const open = eased(t, 0.02, 0.25)
  const fan = { x: 104 + 6 * bow, y: 140 + 20 * bow }
  const hop = eased(t, 0.25, 0.48)

  backdrop(S, P, 0.5, '#140c04')
  const mate = helpedAlly(S, P)
  standing(S, P, 84, 0.74, { rot: 0.12 * bow, v: without(P, 'fan') })
  for (let i = 0; i < 7; i++) {
    placed(g, fan.x, fan.y, (open * Math.PI * (i - 3)) / 7, 1, () =>
      poly(g, i % 2 ? '#f0d080' : '#e0a040', [0, 1, -3.5, -14, 3.5, -14]),
    )
  }
  if (t < 0.4) sparks(g, T, fan.x, fan.y - 8, 8, 3, '#c07aff', 20)
  if (during(t, 0.25, 0.48)) {
    const at = thrown(fan, mate, hop, 40)
    crackle(S, '#c07aff', 1, thrown(fan, mate, Math.max(0, hop - 0.3), 40), at)
    fox(g, at)
  }
  if (t >= 0.48) {
    shine(g, mate.x, mate.y, 30 * eased(t, 0.48, 0.7), '#c07aff', 0.9 * waning(t, 0.75, 0.9))
    crackle(S, '#e0b0ff', 1, { x: mate.x, y: 122 }, { x: mate.x, y: FLOOR })
  }
  vignette(g, 0.35)
}

export const taiploSkill = {
  skill: {
    line: 'В долг, компаньон.',
    d: 0.9,
    sfx: [
      [0.02, 'strum'],
      [0.42, 'buff'],
    ],
    act: lendASpirit,
  },
} satisfies Partial<Kit.HeroFilms>
