// Quavrol opens a golden seal under an ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eased, FLOOR, helpedAlly, hx, lighter, mote, rgba } = Kit
const { shine, standing, star5, tickedRing, vgrad, vignette, waning } = Kit
const GOLD = '#ffe080'

function openTheSeal(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const open = eased(t, 0.32, 0.55)
  const left = waning(t, 0.78, 0.95)
  const twinkle = 4 + 2 * Math.sin(8 * T)

  backdrop(S, P, 0.5, '#141008')
  const { x } = helpedAlly(S, P)
  shine(g, 90, 134, 76, '#c8a050', 0.3)
  standing(S, P, 84, 0.78)
  mote(g, { x: 102, y: 152 }, 3.5 * eased(t, 0.02, 0.3), GOLD, '#fff8d8', left)
  if (open > 0) {
    lighter(g, () => tickedRing(g, rgba(GOLD, left), x, FLOOR - 8, 30 * open, 8 * open, T, 22 / 30, 8))
    vgrad(
      g,
      FLOOR - 98,
      FLOOR - 8,
      [
        [0, rgba(GOLD, 0)],
        [1, rgba(GOLD, 0.3 * left)],
      ],
      x - 30 * open,
      60 * open,
    )
    shine(g, x, FLOOR - 60, 44 * open, GOLD, 0.5 * left)
    for (let i = 0; i < 8; i++) {
      const climbed = (1.4 * T + hx(i, 2, 5)) % 1
      mote(g, { x: x + 8 * (i - 3.5) * open, y: FLOOR - 90 * climbed }, 1.5, GOLD, '#fff8d8', open * left * (1 - climbed))
    }
  }
  if (t > 0.7) {
    shine(g, 62, 84, 2 * twinkle, '#ffffff', 0.6)
    star5(g, 62, 84, twinkle, T, '#ffffff')
  }
  vignette(g, 0.35)
}

export const quavrolSkill = {
  skill: {
    line: 'Не разбейте.',
    d: 0.95,
    sfx: [
      [0.02, 'glint'],
      [0.44, 'heal'],
    ],
    act: openTheSeal,
  },
} satisfies Partial<Kit.HeroFilms>
