// Saves from before traces and ascensions get what their heroes would have by now.
import { ITEMS } from '../../core/content/items.ts'
import { ascPhase } from '../../core/growth.ts'
import type { Game } from '../game.ts'
import { TL_MAX } from '../levels.ts'
import { avgLevel } from '../roster/heroes.ts'
import { between, listOf, MOST, mapOf, mark, number } from '../saves/checks.ts'
import { type GameState, OWN_CHECKS } from '../state.ts'
import { wearerOf } from './cone-stock.ts'
import { LEVEL_ASC_ITEMS, LEVEL_TRACE_ITEMS } from './level-gifts.ts'
import type { Items } from './material-lines.ts'
import { FIRST_CLEAR_COUNT, TRACE_FIRST_CLEAR } from './trace-tables.ts'
import { fillTraces } from './traces.ts'

const counts = mapOf(between(1, MOST))

OWN_CHECKS.set('asv', number)
OWN_CHECKS.set('trBackSeen', mark)
OWN_CHECKS.set('tlGot', listOf(between(1, TL_MAX)))
OWN_CHECKS.set('trBack', (value) => {
  const items = counts(value)
  return items && Object.fromEntries(Object.entries(items).filter(([id]) => ITEMS[id]))
})

const rewardsTaken = ({ tlGot }: GameState): number[] => [...new Set(tlGot)]

/** What the player would have been given on the way. First wins that it pays for are marked as paid. */
function traceRefund(state: GameState): Items {
  const { flags } = state
  const refund: Items = {}
  const add = (items: Items = {}): void => {
    for (const [id, count] of Object.entries(items)) refund[id] = (refund[id] ?? 0) + count
  }
  for (const level of rewardsTaken(state)) add(LEVEL_TRACE_ITEMS[level])
  for (const [encounter, echo] of Object.entries(TRACE_FIRST_CLEAR)) {
    if (!flags[`first_${encounter}`] || flags[`tr_first_${encounter}`]) continue
    flags[`tr_first_${encounter}`] = true
    add({ [echo]: FIRST_CLEAR_COUNT })
  }
  if (flags.rumor_echo) add({ echo_doom: 2 })
  if (state.mcPath === 'grobrax_p' || flags.ending) add({ shadow_glaiqua: flags.ending ? 2 : 1 })
  for (const flag of ['quov_clear_3', 'quov_clear_4']) if (flags[flag]) add({ tracks: 1 })
  return refund
}

export function fixTraces(game: Game, old: boolean): void {
  const { state } = game
  state.trv = 1
  if (!old) return
  for (const [key, { guest, tr }] of Object.entries(state.roster)) if (!guest && !tr) fillTraces(game, key)
  const items = traceRefund(state)
  if (game.give({ items }).length) state.trBack = items
}

export function fixAscension(game: Game, old: boolean): void {
  const { state } = game
  for (const entry of Object.values(state.roster)) entry.asc ??= ascPhase(entry.lvl)
  for (const cone of state.inv.cones) {
    if (cone.lvl !== undefined) continue
    const lvl = wearerOf(state, cone.uid)?.lvl ?? avgLevel(game)
    Object.assign(cone, { lvl, asc: ascPhase(lvl), exp: 0 })
  }
  if (old) for (const level of rewardsTaken(state)) game.give({ items: LEVEL_ASC_ITEMS[level] })
  state.asv = 1
}

declare module '../state.ts' {
  interface GameState {
    /** Set once heroes and cones have their phases. */
    asv?: number
    /** What an old save was given when traces came; the trace screen tells it once. */
    trBack?: Items
    /** The player has been told of them. */
    trBackSeen?: boolean
    /** Account levels whose rewards are taken. */
    tlGot?: number[]
  }
}
