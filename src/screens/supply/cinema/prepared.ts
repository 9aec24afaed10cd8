// A film outside a battle has no curtain behind which its pictures are painted: it begins after some dark frames instead.
import type { Context } from '../../../art/canvas.ts'
import { inSteps, type Steps } from '../../../art/pixel-art.ts'
import { rect } from '../../../art/shapes.ts'
import { workTime } from '../../../art/work-time.ts'
import type { Chore } from '../../../battle/screen/warm-up.ts'
import { backdropChores, foe } from '../../../cine/cut-ins/art/stage.ts'
import type { ShowOptions } from '../../../cine/cut-ins/players/casting.ts'
import { rehearsalStage } from '../../../cine/cut-ins/players/cut-in.ts'
import type { CutInFoe } from '../../../cine/cut-ins/tables.ts'
import { stage } from '../../../cine/stage.ts'
import { HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'

export interface Reel {
  readonly done: boolean
  /** See `DrawShow`. */
  readonly part?: object
  tick(dt: number): void
  draw(c: Context): void
  skip(): void
  /** What the confirm key does, where that is not `skip`. */
  enter?(): void
}

/** Milliseconds of a dark frame that go into the chores. */
const SHARE = 14
/** Pixels that are painted at once: the player waits in the dark. */
const STEP = 24_000
const BACKDROP = 'station'

export function prepared(ui: UI, chores: Chore[], reel: Reel): Reel {
  let begun = false
  let skipped = false
  let chore: Steps<unknown> | undefined
  const doChores = (): void => {
    const start = workTime()
    while (chores.length && workTime() - start < SHARE) {
      chore ??= inSteps(chores[0], STEP)
      if (!chore.next().done) continue
      chores.shift()
      chore = undefined
    }
  }
  return {
    get done() {
      return skipped || reel.done
    },
    tick(dt) {
      if (begun) reel.tick(dt)
      else if (chores.length) doChores()
      else begun = true
    },
    draw(c) {
      if (begun) reel.draw(c)
      else rect(c, '#000', ui.left, 0, ui.vw, HGT)
    },
    skip() {
      if (begun) reel.skip()
      else skipped = true
    },
  }
}

/** A cut-in against these foes at the station. `make` hands its options on to the player. */
export function preparedCutIn(ui: UI, foes: readonly CutInFoe[], make: (options: ShowOptions) => Reel): Reel {
  const chores: Chore[] = [
    ...backdropChores(BACKDROP, ui.wide()),
    ...foes.map((one) => () => foe(stage(rehearsalStage(), ui.game, 0), one)),
  ]
  return prepared(ui, chores, make({ foes, bg: BACKDROP, chores }))
}
