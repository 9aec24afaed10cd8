// The film of the signal banners.
import './signal.en.ts'
import { FAMILIES } from '../screen/families.ts'
import { SHOWS } from './channels/table.ts'
import { SIGNAL_CINE } from './shots.ts'
import { SignalShow } from './signal-show.ts'

FAMILIES.sig.film = SignalShow
FAMILIES.sig.cine = SIGNAL_CINE
FAMILIES.sig.ownScene = (id) => SHOWS[id]?.length ?? 0
