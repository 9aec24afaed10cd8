// The gynoids on the battle screen: when they come and go, and their place in the turn order.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { PLABROM } from '../paint.ts'
import { stageOf } from '../stage.ts'
import { gynoids } from './gynoids.ts'
import { drawGynoids, GYNOID, gynAt } from './gynoids-figure.ts'

/**
 * Both the turn order and the squad heads below draw through this one borderless icon, so a change
 * here shows in both places.
 */
const face = (c: Context, x: number, y: number, size: number): void => Gfx.foeIcon(c, GYNOID, x, y, size, { border: false })

onScreen('gynoids', {
  frame: PLABROM,
  // Takes the point 0.55 of the figure's size above where gynAt puts it, since y grows downwards.
  spot(ui) {
    const { x, y, s } = gynAt(ui)
    return { x, y: y - 0.55 * s }
  },
  face: (_ui, c, _u, x, y, size) => face(c, x, y, size),
  // While squad turns are left, five small heads mark the gynoids' cell. A wide layout puts them
  // in a row 13 above it, 8 apart; otherwise they run to its right, 11 apart. At 0 turns the flag
  // is falsy and they go.
  overCell(ui, c, { id, flags }, x, y, size) {
    if (id !== 'gynoids' || !flags.squad) return
    for (let i = 0; i < 5; i++) {
      if (ui.wide()) face(c, x + 8 * i, y - 13, 10)
      else face(c, x + size + 4 + 11 * i, y + size / 2 - 6, 12)
    }
  },

  holds: { gynoids: 0.6 },
  over(ui, c, { tromito }, layout) {
    if (tromito?.gyn) drawGynoids(ui, c, tromito.gyn, layout)
  },

  events: {
    gynoids(ui, { u, on }, bt) {
      const stage = stageOf(bt)
      if (on) {
        stage.gyn = { u, t: 0, a: 0, shotT: 0, leaving: false }
        shout(bt, 'ГИНОИДЫ', 'Клидрифакс вызывает подмогу', PLABROM, 0.9)
        ui.sfx('warp')
      } else if (stage.gyn?.u === u) stage.gyn.leaving = true
    },
  },

  act(_ui, { u }, { tromito }) {
    if (u.id === 'gynoids' && tromito?.gyn) tromito.gyn.shotT = 0.5
  },

  // Fading in takes 0.4 of a time unit (1 / 2.5) and fading out 0.5 (1 / 2). The record is dropped
  // only at zero, as over draws nothing without it.
  update({ tromito }, dt) {
    if (!tromito?.gyn) return
    const { gyn } = tromito
    gyn.t += dt
    gyn.shotT = Math.max(0, gyn.shotT - dt)
    gyn.a = gyn.leaving ? gyn.a - 2 * dt : Math.min(1, gyn.a + 2.5 * dt)
    if (gyn.leaving && gyn.a <= 0) tromito.gyn = null
  },

  anyStates(u, battle) {
    // Matches the summon itself or its owner, so both show these rows.
    const own = gynoids(battle).find((summon) => summon === u || summon.owner === u)
    const turns = own?.flags.squad
    return [
      own && {
        name: 'Гиноиды',
        right: 'на поле',
        text: 'Ходят сами и стреляют во врага с Сигнатурой. Уйдут, если Клидрифакс падёт.',
      },
      turns && { name: 'Залп отряда', turns, text: 'Гиноиды стреляют по всем врагам вполсилы.' },
    ]
  },
})
