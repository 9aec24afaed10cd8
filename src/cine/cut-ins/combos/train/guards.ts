// Fogor charges Peretrain's polearm, and he brings it down.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'
import { shock, veil } from '../strokes.ts'

const { eIn, eOut, lerp, lighter, poly, rect, rgba, seg, shine } = Kit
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
  const angle = lerp(-0.7, 0.3, swung)
  const pose = t < 0.1 ? 'stand' : t < SLAM - 0.06 ? 'reach' : 'strike'
  const { x: gripX, y: gripY } = Kit.handOf(S, peretrain.look, 104, 212, { k: 2, s: 0.92, pose })
  const tip = [gripX + REACH * Math.cos(angle), gripY + REACH * Math.sin(angle)] as const
  const spent = seg(t, SLAM, 1.5)
  const seed = Math.floor(24 * T)

  S.bg('station', T, { kind: 'hall' })
  veil(g, '#04040e', 0.45)
  Kit.victims(S, P, 286, 206, SLAM)
  Kit.whole(S, peretrain, 104, { s: 0.92, pose, v: { ...Kit.unarmed(peretrain), mood: 'stern' } })
  blessing(g, T, eOut(seg(t, 0.2, 0.55)))
  if (swung > 0)
    lighter(g, () => Kit.arc(g, rgba(peretrain.col, 0.6 * (1 - seg(t, SLAM, 1.3))), 16, gripX, gripY, 106, 106, -0.7, angle))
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
  // She steps back before the blow.
  const away = lerp(0, -212, eOut(seg(t, 0.84, 1)))
  Kit.whole(S, fogor, 252 + away, { s: 0.92, flip: away === 0, pose: t < 0.14 ? 'stand' : t < 0.84 ? 'reach' : 'guard' })
  if (t < 0.84) {
    shine(g, 222, 110, 17 + 3 * Math.sin(10 * T), GOLD, 0.95)
    Kit.star5(g, 222, 110, 5, 3 * T, '#fff8e0')
  }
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
