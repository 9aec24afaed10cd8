// Recipes are named after their dishes.
import { addEnPhrases } from '../phrases.ts'

addEnPhrases({
  'Рецепт: {a}': 'Recipe: {a}',
  'Учит готовить «{a}» в Синтезе. Изучается сразу.': 'Teaches how to make "{a}" in Synthesis. Learned at once.',
})
