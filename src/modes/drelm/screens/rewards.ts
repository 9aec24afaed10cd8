// What the stars of the season and its cleared stages have earned.
import type { Context } from '../../../art/canvas.ts'
import { rect } from '../../../art/shapes.ts'
import { inLang } from '../../../core/language.ts'
import { rewardCell } from '../../../screens/phone/events/rewards.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { drelmClaimAll, drelmClaimFiction, drelmClaimTier, drelmDue, drelmFictions, drelmTiers } from '../rewards.ts'
import { FICTION } from '../rewards-table.ts'
import { drelmDaysLeft, drelmStarTotal } from '../season.ts'
import type { DrelmFictionState, DrelmTierState } from '../types.ts'
import { TALE } from './marks.ts'

const BOX = { x: 46, y: 34, w: 548, h: 410 }
const LEFT = BOX.x + 12
const TIER = { w: 84, h: 116, y: BOX.y + 82, stepX: 88, stepY: 124 }
const STAGE = { w: 524, h: 54, y: BOX.y + 86, step: 60 }
const TABS = ['Награды за истории', 'Награды за вымысел'] as const
/** Of a season. */
const MOST_STARS = 12

class TaleRewards implements Screen {
  readonly name = 'tale rewards'
  readonly drelm = true
  readonly still = true
  private tab = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(
      ui,
      (c) => this.paint(c),
      () => drelmDaysLeft(game),
    )
  }

  private paint(c: Context): void {
    const { ui, game } = this
    ui.hit(0, 0, W, HGT, () => {})
    ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Награды', border: TALE.blue, alpha: 1 })
    ui.closeBtn(BOX.x + BOX.w - 30, BOX.y + 8, () => ui.pop())
    const stars = drelmStarTotal(game)
    ui.starMark(LEFT + 12, BOX.y + 27, 10, stars > 0)
    ui.text(`${stars} / ${MOST_STARS}`, LEFT + 28, BOX.y + 19, { size: 14, bold: true, col: TALE.gold })
    const left = `До смены сезона ${drelmDaysLeft(game)} дн.`
    ui.text(left, BOX.x + BOX.w - 42, BOX.y + 21, { size: 11, align: 'right', col: C.sub })
    TABS.forEach((label, i) => {
      ui.button(LEFT + 184 * i, BOX.y + 48, 178, 24, label, () => this.turn(i), { active: i === this.tab })
    })
    if (this.tab) {
      drelmFictions(game).forEach((row, i) => {
        this.drawStage(c, row, STAGE.y + STAGE.step * i)
      })
    } else {
      drelmTiers(game).forEach((tier, i) => {
        const [x, y] = [LEFT + TIER.stepX * (i % 6), TIER.y + TIER.stepY * Math.floor(i / 6)]
        if (tier.ready && !tier.got) moving(() => this.drawTier(c, tier, x, y))
        else this.drawTier(c, tier, x, y)
        ui.hit(x, y, TIER.w, TIER.h, () => drelmPaid(ui, drelmClaimTier(game, tier.need)))
      })
    }
    const due = drelmDue(game) > 0
    ui.button(BOX.x + BOX.w - 162, BOX.y + 336, 150, 28, 'Забрать всё', () => this.claimAll(), {
      bold: true,
      active: due,
      disabled: !due,
    })
    ui.hints(
      [
        ['Tab', 'Вкладка'],
        ['C', 'Забрать всё'],
        ['Esc', 'Назад'],
      ],
      W / 2,
      BOX.y + BOX.h - 26,
      { align: 'center' },
    )
  }

  private drawTier(c: Context, tier: DrelmTierState, x: number, y: number): void {
    const { ui } = this
    const { need, ready, got, jade, credits, feather } = tier
    const { w, h } = TIER
    const due = ready && !got
    rect(c, 'rgba(4, 8, 26, 0.86)', x, y, w, h)
    ui.frameLine(x, y, w, h, due ? TALE.gold : TALE.dim)
    if (due) rect(c, `rgba(255, 208, 96, ${0.16 + 0.1 * Math.sin(5 * ui.t)})`, x, y, w, h)
    ui.starMark(x + 30, y + 13, 7, ready)
    ui.text(String(need), x + 44, y + 5, { size: 13, bold: true, col: ready ? TALE.gold : C.sub })
    const goods = Object.entries({ jade, credits, feather }).filter(([, count]) => count)
    const top = goods.length > 2 ? y + 26 : y + 44
    goods.forEach(([id, count], i) => {
      rewardCell(ui, c, id, count, x + 4 + 39 * (i % 2), top + 43 * Math.floor(i / 2), 37)
    })
    if (got) {
      rect(c, 'rgba(4, 8, 26, 0.8)', x + 1, y + 1, w - 2, h - 2)
      rect(c, '#060a1c', x + 1, y + 24, w - 2, 16)
      ui.text('Получено', x + w / 2, y + 26, { size: 11, bold: true, align: 'center', col: C.ok })
    }
  }

  private drawStage(c: Context, { n, ready, got }: DrelmFictionState, y: number): void {
    const { ui, game } = this
    const { w, h } = STAGE
    const due = ready && !got
    rect(c, 'rgba(4, 8, 26, 0.86)', LEFT, y, w, h)
    ui.frameLine(LEFT, y, w, h, due ? TALE.gold : TALE.dim)
    ui.text(`Этап ${n}`, LEFT + 14, y + 9, { size: 14, bold: true, serif: true, col: C.gold })
    ui.text(ready ? 'Пройден' : 'Не пройден', LEFT + 14, y + 30, { size: 11, col: ready ? C.ok : C.sub })
    Object.entries(FICTION).forEach(([id, count], i) => {
      rewardCell(ui, c, id, count, LEFT + 116 + 48 * i, y + 6, 42)
    })
    const label = got ? 'Получено' : 'Забрать'
    ui.button(LEFT + w - 134, y + 13, 122, 28, label, () => drelmPaid(ui, drelmClaimFiction(game, n)), {
      active: due,
      disabled: !due,
    })
  }

  private claimAll(): void {
    drelmPaid(this.ui, drelmClaimAll(this.game))
  }

  private turn(tab: number): void {
    if (tab === this.tab) return
    this.tab = tab
    this.ui.sfx('drelmpage')
  }

  key(key: Key | undefined, code: string): void {
    if (code === 'Tab' || key === 'left' || key === 'right') this.turn(1 - this.tab)
    else if (code === 'KeyC') this.claimAll()
    else if (key === 'back') this.ui.pop()
  }
}

/** Tells what was claimed. */
export function drelmPaid(ui: UI, lines: readonly string[] | null): void {
  if (!lines?.length) return ui.sfx('deny')
  ui.sfx('chest')
  ui.toast(`${inLang('Получено')}: ${lines.map(inLang).join(', ')}`)
}

export function openDrelmRewards(ui: UI): void {
  if (ui.game) ui.push(new TaleRewards(ui, ui.game))
}
