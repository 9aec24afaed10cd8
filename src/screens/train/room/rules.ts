// The hero's own room without its screens.
import { initRoomMapDecor } from './rules/map-decor.ts'
import './rules/furnishing.ts'
import './rules/progress.ts'
import './rules/tokens.ts'
import './rules/claims.ts'
import './rules/claims.en.ts'
import './rules/floor.ts'
import './story/index.ts'

initRoomMapDecor()
