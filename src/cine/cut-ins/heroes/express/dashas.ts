// Dashas: the foes in her viewfinder, and a hail of ice when the shutter clicks.
// A snowflake that she throws closes round a friend.
import * as Kit from '../../kit.ts'

const { backdrop, during, eIn, eOut, fireTail, flake, flare, flash, foeCenter } = Kit
const { foes, helpedAlly, hx, lerp, lighter, line, placed, rect, rgba, seg, shards } = Kit
const { shine, shockRing, snowfall, sparks, standing, thrown, vignette } = Kit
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

function bubble({ g, t, T }: Kit.CineStage, x: number): void {
  const r = 40 * eOut(seg(t, 0.46, 0.62))
  const a = 0.85 - 0.35 * seg(t, 0.7, 0.9)
  shine(g, x, 152, 1.3 * r, '#8adfff', 0.35 * a)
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
  const pose = t < 0.28 ? 'cheer' : t < 0.62 ? 'reach' : 'proud'
  const hand = standing(S, P, 84, 0.76, { pose, v: t < 0.62 ? { mouth: 'open' } : undefined })
  const friend = helpedAlly(S, P)
  shine(g, 88, 64, 16 * charge, FROST, 0.6 * charge)
  flake(g, 88, 64, 11 * charge, 1.5 * T, rgba(WHITE, charge))
  if (during(t, 0.3, 0.46)) {
    const k = eIn(seg(t, 0.3, 0.46))
    const [head, tail] = [k, Math.max(0, k - 0.25)].map((at) => thrown(hand, friend, at, 26))
    line(g, rgba(FROST, 0.5), 2, tail.x, tail.y, head.x, head.y)
    shine(g, head.x, head.y, 8, WHITE, 0.9)
  }
  if (t > 0.46) bubble(S, friend.x)
  if (after > 0) {
    for (let i = 0; i < 4; i++) {
      const angle = (i * Math.PI) / 2 + 2 * after
      shine(g, 84 + 30 * Math.cos(angle), 124 + 20 * Math.sin(angle), 4, WHITE, 1 - after)
    }
    sparks(g, T, 84, 124, 8, 4, FROST, 30)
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
