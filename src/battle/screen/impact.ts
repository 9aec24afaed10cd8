// The star that bursts where a blow lands.
import type { Context } from '../../art/canvas.ts'
import { poly } from '../../art/shapes.ts'
import type { BattleUnit } from '../unit.ts'
import { FLASH, JOLT } from './motion.ts'
import type { BattleScreenState } from './state.ts'

const RAYS = 8

function star(c: Context, col: string, x: number, y: number, outer: number, inner: number): void {
  const points: number[] = []
  for (let i = 0; i < 2 * RAYS; i++) {
    const r = i % 2 ? inner : i % 4 ? 0.6 * outer : outer
    const turn = (Math.PI * i) / RAYS + 0.3
    points.push(x + r * Math.cos(turn), y + r * Math.sin(turn))
  }
  poly(c, col, points)
}

/** Nothing but a real blow has it: what ticks, or doesn't hurt, only flashes. */
export function drawImpact({ flash, jolt }: BattleScreenState, c: Context, u: BattleUnit, x: number, y: number): void {
  const left = flash.get(u)
  if (!left) return
  const thrown = (jolt.get(u) ?? 0) + FLASH - left
  if (thrown < JOLT.plain) return
  const k = 1 - left / FLASH
  const size = (thrown < JOLT.heavy ? 32 : 44) * (0.55 + 0.45 * Math.sqrt(k))
  const hollow = 0.4 * (1 - k)
  star(c, '#ffb040', x, y, size, (hollow + 0.06) * size)
  star(c, '#fffbe8', x, y, 0.82 * size, hollow * size)
}
