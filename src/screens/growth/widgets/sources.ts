// Where a material that is short comes from, and the ways that lead there.
import { ITEMS } from '../../../core/content/items.ts'
import { extend } from '../../../core/extend.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { ask, refuse } from '../../../shell/widgets/question.ts'
import { traceSource } from '../../../world/growth/material-lines.ts'
import type { DomainRow } from '../../../world/guide/sources.ts'
import { itemCell } from './parts.ts'

const BOX = { x: (W - 340) / 2, y: 150, w: 340, h: 160 }

function farm(ui: UI, { id }: DomainRow, options?: { target: boolean }): void {
  ui.openQuickFarm(id, Math.max(0, ui.game!.tiersOpen().lastIndexOf(true)), options)
}

const sources = extend(UI, {
  upSourceText(id: string): string {
    const { row, src } = this.game!.needSource(id)
    return row ? src : traceSource(id)
  },

  /** The open domain that gives the item for fuel coupons. */
  traceQuickRow(id: string): DomainRow | undefined {
    const row = this.game?.needSource(id).row
    return row?.open && this.game?.domainCoupons(row.id) ? row : undefined
  },

  /** The window that tells where an item is found. `key` is the hero who needs it, if it is a hero. */
  upSource(key: string | undefined, id: string): void {
    const row = this.traceQuickRow(id)
    const source = this.upSourceText(id)
    const close = (): void => void this.pop()
    const fetch = (): void => {
      this.drop(screen)
      if (key) this.traceQuick(key, id)
      else this.upQuickFarm(id)
    }
    const screen = this.push({
      name: 'source',
      draw: (c) => {
        const { x, y, w, h } = BOX
        this.win(x, y, w, h, { title: 'Где взять', alpha: 1 })
        this.closeBtn(x + w - 30, y + 8, close)
        itemCell(c, id, x + 18, y + 22, 48)
        const below = paragraph(this, ITEMS[id].name, x + 78, y + 24, w - 116, 2, { size: 13, bold: true, col: C.gold })
        const held = fmt(this.game?.state.inv.items[id] ?? 0)
        this.text(`${t('В наличии', 'Owned')}: ${held}`, x + 78, below + 3, { size: 11, col: C.sub })
        paragraph(this, source, x + 18, y + 79, w - 36, 3, { size: 11 })
        if (row) this.button(x + 18, y + h - 38, 160, 24, 'Быстрое получение', fetch)
        this.button(x + w - 118, y + h - 38, 100, 24, 'Закрыть', close, { active: !row })
      },
      key: (key) => {
        if (key === 'ok' || key === 'back') close()
      },
    })
  },

  upQuickFarm(id: string): void {
    const row = this.traceQuickRow(id)
    if (row) farm(this, row)
    else refuse(this, 'Это нельзя получить за Топливные купоны.')
  },

  /** The quick farm for a hero: first the offer to make that hero the guide's target. */
  traceQuick(key: string, id: string): void {
    const game = this.game!
    const row = this.traceQuickRow(id)
    if (!row) return refuse(this, 'Этот материал нельзя получить за Топливные купоны.')
    if (game.guideTarget() === key) return farm(this, row)
    const name = this.shortName(key)
    const asTarget = (): void => {
      game.setGuideTarget(key)
      this.toast(t(`Цель развития: ${name}.`, `Build target: ${name}.`))
      farm(this, row)
    }
    ask(this, {
      name: 'growth target',
      title: 'Цель развития',
      text: t(
        `Назначить персонажа «${name}» целью развития? Тогда быстрое получение остановится, когда материалов для Следов хватит, а Тавренц покажет, где брать остальное.`,
        `Make ${name} your build target? Quick farming will then stop once there are enough materials for the Traces, and Tavrenz will show where to find the rest.`,
      ),
      answers: [
        ['Сделать целью', asTarget],
        ['Только получить', () => farm(this, row, { target: false })],
      ],
      choice: true,
    })
  },

  /** Once the story has opened the domains, it leads to the one that pays credits. */
  upNoCredits(): void {
    if (!this.game?.state.flags.express_intro) return refuse(this, 'Не хватает кредитов.')
    refuse(this, 'Не хватает кредитов. Их приносит Дрескол.')
    this.openIpg('index')
    this.showGuideCategory('golden')
  },
})

type Sources = typeof sources
declare module '../../../shell/ui.ts' {
  interface UI extends Sources {}
}
