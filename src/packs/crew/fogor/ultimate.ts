// Fogor: she joins seven stars into a constellation, and the sky answers with a starfall.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { dying, eOut, fireTail, hero } = Kit
const { lerp, lighter, line, placed, rect, rgba, seg, shine } = Kit
const { sm, stageEdges } = Kit
const STARS = [
  [26, 150],
  [58, 112],
  [94, 106],
  [124, 88],
  [138, 128],
  [188, 112],
  [184, 60],
]

export function telescope(g: Context): void {
  for (const [from, half] of [
    [0, 2],
    [14, 3],
    [30, 5],
  ]) {
    rect(g, '#b8862e', from, -half, 18, 2 * half)
    rect(g, '#ffe0a0', from, -half, 18, 1)
    rect(g, '#6a4418', from + 16, -half - 1, 2, 2 * half + 2)
  }
  shine(g, 49, 0, 10, '#bfefff', 0.8)
}

function drawTheStars(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const whole = dying(t, 0.85, 1.3)

  S.bg('space', T, { drift: 14 })
  STARS.forEach(([x, y], i) => {
    const k = eOut(seg(t, 0.08 + 0.09 * i, 0.23 + 0.09 * i))
    if (k <= 0) return
    const [fromX, fromY] = STARS[Math.max(0, i - 1)]
    lighter(g, () => line(g, rgba('#ffe0a0', 0.7), 1 + whole, fromX, fromY, lerp(fromX, x, k), lerp(fromY, y, k)))
    shine(g, x, y, (16 + 14 * whole) * k, '#ffd070', 0.75 + 0.15 * Math.sin(8 * T + i))
    Kit.star5(g, x, y, (5 + 3 * whole) * k, T + i, '#fff6d0')
  })
  for (let i = 0; i < 5; i++) {
    const k = seg(t, 0.8 + 0.06 * i, 1.1 + 0.06 * i)
    if (k <= 0 || k >= 1) continue
    const x = lerp(right, left - 40, k)
    const y = 10 + 20 * ((3 * i) % 5) + 130 * k
    fireTail(g, x, y, Math.atan2(130, left - 40 - right), 90, 3, '#ffffff')
    shine(g, x, y, 12, '#ffffff', 0.9)
  }
  shine(g, 250, 140, 80, '#ffb060', 0.25)
  hero(S, P, 250, 262, { flip: true })
  placed(g, 232, 176, lerp(-2.9, -2.2, sm(seg(t, 0.08, 0.8))), 1, () => telescope(g))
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
