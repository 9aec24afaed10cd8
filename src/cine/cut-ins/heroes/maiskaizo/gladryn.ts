// Gladryn: a moonlit clock crawls, then races, and the thunder comes on schedule.
// Her skill turns the foes' charges against them.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, BAR, blastOn, chestOf, crackle, during, ell, eOut, felling, flare, lerp, lighter, line } = Kit
const { liveBolt, mainFoe, placed, poly, rgba, ring, seg, shine, skyOf, unarmed, vignette } = Kit
const VIOLET = '#c07aff'
const DIAL = '#c8b0ff'

function moon(g: Context): void {
  shine(g, 260, 54, 40, DIAL, 0.35)
  g.fillStyle = '#f4ecff'
  g.beginPath()
  g.arc(260, 54, 15, 0.15, 1.5 * Math.PI - 0.15)
  g.arc(267, 47, 12, 1.25 * Math.PI, 0.25 * Math.PI, true)
  g.fill()
}

function clock(g: Context, r: number, angle: number, racing: boolean): void {
  placed(g, 160, 120, -Math.PI / 2, 1, () => {
    ell(g, rgba('#12082a', 0.5), 0, 0, r, r)
    ring(g, DIAL, 2, 0, 0, r)
    ring(g, '#6a4aa8', 1, 0, 0, r - 6)
    for (let hour = 0; hour < 12; hour++) {
      const size = hour % 3 ? 1.5 : 3
      ell(g, DIAL, (r - 14) * Math.cos((Math.PI * hour) / 6), (r - 14) * Math.sin((Math.PI * hour) / 6), size, size)
    }
    if (racing) arc(g, rgba(VIOLET, 0.22), 0.8 * r, 0, 0, 0.4 * r, 0.4 * r, angle - 0.7, angle)
    for (const [turned, len] of [
      [angle, 0.82 * r],
      [angle / 12, 0.5 * r],
    ]) {
      placed(g, 0, 0, turned, 1, () => poly(g, '#f4ecff', [-8, 0, 8, -3, len, 0, 8, 3]))
    }
    ell(g, '#f2d070', 0, 0, 3, 3)
  })
}

/** The path of her blade, from over her head down to the foes, `w` wide in its middle. */
function crescent(g: Context, col: string, w: number, swept: number): void {
  const points: number[] = []
  for (let i = -20; i < 20; i++) {
    const angle = Math.PI * (1.54 - (0.62 * swept * Math.abs(i)) / 20)
    const r = 116 + (w / 2) * Math.sin((Math.PI * i) / 20)
    points.push(190 + r * Math.cos(angle), 158 + r * Math.sin(angle))
  }
  poly(g, col, points)
}

function strikeTheHour(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const swept = eOut(seg(t, 0.6, 0.85))
  const slash = 1 - seg(t, 0.9, 1.3)
  const thunder = t < 0.95 ? 0 : 1 - seg(t, 1.1, 1.5)

  skyOf(g, '#0c0618', '#5a2a6a', [0.6, '#2a1446'])
  Kit.stars(g, T, 40, 3, 0.8, 140)
  moon(g)
  shine(g, 220, 130, 70, VIOLET, 0.4)
  // The clock hangs over a square that shines after rain.
  Kit.vgrad(g, 186, Kit.LH, [
    [0, '#6a4a90'],
    [0.2, '#3a2460'],
    [1, '#160a28'],
  ])
  ell(g, rgba(DIAL, 0.2), 160, 198, 90, 7)
  clock(g, lerp(70, 80, seg(t, 0, 0.6)), (t < 0.6 ? 0.3 : 6) * T, t >= 0.6)
  Kit.victims(S, P, 98, 206, 0.72, 0.97, 1.12)
  const pose = t < 0.16 ? 'stand' : t < 0.58 ? 'raise' : t < 0.96 ? 'strike' : 'cheer'
  Kit.whole(S, P, 232, { s: 0.77, flip: true, pose, v: { closed: t >= 0.96, mouth: t >= 0.58 ? 'open' : undefined } })
  lighter(g, () => {
    crescent(g, rgba(VIOLET, 0.7 * slash), 20, swept)
    crescent(g, rgba('#ffffff', slash), 7, swept)
  })
  shine(g, 100, 170, 120, VIOLET, 0.6 * thunder)
  for (const [i, x] of [44, 98, 152].entries()) {
    liveBolt(S, [x + 14, BAR, x, 190], i, VIOLET, 3, thunder)
    shine(g, x, 190, 20, '#ffffff', thunder)
  }
  flare(S, '#f0e0ff', 0.6, 0.95, 1.1)
}

function changeTheStance(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const strikes = seg(t, 0.02, 0.36)

  backdrop(S, P, 0.6, '#0a0a14')
  // Behind her the hand of a great clock comes to twelve.
  placed(g, 80, 116, 0, 1, () => {
    g.globalAlpha *= seg(t, 0, 0.1)
    g.translate(-160, -120)
    shine(g, 160, 120, 110, VIOLET, 0.5 + 0.5 * Kit.dying(t, 0.36, 0.6))
    clock(g, 62, 2 * Math.PI * (0.45 + 0.55 * strikes ** 2), t < 0.36)
  })
  felling(S, P, 0.38)
  const pose = t < 0.32 ? 'reach' : t < 0.72 ? 'thrust' : 'proud'
  const turned = t < 0.32 ? 4 * Math.PI * seg(t, 0.02, 0.32) : t < 0.72 ? 0 : -1.3
  const spear = ({ x, y }: Kit.Point): void =>
    placed(g, x, y, turned, 1.15, () => {
      if (t < 0.34) lighter(g, () => arc(g, rgba(VIOLET, 0.5), 5, 0, 0, 30, 30, -1.6, 0))
      line(g, '#1a1424', 5, -30, 0, 26, 0)
      line(g, '#8a7ab8', 2.5, -30, 0, 26, 0)
      poly(g, '#1a1424', [22, -6, 46, 0, 22, 6])
      poly(g, '#ece4ff', [24, -4, 43, 0, 24, 4])
    })
  const how = { pose, v: unarmed(P) } as const
  // While it spins it passes behind her.
  if (t < 0.32) spear(Kit.handOf(S, P.look, 80, Kit.FEET, { k: 2, s: 0.76, ...how }))
  const hand = Kit.holding(S, P, 80, 0.76, how, t < 0.32 ? () => {} : spear)
  if (during(t, 0.34, 0.6)) crackle(S, VIOLET, 2, { x: hand.x + 46, y: hand.y }, chestOf(mainFoe(P)))
  blastOn(S, P, 'elec', [0.38, 1], [0.48, 0.6])
  vignette(g, 0.4)
}

export const gladryn: Kit.HeroFilms = {
  ult: {
    line: 'Шутка. Гром через три секунды.',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.45, 'whoosh'],
      [0.7, 'swing'],
      [1, 'break'],
      [1.1, 'crit'],
    ],
    act: strikeTheHour,
  },
  skill: {
    line: 'Разряд по графику.',
    d: 0.95,
    sfx: [
      [0.02, 'swing'],
      [0.38, 'crit'],
      [0.52, 'debuff'],
    ],
    act: changeTheStance,
  },
}
