// What the profile card adds up: merits in the side modes, and collections.
import { CONES } from '../../../core/content/cones.ts'
import { ENCOUNTERS } from '../../../core/content/encounters.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { FUSIONS } from '../../../core/content/fusions.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import type { Game } from '../../../world/game.ts'
import { guideOwned } from '../../../world/guide/chosen.ts'
import { COLLECTIONS, type Count, count, inOrder, MERITS } from '../../../world/profile/sums.ts'
import { ownsOutfit } from '../../../world/roster/outfits.ts'
import { MAPS } from '../../../world/tables.ts'
import { chestCount } from '../../../world/travel/areas.ts'

/**
 * A row ready to draw: value is finished text, which reads 'Не открыто' while the mode is closed.
 */
export interface ProfileMerit {
  id: string
  label: string
  open: boolean
  value: string
}

/**
 * Unlike a merit, a collection hands over its two numbers as they are and leaves the wording to
 * whoever shows them.
 */
export interface ProfileCollection {
  id: string
  label: string
  got: number
  total: number
}

/**
 * With 3 got of 12 it gives "3 / 12".
 */
const outOf = ({ got, total }: Count): string => `${got} / ${total}`

/** The other Paths of the player's hero are no heroes of their own. */
const heroesOf = (rarity: number): string[] =>
  Object.keys(CHARS).filter((id) => CHARS[id].rarity === rarity && (id === 'grobrax' || !id.startsWith('grobrax')))

/**
 * Counts boss encounters, not foes: two encounters with the same boss are two victories. The flag
 * first_ plus the encounter's id marks one as won.
 */
function bosses({ state }: Game): Count {
  const all = Object.keys(ENCOUNTERS).filter((id) => ENCOUNTERS[id].boss)
  return count(all, (id) => state.flags[`first_${id}`])
}

// Importing this module is what enters the rows. The list is shared with other modules, and at
// gives a row its place among all of them, whatever the order of imports.
MERITS.push(
  { id: 'boss', at: 6, label: 'Боссов побеждено', open: () => true, value: (game) => outOf(bosses(game)) },
  { id: 'warp', at: 7, label: 'Прыжков', open: () => true, value: ({ state }) => String(state.warpN) },
  { id: 'time', at: 8, label: 'В пути', open: () => true, value: (game) => game.summary().time },
)

/**
 * The set makes several copies of one cone count once. The ids come from CONES, so a held cone
 * that the table doesn't know adds nothing.
 */
function cones({ state }: Game): Count {
  const held = new Set(state.inv.cones.map(({ id }) => id))
  return count(Object.keys(CONES), (id) => held.has(id))
}

/**
 * Adds up the chests of each map, so both the found and the total grow when a map is added.
 */
function chests(game: Game): Count {
  const sum = { got: 0, total: 0 }
  for (const map of Object.keys(MAPS)) {
    const { got, total } = chestCount(game, map)
    sum.got += got
    sum.total += total
  }
  return sum
}

// Each count goes through a table of content and asks whether the player has the entry, so the
// total follows the table by itself.
COLLECTIONS.push(
  { id: 'five', at: 1, label: 'Персонажи 5★', count: (game) => count(heroesOf(5), (id) => guideOwned(game, id)) },
  { id: 'four', at: 2, label: 'Персонажи 4★', count: (game) => count(heroesOf(4), (id) => guideOwned(game, id)) },
  { id: 'cones', at: 3, label: 'Световые конусы', count: cones },
  { id: 'outfits', at: 4, label: 'Наряды', count: (game) => count(Object.keys(OUTFITS), (id) => ownsOutfit(game, id)) },
  {
    id: 'foes',
    at: 6,
    label: 'Враги в Архиве',
    count: ({ state }) => count(Object.keys(ENEMIES), (id) => state.bank.enemies[id]),
  },
  {
    id: 'fusions',
    at: 7,
    label: 'Слияния',
    count: ({ state }) => count(Object.keys(FUSIONS), (id) => state.bank.fusions.includes(id)),
  },
  { id: 'chests', at: 8, label: 'Сундуки', count: chests },
)

/**
 * The value is worked out after open has agreed, so a merit's value function may rely on its mode
 * being open.
 */
export function profileMerits(game: Game): ProfileMerit[] {
  return inOrder(MERITS).map(({ id, label, open, value }) => {
    const known = !!open(game)
    return { id, label, open: known, value: known ? value(game) : 'Не открыто' }
  })
}

/**
 * Inside the arrow, count is the row's own function and hides the imported helper of that name.
 */
export function profileCollections(game: Game): ProfileCollection[] {
  return inOrder(COLLECTIONS).map(({ id, label, count }) => ({ id, label, ...count(game) }))
}
