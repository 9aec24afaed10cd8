// The boxes around the salvage grid: the lock manager, the rules and the confirmation.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { fmt } from '../../../core/format.ts'
import { C, W } from '../../../shell/constants.ts'
import { isDirection } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import { listRow } from '../../../shell/widgets/lists.ts'
import { ask, drawBox, refuse } from '../../../shell/widgets/question.ts'
import { radioMark } from '../../../shell/widgets/switches.ts'
import { type ConeLockMode, type ConeSalvagePreview, coneManageLock, coneSalvage } from '../../../world/growth/cone-salvage.ts'
import type { ConeSalvageState } from './state.ts'

/**
 * The index of a row here is also the cursor position in the lock manager, so reordering the rows
 * means adjusting the starting `sel` and mode there. A row with a heading opens a new group.
 */
const LOCK_MODES: readonly { mode: ConeLockMode; label: string; heading?: string }[] = [
  { mode: 'unlock4', label: 'Все Световые конусы 4★', heading: '• Разблокировать всё' },
  { mode: 'unlock4_extra', label: 'Лишние копии Световых конусов 4★' },
  { mode: 'lock4_down', label: 'Все Световые конусы 4★ и ниже', heading: '• Заблокировать всё' },
]
const LOCK_NOTE =
  'Обратите внимание: опция «Лишние копии Световых конусов 4★» означает, что заблокированным останется только то количество копий одного Светового конуса, которого достаточно для максимального уровня наложения, а остальные разблокируются.'
const LOCK_BOX = { w: 430, h: 288 }

/**
 * The numbers in front are added when drawing. These texts are also the keys in salvage.en.ts, so
 * a changed wording has to be changed there too.
 */
const RULES = [
  'Разобрать можно конусы 3★ и 4★, если они не надеты и не заблокированы. Обычно видны только конусы 1-го уровня с наложением I. Переключатель «Включать усиленные конусы» добавляет улучшенные конусы и конусы с наложением II–V.',
  'Конусы, надетые на героев, заблокированные конусы и конусы 5★ разобрать нельзя.',
  'Каждый конус 3★ даёт «Разрежённый эфир» ×1 (500 опыта конуса), каждый конус 4★ — «Конденсированный эфир» ×3 (6 000 опыта конуса). Усиленные конусы возвращают ещё и эфир за вложенный опыт и наложения.',
  'Опция «Лишние копии Световых конусов 4★» в управлении блокировкой оставляет под замком столько копий, сколько нужно для наложения V, а остальные копии 1-го уровня разблокирует.',
]
const RULES_W = 480
const RULES_ROW = 15

const YIELD_CELL = 48

/**
 * Tests the combined case first, since either of the single checks would also match it and hide
 * half of the warning. Undefined means that the confirmation shows its plain notice instead.
 */
function warningOf({ hasRare4, hasEnhanced, maxLvl }: ConeSalvagePreview): string | undefined {
  if (hasRare4 && hasEnhanced) return `Внимание: выбраны конусы 4★ и усиленные конусы (до ур. ${maxLvl})!`
  if (hasRare4) return 'Внимание: среди выбранных предметов есть Световые конусы 4★!'
  return hasEnhanced ? `Внимание: среди выбранных есть усиленные конусы (до ур. ${maxLvl})!` : undefined
}

/**
 * Opens without a salvage state too; then the locks change and there are no picks to bring up to
 * date. Without a game nothing opens.
 */
