// Everything that needs no page: tables, the rules of the world, of battles and of the modes.
import './core/english/index.ts'
import './battle/index.ts'
import './world/index.ts'
