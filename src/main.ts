// Starts the game on its page.
import './load.ts'
