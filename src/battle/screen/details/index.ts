// The details of the units of a battle. They lie around what the modes do with its keys and its turn order.
import './open.ts'
import './buff-texts.en.ts'
import './details.en.ts'
import './foe-skills.en.ts'
import './info-tab.en.ts'
import './statuses.en.ts'
