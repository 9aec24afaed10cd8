// The colours of the elements.
import type { Looks } from '../look.ts'
import { ELEMENT_KEYS, ELEMENTS } from './elements.ts'

export default {
  elements: () =>
    ELEMENT_KEYS.map((id) => ({
      label: id,
      size: [64, 32],
      // The dark fill covers the whole picture, so it must come before the label; the text
      // baseline then sits 22 pixels down, within the height of 32.
      paint: (g, _time, width, height) => {
        g.fillStyle = ELEMENTS[id].dark
        g.fillRect(0, 0, width, height)
        g.fillStyle = ELEMENTS[id].col
        g.font = '16px sans-serif'
        g.fillText(ELEMENTS[id].short, 8, 22)
      },
    })),
} satisfies Looks
