// A fight of the run on the battle screen, and what comes after it.
import './battle.en.ts'
import './events.ts'
import './kind.ts'
