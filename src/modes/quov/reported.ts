// What a bug report tells of the run.
import { REPORTED } from '../../world/reported.ts'

REPORTED.quov = { state: ({ state }) => state.quov, depth: 1, fight: (_battle, ctx) => !!ctx?.o.quov }
