// Queblik: a present out of thin air, and what jumps out of it has gloves on.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, lerp, path, poly, rect, seg, shine } = Kit

const TOSSED = 0.5
const LANDS = 0.8
const SPRINGS = 1
const CONFETTI: Kit.Bits = { n: 50, colours: ['#ff5a6a', '#ffd04a', '#5ad0ff', '#9aff6a', '#ff9af0'], reach: 170, drop: 30 }

/** It stands on the point, and its lid turns back while `open` runs from 0 to 1. */
const parcel = Kit.prop((g, { open }: { open: number }) => {
  rect(g, '#d83a4a', -24, -36, 48, 36)
  for (const x of [-18, -11, 11, 18]) for (const y of [-28, -18, -8]) ell(g, '#f8a0a8', x, y + (x % 2) * 3, 1.8, 1.8)
  rect(g, '#f2d070', -4, -36, 8, 36)
  if (open > 0) rect(g, '#5c1424', -22, -38, 44, 4)
  Kit.placed(g, -25, -36, -2 * open, 1, () => {
    rect(g, '#f0586a', -1, -9, 52, 10)
    rect(g, '#f2d070', 21, -9, 8, 10)
    for (const side of [-1, 1]) {
      ell(g, '#f2d070', 25 + 9 * side, -14, 9, 5, -0.4 * side)
      ell(g, '#c0923c', 25 + 9 * side, -14, 4.4, 2, -0.4 * side)
    }
    ell(g, '#f2d070', 25, -11, 4, 4)
  })
})

/** A jester with a boxing glove on each side; its neck is at the point. */
const jester = Kit.prop((g) => {
  for (const side of [-1, 1]) {
    poly(g, side > 0 ? '#3c6ad0' : '#e8b030', [0, -30, 12 * side, -50, 34 * side, -46, 30 * side, -30, 20 * side, -24])
    ell(g, '#ffe070', 34 * side, -45, 4.4, 4.4)
  }
  ell(g, '#fff0dc', 0, -16, 20, 18)
  for (const side of [-1, 1]) {
    ell(g, '#f08a90', 13 * side, -11, 4.4, 3)
    ell(g, '#2c1c3c', 8 * side, -20, 3, 4.6)
    rect(g, '#ffffff', 8 * side - 2, -23, 2, 2)
  }
  ell(g, '#d83a4a', 0, -14, 4.4, 4)
  poly(g, '#5c1424', [-12, -8, 12, -8, 7, -1, -7, -1])
  rect(g, '#ffffff', -9, -8, 18, 2.6)
  for (let i = -3; i <= 3; i++) poly(g, i % 2 ? '#e8b030' : '#3c6ad0', [7 * i - 5, 0, 7 * i + 5, 0, 7 * i, 11])
})

const glove = Kit.thing((g) => {
  rect(g, '#fff4e0', -20, -9, 9, 18)
  ell(g, '#e02838', 2, 0, 17, 15)
  ell(g, '#e02838', -2, -12, 9, 7)
  path(g, '#8c1424', 1.6, [-7, -8, 4, -7, 9, -10])
  ell(g, '#ff8a90', 6, -5, 5, 4)
})

/** A coil from one point to another. */
function spring(g: Kit.CineStage['g'], from: Kit.Point, to: Kit.Point, w: number): void {
  const coil = Array.from({ length: 29 }, (_, i) => {
    const k = i / 28
    const [dx, dy] = [to.x - from.x, to.y - from.y]
    const long = Math.hypot(dx, dy) || 1
    const aside = (i % 2 ? 1 : -1) * w
    return [from.x + dx * k - (dy / long) * aside, from.y + dy * k + (dx / long) * aside]
  }).flat()
  path(g, '#54607c', 4, coil)
  path(g, '#dce4f4', 1.8, coil)
}

const SHOWS = poseOf([-4, -4, [30, 96], [30, 100], [-14, -4], [14, 2]], 'holds a present out')
const BOWS = poseOf([34, 10, [30, 62], [-50, -110], [-16, -6], [20, 2]], 'bows')