export function openConeLockManage(ui: UI, state?: ConeSalvageState): void {
  const { game } = ui
  if (!game) return
  // Has to name the same mode as row 1, where the cursor starts.
  let mode: ConeLockMode | undefined = 'unlock4_extra'
  // Moves cursor and mode together. These closures use `screen`, which is declared further down,
  // so they may run only once ui.push has returned it.
  const choose = (row: number): void => {
    screen.sel = row
    mode = LOCK_MODES[row].mode
    ui.sfx('select')
  }
  // The cursor stays on its row, so the next arrow key goes on from there and sets a mode again.
  const clear = (): void => {
    mode = undefined
    ui.sfx('cancel')
  }
  const apply = (): void => {
    // Enter reaches this even when the button is disabled. The refusal leaves the box open.
    if (!mode) return refuse(ui, 'Выберите режим блокировки.')
    const changed = coneManageLock(game, mode)
    // Must follow the lock change: a picked cone that has just been locked can no longer be
    // salvaged and has to leave the picks.
    state?.syncPicked()
    ui.drop(screen)
    ui.sfx('confirm')
    ui.toast(changed ? `Блокировка обновлена: затронуто конусов — ${changed}.` : 'Изменений блокировки не требуется.')
  }
  const screen = ui.push({
    name: 'cone locks',
    sel: 1,
    draw: (c) => {
      const { w, h } = LOCK_BOX
      const [x, top] = drawBox(ui, 'Управление блокировкой', w, h)
      ui.closeBtn(x + w - 30, top - 10, () => ui.pop())
      let y = top + 18
      // Measured from the top of the box, the rows land at 44, 72 and 126, because the first and
      // third push a heading of 26 in front. The note then starts at 168, and its four lines at
      // most end well above the buttons at 246.
      LOCK_MODES.forEach((row, i) => {
        if (row.heading) {
          ui.text(row.heading, x + 22, y + 7, { bold: true, col: C.gold })
          y += 26
        }
        // The radio mark follows `mode` while the row's highlight follows the cursor; after
        // clearing, the highlight remains with no mark set.
        const item = { label: row.label, iconW: 22, icon: () => radioMark(c, x + 48, y + 12, mode === row.mode) }
        listRow(ui, x + 24, y, w - 48, item, i === screen.sel, { rowH: 26 })
        ui.hit(x + 24, y, w - 48, 26, () => choose(i))
        y += 28
      })
      for (const [i, line] of ui
        .wrap(LOCK_NOTE, w - 40, 10)
        .slice(0, 4)
        .entries()) {
        ui.text(line, W / 2, y + 14 + i * 14, { size: 10, align: 'center', col: C.sub })
      }
      ui.button(W / 2 - 138, top + h - 42, 130, 26, 'Очистить всё', clear, { disabled: !mode })
      ui.button(W / 2 + 8, top + h - 42, 130, 26, 'Подтвердить', apply, { active: !!mode, disabled: !mode })
    },
    key: (key, code) => {
      const count = LOCK_MODES.length
      if (key === 'back') ui.pop()
      else if (key === 'ok') apply()
      else if (code === 'KeyC') clear()
      else if (isDirection(key)) choose((screen.sel + (key === 'left' || key === 'up' ? count - 1 : 1)) % count)
    },
  })
}

/** Salvages the cones of the preview, and no others. */
export function openConeSalvageConfirm(ui: UI, state: ConeSalvageState, preview: ConeSalvagePreview): void {
  const warning = warningOf(preview)
  const draw = (c: Context, _x: number, y: number): void => {
    ui.text(`Выбрано Световых конусов: ${preview.count}`, W / 2, y + 26, { size: 13, bold: true, align: 'center' })
    ui.text(warning ?? 'Разобранные Световые конусы исчезнут безвозвратно.', W / 2, y + 50, {
      size: 11,
      align: 'center',
      col: warning ? C.bad : C.sub,
    })
    ui.text('Вы получите:', W / 2, y + 80, { align: 'center', col: C.gold })
    preview.items.forEach(({ id, rar, count }, i) => {
      // Centres the row for any number of items. Two items get the offsets −0.5 and 0.5, times 64,
      // so their middles lie 32 to either side, with a gap of 16 between the cells.
      const middle = W / 2 + (i - (preview.items.length - 1) / 2) * (YIELD_CELL + 16)
      Gfx.rarityCell(c, middle - YIELD_CELL / 2, y + 102, YIELD_CELL, YIELD_CELL, rar)
      Gfx.itemIcon(c, id, middle - 20, y + 104, 40)
      ui.text(`×${fmt(count)}`, middle, y + 155, { bold: true, align: 'center' })
    })
  }
  const agree = (): void => {
    // Works from the uids of the preview, so what goes is what the box has listed. The picks are
    // cleared whether or not the salvage succeeds, and no reward is announced after a failure.
    const done = coneSalvage(state.game, preview.uids)
    state.picked.clear()
    if (!done) return refuse(ui)
    ui.sfx('chest')
    ui.toast(`Получено: ${done.items.map(({ name, count }) => `${name} ×${count}`).join(', ')}.`)
  }
  ask(ui, {
    name: 'cone salvage question',
    title: 'Подтверждение разборки',
    body: { w: 460, h: 226, draw },
    answers: [
      ['Разобрать', agree],
      ['Отмена', () => {}],
    ],
    choice: true,
  })
}

export function openConeSalvageRules(ui: UI): void {
  ui.push({
    name: 'cone salvage rules',
    draw: () => {
      const paragraphs = RULES.map((rule) => ui.wrap(rule, RULES_W - 72, 11))
      // The 80 are 28 above the text, 42 for the button's place and 10 of air. Four rules of three
      // lines each would give 80 + 4 × 55 = 300: the text ends at 248 and the button starts at
      // 258.
      const h = 80 + paragraphs.reduce((sum, lines) => sum + lines.length * RULES_ROW + 10, 0)
      const [x, top] = drawBox(ui, 'Правила разборки Световых конусов', RULES_W, h)
      ui.closeBtn(x + RULES_W - 30, top - 10, () => ui.pop())
      let y = top + 28
      paragraphs.forEach((lines, i) => {
        ui.text(`${i + 1}.`, x + 24, y, { size: 11, bold: true, col: C.gold })
        for (const [row, line] of lines.entries()) ui.text(line, x + 44, y + row * RULES_ROW, { size: 11 })
        y += lines.length * RULES_ROW + 10
      })
      ui.button(W / 2 - 60, top + h - 42, 120, 26, 'Понятно', () => ui.pop(), { active: true })
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') ui.pop()
    },
  })
}
