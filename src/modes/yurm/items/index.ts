// The items of the auto-chess.
import './items.en.ts'
import './stored.ts'
import './inventory.ts'
import './battle.ts'
