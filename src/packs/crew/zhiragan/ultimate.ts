// Zhiragan: she leaps onto her cloud, calls the thunder and lets a healing rain fall.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Paints her ultimate: she leaps up among drifting clouds, lightning strikes at 0.6 and the rain
 * follows. prescribeRain layers the sky, the clouds, the glowing coils, her, the bolt and the rain
 * in that order, so the rain falls in front of everything. The clouds and coils turn on T without
 * end, while the leap and the storm run once on t.
 */
const { arc, drifting, ell, lerp, lighter, line, rgba, seg, skyOf, stageEdges } = Kit
const TEAL = '#7af0e0'

function cloud(g: Context, x: number, y: number, s: number, top: string, under: string): void {
  // The dark underside goes first, 3 units lower, and the light top covers all but its lower edge.
  // Drawing puff by puff instead would leave dark seams between them.
  for (const [ink, down] of [
    [under, 3],
    [top, 0],
  ] as const) {
    for (const [dx, dy, r] of [
      [-24, 3, 9],
      [-10, -3, 13],
      [9, -1, 12],
      [24, 4, 8],
    ]) {
      ell(g, ink, x + s * dx, y + s * (dy + down), 1.3 * s * r, 0.8 * s * r)
    }
  }
}

function coils(g: Context, T: number): void {
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      // The rings turn at 5, 4 and 3 radians per unit of T, the outer ones slower, and 2.1 sets
      // them about a third of a turn apart.
      const head = (5 - i) * T + 2.1 * i
      for (let part = 0; part < 5; part++) {
        // Each part sits 0.7 radians behind the last, thinner and paler: width goes from 5 to 1
        // and opacity from 0.7 to 0.18. Together they read as a comet's tail.
        const to = head - 0.7 * part
        arc(g, rgba(TEAL, 0.7 - 0.13 * part), 5 - part, 170, 150, 54 + 20 * i, 26 + 12 * i, to - 0.7, to)
      }
    }
  })
}

function prescribeRain(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const leap = seg(t, 0, 0.8)
  const rain = rgba(TEAL, 0.6 * seg(t, 0.6, 0.85))

  skyOf(g, '#0a1a2e', '#2a4a6a')
  for (let i = 0; i < 7; i++) {
    // The remainder sends a cloud back to the left once it has crossed. The 50 pixels beyond each
    // edge hide that: at scale 1.3 a cloud reaches about 46 from its middle.
    const drifted = (i / 7 + 0.04 * T) % 1
    cloud(g, lerp(left - 50, right + 50, drifted), 42 + 26 * ((2 * i) % 3), 1.3, '#2c4a6c', '#1a3050')
  }
  coils(g, T)
  // Half a sine wave lifts her by 56 at the middle of the leap and sets her down at x 170 at 0.8,
  // where the bolt has just struck.
  Kit.hero(S, P, lerp(110, 170, leap), 262 - 56 * Math.sin(Math.PI * leap))
  if (t > 0.6 && t < 0.8) Kit.liveBolt(S, [170, 0, 170, 110], 0, TEAL, 4)
  // The ink is still clear at 0.6 and reaches its full 0.6 opacity at 0.85, so the rain thickens
  // instead of popping in.
  if (t > 0.6) drifting(S, 60, 320, (dropX, y) => line(g, rain, 1, dropX, y, dropX - 1, y + 10))
}

Kit.addFilms('zhiragan', {
  ult: {
    line: 'Прописываю всем ливень!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.4,
    team: 'heal',
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'crit'],
      [0.8, 'heal'],
    ],
    act: prescribeRain,
  },
})
