// The interlude between two worlds: one disc comes out of the drive, and the next is read.

import { type Context, oval } from '../../../art/canvas.ts'
import { ell, rect, ring } from '../../../art/shapes.ts'
import { wrap } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { discAdvance } from './change.ts'
import { DISCS, type Disc } from './discs.ts'

/** Seconds. */
const EJECT_T = 1.1
const READ_T = 1.8

const BOX = { x: W / 2 - 210, y: 92, w: 420, h: 240 }
const TRAY_Y = BOX.y + 112
const COLUMN = { x: BOX.x + 214, w: 186 }
const CELLS = 14

class DiscSwap implements Screen {
  readonly name = 'disc'
  readonly full = true
  readonly pause = true
  phase: 'eject' | 'wait' | 'read' = 'eject'
  /** Seconds since it opened, and of reading. */
  t = 0
  rt = 0

  private readonly ui: UI
  private readonly from: Disc
  private readonly to: Disc

  constructor(ui: UI, from: Disc, to: Disc) {
    this.ui = ui
    this.from = from
    this.to = to
  }

  tick(dt: number): void {
    this.t += dt
    if (this.phase === 'eject' && this.t > EJECT_T) {
      this.phase = 'wait'
      this.ui.sfx('select')
    } else if (this.phase === 'read') {
      this.rt += dt
      if (this.rt < READ_T) return
      this.ui.drop(this)
      this.ui.sfx('confirm')
    }
  }

  insert(): void {
    if (this.phase !== 'wait') return
    this.phase = 'read'
    this.ui.sfx('rumble')
  }

  key(key: Key | undefined): void {
    if (key === 'ok') this.insert()
  }

  private drawReading(c: Context): void {
    const { ui, to } = this
    const { x, w } = COLUMN
    drawDisc(ui, c, BOX.x + 108, TRAY_Y, 52, to, this.rt * 14)
    ui.text(t(`Чтение диска ${to.n}`, `Reading disc ${to.n}`), x, BOX.y + 52, { size: 13, bold: true, col: C.gold })
    ui.text(to.title, x, BOX.y + 74, { size: 15, bold: true, serif: true, col: to.col })
    rect(c, '#04050d', x, BOX.y + 104, w, 12)
    const cell = (w - 4) / CELLS
    const filled = Math.floor(Math.min(1, this.rt / READ_T) * CELLS)
    for (let i = 0; i < CELLS; i++) {
      // Navy is only seen on the grey of an empty cell.
      rect(c, '#c0c0c0', x + 2 + i * cell, BOX.y + 105, cell, 10)
      if (i < filled) rect(c, '#000080', x + 3 + i * cell, BOX.y + 106, cell - 2, 8)
    }
  }

  private drawRequest(c: Context): void {
    const { ui, from, to } = this
    const { x, w } = COLUMN
    const k = Math.min(1, this.t / EJECT_T)
    drawDisc(ui, c, BOX.x + 108 - 10 * k, TRAY_Y - 40 * k, 52, from, this.t * (1 - k) * 9)
    ui.text(t(`Конец диска ${from.n}`, `End of disc ${from.n}`), x, BOX.y + 40, { size: 11, col: C.sub })
    ui.text(from.title, x, BOX.y + 56, { size: 13, bold: true, serif: true, col: from.col })
    const request = t(
      `Вставьте Диск ${to.n} и нажмите Enter, чтобы продолжить.`,
      `Insert Disc ${to.n} and press Enter to continue.`,
    )
    paragraph(ui, request, x, BOX.y + 86, w, 99, { size: 11, step: 15 })
    if (this.phase !== 'wait') return
    const label = t('Диск вставлен', 'Disc inserted')
    ui.button(x, BOX.y + BOX.h - 52, w, 26, label, () => this.insert(), { active: true })
    ui.hints([['Enter', label]], W / 2, HGT - 22, { align: 'center' })
  }

  draw(c: Context): void {
    const { ui, to } = this
    rect(c, '#020308', ui.left, 0, ui.vw, HGT)
    ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Zelkor · CD-ROM' })
    rect(c, '#04050d', BOX.x + 24, TRAY_Y - 6, 170, 12)
    rect(c, '#3a4266', BOX.x + 24, TRAY_Y - 6, 170, 2)
    if (this.phase === 'read') this.drawReading(c)
    else this.drawRequest(c)
    const count = t(`Диск ${to.n} из ${DISCS.length}`, `Disc ${to.n} of ${DISCS.length}`)
    ui.text(count, W / 2, BOX.y + BOX.h + 5, { size: 11, align: 'center', col: C.sub })
  }
}

function discCheck(ui: UI, map: string): void {
  const left = ui.game && discAdvance(ui.game, map)
  if (left) openDiscSwap(ui, left, ui.game!.state.disc!)
}

function drawDisc(ui: UI, c: Context, cx: number, cy: number, r: number, disc: Disc, spin: number): void {
  c.save()
  c.translate(cx, cy)
  c.rotate(spin)
  const sheen = c.createLinearGradient(-r, -r, r, r)
  sheen.addColorStop(0, '#d8dce8')
  sheen.addColorStop(0.35, disc.col)
  sheen.addColorStop(0.5, '#ffffff')
  sheen.addColorStop(0.65, '#c8b8f0')
  sheen.addColorStop(1, '#9aa6c8')
  oval(c, 0, 0, r, r)
  c.fillStyle = sheen
  c.fill()
  ring(c, 'rgba(0, 0, 0, 0.5)', 1, 0, 0, r)
  // The label, the hub and the hole.
  c.beginPath()
  c.arc(0, 0, 0.62 * r, 1.08 * Math.PI, 1.92 * Math.PI)
  c.arc(0, 0, 0.3 * r, 1.92 * Math.PI, 1.08 * Math.PI, true)
  c.fillStyle = disc.ring
  c.fill()
  ell(c, 'rgba(255, 255, 255, 0.35)', 0, 0, 0.34 * r, 0.34 * r)
  ell(c, '#0a0c1c', 0, 0, 0.1 * r, 0.1 * r)
  c.restore()
  ui.text(String(disc.n), cx, cy - 0.52 * r - 8, { size: 15, bold: true, serif: true, align: 'center', col: '#ffffff' })
}

export function openDiscSwap(ui: UI, from: number, to: number): Screen | undefined {
  const [old, next] = [from, to].map((number) => DISCS.find(({ n }) => n === number))
  return old && next && ui.push(new DiscSwap(ui, old, next))
}

wrap(
  UI,
  'showEvent',
  (previous) =>
    function (event) {
      previous.call(this, event)
      if (event.t === 'map') discCheck(this, event.id)
    },
)
