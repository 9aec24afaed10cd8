// Peretrain: his polearm catches the lightning, and he slams it into the ground.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, ell, eOut, hx, lerp, liveBolt, placed, poly, rect, seg, addGlow, stageEdges } = Kit
const SLAM = 0.85
const PIVOT = { x: 160, y: 210 }
const LENGTH = 180
export const SPARK = '#e0b0ff'

/** How the polearm is held upright, and brought down. */
const RAISES = Kit.poseOf([0, 0, [0, 0], [24, 44], [0, 0], [0, 0]], 'holds a polearm')
const SLAMS = Kit.poseOf([16, 0, [0, 0], [34, 30], [0, 0], [0, 0]], 'slams a polearm')

function stormClouds(g: Context, T: number): void {
  const [left, right] = stageEdges(g)
  for (const [ink, y] of [
    ['#241a38', 36],
    ['#140e22', 24],
  ] as const) {
    for (let i = 0; left + 38 * i < right + 30; i++)
      ell(g, ink, left + 38 * i + 6 * Math.sin(T + i) + (y < 30 ? 19 : 0), y + 8 * hx(i, 1, 3), 32, 13 + 6 * hx(i, 2, 3))
  }
}

function polearm(g: Context): void {
  rect(g, '#4a4660', 0, -2, LENGTH - 40, 5)
  rect(g, '#b0a8c8', 0, -2, LENGTH - 40, 1)
  poly(g, '#5a5670', [LENGTH - 48, -4, LENGTH - 22, -7, LENGTH, 0, LENGTH - 16, 13, LENGTH - 42, 14])
  poly(g, '#e4dcf8', [LENGTH, 0, LENGTH - 16, 13, LENGTH - 42, 14, LENGTH - 18, 8])
  rect(g, '#a868f0', LENGTH - 52, -6, 5, 14)
}

function slamThePolearm(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const rot = lerp(-1.35, -0.14, eIn(seg(t, SLAM - 0.1, SLAM)))
  const x = PIVOT.x + (LENGTH - 22) * Math.cos(rot)
  const y = PIVOT.y + (LENGTH - 22) * Math.sin(rot)

  backdrop(S, P, 0.62, '#0a0612')
  stormClouds(g, T)
  const him = { v: Kit.unarmed(P), pose: t < SLAM - 0.05 ? RAISES : SLAMS }
  Kit.hero(S, P, 130, t < SLAM ? 262 : 268, him)
  placed(g, PIVOT.x, PIVOT.y, rot, 1, () => polearm(g))
  if (t < SLAM) {
    if (t > 0.32 && t < 0.5) liveBolt(S, [x + 30, 20, x, y], 0, P.col, 3)
    addGlow(g, x, y, 14 + 34 * seg(t, 0.2, 0.6), P.col, 0.9)
    Kit.sparks(g, T, x, y, 18, 3, SPARK, 36)
  } else {
    const reach = eOut(seg(t, SLAM, SLAM + 0.4))
    for (let i = 0; i < 6; i++) liveBolt(S, [300, 190, 300 - (330 - 22 * i) * reach, 190 + (18 - 9 * i) * reach], i, P.col, 2)
  }
  Kit.flare(S, '#c07aff', 0.5, SLAM, 1.25)
}

Kit.addFilms('peretrain', {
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
})
