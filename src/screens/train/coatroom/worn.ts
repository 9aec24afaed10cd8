// The conductor shows what he wears, wherever he is drawn.
import { CHANGES } from '../../../art/people/look-of.ts'

CHANGES.hidreskan = (game, inScenes) => (inScenes ? game.hidreskanInScenes() : game.hidreskanWorn())
