// Recipes: a ticket in the colour of its rarity, with the dish on a plate.
import { ITEMS } from '../../../core/content/items.ts'
import { dark } from '../../colours.ts'
import { Card, fine, solid, thick } from '../kit.ts'
import type { IconPainter } from '../raster.ts'
import { DISHES } from './dishes.ts'

const RECIPE_TICKET: Readonly<Record<number, readonly [dark: string, light: string]>> = {
  2: ['#2e7a50', '#5ab07a'],
  3: ['#2a5aa8', '#5a8ad8'],
  4: ['#6a3ab8', '#9a6ae0'],
  5: ['#a8701a', '#e0a840'],
}

/** Where the plate is, its radius, and the side of the dish as a share of the whole icon. */
const PLATE = { x: 21, y: 12, r: 7.2, dish: 0.4 }

export function recipeArt(rarity: number, dish?: string): IconPainter {
  const [deep, bright] = RECIPE_TICKET[rarity] ?? RECIPE_TICKET[2]!
  return (p) => {
    const card = new Card(3, 25, 25, 7, 7.4)
    solid(p, '#fbf0d4', card.part(), '#4a3020', 0.7)
    p.poly('#e8d4a8', card.part(0, 1, 0.1, 0.7))
    p.poly(deep, card.part(0, 1, -0.83, -0.23))
    p.poly(bright, card.part(0, 1, -0.74, -0.52))
    fine(p, () => {
      for (const t of [0.1, 0.22, 0.34, 0.46, 0.58]) p.poly('#a08c78', card.part(t, t + 0.07, 0.8, 0.9))
    })
    p.poly(deep, card.part(0.16, 0.22, 0, 0.6))
    p.poly(deep, card.part(0.27, 0.33, 0, 0.6))
    p.ell(deep, ...card.at(0.08, 0.3), 0.8, 0.8)
    const [x, y] = card.at(0.42, 0)
    thick(p, deep, [x - 1.2, y, x + 1.2, y], 0.9)
    thick(p, deep, [x, y - 1.2, x, y + 1.2], 0.9)
    p.ell(dark(deep, 0.4), PLATE.x + 0.6, PLATE.y + 0.6, PLATE.r + 0.4, PLATE.r + 0.4)
    p.ell(deep, PLATE.x, PLATE.y, PLATE.r, PLATE.r)
    p.ell('#fbf6e8', PLATE.x, PLATE.y, PLATE.r - 1.2, PLATE.r - 1.2)
    const art = dish ? (DISHES as Readonly<Record<string, IconPainter>>)[dish] : undefined
    art?.(p.inner(PLATE.dish, PLATE.x - 16 * PLATE.dish, PLATE.y - 16 * PLATE.dish))
  }
}

export const RECIPES: Readonly<Record<string, IconPainter>> = Object.fromEntries(
  Object.entries(ITEMS)
    .filter(([, { kind }]) => kind === 'recipe')
    .map(([id, { rar, dish }]) => [id, recipeArt(rar, dish)]),
)
