// The conversation: who it is with, what was said, and the replies on offer.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import { thumbRow } from '../../../../shell/touch/rows.ts'
import type { UI } from '../../../../shell/ui.ts'
import { dotted } from '../../../../shell/widgets/text.ts'
import type { ChatView } from '../../../../world/chats/chats.ts'
import { chatItem } from './bubbles.ts'
import { chatBox, chatFit } from './layout.ts'
import { contactName, contactSign } from './names.ts'
import { type Box, type ChatBox, type ChatItem, type ChatScreen, SCROLL } from './record.ts'

const WINDOW = { top: '#141a4c', bottom: '#070a26' }
const REPLY = 28
/** An item this far outside the area may still reach into it. */
const SLACK = 4

/**
 * Stacks the items by gap and height. The sum starts at 6, which becomes free room under the
 * newest item once the list overflows. With h 300 and a total of 500, most is 200: at scroll 0 the
 * first item starts 200 above the area and the last one ends 6 above its lower edge. A list that
 * fits starts 4 below the top instead.
 */
function drawMessages(ui: UI, c: Context, s: ChatScreen, { x, y, w, h }: Box, box: ChatBox): void {
  const items = s.items()
  const total = items.reduce((sum, item) => sum + item.gap + item.h, 6)
  const most = Math.max(0, total - h)
  // Keys, wheel and arrows change the scroll without checking its range, so it is brought back
  // between 0 and most here, before anything is placed by it.
  s.scroll = clamp(s.scroll, 0, most)
  const drawItem = (item: ChatItem, top: number): void => {
    const paint = (): void => clipped(c, { x, y, w, h }, () => chatItem(ui, c, item, top, box))
    // Typing dots and stickers go through moving, since a sticker's sign hops with ui.t. The clip
    // is set inside paint, so an item takes it along wherever moving runs it.
    if (item.kind === 'typing' || (item.kind === 'message' && item.line.sticker)) moving(paint)
    else paint()
  }
  let top = most ? y - most + s.scroll : y + 4
  for (const item of items) {
    top += item.gap
    if (top + item.h > y - SLACK && top < y + h + SLACK) drawItem(item, top)
    top += item.h
  }

  // While the list has the focus a click only enters the conversation; after that each click
  // brings the next line.
  ui.hit(x, y, w, h, () => (s.focus === 'list' ? s.enter() : s.reveal()))
  ui.wheelZone(x, y, w, h, (step) => (s.scroll -= step * SCROLL.step))
  const arrow = (middle: number, scroll: number): void => {
    ui.diamond(x + w - 5, middle, 4, C.brassHi, '#1a1206')
    ui.hit(x + w - 24, middle - 14, 28, 28, () => (s.scroll = scroll))
  }
  // The upper arrow goes one page back and may overshoot until the next clamp; the lower one
  // returns straight to the newest message.
  if (s.scroll < most) arrow(y + 6, s.scroll + SCROLL.page)
  if (s.scroll > 0) arrow(y + h - 6, 0)
}

function drawReplies(ui: UI, s: ChatScreen, replies: readonly string[], { x, y, w }: Box, row: number): void {
  ui.text(t('Ответ', 'Reply'), x + 2, y + 8, { size: 10, col: C.sub })
  replies.forEach((label, i) => {
    const send = (): void => {
      // A reply can be clicked while the contact list still has the focus, so the focus moves to
      // the conversation first.
      s.focus = 'chat'
      s.reply(i)
    }
    const active = s.focus === 'chat' && i === s.rsel
    ui.button(x, y + 24 + i * row, w, row - 4, chatFit(ui, label, w - 16, 11), send, { size: 11, active, spends: true })
  })
}

/**
 * Lines come only while the conversation has the focus, so the same pending line reads as being
 * typed there and as a new message from the list.
 */
function statusOf(s: ChatScreen, view: ChatView | null): { text: string; col: string } {
  if (!view?.next) return { text: 'Новых сообщений нет', col: C.dim }
  return s.focus === 'chat' ? { text: 'печатает...', col: C.sub } : { text: 'Новое сообщение. Enter, чтобы открыть', col: C.gold }
}

export function chatPane(ui: UI, c: Context, s: ChatScreen, given?: ChatBox): void {
  const box = given ?? chatBox(ui)
  const { x, y, w, h } = box.chat
  const { contact, view } = s.shown()
  ui.win(x, y, w, h, WINDOW)
  if (!contact) {
    Gfx.menuIcon(c, 'chat', x + w / 2 - 24, y + h / 2 - 60, 48, C.dim)
    ui.text('Сообщений нет', x + w / 2, y + h / 2 - 2, { size: 14, bold: true, serif: true, align: 'center', col: C.sub })
    return
  }
  ui.text(contactName(s.game, contact.who), x + 14, y + 11, { size: 15, bold: true, serif: true, col: C.gold })
  dotted(ui, contactSign(s.game, contact.who), x + 14, y + 31, w - 28, { size: 10, col: C.sub })
  rect(c, C.brassDk, x + 10, y + 48, w - 20, 1)

  const row = thumbRow(ui, REPLY)
  // The footer grows with the replies and the messages get what is left. Two replies in rows of 28
  // need 26 + 56 = 82 pixels; without replies, 26 hold the status line.
  const footerH = 26 + row * (view?.wait?.length ?? 0)
  const footer = { x: x + 12, y: y + h - 8 - footerH, w: w - 24, h: footerH }
  drawMessages(ui, c, s, { x: x + 4, y: y + 54, w: w - 8, h: footer.y - y - 54 }, box)
  rect(c, C.brassDk, x + 10, footer.y + 1, w - 20, 1)
  if (view?.wait) return drawReplies(ui, s, view.wait, footer, row)
  const { text, col } = statusOf(s, view)
  ui.text(text, x + w / 2, footer.y + 11, { size: 10, align: 'center', col })
}
