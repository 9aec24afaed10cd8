// Gabesku: her rifle points at one ally, whose turn it is at once.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, banner, during, eOut, glow } = Kit
const { helpedAlly, hStreaks, lerp, lighter, mateOf, path, placed, poly } = Kit
const { rect, rgba, seg, standing, thrown, vignette } = Kit
const ORDER = '#7affc8'

function orderTheAdvance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const aimed = eOut(seg(t, 0, 0.25))
  const muzzle = { x: 138, y: 144 }
  const left = 1 - seg(t, 0.8, 0.9)

  backdrop(S, P, 0.5, '#06101c')
  // The wind drops, and the cloth comes to rest.
  const waved = Math.min(T, 0.65) + 0.1 * eOut(seg(t, 0.65, 0.9))
  placed(g, 34, 90, 0, 0.5, () => banner(g, 0, 0, (8 / 6) * waved, 1, 6))
  rect(g, '#5a4a30', 33, 90, 2, 120)
  standing(S, P, 84, 0.78)
  const ally = helpedAlly(S, P)
  placed(g, 98, 147, lerp(1.1, -0.08, aimed), 1, () => {
    poly(g, '#7a5a3a', [-14, -1, 20, -1, 20, 2, -2, 2, -14, 6])
    rect(g, '#3a3a48', 0, -3, 40, 3)
    rect(g, '#b0b8cc', 0, -3, 40, 1)
  })
  lighter(g, () => {
    for (let i = 0; i < 4; i++) {
      const k = seg(t - 0.04 * i, 0.3, 0.48)
      const { x, y } = thrown(muzzle, ally, k)
      const back = 7 * Math.sign(muzzle.x - ally.x)
      if (during(k, 0, 1)) path(g, ORDER, 3, [x + back, y - 7, x, y, x + back, y + 7])
    }
    if (t < 0.55) return
    const top = (mateOf(P).self ? 56 : 70) - 8 * eOut(seg(t, 0.55, 0.7))
    placed(g, ally.x, top, 0, 1, () => poly(g, rgba(ORDER, left), [0, 0, 9, 10, 3, 10, 3, 20, -3, 20, -3, 10, -9, 10]))
    glow(g, ally.x, ally.y, 30, ORDER, 0.5 * left)
    hStreaks(g, T, 8, 5, 400, '#bfffe6', 0.6 * left, ally.y - 40, ally.y + 40)
  })
  vignette(g, 0.35)
}

export const gabeskuSkill = {
  skill: {
    line: 'Извольте: вперёд!',
    d: 0.9,
    sfx: [
      [0.02, 'buff'],
      [0.36, 'whoosh'],
    ],
    act: orderTheAdvance,
  },
} satisfies Partial<Kit.HeroFilms>
