// Fifty levels of ascension, each with a reward.
import type { Context } from '../../../../art/canvas.ts'
import { rect, vgrad } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmClaimSay, yurmRewardText } from '../../../claims.ts'
import { yurmClaimAsc } from '../../meta/claims.ts'
import { yurmAscLvl, yurmMeta } from '../../meta/record.ts'
import { META } from '../../meta/table.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack, yurmHex } from '../kit/widgets.ts'
import { claimButton, claimState, rewardGlyph, selected } from './reward.ts'

const SHOWN = 8
const CELL = { x: 37, y: 208, s: 48, step: 74 }
const BAND = { y: 180, h: 100 }
const DETAIL = { x: 130, y: 306, w: 380, h: 92 }
const middle = { align: 'center' } as const

class YurmAscension implements Screen {
  readonly name = 'auto-chess ascension'
  readonly full = true
  readonly yurm = true
  sel: number
  private readonly scroll: ScrollState = { above: 3 }
  private readonly ui: UI
  private readonly game: Game
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.sel = clamp(yurmAscLvl(game), 1, META.ascMax)
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private stateOf(level: number) {
    return claimState(yurmMeta(this.game).asc.got.includes(level), level <= yurmAscLvl(this.game))
  }

  private paint(c: Context): void {
    const { ui, sel } = this
    yurmBoardBack(ui, c)
    ui.plate(16, 14, 'Уровень продвижения', { plateSize: 14 })
    this.drawLevel()
    const band = [
      [0, '#0a1030'],
      [0.5, '#1c2658'],
      [1, '#0a1030'],
    ] as const
    vgrad(c, BAND.y, BAND.y + BAND.h, band, ui.left, ui.vw)
    for (const y of [BAND.y, BAND.y + BAND.h - 1]) rect(c, K.line, ui.left, y, ui.vw, 1)
    const first = 1 + ui.listTop(this.scroll, sel - 1, META.ascMax, SHOWN)
    for (let i = 0; i < SHOWN; i++) this.drawCell(c, first + i, CELL.x + CELL.step * i)
    ui.wheelZone(ui.left, BAND.y, ui.vw, BAND.h, (dir) => this.turn(dir), { across: true })
    this.drawDetail()
    const hints = [
      ['←→', 'Листать'],
      ['Enter', 'Забрать'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, middle)
  }

  private drawLevel(): void {
    const { ui, game } = this
    const level = yurmAscLvl(game)
    const { pts } = yurmMeta(game).asc
    const top = level >= META.ascMax
    const into = pts % META.ascPer
    yurmHex(ui, W / 2, 66, 30, K.gold)
    const size = top ? 13 : 22
    ui.text(top ? 'МАКС' : String(level), W / 2, 66 - size / 2 - 1, { ...middle, size, bold: true, col: K.ink, shadow: false })
    const left = t(`${fmt(into)} / ${META.ascPer} до уровня ${level + 1}`, `${fmt(into)} / ${META.ascPer} to level ${level + 1}`)
    ui.text(top ? 'Макс. уровень' : left, W / 2, 106, { ...middle, size: 13, bold: true })
    ui.text(t(`Всего очков продвижения: ${fmt(pts)}`, `Promotion points in all: ${fmt(pts)}`), W / 2, 126, {
      ...middle,
      size: 11,
      col: C.sub,
    })
  }

  private drawCell(c: Context, level: number, x: number): void {
    const { ui } = this
    const { y, s, step } = CELL
    const [lit, state] = [level === this.sel, this.stateOf(level)]
    const col = lit ? K.gold : state === 'closed' ? C.dim : C.cream
    ui.text(`Ур. ${level}`, x + s / 2, y - 18, { ...middle, size: 11, bold: lit, col })
    rewardGlyph(ui, c, META.asc[level], x, y, s, state)
    if (lit) selected(ui, x, y, s, s)
    ui.hit(x - (step - s) / 2, BAND.y, step, BAND.h, () => {
      if (lit) return this.claim()
      this.sel = level
      ui.sfx('select')
    })
  }

  private drawDetail(): void {
    const { ui, sel } = this
    const { x, y, w, h } = DETAIL
    ui.win(x, y, w, h, { title: inLang(`Уровень ${sel}`) })
    const text = ui.clip(yurmRewardText(META.asc[sel]), w - 24, 13, true)
    ui.text(text, W / 2, y + 22, { ...middle, size: 13, bold: true })
    claimButton(ui, W / 2 - 90, y + 52, 180, 26, {
      state: this.stateOf(sel),
      closed: 'Ещё не открыто',
      size: 12,
      claim: () => this.claim(),
    })
  }

  private turn(by: number): void {
    this.sel = clamp(this.sel + by, 1, META.ascMax)
    this.scroll.sel = undefined
  }

  private claim(): void {
    yurmClaimSay(this.ui, yurmClaimAsc(this.game, this.sel))
  }

  key(key: Key | undefined): void {
    if (key === 'left' || key === 'right') {
      this.turn(key === 'right' ? 1 : -1)
      this.ui.sfx('select')
    } else if (key === 'ok') this.claim()
    else if (key === 'back') this.ui.pop()
  }
}

export function openYurmAsc(ui: UI): OpenScreen<YurmAscension> {
  return ui.push(new YurmAscension(ui, ui.game!))
}
