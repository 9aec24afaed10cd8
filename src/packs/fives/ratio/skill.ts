// Dr. Bloravis opens his book and writes a proof on the foe.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, dying, eased, felling, mainFoe, rect, rgba, seg, shine, standing, thrown } = Kit
const { vignette, waning, without } = Kit
const BOOK = { x: 106, y: 122 }
const COVER = '#5a2a3a'
/** The last sign is the proof. */
const PROOF = ['Σ', 'x²', '+', 'y²', '=', 'π', '∴']

function book(g: Context, open: number, leaf: number): void {
  const { x, y } = BOOK
  rect(g, COVER, x - 13 * open, y - 9, 13 + 13 * open, 18)
  rect(g, '#f0ecd8', x - 11 * open, y - 8, 11 + 11 * open, 15)
  for (const row of [-5, -1, 3]) rect(g, '#6a6a7a', x - 9 * open, y + row, 9 + 9 * open, 1)
  rect(g, COVER, x, y - 8, 1, 15)
  rect(g, COVER, x - 6, y - 9, 12 * leaf, 17)
}

/** A sign of chalk and gold, `s` times as large as print. */
function sign(g: Context, text: string, x: number, y: number, s: number, a: number): void {
  shine(g, x, y, 16 * s, '#ffe080', 0.45 * a)
  Kit.placed(g, x, y, 0, s, () => {
    for (const [dx, dy] of [
      [-1, 0],
      [1, 0],
      [0, -1],
      [0, 1],
    ])
      Kit.lettering(g, text, dx, 5 + dy, 'bold 15px Georgia, serif', rgba('#3a1c04', a))
    Kit.lettering(g, text, 0, 5, 'bold 15px Georgia, serif', rgba('#fff0b0', a))
  })
}

function writeTheProof(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const body = chestOf(main)

  backdrop(S, P, 0.55, '#0e0a18')
  felling(S, P, 0.42)
  const hand = standing(S, P, 76, 0.8, {
    pose: t < 0.78 ? 'reach' : 'proud',
    v: { ...without(P, 'tome'), ...(Kit.during(t, 0.3, 0.7) && { mouth: 'open' }) },
  })
  Kit.placed(g, hand.x + 4 - BOOK.x, hand.y - 8 - BOOK.y, 0, 1, () => book(g, eased(t, 0.02, 0.22), dying(t, 0.65, 0.8)))
  // It stands round the foe, and the last sign comes down on it.
  for (const [i, text] of PROOF.entries()) {
    const written = eased(t, 0.14 + 0.025 * i, 0.24 + 0.025 * i)
    if (written <= 0) continue
    const last = i === PROOF.length - 1
    const angle = Math.PI * (1.06 + 0.176 * i)
    const [rx, ry] = [0.52 * main.s, 0.5 * main.s + 12]
    const away = 1 + 0.5 * seg(t, 0.42, 0.6)
    if (last)
      sign(g, text, body.x, thrown({ x: 0, y: 62 }, body, Kit.eIn(seg(t, 0.33, 0.42))).y, 2.6 * written, waning(t, 0.5, 0.7))
    else
      sign(
        g,
        text,
        body.x + rx * away * Math.cos(angle),
        body.y + ry * away * Math.sin(angle),
        1.3 * written,
        waning(t, 0.5, 0.75),
      )
  }
  burstOn(S, 'imag', main, 0.42)
  vignette(g, 0.35)
}

export const ratioSkill = {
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
} satisfies Partial<Kit.HeroFilms>
