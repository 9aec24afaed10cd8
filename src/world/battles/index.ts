// Into battles and back.
import './party.ts'
import './starting.ts'
import './ending.ts'
import './world-fights.ts'
import './lent-party.ts'
import './ending.en.ts'
import './world-fights.en.ts'
