// Peretrain: his polearm catches the lightning, and he slams it into the ground.
// He leaps at one foe and a bolt follows him down; his dog approves.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, BAR, burstOn, chestOf, during, dying, eIn, ell, eOut, FEET, felling, flare, hump, hx, jolted } = Kit
const { lerp, lighter, liveBolt, mainFoe, placed, poly, pup, rect, rgba, seg, shine, stageEdges, thrown, vignette } = Kit
const CHARGE = '#c07aff'
const SLAM = 0.85
const HIS = 92
const LENGTH = 130
const RAISED = -0.3
const DOWN = 0.66
const SPARK = '#e0b0ff'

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
  const pose = t < 0.1 ? 'stand' : t < SLAM - 0.06 ? 'reach' : 'strike'
  const PIVOT = Kit.handOf(S, P.look, HIS, Kit.WHOLE.y, { k: 2, s: 0.86, pose })
  const rot = lerp(RAISED - 0.1 * seg(t, 0.4, 0.75), DOWN, eIn(seg(t, SLAM - 0.1, SLAM)))
  const x = PIVOT.x + (LENGTH - 22) * Math.cos(rot)
  const y = PIVOT.y + (LENGTH - 22) * Math.sin(rot)
  const struck = t > 0.32 && t < 0.5

  backdrop(S, P, 0.62, '#0a0612')
  shine(g, 130, 150, 90, P.col, 0.3)
  stormClouds(g, T, struck ? 1 : dying(t, SLAM, 1.2))
  jolted(S, SLAM, 4, () => {
    if (t > SLAM - 0.1)
      lighter(g, () => arc(g, rgba(P.col, 0.45 * (1 - seg(t, SLAM, 1.05))), 30, PIVOT.x, PIVOT.y, 110, 110, RAISED - 0.1, rot))
    Kit.victims(S, P, 262, 206, SLAM, 1.02)
    placed(g, PIVOT.x, PIVOT.y, rot, 1, () => polearm(g))
    Kit.whole(S, P, HIS, {
      s: 0.86,
      pose,
      v: { ...Kit.unarmed(P), mood: 'stern', mouth: pose === 'strike' ? 'open' : undefined },
    })
    if (t < SLAM) {
      if (struck) for (const [i, aside] of [-70, 60].entries()) liveBolt(S, [x + aside, 20, x, y], i, P.col, 3)
      shine(g, x, y, 14 + 34 * seg(t, 0.2, 0.6), P.col, 0.9)
      Kit.sparks(g, T, x, y, t > 0.32 ? 22 : 6, 3, SPARK, 36)
      return
    }
    const reach = eOut(seg(t, SLAM, SLAM + 0.4))
    for (let i = 0; i < 6; i++) {
      // From the blade in the floor to both sides.
      const [way, up] = [(i % 2 ? 1 : -0.5) * (60 + 24 * i), i > 2 ? -70 : 12]
      liveBolt(S, [x, y, x + way * reach, y + up * reach], i, P.col, 3, 1 - 0.6 * seg(t, 1.1, 1.35))
    }
    shine(g, x, y, 80, P.col, 0.9)
    Kit.shards(g, seg(t, SLAM, 1.35), x, y - 4, 14, 2, '#6a6480', 90, SPARK)
  })
  flare(S, '#c07aff', 0.5, SLAM, 1.25)
}

function leapWithTheBolt(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const leap = eOut(seg(t, 0.25, 0.38))
  const { x, y } = thrown({ x: 70, y: FEET }, { x: Math.min(110, main.x - 70), y: FEET }, leap, 30)

  backdrop(S, P, 0.55, '#100818')
  felling(S, P, 0.38)
  // His dog sits by him, leaps at the thunder and looks out from behind him.
  const start = hump(seg(t, 0.36, 0.56))
  const hides = eOut(seg(t, 0.4, 0.62))
  Kit.shadow(g, lerp(34, x - 26, hides), 168, 30)
  placed(g, lerp(34, x - 26, hides), 156 - 34 * start, -0.5 * start, 1.5, () => pup(g, 0, 0, during(t, 0.36, 0.6) || t > 0.74))
  const hand = Kit.acted(S, P, x, y, { s: 0.76, pose: t < 0.24 ? 'raise' : t < 0.36 ? 'leap' : t < 0.74 ? 'strike' : 'proud' })
  if (t < 0.36) {
    // The sky strikes his blade.
    const tip = { x: hand.x + 26, y: hand.y - 30 }
    for (let i = 0; i < 3; i++) liveBolt(S, [tip.x - 10 + 20 * i, BAR - 10, tip.x, tip.y], i, CHARGE, 1, 0.8)
    shine(g, tip.x, tip.y, 26 * seg(t, 0.02, 0.3), CHARGE, 0.9)
    if (Math.sin(20 * T) > 0) rect(g, '#ff3040', x - 10 + 18 * leap, y - 92, 6, 2)
  }
  if (during(t, 0.36, 0.62)) {
    liveBolt(S, [chest.x, BAR, chest.x, chest.y], 5, SPARK, 3)
    shine(g, chest.x, chest.y, 40, CHARGE, 1 - seg(t, 0.38, 0.62))
  }
  burstOn(S, 'elec', main, 0.38)
  vignette(g, 0.4)
}

export const peretrain: Kit.HeroFilms = {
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
  skill: {
    line: 'Потерплю. Ты — нет.',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
      [0.7, 'snap'],
    ],
    act: leapWithTheBolt,
  },
}
