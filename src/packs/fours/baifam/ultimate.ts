// Baifam's ultimate: four warm tins go out to all stations, from a safe distance.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eOut, flare, hx, seg, shine, shockRing, thrown } = Kit

const MINT = '#90ffc0'
const HER = 118
/** Where the tins go when nobody is there to catch them. */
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
  Fours.tent(g, 42, 190, 1.7, true)
  shine(g, 160, 170, 90, MINT, 0.3 * healing)
  const pose = t < 0.2 ? 'stand' : t < 0.36 ? 'kneel' : t < 1.05 ? 'cheer' : 'open'
  const mates = Kit.onlookers(S, P, [196, 242, 288], 0.56, 0.78)
  const hand = Kit.whole(S, P, HER, { pose, v: t > 1 ? { closed: true, blush: true } : { mouth: t > 0.3 ? 'open' : undefined } })
  for (const [i, station] of (mates.length ? mates.map((mate) => mate.hand) : STATIONS).entries()) {
    const [from, to] = [0.35 + 0.12 * i, 0.82 + 0.1 * i]
    const flown = seg(t, from, to)
    const landed = seg(t, to, to + 0.35)
    const { x, y } = thrown(
      { x: station.x < HER ? 2 * HER - hand.x : hand.x, y: hand.y },
      station,
      flown,
      mates.length ? 24 + 12 * i : 6,
    )
    // Whoever catches one keeps it, and holds it up.
    if (flown > 0 && (mates.length || flown < 1)) Fours.can(g, x, y - 5 * flown, 1.6, flown < 1 ? 7 * flown + i : 0.2 * i - 0.2)
    if (during(landed, 0, 1)) {
      shockRing(g, MINT, 2, x, y, 8 + 18 * eOut(landed), 1 - landed)
      if (!mates.length) Kit.crossMark(g, x, y, 9, MINT, 1 - landed)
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
