// Fogor watches the sky, where the pass becomes the missing star of a new constellation: the train.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eOut, hx, rgba, seg } = Kit
const { sin } = Math
const GOLD = '#ffd890'

const FIRST_STARS = [
  [40, 60],
  [62, 46],
  [90, 54],
  [104, 40],
  [126, 58],
] as const

/** An engine that faces left: its headlamp, boiler, funnel, cab, and the frame with its plough. */
const OUTLINE = [
  [0, 18],
  [6, 8],
  [12, 8],
  [9, -8],
  [23, -8],
  [20, 8],
  [54, 8],
  [54, -6],
  [84, -6],
  [80, 30],
  [-4, 34],
  [6, 26],
] as const
/**
 * Each wheel gives four points, an open arc hanging from the frame, and flatMap puts all twelve
 * into one flat list. The segments below count on four points to a wheel.
 */
const WHEELS = [22, 44, 66].flatMap(
  (x) =>
    [
      [x - 8, 33],
      [x - 4, 42],
      [x + 4, 42],
      [x + 8, 32],
    ] as const,
)
const EXPRESS_STARS = [...OUTLINE, ...WHEELS]
/**
 * Segments are pairs of indexes into EXPRESS_STARS. The remainder closes the outline by joining
 * its last point to the first. The twelve wheel points follow the outline's twelve, so the first
 * wheel gets 12-13, 13-14 and 14-15; every fourth point starts no segment, which keeps 15 from
 * being joined to 16 on the next wheel.
 */
const EXPRESS_SEGS = [
  ...OUTLINE.map((_, i) => [i, (i + 1) % OUTLINE.length] as const),
  ...WHEELS.flatMap((_, i) => (i % 4 < 3 ? [[OUTLINE.length + i, OUTLINE.length + i + 1] as const] : [])),
]

function express(g: Context, k: number, x: number, y: number, s: number): void {
  Kit.constellation(g, EXPRESS_STARS, EXPRESS_SEGS, k, GOLD, x, y, s)
}

const nightWatch: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('station', T, { kind: 'control' })
  for (const [i, [x, y]] of FIRST_STARS.entries()) {
    const lit = seg(k, 0.1 + 0.15 * i, 0.2 + 0.15 * i)
    // A line grows from the previous star and arrives just as this one is fully lit. The first
    // star has no predecessor, so it takes itself and its line has no length.
    const [fromX, fromY] = FIRST_STARS[Math.max(0, i - 1)]
    Kit.path(g, rgba(GOLD, 0.8), 1, [fromX, fromY, Kit.lerp(fromX, x, lit), Kit.lerp(fromY, y, lit)])
    Kit.twinkle(g, x, y, 6, lit)
  }
  Kit.walker(S, P, 'up', 0, 150, 198)
}

/**
 * The pass lands on the first point of the outline: [0, 18] at scale 1.6 from (150, 70) is (150,
 * 98.8). Move or resize the engine and those numbers must be worked out again.
 */
const discovery: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.bg('space', T)
  express(g, seg(k, 0.25, 0.85), 150, 70, 1.6)
  S.bust(P.look, 86, Kit.BASELINE, 150, { v: k < 0.3 ? undefined : { mouth: 'open' } })
  // While the pass is in flight the shot stops here, so the twinkle and the fading pass at the
  // landing point don't show before it arrives.
  if (k < 0.2) {
    Kit.fly(S, P, k, 0, 0.2, [40, 200], [150, 98.8], { lift: 30, ease: eOut, s: 0.9 })
    return
  }
  Kit.twinkle(g, 150, 98.8, 10 + 2 * sin(9 * T), 1)
  Kit.pass(g, P, 150, 98.8, { s: 0.9, a: 1 - seg(k, 0.2, 0.5) })
}

const astronomer: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    S.bg('station', T, { kind: 'control' })
    express(g, 1, 30, 40, 1.1)
    // The same star as in the shot before, now worked out from this engine's own place and scale.
    Kit.twinkle(g, 30, 40 + 18 * 1.1, 7 + 2 * sin(5 * T), 1)
    // The opacity swings between 0.1 and 1, and the index shifts the phase so that the stars don't
    // blink together.
    for (let i = 0; i < 10; i++)
      Kit.star4(g, Kit.across(g, hx(i, 1, 97)), 34 + 86 * hx(i, 2, 97), 3, rgba(GOLD, 0.55 + 0.45 * sin(3 * T + 2 * i)))
    Kit.stand(g, GOLD)
    Kit.pose(S, P)
  })
}

// The shots change at 1.1 and 2.1, and the last runs to the end at 3.2. 'whoosh' and 'buff' sound
// on those two cuts, so a cut and its sound should move together.
addEntrance('fogor', {
  d: 3.2,
  line: 'Ой. Простите, билет, вы теперь звезда. Созвездие запишите на меня.',
  sfx: [
    [0.15, 'beep'],
    [0.6, 'beep'],
    [1.1, 'whoosh'],
    [1.3, 'glint'],
    [1.6, 'sparkle'],
    [2.1, 'buff'],
  ],
  act: Kit.shots([1.1, 2.1], [nightWatch, discovery, astronomer]),
})
