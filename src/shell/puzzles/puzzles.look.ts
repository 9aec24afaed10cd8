import type { Looks, Scene } from '../../look.ts'
import { CART_PUZZLES } from './cart-levels.ts'
import { openCarts } from './cart-screen.ts'
import { FLOW_PUZZLES } from './flow-levels.ts'
import { openMagflow } from './flow-screen.ts'

const nothing = (): void => {}
const scenes = (ids: object, scene: (id: string) => Scene): Record<string, Scene> =>
  Object.fromEntries(Object.keys(ids).map((id) => [id, scene(id)]))

export default {
  ...scenes(CART_PUZZLES, (id) => ({ show: (ui) => openCarts(ui, id, nothing), play: '0.2' })),
  ...scenes(FLOW_PUZZLES, (id) => ({ show: (ui) => openMagflow(ui, id, nothing), play: '0.2' })),
  'cart-chosen': { show: (ui) => openCarts(ui, 'cart9', nothing), play: 'Enter 0.2' },
  'cart-solved': { show: (ui) => openCarts(ui, 'cart2', nothing), play: 'Enter ArrowRight*2 0.5' },
} satisfies Looks
