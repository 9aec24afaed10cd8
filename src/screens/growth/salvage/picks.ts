// What the grids of cones and of relics to salvage have in common: the picks, the cursor, the sort, and the keys that move them.
import { isRepeat, type Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import { gridStep } from '../../../shell/widgets/grid.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'

export interface SalvageHost {
  /** The back key, Q and E are the host's. */
  inSynth?: boolean
  /** The key's event, which tells a held key from a pressed one. */
  event?: Event
}

/** The side pane (`px`, `pw`), the grid (`gx`, `gw`) and the visible right edge. */
interface SalvageBox {
  wide: boolean
  px: number
  pw: number
  gx: number
  gw: number
  cols: number
  rx: number
}

/** The layout of every salvage grid. */
export function salvageBox(ui: UI): SalvageBox {
  const wide = ui.wide()
  const [px, pw, rx] = [ui.left + 12, wide ? 236 : 192, ui.right]
  const gx = px + pw + 8
  return { wide, px, pw, gx, gw: rx - 12 - gx, cols: wide ? 10 : 7, rx }
}

/** Elsewhere these keys walk, so they repeat when held; here they are switches. */
const SWITCH_KEYS = new Set(['KeyA', 'KeyS', 'KeyD'])

export abstract class SalvagePicks<Piece extends { uid: number; lock?: boolean }, Sort extends string> {
  readonly full = true
  readonly picked = new Set<number>()
  /** The piece of the side pane. */
  focusUid: number | undefined
  sel = 0
  sc: ScrollState = { top: 0 }
  includeEnhanced = false
  sortKey: Sort
  sortDir = 1
  sortMenu = false

  readonly ui: UI
  readonly game: Game
  private readonly sorts: readonly Sort[]
  private readonly cap: number

  abstract readonly list: () => Piece[]
  /** The grid's own letters. */
  protected abstract readonly tools: Readonly<Record<string, () => void>>
  /** The letters that mark the piece of the side pane. */
  protected abstract readonly marks: Readonly<Record<string, (piece: Piece) => void>>

  /** Begins with the first of the sorts. */
  constructor(ui: UI, game: Game, sorts: readonly Sort[], cap: number) {
    this.ui = ui
    this.game = game
    this.sorts = sorts
    this.sortKey = sorts[0]
    this.cap = cap
  }

  abstract focused(): Piece | undefined
  /** Drops what can no longer be salvaged. */
  abstract syncPicked(): void
  /** Asks whether to salvage the picks. */
  abstract act(): void

  toggleEnhanced(): void {
    this.includeEnhanced = !this.includeEnhanced
    this.syncPicked()
    this.rewind()
  }

  sortBy(key: Sort): void {
    this.sortKey = key
    this.sortMenu = false
    this.rewind()
  }

  toggleSortMenu(): void {
    this.sortMenu = !this.sortMenu
    this.ui.sfx('select')
  }

  flipSort(): void {
    this.sortDir = -this.sortDir
    this.ui.sfx('select')
  }

  togglePick({ uid, lock }: Piece): void {
    const { ui, picked, cap } = this
    this.focusUid = uid
    if (lock) ui.sfx('select')
    else if (picked.delete(uid)) ui.sfx('cancel')
    else if (picked.size >= cap) refuse(ui, `Выбрано максимум предметов (${cap}).`)
    else {
      picked.add(uid)
      ui.sfx('select')
    }
  }

  /** False when the key is left to the host. */
  takeKey(key: Key | undefined, code: string, { inSynth, event }: SalvageHost): boolean {
    if (isRepeat(event) && SWITCH_KEYS.has(code)) return true
    if (this.sortMenu) this.sortMenuKey(key, code)
    else if (key === 'back' && inSynth) return false
    else if (key === 'back') this.ui.pop()
    else if (code === 'KeyT' || code === 'KeyU' || (code === 'KeyE' && !inSynth)) this.toggleEnhanced()
    else if (code === 'KeyS') this.toggleSortMenu()
    else if (code === 'KeyD') this.flipSort()
    else if (code === 'KeyX') this.act()
    else if (Object.hasOwn(this.tools, code)) this.tools[code]()
    else return this.gridKey(key, code)
    return true
  }

  protected rewind(): void {
    this.sel = 0
    this.sc = { top: 0 }
    this.ui.sfx('select')
  }

  protected clampCursor(count: number): void {
    this.sel = Math.max(0, Math.min(this.sel, count - 1))
  }

  private sortMenuKey(key: Key | undefined, code: string): void {
    const row = { sel: this.sorts.indexOf(this.sortKey) }
    if (key === 'ok' || key === 'back' || code === 'KeyS') this.toggleSortMenu()
    else if (this.ui.listNav(row, key, this.sorts.length)) this.sortKey = this.sorts[row.sel]
  }

  private gridKey(key: Key | undefined, code: string): boolean {
    const pieces = this.list()
    if (!pieces.length) return true
    this.clampCursor(pieces.length)
    const to = gridStep(key, this.sel, salvageBox(this.ui).cols, pieces.length)
    if (Object.hasOwn(this.marks, code)) this.marks[code](this.focused() ?? pieces[this.sel])
    else if (key === 'ok') this.togglePick(pieces[this.sel])
    else if (to === undefined) return false
    else {
      this.sel = to
      this.focusUid = pieces[to].uid
      this.ui.sfx('select')
    }
    return true
  }
}
