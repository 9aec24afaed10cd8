// From a row of the guide to its place: on a journey, for a look, or for fuel coupons.

import type { Context } from '../../../art/canvas.ts'
import { vgrad } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import { canSaveHere } from '../../../shell/saves/slots.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { GuideRow } from '../../../world/guide/entries.ts'
import { guideHop, guideSite } from '../../../world/guide/sites.ts'
import { tiersOpen } from '../../../world/quests/domains.ts'
import { openDomain } from '../../relics/domains/domain-screen.ts'
import { openQuickFarm } from '../../relics/domains/quick-farm.ts'
import { domainCoupons } from '../../relics/domains/rules/quick-runs.ts'
import { navTravel } from '../chart/ways.ts'
import { type Box, outline, PAPER, write } from './paper.ts'
import { AT_PLACE } from './sections.ts'

const stay = (): void => {}

function openAtSite(ui: UI, { kind, id }: GuideRow): void {
  if (kind === 'calyx') ui.openCalyx(stay, [id])
  else AT_PLACE[kind]?.(ui)
}

/** Back to the field at once. A scene that waited for one of the screens goes on. */
export function guideLeave(ui: UI): void {
  for (const screen of ui.screens) ui.drop(screen)
  if (ui.game?.pending?.type === 'ui') ui.finishPending()
}

export function guideQuick(ui: UI, row: GuideRow | undefined): void {
  const game = ui.game!
  if (row?.kind !== 'calyx' || !domainCoupons(row.id)) return refuse(ui, 'Здесь Топливные купоны не принимают.')
  if (!row.open) return refuse(ui, row.why ?? undefined)
  openQuickFarm(ui, row.id, Math.max(0, tiersOpen(game).lastIndexOf(true)))
}

/** A domain's own screen, whose start button makes the journey. */
export function guideView(ui: UI, row: GuideRow | undefined): void {
  if (row?.kind !== 'calyx') return refuse(ui)
  ui.sfx('select')
  openDomain(ui, row.id, stay, { enter: () => guideEnter(ui, row) })
}

/** Whether the coupons held pay for a run; nothing where the row takes none now. */
export function guideCouponsFor(ui: UI, row: GuideRow | undefined): { enough: boolean } | undefined {
  const game = ui.game!
  const price = row?.kind === 'calyx' && row.open ? domainCoupons(row.id) : 0
  return price ? { enough: (game.state.inv.items.fuelv ?? 0) >= price } : undefined
}

export function guideEnter(ui: UI, row: GuideRow): void {
  const game = ui.game!
  if (!row.open) return refuse(ui, row.why ?? undefined)
  if (game.state.quov) return refuse(ui, 'Из Зебрер телепорт не работает.')
  if (game.fighting()) return refuse(ui, 'Сначала закончите бой')
  const hop = guideHop(game, guideSite(game, row.kind, row.id))
  if (!hop.ok) return refuse(ui, hop.why)
  if (hop.here) guideLeave(ui)
  else if (canSaveHere(ui)) navTravel(ui, hop.dest)
  else return refuse(ui, 'Телепорт работает у якоря пространства или в безопасной зоне.')
  openAtSite(ui, row)
}

/** The way from a mode's window to the place where it is played. */
export function guideGoTo(ui: UI, c: Context, stage: Box, row: GuideRow, label: string): void {
  const box = { x: stage.x + 60, y: stage.y + stage.h - 40, w: stage.w - 80, h: 26 }
  const { x, y, w, h } = box
  vgrad(
    c,
    y,
    y + h,
    [
      [0, PAPER.card],
      [1, PAPER.faded],
    ],
    x,
    w,
  )
  outline(c, box, PAPER.rim, 1, 0.5)
  for (const end of [x + 12, x + w - 12]) ui.diamond(end, y + h / 2, 3, C.brass, C.brassDk)
  write(ui, label, x + w / 2, y + 7, { bold: true, align: 'center' })
  ui.hit(x, y, w, h, () => guideEnter(ui, row))
}
