// Todrem: she has an idea, and it falls from the sky on fire.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { dying, eIn, ell, eOut, lerp, placed, poly, seg, addGlow, stageEdges } = Kit
const CRATER = { x: 236, y: 176 }
export const FLAME = '#ff7a20'

function idea(g: Context): void {
  const corners = Array.from({ length: 32 }, (_, i) => {
    const reach = i % 2 ? 18 : 28
    return [reach * Math.cos((Math.PI * i) / 16), reach * Math.sin((Math.PI * i) / 16)]
  })
  poly(g, '#ffe040', corners.flat())
  poly(g, '#e02828', [-4, -13, 4, -13, 2, 4, -2, 4])
  ell(g, '#e02828', 0, 10, 3, 3)
}

function fireball({ g, t, T }: Kit.CineStage): void {
  const from = { x: stageEdges(g)[1] + 14, y: 14 }
  const fallen = eIn(seg(t, 0.5, 1))
  const x = lerp(from.x, CRATER.x, fallen)
  const y = lerp(from.y, CRATER.y, fallen)
  Kit.fireTail(g, x, y, Math.atan2(CRATER.y - from.y, CRATER.x - from.x), 130, 19, FLAME)
  ell(g, '#ff9a30', x, y, 18, 18)
  ell(g, '#fff0b0', x - 3, y + 3, 12, 12)
  Kit.embers(g, 3 * T, 24, 4, x - 10, x + 50, y)
}

function callTheFireball(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const popped = eOut(seg(t, 0.05, 0.2)) - seg(t, 0.5, 0.6)
  const blown = eOut(seg(t, 1, 1.35))
  const left = dying(t, 1, 1.35)

  Kit.backdrop(S, P, 0.5, '#1a0800')
  Kit.hero(S, P, 96, 262)
  if (popped > 0) placed(g, 158, 74, 0, popped, () => idea(g))
  if (t > 0.5 && t < 1) fireball(S)
  if (t > 1) {
    addGlow(g, CRATER.x, CRATER.y, lerp(50, 110, blown), FLAME, left)
    Kit.shockRing(g, '#ffd070', 4, CRATER.x, CRATER.y, lerp(20, 120, blown), left)
    Kit.sparks(g, T, CRATER.x, CRATER.y, 36, 5, '#ffd070', 110)
  }
  Kit.flare(S, '#ffd0a0', 0.6, 1, 1.105)
}

Kit.addFilms('hook', {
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
})
