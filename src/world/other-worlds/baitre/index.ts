// The guest town's event: two squads change places.
import './event.ts'
import './card.ts'
import './squads.ts'
import './battles.ts'
import './baitre.en.ts'
