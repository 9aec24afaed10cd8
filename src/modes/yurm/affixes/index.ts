// What makes the foes of a run harder.
import './run.ts'
import './arrival.ts'
import './blows.ts'
import './affixes.en.ts'
