// Vaiho: a green cross lights up behind her, and three pulses run across it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { drifting, eOut, path, seg, addGlow, stageEdges } = Kit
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
  for (let start = left - shift; start < right + PERIOD; start += PERIOD) {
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
  const { g, t } = S
  const grown = eOut(seg(t, 0, 0.6))

  Kit.skyOf(g, '#06140e', '#14382a')
  addGlow(g, 160, 116, 150 * grown, '#60ff90', 0.45)
  Kit.crossMark(g, 160, 116, 78 * grown, MINT, 0.55)
  for (const [i, y] of [112, 146, 180].entries()) pulse(g, y, 32 * i, grown)
  Kit.hero(S, P, 160, 262)
  drifting(S, 16, -70, (x, y, i, life) => Kit.crossMark(g, Math.round(x), Math.round(y), 3 + (i % 3), MINT, 0.9 * (1 - life)))
}

Kit.addFilms('vaiho', {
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
})
