// The left side of the cone screen: the column of tabs, the wearer and the lock, and the card itself.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { CONES } from '../../../core/content/cones.ts'
import { PATHS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { linesOf, paragraph } from '../../../shell/widgets/paragraph.ts'
import { drawLockBadge } from '../../roster/cones/parts.ts'
import { openConeTarget } from '../../roster/cones/wearer.ts'
import type { ConeScreen } from './cone-screen.ts'

/** The places in `NAV`. The first is no tab: it opens the cone's page. */
export const TAB = { info: 0, up: 1, sup: 2 } as const

const NAV = [
  { id: 'info', icon: 'info', label: 'Подробнее' },
  { id: 'up', icon: 'cones', label: 'Повысить уровень' },
  { id: 'sup', icon: 'warp', label: 'Наложить' },
] as const

export const CONE_X = 250
export const FLOAT_Y = 150
/** As large as on the cone's page, so that one painting serves both. */
const CARD = { y: 72, w: 166, h: 230, tilt: 0.045 }
const COLUMN = { x: 10, y: 54, w: 130, step: 44, disc: 17 }

export function drawCard(c: Context, screen: ConeScreen, many: boolean): void {
  const { ui } = screen
  const { id, sup } = screen.cone()
  const { name, path, rarity } = CONES[id]
  const { y, w, h, tilt } = CARD
  Gfx.drawConeCard(c, id, CONE_X - w / 2, y, w, h, { sup, tilt })
  ui.hit(CONE_X - w / 2, y, w, h, () => screen.pick(TAB.info))

  const style = { size: 14, bold: true, serif: true, align: 'center', col: C.gold } as const
  const rowY = paragraph(ui, name, CONE_X, y + h + 16, 168, 2, style) + 6
  const [pathName, stars] = [PATHS[path].name, '★'.repeat(rarity)]
  const nameW = ui.measure(pathName, 11)
  const left = Math.round(CONE_X - (26 + nameW + ui.measure(stars, 11)) / 2)
  Gfx.pathIcon(c, path, left, rowY - 1, 14, C.brassHi)
  ui.text(pathName, left + 18, rowY, { size: 11 })
  ui.text(stars, left + 26 + nameW, rowY, { size: 11, col: RARITY[rarity] })
  if (!many) return
  for (const step of [-1, 1]) {
    const x = CONE_X + step * 98
    ui.keycap(x - 7, y + h + 18, step < 0 ? 'Q' : 'E')
    ui.hit(x - 16, y + h + 6, 32, 40, () => screen.setCone(step))
  }
}

function drawEntry(c: Context, screen: ConeScreen, entry: number, label: string): void {
  const { ui } = screen
  const { x, w, step, disc } = COLUMN
  const middle = COLUMN.y + entry * step + step / 2
  const current = entry === screen.tab
  c.beginPath()
  c.arc(x + disc, middle, disc, 0, Math.PI * 2)
  c.fillStyle = current ? '#8a6a2e' : 'rgba(10, 14, 40, 0.85)'
  c.fill()
  c.strokeStyle = current ? C.brassHi : C.brassDk
  c.lineWidth = 1.5
  c.stroke()
  Gfx.menuIcon(c, NAV[entry].icon, x + disc - 12, middle - 12, 24, current ? '#fff8dc' : undefined)
  const style = { bold: current, col: current ? C.gold : C.cream }
  const lines = linesOf(ui, label, w - 42, 2, style)
  for (const [i, line] of lines.entries()) ui.text(line, x + 42, middle - 7 * lines.length + 14 * i + 1, style)
  ui.hit(x, middle - step / 2, w, step, () => screen.pick(entry))
}

export function drawColumn(
  c: Context,
  screen: ConeScreen,
  { ascends, holder, short }: { ascends: boolean; holder: string | undefined; short: boolean },
): void {
  const { ui } = screen
  const { x, w } = COLUMN
  for (const [i, { label }] of NAV.entries()) drawEntry(c, screen, i, i === TAB.up && ascends ? 'Возвысить' : label)

  const y = COLUMN.y + NAV.length * COLUMN.step + 18
  const style = { size: 11, col: holder ? C.ok : C.dim }
  const lines = linesOf(ui, holder ? `Надет: ${shortName(ui, holder)}` : 'Не надет', w - 26, 2, style)
  for (const [i, line] of lines.entries()) ui.text(line, x, y + 11 - 6.5 * lines.length + 13 * i, style)
  drawLockBadge(ui, screen.cone(), x + w - 20, y, () => screen.toggleLock())
  ui.button(x, y + 32, w, 24, 'Надеть на…', () => openConeTarget(ui, screen.coneUid), { icon: 'chars', size: 11 })
  if (screen.tab !== TAB.up) return
  ui.button(x, 428, w, 24, 'Быстрое получение', () => screen.quickGet(), { size: 11, disabled: !short })
  ui.keycap(x + w + 5, 434, 'R')
}
