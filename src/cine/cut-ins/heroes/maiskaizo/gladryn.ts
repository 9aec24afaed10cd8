// Gladryn: a moonlit clock crawls, then races, and the thunder comes on schedule.
// Her skill turns the foes' charges against them.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, BAR, blastOn, chestOf, crackle, crossMark, during, ell, eOut, flanksOf } = Kit
const { flare, lerp, lighter, line, liveBolt, mainFoe, placed, poly, rect, felling } = Kit
const { rgba, ring, seg, shine, skyOf, standing, unarmed, vignette, waning } = Kit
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
  const { g, t, T } = S
  const signed = seg(t, 0.1, 0.2) * waning(t, 0.55, 0.7)
  const charged = t > 0.5 ? waning(t, 0.8, 0.95) : 0

  backdrop(S, P, 0.6, '#0a0a14')
  felling(S, P, 0.38)
  shine(g, 84, 134, 76, '#c07aff', 0.3)
  const hand = standing(S, P, 80, 0.8, { pose: t < 0.32 ? 'reach' : t < 0.66 ? 'thrust' : 'proud', v: unarmed(P) })
  placed(g, hand.x, hand.y, 4 * Math.PI * seg(t, 0.02, 0.32) - (t > 0.66 ? 1.3 : 0), 1, () => {
    if (t < 0.34) lighter(g, () => arc(g, rgba(VIOLET, 0.4), 4, 0, 0, 30, 30, -1.6, 0))
    line(g, '#3a3a4a', 3, -24, 0, 24, 0)
    line(g, '#9a9ab0', 1, -24, -1, 24, -1)
    poly(g, '#e0e0f0', [22, -3, 38, -2, 22, 3])
  })
  shine(g, 58, 70, 18, VIOLET, 0.4 * signed)
  ring(g, rgba(VIOLET, signed), 1, 58, 70, 8)
  Kit.crescent(g, 58, 70, 5, Math.PI * Math.floor(T), '#e0c0ff', signed)
  if (during(t, 0.34, 0.6)) crackle(S, VIOLET, 2, { x: hand.x + 30, y: hand.y }, chestOf(mainFoe(P)))
  blastOn(S, P, 'elec', [0.38, 1], [0.48, 0.6])
  for (const { x, y, s } of flanksOf(P)) {
    rect(g, rgba('#ff6a8a', charged), x - 10, y - s - 7, 7, 2)
    crossMark(g, x + 6, y - s - 6, 4, '#6ab0ff', charged)
  }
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
