// Baifam's ultimate: four warm tins go out to all stations, from a safe distance.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eOut, flare, hero, hx, seg, shine, shockRing, thrown } = Kit
const MINT = '#90ffc0'
const STATIONS = [
  { x: 40, y: 76 },
  { x: 280, y: 76 },
  { x: 108, y: 54 },
  { x: 212, y: 54 },
]

function relief(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const healing = seg(t, 0.85, 1.1)

  Fours.snowNight(g, T, 170)
  Fours.tent(g, 62, 190, 1.7, true)
  shine(g, 160, 170, 90, MINT, 0.3 * healing)
  hero(S, P, 160, Fours.FEET, { v: t > 1 ? { closed: true, blush: true } : undefined })
  for (const [i, station] of STATIONS.entries()) {
    const flown = seg(t, 0.35 + 0.08 * i, 0.9 + 0.08 * i)
    const landed = seg(t, 0.9 + 0.08 * i, 1.25 + 0.08 * i)
    const { x, y } = thrown({ x: station.x < 160 ? 140 : 180, y: 178 }, station, flown, 40)
    if (during(flown, 0, 1)) Fours.can(g, x, y, 1.6, 7 * flown + i)
    if (during(landed, 0, 1)) {
      shockRing(g, MINT, 2, x, y, 8 + 18 * eOut(landed), 1 - landed)
      Kit.crossMark(g, x, y, 9, MINT, 1 - landed)
    }
  }
  for (let i = 0; i < 16; i++) {
    const risen = (hx(i, 1, 104) + 0.8 * t) % 1
    Kit.crossMark(g, 10 + 20 * i, Kit.FLOOR - 160 * risen, 3 + 4 * hx(i, 2, 104), '#50e890', healing * (1 - risen))
  }
  Kit.snowfall(g, T, 30, 7, { speed: 30, wind: 20, a: 0.7 })
  flare(S, '#d0ffe0', 0.45, 0.35, 0.46)
}

export const baifamUlt = {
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
} satisfies Partial<Kit.HeroFilms>
