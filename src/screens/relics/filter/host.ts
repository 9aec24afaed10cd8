// What the filter drawer and its two lists know of the screen that they serve.
import type { Context } from '../../../art/canvas.ts'
import { RELIC_SETS } from '../../../core/content/relics.ts'
import type { Relic } from '../../../world/goods.ts'
import { type RelicFilter, relicMakeFilter } from '../../../world/relics/filter.ts'
import { statName } from '../widgets/paint.ts'

export interface RelicFilterHost {
  /** Edited in place. The drawer makes one when there is none. */
  filter?: RelicFilter
  /** What a batch action marks; every owned relic that passes the filter when this is left out. */
  list?(): readonly Relic[]
  /** Called after a batch action. */
  syncPicked?(): void
  sel?: number
  /** Paints the host beside the drawer. */
  draw?(c: Context, top: boolean): void
  /** That painting covers the stage. */
  full?: boolean
}

export type PickField = 'sets' | 'mains' | 'subs'

export const choiceName = (field: PickField, id: string): string =>
  field === 'sets' ? (RELIC_SETS[id]?.name ?? id) : statName(id)

export function rewind(host: RelicFilterHost | undefined): void {
  if (host?.sel !== undefined) host.sel = 0
}

/** Everything but the slot becomes as in `source`, or empty. */
export function replaceFilter(filter: RelicFilter, host: RelicFilterHost | undefined, source?: RelicFilter): void {
  Object.assign(filter, relicMakeFilter({ ...source, slot: filter.slot }))
  rewind(host)
}

/** Takes the choice out of the list, or puts it at the end. */
export function toggleChoice(list: string[], id: string): void {
  if (list.includes(id)) list.splice(list.indexOf(id), 1)
  else list.push(id)
}
