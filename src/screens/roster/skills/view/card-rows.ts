// The body of the skill card: the description, the terms that stand in it, and what changes the ability.
import type { Context } from '../../../../art/canvas.ts'
import { detailsSegs } from '../../../../battle/screen/details/info-tab.ts'
import type { SkillTerm } from '../../../../core/english/record.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { richText, richWrap, textPx } from '../../../../shell/widgets/text.ts'
import { parseRichSegments } from '../model/segments.ts'
import type { SkillExtra, SkillForm } from '../model/tables.ts'
import { drawStyledLine, wrapStyledLines } from './styled-text.ts'

/**
 * Turns a skill form into a vertical list of rows, each knowing its height and how to paint itself
 * at a given corner. Text is wrapped while the rows are built, so heights are known before
 * anything is drawn and the draw closures reuse the same lines. A caller stacks rows by adding up
 * h; spacing is made of rows too. Finished lists are kept per form and handed out again while the
 * layout inputs match.
 */
export interface SkillCardRow {
  h: number
  draw(c: Context, x: number, y: number): void
}

const BAND = 'rgba(120, 130, 220, 0.1)'
const RULE = 'rgba(242, 220, 154, 0.25)'
const TERM_HEAD = '#e4dcff'
const OPEN_TEXT = '#d4dcf4'
const SHUT_MARK = '#2a2e58'

const gap = (h: number): SkillCardRow => ({ h, draw() {} })

function paragraphRows(ui: UI, paragraph: string, w: number): SkillCardRow[] {
  return paragraph
    .split('\n')
    .flatMap((line) => wrapStyledLines(ui, parseRichSegments(line).segs, w))
    .map((line) => ({ h: 15, draw: (c, x, y) => drawStyledLine(ui, c, line, x, y) }))
}

function termRow(ui: UI, { title, desc }: SkillTerm, w: number): SkillCardRow {
  const lines = ui.wrap(`• ${title}: ${desc}`, w - 8, 9)
  // Two lines give h = 28 and a band 26 high, so 2 px stay clear before the next term.
  const h = 12 * lines.length + 4
  return {
    h,
    draw(c, x, y) {
      c.fillStyle = BAND
      c.fillRect(x, y, w, h - 2)
      c.fillStyle = C.brassHi
      c.fillRect(x, y, 2, h - 2)
      lines.forEach((line, i) => {
        ui.text(line, x + 6, y + 2 + 12 * i, { size: 9, col: i ? C.sub : TERM_HEAD })
      })
    },
  }
}

function extrasHead(ui: UI, w: number): SkillCardRow {
  const title = '• Дополнительный эффект •'
  // Leaves 8 px between the title and each rule: with w = 300 and a title 140 wide, each side is
  // 72.
  const side = (w - ui.measure(title, 10, true)) / 2 - 8
  return {
    h: 18,
    draw(c, x, y) {
      c.fillStyle = RULE
      c.fillRect(x, y + 6, side, 1)
      c.fillRect(x + w - side, y + 6, side, 1)
      ui.text(title, x + w / 2, y + 1, { size: 10, bold: true, align: 'center', col: C.sub })
    },
  }
}

function extraRow(ui: UI, { title, tag, open, text }: SkillExtra, w: number): SkillCardRow {
  const lines = richWrap(ui, detailsSegs(text), w - 16, 10)
  const mark = open ? tag : tag + inLang(' · закрыт')
  // The title starts at x + 14, so this keeps 8 px before the right-aligned mark. With w = 300 and
  // a mark 40 wide, the limit is 238: the title ends by 252, the mark starts at 260.
  const within = w - 22 - ui.measure(mark, 9)
  const style = open ? { size: 10, col: OPEN_TEXT, hot: C.gold } : { size: 10, col: C.dim, hot: C.sub }
  return {
    h: 17 + 13 * lines.length + 5,
    draw(_c, x, y) {
      ui.diamond(x + 5, y + 7, 4, open ? C.gold : SHUT_MARK, open ? C.brassDk : C.dim)
      ui.text(title, x + 14, y + 1, { size: 11, bold: true, col: open ? C.cream : C.sub, within })
      ui.text(mark, x + w, y + 3, { size: 9, align: 'right', col: open ? C.ok : C.dim })
      lines.forEach((line, i) => {
        richText(ui, line, x + 14, y + 17 + 13 * i, style)
      })
    },
  }
}

function layOut(ui: UI, form: SkillForm, w: number, brief: boolean): SkillCardRow[] {
  const body = brief ? form.short : form.full
  const texts = body.split('\n\n').map((paragraph) => paragraph.trim())
  // Blank paragraphs are dropped before indexing, so a gap stands only between paragraphs that are
  // shown.
  const rows = texts.filter(Boolean).flatMap((paragraph, i) => [...(i ? [gap(6)] : []), ...paragraphRows(ui, paragraph, w)])
  // Terms come from the whole body at once, since paragraphRows keeps only the segments of its
  // lines.
  const terms = brief ? [] : parseRichSegments(body).terms
  if (terms.length) rows.push(gap(8), ...terms.map((term) => termRow(ui, term, w)))
  if (form.extras.length) rows.push(gap(10), extrasHead(ui, w), ...form.extras.map((extra) => extraRow(ui, extra, w)))
  return rows
}

/** The last layout of each form that is still kept. A form is of one level and one language. */
const laidOut = new WeakMap<SkillForm, { ui: UI; key: string; rows: SkillCardRow[] }>()

/**
 * The returned array is the cached one, so changing it would alter later calls. A form edited in
 * place under the same key still gets its old rows.
 */
export function buildSkillCardRows(ui: UI, form: SkillForm, w: number, brief: boolean): SkillCardRow[] {
  const key = `${w} ${brief} ${textPx(ui, 11)}`
  const known = laidOut.get(form)
  if (known?.ui === ui && known.key === key) return known.rows
  const rows = layOut(ui, form, w, brief)
  // One entry per form: switching between brief and full replaces it and lays out again.
  laidOut.set(form, { ui: ui, key, rows })
  return rows
}
