// The training range.
import './range.en.ts'
import './record.ts'
import './fight.ts'
import './battle.ts'
import './reported.ts'
