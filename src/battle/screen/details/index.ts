// The details of the units of a battle. They lie around what the modes do with its keys and its turn order.
import './frame.ts'
import './info-tab.ts'
import './skills-tab.ts'
import './foe-tabs.ts'
import './cone-tab.ts'
import './open.ts'
