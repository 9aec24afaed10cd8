import type { Looks } from '../../look.ts'
import { mapLayout } from '../../world/field/layout.ts'
import { drawMap } from '../draw.ts'

const PLACES = ['kaiskyn', 'queklim', 'grevrar', 'grethax']

/** What is seen from the parlour car, wherever the train is. */
export default {
  'train-outside': () =>
    PLACES.map((id) => ({
      label: id,
      size: [640, 200],
      paint: (g, t) => drawMap(g, mapLayout('express')!, 0, 0, t, 640, 200, id),
    })),
} satisfies Looks
