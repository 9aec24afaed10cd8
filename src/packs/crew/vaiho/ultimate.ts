// Vaiho: a green cross lights up behind her, and three pulses run across it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { crossMark, drifting, during, dying, eOut, path, seg, shine } = Kit
const { shockRing, skyOf, stageEdges, thrown } = Kit

export const DOSE = '#60ff90'
const MINT = '#9affb8'

/** One heartbeat: how far along it, and how high. */
const BEAT = [
  [0, 0],
  [30, 0],
  [35, 4],
  [40, 0],
  [46, 0],
  [49, -5],
  [54, 22],
  [60, -12],
  [64, 0],
  [72, 0],
  [78, 6],
  [84, 0],
]

const PERIOD = 96

function pulse(g: Context, y: number, shift: number, drawn: number): void {
  const [left, right] = stageEdges(g)
  const points: number[] = []
  for (let start = left - (shift % PERIOD); start < right + PERIOD; start += PERIOD) {
    for (const [along, high] of BEAT) points.push(start + along, y - high)
  }
  g.save()
  g.beginPath()
  g.rect(left, y - 30, drawn * (right - left), 60)
  g.clip()
  path(g, '#e04050', 2, points)
  g.restore()
}

function restartTheHearts(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eOut(seg(t, 0, 0.6))
  const dose = seg(t, 0.7, 1.2)

  skyOf(g, '#06140e', '#14382a')
  shine(g, 160, 116, 150 * grown, '#60ff90', 0.45 + 0.3 * dying(t, 0.7, 1.1))
  Kit.crossMark(g, 160, 116, 78 * grown, MINT, 0.55)
  for (const [i, y] of [112, 146, 180].entries()) pulse(g, y, 70 * T + 32 * i, grown)
  shockRing(g, MINT, 3, 160, 116, 60 + 150 * eOut(dose), dying(t, 0.7, 1.2))
  const patients = Kit.onlookers(S, P, [194, 240, 286], 0.56, 0.9)
  const hand = Kit.whole(S, P, 96, {
    pose: t < 0.1 ? 'stand' : t < 0.7 ? 'raise' : 'strike',
    v: { closed: t > 0.95, mouth: t > 0.6 ? 'open' : undefined },
  })
  const rot = t < 0.1 ? -0.4 : t < 0.7 ? -0.95 : -0.2
  Kit.injector(S, hand.x, hand.y, { s: 0.6, rot, full: 1 - 0.7 * eOut(dose) })
  if (dose > 0) Kit.sparks(g, T, hand.x + 47 * Math.cos(rot), hand.y + 47 * Math.sin(rot), 14, 2, MINT, 14)
  for (const [i, { x, y }] of patients.entries()) {
    const flown = seg(t, 0.7 + 0.04 * i, 0.9 + 0.04 * i)
    const drop = thrown({ x: hand.x + 46, y: hand.y - 10 }, { x, y }, flown, 34)
    if (during(flown, 0, 1)) shine(g, drop.x, drop.y, 14, DOSE, 1)
    if (flown < 1) continue
    shine(g, x, y, 36, DOSE, 0.5)
    crossMark(g, x, y, 10, '#1a8a48', 1)
    crossMark(g, x, y, 7, '#c8ffd8', 1)
  }
  drifting(S, 16, -70, (x, y, i, life) => Kit.crossMark(g, Math.round(x), Math.round(y), 3 + (i % 3), MINT, 0.9 * (1 - life)))
}

export const vaihoUlt = {
  ult: {
    line: 'Всем по укольчику!',
    side: 'r',
    d: 1.25,
    team: 'heal',
    sfx: [
      [0.15, 'heal'],
      [0.7, 'heal'],
    ],
    act: restartTheHearts,
  },
} satisfies Partial<Kit.HeroFilms>
