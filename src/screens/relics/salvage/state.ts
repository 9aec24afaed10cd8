// What the player has chosen in the grid of relics to salvage, and how the grid is filtered.
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import type { Relic } from '../../../world/goods.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { type RelicFilter, relicMakeFilter } from '../../../world/relics/filter.ts'
import {
  type RelicSalvagePreview,
  relicSalvageableTotal,
  relicSalvageList,
  relicSalvagePreview,
  spareRelics,
} from '../../../world/relics/salvage.ts'
import { relicOf, toggleRelicLock, toggleRelicTrash } from '../../../world/relics/stock.ts'
import { SalvagePicks } from '../../growth/salvage/picks.ts'
import { openRelicFilterDrawer } from '../filter/drawer.ts'
import { openRelicSalvageConfirm, openRelicSalvageRules } from './boxes.ts'
import { openRelicQuickSelect, openRelicSmartDiscard } from './choosers.ts'

interface SalvageView {
  relics: Relic[]
  focus: Relic | undefined
  preview: RelicSalvagePreview
  /** How many may be picked, whatever the filter and the slot. */
  total: number
  /** The grid is empty, and the switch may be why. */
  hidden: boolean
}

/** A pick stays while the filter or the slot hides its relic. */
export class RelicSalvageState extends SalvagePicks<Relic, string> {
  /** Its slot is the tab on show. */
  readonly filter: RelicFilter
  readonly list: () => Relic[]
  /** All that a frame shows, with the picks checked and the cursor inside the list. */
  readonly view: () => SalvageView

  private last: { stamp: string; relics: Relic[] } | undefined

  protected readonly tools = {
    KeyI: () => openRelicSalvageRules(this.ui),
    KeyZ: () => this.stepSlot(-1),
    KeyC: () => this.stepSlot(1),
    KeyF: () => this.open(openRelicFilterDrawer),
    KeyM: () => this.open(openRelicSmartDiscard),
    KeyA: () => this.open(openRelicQuickSelect),
  }
  protected readonly marks = {
    KeyL: (relic: Relic) => this.toggleLock(relic),
    KeyV: (relic: Relic) => this.toggleTrash(relic),
  }

  constructor(ui: UI, game: Game, filter?: Partial<RelicFilter>) {
    const sorts = RELIC_CRAFT.sorts.map(({ id }) => id)
    super(ui, game, sorts, RELIC_CRAFT.salvageCap)
    this.filter = relicMakeFilter(filter)
    this.list = kept(ui, () => this.sorted())
    this.view = kept(ui, () => {
      this.syncPicked()
      const relics = this.list()
      this.clampCursor(relics.length)
      return {
        relics,
        focus: this.focused(),
        preview: relicSalvagePreview(game, [...this.picked]),
        total: relicSalvageableTotal(game, this),
        hidden:
          !relics.length &&
          !this.includeEnhanced &&
          relicSalvageList(game, { includeEnhanced: true, filter: this.filter }).length > 0,
      }
    })
  }

  /** Most keys only move the cursor, and those needn't sort thousands of relics again. */
  private sorted(): Relic[] {
    const { game, includeEnhanced, filter, sortKey, sortDir } = this
    const options = { includeEnhanced, filter, sortKey, sortDir, trashFirst: true }
    const stock = spareRelics(game, options).map(({ uid, lock, trash }) => uid * 3 + (lock ? 1 : trash ? 2 : 0))
    const stamp = JSON.stringify([options, stock])
    if (this.last?.stamp !== stamp) this.last = { stamp, relics: relicSalvageList(game, options) }
    return this.last.relics
  }

  focused(): Relic | undefined {
    return this.focusUid === undefined ? undefined : relicOf(this.game, this.focusUid)
  }

  syncPicked(): void {
    const stale = new Set(this.picked)
    if (stale.size) for (const { uid, lock } of spareRelics(this.game, this)) if (!lock) stale.delete(uid)
    for (const uid of stale) this.picked.delete(uid)
  }

  /** Adds as many as the cap lets in, and tells how many of them are picked now. */
  pickAll(uids: readonly number[]): number {
    const { picked } = this
    for (const uid of uids) if (picked.size < RELIC_CRAFT.salvageCap) picked.add(uid)
    if (uids.length && !this.focused()) this.focusUid = uids[0]
    return uids.filter((uid) => picked.has(uid)).length
  }

  setSlot(key: string): void {
    this.filter.slot = key || 'all'
    this.rewind()
  }

  stepSlot(step: number): void {
    const tabs = RELIC_CRAFT.slotTabs
    const at = tabs.findIndex(({ key }) => key === this.filter.slot)
    this.setSlot(tabs[(Math.max(0, at) + step + tabs.length) % tabs.length].key)
  }

  toggleLock({ uid }: Relic): void {
    if (toggleRelicLock(this.game, uid)) this.picked.delete(uid)
    this.ui.sfx('select')
  }

  toggleTrash({ uid }: Relic): void {
    toggleRelicTrash(this.game, uid)
    this.ui.sfx('select')
  }

  open(tool: (ui: UI, state: RelicSalvageState) => unknown): void {
    tool(this.ui, this)
    this.ui.sfx('select')
  }

  act(): void {
    this.syncPicked()
    const preview = relicSalvagePreview(this.game, [...this.picked])
    if (preview.count) openRelicSalvageConfirm(this.ui, this, preview)
    else refuse(this.ui, 'Выберите Реликвии для разбора.')
  }
}
