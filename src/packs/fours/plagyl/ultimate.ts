// Plagyl's ultimate: the burning hoop turns about his waist, and grows until it reaches everybody.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Fours from '../scenes/kit.ts'

const { eIn, lerp, seg, shine } = Kit
const { sin, cos, PI } = Math

const WIDENS = 0.46
const REACHES = 0.8

const ROCKETS = [
  [62, 84, 34, '#ff6030'],
  [258, 76, 40, '#ffe050'],
  [160, 62, 46, '#ff80c8'],
  [112, 66, 30, '#80ffc0'],
  [214, 60, 30, '#70c8ff'],
] as const

/** The far or the near half of the hoop: a rod that burns all along, tilted as it swings. */
function hoop(S: Kit.CineStage, x: number, y: number, rx: number, near: boolean, turning: number): void {
  const { g, T } = S
  const [ry, tilt] = [0.24 * rx, 0.12 * sin(turning)]
  const at = (angle: number): Kit.Point => {
    const [dx, dy] = [rx * cos(angle), ry * sin(angle)]
    return { x: x + dx * cos(tilt) - dy * sin(tilt), y: y + dx * sin(tilt) + dy * cos(tilt) }
  }
  const n = 12
  const half = Array.from({ length: n + 1 }, (_, i) => at((near ? 0 : PI) + (PI * i) / n))
  const flames = (): void => {
    for (const [i, one] of half.entries()) {
      const flicker = 0.75 + 0.4 * Math.abs(sin(2 * turning + 2 * i))
      if (i % n) Kit.flames(g, one.x, one.y + 3, (PI * rx) / n, (near ? 17 : 24) * flicker * (0.7 + rx / 220), T, Kit.FIRE, i)
    }
  }
  if (!near) flames()
  for (const [ink, w] of [
    ['#8c2c10', 6],
    ['#f0a030', 3.6],
    ['#fff0a0', 1.4],
  ] as const)
    Kit.path(
      g,
      ink,
      w,
      half.flatMap((one) => [one.x, one.y]),
    )
  if (near) flames()
}

const TWISTS = [
  poseOf([-7, 6, [-96, -140], [98, 138], [-18, 6], [10, -8]], 'hips left'),
  poseOf([7, -6, [-98, -138], [96, 140], [-10, 8], [18, -6]], 'hips right'),
] as const

function grandFinale(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'alley', Fours.alleyHouses)
  Fours.alleyLanterns(g, T)
  const turning = 4 * T + 16 * t * t
  const twist = TWISTS[sin(turning) > 0 ? 1 : 0]!
  const v = { ...Kit.without(P, 'firehoop'), mouth: 'open', mood: 'smile' } as const
  if (t < WIDENS) {
    const shot = Kit.closeUp(160, { pose: twist, v })
    shine(g, 160, 150, 130, '#ff8a30', 0.5)
    S.lamp({ at: [160, 190], colour: '#ffb050', reach: 120, shadow: '#2c0810', depth: 0.5 })
    const size = 78 * Kit.eOut(t / 0.2)
    hoop(S, 160, 166, size, false, turning)
    S.fig(P.look, ...shot)
    hoop(S, 160, 166, size, true, turning)
    return
  }
  for (const [i, [x, y, r, col]] of ROCKETS.entries()) Kit.rocket(g, x, y, r, seg(t, 0.95 + 0.11 * i, 1.6 + 0.11 * i), col, i)
  S.lamp({ at: [160, 176], colour: '#ffb050', reach: 130, shadow: '#2c0810', depth: 0.5 })
  const wide = seg(t, WIDENS, REACHES)
  const burst = t - REACHES
  const rx = lerp(46, 122, eIn(wide)) + 120 * Kit.eOut(seg(burst, 0.02, 0.3))
  const ends = burst > 0.3
  shine(g, 160, 180, 150, '#ff8a30', 0.4 + 0.3 * Kit.dying(t, REACHES, 1.3))
  if (!ends) hoop(S, 160, 160, rx, false, turning)
  Kit.jolted(S, REACHES, 4, () => {
    Kit.around(S, P, 160, REACHES, 1.05)
    for (const [i, x] of [52, 268].entries()) Kit.impact(g, x, 160, 50, seg(burst, 0.03 * i, 0.36), '#ffa040', i + 1)
    Kit.shadow(g, 160, 211, 50)
    const pose = ends ? (t > 1.5 ? 'proud' : 'cheer') : twist
    S.fig(P.look, 160, 212 - (ends ? 16 * Kit.hump(seg(t, REACHES + 0.3, 1.46)) : 0), {
      k: 2,
      s: 0.8,
      pose,
      v: ends ? { ...v, closed: true } : v,
    })
  })
  if (!ends) hoop(S, 160, 160, rx, true, turning)
  Kit.embers(g, T, 40, 9, ...Kit.stageEdges(g), Kit.FLOOR)
  Kit.flare(S, '#ffe0b0', 0.4, REACHES, 0.96)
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
