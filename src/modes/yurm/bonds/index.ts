// What the bonds do in a fight, in the order in which they join it.
import './counters.ts'
import './worth.ts'
import './start.ts'
import './turns.ts'
import './hits.ts'
import './reactions.ts'
import './bonds.en.ts'
