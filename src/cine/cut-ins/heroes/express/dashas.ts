// Dashas: the foes in her viewfinder, and a hail of ice when the shutter clicks.
// A snowflake that she throws closes round a friend.
import * as Kit from '../../kit.ts'

const { backdrop, during, eIn, eOut, fireTail, flake, flare, flash, foeCenter, foes, helpedAlly, hx, lerp, lighter } = Kit
const { placed, rect, rgba, seg, shine, shockRing, snowfall, sparks, standing, thrown, vignette } = Kit
const FROST = '#bfefff'
const WHITE = '#ffffff'
const SNAP = 0.55

function focus(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x, y } = foeCenter(P)
  const closed = eOut(seg(t, 0, 0.4))
  backdrop(S, P, 0.1)
  foes(S, P)
  flash(g, '#6a84a8', 0.2)
  vignette(g, 0.5)
  Kit.viewfinder(g, T, g._wide ? 189 : 136)
  Kit.brackets(g, '#9affb0', x, y, lerp(80, 30, closed), lerp(66, 26, closed), 9)
  if (t > 0.4) Kit.brackets(g, '#9affb0', x, y, 31, 27, 10)
  rect(g, '#ffffff', 155, 120, 11, 1)
  rect(g, '#ffffff', 160, 118, 1, 5)
}

function hail(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const aim = foeCenter(P)
  backdrop(S, P, 0.3, '#06223a')
  shine(g, aim.x, aim.y + 20, 130, '#58b8ff', 0.35 * seg(t, 0.8, 1.1))
  Kit.felling(S, P, 0.9, 1.04, 1.2)
  // The camera comes down from her eye, and the ice with it.
  const her = { s: 0.78, pose: t < 0.84 ? 'aim' : 'lift', v: { mouth: 'open' } } as const
  const hand = standing(S, P, 46, her.s, her)
  Kit.handCamera(g, { x: hand.x + 12, y: hand.y - (t < 0.84 ? 5 : 9) }, 1.3, true)
  Kit.grip(S, P.look, 46, Kit.FEET, { k: 2, ...her })
  const places = P.foes.map(({ x }) => x)
  const [left, right] = places.length ? [Math.min(...places) - 26, Math.max(...places) + 30] : [aim.x - 60, aim.x + 100]
  for (let i = 0; i < 18; i++) {
    const since = t - SNAP - 0.03 * i
    if (since <= 0) continue
    const x = lerp(left, right, (((7 * i) % 18) + hx(i, 1, 21)) / 18)
    const y = aim.y + 10 + 34 * hx(i, 2, 21)
    const way = 1 - eIn(seg(since, 0, 0.32))
    const melted = seg(since, 0.32, 0.82)
    const heading = Math.atan2(y + 30, 50)
    const length = 24 + 14 * hx(i, 3, 21)
    placed(g, x - 50 * way, y - (y + 30) * way, heading, 1, () => {
      if (way > 0) fireTail(g, -length, 0, 0, 50, 3, '#8adfff', 0.7)
      Kit.crystal(g, -0.8 * length, 0, length, 0, 1 - melted)
    })
    if (melted > 0 && melted < 1) {
      shine(g, x, y, 22, '#bfefff', 0.7 * (1 - melted) ** 3)
      Kit.shards(g, melted, x, y, 6, i, '#bfefff', 30)
    }
  }
  Kit.snowfall(g, T, 60, 3, { speed: 80, wind: 60 })
  flare(S, '#ffffff', 1, SNAP, SNAP + 0.14)
}

const takeThePicture = (S: Kit.CineStage, P: Kit.CutInProps): void => (S.t < SNAP ? focus : hail)(S, P)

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

export const dashas: Kit.HeroFilms = {
  ult: {
    line: 'Замри, дубль последний!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.12, 'select'],
      [0.5, 'ticket'],
      [0.55, 'glint'],
      [0.85, 'break'],
    ],
    act: takeThePicture,
  },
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
}
