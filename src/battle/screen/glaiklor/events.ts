// What the events of the Glaiklor Path change on the screen.

import { GLAIKLOR_CUTS, GlaiklorShow } from '../../../cine/cut-ins/glaiklor/index.ts'
import type { UI } from '../../../shell/ui.ts'
import { PINK } from '../../glaiklor/formulas.ts'
import { glaiklorHeroes } from '../../glaiklor/humour.ts'
import { floatAt } from '../apply-event.ts'
import { shakeAtLeast } from '../cues.ts'
import { beginFilm } from '../film-gates.ts'
import { onEveryScreen } from '../on-screen.ts'
import { battlePace } from '../playback.ts'
import { RAINBOW } from '../rainbow.ts'
import type { BattleScreenState } from '../state.ts'
import { openHelp } from './help.ts'
import { FADE_TIME, glaiklorView, LAUGH_TIME, type Laugh } from './view.ts'

/** An event that starts a film is held just long enough for the queue to stop. */
const UNDER_FILM = 0.01

/**
 * Fourteen laughs at random places, in sizes 12, 18 or 24, each 0.06 seconds after the one before;
 * the last waits 0.78 seconds.
 */
const laughs = (): Laugh[] =>
  Array.from({ length: 14 }, (_, i) => ({
    x: 60 + 520 * Math.random(),
    y: 90 + 180 * Math.random(),
    s: 12 + 6 * Math.floor(3 * Math.random()),
    d: 0.06 * i,
  }))

/** False when there is no such film, or the player does not want it now. */
function startFilm(ui: UI, bt: BattleScreenState, id: string): boolean {
  if (!GLAIKLOR_CUTS[id] || !ui.glaiklorFilmOn(id)) return false
  // The film takes its humour from the screen's view, which follows the events already played, and
  // not from the battle. If no film comes of it, the caller falls back to its effect or pause.
  bt.ult = beginFilm(() => new GlaiklorShow(ui, id, { punch: glaiklorView(bt).punch }))
  return !!bt.ult
}

// Handlers set `hold`, the time their event keeps the queue, and put what is to be shown into the
// view; the update below lets it run out.
onEveryScreen({
  events: {
    punch(ui, { v, add, src, quiet }, bt) {
      const el = glaiklorView(bt)
      el.punch = v
      el.seen = true
      // A loss or a mere report of the value updates the counter but neither bounces it nor floats
      // a number.
      if (add <= 0) return
      el.bump = 0.35
      // The number floats over the first hero of the Path, or over the source of the event if
      // there is none.
      const over = (ui.game?.battle && glaiklorHeroes(ui.game.battle))?.[0] ?? src
      if (over && !quiet) floatAt(ui, over, `Юмор +${add}`, PINK, 10)
    },

    plolok(ui, { on }, bt) {
      // Auto-battle is not interrupted by the help. The flag is only read here, so the help can
      // still open at a later chance.
      if (on && !bt.auto && !ui.game?.state.flags.seen_glaiklor) openHelp(bt)
    },

    plolokStart(ui, e, bt) {
      // The overlay gets the same length as the hold and then lives on for FADE_TIME, so it fades
      // while the queue already moves.
      e.hold = 0.9
      glaiklorView(bt).fx = { t: 0, d: e.hold, punch: e.punch }
      shakeAtLeast(bt, 6)
      confetti(ui, 46, 320, 120, 420)
      ui.sfx('ult')
    },

    elCut(ui, e, bt) {
      e.hold = startFilm(ui, bt, e.id) ? UNDER_FILM : 0.25
    },

    plolokEnd(ui, e, bt) {
      // The card's 1.6 seconds are longer than the hold of 1.1, so it stays up a little into what
      // follows.
      glaiklorView(bt).card = { t: 1.6, total: e.total, punch: e.punch }
      confetti(ui, 24, 320, 140, 300)
      ui.sfx('star4')
      e.hold = 1.1
    },

    banger(ui, { u, v, add = 0 }, bt) {
      glaiklorView(bt).banger.set(u, v)
      if (add > 0) floatAt(ui, u, `Хит +${add}`, PINK, 10)
    },

    laugh(ui, e, bt) {
      // Film and overlay exclude each other: with a film the event is let go almost at once,
      // without one the laughs, the shake and the sound fill a whole second.
      if (startFilm(ui, bt, 'laugh')) {
        e.hold = UNDER_FILM
        return
      }
      glaiklorView(bt).laugh = { t: LAUGH_TIME, ha: laughs() }
      shakeAtLeast(bt, 5)
      ui.sfx('ult')
      e.hold = 1
    },

    laughHit(_ui, e, bt) {
      // The flash lasts about twice as long as the hold, so the flashes of hits in a row overlap.
      bt.flash.set(e.u, 0.15)
      e.hold = 0.07
    },
  },

  update({ glaiklor: el }, dt, ui) {
    if (!el) return
    // Overlays follow the pace of the battle; the bounce of the counter runs in plain time.
    const quick = dt * battlePace(ui)
    el.bump = Math.max(0, el.bump - dt)
    if (el.fx) {
      el.fx.t += quick
      // This one counts up to its length plus the fade, while the card and the laughs count down
      // to zero. All are set to null when over, so nothing is drawn for them.
      if (el.fx.t > el.fx.d + FADE_TIME) el.fx = null
    }
    for (const key of ['card', 'laugh'] as const) {
      const overlay = el[key]
      if (!overlay) continue
      overlay.t -= quick
      if (overlay.t <= 0) el[key] = null
    }
  },
})

/** A burst of confetti from a line that is `spread` wide. */
function confetti(ui: UI, count: number, x: number, y: number, spread: number): void {
  // Pieces start up to half the spread to either side: x 320 with spread 420 covers 110 to 530.
  // They fly up at 40 to 260, and gravity turns them back down.
  for (let i = 0; i < count; i++) {
    ui.particles.push({
      x: x + (Math.random() - 0.5) * spread,
      y,
      vx: (Math.random() - 0.5) * 240,
      vy: -40 - Math.random() * 220,
      g: 260,
      t: 0.9 + Math.random() * 0.6,
      col: RAINBOW[i % RAINBOW.length],
    })
  }
}
