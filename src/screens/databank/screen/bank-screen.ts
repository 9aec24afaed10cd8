// The databank's screen: where the player is in it, and what the keys do. The hub, the sections and the chronicles draw it.
import type { Context } from '../../../art/canvas.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem, ScrollState } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import { type PassedScene, recapLog } from '../../../world/scenes/recaps.ts'
import { atlasAlert, atlasBeatNode, atlasOpen } from '../../navigation/atlas/model.ts'
import { type EntryRef, isArticles, linksOf } from '../model/articles.ts'
import { DB } from '../model/databank.ts'
import { filtersOf, type NodeCounts, type SecItem, type SectionId, sectionItems } from '../model/sections.ts'
import { articleLines, drawArticles } from './articles.ts'
import { CARDS } from './cards.ts'
import { BANK_TABS, chronicleKey, drawChronicle } from './chronicle.ts'
import { cardLines, drawCollection } from './collections.ts'
import { drawHub, hubKey } from './hub.ts'
import type { BodyLine } from './panels.ts'

/** A place in a section to come back to. */
type Place = Pick<BankScreen, 'sec' | 'sel' | 'sc' | 'subTab' | 'filterIdx'>

export class BankScreen implements Screen {
  readonly name = 'databank'
  readonly full = true
  readonly ui: UI
  readonly game: Game | undefined
  readonly onClose: (() => void) | undefined

  mode: 'hub' | 'sec' | 'tabs' = 'hub'
  sec: SectionId = 'chars'
  hubSel = 4
  /** The selected row of the list, and where the list and the text beside it are scrolled to. */
  sel = 0
  sc: ScrollState = {}
  bodySc = { top: 0 }
  /** The page of a card. */
  subTab = 0
  filterIdx = 0
  coneRank = 1
  relicSlot = 0
  /** The places that links have led away from. */
  readonly backStack: Place[] = []
  private tabIdx = 0

  readonly draw: (c: Context) => void
  readonly counts: () => NodeCounts
  readonly atlasAlert: () => boolean
  readonly secItems: () => SecItem[]
  /** The text of the selected row's card. */
  readonly body: () => BodyLine[]
  /** The rows of the chronicle on show, and the line that counts them. */
  readonly rows: () => ListItem[]
  readonly stats: () => string
  readonly recapLog: () => PassedScene[]

  constructor(ui: UI, close?: () => void) {
    const { game } = ui
    this.ui = ui
    this.game = game
    this.onClose = close
    this.draw = keptPage(ui, (c) => this.paint(c))
    this.counts = kept(ui, () => DB.nodeCounts(game))
    this.atlasAlert = kept(ui, () => !!(game && atlasAlert(game)))
    this.secItems = kept(
      ui,
      () => this.filtered(),
      () => `${this.sec}${this.filterIdx}`,
    )
    this.body = kept(
      ui,
      () => (isArticles(this.sec) ? articleLines(this) : cardLines(this)),
      () => `${this.item?.id}${ui.vw}`,
    )
    this.rows = kept(
      ui,
      () => (game ? BANK_TABS[this.tab].rows(game, ui) : []),
      () => this.tab,
    )
    this.stats = kept(
      ui,
      () => (game ? BANK_TABS[this.tab].stats(game) : ''),
      () => this.tab,
    )
    this.recapLog = kept(ui, () => (game && recapLog(game)) ?? [])
  }

  private filtered(): SecItem[] {
    const items = sectionItems(this.game, this.sec)
    const filter = filtersOf(this.sec)[this.filterIdx]?.id ?? 'all'
    return filter === 'all' ? items : items.filter(({ group }) => group === filter)
  }

  get item(): SecItem | undefined {
    return this.secItems()[this.sel]
  }

  get tab(): number {
    return this.tabIdx
  }

  set tab(index: number) {
    const { length } = BANK_TABS
    this.tabIdx = ((index % length) + length) % length
    this.mode = 'tabs'
  }

  setTab(index: number): void {
    this.tab = index
    this.toFirstRow()
  }

  private toFirstRow(): void {
    this.sel = 0
    this.sc = {}
    this.bodySc.top = 0
  }

  openSection(id: SectionId, entry?: string, remember = false): void {
    const { sec, sel, sc, subTab, filterIdx } = this
    if (remember && this.mode === 'sec') this.backStack.push({ sec, sel, sc, subTab, filterIdx })
    this.mode = 'sec'
    this.sec = id
    this.filterIdx = 0
    this.subTab = 0
    this.toFirstRow()
    this.select(
      Math.max(
        0,
        this.secItems().findIndex((item) => item.id === entry),
      ),
    )
  }

  select(row: number): void {
    this.sel = row
    this.bodySc.top = 0
    this.markCurrentSeen()
  }

  /** Only what is had can be seen, so that it is still new when it comes. */
  markCurrentSeen(): void {
    const { seen } = DB.sync(this.game)
    const { item } = this
    if (item?.got) seen[item.mark] = true
  }

  stepBack(): void {
    const place = this.backStack.pop()
    this.ui.sfx('cancel')
    this.bodySc.top = 0
    if (place) Object.assign(this, place)
    else this.mode = 'hub'
  }

  nextFilter(): void {
    const { length } = filtersOf(this.sec)
    if (!length) return
    this.filterIdx = (this.filterIdx + 1) % length
    this.toFirstRow()
    this.ui.sfx('select')
  }

  showPage(page: number): void {
    this.subTab = page
    this.bodySc.top = 0
  }

  /** Where the selected article leads; a closed one leads nowhere. */
  links(): EntryRef[] {
    const { item } = this
    const found = item?.got && DB.findEntry(item.id)
    return found ? linksOf(found.entry) : []
  }

  follow({ sec, entry }: EntryRef): void {
    this.ui.sfx('select')
    this.openSection(sec, entry.id, true)
  }

  /** Turns to a chronicle at the player's wish. */
  openTab(index: number): void {
    this.ui.sfx('select')
    this.setTab(index)
  }

  atlasOpen(): boolean {
    return !!(this.game && atlasOpen(this.game))
  }

  /** A closed atlas says so itself. */
  openAtlasHere(beat?: string): void {
    this.ui.openAtlas((beat && atlasBeatNode(beat)) || undefined, beat)
  }

  private paint(c: Context): void {
    if (this.mode === 'hub') drawHub(this, c)
    else if (this.mode === 'tabs') drawChronicle(this, c)
    else if (isArticles(this.sec)) drawArticles(this, c)
    else drawCollection(this, c)
  }

  key(key: Key | undefined, code: string): void {
    if (this.mode === 'hub') hubKey(this, key, code)
    else if (this.mode === 'tabs') chronicleKey(this, key, code)
    else this.sectionKey(key, code)
  }

  private sectionKey(key: Key | undefined, code: string): void {
    const { sec, item } = this
    if (this.ui.listNav(this, key, this.secItems().length)) this.select(this.sel)
    else if (key === 'back') this.stepBack()
    else if (code === 'KeyF') this.nextFilter()
    else if (isArticles(sec)) {
      const link = this.links().find((_, i) => code === `Digit${i + 1}`)
      if (link) this.follow(link)
    } else if (item) CARDS[sec].key(this, item, key, code)
  }
}
