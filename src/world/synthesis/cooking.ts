// Learning recipes and cooking by them.
import { ITEMS } from '../../core/content/items.ts'
import { extend, wrap } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { t } from '../../core/language.ts'
import { Game } from '../game.ts'
import { addItem } from '../rewards/give.ts'
import { mapOf, mark } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'
import { ingredientsOf, RECIPE_BACK, RECIPE_BASE, RECIPES } from './recipes.ts'

/**
 * Keeps the known dishes in state.recipes and turns ingredients into dishes. Giving items and
 * buying both end in recipeSync, which reads the inventory, learns what is new and uses up the
 * recipe items. The shop list then leaves out recipes that are known, and cook asks cookMax before
 * it takes anything.
 */
const recipesOf = ownRecord('recipes', () => ({}), mapOf(mark))

function learnedText(dishes: readonly string[]): string {
  if (dishes.length > 3) {
    return t(
      `Изучено рецептов: ${dishes.length}. Блюда из инвентаря теперь можно готовить в Синтезе.`,
      `Recipes learned: ${dishes.length}. The dishes in your inventory can now be made in Synthesis.`,
    )
  }
  const lead = dishes.length > 1 ? t('Изучены рецепты', 'Recipes learned') : t('Изучен рецепт', 'Recipe learned')
  return `${lead}: ${dishes.map((dish) => ITEMS[dish].name).join(', ')}`
}

export function recipeKnown(game: Game, dish: string): boolean {
  // The base dishes count even in a state that has no recipes record yet.
  return RECIPE_BASE.includes(dish) || game.state.recipes?.[dish] === true
}

export function cookMax(game: Game, dish: string): number {
  const ingredients = ingredientsOf(dish)
  // Without this check an empty list would make Math.min return Infinity, and what is no dish
  // could be cooked.
  if (!ingredients.length || !recipeKnown(game, dish)) return 0
  // The scarcest ingredient decides: spark needs 2 mech, 3 phlog and 2 metal, so 4, 9 and 7 allow
  // min(2, 3, 3) = 2.
  return Math.min(...ingredients.map(([id, count]) => Math.floor((game.state.inv.items[id] ?? 0) / count)))
}

/** Learns from the recipes and the dishes in the inventory, and names the dishes that are new. */
export function recipeSync(game: Game): string[] {
  const { state } = game
  const known = recipesOf(state)
  const learned: string[] = []
  const learn = (dish: string): boolean => {
    if (known[dish]) return false
    known[dish] = true
    learned.push(dish)
    return true
  }
  // Marked before the loop, so a recipe for a base dish is paid back and not announced as new.
  for (const dish of RECIPE_BASE) known[dish] = true
  // Object.entries makes its list beforehand, so removing items inside the loop does not disturb
  // it.
  for (const [id, count] of Object.entries(state.inv.items)) {
    const dish = ITEMS[id]?.dish
    if (count < 1) continue
    if (RECIPES[id]) learn(id)
    if (!dish) continue
    addItem(game, id, -count)
    // One copy is spent on learning and the rest are paid: three new pie recipes give 300 * 2 =
    // 600 credits.
    const back = RECIPE_BACK * (learn(dish) ? count - 1 : count)
    if (!back) continue
    state.credits += back
    game.toast(t(`Рецепт уже изучен: +${fmt(back)} кредитов`, `Recipe already known: +${fmt(back)} credits`))
  }
  if (learned.length) game.toast(learnedText(learned))
  return learned
}

const cooking = extend(Game, {
  cook(dish: string, times = 1): boolean {
    // Fractions round down, and zero, negative numbers or NaN become 1.
    const n = Math.max(1, Math.floor(times) || 1)
    if (cookMax(this, dish) < n) return false
    for (const [id, count] of ingredientsOf(dish)) addItem(this, id, -count * n)
    addItem(this, dish, n)
    return true
  },
})

wrap(
  Game,
  'give',
  (previous) =>
    function (pack) {
      // The items must be in the inventory before recipeSync looks there.
      const lines = previous.call(this, pack)
      if (pack?.items) recipeSync(this)
      return lines
    },
)

wrap(
  Game,
  'buy',
  (previous) =>
    function (shop, index, n) {
      const bought = previous.call(this, shop, index, n)
      if (bought) recipeSync(this)
      return bought
    },
)

wrap(
  Game,
  'shopList',
  (previous) =>
    function (shop) {
      return previous.call(this, shop).filter(({ kind, id }) => {
        const dish = kind === 'item' && ITEMS[id]?.dish
        return !dish || !recipeKnown(this, dish)
      })
    },
)

type Cooking = typeof cooking
declare module '../game.ts' {
  interface Game extends Cooking {}
}
declare module '../state.ts' {
  interface GameState {
    /** The dishes that can be cooked. */
    recipes?: Record<string, boolean>
  }
}
