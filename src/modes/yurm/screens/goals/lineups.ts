// Ready-made line-ups: the one that is applied has its heroes and items highlighted in every run.
import type { Context } from '../../../../art/canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmApplyGuide, yurmGoals } from '../../goals/goals.ts'
import { LINEUPS, type YurmLineup } from '../../goals/table.ts'
import { yurmRec } from '../../items/inventory.ts'
import { COST_COL, UNITS } from '../../tables/units.ts'
import type { UnitId } from '../../types.ts'
import { yurmItemIcon } from '../kit/items.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack } from '../kit/widgets.ts'

/**
 * Three cards 198 wide at a step of 206 span x 16 to 626. head ends the card's own click zone at y
 * 376, above the button that starts at 390, so a click on the button can't also fall on the card.
 */
const SHOWN = 3
const CARD = { x: 16, y: 56, w: 198, h: 370, step: 206, head: 320 }
const HERO = { s: 32, step: 36, row: 5 }
const APPLIED = '#5ce08a'

/**
 * Shows the line-ups three at a time and moves one selection over them, by arrows, wheel or click.
 * sel is an index into the whole LINEUPS table, and apply() takes its line-up from there, so a
 * click on the button of an unselected card has to set sel first. Which line-up is applied isn't
 * stored here: each card reads it from yurmGoals while it is drawn.
 */
class LineupGuides implements Screen {
  readonly name = 'auto-chess line-ups'
  readonly full = true
  readonly yurm = true
  sel = 0
  private readonly scroll: ScrollState = {}
  private readonly ui: UI
  private readonly game: Game
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, sel } = this
    yurmBoardBack(ui, c)
    ui.plate(16, 14, 'Все руководства', { plateSize: 14 })
    ui.text(`${sel + 1} / ${LINEUPS.length}`, 620, 18, { size: 13, bold: true, align: 'right', col: K.gold })
    const first = ui.listTop(this.scroll, sel, LINEUPS.length, SHOWN)
    LINEUPS.slice(first, first + SHOWN).forEach((lineup, i) => {
      this.drawCard(c, lineup, first + i, CARD.x + CARD.step * i)
    })
    ui.wheelZone(0, CARD.y, W, CARD.h, (dir) => this.step(dir), { across: true })
    const hints = [
      ['←→', t('Руководство', 'Line-up')],
      ['Enter', 'Применить'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, { align: 'center' })
  }

  private drawCard(c: Context, lineup: YurmLineup, i: number, x: number): void {
    const { ui, game } = this
    const { y, w, h, head } = CARD
    const { name, stars, bonds, on, off, tip } = lineup
    const lit = i === this.sel
    const applied = yurmGoals(game).applied === lineup.id
    const border = applied ? APPLIED : lit ? K.gold : '#2c3a80'
    rect(c, 'rgba(0, 0, 0, 0.5)', x + 3, y + 3, w, h)
    rect(c, lit ? '#1c2858' : '#0c1438', x, y, w, h)
    rect(c, 'rgba(255, 255, 255, 0.05)', x, y, w, 26)
    ui.frameLine(x, y, w, h, border)
    ui.frameLine(x + 1, y + 1, w - 2, h - 2, border)
    ui.hit(x, y, w, head, () => {
      this.sel = i
      ui.sfx('select')
    })
    const left = x + 10
    ui.text(ui.clip(name, w - 66, 13, true), left, y + 7, { size: 13, bold: true, col: K.gold })
    // Marks run from right to left, so two stars light the two rightmost and leave the left one
    // dark.
    for (let star = 0; star < 3; star++) ui.starMark(x + w - 15 - 14 * star, y + 14, 6, star < stars)
    // The string holds several names; each is translated by itself before the wrap, so that line
    // widths are measured on the text shown.
    const names = bonds.split(' · ').map(inLang).join(' · ')
    ui.wrap(names, w - 20, 10)
      .slice(0, 2)
      .forEach((line, n) => {
        ui.text(line, left, y + 32 + 12 * n, { size: 10, col: C.sub })
      })
    // at carries the height from one section to the next. Two rows in both teams bring it to 56 +
    // 62 + 91 + 91 = 300 and the last tip line to 376, which leaves the button at 390 free; one
    // more row would push a tip into it.
    let at = this.drawHeroes(c, 'На поле', on, 'kitOn', left, y + 62)
    at = this.drawHeroes(c, 'Вне поля', off, 'kitOff', left, at)
    ui.text('Ключевые предметы', left, at, { size: 10, bold: true, col: C.sub })
    // The Set drops items that several heroes share and keeps the order of first sight, so heroes
    // on the board fill the six places before those off it.
    const wanted = [...new Set([...on, ...off].flatMap((id) => yurmRec(id)))].slice(0, 6)
    wanted.forEach((id, n) => {
      yurmItemIcon(ui, c, { id, sp: false }, left + 1 + 30 * n, at + 16, 24)
    })
    ui.wrap(tip, w - 20, 10)
      .slice(0, 3)
      .forEach((line, n) => {
        ui.text(line, left, at + 50 + 13 * n, { size: 10 })
      })
    const apply = (): void => {
      this.sel = i
      this.apply()
    }
    const label = applied ? 'Применено · снять' : 'Применить'
    ui.button(left, y + h - 36, w - 20, 26, label, apply, { size: 11, bold: true, active: lit })
  }

  /** Gives where the next heading stands. */
  private drawHeroes(c: Context, title: string, team: readonly UnitId[], kit: 'kitOn' | 'kitOff', x: number, y: number): number {
    const { ui, game } = this
    ui.text(title, x, y, { size: 10, bold: true, col: C.sub })
    team.forEach((id, i) => {
      const unit = UNITS[id]
      const [left, top] = [x + HERO.step * (i % HERO.row), y + 15 + HERO.step * Math.floor(i / HERO.row)]
      const { elem } = CHARS[unit.kitOn]
      ui.portraitCard(c, lookOf(unit[kit], game), left, top, HERO.s, { soon: true, elem, border: COST_COL[unit.cost] })
    })
    // An empty team still takes 19 for its heading; six heroes need two rows and take 19 + 72 =
    // 91.
    return y + 19 + HERO.step * Math.ceil(team.length / HERO.row)
  }

  private step(by: number): void {
    // Adding the length before % keeps a step back from 0 from going negative: with, say, 7
    // line-ups, 0 - 1 + 7 gives 6.
    this.sel = (this.sel + by + LINEUPS.length) % LINEUPS.length
    this.scroll.sel = undefined
    this.ui.sfx('select')
  }

  private apply(): void {
    const { ui } = this
    const { id, name } = LINEUPS[this.sel]
    const on = yurmApplyGuide(this.game, id)
    ui.sfx(on ? 'confirm' : 'cancel')
    const told = t(
      `Руководство «${name}»: герои и предметы подсвечены`,
      `"${inLang(name)}": its heroes and items are highlighted`,
    )
    ui.toast(on ? told : 'Руководство снято')
  }

  key(key: Key | undefined): void {
    if (key === 'left' || key === 'right') this.step(key === 'right' ? 1 : -1)
    else if (key === 'ok') this.apply()
    else if (key === 'back') this.ui.pop()
  }
}

/**
 * Needs a game under way: the ! only quiets the type checker, and the screen holds this game
 * object for its whole life.
 */
export function openYurmLineups(ui: UI): OpenScreen<LineupGuides> {
  return ui.push(new LineupGuides(ui, ui.game!))
}
