// The screens of the arena carry marks, by which others find them.
import type { UI } from '../../../../shell/ui.ts'

declare module '../../../../shell/screen.ts' {
  interface Screen {
    /** Belongs to the arena: whoever leaves for the train closes them all. */
    hd?: boolean
    /** The cabinet, on which everything else of the mode lies. */
    hub?: boolean
    /** Belongs to one game at a table, and goes with it. */
    hdRound?: boolean
    /** Deals cards: the touch screen has keys for them. */
    draft?: boolean
  }
}

/** The player leaves the arena for the place where the hero stands: every screen of the mode closes. */
export function leaveCabinet(ui: UI): void {
  while (ui.top()?.hd) ui.pop()
  ui.placeMusic()
}
