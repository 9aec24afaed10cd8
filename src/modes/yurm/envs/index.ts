// The environments of the auto-chess.
import './envs.en.ts'
import './envs.ts'
