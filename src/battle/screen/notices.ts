// Texts over the stage: rising numbers, the name of the action, the message box, large banners, and the curtain.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { extend } from '../../core/extend.ts'
import { C, HGT } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import { rainbowText } from './rainbow.ts'
import type { ActionBanner, BattleScreenState, BigBanner } from './state.ts'

const STRIPES = 12
/** Around small texts that lie on figures and skies of all colours. */
export const TEXT_EDGE = '#1c0a04'

const bannerColour = ({ side, kind }: ActionBanner): string => {
  if (side === 'enemy') return '#ff7070'
  return kind === 'ult' || kind === 'fusion' ? '#ffc040' : '#80c0ff'
}

export function drawFloats(ui: UI, c: Context, { floats }: BattleScreenState): void {
  for (const { text, x, y, t, size, col, rainbow } of floats) {
    c.globalAlpha = Math.min(1, 2 * t)
    if (rainbow) rainbowText(ui, text, x, y, size)
    else ui.text(text, x, y, { size, bold: true, align: 'center', col, edge: TEXT_EDGE })
  }
  c.globalAlpha = 1
}

export function drawBigBanner(ui: UI, c: Context, { text, sub, col, t, members = [] }: BigBanner): void {
  c.globalAlpha = Math.min(1, 2 * t)
  const band = c.createLinearGradient(0, 150, 0, 224)
  band.addColorStop(0, 'rgba(0, 0, 0, 0)')
  band.addColorStop(0.5, 'rgba(0, 0, 0, 0.6)')
  band.addColorStop(1, 'rgba(0, 0, 0, 0)')
  c.fillStyle = band
  c.fillRect(ui.left, 150, ui.vw, 74)
  const step = members.length > 2 ? 468 / (members.length - 1) : 468
  members.forEach((u, i) => {
    Gfx.drawBust(c, lookOf(u.charId, ui.game), Math.round(22 + step * i), 140, 2)
  })
  ui.text(text, 320, 162, { size: 30, bold: true, serif: true, align: 'center', col })
  if (sub) ui.text(sub, 320, 198, { size: 13, align: 'center' })
  c.globalAlpha = 1
}

/** Black stripes that draw back to both sides as the battle opens. */
export function drawCurtain(ui: UI, c: Context, left: number): void {
  const w = ui.vw * Math.min(1, left / 0.8)
  c.fillStyle = '#000'
  for (let i = 0; i < STRIPES; i++) {
    c.fillRect(ui.left, 40 * i, w, HGT / STRIPES / 2)
    c.fillRect(ui.right - w, 40 * i + 20, w, HGT / STRIPES / 2)
  }
}

const notices = extend(UI, {
  /** Names the running action and who does it. */
  drawActionBanner(c: Context, banner: ActionBanner, left: number, boss: boolean): void {
    const col = bannerColour(banner)
    const w = Math.max(220, this.measure(banner.name, 14, true, true) + 60)
    const x = 320 - w / 2
    const y = (boss ? 66 : 14) + (this.wide() ? 24 : 0)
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

  drawBattleMessage({ msg, msgWarn }: BattleScreenState, boss: boolean): void {
    const lines = this.wrap(msg, 380, 12)
    const y = (boss ? 108 : 58) + (this.wide() ? 24 : 0)
    this.win(110, y, 420, 16 + 15 * lines.length, { corners: false, border: msgWarn ? '#ff8080' : C.brass })
    lines.forEach((line, i) => {
      this.text(line, 320, y + 8 + 15 * i, { align: 'center', col: msgWarn ? '#ffb0b0' : C.cream })
    })
  },
})

type Notices = typeof notices
declare module '../../shell/ui.ts' {
  interface UI extends Notices {}
}
