// What is written in the databank: articles, the lore of foes, books. Documents that lie on no map join `DOCS` here.
import { DOCS } from '../../../core/content/documents.ts'
import { addEnTables } from '../../../core/english/tables.ts'
import { DB_AEONS } from './aeons.ts'
import { BOOK_SERIES, BOOK_WORLDS } from './books.ts'
import './aeons.en.ts'
import './books.en.ts'
import './factions.en.ts'
import './terms.en.ts'
import './documents/train.en.ts'
import './documents/grethax.en.ts'
import './foes/voma.en.ts'
import './foes/winter.en.ts'
import './foes/queklim.en.ts'
import './foes/baitre.en.ts'
import './foes/grethax.en.ts'
import { GRETHAX_DOCS } from './documents/grethax.ts'
import { TRAIN_DOCS } from './documents/train.ts'
import { DB_FACTIONS } from './factions.ts'
import { FOE_LORE } from './foe-lore.ts'
import { DB_TERMS } from './terms.ts'

Object.assign(DOCS, TRAIN_DOCS, GRETHAX_DOCS)
addEnTables({ BOOK_SERIES, BOOK_WORLDS, DB_AEONS, DB_FACTIONS, DB_TERMS, FOE_LORE })
