// Life below the ground beside the main story: the people, what there is to read, and what they ask of one.
import { DOCS } from '../../../../core/content/documents.ts'
import { QUESTS } from '../../../../core/content/quests.ts'
import { addScripts } from '../../../tables.ts'
import { precede } from '../../talk.ts'
import { carts } from './carts.ts'
import { documents } from './documents.ts'
import { houses } from './houses.ts'
import { kemrith } from './kemrith.ts'
import { machines } from './machines.ts'
import { magic } from './magic.ts'
import { mine } from './mine.ts'
import { quests } from './quests.ts'
import { soup } from './soup.ts'
import { supper } from './supper.ts'
import { town } from './town.ts'
import './carts.en.ts'
import './documents.en.ts'
import './houses.en.ts'
import './kemrith.en.ts'
import './machines.en.ts'
import './magic.en.ts'
import './mine.en.ts'
import './quests.en.ts'
import './soup.en.ts'
import './supper.en.ts'
import './town.en.ts'

addScripts(town, houses, mine, kemrith, machines, magic, carts, supper, soup)
Object.assign(DOCS, documents)
Object.assign(QUESTS, quests)
precede('j_queblik', { '?ri_screen=parcel': 'ri_screen_parcel' })
