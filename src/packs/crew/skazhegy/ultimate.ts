// Skazhegy: under a blood moon he draws the cracked blade, cuts twice, and one more sword stands in the field.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { eIn, eOut, FLOOR, hx, lerp, path, placed, poly, rect, seg, shine, skyOf, stageEdges } = Kit

const CUTS = [0.95, 1.08] as const
const LANDS = 1.42

const stuck = Kit.prop((g, { rust }: { rust: boolean }) => {
  const [steel, edge, grip] = rust ? ['#5c3038', '#a05048', '#3c1c28'] : ['#8c94b0', '#e4ecff', '#2c3c6c']
  rect(g, steel, -3, -44, 6, 46)
  rect(g, edge, -3, -44, 2, 46)
  if (rust) poly(g, '#2c1018', [3, -30, -1, -27, 3, -24])
  poly(g, rust ? '#7c3c38' : '#d8b050', [-10, -48, 10, -48, 8, -44, -8, -44])
  rect(g, grip, -2, -60, 4, 12)
  Kit.ell(g, rust ? '#7c3c38' : '#d8b050', 0, -61, 3, 3)
})

function field(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#14040c', '#c03c2c', [0.45, '#4c0c18'], [0.7, '#8c2020'])
  for (const [ink, lit, y, high] of [
    ['#5c1420', '#8c2c2c', 182, 40],
    ['#34081a', '#641c26', 190, 22],
  ] as const)
    for (let x = left - 20, i = 0; x < right + 50; x += 44, i++) {
      const top = y - high * (0.4 + 0.7 * hx(i, high, 3))
      poly(g, ink, [x - 44, y + 6, x, top, x + 46, y + 6])
      poly(g, lit, [x, top, x + 46, y + 6, x + 20, y])
    }
  Kit.vgrad(g, 186, Kit.LH, [
    [0, '#6c1c20'],
    [1, '#1c0610'],
  ])
  for (let i = 0; i < 60; i++) {
    const [x, near] = [lerp(left, right, hx(i, 1, 5)), hx(i, 2, 5)]
    path(g, i % 2 ? '#a03830' : '#3c0c18', 1, [x, 192 + 20 * near, x + 3, 185 + 18 * near])
  }
}

const DRAWS = poseOf([10, 8, [24, 62], [40, 70], [-26, -12], [30, 4]], 'draws it from the ground')

