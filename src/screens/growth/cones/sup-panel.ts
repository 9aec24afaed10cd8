// The panel of superimposition: the effect as it is, and the copies or the item that raise it.
import type { Context } from '../../../art/canvas.ts'
import { CONES } from '../../../core/content/cones.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneSupMode } from '../../../world/growth/cone-levels.ts'
import { MOST_SUP, wornCones } from '../../../world/growth/cone-stock.ts'
import { drawEffect, drawSupChip, effectTitle } from '../../roster/cones/parts.ts'
import { P } from '../widgets/panel-spec.ts'
import { itemCell, levelText } from '../widgets/parts.ts'
import type { ConeScreen } from './cone-screen.ts'

const LEFT = P.x + 14
const WIDTH = P.w - 28
const HEADING_Y = P.y + 190
const LIST_Y = HEADING_Y + 22
const FOOT_Y = P.y + P.h - 52
const FOOT = { size: 10, col: C.sub }

/** The line under the copies, and why none is listed. */
function copiesNote(game: Game, cone: ConeItem, listed: number): string {
  const worn = wornCones(game.state)
  const others = game.state.inv.cones.filter(({ id, uid }) => id === cone.id && uid !== cone.uid)
  const locked = others.filter(({ uid, lock }) => lock && !worn.has(uid)).length
  if (!listed && locked) {
    return t(
      `Копий под замком: ${locked}. Чтобы наложить копию, снимите с неё замок в инвентаре.`,
      `Locked copies: ${locked}. To use a copy, unlock it in the inventory.`,
    )
  }
  if (others.length) return 'Надетую копию потратить нельзя.'
  return coneSupMode(game) === 'auto'
    ? 'Копий нет. Дубликаты накладываются сами: режим меняется в настройках.'
    : 'Копий нет. Получите ещё один такой конус.'
}

export function drawSup(c: Context, screen: ConeScreen, copies: readonly ConeItem[]): void {
  const { ui } = screen
  const { id, sup } = screen.cone()
  const special = CONES[id].kaiskyn
  ui.win(P.x, P.y, P.w, P.h, { alpha: 0.93, title: 'Наложение' })
  for (let level = 1; level <= MOST_SUP; level++) {
    drawSupChip(ui, level, LEFT + (level - 1) * 48.5, P.y + 22, 44, 26, level === sup ? 'shown' : level < sup ? 'lit' : 'dark')
  }
  ui.text(ui.clip(effectTitle(id), WIDTH, 12, true, true), LEFT, P.y + 62, { bold: true, serif: true, col: C.gold })
  drawEffect(ui, id, sup, LEFT, P.y + 82, WIDTH, 11, 6)
  rule(c, LEFT, HEADING_Y - 9, WIDTH)
  ui.text(special ? 'Спецзаказ Кайскин' : 'Копии этого конуса', LEFT, HEADING_Y, { size: 11, bold: true, col: C.gold })
  if (special) drawSpecialOrder(c, screen, sup)
  else drawCopies(screen, sup, copies)
}

function drawCopies(screen: ConeScreen, sup: number, copies: readonly ConeItem[]): void {
  const { ui, game } = screen
  const rows = copies.map((copy): ListItem => {
    const label = `${levelText(copy.lvl ?? 1)} · S${copy.sup}`
    const sum = sup + copy.sup
    if (sum > MOST_SUP) return { label, right: 'выше S5 нельзя', rcol: C.dim }
    return { label, right: `S${sup} + S${copy.sup} = S${sum}`, rcol: C.ok }
  })
  const onClick = (row: number): void => {
    if (row === screen.supSel) return screen.supAct()
    screen.supSel = row
    ui.sfx('select')
  }
  ui.list(LEFT - 4, LIST_Y, WIDTH + 8, rows, screen.supSel, { rowH: 27, max: 5, size: 11, scroll: screen.supSc, onClick })
  paragraph(ui, copiesNote(game, screen.cone(), copies.length), LEFT, FOOT_Y + 12, WIDTH, 2, FOOT)
}

function drawSpecialOrder(c: Context, screen: ConeScreen, sup: number): void {
  const { ui, game } = screen
  const held = game.state.inv.items.kaiskyn_sup ?? 0
  const top = sup >= MOST_SUP
  c.fillStyle = 'rgba(255, 255, 255, 0.06)'
  c.fillRect(LEFT, LIST_Y, WIDTH, 56)
  itemCell(c, 'kaiskyn_sup', LEFT + 6, LIST_Y + 6, 44)
  ui.text('Наложитель (спецзаказ)', LEFT + 58, LIST_Y + 12, { size: 11, bold: true })
  const step = top ? 'предел S5' : `S${sup} → S${sup + 1}`
  ui.text(`В наличии: ${held} · ${step}`, LEFT + 58, LIST_Y + 31, { size: 10, col: held ? C.ok : C.sub })
  if (top) {
    paragraph(ui, 'Достигнут максимальный уровень наложения S5.', LEFT, LIST_Y + 70, WIDTH, 2, { size: 11, col: C.gold })
    paragraph(ui, 'Все 5 уровней наложения этого конуса открыты.', LEFT, FOOT_Y, WIDTH, 3, FOOT)
    return
  }
  const [label, note] = held
    ? [`Наложить до S${sup + 1}`, 'Один «Наложитель (спецзаказ)» повышает наложение конуса Кайскин на 1 уровень.']
    : ['Открыть Магазин Кайскин', 'Продаётся в Магазине Кайскин (Зебрер) за 2 облигации Кайскин.']
  ui.button(LEFT, LIST_Y + 68, WIDTH, 28, label, () => screen.supAct(), { bold: true, active: held > 0 })
  paragraph(ui, note, LEFT, FOOT_Y, WIDTH, 3, FOOT)
}
