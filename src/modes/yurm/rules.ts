// The auto-chess.
import './tables/tables.en.ts'
import './hooks.ts'
