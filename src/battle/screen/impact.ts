// The star that bursts where a blow lands.
import type { Context } from '../../art/canvas.ts'
import { poly } from '../../art/shapes.ts'
import { ELEMENTS } from '../../core/elements.ts'
import { lerp } from '../../core/math.ts'
import type { UI } from '../../shell/ui.ts'
import type { BattleUnit } from '../unit.ts'
import { allyAt, FLASH, JOLT } from './motion.ts'
import { allySlotWide } from './placement.ts'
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

/** What an ally of the wide layout sends from its hand to whom it strikes from afar. */
function drawShot(ui: UI, c: Context, by: BattleUnit, x: number, y: number, k: number): void {
  const { x: from, y: feet, s = 1 } = allySlotWide(by.idx)
  const [handX, handY] = [allyAt(ui.bt, by, from) + 30 * s, feet - 58 * s]
  // It has passed the others of the party by then.
  const tail = 0.45 + 0.55 * k * k
  const [x0, y0] = [lerp(handX, x, tail), lerp(handY, y, tail)]
  const turn = Math.atan2(y - handY, x - handX)
  const ray = (col: string, w: number): void => {
    const [dx, dy] = [w * Math.sin(turn), w * Math.cos(turn)]
    poly(c, col, [x0, y0, x + dx, y - dy, x - dx, y + dy])
  }
  ray(ELEMENTS[by.elem].col, 7)
  ray('#ffffff', 3)
}

/** Nothing but a real blow has it: what ticks, or doesn't hurt, only flashes. */
export function drawImpact(ui: UI, bt: BattleScreenState, c: Context, u: BattleUnit, x: number, y: number): void {
  const { flash, jolt, lunge, actor } = bt
  const left = flash.get(u)
  if (!left) return
  const thrown = (jolt.get(u) ?? 0) + FLASH - left
  if (thrown < JOLT.plain) return
  const k = 1 - left / FLASH
  const size = (thrown < JOLT.heavy ? 32 : 44) * (0.55 + 0.45 * Math.sqrt(k))
  if (actor && actor.side !== u.side && ui.wide() && lunge.get(actor)?.far) drawShot(ui, c, actor, x, y, k)
  const hollow = 0.4 * (1 - k)
  star(c, '#ffb040', x, y, size, (hollow + 0.06) * size)
  star(c, '#fffbe8', x, y, 0.82 * size, hollow * size)
}
