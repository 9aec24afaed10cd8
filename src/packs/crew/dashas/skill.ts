// Dashas: a snowflake that she throws closes round a friend.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, eIn, eOut, flake } = Kit
const { helpedAlly, lerp, lighter, line, rgba, seg, shards } = Kit
const { addGlow, shockRing, snowfall, sparks, standing, thrown, vignette } = Kit
const FROST = '#bfefff'
const WHITE = '#ffffff'

function bubble({ g, t, T }: Kit.CineStage, x: number): void {
  const r = 40 * eOut(seg(t, 0.46, 0.62))
  const a = 0.85 - 0.35 * seg(t, 0.7, 0.9)
  addGlow(g, x, 152, 1.3 * r, '#8adfff', 0.35 * a)
  shockRing(g, FROST, 2, x, 152, r, a)
  shockRing(g, WHITE, 1, x, 152, 0.8 * r, 0.6 * a)
  lighter(g, () => flake(g, x, 152, 0.62 * r, 0.3 + 0.4 * T, rgba(WHITE, 0.55 * a)))
  if (t < 0.6) shards(g, 3 * (t - 0.46), x, 152, 10, 5, FROST, 40)
}

function coverAFriend(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const charge = eOut(seg(t, 0.05, 0.3)) * (1 - seg(t, 0.4, 0.55))
  const after = seg(t, 0.7, 0.9)

  backdrop(S, P, 0.45, '#06223a')
  snowfall(g, T, 30, 13, { a: 0.5 })
  standing(S, P, 84, 0.74, { rot: lerp(0.05, -0.08, eOut(seg(t, 0, 0.25))) })
  const friend = helpedAlly(S, P)
  addGlow(g, 88, 64, 16 * charge, FROST, 0.6 * charge)
  flake(g, 88, 64, 11 * charge, 1.5 * T, rgba(WHITE, charge))
  if (during(t, 0.3, 0.46)) {
    const k = eIn(seg(t, 0.3, 0.46))
    const [head, tail] = [k, Math.max(0, k - 0.25)].map((at) => thrown({ x: 104, y: 144 }, friend, at, 26))
    line(g, rgba(FROST, 0.5), 2, tail.x, tail.y, head.x, head.y)
    addGlow(g, head.x, head.y, 8, WHITE, 0.9)
  }
  if (t > 0.46) bubble(S, friend.x)
  if (after > 0) {
    for (let i = 0; i < 4; i++) {
      const angle = (i * Math.PI) / 2 + 2 * after
      addGlow(g, 84 + 30 * Math.cos(angle), 124 + 20 * Math.sin(angle), 4, WHITE, 1 - after)
    }
    sparks(g, T, 84, 124, 8, 4, FROST, 30)
  }
  vignette(g, 0.35)
}

Kit.addFilms('dashas', {
  skill: {
    line: 'Не моргай, прикрою!',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.46, 'shield'],
      [0.7, 'sparkle'],
    ],
    act: coverAFriend,
  },
})
