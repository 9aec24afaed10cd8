// What can be granted. Test heroes and their cones are listed only for whoever has them already.
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ITEMS, type ItemKind } from '../../../core/content/items.ts'
import { LAB_TESTING } from '../../../core/lab.ts'
import { clamp } from '../../../core/math.ts'
import { TUNING } from '../../../core/tuning.ts'
import type { Game } from '../../../world/game.ts'

/** Test heroes who travel with the player. */
export const ownTesters = ({ state }: Game): string[] => Object.keys(LAB_TESTING).filter((id) => state.roster[id])

/**
 * Leaves out `grobrax_p`, then adds the test heroes found in the roster.
 */
export const charIds = (game: Game): string[] => [...Object.keys(CHARS).filter((id) => id !== 'grobrax_p'), ...ownTesters(game)]

export function coneIds({ state }: Game): string[] {
  // The values of `LAB_TESTING` are cone ids, its keys hero ids. A cone counts as owned when at
  // least one copy is in the inventory.
  const hidden = Object.values(LAB_TESTING).filter((id) => state.inv.cones.some((cone) => cone.id === id))
  // Highest rarity first. The sort is stable, so cones of equal rarity keep their order. It looks
  // up the hidden ids in `CONES` too, so they must resolve there.
  return [...Object.keys(CONES), ...hidden].sort((a, b) => CONES[b].rarity - CONES[a].rarity)
}

export interface Grantable {
  name: string
  kind: ItemKind
  rar?: number
  text: string
}

const MONEY = {
  jade: {
    name: 'Звёздный нефрит',
    kind: 'money',
    rar: 5,
    text: `Валюта Звёздного прыжка: ${TUNING.warpCost} нефрита за прыжок.`,
  },
  credits: { name: 'Кредиты', kind: 'money', rar: 3, text: 'Деньги для магазинов и покупки слухов.' },
} as const satisfies Record<string, Grantable>

/**
 * Checks own keys, so an inherited name such as `toString` is no currency. The narrowed type lets
 * `heldOf` index the state directly.
 */
export const isMoney = (id: string): id is keyof typeof MONEY => Object.hasOwn(MONEY, id)

export const itemOf = (id: string): Grantable => (isMoney(id) ? MONEY[id] : ITEMS[id])

const KIND_ORDER: readonly ItemKind[] = ['food', 'exp', 'mat', 'key']

/**
 * Currencies come first, then items by kind. A kind absent from `KIND_ORDER` would get index -1
 * and stand before food.
 */
export const itemIds = (): string[] => [
  ...Object.keys(MONEY),
  ...Object.keys(ITEMS).sort((a, b) => KIND_ORDER.indexOf(ITEMS[a].kind) - KIND_ORDER.indexOf(ITEMS[b].kind)),
]

export const heldOf = ({ state }: Game, id: string): number => (isMoney(id) ? state[id] : (state.inv.items[id] ?? 0))

/** Another save may have made the list shorter than it was. */
export function chosen(ids: readonly string[], choice: { i: number }): string {
  // The corrected index is written back, so the next step starts from a valid place: 12 in a list
  // of ten becomes 9. The list must not be empty, or there is no id to return.
  choice.i = clamp(choice.i, 0, ids.length - 1)
  return ids[choice.i]
}
