// Vegyx: she vanishes among her butterflies, and the dark is cut three times and crossed out.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { chestOf, drifting, dying, eOut, hero, hx, lerp } = Kit
const { seg, shine, skyOf, slashMark, strokeThrough, WHOLE } = Kit

const EDGE: Kit.Edge = ['#8a7aff', 7, '#ffffff', 2]
const CROSS_EDGE: Kit.Edge = ['#ffffff', 5, '#ffffff', 3]

const CUTS: readonly (readonly [at: number, angle: number])[] = [
  [0.6, 0.24],
  [0.75, Math.PI - 0.3],
  [0.9, -0.12],
]

function vanishAndCut(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const crossed = dying(t, 1.05, 1.4)
  const blown = 1 + 0.5 * eOut(seg(t, 1.05, 1.4))

  skyOf(g, '#0a0618', '#22104a')
  // The floor of a hall whose lamps are out.
  Kit.vgrad(g, 176, Kit.FLOOR, [
    [0, '#2c1a58'],
    [1, '#140a30'],
  ])
  Kit.rect(g, '#5a3aa0', 0, 176, Kit.LW, 1)
  for (const [x, w] of [
    [92, 130],
    [246, 150],
  ])
    Kit.ell(g, 'rgba(150, 110, 240, 0.22)', x, 204, w / 2, 12)
  shine(g, 92, 140, 100, '#6a4ae0', 0.5 * (1 - seg(t, 0.45, 0.7)))
  const them = Kit.victims(S, P, 246, 206, ...CUTS.map(([at]) => at), 1.06)
  const { x, y } = chestOf(them)
  if (t < 0.55) Kit.whole(S, P, 66, { pose: t < 0.16 ? 'stand' : 'pounce', a: 1 - seg(t, 0.45, 0.55) })
  else if (t > 1.12) Kit.whole(S, P, 92, { pose: 'kneel', v: { closed: true }, a: seg(t, 1.12, 1.2) })
  if (t < 0.7) for (const seed of [1, 2]) Kit.glitch(g, T + seed, 30, 76, 72, 134, seg(t, 0.3, 0.55) - seg(t, 0.55, 0.7), seed)
  drifting(S, 24, -26, (toX, toY, i) => {
    const colour = i % 3 ? '#9a7aff' : '#d8c8ff'
    Kit.butterfly(g, lerp(160, toX, blown), lerp(120, toY, blown), 3 + 4 * hx(i, 1, 8), 14 * T + i, colour, 0.85)
  })
  for (const [at, angle] of CUTS) {
    const stroke = strokeThrough(them, angle, 2.4)
    const left = dying(t, at, at + 0.22)
    const drawn = eOut(seg(t, at, at + 0.06))
    const [from, , to] = stroke
    if (left > 0)
      hero(S, P, lerp(from, to, 0.5 + 0.3 * eOut(1 - left)), WHOLE.y, {
        s: 0.9,
        pose: 'strike',
        a: 0.7 * left,
        flip: from > to,
      })
    slashMark(g, EDGE, stroke, drawn, Math.sqrt(left))
  }
  shine(g, x, y, 130, '#8a5aff', crossed)
  for (const angle of [0.75, Math.PI - 0.75]) slashMark(g, CROSS_EDGE, strokeThrough(them, angle, 1.4), 1, crossed)
}

export const vegyxUlt = {
  ult: {
    line: 'Тсс, гашу последнюю лампу.',
    side: 'l',
    d: 1.4,
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'swing'],
      [0.75, 'swing'],
      [0.9, 'swing'],
      [1.05, 'crit'],
    ],
    act: vanishAndCut,
  },
} satisfies Partial<Kit.HeroFilms>
