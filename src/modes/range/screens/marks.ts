// The mode's screens carry a mark, by which they leave the stage together.
import type { UI } from '../../../shell/ui.ts'

/** Takes the mode's screens off the stage, without a sound. */
export function dropRange(ui: UI): void {
  for (const screen of ui.screens) if (screen.range) ui.drop(screen)
}

declare module '../../../shell/screen.ts' {
  interface Screen {
    /** Belongs to the training range. */
    range?: boolean
  }
}
