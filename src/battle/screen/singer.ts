// The singer whom a hero calls onto the stage, and the notes that rise from her.
import { oval } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import { NOTE } from './marks.ts'
import type { VebreStage } from './state.ts'

const BOW = { name: 'Поклон', col: '#ff9ac0' }
const NOTE_TIME = 0.7

const singer = extend(UI, {
  drawVebre(c: CanvasRenderingContext2D, { u, t, a, note, noteT }: VebreStage): void {
    const { x, y, s } = this.vebreAt()
    c.save()
    c.globalAlpha = a
    const light = c.createRadialGradient(x, y - 0.5 * s, 6, x, y - 0.5 * s, 0.8 * s)
    light.addColorStop(0, 'rgba(255, 70, 130, 0.32)')
    light.addColorStop(1, 'rgba(255, 70, 130, 0)')
    c.fillStyle = light
    c.fillRect(x - s, y - 1.35 * s, 2 * s, 1.7 * s)
    c.fillStyle = 'rgba(120, 20, 50, 0.4)'
    oval(c, x, y + 4, 0.32 * s, 8)
    c.fill()
    const feet = y + 4 * Math.sin(1.6 * t)
    const flash = this.bt?.flash.has(u) ? 0.6 : 0
    Gfx.drawEnemy(c, { id: 'vebre' }, x + 30 * (this.bt?.lunge.get(u) ?? 0), feet, s, { alpha: a, aura: false, flash, t })
    if (noteT > 0) {
      const { name, col } = (note && NOTE[note]) || BOW
      const top = y - s - 6 - 24 * (NOTE_TIME - noteT)
      c.globalAlpha = a * Math.min(1, 2 * noteT)
      this.text('♪', x + 22, top, { size: 26, bold: true, serif: true, align: 'center', col })
      this.text(name, x + 22, top + 28, { size: 10, bold: true, align: 'center', col })
    }
    c.restore()
  },
})

type Singer = typeof singer
declare module '../../shell/ui.ts' {
  interface UI extends Singer {}
}
