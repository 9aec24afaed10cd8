// The strategy cards of the auto-chess.
import './strats.en.ts'
import './stored.ts'
import './offers.ts'
import './market.ts'
import './nodes.ts'
import './fights.ts'
import './battle.ts'
