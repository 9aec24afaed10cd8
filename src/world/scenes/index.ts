// Scenes: conditions, scripts, and what the game reports.
import './reporting.ts'
import './party.ts'
import './interpreter.ts'
import './scenes.en.ts'
