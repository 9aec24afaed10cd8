// The tutorial's record and its trials.
import './progress.ts'
import './trial-battle.ts'
import './trials.ts'
