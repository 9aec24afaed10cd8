// Dashas: a snowflake that she throws becomes a picture, and a friend is safe in it.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, eIn, eOut, flake, helpedAlly } = Kit
const { rgba, seg, shine, shockRing, snowfall, sparks, standing, thrown, vignette } = Kit

const FROST = '#bfefff'
const WHITE = '#ffffff'

/** A photograph as tall as the friend, who stands before the frost in it. */
function snapshot({ g, t, T }: Kit.CineStage, x: number): void {
  const grown = eOut(seg(t, 0.46, 0.6))
  shine(g, x, 144, 110 * grown, '#8adfff', 0.5)
  Kit.placed(g, x, 146, 0.3 * (1 - grown) - 0.05, grown, () => {
    Kit.rect(g, '#4a7ca8', -56, -70, 116, 140)
    Kit.rect(g, '#f6fbff', -58, -72, 116, 140)
    Kit.vgrad(g, -64, 44, [[0, '#2f78b8'], [0.6, '#7cc4ea'], [1, '#d4f0fc']], -50, 100) // biome-ignore format: one sky
    flake(g, -2, -18, 44, 0.3 + 0.25 * T, rgba(WHITE, 0.8))
    for (const [fx, fy, r] of [
      [-36, -46, 9],
      [36, 22, 10],
      [34, -50, 7],
      [-38, 24, 7],
    ] as const)
      flake(g, fx, fy, r, r - 0.6 * T, FROST)
    // The number of the take.
    for (let i = 0; i < 4; i++) Kit.rect(g, '#e05a8a', 34 + 4 * i, 50, 2, 9)
  })
  shockRing(g, WHITE, 2, x, 144, 60 + 60 * seg(t, 0.48, 0.75), 1 - seg(t, 0.48, 0.75))
}

function coverAFriend(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const caught = eOut(seg(t, 0.02, 0.24))

  backdrop(S, P, 0.45, '#06223a')
  snowfall(g, T, 30, 13, { a: 0.5 })
  if (t > 0.46) snapshot(S, Kit.mateOf(P).x)
  const friend = helpedAlly(S, P)
  const pose = t < 0.28 ? 'cheer' : t < 0.62 ? 'reach' : 'proud'
  const hand = standing(S, P, 84, 0.64, { pose, v: t < 0.62 ? { mouth: 'open' } : undefined })
  // It grows between her hands, flies and opens behind the friend.
  const flown = eIn(seg(t, 0.28, 0.46))
  const star = thrown({ x: 84, y: 86 }, friend, flown, 20)
  if (t < 0.46) {
    if (flown > 0) Kit.fireTail(g, star.x, star.y, 0.3, 60 * flown, 5, FROST, 0.8)
    shine(g, star.x, star.y, 26 * caught, FROST, 0.8)
    flake(g, star.x, star.y, 17 * caught, 3 * T + 6 * flown, WHITE)
  }
  if (during(t, 0.28, 0.4)) sparks(g, T, hand.x, hand.y, 8, 4, FROST, 24)
  Kit.flare(S, WHITE, 0.7, 0.46, 0.62)
  vignette(g, 0.35)
}

export const dashasSkill = {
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
} satisfies Partial<Kit.HeroFilms>
