// What the player has chosen in the grid of cones to salvage, and how the grid is filtered and sorted.
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { ASC, type ConeSort } from '../rules/asc-table.ts'
import type { ConeSalvagePreview } from '../rules/cone-salvage.ts'
import { refuse } from '../widgets/question.ts'

interface SalvageView {
  cones: ConeItem[]
  focus: ConeItem | undefined
  preview: ConeSalvagePreview
  /** How many of the listed cones may be chosen. */
  open: number
  allPicked: boolean
  /** Only the filter keeps the grid empty. */
  hidden: boolean
}

export class ConeSalvageState {
  readonly full = true
  readonly picked = new Set<number>()
  /** The cone of the side pane. */
  focusUid: number | undefined
  sel = 0
  sc: ScrollState = { top: 0 }
  includeEnhanced = false
  sortKey: ConeSort = 'rarity'
  sortDir = 1
  sortMenu = false

  readonly ui: UI
  readonly game: Game
  readonly list: () => ConeItem[]
  /** All that a frame shows, with the picks checked and the cursor inside the list. */
  readonly view: () => SalvageView

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.list = kept(ui, () => game.coneSalvageList(this))
    this.view = kept(ui, () => {
      this.syncPicked()
      const cones = this.list()
      const open = this.unlocked()
      this.sel = Math.max(0, Math.min(this.sel, cones.length - 1))
      return {
        cones,
        focus: game.coneOf(this.focusUid),
        preview: game.coneSalvagePreview([...this.picked]),
        open: open.length,
        allPicked: open.length > 0 && this.holdsAll(open),
        hidden: !cones.length && !this.includeEnhanced && game.coneSalvageableTotal(true) > 0,
      }
    })
  }

  private unlocked(): ConeItem[] {
    return this.list().filter(({ lock }) => !lock)
  }

  private holdsAll(cones: readonly ConeItem[]): boolean {
    return this.picked.size >= ASC.coneSalvageCap || cones.every(({ uid }) => this.picked.has(uid))
  }

  /** Drops what can no longer be salvaged. */
  syncPicked(): void {
    const able = new Set(this.unlocked().map(({ uid }) => uid))
    for (const uid of this.picked) if (!able.has(uid)) this.picked.delete(uid)
  }

  toggleEnhanced(): void {
    this.includeEnhanced = !this.includeEnhanced
    this.syncPicked()
    this.rewind()
  }

  sortBy(key: ConeSort): void {
    this.sortKey = key
    this.sortMenu = false
    this.rewind()
  }

  private rewind(): void {
    this.sel = 0
    this.sc = { top: 0 }
    this.ui.sfx('select')
  }

  toggleSortMenu(): void {
    this.sortMenu = !this.sortMenu
    this.ui.sfx('select')
  }

  flipSort(): void {
    this.sortDir = -this.sortDir
    this.ui.sfx('select')
  }

  togglePick(cone: ConeItem): void {
    const { ui, picked } = this
    this.focusUid = cone.uid
    if (cone.lock) ui.sfx('select')
    else if (picked.delete(cone.uid)) ui.sfx('cancel')
    else if (picked.size >= ASC.coneSalvageCap) refuse(ui, `Выбрано максимум предметов (${ASC.coneSalvageCap}).`)
    else {
      picked.add(cone.uid)
      ui.sfx('select')
    }
  }

  toggleAll(): void {
    const open = this.unlocked()
    if (!open.length) return refuse(this.ui, 'Нет разблокированных конусов для выбора.')
    const clear = this.holdsAll(open)
    this.picked.clear()
    this.ui.sfx(clear ? 'cancel' : 'select')
    if (clear) return
    for (const { uid } of open.slice(0, ASC.coneSalvageCap)) this.picked.add(uid)
    if (!this.game.coneOf(this.focusUid)) this.focusUid = open[0].uid
  }

  toggleLock({ uid }: ConeItem): void {
    if (this.game.toggleConeLock(uid)) this.picked.delete(uid)
    this.ui.sfx('select')
  }

  manageLocks(): void {
    this.ui.sfx('select')
    this.ui.openConeLockManage(this)
  }

  act(): void {
    this.syncPicked()
    const preview = this.game.coneSalvagePreview([...this.picked])
    if (preview.count) this.ui.openConeSalvageConfirm(this, preview)
    else refuse(this.ui, 'Выберите Световые конусы для разбора.')
  }
}
