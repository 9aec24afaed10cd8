// Plays the skits of the Glaiklor Path on the whole screen, outside any battle.
import type { Context } from '../../../art/canvas.ts'
import { GlaiklorChain, GlaiklorShow } from '../../../cine/cut-ins/glaiklor/index.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { PINK, punchMul } from '../../glaiklor/formulas.ts'
import type { CutInPlayer } from '../films.ts'
import { type Chore, workOff } from '../warm-up.ts'
import { choiceOf, DEBUG_CUTS, DEBUG_PUNCH, type Skit, type SkitChoice, type SkitMenu, stepSkit } from './skits.ts'

/** The damage that the result shows before humour multiplies it. */
const SAMPLE_DAMAGE = 3 * 320

/**
 * The keys of the end card. Its two buttons go through the same key handler.
 */
const HINTS = [
  ['Enter', 'Ещё раз'],
  ['←→', 'Сценка'],
  ['Esc', 'В меню'],
] as const

/**
 * Moves between three states: a film waiting to be built (a chore is pending), a film playing
 * (player is set), and the end card (neither). The choice is the menu's own object, so stepping
 * through skits here also moves the menu's selection.
 */
class SkitScreen implements Screen {
  readonly name = 'skits'
  readonly full = true
  readonly debug = true
  private readonly ui: UI
  private readonly choice: SkitChoice
  /** Goes on to the next skit by itself. */
  private all: boolean
  private player: CutInPlayer | undefined
  /** The skit's first moment is painted before it begins. */
  private readonly chores: Chore[] = []

  constructor(ui: UI, choice: SkitChoice, all: boolean) {
    this.ui = ui
    this.choice = choice
    this.all = all
    this.begin(0)
  }

  tick(dt: number): void {
    // The film is built here rather than in the key handler, and its clock stands still until the
    // chores are done. The time spent on preparing it is therefore not cut from its beginning.
    if (!workOff(this.chores)) return
    this.player?.tick(dt)
    if (!this.player?.done) return
    // At the last skit the run ends on the end card instead of starting over.
    if (this.all && this.choice.i < DEBUG_CUTS.length - 1) this.begin(1)
    else this.stop()
  }

  key(key: Key | undefined, code: string): void {
    // Works in each state, also on the end card, and leaves a run in a row going from the new
    // skit.
    if (key === 'left' || key === 'right') this.begin(key === 'left' ? -1 : 1)
    else if (!this.player) {
      // Without a player, confirm plays the same skit again and back closes the screen.
      if (key === 'ok') this.begin(0)
      else if (key === 'back') this.ui.pop()
    } else if (code === 'Backspace') this.stop()
    else if (key === 'ok' || key === 'back') this.player.skip()
  }

  draw(c: Context): void {
    // While a film is being prepared there is nothing to play yet; the plain background keeps the
    // end card from flashing up between two skits.
    if (this.chores.length) {
      this.ui.fullBg(c)
      return
    }
    if (!this.player) {
      this.drawEnd(c)
      return
    }
    this.player.draw(c)
    if (!this.all) return
    const text = `Подряд ${this.choice.i + 1} / ${DEBUG_CUTS.length} · Backspace: стоп`
    this.ui.text(text, 320, 466, { size: 10, align: 'center', col: C.dim })
  }

  private drawEnd(c: Context): void {
    const { ui } = this
    ui.fullBg(c)
    ui.win(150, 168, 340, 118, { alpha: 0.92, border: PINK })
    ui.text('Миг Плолок', 320, 182, { size: 11, align: 'center', col: C.dim })
    ui.text(DEBUG_CUTS[this.choice.i].label(), 320, 200, { size: 15, bold: true, serif: true, align: 'center', col: PINK })
    ui.text('Сценка закончилась.', 320, 224, { size: 11, align: 'center' })
    ui.button(174, 248, 140, 24, 'Ещё раз', () => this.key('ok', 'Enter'), { bold: true, icon: 'warp' })
    ui.button(326, 248, 140, 24, 'В меню', () => this.key('back', 'Escape'))
    ui.hints(HINTS, 12, 462)
  }

  /**
   * A step of 0 plays the chosen skit again without a sound. The old film is dropped at once, so
   * no key or tick reaches it any more.
   */
  private begin(step: number): void {
    const { ui, choice } = this
    if (step) {
      stepSkit(choice, step)
      ui.sfx('select')
    }
    this.player = undefined
    // Written to the first place instead of pushed: quick presses of an arrow key replace the
    // waiting film, and only the last chosen one is built. The choice is read when the chore runs.
    this.chores[0] = () => {
      this.player = debugPlolokShow(ui, DEBUG_CUTS[choice.i].id, DEBUG_PUNCH[choice.p])
    }
  }

  /**
   * Empties the list in place, since the field is readonly, and ends the run, so that a replay
   * from the end card plays one skit only.
   */
  private stop(): void {
    this.chores.length = 0
    this.player = undefined
    this.all = false
  }
}

export function debugPlolokShow(ui: UI, id: Skit['id'], punch: number): GlaiklorShow | GlaiklorChain {
  const film = (cut: string, total?: number) => new GlaiklorShow(ui, cut, { punch, total })
  if (id !== 'instant') return film(id)
  // The result needs a total, as no battle supplies one: at humour 240 the factor is 3.5, so the
  // card shows 960 * 3.5 = 3360.
  return new GlaiklorChain([film('plolok'), film('pugrigre'), film('card', Math.round(SAMPLE_DAMAGE * punchMul(punch)))])
}

/** `all`: from the chosen skit on to the last. */
export function openDebugPlolok(ui: UI, menu: SkitMenu, all: boolean): OpenScreen {
  return ui.push(new SkitScreen(ui, choiceOf(menu), all))
}
