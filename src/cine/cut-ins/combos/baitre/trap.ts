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

/** A block of ice around the foes. */
function block(g: Context, x: number, k: number): void {
  const top = lerp(212, 92, k)
  const rim = [x - 92, 214, x - 84, top + 16, x - 40, top, x + 30, top + 8, x + 78, top - 4, x + 92, 214]
  Kit.poly(g, rgba('#7ac0f0', 0.3), rim)
  for (const [from, to, w] of [
    [-84, -40, 20],
    [30, 78, 12],
  ])
    Kit.poly(g, rgba('#ffffff', 0.3), [x + from, top + 14, x + to, top + 4, x + to + 6, 214, x + to - w, 214])
  Kit.path(g, '#e8fbff', 2, rim)
  for (const corner of [-40, 30]) Kit.line(g, rgba('#ffffff', 0.6), 1, x + corner, top + 4, x + corner + 8, 214)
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
  const row = Kit.victims(S, P, 216, 206, 0.4, 0.6, FREEZE)
  // Whoever stood in the water stands in the ice.
  if (t > FREEZE && P.foes.length) block(g, row.x, eOut(seg(t, FREEZE, 1.15)))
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
