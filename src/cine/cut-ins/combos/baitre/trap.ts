// Zibek floods the place, and Pugrigre happens to freeze it.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'
import { iceSpike, shock, slash, veil } from '../strokes.ts'

const { BAR, eOut, ell, FLOOR, hx, lerp, rgba, seg, shine } = Kit
const FREEZE = 0.9

function waterfall(g: Context, t: number, T: number): void {
  const frozen = t >= FREEZE
  const clock = T - Math.max(0, t - FREEZE)
  const poured = Kit.cl(1.5 * seg(t, 0.15, 0.85))
  for (let i = 0; poured > 0 && i < 10; i++) {
    const x = lerp(140, 286, i / 9)
    const bottom = lerp(BAR, FLOOR + 4, poured ** (1 + hx(i, 1, 2)))
    const stream = (aside: number): number[] =>
      Array.from({ length: 13 }, (_, j) => [
        x + aside + 2.5 * Math.sin(j - 14 * clock + 2 * i),
        lerp(BAR - 4, bottom, j / 12),
      ]).flat()
    Kit.path(g, frozen ? rgba('#a8d8f0', 0.45) : rgba('#3a8ae8', 0.75), 11, stream(0))
    Kit.path(g, rgba(frozen ? '#ffffff' : '#a8dcff', 0.6), 2, stream(-2))
    ell(g, rgba('#a8dcff', 0.85), x, bottom, 6 + Math.sin(20 * clock + i), 7)
  }
  if (poured >= 1 && !frozen) Kit.sparks(g, T, 213, FLOOR - 12, 30, 2, '#a8dcff', 90)
}

function floodAndFrost(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [pugrigre, zibek] = P.m
  const grown = eOut(seg(t, FREEZE, 1.8))

  S.bg('meadow', T, { castle: false })
  veil(g, '#081c48', 0.5)
  shine(g, 213, 130, 130, '#3a8ae8', 0.4 * seg(t, 0.15, 0.6))
  Kit.snowfall(g, T, 20, 5)
  waterfall(g, t, T)
  for (let i = 0; i < 16; i++) iceSpike(g, 128 + 12 * ((7 * i) % 16), 12, grown * (140 - 7 * i) * (0.6 + 0.4 * hx(i, 3, 2)))
  const pours = t < 0.82
  if (!pours) Kit.far(S, zibek, 34, { k: 1.5, pose: 'guard', v: { mouth: 'open' } })
  else Kit.far(S, pugrigre, 120, { k: 1.5, pose: t < 0.5 ? 'stand' : 'guard', v: { mood: 'sly' } })
  // Whoever stood in the water stands in the ice.
  Kit.beaten(S, { ...P, elems: ['ice'] }, 212, 206, 0.4, 0.6, FREEZE)
  if (pours) Kit.near(S, zibek, 52, { pose: t < 0.12 ? 'stand' : 'cheer', v: { mouth: 'open' } })
  else {
    const steal = Kit.near(S, pugrigre, 84, {
      pose: t < 1.5 ? 'reach' : 'open',
      v: { mood: 'sly', mouth: 'open' },
    })
    const beam = t < FREEZE ? 0 : 1 - seg(t, FREEZE, 1.4)
    slash(g, [steal.x, steal.y, 226, 160], '#7affc0', 12, 1, beam)
    shine(g, steal.x, steal.y, 34, '#7affc0', beam)
  }
  shock(g, 200, 150, 80, seg(t, 1.15, 1.6), '#8adfff', '#ffffff')
  Kit.flare(S, '#ffffff', 0.7, FREEZE, 1.035)
}

Kit.addFusionFilm('f_trap', {
  lines: [
    [1, 'Чудо! Мокрое, но чудо!'],
    [0, 'Замёрзло. Чисто случайно.'],
  ],
  swap: 0.85,
  d: 1.8,
  sfx: [
    [0.1, 'splash'],
    [0.45, 'splash'],
    [0.9, 'whoosh'],
    [1.15, 'crit'],
  ],
  act: floodAndFrost,
})
