// Drahubrem: her tablet frames every foe and reads out its weak spots.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, dying, eOut, FLOOR, hx, lerp, LW, rect, rgba, seg, stageEdges } = Kit
const GRID = '#58a8ff'
const LOCK = '#ff6a6a'
export const FROST = '#8adfff'

function grid(g: Context, T: number): void {
  const [left, right] = stageEdges(g)
  const ink = rgba(GRID, 0.2)
  for (let x = left; x < right; x += 20) rect(g, ink, x, BAR, 1, FLOOR - BAR)
  for (let y = BAR + 10; y < FLOOR; y += 20) rect(g, ink, 0, y, LW, 1)
  rect(g, rgba(FROST, 0.8), 0, Math.round(lerp(BAR, FLOOR, (1.3 * T) % 1)), LW, 1)
}

function lock(g: Context, { x, y, s }: Kit.CutInProps['foes'][number], i: number, k: number): void {
  if (k <= 0) return
  const half = s * lerp(1, 0.4, k)
  const middle = y - 0.45 * s
  Kit.brackets(g, x, middle, half, 1.2 * half, rgba(LOCK, k), 8)
  for (let bar = 0; bar < 3; bar++)
    rect(g, LOCK, Math.round(x + 0.4 * s) + 4, Math.round(middle - 0.48 * s) + 4 * bar, (8 + 14 * hx(i, bar, 5)) * k, 2)
}

function monitor(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g } = S
  rect(g, FROST, 9, 135, 76, 68)
  rect(g, '#16407a', 10, 136, 74, 66)
  S.bust(P.look, 47, 202, 66)
}

function lockTheTargets(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const spread = eOut(seg(t, 0.88, 1.3))
  const left = dying(t, 0.88, 1.4)

  Kit.backdrop(S, P, 0.25, '#001020')
  Kit.foes(S, P)
  grid(g, T)
  for (const [i, one] of P.foes.entries()) lock(g, one, i, eOut(seg(t, 0.22 + 0.12 * i, 0.42 + 0.12 * i)))
  monitor(S, P)
  Kit.addGlow(g, 160, 120, 60 + 100 * spread, FROST, 0.6 * left)
  Kit.shockRing(g, FROST, 5, 160, 120, 240 * spread, left)
  Kit.flare(S, '#ffffff', 0.5, 0.88, 0.964)
}

Kit.addFilms('drahubrem', {
  ult: {
    line: 'Параграф один: вас видно.',
    side: 'r',
    d: 1.4,
    sfx: [
      [0.1, 'select'],
      [0.32, 'select'],
      [0.5, 'select'],
      [0.88, 'break'],
    ],
    act: lockTheTargets,
  },
})
