// Loading, mending and storing the state.
import './storing.ts'
