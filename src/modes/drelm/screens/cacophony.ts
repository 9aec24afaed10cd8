// The cacophony of a node: three to choose from, each season its own.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import { PARTY } from '../../../world/levels.ts'
import { drelmSeason, drelmStage } from '../season.ts'
import { drelmCaco, drelmSetCaco, drelmTeams } from '../teams.ts'
import type { DrelmEffectDef } from '../types.ts'
import { drawTerrace, TALE } from './marks.ts'

const SIDE = { x: 10, y: 10, w: 226, h: 436 }
const ROWS = { x: 246, y: 54, w: 384, gap: 8 }
const TEXT_W = 304
const CARD = 46

class CacophonyChoice implements Screen {
  readonly name = 'cacophony'
  readonly full = true
  readonly drelm = true
  sel: number
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly n: number
  private readonly node: number

  constructor(ui: UI, game: Game, n: number, node: number) {
    this.ui = ui
    this.game = game
    this.n = n
    this.node = node
    this.sel = this.current
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private get list(): readonly DrelmEffectDef[] {
    return drelmSeason(this.game).caco
  }

  private get current(): number {
    return Math.max(0, this.list.indexOf(drelmCaco(this.game, this.n, this.node)))
  }

  private paint(c: Context): void {
    const { ui } = this
    drawTerrace(ui, c, 0.72)
    this.drawNode(c)
    ui.closeBtn(608, 10, () => ui.pop())
    const heading = 'Выберите усиления и установите их в Какофонию'
    paragraph(ui, heading, ROWS.x + 4, 12, 350, 99, { size: 13, bold: true, serif: true, col: TALE.pale, step: 17 })
    let y = ROWS.y
    this.list.forEach((caco, i) => {
      y = this.drawRow(c, caco, i, y) + ROWS.gap
    })
    ui.button(430, 404, 200, 30, 'Установить эффект', () => this.choose(), { bold: true, active: true })
    ui.hints(
      [
        ['↑↓', 'Выбор'],
        ['Enter', t('Установить', 'Set')],
        ['Esc', 'Назад'],
      ],
      ROWS.x + 4,
      452,
    )
  }

  private drawNode(c: Context): void {
    const { ui, game, node } = this
    const { x, y, w, h } = SIDE
    const middle = x + w / 2
    ui.barredBox(x, y, w, h)
    Gfx.drelmWings(c, middle - 64, y + 26, 4)
    ui.text(`Узел ${node + 1}`, middle, y + 96, {
      size: 24,
      bold: true,
      serif: true,
      align: 'center',
      col: C.gold,
    })
    const team = drelmTeams(game, this.n)[node]
    for (let i = 0; i < PARTY; i++) {
      const at = x + 12 + 52 * i
      const key = team[i]
      if (key) {
        const kit = game.kitOf(key)
        ui.portraitCard(c, lookOf(kit, game), at, y + 138, CARD, { soon: true, elem: CHARS[kit].elem })
      } else {
        rect(c, 'rgba(2, 4, 14, 0.8)', at, y + 138, CARD, CARD)
        ui.frameLine(at, y + 138, CARD, CARD, TALE.dim)
      }
    }
    const { name, text } = drelmSeason(game).whim
    rect(c, 'rgba(122, 200, 255, 0.3)', x + 12, y + 202, w - 24, 1)
    const told = inLang(`Нелепость: ${name}`)
    const below = paragraph(ui, told, x + 12, y + 212, 204, 2, { bold: true, col: TALE.blue })
    paragraph(ui, text, x + 12, below + 4, 204, 11, { size: 11 })
  }

  private drawRow(c: Context, { id, name, text }: DrelmEffectDef, i: number, y: number): number {
    const { ui } = this
    const { x, w } = ROWS
    const lines = ui.wrap(text, TEXT_W, 11)
    const h = Math.max(56, 28 + 14 * lines.length)
    const lit = i === this.sel
    ui.barredBox(x, y, w, h, lit ? C.brassHi : TALE.dim)
    if (lit) rect(c, 'rgba(242, 220, 154, 0.1)', x + 2, y + 2, w - 4, h - 4)
    rect(c, '#02040e', x + 10, y + 8, 40, 40)
    Gfx.drelmIcon(c, id, x + 14, y + 12)
    ui.text(name, x + 60, y + 7, { bold: true, col: lit ? C.gold : C.cream })
    if (i === this.current) ui.text('Установлено', x + w - 12, y + 8, { size: 10, align: 'right', col: C.ok })
    lines.forEach((line, k) => {
      ui.text(line, x + 60, y + 23 + 14 * k, { size: 11, col: lit ? C.cream : C.sub })
    })
    ui.hit(x, y, w, h, () => {
      if (lit) return this.choose()
      this.sel = i
      ui.sfx('select')
    })
    return y + h
  }

  private choose(): void {
    drelmSetCaco(this.game, this.n, this.node, this.sel)
    this.ui.drop(this)
    this.ui.sfx('confirm')
  }

  key(key: Key | undefined): void {
    const { ui } = this
    if (key === 'back') ui.pop()
    else if (key === 'ok') this.choose()
    else ui.listNav(this, key, this.list.length)
  }
}

/** Chooses the cacophony of a node of stage `n`. */
export function openDrelmCaco(ui: UI, n: number, node: number): void {
  if (ui.game && drelmStage(ui.game, n)) ui.push(new CacophonyChoice(ui, ui.game, n, node))
}
