// Quadyk's ultimate: her fiery bird rises, and somebody is rescued with the whole length of the sword.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, during, eased, ell, eOut, flare, hero, hump, lerp, rgba, seg, waning } = Kit

const HAND = { x: 140, y: 170 }

function goodDeed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.3, 0.9)
  const swept = seg(t, 0.95, 1.35)

  Kit.skyOf(g, '#380c18', '#ffa040', [0.55, '#a83420'])
  Kit.drifting(S, 20, -60, (x, y, i, life) => ell(g, rgba('#ffe8d0', hump(life)), x, y, 3, 1.5, T + i))
  Fours.phoenix(g, 146, 180 - 70 * risen, 1.3, risen * waning(t, 1.3, 1.55), T)
  hero(S, P, 116, Fours.COMBO_FEET)
  if (during(swept, 0, 1)) {
    const to = lerp(-1.45, 0.6, eOut(swept))
    arc(g, rgba('#ffd040', 1 - swept), 8, HAND.x, HAND.y, 120, 120, -1.45, to)
    arc(g, rgba('#ffffff', 1 - swept), 2, HAND.x, HAND.y, 120, 120, -1.45, to)
  }
  flare(S, '#fff0c8', 0.55, 0.95, 1.05)
}

Kit.addFilms('quadyk', {
  ult: {
    line: 'Стойте смирно, я вас спасаю!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.55,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'ult'],
      [0.92, 'swing'],
      [1.05, 'crit'],
    ],
    act: goodDeed,
  },
})