function deliverTheParcel(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.5, '#06140c')
  if (t < 0.42) {
    // Nobody saw where it came from.
    const shot = Kit.closeUp(130, { k: 2.3, pose: SHOWS, v: { mood: 'sly', mouth: t > 0.2 ? 'open' : undefined } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    const there = t - 0.12
    if (there > 0) parcel(S, hand.x + 6, hand.y + 8, { s: 1 + 0.2 * Kit.hump(Math.min(1, 6 * there)), grows: true, open: 0 })
    Kit.grip(S, P.look, ...shot)
    Kit.billow(g, hand.x + 6, hand.y - 14, 56, ['#7cb898', '#b8e4c8', '#f0fff4'], {
      k: seg(t, 0.04, 0.36),
      a: Kit.waning(t, 0.16, 0.36),
    })
    return
  }
  const burst = t - SPRINGS
  const aim = Kit.victims(S, P, 262, 206, SPRINGS + 0.05, SPRINGS + 0.17)
  Kit.jolted(S, SPRINGS + 0.05, burst > 0 ? 7 : 0, () => {
    const box = { x: aim.x - 62, y: 207 }
    const k = seg(t, TOSSED, LANDS)
    const pose = t < TOSSED ? 'raise' : t < LANDS ? 'strike' : burst < 0 ? 'proud' : BOWS
    Kit.shadow(g, 60, 212, 50)
    const him = [60, 213, { k: 2, s: 0.86, pose, v: { mood: 'smile', mouth: burst > 0 ? 'open' : undefined } }] as const
    S.fig(P.look, ...him)
    const hand = Kit.handOf(S, P.look, ...him)
    const at = k < 1 ? Kit.thrown({ x: hand.x + 6, y: hand.y }, box, k, 54) : box
    // It ticks, and that is all the warning they get.
    const shaken = k === 1 && burst < 0 ? 2 * Math.sin(70 * t) : 0
    if (burst > 0) {
      const out = eOut(burst / 0.1)
      const sway = 8 * Math.sin(20 * burst) * Kit.waning(burst, 0.1, 0.5)
      const neck = { x: box.x + 8 + sway, y: lerp(box.y - 30, 112, out) }
      spring(g, { x: box.x, y: box.y - 34 }, neck, 9)
      const fists = [
        { x: lerp(box.x, aim.x - 8, eOut(burst / 0.08)), y: 150 },
        { x: lerp(box.x, aim.x + 20, eOut((burst - 0.1) / 0.08)), y: 120 },
      ]
      for (const [i, fist] of fists.entries()) {
        if (i && burst < 0.1) continue
        const back = 34 * eOut(seg(burst, 0.14 + 0.12 * i, 0.4 + 0.12 * i))
        spring(g, { x: neck.x + 4, y: neck.y + 8 }, { x: fist.x - back - 14, y: fist.y }, 5)
        glove(S, fist.x - back, fist.y, 1.1, 0.1 * i)
        Kit.impact(g, fist.x + 12, fist.y, 50, seg(burst, 0.05 + 0.12 * i, 0.34 + 0.12 * i), '#ffd04a', i + 2)
      }
      jester(S, neck.x, neck.y, { s: 1.05, rot: 0.03 * sway })
      Kit.flyingBits(g, CONFETTI, box.x, 130, eOut(burst / 0.5), 1)
    }
    parcel(S, at.x + shaken, at.y, { s: 0.9, rot: k < 1 ? 6.28 * k : 0, open: eOut(seg(burst, 0, 0.07)) })
    if (k > 0 && k < 1) Kit.sparks(g, T, at.x, at.y - 16, 10, 2, '#ffd04a', 30)
    if (k === 1) shine(g, box.x, box.y - 36, 60, '#5fe0a8', 0.5)
  })
}

export const queblikUlt = {
  ult: {
    line: 'Доставка за ваш счёт!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.4,
    sfx: [
      [0.15, 'confirm'],
      [0.5, 'swing'],
      [1, 'break'],
    ],
    act: deliverTheParcel,
  },
} satisfies Partial<Kit.HeroFilms>
