import type { Looks } from '../../../../look.ts'
import { inArena } from '../arena/arena.look.ts'

export default {
  'hd-pause': { show: (ui) => void inArena(ui, ['grobrax'], { wave: 3 }), play: '2.5 Escape ArrowDown*3 0.1' },
  'hd-pause-wave': { show: (ui) => void inArena(ui, ['quainyk'], { wave: 3 }, 12), play: '2.5 Escape ArrowDown*3 Enter 0.1' },
} satisfies Looks
