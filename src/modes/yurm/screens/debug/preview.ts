// The run in short, beside its debug tab.
import type { Context } from '../../../../art/canvas.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { debugTab, marked } from '../../../../shell/debug/tabs.ts'
import type { UI } from '../../../../shell/ui.ts'
import { ENVS } from '../../envs/table.ts'
import { yurmRank, yurmRun } from '../../run/record.ts'
import { yurmDeployed } from '../../run/roster.ts'
import { MODES } from '../../tables/tuning.ts'
import type { YurmRun } from '../../types.ts'
import { yurmCell } from '../kit/widgets.ts'
import { debugYurmForm } from './form.ts'

/** Of the menu's left window. */
const HEIGHT = 392
const LINE = 18
const CELLS = { most: 10, row: 5, s: 48, step: 54 }

function linesOf(run: YurmRun): (readonly [label: string, value: string])[] {
  const { mode, tier, sub, plane, node, phase, gold, lvl, hp, hpMax, diff, diffPlus = 0, strats = [], envs = [] } = run
  return [
    [MODES[mode].name, yurmRank(tier, sub).code],
    ['Измерение / узел', `${plane + 1} / ${node + 1}`],
    ['Фаза', phase],
    ['Монеты, уровень', `${gold}, ${lvl}`],
    ['НР команды', `${hp} / ${hpMax}`],
    ['Сложность', String(diff + diffPlus)],
    ['Стратегий', String(strats.length)],
    ['Среды', envs.map((id) => inLang(ENVS[id].name)).join(', ') || 'нет'],
    ['Аффиксы', String(run.affixes?.length ?? 0)],
  ]
}

export function debugYurmPreview(ui: UI, c: Context, x: number, y: number, w: number): void {
  const game = ui.game!
  const run = yurmRun(game)
  const left = x + 14
  ui.text('Партия Сискайм', left, y + 14, { size: 14, bold: true, serif: true, col: C.gold })
  const foot = 'Вкладка видна только в режиме Сискайм.'
  ui.text(foot, left, y + HEIGHT - 24, { size: 10, col: C.dim, within: w - 28 })
  if (!run) {
    ui.text('Партия не начата.', left, y + 44)
    ui.text('Строки партии появятся после её начала.', left, y + 62, { size: 11, col: C.sub })
    return
  }
  const lines = linesOf(run)
  lines.forEach(([label, value], i) => {
    const at = y + 42 + LINE * i
    const room = w - 40 - ui.measure(label, 11)
    ui.text(label, left, at, { size: 11, col: C.sub })
    ui.text(value, x + w - 14, at, { size: 11, bold: true, align: 'right', within: room })
  })
  yurmDeployed(run)
    .slice(0, CELLS.most)
    .forEach((unit, i) => {
      const [column, row] = [i % CELLS.row, Math.floor(i / CELLS.row)]
      yurmCell(ui, c, unit, left + CELLS.step * column, y + 54 + LINE * lines.length + CELLS.step * row, CELLS.s)
    })
}

debugTab({
  id: 'yurm',
  label: 'Сискайм',
  icon: 'warp',
  within: (ui) => marked(ui, 'yurm') || !!ui.game?.battle?.yurm,
  draw: (ui, c, x, y, w) => debugYurmPreview(ui, c, x, y, w),
  form: (ui, state, note) => debugYurmForm(ui, state, note, () => ui.held.some((code) => code.startsWith('Shift'))),
})
