// What a node or an item asks of the player between the fights.
import './nodes.en.ts'
