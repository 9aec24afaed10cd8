// What a bug report tells of the score attack.
import { REPORTED } from '../../world/reported.ts'

REPORTED.drelm = { state: ({ state }) => state.drelm?.run, depth: 1 }
