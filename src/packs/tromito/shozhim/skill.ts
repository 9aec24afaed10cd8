// Shozhim turns into the pink guardian, who wraps an ally in a cocoon.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { CHARS } from '../../../core/content/heroes.ts'

const { backdrop, cocoon, during, eased, eOut, helpedAlly, lerp, rect, seg, shine, standing, star5, thrown, vignette } = Kit
const { waning } = Kit
const PINK = '#ff7ac8'

const inPink = ({ id, look }: Kit.SkillProps) => ({ look: CHARS[id].pinkLook ?? look })

/** A quilted heart with a border of lace, 50 in half its width. */
const cushion = Kit.prop((g) => {
  const [lace, pink, deep, pale] = ['#ffe4f2', '#f070b4', '#c83c88', '#ffb0d8']
  for (let i = 0; i < 40; i++) {
    const angle = (Math.PI * i) / 20
    const y = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle)
    Kit.ell(g, lace, 53 * Math.sin(angle) ** 3, 8 - 3.4 * y, 5, 5)
  }
  Kit.heart(g, 0, -6, 47, deep, 1)
  Kit.heart(g, 0, -6, 43, pink, 1)
  for (let row = 0; row < 6; row++)
    for (let i = 0; i < 7; i++) {
      const [x, y] = [13 * (i - 3) + (row % 2 ? 6.5 : 0), -28 + 12 * row]
      if (Math.abs(x) > 40 - Math.max(0, y + 2) || y > 44) continue
      Kit.ell(g, deep, x, y, 2, 2)
      Kit.ell(g, pale, x - 0.6, y - 0.8, 1.1, 1.1)
    }
  Kit.ell(g, '#fff0f8', -28, -17, 5, 8, 0.7)
})

function transform(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const chest = { x: 150, y: 144 }
  const change = seg(t, 0.3, 0.6)
  const open = eased(t, 0.6, 0.8)

  backdrop(S, P, 0.5 + 0.2 * change * waning(t, 0.6, 0.8), '#1a0614')
  if (t < 0.6) standing(S, P, 150, 0.8, { pose: t < 0.1 ? 'proud' : t < 0.3 ? 'reach' : 'open', v: { closed: t >= 0.3 } })
  else standing(S, inPink(P), 150, 0.8, { pose: t < 0.9 ? 'cheer' : 'guard', v: { closed: t >= 0.9 } })
  if (t < 0.3) {
    shine(g, 167, 155, 14, PINK, seg(t, 0, 0.3))
    rect(g, '#c8c8d0', 164, 152, 6, 6)
    rect(g, '#2a2a34', 165, 153, 4, 3)
  }
  if (during(t, 0.3, 0.6)) {
    const r = lerp(50, 10, change)
    shine(g, chest.x, chest.y, 80 * eOut(change), PINK, 0.8 * Math.sin(Math.PI * change))
    for (let i = 0; i < 10; i++) {
      const angle = 4 * T + 0.2 * Math.PI * i
      star5(g, chest.x + r * Math.cos(angle), chest.y + 1.4 * r * Math.sin(angle), 4, angle, '#ffd0f0')
    }
  }
  if (open > 0) {
    const a = 1 - seg(t, 0.9, 1) / 2
    shine(g, chest.x, chest.y, 50 * open, PINK, 0.4 * a)
    cocoon(g, '#ff9ad8', chest, 34 * open, 70 * open, a)
  }
  vignette(g, 0.35)
}

function wrapInLove(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const closing = eased(t, 0.38, 0.56)
  const { x } = Kit.mateOf(P)
  const beat = 1 + 0.07 * Math.max(0, Math.sin(22 * t)) * seg(t, 0.56, 0.6)

  backdrop(S, P, 0.45, '#1a0614')
  // It comes from far out and closes round the friend.
  if (closing > 0) {
    const size = lerp(110, 44, closing) * beat
    shine(g, x, 134, 110 * closing, PINK, 0.55)
    cushion(S, x, 130 - 0.1 * size, { s: size / 46, a: closing, grows: true })
  }
  const mate = helpedAlly(S, P, 'guard')
  const hand = standing(S, inPink(P), 84, 0.74, { pose: t < 0.5 ? 'reach' : 'guard', v: { closed: t >= 0.5 } })
  if (t < 0.4) {
    const at = thrown(hand, mate, eased(t, 0.15, 0.4), 30)
    shine(g, at.x, at.y, 24, PINK, 0.8)
    Kit.heart(g, at.x, at.y - 3, 9 * seg(t, 0, 0.15), '#ffd0f0', 1)
  }
  for (let i = 0; i < 7 && t > 0.5; i++) {
    const life = (1.1 * t + i / 7) % 1
    Kit.heart(
      g,
      x + 22 * (i - 3) + 5 * Math.sin(5 * T + i),
      196 - 110 * life,
      3 + (i % 3),
      '#ffb0dc',
      Math.abs(i - 3) < 2 ? 0 : 1 - life,
    )
  }
  vignette(g, 0.35)
}

export const shozhimSkill = {
  skill: {
    from: 150,
    line: 'Превращаюсь. Увы.',
    d: 1,
    sfx: [
      [0.02, 'select'],
      [0.36, 'sparkle'],
      [0.7, 'shield'],
    ],
    act: transform,
  },
  cuts: {
    pink: {
      line: 'Любовь, и так далее',
      d: 0.85,
      sfx: [
        [0.02, 'sparkle'],
        [0.4, 'shield'],
      ],
      act: wrapInLove,
    },
  },
} satisfies Partial<Kit.HeroFilms>
