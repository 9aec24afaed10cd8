// Bigar: nine swords fan out around him, take aim and fly.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { BAR, cl, eIn, eOut, fireTail, flare, FLOOR } = Kit
const { lighter, placed, rgba, seg, skyOf, sm, thrown, waning } = Kit

/** Where a sword of the fan comes to rest, beside and above the foe's feet, and how steep it is. */
const STUCK: readonly (readonly [aside: number, up: number, lean: number] | undefined)[] = [
  undefined,
  [-58, 24, 1.1],
  undefined,
  [-40, 62, 0.16],
  undefined,
  [-34, 46, -0.1],
  undefined,
  [34, 28, 1.3],
  undefined,
]

/** Snow before the mountains. */
function plain(g: Context): void {
  skyOf(g, '#0c1a2e', '#4a7aa8')
  for (let i = -1; i < 8; i++) {
    const [x, top] = [56 * i - 20, 126 + 30 * Math.abs(Math.sin(1.9 * i))]
    Kit.poly(g, '#14304e', [x - 50, 178, x, top, x + 54, 178])
    Kit.poly(g, '#8ab0d4', [x, top, x + 11, top + 11, x + 2, top + 8, x - 8, top + 12])
  }
  Kit.vgrad(g, 178, Kit.LH, [
    [0, '#a8c8e4'],
    [0.3, '#7ca4cc'],
    [1, '#3a5c88'],
  ])
}

function looseTheSwords(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const fanned = eOut(seg(t, 0, 0.6))
  const aimed = sm(seg(t, 0.6, 0.85))
  const flown = eIn(seg(t, 0.9, 1.25))

  bgLayer(g, 'bigar plain', plain)
  Kit.snowfall(g, T, 40, 6, { speed: 20 })
  if (t > 0.9) lighter(g, () => Kit.hStreaks(g, -T, 24, 3, 800, '#c8f0ff', 0.7, BAR, FLOOR))
  lighter(g, () => Kit.tickedRing(g, rgba('#8adfff', 0.4 * fanned * (1 - flown)), 110, 140, 66, 66, T, 0.9, 27))
  for (let i = 0; i < 9; i++) {
    const angle = -Math.PI / 2 + 0.44 * (i - 4) * fanned
    const x = 110 + 76 * Math.cos(angle) - 8 * aimed + (380 - 30 * (i % 3)) * flown
    const y = 140 + 76 * Math.sin(angle)
    if (STUCK[i] && t > 0.9) continue
    if (flown > 0) fireTail(g, x, y, 0, 150 * flown, 3, '#8adfff', 1 - seg(t, 1.25, 1.4))
    if (flown < 1) placed(g, x, y, angle * (1 - aimed), 1.5, () => Kit.sword(g, 0, 0, 0, 24, cl(3 * fanned)))
  }
  const them = Kit.victims(S, P, 250, 206, 1.02, 1.12, 1.22)
  // Four of the nine stay: in the foe, and in the ground about him.
  for (const [i, end] of STUCK.entries()) {
    if (!end || t <= 0.9) continue
    const [aside, up, lean] = end
    const angle = 0.44 * (i - 4) - Math.PI / 2
    const from = { x: 102 + 76 * Math.cos(angle), y: 140 + 76 * Math.sin(angle) }
    const k = eIn(seg(t, 0.9, 0.98 + 0.05 * (i % 4)))
    const { x, y } = thrown(from, { x: them.x + aside, y: them.y - up }, k)
    if (k < 1) fireTail(g, x, y, 0.1, 90 * k, 3, '#8adfff')
    placed(g, x, y, lean * k + (k < 1 ? 0 : 0.05 * Math.sin(60 * t) * waning(t, 1.1, 1.4)), 1.5, () =>
      Kit.sword(g, 0, 0, 0, 24, 1),
    )
  }
  const pose = t < 0.14 ? 'stand' : t < 0.88 ? 'raise' : 'thrust'
  Kit.whole(S, P, 96, { pose, v: t > 0.85 ? { mouth: 'open' } : undefined })
  flare(S, '#c8f0ff', 0.4, 1.2, 1.5)
}

export const bigarUlt = {
  ult: {
    line: 'Девять — и все последние!',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'swing'],
      [0.9, 'whoosh'],
      [1.2, 'crit'],
    ],
    act: looseTheSwords,
  },
} satisfies Partial<Kit.HeroFilms>
