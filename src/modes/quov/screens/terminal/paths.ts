// The terminal's second view: the seven Paths around the Aeon of the chosen one.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { PATHS } from '../../tables.ts'
import type { RunPathId } from '../../types.ts'
import { quovAeonWhere, quovFrameBox } from '../frames.ts'
import { PATH_SLOTS, SIM } from '../palette.ts'
import type { Terminal } from './terminal.ts'

const ORBIT = { x: 320, y: 190, rx: 200, ry: 112 }
const CLOSED = '#3a3050'
const DISC = 25

function glow(c: Context, x: number, y: number, r: number, colour: string): void {
  const light = c.createRadialGradient(x, y, 4, x, y, r)
  light.addColorStop(0, `rgba(${colour}, 0.5)`)
  light.addColorStop(1, `rgba(${colour}, 0)`)
  c.fillStyle = light
  c.fillRect(x - r, y - r, 2 * r, 2 * r)
}

function drawSlot(terminal: Terminal, c: Context, path: RunPathId, i: number): void {
  const { ui } = terminal
  const angle = -Math.PI / 2 + (i * 2 * Math.PI) / PATH_SLOTS.length
  const x = Math.round(ORBIT.x + ORBIT.rx * Math.cos(angle))
  const y = Math.round(ORBIT.y + ORBIT.ry * Math.sin(angle))
  const [on, open] = [i === terminal.psel, terminal.pathOpen(path)]
  const { col, name } = PATHS[path]
  if (on) glow(c, x, y, 46, open ? '255, 226, 160' : '160, 160, 190')
  c.beginPath()
  c.arc(x, y, DISC, 0, Math.PI * 2)
  c.fillStyle = SIM.ink
  c.fill()
  c.strokeStyle = open ? col : CLOSED
  c.lineWidth = on ? 3 : 2
  c.stroke()
  if (open) Gfx.pathIcon(c, path, x - 16, y - 16, 32, col)
  else ui.text('?', x, y - 12, { size: 20, bold: true, serif: true, align: 'center', col: '#6a5c8a' })
  ui.text(open ? name : '???', x, y + DISC + 5, {
    size: 11,
    bold: on,
    align: 'center',
    col: on ? C.gold : open ? C.cream : C.dim,
  })
  ui.hit(x - 34, y - DISC - 3, 68, 2 * DISC + 22, () => terminal.pick('psel', i))
}

function drawAeon(terminal: Terminal, c: Context): void {
  const { ui, path } = terminal
  const open = terminal.pathOpen(path)
  const { aeon, col, gen } = PATHS[path]
  const { x, y } = ORBIT
  if (open) Gfx.pathIcon(c, path, x - 32, y - 56, 64, col)
  else ui.text('?', x, y - 56, { size: 52, bold: true, serif: true, align: 'center', col: '#6a5c8a' })
  ui.text(open ? aeon : 'Эон молчит', x, y + 18, {
    size: 18,
    bold: true,
    serif: true,
    align: 'center',
    col: open ? '#fff4e0' : C.sub,
  })
  ui.text(open ? t(`Эон ${gen}`, `Aeon of ${gen}`) : 'Путь не открыт', x, y + 42, { size: 11, align: 'center', col: C.sub })
}

function drawPower(terminal: Terminal): void {
  const { ui, path } = terminal
  const { col, name, aeon, buffText, res } = PATHS[path]
  const open = terminal.pathOpen(path)
  quovFrameBox(ui, 40, 352, 560, 82, open ? col : CLOSED)
  if (!open) {
    const met = t(`Путь «${name}» откроет встреча с Эоном ${aeon}.`, `Meeting the Aeon ${aeon} opens the Path of ${name}.`)
    ui.text(met, 320, 374, { align: 'center' })
    ui.text(`${t('Где искать', 'Where to look')}: ${quovAeonWhere(path)}.`, 320, 396, {
      size: 11,
      align: 'center',
      col: C.sub,
    })
    return
  }
  const row = (label: string, text: string, y: number): void => {
    ui.text(label, 54, y, { size: 11, bold: true, col })
    paragraph(ui, text, 134, y, 456, 2, { size: 11 })
  }
  row('Сила Пути', buffText, 361)
  row('Резонанс', res, 379)
  ui.text('Открывают 3 благословения этого Пути, в бою клавиша F', 134, 413, { size: 10, col: C.sub })
}

export function drawPaths(terminal: Terminal, c: Context): void {
  const { ui } = terminal
  c.beginPath()
  c.ellipse(ORBIT.x, ORBIT.y, ORBIT.rx, ORBIT.ry, 0, 0, Math.PI * 2)
  c.strokeStyle = SIM.line
  c.lineWidth = 1
  c.stroke()
  PATH_SLOTS.forEach((path, i) => {
    drawSlot(terminal, c, path, i)
  })
  drawAeon(terminal, c)
  drawPower(terminal)
  ui.hints(
    [
      ['←→', 'Путь'],
      ['Enter', 'Команда'],
      ['Esc', 'Назад'],
    ],
    320,
    446,
    { align: 'center' },
  )
}
