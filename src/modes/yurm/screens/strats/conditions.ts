// All that has made the run what it is: its environments, the affixes of its foes and its strategies.
import type { Context } from '../../../../art/canvas.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { kept } from '../../../../shell/kept.ts'
import type { Screen } from '../../../../shell/screen.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { AFFIXES } from '../../affixes/table.ts'
import { ENVS } from '../../envs/table.ts'
import { yurmRun } from '../../run/record.ts'
import { STRAT_Q, STRATS } from '../../strats/table.ts'
import type { YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'
import { yurmDanger, yurmStratChip } from './marks.ts'
import { qualityCol } from './palette.ts'

interface Row {
  text: string
  col: string
  bold?: boolean
  /** Painted before the text; the text keeps clear of it. */
  sign?(c: Context, x: number, y: number): void
}

const BOX = { x: (W - 500) / 2, y: 48, w: 500, h: 380 }
const LIST = { x: BOX.x + 18, y: BOX.y + 40, w: 444, step: 14, rows: 22 }
const EMPTY: Row = { text: '', col: C.cream }
const SECTION = '#a8b0c8'

const signed = (n: number): string => (n < 0 ? `−${-n}` : `+${n}`)

function rowsOf(ui: UI, run: YurmRun): Row[] {
  const { envs = [], affixes = [], affixOff = [], strats = [], stratQ = [], step } = run
  const rows: Row[] = []
  const section = (text: string): void => void rows.push({ text, bold: true, col: SECTION })
  const tell = (text: string, col: string = C.cream): void => {
    for (const line of ui.wrap(text, LIST.w, 11)) rows.push({ text: line, col })
  }
  for (const id of envs) {
    const { name, text } = ENVS[id]
    const sign: Row['sign'] = (_, x, y) => ui.diamond(x + 5, y + 6, 4, K.gold, '#1a1206')
    rows.push({ text: inLang('Среда: ') + inLang(name), bold: true, col: K.gold, sign })
    tell(text)
    rows.push(EMPTY)
  }
  const known = affixes.filter((id) => AFFIXES[id])
  if (known.length) {
    section('Аффиксы врагов')
    for (const id of known) {
      const { name, text, danger } = AFFIXES[id]
      const off = affixOff.includes(id)
      rows.push({
        text: inLang(name) + (off ? t(' (отключён средой)', ' (switched off by an environment)') : ''),
        bold: true,
        col: off ? C.dim : '#ffb0a8',
        sign: (c, x, y) => yurmDanger(c, x, y + 2, off ? 0 : danger),
      })
      tell(text, off ? C.dim : undefined)
    }
    rows.push(EMPTY)
  }
  if (strats.length) section('Стратегии')
  for (const { id, q, plane } of strats) {
    const { name, text } = STRATS[id]
    const place = t(` · измерение ${plane + 1}`, ` · plane ${plane + 1}`)
    const sign: Row['sign'] = (c, x, y) => yurmStratChip(ui, c, q, x, y - 1)
    rows.push({ text: inLang(name) + place, bold: true, col: qualityCol(q), sign })
    tell(text)
    rows.push(EMPTY)
  }
  for (const { q, due } of stratQ) {
    const when =
      due > step
        ? t(` через ${due - step} узл.`, ` in ${due - step} ${due - step === 1 ? 'node' : 'nodes'}`)
        : t(' в этом узле', ' at this node')
    tell(t('Ждёт: ', 'Waiting: ') + inLang(STRAT_Q[q]) + when)
  }
  if (!strats.length) tell('Стратегий пока нет. Первую дают после первой битвы измерения.')
  return rows
}

export function openYurmStratList(ui: UI): Screen {
  const game = ui.game!
  const rows = kept(ui, () => {
    const run = yurmRun(game)
    return run ? rowsOf(ui, run) : []
  })
  const view = { top: 0 }
  const scroll = (by: number): void => {
    view.top = clamp(Math.round(view.top) + by, 0, Math.max(0, rows().length - LIST.rows))
  }
  const screen: Screen = ui.push({
    name: 'run conditions',
    yurm: true as const,
    still: true,
    draw: (c) => {
      const run = yurmRun(game)
      if (!run) return
      const all = rows()
      const diff = run.diffPlus ?? 0
      const { x, y, w, h } = BOX
      shadeStage(ui, c, 0.6)
      ui.win(x, y, w, h, { title: 'Условия партии', alpha: 1 })
      const harder = t(
        `Сложность врагов ${signed(diff)}: НР ${signed(Math.round(2 * diff))}%, АТК ${signed(diff)}%.`,
        `Difficulty of the foes ${signed(diff)}: HP ${signed(Math.round(2 * diff))}%, ATK ${signed(diff)}%.`,
      )
      ui.text(harder, W / 2, y + 18, { size: 11, align: 'center', col: C.sub })
      scroll(0)
      all.slice(view.top, view.top + LIST.rows).forEach(({ text, col, bold, sign }, i) => {
        const at = LIST.y + LIST.step * i
        sign?.(c, LIST.x, at)
        ui.text(text, LIST.x + (sign ? 20 : 0), at, { size: 11, bold, col, within: LIST.w - (sign ? 20 : 0) })
      })
      // A click beside the window closes it.
      ui.hit(0, 0, W, HGT, () => ui.pop())
      ui.hit(x, y, w, h, () => {})
      if (all.length > LIST.rows) ui.scrollBar(x + w - 20, LIST.y, LIST.step * LIST.rows, view, all.length, LIST.rows)
      ui.wheelZone(x, y, w, h, (dir) => scroll(2 * dir))
      ui.hints(
        [
          ['↑↓', 'Листать'],
          ['Esc', 'Закрыть'],
        ],
        W / 2,
        y + h - 24,
        { align: 'center' },
      )
    },
    key: (key, code) => {
      if (key === 'up' || key === 'down') scroll(key === 'up' ? -2 : 2)
      else if (key === 'ok' || key === 'back' || code === 'KeyT') ui.pop()
    },
  })
  return screen
}
