// The choice of a curio: each floats above a pedestal of light.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import type { PendingOf } from '../../../world/script.ts'
import { curioOf } from '../tables.ts'
import { quovFrameBox } from './frames.ts'
import { answerRun, drawOffer, offerOf, step } from './offer.ts'
import { SIM } from './palette.ts'

const STEP = 170

/** The light that a curio stands in. */
function pedestal(c: Context, x: number, on: boolean): void {
  const r = on ? 70 : 46
  const glow = c.createRadialGradient(x, 170, 4, x, 170, r)
  glow.addColorStop(0, on ? 'rgba(255, 240, 200, 0.3)' : 'rgba(200, 144, 255, 0.2)')
  glow.addColorStop(1, 'rgba(200, 144, 255, 0)')
  c.fillStyle = glow
  c.fillRect(x - r, 170 - r, 2 * r, 2 * r)
  const beam = c.createLinearGradient(0, 110, 0, 220)
  beam.addColorStop(0, 'rgba(80, 224, 255, 0)')
  beam.addColorStop(1, 'rgba(80, 224, 255, 0.22)')
  c.fillStyle = beam
  c.beginPath()
  c.moveTo(x - 44, 110)
  c.lineTo(x + 44, 110)
  c.lineTo(x + 30, 220)
  c.lineTo(x - 30, 220)
  c.fill()
  for (const [y, rx, ry, col] of [
    [222, 52, 11, '#0a0418'],
    [221, 46, 9, on ? SIM.violet : '#4a3a7a'],
    [220, 40, 7, '#1c1040'],
  ] as const) {
    c.beginPath()
    c.ellipse(x, y, rx, ry, 0, 0, Math.PI * 2)
    c.fillStyle = col
    c.fill()
  }
}

class CurioChoice implements Screen {
  readonly name = 'curio choice'
  readonly asks = true
  readonly still = true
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
    shadeStage(ui, c, 0.72, '4, 2, 12')
    drawOffer(ui, 'Выберите диковину', this.pending.why)
    opts.forEach((id, i) => {
      const x = 320 + (i - (opts.length - 1) / 2) * STEP
      const on = i === this.sel
      pedestal(c, x, on)
      if (on) moving(() => Gfx.curioIcon(c, id, x - 32, 136 + 4 * Math.sin(3 * ui.t), 64))
      else Gfx.curioIcon(c, id, x - 32, 138, 64)
      const name = ui.clip(curioOf(id)?.name ?? id, STEP - 8, 12, on)
      ui.text(name, x, 238, { bold: on, align: 'center', col: on ? C.gold : C.cream })
      ui.hit(x - 70, 90, 140, 170, () => this.pick(i), { spends: on })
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
    quovFrameBox(ui, 90, 274, 460, 120)
    ui.text(curio.name, 320, 286, { size: 16, bold: true, serif: true, align: 'center', col: C.gold })
    const lines = ui.wrap(curio.text, 420).slice(0, 3)
    lines.forEach((line, i) => {
      ui.text(line, 320, 312 + 16 * i, { align: 'center' })
    })
    const lasts = curio.instant ? 'Срабатывает сразу' : curio.uses ? '' : 'Работает до конца погружения'
    if (lasts) ui.text(lasts, 320, 370, { size: 10, align: 'center', col: SIM.cyan })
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
