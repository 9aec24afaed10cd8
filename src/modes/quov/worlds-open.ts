// Which worlds of the blessing run are open.
import type { Game } from '../../world/game.ts'
import type { QuovWorldDef } from './types.ts'

export function quovWorldOpen(game: Game, { id, need }: Pick<QuovWorldDef, 'id' | 'need'>): boolean {
  return id === 1 ? !!game.state.flags.quov_open : game.cond(need)
}
