// Texts over the stage: rising numbers, the name of the action, the message box, large banners, and the curtain.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { C, HGT } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import { rainbowText } from './rainbow.ts'
import type { ActionBanner, BattleScreenState, BigBanner } from './state.ts'

/** Half a diamond of the opening cover. */
const CELL = 32
/** The widest message that leaves the buttons beside it free. */
const MESSAGE = 332
/** Around rising texts: they lie on figures of all colours. */
const DARK = '#1c0a04'

const bannerColour = ({ side, kind }: ActionBanner): string => {
  if (side === 'enemy') return '#ff7070'
  return kind === 'ult' || kind === 'fusion' ? '#ffc040' : '#80c0ff'
}

const hasBoss = (ui: UI): boolean => [...ui.enemyLayout().keys()].some((u) => u.data.boss && !ui.bt?.fade.has(u))

/** The free strip over all heads, and under the name of a boss: the upper edge of what is told there. */
export function noticeTop(ui: UI, boss = hasBoss(ui)): number {
  return (boss ? 66 : 14) + (ui.wide() ? 24 : 0)
}

/** A message stands under the name of the action, and in its place where there is none. Once under it, it stays there. */
export function underBanner(bt: BattleScreenState): boolean {
  if (bt.banner && bt.bannerT > 0) bt.lowered = bt.msg
  return bt.lowered === bt.msg
}

export function drawFloats(ui: UI, c: Context, bt: BattleScreenState): void {
  const { floats, big, lid = 0 } = bt
  // The card, if it is still there, sets it again.
  bt.lid = 0
  if (big) return
  for (const { text, x, y, t, wait, size, col, rainbow, elem } of floats) {
    if (wait || y < lid) continue
    // It goes fast: a grey number can't be read.
    c.globalAlpha = Math.min(1, 6 * t)
    if (elem) Gfx.elemIcon(c, elem, x + (size - ui.measure(text, size, true)) / 2 - size + 1, y + size / 2 + 1, size / 2)
    const middle = elem ? x + size / 2 : x
    if (rainbow) rainbowText(ui, text, middle, y, size)
    else ui.text(text, middle, y, { size, bold: true, align: 'center', col, edge: DARK })
  }
  c.globalAlpha = 1
}

/** It goes at once: half faded it could not be read, nor what lies under it. */
export function drawBigBanner(ui: UI, c: Context, { text, sub, col, members = [] }: BigBanner): void {
  c.save()
  // Clear of the buttons, and of what else is told under the name of a boss.
  c.translate(0, (hasBoss(ui) ? noticeTop(ui) + 34 : Math.max(34, noticeTop(ui))) - 150)
  const band = c.createLinearGradient(0, 150, 0, 224)
  band.addColorStop(0, 'rgba(0, 0, 0, 0)')
  for (const inner of [0.2, 0.8]) band.addColorStop(inner, 'rgba(0, 0, 0, 0.85)')
  band.addColorStop(1, 'rgba(0, 0, 0, 0)')
  c.fillStyle = band
  c.fillRect(ui.left, 150, ui.vw, 74)
  const step = members.length > 2 ? 468 / (members.length - 1) : 468
  members.forEach((u, i) => {
    Gfx.drawBust(c, lookOf(u.charId, ui.game), Math.round(22 + step * i), 140, 2)
  })
  ui.text(text, 320, 162, { size: 30, bold: true, serif: true, align: 'center', col })
  if (sub) ui.text(sub, 320, 198, { size: 13, align: 'center' })
  c.restore()
}

/** A black cover of diamonds that shrink from the left to the right as the battle opens. */
export function drawCurtain(ui: UI, c: Context, left: number): void {
  const closed = left / 0.8
  c.fillStyle = '#000'
  if (closed >= 1) return c.fillRect(ui.left, 0, ui.vw, HGT)
  c.beginPath()
  for (let column = 0; column * CELL <= ui.vw + CELL; column++) {
    const x = ui.left + CELL * column
    const r = CELL * clamp(2.4 * closed - (1.4 * (x - ui.left)) / ui.vw, 0, 1)
    if (r < 1) continue
    for (let y = column % 2 ? CELL : 0; y <= HGT + CELL; y += 2 * CELL) {
      c.moveTo(x - r, y)
      c.lineTo(x, y - r)
      c.lineTo(x + r, y)
      c.lineTo(x, y + r)
      c.closePath()
    }
  }
  c.fill()
}

const notices = extend(UI, {
  /** Names the running action and who does it. */
  drawActionBanner(c: Context, banner: ActionBanner, left: number, boss: boolean): void {
    const col = bannerColour(banner)
    const w = Math.max(220, this.measure(banner.name, 14, true, true) + 60)
    const x = 320 - w / 2
    const y = noticeTop(this, boss)
    c.globalAlpha = Math.min(1, 3 * left)
    c.fillStyle = 'rgba(4, 6, 20, 0.82)'
    c.fillRect(x, y, w, 36)
    c.fillStyle = col
    c.fillRect(x, y, w, 1)
    c.fillRect(x, y + 35, w, 1)
    for (const end of [x + 10, x + w - 10]) this.diamond(end, y + 18, 4, col)
    this.text(banner.name, 320, y + 3, { size: 14, bold: true, serif: true, align: 'center', col })
    this.text(banner.who, 320, y + 21, { size: 10, align: 'center', col: C.sub })
    c.globalAlpha = 1
  },

  drawBattleMessage(bt: BattleScreenState, boss: boolean): void {
    const { msg, msgWarn } = bt
    const lines = this.wrap(msg, MESSAGE - 32, 12)
    const w = Math.ceil(Math.max(...lines.map((line) => this.measure(line)))) + 40
    const y = noticeTop(this, boss) + (underBanner(bt) ? 42 : 0)
    this.win(320 - w / 2, y, w, 16 + 15 * lines.length, { corners: false, border: msgWarn ? '#ff8080' : C.brass })
    lines.forEach((line, i) => {
      this.text(line, 320, y + 8 + 15 * i, { align: 'center', col: msgWarn ? '#ffb0b0' : C.cream })
    })
  },
})

type Notices = typeof notices
declare module '../../shell/ui.ts' {
  interface UI extends Notices {}
}
