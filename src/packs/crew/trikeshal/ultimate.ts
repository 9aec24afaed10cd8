// Trikeshal: he strikes his shield into the snow, and holds the wall of ice until the last shot has broken on it.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, eOut, FLOOR, hx, lerp, poly, rect, seg, shine, stageEdges } = Kit

const STRIKE = 0.5
/** Where each shot meets the ice, and when; the last is the largest. */
const SHOTS = [
  { at: 0.72, y: 92, r: 9 },
  { at: 0.88, y: 130, r: 11 },
  { at: 1.08, y: 108, r: 24 },
] as const

const towerShield = Kit.prop((g) => {
  const plate = (col: string, w: number, h: number): void =>
    poly(g, col, [0, -h, w, -0.7 * h, w, 0.7 * h, 0, h, -w, 0.7 * h, -w, -0.7 * h])
  const [gold, steel, shade, blue] = ['#d8b050', '#d4e0f0', '#9ab0d0', '#2a68e8']
  plate(gold, 23, 49)
  plate(steel, 19, 43)
  poly(g, shade, [0, -43, 19, -30, 19, 30, 0, 43])
  for (const y of [-24, 22]) {
    rect(g, gold, -19, y, 38, 3)
    for (const x of [-16, -9, 7, 14]) rect(g, '#fff0b0', x, y + 0.6, 2, 1.6)
  }
  // A snowflake above, and what blows have left below.
  for (let i = 0; i < 3; i++) {
    const [dx, dy] = [6 * Math.cos((i * Math.PI) / 3), 6 * Math.sin((i * Math.PI) / 3)]
    Kit.path(g, blue, 1.6, [-dx, -31 - dy, dx, -31 + dy])
  }
  Kit.path(g, '#6a80a4', 1.2, [-14, 10, -7, 17, -9, 19])
  Kit.path(g, '#6a80a4', 1.2, [8, -18, 14, -12])
  plate(gold, 9, 15)
  plate(blue, 6.4, 11)
  rect(g, '#ffffff', -3, -6, 2, 5)
})

/** Shoulder to the shield, one leg far back. */
const BRACED = poseOf([22, -20, [56, 92], [70, 96], [-46, -54], [40, -8]], 'braced behind the shield')
const PUSHED = poseOf([12, -6, [58, 104], [66, 112], [-52, -60], [46, 4]], 'pushed back with the shield')

/** Blocks of ice that rise one after the other, each with a lit edge. */
function wall({ g }: Kit.CineStage, t: number, cracked: number): void {
  const right = stageEdges(g)[1]
  for (let i = 0; i < 7; i++) {
    const k = eOut(seg(t, STRIKE + 0.03 * i, STRIKE + 0.2 + 0.03 * i))
    const [x, h] = [210 + 11 * (i % 4) - (i > 3 ? 8 : 0), (i > 3 ? 70 + 34 * hx(i, 1, 3) : 118 + 26 * hx(i, 1, 3)) * k]
    const lean = 12 + 7 * hx(i, 2, 3)
    poly(g, '#2c68a8', [
      x - 11,
      FLOOR + 3,
      x - 8 + 0.6 * lean,
      FLOOR - 0.86 * h,
      x + lean,
      FLOOR - h,
      x + 12 + 0.7 * lean,
      FLOOR - 0.8 * h,
      x + 17,
      FLOOR + 3,
    ])
    poly(g, '#78b8e4', [x - 9, FLOOR + 3, x - 6 + 0.6 * lean, FLOOR - 0.84 * h, x + lean, FLOOR - h + 3, x + 5, FLOOR + 3])
    poly(g, '#dcf4ff', [
      x - 7,
      FLOOR + 3,
      x - 5 + 0.6 * lean,
      FLOOR - 0.82 * h,
      x - 1 + 0.8 * lean,
      FLOOR - 0.88 * h,
      x - 2,
      FLOOR + 3,
    ])
  }
  if (cracked > 0)
    for (const [i, turn] of [-1.2, -0.3, 0.5, 1.5, 2.6, 3.6].entries()) {
      const way = (24 + 20 * hx(i, 1, 6)) * cracked
      const [dx, dy] = [Math.cos(turn), Math.sin(turn)]
      Kit.path(g, '#ffffff', 1.8, [
        234,
        108,
        234 + 0.5 * way * dx - 4 * dy,
        108 + 0.5 * way * dy + 4 * dx,
        234 + way * dx,
        108 + way * dy,
      ])
    }
  shine(g, Math.min(right, 232), 130, 80, '#8ad8ff', 0.3)
}

