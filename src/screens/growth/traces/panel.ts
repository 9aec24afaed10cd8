// The side panel of the traces. The cost keeps to its foot, and the node's texts have all the room above.
import type { Context } from '../../../art/canvas.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { C } from '../../../shell/constants.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import { linesOf, paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import { textPx } from '../../../shell/widgets/text.ts'
import { guideCoupon } from '../../navigation/guide/widgets.ts'
import { itemCell } from '../widgets/parts.ts'
import { traceQuick } from '../widgets/sources.ts'
import type { CostRow, NodeDetails, Passage } from './details.ts'

const SIZE = 10
const ROW_H = 24
const BUTTON_H = 26
const REASON_LINES = 5
/** The rule above the cost stands here, below the top of `box`, unless the texts need more room. */
const RULE_Y = 186

const total = (counts: readonly number[]): number => counts.reduce((sum, n) => sum + n, 0)

/** So many lines of each passage fit into `room`: the longest gives way first. */
function share(lengths: readonly number[], room: number): number[] {
  const shares = [...lengths]
  // Takes one line at a time from the longest passage, the earlier one on a tie. Lengths 6, 3, 2
  // in a room of 8 are 3 over and become 3, 3, 2. The `max` leaves each passage a line even when
  // the room is smaller than their number.
  for (let over = total(shares) - Math.max(room, shares.length); over > 0; over--) {
    shares[shares.indexOf(Math.max(...shares))]--
  }
  return shares
}

/** Long texts are set smaller, then told briefly, before they are cut. Returns the y below them. */
function drawPassages(ui: UI, { passages, tight }: NodeDetails, { x, y, w, h }: Zone): number {
  const gap = 3
  // If `textPx` gives 10 for size 10, a height of 129 with three passages holds (129 - 9) / 12 =
  // 10 lines.
  const room = (size: number): number => Math.floor((h - gap * passages.length) / (textPx(ui, size) + 2))
  const lengths = (told: readonly Passage[], size: number): number[] =>
    told.map(({ text, bold }) => ui.wrap(text, w, size, bold).length)
  const fits = (size: number): boolean => total(lengths(passages, size)) <= room(size)
  const size = fits(SIZE) ? SIZE : SIZE - 1
  const brief = passages.map((passage) => ({ ...passage, text: passage.brief ?? passage.text }))
  // The full texts are tried at size 10, then at 9. Failing that, the brief forms are used, and if
  // they don't fit either and there is a `tight` form, it follows the first passage. Whatever is
  // still too long is cut by `share`.
  const told = fits(size) ? passages : tight && total(lengths(brief, size)) > room(size) ? [passages[0], ...tight] : brief
  const shares = share(lengths(told, size), room(size))
  return told.reduce((top, { text, col, bold }, i) => paragraph(ui, text, x, top, w, shares[i], { size, col, bold }) + gap, y)
}

function drawCostRow(ui: UI, c: Context, key: string, { id, have, need, short, coupon }: CostRow, { x, y, w }: Zone): void {
  const count = `${have}/${need}`
  // The name must end at `right`: the count takes its own width and 4 pixels, and a coupon takes
  // 21 more.
  let right = x + w - ui.measure(count, SIZE, true) - 4
  itemCell(c, id, x + 1, y + 1, 20)
  // Gold marks a row with fewer held than needed that isn't `short`, because tears make up the
  // difference.
  ui.text(count, x + w, y + 6, { size: SIZE, bold: true, align: 'right', col: short ? C.bad : have < need ? C.gold : C.ok })
  if (coupon) {
    guideCoupon(ui, c, right - 9, y + 11, 9, false, coupon.affordable, () => traceQuick(ui, key, id))
    right -= 21
  }
  const lines = linesOf(ui, ITEMS[id].name, right - x - 26, 2, { size: 9 })
  lines.forEach((line, i) => {
    // Centres the name on y + 12: one line starts at y + 7, two lines at y + 2 and y + 12.
    ui.text(line, x + 26, y + 12 + 10 * i - 5 * lines.length, { size: 9 })
  })
}

/**
 * Has to match what `drawCost` draws, since the rule is placed by this height. Two rows with a
 * reason of one line need 40 + 48 and the height of that line. Change the two together.
 */
function costHeight(ui: UI, { state, rows, reason }: NodeDetails, w: number): number {
  if (!state.cost) return 24
  const reasonLines = reason ? Math.min(REASON_LINES, ui.wrap(reason.text, w, SIZE).length) : 0
  return 40 + ROW_H * rows.length + reasonLines * (textPx(ui, SIZE) + 2)
}

function drawCost(ui: UI, c: Context, key: string, { state, rows, reason }: NodeDetails, { x, y, w }: Zone): void {
  rule(c, x, y, w)
  // A tech node gets just the rule here, as its passages already say that it is open from the
  // start.
  if (!state.cost) {
    if (state.node.kind !== 'tech') ui.text('Открыто полностью.', x, y + 8, { size: 11, col: C.ok })
    return
  }
  ui.text('Стоимость', x, y + 6, { size: 11, bold: true, col: C.gold })
  rows.forEach((row, i) => {
    drawCostRow(ui, c, key, row, { x, y: y + 20 + i * ROW_H, w, h: ROW_H })
  })
  const top = y + 23 + rows.length * ROW_H
  const { credits } = state.cost
  ui.text('Кредиты', x, top, { size: SIZE, col: C.sub })
  ui.text(fmt(credits), x + w, top, {
    size: SIZE,
    bold: true,
    align: 'right',
    col: ui.game!.state.credits < credits ? C.bad : C.ok,
  })
  if (reason) paragraph(ui, reason.text, x, top + 16, w, REASON_LINES, { size: SIZE, col: reason.col })
}

/** `box` is the whole panel less its margins; the heading at its top is drawn already. */
export function drawNodePanel(ui: UI, c: Context, key: string, details: NodeDetails, box: Zone, raise: () => void): void {
  const { x, y, w, h } = box
  const { title, state } = details
  const buttonY = y + h - BUTTON_H
  // The lowest place for the rule at which the whole cost still ends above the button.
  const lowestRule = buttonY - 4 - costHeight(ui, details, w)
  const top = paragraph(ui, title, x, y + 27, w, 3, { size: 11, bold: true }) + 3
  const below = drawPassages(ui, details, { x, y: top, w, h: lowestRule - top })
  // The rule follows the texts down but stops at `lowestRule`. With y at 0 and `lowestRule` at
  // 300, texts ending at 150 put it at 186, at 240 put it at 242, and at 320 put it at 300.
  drawCost(ui, c, key, details, { ...box, y: Math.min(lowestRule, Math.max(below + 2, y + RULE_Y)) })
  const label = state.why === 'max' ? 'Открыто' : 'Улучшить'
  ui.button(x, buttonY, w, BUTTON_H, label, raise, { icon: 'traces', active: state.ok, disabled: !state.ok })
}
