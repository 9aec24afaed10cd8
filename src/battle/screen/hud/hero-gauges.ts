// Gauges of single heroes: the singer's staff, the flame of ice on foes, the stance of the moon.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import { TUNING } from '../../../core/tuning.ts'
import { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'
import { NOTE } from '../marks.ts'

/** How far a note stands below the middle line. */
const PITCH: Readonly<Record<string, number | undefined>> = { str: 4, cad: -4 }

function head(c: Context, x: number, y: number, rx: number, ry: number, col: string): void {
  c.beginPath()
  c.ellipse(x, y, rx, ry, -0.4, 0, Math.PI * 2)
  c.fillStyle = col
  c.fill()
}

const heroGauges = extend(UI, {
  /** The notes that have been written, centred on (cx, cy). */
  noteStaff(c: Context, u: BattleUnit, cx: number, cy: number, ready: boolean): void {
    const x = cx - 21
    const y = cy - 13
    const stage = this.bt?.vebre
    const maestro = stage?.owner === u && !stage.leaving
    c.fillStyle = 'rgba(0, 0, 0, 0.62)'
    c.fillRect(x - 2, y - 2, 46, 30)
    c.strokeStyle = ready ? `hsl(${Math.round(200 * this.t) % 360}, 90%, 65%)` : maestro ? '#ff6a96' : '#5a3a4a'
    c.lineWidth = ready ? 2 : 1
    c.strokeRect(x - 1.5, y - 1.5, 45, 29)
    c.fillStyle = 'rgba(242, 220, 154, 0.32)'
    for (let line = 0; line < 5; line++) c.fillRect(x + 1, y + 5 + 4 * line, 40, 1)

    const notes = u.dNotes ?? u.flags.notes ?? []
    for (let i = 0; i < TUNING.notesMax; i++) {
      const at = Math.round(x + 5 + 6.4 * i)
      const note = notes[i]
      if (!note) {
        c.fillStyle = 'rgba(242, 220, 154, 0.25)'
        c.fillRect(at - 1, y + 14, 2, 2)
        continue
      }
      const top = y + 15 + (PITCH[note] ?? 0)
      const col = NOTE[note]?.col ?? '#ffffff'
      head(c, at, top, 3.2, 2.4, '#100810')
      head(c, at, top, 2.5, 1.8, col)
      c.fillRect(at + 2, top - 8, 1, 8)
    }
    if (maestro) {
      c.fillStyle = 'rgba(40, 6, 20, 0.72)'
      c.fillRect(x, y + 18, 42, 8)
      this.text('Маэстро', cx, y + 17, { size: 8, bold: true, align: 'center', col: '#ff9ac0', shadow: false })
    }
    Gfx.elemIcon(c, u.elem, x - 4, y - 4, 6)
  },

  /** How far the flame of ice has grown on a foe. Its pips run from `right` to the left. */
  icefirePips(u: BattleUnit, right: number, y: number): void {
    const battle = this.game?.battle ?? this.lastBattle
    if (!battle?.allies.some(({ charId }) => charId === 'zyzeth')) return
    const grown = u.dIce ?? u.flags.icefire ?? 0
    const { frostbitten } = this.conditionOf(u)
    for (let i = 0; i < TUNING.icefireMax; i++) {
      this.diamond(right - 9 * i, y, 3, frostbitten ? '#ffffff' : i < grown ? '#7ad8ff' : '#203048', '#0a1020')
    }
  },

  /** The moon of a stance: open to the left in one, to the right in the other. */
  moonGlyph(c: Context, x: number, y: number, r: number, stance: string | undefined): void {
    const disc = (cx: number, radius: number, col: string): void => {
      c.beginPath()
      c.arc(cx, y, radius, 0, Math.PI * 2)
      c.fillStyle = col
      c.fill()
    }
    disc(x, r + 1, '#1a1430')
    disc(x, r, '#e8dcff')
    disc(x + (stance === 'ka' ? 0.9 : -0.9) * r, r, '#2a2050')
  },
})

type HeroGauges = typeof heroGauges
declare module '../../../shell/ui.ts' {
  interface UI extends HeroGauges {}
}
