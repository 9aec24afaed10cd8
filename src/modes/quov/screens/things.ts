// What stands in a run's domains: the portals to the next ones, and the frame of an event.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { wrap } from '../../../core/extend.ts'
import { objPhase } from '../../../shell/field/entities.ts'
import { UI } from '../../../shell/ui.ts'
import type { EntOf } from '../../../world/field.ts'
import { quovPortal } from '../domains.ts'
import { DOMAINS, EVENTS } from '../tables.ts'
import { SIM } from './palette.ts'

/** In tiles: from here the hero can read what the frame shows. */
const NEAR = 3.5

function chip(ui: UI, c: Context, text: string, x: number, y: number, border: string, col: string): void {
  const w = Math.round(ui.measure(text, 10, true) + 12)
  const left = Math.round(x + 16 - w / 2)
  rect(c, 'rgba(6, 3, 18, 0.88)', left, y, w, 14)
  ui.frameLine(left, y, w, 14, border)
  ui.text(text, x + 16, y + 2, { size: 10, bold: true, align: 'center', col })
}

function drawQuovPortal(ui: UI, c: Context, ent: EntOf<'portal'>, x: number, y: number): void {
  const type = quovPortal(ui.game!, ent.def.slot)
  if (!type) return
  const { col, short } = DOMAINS[type]
  Gfx.drawObject(c, 'quov_portal', x, y, { col, phase: objPhase(ent) }, ui.t)
  chip(ui, c, short, x, y - 40, col, col)
}

function drawQuovFrameEnt(ui: UI, c: Context, ent: EntOf<'quov_frame'>, x: number, y: number): void {
  const game = ui.game!
  const dom = game.state.quov?.dom
  const event = EVENTS[dom?.event ?? '']
  const done = !dom || dom.cleared
  const phase = objPhase(ent)
  const bob = done ? 0 : Math.round((0.5 + 0.5 * Math.sin(1.6 * ui.t + phase)) * 2)
  Gfx.drawObject(c, 'quov_frame', x, y, { done, phase }, ui.t)
  if (!event) return
  c.save()
  if (done) c.globalAlpha *= 0.4
  Gfx.quovEventIcon(c, event.art, x + 6, y - 18 - bob, 20)
  c.restore()
  if (!done && Math.hypot(game.player.x - ent.x, game.player.y - ent.y) <= NEAR) {
    chip(ui, c, event.title, x, y - 52, SIM.violet, '#f0e0ff')
  }
}

const PROMPTS: Readonly<Record<string, string | undefined>> = {
  quov_frame: 'Событие',
  quov_heal: 'Капсула восстановления',
  quov_tp: 'Очко техники',
}

wrap(
  UI,
  'promptLabel',
  (previous) =>
    function () {
      return PROMPTS[this.game?.actable()?.kind ?? ''] ?? previous.call(this)
    },
)

wrap(
  UI,
  'drawEnt',
  (previous) =>
    function (c, ent, x, y) {
      if (ent.kind === 'portal') drawQuovPortal(this, c, ent, x, y)
      else if (ent.kind === 'quov_frame') drawQuovFrameEnt(this, c, ent, x, y)
      else if (ent.kind === 'quov_heal' || ent.kind === 'quov_tp')
        Gfx.drawObject(c, ent.kind, x, y, { phase: objPhase(ent) }, this.t)
      else previous.call(this, c, ent, x, y)
    },
)
