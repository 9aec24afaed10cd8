// A short menu inside a window: each row does something.
import { extend } from '../../core/extend.ts'
import type { Key } from '../keys.ts'
import { UI } from '../ui.ts'
import type { ListItem, ListOptions } from './lists.ts'

export interface MenuRow extends ListItem {
  /** Not called while the row is disabled. */
  run(): void
  /** What the player is told who picks the disabled row. */
  why?: string
}

function runRow(ui: UI, row: MenuRow | undefined): void {
  if (row && !row.disabled) return row.run()
  ui.sfx('deny')
  if (row?.why) ui.toast(row.why)
}

const rows = extend(UI, {
  /** Draws the rows; a click selects and runs. */
  menuRows(
    x: number,
    y: number,
    w: number,
    items: readonly MenuRow[],
    screen: { sel?: number },
    options: ListOptions = {},
  ): void {
    this.list(x, y, w, items, screen.sel ?? 0, {
      ...options,
      onClick: (row) => {
        screen.sel = row
        runRow(this, items[row])
      },
    })
  },

  /** The keys of such a menu: up, down, ok, and back, which closes the screen. */
  menuKey(key: Key | undefined, items: readonly MenuRow[], screen: { sel?: number }): void {
    if (this.listNav(screen, key, items.length)) return
    if (key === 'ok') runRow(this, items[screen.sel ?? 0])
    else if (key === 'back') this.pop()
  },
})

type Rows = typeof rows
declare module '../ui.ts' {
  interface UI extends Rows {}
}
