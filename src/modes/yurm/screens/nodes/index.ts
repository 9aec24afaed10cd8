// What a node or an item asks of the player between the fights.
import './nodes.en.ts'
import './encounter.ts'
import './orders.ts'
import './choice.ts'
import './supply.ts'
import './unit-card.ts'
