// The screens of a run carry a mark, by which they find one another and leave the stage together.
import type { OpenScreen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'

/** A screen that others look for. The board opens what the run waits for, unless it is open. */
export type YurmMark = 'hub' | 'board' | 'supply' | 'enc' | 'choice' | 'lostPick' | 'envPick' | 'stratPick'

declare module '../../../../shell/screen.ts' {
  interface Screen {
    /** Belongs to the auto-chess. */
    yurm?: true | YurmMark
  }
}

/** Takes the mode's screens, or one kind of them, off the stage: no sound, no close handlers. */
export function dropRun(ui: UI, mark?: YurmMark): void {
  for (const screen of ui.screens) if (screen.yurm && (!mark || screen.yurm === mark)) ui.drop(screen)
}

export const openMark = (ui: UI, mark: YurmMark): OpenScreen | undefined => ui.screens.find(({ yurm }) => yurm === mark)
