// Loading, mending and storing the state.
import './repairs.ts'
import './writing.ts'
