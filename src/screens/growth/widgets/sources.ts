// Where a material that is short comes from, and the ways that lead there.
import { ITEMS } from '../../../core/content/items.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { ask, refuse } from '../../../shell/widgets/question.ts'
import { traceSource } from '../../../world/growth/material-lines.ts'
import { guideTarget, setGuideTarget } from '../../../world/guide/chosen.ts'
import { type DomainRow, needSource } from '../../../world/guide/sources.ts'
import { tiersOpen } from '../../../world/quests/domains.ts'
import { openIpg, showGuideCategory } from '../../navigation/guide/book.ts'
import { openQuickFarm } from '../../relics/domains/quick-farm.ts'
import { domainCoupons } from '../../relics/domains/rules/quick-runs.ts'
import { itemCell } from './parts.ts'

const BOX = { x: (W - 340) / 2, y: 150, w: 340, h: 160 }

function farm(ui: UI, { id }: DomainRow, options?: { target: boolean }): void {
  openQuickFarm(ui, id, Math.max(0, tiersOpen(ui.game!).lastIndexOf(true)), options)
}

export function upSourceText(ui: UI, id: string): string {
  const { row, src } = needSource(ui.game!, id)
  return row ? src : traceSource(id)
}

/** The open domain that gives the item for fuel coupons. */
export function traceQuickRow(ui: UI, id: string): DomainRow | undefined {
  const row = ui.game && needSource(ui.game, id).row
  return row?.open && domainCoupons(row.id) ? row : undefined
}

/** The window that tells where an item is found. `key` is the hero who needs it, if it is a hero. */
export function upSource(ui: UI, key: string | undefined, id: string): void {
  const row = traceQuickRow(ui, id)
  const source = upSourceText(ui, id)
  const close = (): void => void ui.pop()
  const fetch = (): void => {
    ui.drop(screen)
    if (key) traceQuick(ui, key, id)
    else upQuickFarm(ui, id)
  }
  const screen = ui.push({
    name: 'source',
    draw: (c) => {
      const { x, y, w, h } = BOX
      ui.win(x, y, w, h, { title: 'Где взять', alpha: 1 })
      ui.closeBtn(x + w - 30, y + 8, close)
      itemCell(c, id, x + 18, y + 22, 48)
      const below = paragraph(ui, ITEMS[id].name, x + 78, y + 24, w - 116, 2, { size: 13, bold: true, col: C.gold })
      const held = fmt(ui.game?.state.inv.items[id] ?? 0)
      ui.text(`${inLang('В наличии')}: ${held}`, x + 78, below + 3, { size: 11, col: C.sub })
      paragraph(ui, source, x + 18, y + 79, w - 36, 3, { size: 11 })
      if (row) ui.button(x + 18, y + h - 38, 160, 24, 'Быстрое получение', fetch)
      ui.button(x + w - 118, y + h - 38, 100, 24, 'Закрыть', close, { active: !row })
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') close()
    },
  })
}

export function upQuickFarm(ui: UI, id: string): void {
  const row = traceQuickRow(ui, id)
  if (row) farm(ui, row)
  else refuse(ui, 'Это нельзя получить за Топливные купоны.')
}

/** The quick farm for a hero: first the offer to make that hero the guide's target. */
export function traceQuick(ui: UI, key: string, id: string): void {
  const game = ui.game!
  const row = traceQuickRow(ui, id)
  if (!row) return refuse(ui, 'Этот материал нельзя получить за Топливные купоны.')
  if (guideTarget(game) === key) return farm(ui, row)
  const name = shortName(ui, key)
  const asTarget = (): void => {
    setGuideTarget(game, key)
    ui.toast(t(`Цель развития: ${name}.`, `Build target: ${name}.`))
    farm(ui, row)
  }
  ask(ui, {
    name: 'growth target',
    title: 'Цель развития',
    text: t(
      `Назначить персонажа «${name}» целью развития? Тогда быстрое получение остановится, когда материалов для Следов хватит, а Тавренц покажет, где брать остальное.`,
      `Make ${name} your build target? Quick farming will then stop once there are enough materials for the Traces, and Tavrenz will show where to find the rest.`,
    ),
    answers: [
      ['Сделать целью', asTarget],
      ['Только получить', () => farm(ui, row, { target: false })],
    ],
    choice: true,
  })
}

/** Once the story has opened the domains, it leads to the one that pays credits. */
export function upNoCredits(ui: UI): void {
  if (!ui.game?.state.flags.express_intro) return refuse(ui, 'Не хватает кредитов.')
  refuse(ui, 'Не хватает кредитов. Их приносит Дрескол.')
  openIpg(ui, 'index')
  showGuideCategory(ui, 'golden')
}
