// Quadyk points her sword, and a far greater one falls from the sky.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, burstOn, eIn, felling, lerp, mainFoe, poly, seg, shards, shine, standing, sword, unarmed } = Kit
const { vignette } = Kit

/** As broad as a foe; its tip is at the point. */
const justice = Kit.prop((g) => {
  const [steel, light, deep, gold, grip] = ['#9aa2ba', '#e8ecf8', '#5a6078', '#f0b840', '#8a2838']
  poly(g, steel, [0, 4, -16, -22, -16, -104, 16, -104, 16, -22])
  poly(g, light, [0, 4, -16, -22, -16, -104, -3, -104, -3, -16])
  poly(g, deep, [-3, -18, -3, -104, 3, -104, 3, -18])
  for (let rune = 0; rune < 5; rune++) {
    const y = -90 + 14 * rune
    poly(g, '#ffb050', [0, y - 4, 2.4, y, 0, y + 4, -2.4, y])
  }
  for (const [x, y] of [
    [-16, -60],
    [16, -42],
  ] as const)
    poly(g, deep, [x, y, x, y + 7, x - 0.3 * x, y + 3])
  poly(g, gold, [-40, -103, -30, -108, 30, -108, 40, -103, 35, -118, -35, -118])
  for (const x of [-28, -14, 14, 28]) Kit.ell(g, '#fff0b0', x, -112, 2, 2)
  Kit.ell(g, '#d83a4a', 0, -111, 6, 5)
  poly(g, grip, [-6, -118, 6, -118, 6, -170, -6, -170])
  for (let turn = 0; turn < 8; turn++) Kit.rect(g, '#c85868', -6, -124 - 6 * turn, 12, 2)
})

function dropTheBlade(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const swung = t >= 0.3
  const point = lerp(BAR - 10, main.y + 4, eIn(seg(t, 0.2, 0.42)))

  backdrop(S, P, 0.55, '#100a08')
  // It is as broad as the foe, and stays in the floor.
  const { x } = main
  shine(g, x, 120, 100 * seg(t, 0.36, 0.46), '#ffe0a0', 0.5)
  justice(S, x + 12, point, { rot: 0.07 })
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
