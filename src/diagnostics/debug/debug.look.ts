import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { rich } from '../../world/test-rich-save.ts'
import { toggleDebug } from './menu.ts'
import { sceneKinds } from './scenes/kinds.ts'

const open = (ui: UI): void => void toggleDebug(ui)

export default {
  'debug-chars': rich(open, '0.3 ArrowDown*3 ArrowRight 0.5'),
  'debug-cones': rich(open, '0.3 Digit2 0.5 Enter 0.3'),
  'debug-relics': rich(open, '0.3 Digit3 ArrowDown*2 0.5'),
  'debug-relics-planar': rich(open, '0.3 Digit3 ArrowLeft 0.5 ArrowDown*9 Enter 0.3'),
  'debug-sets': rich(open, '0.3 Digit3 Enter 0.5'),
  'debug-items': rich(open, '0.3 Digit4 ArrowRight 0.5'),
  ...Object.fromEntries(
    sceneKinds().map(({ id }, i) => [`debug-scenes/${id}`, rich(open, `0.3 Digit5 ${i ? `ArrowRight*${i} ` : ''}2.5`)]),
  ),
  'debug-film': rich(open, '0.3 Digit5 ArrowUp Enter 2'),
  'debug-film-end': rich(open, '0.3 Digit5 Enter 1 Backspace 0.5'),
  'debug-draw-film': rich(open, '0.3 Digit5 ArrowRight*3 Enter 3'),
  'debug-eidolon': rich(open, '0.3 Digit5 ArrowRight*4 Enter 1'),
  'debug-assembly': rich(open, '0.3 Digit5 ArrowRight*4 ArrowUp Enter 2'),
} satisfies Looks
