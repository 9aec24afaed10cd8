// The mode's screens carry a mark, by which they leave the stage together.
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import type { VuskSeries } from '../types.ts'

/** Takes the mode's screens off the stage, without a sound. */
export function dropMemory(ui: UI): void {
  for (const screen of ui.screens) if (screen.vusk) ui.drop(screen)
}

export const opensWhen = ({ why }: VuskSeries): string => t(`Серия откроется ${why}.`, `The series opens ${why}.`)

declare module '../../../shell/screen.ts' {
  interface Screen {
    /** Belongs to the memory challenge. */
    vusk?: boolean
  }
}
