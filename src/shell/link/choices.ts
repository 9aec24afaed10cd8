// What features let the player set about the link.
import type { UI } from '../ui.ts'
import type { ListItem } from '../widgets/lists.ts'

export interface LinkSetting extends ListItem {
  /** Shown under the list while the row is chosen. */
  hint: string
  run(): void
}

/** Each is asked whenever the settings are drawn. They stand between the link's own rows and the account's. */
export const LINK_SETTINGS: ((ui: UI) => LinkSetting[])[] = []
