// Shozhim's ultimate: the wand rises, hearts grow around her, and she is embarrassed by all of it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inRow } from '../../../cine/kit/span.ts'
import { PINK, TURN } from '../paint.ts'
import { FEET, heartShield, inPink, wand } from '../scenes/props.ts'

const { eased, ell, hero, hx, rect, rgba, seg } = Kit
const { sin, cos } = Math

/** The outline of a heart `r` in half its width, from its notch on as `k` runs from 0 to 1. */
const onHeart = (k: number, r: number): Kit.Point => {
  const angle = TURN * k
  const y = 13 * cos(angle) - 5 * cos(2 * angle) - 2 * cos(3 * angle) - cos(4 * angle)
  return { x: r * sin(angle) ** 3, y: (-r * y) / 16 }
}

/** A gate of gold in the shape of a heart, with roses all around. */
const gate = Kit.prop((g) => {
  const outline = (r: number): number[] => Array.from({ length: 61 }, (_, i) => Object.values(onHeart(i / 60, r))).flat()
  Kit.path(g, '#a8682c', 11, outline(68))
  Kit.path(g, '#f4cc6c', 7, outline(68))
  Kit.path(g, '#fff4c4', 1.5, outline(66))
  Kit.path(g, '#e08ab8', 2, outline(59))
  for (let i = 0; i < 26; i++) {
    const { x, y } = onHeart((i + 0.5) / 26, 68)
    for (const side of [-1, 1]) ell(g, '#4a9a6a', x + 6 * side, y + 2, 4, 2, 0.5 * side)
    const [petal, heart] = i % 2 ? ['#ff6aa4', '#c02c6c'] : ['#ffd8ea', '#f08ab8']
    const r = i % 2 ? 6 : 4.6
    ell(g, petal, x, y, r, r)
    Kit.path(g, heart, 1.4, [x - 0.5 * r, y, x, y - 0.4 * r, x + 0.5 * r, y, x, y + 0.5 * r, x - 0.2 * r, y + 0.1 * r])
  }
})

/** A night as pink as she feels: towers far away, and clouds that carry them all. */
function dreamland(own: Context): void {
  Kit.skyOf(own, '#2c0e48', '#ffb4d4', [0.4, '#8a2c7c'], [0.72, '#ec74ac'])
  for (let i = 0; i < 60; i++)
    rect(own, rgba('#ffe8f8', 0.4 + 0.5 * hx(i, 1, 61)), -56 + 432 * hx(i, 2, 61), 30 + 80 * hx(i, 3, 61), 1, 1)
  for (const [towers, col] of [
    [0, '#a43c88'],
    [1, '#c0549a'],
  ] as const) {
    inRow(own, 12 + 30 * towers, 64, (x, i) => {
      const high = 34 + 34 * hx(i + 40, towers, 62)
      rect(own, col, x - 8, 172 - high, 16, high)
      Kit.poly(own, col, [x - 12, 172 - high, x, 148 - high, x + 12, 172 - high])
      rect(own, '#ffe0a0', x - 2, 180 - high, 3, 6)
    })
  }
  for (const [y, step, col] of [
    [150, 34, '#e888c0'],
    [164, 26, '#ffb8d8'],
    [176, 30, '#ffe0ee'],
  ] as const) {
    inRow(own, y, step, (x, i) => ell(own, rgba(col, 0.9), x, y + 8, 24, 10 + 9 * hx(i + 40, y, 63)))
    rect(own, rgba(col, 0.9), -60, y + 8, 440, 40)
  }
  // The nearest clouds carry them all.
  Kit.vgrad(own, 184, Kit.LH, [
    [0, '#ffd8ea'],
    [0.5, '#f08cc0'],
    [1, '#a83c8c'],
  ])
  for (const [y, step, col] of [
    [190, 44, '#ffc4e0'],
    [202, 58, '#f49ccc'],
    [216, 70, '#d868ac'],
  ] as const) {
    inRow(own, y, step, (x, i) => {
      const [rx, ry] = [(0.5 + 0.2 * hx(i + 40, y, 65)) * step, 6 + 4 * hx(i + 40, y, 66)]
      ell(own, rgba('#ffe8f4', 0.7), x, y - 1, rx, ry)
      ell(own, col, x, y + 2, rx + 2, ry)
    })
  }
}

