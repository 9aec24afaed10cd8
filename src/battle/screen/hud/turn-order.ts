// Who acts next, and the buttons for speed, auto-battle and pause.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { extend } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import type { BattleUnit } from '../../unit.ts'
import { keepsAuto } from '../auto.ts'
import { ON_SCREEN, ownOf } from '../on-screen.ts'
import { turnCell, turnOrder } from '../placement.ts'
import { battlePace } from '../playback.ts'

function frameOf(u: BattleUnit): string {
  if (u.summon) return ownOf(u).frame ?? '#ff6a96'
  return u.side === 'ally' ? '#6a8ad8' : '#d86a6a'
}

export function drawTopRight(ui: UI, c: Context): void {
  const wide = ui.wide()
  const [x, y] = wide ? [250, 6] : [ui.right - 150, 8]
  const pace = battlePace(ui)
  const button = (i: number, label: string, lit: boolean, press: () => void) => {
    const left = x + 48 * i
    c.fillStyle = lit ? 'rgba(242, 220, 154, 0.85)' : 'rgba(4, 6, 20, 0.72)'
    c.fillRect(left, y, 44, 22)
    c.strokeStyle = lit ? '#1a1208' : 'rgba(242, 220, 154, 0.6)'
    c.lineWidth = 1
    c.strokeRect(left + 0.5, y + 0.5, 43, 21)
    ui.text(label, left + 22, y + 5, {
      size: 11,
      bold: true,
      align: 'center',
      col: lit ? '#1c1208' : C.cream,
      shadow: !lit,
    })
    ui.hit(left, y, 44, 22, press)
  }
  button(0, `»${pace}`, pace > 1, () => ui.battleKey(undefined, 'KeyX'))
  button(1, 'АВТО', keepsAuto(ui), () => ui.battleKey(undefined, 'KeyV'))
  button(2, 'II', false, () => ui.battleKey('back', 'Escape'))
}

const shownOrder = extend(UI, {
  drawTurnOrder(c: Context, _battle: Battle): void {
    const wide = this.wide()
    const turns = turnOrder(this, wide ? 10 : 7)
    if (!turns.length) return
    const last = turns.length - 1
    c.fillStyle = 'rgba(242, 220, 154, 0.45)'
    if (wide) c.fillRect(84, 452, Math.max(0, 48 * last + 7), 2)
    else c.fillRect(this.left + 31, 30, 2, 60 + 42 * last)
    turns.forEach(({ u, av }, i) => {
      const { x, y, size } = turnCell(this, i)
      const ally = u.side === 'ally'
      const fill = c.createLinearGradient(0, y, 0, y + size)
      fill.addColorStop(0, ally ? '#2a4a9a' : '#8a2a2a')
      fill.addColorStop(1, ally ? '#101a44' : '#3a0c10')
      c.fillStyle = '#000'
      c.fillRect(x - 1, y - 1, size + 2, size + 2)
      c.fillStyle = fill
      c.fillRect(x, y, size, size)
      this.turnIcon(c, u, x, y, size)
      c.strokeStyle = i ? frameOf(u) : C.brassHi
      c.lineWidth = i ? 1 : 2
      c.strokeRect(x - 0.5, y - 0.5, size + 1, size + 1)
      for (const shown of ON_SCREEN) shown.overCell?.(this, c, u, x, y, size)
      if (i) {
        c.fillStyle = 'rgba(4, 6, 20, 0.85)'
        c.fillRect(x + size - 14, y + size - 10, 16, 10)
        this.text(String(av), x + size + 1, y + size - 10, { size: 9, bold: true, align: 'right' })
      } else if (wide) this.diamond(x + size / 2, y - 6, 4, C.brassHi, '#1a1208')
      else this.diamond(x + size + 6, y + size / 2, 4, C.brassHi, '#1a1208')
    })
    if (this.bt) for (const shown of ON_SCREEN) shown.overTurns?.(this, c, this.bt)
  },

  turnIcon(c: Context, u: BattleUnit, x: number, y: number, size: number): void {
    const { face } = ownOf(u)
    if (face) face(this, c, u, x, y, size)
    else if (u.side === 'ally') Gfx.drawPortrait(c, lookOf(u.charId, this.game), x, y, size)
    else Gfx.foeIcon(c, u.data, x, y, size, { border: false })
  },
})

type TurnOrder = typeof shownOrder
declare module '../../../shell/ui.ts' {
  interface UI extends TurnOrder {}
}
