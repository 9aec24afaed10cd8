// Todrem: she has an idea, and it falls from the sky on fire.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, dying, eIn, ell, eOut, fireTail } = Kit
const { flare, hero, jolted, lerp, placed, poly } = Kit
const { seg, shine, shockRing, stageEdges } = Kit
const CRATER = { x: 236, y: 176 }
export const FLAME = '#ff7a20'

function idea(g: Context): void {
  const burst = (col: string, r: number): void => {
    const corners = Array.from({ length: 16 }, (_, i) => {
      const reach = i % 2 ? 0.62 * r : r
      return [reach * Math.cos((Math.PI * i) / 8), reach * Math.sin((Math.PI * i) / 8)]
    })
    poly(g, col, corners.flat())
  }
  burst('#a04a10', 31)
  burst('#ffe040', 27)
  poly(g, '#e02828', [-4, -13, 4, -13, 2, 4, -2, 4])
  ell(g, '#e02828', 0, 10, 3, 3)
}

function fireball({ g, t, T }: Kit.CineStage): void {
  const from = { x: stageEdges(g)[1] + 14, y: 14 }
  const fallen = eIn(seg(t, 0.5, 1))
  const x = lerp(from.x, CRATER.x, fallen)
  const y = lerp(from.y, CRATER.y, fallen)
  shine(g, x, y, 50 + 90 * seg(t, 0.5, 0.7), FLAME, 0.6 * seg(t, 0.5, 0.6))
  fireTail(g, x, y, Math.atan2(CRATER.y - from.y, CRATER.x - from.x), 130, 19, FLAME)
  ell(g, '#ff9a30', x, y, 18, 18)
  ell(g, '#fff0b0', x - 3, y + 3, 12, 12)
  Kit.embers(g, 3 * T, 24, 4, x - 10, x + 50, y)
}

function callTheFireball(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const popped = eOut(seg(t, 0.05, 0.2)) - seg(t, 0.5, 0.6)
  const hop = 12 * Math.sin(Math.PI * seg(t, 0.05, 0.3)) + 16 * Math.sin(Math.PI * seg(t, 1, 1.3))
  const blown = eOut(seg(t, 1, 1.35))
  const left = dying(t, 1, 1.35)

  backdrop(S, P, 0.5, '#1a0800')
  jolted(S, 1, 4, () => {
    Kit.shovel(g, 112, 196 - hop, lerp(-1.35, -0.8, eOut(seg(t, 0.4, 0.6))), 56, seg(t, 0.2, 0.6))
    hero(S, P, 96, 262 - hop)
    if (popped > 0) placed(g, 158, 74, 0.1 * Math.sin(18 * T), popped, () => idea(g))
    if (t > 0.5 && t < 1) fireball(S)
    if (t < 1) return
    Kit.puffs(g, CRATER.x, CRATER.y, 30 + 40 * blown, blown, 0.8)
    shine(g, CRATER.x, CRATER.y, lerp(50, 110, blown), FLAME, 0.4 + 0.6 * left)
    shine(g, CRATER.x, CRATER.y, 64, '#fff0b0', left)
    shockRing(g, '#ffd070', 4, CRATER.x, CRATER.y, lerp(20, 120, blown), left)
    Kit.sparks(g, T, CRATER.x, CRATER.y, 36, 5, '#ffd070', 110)
  })
  flare(S, '#ffd0a0', 0.6, 1, 1.105)
}

export const hookUlt = {
  ult: {
    line: 'Мрак объявляет катаклизьму!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    sfx: [
      [0.1, 'confirm'],
      [0.5, 'whoosh'],
      [1, 'break'],
    ],
    act: callTheFireball,
  },
} satisfies Partial<Kit.HeroFilms>
