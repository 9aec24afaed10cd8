// Plagyl's ultimate: the hoop spins up and the whole street goes off, for seven viewers.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { flare, FLOOR, hero, seg } = Kit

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

  Fours.alley(g, T)
  hero(S, P, 160, Fours.COMBO_FEET, { v: Kit.without(P, 'firehoop') })
  // The hoop's own clock runs up to five times as fast while the spin lasts.
  Fours.hoop(g, 160, 164, 40 + 10 * Math.sin(6 * t), T + 1.4 * spin * spin, seg(spin, 0, 0.5))
  for (const [i, [x, y, col]] of FIREWORKS.entries()) Fours.firework(g, x, y, seg(t - 0.12 * i, 0.8, 1.3), col, i)
  Kit.embers(g, T, 30, 9, ...Kit.stageEdges(g), FLOOR)
  flare(S, '#ffe0b0', 0.5, 0.8, 0.91)
}

Kit.addFilms('plagyl', {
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
})
