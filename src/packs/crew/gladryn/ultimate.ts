// Gladryn: a moonlit clock crawls, then races, and the thunder comes on schedule.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { clock, DIAL, VIOLET } from './props.ts'

const { BAR, ell, eOut, flare, lerp, lighter } = Kit
const { liveBolt, poly, rgba, seg, shine, skyOf } = Kit

function moon(g: Context): void {
  shine(g, 260, 54, 40, DIAL, 0.35)
  g.fillStyle = '#f4ecff'
  g.beginPath()
  g.arc(260, 54, 15, 0.15, 1.5 * Math.PI - 0.15)
  g.arc(267, 47, 12, 1.25 * Math.PI, 0.25 * Math.PI, true)
  g.fill()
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

export const gladrynUlt = {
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
} satisfies Partial<Kit.HeroFilms>
