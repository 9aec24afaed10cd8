// The foes that rivals send, and the phases of their bosses.
import './foes.ts'
import './phases.ts'
import './rivals.en.ts'
