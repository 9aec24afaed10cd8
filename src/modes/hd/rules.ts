// The hero-defence arena.
import './tables/constants.en.ts'
import './tables/tables.en.ts'
import './tables/enemies.en.ts'
import './tables/enemies.ts'
import './tables/progress.ts'
import './arena/index.ts'
import './heroes/index.ts'
import './foes/index.ts'
