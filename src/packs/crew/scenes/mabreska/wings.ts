// Gabesku's shot scatters Vegyx into butterflies, and they come back as cuts.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, type Segment, slash, veil, whorls } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, hx, lerp, poly, rect, seg, addGlow } = Kit
const VIOLET = '#9a6aff'
/**
 * The bullet leaves at this time, which the first crit sound repeats as a plain number.
 */
const SHOT = 0.32

/** Standing upright, a rifle at the shoulder. */
const AIMS = Kit.poseOf([0, 4, [62, 96], [40, 100], [0, 0], [0, 0]], 'aims')
const CUTS: readonly (readonly [number, Segment])[] = [
  [0.95, [10, 50, 350, 170]],
  [1.1, [350, 56, 20, 196]],
  [1.25, [-20, 140, 360, 96]],
]

function rifle(g: Context, hand: Kit.Point): void {
  // The shapes are measured from the hand as origin, so the rifle goes wherever the pose puts the
  // hand: the stock 34 behind it, the barrel 34 ahead.
  Kit.placed(g, hand.x, hand.y, 0, 1, () => {
    poly(g, '#6a4a30', [-34, -2, 14, -2, 14, 3, -14, 4, -34, 9])
    rect(g, '#c8ccd8', -16, -4, 50, 3)
    rect(g, '#d8b050', -12, -5, 9, 7)
  })
}

function shotAndButterflies(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [gabesku, vegyx] = P.m
  const scattered = eOut(seg(t, 0.45, 0.9))
  // Without the test, 1 - seg(...) would give 1 before 1.4, and the final cross would be on screen
  // from the start.
  const cross = t < 1.4 ? 0 : 1 - seg(t, 1.4, 1.75)

  S.bg('under', T, { kind: 'town' })
  veil(g, '#1c0a40', 0.5)
  if (t < 0.6) fig(S, vegyx, 226, COMBO_FEET, { a: 1 - seg(t, 0.45, 0.6) })
  // The glitch is strongest at 0.6, exactly when Vegyx has faded out, and so covers the change
  // into butterflies.
  if (t > 0.35 && t < 0.8) Kit.glitch(g, T, 196, 86, 56, 120, seg(t, 0.35, 0.6) * (1 - seg(t, 0.6, 0.8)))
  if (t > SHOT && t < SHOT + 0.4) {
    // In 0.4 the shot passes through the place of Vegyx at 226 and on to the far right, which is
    // further away on the wide stage.
    const x = lerp(156, g._wide ? 414 : 360, eIn((t - SHOT) / 0.4))
    whorls(g, T, x, 140, 3, 11, 18, 1)
    addGlow(g, x, 140, 18, '#7affc0', 0.9)
  }
  for (let i = 0; scattered > 0 && i < 26; i++) {
    // The inner lerp picks where a butterfly will end up across the stage; the outer one carries
    // it there from Vegyx's place at 226.
    const x = lerp(226, lerp(10, g._wide ? 364 : 310, hx(i, 1, 6)), scattered) + 5 * Math.sin(3 * T + i)
    // The last term starts at 0 when the scattering starts at 0.45, then keeps lifting the swarm
    // by 12 per unit of t, so it goes on moving after it has spread out.
    const y = lerp(146, lerp(48, 204, hx(i, 2, 6)), scattered) - 12 * (t - 0.45)
    Kit.butterfly(g, x, y, 4 + 4 * hx(i, 3, 6), 14 * T + i, i % 3 ? VIOLET : '#d8c0ff', 0.95)
  }
  // Each cut is gone 0.22 after its start and the next follows after 0.15, so neighbouring cuts
  // overlap briefly.
  for (const [at, cut] of CUTS) slash(g, cut, VIOLET, 8, seg(t, at, at + 0.06), 1 - seg(t, at + 0.1, at + 0.22))
  // No separate fig call draws Gabesku: acted handles the figure in its pose and returns the hand
  // that the rifle is placed on.
  rifle(g, Kit.acted(S, gabesku, 86, COMBO_FEET, { pose: AIMS }))
  addGlow(g, 164, 120, 120, VIOLET, 0.8 * cross)
  addGlow(g, 196, 120, 70, '#7affc0', 0.6 * cross)
  // The two white strokes meet at (180, 120), between the two glows. Their width shrinks with
  // cross too, so they get thinner while they fade.
  slash(g, [60, 20, 300, 220], '#ffffff', 10 * cross, 1, cross)
  slash(g, [300, 20, 60, 220], '#ffffff', 10 * cross, 1, cross)
}

Kit.addFusionFilm('f_wings', {
  lines: [
    [1, 'Тихо. Гашу последнюю лампу.'],
    [0, 'Многоуважаемый враг... Огонь.'],
  ],
  swap: 0.75,
  d: 1.75,
  sfx: [
    [0.1, 'confirm'],
    [0.32, 'crit'],
    [0.5, 'whoosh'],
    [0.95, 'swing'],
    [1.1, 'swing'],
    [1.25, 'swing'],
    [1.4, 'crit'],
  ],
  act: shotAndButterflies,
})
