// The screens of the reporter know each other.
import type { Screen } from '../../shell/screen.ts'

export const isReporting = (screen: Screen | undefined): boolean => !!(screen?.bugReport || screen?.bugCrash || screen?.bugList)

declare module '../../shell/screen.ts' {
  interface Screen {
    /** The form, the question after a crash, and the list of reports. */
    bugReport?: boolean
    bugCrash?: boolean
    bugList?: boolean
  }
}
