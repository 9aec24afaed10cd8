// Quadyk points her sword, and a far greater one falls from the sky.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, burstOn, eIn, felling, lerp, mainFoe, poly, seg, shards, shine, standing, sword, unarmed } = Kit
const { vignette } = Kit

function dropTheBlade(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const swung = t >= 0.3
  const point = lerp(BAR - 10, main.y + 4, eIn(seg(t, 0.2, 0.42)))

  backdrop(S, P, 0.55, '#100a08')
  // It is as broad as the foe, and stays in the floor.
  const { x } = main
  shine(g, x, 120, 100 * seg(t, 0.36, 0.46), '#ffe0a0', 0.5)
  Kit.placed(g, x + 12, point, 0.07, 1, () => {
    poly(g, '#2a2c3c', [0, 6, -17, -22, -17, -104, 17, -104, 17, -22])
    poly(g, '#e8ecf8', [0, 1, -14, -23, -14, -104, 0, -104])
    poly(g, '#9aa2ba', [0, 1, 14, -23, 14, -104, 0, -104])
    poly(g, '#5a6078', [-2, -20, -2, -104, 2, -104, 2, -20])
    poly(g, '#5a3408', [-40, -102, 40, -102, 34, -117, -34, -117])
    poly(g, '#f0b840', [-37, -104, 37, -104, 32, -115, -32, -115])
    poly(g, '#8a2838', [-6, -115, 6, -115, 6, -170, -6, -170])
  })
  felling(S, P, 0.42)
  // For a good deed there are flowers.
  for (let i = 0; i < 16 && t > 0.56; i++) {
    const fallen = seg(t, 0.56 + 0.012 * i, 0.95 + 0.012 * i)
    const petal = { x: 34 + 7.5 * ((7 * i) % 16) + 5 * Math.sin(8 * T + i), y: lerp(44, 200, fallen) }
    if (fallen > 0) Kit.flower(g, petal.x, petal.y, 4 + (i % 3), 4 * T + i, ['#ff8ab0', '#ffe080', '#ffffff'][i % 3], 1)
  }
  const hand = standing(S, P, lerp(78, Math.min(112, main.x - 92), Kit.eOut(seg(t, 0.28, 0.38))), 0.74, {
    pose: t > 0.7 ? 'cheer' : swung ? 'strike' : 'raise',
    v: { ...unarmed(P), ...(swung && { mouth: 'open' }) },
  })
  sword(g, hand.x, hand.y, t > 0.7 ? -1.2 : swung ? 0.1 : -1.3, swung ? 54 : 32, 1)
  burstOn(S, 'phys', main, 0.42, 1.2)
  if (t >= 0.42) shards(g, 2 * (t - 0.42), main.x, main.y, 14, 6, '#8a8a9a', 60, '#d8d8e0')
  vignette(g, 0.35)
}

export const quadykSkill = {
  skill: {
    line: 'Доброе дело! Раз!',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.34, 'rumble'],
      [0.42, 'crit'],
    ],
    act: dropTheBlade,
  },
} satisfies Partial<Kit.HeroFilms>
