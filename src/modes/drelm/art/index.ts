// The art and the sounds of the score attack.
import './foe-looks.ts'
import './badges.ts'
import './backdrop.ts'
import './cage.ts'
import './sounds.ts'
