// The special units of the auto-chess, and the hacks.
import './special.en.ts'
import './stored.ts'
import './actions.ts'
import './hacks.ts'
import './battle.ts'
