// Which of the two games is played.

import { type Context, clipped } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { POSES } from '../../../../art/people/figure/pose.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ell, rect, vgrad } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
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
import { yurmBoardBack } from '../kit/hall.ts'
import { K } from '../kit/palette.ts'
import { openYurmHistory } from '../meta/history.ts'
import { openYurmRankRewards } from '../meta/ranks.ts'
import { openYurmRankPick } from './rank.ts'

const ORDER: readonly YurmMode[] = ['standard', 'quick']
const ABOUT: Readonly<Record<YurmMode, readonly string[]>> = {
  standard: ['Три измерения, 23 узла.', 'Проценты с накоплений.', 'Встречи с ранга A2.'],
  quick: ['Три измерения, 16 узлов.', 'Старт: уровень 4, 8 монет.', 'Каждый узел: +3 монеты, +2 опыта.', 'Процентов нет.'],
}
const STAMP = { standard: '#2c5aa8', quick: '#1c8a84' }
const CARD = { x: 24, w: 280, h: 182 }
const PICTURE = { y: 32, h: 74 }
/** One takes her time over the board, the other has no time to lose. */
const PLAYERS = ['kaiskyn', 'dashas', 'veklaith', 'quainyk'] as const
const POSED = {
  standard: [POSES.proud, POSES.reach, POSES.stand, POSES.open],
  quick: [POSES.run, POSES.runOn, POSES.run, POSES.leap],
}
const top = (i: number): number => 56 + 196 * i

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
    ui.plate(24, 18, 'Режим игры', { plateSize: 14 })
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
    this.drawPicture(c, mode, x + 10, y + PICTURE.y, w - 20, PICTURE.h)
    ABOUT[mode].forEach((line, n) => {
      ui.text(line, x + 16, y + 113 + 16 * n, { ...flat, size: 11 })
    })
    c.save()
    c.translate(x + w - 38, y + h - 34)
    c.rotate(-0.2)
    c.globalAlpha = 0.8
    c.beginPath()
    c.arc(0, 0, 28, 0, 2 * Math.PI)
    c.moveTo(25, 0)
    c.arc(0, 0, 25, 0, 2 * Math.PI)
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

  private drawPicture(c: Context, mode: YurmMode, x: number, y: number, w: number, h: number): void {
    const quick = mode === 'quick'
    clipped(c, { x, y, w, h }, () => {
      vgrad(
        c,
        y,
        y + h,
        quick
          ? [
              [0, '#0e4a52'],
              [1, '#3ab0a0'],
            ]
          : [
              [0, '#1c2a66'],
              [1, '#7a70c0'],
            ],
        x,
        w,
      )
      // The board, as far as the eye goes.
      for (let row = 0; row < 4; row++) {
        const [from, high] = [y + 40 + row * row * 3 + row * 4, 5 + 3 * row]
        for (let column = -1; column < 12; column++) {
          const cell = 22 + 7 * row
          if ((row + column) % 2 === 0) rect(c, 'rgba(255, 255, 255, 0.14)', x + w / 2 + (column - 5.5) * cell, from, cell, high)
        }
      }
      if (quick)
        for (let i = 0; i < 14; i++)
          rect(c, 'rgba(255, 255, 255, 0.5)', x + ((i * 67) % w), y + 8 + ((i * 29) % (h - 16)), 22 + (i % 4) * 8, 1)
      else
        for (let i = 0; i < 9; i++)
          this.ui.diamond(x + 16 + 28 * i, y + 12 + 5 * Math.sin(1.3 * i), i === 8 ? 6 : 3.5, i === 8 ? K.gold : '#c8d0ff')
      for (const [i, id] of PLAYERS.entries()) {
        const at = x + 38 + 60 * i
        ell(c, 'rgba(0, 0, 0, 0.35)', at, y + h - 5, 16, 3)
        Gfx.drawFigure(c, lookOf(id, this.game), at, y + h - 5, 0.66, { pose: POSED[mode][i] })
      }
    })
    this.ui.frameLine(x, y, w, h, '#5a4c34')
  }

  private drawDetails(): void {
    const { ui, game, mode } = this
    const { name, planes, lvl, gold, interest } = MODES[mode]
    const { hist } = yurm(game)
    const streak = hist.findIndex(({ cleared }) => !cleared)
    const pay = yurmRunPreview(game, mode, yurmRankBest(game).tier)
    ui.win(330, 56, 290, 378, { title: name })
    const rows: (readonly [label: string, value: string])[] = [
      ['Измерений', String(planes.length)],
      ['Узлов', String(planes.flat().length)],
      ['Старт', `${t('уровень', 'level')} ${lvl}, ${counted(gold, 'монета|монеты|монет', 'coin|coins')}`],
      ['Проценты', interest ? 'да, до 5 за узел' : 'нет'],
      ['Повышение ранга', interest ? 'на наивысшем ранге' : 'нет'],
      ['Очки за прохождение', fmt(pay.week)],
      ['Очки продвижения', fmt(pay.asc) + (pay.bonus ? ` + ${fmt(pay.bonus)}` : '')],
      ['Побед подряд', String(streak < 0 ? hist.length : streak)],
    ]
    rows.forEach(([label, value], i) => {
      ui.text(label, 346, 80 + 27 * i, { size: 12, col: C.sub })
      ui.text(value, 606, 80 + 27 * i, { size: 12, bold: true, align: 'right' })
    })
    const last = hist.find((run) => run.mode === mode)
    if (last) ui.text(pastRun(last), 346, 80 + 27 * rows.length + 4, { size: 11, col: last.cleared ? C.ok : C.sub })
    ui.button(346, 356, 126, 26, 'История партий', () => openYurmHistory(ui), { size: 11 })
    ui.button(480, 356, 126, 26, 'Награды за ранг', () => openYurmRankRewards(ui), { size: 11 })
    ui.button(346, 392, 260, 30, 'К выбору ранга', () => this.next(), { active: true, bold: true })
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
