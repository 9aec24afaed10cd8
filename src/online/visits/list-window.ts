import { HGT, W } from '../../shell/constants.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'

export interface VisitRow {
  id: string | number
  label: string
  /** Enter and a click need a second press. A digit is pressed for its row alone. */
  twice?: boolean
}

export interface VisitListOptions {
  w: number
  /** Of the rows' text. */
  size?: number
  title: string
  hints?: readonly Hint[]
  /** The first row does more than open something. */
  asks?: boolean
  rows(): readonly VisitRow[]
  act(row: VisitRow): void
}

/** What tells one of these windows from another. */
export type VisitMark = 'visitMenu' | 'visitPhrases' | 'visitPeer' | 'visitSign' | 'visitLost'

export interface VisitList extends Screen, Partial<Record<VisitMark, true>> {
  visitList: true
}

const ROW_H = 24
const HEAD = 20
const FOOT = 30
const RED = '#ff9a8a'

const HINTS: readonly Hint[] = [
  ['↑↓', 'Выбор'],
  ['Enter', 'Нажать'],
  ['Esc', 'Назад'],
]

export function visitListWindow(
  ui: UI,
  { w, size, title, hints = HINTS, asks, rows, act }: VisitListOptions,
  mark: VisitMark,
): OpenScreen<VisitList> {
  const choose = (i: number, byDigit = false): void => {
    const row = rows()[i]
    if (!row) return
    screen.sel = i
    if (!row.twice || byDigit || ui.sure(String(row.id))) act(row)
  }
  const screen: OpenScreen<VisitList> = ui.push<VisitList>({
    visitList: true,
    [mark]: true,
    name: mark,
    asks,
    draw: () => {
      const list = rows()
      screen.sel = Math.min(screen.sel, Math.max(0, list.length - 1))
      const h = HEAD + ROW_H * list.length + FOOT
      const [x, y] = [Math.round((W - w) / 2), Math.round((HGT - h) / 2)]
      ui.win(x, y, w, h, { title })
      ui.closeBtn(x + w - 28, y - 8, () => ui.pop())
      ui.list(x + 12, y + HEAD, w - 24, list, screen.sel, { rowH: ROW_H, size, max: list.length, onClick: (i) => choose(i) })
      if (screen.armed) ui.text('Ещё раз Enter: подтвердить', W / 2, y + h - 22, { size: 11, align: 'center', col: RED })
      else ui.hints(hints, W / 2, y + h - 22, { align: 'center' })
    },
    key: (key, code) => {
      const digit = /^Digit([1-8])$/.exec(code)
      if (digit) choose(Number(digit[1]) - 1, true)
      else if (key === 'ok') choose(screen.sel)
      else if (key === 'back') ui.pop()
      else ui.listNav(screen, key, rows().length)
    },
  })
  return screen
}
