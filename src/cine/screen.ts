// Cut-scenes and stills as the interface and the painters call them.
import { GfxKit } from '../art/gfx.ts'
import { extend } from '../core/extend.ts'
import { UI } from '../shell/ui.ts'
import type { Game } from '../world/game.ts'
import { Player } from './player.ts'
import { CINES } from './shots.ts'
import { still, stillReady } from './stills.ts'

const films = extend(UI, {
  /** A player for a cut-scene, or nothing when there is none of this name. */
  cinePlayer(id: string): Player | undefined {
    return this.game && Object.hasOwn(CINES, id) ? new Player(this, this.game, id) : undefined
  },
})

const pictures = extend(GfxKit, {
  /** Paints a part of what a still needs first, and tells whether all of it is there. */
  stillReady(id: string, game?: Game): boolean {
    return stillReady(id, game)
  },

  still(c: CanvasRenderingContext2D, id: string, w: number, h: number, t: number, game?: Game): boolean {
    return still(c, id, w, h, t, game)
  },
})

type Films = typeof films
type Pictures = typeof pictures
declare module '../shell/ui.ts' {
  interface UI extends Films {}
}
declare module '../art/gfx.ts' {
  interface GfxKit extends Pictures {}
}
