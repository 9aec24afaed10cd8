// The third world: what its maps can do.
import './state.ts'
import './lanes.ts'
import './companions.ts'
import './seals.ts'
import './field.ts'
import './grethax.en.ts'
