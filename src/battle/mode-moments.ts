// What the game's modes hear of a battle while it runs.
import type { ElementId } from '../core/elements.ts'
import type { ActionKind } from './hit-options.ts'
import type { BattleUnit } from './unit.ts'

type U = BattleUnit

/** What a blessing run keeps for one battle. The run adds its fields by merging. */
export interface QuovBattleTable {
  path: string
}

/** The memory hook: every battle tells it these. */
export interface MemoMoments {
  start: object
  /** So much action value has passed. */
  tick: { d: number }
  turn: { u: U }
  endTurn: { u: U }
  after: { u: U; kind: ActionKind }
  hurt: { u: U; dmg: number }
  kill: { u: U; src: U | null }
  down: { u: U; src: U | null }
}

/** What only a blessing run hears. */
export interface BlessMoments {
  turn: { u: U }
  turnEnd: { u: U }
  act: { u: U; kind: ActionKind; hits: readonly U[] }
  follow: { u: U; hits: readonly U[] }
  heal: { u: U; amt: number; src: U | null }
  healGive: { src: U; u: U; amt: number }
  freeze: { src: U; tgt: U }
  break: { src: U; tgt: U; e: ElementId; dmg: number }
  kill: { src: U; tgt: U }
  hurt: { u: U; src: U; lost: number; shieldBefore: number }
  dot: { tgt: U; src: U }
}
