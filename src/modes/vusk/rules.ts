// The memory challenge.
import './tables.en.ts'
import './battle.en.ts'
import './record.ts'
import './teams.ts'
import './stars.ts'
import './run.ts'
import './shop.ts'
import './battle.ts'
