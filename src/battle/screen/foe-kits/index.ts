// What the battle screen and its details show of foes with rules of their own.
import './weekly-bosses.ts'
import './golem.ts'
import './cage.ts'
import './panels.ts'
import './foe-kits.en.ts'
