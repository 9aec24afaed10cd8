// Bloklovar's ultimate: four jabs, counted aloud, and an uppercut that goes straight to ten.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eOut, flare, hero, hump, lerp, seg, shockRing } = Kit

const HEAT = '#ffb060'
const JABS = [0.45, 0.6, 0.75, 0.9]

function countToTen(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const uppercut = seg(t, 1, 1.5)
  const risen = eOut(uppercut)

  Fours.boxingHall(g)
  hero(S, P, 76, Fours.COMBO_FEET - 10 * hump(uppercut))
  for (const [i, at] of JABS.entries()) {
    const jab = seg(t, at, at + 0.18)
    const y = 136 + (i % 2 ? -14 : 10)
    if (!during(jab, 0, 1)) continue
    Fours.gauntlet(g, lerp(124, 226, eOut(jab)), y, 1.3, 0, 1 - jab)
    shockRing(g, HEAT, 2, 250, y, 8 + 30 * jab, 1 - jab)
  }
  if (uppercut > 0) {
    Fours.gauntlet(g, lerp(124, 212, risen), lerp(184, 104, risen), 2, -0.75, 1 - 0.5 * uppercut)
    Kit.flyingBits(g, { n: 26, colours: ['#ff8a30', '#fff0c8'], reach: 100 }, 236, 82, risen, 1 - uppercut)
  }
  flare(S, '#ffe8d0', 0.55, 1, 1.1)
}

Kit.addFilms('bloklovar', {
  ult: {
    line: 'Раз, два, три, четыре... Десять!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.55,
    sfx: [
      [0.1, 'tech'],
      [0.45, 'hit'],
      [0.6, 'hit'],
      [0.75, 'hit'],
      [0.9, 'hit'],
      [1.02, 'crit'],
    ],
    act: countToTen,
  },
})
