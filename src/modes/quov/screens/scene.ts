// What a run shows behind the talk: the deity of a Path, or the picture in the frame of an event.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { wrap } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { shadeStage } from '../../../shell/stage.ts'
import { UI } from '../../../shell/ui.ts'
import { DOMAINS, EVENTS, isRunPath, PATHS } from '../tables.ts'
import type { QuovEventDef, RunPathId } from '../types.ts'
import { quovFrameBox } from './frames.ts'

const AEON = 'quov_aeon_'
const GOLD = '#e8c060'
const X = 320

/** Specks that circle the Aeon's emblem. */
function orbit(c: Context, time: number, col: string): void {
  for (let i = 0; i < 24; i++) {
    const angle = 0.26 * i + 0.2 * time
    const r = 90 + 14 * (i % 4)
    const [x, y] = [Math.round(X + Math.cos(angle) * r), Math.round(140 + Math.sin(angle) * r * 0.5)]
    rect(c, i % 3 ? 'rgba(255, 255, 255, 0.7)' : col, x, y, 2, 2)
  }
}

function halo(c: Context, time: number, k: number, col: string): void {
  const y = 132
  c.save()
  c.strokeStyle = col
  const ring = (r: number, width: number, alpha: number): void => {
    c.globalAlpha = alpha
    c.lineWidth = width
    c.beginPath()
    c.arc(X, y, r, 0, Math.PI * 2)
    c.stroke()
  }
  ring(70 + 3 * k, 2, 0.55)
  ring(80, 1, 0.35)
  c.beginPath()
  for (let i = 0; i < 16; i++) {
    const angle = (i * Math.PI) / 8 + 0.1 * time
    const end = 84 + (i % 2 ? 10 : 22)
    c.moveTo(X + 84 * Math.cos(angle), y + 84 * Math.sin(angle))
    c.lineTo(X + end * Math.cos(angle), y + end * Math.sin(angle))
  }
  c.stroke()
  c.restore()
}

function drawAeon(ui: UI, c: Context, path: RunPathId): void {
  const { col, aeon, gen } = PATHS[path]
  const k = 0.5 + 0.5 * Math.sin(1.5 * ui.t)
  shadeStage(ui, c, 0.55, '2, 1, 8')
  const glow = c.createRadialGradient(X, 140, 10, X, 140, 170)
  glow.addColorStop(0, `rgba(255, 226, 170, ${0.18 + 0.1 * k})`)
  glow.addColorStop(1, 'rgba(255, 226, 170, 0)')
  c.fillStyle = glow
  c.fillRect(150, 0, 340, 320)
  orbit(c, ui.t, col)
  halo(c, ui.t, k, col)
  Gfx.pathIcon(c, path, 272, 84 - Math.round(4 * k), 96, col)
  ui.text(aeon, X, 222, { size: 18, bold: true, serif: true, align: 'center', col: '#fff4e0' })
  ui.text(t(`Эон ${gen}`, `Aeon of ${gen}`), X, 246, { size: 11, align: 'center', col: C.sub })
}

function drawEvent(ui: UI, c: Context, { art, title, kind }: QuovEventDef): void {
  quovFrameBox(ui, 210, 40, 220, 170, GOLD)
  const ground = c.createLinearGradient(0, 50, 0, 174)
  ground.addColorStop(0, '#1a1036')
  ground.addColorStop(1, '#2a1a50')
  c.fillStyle = ground
  c.fillRect(220, 50, 200, 124)
  Gfx.quovEventIcon(c, art, 272, 62, 96)
  ui.text(ui.clip(title, 204, 13, true, true), X, 182, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
  ui.text(DOMAINS[kind].name, X, 197, { size: 9, align: 'center', col: C.sub })
}

function drawQuovScene(ui: UI, c: Context): void {
  const { state, script } = ui.game!
  if (!state.quov || !script?.name) return
  const path = script.name.startsWith(AEON) ? script.name.slice(AEON.length) : ''
  if (isRunPath(path)) return drawAeon(ui, c, path)
  const event = Object.values(EVENTS).find((row) => row.script === script.name)
  if (event) drawEvent(ui, c, event)
}

wrap(
  UI,
  'drawWorld',
  (previous) =>
    function (c) {
      previous.call(this, c)
      drawQuovScene(this, c)
    },
)
