// The bookshelf: which world, series and volume are selected, and what the keys do.
import type { Context } from '../../../art/canvas.ts'
import { clamp } from '../../../core/math.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import { openDoc } from '../../../shell/menu/document.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { BOOK_SERIES, BOOK_WORLDS } from '../content/books.ts'
import type { BookSeries, BookVolume, BookWorld } from '../content/records.ts'
import type { CountRecord } from '../model/books.ts'
import { DB } from '../model/databank.ts'
import { drawShelf, GRID_ROWS, gridColumns } from './view.ts'

const BOOK_FILTERS: readonly { id: string; label: string; keeps(count: CountRecord): boolean }[] = [
  { id: 'all', label: 'Все', keeps: () => true },
  { id: 'got', label: 'Собранные', keeps: ({ got }) => got > 0 },
  { id: 'missing', label: 'Несобранные', keeps: ({ got, total }) => got < total },
  { id: 'new', label: 'Новые', keeps: ({ hasNew }) => hasNew },
]

export type ShelfItem = BookSeries & CountRecord

export class ShelfScreen implements Screen {
  readonly name = 'bookshelf'
  readonly full = true
  readonly ui: UI
  readonly onClose: (() => void) | undefined

  worldIdx = 0
  filterIdx = 0
  /** The selected series among those that the filter keeps, and its selected volume. */
  sel = 0
  volIdx = 0
  /** The first visible row of the grid. */
  rowTop = 0

  readonly draw: (c: Context) => void
  readonly seriesList: () => ShelfItem[]
  /** In the order of the worlds. */
  readonly counts: () => CountRecord[]

  constructor(ui: UI, close?: () => void, world?: string | number, series?: string) {
    this.ui = ui
    this.onClose = close
    this.draw = keptPage(ui, (c) => this.paint(c))
    this.seriesList = kept(
      ui,
      () => this.filtered(),
      () => `${this.worldIdx} ${this.filterIdx}`,
    )
    this.counts = kept(ui, () => BOOK_WORLDS.map(({ id }) => DB.worldBookCounts(ui.game, id)))
    this.worldIdx = Math.max(
      0,
      BOOK_WORLDS.findIndex(({ id }) => id === world),
    )
    this.selectSeries(this.seriesList().findIndex(({ id }) => id === series))
  }

  private filtered(): ShelfItem[] {
    return BOOK_SERIES.filter(({ world }) => world === this.world().id)
      .map((series) => ({ ...series, ...DB.seriesProgress(this.ui.game, series) }))
      .filter(this.filter().keeps)
  }

  world(): BookWorld {
    return BOOK_WORLDS[this.worldIdx] ?? BOOK_WORLDS[0]
  }

  filter(): (typeof BOOK_FILTERS)[number] {
    return BOOK_FILTERS[this.filterIdx]
  }

  has({ id }: BookVolume): boolean {
    return DB.isDocCollected(this.ui.game, id)
  }

  /** Selects the series and its first found volume, and brings its row into view. */
  selectSeries(index: number): void {
    const list = this.seriesList()
    this.sel = clamp(index, 0, Math.max(0, list.length - 1))
    this.volIdx = Math.max(0, list[this.sel]?.vols.findIndex((volume) => this.has(volume)) ?? 0)
    const row = Math.floor(this.sel / gridColumns(this.ui))
    this.rowTop = clamp(this.rowTop, row - GRID_ROWS + 1, row)
  }

  showWorld(index: number): void {
    this.worldIdx = (index + BOOK_WORLDS.length) % BOOK_WORLDS.length
    this.selectSeries(0)
    this.ui.sfx('select')
  }

  nextFilter(): void {
    this.filterIdx = (this.filterIdx + 1) % BOOK_FILTERS.length
    this.selectSeries(0)
    this.ui.sfx('select')
  }

  /** Opens the selected volume; when that is not found yet, the first that is. */
  readCurrent(): void {
    const { ui } = this
    const series = this.seriesList()[this.sel]
    if (!series) return
    const wanted = series.vols[this.volIdx] ?? series.vols[0]
    const vols = series.vols.filter((volume) => this.has(volume))
    if (vols.length) {
      openDoc(ui, (vols.includes(wanted) ? wanted : vols[0]).id, undefined, { vols })
      return
    }
    ui.sfx('deny')
    ui.toast(`Эта книга ещё не найдена: ${wanted.where ?? 'исследуйте мир'}`)
  }

  private paint(c: Context): void {
    // A series that was read leaves the list of new ones.
    if (this.sel && this.sel >= this.seriesList().length) this.selectSeries(this.sel)
    drawShelf(this, c, this.ui.top() === this)
  }

  key(key: Key | undefined, code: string): void {
    const { ui, sel } = this
    const { length } = this.seriesList()
    const columns = gridColumns(ui)
    const moves: Partial<Record<Key, number>> = {
      right: (sel + 1) % length,
      left: (sel + length - 1) % length,
      down: sel + columns,
      up: sel - columns,
    }
    const next = key && length ? moves[key] : undefined
    if (next !== undefined) {
      this.selectSeries(next)
      ui.sfx('move')
    } else if (code === 'KeyQ' || code === 'KeyE') this.showWorld(this.worldIdx + (code === 'KeyE' ? 1 : -1))
    else if (code === 'KeyF') this.nextFilter()
    else if (key === 'ok') this.readCurrent()
    else if (key === 'back') ui.pop()
  }
}

export function openBookshelf(ui: UI, close?: () => void, world?: string | number, series?: string): void {
  DB.sync(ui.game)
  ui.push(new ShelfScreen(ui, close, world, series))
}
