// Life above the ground beside the main story: the people, what there is to read, and what they ask of one.
import { DOCS } from '../../../../core/content/documents.ts'
import { QUESTS } from '../../../../core/content/quests.ts'
import { addScripts } from '../../../tables.ts'
import { documents } from './documents.ts'
import { firstDay } from './first-day.ts'
import { houses } from './houses.ts'
import { museum } from './museum.ts'
import { outskirts } from './outskirts.ts'
import { patch } from './patch.ts'
import { quests } from './quests.ts'
import { streets } from './streets.ts'
import './documents.en.ts'
import './first-day.en.ts'
import './houses.en.ts'
import './museum.en.ts'
import './outskirts.en.ts'
import './patch.en.ts'
import './quests.en.ts'
import './streets.en.ts'

addScripts(streets, houses, outskirts, museum, firstDay, patch)
Object.assign(DOCS, documents)
Object.assign(QUESTS, quests)
