// The items of the auto-chess.
import './items.en.ts'
import './stored.ts'
import './battle.ts'
