// What the debug menu shows of a run.
import './debug.en.ts'
import './preview.ts'
