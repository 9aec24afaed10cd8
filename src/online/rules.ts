// Profile cards, gifts and the guest game of a visit.
import './train/payloads.ts'
import './train/net.en.ts'
import './visits/guest-game.ts'
import './visits/guest-game.en.ts'
import './visits/strangers.en.ts'
