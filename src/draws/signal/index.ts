// The film of the signal banners.
import './signal.en.ts'
import { FAMILIES } from '../screen/families.ts'
import { SIGNAL_CINE } from './shots.ts'
import { SignalShow } from './signal-show.ts'

FAMILIES.sig.film = SignalShow
FAMILIES.sig.cine = SIGNAL_CINE
