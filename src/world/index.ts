// The world: the state, maps, scenes and everything that the hero does outside battles.
import './game.ts'
import './english-tables.ts'
import './scenes/index.ts'