function wakeTheBlade(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const v = { ...Kit.unarmed(P), mood: 'stern' } as const
  bgLayer(g, 'skazhegy field', field)
  S.lamp({ at: [216, 74], colour: '#ff8a70', reach: 150, shadow: '#1c0412', depth: 0.6 })
  shine(g, 216, 80, 120, '#ff4a32', 0.5)
  const swords = (n: number, near: number): void => {
    const [left, right] = stageEdges(g)
    for (let i = 0; i < n; i++)
      stuck(S, lerp(left, right, (i + 0.3 + 0.5 * hx(i, 1, 14)) / n), 192 + 9 * hx(i, 3, 14) * near, {
        s: 0.7 + 0.5 * hx(i, 2, 14),
        rot: 0.7 * hx(i, 4, 14) - 0.35,
        rust: true,
      })
  }
  const sword = ({ x, y }: Kit.Point, rot: number, s: number, woken: number): void =>
    placed(g, x, y, rot, s, () => {
      g.scale(1.1, 2.3)
      Kit.crackBlade(g, 0, 0, 0, 96, 1, woken)
    })
  if (t < 0.42) {
    // He takes his own out of the row, and it wakes.
    Kit.moon(S, 224, 96, { s: 1.2, col: '#d8402e' })
    swords(9, 0.4)
    const up = seg(t, 0.16, 0.32)
    const at = [112, lerp(268, 262, up), { k: 2.3, pose: up > 0 ? 'reach' : DRAWS, v }] as const
    Kit.wielding(S, P, at, (hand) => sword(hand!, up > 0 ? lerp(1.2, -0.9, eOut(up)) : 1.5, 1, eOut(seg(t, 0.1, 0.36))))
    Kit.embers(g, T, 50, 6, 60, 260, FLOOR, '#ff6a4a')
    return
  }
  Kit.moon(S, 216, 82, { s: 0.85, col: '#d8402e' })
  swords(11, 1)
  const struck = t - CUTS[0]
  const them = Kit.victims(S, P, 252, 206, ...CUTS)
  const { x, y } = Kit.chestOf(them)
  const cut = CUTS.findLastIndex((at) => t >= at - 0.05)
  const run = eIn(seg(t, 0.46, CUTS[0] - 0.05))
  const hisX = lerp(48, 118, run)
  const pose = cut < 0 ? (t < 0.5 ? 'poise' : Kit.stride(t, 8)) : cut ? (t < CUTS[1] + 0.2 ? 'raise' : 'proud') : 'strike'
  // Red wind behind him.
  if (cut < 0)
    for (let i = 0; i < 7; i++) {
      const [far, row] = [40 + 90 * run * hx(i, 1, 8), 92 + 17 * i]
      poly(g, Kit.rgba(i % 2 ? '#ff5a3a' : '#ffb098', 0.7), [hisX - 16, row, hisX - 16 - far, row + 3, hisX - 20, row + 4])
    }
  Kit.shadow(g, hisX, 212, 54)
  const rot =
    cut < 0
      ? 2.7
      : cut
        ? t < CUTS[1] + 0.2
          ? lerp(0.5, -0.9, eOut(seg(t, CUTS[1] - 0.05, CUTS[1] + 0.03)))
          : 1.1
        : lerp(-1.8, 0.35, eOut(seg(t, CUTS[0] - 0.05, CUTS[0] + 0.03)))
  Kit.wielding(S, P, [hisX, 213, { k: 2, s: 0.84, pose, v: { ...v, mouth: cut < 0 ? undefined : 'open' } }], (hand) =>
    sword(hand!, rot, 0.86, 1),
  )
  for (const [i, at] of CUTS.entries()) {
    const since = t - at
    const left = Kit.waning(since, 0.04, 0.26)
    if (since < -0.04 || left <= 0) continue
    // One comes down, and one goes up again.
    const [from, to] = i ? [1.1, -1.2] : [-1.2, 1.1]
    const head = lerp(from, to, eOut(seg(since, -0.04, 0.04)))
    const arc = [Math.min(from, head), Math.max(from, head)] as const
    Kit.swoosh(g, Kit.rgba('#ff3a2a', left), 48 * left, x - 92, y + 2, 124, 92, ...arc)
    Kit.swoosh(g, Kit.rgba('#ffe8d8', left), 20 * left, x - 92, y + 2, 124, 92, ...arc)
    Kit.impact(g, x - 6, y, 50, seg(since, 0, 0.3), '#ff6a4a', i + 3)
  }
  if (struck > 0) Kit.shards(g, seg(struck, 0, 0.6), x, y, 18, 4, '#ff5a3a', 110, '#ffd0c0')
  // The loser's sword finds its place.
  const down = seg(t, 1.16, LANDS)
  if (down > 0) {
    const at = Kit.thrown({ x, y: y - 20 }, { x: 182, y: 210 }, down, 74)
    stuck(S, at.x, at.y, {
      s: 1.15,
      rot: down < 1 ? 12 * down + 0.2 : 0.2 + 0.1 * Math.sin(50 * t) * Kit.waning(t, LANDS, 1.55),
      rust: false,
    })
    Kit.impact(g, 182, 208, 26, seg(t, LANDS, 1.6), '#ff8a60', 2)
  }
}

export const skazhegyUlt = {
  ult: {
    line: 'Назови свой меч. Место ему найдётся.',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'swing'],
      [0.5, 'whoosh'],
      [0.95, 'swing'],
      [1.05, 'swing'],
      [1.2, 'crit'],
    ],
    act: wakeTheBlade,
  },
} satisfies Partial<Kit.HeroFilms>
