// The things in a conversation: dates, messages in their bubbles, and the bands of quests and gifts.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { QUESTS } from '../../../../core/content/quests.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { circlePortrait } from '../../../../shell/menu/common.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ChatLine } from '../../../../world/chats/lines.ts'
import { chatBox, chatFit } from './layout.ts'
import { contactName } from './names.ts'
import { chatPhoto, chatSticker } from './pictures.ts'
import { AV, type ChatBox, type ChatItem, type MessageItem, OTHERS_RING } from './record.ts'

const OUTLINE = '#02030c'
const THEIRS = { top: '#26307a', bottom: '#161c52', light: '#4c5cb0', ring: OTHERS_RING, text: { size: 11, col: C.cream } }
const MINE = {
  top: '#f4e2a8',
  bottom: '#c8a45c',
  light: '#fff4cc',
  ring: C.brassHi,
  text: { size: 11, col: '#20140c', shadow: false },
}
const QUEST_BAND = { ground: 'rgba(40,16,60,0.85)', edge: '#b07af0', col: '#e0c8ff' }
const GIFT_BAND = { ground: 'rgba(40,32,12,0.85)', edge: C.brass, col: C.gold }
const DATE_PILL = { ground: 'rgba(4,6,20,0.7)', edge: 'rgba(255,255,255,0.12)' }

function drawDate(ui: UI, c: Context, text: string, y: number, { chat }: ChatBox): void {
  const w = Math.ceil(ui.measure(text, 9, true)) + 18
  const x = Math.round(chat.x + (chat.w - w) / 2)
  rect(c, DATE_PILL.ground, x, y + 3, w, 15)
  rect(c, DATE_PILL.edge, x, y + 3, w, 1)
  ui.text(text, x + w / 2, y + 6, { size: 9, bold: true, align: 'center', col: C.sub })
}

function drawDots(ui: UI, c: Context, x: number, y: number): void {
  for (let i = 0; i < 3; i++) {
    const lift = Math.round(2 * Math.max(0, Math.sin(8 * ui.t - 0.9 * i)))
    rect(c, C.cream, x + 12 + 9 * i, y + 10 - lift, 4, 4)
  }
}

function drawMessage(ui: UI, c: Context, item: MessageItem, y: number, { chat }: ChatBox): void {
  const { who, me, first, line, rows, w, bh } = item
  const game = ui.game!
  const side = me ? MINE : THEIRS
  const avatarX = me ? chat.x + chat.w - 14 - AV : chat.x + 12
  const x = me ? avatarX - 8 - w : avatarX + AV + 8
  if (first) circlePortrait(c, lookOf(who, game), avatarX, y, AV, side.ring, { soon: true })
  if (item.kind === 'typing') {
    chatBubble(c, x, y + 2, w, bh, false, first)
    return drawDots(ui, c, x, y + 2)
  }
  const top = y + item.h - bh
  if (first && !me) ui.text(contactName(game, who), x + 2, y - 1, { size: 8, col: C.dim })
  if (line.sticker) return chatSticker(ui, c, line.sticker, x, top)
  if (line.photo) return chatPhoto(ui, c, line.photo, x, top)
  chatBubble(c, x, top, w, bh, me, first)
  for (const [i, row] of rows.entries()) ui.text(row, x + 8, top + 5 + 14 * i, side.text)
}

export function chatItem(ui: UI, c: Context, item: ChatItem, y: number, given?: ChatBox): void {
  const box = given ?? chatBox(ui)
  if (item.kind === 'date') drawDate(ui, c, item.text, y, box)
  else if (item.kind === 'system') chatSys(ui, c, item.line, y, box)
  else drawMessage(ui, c, item, y, box)
}

/** The tail points at the sender's portrait. */
function chatBubble(c: Context, x: number, y: number, w: number, h: number, me: boolean, tail: boolean): void {
  const { top, bottom, light } = me ? MINE : THEIRS
  rect(c, OUTLINE, x + 1, y, w - 2, h)
  rect(c, OUTLINE, x, y + 1, w, h - 2)
  const fill = c.createLinearGradient(0, y, 0, y + h)
  fill.addColorStop(0, top)
  fill.addColorStop(1, bottom)
  c.fillStyle = fill
  c.fillRect(x + 1, y + 1, w - 2, h - 2)
  if (tail) {
    c.fillRect(me ? x + w - 1 : x - 1, y + 5, 2, 4)
    c.fillRect(me ? x + w + 1 : x - 3, y + 5, 2, 2)
  }
  rect(c, light, x + 2, y + 1, w - 4, 1)
}

/** The band of a quest that was taken or of a gift. */
function chatSys(ui: UI, c: Context, { quest, give }: ChatLine, y: number, box?: ChatBox): void {
  const { chat } = box ?? chatBox(ui)
  const { ground, edge, col } = quest ? QUEST_BAND : GIFT_BAND
  const name = quest && inLang(QUESTS[quest].name)
  const whole = name
    ? t(`Принято поручение: «${name}»`, `Errand accepted: "${name}"`)
    : t(`Получено: звёздный нефрит ×${give?.jade}`, `Received: Star Jade ×${give?.jade}`)
  const text = chatFit(ui, whole, chat.w - 60, 10, true)
  const w = Math.ceil(ui.measure(text, 10, true)) + 36
  const x = Math.round(chat.x + (chat.w - w) / 2)
  rect(c, ground, x, y + 2, w, 20)
  rect(c, edge, x, y + 2, w, 1)
  rect(c, edge, x, y + 21, w, 1)
  if (quest) Gfx.menuIcon(c, 'mission', x + 6, y + 4, 16, col)
  else Gfx.itemIcon(c, 'jade', x + 5, y + 3, 18)
  ui.text(text, x + 27, y + 7, { size: 10, bold: true, col })
}
