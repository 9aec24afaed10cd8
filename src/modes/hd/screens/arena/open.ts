// The way into the live screen.

import { extend } from '../../../../core/extend.ts'
import { mapLayer } from '../../../../map/painted-maps.ts'
import { UI } from '../../../../shell/ui.ts'
import type { NetSession } from '../../net/session.ts'
import { hdArena, hdBreak, hdSync } from '../../run/solo.ts'
import { ArenaScreen } from './screen.ts'

const opening = extend(UI, {
  /** Shows the game in progress, or the one of a table. */
  openHdArena(net?: NetSession): ArenaScreen | undefined {
    const { game } = this
    const arena = net ? net.A : game && hdArena(game)
    if (!game || !arena) return undefined
    if (!net) {
      arena.onBreak = (A) => hdBreak(game, A)
      arena.onWave = (A) => void hdSync(game, A)
    }
    this.audio.music('battle')
    mapLayer(arena.M)
    const screen = new ArenaScreen(this, game, arena, net)
    // The arena and its ground took this frame's time.
    this.firstFrame?.postpone()
    return this.push(screen)
  },
})

type Opening = typeof opening
declare module '../../../../shell/ui.ts' {
  interface UI extends Opening {}
}
