// Fogor: she joins seven stars into a constellation, and the sky answers with a starfall.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { telescope } from './props.ts'

const { dying, eOut, fireTail } = Kit
const { lerp, lighter, line, placed, rgba, seg, shine } = Kit
const { sm, stageEdges, standing, star5, thrown } = Kit

const STARS = [
  [26, 150],
  [58, 112],
  [94, 106],
  [124, 88],
  [138, 128],
  [188, 112],
  [184, 60],
]

function drawTheStars(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const whole = dying(t, 0.85, 1.3)

  S.bg('space', T, { drift: 14 })
  // It pales once its stars come down.
  g.save()
  g.globalAlpha = 1 - 0.7 * seg(t, 0.95, 1.15)
  STARS.forEach(([x, y], i) => {
    const k = eOut(seg(t, 0.08 + 0.09 * i, 0.23 + 0.09 * i))
    if (k <= 0) return
    const [fromX, fromY] = STARS[Math.max(0, i - 1)]
    lighter(g, () => line(g, rgba('#ffe0a0', 0.7), 1 + whole, fromX, fromY, lerp(fromX, x, k), lerp(fromY, y, k)))
    shine(g, x, y, (16 + 14 * whole) * k, '#ffd070', 0.75 + 0.15 * Math.sin(8 * T + i))
    Kit.star5(g, x, y, (5 + 3 * whole) * k, T + i, '#fff6d0')
  })
  g.restore()
  for (let i = 0; i < 5; i++) {
    const k = seg(t, 0.8 + 0.06 * i, 1.1 + 0.06 * i)
    if (k <= 0 || k >= 1) continue
    const x = lerp(right, left - 40, k)
    const y = 10 + 20 * ((3 * i) % 5) + 130 * k
    fireTail(g, x, y, Math.atan2(130, left - 40 - right), 90, 3, '#ffffff')
    shine(g, x, y, 12, '#ffffff', 0.9)
  }
  shine(g, 250, 140, 80, '#ffb060', 0.25)
  // The others look up from the hill.
  Kit.ell(g, '#2a2450', 160, 250, 330, 52)
  Kit.ell(g, '#14102c', 160, 253, 330, 52)
  const seen = t < 0.85 ? 'stand' : 'lift'
  for (const [i, ally] of Kit.otherAllies(P).entries()) standing(S, ally, 52 + 46 * i, 0.42, { behind: true, pose: seen })
  // A star for each of them: it comes down to the hand that they hold up.
  for (const i of Kit.otherAllies(P).keys()) {
    const k = eOut(seg(t, 0.88 + 0.07 * i, 1.14 + 0.07 * i))
    if (k <= 0) continue
    const { x, y } = thrown({ x: 190 + 46 * i, y: 20 }, { x: 52 + 46 * i, y: 122 }, k)
    if (k < 0.97) fireTail(g, x, y, 2.5, 50 * (1 - k) + 8, 4, '#ffe0a0')
    shine(g, x, y, 26, '#ffd070', 0.9)
    star5(g, x, y, 8, 2 * T + i, '#fff6d0')
  }
  const hand = Kit.whole(S, P, 258, { flip: true, pose: t < 0.8 ? 'aim' : 'cheer', v: t > 0.8 ? { mouth: 'open' } : undefined })
  if (t < 0.8) placed(g, hand.x + 14, hand.y, lerp(-2.9, -2.5, sm(seg(t, 0.08, 0.8))), 1, () => telescope(g))
}

export const fogorUlt = {
  ult: {
    line: 'Звездопад — за мой счёт!',
    side: 'r',
    d: 1.35,
    team: 'speed',
    sfx: [
      [0.2, 'glint'],
      [0.5, 'glint'],
      [0.85, 'star4'],
    ],
    act: drawTheStars,
  },
} satisfies Partial<Kit.HeroFilms>
