// The points of a week, which lasts two hours in this mode, and the rewards on their way.
import type { Context } from '../../../../art/canvas.ts'
import { fmt } from '../../../../core/format.ts'
import { t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmClaimSay, yurmRewardText } from '../../../claims.ts'
import { yurmClaimWeek } from '../../meta/claims.ts'
import { yurmMeta, yurmWeekLeft } from '../../meta/record.ts'
import { META } from '../../meta/table.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack } from '../kit/widgets.ts'
import { claimButton, claimState, rewardGlyph, selected } from './reward.ts'

const CELL = { x: 27, y: 130, s: 46, step: 60 }
const BAR = { x: 26, y: 214, w: 588 }
const DETAIL = { x: 130, y: 258, w: 380, h: 92 }
const MINUTE = 60_000
const middle = { align: 'center' } as const

class YurmWeekPoints implements Screen {
  readonly name = 'auto-chess week'
  readonly full = true
  readonly yurm = true
  sel = 0
  private readonly ui: UI
  private readonly game: Game
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(
      ui,
      (c) => this.paint(c),
      () => Math.floor(game.now() / MINUTE),
    )
  }

  private stateOf(step: number) {
    const { got, pts } = yurmMeta(this.game).week
    return claimState(got.includes(step), pts >= META.week[step][0])
  }

  private paint(c: Context): void {
    const { ui, game } = this
    const { pts } = yurmMeta(game).week
    yurmBoardBack(ui, c)
    ui.plate(16, 14, 'Награды за очки', { plateSize: 14 })
    const about = 'Очки Сискайм за неделю. Неделя режима длится 2 часа.'
    ui.text(about, W / 2, 70, { ...middle, size: 12, col: C.sub })
    META.week.forEach((_, step) => {
      this.drawCell(c, step, pts)
    })
    ui.bar(BAR.x, BAR.y, BAR.w, 8, pts / META.weekMax, K.gold)
    this.drawDetail()
    this.drawNow(pts)
    const hints = [
      ['←→', 'Выбор'],
      ['Enter', 'Забрать'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, middle)
  }

  private drawCell(c: Context, step: number, pts: number): void {
    const { ui } = this
    const { y, s } = CELL
    const x = CELL.x + CELL.step * step
    const [need, reward] = META.week[step]
    const lit = step === this.sel
    rewardGlyph(ui, c, reward, x, y, s, this.stateOf(step))
    if (lit) selected(ui, x, y, s, s)
    ui.text(fmt(need), x + s / 2, y + s + 8, { ...middle, size: 11, bold: lit, col: pts >= need ? K.gold : C.dim })
    ui.hit(x - 6, y - 6, CELL.step - 2, s + 30, () => {
      if (lit) return this.claim()
      this.sel = step
      ui.sfx('select')
    })
  }

  private drawDetail(): void {
    const { ui, sel } = this
    const { x, y, w, h } = DETAIL
    const [need, reward] = META.week[sel]
    ui.win(x, y, w, h, { title: t(`${fmt(need)} очков`, `${fmt(need)} points`) })
    ui.text(ui.clip(yurmRewardText(reward), w - 24, 13, true), W / 2, y + 22, { ...middle, size: 13, bold: true })
    claimButton(ui, W / 2 - 90, y + 52, 180, 26, {
      state: this.stateOf(sel),
      closed: 'Не хватает очков',
      size: 12,
      claim: () => this.claim(),
    })
  }

  private drawNow(pts: number): void {
    const { ui, game } = this
    const minutes = Math.floor(yurmWeekLeft(game) / MINUTE)
    const [h, min] = [Math.floor(minutes / 60), minutes % 60]
    const [now, most, double] = [pts, META.weekMax, yurmMeta(game).week.dbl].map(fmt)
    ui.text(`Сейчас: ${now} / ${most}`, W / 2, 368, { ...middle, size: 13, bold: true, col: K.gold })
    const left = t(
      `Сброс через ${h} ч ${min} мин. Запас двойных очков продвижения: ${double}`,
      `Resets in ${h} h ${min} min. Double promotion points left: ${double}`,
    )
    ui.text(left, W / 2, 392, { ...middle, size: 11, col: C.sub })
  }

  private claim(): void {
    yurmClaimSay(this.ui, yurmClaimWeek(this.game, this.sel))
  }

  key(key: Key | undefined): void {
    const { length } = META.week
    if (key === 'left' || key === 'right') {
      this.sel = (this.sel + (key === 'right' ? 1 : length - 1)) % length
      this.ui.sfx('select')
    } else if (key === 'ok') this.claim()
    else if (key === 'back') this.ui.pop()
  }
}

export function openYurmWeek(ui: UI): OpenScreen<YurmWeekPoints> {
  return ui.push(new YurmWeekPoints(ui, ui.game!))
}
