// The run in short, beside its debug tab.
import type { Context } from '../../../../art/canvas.ts'
import { extend } from '../../../../core/extend.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { debugTab, marked } from '../../../../shell/debug/tabs.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { ENVS } from '../../envs/table.ts'
import { MODES } from '../../tables/tuning.ts'
import type { YurmRun } from '../../types.ts'

/** Of the menu's left window. */
const HEIGHT = 392
const LINE = 18
const CELLS = { most: 10, row: 5, s: 48, step: 54 }

function linesOf(game: Game, run: YurmRun): (readonly [label: string, value: string])[] {
  const { mode, tier, sub, plane, node, phase, gold, lvl, hp, hpMax, diff, diffPlus = 0, strats = [], envs = [] } = run
  return [
    [MODES[mode].name, game.yurmRank(tier, sub).code],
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

const preview = extend(UI, {
  debugYurmPreview(c: Context, x: number, y: number, w: number): void {
    const game = this.game!
    const run = game.yurmRun()
    const left = x + 14
    this.text('Партия Сискайм', left, y + 14, { size: 14, bold: true, serif: true, col: C.gold })
    const foot = 'Вкладка видна только в режиме Сискайм.'
    this.text(this.clip(foot, w - 28, 10), left, y + HEIGHT - 24, { size: 10, col: C.dim })
    if (!run) {
      this.text('Партия не начата.', left, y + 44)
      this.text('Строки партии появятся после её начала.', left, y + 62, { size: 11, col: C.sub })
      return
    }
    const lines = linesOf(game, run)
    lines.forEach(([label, value], i) => {
      const at = y + 42 + LINE * i
      const room = w - 40 - this.measure(label, 11)
      this.text(label, left, at, { size: 11, col: C.sub })
      this.text(this.clip(value, room, 11, true), x + w - 14, at, { size: 11, bold: true, align: 'right' })
    })
    game
      .yurmDeployed(run)
      .slice(0, CELLS.most)
      .forEach((unit, i) => {
        const [column, row] = [i % CELLS.row, Math.floor(i / CELLS.row)]
        this.yurmCell(c, unit, left + CELLS.step * column, y + 54 + LINE * lines.length + CELLS.step * row, CELLS.s)
      })
  },
})

debugTab({
  id: 'yurm',
  label: 'Сискайм',
  icon: 'warp',
  within: (ui) => marked(ui, 'yurm') || !!ui.game?.battle?.yurm,
  draw: (ui, c, x, y, w) => ui.debugYurmPreview(c, x, y, w),
  form: (ui, state, note) => ui.debugYurmForm(state, note, () => ui.held.some((code) => code.startsWith('Shift'))),
})

type Preview = typeof preview
declare module '../../../../shell/ui.ts' {
  interface UI extends Preview {}
}
