// How often a play-through has used what only testers have.
import type { Game } from '../../world/game.ts'
import { amount } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'

const count = ownRecord('dbgUsed', () => 0, amount)

export function countDebugUse({ state }: Game): void {
  state.dbgUsed = count(state) + 1
}

declare module '../../world/state.ts' {
  interface GameState {
    /** Missing until the first use. */
    dbgUsed?: number
  }
}
