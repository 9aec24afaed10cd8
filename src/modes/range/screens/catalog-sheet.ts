// The sheet of foes in the catalog. Its picture is painted once, a few faces a frame.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { lasting } from '../../../core/cache.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'
import type { RangeCatalog } from './catalog.ts'
import { RANGE } from './palette.ts'
import { FACE_MS } from './parts.ts'
import { CELL, type RangeSheet } from './sheet.ts'

const VIEW = { x: 20, y: 26, w: 600, h: 210 } as const
/** The picture is twice as large as the sheet. */
const K = 2
const ICON = 56

interface SheetPicture {
  canvas: HTMLCanvasElement
  /** Cells whose faces are still to come. */
  todo: RangeSheet['cells']
}
/** One for each tab. */
const pictures = lasting(() => new Map<string, SheetPicture>())

/** The picture of a tab's sheet, as far as it is painted. What lies at `top` comes first. */
function rangeSheetCanvas(tab: number, { cells, h }: RangeSheet, top = 0): HTMLCanvasElement {
  const key = `${tab}|${cells.length}`
  const made = pictures().get(key)
  const picture = made ?? { canvas: mkCanvas(K * VIEW.w, Math.max(2, K * h)), todo: [...cells] }
  if (!made) pictures().set(key, picture)
  const { canvas, todo } = picture
  while (todo.length) {
    const seen = todo.findIndex(({ y }) => y + CELL > top && y < top + VIEW.h)
    const { id, x, y } = todo[Math.max(0, seen)]
    const paint = (): boolean => {
      Gfx.foeIcon(context2d(canvas), ENEMIES[id], K * (x + 1), K * (y + 1), ICON)
      return true
    }
    if (!paintSoon(paint, FACE_MS)) break
    todo.splice(Math.max(0, seen), 1)
  }
  return canvas
}

export function rangeSheetDraw(ui: UI, c: Context, screen: RangeCatalog): void {
  const { sheet, sel, tab } = screen
  const { cells, labels, h } = sheet
  const { y: at } = cells[sel]
  const { x, y, w, h: room } = VIEW
  const top = clamp(clamp(screen.top, at + CELL - room, at), 0, Math.max(0, h - room))
  screen.top = top
  c.save()
  c.beginPath()
  c.rect(x, y, w, room)
  c.clip()
  const picture = rangeSheetCanvas(tab, sheet, top)
  c.drawImage(picture, x, y - top, w, picture.height / K)
  for (const label of labels) ui.text(label.text, x + 2, y - top + label.y, { size: 9, bold: true, col: RANGE.dim })
  const { enemies } = screen.game.state.bank
  cells.forEach((cell, i) => {
    const [left, cellTop] = [x + cell.x, y - top + cell.y]
    if (cellTop + CELL <= y || cellTop >= y + room) return
    if (!Object.hasOwn(enemies, cell.id)) {
      rect(c, '#1a0f30', left + CELL - 8, cellTop + 1, 7, 7)
      rect(c, RANGE.changed, left + CELL - 7, cellTop + 2, 5, 5)
    }
    if (i === sel) {
      ui.frameLine(left, cellTop, CELL, CELL, RANGE.accent)
      ui.frameLine(left + 1, cellTop + 1, CELL - 2, CELL - 2, RANGE.accent)
    }
    const from = Math.max(y, cellTop)
    ui.hit(left, from, CELL, Math.min(y + room, cellTop + CELL) - from, () => {
      if (i === screen.sel) return screen.take()
      screen.sel = i
      ui.sfx('select')
    })
  })
  c.restore()
  const arrow = { size: 12, align: 'center', col: RANGE.accent } as const
  if (top > 0) ui.text('▲', x + w + 9, y + 2, arrow)
  if (top < h - room) ui.text('▼', x + w + 9, y + room - 16, arrow)
  ui.wheelZone(x, y, w, room, (step) => {
    screen.top += CELL * step
  })
}
