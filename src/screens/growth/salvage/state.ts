// What the player has chosen in the grid of cones to salvage, and how the grid is filtered and sorted.
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { ASC, type ConeSort } from '../../../world/growth/asc-table.ts'
import { coneOf, toggleConeLock } from '../../../world/growth/cone-levels.ts'
import {
  type ConeSalvagePreview,
  coneSalvageableTotal,
  coneSalvageList,
  coneSalvagePreview,
} from '../../../world/growth/cone-salvage.ts'
import { openConeLockManage, openConeSalvageConfirm, openConeSalvageRules } from './boxes.ts'
import { SalvagePicks } from './picks.ts'

interface SalvageView {
  cones: ConeItem[]
  focus: ConeItem | undefined
  preview: ConeSalvagePreview
  /** How many of the listed cones may be chosen. */
  open: number
  /**
   * Also true when the picks have reached the cap while open cones remain unchosen; false when no
   * cone is open.
   */
  allPicked: boolean
  /** Only the filter keeps the grid empty. */
  hidden: boolean
}

export class ConeSalvageState extends SalvagePicks<ConeItem, ConeSort> {
  readonly list: () => ConeItem[]
  /** All that a frame shows, with the picks checked and the cursor inside the list. */
  readonly view: () => SalvageView

  protected readonly tools = {
    KeyI: () => openConeSalvageRules(this.ui),
    KeyM: () => this.manageLocks(),
    KeyA: () => this.toggleAll(),
  }
  protected readonly marks = { KeyL: (cone: ConeItem) => this.toggleLock(cone) }

  constructor(ui: UI, game: Game) {
    const sorts = ASC.coneSorts.map(({ key }) => key)
    super(ui, game, sorts, ASC.coneSalvageCap)
    this.list = kept(ui, () => coneSalvageList(game, this))
    // The picks are synced first, because both the preview and `allPicked` read that set.
    this.view = kept(ui, () => {
      this.syncPicked()
      const cones = this.list()
      const open = this.unlocked()
      this.clampCursor(cones.length)
      return {
        cones,
        focus: this.focused(),
        preview: coneSalvagePreview(game, [...this.picked]),
        open: open.length,
        allPicked: open.length > 0 && this.holdsAll(open),
        hidden: !cones.length && !this.includeEnhanced && coneSalvageableTotal(game, true) > 0,
      }
    })
  }

  private unlocked(): ConeItem[] {
    return this.list().filter(({ lock }) => !lock)
  }

  /**
   * Reaching the cap counts as holding all. With a cap of 100 and 120 open cones, 100 picks give
   * true, so the next toggle clears them. An empty list gives true as well, so callers check the
   * length themselves.
   */
  private holdsAll(cones: readonly ConeItem[]): boolean {
    return this.picked.size >= ASC.coneSalvageCap || cones.every(({ uid }) => this.picked.has(uid))
  }

  /**
   * Looks the cone up in the game by its uid, not in the filtered list.
   */
  focused(): ConeItem | undefined {
    return coneOf(this.game, this.focusUid)
  }

  /**
   * Drops picks that were locked, filtered out or removed since they were made. Deleting from a
   * Set while looping over it is well defined.
   */
  syncPicked(): void {
    const able = new Set(this.unlocked().map(({ uid }) => uid))
    for (const uid of this.picked) if (!able.has(uid)) this.picked.delete(uid)
  }

  /**
   * `holdsAll` must be asked before the picks are cleared, since it reads them. Otherwise the
   * picks are made anew from the top of the list up to the cap, so earlier choices further down
   * may be lost.
   */
  toggleAll(): void {
    const open = this.unlocked()
    if (!open.length) return refuse(this.ui, 'Нет разблокированных конусов для выбора.')
    const clear = this.holdsAll(open)
    this.picked.clear()
    this.ui.sfx(clear ? 'cancel' : 'select')
    if (clear) return
    for (const { uid } of open.slice(0, ASC.coneSalvageCap)) this.picked.add(uid)
    if (!this.focused()) this.focusUid = open[0].uid
  }

  toggleLock({ uid }: ConeItem): void {
    if (toggleConeLock(this.game, uid)) this.picked.delete(uid)
    this.ui.sfx('select')
  }

  manageLocks(): void {
    this.ui.sfx('select')
    openConeLockManage(this.ui, this)
  }

  /**
   * Syncs and previews afresh instead of using the view, so the question is asked about the picks
   * as they stand at this moment.
   */
  act(): void {
    this.syncPicked()
    const preview = coneSalvagePreview(this.game, [...this.picked])
    if (preview.count) openConeSalvageConfirm(this.ui, this, preview)
    else refuse(this.ui, 'Выберите Световые конусы для разбора.')
  }
}
