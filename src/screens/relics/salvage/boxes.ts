// The confirmation of a relic salvage, and its rules.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { ask, refuse } from '../../../shell/widgets/question.ts'
import { type RelicSalvagePreview, relicSalvage } from '../../../world/relics/salvage.ts'
import { drawDialog } from '../widgets/paint.ts'
import type { RelicSalvageState } from './state.ts'

const RULES = [
  '1. Для разборки доступны неэкипированные и незаблокированные Реликвии. По умолчанию отображаются только Реликвии +0; переключатель «Включать усиленные Реликвии» добавляет в список предметы +1..+15.',
  '2. За каждую разобранную Реликвию начисляется 150 кредитов и Обломки Реликвии (10 шт. базово + 4 шт. за каждый уровень усиления).',
  '3. Метки «Блокировка» (L) и «На выброс» (V) взаимоисключающие: блокировка защищает предмет от разбора, а метка «на выброс» позволяет отобрать ненужные Реликвии в одно нажатие.',
  '4. «Умный выброс» сверяет основные и доп. характеристики с рекомендованными сборками персонажей и защищает редкие комбинации (Скорость, Восст. энергии, криты).',
]
const RULES_BOX = { x: 100, y: 96, w: 440, h: 272 }
const REWARD = { w: 56, h: 48, step: 64 }

function drawPreview(ui: UI, c: Context, { count, hasEnhanced, maxLvl, items }: RelicSalvagePreview, top: number): void {
  const warning = hasEnhanced
    ? `Внимание: среди выбранных есть усиленные Реликвии (до +${maxLvl})!`
    : 'Разобранные Реликвии исчезнут безвозвратно.'
  ui.text(`Выбрано Реликвий: ${count}`, W / 2, top + 28, { bold: true, align: 'center' })
  ui.text(warning, W / 2, top + 50, { size: 10, bold: hasEnhanced, align: 'center', col: hasEnhanced ? C.bad : C.sub })
  ui.text('Вы получите:', W / 2, top + 82, { size: 11, align: 'center', col: C.gold })
  const { w, h, step } = REWARD
  items.forEach(({ id, rar, count }, i) => {
    const [x, y] = [(W - w) / 2 + (i - (items.length - 1) / 2) * step, top + 104]
    Gfx.rarityCell(c, x, y, w, h, rar)
    Gfx.itemIcon(c, id, x + (w - 32) / 2, y + 2, 32)
    ui.text(`×${fmt(count)}`, x + w - 3, y + h - 13, { size: 9, bold: true, align: 'right' })
  })
}

export function openRelicSalvageConfirm(ui: UI, state: RelicSalvageState, preview: RelicSalvagePreview): void {
  const agree = (): void => {
    const done = relicSalvage(state.game, [...state.picked])
    state.picked.clear()
    if (!done) return refuse(ui)
    ui.sfx('chest')
    ui.toast(`Получено: ${done.items.map(({ name, count }) => `${inLang(name)} ×${fmt(count)}`).join(', ')}.`)
  }
  ask(ui, {
    name: 'relic salvage question',
    title: 'Подтверждение разборки',
    body: { w: 380, h: 214, top: 128, buttons: { w: 146, h: 28, rise: 42 }, draw: (c, _x, y) => drawPreview(ui, c, preview, y) },
    answers: [
      ['Разобрать', agree],
      ['Отмена', () => {}],
    ],
    choice: true,
    veil: 0.66,
    still: true,
  })
}

export function openRelicSalvageRules(ui: UI): void {
  ui.push({
    name: 'relic salvage rules',
    still: true,
    draw: () => {
      const { x, y, w, h } = RULES_BOX
      drawDialog(ui, RULES_BOX, 'Правила разборки Реликвий')
      let at = y + 32
      for (const rule of RULES) {
        for (const line of ui.wrap(rule, w - 32, 10)) {
          ui.text(line, x + 16, at, { size: 10 })
          at += 13
        }
        at += 6
      }
      ui.button(W / 2 - 70, y + h - 40, 140, 26, 'Понятно', () => ui.pop(), { active: true })
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') ui.pop()
    },
  })
}
