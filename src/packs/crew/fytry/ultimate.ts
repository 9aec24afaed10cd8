// Fytry: the curtain parts, and her baton brings the masked singer up on the stage.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the 1.6-second film of Fytry's ultimate and registers it with its line and sounds.
 * raiseTheCurtain works out a few progress values from t and paints the frame from back to front,
 * with no state kept between frames. The phases overlap: the curtains part until 0.45, the singer
 * rises from 0.35 to 1, petals fade in from 0.6, and a chord flashes from 1.15 to the end.
 */
const { arc, drifting, dying, ell, eOut, flare, lerp, LH, lightCone, line, rect, rgba, seg, addGlow, shockRing, skyOf } = Kit
const { stageEdges } = Kit
/**
 * Width of one pleat while the curtain is closed.
 */
const PLEAT = 10

/** The baton held out before her. */
const CONDUCTS = Kit.poseOf([0, 0, [0, 0], [34, 104], [0, 0], [0, 0]], 'conducts with a baton')

function curtains(g: Context, open: number): void {
  const [left, right] = stageEdges(g)
  const half = (right - left) / 2
  // The count does not depend on open: the cloth gathers into narrower pleats instead of losing
  // some. With a half of 160 there are 16, each shrinking from 10 to 1.125 as the curtain's width
  // goes from 160 to 18.
  const pleats = half / PLEAT
  const width = lerp(half, 18, open) / pleats
  for (let i = 0; i < pleats; i++) {
    const ink = i % 2 ? '#6a0a1a' : '#8e1226'
    // Rounding the start down and the width up, plus one, makes neighbours overlap, so fractional
    // widths leave no gaps between pleats.
    rect(g, ink, Math.floor(left + i * width), 0, Math.ceil(width) + 1, LH)
    rect(g, ink, Math.floor(right - (i + 1) * width), 0, Math.ceil(width) + 1, LH)
  }
}

function baton(g: Context, T: number, hand: Kit.Point): void {
  // The vertical swing runs at twice the rate of the horizontal one, so the tip traces a figure
  // eight lying on its side. Taking the time as an argument lets the trail ask for earlier
  // positions.
  const tip = (at: number): Kit.Point => ({ x: hand.x + 20 + 14 * Math.sin(7 * at), y: hand.y - 30 + 9 * Math.sin(14 * at) })
  const { x, y } = tip(T)
  line(g, '#e8c8c8', 1.5, hand.x, hand.y, x, y)
  for (let dot = 1; dot <= 6; dot++) {
    // The trail is recomputed from the past rather than stored: six dots, 0.025 apart in time,
    // fading from 6/7 to 1/7 opacity.
    const before = tip(T - 0.025 * dot)
    ell(g, rgba('#ff2a4a', 1 - dot / 7), before.x, before.y, 2, 2)
  }
  addGlow(g, x, y, 14, '#ff2a4a', 1)
}

function raiseTheCurtain(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  // The singer starts to rise before the curtains have finished opening at 0.45, so she is first
  // seen on her way up.
  const risen = eOut(seg(t, 0.35, 1))
  const chord = eOut(seg(t, 1.15, 1.6))
  // Runs over the same span as chord: chord makes the glow and the ring grow while ringing fades
  // them out.
  const ringing = dying(t, 1.15, 1.6)
  const petals = seg(t, 0.6, 0.8)

  skyOf(g, '#14020a', '#12020a', [0.6, '#3a0814'])
  ell(g, '#1a040a', 160, 206, 150, 20)
  arc(g, '#c8963a', 2, 160, 206, 150, 20)
  lightCone(g, '#ffd0c0', 0.1 + 0.16 * risen, 160, 160, 130)
  addGlow(g, 206, 110, 100, '#ff3a78', 0.5 * risen)
  // She comes up from 60 below her final place while her opacity goes from 0.25 to 1.
  S.foe('vebre', 206, lerp(268, 208, risen), 170, { a: lerp(0.25, 1, risen) })
  // Kit.acted runs first, as an argument, so Fytry is drawn before the baton and supplies the hand
  // that it is held in.
  baton(g, T, Kit.acted(S, P, 92, 262, { pose: CONDUCTS }))
  // Drawn after both figures so that the closed cloth hides them; the petals and the chord come
  // later and lie over the cloth.
  curtains(g, eOut(seg(t, 0, 0.45)))
  // One value both starts the petals and sets their opacity, so they fade in instead of popping
  // up.
  if (petals > 0) drifting(S, 26, 70, (x, y, i) => ell(g, rgba(i % 2 ? '#ff3a5a' : '#b81830', petals), x, y, 3, 1.6, 3 * T + i))
  addGlow(g, 206, 110, 140 * chord, '#ff4a78', 0.9 * ringing)
  shockRing(g, '#ffd0dc', 3, 206, 110, lerp(20, 180, chord), ringing)
  flare(S, '#ffe8ee', 0.6, 1.15, 1.2625)
}

// The chord ends exactly at d; a shorter film would cut it off. The line is also the key in
// ultimate.en.ts.
Kit.addFilms('fytry', {
  ult: {
    line: 'Тишина в партере. Вебре, ваш выход.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.45, 'whoosh'],
      [0.8, 'ult'],
      [1.18, 'crit'],
    ],
    act: raiseTheCurtain,
  },
})
