// The online side of tables, and the check of the simulation.
import './net.en.ts'
import './client.ts'
import './play/hear.ts'
import './play/game.ts'
import './play/pause.ts'
import './play/journal.ts'
import './check/run.ts'
