// The resonance of the run's Path on the battle screen: the orb beside the skill points, and the key that fires it.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Battle } from '../../../battle/battle.ts'
import { refuseCommand } from '../../../battle/screen/choosing.ts'
import { pullEvents } from '../../../battle/screen/state.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { resonate, resReady } from '../battle/resonance.ts'
import { isRunPath, PATHS } from '../tables.ts'

const RING = 13
const TOP = -Math.PI / 2

export function drawOrb(ui: UI, c: Context, battle: Battle, x: number, y: number): boolean {
  const { quov } = battle
  if (!quov?.res.on || !isRunPath(quov.path)) return false
  const { col } = PATHS[quov.path]
  const { energy, max } = quov.res
  const ready = resReady(battle)
  const arc = (r: number, share = 1) => {
    c.beginPath()
    c.arc(x, y, r, TOP, TOP + share * 2 * Math.PI)
  }
  c.save()
  if (ready) {
    const glow = c.createRadialGradient(x, y, 4, x, y, 26)
    glow.addColorStop(0, 'rgba(255, 232, 160, 0.75)')
    glow.addColorStop(1, 'rgba(255, 200, 90, 0)')
    c.fillStyle = glow
    arc(26)
    c.fill()
  }
  c.fillStyle = '#0a0e22'
  arc(15)
  c.fill()
  c.lineWidth = 4
  c.strokeStyle = '#262c4a'
  arc(RING)
  c.stroke()
  if (energy > 0) {
    c.strokeStyle = ready ? `hsl(${Math.round(160 * ui.t) % 360}, 90%, 70%)` : col
    arc(RING, energy / max)
    c.stroke()
  }
  c.restore()
  Gfx.pathIcon(c, quov.path, x - 8, y - 8, 16, ready ? '#fff4d8' : col)
  ui.keycap(x - 24, y - 16, 'F')
  const text = ready ? 'Резонанс!' : `${Math.round((100 * energy) / max)}%`
  // The English word is wider than the room beside the orb.
  const middle = Math.min(x, ui.right - 3 - ui.measure(text, 9, ready) / 2)
  ui.text(text, middle, y + 15, { size: 9, bold: ready, align: 'center', col: ready ? C.gold : C.sub })
  ui.hit(x - 27, y - 24, 54, 39, () => ui.battleKey(undefined, 'KeyF'), { exact: true })
  return true
}

export function fireResonance(ui: UI): void {
  const battle = ui.game?.battle
  const res = battle?.quov?.res
  if (!battle || !res?.on) refuseCommand(ui, 'Резонанс Пути откроют 3 благословения вашего Пути.', 1.4)
  else if (!resReady(battle)) refuseCommand(ui, `Резонанс копит энергию: ${Math.round((100 * res.energy) / res.max)}%.`, 1.2)
  else if (resonate(battle)) pullEvents(ui)
}
