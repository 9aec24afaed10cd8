// What the debug menu shows of a run.
import './debug.en.ts'
import './form.ts'
import './preview.ts'
