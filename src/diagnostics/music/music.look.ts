import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { rich } from '../../world/test-rich-save.ts'
import { toggleDebug } from '../debug/menu.ts'
import { debugMusicList } from './entries.ts'
import { musicOf } from './playing.ts'

/** The tab with one entry chosen. The music tab is the last one. */
const chosen =
  (key: string, prepare?: (ui: UI) => void) =>
  (ui: UI): void => {
    prepare?.(ui)
    toggleDebug(ui)
    musicOf(ui.debugState!).i = debugMusicList().findIndex((entry) => entry.key === key)
  }

const early = (ui: UI): void => {
  const { state } = ui.game!
  state.flags = { intro: true }
  state.gotRecords = ['title']
}

export default {
  'debug-music': rich(chosen('battle'), '0.2 KeyQ 1 Enter 3'),
  'debug-music-song': rich(chosen('signal', early), '0.2 KeyQ 0.5 ArrowDown ArrowRight 0.5 Enter 3'),
  'debug-music-tune': rich(chosen('title', early), '0.2 KeyQ 1'),
} satisfies Looks
