// The props of the entrances on one sheet.
import type { Context } from '../../../art/canvas.ts'
import type { Looks } from '../../../look.ts'
import * as Kit from '../kit.ts'
import { params } from '../warp-intro.ts'

const cast = (): Kit.IntroParams => params(undefined, { id: 'dashas', rar: 4 }, false)

const STARS = [
  [-40, 20],
  [-10, -30],
  [20, 0],
  [44, -24],
] as const

const PROPS: Record<string, (g: Context, T: number) => void> = {
  ticket(g, T) {
    for (const standard of [false, true])
      for (const back of [0, 1])
        Kit.ticket(g, 50 * back - 25, standard ? 20 : -20, { s: 2.4, standard, spin: T + back * Math.PI })
  },
  cup(g, T) {
    Kit.cup(g, 0, 36, 3.2)
    Kit.steam(g, T, 0, 6, 50, 0.5)
  },
  pot: (g, T) => Kit.pot(g, 0, 0, -T),
  suitcase: (g) => Kit.suitcase(g, 0, 16),
  blackHole: (g, T) => Kit.blackHole(g, 0, 0, 14, T),
  orbit(g, T) {
    Kit.orbit(g, 0, 0, 26, 8, T, '#d0b8ff', 1)
    Kit.rock(g, 0, 0, 7, T, '#8a7aa8')
  },
  flag: (g, T) => Kit.flag(g, T, -40, -30, 80, 46, ['#f4f6fc', '#2c58c8', '#e0b048']),
  cloud: (g) => Kit.cloud(g, 0, 0, 38),
  lantern: (g, T) => Kit.lantern(g, T, 0, -20, 0),
  barrel(g) {
    Kit.barrel(g, -26, 20, 1.2, 0, 'lid')
    Kit.barrel(g, 26, 20, 1.2, 0, 'open')
  },
  guitar: (g) => Kit.guitar(g, -24, 20, -0.6, 1.1),
  scythe: (g) => Kit.scythe(g, 10, 56, 30, -30, 1),
  snap: (g) => Kit.snap(g, 0, 0, 56, 66, 0.1, (w, h) => Kit.ell(g, '#6ac8ff', 0, 0, 0.6 * w, 0.6 * h)),
  camera: (g) => Kit.camera(g, 0, 0, 0.1, 3),
  cabinet: (g) => Kit.cabinet(g, -46, -55, 92, 110, 1),
  gourd: (g) => Kit.gourd(g, 0, 0, 2),
  moonWindow: (g, T) => Kit.moonWindow(g, T, 0, 0, 50),
  plum: (g, T) => Kit.plum(g, T, STARS, 14),
  petals: (g, T) => Kit.placed(g, -160, -120, 0, 1, () => Kit.petals(g, T, 120, 1)),
  butterflies: (g, T) => Kit.butterflies(g, T, 12, 0, 0, 50, 40),
  crosses: (g, T) => Kit.crosses(g, T, 0, 80, 100, 20, '#a0ffb8'),
  confetti: (g, T) => Kit.confetti(g, T, 0, 0, 60, 0.15 + T),
  constellation(g, T) {
    const lines = STARS.slice(1).map((_, i) => [i, i + 1] as const)
    Kit.constellation(g, STARS, lines, 0.8 + T, '#a8d8ff', 0, 0, 1)
  },
  sitCase: (g) => Kit.sitCase(g, 0, 46, 0, 1),
  tactical(g, T) {
    Kit.tactical(g, T + 0.5, -52, -36, 104, 72)
    Kit.brackets(g, 0, 0, 14, 10, '#ff6a5a', 4)
  },
  kalvoss: (g) => Kit.kalvoss(g, -22, -30),
  zunthekFlag: (g, T) => Kit.zunthekFlag(g, T, -25, -45),
  clipboard: (g) => Kit.clipboard(g, 0, 0, 0.1, 1, cast()),
  folder(g) {
    Kit.folder(g, -52, -32, 104, 64)
    Kit.stamp(g, 24, 8, 1, 0.9)
  },
  dummy: (g, T) => Kit.dummy(g, 0, 36, T, T),
  card: (g, T) => Kit.card(g, cast().look, -20, 0, -0.1, 0.45, T),
  gear: (g, T) => Kit.gear(g, 0, 0, 40, T, '#6a4c38'),
  crate: (g) => Kit.crate(g, -24, -20, 48, 40, '#9a7040'),
  amp: (g) => Kit.amp(g, -24, -32, 48, 64, 1),
  shards: (g, T) => Kit.shards(g, T, 0, 0, 8, 36, '#ffb0e0', 1),
}

export default {
  'entrance-props': () =>
    Object.entries(PROPS).map(([label, prop]) => ({
      label,
      size: [124, 124],
      back: '#242a44',
      paint: (g, time) => Kit.placed(g, 62, 62, 0, 1, () => prop(g, time)),
    })),
} satisfies Looks
