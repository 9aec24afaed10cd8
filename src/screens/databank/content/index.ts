// What is written in the databank: articles, the lore of foes, books. Documents that lie on no map join `DOCS` here.
import { addEnTables } from '../../../core/english/tables.ts'
import { DB_AEONS } from './aeons.ts'
import { BOOK_SERIES, BOOK_WORLDS } from './books.ts'
import './content.en.ts'
import { DB_FACTIONS } from './factions.ts'
import { FOE_LORE } from './foe-lore.ts'
import { DB_TERMS } from './terms.ts'

addEnTables({ BOOK_SERIES, BOOK_WORLDS, DB_AEONS, DB_FACTIONS, DB_TERMS, FOE_LORE })
