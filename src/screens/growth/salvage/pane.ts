// The side pane of the salvage grid: the cone that was touched last.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { CONES } from '../../../core/content/cones.ts'
import { PATHS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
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
const STRIP_H = 56
const LORE_ROW = 13

/**
 * Runs from top to bottom at fixed offsets down to the effect; from there each y depends on how
 * long the text above it is.
 */
export function drawLeft(c: Context, state: ConeSalvageState, cone: ConeItem | undefined): void {
  const { ui, game } = state
  const { px, pw } = salvageBox(ui)
  const [x, w] = [px + MARGIN, pw - 2 * MARGIN]
  ui.win(px, TOP, pw, BOTTOM - TOP, { alpha: 0.88 })
  // With no cone the pane shows a placeholder, but under an open sort list it stays an empty
  // window, so the two don't overlap.
  if (!cone) return state.sortMenu ? undefined : drawPlaceholder(ui, c, x, w)

  const { id, sup } = cone
  const { name, path, rarity } = CONES[id]
  ui.text(ui.fitText(name, 12, w, true), x, TOP + 11, { bold: true, col: RARITY[rarity] })
  c.fillStyle = RARITY[rarity]
  c.fillRect(x, TOP + 27, w, 1)
  drawStrip(c, state, cone, x, TOP + 32, w)

  const { lvl, cap } = coneLvlOf(game, cone)
  ui.text(`Ур. ${lvl}/${cap}`, x, TOP + 98, { size: 13, bold: true })
  drawLockBadge(ui, cone, x + w - 20, TOP + 94, () => state.toggleLock(cone))
  Gfx.pathIcon(c, path, x, TOP + 119, 12, C.sub)
  ui.text(`Только для Пути «${PATHS[path].name}»`, x + 17, TOP + 120, { size: 10, col: C.sub, within: w - 17, stop: true })
  // The list of sorts lies over the rest.
  if (state.sortMenu) return
  Gfx.supBadge(c, x, TOP + 136, sup)
  ui.text(`Наложение ур. ${sup}`, x + 17, TOP + 137, { size: 10, col: C.gold })
  ui.text(effectTitle(id), x, TOP + 157, { size: 11, bold: true, col: C.gold, within: w, stop: true })

  // The length of the effect varies by cone, so the dividing line and the lore start from the y
  // that drawEffect returns.
  const ruleY = drawEffect(ui, id, sup, x, TOP + 173, w, 10, 5) + 5
  rule(c, x, ruleY, w)
  // As many lore lines as fit above the pane's lower edge: with ruleY at 300, (398 − 300) / 13
  // gives 7. The floor of one keeps a line of lore even under a very long effect.
  const room = Math.max(1, Math.floor((BOTTOM - 14 - ruleY) / LORE_ROW))
  for (const [i, line] of loreLines(ui, id, w, 10).slice(0, room).entries()) {
    ui.text(line, x, ruleY + 7 + i * LORE_ROW, { size: 10, col: C.sub })
  }
}

function drawPlaceholder(ui: UI, c: Context, x: number, w: number): void {
  // Icon and frame share their middle: the frame runs from 150 to 238 and the icon from 178 to
  // 210, both centred on 194.
  const middle = x + w / 2
  ui.frameLine(middle - 32, 150, 64, 88, '#39427a')
  Gfx.menuIcon(c, 'cones', middle - 16, 178, 32, '#39427a')
  for (const [i, line] of ui.wrap('Выберите предмет для разбора', w, 11).entries()) {
    ui.text(line, middle, 252 + i * 14, { size: 11, align: 'center', col: C.sub })
  }
}

/** A slice of the art, with the stars and the stats on it. */
function drawStrip(c: Context, { ui, game }: ConeSalvageState, cone: ConeItem, x: number, y: number, w: number): void {
  const { rarity } = CONES[cone.id]
  // On a wide screen w is 216, so the art is 302 high and is moved up by 91: the strip shows its
  // rows from 91 to 147. The art is drawn 108 by 151 and then doubled.
  const artH = Math.round(w * 1.4)
  // Confines the clip, the shift and the scale to the art. Without the matching restore, the
  // shade, stars and stats would be clipped and doubled too.
  c.save()
  c.beginPath()
  c.rect(x, y, w, STRIP_H)
  c.clip()
  // Painted at half its size: every step through the grid may need a new one.
  c.translate(x, y - Math.round(artH * 0.3))
  c.scale(2, 2)
  Gfx.drawConeArt(c, cone.id, 0, 0, w / 2, Math.round(artH / 2))
  c.restore()
  // Clear on the left and dark on the right, so that the stats stay readable over bright art. At a
  // width of 216 the full shade is reached at about 168, where the stat icons begin.
  const shade = c.createLinearGradient(x, 0, x + w, 0)
  shade.addColorStop(0.35, 'rgba(6, 8, 20, 0)')
  shade.addColorStop(0.78, 'rgba(6, 8, 20, 0.85)')
  c.fillStyle = shade
  c.fillRect(x, y, w, STRIP_H)
  c.fillStyle = 'rgba(6, 8, 20, 0.7)'
  // A dark plate as wide as the stars, with 4 to spare on either side.
  c.fillRect(x, y + STRIP_H - 14, ui.measure('★'.repeat(rarity), 10) + 8, 14)
  ui.text('★'.repeat(rarity), x + 4, y + STRIP_H - 12, { size: 10, col: C.gold })
  const stats = coneStatsOf(game, cone)
  // Rows start 5 down and step by 17, which leaves room for three; a fourth would begin at 56, the
  // very edge of the strip.
  STATS.forEach(([key], i) => {
    Gfx.statIcon(c, key, x + w - 48, y + 5 + i * 17)
    ui.text(String(stats[key]), x + w - 5, y + 6 + i * 17, { size: 11, bold: true, align: 'right' })
  })
}
