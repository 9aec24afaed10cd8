// Kusaith's ultimate: she screws up her eyes, and her tail does the frightening.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Draws the ultimate's film frame by frame from the stage's time, in two overlapping-free
 * stretches: the tail's spirit swells from 0.2 to 0.8, then six talismans fly off to the right
 * from 0.8 on. Night, lanterns, heroine, spirit and talismans are painted in that order, so the
 * later ones cover the earlier.
 */
const { during, eased, hero, lerp, seg } = Kit

function looseTheTail(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.2, 0.8)
  const thrown = seg(t, 0.8, 1.4)

  Fives.greenNight(g, T, 190)
  Fives.courtLanterns(g, T, 30)
  // Her eyes are shut for the first 0.5; after that no override is passed and she has her usual
  // face.
  hero(S, P, 90, Fives.COMBO_FEET, { v: t < 0.5 ? { closed: true } : undefined })
  // The spirit's scale goes from 1 to 2.4 as `grown` runs from 0 to 1.
  Fives.tailSpirit(g, 170, 220, 1 + 1.4 * grown, T, grown)
  for (let i = 0; i < 6; i++) {
    // Staggered starts: the first talisman flies over 0 to 0.5 of `thrown`, the last over 0.3 to
    // 0.8, so all six are gone before the throw's time runs out.
    const flown = seg(thrown, 0.06 * i, 0.5 + 0.06 * i)
    // They leave from one point and fan out to heights 30 to 180. The goal lies 14 beyond the
    // right edge of the stage, so they leave the picture instead of stopping in view.
    const [x, y] = [lerp(150, Kit.stageEdges(g)[1] + 14, flown), lerp(110, 30 + 30 * i, flown)]
    // Without this test the talismans still waiting would lie stacked at the starting point.
    if (during(flown, 0, 1)) Fives.talisman(g, x, y, 6 * flown, 1, 1.3)
  }
}

// Adds the `ult` film under the same id for which skill.ts adds `skill`. The line must equal its
// key in ultimate.en.ts.
Kit.addFilms('kusaith', {
  ult: {
    line: 'Зверь или демон, я всех сокрушу!',
    side: 'l',
    d: 1.5,
    team: 'buff',
    sfx: [
      [0.1, 'whoosh'],
      [0.45, 'ult'],
      [0.9, 'glint'],
      [1.1, 'buff'],
    ],
    act: looseTheTail,
  },
})
