// The conductor shows what he wears, wherever he is drawn.
import { SPEAKER_OUTFITS } from '../../../art/people/look-of.ts'
import { hidreskanInScenes, hidreskanWorn } from './outfits.ts'

SPEAKER_OUTFITS.hidreskan = (game, inScenes) => (inScenes ? hidreskanInScenes(game) : hidreskanWorn(game))
