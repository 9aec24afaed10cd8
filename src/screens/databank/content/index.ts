// What is written in the databank: articles and books. Documents that lie on no map join `DOCS` here.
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
import { GRETHAX_DOCS } from './documents/grethax.ts'
import { TRAIN_DOCS } from './documents/train.ts'
import { DB_FACTIONS } from './factions.ts'
import { DB_TERMS } from './terms.ts'

Object.assign(DOCS, TRAIN_DOCS, GRETHAX_DOCS)
addEnTables({ BOOK_SERIES, BOOK_WORLDS, DB_AEONS, DB_FACTIONS, DB_TERMS })
