// The sky ship: what its foes can do wherever they fight, and the fights that follow a script.
import './encounters.ts'
import './assist.ts'
import './shelter.ts'
import './falls.ts'
import './moves.ts'
import './grethax.en.ts'
