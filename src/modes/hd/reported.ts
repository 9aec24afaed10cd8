// What a bug report tells of the hero defence.
import { REPORTED } from '../../world/reported.ts'

REPORTED.hd = { state: ({ state }) => state.hd?.run?.phase && state.hd.run, depth: 1 }
