// The whole party from Baitre does the one thing each of them can.
import * as Kit from '../../kit.ts'
import { firestorm, shock, slash, veil } from '../strokes.ts'

const { eOut, lerp, lighter, rgba, seg, shine } = Kit
/** Where each stands, and how large: two in front, and two behind them on the meadow. */
const PLACES = [
  [42, 214, 0.9],
  [98, 196, 0.62],
  [156, 194, 0.66],
  [222, 214, 0.9],
] as const
const BLAST = 2.25

/** 1 between the two times, with soft ends. */
const during = (t: number, from: number, to: number): number => seg(t, from, from + 0.1) * (1 - seg(t, to - 0.1, to))

function fullParty(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const blessed = during(t, 0.7, 1.35)
  const fed = during(t, 1.35, 2)
  const blown = seg(t, BLAST, 2.8)

  S.bg('meadow', T)
  veil(g, '#140c30', 0.25 + 0.2 * seg(t, 1.9, 2.2))
  // They all fall on the one who asks for it.
  Kit.victims(S, P, 262, 204, 0.5, 1, 1.5, BLAST)
  if (blown > 0) Kit.blast(g, T, 252, 190, blown)
  firestorm(g, 252, 190, blown)
  // Pugrigre hands on, Zibek blesses, Grorax calls it down, and Rageplo can't wait for it.
  const poses = [
    t > 1.35 && t < 2 ? 'reach' : blown > 0 ? 'guard' : 'stand',
    blessed > 0 ? 'cheer' : blown > 0 ? 'guard' : 'stand',
    t > 1.9 && t < BLAST ? 'raise' : blown > 0 ? 'strike' : 'stand',
    t < 0.3 ? 'stand' : 'open',
  ] as const
  for (const i of [1, 2, 0, 3]) {
    const [x, y, s] = PLACES[i]
    Kit.shadow(g, x, y - 2, 56 * s)
    const v = i === 3 && t > 0.4 ? ({ blush: true, closed: blown > 0, mouth: 'open' } as const) : undefined
    Kit.fig(S, P.m[i], x, y, { s, pose: poses[i], v })
  }
  if (t < BLAST) Kit.hexShield(g, 222, 160, 60 * eOut(t / 0.7), 0.9, T, '#ff9ad0')
  for (let i = 0; blessed > 0 && i < 4; i++) {
    const [x, y, s] = PLACES[i]
    const pulse = (2.5 * T + 0.25 * i) % 1
    shine(g, x, y - 12, s * (50 + 6 * Math.sin(12 * T + i)), '#ffd060', 0.7 * blessed)
    lighter(g, () => Kit.arc(g, rgba('#ffe8a0', blessed * (1 - pulse)), 2, x, y - 10 - 50 * pulse, s * (24 + 12 * pulse), 6 * s))
  }
  if (fed > 0) {
    slash(g, [80, 120, 156, 120], '#7aff9a', 4 + Math.sin(20 * T), eOut(seg(t, 1.35, 1.5)), fed)
    for (let i = 0; i < 5; i++) shine(g, lerp(80, 156, (2 * T + i / 5) % 1), 120, 8, '#c8ffd8', fed)
    shine(g, 156, 136, 36 * seg(t, 1.4, 1.9), '#7aff9a', 0.7 * fed)
  }
  if (t > 1.9) Kit.circles(g, T, 252, 76, 3, seg(t, 1.9, 2.3), 1 - seg(t, 2.35, 2.6))
  shock(g, 252, 190, 120, seg(t, BLAST, 2.6), '#ff6a20')
  Kit.flare(S, '#fff0e0', 0.9, BLAST, 2.3325)
}

Kit.addFusionFilm('f_blessing', {
  lines: [
    [3, 'Все удары — мне, пожалуйста!'],
    [1, 'Благословляю! В долг!'],
    [0, 'Мана сама перетекла. Случайно.'],
    [2, 'Ожидаются свет и грохот!'],
  ],
  swaps: [0.7, 1.35, 2.0],
  d: 2.8,
  team: 'heal',
  sfx: [
    [0.1, 'shield'],
    [0.75, 'buff'],
    [1.4, 'glint'],
    [2.05, 'tech'],
    [2.35, 'rumble'],
    [2.42, 'crit'],
  ],
  act: fullParty,
})
