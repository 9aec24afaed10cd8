import type { Looks } from '../../../../look.ts'
import { inArena } from '../arena/arena.look.ts'
import { fresh } from '../test-veteran.ts'
import { openHdDossier } from './dossier.ts'

export default {
  'hd-pause': { show: (ui) => void inArena(ui, ['grobrax'], { wave: 3 }), play: '2.5 Escape ArrowDown*3 0.1' },
  'hd-pause-wave': { show: (ui) => void inArena(ui, ['quainyk'], { wave: 3 }, 12), play: '2.5 Escape ArrowDown*3 Enter 0.1' },
  'hd-dossier': fresh((ui) => openHdDossier(ui), '0.6 KeyE*3 ArrowDown 0.3'),
} satisfies Looks
