// The conductor shows what he wears, wherever he is drawn.
import { CHANGES } from '../../../art/people/look-of.ts'
import { hidreskanInScenes, hidreskanWorn } from './outfits.ts'

CHANGES.hidreskan = (game, inScenes) => (inScenes ? hidreskanInScenes(game) : hidreskanWorn(game))
