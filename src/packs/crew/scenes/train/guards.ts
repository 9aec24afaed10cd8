// Fogor charges Peretrain's polearm, and he brings it down.
import type { Context } from '../../../../art/canvas.ts'
import { FEET, shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, lerp, lighter, poly, rect, rgba, seg, shine } = Kit
const GOLD = '#ffd060'
const SLAM = 1.1
const REACH = 116

function blessing(g: Context, T: number, k: number): void {
  lighter(g, () => {
    Kit.arc(g, rgba(GOLD, 0.9 * k), 2, 104, 200, 48 * k, 9 * k)
    for (const [i, x] of [62, 78, 130, 146].entries()) {
      const risen = (1.3 * T + 0.37 * i) % 1
      const y = 196 - 56 * risen
      poly(g, rgba(GOLD, k * (1 - risen)), [x, y - 8, x + 6, y, x + 2, y, x + 2, y + 8, x - 2, y + 8, x - 2, y, x - 6, y])
    }
  })
}

function chargedSlam(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [peretrain, fogor] = P.m
  const swung = eIn(seg(t, 0.98, SLAM))
  const angle = lerp(-1.35, 0.3, swung)
  const drop = t < SLAM ? 0 : 6
  const [gripX, gripY] = [lerp(127, 134, swung), 172 + drop]
  const tip = [gripX + REACH * Math.cos(angle), gripY + REACH * Math.sin(angle)] as const
  const spent = seg(t, SLAM, 1.5)
  const seed = Math.floor(24 * T)

  S.bg('station', T, { kind: 'hall' })
  veil(g, '#04040e', 0.45)
  fig(S, peretrain, 104, FEET + drop, { rot: 0.08 * swung })
  blessing(g, T, eOut(seg(t, 0.2, 0.55)))
  if (swung > 0)
    lighter(g, () => Kit.arc(g, rgba(peretrain.col, 0.6 * (1 - seg(t, SLAM, 1.3))), 16, gripX, gripY, 106, 106, -1.35, angle))
  Kit.placed(g, gripX, gripY, angle, 1, () => {
    rect(g, '#2a2834', -36, -2, 128, 4)
    rect(g, '#b8b0d0', -36, -2, 128, 1)
    poly(g, '#d8d4f0', [86, 0, 94, -6, REACH, 0, 94, 6])
    rect(g, peretrain.col, 82, -5, 4, 10)
  })
  if (t > 0.55 && t < 0.8) Kit.bolt(g, 222, 110, ...tip, seed, GOLD, 2)
  shine(g, ...tip, 40 * seg(t, 0.5, SLAM), peretrain.col, 0.9 * (1 - spent))
  if (t > 0.5 && t < SLAM) Kit.sparks(g, T, ...tip, 16, 3, '#e0c8ff', 26)
  if (t >= SLAM && spent < 1) {
    shock(g, 300, 190, 110, spent, peretrain.col, '#e0c8ff')
    const reach = 60 + 120 * eOut(spent)
    g.globalAlpha = 1 - spent ** 2
    for (let i = 0; i < 6; i++) {
      const fan = -3 + 0.45 * i
      Kit.bolt(g, 300, 190, 300 + reach * Math.cos(fan), 190 + reach * Math.sin(fan), seed + i, peretrain.col, 2)
    }
    g.globalAlpha = 1
  }
  fig(S, fogor, 248, FEET, { flip: true })
  shine(g, 222, 110, 17 + 3 * Math.sin(10 * T), GOLD, 0.95)
  Kit.star5(g, 222, 110, 5, 3 * T, '#fff8e0')
  Kit.flare(S, '#e0c8ff', 0.5, SLAM, 1.5)
}

Kit.addFusionFilm('f_guards', {
  lines: [
    [1, 'Простите, я прибавлю ток!'],
    [0, 'Принял. Бью.'],
  ],
  swap: 0.75,
  d: 1.6,
  team: 'buff',
  sfx: [
    [0.1, 'confirm'],
    [0.3, 'buff'],
    [0.55, 'rumble'],
    [1.1, 'break'],
  ],
  act: chargedSlam,
})
