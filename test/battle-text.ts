// A battle as a text: every event in its order, with numbers for its units. Before a change of the engine's inside and after it,
// `npm run battles -- digest` says whether any battle goes another way.

import { Battle } from '../src/battle/battle.ts'
import type { BattleEvent } from '../src/battle/events.ts'
import { numberedChess, playChess } from '../src/modes/yurm/test-player.ts'
import { randomBattle } from './random-battle.ts'

/** `texts`: with everything that is said. What an action tells its film changes no battle. */
export function written(events: readonly BattleEvent[], texts = true): string {
  const units = new Map<unknown, string>()
  return JSON.stringify(events, (key, value) => {
    if (key === 'deed' || (!texts && ['name', 'text', 'label'].includes(key))) return undefined
    if (!value?.side) return value instanceof Map ? [...value.values()] : value
    if (!units.has(value)) units.set(value, `${value.id} ${units.size}`)
    return units.get(value)
  })
}

export const battleText = (seed: number): string => written(randomBattle(seed))

/** All fights of a run of the auto-chess. */
export function chessText(seed: number): string {
  const told: BattleEvent[] = []
  const { drain } = Battle.prototype
  Battle.prototype.drain = function () {
    const events = drain.call(this)
    told.push(...events)
    return events
  }
  try {
    playChess(numberedChess(seed, { wise: true }))
  } finally {
    Battle.prototype.drain = drain
  }
  return written(told)
}
