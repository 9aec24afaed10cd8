// The trials: a win with every hero, and other feats.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../../core/elements.ts'
import { t } from '../../../../core/language.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmClaimSay } from '../../../claims.ts'
import { hdClaimTrial } from '../../run/progress.ts'
import { hd } from '../../run/record.ts'
import { META, TRIALS } from '../../tables/progress.ts'
import type { HdTrial } from '../../types.ts'
import { heroName } from '../kit/names.ts'
import { darkPage, markRow } from '../kit/pages.ts'

const COLUMNS = 7
const TILE = { x: 16, y: 64, w: 82, h: 58, stepX: 87.5, stepY: 63 }
const ROW = { x: 16, w: 302, h: 19, stepX: 306 }
const FACE = 38
const PICTURE_H = 40

const HEROES = TRIALS.filter(({ kind }) => kind === 'hero')
const OTHERS = TRIALS.filter(({ kind }) => kind !== 'hero')
const ALL = [...HEROES, ...OTHERS]

type State = 'got' | 'ready' | 'open'
const SIGNS: Readonly<Record<State, readonly [sign: string, col: string]>> = {
  got: ['✓', C.ok],
  ready: ['!', C.gold],
  open: ['·', C.dim],
}

class HdTrials implements Screen {
  readonly name = 'arena trials'
  readonly full = true
  readonly hd = true
  readonly trials = true
  sel = 0
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private stateOf({ id }: HdTrial): State {
    const { done, got } = hd(this.ui.game!).trials
    return got.includes(id) ? 'got' : done.includes(id) ? 'ready' : 'open'
  }

  /** Where a step from the selected trial leads. The heroes stand in rows of seven, the others in two columns below. */
  private next(key: Key): number {
    const { sel } = this
    const [h, n] = [HEROES.length, ALL.length]
    if (key === 'left') return (sel + n - 1) % n
    if (key === 'right') return (sel + 1) % n
    if (sel < h) {
      if (key === 'up') return sel >= COLUMNS ? sel - COLUMNS : sel
      return sel + COLUMNS < h ? sel + COLUMNS : h
    }
    if (key === 'up') return sel - 2 >= h ? sel - 2 : h - 1
    return Math.min(sel + 2, n - 1)
  }

  key(key: Key | undefined): void {
    const { ui } = this
    if (key === 'ok') this.claim()
    else if (key === 'back') ui.pop()
    else if (key) {
      this.sel = this.next(key)
      ui.sfx('select')
    }
  }

  private claim(): void {
    yurmClaimSay(this.ui, hdClaimTrial(this.ui.game!, ALL[this.sel].id))
  }

  private click(i: number): void {
    if (i === this.sel) return this.claim()
    this.sel = i
    this.ui.sfx('select')
  }

  private drawHero(c: Context, trial: HdTrial, i: number): void {
    const { ui } = this
    const { w, h, stepX, stepY } = TILE
    const x = Math.round(TILE.x + stepX * (i % COLUMNS))
    const y = TILE.y + stepY * Math.floor(i / COLUMNS)
    const hero = trial.hero!
    const state = this.stateOf(trial)
    rect(c, '#100e28', x, y, w, h)
    clipped(c, { x: x + 1, y: y + 1, w: w - 2, h: PICTURE_H }, () => {
      rect(c, ELEMENTS[CHARS[hero].elem].dark, x, y, w, PICTURE_H + 1)
      Gfx.drawPortraitSoon(c, lookOf(hero, ui.game), x + (w - FACE) / 2, y + 3, FACE)
    })
    if (state === 'open') rect(c, 'rgba(6, 5, 18, 0.62)', x + 1, y + 1, w - 2, PICTURE_H)
    const lit = i === this.sel
    ui.frameLine(x, y, w, h, lit ? '#ffffff' : state === 'ready' ? C.brassHi : '#2c2850')
    if (lit) ui.frameLine(x + 1, y + 1, w - 2, h - 2, '#ffffff')
    const col = state === 'open' ? C.sub : C.cream
    ui.text(heroName(hero, ui.game), x + w / 2, y + PICTURE_H + 4, { size: 10, align: 'center', col, within: 76 })
    if (state !== 'open') {
      const [sign, col] = SIGNS[state]
      ui.text(sign, x + w - 6, y + 4, { size: 14, bold: true, align: 'right', col })
    }
    ui.hit(x, y, w, h, () => this.click(i))
  }

  private drawOther(c: Context, trial: HdTrial, n: number, top: number): void {
    const { ui } = this
    const i = HEROES.length + n
    const { w, h, stepX } = ROW
    const x = ROW.x + stepX * (n % 2)
    const y = top + h * Math.floor(n / 2)
    const state = this.stateOf(trial)
    const [sign, col] = SIGNS[state]
    if (i === this.sel) markRow(c, x, y - 2, w, h - 1)
    ui.text(sign, x + 14, y, { size: 12, bold: true, align: 'center', col })
    ui.text(trial.name, x + 26, y, { size: 11, col: state === 'open' ? C.sub : C.cream, within: 260 })
    ui.hit(x, y - 2, w, h, () => this.click(i))
  }

  private paint(c: Context): void {
    const { ui } = this
    const { jade, asc } = META.trial
    const { length: done } = hd(ui.game!).trials.done
    const note = t(
      `За каждое: ${jade} нефрита и ${asc} очков продвижения · выполнено ${done} из ${ALL.length}`,
      `Each: ${jade} jade and ${asc} promotion points · ${done} of ${ALL.length} done`,
    )
    darkPage(ui, c, 'Испытания Рубежа', note)
    ui.text('Победа каждым героем', TILE.x, 45, { size: 12, bold: true, col: C.gold })
    HEROES.forEach((trial, i) => {
      this.drawHero(c, trial, i)
    })
    const foot = TILE.y + TILE.stepY * Math.ceil(HEROES.length / COLUMNS)
    ui.text('Другие испытания', ROW.x, foot + 2, { size: 12, bold: true, col: C.gold })
    OTHERS.forEach((trial, n) => {
      this.drawOther(c, trial, n, foot + 22)
    })
    const hints = [
      ['←→↑↓', 'Выбор'],
      ['Enter', 'Забрать'],
      ['Esc', 'Назад'],
    ] as const
    ui.hints(hints, W / 2, 460, { align: 'center' })
  }
}

export function openHdTrials(ui: UI): OpenScreen<HdTrials> {
  return ui.push(new HdTrials(ui))
}
