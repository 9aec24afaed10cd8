// The last runs, each with its report.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import { yurm } from '../../run/record.ts'
import { bondOf } from '../../tables/bonds.ts'
import { UNITS } from '../../tables/units.ts'
import type { YurmRecord } from '../../types.ts'
import { openYurmReport } from '../battle/report.ts'
import { unitName } from '../board/names.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack } from '../kit/widgets.ts'

const BOX = { x: 16, y: 48, w: 608, h: 394 }
const ROW = { x: BOX.x + 8, y: BOX.y + 38, w: BOX.w - 16, h: 19 }
const SHOWN = 18
const COLUMNS = { date: 26, mode: 114, rank: 186, end: 236, hp: 330, best: 360, bonds: 434, strats: 610 }
const HEADS = [
  ['Дата', COLUMNS.date],
  ['Режим', COLUMNS.mode],
  ['Ранг', COLUMNS.rank],
  ['Итог', COLUMNS.end],
  ['НР', COLUMNS.hp - 16],
  ['Лучший', COLUMNS.best],
  ['Связи', COLUMNS.bonds],
] as const

/** 27.12 08:05, by the player's own clock. */
function dateOf(at: number): string {
  const date = new Date(at)
  const two = (n: number): string => String(n).padStart(2, '0')
  const [day, month] = [two(date.getDate()), two(date.getMonth() + 1)]
  return `${t(`${day}.${month}`, `${month}/${day}`)} ${two(date.getHours())}:${two(date.getMinutes())}`
}

function drawRun(ui: UI, c: Context, run: YurmRecord['hist'][number], y: number): void {
  const { at, mode, rank, cleared, hp, best, bonds, strats } = run
  const small = { size: 11 }
  ui.text(dateOf(at), COLUMNS.date, y, { ...small, col: C.sub })
  ui.text(mode === 'quick' ? t('Быстрая', 'Quick') : 'Стандарт', COLUMNS.mode, y, small)
  ui.text(rank, COLUMNS.rank, y, { ...small, bold: true, col: K.gold })
  ui.text(cleared ? t('победа', 'won') : t('без победы', 'not won'), COLUMNS.end, y, { ...small, col: cleared ? C.ok : C.bad })
  ui.text(String(hp), COLUMNS.hp, y, { ...small, align: 'right' })
  if (best && UNITS[best.id]) ui.text(unitName(ui.game!, best.id), COLUMNS.best, y, { ...small, within: 64 })
  bonds.slice(0, 8).forEach(({ k }, i) => {
    const x = COLUMNS.bonds + 13 * i
    if (!Gfx.yurmBondIcon(c, k, x, y, 12, bondOf(k)?.col)) rect(c, '#5a5e72', x + 1, y + 2, 9, 9)
  })
  const { length } = strats
  if (length) ui.text(t(`${length} стр.`, `${length} strat.`), COLUMNS.strats, y, { ...small, align: 'right', col: C.sub })
}

export function openYurmHistory(ui: UI): OpenScreen {
  const runs = () => yurm(ui.game!).hist
  const scroll: ScrollState = { above: 10 }
  const open = (): void => {
    const run = runs()[screen.sel]
    if (run) openYurmReport(ui, { ...run, past: true })
    else ui.sfx('deny')
  }
  const choose = (i: number): void => {
    if (i === screen.sel) return open()
    screen.sel = i
    ui.sfx('select')
  }
  const screen: OpenScreen = ui.push<Screen>({
    name: 'auto-chess history',
    full: true,
    yurm: true,
    draw: keptPage(ui, (c) => {
      const { x, y, w, h } = BOX
      const all = runs()
      yurmBoardBack(ui, c)
      ui.plate(16, 14, 'История партий', { plateSize: 14 })
      ui.win(x, y, w, h)
      for (const [head, at] of HEADS) ui.text(head, at, y + 16, { size: 10, col: C.sub })
      if (!all.length) ui.text('Партий пока не было.', W / 2, 230, { align: 'center', col: C.sub })
      ui.wheelZone(x, y, w, h, (step) => {
        screen.sel = clamp(screen.sel + step, 0, Math.max(0, all.length - 1))
        scroll.sel = undefined
      })
      const first = ui.listTop(scroll, screen.sel, all.length, SHOWN)
      all.slice(first, first + SHOWN).forEach((run, row) => {
        const [i, top] = [first + row, ROW.y + ROW.h * row]
        if (i === screen.sel) {
          rect(c, 'rgba(255, 212, 113, 0.16)', ROW.x, top, ROW.w, ROW.h - 1)
          rect(c, K.gold, ROW.x, top, 2, ROW.h - 1)
        }
        drawRun(ui, c, run, top + 3)
        ui.hit(ROW.x, top, ROW.w, ROW.h, () => choose(i))
      })
      const hints = [
        ['↑↓', t('Партия', 'Run')],
        ['Enter', 'Годовой отчёт'],
        ['Esc', 'Назад'],
      ] as const
      ui.hints(hints, W / 2, 458, { align: 'center' })
    }),
    key: (key) => {
      if (ui.listNav(screen, key, runs().length)) scroll.sel = undefined
      else if (key === 'ok') open()
      else if (key === 'back') ui.pop()
    },
  })
  return screen
}
