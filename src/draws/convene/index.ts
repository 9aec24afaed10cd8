// The film of the summons' banners.
import { FAMILIES } from '../screen/families.ts'
import './convene.en.ts'
import { CONVENE_CINE, ConveneShow } from './convene-show.ts'
import { CUTS } from './cuts.ts'

FAMILIES.conv.film = ConveneShow
FAMILIES.conv.cine = CONVENE_CINE
FAMILIES.conv.ownScene = (id) => CUTS[id]?.length ?? 0
