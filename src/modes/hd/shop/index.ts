// The shop of the arena: items, cones, and what is done with them.
import './shop.en.ts'
import './equip.ts'
import './trade.ts'
import './use.ts'
