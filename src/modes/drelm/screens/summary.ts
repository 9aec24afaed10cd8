// A stage is told to its end: what its nodes came to together, and the stars, one after the other.

import type { Context } from '../../../art/canvas.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { drawLanding, landsAt } from '../../landing.ts'
import { drelmAfterDue, drelmOpen, drelmStarTotal } from '../season.ts'
import { TUN } from '../tuning.ts'
import type { DrelmStageResult } from '../types.ts'
import { openDrelmMap } from './map.ts'
import { drawTerrace, dropTales, TALE } from './marks.ts'
import { drelmStartRun } from './run.ts'

/** The points that fill the bar of a node. */
const NODE_MAX = 40_000
const STAR = { step: 110, y: 250, sizes: [22, 36] } as const
const BUTTON = { y: 392, w: 170, h: 30 }
const MIDDLE = 320

class StageSummary implements Screen {
  readonly name = 'tale summary'
  readonly asks = true
  readonly full = true
  readonly drelm = true
  sel = 0
  private t = 0
  /** So many stars were announced. */
  private told = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly result: DrelmStageResult
  private readonly ways: readonly (readonly [label: string, go: () => void])[]

  constructor(ui: UI, game: Game, result: DrelmStageResult) {
    this.ui = ui
    this.game = game
    this.result = result
    const { n } = result
    const next = (): void => {
      openDrelmMap(ui, undefined, n + 1)
      ui.openDrelmTeam(n + 1)
    }
    this.ways = [
      ...(drelmOpen(game, n + 1) ? [[inLang(`Этап ${n + 1}`), next] as const] : []),
      ['Повторить этап', () => drelmStartRun(ui, n)],
      ['К карте', () => openDrelmMap(ui, undefined, n)],
    ]
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  tick(dt: number): void {
    this.t += dt
    const { stars } = this.result
    while (this.told < stars.length && this.t >= landsAt(this.told)) {
      if (stars[this.told++]) this.ui.sfx('drelmstar')
    }
  }

  private paint(c: Context): void {
    const { ui, game, result } = this
    const { n, scores, total, beat, oldBest, best, stars } = result
    const middle = { align: 'center' } as const
    drawTerrace(ui, c, 0.8)
    ui.text(`Этап ${n}: итог`, MIDDLE, 20, {
      ...middle,
      size: 24,
      bold: true,
      serif: true,
      col: TALE.gold,
    })
    ui.text('На этом заканчивается наша история.', MIDDLE, 54, { ...middle, serif: true, col: C.sub })
    scores.forEach((score, i) => {
      const y = 92 + 20 * i
      const full = score >= NODE_MAX
      ui.text(`Узел ${i + 1}`, 130, y, { bold: true })
      ui.bar(192, y + 3, 210, 9, score / NODE_MAX, full ? TALE.gold : TALE.blue)
      ui.text(`${fmt(score)} / ${fmt(NODE_MAX)}`, 510, y, { align: 'right', col: full ? C.gold : C.cream })
    })
    ui.text(fmt(total), MIDDLE, 136, { ...middle, size: 36, bold: true, serif: true })
    const news = !beat
      ? `${t('Рекорд остался', 'The best score stays')}: ${fmt(best)}`
      : oldBest
        ? `${t('Новый рекорд! Прибавка', 'A new best! Gained')} ${fmt(total - oldBest)}`
        : 'Первый результат записан'
    ui.text(news, MIDDLE, 180, { ...middle, bold: true, col: beat ? C.ok : C.sub })
    TUN.stars.forEach((least, k) => {
      const x = MIDDLE + STAR.step * (k - 1)
      const fresh = result.fresh[k]
      if (stars[k]) moving(() => drawLanding(ui, c, k, x, STAR.y, STAR.sizes, { time: this.t, earned: true, fresh }))
      else ui.starMark(x, STAR.y, STAR.sizes[0])
      ui.text(fmt(least), x, STAR.y + 30, { ...middle, size: 11, col: stars[k] ? TALE.gold : C.sub })
    })
    this.drawVerdict()
    const season = `${t('Звёзд в сезоне', 'Stars this season')}: ${drelmStarTotal(game)} / 12`
    ui.text(season, MIDDLE, 340, { ...middle, col: TALE.gold })
    this.drawWays()
  }

  private drawVerdict(): void {
    const { n, total, clear, opened } = this.result
    const [least, short] = [fmt(TUN.clear), fmt(TUN.clear - total)]
    const text = !clear
      ? t(
          `Для прохождения нужно ${least} очков. Не хватило ${short}.`,
          `Clearing the stage takes ${least} points. You were ${short} short.`,
        )
      : opened
        ? t(`Открыт этап ${n + 1}.`, `Stage ${n + 1} is open.`)
        : 'Этап пройден.'
    this.ui.text(text, MIDDLE, 312, { size: 13, bold: true, align: 'center', col: clear ? C.ok : TALE.yellow })
  }

  private drawWays(): void {
    const { ui, ways, sel } = this
    const { y, w, h } = BUTTON
    const x = MIDDLE - ((w + 8) * ways.length - 8) / 2
    ways.forEach(([label], i) => {
      ui.button(x + (w + 8) * i, y, w, h, label, () => this.go(i), { active: i === sel, bold: !i })
    })
    ui.hints(
      [
        ['←→', 'Кнопка'],
        ['Enter', 'Выбрать'],
        ['Esc', 'К карте'],
      ],
      MIDDLE,
      444,
      { align: 'center' },
    )
  }

  private go(i: number): void {
    const { ui, game, result } = this
    dropTales(ui)
    if (drelmAfterDue(game, result.n)) game.runScript('drelm_after')
    else this.ways[i][1]()
  }

  key(key: Key | undefined): void {
    const { length } = this.ways
    if (key === 'ok') this.go(this.sel)
    else if (key === 'back') this.go(length - 1)
    else if (key === 'left' || key === 'right') {
      this.sel = (this.sel + (key === 'right' ? 1 : length - 1)) % length
      this.ui.sfx('select')
    }
  }
}

export function openDrelmStage(ui: UI, result: DrelmStageResult): void {
  if (ui.game) ui.push(new StageSummary(ui, ui.game, result))
}
