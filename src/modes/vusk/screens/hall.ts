// The hall of memories: a series of stages on its map, the card of one of them, and what the stars have earned.

import type { Context } from '../../../art/canvas.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import { iconTip } from '../../../shell/widgets/marks.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { ALL, SERIES } from '../stages.ts'
import { vuskTotal } from '../stars.ts'
import { vuskRec, vuskSeriesOpen, vuskStage, vuskUnlocked } from '../teams.ts'
import type { VuskSeries, VuskStage } from '../types.ts'
import { vuskBackdrop } from './backdrop.ts'
import { claimStars } from './claims.ts'
import { drawCard } from './hall-card.ts'
import { drawMap, TIER } from './hall-map.ts'
import { drawTiers } from './hall-tiers.ts'
import { opensWhen } from './marks.ts'
import { MEMORY } from './palette.ts'
import { openVuskTeam } from './team.ts'

const STEPS = { left: -1, right: 1, up: TIER, down: -TIER }

export class MemoryHall implements Screen {
  readonly name = 'memory hall'
  readonly full = true
  readonly vusk = true
  /** The series on show, by its place. */
  ser = 0
  /** The number of the selected stage. */
  sel: number
  readonly draw: Screen['draw']
  readonly ui: UI
  readonly game: Game
  private readonly close: () => void

  constructor(ui: UI, game: Game, close: () => void, focus?: number) {
    this.ui = ui
    this.game = game
    this.close = close
    const stage = focus === undefined ? undefined : vuskStage(focus)
    if (stage) this.ser = SERIES.findIndex(({ id }) => id === stage.ser)
    this.sel = stage?.n ?? this.firstOpen()
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  get series(): VuskSeries {
    return SERIES[this.ser]
  }

  get stage(): VuskStage {
    return ALL[this.sel - 1]
  }

  /** Whether a stage can't be entered yet. */
  locked({ n }: VuskStage): boolean {
    return !vuskSeriesOpen(this.game, this.series) || !vuskUnlocked(this.game, n)
  }

  /** The first stage of the series that waits for its clear. */
  private firstOpen(): number {
    const { stages } = this.series
    return (stages.find(({ n }) => !vuskRec(this.game, n)?.clear) ?? stages.at(-1)!).n
  }

  private paint(c: Context): void {
    const { ui } = this
    vuskBackdrop(ui, c)
    this.drawTop()
    drawMap(this, c)
    drawCard(this, c)
    drawTiers(this, c)
    ui.hints(
      [
        ['←→↑↓', 'Этап'],
        ['Q/E', 'Серия'],
        ['Enter', 'Команда'],
        ['C', 'Забрать награды'],
        ['Esc', 'Выйти'],
      ],
      320,
      460,
      { align: 'center' },
    )
  }

  private drawTop(): void {
    const { ui, game, series } = this
    const x = 12 + ui.plate(12, 10, 'Делот', { plateSize: 13 }) + 12
    ui.text(series.name, x, 5, { size: 15, bold: true, serif: true, col: MEMORY.ice })
    ui.text(series.world, x, 24, { size: 10, col: C.sub })
    SERIES.forEach((one, i) => {
      const left = 298 + 96 * i
      const open = vuskSeriesOpen(game, one)
      ui.button(left, 10, 92, 22, one.world, () => this.setSeries(i), {
        size: 10,
        within: 86,
        active: i === this.ser,
        disabled: !open,
      })
      iconTip(ui, open ? one.name : t(`Откроется ${one.why}`, `Opens ${one.why}`), left, 10, 92, 22)
    })
    const total = `${vuskTotal(game, series.id)} / ${3 * series.stages.length}`
    ui.text(total, 596, 13, { size: 13, bold: true, align: 'right', col: MEMORY.star })
    ui.starMark(596 - ui.measure(total, 13, true) - 12, 21, 8, true)
    ui.closeBtn(606, 10, () => this.leave())
  }

  setSeries(i: number): void {
    if (i === this.ser) return
    this.ser = i
    this.sel = this.firstOpen()
    this.ui.sfx('select')
  }

  move(d: number): void {
    const { stages } = this.series
    this.sel = stages[clamp(this.stage.i + d, 1, stages.length) - 1].n
    this.ui.sfx('select')
  }

  /** A click on a stage selects it, the next one enters. */
  pick({ n }: VuskStage): void {
    if (n === this.sel) return this.enter()
    this.sel = n
    this.ui.sfx('select')
  }

  private enter(): void {
    const { ui, stage, series } = this
    if (!this.locked(stage)) return openVuskTeam(ui, stage.n, this.close)
    const { i } = stage
    refuse(ui, i === 1 ? opensWhen(series) : `Этап ${i} откроется после этапа ${i - 1}.`)
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    if (code === 'KeyC') claimStars(ui)
    else if (code === 'KeyQ' || code === 'KeyE') {
      this.setSeries((this.ser + (code === 'KeyE' ? 1 : SERIES.length - 1)) % SERIES.length)
    } else if (isDirection(key)) this.move(STEPS[key])
    else if (key === 'ok') this.enter()
    else if (key === 'back') this.leave()
  }

  private leave(): void {
    this.ui.drop(this)
    this.ui.sfx('cancel')
    this.close()
  }
}

const hall = extend(UI, {
  /** `focus` is the number of the stage to begin with. */
  openVusk(close: () => void = () => {}, focus?: number): void {
    if (this.game) this.push(new MemoryHall(this, this.game, close, focus))
  },

  openUi_vusk(): void {
    this.openVusk(() => this.finishPending())
  },
})

type Hall = typeof hall
declare module '../../../shell/ui.ts' {
  interface UI extends Hall {}
}
