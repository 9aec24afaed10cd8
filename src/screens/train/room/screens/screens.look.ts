import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/rich-save.ts'
import { ROOM_BUILDS } from '../tables/index.ts'

/** A room with the first `stages` builds of each zone. */
const room = (stages: number, open: (ui: UI) => unknown, play = '') =>
  rich((ui) => {
    const built = ROOM_BUILDS.map(({ id }) => id).filter((id) => Number(id.at(-1)) <= stages)
    const claimed = stages ? { starGot: [5], logGot: [2] } : { starGot: [], logGot: [] }
    Object.assign(ui.game!.room(), {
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

const page = (stages: number, mode: string, play?: string) => room(stages, (ui) => ui.openRoomEvent(mode), play)

function closed(ui: UI): void {
  const { flags, quests } = ui.game!.state
  for (const flag of ['ending', 'room_open', 'room_early']) delete flags[flag]
  delete quests.room_home
  ui.openEvents('cosmic_home')
}

export default {
  'home-hub': page(2, 'hub'),
  'home-rules': page(2, 'rules'),
  'home-checklist': page(2, 'hub', 'Enter Enter'),
  'home-checklist-empty': page(0, 'hub', 'Enter KeyE*2'),
  'home-checklist-full': page(5, 'hub', 'Enter KeyE*4'),
  'home-decor': page(5, 'decor', 'ArrowRight*3 Enter'),
  'home-decor-locked': page(2, 'decor', 'KeyQ'),
  'home-decor-hall': page(5, 'decor', 'KeyE*2'),
  'home-partners': page(2, 'duty', 'ArrowRight'),
  'home-shift': page(2, 'duty', 'ArrowLeft Enter*3'),
  'home-evening': page(2, 'duty', 'Enter*5'),
  'home-journal': page(2, 'log', 'ArrowDown'),
  'home-journal-closed': page(0, 'log'),
  'home-rewards': page(3, 'rewards', 'ArrowDown'),
  'home-gift': page(2, 'charpick', 'ArrowDown ArrowRight'),
  'home-stands': room(2, (ui) => ui.openRoomStand(1), 'ArrowDown'),
  'home-tab': room(3, (ui) => ui.openEvents('cosmic_home'), 'ArrowDown'),
  'home-tab-closed': room(0, closed),
  'home-early': room(0, closed, 'ArrowUp*2 Enter'),
} satisfies Looks
