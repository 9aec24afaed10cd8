// The five special units and what the player does with them.
import './special.en.ts'
import './marks.ts'
import './invest.ts'
import './wild.ts'
import './console.ts'
