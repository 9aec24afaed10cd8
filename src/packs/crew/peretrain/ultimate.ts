// Peretrain: his polearm catches the lightning, and he slams it into the ground.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, dying, eIn, ell, eOut } = Kit
const { flare, hero, hx, jolted, lerp, lighter, liveBolt, placed } = Kit
const { poly, rect, rgba, seg, shine, stageEdges } = Kit
const SLAM = 0.85
const PIVOT = { x: 143, y: 198 }
const LENGTH = 180
const RAISED = -1
const DOWN = -0.05
export const SPARK = '#e0b0ff'

function stormClouds(g: Context, T: number, lit: number): void {
  const [left, right] = stageEdges(g)
  for (const [ink, y] of [
    [rgba('#8a62c0', 0.35 + 0.6 * lit), 39],
    ['#241a38', 36],
    ['#140e22', 24],
  ] as const) {
    for (let i = 0; left + 38 * i < right + 30; i++) {
      ell(g, ink, left + 38 * i + 6 * Math.sin(T + i) + (y < 30 ? 19 : 0), y + 8 * hx(i, 1, 3), 32, 13 + 6 * hx(i, 2, 3))
    }
  }
}

function polearm(g: Context): void {
  rect(g, '#4a4660', -20, -2, LENGTH - 20, 5)
  rect(g, '#b0a8c8', -20, -2, LENGTH - 20, 1)
  poly(g, '#5a5670', [LENGTH - 48, -4, LENGTH - 22, -7, LENGTH, 0, LENGTH - 16, 13, LENGTH - 42, 14])
  poly(g, '#e4dcf8', [LENGTH, 0, LENGTH - 16, 13, LENGTH - 42, 14, LENGTH - 18, 8])
  rect(g, '#a868f0', LENGTH - 52, -6, 5, 14)
}

function slamThePolearm(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const rot = lerp(RAISED - 0.1 * seg(t, 0.4, 0.75), DOWN, eIn(seg(t, SLAM - 0.1, SLAM)))
  const x = PIVOT.x + (LENGTH - 22) * Math.cos(rot)
  const y = PIVOT.y + (LENGTH - 22) * Math.sin(rot)
  const struck = t > 0.32 && t < 0.5

  backdrop(S, P, 0.62, '#0a0612')
  shine(g, 130, 150, 90, P.col, 0.3)
  stormClouds(g, T, struck ? 1 : dying(t, SLAM, 1.2))
  jolted(S, SLAM, 4, () => {
    if (t > SLAM - 0.1)
      lighter(g, () => arc(g, rgba(P.col, 0.45 * (1 - seg(t, SLAM, 1.05))), 30, PIVOT.x, PIVOT.y, 160, 160, RAISED - 0.1, rot))
    placed(g, PIVOT.x, PIVOT.y, rot, 1, () => polearm(g))
    hero(S, P, 130, t < SLAM ? 262 : 268, { v: Kit.unarmed(P) })
    if (t < SLAM) {
      if (struck) for (const [i, aside] of [-70, 60].entries()) liveBolt(S, [x + aside, 20, x, y], i, P.col, 3)
      shine(g, x, y, 14 + 34 * seg(t, 0.2, 0.6), P.col, 0.9)
      Kit.sparks(g, T, x, y, t > 0.32 ? 22 : 6, 3, SPARK, 36)
      return
    }
    const reach = eOut(seg(t, SLAM, SLAM + 0.4))
    for (let i = 0; i < 6; i++) {
      liveBolt(S, [300, 190, 300 - (330 - 22 * i) * reach, 190 + (18 - 9 * i) * reach], i, P.col, 2, 1 - 0.6 * seg(t, 1.1, 1.35))
    }
    shine(g, 300, 190, 70, P.col, 0.9)
    Kit.shards(g, seg(t, SLAM, 1.35), 300, 180, 14, 2, '#6a6480', 90, SPARK)
  })
  flare(S, '#c07aff', 0.5, SLAM, 1.25)
}

export const peretrainUlt = {
  ult: {
    line: 'Дальше — никому.',
    side: 'l',
    d: 1.35,
    sfx: [
      [0.1, 'tech'],
      [0.38, 'rumble'],
      [0.85, 'break'],
    ],
    act: slamThePolearm,
  },
} satisfies Partial<Kit.HeroFilms>
