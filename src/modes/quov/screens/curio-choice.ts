// The choice of a curio: each floats above a pedestal of light.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { PendingOf } from '../../../world/script.ts'
import { curioOf } from '../tables.ts'
import { quovVeil } from './backdrop.ts'
import { pedestal, quovFrameBox } from './frames.ts'
import { answerRun, drawOffer, offerOf, step } from './offer.ts'
import { SIM } from './palette.ts'

const STEP = 170

class CurioChoice implements Screen {
  readonly name = 'curio choice'
  readonly still = true
  readonly hidesStage = true
  readonly quiet = true
  sel = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly pending: PendingOf<'ui'>
  private readonly opts: readonly string[]

  constructor(ui: UI, pending: PendingOf<'ui'>) {
    this.ui = ui
    this.pending = pending
    this.opts = offerOf(pending)
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, opts } = this
    quovVeil(ui, c)
    drawOffer(ui, 'Выберите диковину', this.pending.why)
    opts.forEach((id, i) => {
      const x = 320 + (i - (opts.length - 1) / 2) * STEP
      const on = i === this.sel
      pedestal(c, x, 222, on)
      if (on) moving(() => Gfx.curioIcon(c, id, x - 32, 136 + 4 * Math.sin(3 * ui.t), 64))
      else Gfx.curioIcon(c, id, x - 32, 138, 64)
      const name = ui.clip(curioOf(id)?.name ?? id, STEP - 8, 12, on)
      ui.text(name, x, 238, { bold: on, align: 'center', col: on ? C.gold : C.cream })
      ui.hit(x - 70, 90, 140, 170, () => this.pick(i))
    })
    this.drawAbout()
    ui.hints(
      [
        ['←→', 'Выбор'],
        ['Enter', 'Взять'],
      ],
      320,
      440,
      { align: 'center' },
    )
  }

  private drawAbout(): void {
    const { ui } = this
    const curio = curioOf(this.opts[this.sel] ?? '')
    if (!curio) return
    const lines = ui.wrap(curio.text, 430, 13).slice(0, 3)
    const lasts = curio.instant ? 'Срабатывает сразу' : curio.uses ? '' : 'Работает до конца погружения'
    const h = 50 + 18 * lines.length + (lasts ? 24 : 0)
    quovFrameBox(ui, 80, 276, 480, h)
    ui.text(curio.name, 320, 287, { size: 18, bold: true, serif: true, align: 'center', col: C.gold })
    lines.forEach((line, i) => {
      ui.text(line, 320, 316 + 18 * i, { size: 13, align: 'center' })
    })
    if (lasts) ui.text(lasts, 320, 276 + h - 24, { size: 11, align: 'center', col: SIM.cyan })
  }

  private pick(i: number): void {
    if (this.sel === i) return this.key('ok')
    this.sel = i
    this.ui.sfx('select')
  }

  key(key: Key | undefined): void {
    if (key === 'ok') answerRun(this.ui, this, this.sel)
    else if (key && key !== 'back') step(this.ui, this, key, this.opts.length)
  }
}

export function openQuovCurio(ui: UI, pending: PendingOf<'ui'>): void {
  ui.push(new CurioChoice(ui, pending))
}
