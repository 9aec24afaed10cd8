// Zibek floods the place, and Pugrigre happens to freeze it.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, iceSpike, sky, slash } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { BAR, eOut, fig, FLOOR, hx, lerp, rgba, seg } = Kit
const FREEZE = 0.9

function waterfall(g: Context, t: number, T: number): void {
  const frozen = t >= FREEZE
  // After the freeze this takes off exactly the time that has passed since it: at t = 1.2 it is T
  // - 0.3. As long as T and t advance at the same pace, the waves stand still from FREEZE on,
  // without a jump.
  const clock = T - Math.max(0, t - FREEZE)
  const poured = Kit.cl(1.5 * seg(t, 0.15, 0.85))
  for (let i = 0; poured > 0 && i < 10; i++) {
    const x = lerp(140, 286, i / 9)
    const bottom = lerp(BAR, FLOOR + 4, poured)
    // Gives 13 points from top to bottom as one flat list of x and y, the form that Kit.path
    // takes. The term 2 * i shifts the wave from stream to stream, so the ten don't sway in step.
    const stream = (aside: number): number[] =>
      Array.from({ length: 13 }, (_, j) => [
        x + aside + 2.5 * Math.sin(j - 14 * clock + 2 * i),
        lerp(BAR - 4, bottom, j / 12),
      ]).flat()
    Kit.path(g, frozen ? rgba('#a8d8f0', 0.45) : rgba('#3a8ae8', 0.75), 11, stream(0))
    // The same wave, moved 2 to the left and drawn thinner, lies on the wide stream as its
    // highlight.
    Kit.path(g, rgba(frozen ? '#ffffff' : '#a8dcff', 0.6), 2, stream(-2))
  }
}

function floodAndFrost(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [pugrigre, zibek] = P.m
  const grown = eOut(seg(t, FREEZE, 1.8))

  sky(g, '#060e28', '#143468', '#0a1c40')
  Kit.snowfall(g, T, 20, 5)
  waterfall(g, t, T)
  // Since 7 and 16 share no factor, (7 * i) % 16 fills each of the 16 slots once, in the order 0,
  // 7, 14, 5 and so on. The base height drops by 7 with each step, so tall and short spikes are
  // mixed instead of forming a slope.
  for (let i = 0; i < 16; i++) iceSpike(g, 134 + 11 * ((7 * i) % 16), 12, grown * (150 - 7 * i) * (0.6 + 0.4 * hx(i, 3, 2)))
  fig(S, pugrigre, 52, COMBO_FEET)
  // The test is needed because 1 - seg(...) would be 1 before the freeze, and the beam would show
  // from the first frame.
  const beam = t < FREEZE ? 0 : 1 - seg(t, FREEZE, 1.4)
  slash(g, [70, 150, 200, 150], '#7affc0', 7, 1, beam)
  // Drawn after the beam, which passes x = 108 on its way from 70 to 200, so Zibek stands in front
  // of it.
  fig(S, zibek, 108, COMBO_FEET)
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
