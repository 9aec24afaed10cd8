// The third world: what its maps can do.
import './state.ts'
import './lanes.ts'
import './companions.ts'
import './beams.ts'
import './seals.ts'
import './scents.ts'
import './field.ts'
import './grethax.en.ts'