function loveWins(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const pink = inPink()
  bgLayer(g, 'pink dream', dreamland)
  S.lamp({ at: [160, 40], colour: '#ffd8ec', reach: 140, shadow: '#4a1450', depth: 0.5 })
  const opened = eased(t, 0.22, 0.5)
  const burst = seg(t, 1.08, 1.6)
  Kit.shine(g, 160, 96, 110 + 40 * Kit.hump(burst), '#ffb0dc', 0.55 * opened)
  if (opened > 0) gate(S, 160, 86, { s: 0.82 * opened * (1 + 0.06 * Kit.hump(Math.min(1, 3 * burst))), grows: true })
  // The wand goes up; then she would rather hide behind her hands.
  const shy = t > 1.1
  const her = {
    s: 0.94,
    pose: shy ? 'guard' : t > 0.12 ? 'lift' : 'reach',
    v: { ...Kit.without(pink, 'heartwand'), closed: shy },
  } as const
  const hand = Kit.handOf(S, pink.look, 160, FEET, { k: 2, ...her })
  // Whoever gets a heart stands further back, or right before us.
  const places = [
    [52, 196, 0.5],
    [290, FEET + 8, 0.72],
    [236, 194, 0.48],
  ] as const
  const shields: (() => void)[] = []
  const others = Kit.otherAllies(P)
  const ally = (i: number): void => {
    const [x, y, s] = places[i]!
    const flown = eased(t, 0.35 + 0.15 * i, 0.7 + 0.15 * i)
    Kit.shadow(g, x, y - 1, 60 * s)
    const glad = flown === 1 && ({ pose: shy ? 'cheer' : 'lift', v: { mood: 'smile' } } as const)
    Kit.acted(S, others[i]!, x, y, { s, flip: x > 160, ...glad })
    const at = Kit.thrown({ x: hand.x, y: hand.y - 16 }, { x, y: y - 88 * s }, flown, 30)
    const beat = 1 + 0.08 * Kit.hump((3 * burst) % 1)
    if (flown > 0) shields.push(() => heartShield(g, at.x, at.y, (8 + 62 * s * flown) * beat, 1, 0.3 * flown))
  }
  for (const i of [0, 2]) if (others[i]) ally(i)
  for (const shield of shields.splice(0)) shield()
  Kit.shadow(g, 160, FEET - 2, 56)
  // In her grey hood she lifts the wand, and is somebody else.
  const changed = t > 0.24
  hero(S, changed ? pink : P, 160, FEET, changed ? her : { ...her, v: Kit.without(P, 'heartwand') })
  Kit.flare(S, '#ffd0ec', 0.5, 0.24, 0.44)
  // She lets go of it for that.
  const dropped = Kit.eIn(seg(t, 1.1, 1.35))
  const held = shy ? { x: Kit.lerp(186, 206, dropped), y: Kit.lerp(50, FEET - 22, dropped) } : { x: hand.x + 2, y: hand.y - 18 }
  Kit.shine(g, held.x, held.y, 30, PINK, 0.7)
  wand(g, held.x, held.y, 2, 0.2 + 1.2 * dropped)
  for (const x of [153, 167]) ell(g, rgba('#ff5a7a', 0.7 * seg(t, 1.1, 1.5)), x, 95, 3, 1.6)
  if (others[1]) ally(1)
  for (const shield of shields) shield()
  // What she would hide from: every heart bursts into smaller ones.
  for (let i = 0; i < 34 && burst > 0; i++) {
    const [angle, way] = [TURN * hx(i, 1, 64), Kit.eOut(burst) * (50 + 150 * hx(i, 2, 64))]
    const [x, y] = [160 + way * cos(angle), 96 + 0.6 * way * sin(angle) + 46 * burst * burst]
    const size = (3 + 5 * hx(i, 3, 64)) * Math.min(1, 5 * burst)
    Kit.heart(g, x + 3 * sin(5 * T + i), y, size + 1, '#8a1c5c', 1)
    Kit.heart(g, x + 3 * sin(5 * T + i), y, size, i % 3 ? '#ff6aa8' : '#fff0f6', 1)
  }
  Kit.flare(S, '#ffd0ec', 0.35, 1.08, 1.24)
}

export const shozhimUlt = {
  ult: {
    line: 'Любовь... ну... победит. Вроде.',
    side: 'l',
    d: 1.6,
    team: 'shield',
    sfx: [
      [0.05, 'sparkle'],
      [0.4, 'shield'],
      [0.7, 'shield'],
      [1, 'shield'],
      [1.35, 'star4'],
    ],
    act: loveWins,
  },
} satisfies Partial<Kit.HeroFilms>
