// Where everybody stands on the battle stage, and who acts next.
import { FOE_META, foeId } from '../../art/foes/table.ts'
import type { EnemyDef } from '../../core/content/foes.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { type Point, UI } from '../../shell/ui.ts'
import type { EventOf } from '../events.ts'
import { spdOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { ownOf } from './on-screen.ts'
import type { BattleScreenState } from './state.ts'

export interface Spot extends Point {
  /** A figure's scale, or the size of a picture. */
  s: number
}

/** Where each foe stands: its feet, and the size of its picture. */
export type EnemyLayout = ReadonlyMap<BattleUnit, Spot>

export interface TurnEntry {
  u: BattleUnit
  /** What is left of the way to its turn. */
  av: number
}

/** The middle of the row of foes: the stage's, moved away from the turn order. */
const ROW_X = 354
const ROW_Y = 290
const WIDE_ROW_X = 532
const WIDE_ROW_W = 356

/** Where the party stands in the wide layout, by its order. */
const ALLY_SPOTS: readonly Spot[] = [
  { x: 148, y: 266, s: 1.15 },
  { x: 4, y: 284, s: 1.18 },
  { x: 202, y: 342, s: 1.24 },
  { x: 58, y: 358, s: 1.28 },
]

/** Where an ally stands in the wide layout. */
export const allySlotWide = (index: number): Spot => ALLY_SPOTS[index] ?? ALLY_SPOTS[0]

export function allyPos(ui: UI, { idx }: BattleUnit): Point & { s?: number } {
  return ui.wide() ? allySlotWide(idx) : { x: ui.left + 12 + 112 * idx + 54, y: 400 }
}

/** The boss whose bar is at the top. */
export const bossOnShow = (ui: UI): BattleUnit | undefined =>
  [...ui.enemyLayout().keys()].find((u) => u.data.boss && !ui.bt?.fade.has(u))

/** A cell of the turn order: a row at the bottom, or a column on the left. */
export function turnCell(ui: UI, i: number): Point & { size: number } {
  if (ui.wide()) return i ? { x: 70 + 48 * i, y: 432, size: 42 } : { x: 58, y: 422, size: 52 }
  return i ? { x: ui.left + 15, y: 26 + 42 * i, size: 34 } : { x: ui.left + 8, y: 8, size: 48 }
}

/** The next `n` turns. Who is fast may come up more than once. */
export function turnOrder(ui: UI, n: number): TurnEntry[] {
  const { bt } = ui
  if (!bt?.order) return []
  if (bt.turns?.count !== n) bt.turns = { count: n, list: nextTurns(bt, bt.order, n) }
  return bt.turns.list
}

const placement = extend(UI, {
  /** The foes on show with their feet and sizes, in their order. */
  enemyLayout(): EnemyLayout {
    const { bt } = this
    if (!bt) return new Map()
    const wide = this.wide()
    if (bt.layout?.wide !== wide) bt.layout = { wide, spots: rowOf(bt, wide) }
    return bt.layout.spots
  },

  /** Where the texts and sparks of a unit appear. */
  unitPos(u: BattleUnit): Point {
    const own = ownOf(u).spot?.(this, u)
    if (own) return own
    if (u.side === 'ally') {
      const { x, y } = allyPos(this, u)
      return { x, y: this.wide() ? y - 48 : y }
    }
    const spot = this.enemyLayout().get(u)
    return spot ? { x: spot.x, y: spot.y - spot.s / 2 } : { x: 320, y: 200 }
  },
})

/** A foe's size on the stage, and the share of it that it takes in the row. */
export function roomOf(foe: EnemyDef): { size: number; slot: number } {
  const { size = foe.boss ? 200 : foe.elite ? 140 : 104, slot = 0.8 } = FOE_META[foeId(foe)] ?? {}
  return { size, slot }
}

/** The foes side by side, each in its own room. */
function rowOf({ foes, fade }: BattleScreenState, wide: boolean): EnemyLayout {
  const shown = foes.filter((u) => u.appear && (fade.get(u) ?? 1) > 0)
  const rooms = shown.map(({ data }) => roomOf(data))
  const raw = rooms.reduce((sum, { size, slot }) => sum + size * slot, 0)
  const k = !wide ? 1 : raw > WIDE_ROW_W ? WIDE_ROW_W / raw : 0.92
  let x = (wide ? WIDE_ROW_X : ROW_X) - (raw * k) / 2
  const row = new Map<BattleUnit, Spot>()
  shown.forEach((u, i) => {
    const { size, slot } = rooms[i]
    const span = size * slot * k
    const y = !wide ? ROW_Y : shown.length === 1 ? 286 : i % 2 ? 304 : 266
    row.set(u, { x: x + span / 2, y, s: size })
    x += span
  })
  return row
}

function nextTurns({ fade }: BattleScreenState, { av, cur }: EventOf<'order'>, n: number): TurnEntry[] {
  const turns: TurnEntry[] = []
  const waiting: TurnEntry[] = []
  for (const [u, left] of av) if (u.appear && !fade.has(u)) waiting.push({ u, av: u === cur ? -1 : left })
  if (!waiting.length) return turns
  for (let i = 0; i < n; i++) {
    waiting.sort((a, b) => a.av - b.av)
    const [next] = waiting
    turns.push({ u: next.u, av: Math.max(0, Math.round(next.av)) })
    next.av += TUNING.avBase / spdOf(next.u)
  }
  return turns
}

type Placement = typeof placement
declare module '../../shell/ui.ts' {
  interface UI extends Placement {}
}
