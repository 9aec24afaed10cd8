// Where the messenger's windows stand, and how much room each thing in a conversation takes.
import { Cache } from '../../../../core/cache.ts'
import { QUESTS } from '../../../../core/content/quests.ts'
import { inLang, t } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { type ChatSummary, chatCurrent, chatView } from '../../../../world/chats/chats.ts'
import { type ChatLine, isIncoming, ME } from '../../../../world/chats/lines.ts'
import { type ChatBox, type ChatItem, type ChatScreen, type MessageItem, PHOTO, STICKER } from './record.ts'

type Body = Pick<MessageItem, 'kind' | 'rows' | 'w' | 'bh'>

const TYPING: Body = { kind: 'typing', rows: [], w: 46, bh: 22 }
// no English: `dateOf` has its own
const MONTHS = 'января февраля марта апреля мая июня июля августа сентября октября ноября декабря'.split(' ')
const MONTHS_EN = 'January February March April May June July August September October November December'.split(' ')

const cut = new Cache<string>(200)

function dateOf(ms: number): string {
  const date = new Date(ms)
  return `${date.getDate()} ${t(MONTHS[date.getMonth()], MONTHS_EN[date.getMonth()])}`
}

function bodyOf(ui: UI, { text = '', sticker, photo }: ChatLine, box: ChatBox): Body {
  if (sticker) return { kind: 'message', rows: [], w: STICKER, bh: STICKER }
  if (photo) return { kind: 'message', rows: [], w: PHOTO.w, bh: PHOTO.h }
  const rows = ui.wrap(text, box.bubble - 16, 11)
  const widest = Math.max(0, ...rows.map((row) => ui.measure(row, 11)))
  return { kind: 'message', rows, w: Math.ceil(widest) + 16, bh: rows.length * 14 + 10 }
}

function message(who: string, line: ChatLine, body: Body, above: ChatItem | undefined): MessageItem {
  const me = who === ME
  const first = above?.kind !== 'message' || above.who !== who
  // Room for the sender's name.
  return { ...body, who, me, first, line, h: body.bh + (first && !me ? 10 : 0), gap: first ? 8 : 3 }
}

export function chatBox(ui: UI): ChatBox {
  const wide = ui.wide()
  const list = { x: ui.left + 12, y: 40, w: wide ? 248 : 196, h: 412 }
  const x = list.x + list.w + 8
  return { wide, list, chat: { ...list, x, w: ui.right - 12 - x }, bubble: wide ? 348 : 236, right: ui.right }
}

/** The translated text, cut and ended with three dots where it is wider than `width`. */
export function chatFit(ui: UI, text: string, width: number, size: number, bold = false): string {
  const whole = inLang(text)
  if (ui.measure(whole, size, bold) <= width) return whole
  return cut.get(`${ui.font(size, bold)}|${width}|${whole}`, () => {
    let length = whole.length - 1
    while (length > 1 && ui.ctx.measureText(`${whole.slice(0, length)}...`).width > width) length--
    return `${whole.slice(0, length).trimEnd()}...`
  })
}

/** All that was said with a contact, oldest first. */
export function chatItems(ui: UI, contact: ChatSummary, s: ChatScreen, given?: ChatBox): ChatItem[] {
  const box = given ?? chatBox(ui)
  const items: ChatItem[] = []
  const current = chatCurrent(s.game, contact.who)
  for (const id of contact.threads) {
    const view = chatView(s.game, id)
    if (!view) continue
    items.push({ kind: 'date', text: dateOf(view.st.at), h: 22, gap: 4 })
    for (const line of view.lines.slice(0, view.n)) {
      if (line.who) items.push(message(line.who, line, bodyOf(ui, line, box), items.at(-1)))
      else if (line.give || (line.quest && QUESTS[line.quest])) items.push({ kind: 'system', line, h: 24, gap: 4 })
    }
    const { next } = view
    if (s.focus === 'chat' && id === current && isIncoming(next)) items.push(message(next.who, next, TYPING, items.at(-1)))
  }
  return items
}
