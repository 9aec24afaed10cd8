// Foes with rules of their own. They answer the moments of a battle like heroes do, and bring moves and effects of moves
// (own-moves.ts); the engine names none of them. Those of the sky ship stand in ../grethax/.
import './golem.ts'
import './weekly-bosses.ts'
import './cage.ts'
import './foe-kits.en.ts'
