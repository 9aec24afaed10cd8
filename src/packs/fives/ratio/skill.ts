// Dr. Bloravis opens his book and writes a proof on the foe.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, dying, eased, ell, flashing, lightBeam, lighter, mainFoe, path, poseOf, rect } = Kit
const { rgba, seg, standing, thrown, vignette, waning, without } = Kit

const BOOK = { x: 106, y: 122 }
const COVER = '#5a2a3a'
const SIGNS = [
  [-18, -26],
  [14, -32],
  [-4, -44],
  [20, -14],
]
const READS = poseOf([0, 0, [0, 0], [0, 78, 0.45], [0, 0], [0, 0]], 'reads from a book')

/** Its left half unfolds as `open` runs from 0 to 1. */
function book(g: Context, open: number, leaf: number): void {
  const { x, y } = BOOK
  rect(g, COVER, x - 13 * open, y - 9, 13 + 13 * open, 18)
  rect(g, '#f0ecd8', x - 11 * open, y - 8, 11 + 11 * open, 15)
  for (const row of [-5, -1, 3]) rect(g, '#6a6a7a', x - 9 * open, y + row, 9 + 9 * open, 1)
  rect(g, COVER, x - 6, y - 9, 12 * leaf, 17)
}

/** A sum, or the three dots of "therefore". */
function sign(g: Context, x: number, y: number, sum: boolean, a: number): void {
  const gold = rgba('#ffe080', a)
  if (sum) path(g, gold, 1.5, [x + 4, y - 5, x - 4, y - 5, x + 1, y, x - 4, y + 5, x + 4, y + 5])
  else for (const side of [-1, 0, 1]) ell(g, gold, x + 4 * side, y + (side ? 3 : -4), 1.6, 1.6)
}

function writeTheProof(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const body = chestOf(main)

  backdrop(S, P, 0.55, '#0e0a18')
  flashing(S, P, 0.5, during(t, 0.42, 0.6))
  standing(S, P, 80, 0.78, { v: without(P, 'tome'), pose: READS })
  book(g, eased(t, 0.02, 0.22), dying(t, 0.65, 0.8))
  lighter(g, () => {
    for (const [i, [dx, dy]] of SIGNS.entries())
      if (t >= 0.15 + 0.05 * i) sign(g, body.x + dx, body.y + dy, i % 2 === 1, waning(t, 0.42, 0.55))
  })
  if (t > 0.36) lightBeam(g, '#ffd860', 3, BOOK, thrown(BOOK, body, seg(t, 0.36, 0.44)), 0.9 * waning(t, 0.45, 0.6))
  burstOn(S, 'imag', main, 0.42)
  vignette(g, 0.35)
}

Kit.addFilms('ratio', {
  skill: {
    line: 'Отсюда — синяк.',
    d: 0.9,
    sfx: [
      [0.02, 'scan'],
      [0.42, 'crit'],
      [0.7, 'snap'],
    ],
    act: writeTheProof,
  },
})
