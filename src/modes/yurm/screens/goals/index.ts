// What the player sets out to do.
import './goals.en.ts'
import './guide.ts'
import './profit.ts'
import './lineups.ts'
