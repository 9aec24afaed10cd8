// The score attack.
import './tables.en.ts'
import './tales.en.ts'
import './foe.ts'
import './season.ts'
import './rewards.ts'
import './teams.ts'
import './run.ts'
import './battle.ts'
