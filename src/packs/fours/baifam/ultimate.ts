// Baifam's ultimate: four warm tins go out to all stations, from a safe distance.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { acted, during, flare, FLOOR, hx, seg, thrown } = Kit

/**
 * Fixed points in the picture, mirrored about x 160, and not the places of real units.
 */
const STATIONS = [
  { x: 40, y: 76 },
  { x: 120, y: 54 },
  { x: 200, y: 54 },
  { x: 280, y: 76 },
]

function relief(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S

  Fours.snowNight(g, T, 170)
  Fours.tent(g, 62, 190, 1.7, true)
  Kit.snowfall(g, T, 30, 7, { speed: 30, wind: 20, a: 0.7 })
  // Draws her and returns the point of her hand, from which every tin is thrown.
  const hand = acted(S, P, 160, Fours.COMBO_FEET)
  for (const [i, station] of STATIONS.entries()) {
    // Each tin leaves 0.08 after the one before. The last flies from 0.59 to 1.14, well within the
    // film's 1.5.
    const flown = seg(t - 0.08 * i, 0.35, 0.9)
    const { x, y } = thrown(hand, station, flown, 40)
    // A tin shows only while in flight. Adding i to the turn gives each one a different angle.
    if (during(flown, 0, 1)) Fours.can(g, x, y, 1.6, 7 * flown + i)
  }
  // Sixteen crosses, 20 apart, rise over the whole width. hx gives each its own starting height,
  // and the opacity reaches 0 at the top, so the jump back to the floor is not seen.
  for (let i = 0; i < 16 && t > 0.85; i++) {
    const risen = (hx(i, 1, 104) + 0.8 * t) % 1
    Kit.crossMark(g, 10 + 20 * i, FLOOR - 160 * risen, 5, '#50e890', seg(t, 0.85, 1.1) * (1 - risen))
  }
  flare(S, '#d0ffe0', 0.45, 0.35, 0.46)
}

Kit.addFilms('baifam', {
  ult: {
    line: 'Всем постам: тушёнка пошла. Ловите!',
    side: 'l',
    team: 'heal',
    d: 1.5,
    sfx: [
      [0.05, 'beep'],
      [0.35, 'whoosh'],
      [0.55, 'whoosh'],
      [0.9, 'heal'],
    ],
    act: relief,
  },
})
