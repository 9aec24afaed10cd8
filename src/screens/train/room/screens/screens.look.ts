import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { openEvents } from '../../../phone/events/screen.ts'
import { roomOf } from '../rules/record.ts'
import { ROOM_BUILDS } from '../tables/index.ts'
import { openRoomEvent, openRoomStand } from './doors.ts'

/** A room with the first `stages` builds of each zone. */
const room = (stages: number, open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    const built = ROOM_BUILDS.map(({ id }) => id).filter((id) => Number(id.at(-1)) <= stages)
    const claimed = stages ? { starGot: [5], logGot: [2] } : { starGot: [], logGot: [] }
    Object.assign(roomOf(ui.game!.state), {
      built,
      fund: 21_500,
      logs: 2 * stages,
      shifts: 2 * stages,
      charGot: null,
      shift: null,
      ...claimed,
    })
    open(ui)
  }, `${play} 0.4`.trim())

const page = (stages: number, mode: string, play?: string) => room(stages, (ui) => openRoomEvent(ui, mode), play)

function closed(ui: UI): void {
  const { flags, quests } = ui.game!.state
  for (const flag of ['ending', 'room_open', 'room_early']) delete flags[flag]
  delete quests.room_home
  openEvents(ui, 'cosmic_home')
}

export default {
  'cosmic-hub': page(2, 'hub'),
  'cosmic-rules': page(2, 'rules'),
  'cosmic-checklist': page(2, 'hub', 'Enter Enter'),
  'cosmic-checklist-empty': page(0, 'hub', 'Enter KeyE*2'),
  'cosmic-checklist-full': page(5, 'hub', 'Enter KeyE*4'),
  'cosmic-decor': page(5, 'decor', 'ArrowRight*3 Enter'),
  'cosmic-decor-locked': page(2, 'decor', 'KeyQ'),
  'cosmic-decor-hall': page(5, 'decor', 'KeyE*2'),
  'cosmic-partners': page(2, 'duty', 'ArrowRight'),
  'cosmic-shift': page(2, 'duty', 'ArrowLeft Enter*3'),
  'cosmic-evening': page(2, 'duty', 'Enter*5'),
  'cosmic-journal': page(2, 'log', 'ArrowDown'),
  'cosmic-journal-closed': page(0, 'log'),
  'cosmic-rewards': page(3, 'rewards', 'ArrowDown'),
  'cosmic-gift': page(2, 'charpick', 'ArrowDown ArrowRight'),
  'cosmic-stands': room(2, (ui) => openRoomStand(ui, 1), 'ArrowDown'),
  'cosmic-tab': room(3, (ui) => openEvents(ui, 'cosmic_home'), 'ArrowDown'),
  'cosmic-tab-closed': room(0, closed),
  'cosmic-early': room(0, closed, 'ArrowUp*2 Enter'),
} satisfies Looks
