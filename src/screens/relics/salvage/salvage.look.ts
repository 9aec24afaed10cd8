import type { Looks, Scene } from '../../../look.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openRelicSalvage } from './screen.ts'

/** Much of a real bag was never enhanced. */
const salvage = (play: string): Scene =>
  rich((ui) => {
    for (const relic of ui.game!.state.inv.relics) if (relic.uid % 3) relic.lvl = 0
    openRelicSalvage(ui)
  }, play)

export default {
  'relic-salvage': salvage('ArrowRight KeyV Enter ArrowRight*2 Enter ArrowDown Enter ArrowRight 0.5'),
  'relic-salvage-all': salvage('KeyT KeyA ArrowUp Enter 4 KeyS ArrowDown*2 0.5'),
  'relic-salvage-empty': rich((ui) => void openRelicSalvage(ui, { enh: 'enh' }), '0.2'),
  'relic-salvage-question': salvage('KeyT KeyM Enter 4 KeyX 0.3'),
  'relic-salvage-rules': salvage('KeyI 0.3'),
  'relic-salvage-smart': salvage('KeyM ArrowDown Space ArrowDown 0.3'),
  'relic-salvage-quick': salvage('KeyA Space ArrowDown*2 0.3'),
  'relic-salvage-filter': salvage('KeyF 0.3'),
} satisfies Looks
