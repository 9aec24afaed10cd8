// The slanted panels that slide over the battle when an ally strikes out of turn; up to three lie on each other.
import { type Context, crisp, unwound } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { cl, eOut, rgba } from '../../../art/numbers.ts'
import { bustCanvas } from '../../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { C } from '../../../art/stage.ts'
import type { EventOf } from '../../../battle/events.ts'
import type { FollowPanel } from '../../../battle/screen/films.ts'
import { madeAtOnce } from '../../../core/cache.ts'
import type { UI } from '../../../shell/ui.ts'
import { colourOf } from '../players/casting.ts'
import { FOLLOW, type FollowDef, MARKS } from './table.ts'

/** Seconds that a panel holds the battle when it comes alone or in a chain, and that it stays afterwards. */
export const FOLLOW_D = 0.5
export const CHAIN_D = 0.3
export const LINGER = 0.3
const SLIDE_IN = 0.1
const FADE_OUT = 0.15

const PANEL_MAX = 3
const PANEL_W = 384
const PANEL_H = 58
const PANEL_Y = 262
const PANEL_STEP = 40
const SLANT = 22
/** The strip of the turn order, which a panel leaves free. */
const ORDER_W = 66
export const PANEL_BUST = 64

/** Puts the event's panel on the stack. */
export function followCut({ bt, game }: UI, e: Pick<EventOf<'act'>, 'fid' | 'u' | 'name'>): FollowPanel {
  const live = bt?.fcuts.filter(({ t, life }) => t < life) ?? []
  const d = live.length ? CHAIN_D : FOLLOW_D
  const u = (e.u.summon && e.u.owner) || e.u
  const panel = { def: FOLLOW[e.fid ?? ''], u, name: e.name, t: 0, d, life: d + LINGER, look: lookOf(u.charId, game) }
  if (bt) bt.fcuts = [...live.slice(1 - PANEL_MAX), panel]
  return panel
}

function drawPanel(ui: UI, c: Context, { def, u, name, t, life, look }: FollowPanel, y: number): void {
  const [w, h] = [PANEL_W, PANEL_H]
  const counter = def.mark === 'counter'
  const dir = counter ? -1 : 1
  const col = colourOf(u)
  const x = Math.round((counter ? ui.right - w : ui.left + ORDER_W) - dir * w * (1 - eOut(t / SLIDE_IN)))
  const bx = counter ? x + w - 84 : x + 14
  const far = counter ? x + 40 : x + w - 40
  const tx = counter ? bx - 12 : bx + 78
  const title = name.toUpperCase() === MARKS[def.mark] ? u.name : name
  const pastTitle = tx + dir * (ui.measure(title, 14, true, true) + 22)
  const free = counter ? Math.min(pastTitle, bx - 150) : Math.max(pastTitle, bx + 226)
  const align = counter ? 'right' : 'left'

  c.save()
  c.globalAlpha *= cl((life - t) / FADE_OUT)
  c.beginPath()
  c.moveTo(x, y)
  c.lineTo(x + w, y)
  c.lineTo(counter ? x + w : x + w - SLANT, y + h)
  c.lineTo(counter ? x + SLANT : x, y + h)
  c.closePath()
  c.fillStyle = 'rgba(4, 6, 20, 0.84)'
  c.fill()
  c.strokeStyle = rgba(col, 0.9)
  c.lineWidth = 1
  c.stroke()
  c.clip()
  rect(c, rgba(col, 0.18), bx - 6, y, 76, h)
  crisp(c, () => c.drawImage(bustCanvas(look, PANEL_BUST), bx, y + h - PANEL_BUST, PANEL_BUST, PANEL_BUST))
  def.act(c, { x, y, w, h, k: cl(t / life), t, dir, bx, far, free, col })
  ui.text(MARKS[def.mark], tx, y + 6, { size: 10, bold: true, align, col: light(col, 0.3) })
  ui.text(title, tx, y + 20, { size: 14, bold: true, serif: true, align, col: C.gold })
  c.restore()
}

/** The oldest first, and highest on the screen. One that fails ends there, and the fight goes on. */
export function drawFollow(ui: UI, c: Context, cuts: readonly FollowPanel[]): void {
  for (const [i, panel] of cuts.entries()) {
    if (panel.t >= panel.life) continue
    try {
      madeAtOnce(() => unwound(c, () => drawPanel(ui, c, panel, PANEL_Y - PANEL_STEP * (cuts.length - 1 - i))))
    } catch (error) {
      console.error(error)
      panel.life = 0
    }
  }
}

declare module '../../../battle/screen/films.ts' {
  interface FollowPanel {
    def: FollowDef
  }
}
