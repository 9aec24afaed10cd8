// Greplek's ultimate: a coin-eater fattens on the rising chart, and carries its owner to the top.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Fives from '../scenes/kit.ts'

const { eOut, hx, lerp, placed, poly, rect, seg, shadow, shine } = Kit

/** With each stamp of its feet it has grown, and then it roars. */
const STAMPS = [0.42, 0.62, 0.82]
const ROARS = 1.06
/** On its back, one knee up and a fist in the air. */
const RIDES = poseOf([-6, 0, [-40, 40], [136, 170], [-6, -84], [96, -4]], 'rides')

/** Towers of all sizes before the sun. */
function quarter(g: Context): void {
  const [left, right] = Kit.stageEdges(g)
  Fives.sunset(g)
  shine(g, 220, 150, 120, '#ffe0a0', 0.8)
  Kit.ell(g, '#fff0c0', 220, 152, 34, 34)
  for (const [deep, [ink, lit, pane]] of [
    ['#c0685c', '#e89070', '#ffd090'],
    ['#6c3458', '#a4506a', '#ffc070'],
  ].entries())
    for (let x = left - 10, i = 0; x < right; i++) {
      const [w, high] = [16 + 20 * hx(i, deep, 3), (deep ? 20 : 40) + 62 * hx(i, deep, 4) ** 2]
      const [top, y] = [188 - high, 188]
      rect(g, ink!, x, top, w, high)
      rect(g, lit!, x + w - 3, top, 3, high)
      if (i % 3 === 0) rect(g, ink!, x + 0.3 * w, top - 9, 0.4 * w, 9)
      if (i % 3 === 1) rect(g, ink!, x + 0.5 * w, top - 18, 1.4, 18)
      if (i % 3 === 2) poly(g, ink!, [x, top, x + w, top - 8, x + w, top])
      for (let row = top + 5; deep && row < y - 6; row += 7)
        for (let at = x + 3; at < x + w - 5; at += 6) if (hx(at, row, 5) > 0.5) rect(g, pane!, at, row, 3, 3)
      x += w + 3 * hx(i, deep, 6)
    }
  Kit.vgrad(g, 186, Kit.LH, [
    [0, '#8c4c5c'],
    [1, '#2c1428'],
  ])
  rect(g, '#e89868', 0, 186, Kit.LW, 1)
}

function takeTheProfit(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'greplek quarter', quarter)
  S.lamp({ at: [220, 120], colour: '#ffd8a0', reach: 150, shadow: '#30102c', depth: 0.5 })
  const beast = (x: number, y: number, s: number, rot = 0): void => {
    shadow(g, x, y - 2, 72 * s)
    placed(g, x, y, rot, s, () => S.foe('dazazar', 0, 0, 100))
  }
  if (t < 0.38) {
    // A modest investment.
    Fives.chart(g, 178, 50, 110, 60, 0.3 + 0.3 * seg(t, 0.1, 0.38))
    beast(226, 208, 0.44 + 0.02 * Math.sin(30 * t))
    const shot = Kit.closeUp(96, { pose: 'open', v: { mood: 'sly' } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    for (let i = 0; i < 5; i++) {
      const k = seg(t, 0.05 + 0.05 * i, 0.24 + 0.05 * i)
      const at = Kit.thrown(hand, { x: 212, y: 180 }, k, 34)
      if (k < 1) Fives.coin(g, at.x, at.y, 6, 1)
    }
    return
  }
  const steps = STAMPS.filter((at) => t >= at).length
  const since = t - (STAMPS[steps - 1] ?? -1)
  const size = lerp([0.44, 0.66, 0.9, 1.16][Math.max(0, steps - 1)]!, [0.44, 0.66, 0.9, 1.16][steps]!, eOut(since / 0.09))
  const roar = t - ROARS
  const hop = roar > 0 ? 0 : 12 * Math.sin(Math.PI * seg(since, 0.09, 0.2))
  Kit.jolted(S, roar > 0 ? ROARS : (STAMPS[steps - 1] ?? 9), roar > 0 ? 7 : 4, () => {
    Fives.chart(g, 150, 42, 150, 76, seg(t, 0.3, 0.95))
    if (roar > 0) {
      // It rears up, and all the town hears who has won.
      Kit.speedLines(g, T, 230, 110, 40, '#fff0c0', 0.7, 70)
      for (const i of [0, 1, 2]) {
        const k = (2.2 * roar + i / 3) % 1
        Kit.swoosh(g, Kit.rgba('#fff4d0', 1 - k), 8, 214, 116, 40 + 120 * k, 30 + 90 * k, 2.3, 4)
      }
    }
    const [x, y] = [196, 212 - hop]
    const reared = -0.16 * eOut(seg(roar, 0, 0.12))
    beast(x, y, size, reared)
    // He has bought himself a seat.
    if (roar > 0) S.fig(P.look, x - 6, y - 76 * size, { k: 2, s: 0.5, pose: RIDES, v: { mouth: 'open', mood: 'smile' } })
    else S.fig(P.look, 52, 212, { k: 2, s: 0.82, pose: steps < 2 ? 'open' : 'cheer', v: { mood: 'smile', mouth: 'open' } })
    for (let i = 0; i < 12 && steps; i++) {
      const k = seg(since, 0, 0.3)
      const side = i % 2 ? 1 : -1
      Fives.coin(g, x + side * (30 + 70 * k * hx(i, 1, 6)), 206 - 60 * hx(i, 2, 6) * Math.sin(Math.PI * k), 4.5, 1 - k ** 4)
    }
    Kit.impact(g, x, 208, 70 * size, seg(since, 0, 0.22), '#ffd070', steps)
  })
  if (roar > 0) Fives.stamp(g, 66, 96, lerp(2.4, 1.3, eOut(roar / 0.1)), 'ПРИБЫЛЬ', 1, '#fff0c0')
  Fives.coinRain(g, T, 18, ...Kit.stageEdges(g), 0.9, seg(t, 0.9, 1))
}

export const greplekUlt = {
  ult: {
    line: 'Рынок слишком непредсказуем...',
    side: 'r',
    d: 1.5,
    team: 'buff',
    sfx: [
      [0.1, 'select'],
      [0.4, 'sparkle'],
      [0.8, 'ticket'],
      [1.1, 'confirm'],
    ],
    act: takeTheProfit,
  },
} satisfies Partial<Kit.HeroFilms>
