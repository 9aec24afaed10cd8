// Scenes: conditions, scripts, and what the game reports.
import './reporting.ts'
