// The auto-chess.
import './tables/tables.en.ts'
import './hooks.ts'
import './run/index.ts'
import './battle/index.ts'
import './bonds/index.ts'
import './items/index.ts'
import './kits/index.ts'
import './envs/index.ts'
