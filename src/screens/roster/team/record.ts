// The record of the team editor.
import type { Screen } from '../../../shell/screen.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'

export interface TeamScreen extends Screen {
  /** The squad shown. */
  view: number
  /** The place selected. */
  sel: number
  /** The overview of all squads is open; its selection and its scroll. */
  over: boolean
  osel: number
  osc: ScrollState
  /** A squad that has members becomes the active one as soon as it is shown. */
  setView(squad: number): void
  toggleOver(): void
}
