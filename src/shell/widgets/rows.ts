// A short menu inside a window: each row does something.
import type { Key } from '../keys.ts'
import type { UI } from '../ui.ts'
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

/** Draws the rows; a click selects and runs. */
export function menuRows(
  ui: UI,
  x: number,
  y: number,
  w: number,
  items: readonly MenuRow[],
  screen: { sel?: number },
  options: ListOptions = {},
): void {
  ui.list(x, y, w, items, screen.sel ?? 0, {
    ...options,
    onClick: (row) => {
      screen.sel = row
      runRow(ui, items[row])
    },
  })
}

/** The keys of such a menu: up, down, ok, and back, which closes the screen. */
export function menuKey(ui: UI, key: Key | undefined, items: readonly MenuRow[], screen: { sel?: number }): void {
  if (ui.listNav(screen, key, items.length)) return
  if (key === 'ok') runRow(ui, items[screen.sel ?? 0])
  else if (key === 'back') ui.pop()
}
