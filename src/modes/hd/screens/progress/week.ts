// The points of the week, which in the arena lasts two hours.
import type { Context } from '../../../../art/canvas.ts'
import { ell, line, rect, vgrad } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage, moving } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmClaimSay, yurmRewardText } from '../../../claims.ts'
import { hdClaimWeek } from '../../run/progress.ts'
import { hd, hdWeekLeft } from '../../run/record.ts'
import { META } from '../../tables/progress.ts'
import { darkPage, markRow } from '../kit/pages.ts'

const GAUGE = { x: 36, y: 56, w: 26, h: 344 }
const TIERS = { x: 96, foot: 388, step: 36, w: 524 }

/** Hours, minutes and seconds: 1:02:03. */
function countdown(ms: number): string {
  const seconds = Math.floor(ms / 1000)
  const two = (n: number): string => String(n).padStart(2, '0')
  return `${Math.floor(seconds / 3600)}:${two(Math.floor(seconds / 60) % 60)}:${two(seconds % 60)}`
}

class HdWeekPoints implements Screen {
  readonly name = 'arena week'
  readonly full = true
  readonly hd = true
  readonly week = true
  sel = 0
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.draw = keptPage(
      ui,
      (c) => this.paint(c),
      () => hd(ui.game!).week.key,
    )
  }

  key(key: Key | undefined): void {
    const { ui } = this
    const { length } = META.week
    // The tiers stand one above the other.
    if (key === 'up' || key === 'down') {
      this.sel = (this.sel + (key === 'up' ? 1 : length - 1)) % length
      ui.sfx('select')
    } else if (key === 'ok') this.claim()
    else if (key === 'back') ui.pop()
  }

  private claim(): void {
    yurmClaimSay(this.ui, hdClaimWeek(this.ui.game!, this.sel))
  }

  private drawGauge(c: Context, points: number): void {
    const { ui } = this
    const { x, y, w, h } = GAUGE
    const full = Math.round(h * Math.min(1, points / META.weekMax))
    rect(c, '#000000', x - 3, y - 3, w + 6, h + 6)
    ui.frameLine(x - 2, y - 2, w + 4, h + 4, C.brass)
    rect(c, '#0d1230', x, y, w, h)
    const glass = [
      [0, '#ffe6a0'],
      [1, '#b0702c'],
    ] as const
    if (full) {
      vgrad(c, y + h - full, y + h, glass, x, w)
      rect(c, 'rgba(255, 255, 255, 0.4)', x + 4, y + h - full, 4, full)
    }
    ui.text(fmt(points), x + w / 2, y + h + 10, { size: 12, bold: true, align: 'center', col: C.gold })
  }

  private drawTier(c: Context, i: number): void {
    const { ui } = this
    const { pts, got: claimed } = hd(ui.game!).week
    const [need, reward] = META.week[i]
    const { x, foot, step, w } = TIERS
    const y = foot - step * i
    const [reached, got] = [pts >= need, claimed.includes(i)]
    line(c, reached ? C.brass : '#2c2850', 1, GAUGE.x + GAUGE.w + 3, y + 0.5, x + 4, y + 0.5)
    if (i === this.sel) markRow(c, x, y - 14, w, 28)
    ell(c, '#0a0614', x + 14, y, 8, 8)
    ell(c, got ? '#5ac87a' : reached ? '#ffd471' : '#332e4c', x + 14, y, 6, 6)
    ui.text(fmt(need), x + 82, y - 7, { size: 12, bold: true, align: 'right', col: reached ? C.cream : C.dim })
    const text = ui.clip(yurmRewardText(reward), 300, 12)
    ui.text(text, x + 104, y - 7, { size: 12, col: reached ? C.gold : C.sub })
    if (got) ui.text('получено', x + w - 10, y - 6, { size: 11, align: 'right', col: C.ok })
    else if (reached) ui.text('Enter', x + w - 10, y - 6, { size: 11, bold: true, align: 'right', col: C.gold })
    ui.hit(x, y - 17, w, step - 2, () => {
      if (i === this.sel) return this.claim()
      this.sel = i
      ui.sfx('select')
    })
  }

  private paint(c: Context): void {
    const { ui } = this
    const game = ui.game!
    darkPage(ui, c, 'Недельные очки')
    moving(() => {
      const left = countdown(hdWeekLeft(game))
      const note = t(`Новая неделя через ${left}`, `New week in ${left}`)
      ui.text(note, W - 16, 15, { size: 11, align: 'right', col: C.sub })
    })
    this.drawGauge(c, hd(game).week.pts)
    META.week.forEach((_, i) => {
      this.drawTier(c, i)
    })
    const [wave, win, most] = [META.weekWave, META.weekWin, META.weekMax].map(fmt)
    const rule = t(
      `Пройденная волна ${wave}, победа сразу ${win}; за неделю не больше ${most}`,
      `A cleared wave ${wave}, a win ${win} at once; no more than ${most} a week`,
    )
    ui.text(rule, W / 2 + 30, 428, { size: 11, align: 'center', col: C.sub })
    const hints = [
      ['↑↓', 'Ступень'],
      ['Enter', 'Забрать'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, { align: 'center' })
  }
}

export function openHdWeek(ui: UI): OpenScreen<HdWeekPoints> {
  return ui.push(new HdWeekPoints(ui))
}
