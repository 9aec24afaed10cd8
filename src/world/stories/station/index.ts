// The station's main story, from the siege to the platform.
import { QUESTS } from '../../../core/content/quests.ts'
import { addScripts } from '../../tables.ts'
import { console } from './console.ts'
import { office } from './office.ts'
import { platform } from './platform.ts'
import { portraits } from './portraits.ts'
import { quests } from './quests.ts'
import { siege } from './siege.ts'
import { vault } from './vault.ts'
import { waking } from './waking.ts'
import './console.en.ts'
import './office.en.ts'
import './platform.en.ts'
import './portraits.en.ts'
import './quests.en.ts'
import './siege.en.ts'
import './tips.en.ts'
import './vault.en.ts'
import './waking.en.ts'

// Registers the seven script groups. The bare .en.ts imports above matter too: each is there for
// what it does on loading, and as imports run first, their English is in place before this call.
// Within this module the name console means the script group, not the platform's logging object.
addScripts(siege, vault, waking, console, platform, office, portraits)
// Copies the quests into the shared QUESTS object in place, so whoever already holds that object
// sees them. The copy is shallow, and a quest whose id is already there is replaced without a
// word.
Object.assign(QUESTS, quests)
