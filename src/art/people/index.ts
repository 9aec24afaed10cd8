// People: their busts.
import './bust/bust.ts'
