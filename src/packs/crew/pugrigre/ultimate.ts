// Pugrigre: his luck reaches into the foes' pockets and comes back with a sword.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, dying, eIn, ell, eOut, lerp, lighter, line } = Kit
const { placed, poly, rect, rgba, seg, shine } = Kit

export const GREEN = '#9affb0'
export const GOLD = '#ffe080'
const HOME = 62

const blade = Kit.thing((g) => {
  const [steel, light, deep, gold] = ['#a8b8c8', '#f0f6ff', '#6c7c90', '#e8b840']
  poly(g, steel, [-6, -3.4, 20, -3.4, 29, 0, 20, 3.4, -6, 3.4])
  poly(g, light, [-6, -3.4, 20, -3.4, 29, 0, -6, 0])
  rect(g, deep, -5, -0.8, 22, 1.6)
  rect(g, '#7a4a24', -18, -2, 10, 4)
  for (const turn of [-16, -13]) rect(g, '#b07840', turn, -2, 1.4, 4)
  poly(g, gold, [-9, -8, -5, -9, -6, 9, -9, 8])
  ell(g, gold, -19, 0, 3, 3)
  ell(g, '#40b878', -7.4, 0, 1.6, 1.6)
})

function loot(g: Context, x: number, y: number, rot: number): void {
  shine(g, x, y, 30, GOLD, 0.6)
  blade(g, x, y, 1.3, rot)
}

function pickThePocket(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { feet, tall } = Kit.rowOf(P, 250, 206)
  const aim = { x: (feet[0]?.x ?? 214) - 0.34 * tall, y: 206 - 0.52 * tall }
  const grab = seg(t, 0.5, 0.62)
  const back = eIn(seg(t, 0.62, 0.95))
  const out = eOut(seg(t, 0.08, 0.5)) - back
  const him = {
    s: Kit.WHOLE.s,
    pose: t < 0.1 ? 'stand' : t < 0.62 ? 'thrust' : t < 0.95 ? 'reach' : 'lift',
    v: t >= 0.95 ? { mood: 'sly', mouth: 'open' } : undefined,
  } satisfies Kit.FigureOptions
  const palm = Kit.handOf(S, P.look, HOME, Kit.WHOLE.y, { k: 2, ...him })
  const x = lerp(palm.x, aim.x - 6, out)
  const y = lerp(palm.y, aim.y, out)

  backdrop(S, P, 0.35, '#041a0c')
  // The first of them still has a sword, and then an empty hand.
  for (const [i, home] of feet.entries()) Kit.foe(S, P.foes[i], { ...home, scale: tall / P.foes[i].s, hit: t - 0.5 - 0.04 * i })
  if (t < 0.62) loot(g, aim.x - 2, aim.y - 6, -2.2)
  if (back < 1) Kit.speedLines(g, -T, aim.x, aim.y, 34, '#c8ffd8', 0.6 * (1 - back), 30)
  if (out > 0) {
    lighter(g, () => line(g, rgba(GREEN, 0.7), 2, palm.x, palm.y, x, y))
    Kit.stealHand(g, x, y, 1.4, 1, GREEN)
  }
  shine(g, aim.x, aim.y, 60 * grab, '#ffffff', 0.8 * (1 - seg(t, 0.56, 0.72)))
  if (t > 0.5 && t < 0.75) Kit.sparks(g, T, aim.x, aim.y, 18, 3, GOLD, 50)
  Kit.flash(g, '#041a0c', 0.15 * seg(t, 0.8, 1))
  const hand = Kit.acted(S, P, HOME, Kit.WHOLE.y, him)
  if (t >= 0.95) {
    // It suits his hand.
    shine(g, hand.x, hand.y - 16, 60, GOLD, 0.6 * dying(t, 0.95, 1.45))
    loot(g, hand.x + 2, hand.y - 6, -0.9)
    // Whose was it?
    const wonders = Kit.eased(t, 1, 1.15)
    if (feet.length)
      placed(g, feet[0].x - 4, 206 - tall - 16, 0.1 * Math.sin(9 * T), wonders, () => {
        ell(g, '#0c3020', 0, 0, 13, 13)
        ell(g, '#fff6d8', 0, 0, 11, 11)
        arc(g, '#c83020', 3, 0, -3, 4, 4, -2.9, 1.2)
        line(g, '#c83020', 3, 1, 0, 0, 3)
        rect(g, '#c83020', -1.5, 5, 3, 3)
      })
    Kit.sparks(g, T, hand.x, hand.y - 20, 16, 5, GOLD, 40)
  } else if (t >= 0.62) loot(g, lerp(aim.x, hand.x, back), lerp(aim.y, hand.y, back) - 30 * Math.sin(Math.PI * back), 7 * back)
}

export const pugrigreUlt = {
  ult: {
    line: 'Оно само! Чисто случайно!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'glint'],
      [0.42, 'whoosh'],
      [0.62, 'chest'],
      [1, 'crit'],
    ],
    act: pickThePocket,
  },
} satisfies Partial<Kit.HeroFilms>
