// The card of a blessing: its Path, its rarity, and what it does at its level.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { blessingOf, PATHS } from '../tables.ts'
import { pathCol, RAR_COL, RAR_DK, stars } from './palette.ts'

export interface BlessCardOptions {
  /** Focused: the card stands raised in a warm light. */
  on?: boolean
  /** What the enhanced blessing does. */
  enh?: boolean
  picked?: boolean
  note?: string
  noteHi?: boolean
}

const NAME_LINES = 3
const TEXT_LINES = 9

function warmth(c: Context, x: number, y: number, w: number, h: number): void {
  const [cx, cy] = [x + w / 2, y + h / 2]
  const glow = c.createRadialGradient(cx, cy, 0, cx, cy, w)
  glow.addColorStop(0, 'rgba(255, 240, 200, 0.18)')
  glow.addColorStop(1, 'rgba(255, 240, 200, 0)')
  c.fillStyle = glow
  c.fillRect(x - 20, y - 20, w + 40, h + 40)
}

export function blessCard(
  ui: UI,
  c: Context,
  id: string,
  x: number,
  y: number,
  w: number,
  h: number,
  options: BlessCardOptions = {},
): void {
  const blessing = blessingOf(id)
  if (!blessing) return
  const { path, rar, name, text } = blessing
  const { on, enh, picked, note } = options
  const [accent, top, right] = [RAR_COL[rar], on ? y - 6 : y, x + w]
  if (on) warmth(c, x, top, w, h)
  rect(c, '#000', x - 1, top - 1, w + 2, h + 2)
  const ground = c.createLinearGradient(0, top, 0, top + h)
  ground.addColorStop(0, dark(pathCol(path), 0.55))
  ground.addColorStop(0.35, RAR_DK[rar])
  ground.addColorStop(1, '#06030e')
  c.fillStyle = ground
  c.fillRect(x, top, w, h)
  ui.frameLine(x, top, w, h, on ? accent : dark(accent, 0.35))
  if (on) ui.frameLine(x + 1, top + 1, w - 2, h - 2, accent)

  rect(c, 'rgba(0, 0, 0, 0.42)', x + 6, top + 6, w - 12, 34)
  Gfx.pathIcon(c, path, x + 10, top + 9, 28, pathCol(path))
  ui.text(PATHS[path].name, x + 44, top + 9, { size: 10, col: '#e8e0f4' })
  ui.text(stars(rar), x + 44, top + 22, { size: 12, bold: true, col: accent })
  if (enh) {
    const badge = Math.max(50, Math.ceil(ui.measure('Усилено', 9, true)) + 8)
    rect(c, C.gold, right - 10 - badge, top + 10, badge, 14)
    ui.text('Усилено', right - 10 - badge / 2, top + 12, {
      size: 9,
      bold: true,
      align: 'center',
      col: '#2e1d06',
      shadow: false,
    })
  }
  if (picked) {
    ui.diamond(right - 17, top + 32, 7, '#52d67a', '#06200c')
    ui.text('✓', right - 17, top + 26, { size: 10, bold: true, align: 'center', col: '#06200c', shadow: false })
  }

  let at = top + 48
  for (const line of ui.wrap(name, w - 20, 13, true, true).slice(0, NAME_LINES)) {
    ui.text(line, x + 10, at, { size: 13, bold: true, serif: true, col: on ? C.gold : '#f4f0fc' })
    at += 16
  }
  rect(c, dark(accent, 0.4), x + 10, at + 2, w - 20, 1)
  at += 8
  for (const line of ui.wrap(text[enh ? 1 : 0], w - 20, 11).slice(0, TEXT_LINES)) {
    ui.text(line, x + 10, at, { size: 11 })
    at += 14
  }
  if (!note) return
  const { noteHi } = options
  ui.text(note, x + w / 2, top + h - 20, {
    size: 10,
    bold: noteHi,
    align: 'center',
    col: noteHi ? C.gold : C.sub,
    within: w - 12,
  })
}
