// Trikeshal raises a stage of ice, and his sister plays on it until everybody falls.
import type { Context } from '../../../../art/canvas.ts'
import { shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, FLOOR, iceSpike, rgba, seg } = Kit
const PUNCH = 0.35
/** When a chord is struck. */
const CHORDS = [0.75, 1.05, 1.35] as const
/** The crystals that he beats out of the ground, and their heights. */
const CRYSTALS = [
  [84, 120],
  [238, 132],
  [164, 168],
] as const

/** A thick crest of sound that runs to the left. */
function soundWave(g: Context, x: number, y: number, r: number, w: number, a: number): void {
  if (r < 24) return
  for (const [ink, share] of [
    ['#5a28b0', 1],
    ['#b07aff', 0.7],
    ['#f4e8ff', 0.3],
  ] as const) {
    const edge = (side: 1 | -1): number[] =>
      Array.from({ length: 13 }, (_, i) => {
        const aside = (side * (i - 6)) / 6
        const way = r + side * (w / 2) * share * (1 - aside * aside)
        return [x - way * Math.cos(0.85 * aside), y + way * Math.sin(0.85 * aside)]
      }).flat()
    Kit.poly(g, rgba(ink, a), [...edge(1), ...edge(-1)])
  }
}

function concertOnIce(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [trikeshal, brokefas] = P.m
  const risen = eOut(seg(t, PUNCH, 0.75))
  const chord = CHORDS.find((at) => t >= at && t < at + 0.22)
  const rung = chord ? (t - chord) / 0.22 : 1

  if (t > PUNCH && t < 0.6) S.shake(t, 3)
  S.bg('snow', T)
  veil(g, '#0a061e', 0.5)
  for (const [x, h] of CRYSTALS) iceSpike(g, x, FLOOR + 6, h * risen)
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
    shock(g, fist.x + 6, Math.min(FLOOR, fist.y + 20), 110, seg(t, PUNCH, 0.7), '#8adfff')
  } else {
    Kit.far(S, trikeshal, 32, { k: 1.6, pose: 'guard', v: { mood: 'stern' } })
    const row = Kit.beaten(S, P, 128, 206, ...CHORDS)
    // Each chord throws her forward.
    const o: Kit.FigureOptions = { flip: true, pose: rung < 1 ? 'strike' : 'aim', v: { ...Kit.unarmed(brokefas), mouth: 'open' } }
    const neck = Kit.near(S, brokefas, 272, o)
    guitar(276 - 8 * (1 - rung), neck, 1.25)
    // What she plays rolls over all who stand before her.
    for (let j = 0; chord && j < 3; j++)
      soundWave(g, neck.x + 30, neck.y + 14, 176 * eOut(rung) - 34 * j, 20 - 4 * j, 1 - rung ** 3)
    for (const [i, one] of row.entries()) {
      const aim = Kit.chestOf(one)
      Kit.impact(g, aim.x, aim.y, 34, seg(t, CHORDS[2], CHORDS[2] + 0.35), brokefas.col, i)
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
