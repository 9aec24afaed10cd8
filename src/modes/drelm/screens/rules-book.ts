// The rules of the score attack, in three tabs.

import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'
import type { Game } from '../../../world/game.ts'
import { drelmSeason } from '../season.ts'
import { QUOTE, rulesPages } from '../texts.ts'
import type { DrelmRulesPage } from '../types.ts'
import { seasonOf } from '../waves.ts'
import { drawTerrace, TALE } from './marks.ts'
import { openDrelmTutorial } from './tutorial.ts'

const BOX = { x: 16, y: 10, w: 608, h: 448 }
const TAB = { x: 34, y: 54, w: 184, h: 22, step: 190 }
/** Pictures stand before it. */
const TEXT = { x: 84, y: 88, w: 518, h: 332 }
const PICTURE = 42
/** A page that fits without scrolling is written larger. */
const TYPES = [
  { size: 12, line: 16 },
  { size: 11, line: 14 },
] as const
type Type = (typeof TYPES)[number]
const shown = ({ line }: Type): number => Math.floor(TEXT.h / line)
const TURN = 2

interface Line {
  text: string
  style: TextStyle
  icon?: string
  /** How much higher than its row it stands. */
  up?: number
  /** A line of a point, which stands behind its mark. */
  point?: 'first' | 'below'
}

interface Page {
  type: Type
  lines: Line[]
}

const POINT = '● '
const INDENT = 16
/** A name that was struck out, and how wide the bar over it is. */
const HIDDEN = '██'
const BAR = 16
const BLANK: Line = { text: '', style: {} }

function linesOf(ui: UI, { blocks }: DrelmRulesPage, size: number): Line[] {
  const lines: Line[] = []
  let afterText = false
  for (const block of blocks) {
    if ('h' in block) {
      if (lines.length) lines.push(BLANK)
      lines.push({ text: block.h, style: { size: 13, bold: true, col: C.gold }, icon: block.icon, up: 6 })
    } else {
      const point = block.p.startsWith(POINT)
      if (afterText && !point) lines.push(BLANK)
      const col = block.col === 'gold' ? '#ffecb8' : C.cream
      const wrapped = ui.wrap(block.p, TEXT.w - (point ? INDENT : 0), size)
      lines.push(
        ...wrapped.map((text, i): Line => {
          if (!point) return { text, style: { size, col }, up: 3 }
          return { text: i ? text : text.slice(POINT.length), style: { size, col }, point: i ? 'below' : 'first' }
        }),
      )
    }
    afterText = 'p' in block
  }
  return lines
}

function pageOf(ui: UI, page: DrelmRulesPage): Page {
  const [large, small] = TYPES
  const lines = linesOf(ui, page, large.size)
  return lines.length <= shown(large) ? { type: large, lines } : { type: small, lines: linesOf(ui, page, small.size) }
}

function drawPicture(ui: UI, c: Context, id: string, x: number, y: number): void {
  rect(c, '#0a1030', x, y, PICTURE, PICTURE)
  const [middle, centre] = [x + PICTURE / 2, y + PICTURE / 2]
  const season = seasonOf(id)
  if (id === 'star') ui.starMark(middle, centre, 16, true)
  else if (id in ENEMIES) paintSoon(() => Gfx.foeIcon(c, ENEMIES[id], x, y, PICTURE, { border: false }))
  else if (id in ITEMS) Gfx.itemIcon(c, id, x + 4, y + 4, PICTURE - 8)
  else if (season) Gfx.drelmShield(c, season.id, middle - 13, centre - 15, 1)
  else Gfx.drelmIcon(c, id, x + 5, y + 5)
  ui.frameLine(x, y, PICTURE, PICTURE, TALE.dim)
}

class RulesBook implements Screen {
  readonly name = 'tale rules'
  readonly full = true
  readonly drelm = true
  private tab = 0
  private readonly sc = { top: 0 }
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly pages: readonly DrelmRulesPage[]
  private readonly page: () => Page

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.pages = rulesPages(drelmSeason(game))
    this.page = kept(ui, () => pageOf(ui, this.pages[this.tab]))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui } = this
    drawTerrace(ui, c, 0.8)
    ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Правила', border: TALE.blue })
    ui.closeBtn(BOX.x + BOX.w - 30, BOX.y + 8, () => ui.pop())
    ui.wrap(QUOTE, 560, 10).forEach((line, i) => {
      const y = 28 + 12 * i
      const [before, after] = line.split(HIDDEN)
      ui.text(before, TAB.x, y, { size: 10, col: C.sub })
      if (after === undefined) return
      const left = TAB.x + ui.measure(before, 10)
      rect(c, C.sub, Math.round(left), y, BAR, 11)
      ui.text(after, left + BAR, y, { size: 10, col: C.sub })
    })
    this.pages.forEach(({ tab }, i) => {
      ui.button(TAB.x + TAB.step * i, TAB.y, TAB.w, TAB.h, tab, () => this.turn(i), { size: 11, active: i === this.tab })
    })
    const { lines, type } = this.page()
    const most = shown(type)
    this.sc.top = clamp(Math.round(this.sc.top), 0, Math.max(0, lines.length - most))
    lines.slice(this.sc.top, this.sc.top + most).forEach(({ text, style, icon, point, up = 0 }, i) => {
      const y = TEXT.y + type.line * i - up
      if (icon) drawPicture(ui, c, icon, TEXT.x - PICTURE - 8, y)
      if (point === 'first') ui.diamond(TEXT.x + 5, y + 7, 3, C.gold)
      if (text) ui.text(text, TEXT.x + (point ? INDENT : 0), y, style)
    })
    ui.wheelZone(BOX.x, TEXT.y, BOX.w, TEXT.h, (step) => this.scroll(step))
    if (lines.length > most) ui.scrollBar(604, TEXT.y, TEXT.h, this.sc, lines.length, most)
    ui.button(34, 426, 130, 24, 'Обучение', () => openDrelmTutorial(ui))
    ui.hints(
      [
        ['Tab', t('Вкладка', 'Section')],
        ['↑↓', 'Прокрутка'],
        ['T', 'Обучение'],
        ['Esc', 'Назад'],
      ],
      BOX.x + BOX.w - 18,
      431,
      { align: 'right' },
    )
  }

  private scroll(step: number): void {
    this.sc.top += TURN * step
  }

  private turn(tab: number): void {
    if (tab === this.tab) return
    this.tab = tab
    this.sc.top = 0
    this.ui.sfx('drelmpage')
  }

  key(key: Key | undefined, code: string): void {
    const { length } = this.pages
    if (code === 'KeyT') openDrelmTutorial(this.ui)
    else if (code === 'Tab' || key === 'right') this.turn((this.tab + 1) % length)
    else if (key === 'left') this.turn((this.tab + length - 1) % length)
    else if (key === 'up' || key === 'down') this.scroll(key === 'down' ? 1 : -1)
    else if (key === 'back') this.ui.pop()
  }
}

export function openDrelmRules(ui: UI): void {
  if (ui.game) ui.push(new RulesBook(ui, ui.game))
}
