// The fights of the auto-chess, in the order in which they join the shared battle.
import './fight.ts'
import './foes.ts'
import './damage.ts'
import './summons.ts'
import './battle.en.ts'
