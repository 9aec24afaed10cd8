// Hands the films of the Glaiklor Path to the battle screen.
import { extend } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { GLAIKLOR_CUTS } from './cuts.ts'
import { GlaiklorChain, GlaiklorShow } from './show.ts'
import './glaiklor.en.ts'

const films = extend(UI, {
  glaiklorFilms() {
    return { GLAIKLOR_CUTS, GlaiklorShow, GlaiklorChain }
  },
})

type Films = typeof films
declare module '../../../shell/ui.ts' {
  interface UI extends Films {}
}
