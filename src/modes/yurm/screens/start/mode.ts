// Which of the two games is played.

import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang } from '../../../../core/language.ts'
import { counted } from '../../../../core/plural.ts'
import { C } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import { isDirection, type Key } from '../../../../shell/keys.ts'
import type { Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmRankBest } from '../../meta/record.ts'
import { yurmRunPreview } from '../../meta/runs.ts'
import { yurm } from '../../run/record.ts'
import { MODES } from '../../tables/tuning.ts'
import type { YurmMode } from '../../types.ts'
import { pastRun } from '../hub/past-run.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack } from '../kit/widgets.ts'
import { openYurmHistory } from '../meta/history.ts'
import { openYurmRankRewards } from '../meta/ranks.ts'
import { openYurmRankPick } from './rank.ts'

const ORDER: readonly YurmMode[] = ['standard', 'quick']
const ABOUT: Readonly<Record<YurmMode, readonly string[]>> = {
  standard: ['Три измерения, 23 узла.', 'Проценты с накоплений.', 'Встречи с ранга A2.'],
  quick: ['Три измерения, 16 узлов.', 'Старт: уровень 4, 8 монет.', 'Каждый узел: +3 монеты, +2 опыта.', 'Процентов нет.'],
}
const STAMP = { standard: '#2c5aa8', quick: '#1c8a84' }
const CARD = { x: 24, w: 280, h: 130 }
const top = (i: number): number => 60 + 150 * i

class ModeChoice implements Screen {
  readonly name = 'auto-chess mode'
  readonly full = true
  readonly yurm = true
  sel: number
  readonly ui: UI
  readonly game: Game
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.sel = Math.max(0, ORDER.indexOf(yurm(game).pick.mode))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  get mode(): YurmMode {
    return ORDER[this.sel]
  }

  private paint(c: Context): void {
    const { ui } = this
    yurmBoardBack(ui, c)
    for (const [i, mode] of ORDER.entries()) this.drawCard(c, mode, i)
    this.drawDetails()
    const hints = [
      ['↑↓', 'Режим'],
      ['Enter', 'Дальше'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, 320, 458, { align: 'center' })
  }

  private drawCard(c: Context, mode: YurmMode, i: number): void {
    const { ui } = this
    const { x, w, h } = CARD
    const y = top(i)
    const lit = i === this.sel
    rect(c, 'rgba(0, 0, 0, 0.5)', x + 3, y + 3, w, h)
    rect(c, lit ? '#fff8e6' : '#c9bfa6', x, y, w, h)
    if (lit) {
      ui.frameLine(x - 2, y - 2, w + 4, h + 4, K.gold)
      ui.frameLine(x - 1, y - 1, w + 2, h + 2, K.gold)
    }
    const flat = { col: K.ink, shadow: false }
    ui.text(inLang(MODES[mode].name).toUpperCase(), x + 16, y + 12, { ...flat, size: 14, bold: true })
    for (let dash = x + 16; dash < x + w - 16; dash += 8) rect(c, '#8a7c60', dash, y + 34, 5, 1)
    ABOUT[mode].forEach((line, n) => {
      ui.text(line, x + 16, y + 44 + 18 * n, { ...flat, size: 11 })
    })
    c.save()
    c.translate(x + w - 38, y + h - 34)
    c.rotate(-0.2)
    c.globalAlpha = 0.8
    c.beginPath()
    // As small as its word allows.
    c.arc(0, 0, 23, 0, 2 * Math.PI)
    c.strokeStyle = STAMP[mode]
    c.lineWidth = 1.5
    c.stroke()
    ui.text('ГАДРИГРУ', 0, -5, { size: 8, bold: true, align: 'center', col: STAMP[mode], shadow: false })
    c.restore()
    ui.hit(x, y, w, h, () => {
      if (lit) this.next()
      else this.turn()
    })
  }

  private drawDetails(): void {
    const { ui, game, mode } = this
    const { name, planes, lvl, gold, interest } = MODES[mode]
    const { hist } = yurm(game)
    const streak = hist.findIndex(({ cleared }) => !cleared)
    const pay = yurmRunPreview(game, mode, yurmRankBest(game).tier)
    ui.win(330, 60, 290, 280, { title: name })
    const rows: (readonly [label: string, value: string])[] = [
      ['Измерений', String(planes.length)],
      ['Узлов', String(planes.flat().length)],
      ['Старт', `${inLang('уровень')} ${lvl}, ${counted(gold, 'монета|монеты|монет', 'coin|coins')}`],
      ['Проценты', interest ? 'да, до 5 за узел' : 'нет'],
      ['Повышение ранга', interest ? 'на наивысшем ранге' : 'нет'],
      ['Очки за прохождение', fmt(pay.week)],
      ['Очки продвижения', fmt(pay.asc) + (pay.bonus ? ` + ${fmt(pay.bonus)}` : '')],
      ['Побед подряд', String(streak < 0 ? hist.length : streak)],
    ]
    rows.forEach(([label, value], i) => {
      ui.text(label, 346, 78 + 20 * i, { size: 11, col: C.sub })
      ui.text(value, 606, 78 + 20 * i, { size: 11, bold: true, align: 'right' })
    })
    const last = hist.find((run) => run.mode === mode)
    if (last) ui.text(pastRun(last), 346, 78 + 20 * rows.length + 6, { size: 11, col: last.cleared ? C.ok : C.sub })
    ui.button(346, 274, 126, 24, 'История партий', () => openYurmHistory(ui), { size: 11 })
    ui.button(480, 274, 126, 24, 'Награды за ранг', () => openYurmRankRewards(ui), { size: 11 })
    ui.button(346, 304, 260, 26, 'К выбору ранга', () => this.next(), { active: true, bold: true })
  }

  private turn(): void {
    this.sel = 1 - this.sel
    this.ui.sfx('select')
  }

  private next(): void {
    openYurmRankPick(this.ui, this.mode)
  }

  key(key: Key | undefined): void {
    if (isDirection(key)) this.turn()
    else if (key === 'ok') this.next()
    else if (key === 'back') this.ui.pop()
  }
}

export function openYurmMode(ui: UI): void {
  ui.push(new ModeChoice(ui, ui.game!))
}
