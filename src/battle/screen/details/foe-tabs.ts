// What a foe can do, and what is known of it.
import { foeLore } from '../../../core/content/foe-lore.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { richText, richWrap } from '../../../shell/widgets/text.ts'
import type { BattleUnit } from '../../unit.ts'
import { detailsSegs } from './info-tab.ts'
import { EDGE, gap, type PaneRow, VIEW } from './layout.ts'
import { DETAILS } from './model.ts'
import { detailsRule } from './skills-tab.ts'

/**
 * Turns a foe's moves and its lore into rows for the scrolling pane. Wrapping and measuring happen
 * while the rows are built, and each row keeps the results for its draw function, which gets only
 * the height to draw at. The pane adds up the heights before it draws, so h must agree with what
 * draw puts down.
 */
const { x: X, w: WIDE } = VIEW
const NEXT = '◆ следующий ход'

/**
 * Stands in for a list that would be empty, so that the tab still says something.
 */
function detailsNothing(ui: UI, text: string): PaneRow {
  return { h: 40, draw: (y) => ui.text(text, 430, y + 12, { size: 11, align: 'center', col: C.dim }) }
}

export function detailsFoeSkillRows(ui: UI, { data, charging }: BattleUnit): PaneRow[] {
  if (!data.skills.length) return [detailsNothing(ui, 'Умений нет.')]
  return data.skills.map((skill, i) => {
    const { name, tag, text, warn } = DETAILS.foeSkill(skill, data)
    // The charging field is the index of a move in data.skills, so the order of that list must not
    // change here.
    const next = i === charging
    const label = `[${tag}]`
    const tagW = ui.measure(label, 10, true)
    // The name shares its line with the tag and, for the coming move, with the mark beside it, so
    // their widths are taken off first. Whatever does not fit in two lines is dropped.
    const names = ui.wrap(name, WIDE - (tagW + (next ? ui.measure(NEXT, 10, true) + 10 : 0) + 18), 11, true).slice(0, 2)
    const lines = richWrap(ui, detailsSegs(text), 336, 10)
    const warning = warn ? ui.wrap(`В бою: «${warn}»`, 336, 10) : []
    // Two lines of name, three of text and one of warning take 14 × 2 + 12 × 4 + 9 = 85.
    return {
      h: 14 * names.length + 12 * (lines.length + warning.length) + 9,
      draw: (y) => {
        const col = next ? C.gold : C.cream
        ui.diamond(260, y + 7, 3, next ? C.gold : C.brass)
        names.forEach((line, k) => {
          ui.text(line, 268, y + 14 * k, { size: 11, bold: true, col })
        })
        ui.text(label, EDGE, y + 1, { size: 10, bold: true, align: 'right', col: C.brassHi })
        if (next) ui.text(NEXT, EDGE - tagW - 10, y + 1, { size: 10, bold: true, align: 'right', col: C.gold })
        let top = y + 14 * names.length + 1
        for (const line of lines) {
          richText(ui, line, 268, top, { size: 10, col: C.sub, hot: C.gold })
          top += 12
        }
        for (const line of warning) {
          ui.text(line, 268, top, { size: 10, col: C.dim })
          top += 12
        }
      },
    }
  })
}

export function detailsLoreRows(ui: UI, { data, name }: BattleUnit): PaneRow[] {
  const names = ui.wrap(name, WIDE, 13, true, true).slice(0, 2)
  const rows: PaneRow[] = [
    {
      h: 16 * names.length + 4,
      draw: (y) => {
        names.forEach((line, i) => {
          ui.text(line, X, y + 16 * i, { size: 13, bold: true, serif: true, col: C.gold })
        })
      },
    },
    detailsRule(ui, 10, 4, 0.3),
  ]
  const lore = foeLore(data.id)
  for (const paragraph of lore?.split('\n') ?? []) {
    // Each line is a row of its own, so the pane can skip those scrolled out of sight.
    for (const line of ui.wrap(paragraph, WIDE, 11)) rows.push({ h: 15, draw: (y) => ui.text(line, X, y, { size: 11 }) })
    rows.push(gap(6))
  }
  if (!lore) rows.push(detailsNothing(ui, 'Записей нет.'))
  // A foe without an entry in the bank gets no line of counts.
  const met = ui.game?.state.bank.enemies[data.id]
  if (met) {
    const counts = `Встречен: ${met.seen} · Побед: ${met.kills}`
    rows.push({ h: 24, draw: (y) => ui.text(counts, X, y + 8, { size: 10, col: C.dim }) })
  }
  return rows
}
