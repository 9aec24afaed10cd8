// Gabesku: her rifle points at one ally, whose turn it is at once.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, eased, glow, helpedAlly, hStreaks, lighter, line, mateOf, path, placed, poly, poseOf, rect } = Kit
const { rgba, seg, standing, thing, thrown, vignette } = Kit

const ORDER = '#7affc8'
const POINTS = poseOf([0, 0, [0, 0], [10, 14], [0, 0], [0, 0]], 'points a rifle')

const rifle = thing((g) => line(g, '#3a3a48', 3, -46, 0, 0, 0))

/** A banner that flutters while there is wind. */
function standard(g: Context, T: number, wind: number): void {
  rect(g, '#4a4a5a', 33, 90, 2, 120)
  for (let i = 0; i < 6; i++) {
    const x = 35 + 8 * i + 3 * wind * Math.sin(8 * T - i)
    const y = 92 + 2 * wind * Math.cos(8 * T - i)
    rect(g, i % 2 ? '#e8f0ff' : '#c8d8f0', x, y, 9, 36)
    rect(g, '#2a4a8a', x, y + 14, 9, 8)
  }
}

function orderTheAdvance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const left = 1 - seg(t, 0.8, 0.9)

  backdrop(S, P, 0.5, '#06101c')
  standard(g, T, 1 - seg(t, 0.65, 0.9))
  const hand = standing(S, P, 84, 0.78, { pose: POINTS })
  const ally = helpedAlly(S, P)
  const muzzle = { x: hand.x + 40 * eased(t, 0, 0.25), y: hand.y }
  rifle(g, muzzle.x, muzzle.y)
  lighter(g, () => {
    for (let i = 0; i < 4; i++) {
      const k = seg(t - 0.04 * i, 0.3, 0.48)
      const { x, y } = thrown(muzzle, ally, k)
      const back = 7 * Math.sign(muzzle.x - ally.x)
      if (during(k, 0, 1)) path(g, ORDER, 3, [x + back, y - 7, x, y, x + back, y + 7])
    }
    if (t < 0.55) return
    const top = (mateOf(P).self ? 46 : 70) - 8 * eased(t, 0.55, 0.7)
    placed(g, ally.x, top, 0, 1, () => poly(g, rgba(ORDER, left), [0, 0, 9, 10, 3, 10, 3, 20, -3, 20, -3, 10, -9, 10]))
    glow(g, ally.x, ally.y, 30, ORDER, 0.5 * left)
    hStreaks(g, T, 8, 5, 400, '#bfffe6', 0.6 * left, ally.y - 40, ally.y + 40)
  })
  vignette(g, 0.35)
}

Kit.addFilms('gabesku', {
  skill: {
    line: 'Извольте: вперёд!',
    d: 0.9,
    sfx: [
      [0.02, 'buff'],
      [0.36, 'whoosh'],
    ],
    act: orderTheAdvance,
  },
})
