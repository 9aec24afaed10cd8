// Tregegli's double warms an ally with petals of fire.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eOut, helpedAlly, line, placed, poly, ragefleth, rageflethCard, ray, seg, shine, thrown, vignette } = Kit
const { without } = Kit

/** One feather of the firebird, which points along `rot`. */
function feather(g: Context, { x, y }: Kit.Point, rot: number, s = 1): void {
  shine(g, x, y, 16 * s, '#ff8a40', 0.8)
  placed(g, x, y, rot, s, () => {
    poly(g, '#c83a2c', [-12, 0, -2, -5, 9, -3, 14, 0, 9, 3, -2, 5])
    poly(g, '#ff9a50', [-9, 0, 0, -3, 9, 0, 0, 3])
    line(g, '#fff0c8', 1, -16, 0, 12, 0)
  })
}

function callRefamai(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const open = seg(t, 0.72, 0.9)
  const there = seg(t, 0.3, 0.42)
  const { x } = Kit.mateOf(P)

  backdrop(S, P, 0.45, '#1a0806')
  const broken = rageflethCard(g, 106, 114, t, 0.25)
  if (broken) {
    // The firebird stands behind the guest and spreads its wings.
    const rise = 10 * Kit.hump(seg(t, 0.42, 0.8))
    shine(g, x - 46, 140, 90, '#ff8a40', 0.6 * there)
    Kit.shadow(g, x - 46, 200, 50 * there)
    ragefleth(g, 'refamai', x - 48, 200 - rise, 96, there)
  }
  const mate = helpedAlly(S, P)
  Kit.holding(S, P, 72, 0.74, { ...Kit.breakingCard(t, 0.25), v: without(P, 'handfan') }, (hand) => {
    for (let i = -2; i <= 2; i++) ray(g, i % 2 ? '#e86a50' : '#c84040', 4, hand.x, hand.y, 0.4 * i * open - 1, 10 + 4 * open)
  })
  for (let i = 0; i < 6; i++) {
    const life = seg(t - 0.04 * i, 0.4, 0.85)
    if (life > 0 && life < 1)
      feather(g, { x: x - 90 + 34 * i + 8 * Math.sin(7 * t + i), y: 80 + 120 * life }, 1.2 + 0.7 * Math.sin(8 * t + i), 0.7)
  }
  // The last one comes to rest in a hand.
  const sunk = eOut(seg(t, 0.42, 0.66))
  if (sunk > 0)
    feather(g, thrown({ x: x - 40, y: 96 }, { x: mate.hand.x, y: mate.hand.y - 10 }, sunk, 16), sunk < 1 ? 4 * sunk : -1.3, 1.3)
  vignette(g, 0.35)
}

export const tregegliSkill = {
  skill: {
    line: 'Рефамай, к гостю!',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'snap'],
      [0.5, 'heal'],
    ],
    act: callRefamai,
  },
} satisfies Partial<Kit.HeroFilms>
