// The cards of the cones, at the sizes that screens show them in.
import { CONES } from '../../core/content/cones.ts'
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import type { ConeCardOptions } from './card.ts'
import { CONE_SCENES } from './scene-table.ts'

const BACK = '#1c2444'

type Card = readonly [x: number, y: number, w: number, h: number, options?: ConeCardOptions]

const sheet = (ids: readonly string[], size: [number, number], cards: readonly Card[]): ReturnType<Sheet> =>
  ids.map((id) => ({
    label: id,
    size,
    back: BACK,
    paint: (g) => {
      for (const card of cards) Gfx.drawConeCard(g, id, ...card)
    },
  }))

const SIZES: readonly Card[] = [
  [4, 4, 326, 454, { info: false }],
  [342, 8, 150, 212, { tilt: -0.05 }],
  [338, 232, 90, 126, { sup: 5, supBadge: true }],
  [436, 232, 56, 78, { sup: 2 }],
  [436, 318, 50, 62, { lvl: 80, sup: 3, supBadge: true, lock: true, selected: true }],
  [338, 366, 44, 62, { info: false }],
  [390, 366, 28, 40],
  [390, 412, 14, 20],
  [436, 388, 54, 70, { lvl: 20, sup: 1 }],
]

export default {
  'cone-list': () => sheet(Object.keys(CONES), [62, 84], [[1, 1, 56, 78, { sup: 1 }]]),
  'cone-cards': () => sheet(Object.keys(CONE_SCENES), [170, 234], [[0, 0, 166, 230]]),
  'cone-small': () =>
    sheet(
      Object.keys(CONE_SCENES),
      [114, 84],
      [
        [1, 1, 56, 78, { sup: 1 }],
        [62, 1, 44, 62, { info: false }],
      ],
    ),
  'cone-sizes': () => sheet(Object.keys(CONE_SCENES), [504, 464], SIZES),
} satisfies Looks
