// Trikeshal raises a stage of ice, and his sister plays lightning on its spikes.

import { COMBO_FEET, iceSpike, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { PLAYS } from '../../brokefas/ultimate.ts'

const { eOut, fig, FLOOR, hx, lighter, rgba, ring, seg, addGlow } = Kit
const PUNCH = 0.35
const DOME = { x: 160, y: 118 }
/** When a chord is struck, and the spike that it strikes. */
const CHORDS = [
  [0.75, 2],
  [1.05, 7],
  [1.35, 0],
] as const

/**
 * The result depends on i alone, so the drawing loop and the chord below get the same spike. Spike
 * 7, for example, stands at x = 202.
 */
const spikeAt = (i: number) => ({ x: 6 + 28 * i, h: 56 + 70 * hx(i, 1, 8) })

function concertOnIce(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [trikeshal, brokefas] = P.m
  const risen = eOut(seg(t, PUNCH, 0.75))
  // Chords are 0.3 apart and ring for 0.22, so at most one is found, and between them there is
  // none. Chords set closer than 0.22 would hide the later one until the earlier ends.
  const chord = CHORDS.find(([at]) => t >= at && t < at + 0.22)
  const rung = chord ? (t - chord[0]) / 0.22 : 1

  if (t > PUNCH && t < 0.6) S.shake(t, 3)
  S.bg('snow', T)
  veil(g, '#0a061e', 0.5)
  // The wide stage gets two more spikes on each side, reaching from x = -50 to 370 instead of 6 to
  // 314.
  for (let i = g._wide ? -2 : 0; i < (g._wide ? 14 : 12); i++) {
    const { x, h } = spikeAt(i)
    // The struck spike lights up along with every third one from it: a chord on 7 also lights 1, 4
    // and 10. Negative differences work too, since a remainder of -0 equals 0.
    iceSpike(g, x, 13, h * risen, chord && (i - chord[1]) % 3 === 0 ? '#c8a0ff' : undefined)
  }
  Kit.hexShield(g, DOME.x, DOME.y, 96 * risen, 0.9 * risen, T, chord && '#d0a8ff')
  if (chord) {
    const { x, h } = spikeAt(chord[1])
    // Aims at the full height of the spike, without risen. This holds because the spikes are fully
    // grown at 0.75, when the first chord is struck; an earlier chord would hit the air above its
    // spike.
    Kit.bolt(g, 166, 156, x, FLOOR - h, Math.floor(24 * T), brokefas.col, 3)
    addGlow(g, x, FLOOR - h, 36, '#b07aff', 1 - 0.7 * rung)
    lighter(g, () => ring(g, rgba('#d8b8ff', 1 - rung), 2, DOME.x, DOME.y, 20 + 130 * rung))
    veil(g, '#b07aff', 0.15 * (1 - rung))
  }
  // After the punch he stands 6 lower than before.
  fig(S, trikeshal, 96, t < PUNCH ? COMBO_FEET : COMBO_FEET + 6)
  fig(S, brokefas, 232, COMBO_FEET, { flip: true, pose: PLAYS })
  Kit.guitar(g, 242, 170, -0.5, true, 1.2)
  Kit.snowfall(g, T, 50, 3)
  Kit.flare(S, '#ffffff', 0.6, PUNCH, 0.53)
}

Kit.addFusionFilm('f_tizhe', {
  lines: [
    [1, 'Раз, два! Братец, сцену!'],
    [0, 'Шапки на уши. Будет громко.'],
  ],
  swap: 0.8,
  d: 1.75,
  team: 'shield',
  sfx: [
    [0.1, 'strum'],
    [0.35, 'break'],
    [0.4, 'rumble'],
    [0.75, 'crit'],
    [1.05, 'crit'],
    [1.35, 'break'],
  ],
  act: concertOnIce,
})
