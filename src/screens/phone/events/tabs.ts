// The tabs of the events screen. An event adds its own as it loads, and draws its page itself.
import type { Context } from '../../../art/canvas.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Game } from '../../../world/game.ts'
import { COMET_TAB, WILL_TAB } from './standing-tabs.ts'

/** What a page is given of the screen. */
export interface EventsScreen {
  readonly game: Game
  /** The selected reward of the page. */
  pick: number
  /** Moves the selection, with its sound when it does move. */
  select(i: number): void
  /** Selects a reward and asks the tab's `claim` for it. */
  claim(i: number): void
  /** Tells what a claim gave; false, with the sound of a refusal, when it gave nothing. */
  report(got: readonly string[] | null | undefined): boolean
}

/** The operations of the interface that can draw a page. */
type PageName = { [Name in keyof UI]-?: UI[Name] extends (c: Context, scr: EventsScreen) => void ? Name : never }[keyof UI]

export interface EventTab {
  /** What `claimEvent` and `eventReady` know the event by. */
  id: string
  title: string
  /** An item's id. */
  icon: string
  page: PageName
  /** The page is painted once a second and after every key or click; what moves on it goes through `moving`. */
  still?: boolean
  /** Everything is received. */
  done?(game: Game): boolean
  /** The tab's second line. */
  sub?(game: Game): string
  /** That line once everything is received. */
  doneSub?(game: Game): string
  /** The reward that is selected when the page opens; the first one otherwise. */
  first?(game: Game): number
  /** Takes one reward and tells what it gave. */
  claim?(game: Game, i: number): string[]
  /** Why it gave nothing. */
  refusal?(game: Game, i: number): string
  /** Every key that the screen doesn't keep for itself. */
  key?(ui: UI, scr: EventsScreen, key: Key | undefined, code: string): void
  /** The keys that move the selection, where they are not the four arrows. */
  hints?: readonly Hint[]
  show?(game: Game): boolean
}

export const EVENT_TABS: EventTab[] = [COMET_TAB, WILL_TAB]
