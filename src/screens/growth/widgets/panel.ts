// The growth panel and the header, shared by the screens of heroes and of cones.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { C, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { domainToggle } from '../../../shell/widgets/marks.ts'
import { paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import { ascGems } from '../../../shell/widgets/stat-lines.ts'
import { P, SLOT, STATS, type UpPanelSpec, type UpSlot } from './panel-spec.ts'
import { itemCell, LIGHT_BLUE, levelText } from './parts.ts'

const LEFT = P.x + 14
const RIGHT = P.x + P.w - 14
const WIDTH = RIGHT - LEFT
const MIDDLE = P.x + P.w / 2
const SMALL = { size: 40, step: 49, rowStep: 60, top: 156, columns: 5 }
const RIGHT_BUTTON = 2

function ascensionLine(ui: UI, c: Context, lvl: number, { from, to, capFrom, capTo }: NonNullable<UpPanelSpec['asc']>): void {
  const side = (x: number, phase: number, cap: number, col: string): void => {
    ascGems(ui, c, x - 35, P.y + 21, phase, { r: 5, step: 14 })
    ui.text(levelText(`${lvl}/${cap}`), x, P.y + 34, { size: 15, bold: true, serif: true, align: 'center', col })
  }
  side(MIDDLE - 66, from, capFrom, C.gold)
  ui.text('»', MIDDLE, P.y + 17, { size: 24, bold: true, align: 'center', col: C.gold })
  side(MIDDLE + 66, to, capTo, C.ok)
}

function levelLine(ui: UI, c: Context, spec: UpPanelSpec): void {
  const { cap, plus = 0, gain = 0, expText, arrows, gems } = spec
  const level = levelText(spec.lvl)
  ui.text(level, LEFT, P.y + 12, { size: 20, bold: true, serif: true, col: C.gold })
  const after = LEFT + ui.measure(level, 20, true, true) + 3
  if (plus > 0) ui.text(`+${plus}`, after, P.y + 16, { size: 14, bold: true, col: C.ok })
  else if (cap) ui.text(`/${cap}`, after, P.y + 16, { size: 14, col: C.dim })
  if (gain > 0) ui.text(`+${fmt(gain)}`, RIGHT, P.y + 17, { size: 11, bold: true, align: 'right', col: C.ok })
  if (expText) ui.text(expText, RIGHT, P.y + 35, { size: 10, align: 'right', col: C.sub })
  if (arrows) {
    const [less, more, canLess, canMore] = arrows
    ui.button(LEFT + 112, P.y + 11, 25, 21, '◄', less, { size: 10, disabled: !canLess })
    ui.button(LEFT + 139, P.y + 11, 25, 21, '►', more, { size: 10, disabled: !canMore })
  }
  if (gems) {
    ascGems(ui, c, LEFT + 4, P.y + 40, gems[0])
    ui.text('»', LEFT + 60, P.y + 33, { bold: true, align: 'center', col: C.gold })
    ascGems(ui, c, LEFT + 71, P.y + 40, gems[1])
  }
}

function expBar(ui: UI, c: Context, { frac = 0, fracTo = frac, plus = 0, gain = 0 }: UpPanelSpec): void {
  const y = P.y + 53
  ui.rail(LEFT, y, WIDTH, frac)
  if (gain <= 0) return
  const from = Math.round(WIDTH * frac)
  c.fillStyle = C.ok
  c.fillRect(LEFT + from, y - 1, Math.max(1, Math.round(WIDTH * (plus > 0 ? 1 : fracTo)) - from), 3)
}

function statRows(ui: UI, c: Context, { now, then }: UpPanelSpec): void {
  for (const [i, [stat, name]] of STATS.entries()) {
    const y = P.y + 64 + i * 20
    c.fillStyle = 'rgba(255, 255, 255, 0.05)'
    if (i % 2 === 0) c.fillRect(LEFT - 4, y, WIDTH + 8, 20)
    Gfx.statIcon(c, stat, LEFT, y + 4)
    ui.text(name, LEFT + 18, y + 4, { col: C.sub })
    const [before, after] = [fmt(now[stat]), fmt(then[stat])]
    if (before === after) {
      ui.text(before, RIGHT, y + 4, { bold: true, align: 'right' })
      continue
    }
    ui.text(before, RIGHT - 82, y + 4, { align: 'right' })
    ui.text('→', RIGHT - 69, y + 3, { align: 'center', col: C.sub })
    ui.text(`${after} ▲`, RIGHT, y + 4, { bold: true, align: 'right', col: C.ok })
  }
}

function heading(ui: UI, c: Context, { toggle }: UpPanelSpec): void {
  const y = P.y + 134
  ui.text('Материалы', LEFT, y, { size: 11, bold: true, col: C.gold })
  const from = LEFT + ui.measure('Материалы', 11, true) + 6
  let to = RIGHT
  if (toggle) {
    const label = 'Быстрое повышение'
    to = RIGHT - 44 - ui.measure(label, 10)
    ui.text(label, RIGHT - 38, y + 1, { size: 10, align: 'right', col: toggle.on ? C.cream : C.sub })
    domainToggle(c, RIGHT - 34, y - 2, toggle.on)
    ui.hit(to, y - 7, RIGHT - to + 4, 26, toggle.fn)
  }
  if (to > from) rule(c, from, y + 6, to - from)
}

function smallCells(ui: UI, c: Context, { slots, onSlot, pill, note }: UpPanelSpec): void {
  const { size, step, rowStep, top, columns } = SMALL
  slots.slice(0, 2 * columns).forEach(({ id, have, use, bad }, i) => {
    const x = LEFT + 1 + (i % columns) * step
    const y = P.y + top + Math.floor(i / columns) * rowStep
    itemCell(c, id, x, y, size)
    ui.text(`${have}/${use}`, x + size / 2, y + size + 4, { size: 9, align: 'center', col: bad ? C.bad : C.cream })
    ui.hit(x, y, size, size + 14, () => onSlot?.(i, 1))
  })
  if (pill) {
    c.fillStyle = 'rgba(242, 220, 154, 0.1)'
    c.beginPath()
    c.roundRect(LEFT, P.y + 284, WIDTH, 20, 10)
    c.fill()
    ui.text(pill, MIDDLE, P.y + 288, { size: 11, align: 'center', col: C.gold })
  }
  if (note) paragraph(ui, note, MIDDLE, P.y + 313, WIDTH, 2, { size: 11, align: 'center', col: C.bad })
}

const countColour = ({ bad, use, have }: UpSlot): string => (bad ? C.bad : use > 0 ? C.gold : have > 0 ? C.cream : C.dim)

function feedCell(ui: UI, c: Context, { count, exp, free, fn }: NonNullable<UpPanelSpec['feed']>, x: number, y: number): void {
  const { size } = SLOT.fed
  Gfx.rarityCell(c, x, y, size, size, count > 0 ? 4 : 2)
  Gfx.menuIcon(c, 'cones', x + (size - 32) / 2, y + 9)
  const col = count > 0 ? C.gold : free ? C.cream : C.dim
  ui.text(count > 0 ? `+${count}` : 'Конусы', x + size / 2, y + size + 5, { size: 10, align: 'center', col })
  ui.hit(x, y, size, size, fn)
  ui.button(x - 1, y + size + 19, size + 2, 20, count > 0 ? fmt(exp) : 'Выбрать', fn, { size: 10, disabled: !free })
}

function cells(ui: UI, c: Context, { slots, onSlot, sel, steppers, feed }: UpPanelSpec): void {
  const { size, step } = feed ? SLOT.fed : SLOT
  const left = Math.round(MIDDLE - (((feed ? 4 : slots.length) - 1) * step + size) / 2)
  const y = P.y + SLOT.top
  slots.forEach((slot, i) => {
    const x = left + i * step
    itemCell(c, slot.id, x, y, size)
    if (i === sel) for (const out of [1, 2]) ui.frameLine(x - out, y - out, size + 2 * out, size + 2 * out, C.brassHi)
    ui.text(`${slot.have}/${slot.use}`, x + size / 2, y + size + 5, { size: 10, align: 'center', col: countColour(slot) })
    ui.hit(x, y, size, size, (button) => onSlot?.(i, button === RIGHT_BUTTON ? -1 : 1))
    if (!steppers) return
    const half = size / 2
    ui.button(x - 1, y + size + 19, half, 20, '−', () => onSlot?.(i, -1), { bold: true, disabled: !slot.use })
    ui.button(x + half + 1, y + size + 19, half, 20, '+', () => onSlot?.(i, 1), { bold: true, disabled: !slot.more })
  })
  if (feed) feedCell(ui, c, feed, left + 3 * step, y)
}

/** Under the cells: the selected material, what the step opens, and a note. */
function cellTexts(ui: UI, { slots, sel = -1, steppers, feed, lines = [], note }: UpPanelSpec): void {
  let y = P.y + SLOT.top + SLOT.size + (steppers || feed ? 47 : 21)
  const slot = slots[sel]
  if (slot) {
    ui.text(ITEMS[slot.id].name, LEFT, y, { size: 11, bold: true, within: WIDTH, stop: true })
    y = paragraph(ui, slot.note ?? '', LEFT, y + 14, WIDTH, steppers ? 1 : 3, { size: 10, col: C.sub }) + 4
  }
  for (const line of lines.slice(0, 4)) {
    ui.text(line, LEFT, y, { size: 10, col: LIGHT_BLUE, within: WIDTH, stop: true })
    y += 13
  }
  if (note) paragraph(ui, note, LEFT, y + 2, WIDTH, 2, { size: 10, col: C.dim })
}

function payment(ui: UI, c: Context, { credits, creditsBad, btn }: UpPanelSpec): void {
  const y = P.y + P.h - 58
  rule(c, LEFT, y - 7, WIDTH)
  ui.text('Необходимые кредиты', LEFT, y, { size: 11, col: C.sub })
  const price = `×${fmt(credits)}`
  ui.money(Math.round(RIGHT - 19 - ui.measure(price, 11, true)), y, 'credits', price, { col: creditsBad ? C.bad : C.cream })
  ui.button(LEFT, y + 18, WIDTH, 28, btn.label, btn.fn, { ...btn, bold: true, spends: btn.active })
}

/** The title, the player's credits and the close button, which acts as the back key. */
export function upHeader(ui: UI, c: Context, title: string, sub?: string): void {
  ui.plate(10, 10, title, { plateSize: 14 })
  ui.closeBtn(W - 30, 10, () => ui.top()?.key?.('back', 'Escape'))
  const credits = ui.game?.state.credits ?? 0
  const w = Math.round(ui.measure(fmt(credits), 11, true)) + 33
  c.fillStyle = 'rgba(4, 5, 14, 0.7)'
  c.fillRect(W - 38 - w, 10, w, 22)
  ui.money(W - 32 - w, 15, 'credits', credits)
  if (sub) ui.text(sub, 12, 38, { bold: true })
}

export function drawUpPanel(ui: UI, c: Context, spec: UpPanelSpec): void {
  ui.win(P.x, P.y, P.w, P.h, { alpha: 0.93 })
  if (spec.asc) ascensionLine(ui, c, spec.lvl, spec.asc)
  else {
    levelLine(ui, c, spec)
    expBar(ui, c, spec)
  }
  statRows(ui, c, spec)
  heading(ui, c, spec)
  if (spec.small) smallCells(ui, c, spec)
  else {
    cells(ui, c, spec)
    cellTexts(ui, spec)
  }
  payment(ui, c, spec)
}
