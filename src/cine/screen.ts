// Cut-scenes and stills as the interface and the painters call them.
import { GfxKit } from '../art/gfx.ts'
import { extend, wrap } from '../core/extend.ts'
import { FILM_STEPS } from '../shell/joined.ts'
import type { UI } from '../shell/ui.ts'
import type { Game } from '../world/game.ts'
import type { PendingOf } from '../world/script.ts'
import { Player } from './player.ts'
import { CINES } from './shots.ts'
import { still, stillReady } from './stills.ts'

/** A player for a cut-scene, or nothing when there is none of this name. */
export function cinePlayer(ui: UI, id: string): Player | undefined {
  return ui.game && Object.hasOwn(CINES, id) ? new Player(ui, ui.game, id) : undefined
}

/** A scene waits until its film is over. */
export function openCine(ui: UI, step: PendingOf<'cine'>): void {
  const player = cinePlayer(ui, step.id)
  if (!player) return ui.finishPending()
  const leave = (): void => {
    if (!player.done || ui.top() !== screen) return
    ui.drop(screen)
    ui.finishPending()
  }
  const screen = ui.push({
    name: `cine ${step.id}`,
    full: true,
    film: true,
    draw: (c) => player.draw(c),
    tick: (dt) => {
      player.tick(dt)
      leave()
    },
    key: (key) => {
      player.key(key)
      leave()
    },
  })
}

const pictures = extend(GfxKit, {
  /** Paints a part of what a still needs first, and tells whether all of it is there. */
  stillReady(id: string, game?: Game): boolean {
    return stillReady(id, game)
  },

  still(c: CanvasRenderingContext2D, id: string, w: number, h: number, t: number, game?: Game): boolean {
    return still(c, id, w, h, t, game)
  },
})

FILM_STEPS.cine = (ui, step) => openCine(ui, step)

wrap(
  GfxKit,
  'drawCG',
  (previous) =>
    function (c, id, w, h, t, game) {
      if (!this.stillReady(id, game) || !this.still(c, id, w, h, t, game)) previous.call(this, c, id, w, h, t, game)
    },
)

type Pictures = typeof pictures
declare module '../art/gfx.ts' {
  interface GfxKit extends Pictures {}
}
