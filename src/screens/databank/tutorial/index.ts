// The tutorial's screen, and the coach and the result of a trial.
import './screen/screen.en.ts'
import './screen/frame.ts'
import './screen/encyclopedia.ts'
import './screen/training.ts'
import './screen/open.ts'
import './screen/battle.ts'
