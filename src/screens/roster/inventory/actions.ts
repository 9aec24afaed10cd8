// What the inventory and the pickers do with a thing.
import type { ItemDef } from '../../../core/content/items.ts'
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { ask, refuse } from '../../../shell/widgets/question.ts'
import { relicLabel } from '../../../shell/widgets/stat-lines.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem, Relic } from '../../../world/goods.ts'
import { toggleConeLock } from '../../../world/growth/cone-levels.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { toggleRelicLock, toggleRelicTrash } from '../../../world/relics/stock.ts'
import { relicWornBy } from '../../../world/roster/relics.ts'
import { useShadowFlow } from '../../growth/traces/notices.ts'
import { openSynth } from '../../relics/synthesis/screen.ts'
import { useKaiskynSupFlow } from './use-flow.ts'

/** Without `run` it is shown grey, and refused. */
export interface Action {
  /**
   * Without `run`, the label is still drawn, on a disabled button that stays grey.
   */
  label: string
  run: (() => unknown) | undefined
}

/** What features do with items of their own. */
export const ITEM_ACTIONS: Record<string, ((ui: UI) => Action) | undefined> = {}

/**
 * The lowest level of the fourth tier in the crafting table. A relic at or above it is split only
 * after a question, unless it is marked for discard.
 */
const TOP_GRADE = RELIC_CRAFT.tiers[3].min
const SYNTH_TAB = { synmat: 0, mat: 1 }

/**
 * The first rule that fits wins, so an item with its own entry in ITEM_ACTIONS never reaches
 * synthesis or plain use. An item that fits no rule and has no `use` gives undefined, and the pane
 * then shows a note in place of the button.
 */
export function itemAction(ui: UI, id: string, { mat, kind, use }: ItemDef): Action | undefined {
  if (mat === 'shadow') return { label: 'Активировать Эйдолон', run: () => useShadowFlow(ui, id) }
  if (id === 'kaiskyn_sup') return { label: 'Наложить конус Кайскин', run: () => useKaiskynSupFlow(ui) }
  if (ITEM_ACTIONS[id]) return ITEM_ACTIONS[id](ui)
  if (kind === 'mat' || kind === 'synmat') return { label: 'Синтез', run: () => openSynth(ui, undefined, SYNTH_TAB[kind]) }
  return use && { label: 'Использовать', run: () => ui.useItemFlow(id) }
}

/**
 * A missing `run` is answered with the deny sound, so callers needn't check for it first.
 */
export function perform(ui: UI, run: Action['run']): void {
  if (run) run()
  else ui.sfx('deny')
}

export function lockCone(ui: UI, game: Game, { uid }: ConeItem): void {
  toggleConeLock(game, uid)
  ui.sfx('select')
}

/**
 * Both marks are toggles, so the same call sets a mark and takes it off again.
 */
export function markRelic(ui: UI, game: Game, { uid }: Relic, mark: 'lock' | 'trash'): void {
  if (mark === 'lock') toggleRelicLock(game, uid)
  else toggleRelicTrash(game, uid)
  ui.sfx('select')
}

/** A relic of the highest grade goes only when the player agrees, or has marked it for discard. */
export function splitRelic(ui: UI, game: Game, relic: Relic, done: () => void): void {
  // `done` runs after a sale that went through; a refused one leaves the caller's list as it was.
  // The question calls this same function later, so the result of the sale is checked at that
  // moment too.
  const split = (): void => {
    if (!game.sellRelic(relic.uid)) return refuse(ui)
    ui.sfx('chest')
    done()
  }
  // The lock and the wearer are checked before the discard mark, so a marked relic that is locked
  // or worn is still refused.
  if (relic.lock) refuse(ui, 'Реликвия заблокирована.')
  else if (relicWornBy(game, relic.uid)) refuse(ui, 'Сначала снимите реликвию с персонажа.')
  else if (relic.trash || relic.lvl < TOP_GRADE) split()
  else {
    const { name } = relicLabel(relic)
    ask(ui, {
      name: 'split relic',
      title: 'Расщепить реликвию?',
      text: t(
        `Реликвия «${name}» (+${relic.lvl}) исчезнет безвозвратно.`,
        `The relic "${name}" (+${relic.lvl}) will be gone for good.`,
      ),
      answers: [['Расщепить', split], ['Отмена']],
      choice: true,
      still: true,
    })
  }
}
