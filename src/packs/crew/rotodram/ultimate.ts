// Rotodram: a golden hoop opens around her like an embroidery frame, and blossoms circle on it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, drifting, eOut, poly, rgba, seg, skyOf, sm, stageEdges } = Kit
const PETALS = ['#f4d8e4', '#dff8f8']
const HOOP_Y = 188

function ribbons(g: Context, T: number): void {
  const [left, right] = stageEdges(g)
  for (let i = 0; i < 5; i++) {
    const upper: number[] = []
    const lower: number[] = []
    for (let x = left; x < right + 12; x += 12) {
      const y = 56 + 27 * i + 13 * Math.sin(x / 46 + 2 * T + 1.7 * i)
      upper.push(x, y)
      lower.unshift(x, y + 5 + 4 * Math.sin(x / 28 - 3 * T + i))
    }
    poly(g, rgba(PETALS[i % 2], 0.13), [...upper, ...lower])
  }
}

/** Too small for petals of its own. */
function blossom(g: Context, x: number, y: number, col: string): void {
  Kit.rect(g, col, x - 2, y - 1, 5, 3)
  Kit.rect(g, col, x - 1, y - 2, 3, 5)
  Kit.rect(g, '#e0a840', x, y, 1, 1)
}

/** Its far or its near half. */
function hoop(g: Context, T: number, open: number, near: boolean): void {
  const from = near ? 0 : Math.PI
  arc(g, '#f2d070', 2, 160, HOOP_Y, 124 * open, 19 * open, from, from + Math.PI)
  arc(g, '#f2d070', 1, 160, HOOP_Y, 104 * open, 14 * open, from, from + Math.PI)
  for (let i = 0; i < 12; i++) {
    const angle = 1.2 * T + (Math.PI * i) / 6
    const depth = Math.sin(angle)
    if (depth > 0 !== near) continue
    const [x, y] = [160 + 114 * open * Math.cos(angle), HOOP_Y + 16 * open * depth]
    Kit.flower(g, x, y, (8 + 2 * depth) * open, 2 * T + i, PETALS[i % 2], 1)
  }
}

function openTheGarden(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const open = eOut(seg(t, 0.1, 1.2))

  skyOf(g, '#081c22', '#3a7a70', [0.7, '#1e4a4e'])
  ribbons(g, T)
  Kit.addGlow(g, 160, 160, 130 * open, '#a8e4ff', 0.4)
  hoop(g, T, open, false)
  Kit.hero(S, P, 160, 262 - 8 * sm(t / 1.5))
  hoop(g, T, open, true)
  drifting(S, 30, 34, (x, y, i) => blossom(g, Math.round(x), Math.round(y), PETALS[i % 2]))
}

Kit.addFilms('rotodram', {
  ult: {
    line: 'Щепотку весны — и подавать.',
    side: 'l',
    d: 1.5,
    team: 'bloom',
    sfx: [
      [0.15, 'glint'],
      [0.6, 'glint'],
      [1, 'star5'],
    ],
    act: openTheGarden,
  },
})
