// Zibek: one drop becomes a column.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, during, eased, eIn, ell, eOut, helpedAlly, hx, lerp, line } = Kit
const { mote, poly, rgba, seg, shine, vignette } = Kit

const RAINBOW = ['#ff4a5a', '#ff9a3a', '#ffe04a', '#4ae07a', '#4aa0ff', '#a06aff']

function blessWithWater(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const { x } = Kit.mateOf(P)
  const bow = eased(t, 0.46, 0.66)
  const burst = seg(t, 0.44, 0.85)

  backdrop(S, P, 0.45, '#061428')
  shine(g, x, 150, 100 * bow, '#7ac8ff', 0.35)
  for (const [i, col] of RAINBOW.entries())
    arc(g, rgba(col, 0.8), 5.5, x, 184, 88 - 5 * i, 88 - 5 * i, Math.PI, Math.PI * (1 + bow))
  helpedAlly(S, P, 'cheer')
  const pose = t < 0.24 ? 'reach' : t < 0.74 ? 'open' : 'proud'
  const lifted = t < 0.24 ? 18 * seg(t, 0.04, 0.2) : 10
  Kit.holding(S, P, 84, 0.7, { pose, v: { mouth: t > 0.24 ? 'open' : undefined } }, (hand) => {
    line(g, '#c8d8f0', 2.5, hand.x - 4, hand.y + 60 - lifted, hand.x + 3, hand.y - 16 - lifted)
    mote(g, { x: hand.x + 3, y: hand.y - 18 - lifted }, 4.5, '#9ae0ff', '#e8fbff')
  })
  // One drop, as large as a head.
  if (during(t, 0.3, 0.45)) {
    const y = lerp(56, 92, eIn(seg(t, 0.32, 0.45)))
    poly(g, '#4aa8ec', [x - 12, y - 5, x, y - 34, x + 12, y - 5])
    ell(g, '#4aa8ec', x, y, 14, 13)
    ell(g, '#a8e4ff', x - 4, y - 3, 5, 6)
    ell(g, '#ffffff', x - 5, y - 5, 2, 2)
  }
  for (let i = 0; i < 26 && during(burst, 0.07, 1); i++) {
    // None runs over the face.
    const aside = (i < 13 ? -1 : 1) * (0.3 + (0.7 * (i % 13)) / 12)
    const dropX = x + aside * (22 + 66 * eOut(burst))
    const dropY = 104 - (50 - 26 * aside ** 2) * hx(i, 1, 3) * 2 * burst + 150 * burst ** 2
    ell(g, i % 3 ? '#6ac0f4' : '#e8fbff', dropX, dropY, 2.5 + 2 * hx(i, 2, 3), 4)
  }
  vignette(g, 0.35)
}

export const zibekSkill = {
  skill: {
    line: 'Чудо! Видели?',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.36, 'splash'],
      [0.5, 'heal'],
    ],
    act: blessWithWater,
  },
} satisfies Partial<Kit.HeroFilms>
