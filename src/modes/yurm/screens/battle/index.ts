// A fight of the run on the battle screen, and what comes after it.
import './battle.en.ts'
import './beside.ts'
import './tags.ts'
import './hud.ts'
import './events.ts'
import './result.ts'
import './report.ts'
import './kind.ts'
