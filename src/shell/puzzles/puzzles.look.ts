import type { Looks, Scene } from '../../look.ts'
import { CART_PUZZLES } from './cart-levels.ts'
import { FLOW_PUZZLES } from './flow-levels.ts'

const nothing = (): void => {}
const scenes = (ids: object, scene: (id: string) => Scene): Record<string, Scene> =>
  Object.fromEntries(Object.keys(ids).map((id) => [id, scene(id)]))

export default {
  ...scenes(CART_PUZZLES, (id) => ({ show: (ui) => ui.openCarts(id, nothing), play: '0.2' })),
  ...scenes(FLOW_PUZZLES, (id) => ({ show: (ui) => ui.openMagflow(id, nothing), play: '0.2' })),
  'cart-chosen': { show: (ui) => ui.openCarts('cart9', nothing), play: 'Enter 0.2' },
  'cart-solved': { show: (ui) => ui.openCarts('cart2', nothing), play: 'Enter ArrowRight*2 0.5' },
} satisfies Looks
