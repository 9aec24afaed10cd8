// Life on the station beside the main story: the people, what there is to look at and to read, and what they ask of one.
import { DOCS } from '../../../core/content/documents.ts'
import { MAIL } from '../../../core/content/mail.ts'
import { MISSION_CHAPTERS } from '../../../core/content/missions.ts'
import { QUESTS } from '../../../core/content/quests.ts'
import { addScripts } from '../../tables.ts'
import { allClear } from './all-clear.ts'
import { documents } from './documents.ts'
import { gallery } from './gallery.ts'
import { heads } from './heads.ts'
import { letters } from './letters.ts'
import { chapters, quests } from './quests.ts'
import { residents } from './residents.ts'
import { rift } from './rift.ts'
import { sights } from './sights.ts'
import { staff } from './staff.ts'
import { swarm } from './swarm.ts'
import { vessel } from './vessel.ts'
import './all-clear.en.ts'
import './documents.en.ts'
import './gallery.en.ts'
import './heads.en.ts'
import './quests.en.ts'
import './residents.en.ts'
import './rift.en.ts'
import './sights.en.ts'
import './staff.en.ts'
import './station-life.en.ts'
import './swarm.en.ts'
import './verdicts.en.ts'
import './vessel.en.ts'

addScripts(staff, residents, heads, gallery, sights, rift, vessel, allClear, swarm)
Object.assign(DOCS, documents)
Object.assign(MISSION_CHAPTERS, chapters)
Object.assign(QUESTS, quests)
MAIL.push(...letters)
