// Fogor: she joins seven stars into a constellation, and the sky answers with a starfall.
// A smaller constellation spares three of its stars for the foes.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, burstOn, chestOf, during, dying, eIn, eOut, fireTail } = Kit
const { lerp, lighter, line, path, placed, rect, felling, rgba, seg, shine } = Kit
const { slashMark, sm, stageEdges, standing, star5, stars, thrown, vignette } = Kit
const FIVE_STARS = [
  { x: 120, y: 62 },
  { x: 142, y: 52 },
  { x: 164, y: 64 },
  { x: 180, y: 48 },
  { x: 150, y: 80 },
]
const STARS = [
  [26, 150],
  [58, 112],
  [94, 106],
  [124, 88],
  [138, 128],
  [188, 112],
  [184, 60],
]

function telescope(g: Context): void {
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

const shotAt = (i: number): number => 0.3 + 0.16 * i

function shootThreeStars(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const n = P.foes.length
  const targets = n ? [0, n - 1, Math.floor(n / 2)].map((i) => P.foes[i]) : []
  const lit = eOut(seg(t, 0.05, 0.3))

  backdrop(S, P, 0.55, '#0a0620')
  stars(g, T, 40, 6, 0.6)
  felling(S, P, ...targets.map((_, i) => shotAt(i) + 0.06))
  lighter(g, () =>
    path(
      g,
      rgba('#ffd080', 0.5 * lit),
      1,
      FIVE_STARS.flatMap(({ x, y }) => [x, y]),
    ),
  )
  for (const [i, { x, y }] of FIVE_STARS.entries()) {
    const size = targets[i] && t > shotAt(i) ? seg(t, 0.85, 1) : lit
    shine(g, x, y, 10 * size, '#ffd070', 0.6)
    star5(g, x, y, 3.5 * size, 0, '#fff0b0')
  }
  for (const [i, one] of targets.entries()) {
    const k = eIn(seg(t - shotAt(i), 0, 0.08))
    const from = FIVE_STARS[i]
    const { x, y } = thrown(from, chestOf(one), k)
    slashMark(g, ['#ffb040', 3, '#fff0b0', 1], [from.x, from.y, x, y], k && 1, 1 - seg(t - shotAt(i), 0.08, 0.2))
    if (during(k, 0, 1)) star5(g, x, y, 5, 20 * T, '#ffffff')
    burstOn(S, 'fire', one, shotAt(i) + 0.08, 0.8, i)
  }
  const hand = standing(S, P, 70, 0.78, { pose: t < 0.32 ? 'aim' : t < 0.85 ? 'reach' : 'proud', v: { closed: t > 0.88 } })
  placed(g, hand.x - 14, hand.y, t < 0.32 ? -0.6 : -0.15, 0.8, () => telescope(g))
  vignette(g, 0.35)
}

export const fogor: Kit.HeroFilms = {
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
  skill: {
    line: 'Простите, звёзды!',
    d: 1,
    sfx: [
      [0.02, 'sparkle'],
      [0.36, 'hit'],
      [0.52, 'hit'],
      [0.68, 'crit'],
    ],
    act: shootThreeStars,
  },
}
