// What a bug report tells of the auto-chess.
import { REPORTED } from '../../world/reported.ts'

REPORTED.yurm = { state: ({ state }) => state.yurm?.run, depth: 1 }
