// The mission log and the main missions.
import './main-line.en.ts'
import './missions.ts'
