// The open synthesis bench: what is chosen on it, and all that the player can do there.
import { ITEMS } from '../../../core/content/items.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { MovedUp } from '../../../shell/widgets/moved-up.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import type { RelicFilter } from '../../../world/relics/filter.ts'
import { resinFromRemains, resinLeft } from '../../../world/synthesis/crafting.ts'
import { recipeWhere } from '../../../world/synthesis/recipes.ts'
import { makeConeSalvageState } from '../../growth/salvage/screen.ts'
import { makeRelicSalvageState } from '../salvage/screen.ts'
import { TABS, type TabId, tabIndex } from './layout.ts'
import { NO_SOURCE, openSynthPicker } from './picker.ts'
import { canGive, type SynthRow, synthCan, synthMax, synthRows, synthSources } from './rows.ts'

export interface SynthOptions {
  /** The player has come to spend resin. */
  resin?: boolean
  /** What the relic salvage tab shows at first. */
  relicFilter?: Partial<RelicFilter>
}

export class SynthBench {
  readonly full = true
  readonly asks = true
  tab: number
  sel = 0
  qty = 1
  /** The material chosen to be given in an exchange. It may not fit the selected row. */
  src: string | undefined
  /** Only what can be made now. */
  filter = false
  sc: ScrollState = { top: 0 }
  /** The filter drops what can't be made any more. */
  readonly movedUp: MovedUp
  rsel = 0
  rslot = 0
  rfocus: 'grid' | 'slot' = 'grid'

  readonly ui: UI
  readonly game: Game
  readonly useResin: boolean
  readonly relicSalvage
  readonly coneSalvage
  readonly rows: () => SynthRow[]

  constructor(ui: UI, game: Game, tab: number | string | undefined, { resin = false, relicFilter }: SynthOptions) {
    this.ui = ui
    this.game = game
    this.tab = tabIndex(tab)
    this.useResin = resin
    this.movedUp = new MovedUp(ui)
    this.relicSalvage = makeRelicSalvageState(ui, relicFilter)
    this.coneSalvage = makeConeSalvageState(ui)
    this.rows = kept(
      ui,
      () => synthRows(game, this.tabId).filter((row) => !this.filter || synthCan(game, this.tabId, row)),
      () => `${this.tab} ${this.filter}`,
    )
  }

  get tabId(): TabId {
    return TABS[this.tab].id
  }

  current(): SynthRow | undefined {
    return this.rows()[this.sel]
  }

  srcFor({ from, to }: SynthRow): string | undefined {
    return from ?? (this.src && canGive(this.game, this.src, to) ? this.src : undefined)
  }

  /** An exchange is selected and nothing is chosen that could be given for it. */
  lacksSource(): boolean {
    const row = this.current()
    return this.tabId === 'swap' && !!row && !this.srcFor(row)
  }

  maxNow(): number {
    const row = this.current()
    return row ? synthMax(this.game, this.tabId, row, this.srcFor(row)) : 0
  }

  /** The list and the stock may have shrunk. */
  settle(): void {
    this.sel = clamp(this.sel, 0, Math.max(0, this.rows().length - 1))
    this.qty = clamp(this.qty, 1, Math.max(1, this.maxNow()))
  }

  setTab(tab: number | string): void {
    this.tab = tabIndex(tab)
    this.src = undefined
    this.rfocus = 'grid'
    this.relicSalvage.sortMenu = false
    this.coneSalvage.sortMenu = false
    this.toTop()
  }

  toggleFilter(): void {
    this.filter = !this.filter
    this.toTop()
  }

  private toTop(): void {
    this.sel = 0
    this.qty = 1
    this.sc = { top: 0 }
    this.movedUp.clear()
    this.ui.sfx('select')
  }

  setQty(amount: number): void {
    const qty = clamp(Math.round(amount), 1, Math.max(1, this.maxNow()))
    if (qty === this.qty) return
    this.qty = qty
    this.ui.sfx('select')
  }

  pick(index: number): void {
    this.movedUp.clear()
    if (index === this.sel) return
    this.sel = index
    this.qty = 1
    this.ui.sfx('select')
  }

  setSource(id: string): void {
    this.src = id
    this.qty = 1
    this.ui.sfx('confirm')
  }

  openPicker(): void {
    const row = this.current()
    if (row && this.tabId === 'swap') openSynthPicker(this.ui, this, row)
  }

  autoAdd(): void {
    const row = this.current()
    if (!row || this.tabId !== 'swap') return
    const [most] = synthSources(this.game, row.to)
    if (most) this.setSource(most)
    else refuse(this.ui, NO_SOURCE)
  }

  /** Makes the chosen amount of the selected row. */
  act(): void {
    const { ui, qty } = this
    const row = this.current()
    if (!row) return
    if (this.movedUp.chooses(row.to)) ui.sfx('select')
    else if (this.lacksSource()) this.openPicker()
    else if (!row.known) refuse(ui, `${inLang('Рецепт не изучен.')} ${recipeWhere(row.to)}`)
    else if (this.maxNow() < qty || !this.make(row)) refuse(ui, 'Не хватает материалов.')
    else {
      this.qty = 1
      this.received(`${ITEMS[row.to].name} ×${qty}`)
    }
  }

  private make(row: SynthRow): boolean {
    const { game, qty } = this
    const src = this.srcFor(row)
    if (!src) return game.cook(row.to, qty)
    return row.from ? game.synth(src, qty) : game.exchange(src, row.to, qty)
  }

  buyResin(): void {
    const { ui, game } = this
    if (resinFromRemains(game)) this.received(ITEMS.resin.name)
    else if (!resinLeft(game)) refuse(ui, 'В этом часу смола уже получена дважды.')
    else refuse(ui, `Нужно ${RELIC_CRAFT.resinCost} Обломков Реликвии.`)
  }

  private received(what: string): void {
    this.ui.sfx('chest')
    this.ui.toast(`${inLang('Получено')}: ${what}.`)
  }
}
