// An eidolon picture on the whole screen, at any stage, and the way its pieces come together.
import type { Context } from '../../../art/canvas.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { type DebugMenuState, turn } from '../state.ts'
import { assemblyOf, EID_STAGES, nameOf, type SceneNow, sceneNow } from './kinds.ts'

/**
 * Shows one eidolon picture full screen and can play its assembly. Hero and stage are kept in
 * `state.sc`, which is shared with the menu, so a change made here is still chosen after going
 * back. The assembly itself lives in `asm`: while it is set, `tick` advances it, `draw` passes it
 * to the picture, and a key or click drops it. Once it is null, the still picture of the chosen
 * stage is shown.
 */
const HINTS: readonly Hint[] = [
  ['←→', 'Стадия'],
  ['Q/E', 'Персонаж'],
  ['Enter', 'Сборка'],
  ['Esc', 'В меню'],
]

class EidolonViewer implements Screen {
  readonly name = 'debug-eidolons'
  readonly full = true
  readonly debug = true
  private readonly ui: UI
  private readonly state: DebugMenuState
  private asm: Eidolons.Assembly | null = null

  constructor(ui: UI, state: DebugMenuState, play: boolean) {
    this.ui = ui
    this.state = state
    if (play) this.replay()
  }

  tick(dt: number): void {
    this.asm?.tick(dt, this.ui)
    // Dropped in the same tick in which it finishes, so the next key acts normally instead of
    // being spent on skipping.
    if (this.asm?.done) this.asm = null
  }

  key(key: Key | undefined, code: string): void {
    const { ui, state } = this
    const { sc } = state
    // Comes before the other branches, so during the assembly even Esc just skips it, and leaving
    // takes a second press.
    if (this.asm) this.asm = null
    else if (code === 'KeyQ' || code === 'KeyE') {
      const { ids, id = '' } = this.now()
      sc.id = ids[turn(ids.indexOf(id), code === 'KeyQ' ? -1 : 1, ids.length)]
      ui.sfx('select')
    } else if (key === 'left' || key === 'right') {
      // `sc.stage` is an index into `EID_STAGES`, not the stage itself.
      sc.stage = turn(sc.stage, key === 'left' ? -1 : 1, EID_STAGES.length)
      ui.sfx('select')
    } else if (key === 'ok') this.replay()
    else if (key === 'back') ui.pop()
  }

  draw(c: Context): void {
    const { ui, state, asm } = this
    const now = this.now()
    const { id = '', outfit } = now
    if (ui.wide()) ui.fullBg(c)
    // The caption uses the `shown` returned here, so that it names the stage in the picture even
    // while the assembly runs.
    const { shown } = Eidolons.scene(ui, c, id, EID_STAGES[state.sc.stage], asm, outfit)
    this.drawCaption(now, shown)
    if (asm) {
      ui.hints([['Любая клавиша', 'Пропустить']], ui.right - 12, 12, { align: 'right', col: C.cream })
      // Covers the whole visible width, so a click anywhere skips the assembly.
      ui.hit(ui.left, 0, ui.vw, HGT, () => {
        this.asm = null
      })
    } else ui.hints(HINTS, ui.right - 12, 12, { align: 'right', col: C.cream })
  }

  private now(): SceneNow {
    return sceneNow(this.ui.game!, this.state.sc)
  }

  private drawCaption({ kind, id = '', outfit }: SceneNow, shown: number): void {
    const { ui } = this
    const scene = Eidolons.sceneOf(Eidolons.keyOf(id, ui.game, outfit))!
    const title = `${nameOf(ui.game!, kind.id, id)} · ${inLang(scene.title)}`
    // Stages count from 1 and `frags` from 0: stage 3 reads `frags[2]`. Stage 0 has no fragment,
    // and the empty text then leaves the quotes out too.
    const fragment = shown ? scene.frags[shown - 1][0] : ''
    const piece = fragment && t(` · «${fragment}»`, ` · “${inLang(fragment)}”`)
    const stage = `E${shown} · ${inLang(Eidolons.stageName(shown))}${piece}`
    // Fits the wider of the two lines plus 40, but at least 280: a line of 300 gives 340, one of
    // 200 gives 280.
    const w = Math.max(280, Math.round(Math.max(ui.measure(title, 13, true, true), ui.measure(stage, 10))) + 40)
    const y = HGT - 54
    ui.win(Math.round((W - w) / 2), y, w, 40, { alpha: 0.82 })
    ui.text(title, W / 2, y + 7, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
    ui.text(stage, W / 2, y + 24, { size: 10, align: 'center', col: C.sub })
  }

  private replay(): void {
    const { sc } = this.state
    // The assembly must be made before the stage changes, because `assemblyOf` reads `sc`. From
    // index 0 the choice then moves to the last stage, which is what stays on screen afterwards.
    this.asm = new Eidolons.Assembly(...assemblyOf(sc))
    if (!sc.stage) sc.stage = EID_STAGES.length - 1
  }
}

/** `play`: with the assembly of the chosen stage. */
export function openDebugEidolon(ui: UI, state: DebugMenuState, play: boolean): OpenScreen {
  return ui.push(new EidolonViewer(ui, state, play))
}
