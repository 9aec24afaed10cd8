// The world: the state, maps, scenes and everything that the hero does outside battles.
import './game.ts'
import './english-tables.ts'
import './scenes/index.ts'
import './field/index.ts'
import './saves/index.ts'
import './roster/index.ts'
import './rewards/index.ts'
import './events/index.ts'
