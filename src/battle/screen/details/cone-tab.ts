// The cone that an ally wears, and whether its passive acts.
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { PATHS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { coneLines } from '../../../shell/widgets/cone-lines.ts'
import { richText } from '../../../shell/widgets/text.ts'
import type { BattleUnit } from '../../unit.ts'
import { type PaneRow, VIEW } from './layout.ts'
import { type ConeInfo, DETAILS } from './model.ts'
import { detailsRule } from './skills-tab.ts'

const { x: X, w: WIDE } = VIEW
/** The column beside the card. */
const TEXT_X = 348
/**
 * Texts are wrapped to this width, and the three stats share it.
 */
const TEXT_W = 256

/**
 * Only a lent hero gets a reason; for others the wrapped text is empty.
 */
function detailsNoCone(ui: UI, lent: boolean): PaneRow {
  const c = ui.ctx
  const why = lent ? 'Пробный герой выходит в бой без светового конуса.' : ''
  const lines = ui.wrap(why, 296, 10)
  return {
    h: 70,
    // Drawing waits until the pane knows the row's `y`; wrapping is done beforehand, once for each
    // row built.
    draw: (y) => {
      c.strokeStyle = 'rgba(154, 166, 208, 0.6)'
      c.lineWidth = 1
      c.setLineDash([3, 2])
      // The half pixel centres the thin line on whole pixels, which keeps it sharp.
      c.strokeRect(X + 0.5, y + 0.5, 39, 55)
      // The dash pattern belongs to the shared context, so without this reset later strokes would
      // be dashed too.
      c.setLineDash([])
      ui.text('+', 276, y + 18, { size: 18, align: 'center', col: C.sub })
      ui.text('Конус не надет.', 308, y + 12, { bold: true, col: C.dim })
      lines.forEach((line, i) => {
        ui.text(line, 308, y + 30 + 12 * i, { size: 10, col: C.dim })
      })
    },
  }
}

function detailsConeHead(ui: UI, { id, d, sup, stats, lvl, match }: ConeInfo): PaneRow {
  const c = ui.ctx
  // Names and notes are cut to two lines each, because the row's height is fixed at 120. At the
  // fullest, the last note starts at 36 + 17 + 16 + 17 + 2 + 12 = 100 and still fits.
  const names = ui.wrap(d.name, TEXT_W, 13, true, true).slice(0, 2)
  const about = `${PATHS[d.path].name} · ${'★'.repeat(d.rarity)}`
  const level = `${lvl ? `Ур. ${lvl.lvl}/${lvl.cap} · ` : ''}Наложение ур. ${sup}`
  const acts = match ? 'Пассивка действует' : 'Другой Путь: действуют только характеристики'
  const notes = ui.wrap(acts, TEXT_W, 10, true).slice(0, 2)
  return {
    h: 120,
    draw: (y) => {
      Gfx.drawConeCard(c, id, X, y, 80, 112, { info: false })
      names.forEach((line, i) => {
        ui.text(line, TEXT_X, y + 16 * i, { size: 13, bold: true, serif: true, col: C.gold })
      })
      // From here `top` runs down the column, so a one-line name pulls everything below it up by
      // 16.
      let top = y + 16 * names.length + 4
      Gfx.pathIcon(c, d.path, TEXT_X, top + 2, 12, '#c8d0f0')
      ui.text(about, 364, top + 2, { size: 10, col: RARITY[d.rarity] })
      top += 17
      ui.text(level, TEXT_X, top + 2, { size: 10 })
      top += 16
      for (const [i, key] of (['hp', 'atk', 'def'] as const).entries()) {
        // Three equal columns of 85 pixels, starting at 348, 433 and 518.
        const x = TEXT_X + i * Math.floor(TEXT_W / 3)
        Gfx.statIcon(c, key, x, top + 2, 12, '#c8d0f0')
        ui.text(`+${stats[key]}`, x + 15, top + 2, { size: 10, bold: true })
      }
      top += 17
      notes.forEach((line, i) => {
        ui.text(line, TEXT_X, top + 2 + 12 * i, { size: 10, bold: true, col: match ? C.ok : C.bad })
      })
    },
  }
}

export function detailsConeRows(ui: UI, u: BattleUnit): PaneRow[] {
  const { game, bt } = ui
  // A battle kind may name another hero for this unit; without one, the unit's own key is used to
  // find the cone.
  const hero = game && bt?.kind?.heroOf?.(game, u)
  const cone = game?.battle ? DETAILS.coneOf(game, u, hero ?? u.key) : null
  // With a hero found, the unit isn't treated as lent, even if it is marked as a trial.
  if (!cone) return [detailsNoCone(ui, u.trial && !hero)]
  const { id, d, sup, match } = cone
  const title = d.skill ?? 'Эффект'
  const rows = [
    detailsConeHead(ui, cone),
    detailsRule(ui, 10, 4, 0.3),
    {
      h: 18,
      draw: (y: number) => ui.text(title, X, y, { bold: true, serif: true, col: match ? C.gold : C.dim }),
    },
  ]
  const lines = coneLines(ui, id, sup, WIDE, 11)
  // On another Path the passive is idle, so its highlighted values are dimmed along with the text.
  const [col, hot] = match ? [C.cream, C.gold] : [C.dim, C.dim]
  for (const line of lines) rows.push({ h: 14, draw: (y) => richText(ui, line, X, y, { size: 11, col, hot }) })
  if (!d.desc) return rows
  rows.push(detailsRule(ui, 12, 5, 0.2))
  // Each paragraph is wrapped on its own, so the line breaks of the description survive.
  for (const line of d.desc.split('\n').flatMap((part) => ui.wrap(part, WIDE, 10))) {
    rows.push({ h: 13, draw: (y) => ui.text(line, X, y, { size: 10, col: C.sub }) })
  }
  return rows
}
