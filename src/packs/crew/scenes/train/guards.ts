// Fogor charges Peretrain's polearm, and he brings it down.
import type { Context } from '../../../../art/canvas.ts'
import { shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, lerp, lighter, poly, rect, rgba, seg, shine } = Kit
const GOLD = '#ffd060'
const SLAM = 1.1
const REACH = 116

function blessing(g: Context, T: number, x: number, y: number, k: number): void {
  lighter(g, () => {
    Kit.arc(g, rgba(GOLD, 0.9 * k), 2, x, y, 48 * k, 9 * k)
    for (const [i, aside] of [-42, -26, 26, 42].entries()) {
      const risen = (1.3 * T + 0.37 * i) % 1
      const [at, up] = [x + aside, y - 4 - 70 * risen]
      poly(g, rgba(GOLD, k * (1 - risen)), [
        at,
        up - 8,
        at + 6,
        up,
        at + 2,
        up,
        at + 2,
        up + 8,
        at - 2,
        up + 8,
        at - 2,
        up,
        at - 6,
        up,
      ])
    }
  })
}

const weaponOf = Kit.prop((g, { col }: { col: string }) => {
  rect(g, '#4c4860', -36, -2, 124, 4)
  for (let x = -30; x < 76; x += 18) rect(g, '#d8a850', x, -3, 3, 6)
  rect(g, '#22202c', -8, -3, 20, 6)
  poly(g, '#8c88b0', [84, 0, 92, -9, 97, -5, REACH, 0, 97, 6, 92, 10])
  poly(g, '#f0ecff', [86, -1, 92, -7, 97, -4, REACH, 0])
  poly(g, '#d8d4f0', [-36, -4, -46, 0, -36, 4])
  rect(g, col, 79, -5, 6, 10)
})

/** His polearm, held at the point, `drawn` back through the hand; tells where its tip is. */
function polearm(
  S: Kit.CineStage,
  { x, y }: Kit.Point,
  angle: number,
  s: number,
  col: string,
  drawn = 0,
): readonly [number, number] {
  weaponOf(S, x - s * drawn * Math.cos(angle), y - s * drawn * Math.sin(angle), { s, rot: angle, col })
  return [x + s * (REACH - drawn) * Math.cos(angle), y + s * (REACH - drawn) * Math.sin(angle)]
}

function chargedSlam(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [peretrain, fogor] = P.m
  const cut = 0.75
  const spent = seg(t, SLAM, 1.5)
  const seed = Math.floor(24 * T)
  const v = { ...Kit.unarmed(peretrain), mood: 'stern' } as const
  const charge = (tip: readonly [number, number], size: number): void => {
    shine(g, ...tip, size * seg(t, 0.5, SLAM), peretrain.col, 0.9 * (1 - spent))
    if (t > 0.5 && t < SLAM) Kit.sparks(g, T, ...tip, 16, 3, '#e0c8ff', 30)
  }

  S.bg('station', T, { kind: 'hall' })
  veil(g, '#04040e', 0.35)
  if (t < cut) {
    // Her hand lends him the current.
    Kit.beaten(S, P, 158, 204)
    const grip = Kit.far(S, peretrain, 60, { k: 1.6, pose: t < 0.1 ? 'stand' : 'reach', v })
    const tip = polearm(S, grip, -0.62, 0.85, peretrain.col)
    blessing(g, T, 60, 200, eOut(seg(t, 0.2, 0.55)))
    charge(tip, 44)
    const speaks = t < 0.6 ? ({ mouth: 'open' } as const) : undefined
    const hand = Kit.near(S, fogor, 258, { flip: true, pose: t < 0.14 ? 'stand' : Kit.SHOWING, v: speaks })
    if (t > 0.55) Kit.bolt(g, hand.x, hand.y - 10, ...tip, seed, GOLD, 4)
    shine(g, hand.x, hand.y - 10, 40 + 4 * Math.sin(10 * T), GOLD, 0.95)
    Kit.star5(g, hand.x, hand.y - 10, 11, 3 * T, '#fff8e0')
    return
  }
  Kit.far(S, fogor, 26, { k: 1.5, pose: t < SLAM ? 'guard' : 'cheer' })
  const [one] = Kit.beaten(S, P, 236, 206, SLAM)
  const swung = eIn(seg(t, 0.98, SLAM))
  const o: Kit.FigureOptions = { pose: t < SLAM - 0.03 ? 'raise' : 'strike', v: { ...v, mouth: 'open' } }
  // It lies over his shoulder, and its tip ends in the foe.
  const hand = Kit.handOf(S, peretrain.look, ...Kit.closeUp(96, o))
  const aim = one ? Kit.chestOf(one) : { x: 236, y: 160 }
  const course = Math.atan2(aim.y - hand.y, aim.x - hand.x)
  const angle = lerp(0.24, course, swung)
  const size = 1.3
  const drawn = lerp(54, REACH - Math.hypot(aim.x - hand.x, aim.y - hand.y) / size - 10, swung)
  const weapon = (): void => charge(polearm(S, hand, angle, size, peretrain.col, drawn), 60)
  if (t < SLAM - 0.03) weapon()
  Kit.near(S, peretrain, 96, o)
  if (t >= SLAM - 0.03) weapon()
  Kit.grip(S, peretrain.look, ...Kit.closeUp(96, o))
  if (t >= SLAM && spent < 1) {
    shock(g, 236, 196, 130, spent, peretrain.col, '#e0c8ff')
    const reach = 70 + 130 * eOut(spent)
    g.globalAlpha = 1 - spent ** 2
    for (let i = 0; i < 6; i++) {
      const fan = -2.2 + 0.42 * i
      Kit.bolt(g, 236, 196, 236 + reach * Math.cos(fan), 196 + reach * Math.sin(fan), seed + i, peretrain.col, 3)
    }
    g.globalAlpha = 1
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
