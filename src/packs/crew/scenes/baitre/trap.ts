// Zibek floods the place, and Pugrigre happens to freeze it.
import type { Context } from '../../../../art/canvas.ts'
import { iceSpike, shock, slash, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { BAR, eOut, ell, FLOOR, hx, lerp, rgba, seg, shine } = Kit
const FREEZE = 0.9

function waterfall(g: Context, t: number, T: number): void {
  const frozen = t >= FREEZE
  const clock = T - Math.max(0, t - FREEZE)
  const poured = Kit.cl(1.5 * seg(t, 0.15, 0.85))
  if (poured <= 0) return
  const [left, right] = [122, 304]
  const columns = 16
  // One sheet, whose lower edge falls unevenly.
  const foot = (i: number): number => lerp(BAR, FLOOR + 4, poured ** (1 + 0.7 * hx(i, 1, 2)))
  const at = (i: number): number => lerp(left, right, i / columns) + 2 * Math.sin(9 * clock + i)
  for (let i = 0; i < columns; i++) {
    // It thins out towards its sides.
    const a = Math.min(1, 0.25 + 0.25 * Math.min(i, columns - 1 - i)) * (frozen ? 0.5 : 0.66)
    const ink = rgba(frozen ? '#96cef0' : i % 2 ? '#2c74d4' : '#3a86e0', a)
    Kit.poly(g, ink, [at(i), BAR - 4, at(i + 1), BAR - 4, at(i + 1), foot(i + 1), at(i), foot(i)])
  }
  for (let i = 0; i < 30; i++) {
    const x = lerp(left + 4, right - 4, hx(i, 4, 2))
    const low = foot(Math.round((columns * (x - left)) / (right - left)))
    const run = (1.9 * clock + hx(i, 5, 2)) % 1
    const [top, h] = [lerp(BAR - 40, low, run), 22 + 34 * hx(i, 6, 2)]
    const h1 = Math.min(h, low - top)
    if (h1 > 0) Kit.rect(g, rgba(i % 3 ? '#8ac8ff' : '#f0faff', frozen ? 0.5 : 0.6), Math.round(x), top, i % 4 ? 2 : 4, h1)
  }
  // Foam runs along its edge, and piles up where it lands.
  for (let i = 0; i <= columns; i++) {
    const r = (8 + 5 * hx(i, 7, 2)) * (0.8 + 0.5 * poured) + Math.sin(20 * clock + 2 * i)
    ell(g, rgba(i % 2 ? '#ffffff' : '#cfeaff', 0.85), at(i), foot(i) - 2 * (i % 3), r, 0.7 * r)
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
