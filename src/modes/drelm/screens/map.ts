// The map of the season: four stages as parrots on their chains, and the doors to all else.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C, HGT } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { lockGlyph } from '../../../shell/widgets/marks.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { BREAK_TIME, DRELMMap } from '../art/stage-map.ts'
import { drelmDue } from '../rewards.ts'
import { drelm, drelmDaysLeft, drelmFirstStage, drelmMapInfo, drelmSeason, drelmStarTotal } from '../season.ts'
import type { DrelmStageInfo } from '../types.ts'
import { TALE } from './marks.ts'
import { openDrelmRewards } from './rewards.ts'
import { openDrelmRules } from './rules-book.ts'
import { openDrelmSplash } from './splash.ts'

const ALL_STARS = 3
/** Of a season. */
const MOST_STARS = 12
const PLATE = { w: 116, h: 40, left: 58, up: 96 }
const ZONE = { w: 132, h: 164 }
const GIFTS = { x: 506, y: 404, w: 122, h: 36 }

class StageMap implements Screen {
  readonly name = 'tale map'
  readonly full = true
  readonly drelm = true
  /** Index of the selected stage. */
  sel: number
  private t = 0
  /** The stage whose chain breaks, and for how long it has. */
  private chain: { n: number; t: number } | undefined
  private readonly ui: UI
  private readonly game: Game
  private readonly close: (() => void) | undefined
  private readonly stages: () => DrelmStageInfo[]

  constructor(ui: UI, game: Game, close?: () => void, n = drelmFirstStage(game)) {
    this.ui = ui
    this.game = game
    this.close = close
    this.sel = n - 1
    this.stages = kept(ui, () => drelmMapInfo(game))
  }

  tick(dt: number): void {
    this.t += dt
    const { ui, chain } = this
    if (chain) {
      chain.t += dt
      if (chain.t < BREAK_TIME) return
      drelm(this.game).free[chain.n] = true
      this.chain = undefined
      ui.changed()
      return
    }
    const next = this.stages().find(({ stars, free }) => stars === ALL_STARS && !free)
    if (!next) return
    this.chain = { n: next.n, t: 0 }
    ui.sfx('drelmchain')
  }

  draw(c: Context): void {
    const { ui, sel, chain } = this
    const infos = this.stages()
    const stages = infos.map((info) => (info.n === chain?.n ? { ...info, free: true, breaking: true, breakT: chain.t } : info))
    c.save()
    c.translate(ui.left, 0)
    DRELMMap.draw(c, ui.vw, HGT, { sel, stages }, this.t)
    c.restore()
    infos.forEach((info, i) => {
      this.drawStage(info, i)
    })
    this.drawHead(c)
    this.drawGifts(c)
    ui.hints(
      [
        ['←→', 'Этап'],
        ['Enter', 'Отряд'],
        ['Tab', 'Нелепость'],
        ['R', 'Правила'],
        ['F', 'Награды'],
        ['Esc', 'Выход'],
      ],
      320,
      456,
      { align: 'center' },
    )
  }

  private drawStage(info: DrelmStageInfo, i: number): void {
    const { ui } = this
    const { n, open, stars, quick, best } = info
    const [px, py] = DRELMMap.placeOf(i)
    const [x, y] = [px - PLATE.left, py - PLATE.up]
    const lit = i === this.sel
    ui.barredBox(x, y, PLATE.w, PLATE.h, lit ? TALE.pale : open ? TALE.blue : '#5a6078')
    const number = { size: 17, bold: true, serif: true, col: lit ? TALE.gold : open ? TALE.pale : C.dim }
    ui.text(String(n).padStart(2, '0'), x + 10, y + 4, number)
    const small = { size: 9, align: 'center' } as const
    if (open) {
      for (let k = 0; k < ALL_STARS; k++) ui.starMark(x + 56 + 20 * k, y + 14, 7, k < stars)
      const told = quick ? 'По прошлому сезону' : best ? `${t('Счёт', 'Score')} ${fmt(best)}` : 'Нет результата'
      ui.text(told, x + PLATE.w / 2, y + 26, { ...small, col: quick ? TALE.gold : C.sub, within: 108 })
    } else {
      lockGlyph(ui, x + 71, y + 6, C.sub)
      ui.text(this.lockedText(n), x + PLATE.w / 2, y + 26, { ...small, col: C.sub })
    }
    ui.hit(px - ZONE.w / 2, y, ZONE.w, ZONE.h, () => this.enter(i))
  }

  private lockedText(n: number): string {
    return t(`Пройдите этап ${n - 1}`, `Clear stage ${n - 1}`)
  }

  private drawHead(c: Context): void {
    const { ui, game } = this
    const { id, name } = drelmSeason(game)
    Gfx.drelmShield(c, id, 12, 10)
    ui.text('Гриплут', 74, 10, { size: 18, bold: true, serif: true, col: TALE.pale })
    const season = `${name} ›`
    ui.text(season, 74, 34, { bold: true, col: C.gold })
    ui.hit(8, 30, 70 + ui.measure(season, 12, true), 20, () => this.showSeason())
    ui.text(`До смены сезона ${drelmDaysLeft(game)} дн.`, 74, 52, { size: 10, col: C.sub })
    ui.button(502, 10, 98, 22, 'Правила', () => openDrelmRules(ui))
    ui.closeBtn(608, 10, () => this.leave())
  }

  private drawGifts(c: Context): void {
    const { ui, game } = this
    const { x, y, w, h } = GIFTS
    const stars = drelmStarTotal(game)
    const due = drelmDue(game)
    ui.barredBox(x, y, w, h, due ? TALE.gold : undefined)
    ui.starMark(x + 18, y + 18, 10, stars > 0)
    ui.text(`${stars} / ${MOST_STARS}`, x + 34, y + 10, { size: 14, bold: true })
    Gfx.drelmGift(c, x + 84, y + 6)
    if (due) ui.badge(x + w - 3, y + 3)
    ui.hit(x, y, w, h, () => openDrelmRewards(ui))
  }

  private showSeason(): void {
    openDrelmSplash(this.ui, false)
  }

  private enter(i: number): void {
    const { n, open } = this.stages()[i]
    this.sel = i
    if (open) this.ui.openDrelmTeam(n, this.close)
    else refuse(this.ui, this.lockedText(n))
  }

  private leave(): void {
    this.ui.drop(this)
    this.ui.sfx('cancel')
    this.close?.()
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    if (code === 'Tab') this.showSeason()
    else if (code === 'KeyR') openDrelmRules(ui)
    else if (code === 'KeyF') openDrelmRewards(ui)
    else if (key === 'ok') this.enter(this.sel)
    else if (key === 'back') this.leave()
    else if (key) {
      const { length } = this.stages()
      this.sel = (this.sel + (key === 'right' || key === 'down' ? 1 : length - 1)) % length
      ui.sfx('select')
    }
  }
}

/** `n` is the stage to begin with. */
export function openDrelmMap(ui: UI, close?: () => void, n?: number): void {
  if (ui.game) ui.push(new StageMap(ui, ui.game, close, n))
}
