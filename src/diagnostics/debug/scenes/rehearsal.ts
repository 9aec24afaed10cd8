// Paints what a film will need, a little in each frame, before the film begins.
import { inSteps, type Steps } from '../../../art/pixel-art.ts'
import { workTime } from '../../../art/work-time.ts'

export type Chore = () => unknown

/** Milliseconds of a frame that it may take. */
const PAINT_MS = 3

function* stepsOf(chores: readonly Chore[]): Steps<void> {
  for (const chore of chores) {
    yield* inSteps(chore)
    yield
  }
}

export class Rehearsal {
  private readonly chores: readonly Chore[]
  private readonly steps: Steps<void>
  private begun = false
  private done = false

  constructor(chores: readonly Chore[]) {
    this.chores = chores
    this.steps = stepsOf(chores)
  }

  /** Goes on for a moment; true when nothing is left. The frame that chose the film has enough to paint without it. */
  ready(): boolean {
    if (!this.begun && this.chores.length) {
      this.begun = true
      return false
    }
    const start = workTime()
    while (!this.done && workTime() - start < PAINT_MS) this.done = !!this.steps.next().done
    return this.done
  }
}
