// Vaiho: one squeeze of her great syringe brings a whole ward back to its feet.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { eOut, lerp, path, poly, rect, seg, shine, stageEdges, thrown } = Kit

export const DOSE = '#60ff90'
const MINT = '#9affb8'

/** A field tent with its lamp, its beds and its red cross. */
function ward(g: Context): void {
  const [left, right] = stageEdges(g)
  Kit.vgrad(g, 0, 170, [
    [0, '#1a3a3c'],
    [1, '#6aa894'],
  ])
  for (let x = left - 10, i = 0; x < right + 40; x += 44, i++) {
    poly(g, i % 2 ? '#3c7470' : '#4c8a80', [160 + 0.5 * (x - 160), 0, 160 + 0.5 * (x + 44 - 160), 0, x + 44, 172, x, 172])
    rect(g, '#245450', x, 60, 2, 112)
  }
  Kit.vgrad(g, 168, Kit.LH, [
    [0, '#4a6a5c'],
    [1, '#203834'],
  ])
  for (let x = left; x < right; x += 34) rect(g, '#2c4a42', x, 168, 1, 72)
  rect(g, '#9cc8b4', 0, 168, Kit.LW, 1)
}

const monitor = Kit.prop(
  (g, { alive }: { alive: boolean }, t) => {
    rect(g, '#3c4a58', -2, 0, 4, 62)
    rect(g, '#3c4a58', -16, 60, 32, 4)
    rect(g, '#c8d4d8', -34, -44, 68, 46)
    rect(g, '#08201a', -30, -40, 60, 34)
    for (const [i, knob] of ['#e04050', '#f0c050', '#50c878'].entries()) rect(g, knob, -28 + 9 * i, -3, 5, 3)
    const beat = alive ? [-30, -20, -14, -20, -10, -34, -4, -12, 0, -20, 10, -20, 14, -26, 18, -20, 30, -20] : [-30, -20, 30, -20]
    path(g, alive ? '#60ff90' : '#ff5060', 2, beat)
    const dot = -28 + 56 * t
    rect(g, '#ffffff', dot, alive ? -22 : -21, 3, 3)
  },
  { loop: 1 },
)

const bed = Kit.prop((g) => {
  for (const leg of [-44, 40]) rect(g, '#7a8a98', leg, -14, 3, 14)
  rect(g, '#dce8ec', -46, -22, 92, 9)
  rect(g, '#58a890', -20, -23, 66, 8)
  rect(g, '#ffffff', -45, -28, 22, 8)
  for (const end of [-48, 45]) rect(g, '#a8b8c4', end, -38, 3, 38)
})

/** When the dose goes up, and when it comes down on each of them. */
const SHOT = 0.44
const healed = (i: number): number => 0.7 + 0.13 * i

const WEAK = ['sink', 'kneel', 'crawl'] as const
const WELL = ['cheer', 'lift', 'leap'] as const
const BEDSIDES = [
  [168, 206, 0.6],
  [226, 222, 0.74],
  [284, 202, 0.58],
] as const

function restartTheHearts(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'vaiho ward', ward)
  S.lamp({ at: [190, 40], colour: '#e8fff0', reach: 150, shadow: '#123430', depth: 0.5 })
  shine(g, 190, 40, 150, '#f0ffe0', 0.4)
  const inject = (hand: Kit.Point, s: number, rot: number, full: number): Kit.Point => {
    Kit.injector(S, hand.x - 8 * s * Math.cos(rot), hand.y - 8 * s * Math.sin(rot), { s, rot, full })
    return { x: hand.x + 70 * s * Math.cos(rot), y: hand.y + 70 * s * Math.sin(rot) }
  }
  if (t < 0.36) {
    // A tap, and one drop at its tip.
    monitor(S, 262, 104, { s: 1.3, alive: false })
    const shot = Kit.closeUp(112, { pose: 'reach', v: { mood: 'sly' } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    const tip = inject(hand, 0.85, -1.25, 1)
    Kit.grip(S, P.look, ...shot)
    const drop = seg(t, 0.1, 0.4)
    Kit.ell(g, DOSE, tip.x, tip.y + 3 + 30 * drop * drop, 2 + 2 * drop, 3 + 2 * drop)
    shine(g, tip.x, tip.y + 4, 26, DOSE, 0.9)
    return
  }
  const all = t > healed(0)
  monitor(S, 252, 96, { s: 1, alive: all })
  for (const x of [150, 292]) bed(S, x, 186, { s: 0.9 })
  const friends = Kit.friends(S, P, BEDSIDES, (i) => {
    const well = t - healed(i)
    if (well < 0) return { pose: WEAK[i]!, flip: i > 0, v: { closed: true } }
    return { pose: WELL[i]!, flip: i > 0, v: { mood: 'smile', mouth: 'open' } }
  })
  const her = [62, 214, { k: 2, s: 0.86, pose: t < SHOT ? 'raise' : 'lift', v: { mouth: 'open', mood: 'smile' } }] as const
  Kit.shadow(g, 62, 213, 50)
  S.fig(P.look, ...her)
  const hand = Kit.handOf(S, P.look, ...her)
  const tip = inject(hand, 0.62, -0.9, 1 - eOut(seg(t, SHOT, 0.7)))
  Kit.grip(S, P.look, ...her)
  // A fountain that comes down on each of them.
  for (const [i, { x, y, s }] of friends.entries()) {
    for (let j = 0; j < 9; j++) {
      const k = seg(t, SHOT + 0.02 * j, healed(i) + 0.02 * j)
      const at = thrown(tip, { x, y }, k, 22 + 8 * i)
      if (k > 0 && k < 1) Kit.ell(g, j ? DOSE : '#f0fff4', at.x, at.y, 4.4 - 0.4 * j, 4.4 - 0.4 * j)
    }
    const since = t - healed(i)
    if (since < 0) continue
    Kit.impact(g, x, y + 14 * s, 52 * s, since / 0.34, DOSE, i)
    shine(g, x, y, 62 * s, DOSE, 0.6 * Kit.waning(since, 0.1, 0.5))
    Kit.crossMark(g, x, lerp(y - 50 * s, y - 84 * s, eOut(since / 0.4)), 9, MINT, Kit.waning(since, 0.25, 0.5))
  }
  if (t > SHOT) Kit.sparks(g, T, tip.x, tip.y, 16, 2, MINT, 18)
}

export const vaihoUlt = {
  ult: {
    line: 'Всем по укольчику!',
    side: 'r',
    d: 1.25,
    team: 'heal',
    sfx: [
      [0.15, 'heal'],
      [0.7, 'heal'],
    ],
    act: restartTheHearts,
  },
} satisfies Partial<Kit.HeroFilms>
