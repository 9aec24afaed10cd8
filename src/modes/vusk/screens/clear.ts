// A stage is cleared: its stars come one after the other, and the way leads on.

import type { Context } from '../../../art/canvas.ts'
import { t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import { rewardCell } from '../../../screens/phone/events/rewards.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import { drawLanding } from '../../landing.ts'
import { memoryReward } from '../goods.ts'
import { seriesOf } from '../stages.ts'
import { vuskTotal } from '../stars.ts'
import { vuskStage, vuskUnlocked } from '../teams.ts'
import type { VuskClearSummary, VuskStage } from '../types.ts'
import { vuskBackdrop } from './backdrop.ts'
import { dropMemory } from './marks.ts'
import { MEMORY, ROMAN } from './palette.ts'
import { openVuskTeam } from './team.ts'

const STARS = { step: 190, y: 176, sizes: [18, 32] } as const
const BUTTON = { y: 402, w: 180, h: 30 }

class MemoryClear implements Screen {
  readonly name = 'memory clear'
  readonly asks = true
  readonly full = true
  readonly vusk = true
  /** Seconds since it opened. */
  t = 0
  /** 0 goes on to the next stage, 1 to the hall. */
  sel: number
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly clear: VuskClearSummary
  private readonly stage: VuskStage
  /** The number of the stage that comes next, when it can be entered. */
  private readonly next: number | undefined
  private readonly close: (() => void) | undefined

  constructor(ui: UI, game: Game, clear: VuskClearSummary, close?: () => void) {
    this.ui = ui
    this.game = game
    this.clear = clear
    this.close = close
    this.stage = vuskStage(clear.n)!
    const next = vuskStage(clear.n + 1)
    if (next?.ser === this.stage.ser && vuskUnlocked(game, next.n)) this.next = next.n
    this.sel = this.next ? 0 : 1
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  tick(dt: number): void {
    this.t += dt
  }

  private paint(c: Context): void {
    const { ui, game, stage } = this
    const { left, down } = this.clear
    const middle = { align: 'center' } as const
    vuskBackdrop(ui, c)
    const place = ROMAN[stage.i - 1]
    ui.text(t(`ЭТАП ${place} ПРОЙДЕН`, `STAGE ${place} CLEARED`), 320, 62, {
      ...middle,
      size: 26,
      bold: true,
      serif: true,
      col: C.gold,
    })
    ui.text(`Осталось циклов: ${left} из ${stage.budget} · павших: ${down}`, 320, 100, { ...middle, size: 13 })
    const captions = [
      ...stage.goals.map((goal) =>
        t(`Осталось не меньше ${goal} ${plural(goal, 'цикла', 'циклов', 'циклов')}`, `At least ${goal} cycles left`),
      ),
      'Пало не больше 1 персонажа',
    ]
    captions.forEach((caption, k) => {
      const x = 320 + STARS.step * (k - 1)
      const col = this.clear.stars[k] ? MEMORY.star : C.dim
      const [earned, fresh] = [this.clear.stars[k], this.clear.fresh[k]]
      moving(() => drawLanding(ui, c, k, x, STARS.y, STARS.sizes, { time: this.t, earned, fresh }))
      paragraph(ui, caption, x, STARS.y + 30, STARS.step - 20, 99, { ...middle, size: 11, col, step: 14 })
    })
    this.drawReward(c)
    const { id, stages } = seriesOf(stage)
    const total = `Всего звёзд: ${vuskTotal(game, id)} / ${3 * stages.length}`
    ui.text(total, 320, 362, { ...middle, bold: true, col: MEMORY.star })
    this.drawButtons()
  }

  private drawReward(c: Context): void {
    const { ui } = this
    const { first, got, n } = this.clear
    ui.barredBox(120, 256, 400, 92)
    if (!first || !got.length) {
      const text = first ? 'Этап пройден.' : 'Награда за этот этап уже получена. Новые звёзды идут в общий счёт.'
      paragraph(ui, text, 320, first ? 294 : 288, 370, 2, { align: 'center' })
      return
    }
    ui.text('Награда за первое прохождение', 320, 264, { bold: true, align: 'center', col: C.gold })
    const { credits = 0, items } = memoryReward(n)
    const cells = Object.entries({ credits, ...items })
    const x = 320 - (56 * cells.length - 8) / 2
    cells.forEach(([id, count], i) => {
      rewardCell(ui, c, id, count, x + 56 * i, 288, 48)
    })
  }

  private drawButtons(): void {
    const { ui, stage, sel, next } = this
    const { y, w, h } = BUTTON
    const hall = (x: number): void => ui.button(x, y, w, h, 'К Делот', () => this.go(1), { active: sel === 1 })
    if (next) {
      ui.button(130, y, w, h, `Этап ${stage.i + 1}`, () => this.go(0), { active: sel === 0, bold: true })
      hall(330)
    } else hall(320 - w / 2)
    ui.hints(
      [
        ['←→', 'Выбор'],
        ['Enter', 'Дальше'],
      ],
      320,
      448,
      { align: 'center' },
    )
  }

  private go(choice: number): void {
    const { ui, next, close } = this
    dropMemory(ui)
    ui.openVusk(close, next ?? this.stage.n)
    if (!choice && next) openVuskTeam(ui, next, close)
  }

  key(key: Key | undefined): void {
    if (key === 'ok') this.go(this.sel)
    else if (key === 'back') this.go(1)
    else if (this.next && (key === 'left' || key === 'right')) {
      this.sel = 1 - this.sel
      this.ui.sfx('select')
    }
  }
}

export function openVuskClear(ui: UI, summary: VuskClearSummary, close?: () => void): void {
  if (ui.game) ui.push(new MemoryClear(ui, ui.game, summary, close))
}
