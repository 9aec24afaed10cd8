// What the dishes are made of, and where their recipes are learned.
import { SHOPS } from '../../core/content/shops.ts'
import { addEnTables } from '../../core/english/tables.ts'
import { t } from '../../core/language.ts'

/**
 * Holds the fixed data of cooking: the ingredients, what a dish takes, and where its recipe is
 * found. The Ingredient type is derived from this list, so a misspelt material in RECIPES fails
 * the type check. The list also has to keep the order of the synmat items in ITEMS, which a test
 * compares.
 */
export const SYN_MATS = ['metal', 'basic', 'phlog', 'seed', 'water', 'gas', 'mech', 'rice', 'particle', 'herbs'] as const
export type Ingredient = (typeof SYN_MATS)[number]

/** The materials of one dish. */
export const RECIPES: Readonly<Record<string, Partial<Record<Ingredient, number>>>> = {
  medkit: { herbs: 1, water: 2 },
  soup: { rice: 1, water: 2, seed: 1 },
  pie: { rice: 2, basic: 2, seed: 2 },
  revive: { herbs: 2, particle: 2, metal: 2 },
  suncake: { basic: 2, seed: 1 },
  coffee: { seed: 2, water: 1 },
  hotpot: { rice: 1, phlog: 2 },
  lunch: { rice: 1, basic: 2 },
  friedrice: { rice: 2, gas: 2 },
  thermos: { water: 2, phlog: 1 },
  sbiten: { seed: 2, phlog: 2, gas: 1 },
  spark: { mech: 2, phlog: 3, metal: 2 },
}

/** Known from the start. */
export const RECIPE_BASE: readonly string[] = ['medkit', 'soup']

/**
 * Shops and dishes stand in the order in which SHOPS sells the recipe items; a test compares the
 * two lists in sequence.
 */
export const RECIPE_SHOP: Readonly<Record<string, readonly string[]>> = {
  express: ['coffee', 'revive'],
  mabreska: ['suncake'],
  gumbrel: ['pie', 'hotpot'],
  robot: ['friedrice', 'lunch'],
}

/**
 * These phrases are set into the middle of the sentence in recipeWhere, hence the small letter and
 * no full stop.
 */
export const RECIPE_CHEST: Readonly<Record<string, string>> = {
  thermos: 'лежит в сундуке в Ховерскае',
  sbiten: 'лежит в сундуке в Гламбруке',
  spark: 'лежит в сундуке в Гламбруке',
}

addEnTables({ RECIPE_CHEST })

/** Credits for a recipe that is known already. */
export const RECIPE_BACK = 300

/** Empty for what is no dish. */
export const ingredientsOf = (dish: string): [id: string, count: number][] => Object.entries(RECIPES[dish] ?? {})

export function recipeWhere(dish: string): string {
  if (RECIPE_BASE.includes(dish)) return t('Известен с начала.', 'Known from the start.')
  const shop = Object.keys(RECIPE_SHOP).find((id) => RECIPE_SHOP[id].includes(dish))
  // A shop goes before a chest. A dish outside RECIPE_BASE therefore needs a row in one of the two
  // tables.
  const source = shop ? `${t('продаётся', 'is sold at')}: ${SHOPS[shop].name}` : RECIPE_CHEST[dish]
  return t(`Рецепт ${source}. Или получите само блюдо.`, `The recipe ${source}. Or get the dish itself.`)
}
