// The films of the Glaiklor Path.
import './glaiklor.en.ts'

export { GLAIKLOR_CUTS } from './cuts.ts'
export { GlaiklorChain, GlaiklorShow } from './show.ts'