function raiseTheWall(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  S.bg('snow', T)
  rect(g, Kit.rgba('#061230', 0.45), -8, 0, Kit.LW + 16, Kit.LH)
  if (t < STRIKE - 0.08) {
    // It is as heavy as he is.
    const up = eOut(seg(t, 0.04, 0.24))
    const shot = Kit.closeUp(110, { pose: 'reach', v: { mouth: 'open', mood: 'stern' } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    towerShield(S, hand.x + 24, lerp(hand.y + 80, hand.y + 8, up), { s: 1.45 })
    Kit.grip(S, P.look, ...shot)
    Kit.snowfall(g, T, 60, 9, { speed: 60, wind: -80 })
    return
  }
  const last = SHOTS.findLast(({ at }) => t >= at)
  const since = last ? t - last.at : 1
  const pushed = last ? (last.r / 3) * Kit.waning(since, 0, 0.2) : 0
  Kit.jolted(S, last?.at ?? STRIKE, last ? last.r / 3 : 5, () => {
    Kit.friends(
      S,
      P,
      [
        [22, 202, 0.52],
        [70, 224, 0.66],
        [100, 200, 0.5],
      ],
      (i) =>
        t < 1.2 + 0.03 * i
          ? { pose: t < STRIKE ? 'stand' : 'crouch', v: { closed: t > STRIKE } }
          : { pose: i === 1 ? 'cheer' : 'lift', v: { mood: 'smile', mouth: 'open' } },
    )
    const held = t > 1.26
    const x = 158 - pushed
    Kit.shadow(g, x, 212, 56)
    S.fig(P.look, x, 213, {
      k: 2,
      s: 0.82,
      pose: held ? 'proud' : t < STRIKE ? 'raise' : pushed > 3 ? PUSHED : BRACED,
      v: { mouth: 'open', mood: held ? 'smile' : 'stern' },
    })
    towerShield(S, 206 - pushed, lerp(110, 164, eIn(seg(t, STRIKE - 0.08, STRIKE))), { s: 0.9 })
    wall(S, t, eOut(seg(t, 1.08, 1.14)))
    Kit.impact(g, 206, 206, 60, seg(t, STRIKE, STRIKE + 0.3), '#bfefff', 3)
    const right = stageEdges(g)[1]
    for (const [i, { at, y, r }] of SHOTS.entries()) {
      const k = seg(t, at - 0.2, at)
      if (k > 0 && k < 1) {
        const to = Kit.thrown({ x: right + 50, y: y - 40 }, { x: 246, y }, k)
        Kit.fireTail(g, to.x, to.y, Math.atan2(40, 246 - right - 50), 5 * r, r, '#ff6a30')
        Kit.billow(g, to.x, to.y, 1.6 * r, Kit.FIRE, { k: 0.05, seed: i + Math.floor(12 * t), flat: 1 })
      }
      const gone = t - at
      if (gone < 0) continue
      Kit.billow(g, 252, y, 2.6 * r, Kit.FIRE, { k: seg(gone, 0, 0.3), a: Kit.waning(gone, 0.14, 0.3), seed: i + 3 })
      Kit.shards(g, seg(gone, 0, 0.36), 240, y, 8 + r, i + 2, '#bfefff', 3 * r + 20)
    }
  })
  Kit.snowfall(g, T, 40, 9, { speed: 50, wind: -40 })
}

export const trikeshalUlt = {
  ult: {
    line: 'Шарфы выше, держим стену!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.5, 'break'],
      [0.55, 'rumble'],
      [0.9, 'shield'],
    ],
    act: raiseTheWall,
  },
} satisfies Partial<Kit.HeroFilms>
