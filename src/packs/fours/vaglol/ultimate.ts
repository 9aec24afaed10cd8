// Vaglol's ultimate: seven kites form up, and her arrow overtakes them all.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

/**
 * Draws the ultimate's cut-in afresh for the moment t, then registers it with its spoken line and
 * sounds. The kites climb first, the shot runs from 0.95 to 1.4, and the film ends at 1.45, just
 * after the arrow has gone. The sound cues sit on the same clock as the drawing, so a shift in one
 * needs the same shift in the other. The spoken line is also the key of its English translation
 * and must match it to the letter.
 */
const { acted, arc, eased, eIn, flare, lerp, path, poseOf, seg, addGlow } = Kit

const AIMS = poseOf([0, 0, [62, 96], [84, 90], [0, 0], [0, 0]], 'aims a bow')

function throughTheRed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.1, 0.7)
  const shot = eIn(seg(t, 0.95, 1.4))

  Fours.kiteSky(g, T, 6)
  // All seven start level at y 250 and end in a V. The middle one (i = 3) stops at 120 and the
  // outer ones at 120 - 20 * 3 = 60, which is higher, since y grows downwards.
  for (let i = 0; i < 7; i++)
    Fours.kite(g, 130 + 28 * i, lerp(250, 120 - 20 * Math.abs(i - 3), risen), 1.2, i % 2 ? '#e04028' : '#ffc838', T, i)
  // The figure goes first because it returns the hand on which the bow, the string and the arrow
  // are all hung. Its own longbow is left out, as the next two strokes draw one.
  const hand = acted(S, P, 84, Fours.COMBO_FEET, { v: Kit.without(P, 'longbow'), pose: AIMS })
  arc(g, '#7a4420', 4, hand.x - 44, hand.y, 46, 52, -0.95, 0.95)
  // Until the shot the middle of the string is pulled back to hand.x - 36. Once shot rises above 0
  // it jumps to hand.x - 17, level with both ends, and the string is straight.
  path(g, '#fff8e8', 1, [hand.x - 17, hand.y - 42, hand.x - (shot > 0 ? 17 : 36), hand.y, hand.x - 17, hand.y + 42])
  if (shot > 0) {
    const [x, y] = [lerp(hand.x, Kit.stageEdges(g)[1] + 30, shot), hand.y - 60 * shot]
    // The tail has covered 60% of the way to the tip, so the shaft lengthens as it flies. At the
    // end the tip is 60 above the hand and the tail 36.
    path(g, '#ffb820', 4, [lerp(hand.x, x, 0.6), lerp(hand.y, y, 0.6), x, y])
    addGlow(g, x, y, 28, '#fff0a0', 1)
  }
  flare(S, '#fff8e0', 0.5, 0.95, 1.04)
}

Kit.addFilms('vaglol', {
  ult: {
    line: 'Красный? Не вижу, слишком быстро!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'glint'],
      [0.95, 'swing'],
      [1.25, 'crit'],
    ],
    act: throughTheRed,
  },
})
