// Hands the films of the Glaiklor Path to the battle screen.
import { GLAIKLOR_CUTS } from './cuts.ts'
import { GlaiklorChain, GlaiklorShow } from './show.ts'
import './glaiklor.en.ts'

export function glaiklorFilms() {
  return { GLAIKLOR_CUTS, GlaiklorShow, GlaiklorChain }
}
