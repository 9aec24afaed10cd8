// The side pane of the salvage grid: the cone that was touched last.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { CONES } from '../../../core/content/cones.ts'
import { PATHS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import { drawNothing } from '../../../shell/widgets/nothing.ts'
import { rule } from '../../../shell/widgets/paragraph.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneLvlOf, coneStatsOf } from '../../../world/growth/cone-levels.ts'
import { drawEffect, drawLockBadge, effectTitle, loreLines } from '../../roster/cones/parts.ts'
import { STATS } from '../widgets/panel-spec.ts'
import { salvageBox } from './picks.ts'
import type { ConeSalvageState } from './state.ts'

const TOP = 44
const BOTTOM = 412
const MARGIN = 10
const STRIP_H = 104
/** Under the strip. */
const FACTS_Y = TOP + 42 + STRIP_H
const LORE_ROW = 13

export function drawLeft(c: Context, state: ConeSalvageState, cone: ConeItem | undefined): void {
  const { ui, game } = state
  const { px, pw } = salvageBox(ui)
  const [x, w] = [px + MARGIN, pw - 2 * MARGIN]
  ui.win(px, TOP, pw, BOTTOM - TOP, { alpha: 0.88 })
  if (!cone) return drawNothing(ui, 'cones', 'Выберите предмет для разбора', x + w / 2, (TOP + BOTTOM) / 2, w)

  const { id, sup } = cone
  const { name, path, rarity } = CONES[id]
  ui.text(ui.fitText(name, 12, w, true), x, TOP + 11, { bold: true, col: RARITY[rarity] })
  c.fillStyle = RARITY[rarity]
  c.fillRect(x, TOP + 27, w, 1)
  drawStrip(c, state, cone, x, TOP + 32, w)

  const { lvl, cap } = coneLvlOf(game, cone)
  ui.text(`Ур. ${lvl}/${cap}`, x, FACTS_Y, { size: 13, bold: true })
  drawLockBadge(ui, cone, x + w - 20, FACTS_Y - 4, () => state.toggleLock(cone))
  Gfx.pathIcon(c, path, x, FACTS_Y + 21, 12, C.sub)
  ui.text(ui.fitText(`Только для Пути «${PATHS[path].name}»`, 10, w - 17), x + 17, FACTS_Y + 22, { size: 10, col: C.sub })
  // The list of sorts lies over the rest.
  if (state.sortMenu) return
  Gfx.supBadge(c, x, FACTS_Y + 38, sup)
  ui.text(`Наложение ур. ${sup}`, x + 17, FACTS_Y + 39, { size: 10, col: C.gold })
  ui.text(ui.fitText(effectTitle(id), 11, w, true), x, FACTS_Y + 59, { size: 11, bold: true, col: C.gold })

  const ruleY = drawEffect(ui, id, sup, x, FACTS_Y + 75, w, 10, 5) + 5
  rule(c, x, ruleY, w)
  const room = Math.max(1, Math.floor((BOTTOM - 14 - ruleY) / LORE_ROW))
  for (const [i, line] of loreLines(ui, id, w, 10).slice(0, room).entries()) {
    ui.text(line, x, ruleY + 7 + i * LORE_ROW, { size: 10, col: C.sub })
  }
}

/** The art, small and whole, with the stars and the stats beside it. */
function drawStrip(c: Context, { ui, game }: ConeSalvageState, cone: ConeItem, x: number, y: number, w: number): void {
  const { rarity } = CONES[cone.id]
  const shade = c.createLinearGradient(x, 0, x + w, 0)
  shade.addColorStop(0, RARITY[rarity])
  shade.addColorStop(0.7, 'rgba(6, 8, 20, 0.85)')
  c.fillStyle = shade
  c.fillRect(x, y, w, STRIP_H)
  Gfx.drawConeArt(c, cone.id, x + 2, y + 1, 74, STRIP_H - 2)
  ui.text('★'.repeat(rarity), x + 82, y + STRIP_H - 18, { size: 11, col: C.gold })
  const stats = coneStatsOf(game, cone)
  STATS.forEach(([key], i) => {
    Gfx.statIcon(c, key, x + w - 48, y + 9 + i * 24)
    ui.text(String(stats[key]), x + w - 5, y + 9 + i * 24, { size: 12, bold: true, align: 'right' })
  })
}
