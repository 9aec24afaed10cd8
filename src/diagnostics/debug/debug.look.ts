import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { rich } from '../../world/rich-save.ts'

const open = (ui: UI): void => void ui.toggleDebug()

export default {
  'debug-chars': rich(open, '0.3 ArrowDown*3 ArrowRight 0.5'),
  'debug-cones': rich(open, '0.3 Digit2 0.5 Enter 0.3'),
  'debug-relics': rich(open, '0.3 Digit3 ArrowDown*2 0.5'),
  'debug-relics-planar': rich(open, '0.3 Digit3 ArrowLeft 0.5 ArrowDown*9 Enter 0.3'),
  'debug-sets': rich(open, '0.3 Digit3 Enter 0.5'),
  'debug-items': rich(open, '0.3 Digit4 ArrowRight 0.5'),
} satisfies Looks
