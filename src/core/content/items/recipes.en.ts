// The English of recipes.ts.
import { addEnPhrases } from '../../english/phrases.ts'

addEnPhrases({
  'Рецепт: {a}': 'Recipe: {a}',
  'Учит готовить «{a}» в Синтезе. Изучается сразу.': 'Teaches how to make "{a}" in Synthesis. Learned at once.',
})
