// Fogor: she joins seven stars into a constellation, and the sky answers with a starfall.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, fireTail, lerp, lighter, line, rgba, seg, addGlow, stageEdges } = Kit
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

  S.bg('space', T, { drift: 14 })
  STARS.forEach(([x, y], i) => {
    // The stars follow each other by 0.09, and the last is done at 0.77, just before the first
    // streak falls at 0.8.
    const k = eOut(seg(t, 0.08 + 0.09 * i, 0.23 + 0.09 * i))
    if (k <= 0) return
    // The first star has none before it and starts from itself, so its line has no length.
    const [fromX, fromY] = STARS[Math.max(0, i - 1)]
    lighter(g, () => line(g, rgba('#ffe0a0', 0.7), 1, fromX, fromY, lerp(fromX, x, k), lerp(fromY, y, k)))
    addGlow(g, x, y, 16 * k, '#ffd070', 0.8)
    Kit.star5(g, x, y, 5 * k, T + i, '#fff6d0')
  })
  for (let i = 0; i < 5; i++) {
    const k = seg(t, 0.8 + 0.06 * i, 1.1 + 0.06 * i)
    if (k <= 0 || k >= 1) continue
    // `(3 * i) % 5` runs 0, 3, 1, 4, 2, so the streaks start at 10, 70, 30, 90 and 50 and not in a
    // row from top to bottom.
    const y = 10 + 20 * ((3 * i) % 5) + 130 * k
    // The angle is made from the whole flight, 130 down and from the right edge to 40 beyond the
    // left, so the tail lies along its path.
    fireTail(g, lerp(right, left - 40, k), y, Math.atan2(130, left - 40 - right), 90, 3, '#ffffff')
  }
  Kit.hero(S, P, 250, 262, { flip: true })
}

Kit.addFilms('fogor', {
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
})
