// The online side of tables, and the check of the simulation.
import './net.en.ts'
import './client.ts'
import './play/hear.ts'
import './play/game.ts'
import './play/reported.ts'
import './debug/debug.en.ts'
import './debug/panel.ts'
