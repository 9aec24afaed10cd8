// Four pages that explain the score attack.
import type { Context } from '../../../art/canvas.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { drelm } from '../season.ts'
import { TUTORIAL } from '../texts.ts'
import { TALE } from './marks.ts'
import { drelmTutScene } from './tutorial-pictures.ts'

/**
 * Shows the tutorial as a window over the dimmed screen, with a picture, its text and page marks.
 * Buttons and keys both go through step, which turns the page or, past the last one, calls finish.
 * finish records that the tutorial was seen, removes the window and runs the optional follow-up.
 * The time gathered by tick serves the pictures alone.
 */
const BOX = { x: 70, y: 40, w: 500, h: 390 }
const FOOT = BOX.y + BOX.h - 42

class TaleTutorial implements Screen {
  readonly name = 'tale tutorial'
  readonly drelm = true
  readonly still = true
  private page = 0
  readonly draw: Screen['draw']
  /**
   * Runs on when the page is turned, so a moving picture doesn't restart from its first moment.
   */
  private t = 0
  private readonly ui: UI
  private readonly game: Game
  private readonly then: (() => void) | undefined

  constructor(ui: UI, game: Game, then?: () => void) {
    this.ui = ui
    this.game = game
    this.then = then
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  tick(dt: number): void {
    this.t += dt
  }

  private paint(c: Context): void {
    const { ui, page } = this
    const last = page === TUTORIAL.length - 1
    shadeStage(ui, c, 0.8)
    // An empty area over the whole screen, so a click beside the window does nothing. It is laid
    // down before the buttons.
    ui.hit(0, 0, W, HGT, () => {})
    ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Беспощадные противники', border: TALE.blue, alpha: 1 })
    // Only the picture depends on the running time, so it alone is wrapped in moving; the rest of
    // the kept page changes with the page number.
    moving(() => drelmTutScene(ui, c, page, BOX.x + 20, BOX.y + 24, this.t))
    ui.wrap(TUTORIAL[page], 444).forEach((line, i) => {
      ui.text(line, BOX.x + 28, BOX.y + 196 + 16 * i)
    })
    TUTORIAL.forEach((_, i) => {
      // Centres the row for any number of pages: with four, the marks lie 24 and 8 to either side
      // of the middle.
      ui.diamond(W / 2 + 16 * (i - (TUTORIAL.length - 1) / 2), FOOT - 16, 4, i === page ? C.brassHi : TALE.dim, '#1a1206')
    })
    if (page) ui.button(BOX.x + 20, FOOT, 120, 28, 'Назад', () => this.step(-1))
    const on = last ? 'Понятно' : 'Дальше'
    ui.button(BOX.x + BOX.w - 140, FOOT, 120, 28, on, () => this.step(1), { active: true, bold: true })
    ui.hints(
      [
        ['←→', 'Страница'],
        ['Enter', 'Дальше'],
      ],
      W / 2,
      FOOT + 8,
      { align: 'center' },
    )
  }

  /**
   * Stepping past the last page finishes, while stepping back from the first is ignored, which the
   * left arrow needs because only the button is hidden there.
   */
  private step(by: number): void {
    const to = this.page + by
    if (to >= TUTORIAL.length) return this.finish()
    if (to < 0) return
    this.page = to
    this.ui.sfx('drelmpage')
  }

  /**
   * Also reached with the back key, so leaving early on any page counts as seen and
   * drelmFirstVisit won't offer the tutorial again. The window goes before `then` runs, so
   * whatever that opens doesn't find it still there.
   */
  private finish(): void {
    drelm(this.game).tut = true
    this.ui.drop(this)
    this.ui.sfx('confirm')
    this.then?.()
  }

  key(key: Key | undefined): void {
    if (key === 'left') this.step(-1)
    else if (key === 'right' || key === 'ok') this.step(1)
    else if (key === 'back') this.finish()
  }
}

/**
 * Without a game nothing opens, and `then` is not called either.
 */
export function openDrelmTutorial(ui: UI, then?: () => void): void {
  if (ui.game) ui.push(new TaleTutorial(ui, ui.game, then))
}
