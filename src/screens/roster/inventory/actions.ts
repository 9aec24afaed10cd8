// What the inventory and the pickers do with a thing.
import type { ItemDef } from '../../../core/content/items.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem, Relic } from '../../../world/goods.ts'
import { toggleConeLock } from '../../../world/growth/cone-levels.ts'
import { toggleRelicLock, toggleRelicTrash } from '../../../world/relics/stock.ts'
import { useShadowFlow } from '../../growth/traces/notices.ts'
import { openSynth } from '../../relics/synthesis/screen.ts'
import { useKaiskynSupFlow } from './item-use.ts'

/** Without `run` it is shown grey, and refused. */
export interface Action {
  label: string
  run: (() => unknown) | undefined
}

/** What features do with items of their own. */
export const ITEM_ACTIONS: Record<string, ((ui: UI) => Action) | undefined> = {}

const SYNTH_TAB = { synmat: 0, mat: 1 }

export function itemAction(ui: UI, id: string, { mat, kind, use }: ItemDef): Action | undefined {
  if (mat === 'shadow') return { label: 'Активировать Эйдолон', run: () => useShadowFlow(ui, id) }
  if (id === 'kaiskyn_sup') return { label: 'Наложить конус Кайскин', run: () => useKaiskynSupFlow(ui) }
  if (ITEM_ACTIONS[id]) return ITEM_ACTIONS[id](ui)
  if (kind === 'mat' || kind === 'synmat') return { label: 'Синтез', run: () => openSynth(ui, undefined, SYNTH_TAB[kind]) }
  return use && { label: 'Использовать', run: () => ui.useItemFlow(id) }
}

export function perform(ui: UI, run: Action['run']): void {
  if (run) run()
  else ui.sfx('deny')
}

export function lockCone(ui: UI, game: Game, { uid }: ConeItem): void {
  toggleConeLock(game, uid)
  ui.sfx('select')
}

export function markRelic(ui: UI, game: Game, { uid }: Relic, mark: 'lock' | 'trash'): void {
  if (mark === 'lock') toggleRelicLock(game, uid)
  else toggleRelicTrash(game, uid)
  ui.sfx('select')
}

/** False when the relic stays; the player is told why. */
export function splitRelic(ui: UI, game: Game, relic: Relic): boolean {
  const split = game.sellRelic(relic.uid)
  if (split) ui.sfx('chest')
  else refuse(ui, relic.lock ? 'Реликвия заблокирована.' : 'Сначала снимите реликвию с персонажа.')
  return split
}
