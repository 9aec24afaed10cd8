// Dashas: a snowflake that she throws closes round a friend.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, eIn, eOut, flake, helpedAlly, hx, lighter } = Kit
const { rgba, seg, shine, shockRing, snowfall, sparks, standing, thrown, vignette } = Kit

const FROST = '#bfefff'
const WHITE = '#ffffff'

/** A shell of frost behind a friend, and ice that grows before the feet. */
function shell({ g, t, T }: Kit.CineStage, x: number): void {
  const grown = eOut(seg(t, 0.46, 0.62))
  const r = 56 * grown
  shine(g, x, 144, 1.4 * r, '#8adfff', 0.5)
  lighter(g, () => {
    Kit.ell(g, rgba('#6ac8ff', 0.22 * grown), x, 144, r, r)
    flake(g, x, 144, 0.95 * r, 0.3 + 0.5 * T, rgba(WHITE, 0.8))
    flake(g, x, 144, 0.6 * r, 0.8 - 0.7 * T, rgba(FROST, 0.8))
  })
  shockRing(g, FROST, 3, x, 144, r, 0.9)
  shockRing(g, WHITE, 2, x, 144, r + 40 * seg(t, 0.5, 0.75), 1 - seg(t, 0.5, 0.75))
}

function coverAFriend(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const caught = eOut(seg(t, 0.02, 0.24))

  backdrop(S, P, 0.45, '#06223a')
  snowfall(g, T, 30, 13, { a: 0.5 })
  if (t > 0.46) shell(S, Kit.mateOf(P).x)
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
  for (let i = 0; i < 7 && t > 0.46; i++) {
    const height = (22 + 16 * hx(i, 4, 8)) * eOut(seg(t, 0.46 + 0.02 * i, 0.62 + 0.02 * i))
    Kit.crystal(g, friend.x + 17 * (i - 3), 199 - 2 * (i % 2), height, 0.16 * (i - 3) - Math.PI / 2, 0.95)
  }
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
