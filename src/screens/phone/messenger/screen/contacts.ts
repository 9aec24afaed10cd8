// The list of those who have written.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { C } from '../../../../shell/constants.ts'
import { circlePortrait } from '../../../../shell/menu/common.ts'
import type { UI } from '../../../../shell/ui.ts'
import { dotted } from '../../../../shell/widgets/text.ts'
import type { ChatSummary } from '../../../../world/chats/chats.ts'
import { chatBox } from './layout.ts'
import { contactName, contactSign } from './names.ts'
import { type Box, type ChatBox, type ChatScreen, OTHERS_RING } from './record.ts'

const ROW = 50
const ROWS = 8
const WINDOW = { top: '#121848', bottom: '#060924' }
const SELECTED = { list: 'rgba(242,220,154,0.24)', chat: 'rgba(242,220,154,0.12)' }
const STRIPES = ['rgba(0,0,0,0.15)', 'rgba(255,255,255,0.03)']

function drawNobody(ui: UI, c: Context, { x, y, w, h }: Box): void {
  Gfx.menuIcon(c, 'chat', x + w / 2 - 20, y + h / 2 - 56, 40, C.dim)
  const rows = ui.wrap('Пока никто не написал. Сообщения приходят после важных событий и раз в день.', w - 32, 11)
  for (const [i, row] of rows.entries())
    ui.text(row, x + w / 2, y + h / 2 - 4 + 14 * i, { size: 11, align: 'center', col: C.sub })
}

function drawRow(ui: UI, c: Context, s: ChatScreen, { who, open }: ChatSummary, i: number, { x, y, w, h }: Box): void {
  const selected = i === s.sel
  rect(c, selected ? SELECTED[s.focus] : STRIPES[i % 2], x, y, w, h)
  if (selected) rect(c, C.brassHi, x, y, 2, h)
  circlePortrait(c, lookOf(who, s.game), x + 6, y + 5, 36, selected ? C.brassHi : OTHERS_RING, { soon: true })
  dotted(ui, contactName(s.game, who), x + 48, y + 9, w - 68, { size: 12, bold: true, col: selected ? C.gold : C.cream })
  dotted(ui, contactSign(s.game, who), x + 48, y + 27, w - 51, { size: 9, col: selected ? C.sub : C.dim })
  if (open) ui.newMark(x + w - 11, y + 14)
  ui.hit(x, y, w, h, () => {
    s.pickContact(i)
    s.enter()
  })
}

export function chatList(ui: UI, c: Context, s: ChatScreen, contacts: readonly ChatSummary[], box?: ChatBox): void {
  const { list } = box ?? chatBox(ui)
  const { x, y, w, h } = list
  ui.win(x, y, w, h, WINDOW)
  if (!contacts.length) return drawNobody(ui, c, list)
  s.top = Math.max(0, s.sel - ROWS + 1, Math.min(s.top, s.sel, contacts.length - ROWS))
  for (const [row, contact] of contacts.slice(s.top, s.top + ROWS).entries()) {
    drawRow(ui, c, s, contact, s.top + row, { x: x + 8, y: y + 8 + row * ROW, w: w - 16, h: ROW - 4 })
  }
  const more = (edge: number, hidden: number): void => {
    ui.diamond(x + w / 2, edge, 4, C.brassHi, '#1a1206')
    ui.hit(x + w / 2 - 30, edge - 8, 60, 16, () => s.pickContact(hidden))
  }
  if (s.top > 0) more(y + 3, s.top - 1)
  if (s.top + ROWS < contacts.length) more(y + h - 4, s.top + ROWS)
  ui.wheelZone(x, y, w, h, (step) => s.pickContact(s.sel + step))
}
