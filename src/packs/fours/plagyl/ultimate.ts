// Plagyl's ultimate: the hoop spins up and the whole street goes off, for seven viewers.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Fours from '../scenes/kit.ts'

const { flare, hero, seg, shine } = Kit
const { sin } = Math
const FIREWORKS = [
  [62, 92, '#ff6030'],
  [258, 84, '#ffe050'],
  [108, 66, '#ff80c8'],
  [286, 130, '#80ffc0'],
  [208, 64, '#70c8ff'],
] as const

function grandFinale(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const spin = seg(t, 0.2, 0.9)
  // The hoop's own clock: it runs up to five times as fast while the spin lasts.
  const turning = T + 1.4 * spin * spin

  bgLayer(g, 'alley', Fours.alleyHouses)
  Fours.alleyLanterns(g, T)
  shine(g, 160, 150, 76, '#ff8a30', 0.2 + 0.3 * spin)
  for (const [i, [x, y, col]] of FIREWORKS.entries()) {
    const burst = seg(t, 0.8 + 0.12 * i, 1.3 + 0.12 * i)
    shine(g, x, y, 40, col, 0.5 * Kit.hump(burst))
    Kit.placed(g, x, y, 0, 1.5, () => Fours.firework(g, 0, 0, burst, col, i))
  }
  hero(S, P, 160, Fours.FEET, { v: { ...Kit.without(P, 'firehoop'), ...(t > 0.8 && { mouth: 'open', closed: true }) } })
  Fours.hoop(g, 160, 164, 40 + 10 * sin(6 * t), turning, seg(spin, 0, 0.5))
  Kit.embers(g, T, 30, 9, ...Kit.stageEdges(g), Kit.FLOOR)
  flare(S, '#ffe0b0', 0.5, 0.8, 0.91)
}

export const plagylUlt = {
  ult: {
    line: 'Все семеро, не моргайте! Финал!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.8,
    sfx: [
      [0.2, 'whoosh'],
      [0.55, 'swing'],
      [0.8, 'break'],
      [1.05, 'sparkle'],
      [1.3, 'cheer'],
    ],
    act: grandFinale,
  },
} satisfies Partial<Kit.HeroFilms>
