// The whole party from Baitre does the one thing each of them can.

import { COMBO_FEET, sky, slash } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, fig, lerp, lighter, rgba, seg, addGlow } = Kit
/**
 * Indexed by a member's position in the party, so there must be a place for each member. The last
 * place, 252, is where the blast, the shield and the circles are centred.
 */
const PLACES = [46, 116, 186, 252]
const BLAST = 2.25

/** 1 between the two times, with soft ends. */
const during = (t: number, from: number, to: number): number => seg(t, from, from + 0.1) * (1 - seg(t, to - 0.1, to))

function fullParty(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  // The two windows meet at 1.35, and both are at zero there, so the blessing has faded out before
  // the mana starts to flow. The blessing is at full strength from 0.8 to 1.25. These times match
  // the swaps of the spoken lines below.
  const blessed = during(t, 0.7, 1.35)
  const fed = during(t, 1.35, 2)
  const blown = seg(t, BLAST, 2.8)

  sky(g, '#08061c', '#281c48', '#140c24')
  Kit.stars(g, T, 80, 6, 0.9)
  if (blown > 0) Kit.blast(g, T, 252, 190, blown)
  for (const [i, member] of P.m.entries())
    fig(S, member, PLACES[i], COMBO_FEET, { v: i === 3 && t > 0.4 ? { blush: true } : undefined })
  if (t < BLAST) Kit.hexShield(g, 252, 190, 54 * eOut(t / 0.7), 0.9, T, '#ff9ad0')
  for (let i = 0; blessed > 0 && i < 4; i++) {
    const x = 40 + 70 * i
    // The four rings run a quarter of a cycle apart. Each grows from 22 to 34 while it fades to
    // nothing, which hides the jump back to the small size.
    const pulse = (2.5 * T + 0.25 * i) % 1
    addGlow(g, x, 200, 46 + 6 * Math.sin(12 * T + i), '#ffd060', 0.7 * blessed)
    lighter(g, () => Kit.arc(g, rgba('#ffe8a0', blessed * (1 - pulse)), 2, x, 202, 22 + 12 * pulse, 6))
  }
  if (fed > 0) {
    slash(g, [46, 170, 186, 170], '#7aff9a', 4, eOut(seg(t, 1.35, 1.5)), fed)
    // Five beads, a fifth of the way apart, run along the stroke from 46 to 186, the places of the
    // first and the third member. The remainder sends a bead that arrives back to the start.
    for (let i = 0; i < 5; i++) addGlow(g, lerp(46, 186, (2 * T + i / 5) % 1), 170, 8, '#c8ffd8', fed)
  }
  // The opening and the fading are separate factors: the circles are complete at 2.3, after the
  // blast has begun, and gone at 2.6.
  if (t > 1.9) Kit.circles(g, T, 252, 76, 3, seg(t, 1.9, 2.3), 1 - seg(t, 2.35, 2.6))
  Kit.flare(S, '#fff0e0', 0.9, BLAST, 2.3325)
}

Kit.addFusionFilm('f_blessing', {
  lines: [
    [3, 'Все удары — мне, пожалуйста!'],
    [1, 'Благословляю! В долг!'],
    [0, 'Мана сама перетекла. Случайно.'],
    [2, 'Ожидаются свет и грохот!'],
  ],
  swaps: [0.7, 1.35, 2.0],
  d: 2.8,
  team: 'heal',
  sfx: [
    [0.1, 'shield'],
    [0.75, 'buff'],
    [1.4, 'glint'],
    [2.05, 'tech'],
    [2.35, 'rumble'],
    [2.42, 'crit'],
  ],
  act: fullParty,
})
