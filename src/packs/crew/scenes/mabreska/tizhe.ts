// Trikeshal raises a stage of ice, and his sister plays lightning on its spikes.
import { iceSpike, shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, FLOOR, hx, lighter, rgba, ring, seg, shine } = Kit
const PUNCH = 0.35
const DOME = { x: 160, y: 118 }
/** When a chord is struck, and the spike that it strikes. */
const CHORDS = [
  [0.75, 3],
  [1.05, 7],
  [1.35, 5],
] as const

const spikeAt = (i: number) => ({ x: 6 + 28 * i, h: 56 + 70 * hx(i, 1, 8) })

function concertOnIce(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [trikeshal, brokefas] = P.m
  const risen = eOut(seg(t, PUNCH, 0.75))
  const chord = CHORDS.find(([at]) => t >= at && t < at + 0.22)
  const rung = chord ? (t - chord[0]) / 0.22 : 1

  if (t > PUNCH && t < 0.6) S.shake(t, 3)
  S.bg('snow', T)
  veil(g, '#0a061e', 0.5)
  for (let i = g._wide ? -2 : 0; i < (g._wide ? 14 : 12); i++) {
    const { x, h } = spikeAt(i)
    // The ice is the stage's lighting, too.
    const sway = 60 * Math.sin(1.7 * i + 3 * T)
    const beam = rgba(i % 2 ? '#7ad8ff' : '#d88aff', risen * (0.1 + 0.22 * (1 - rung)))
    if (t > 0.7) lighter(g, () => Kit.poly(g, beam, [x - 2, FLOOR - h, x + 2, FLOOR - h, x + sway + 22, 0, x + sway - 22, 0]))
    iceSpike(g, x, 13, h * risen, chord && (i - chord[1]) % 3 === 0 ? '#c8a0ff' : undefined)
  }
  Kit.hexShield(g, DOME.x, DOME.y, 96 * risen, 0.45 * risen, T, chord && '#d0a8ff')
  if (chord) {
    const { x, h } = spikeAt(chord[1])
    shine(g, x, FLOOR - h, 36, '#b07aff', 1 - 0.7 * rung)
    lighter(g, () => ring(g, rgba('#d8b8ff', 1 - rung), 2, DOME.x, DOME.y, 20 + 130 * rung))
    veil(g, '#b07aff', 0.15 * (1 - rung))
  }
  const swap = 0.72
  /** Her guitar, with its neck in the hand. */
  const guitar = (x: number, hand: Kit.Point, s: number): void => {
    const body = { x, y: hand.y + 12 * s }
    Kit.placed(g, body.x, body.y, Math.atan2(hand.y - body.y, hand.x - body.x), 1.15 * s, () => {
      // A pale rim parts the blue guitar from her blue overalls.
      Kit.ell(g, '#e8ecff', 0, 0, 16.5, 12.5)
      Kit.ell(g, '#e8ecff', -11, 0, 12.5, 10.5)
      Kit.guitar(g, 0, 0, 0)
    })
  }
  if (t < swap) {
    // He beats the stage out of the ground.
    const waits: Kit.FigureOptions = {
      k: 1.5,
      flip: true,
      pose: 'aim',
      v: { ...Kit.unarmed(brokefas), mouth: t < 0.5 ? 'open' : undefined },
    }
    guitar(276, Kit.far(S, brokefas, 274, waits), 0.85)
    Kit.beaten(S, P, 174, 206, PUNCH + 0.05, Infinity)
    const pose = t < 0.08 ? 'stand' : t < PUNCH ? 'raise' : 'bang'
    const fist = Kit.near(S, trikeshal, 70, { pose, v: { mood: 'stern', mouth: 'open' } })
    shock(g, fist.x + 6, Math.min(FLOOR, fist.y + 20), 110, seg(t, PUNCH, 0.7), '#8adfff', '#d8f4ff')
  } else {
    Kit.far(S, trikeshal, 32, { k: 1.6, pose: 'guard', v: { mood: 'stern' } })
    const row = Kit.beaten(S, P, 128, 206, ...CHORDS.map(([at]) => at))
    // Each chord throws her forward.
    const o: Kit.FigureOptions = { flip: true, pose: rung < 1 ? 'strike' : 'aim', v: { ...Kit.unarmed(brokefas), mouth: 'open' } }
    const neck = Kit.near(S, brokefas, 272, o)
    guitar(276 - 8 * (1 - rung), neck, 1.25)
    if (chord) {
      // The current leaps from her strings to a spike, and from there to all who stand between them.
      const { x, h } = spikeAt(chord[1])
      const seed = Math.floor(24 * T)
      Kit.bolt(g, neck.x, neck.y, x, FLOOR - h, seed, brokefas.col, 4)
      for (const [i, one] of row.entries()) {
        const aim = Kit.chestOf(one)
        Kit.bolt(g, x, FLOOR - h, aim.x, aim.y, seed + 5 * i, brokefas.col, 3)
        shine(g, aim.x, aim.y, 44, '#c8a0ff', 0.8 * (1 - rung))
      }
    }
  }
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
