// The side panel of the traces. The cost keeps to its foot, and the node's texts have all the room above.
import type { Context } from '../../../art/canvas.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { C } from '../../../shell/constants.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import { linesOf, paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import { richText, richWrap, textPx } from '../../../shell/widgets/text.ts'
import { guideCoupon } from '../../navigation/guide/widgets.ts'
import { itemCell } from '../widgets/parts.ts'
import { traceQuick, upSource } from '../widgets/sources.ts'
import { type CostRow, GROWING, type NodeDetails, type Passage } from './details.ts'

const SIZE = 10
/** Of the texts about a node: the largest that fits. */
const SIZES = [12, 11, 10, 9]
const ROW_H = 29
const BUTTON_H = 26
const REASON_LINES = 5
/** The rule above the cost stands here unless the texts need more room. */
const RULE_Y = 196

const total = (counts: readonly number[]): number => counts.reduce((sum, n) => sum + n, 0)

/** So many lines of each passage fit into `room`: the longest gives way first. */
function share(lengths: readonly number[], room: number): number[] {
  const shares = [...lengths]
  for (let over = total(shares) - Math.max(room, shares.length); over > 0; over--) {
    shares[shares.indexOf(Math.max(...shares))]--
  }
  return shares
}

const linesAt = (ui: UI, { text, bold }: Passage, w: number, size: number): number => ui.wrap(text, w, size, bold).length

/** Numbers that grow stand out from their text. */
function drawPassage(ui: UI, { text, col, bold }: Passage, x: number, y: number, w: number, most: number, size: number): number {
  if (!GROWING.test(text)) return paragraph(ui, text, x, y, w, most, { size, col, bold })
  const segments = text.split(GROWING).map((part, i) => ({ t: part, hot: i % 2 > 0 }))
  const step = textPx(ui, size) + 2
  const all = richWrap(ui, segments, w, size)
  const lines = all.length > most ? [...all.slice(0, most - 1), [...all[most - 1].slice(0, -1), [{ t: '…' }]]] : all
  for (const [i, line] of lines.entries()) richText(ui, line, x, y + i * step, { size, col, hot: C.ok })
  return y + lines.length * step
}

/** Short texts are set larger; long ones smaller, then told briefly, before they are cut. Returns the y below them. */
function drawPassages(ui: UI, { passages, brief }: NodeDetails, { x, y, w, h }: Zone): number {
  const gapAfter = ({ bold }: Passage): number => (bold ? 0 : 4)
  const room = (told: readonly Passage[], size: number): number =>
    Math.floor((h - total(told.map(gapAfter))) / (textPx(ui, size) + 2))
  const lengths = (told: readonly Passage[], size: number): number[] => told.map((passage) => linesAt(ui, passage, w, size))
  const fitting = (told: readonly Passage[], sizes: readonly number[]): number | undefined =>
    sizes.find((size) => total(lengths(told, size)) <= room(told, size))
  const whole = fitting(passages, SIZES.slice(0, -1))
  const told = whole ? passages : brief
  const size = whole ?? fitting(brief, SIZES) ?? SIZES.at(-1)!
  const shares = share(lengths(told, size), room(told, size))
  return told.reduce((top, passage, i) => drawPassage(ui, passage, x, top, w, shares[i], size) + gapAfter(passage), y)
}

function drawCostRow(ui: UI, c: Context, key: string, { id, have, need, short, coupon }: CostRow, { x, y, w }: Zone): void {
  const count = `${have}/${need}`
  let right = x + w - ui.measure(count, 11, true) - 4
  itemCell(c, id, x + 1, y + 1, 25)
  ui.text(count, x + w, y + 8, { size: 11, bold: true, align: 'right', col: short ? C.bad : have < need ? C.gold : C.ok })
  if (short) ui.hit(x, y, w, ROW_H, () => upSource(ui, key, id))
  if (coupon) {
    guideCoupon(ui, c, right - 9, y + 14, 9, false, coupon.affordable, () => traceQuick(ui, key, id))
    right -= 21
  }
  const lines = linesOf(ui, ITEMS[id].name, right - x - 32, 2, { size: SIZE })
  lines.forEach((line, i) => {
    ui.text(line, x + 32, y + 14 + 12 * i - 6 * lines.length, { size: SIZE })
  })
}

function costHeight(ui: UI, { state, rows, reason }: NodeDetails, w: number): number {
  if (!state.cost) return 24
  const reasonLines = reason ? Math.min(REASON_LINES, ui.wrap(reason.text, w, SIZE).length) : 0
  return 28 + ROW_H * rows.length + reasonLines * (textPx(ui, SIZE) + 2)
}

function drawCost(ui: UI, c: Context, key: string, { state, rows, reason }: NodeDetails, { x, y, w }: Zone): void {
  rule(c, x, y, w)
  if (!state.cost) {
    if (state.node.kind !== 'tech') ui.text('Открыто полностью.', x, y + 8, { size: 11, col: C.ok })
    return
  }
  const { credits } = state.cost
  const price = fmt(credits)
  const enough = ui.game!.state.credits >= credits
  ui.text('Стоимость', x, y + 6, { size: 11, bold: true, col: C.gold })
  ui.text(price, x + w, y + 6, { size: 11, bold: true, align: 'right', col: enough ? C.ok : C.bad })
  ui.text('Кредиты', x + w - ui.measure(price, 11, true) - 5, y + 7, { size: SIZE, align: 'right', col: C.sub })
  rows.forEach((row, i) => {
    drawCostRow(ui, c, key, row, { x, y: y + 23 + i * ROW_H, w, h: ROW_H })
  })
  if (reason) paragraph(ui, reason.text, x, y + 26 + rows.length * ROW_H, w, REASON_LINES, { size: SIZE, col: reason.col })
}

/** `box` is the whole panel less its margins; the heading at its top is drawn already. */
export function drawNodePanel(ui: UI, c: Context, key: string, details: NodeDetails, box: Zone, raise: () => void): void {
  const { x, y, w, h } = box
  const { title, state } = details
  const buttonY = y + h - BUTTON_H
  const lowestRule = buttonY - 4 - costHeight(ui, details, w)
  const top = paragraph(ui, title, x, y + 27, w, 3, { size: 11, bold: true }) + 3
  const below = drawPassages(ui, details, { x, y: top, w, h: lowestRule - top })
  drawCost(ui, c, key, details, { ...box, y: Math.min(lowestRule, Math.max(below + 2, y + RULE_Y)) })
  const label = state.why === 'max' ? 'Открыто' : 'Улучшить'
  ui.button(x, buttonY, w, BUTTON_H, label, raise, { icon: 'traces', active: state.ok, disabled: !state.ok })
}
