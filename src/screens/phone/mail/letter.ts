// An open letter: its head with seal and postmark, its text, and its attachments.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, path, rect, ring } from '../../../art/shapes.ts'
import type { MailDef } from '../../../core/content/mail.ts'
import type { GiveRecord } from '../../../core/content/rewards.ts'
import { HIDRESKAN_OUTFITS, OUTFITS, PHONE_SKINS } from '../../../core/content/wardrobe.ts'
import { dateText } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { linesOf, paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import type { MailEntry } from '../../../world/events/mail.ts'
import { phoneThumb } from '../decor/wallpaper.ts'
import { rewardList, STAMP_RED } from '../events/formats.ts'
import { hidreskanCell, outfitCell, rewardCell, stamp } from '../events/rewards.ts'
import { type BodyScroll, follow, mailBox, moveStrip, type StripScroll } from './view.ts'

export interface Attachment {
  kind: 'outfit' | 'hidreskan' | 'skin' | 'item'
  id: string
  count: number
}

export interface GiftStripView {
  more: boolean
  max: number
  first: number
  shown: number
  /** The size of a cell, and the distance from one to the next. */
  cs: number
  step: number
}

const TOP = 40
const BOTTOM = 452
const BODY = { unit: 8, line: 16, gap: 6 }

/** Credits get no cell. */
function attachmentsOf(gift: GiveRecord): Attachment[] {
  const { outfit, hidreskan, skin } = gift
  const known = (kind: Attachment['kind'], table: object, ids: string | string[] = []): Attachment[] =>
    [ids].flat().flatMap((id) => (id in table ? { kind, id, count: 1 } : []))
  return [
    ...known('outfit', OUTFITS, outfit),
    ...known('hidreskan', HIDRESKAN_OUTFITS, hidreskan),
    ...known('skin', PHONE_SKINS, skin),
    ...rewardList(gift).map(([id, count]): Attachment => ({ kind: 'item', id, count })),
  ]
}

function layOut(ui: UI, paragraphs: readonly string[], w: number): { lines: { text: string; y: number }[]; height: number } {
  const lines = paragraphs
    .flatMap((text, n) => ui.wrap(text, w).map((line) => ({ line, n })))
    .map(({ line, n }, i) => ({ text: line, y: i * BODY.line + n * BODY.gap }))
  return { lines, height: lines.length ? lines[lines.length - 1].y + BODY.line : 0 }
}

function drawNoLetter(ui: UI, c: Context, x: number, w: number): void {
  const middle = x + w / 2
  const about = 'Сюда приходят письма от команды игры: новости версий и подарки.'
  Gfx.menuIcon(c, 'mail', middle - 24, 176, 48, C.sub)
  ui.text('Писем нет', middle, 236, { size: 14, bold: true, serif: true, align: 'center' })
  paragraph(ui, about, middle, 262, 260, 3, { size: 11, align: 'center', col: C.sub })
}

function drawSeal(c: Context, x: number, y: number): void {
  ell(c, '#000', x, y, 20, 20)
  ell(c, '#1c2458', x, y, 18, 18)
  ring(c, C.brass, 2, x, y, 17)
  Gfx.menuIcon(c, 'warp', x - 12, y - 12, 24, C.brassHi)
}

function drawPostmark(ui: UI, c: Context, x: number, y: number, date: string): void {
  const ink = { bold: true, align: 'center', col: STAMP_RED, shadow: false } as const
  c.save()
  c.globalAlpha *= 0.5
  ring(c, STAMP_RED, 2, x, y, 24)
  ring(c, STAMP_RED, 1, x, y, 19)
  for (const row of [-8, 0, 8]) {
    const wave = Array.from({ length: 29 }, (_, i) => [x - 56 + i, y + row + 2.5 * Math.sin(0.35 * i)])
    path(c, STAMP_RED, 1, wave.flat())
  }
  ui.text('ЭКСПРЕСС', x, y - 11, { ...ink, size: 7 })
  ui.text('1.1', x, y - 4, { ...ink, size: 10 })
  ui.text(date.slice(0, 5), x, y + 8, { ...ink, size: 7 })
  c.restore()
}

function drawAttachment(ui: UI, c: Context, { kind, id, count }: Attachment, x: number, y: number, size: number): void {
  if (kind === 'outfit') outfitCell(ui, c, id, x, y, size)
  else if (kind === 'hidreskan') hidreskanCell(c, id, x, y, size)
  else if (kind === 'skin') phoneThumb(ui, c, id, x, y, size, size)
  else rewardCell(ui, c, id, count, x, y, size)
}

function drawStrip(ui: UI, c: Context, { m, st }: MailEntry, strip: StripScroll): void {
  const { px, pw } = mailBox(ui)
  const gifts = attachmentsOf(m.give ?? {})
  const { more, max, first, shown, cs, step } = giftStrip(ui, gifts, m.id, strip)
  const [heading, left, y] = [BOTTOM - 104, px + (more ? 34 : 20), BOTTOM - 74]
  rule(c, px + 14, heading - 8, pw - 28)
  ui.text('Вложения', px + 20, heading, { size: 11, bold: true, col: C.sub })
  gifts.slice(first, first + shown).forEach((gift, i) => {
    drawAttachment(ui, c, gift, left + i * step, y, cs)
    if (st.got) rect(c, 'rgba(4,6,20,0.6)', left + i * step, y, cs, cs)
  })
  if (!more) return
  const range = `${first + 1}–${first + shown} ${t('из', 'of')} ${gifts.length}`
  ui.text(range, px + 30 + ui.measure('Вложения', 11, true), heading + 1, { size: 10, col: C.sub })
  const arrow = (x: number, label: string, way: number, live: boolean): void =>
    ui.button(x, y + (cs - 26) / 2, 14, 26, label, () => moveStrip(ui, strip, way), { size: 9, active: live, disabled: !live })
  arrow(left - 20, '◄', -1, first > 0)
  arrow(left + shown * step, '►', 1, first < max)
  ui.wheelZone(left - 20, y, shown * step + 34, cs, (way) => moveStrip(ui, strip, way))
}

/** Which cells of the strip are seen, and how large. */
function giftStrip(ui: UI, { length }: readonly Attachment[], id: string, strip: StripScroll): GiftStripView {
  const most = ui.wide() ? 6 : 4
  const [more, max] = [length > most, Math.max(0, length - most)]
  follow(strip, id)
  const first = clamp(Math.round(strip.top ?? 0), 0, max)
  Object.assign(strip, { more, max, top: first })
  const [cs, step] = more ? [40, 46] : length === most ? [42, 48] : [48, 58]
  return { more, max, first, shown: Math.min(length, most), cs, step }
}

function letterBody(ui: UI, { id, text }: MailDef, x: number, top: number, w: number, h: number, scroll: BodyScroll): void {
  const roomy = layOut(ui, text, w - 40)
  const barred = roomy.height > h
  const { lines, height } = barred ? layOut(ui, text, w - 56) : roomy
  const [units, vis] = [Math.ceil(height / BODY.unit), Math.floor(h / BODY.unit)]
  follow(scroll, id)
  scroll.vis = vis
  scroll.top = barred ? clamp(Math.round(scroll.top ?? 0), 0, units - vis) : 0
  const offset = scroll.top * BODY.unit
  clipped(ui.ctx, { x, y: top, w, h }, () => {
    for (const { text: line, y } of lines) {
      if (y + BODY.line > offset && y < offset + h) ui.text(line, x + 20, top + 2 + y - offset)
    }
  })
  if (!barred) return
  ui.wheelZone(x, top, w, h, (step) => {
    scroll.top = (scroll.top ?? 0) + 2 * step
  })
  ui.scrollBar(x + w - 24, top, h, scroll, units, vis)
}

export function mailLetter(
  ui: UI,
  c: Context,
  entry: MailEntry | undefined,
  claim: () => void,
  body: BodyScroll,
  strip: StripScroll,
): void {
  const { px, pw } = mailBox(ui)
  ui.win(px, TOP, pw, BOTTOM - TOP, { top: '#141a4c', bottom: '#070a26' })
  strip.more = false
  if (!entry) return drawNoLetter(ui, c, px, pw)
  const { m, st } = entry
  const date = dateText(st.at)
  const heading = { size: 14, bold: true, serif: true, col: C.gold }
  const title = linesOf(ui, m.title, pw - 176, 2, heading)
  const fromY = TOP + 24 + 17 * title.length
  drawSeal(c, px + 38, TOP + 42)
  title.forEach((line, i) => {
    ui.text(line, px + 68, TOP + 20 + 17 * i, heading)
  })
  ui.text(`${t('От: ', 'From: ')}${inLang(m.from)}`, px + 68, fromY, { size: 10, col: C.sub })
  ui.text(`${inLang('Получено')}: ${date}`, px + 68, fromY + 13, { size: 10, col: C.sub })
  drawPostmark(ui, c, px + pw - 44, TOP + 42, date)
  rule(c, px + 14, fromY + 29, pw - 28)
  letterBody(ui, m, px, fromY + 32, pw, BOTTOM - (m.give ? 120 : 12) - (fromY + 32), body)
  if (!m.give) return follow(strip, m.id)
  drawStrip(ui, c, entry, strip)
  if (st.got) stamp(ui, px + pw - 74, BOTTOM - 52, 'Получено')
  else ui.button(px + pw - 134, BOTTOM - 66, 120, 28, 'Получить', claim, { active: true, bold: true })
}
