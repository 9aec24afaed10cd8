// Foes: their turns, what only some of them can do, and what can be done with them beside fighting.
import './foes.ts'
import './anomalies.ts'
import './contact.ts'
import './foes.en.ts'
