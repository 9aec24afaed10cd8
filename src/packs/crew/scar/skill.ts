// Lithux: something creeps along the floor and seals a foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, eased, ell, felling, FLOOR, lerp, lighter } = Kit
const { mainFoe, placed, poly, rect, rgba, ring, shine, standing, vignette, waning } = Kit

function sealTheFoe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { x } = main
  const crept = eased(t, 0.02, 0.3)
  const sweep = lerp(-1.5, 0.34, eased(t, 0.28, 0.42))
  const left = waning(t, 0.5, 0.75)
  const sealed = eased(t, 0.5, 0.65)
  const red = rgba('#ff5040', waning(t, 0.85, 0.95))

  backdrop(S, P, 0.65, '#140404')
  for (let i = 0; i < 5; i++)
    ell(g, rgba('#000000', 0.4 * crept), 114 + 40 * i, lerp(FLOOR - 6, main.y, i / 4), lerp(10, 40, crept), 7)
  felling(S, P, 0.4)
  shine(g, 84, 130, 70, '#ff5040', 0.3 * crept)
  const how = Kit.striking(t, 0.34)
  const hand = standing(S, P, 84, 0.8, how)
  placed(g, hand.x, hand.y, how.pose === 'strike' ? 0.2 : how.pose === 'proud' ? 1.2 : -2.6, 1.5, () => {
    poly(g, '#8890a8', [0, -3, 30, -2, 36, 3, 0, 3])
    poly(g, '#1a1420', [0, 0, 34, 1, 36, 3, 0, 3])
    rect(g, '#c83038', -8, -2, 9, 4)
  })
  // The fire starts at the blade and goes through the foe.
  const reach = x + 0.2 * main.s - 100
  for (const [col, w] of [
    ['#c8281a', 30],
    ['#ff7a30', 19],
    ['#fff0c0', 8],
  ] as const)
    for (let i = 0; i < 14 && t >= 0.3; i++) {
      const [from, to] = [lerp(-1.5, sweep, i / 14), lerp(-1.5, sweep, (i + 1.15) / 14)]
      lighter(g, () =>
        Kit.arc(g, rgba(col, left * ((i + 1) / 14) ** 1.4), (w * (i + 2)) / 16, 100, 128, reach, 0.8 * reach, from, to),
      )
    }
  burstOn(S, 'fire', main, 0.4)
  if (sealed > 0)
    placed(g, x, main.y - main.s - 6, 2 * T, sealed, () => {
      ring(g, red, 1.5, 0, 0, 7)
      for (let i = 0; i < 4; i++) placed(g, 0, 0, (i * Math.PI) / 2, 1, () => rect(g, red, 9, -2, 4, 4))
    })
  vignette(g, 0.45)
}

export const scarSkill = {
  skill: {
    line: 'Жил-был ты...',
    d: 0.95,
    sfx: [
      [0.02, 'whoosh'],
      [0.4, 'crit'],
    ],
    act: sealTheFoe,
  },
} satisfies Partial<Kit.HeroFilms>
