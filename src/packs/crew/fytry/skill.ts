// Fytry writes one note in the air.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the one-second picture behind Fytry's skill and registers it with its spoken line and
 * sounds. giveTheNote paints a whole frame from the stage's t and T, so nothing is remembered
 * between frames. Its calls run from back to front: backdrop, foes, Fytry, light, curtains, then
 * the note and the motes it sends to the targets. The note's place is shared by quaver, which
 * draws it, and by the motes, which start from it.
 */
const { backdrop, BAR, blastOrder, chestOf, during, eIn, ell, flashOf, FLOOR, foes, hitAll, lerp, lighter, line, LW } = Kit
const { mote, moveOf, poly, ray, rect, rgba, seg, standing, thrown, vignette, waning, WIDE_SHIFT } = Kit

const NOTE = { x: 134, y: 84 }
const VIOLET = '#c07aff'
/**
 * Three stages of lifting the arm, lowest first; only the fourth pair differs between them.
 * giveTheNote picks one with Math.round(2 * raised), so the table needs exactly these three
 * entries in this order: raised below 0.25 gives the first, from 0.75 on the last.
 */
const CONDUCTS = moveOf([
  [0, 0, [0, 0], [8, 12], [0, 0], [0, 0]],
  [0, 0, [0, 0], [24, 60], [0, 0], [0, 0]],
  [0, 0, [0, 0], [34, 104], [0, 0], [0, 0]],
])

/** The curtains, drawn back to the edges of the picture. */
function wings(g: Context, sway: number): void {
  // On a wide picture the strips move outwards by WIDE_SHIFT, so that they still sit at its real
  // edges.
  const beyond = g._wide ? WIDE_SHIFT : 0
  for (let i = 0; i < 4; i++) {
    // Without sway on a normal picture the four strips start at -2, 5, 12 and 19, so the curtain
    // covers up to x = 26. A positive sway pushes both sides towards the middle.
    const inset = 7 * i - beyond - 2 + sway
    // The right strip mirrors the left one; the extra 7 is the strip's own width, because x is its
    // left edge.
    for (const x of [inset, LW - 7 - inset]) rect(g, i % 2 ? '#8a1828' : '#6a1020', Math.round(x), BAR, 7, FLOOR - BAR)
  }
}

/** Its head, stem and flag appear as `k` runs from 0 to 1. */
function quaver(g: Context, { x, y }: Kit.Point, k: number): void {
  ell(g, VIOLET, x, y, 5, 3.5, -0.4)
  // The stem uses the first 0.7 of k and the flag the rest, so the flag unfolds only from a
  // finished stem. The head does not depend on k.
  line(g, VIOLET, 2, x + 4, y, x + 4, y - 18 * seg(k, 0, 0.7))
  ray(g, VIOLET, 3, x + 4, y - 17, 0.8, 10 * seg(k, 0.7, 1))
}

function giveTheNote(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const lit = seg(t, 0.02, 0.25)
  // Ends before the note appears in full, so the arm is already up while the quaver is still
  // growing.
  const raised = seg(t, 0.02, 0.2)

  backdrop(S, P, 0.7, '#0a0410')
  // The flash takes the same 0.44 and 0.04 as hitAll below, and the 'crit' sound is set at 0.44
  // too. Move them together, or the flash, the blow and the sound drift apart.
  foes(S, P, { flash: flashOf(P, t, 0.44, 0.04, 0.2) })
  // Draws Fytry and returns the point of her hand, which the baton needs, so this must come before
  // the ray below.
  const hand = standing(S, P, 84, 0.76, { pose: CONDUCTS[Math.round(2 * raised)] })
  // The beam stays 12 wide at the top and opens to 80 at the floor as lit reaches 1, centred on
  // the same x = 84 where she stands.
  lighter(g, () => poly(g, rgba('#fff0d0', 0.2 * lit), [78, BAR, 90, BAR, 84 + 40 * lit, FLOOR, 84 - 40 * lit, FLOOR]))
  wings(g, 2 * Math.sin(3 * T) * waning(t, 0.75, 1))
  ray(g, '#e8e0d0', 1.5, hand.x, hand.y, lerp(0.3, -1.1, raised), 26)
  // The quaver is complete at 0.35, the moment when the first mote leaves it, and goes at 0.45.
  if (during(t, 0.15, 0.45)) quaver(g, NOTE, seg(t, 0.15, 0.35))
  for (const [i, one] of blastOrder(P).entries()) {
    // Each further target starts 0.04 later: the third mote (i = 2) flies from 0.43 to 0.53.
    const flown = seg(t - 0.04 * i, 0.35, 0.45)
    if (during(flown, 0, 1)) mote(g, thrown(NOTE, chestOf(one), eIn(flown)), 2, VIOLET, '#e0c0ff')
  }
  hitAll(g, P, t, 0.44, 0.04, 'quant')
  vignette(g, 0.45)
}

// The line is also the key of its translation in skill.en.ts, so a change here has to be made
// there as well.
Kit.addFilms('fytry', {
  skill: {
    line: 'Галёрка, тише.',
    d: 1,
    sfx: [
      [0.02, 'strum'],
      [0.44, 'crit'],
    ],
    act: giveTheNote,
  },
})
