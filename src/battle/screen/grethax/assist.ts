// The help that gathers in some fights: its gauge, the key that calls it, and the music that changes with the waves.
import { wrap } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { padInCorner } from '../../../shell/touch/overlay.ts'
import { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import { assistUse } from '../../grethax/assist.ts'
import { showEvents } from '../on-screen.ts'
import { pullEvents } from '../state.ts'

const KEY = 'KeyG'
const JADE = '#7fffd4'
const W = 176
const H = 30
const BAR = 164

showEvents({ lfmusic: (ui, { id }) => ui.audio.music(id) })

/** Calls the help, when the battle has come to rest and the gauge is full. */
function callAssist(ui: UI): void {
  const { bt, game } = ui
  const battle = game?.battle
  if (!bt || !battle || bt.result || bt.ult || bt.sub || bt.page || bt.queue.length || bt.cur) return
  if (!assistUse(battle)) return ui.sfx('deny')
  pullEvents(ui)
  ui.sfx('ult')
}

function drawAssist(ui: UI, c: CanvasRenderingContext2D, battle: Battle): void {
  const help = battle.script?.assist
  if (!help) return
  // Beside the button of the details. On a phone the other corner has the damage board.
  const [x, y] = ui.wide() ? [padInCorner() ? ui.right - W - 8 : ui.left + 8, 8] : [56, 334]
  const gauge = battle.assistGauge ?? 0
  const full = gauge >= help.max
  c.fillStyle = 'rgba(4,6,20,0.78)'
  c.fillRect(x, y, W, H)
  c.strokeStyle = full && grethaxBlink(ui) ? JADE : 'rgba(242,220,154,0.5)'
  c.lineWidth = 1
  c.strokeRect(x + 0.5, y + 0.5, W - 1, H - 1)
  ui.text(`G  ${help.name}`, x + 6, y + 3, { size: 10, bold: true, col: full ? JADE : '#f2dc9a' })
  c.fillStyle = '#141626'
  c.fillRect(x + 6, y + 18, BAR, 6)
  c.fillStyle = full ? JADE : '#6aa8c8'
  c.fillRect(x + 6, y + 18, Math.round(BAR * clamp(gauge / help.max, 0, 1)), 6)
  ui.hit(x, y, W, H, () => ui.battleKey(undefined, KEY), { exact: true })
}

/** What signals in this world is bright for a third of a second, and dark as long. */
export function grethaxBlink(ui: UI): boolean {
  return Math.floor(3 * ui.t) % 2 === 0
}

wrap(
  UI,
  'battleKey',
  (previous) =>
    function (key, code) {
      if (code === KEY && this.game?.battle?.script?.assist) callAssist(this)
      else previous.call(this, key, code)
    },
)

wrap(
  UI,
  'drawDamageBoard',
  (previous) =>
    function (c, battle) {
      previous.call(this, c, battle)
      drawAssist(this, c, battle)
    },
)
