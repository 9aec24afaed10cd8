// The rules of the score attack, in three tabs.

import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'
import type { Game } from '../../../world/game.ts'
import { drelmSeason } from '../season.ts'
import { QUOTE, rulesPages } from '../texts.ts'
import type { DrelmRulesPage } from '../types.ts'
import { TALE } from './marks.ts'
import { openDrelmTutorial } from './tutorial.ts'

const BOX = { x: 16, y: 10, w: 608, h: 448 }
const TAB = { x: 34, y: 64, w: 184, h: 22, step: 190 }
const TEXT = { x: 34, y: 96, w: 556, line: 14 }
const SHOWN = 21
const TURN = 2

interface Line {
  text: string
  style: TextStyle
}

const BLANK: Line = { text: '', style: {} }

function linesOf(ui: UI, { blocks }: DrelmRulesPage): Line[] {
  const lines: Line[] = []
  let afterText = false
  for (const block of blocks) {
    if ('h' in block) {
      if (lines.length) lines.push(BLANK)
      lines.push({ text: `◆ ${inLang(block.h)} ◆`, style: { bold: true, col: C.gold } })
    } else {
      if (afterText && !block.p.startsWith('●')) lines.push(BLANK)
      const col = block.col === 'gold' ? '#ffecb8' : C.cream
      lines.push(...ui.wrap(block.p, TEXT.w, 11).map((text) => ({ text, style: { size: 11, col } })))
    }
    afterText = 'p' in block
  }
  return lines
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
  private readonly lines: () => Line[]

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.pages = rulesPages(drelmSeason(game))
    this.lines = kept(ui, () => linesOf(ui, this.pages[this.tab]))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui } = this
    rect(c, TALE.ink, ui.left, 0, ui.vw, HGT)
    ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Правила', border: TALE.blue, alpha: 1 })
    ui.closeBtn(BOX.x + BOX.w - 30, BOX.y + 8, () => ui.pop())
    paragraph(ui, QUOTE, TEXT.x, 28, 560, 99, { size: 10, col: C.sub, step: 12 })
    this.pages.forEach(({ tab }, i) => {
      ui.button(TAB.x + TAB.step * i, TAB.y, TAB.w, TAB.h, tab, () => this.turn(i), { size: 11, active: i === this.tab })
    })
    const lines = this.lines()
    this.sc.top = clamp(Math.round(this.sc.top), 0, Math.max(0, lines.length - SHOWN))
    lines.slice(this.sc.top, this.sc.top + SHOWN).forEach(({ text, style }, i) => {
      if (text) ui.text(text, TEXT.x, TEXT.y + TEXT.line * i, style)
    })
    const h = SHOWN * TEXT.line
    ui.wheelZone(BOX.x, TEXT.y, BOX.w, h, (step) => this.scroll(step))
    if (lines.length > SHOWN) ui.scrollBar(604, TEXT.y, h, this.sc, lines.length, SHOWN)
    ui.button(34, 400, 130, 24, 'Обучение', () => openDrelmTutorial(ui))
    ui.hints(
      [
        ['Tab', 'Вкладка'],
        ['↑↓', 'Прокрутка'],
        ['T', 'Обучение'],
        ['Esc', 'Назад'],
      ],
      W / 2,
      434,
      { align: 'center' },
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
