// The ascension of the arena: thirty levels, each with a reward.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { ell, rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import { yurmClaimSay, yurmRewardText } from '../../../claims.ts'
import type { LevelReward } from '../../../rewards.ts'
import { hdAscLvl, hdClaimAsc } from '../../run/progress.ts'
import { hd } from '../../run/record.ts'
import { META } from '../../tables/progress.ts'
import { DIFF_IDS } from '../kit/names.ts'
import { darkPage } from '../kit/pages.ts'

const SHOWN = 7
const TILE = { x: 24, y: 138, w: 78, h: 100, step: 86 }
const TRACK = 262
const TIE = { step: 22, shift: 13 }

/** What a tile says of a reward that has no item to show. */
const wordFor = (reward: LevelReward): string => ('plate' in reward ? 'Плашка' : reward.jade ? 'Нефрит' : 'Кредиты')

const itemOf = (reward: LevelReward): string | undefined => ('plate' in reward ? undefined : Object.keys(reward.items ?? {})[0])

class HdAscension implements Screen {
  readonly name = 'arena ascension'
  readonly full = true
  readonly hd = true
  readonly asc = true
  sel: number
  private readonly scroll: ScrollState = {}
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.sel = clamp(hdAscLvl(ui.game!), 1, META.ascMax)
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  key(key: Key | undefined): void {
    const { ui } = this
    if (key === 'left' || key === 'right') {
      this.turn(key === 'right' ? 1 : -1)
      ui.sfx('select')
    } else if (key === 'ok') this.claim()
    else if (key === 'back') ui.pop()
  }

  private turn(by: number): void {
    this.sel = clamp(this.sel + by, 1, META.ascMax)
    this.scroll.sel = undefined
  }

  private claim(): void {
    yurmClaimSay(this.ui, hdClaimAsc(this.ui.game!, this.sel))
  }

  private drawLevel(): void {
    const { ui } = this
    const level = hdAscLvl(ui.game!)
    const { asc } = hd(ui.game!)
    const [top, points] = [level >= META.ascMax, asc.pts % META.ascPer]
    const title = inLang(`Уровень ${level} из ${META.ascMax}`)
    ui.text(title, W / 2, 50, { size: 20, bold: true, serif: true, align: 'center', col: C.gold })
    const left = t(
      `${fmt(points)} / ${META.ascPer} очков до уровня ${level + 1}`,
      `${fmt(points)} / ${META.ascPer} points to level ${level + 1}`,
    )
    ui.text(top ? 'Все уровни пройдены' : left, W / 2, 80, { size: 12, align: 'center', col: top ? C.ok : C.cream })
    ui.bar(W / 2 - 160, 101, 320, 7, top ? 1 : points / META.ascPer, C.gold)
  }

  private drawTrack(c: Context, first: number): void {
    rect(c, '#0a0814', 0, TRACK - 9, W, 22)
    const shift = (TIE.shift * first) % TIE.step
    for (let x = Math.floor(this.ui.left / TIE.step) * TIE.step - shift; x < this.ui.right; x += TIE.step) {
      rect(c, '#4a3b26', x, TRACK - 7, 7, 18)
      rect(c, '#6a5636', x, TRACK - 7, 7, 1)
    }
    for (const y of [TRACK - 3, TRACK + 5]) {
      rect(c, '#8a94b0', 0, y, W, 2)
      rect(c, '#d0d8ec', 0, y, W, 1)
    }
  }

  private drawTile(c: Context, level: number, i: number): void {
    const { ui } = this
    const game = ui.game!
    const { y, w, h, step } = TILE
    const x = TILE.x + step * i
    const reached = level <= hdAscLvl(game)
    const got = hd(game).asc.got.includes(level)
    const reward = META.asc[level]
    rect(c, got ? '#12301f' : reached ? '#33280f' : '#0d0b1e', x, y, w, h)
    ui.frameLine(x, y, w, h, got ? '#3a8a5a' : reached ? C.brassHi : '#2c2850')
    if (level === this.sel) {
      ui.frameLine(x - 2, y - 2, w + 4, h + 4, '#ffffff')
      ui.frameLine(x - 1, y - 1, w + 2, h + 2, '#ffffff')
    }
    const middle = { align: 'center' } as const
    ui.text(`Ур. ${level}`, x + w / 2, y + 8, {
      ...middle,
      size: 12,
      bold: true,
      col: reached ? C.cream : C.dim,
    })
    const item = itemOf(reward)
    if (item) {
      c.globalAlpha = reached ? 1 : 0.6
      Gfx.itemIcon(c, item, x + w / 2 - 12, y + 36, 24)
      c.globalAlpha = 1
    } else ui.text(wordFor(reward), x + w / 2, y + 42, { ...middle, size: 11, col: reached ? C.cream : C.dim })
    if (got) ui.text('получено', x + w / 2, y + 78, { ...middle, size: 10, col: C.ok })
    ell(c, '#0a0614', x + w / 2, TRACK + 2, 7, 7)
    ell(c, reached ? '#ffd471' : '#3a3450', x + w / 2, TRACK + 2, 5, 5)
    if (reached) ell(c, '#fff6d4', x + w / 2 - 1.5, TRACK + 0.5, 1.5, 1.5)
    ui.hit(x, y, w, TRACK + 12 - y, () => {
      if (level === this.sel) return this.claim()
      this.sel = level
      ui.sfx('select')
    })
  }

  private paint(c: Context): void {
    const { ui, sel } = this
    const game = ui.game!
    const { asc, plate } = hd(game)
    darkPage(ui, c, 'Продвижение Рубежа')
    this.drawLevel()
    const first = 1 + ui.listTop(this.scroll, sel - 1, META.ascMax, SHOWN)
    this.drawTrack(c, first)
    for (let i = 0; i < SHOWN; i++) this.drawTile(c, first + i, i)
    ui.wheelZone(ui.left, TILE.y, ui.vw, TILE.h, (dir) => this.turn(dir), { across: true })

    ui.win(120, 300, 400, 78, { title: inLang(`Уровень ${sel}`) })
    ui.text(ui.clip(yurmRewardText(META.asc[sel]), 376, 13, true), W / 2, 320, { size: 13, bold: true, align: 'center' })
    const got = asc.got.includes(sel)
    const reached = sel <= hdAscLvl(game)
    const state = got ? 'Награда получена' : reached ? 'Enter: забрать награду' : t(`Нужен уровень ${sel}`, `Level ${sel} needed`)
    ui.text(state, W / 2, 346, { size: 11, align: 'center', col: got ? C.ok : reached ? C.gold : C.dim })

    if (plate) {
      const sign = t(`Плашка на автомате: «${plate}»`, `Plate on the cabinet: "${ui.clip(plate, 300)}"`)
      ui.text(sign, W / 2, 392, { size: 12, align: 'center', col: C.gold })
    }
    const wins = DIFF_IDS.map((diff) => fmt(META.ascWin[diff])).join(' / ')
    const rule = t(
      `Очки: победа ${wins} по сложностям, поражение половина за пройденные волны`,
      `Points: a win ${wins} by difficulty, a loss half of that for the waves cleared`,
    )
    ui.text(rule, W / 2, 420, { size: 11, align: 'center', col: C.sub })
    const hints = [
      ['←→', 'Уровень'],
      ['Enter', 'Забрать'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 458, { align: 'center' })
  }
}

export function openHdAsc(ui: UI): OpenScreen<HdAscension> {
  return ui.push(new HdAscension(ui))
}
